/*
 * Turns tile edits into effects, sounds and redraws, and builds the pool of tile views. The
 * Tile_Show functions skip a cell whose position fails the display test. The Tile__Manager ones
 * pass a change on to the graphics, the player's physics and the objects' colliders. Init has to
 * run before Init__Instantiate, which takes the pool's size and parent from it.
 */
#include "world/tile_show.h"

#include "audio/sound_manager.h"
#include "character/character_manager.h"
#include "character/sprite_depth.h"
#include "core/manager.h"
#include "net/passage.h"
#include "objects/objects_manager.h"
#include "player/player_manager.h"
#include "render/camera_manager.h"
#include "render/effect_manager.h"
#include "render/graphic_manager.h"
#include "text/language.h"
#include "ui/gameplay_parts.h"
#include "ui/loading.h"
#include "world/tile_change.h"
#include "world/tile_manager.h"

Vec2 Tile_Show::World(Vec2 Pos) { return Pos * static_cast<float>(_Tile::pixel_Size); }
bool Tile_Show::On_Screen(Vec2 Pos) { return Camera__Display::Term(World(Pos), Constants::display_Offset_Standard); }

void Tile_Show::Add(Vec2 Pos, int I) {
    if (On_Screen(Pos))
        Effect__Type__Tile::Tile(Effect__Manager::_id.tile.add, Pos, _Tile.tiles[static_cast<std::size_t>(I)].depth, I);
}

void Tile_Show::Remove(Vec2 Pos, int D) {
    if (On_Screen(Pos)) Effect__Type__Tile::Tile(Effect__Manager::_id.tile.remove, Pos, D);
}

void Tile_Show::Gone(Vec2 Pos, int D, int Eff_Type) {
    constexpr auto& type = Tile__Change::_remove.effect_Type;
    if (Eff_Type == type._null || !On_Screen(Pos)) return;
    // A tile can cover more than the cell passed in, so debris starts from the position and id
    // that Origin returns.
    const auto old = mag->tile->Origin(Pos, D);
    // A break returns here, so the remove effect and the removal sound below don't follow it.
    if (Eff_Type == type._break) return Effect__Type__Tile::Debris__Tile(old.position, old.id);
    Remove(Pos, D);
    mag->sound->Tile__Remove();
}

void Tile__Manager::Change__Range(int X, int Y) {
    // Covers a square of 2 * change_Range + 1 cells a side: with a range of 1 and Y = 10, rows 9
    // to 11. Rows are tested and skipped, while columns go through Loop instead.
    for (int y = Y - change_Range; y <= Y + change_Range; ++y) {
        if (!Inside__Y(y) || !mag->graphic->Inside__Display__Y(static_cast<float>(y))) continue;
        for (int x = X - change_Range; x <= X + change_Range; ++x) mag->graphic->Change__Now(Loop(x), y);
    }
    // Done once after the loops, and also when the display test skipped all the rows, because
    // physics and colliders matter off screen too.
    mag->player->phy.refresh = true;
    mag->objects->Collider_Refresh();
    if (UI__Gameplay__Tool::Term__Tv_Remote()) UI__Gameplay__Tv_Remote::Tile__Check();
}

void Tile__Manager::Change__Refresh() {
    mag->graphic->Refresh__Now();
    mag->player->phy.refresh = true;
    mag->objects->Collider_Refresh();
}

void Tile__Manager::Lock__Number__Set(int X, int Y, int D, int Number) {
    lock_Numbers[at(X, Y, D)] = Number;
    Network__Multiplayer__Passage::Tile__Lock__Number(X, Y, D, Number);
}

void Tile__Manager::State__Number__Set(int X, int Y, int D, int Number) {
    State__Edit(X, Y, D).number = Number;
    Network__Multiplayer__Passage::Tile__State__Number(X, Y, D, Number);
}

// As many cells as the widest view shows.
void Tile__Manager::Init() {
    // Takes the last zoom size, so sizes must not be empty and must end with the widest view.
    const auto size = Graphic__Manager::Size(*std::rbegin(mag->camera->zoom.sizes));
    _display_Size.width = size.x;
    _display_Size.height = size.y;
    root = object(obj);
}

bool Tile__Manager::Init__Instantiate() {
    UI__Loading::Text(_Language.texts[_Language.text.type.init_Gameplay][_Language.text.id.init_Gameplay.world_Tile],
                      -1);
    // One inactive view per cell: a display of 40 by 25 gives 1000. The loop appends, so it is
    // meant to run once.
    for (int i = 0; i < _display_Size.width * _display_Size.height; ++i) {
        clss.push_back(Tile__Instantiate(root, Layer::world, 0, _Sprite.depth.tiles, _Sprite.depth.tile_String));
        clss.back().obj.active(false);
    }
    UI__Loading::progress = UI__Loading::progress_Max;
    UI__Loading::Progress__Refresh();
    auto& at = mag->player->phy.position;
    // The start position has to be worked out before at.tile is cleared below; in the other order
    // the player would start at the offset alone.
    at.world = at.tile * static_cast<float>(_Tile::pixel_Size) + Character__Manager::position.start_Up_Offset;
    at.tile = {};
    return true;
}
