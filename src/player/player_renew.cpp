/*
 * Turns the body's contacts into changes of the player's state. Check asks three groups of rules
 * in order, and the first to answer true ends the pass. A rule compares the state with what is
 * below, above or beside the body and then calls the function that starts the next state. The
 * order of the rules is part of their meaning: where two fit at once, the earlier one wins.
 */
#include "player/input_standard.h"
#include "player/state_action.h"
#include "player/state_air.h"
#include "player/state_ground.h"
#include "player/state_swim.h"
#include "world/physics_manager.h"
#include "world/tile_term.h"

// The body has moved and knows what it touches: it lands, loses its footing, bumps its head, grabs a wall.
using Self = Player__Physics__Renew__State__Standard;
using World = Physics__Manager;
using Part = Player__Part;
using Ground = Player__State__Standard__Ground__Static;
using Squat = Player__State__Standard__Ground__Static__Squat;
using Moving = Player__State__Standard__Ground__Dynamic;
using Air = Player__State__Standard__Air;
using Jump = Player__State__Standard__Air__Jump;
using Swim = Player__State__Standard__Swim;
using Hand_In_Hand = Player__State__Standard__Action__Hand__Hand_In_Hand;
using Weapon = Player__State__Standard__Action__Handheld__Weapon;
using Throw = Player__State__Standard__Action__Objects;

void Player__Physics__Renew::Check() {
    // The chain is used for its short circuit, and its result is dropped. Once an interaction such
    // as a slide has answered true, the landing and falling rules do not run in the same pass.
    Player__Physics__Renew__Interact::Term() || Player__Physics__Renew__State__Standard::Term() ||
        Player__Physics__Renew__State__Special::Term();
}

bool Player__Physics__Renew__Interact::Term() {
    return Term__To_Special() || Term__To_UI() || Term__Stair__End() || Term__Climb__End() || Term__To__Dash_Slide() ||
           Term__To__Slide() || Term__To__Stair__Climb__Front() || Term__To__Climb__Side();
}

// Down a smooth slope, for as long as down is held.
bool Player__Physics__Renew__Interact::Term__To__Slide() {
    // The set is built on the first call and kept for the later ones.
    static const States from = under(_id.idle.standard, _id.squat.idle, _id.look_Up.standard, _id.down,
                                     _id.run.standard, term.standard.ground.dynamic.Brake__Common);
    // The slope is asked for only when down is held and the state is in the set.
    if (mag->input->direction.ver != Constants::down || !from(mag->player->state) ||
        !World::Term_Contact_Slope_Smooth(mag->player->phy))
        return false;
    Moving::Slide(true);
    return true;
}

