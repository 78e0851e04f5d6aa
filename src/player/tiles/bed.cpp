// In a bed seen from the side one only sleeps. Beds seen from the front stand in a row, to roll about in.
#include "player/tiles/bed.h"

#include "character/looks/bath.h"
#include "character/manager.h"
#include "character/states/rules_hand.h"
#include "player/could.h"
#include "player/hands/posture.h"
#include "player/physics/physics.h"
#include "progress/explore_manager.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/physics/manager.h"

using Side_Bed = Player__State__Special__Tile__Sleep__Side;
using Front_Bed = Player__State__Special__Tile__Sleep__Front;

namespace {

using Touched = Keys::Touched;

constexpr auto& aside = _id.sleep.side;
constexpr auto& bed = _id.sleep.front;
constexpr auto& hint = _Guide.id.tile.home.furniture.large.bed.front;
constexpr int front = _Tile::depth.front;
// Lying down in either bed and rolling on pass this same taking, so a cell he rolls into is held
// in the same way as the one he first lay down in.
constexpr Taking occupied{.occupies = true};

bool Try_Look(const Touched& Touch) { return Keys::Try_Touch__UI_Gameplay__Look(Special::Cell(), Touch.tile_World); }

// The side bed has a flag for each facing and the front bed a single one, so the state he is in
// decides which is asked for.
bool Fall__If_Gone() {
    constexpr auto& flag = _Tile::interact.sleep;
    return Special::Fall__Unless(Special::Term__Offers(in(aside, ply().state) ? Special::Facing(flag) : flag.front));
}

// ---- seen from the side

void Reach__Overhead() {
    constexpr Vec2 above = hand._action.position.toggle.sleep;
    State::_Set(aside.action);
    Shared::Toogle__Start(above);
    Character__Manager::Action__Tile(phy(), above, true);
    Character__Manager::Action__Effect(phy(), above, true);
}

// The spot overhead is one row up, in the next column when he faces right and in his own when he
// faces left. From row 5, facing right, a touch counts in row 6 with a column difference of 1;
// facing left, with 0.
bool Try_Touch__Action(const Touched& Touch) {
    const int column = phy().direction == Constants::right ? 1 : 0;
    if (Touch.tile_World.y != Special::Cell().y + 1 || Special::Columns_To(Touch.tile_World) != column) return false;
    Reach__Overhead();
    return true;
}

bool Keys__Side_Bed() {
    if (!keys().action.start)
        return Keys::First_Touch([](const Touched& touch) { return Try_Touch__Action(touch) || Try_Look(touch); });
    Reach__Overhead();
    return true;
}

// ---- seen from the front

enum class Next { edge, free, taken };
// Looks at the front layer of the neighbouring cell. No front bed there means edge; otherwise the
// toggle state of that cell tells whether somebody has it, off being free.
Next next(int Dir) {
    const Spot cell = Special::Beside(Dir);
    if (!Tile__Term::Has(mag->tile->Id_(cell, front), _Tile::interact.sleep.front)) return Next::edge;
    return mag->tile->Toggle_State(cell, front) == Constants::off ? Next::free : Next::taken;
}

// On_Back and On_Side set the state without going through Special::Idle, so turning over does not
// ask for the cell again.
void On_Back() { State::_Set(bed._front.idle.standard); }
void On_Side(int Dir) { State::Set__Direction(bed.side.idle.standard, Dir); }
bool pushed() { return keys().action.start && Keys::Term__Direction__Keep(); }

bool Try_Turn__Aside() {
    if (hor()) On_Side(hor());
    return hor();
}
bool Try_Turn__Back() {
    if (ver() == Constants::up) On_Back();
    return ver() == Constants::up;
}

// To the lamp or the clock beside the bed.
constexpr Vec2 reach_Up{14, 12}, reach_Down{14, 2};
// Dir is a world direction, and multiplying it by his facing makes it relative: positive ahead of
// him, negative behind. Try_Reach passes his own facing and so reaches ahead, while Could may ask
// about either side.
bool Term__Switch(Vec2 Pos, int Dir) {
    return By_Hand::Term__Tile__Toggle__Action__Start(Keys::Touch__Offset(Dir * phy().direction, Pos));
}
// The test comes before any change, so Keys__On_Side can try the upper point, then the lower one,
// then a slap.
bool Try_Reach(int S, Vec2 Pos) {
    if (!Term__Switch(Pos, phy().direction)) return false;
    State::_Set(S);
    Shared::Toogle__Start(Pos);
    Player__Guide::Count(hint.action);
    return true;
}

// He slaps over the edge of the last bed, or whoever lies in the next one.
bool Term__Slap_(int Dir) {
    return Keys::Term__Direction__Keep() && offers(Player__Part::hands.slap) && next(Dir) != Next::free;
}
// After a finished slap he may turn and strike again without passing Term__Slap_. In other states
// an empty result means that there is no slap.
std::optional<Place_> Turn_To_Slap(int Dir) {
    if (!seat.sleep.front.Slap__Exert__End(ply().state) && !Term__Slap_(Dir)) return {};
    return Toward(Dir);
}

// Turning back comes first, then the things beside the last bed, then the slap. With a free bed
// ahead nothing here applies to a push, since Term__Slap_ refuses it, and false is returned with
// the state unchanged.
bool Keys__On_Side() {
    if (Try_Turn__Back()) return true;
    if (!pushed()) return false;
    if (next(phy().direction) == Next::edge &&
        (Try_Reach(bed.side.action.up, reach_Up) || Try_Reach(bed.side.action.down, reach_Down)))
        return true;
    if (!Term__Slap_(phy().direction)) return false;
    Player__Guide::Count(hint.slap);
    Slap::Exert__Ready(Posture::bed);
    return true;
}

// Dir has to be one column either way, as Rolling::Start moves him by Dir cells. An edge or an
// occupied cell is refused before anything is counted.
bool Try_Roll(int Dir) {
    if (next(Dir) != Next::free) return false;
    Rolling::Start(bed.roll, Dir, occupied);
    Player__Guide::Count(hint.roll);
    mag->explore->Reach(_Explore._id.tile.home.bed.roll);
    return true;
}

Vec2 Lips(int Dir) { return Physics__Manager::Position_Offset_(phy(), postures[Posture::bed].kiss.reach, Dir); }

// Who lies in the next bed, or where the beds end a doll.
bool Try_Kiss(int Dir, Next Beside, Vec2 Pos, Asked_By How = {}) {
    // Whatever is not taken is searched for a kissable tile. The target is chosen before he turns,
    // so a failed choice leaves his facing alone.
    const bool guest = Beside == Next::taken;
    if (!(guest ? Kiss::Try_Choose__Guest(Pos) : Kiss::Try_Choose__Tile(Pos))) return false;
    ply().Direction(Dir);
    Kiss::Action(Posture::bed, How);
    Hint(guest ? hint.kiss.guest : hint.kiss.tile, How);
    return true;
}

bool Try_Touch__Roll__Kiss(const Touched& Touch) {
    // With his cell in column 10, a touch in column 11 of the same row gives 1 and may roll him
    // there. Column 12 gives 2, which is not beside him, so it is treated as an edge and can only
    // be a kiss to a tile or a look.
    const int columns = Special::Columns_To(Touch.tile_World);
    const bool beside = Touch.tile_World.y == Special::Cell().y && std::abs(columns) == 1;
    // The touched side is relative to his facing; multiplying by the facing turns it into a world
    // direction.
    const int side = Keys::Touch__Direction__Face(Touch.world) * phy().direction;
    return (beside && Try_Roll(columns)) ||
           Try_Kiss(side, beside ? next(columns) : Next::edge, Touch.world, {.touch = true}) || Try_Look(Touch);
}

bool Try_To__Roll__Kiss() {
    // Roll goes before kiss, so a free bed is rolled into. If the key leads to neither, the
    // touches still get their turn.
    if (keys().action.start && hor() && (Try_Roll(hor()) || Try_Kiss(hor(), next(hor()), Lips(hor())))) return true;
    return Keys::First_Touch(Try_Touch__Roll__Kiss);
}

bool Try_Touch__Kiss__End(const Touched& Touch) {
    // A touch exactly at his own x has no side to turn to.
    if (Touch.world.x == phy().position.world.x || !Kiss::Try_Choose(Touch.world)) return false;
    ply().Direction(Keys::Touch__Direction__Face(Touch.world) * phy().direction);
    Kiss::Action(Posture::bed, {.touch = true});
    return true;
}
bool Try_Kiss__Again() {
    return (ply().state == bed.kiss.end || State::Term__Shown()) && Keys::First_Touch(Try_Touch__Kiss__End);
}

// The eyes are open while the action key is held.
bool Keys__Focus() {
    // On his side he stays so until up is pressed; on his back he needs a sideways key to turn.
    // Lying on his back with action held, a press to the right gives the side focus facing right,
    // and letting go of action then gives the side idle.
    const bool turned = in(bed.side, ply().state);
    const bool to_Side = turned ? ver() != Constants::up : hor() != 0;
    const int idle = to_Side ? bed.side.idle.standard : bed._front.idle.standard;
    const int focus = to_Side ? bed.side.focus : bed._front.focus;
    const int S = keys().action.keep ? focus : idle;
    const int facing = to_Side && hor() ? hor() : phy().direction;
    // Without a change the state is not set again, and the input is not reported as used.
    if (S == ply().state && facing == phy().direction) return false;
    State::Set__Direction(S, facing);
    return true;
}

void Front_Bed__Rest() {
    // A slap ends on his back as long as slapping is still offered; in all other cases he rests on
    // his side, facing as before.
    if (seat.sleep.front.Slap__Exert(ply().state) && offers(Player__Part::hands.slap)) On_Back();
    else On_Side(phy().direction);
}

}  // namespace

