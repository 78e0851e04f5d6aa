/*
 * Keeps a character's liquid effects in step with the tile at its middle. Each update finds the
 * liquid, compares it with the flags of the last call, switches the player's sounds on a change
 * and then lets the timers give off bubbles.
 */
#include "character/states/effect.h"

#include "audio/sound_manager.h"
#include "character/states/term.h"
#include "core/manager.h"
#include "render/effects/manager.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/physics/manager.h"

using Self = Character__Effect;

// Setting -1 makes a repeated call harmless to an effect that has taken over the old id.
void Self::End(Effect& Eff, int I) {
    int& running = Eff.array[I].list_Id;
    if (running >= 0) mag->effect->End__Check(running);
    running = -1;
}

bool Self::Liquid__Update(Effect& Eff, const Physics& Phy, int S, bool Player) {
    using Ids = Physics_Ids;
    bool water = false, lava = false;
    const Spot cell = Physics__Manager::Position_Offset_Tile(Phy, Phy.collider.middle);
    if (mag->tile->Inside__Y(cell.y))
        for (int d = 0; d < _Tile::depth.collider; ++d) {
            const int id = mag->tile->Origin_Id(cell, d);
            // Layers without liquid are passed over; the first one with it settles the matter.
            if (!Tile__Term::Interact__Liquid(id)) continue;
            water = Tile__Term::Interact__Water(id);
            lava = !water && Tile__Term::Interact__Lava(id);
            break;
        }

    // Both timers begin again on entry, at intervals of 2 for bubbles and 0.1 for lava, while
    // list_Id is carried over.
    const auto change = [&](bool& was, bool is, const Sound_Call& inside) {
        if (was == is) return;
        was = is;
        if (is) {
            Eff.array[0] = {{0, _liquid.bubble.interval}, Eff.array[0].list_Id};
            Eff.array[1] = {{0, _liquid.lava.interval}, Eff.array[1].list_Id};
        }
        if (!Player) return;
        if (is) inside();
        else inside.Stop();
    };
    change(Eff.liquid.water, water, mag->sound->Water__Inside);
    change(Eff.liquid.lava, lava, mag->sound->Lava__Inside);
    // Invisible characters leave here, with flags and sounds already up to date.
    if ((!water && !lava) || term.Invisible(S)) return water || lava;

    const auto due = [&](std::size_t slot) {
        return Timers::Term_Timer(Eff.array[slot].timer, Eff.array[slot].time, true);
    };
    constexpr auto& id = Effect__Manager::_id.liquid;
    if (due(0))
        mag->effect->Set__Type(id.bubble, Physics__Manager::Position_Offset(Phy, _liquid.bubble.position),
                               water ? Ids::_interact.liquid.type.water : Ids::_interact.liquid.type.lava, 0);
    // The order of the test matters: outside lava, slot 1 is not even asked.
    if (lava && due(1)) {
        const auto [pivot, radius] = _liquid.lava.position;
        const Vec2 astray{Arithmetic::Random_Range_Offset(0, radius.x), Arithmetic::Random_Range_Offset(0, radius.y)};
        mag->effect->_Set(id.lava, Phy.position.world + pivot + astray, 0);
    }
    return true;
}
