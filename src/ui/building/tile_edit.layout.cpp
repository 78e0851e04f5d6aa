/*
 * Builds the editor's frames and buttons and fits them to the camera. The board has the world's
 * coordinates: its parent undoes the zoom and its own place undoes the camera's position, so
 * frames can be put at cells directly. Board__Follow has to run again in each frame to keep this
 * true.
 */
#include "ui/building/tile_edit.h"
#include "core/manager.h"
#include "core/screen_fit.h"
#include "render/view/camera_manager.h"
#include "render/view/converter_position.h"
#include "ui/hud/hud.h"
#include "world/tiles/tile.h"

using Editor = UI__Gameplay__Tile_Edit;

static constexpr const char* dashes[] = {"UI_Gameplay_Edit_Dash_Line_1", "UI_Gameplay_Edit_Dash_Line_2",
                                         "UI_Gameplay_Edit_Dash_Line_3", "UI_Gameplay_Edit_Dash_Line_4"};

// Each line is the one before, turned by a quarter: the dashes march round.
Editor::Frame Editor::Frame::Build(Obj Parent, std::string_view Line, const Look& look) {
    Frame made{object(Parent, {.hidden = true})};
    for (int side = 0; side < 4; ++side) {
        made.lines[side] = sprite(made.obj, Line, look);
        made.lines[side].obj.angle(90 * side);
    }
    return made;
}

void Editor::Frame::Place(const Selection& cells, Vec2 Dragged) const {
    constexpr int cell = _Tile::pixel_Size;
    const Vec2 half = Spot(cells.width, cells.height).place() * 0.5f;
    // The corner cell's upper edge is one row up, and the centre lies half the size right and down
    // from there. Corner (4, 6) with 2 by 3 cells gives (5, 5.5), in cells.
    obj.at(Spot(cells.corner.x, cells.corner.y + 1).place() + Vec2{half.x, -half.y} + Dragged);
    // Top, left, bottom, right: the order must match the quarter turns made in Build.
    const Vec2 places[] = {{0, half.y}, {-half.x, 0}, {0, -half.y}, {half.x, 0}};
    for (int side = 0; side < 4; ++side) {
        lines[side].obj.at(places[side]);
        // Odd sides stand upright and so take the height as their length.
        lines[side].size(cell * (side % 2 ? cells.height : cells.width), 4);
        lines[side].obj.scale({1, Camera__Manager::Size() / 4});
    }
}

void Editor::Build() {
    constexpr int depth = HUD::depth.back;
    // Two objects, one inside the other: the outer for the scale, the inner for the place.
    board = object(object(obj));
    selection = Frame::Build(board, dashes[0], {.depth = depth, .draw = Draw::tiled});
    block = Frame::Build(board, "UI_White", {.depth = depth + 2});
    box = sprite(block.obj, "UI_White", {.depth = depth + 1});
    icon = sprite(block.obj, icons[move], {.depth = depth + 3, .alpha = 0.9f});

    auto& hud = make<HUD>(obj);
    const float side = _Screen._anchor.width_Half, top = _Screen._anchor.height_Half - HUD::row_Top,
                bottom = HUD::row_Bottom - _Screen._anchor.height_Half;
    quit = hud.Button(hud.obj, "UI_Gameplay_Quit", {.x = side - 15, .y = top, .size = {26, 21}});
    deselect = hud.Button(hud.obj, "UI_Gameplay_Edit_Return", {.x = 13 - side, .y = bottom, .size = {26, 20}});
    // Four buttons about the middle, at -31.5, -10.5, 10.5 and 31.5.
    for (int tool = select; tool <= cut; ++tool)
        tools[tool] = hud.Button(hud.obj, icons[tool], {.x = 21 * (tool - 1.5f), .y = bottom, .size = {21, 20}});
    ok = hud.Button(hud.obj, "UI_Gameplay_Edit_Ok", {.x = side - 15, .y = bottom, .size = {26, 20}});
    cursor = sprite(hud.obj, "UI_Cursor_19x20", {.depth = HUD::depth.over}).obj;
    hud.Layout();
    Board__Follow();
}

// The camera may still be zooming.
void Editor::Board__Follow() const {
    const float size = Camera__Manager::Size();
    board.parent().scale({1 / size, 1 / size});
    board.at(Converter__Position::Center() * -1);
    // On the screen the icon stays at 0.75 up to a size of 1.5 and shrinks beyond it: at 3 it is
    // 0.375.
    icon.obj.scale(Vec2{1, 1} * std::min(size, 1.5f) * 0.75f);
}

void Editor::Dashes__Step(int Step) const {
    for (const Sprite line : selection.lines) line.name(dashes[Step % std::size(dashes)]);
}