namespace {

constexpr auto& timeing = World::_timeing;
constexpr auto& stand = term.standard.ground._static;
constexpr auto& go = term.standard.ground.dynamic;
constexpr auto& fly = term.standard.air;
constexpr auto& act = term.standard.action.hand;
constexpr auto& chain = act.hand_In_Hand;
constexpr auto& held = term.standard.action.handheld;
constexpr auto& from = Part::from;

Physics_Body& phy() { return mag->player->phy; }
int S() { return mag->player->state; }
void fall() { Jump::Standard(from.fall, true, false); }
void idle() { Ground::Idle__Standard(false, 0); }
// On a conveyor a fresh press of down counts as losing the ground, although contact.bottom is
// still set.
bool down_Lift() { return Player__Physics::Term__Contact__Type__Conveyor__New() && mag->input->_down.start; }
// With contact below, only down_Lift loses the footing. Without it, a stair under either side
// still holds the player.
bool lost() { return phy().contact.bottom ? down_Lift() : !Self::Term__Bottom__Stair(); }

// A wall with something to hold on to, beside who moves towards it. A dash grabs it only once it has come to rest
// against it; in the air it is enough to pass its edge.
bool Term__Climb__Side(bool Dash) {
    Physics_Body& body = phy();
    auto& player = *mag->player;
    const float add = body.speed.add.x;
    const auto& side = player._physics.climb.contact[timeing.prev].side;
    const bool right = add > 0;
    const auto cells = body.tiles[timeing.prev][World::tile.middle.bottom.lower].list;
    // Without movement there is no side to grab, and the list must hold a cell because cells[0] is
    // read next.
    if (add == 0 || !(right ? side.right : side.left).middle.upper || !cells.size()) return false;
    const auto sign = right ? 1.f : -1.f;
    // Here right counts as 1, so moving right takes the line one column further than cells[0].x.
    const float wall = static_cast<float>(MyExtension::TPS(cells[0].x + right));
    const float edge = right ? body.collider.right : body.collider.left;
    // The sign makes negative mean short of the wall and positive mean beyond it, in both
    // directions. With the wall at 32, an edge going right from 30 to 33 gives -2 and 1, and so
    // does one going left from 34 to 31. That is a grab in the air but not for a dash, which needs
    // 0 and 0.
    const float before = (body.position._world.prev.x + edge - wall) * sign,
                now = (body.position._world.end.x + edge - wall) * sign;
    bool& skip = player.__state._jump.skip_Climb_Side;
    if (Dash ? before != 0 || now != 0 : before > 0 || now < 0 || (skip && before == 0 && now == 0)) return false;
    // With skip set, the first real crossing only clears the mark. It answers true without a grab,
    // which still ends the pass, and a later crossing can grab again.
    if (!Dash && skip) {
        skip = false;
        return true;
    }
    // Whether the grab took hold is read from a change of state. Place and direction are written
    // only after that, so a refused grab leaves the body as it was.
    const int state = S();
    Player__State__Standard__Interact__Climb__Side::Idle__Front();
    if (S() == state) return false;                // nobody can hold on yet
    // The body stops 7 short of the wall on the side it came from: for a wall at 32 that is 25
    // when moving right and 39 when moving left.
    body.position._world.end.x = wall - 7 * sign;
    player.Direction(right ? Constants::right : Constants::left);
    return true;
}

// The vertical speed is overwritten and not added to, so nothing is left of the speed the head hit
// with.
void Air__Contact__Top() { if (phy().contact.top) phy().speed.y = Part::air._jump.speed.heading; }
bool Term__Air__To__Conveyor() {
    // Holding up is enough to catch the conveyor, whereas down_Lift needs a fresh press to leave
    // it.
    return Player__Physics::Term__Contact__Type__Conveyor__Prev() && mag->input->direction.ver == Constants::up;
}

// Who stood when the ground went.
void Unfooted() {
    // Hand in hand is settled first, because the jump depends on the place in the chain. None of
    // the endings below run for it.
    if (chain.Ground(S()) || chain.Stair(S()))
        return chain.Front(S())    ? Hand_In_Hand::Jump__Front(from.level)
               : chain.Middle(S()) ? Hand_In_Hand::Jump__Middle__Input()
                                   : Hand_In_Hand::Jump__Back__Input();
    // At most one of these endings runs. They come before the jumps, since S() reads the live
    // state and would no longer name the old one afterwards.
    if (stand.squat.Pull__Radish__Tile(S())) Squat::Pull__Radish__Tile__End();
    else if (act.Cover__Ears(S())) Player__State__Standard__Action__Hand::Cover__Ears__End();
    else if (term.special.handheld.Tv_Remote(S())) Player__State__Special__Handheld::Tv_Remote__End();
    else if (term.special.handheld.Trumpet(S())) Player__State__Special__Handheld::Trumpet__End();
    // Held down outranks the choices by state below and makes it a plain fall.
    if (mag->input->_down.keep) return fall();
    // The state before this one counts too: who was running until just now leaves the ground
    // level, like who is slashing, and does not tumble.
    if (held.Slash__Action(S()) || held.Slash__End(S()) || go.Run__Standard(mag->player->prev.state))
        return Jump::Standard(from.level, false, false);
    if (go.Brake__Slash(S())) return Jump::Standard(from.fall, false, false);
    Air::Tumble(!go.Brake__Standard(S()), true);
}

// Who jumped and is on the ground again, by the keys that are held.
void Land() {
    // A gun shot is ended before any key is looked at. After that a held direction outranks up and
    // down, so landing with both goes on running.
    if (fly.Jump__Gun_Shoot(S())) return Weapon::Gun_Shoot__End();
    if (Player__Input::Term__Direction__Keep()) return Moving::Run__Standard();
    const int ver = mag->input->direction.ver;
    ver == Constants::up ? Ground::Look_Up() : ver == Constants::down ? Squat::Idle() : idle();
}

}  // namespace

bool Self::Term__Bottom__Stair() {
    // Both sides are tried, as one of them may still be over a stair when the other is not. Only
    // the first cell of a side is read, through its layers, and an empty list skips that side.
    for (const int corner : {World::tile.left, World::tile.right}) {
        const auto cells = phy().tiles[timeing.new_][corner].list;
        for (int d = 0; d < _Tile::depth.collider && cells.size(); ++d)
            if (Tile__Term::Interact__Stair(cells[0].id[d])) return true;
    }
    return false;
}

