/*
 * Records which tiles the player's feet stand in and on, which tile can be used, and whether a
 * platform holds him or lets him through. The step in physics.cpp drives it: the contacts and
 * usable tiles of the place he leaves, the floor check with its platform rules, then the common
 * contacts of the place he reaches. The stair and climb contacts are only ever switched on here,
 * so Prev__Clear has to empty them before the step. The state changes in renew.cpp and holds.h
 * read them afterwards.
 */
#include "character/states/rules.h"
#include "core/base_arithmetic.h"
#include "input/input_manager.h"
#include "player/names.h"
#include "player/physics/physics.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/physics/manager.h"

using Self = Player__Physics;
using World = Physics__Manager;

namespace {

constexpr auto& timing = World::_timeing;
constexpr auto& row = World::tile;
constexpr auto& flag = _Tile::interact;
using Feet = Player__Manager::Touch_;

// When a tile can be used by who stands there: always; from its lowest row; while it is open; from its own cell.
enum When : std::uint8_t { always, bottom, open_, open_Bottom, own };
struct Use {
    int interact;
    When when = always;
    bool lock = true;  // the tile is remembered as the one in use
};
// The order counts: in each layer the search ends at the first row whose interact the tile has and
// whose condition holds. Rows without a lock are reported as touched but leave the remembered
// position alone.
constexpr Use uses[] = {
    {flag.pull_Radish},
    {flag.sit.right},
    {flag.sit.left},
    {flag.sit.front},
    {flag.kneel},
    {flag.recline.right},
    {flag.recline.left},
    {flag.recline.front},
    {flag.sleep.right},
    {flag.sleep.left},
    {flag.sleep.front},
    {flag.defecate.right},
    {flag.defecate.left},
    {flag.defecate.front},
    {flag.bathtub.enable},
    {flag.shower.front, bottom},
    {flag.shower.left, bottom},
    {flag.shower.right, bottom},
    {flag.swing},
    {flag.armoire, open_Bottom},
    {flag.tent, bottom},
    {flag.rocking_Horse},
    {flag.coffin.right, open_},
    {flag.coffin.left, open_},
    {flag.coffin.front, open_Bottom},
    {flag.piano.front, bottom},
    {flag.vibraphone},
    {flag.piano_Glass},
    {flag.drum_Kit, bottom},
    {flag.taiko, bottom},
    {flag.tourist_Train},
    {flag.clock, own},
    {flag.calendar, own},
    {flag.compass, own},
    {flag.calculator, own},
    {flag.eye_Test_Paper},
    {flag.crocodile_Dentist, own},
    {flag.pop_Up_Pirate, own},
    {flag.penguin_Trap, own},
    {flag.connect_Four, own},
    {flag.ludo, own},
    {flag.useless_Box, own},
    {flag.animal_Coin_Box, own},
    {flag.easter_Egg, own},
    {.interact = flag.menu.dressing, .lock = false},
    {.interact = flag.network.message, .lock = false},
    {.interact = flag.network.multiplayer, .lock = false},
};

}  // namespace

// What the feet stand in, and what lies under them.
void Self::Contact__Interact__Common(int Timing) {
    auto& [lock, stair, climb] = ply()._physics;
    auto& at = climb.contact[Timing];
    // Each kind has one margin for both timings, so a find at the new place overwrites what the
    // old place left. Prev__Clear doesn't reset it.
    auto& [front, side] = climb.margin_Bottom;
    // The references lead straight into the player's record, so a find in the loops below is
    // stored at once.
    struct Kind {
        int interact;
        Feet& touch;
        int& margin_Bottom;
    };
    const Kind kinds[] = {{flag.stair, stair.contact[Timing], stair.margin_Bottom},
                          {flag.climb.front.free, at.front.free, front.free},
                          {flag.climb.front.vertical, at.front.vertical, front.vertical},
                          {flag.climb.side.right, at.side.right, side.right},
                          {flag.climb.side.left, at.side.left, side.left}};
    const auto& around = phy().tiles[Timing];
    // Asks one row of cells in layer d. The left foot is the first cell of the edge row and the
    // right foot the last; where the body covers a single column, both are the same cell.
    const auto look = [&](int d, bool Feet::Rows::*part, const Physics_Around::List& middle,
                          const Physics_Around::List& edge) {
        // Only the middle is tested, so the edge row must hold cells whenever the middle does.
        if (!middle.size() || !mag->tile->Inside__Y(middle[0].y)) return;
        const std::pair<Feet::Rows Feet::*, int> places[] = {
            {&Feet::middle, middle[0].id[d]}, {&Feet::left, edge[0].id[d]}, {&Feet::right, edge.back().id[d]}};
        for (const Kind& kind : kinds)
            for (const auto& [place, id] : places) {
                bool& found = kind.touch.*place.*part;
                // The first layer that offers a kind settles it for this foot and part; later
                // layers neither repeat the lookup nor move the margin.
                if (found || !id || !Tile__Term::Has(id, kind.interact)) continue;
                found = true;
                // The upper edge of the middle's cell, also when only the left or right foot found
                // the tile: with the middle in row 4, the line where row 5 begins. The last new
                // find decides.
                kind.margin_Bottom = MyExtension::TPS(middle[0].y + 1);
            }
    };
    for (int d = 0; d < _Tile::depth.collider; ++d) {
        look(d, &Feet::Rows::at_Feet, around[row.middle.bottom.upper].list, around[row.bottom.upper].list);
        look(d, &Feet::Rows::under_Feet, around[row.middle.bottom.lower].list, around[row.bottom.lower].list);
    }
}

