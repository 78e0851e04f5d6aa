/*
 * Turns the belts and lifts in a body's cells into movement, and stops the body where a lift ends.
 * Belts are looked for first, since the search for lifts asks whether a belt was found. Both leave
 * contacts and speeds in interact.conveyor, which are then added to speed.add. Once the step has
 * been tried, Conveyor_Check notes the lifts at the new place for the two border methods.
 * Clear_Prev empties this state, so it has to come before the searches.
 */
#include "core/manager.h"
#include "engine/frame.h"
#include "world/grid/manager.h"
#include "world/physics/side.h"

using Self = Physics__Manager;
static constexpr int prev = Self::_timeing.prev, check = Self::_timeing.check;
static constexpr auto& to = _Tile::interact.conveyor;

bool Self::Term_Contact_Interact(const Physics& Phy, int Timing, int Tile_, int L, int Interact) {
    const _Tiles& cell = Phy.tiles[Timing][Tile_].list[L];
    for (int d = 0; d <= _Tile::depth.text; ++d)
        if (cell.id[d] && mag->tile->interacts(cell.x_Loop, cell.y, d)[Interact]) return true;
    return false;
}

static bool near_Conveyor(const Physics_Body& Phy, int Timing) {
    return Phy.tiles[Timing].traits & Physics__Detect::conveyor;
}

// A belt or lift carries the body, as fast as the fastest of those that do.
static void carry(Physics_Body& Phy, bool& Contact, int Tile, int L, float& Spd) {
    constexpr auto& speeds = Physics_Ids::_interact.conveyor.speeds;
    Contact = true;
    Spd = std::max(Spd, Self::Term_Contact_Interact(Phy, prev, Tile, L, to.b) ? speeds.b : speeds.a);
}

void Self::Conveyor_Prev_Horizontal(Physics& Phy) {
    // Edge gives exactly 0 for a bottom that lies on a line between cells, so this comparison is
    // exact. A body in the air rides no belt.
    if (Phy.margin[prev].remain.bottom != 0 || !near_Conveyor(Phy, prev)) return;
    auto& belt = Phy.interact.conveyor;
    const int last = Phy.tiles[prev][tile.bottom.lower].list.size() - 1;
    const auto find = [&](int Interact, int From, int Step, bool& Contact, float& Spd) {
        for (int i = From; 0 <= i && i <= last; i += Step)
            if (Term_Contact_Interact(Phy, prev, tile.bottom.lower, i, Interact))
                return carry(Phy, Contact, tile.bottom.lower, i, Spd);
    };
    // Each search goes inwards from its own end and stops at the first hit. Both can hit when a
    // body spans two opposed belts.
    find(to.left, 0, 1, belt.contacts[prev].left, belt.speed.left);
    find(to.right, last, -1, belt.contacts[prev].right, belt.speed.right);
}

// A lift takes whom it holds in its middle. Who comes from a belt must have it on both sides.
void Self::Conveyor_Prev_Vertical(Physics& Phy) {
    if (!near_Conveyor(Phy, prev)) return;
    auto& belt = Phy.interact.conveyor;
    const bool between = Term_Conveyor_Contacts_Horizontal(Phy, prev);
    const auto holds = [&](int Interact, int Middle, int Beside) {
        // Beside counts up the side columns from their lowest cell: 1 for a lift up, 0 for one
        // down.
        return between ? Term_Contact_Interact(Phy, prev, tile.left, Beside, Interact) &&
                             Term_Contact_Interact(Phy, prev, tile.right, Beside, Interact)
                       : Term_Contact_Interact(Phy, prev, Middle, 0, Interact);
    };
    const auto row = [&](int Middle) { return Phy.tiles[prev][Middle].list[0].y; };
    constexpr auto& feet = tile.middle.bottom;
    // Up is asked first, so it wins where both would hold.
    if (holds(to.up, feet.upper, 1)) {
        carry(Phy, belt.contacts[prev].up, feet.upper, 0, belt.speed.up);
        // Kept for Border_Conveyor_Offset, which stops the feet at this height when the lift ends.
        belt.margin.y = Physics_Side::line(row(feet.upper) + 1);
    } else if (holds(to.down, feet.lower, 0)) {
        carry(Phy, belt.contacts[prev].down, feet.lower, 0, belt.speed.down);
        belt.margin.y = Physics_Side::line(row(feet.lower));
    }
}

void Self::Conveyor_Prev_Speed_Add(Physics& Phy) {
    auto& belt = Phy.interact.conveyor;
    if (!Term_Conveyor_Contacts(Phy, prev)) return;
    belt.contact = true;
    // Opposed belts subtract: right 60 and left 60 give 0. This must be added before
    // Position_Check reads speed.add.
    Phy.speed.add += Vec2{belt.speed.right - belt.speed.left, belt.speed.up - belt.speed.down} * frame_time();
}

void Self::Conveyor_Check(Physics& Phy, int Timing) {
    if (!near_Conveyor(Phy, Timing)) return;
    // Flags are raised here but not lowered; Clear_Prev does that for every timing.
    auto& contacts = Phy.interact.conveyor.contacts[Timing];
    if (Term_Contact_Interact(Phy, Timing, tile.middle.bottom.upper, 0, to.up)) contacts.up = true;
    else if (Term_Contact_Interact(Phy, Timing, tile.middle.bottom.lower, 0, to.down)) contacts.down = true;
}

// In a lift one stands, wherever it is.
void Self::Border_Conveyor(Physics& Phy) {
    if (!Phy.contact.bottom && Term_Conveyor_Contacts_Vertical(Phy, check))
        Physics_Steps::stop_Bottom(Phy, Phy.margin[check].bottom);
}

void Self::Border_Conveyor_Offset(Physics& Phy) {
    auto& belt = Phy.interact.conveyor;
    const auto &before = belt.contacts[prev], &now = belt.contacts[check];
    const float add = Phy.speed.add.y;
    // The lift held the body before the step and does not after it, in the direction of movement.
    // With add at 0 nothing ends.
    belt.is_End = (add > 0 && before.up && !now.up) || (add < 0 && before.down && !now.down);
    if (belt.is_End) Physics_Steps::stop_Bottom(Phy, belt.margin.y);
}
