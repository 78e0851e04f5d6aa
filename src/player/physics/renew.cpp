/*
 * Turns what the body touches after its move into a change of state. Check first asks what the
 * tiles offer or end, then whether he lands, falls or grabs a wall, and falls back on the general
 * renewal rules if neither made a change. A true answer means the matter is settled for this
 * frame, so the order of the tests is their priority. They rely on the contacts that the step
 * gathered for the old and the new place.
 */
#include "character/states/rules_air.h"
#include "player/hands/activities.h"
#include "player/moves/climb.h"
#include "player/names.h"
#include "player/physics/physics.h"
#include "progress/explore_manager.h"
#include "world/grid/term.h"
#include "world/physics/manager.h"

// The body has moved and knows what it touches: it lands, loses its footing, bumps its head, grabs a wall.
using Self = Player__Physics__Renew__State__Standard;
using World = Physics__Manager;

void Player__Physics__Renew::Check() {
    if (Player__Physics__Renew__Interact::Try_Change() || Self::Try_Change()) return;
    State::Try_Renewal_Rules();
}

bool Player__Physics__Renew__Interact::Try_Change() {
    // Each attempt acts as soon as it fits and keeps the later ones from running. The side wall
    // stands apart because only it is counted as a climb for exploring.
    if (Try_To_Special() || Try_To_UI() || Try_Stair__End() || Try_Climb__End() || Try_To__Dash_Slide() ||
        Try_To__Slide() || Try_To__Stair__Climb__Front())
        return true;
    if (!Try_To__Climb__Side()) return false;
    mag->explore->Climb();
    return true;
}

// Down a smooth slope, for as long as down is held.
bool Player__Physics__Renew__Interact::Try_To__Slide() {
    static const States from =
        under(_id.idle.standard, _id.squat.idle, _id.look_Up.standard, _id.down, _id.run.standard, go.Brake__Common);
    bool& wait = now()._slide.wait;
    // While wait is set, no slide begins. It ends once down is released or he is no longer idle,
    // and nothing here sets it again.
    wait = wait && ver() == Constants::down && in(_id.idle, ply().state);
    if (wait || ver() != Constants::down || !from(ply().state) || !World::Term_Contact_Slope_Smooth(phy()))
        return false;
    Go::Slide();
    return true;
}