// Works on the place the frame began at and on the one cell where the middle of the feet is. Every
// layer is asked on its own, so several tiles in one cell can be reported.
void Self::Contact__Interact__Tile() {
    Physics_Body& body = phy();
    const auto& world = *mag->tile;
    const auto cells = body.tiles[timing.prev][row.middle.bottom.upper].list;
    if (seat.other.Armoire__Move(ply().state) || !cells.size() || !world.Inside__Y(cells[0].y)) return;
    const Physics_Cell& cell = cells[0];
    const auto touch = [&](int interact) { body.contact.interacts.set(interact); };
    for (int d = _Tile::depth.middle; d < _Tile::depth.collider; ++d) {
        const int id = cell.id[d];
        if (!id) continue;
        const auto has = [&](int interact) { return Tile__Term::Has(id, interact); };
        // Side walls come before the check for the air, because a jumping player has to be able to
        // touch them too.
        if (has(flag.climb.side.left)) touch(flag.climb.side.left);
        else if (has(flag.climb.side.right)) touch(flag.climb.side.right);
        if (body.margin[timing.prev].remain.bottom != 0) continue;  // in the air, nothing else is used
        const auto origin = world.Origin(cell.x_Loop, cell.y, d);
        // The origin is in the tile's top row: with a height of 3 and an origin in row 10, the
        // lowest row is 8.
        const int lowest = origin.y - (_Tile.tiles[id].size.height - 1);
        const auto fits = [&](When when) {
            const bool low = body.position.tile.y == lowest,
                       open = world.Toggle_State(cell.x_Loop, cell.y, d) == Constants::on;
            switch (when) {
                case bottom: return low;
                case open_: return open;
                case open_Bottom: return open && low;
                case own: return cell.x_Loop == origin.x && cell.y == origin.y;
                default: return true;
            }
        };
        for (const Use& use : uses)
            if (has(use.interact) && fits(use.when)) {
                touch(use.interact);
                // A player who is already in a special tile state keeps the position he has;
                // otherwise another usable tile in the same cell could replace the one he is in.
                if (use.lock && !term.Special__Tile(ply().state)) ply()._physics._lock.position = origin.position;
                // Ends the search through the table only; the next layer still gets its turn.
                break;
            }
    }
}

bool Self::Term__Contact__Type__Conveyor__Prev() { return World::Term_Conveyor_Contacts_Vertical(phy(), timing.prev); }
bool Self::Term__Contact__Type__Conveyor__New() { return World::Term_Conveyor_Contacts_Vertical(phy(), timing.new_); }

// Platform__Down follows both border tests, so that a floor reported by either one is given up
// when he drops. Platform__Skip comes last and clears what is left of both.
void Self::Border__Bottom() {
    World::Border_Bottom_Plane(phy());
    Platform__Down();
    World::Border_Bottom_Slope(phy());
    Platform__Down();
    Platform__Skip();
}

// With down held, the player drops through a platform out of a jump and on stairs and walls.
void Self::Platform__Down() {
    Physics_Body& body = phy();
    if (!body.contact.platform || ver() != Constants::down) return;
    static const States drops = under(_id.stair.down, climb.front.Move__All, fly.Jump,
                                      _id.hand_In_Hand.front._front.stair.down, chain.Front__Jump);
    // On a side wall he drops only if the wall goes on below his feet on the side he faces;
    // otherwise the platform holds him at its lower end.
    const auto climbs = [&] {
        const auto cells = body.tiles[timing.check][row.middle.bottom.lower].list;
        if (!climb.side.Move__Down(ply().state) || !cells.size()) return false;
        for (int d = 0; d < _Tile::depth.collider; ++d)
            if (Tile__Term::Has(cells[0].id[d],
                                body.direction == Constants::right ? flag.climb.side.right : flag.climb.side.left))
                return true;
        return false;
    };
    // contact.platform stays set: holds::Try_Land relies on it to turn a platform he was passing
    // through into a floor.
    if (drops(ply().state) || climbs()) body.contact.bottom = body.offset.bottom = false;
}

// A player who floats or swims never lands on a platform, and no slope of one holds him off.
void Self::Platform__Skip() {
    Physics_Body& body = phy();
    static const States floats = under(fly.Among_Us__Float, fly.Broom_Fly, term.Standard__Swim);
    if (!body.contact.platform || !floats(ply().state)) return;
    // Clearing the bottom alone wouldn't do, as a slope also pushes sideways. The side offsets
    // fall back to the side contacts, so real walls still count.
    body.contact.bottom = body.offset.bottom = body.border.bottom.bounce = false;
    body.offset.left = body.contact.left;
    body.offset.right = body.contact.right;
}

// All cells that it stands on must let it through.
bool Self::Term__Platform__Down_() {
    const Physics_Body& body = phy();
    const auto& around = body.tiles[timing.new_];
    const auto& remain = body.margin[timing.new_].remain;
    const auto open = [](const Physics_Cell& cell) {
        return !Collider_Terms::Term__Collider__Border__Top__Solid(cell.colliders);
    };
    const auto above = around[row.middle.bottom.upper].list, under = around[row.bottom.lower].list;
    if (!under.size()) return false;
    // Off the cell border he stands within a cell, as on a slope, so the cell at his feet decides
    // and not the one below.
    if (remain.bottom != 0) return open(above[0]);
    if (under[0].x == under.back().x) return open(under[0]);
    // Example with columns 6 and 7 below him: if nothing remains on the left, column 7 decides; if
    // nothing remains on the right, column 6 does; if he overlaps both, both must be open.
    if (remain.left == 0) return open(under[1]);  // the first one lies beside it
    if (remain.right == 0) return open(under[0]);
    return open(under[0]) && open(under.back());
}
