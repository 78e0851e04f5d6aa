#include "world/edit/show.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "render/effects/manager.h"
#include "render/view/camera_manager.h"
#include "world/edit/change.h"
#include "world/grid/manager.h"

bool Tile_Show::On_Screen(Spot Pos) { return Camera__Display::Term(Pos.place(), Constants::display_Offset_Standard); }

void Tile_Show::Add(Spot Pos, int I) {
    if (On_Screen(Pos)) Effect__Type__Tile::Tile(Effect__Manager::_id.tile.add, Pos, _Tile.tiles[I].depth, I);
}

void Tile_Show::Remove(Spot Pos, int D) {
    if (On_Screen(Pos)) Effect__Type__Tile::Tile(Effect__Manager::_id.tile.remove, Pos, D);
}

void Tile_Show::Gone(Spot Pos, int D, int Eff_Type) {
    constexpr auto& type = Tile__Change::_remove.effect_Type;
    if (Eff_Type == type._null || !On_Screen(Pos)) return;
    const auto old = mag->tile->Origin(Pos, D);
    if (Eff_Type == type._break) return Effect__Type__Tile::Debris__Tile(old.position, old.id);
    Remove(Pos, D);
    mag->sound->Tile__Remove();
}
