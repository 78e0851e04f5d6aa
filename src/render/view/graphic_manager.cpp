/*
 * Keeps a window of tile objects around the player and draws the world's cells into them. Each
 * Refresh__Update first finds how far the player has gone, then rebuilds or scrolls the window,
 * and last redraws what is new or was asked for. The objects form a ring that starts at first:
 * when scrolling, the column or row that drops out is placed on the other side and the rest stay
 * where they are. Changes of blocks are gathered by Change__Now until the next update.
 */
#include "render/view/graphic_manager.h"

#include "blocks/drawing/manager.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen_fit.h"
#include "core/state_ids.h"
#include "player/manager.h"
#include "render/sky/background_manager.h"
#include "render/view/camera_manager.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/gameplay_parts.h"
#include "world/grid/manager.h"

void Graphic__Manager::Init() {
    // One flag for each object, needed before Change__Now can note anything.
    _change.asked.assign(mag->tile->clss.size(), false);
    Reset__Now();
    Refresh__Update();
}

void Graphic__Manager::Refresh__Update() {
    // Comes first, as it sets the scroll and may ask for a reset, both of which are read below.
    Refresh__Player__Tile__Position();
    const bool scrolled = _change.scroll != Spot{},
               drawn = _change.reset || _change.refresh || scrolled || !_change.changes.empty();
    if (_change.reset) Refresh__Container__Reset();
    else if (scrolled) Refresh__Container__Scroll();
    mag->bg->background.Position__Refresh__X();
    if (!drawn) return;
    Tile__Standard::Refresh();
    if (_change.reset || _change.scroll.y) mag->bg->background.Position__Refresh__Y();
    mag->bg->weather.Position__Refresh();
    // After the window has its new corners, which the drawing reads. It also clears the reset
    // flag, so whatever depends on that has to stand above.
    Refresh__Tiles(_change.reset || _change.refresh);
    Block__Effect::_Set();
    Block__Sound::_Set();
}

// Where the player has gone. A jump over more than one cell builds the window anew, and so does a long way in one
// direction, which would lead the display's frame ever further from its origin.
void Graphic__Manager::Refresh__Player__Tile__Position() {
    auto& body = mag->player->phy.position;
    const int width = mag->tile->_world_Size.width;
    const Spot to(mag->tile->Loop(static_cast<int>(body.world.x / _Tile::pixel_Size)),
                  static_cast<int>(body.world.y / _Tile::pixel_Size));
    const Spot from = std::exchange(player, to);
    _change.scroll = {};
    body.tile = to;
    if (from == to) return;
    int right = to.x - from.x;
    // The shorter way round the world: with a width of 1000, from 999 to 0 is -999, which becomes
    // 1 and counts as a simple step.
    if (2 * right > width) right -= width;
    if (2 * right < -width) right += width;
    _change.scroll = {right, to.y - from.y};
    scroll_Count += right;
    if (std::abs(right) > 1 || std::abs(_change.scroll.y) > 1 || std::abs(scroll_Count) > width) Reset__Now();
    UI__Gameplay::Coord__Refresh();
    if (UI__Gameplay__Tool::Term__Tv_Remote()) UI__Gameplay__Tv_Remote::Tile__Check();
}

Graphic__Manager::Extent Graphic__Manager::Size(float Camera_Size) {
    const auto half = [&](int units, int beyond) {
        // With 800 units, a size of 2, cells of 16 units and an offset of 4, half is 50 + 4 - 2 =
        // 52 and the whole 104. The result is always even, so width / 2 loses nothing.
        return static_cast<int>(std::ceil(units * Camera_Size / 2 / _Tile::pixel_Size)) + beyond - 2;
    };
    return {2 * half(_Screen.width, Tiles::offset.width), 2 * half(_Screen.height, Tiles::offset.height)};
}