bool Could::Meet_In_Bed(int Dir) { return next(Dir) == Next::taken; }
bool Could::Kiss_In_Bed(int Dir) { return Meet_In_Bed(Dir) && Kiss(Lips(Dir)); }
bool Could::Kiss_From_Bed(int Dir) {
    // At the edge a slap on offer rules out the kiss to a tile.
    return next(Dir) == Next::edge && !offers(Player__Part::hands.slap) && Kiss::Term__Tile(Lips(Dir));
}
bool Could::Reach_From_Bed(int Dir) {
    return next(Dir) == Next::edge && (Term__Switch(reach_Up, Dir) || Term__Switch(reach_Down, Dir));
}
bool Could::Roll_In_Bed(int Dir) { return next(Dir) == Next::free; }

// The reach overhead ends here too, so the occupied taking is passed again after each one.
void Side_Bed::Idle__Standard(int Dir) {
    State::Set__Direction(aside.idle.standard, Dir);
    Special::Idle(occupied);
}

void Front_Bed::Front__Idle__Standard() {
    On_Back();
    Special::Idle(occupied);
}

// Start fills this and Go_On uses it up, so there is one roll at a time, for beds and tubs alike.
static struct { float target_World_X = 0, timer = 0; } roll;

// The facing must be set here because Go_On takes the direction of travel from it. The target may
// lie beyond the edge of the world; Go_On wraps it.
void Rolling::Start(int S, int Dir, Taking How) {
    ply().Direction(Dir);
    State::_Set(S);
    roll.timer = 0;
    roll.target_World_X = phy().position.world.x + _Tile::pixel_Size * Dir;
    Special::Take(Special::Beside(Dir), How);
}