namespace {

constexpr auto& timing = World::_timeing;
constexpr auto& from = Player__Part::from;

const States charges = under(_id.look_Up.throw_Charge, _id.run.throw_Charge, _id._throw.charge);
const States moves =
    under(_id.run.standard, _id.run.blow_Bubble, term.common.Ground__Carry, charges, held.Radish__Feed__Move);
const States leads = under(chain.Front__Jump__Standard, chain.Front__Jump__Action);  // others by the hand
const States grabs = under(fly.Jump, _id.tumble) - fly.Jump__Carry__Objects;         // a wall, with free hands
const States rides_Lift = fly.Jump - _id.jump.action - _id.jump.blow_Bubble.action;  // while up is held
const States swims = under(_id.swim.idle, _id.swim.move, _id.tread_Water);

int S() { return ply().state; }
void Fall() { Jump::Standard(from.fall); }
// Out of a lift by a press of down.
bool drops() { return Player__Physics::Term__Contact__Type__Conveyor__New() && keys()._down.start; }

// A wall with something to hold on to, beside who moves towards it. A dash grabs it only once it has come to rest
// against it; in the air it is enough to pass its edge.
enum class Coming { dash, air };
// Looks at the wall he touched as the frame began, on the side he moves to, and measures how far
// his leading edge was from it before and after the move.
bool Try_Climb__Side(Coming How) {
    Physics_Body& body = phy();
    const float add = body.speed.add.x;
    const auto& side = ply()._physics.climb.contact[timing.prev].side;
    const bool right = add > 0;
    const auto cells = body.tiles[timing.prev][World::tile.middle.bottom.lower].list;
    if (add == 0 || !(right ? side.right : side.left).middle.at_Feet || !cells.size()) return false;
    const auto sign = right ? 1.f : -1.f;
    // The wall is the far border of the middle's cell: from column 5 it is the start of column 6
    // to the right, and the start of column 5 to the left.
    const float wall = MyExtension::TPS(cells[0].x + right);
    const float edge = right ? body.collider.right : body.collider.left;
    // The sign makes both directions alike: negative is short of the wall, positive beyond it.
    // From 3 short to 1 beyond gives -3 and 1, which passes the edge; a dash needs 0 and 0.
    const float before = (body.position._world.prev.x + edge - wall) * sign,
                after = (body.position._world.end.x + edge - wall) * sign;
    bool& skip = now()._jump.skip_Climb_Side;
    const bool rests = before == 0 && after == 0, passes = before <= 0 && after >= 0;
    const bool reached = How == Coming::dash ? rests : passes && !(skip && rests);
    if (!reached) return false;
    // With skip set, one pass of the edge goes by without a grab. The flag is used up and true is
    // returned though the state is unchanged, so nothing else is tried this frame. Resting against
    // the wall doesn't use it up.
    if (How == Coming::air && skip) {
        skip = false;
        return true;
    }
    Wall::Idle__Front();
    // Sets him off the wall on the side he came from: with the wall at 96 and a distance of 5 he
    // ends at 91, or at 101 if he came from the right.
    body.position._world.end.x = wall - Climb::numbers._side.distance * sign;
    ply().Direction(right ? Constants::right : Constants::left);
    return true;
}

// The ground is gone from under a player who stood,
void Fall_Standing() {
    if (chain.Ground(S()) || chain.Stair(S())) {
        if (chain.Front(S())) Chain::Jump__Front(from.level);
        else if (chain.Middle(S())) Chain::Jump__Middle__Input();
        else Chain::Jump__Back__Input();
        return;
    }
    if (keys()._down.keep) return Fall();
    if (held.Slash__Action(S()) || held.Slash__End(S()) || go.Run__Standard(ply().prev.state))
        return Jump::Standard(from.level, {.can_Speed_X_Stop = false});
    if (go.Brake__Slash(S())) return Jump::Standard(from.fall, {.can_Speed_X_Stop = false});
    Air::Tumble({.can_Speed_X_Stop = !go.Brake__Standard(S())});
}

// or who ran or had something in the arms.
void Fall_Moving() {
    if (go.Run__Blow_Bubble__Action(S())) Breath::Bubbles(Posture::jump);
    else if (term.common.Ground__Carry(S())) Jump::Carry(from.fall);
    else if (charges(S())) Jump::Throw_Charge(from.fall);
    else Fall();
}

// Out of a jump into what is held: a direction, up or down.
struct Landing {
    bool runs = false;
    int way = 0;
};
// Special jumps go first so that what he carries or does isn't lost. Running comes before up and
// down, which count only for a jump that has no landing of its own.
void Land(Landing into) {
    const auto [runs, way] = into;
    const int state = S();
    if (fly.Jump__Gun_Shoot(state)) Weapon::Shoot__End(Posture::stand);
    else if (state == _id.jump.carry && runs) Go::Run__Carry();
    else if (state == _id.jump.carry) Stand::Idle__Carry();
    else if (state == _id.jump.throw_Charge && runs) Go::Run__Throw_Charge();
    else if (state == _id.jump.throw_Charge) Throw::Throw__Charge__Sprite();
    else if (state == _id.jump.action) Jump::Action__To_Action();
    else if (state == _id.jump.blow_Bubble.action && runs) Go::Run__Blow_Bubble__Action();
    else if (state == _id.jump.blow_Bubble.action) Breath::Bubbles(Posture::stand);
    else if (runs) Go::Run__Standard();
    else if (way == Constants::up) Stand::Look_Up();
    else if (way == Constants::down) Squat::Idle();
    else Stand::Idle__Standard();
}

}  // namespace