bool Self::Term() {
    const bool bottom = phy().contact.bottom, keep = Player__Input::Term__Direction__Keep();
    // The state is read once here. Every rule below that changes it returns at once, so no later
    // test works with an outdated value.
    const int state = S();
    // The two halves of lost() are taken apart here, because only ground that went away leads to
    // Unfooted. Leaving a conveyor by pressing down is a plain fall.
    if (term.common.Ground__Standard__Static(state)) {
        if (!bottom && !Term__Bottom__Stair()) return Unfooted(), true;
        if (bottom && down_Lift()) return fall(), true;
    }
    if ((state == _id.run.standard || go.Run__Blow_Bubble(state)) && lost())
        return go.Run__Blow_Bubble__Action(state) ? Jump::Blow_Bubble__Action() : fall(), true;
    if (go.Dash__Standard(state) && Term__Climb__Side(true)) return true;
    if (term.common.Ground__Carry(state) && lost()) return Jump::Carry(from.fall, true), true;
    if ((state == _id.look_Up.throw_Charge || state == _id.run.throw_Charge || state == _id._throw.charge) && lost())
        return Jump::Throw_Charge(from.fall, false), true;
    if (held.Radish__Feed__Move(state) && lost()) return fall(), true;

    if (term.special.objects.Animal(state)) {
        constexpr auto& ride = term.special.objects.animal;
        static const States walks = under(ride.pig.Ground__To__Fall, ride.sheep.Ground__To__Fall,
                                          ride.horse.Ground__To__Fall, ride.cow.Ground__To__Fall,
                                          ride.deer.Ground__To__Fall, ride.alpaca.Ground__To__Fall);
        static const States jumps = under(ride.pig.Jump, ride.sheep.Jump, ride.horse.Jump, ride.cow.Jump,
                                          ride.deer.Jump, ride.alpaca.Jump);
        // A rider is asked for contact below and nothing else: stair cells do not hold the animal
        // as they hold who stands on foot.
        if (walks(state) && !bottom) return Player__State__Special__Objects::Ride_State__Jump__Fall(), true;
        if (jumps(state) && bottom) return Player__State__Special__Objects::State__Jump__Grounded(), true;
    }

    const bool lift = Term__Air__To__Conveyor();
    if (state == _id.jump.standard || state == _id.jump.blow_Bubble.end || fly.Jump__Slash(state) ||
        fly.Jump__Gun_Shoot(state)) {
        Air__Contact__Top();
        // The wall comes before the ground, so a grab wins when the body reaches both in the same
        // pass. The head is dealt with before either and does not end the pass.
        if (Term__Climb__Side(false)) return true;
        if (bottom) return Land(), true;
        if (lift) return fly.Jump__Gun_Shoot(state) ? Weapon::Gun_Shoot__End() : idle(), true;
    }
    if (state == _id.jump.carry) {
        Air__Contact__Top();
        // Touching the ground with a direction held goes on running with the load. A conveyor
        // caught without ground contact leads to standing, even with a direction held.
        if (bottom && keep) return Moving::Run__Carry(), true;
        if (bottom || lift) return Ground::Idle__Carry(false, 0), true;
    }
    if (state == _id.jump.throw_Charge) {
        Air__Contact__Top();
        if (bottom && keep) return Moving::Run__Throw_Charge(), true;
        if (bottom || lift) return Throw::Throw__Charge__Sprite(), true;
    }
    if (state == _id.jump.action) {
        Air__Contact__Top();
        if (Term__Climb__Side(false)) return true;
        if (bottom) return Jump::Action__To_Action(), true;
    }
    if (state == _id.jump.blow_Bubble.action) {
        Air__Contact__Top();
        if (Term__Climb__Side(false)) return true;
        if (bottom)
            return keep ? Moving::Run__Blow_Bubble__Action(true, false)
                        : Player__State__Standard__Action__Handheld__Daily::Blow_Bubble__Action(true),
                   true;
    }
    if (chain.Front__Jump__Standard(state) || chain.Front__Jump__Action(state)) {
        Air__Contact__Top();
        if (bottom || lift) Hand_In_Hand::Idle__Front();
        // The answer is false even after Idle__Front, so Check goes on to the special rules in the
        // same pass.
        return false;
    }
    if (state == _id.tumble) {
        if (Term__Climb__Side(false)) return true;
        const auto& tumble = mag->player->__state._tumble;
        if (bottom)
            return tumble.can_Idle && tumble.position_Y == phy().position.world.y ? idle() : Ground::Down(false), true;
    }
    if (fly.Umberlla__Float(state) && bottom) return idle(), true;

    if (state == _id.plunge && bottom)
        return Physics__Liquid::Term__Contact__Standard(phy()) ? Swim::Move__Side() : Swim::Plunge__To__Down(), true;
    static const States swims = under(_id.swim.idle, _id.swim.move, _id.tread_Water);
    if (swims(state) && !Physics__Liquid::Term__Contact__Middle__Upper(phy())) return fall(), true;
    // The swimming dash is not among swims, so leaving the water does not make it fall. It waits
    // for ground without liquid and goes on there as a dash.
    if (in(_id.swim.dash, state) && bottom && !Physics__Liquid::Term__Contact__Standard(phy()))
        return Moving::Dash(false), true;
    return false;
}