void Rolling::Go_On() {
    // Capping the timer at the full time makes the last step land exactly on the target and lets
    // Term__Over compare for equality.
    roll.timer = std::min(roll.timer + frame_time(), time_Of_Roll);
    // The distance still to go shrinks to zero. With tiles of 16 pixels, a roll right from x 100
    // has its target at 116; at half time 8 are left and he is at 108.
    const float to_Go = (1 - roll.timer / time_Of_Roll) * _Tile::pixel_Size * phy().direction;
    const float width = mag->tile->_world_Size.width * _Tile::pixel_Size;
    // Adding the width before the remainder keeps the result from going negative. In a world 1600
    // wide, a target of -8 becomes 1592.
    Player__Physics::Position__Set__X(std::fmod(roll.target_World_X - to_Go + width, width));
}
bool Rolling::Term__Over() { return roll.timer == time_Of_Roll; }

void Bed__Handlers(Player__Handlers& on) {
    constexpr auto& is = seat.sleep.front;
    Posture_Rules::Of(Posture::bed) = {.rest = Front_Bed__Rest, .turn_To_Slap = Turn_To_Slap};

    on.input(_id.sleep, [] { return Special::Try_Leave(Special::raised.bed); });
    on.renew(_id.sleep, Fall__If_Gone);
    // Tied to leaving the state, so the hand's toggle also ends when the reach is broken off.
    on.leave(under(aside.action, bed.side.action), Shared::Toogle__End);

    on.input(aside.idle, Keys__Side_Bed);
    on(aside.action, [] {
        if (Shared::Try_Action__Hand__Update__End()) Side_Bed::Idle__Standard(phy().direction);
    });

    on.input(bed._front.idle, Try_Turn__Aside);
    on.input(bed.side.idle, Keys__On_Side);
    on.input(under(is.Idle, is.Slap__Exert__End, _id.sleep.front.slap.bear), Try_To__Roll__Kiss);
    on.input(under(bed.kiss.action, bed.kiss.end), Try_Kiss__Again);
    on.input(_id.sleep.front.slap.bear, [] { return Try_Turn__Aside() || Try_Turn__Back(); });
    on.input(is.Idle, [] { return keys().action.keep && Keys__Focus(); });
    // Unlike the idle states, focus is handled without the action key as well, since letting go of
    // it is what closes the eyes.
    on.input(is.Focus, Keys__Focus);
    on(bed.side.action, [] {
        if (Shared::Try_Action__Hand__Update__End()) On_Side(phy().direction);
    });
    on(bed.roll, [] {
        // The final position is set before he turns onto his back, because the roll state is the
        // one that moves him.
        Rolling::Go_On();
        if (Rolling::Term__Over()) On_Back();
    });
}
