/*
 * Answers questions that the drawing of many tiles shares: whether rain reaches a cell, which
 * tiles count as hidden, and whether those are to be shown at present. It keeps no state, but
 * reads the weather, the grid, the game's state and the toolbar.
 */
#include "blocks/drawing/common.h"

#include <algorithm>

#include "core/main.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "render/sky/background_manager.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/toolbar.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/tiles/ids.h"

bool Block__Common::Term__Rain__Affect(int X, int Y) {
    return mag->bg->weather.Term__Rain() && !Tile__Term::Id__Covered(mag->tile->Id_(X, Y, _Tile::depth.back));
}

bool Block__Common::Term__Hidden_Block(int I) { return in(_Tile::id.factory.wire, I) || in(_Tile::id.transparent, I); }

// While the game's wires are laid, and while they are looked at.
bool Block__Common::Term__Hidden_Block__Display() {
    using Toolbar = UI__Gameplay__Toolbar;
    if (Main.state == _State.gameplay.tile_Edit || Main.state == _State.gameplay.toggle) return true;
    if (!UI__Gameplay::_shovel.is_Active) return false;
    const int chosen = Toolbar::slot.id.select;
    // The eraser shows them if any slot holds one, as it has no tile of its own to go by.
    if (chosen == Toolbar::slot.id.eraser)
        return std::any_of(Toolbar::slots.begin(), Toolbar::slots.end(),
                           [](const auto& slot) { return Term__Hidden_Block(slot.tile_id); });
    // The check of the range must come first, since it guards the index into slots.
    return 0 <= chosen && chosen < static_cast<int>(Toolbar::slots.size()) &&
           Term__Hidden_Block(Toolbar::slots[chosen].tile_id);
}