// While the view widens, the window is already as large as it will have to be.
void Graphic__Manager::Refresh__Container__Reset() {
    auto& [display, world] = tiles;
    const auto& body = mag->player->phy.position;
    // The larger of goal and present size: a rebuild while the view narrows from 2 to 0.75 must
    // still fill what is shown now.
    const auto [width, height] = Size(std::max(mag->camera->zoom.size, mag->camera->Size()));
    scroll_Count = 0;
    // The ring, the display's corner and the count go back to their origin before Place uses them.
    first = {};
    display = {.width = width, .height = height};
    world.bottom_Left = {player.x - width / 2, player.y - height / 2};
    for (int i = 0; i < width; ++i)
        for (int j = 0; j < height; ++j) Place(i, j);
    const auto& shown = mag->tile->clss;
    for (int i = 0; i < static_cast<int>(shown.size()); ++i) shown[i].obj.active(i < width * height);
    // The rest within the cell is kept, so the player does not jump to its edge: with cells of 16
    // units, 100 is cell 6 and 4 units.
    const auto inside = [](float at) { return std::fmod(at, float{_Tile::pixel_Size}); };
    mag->player->root.at({TPS(width / 2) + inside(body.world.x), TPS(height / 2 - 1) + inside(body.world.y)});
}

void Graphic__Manager::Place(int I, int J) const {
    // A negative index becomes a huge one here, so one comparison rules out both ends.
    const auto o = static_cast<std::size_t>(Object(I, J));
    const auto& at = tiles.display.bottom_Left;
    if (o < mag->tile->clss.size()) mag->tile->clss[o].obj.at(Spot(at.x + I, at.y + J).place());
}

// Moves by one cell at most in each direction, since a longer way asks for a reset; that is why
// one column and one row are enough.
void Graphic__Manager::Refresh__Container__Scroll() {
    auto& [display, world] = tiles;
    const Spot by = _change.scroll;
    for (Spot* corner : {&display.bottom_Left, &world.bottom_Left}) {
        corner->x += by.x;
        corner->y += by.y;
    }
    // With a width of 10 and first.x at 9, a step to the right gives 0. What was column 0 is now
    // column 9, and Place puts it there.
    first = {Set_Loop(first.x + by.x, display.width), Set_Loop(first.y + by.y, display.height)};
    if (by.x)
        for (int j = 0; j < display.height; ++j) Place(by.x > 0 ? display.width - 1 : 0, j);
    if (by.y)
        for (int i = 0; i < display.width; ++i) Place(i, by.y > 0 ? display.height - 1 : 0);
}

// All of the window; or what has come in by scrolling, and the cells that were asked for.
void Graphic__Manager::Refresh__Tiles(bool Full) {
    const auto& display = tiles.display;
    const Spot by = _change.scroll;
    if (Full) {
        Block__Animation::Clear();
        Block__Sound::Clear();
        Block__Effect::Clear();
        Block__State::Clear();
        for (int i = 0; i < display.width; ++i)
            for (int j = 0; j < display.height; ++j) Refresh__Tile(i, j);
    } else {
        // Without a step sideways the column is -1, which no cell equals. On a slanting step the
        // corner belongs to the column and is left out of the row, so it is drawn once.
        const int column = by.x > 0 ? display.width - 1 : by.x < 0 ? 0 : -1, row = by.y > 0 ? display.height - 1 : 0;
        if (by.x)
            for (int j = 0; j < display.height; ++j) Refresh__Tile(column, j);
        if (by.y)
            for (int i = 0; i < display.width; ++i)
                if (i != column) Refresh__Tile(i, row);
        // The window may have moved since the cell was asked for, so its place is worked out again
        // and it is passed over if it is now outside.
        for (const Spot cell : _change.changes)
            if (Position__To__Object(cell.x, cell.y) >= 0)
                Refresh__Tile(mag->tile->Loop(cell.x - tiles.world.bottom_Left.x), cell.y - tiles.world.bottom_Left.y);
    }
    _change.reset = _change.refresh = false;
    if (_change.changes.empty()) return;
    _change.changes.clear();
    // Cleared together with the list; a flag left behind would keep its object from ever being
    // asked for again.
    std::fill(_change.asked.begin(), _change.asked.end(), false);
}

