#include "character/manager.h"
#include "player/hands/activities.h"
#include "player/physics/holds.h"
#include "progress/explore_manager.h"
#include "progress/player_guide.h"
#include "world/grid/term.h"

// Onto trunks and ladders, from one kind to the other, and off them.
using namespace holds;

namespace {

using Is = Collider_Terms;

const auto& touched(int Timing) { return ply()._physics.climb.contact[Timing].front; }
const auto& margin() { return ply()._physics.climb.margin_Bottom.front; }

// ---- onto it

void Begin(int Way, int Key, const Physics_Cell& Column) {
    const int S = ply().state;
    Centre(Column);
    Player__Guide::Count(Key == Constants::up ? Deed::climb_Up : Deed::climb_Down);
    if (S == _id.run.blow_Bubble.action || S == _id.blow_Bubble.action)
        Ladder::Blow_Bubble__Move(Way, {.goes_On = true});
    else Ladder::Move(Way);
    mag->explore->Climb();
}

// From the ground, one side of the body is enough to reach a climbing frame.
bool Try_To__Free(int Key) {
    const Contact& touch = touched(before).free;
    const Row part = Key == up ? at_Feet : under_Feet;
    const bool stands = !term.Standard__Air(ply().state);
    if (touch.middle.*part) Begin(Ladder::freely, Key, cell(before, row.middle.bottom.upper));
    else if (stands && touch.left.*part) Begin(Ladder::freely, Key, cell(before, row.left));
    else if (stands && touch.right.*part) Begin(Ladder::freely, Key, cell(before, row.right));
    else return false;
    return true;
}

// ---- off it

void Stand_Up() {
    if (climb.front.Blow_Bubble__Action(ply().state)) Breath::Bubbles(Posture::stand);
    else Stand::Idle__Standard();
}
bool Let_Go(bool floor) {
    if (floor) Stand_Up();
    else Jump::Standard(Climb::from.fall);
    return true;
}

// From one kind of climbing frame to the other the player goes on as before.
bool Change(int Way) {
    const int S = ply().state;
    if (Way != Ladder::freely) Centre(cell(after, row.middle.bottom.upper));
    if (climb.front.Blow_Bubble(S)) Ladder::Blow_Bubble__Move(Way, {.goes_On = climb.front.Blow_Bubble__Action(S)});
    else if (climb.front.Move(S)) Ladder::Move(Way, climb.Move__Fast(S) ? Climb::Pace::fast : Climb::Pace::standard);
    return true;
}

// Sideways off the edge: across to a ladder there, or down.
bool Try_Free__End__Fall() {
    const auto& [free, vertical] = touched(after);
    if (Term__Held(free)) return false;
    if (hor()) {
        const bool right = hor() == Constants::right;
        const int x = cell(after, right ? row.right : row.left).x_Loop, head = cell(after, row.middle.top.lower).y;
        if ((right ? vertical.right : vertical.left).upper && mag->tile->Inside__Y(head) &&
            !Term__Blocks(x, head, hor())) {
            Ladder::Jump(hor(), x, _Tile::interact.climb.front.vertical);
            return true;
        }
    }
    return Let_Go(phy().contact.bottom);
}

// A ladder that he comes to from the side is reached by a hop, not by a jerk to its middle.
bool To__Vertical(int Way) {
    const bool sideways = cell(before, row.middle.bottom.upper).x != cell(after, row.middle.bottom.upper).x;
    return (sideways && Try_Free__End__Fall()) || Change(Way);
}

// Under a ceiling he finds the opening: at once if it is above his middle, else by edging towards it.
void Free__Position_Offset__Up() {
    if (ver() != up || !phy().contact.top) return;
    const auto closed = [](const Physics_Cell& above) {
        return Is::Term__Collider__Border__Bottom__Solid(above.colliders);
    };
    if (const Physics_Cell& middle = cell(after, row.middle.top.upper); !closed(middle)) return Centre(middle);
    const auto ceiling = phy().tiles[after][row.top].list;
    if (closed(ceiling[0]) && closed(ceiling.back())) return;
    const int way = closed(ceiling[0]) ? Constants::right : Constants::left;
    const Physics_Cell& beside = cell(after, way == Constants::right ? row.right : row.left);
    if (std::any_of(beside.id, beside.id + _Tile::depth.collider, Tile__Term::Interact__Climb__Front__Free))
        end().x = phy().position.world.x + frame_time() * Character__Manager::speed.x.standard / 2 * way;
}

// With one foot on a floor and the rest over the hole he is drawn into it.
bool Try_Free__Position_Offset__Down() {
    if (ver() != down || !phy().contact.bottom) return false;
    if (Is::Term__Collider__Border__Top(cell(after, row.middle.bottom.lower).colliders)) {
        Stand_Up();
        return true;
    }
    Centre(cell(before, row.middle.bottom.upper));
    return false;
}

int row_Under(float Edge) { return static_cast<int>(Edge) / _Tile::pixel_Size - 1; }

// At the upper edge he stands up if there is a floor, else he hangs there. False: he has left it sideways.
bool Try_Free__End__Up() {
    const float edge = Top(touched(before).free, margin().free);
    const int x = cell(after, row.middle.bottom.upper).x_Loop, y = row_Under(edge);
    bool hangs = false;
    for (int d = 0; d < _Tile::depth.collider; ++d)
        hangs |= Tile__Term::Interact__Climb__Front__Free(mag->tile->Origin_Id(x, y, d));
    if (Term__Floor(cell(before, row.left).x, y) || Term__Floor(cell(before, row.right).x, y)) Stand_Up();
    else if (!hangs) return false;
    end().y = edge;
    return true;
}

bool Try_Free__End() {
    const auto& [free, vertical] = touched(after);
    const float rise = phy().speed.add.y;
    if (rise > 0 && !free.middle.upper) {
        if (vertical.middle.upper) return To__Vertical(up);
        if (Try_Free__End__Up()) return true;
    }
    if (rise < 0 && !free.middle.lower) return vertical.middle.lower ? To__Vertical(down) : Let_Go(Try_Land());
    if (Try_Free__End__Fall()) return true;
    Free__Position_Offset__Up();
    return Try_Free__Position_Offset__Down();
}

bool Try_Vertical__End() {
    const auto& [free, vertical] = touched(after);
    const float rise = phy().speed.add.y;
    if (rise > 0 && !vertical.middle.upper) {
        if (free.middle.upper) return Change(Ladder::freely);
        end().y = Top(touched(before).vertical, margin().vertical);
        if (Term__Floor(cell(before, row.middle.bottom.lower).x, row_Under(end().y))) Stand_Up();
        return true;
    }
    if (rise < 0 && !vertical.middle.lower) return free.middle.lower ? Change(Ladder::freely) : Let_Go(Try_Land());
    return !Term__Held(vertical) && Let_Go(phy().contact.bottom);
}

}  // namespace

// Down only from the very top of a cell; on a trunk it takes a fresh press.
bool holds::Try_To__Climb__Front() {
    const bool on_Line = phy().margin[before].remain.bottom == 0;
    if (ver() == up && Try_To__Free(up)) return true;
    if (on_Line && keys()._down.start && Try_To__Free(down)) return true;
    const auto& ladder = touched(before).vertical.middle;
    if (!(ver() == up && ladder.upper) && !(ver() == down && on_Line && ladder.lower)) return false;
    Begin(ver(), ver(), cell(before, row.middle.bottom.upper));
    return true;
}

bool holds::Try_Climb__Front__End() {
    const auto& is = climb.front;
    const int S = ply().state;
    if (is.Free(S) || is.Blow_Bubble__Move__Free(S)) return Try_Free__End();
    if (is.Vertical(S) || is.Blow_Bubble__Move__Vertical(S)) return Try_Vertical__End();
    const auto& [free, vertical] = touched(after);
    return climb.Front(S) && !Term__Held(free) && !Term__Held(vertical) && Let_Go(phy().contact.bottom);
}
