/*
 * Starts and ends walking on stairs. Step finds the cell that a newly pressed key leads to, and
 * Try_To__Stair__Climb__Front centres the player on it and begins the walk. Try_Stair__End looks
 * at the contact after the move and, once the steps are gone, lets Off_Stairs choose between
 * standing and falling. Both tries return true when they have dealt with the frame.
 */
#include "player/physics/holds.h"

#include "player/physics/physics.h"

// Onto stairs and off them, alone or at the head of a chain. Those who follow do as their leader says.
using Self = Player__Physics__Renew__Interact;
using namespace holds;

namespace {

constexpr auto& alone = term.standard.interact;

const Contact& touched(int Timing) { return ply()._physics.stair.contact[Timing]; }

// The step that the key leads to: up, in the row of the feet; down, below them, unless a floor lies on it.
const Physics_Cell* Step(int Way) {
    // Only the frame of the press counts; a key held down finds no step.
    if (!(Way == up ? keys()._up : keys()._down).start) return nullptr;
    const Contact& touch = touched(before);
    const auto edge = phy().tiles[before][Way == up ? row.bottom.upper : row.bottom.lower].list;
    // The middle goes first, then left, then right, so that a player between two stairs takes the
    // one he is centred on.
    const Physics_Cell* step = leads(Way, touch.middle)  ? &(Way == up ? feet(before) : ground(before))
                               : leads(Way, touch.left)  ? &edge[0]
                               : leads(Way, touch.right) ? &edge.back()
                                                         : nullptr;
    if (step && Way == down && Collider_Terms::Term__Collider__Border__Top__Solid(step->colliders)) return nullptr;
    return step;
}

enum Footing { falls, stands };
Footing footing(bool floor) { return floor ? stands : falls; }

// Does nothing for a chain state that is not the front's, though Try_Stair__End still reports the
// end.
void Off_Stairs(Footing How) {
    const int S = ply().state;
    if (alone.Stair(S) && How == stands) Stand::Idle__Standard();
    else if (alone.Stair(S)) Jump::Standard(Stairs::from.fall);
    else if (chain.Front(S) && How == stands) Chain::Idle__Front();
    else if (chain.Front(S)) Chain::Jump__Front(Stairs::from.fall);
}

}  // namespace

bool Self::Try_Stair__End() {
    const int S = ply().state;
    if (!alone.Stair(S) && !chain.Stair(S)) return false;
    const Contact& touch = touched(after);
    if ((alone.Stair__Up__Move(S) || chain.Stair__Up__Walk(S)) && !touch.middle.at_Feet) {
        // Uses the contact from before the move, because the one after it no longer has the step
        // at his feet.
        end().y = Top(touched(before), ply()._physics.stair.margin_Bottom);
        Off_Stairs(stands);
    } else if ((alone.Stair__Down__Move(S) || chain.Stair__Down__Walk(S)) && !touch.middle.under_Feet) {
        // Below the last step the landing decides: floor means standing, otherwise he falls.
        Off_Stairs(footing(Try_Land()));
    } else if (!Term__Held(touch)) {
        // Reached when neither walk has run off its end but nothing holds him any more.
        Off_Stairs(footing(phy().contact.bottom));
    } else {
        return false;
    }
    return true;
}

bool Self::Try_To__Stair__Climb__Front() {
    static const States may =
        under(ready, alone.Stair__Static, _id.jump.standard, _id.fly.standard, _id.tumble, chain.Front__Idle,
              _id.hand_In_Hand.front.back.shake, chain.Front__Run, chain.Front__Front__Stair__Idle);
    const int S = ply().state;
    if (!may(S)) return false;
    // If both keys are pressed in one frame, up wins as long as it has a step.
    for (const int Way : {up, down})
        if (const Physics_Cell* step = Step(Way)) {
            Centre(*step);
            if (act.Hand_In_Hand(S)) Chain::Stair__Walk__Front(Way);
            else Stairs::Stair__Move(Way);
            return true;
        }
    // No step either way: someone alone may still climb, a chain may not.
    return !chain.Chain(S) && Try_To__Climb__Front();
}