// A corner on stairs counts as footing even where no floor holds him; otherwise he would fall
// between the steps.
bool Self::Term__Bottom__Stair() {
    for (const int corner : {World::tile.left, World::tile.right}) {
        const auto cells = phy().tiles[timing.new_][corner].list;
        for (int d = 0; d < _Tile::depth.collider && cells.size(); ++d)
            if (Tile__Term::Interact__Stair(cells[0].id[d])) return true;
    }
    return false;
}

bool Self::Try_Change() {
    // The state is read once, and all tests below compare with this value even after one of them
    // has changed it.
    const int state = S();
    const bool bottom = phy().contact.bottom, footed = bottom || Term__Bottom__Stair();
    if (term.common.Ground__Standard__Static(state)) {
        if (!footed) {
            Fall_Standing();
            return true;
        }
        if (bottom && drops()) {
            Fall();
            return true;
        }
    }
    // With a floor, only a press of down in a lift lets him fall; without one, stairs at a corner
    // still keep him up.
    if (moves(state) && (bottom ? drops() : !footed)) {
        Fall_Moving();
        return true;
    }
    if (go.Dash__Standard(state) && Try_Climb__Side(Coming::dash)) return true;
    if (ride.Ground__To__Fall(state) && !bottom) {
        Ride::Ride_State__Jump__Fall();
        return true;
    }
    if (ride.Jump(state) && bottom) {
        Ride::State__Jump__Grounded();
        return true;
    }

    // Whoever bumps his head comes down at once.
    const bool rises_Riding = term.Special__Objects(state) && phy().speed.y > 0;
    // There is no return: with the speed turned, he may still grab a wall or land in the same
    // frame.
    if (phy().contact.top && (fly.Jump(state) || leads(state) || rises_Riding)) phy().speed.y = air._jump.speed.heading;
    // Stands before the landing, so a wall reached in the same frame as the floor wins.
    if (grabs(state) && Try_Climb__Side(Coming::air)) return true;
    const bool lift = ver() == Constants::up && Player__Physics::Term__Contact__Type__Conveyor__Prev();
    if (fly.Jump(state) && bottom) {
        Land({.runs = Keys::Term__Direction__Keep(), .way = ver()});
        return true;
    }
    if (rides_Lift(state) && lift) {
        // Up is held here by definition. The empty Landing leaves it out, so he comes to stand
        // idle instead of looking up.
        Land({});
        return true;
    }
    // Doesn't return: unless a later test fits the old state, Check goes on to the renewal rules
    // with the new one.
    if (leads(state) && (bottom || lift)) Chain::Idle__Front();
    if (state == _id.tumble && bottom) {
        const auto& tumble = now()._tumble;
        // Only a tumble that ends at exactly the height noted for it lets him stand at once; from
        // any other height he goes down.
        if (tumble.can_Idle && tumble.position_Y == phy().position.world.y) Stand::Idle__Standard();
        else Stand::Down();
        return true;
    }
    if (fly.Umberlla__Float(state) && bottom) {
        Stand::Idle__Standard();
        return true;
    }

    if (state == _id.plunge && bottom) {
        // The floor may lie under water: then the plunge becomes swimming, while on dry ground he
        // ends up lying.
        if (Physics__Liquid::Term__Contact__Standard(phy())) Swim::Move__Side();
        else Swim::Plunge__To__Down();
        return true;
    }
    // Swimming ends once the upper middle of the body is out of the liquid, even if the feet are
    // still in it.
    if (swims(state) && !Physics__Liquid::Term__Contact__Middle__Upper(phy())) {
        Fall();
        return true;
    }
    // The swimming dash isn't among swims, so it carries on out of the water and becomes a dash on
    // foot only when it has a floor and no liquid.
    if (in(_id.swim.dash, state) && bottom && !Physics__Liquid::Term__Contact__Standard(phy())) {
        Go::Dash();
        return true;
    }
    return false;
}