void Graphic__Manager::Refresh__Tile(int I, int J) const {
    const auto& tile = *mag->tile;
    const int x = tile.Loop(tiles.world.bottom_Left.x + I), y = tiles.world.bottom_Left.y + J, o = Object(I, J);
    if (o >= static_cast<int>(tile.clss.size())) return;
    const Tile__Prefab& shown = tile.clss[o];
    // An object still shows the cell it held before, so each depth is either drawn or made
    // invisible. A hidden block counts as empty here unless hidden blocks are displayed.
    for (int d = 0; d < _Tile::depth.number; ++d) {
        const int id = std::max(tile.Id_(x, y, d), 0);
        if (id && (!Block__Common::Term__Hidden_Block(id) || Block__Common::Term__Hidden_Block__Display())) {
            mag->block->_Set(d, x, y, o);
            Block__Animation::Check(id, x, y);
            Block__Effect::Check(id, x, y);
            Block__State::Check(id, x, y);
        } else if (const auto* marker = Block__Cant_Add::Term__Exist(x, y, d)) {
            Block__Cant_Add::_Set(*marker, o);
        } else if (d == _Tile::depth.text) {
            shown.string_Label.alpha(0);
        } else {
            Sprites_Alpha(shown.sprites(_Tile::Sprite__Depth(d)), 0);
        }
    }
    Tile__Toggle_Mode(x, y, shown);
}

// In toggle mode all that can be switched shines.
void Graphic__Manager::Tile__Toggle_Mode(int X, int Y, const Tile__Prefab& C) const {
    // The largest switchable block among the depths before the collider; if it stays 0, the
    // overlay is switched off, also one left from an earlier cell.
    Vec2 size;
    if (Main.state == _State.gameplay.toggle && mag->tile->Inside__Y(Y))
        for (int d = 0; d < _Tile::depth.collider; ++d) {
            const auto& kind = _Tile.tiles[mag->tile->Id_(X, Y, d)];
            if (kind.toggle.editor)
                size = {std::max<float>(size.x, kind.size.width), std::max<float>(size.y, kind.size.height)};
        }
    const Sprite over = C.color_Sprite;
    over.obj.active(size.x > 0);
    if (size.x == 0) return;
    // The middle of the overlay, from the upper left corner: a block 2 wide and 1 high gives (16,
    // -8).
    over.obj.at(size * Vec2{8, -8});
    over.size(TPS(size.x), TPS(size.y));
    over.color(UI__Gameplay__Toggle_Mode::tile_Color);
}

// What belongs to the old block is removed at once, the drawing waits for the next update. Several
// changes of one cell before then are drawn once, in their last state.
void Graphic__Manager::Change__Now(int X, int Y) {
    if (mag->tile->Inside__Y(Y)) {
        Block__Animation::Remove(X, Y);
        Block__Sound::Remove(X, Y);
        Block__Effect::Remove(X, Y);
        Block__State::Remove(X, Y);
    }
    const auto o = static_cast<std::size_t>(Position__To__Object(X, Y));
    if (o >= _change.asked.size() || _change.asked[o]) return;
    _change.asked[o] = true;
    _change.changes.push_back({X, Y});
}

int Graphic__Manager::Position__To__Object(int X, int Y) const {
    // The loop finds cells across the seam of the world: with a width of 1000 and the corner at
    // 995, X = 3 is column 8. Outside the window the answer is -1.
    const int i = mag->tile->Loop(X - tiles.world.bottom_Left.x), j = Y - tiles.world.bottom_Left.y;
    return i < tiles.display.width && 0 <= j && j < tiles.display.height ? Object(i, j) : -1;
}
