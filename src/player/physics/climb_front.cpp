#include "character/manager.h"
#include "player/hands/activities.h"
#include "player/physics/holds.h"
#include "progress/player_guide.h"
#include "world/grid/term.h"

// Climbing in front of something: onto it, from one kind to the other, and off. A trunk or a net is `free`: he moves
// about on it. A ladder or a rope is `vertical`: he keeps to its middle.
using namespace holds;

namespace {

using Is = Collider_Terms;

const auto& touched(int Timing) { return ply()._physics.climb.contact[Timing].front; }
const auto& margin() { return ply()._physics.climb.margin_Bottom.front; }

// ---- onto it

void Begin(int Way, int Key, const Physics_Cell& Column) {
    const int S = ply().state;
    Centre(Column);
    Player__Guide::Count(Key == up ? Deed::climb_Up : Deed::climb_Down);
    if (S == _id.run.blow_Bubble.action || S == _id.blow_Bubble.action)
        Ladder::Blow_Bubble__Move(Way, {.goes_On = true});
    else Ladder::Move(Way);
}

// From the ground, one side of the body is enough.
bool Try_To__Free(int Key) {
    const Contact& free = touched(before).free;
    const bool stands = !term.Standard__Air(ply().state);
    if (leads(Key, free.middle)) Begin(Ladder::freely, Key, feet(before));
    else if (stands && leads(Key, free.left)) Begin(Ladder::freely, Key, cell(before, row.left));
    else if (stands && leads(Key, free.right)) Begin(Ladder::freely, Key, cell(before, row.right));
    else return false;
    return true;
}

bool Try_To__Vertical(int Key) {
    if (!leads(Key, touched(before).vertical.middle)) return false;
    Begin(Key, Key, feet(before));
    return true;
}

// ---- off it, or over to the other kind. What begins with Try tells whether he has left this one.

void Stand_Up() {
    if (climb.front.Blow_Bubble__Action(ply().state)) Breath::Bubbles(Posture::stand);
    else Stand::Idle__Standard();
}
void Let_Go(bool floor) {
    if (floor) Stand_Up();
    else Jump::Standard(Climb::from.fall);
}

// On the other kind he goes on as he did on this one.
void Go_Over(int Way) {
    const int S = ply().state;
    if (Way != Ladder::freely) Centre(feet(after));
    if (climb.front.Blow_Bubble(S)) Ladder::Blow_Bubble__Move(Way, {.goes_On = climb.front.Blow_Bubble__Action(S)});
    else if (climb.front.Move(S)) Ladder::Move(Way, climb.Move__Fast(S) ? Climb::Pace::fast : Climb::Pace::standard);
}

// Across to the ladder towards which he moves, if there is room for his head.
bool Try_Hop() {
    const Contact& ladder = touched(after).vertical;
    const bool right = hor() == Constants::right;
    if (!hor() || !(right ? ladder.right : ladder.left).at_Feet) return false;
    const int x = cell(after, right ? row.right : row.left).x_Loop, head = cell(after, row.middle.top.lower).y;
    if (!mag->tile->Inside__Y(head) || Term__Blocks(x, head, hor())) return false;
    Ladder::Jump(hor(), x, _Tile::interact.climb.front.vertical);
    return true;
}

bool Try_Free__End__Side() {
    if (Term__Held(touched(after).free)) return false;
    if (!Try_Hop()) Let_Go(phy().contact.bottom);
    return true;
}

// A ladder that he comes to from the side is reached by a hop, not by a jerk to its middle.
void Free__To__Vertical(int Way) {
    const bool sideways = feet(before).x != feet(after).x;
    if (!sideways || !Try_Free__End__Side()) Go_Over(Way);
}

// The row below an edge.
int row_Under(float Edge) { return static_cast<int>(Edge) / _Tile::pixel_Size - 1; }

// At the upper edge he stands up if there is a floor, else he hangs there. False: he has left it sideways.
bool Try_Free__End__Up() {
    const float edge = Top(touched(before).free, margin().free);
    const int x = feet(after).x_Loop, y = row_Under(edge);
    bool hangs = false;
    for (int d = 0; d < _Tile::depth.collider; ++d)
        hangs |= Tile__Term::Interact__Climb__Front__Free(mag->tile->Origin_Id(x, y, d));
    if (Term__Floor(cell(before, row.left).x, y) || Term__Floor(cell(before, row.right).x, y)) Stand_Up();
    else if (!hangs) return false;
    end().y = edge;
    return true;
}

// Under a ceiling he finds the opening: at once if it is above his middle, else by edging towards it.
void Free__Find_Opening() {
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

// Down onto a floor. With one foot on it and the rest over a hole he is drawn into that.
bool Try_Free__End__Floor() {
    if (ver() != down || !phy().contact.bottom) return false;
    const bool floor = Is::Term__Collider__Border__Top(ground(after).colliders);
    if (floor) Stand_Up();
    else Centre(feet(before));
    return floor;
}

bool Try_Free__End() {
    const auto& [free, vertical] = touched(after);
    if (Term__Past__Top(free)) {
        if (vertical.middle.at_Feet) {
            Free__To__Vertical(up);
            return true;
        }
        if (Try_Free__End__Up()) return true;
    }
    if (Term__Past__Bottom(free)) {
        if (vertical.middle.under_Feet) Free__To__Vertical(down);
        else Let_Go(Try_Land());
        return true;
    }
    if (Try_Free__End__Side()) return true;
    Free__Find_Opening();
    return Try_Free__End__Floor();
}

// At the upper edge of a ladder he can always hang.
void Vertical__End__Up() {
    end().y = Top(touched(before).vertical, margin().vertical);
    if (Term__Floor(ground(before).x, row_Under(end().y))) Stand_Up();
}

bool Try_Vertical__End() {
    const auto& [free, vertical] = touched(after);
    if (Term__Past__Top(vertical)) {
        if (free.middle.at_Feet) Go_Over(Ladder::freely);
        else Vertical__End__Up();
    } else if (Term__Past__Bottom(vertical)) {
        if (free.middle.under_Feet) Go_Over(Ladder::freely);
        else Let_Go(Try_Land());
    } else if (!Term__Held(vertical)) {
        Let_Go(phy().contact.bottom);
    } else {
        return false;
    }
    return true;
}

}  // namespace

// Down only from the very top of a cell; on a trunk it takes a fresh press.
bool holds::Try_To__Climb__Front() {
    const bool on_Line = phy().margin[before].remain.bottom == 0;
    if (ver() == up && Try_To__Free(up)) return true;
    if (on_Line && keys()._down.start && Try_To__Free(down)) return true;
    return (ver() == up || (ver() == down && on_Line)) && Try_To__Vertical(ver());
}

bool holds::Try_Climb__Front__End() {
    const auto& is = climb.front;
    const int S = ply().state;
    if (is.Free(S) || is.Blow_Bubble__Move__Free(S)) return Try_Free__End();
    if (is.Vertical(S) || is.Blow_Bubble__Move__Vertical(S)) return Try_Vertical__End();
    const auto& [free, vertical] = touched(after);
    if (!climb.Front(S) || Term__Held(free) || Term__Held(vertical)) return false;
    Let_Go(phy().contact.bottom);
    return true;
}
