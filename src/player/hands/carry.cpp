/*
 * Lifting binds a thing to the player, and from then on ply().objects tells the steps here what he
 * holds; a null objects.c means empty arms. From carrying he can work a door, put the thing down
 * or charge a throw, whose timer in now()._throw.charge becomes the speed in Throw__Action.
 * Lifting, putting down and throwing are done in the local objects manager and also sent to the
 * others. Handlers ties the steps to states and drops whatever is still held when carrying ends,
 * so a thing is put down or thrown first and the state changed afterwards.
 */
#include "character/manager.h"
#include "character/motion.h"
#include "character/states/rules_ground.h"
#include "character/states/rules_hand.h"
#include "net/guest/messages.h"
#include "objects/kinds.h"
#include "objects/objects_manager.h"
#include "objects/thing.h"
#include "player/could.h"
#include "player/names.h"
#include "progress/explore_manager.h"
#include "progress/player_guide.h"

// Things of the world in the player's arms: lifted, put down, thrown, lost.
static constexpr auto& carried_At = Character__Manager::carried_At;

// Where a thing leaves the arms: its far edge is flush with the player's.
static Vec2 let_go_at(const Thing& thing, float Y) {
    // With a player 14 wide and a thing of radius 5 the offset is 7 - 5 = 2, and 2 + 5 is his edge
    // again. So the thing reaches no further into a wall ahead than he does. A radius above 7
    // gives a negative offset: the thing's middle is then behind his.
    return Physics__Manager::Position_Offset(phy(), {phy().collider.size.x / 2 - thing.Radius().x, Y});
}

// ---- up and down

bool Could::Lift(const Thing& thing) {
    // The arms add 4 to the sides and nothing in height. With half a width of 7 and a radius of 5,
    // the two middles may be 7 + 4 + 5 = 16 apart horizontally.
    constexpr Vec2 arms{4, 0};
    const Vec2 way = thing.Way(phy().position.world) + phy().collider.middle - thing.phy.collider.middle;
    return Arithmetic::Position_Inside_Range(way, {}, phy().collider.size * 0.5f + arms + thing.Radius());
}

const Thing* By_Hand::Term__Pick__Objects__Up(Asked_By How) {
    // The first match is taken, not the nearest: a kind with a lower id wins over a closer thing
    // of a later kind.
    for (int kind = 0; kind < _Objects::id.number; ++kind) {
        const auto& rules = _Objects::objects[kind].state;
        const auto [standing, squatting] = rules._pick;
        // A touch accepts a kind that can be lifted in either posture. With keys the vertical
        // direction must fit: none for standing, down for squatting, and with up nothing is
        // lifted.
        const bool may = How.touch ? standing || squatting : ver() == middle ? standing : ver() == down && squatting;
        if (!rules.pick || !may) continue;
        for (const auto& thing : mag->objects->kinds[kind])
            if (thing->Term__Free() && thing->Term__Present() && Could::Lift(*thing)) return &*thing;
    }
    return nullptr;
}

static void Stoop(int S) {
    State::_Set(S);
    now().timer = 0;
    now().time = still._pick.sprite.time;
}

static int lifted = 0;  // by it the room tells one hold from the next

bool Pick::Try_Objects__Up(Asked_By How, Momentum Run) {
    const Thing* const thing = By_Hand::Term__Pick__Objects__Up(How);
    if (!thing) return false;
    const int kind = thing->kind_Id, object = thing->object_Id;
    Stoop(_id.pick.objects.up);
    if (!Run.keep_Speed_X) ply().Speed_Zero_X();
    // If the binding fails, he has stooped in vain: nothing is sent or counted, and the number
    // stays free for the next try. The answer is still true, as the state has changed.
    if (!ply().Objects_Bind(kind, object, lifted)) return true;
    mag->objects->Pick_Up(kind, object);
    ply().Objects_Bind_Position(carried_At.pick);
    // The number sent is the one just bound, and it advances afterwards. Raising it earlier would
    // give the room another number than the player has.
    send(messages::pick_Up, kind, object, lifted++);
    Player__Guide::Count(Deed::lift, kind);
    return true;
}

static void Put_Down() {
    // A copy, so that the ids can still be sent after Pick_Down has dealt with the thing. With
    // empty arms nothing happens, which lets the leave rule call this after a throw or an ordinary
    // put-down.
    const Actor::Objects held = ply().objects;
    if (!held.c) return;
    const Vec2 at = let_go_at(*held.c, 0);
    mag->objects->Pick_Down(held.kind_Id, held.parent_Name, held.parent_Id, at, phy().direction);
    send(messages::pick_Down, held.kind_Id, held.parent_Id, at, phy().direction);
}

void Pick::Objects__Down() {
    // Counted here and not in Put_Down, so that a thing dropped because he was interrupted doesn't
    // count as set down.
    if (ply().objects.c) Player__Guide::Count(Deed::set_Down, ply().objects.kind_Id);
    Put_Down();
    Stoop(_id.pick.objects.down);
}

static void Coast() {
    if (phy().contact.bottom) Motion::Friction(ply());
    else Air::Transform__Update();
}

static void Objects__Up__Update() {
    Coast();
    if (!State::Term__State__Timer()) return;
    Stand::Idle__Carry();
    mag->explore->Objects__Pick__Up(ply().objects.kind_Id);
}

static void Objects__Down__Update() {
    Motion::Friction(ply());
    if (!State::Term__State__Timer()) return;
    if (keys()._up.keep) Stand::Look_Up();
    else if (keys()._down.keep) Squat::Idle();
    else Stand::Idle__Standard();
}

// ---- a door, with full arms

void Act::Action__Carry(Carry_Action_Start How) {
    // Remembers that he came from a dash. Action__Carry__Update clears this as soon as the
    // direction isn't held, even for one frame, so the dash resumes only if he held it throughout.
    now()._dash.pause = How.from_Dash;
    State::_Set(_id.action.carry);
    Shared::Toogle__Start(hand._action.position.toggle.standard);
}

static void Action__Carry__Update() {
    if (!Keys::Term__Direction__Same__Keep()) now()._dash.pause = false;
    if (!State::Term__Shown() || keys().action.keep) return;
    if (now()._dash.pause) Go::Dash__Carry();
    else Stand::Idle__Carry();
}

// ---- throwing

void Throw::Throw__Charge__Sprite() { State::Set__Direction(_id._throw.charge); }

// Starts the charge from nothing. To change the picture alone and keep the charge,
// Throw__Charge__Sprite is there.
void Throw::Throw__Charge(Momentum How) {
    Throw__Charge__Sprite();
    if (!How.keep_Speed_X) ply().Speed_Zero_X();
    now()._throw.charge = {};
}

void Throw::Throw__Charge__Run() {
    auto& [active, timer] = now()._throw.charge;
    // The timer is first measured against the raising of the arms, and after that against the
    // charge itself. The cap keeps timer / charge.time at 1 or less once it is active.
    if (!active) active = Term_Timer(timer, throwing.charge.sprite.time, true);
    if (active) timer = std::min(timer + frame_time(), throwing.charge.time);
}

static Vec2 throw_speed(Throw_State How, float Power) {
    const auto& [x, y] = throwing.speed;
    // Power runs from 0 to 1, and the direction gives the sign. With a standard of 100, an
    // increase of 80 and Power 0.5, facing left gives 100 + 40 = 140, so -140.
    const float ahead = (x.standard + x.increase * Power) * phy().direction, rise = y.standard + y.increase * Power;
    switch (How) {
        case Throw_State::front: return {ahead * x.front_Offset_Rate, rise};
        // Downward speed depends wholly on Power: without any charge the thing leaves level.
        case Throw_State::down: return {ahead, -(y.standard + y.increase + y.up_Increase_Offset) * Power};
        case Throw_State::up:
            return {ahead * x.up_Offset_Rate, rise + y.up_Standard_Offset + y.up_Increase_Offset * Power};
        default: return {ahead, rise};
    }
}

void With_Load::Throw__Action() {
    // The order settles mixed keys: up wins over all, and ahead together with down is a throw to
    // the front.
    const Throw_State how = ver() == up                           ? Throw_State::up
                            : Keys::Term__Direction__Same__Keep() ? Throw_State::front
                            : ver() == down                       ? Throw_State::down
                                                                  : Throw_State::standard;
    if (const Actor::Objects held = ply().objects; held.c) {
        // Whole numbers, so that it flies alike on all devices.
        const Vec2 spd = VectorInt(throw_speed(how, now()._throw.charge.timer / throwing.charge.time));
        const Vec2 at = let_go_at(*held.c, carried_At._throw.action.y);
        const int facing = phy().direction, S = static_cast<int>(how);
        if (how == Throw_State::up) mag->explore->Objects__Throw__Up(held.kind_Id);
        else mag->explore->Objects__Throw(held.kind_Id);
        mag->objects->Throw(held.kind_Id, held.parent_Name, held.parent_Id, at, facing, spd, S);
        send(messages::throw_, held.kind_Id, held.parent_Id, at, facing, spd.x, spd.y, S);
        Player__Guide::Count(Deed::throw_, held.kind_Id);
    }
    // The state comes last. Leaving look_Up.throw_Charge, for one, runs Put_Down, which would drop
    // the thing before it could be thrown.
    State::_Set(how == Throw_State::up ? _id._throw.action.up : _id._throw.action.standard);
}

static bool Keys__Charging() {
    if (On_Spot::Term__Look_Up_()) {
        Stand::Look_Up__Throw_Charge();
        return true;
    }
    // In the air the direction keys don't start a run, and the check goes on to jumping and
    // throwing.
    if (phy().contact.bottom && Keys::Term__Direction__Keep()) {
        ply().Direction(hor());
        Go::Run__Throw_Charge();
        return true;
    }
    return Rules::Try_Jump__Throw_Charge() || Rules::Try_Throw();
}

static void Throw__Action__Update() {
    Coast();
    if (!State::Term__Shown()) return;
    if (!phy().contact.bottom) Jump::Standard(Player__Part::from.other);
    else if (ver() == Constants::up) Stand::Look_Up();
    else Stand::Idle__Standard();
}

// ---- losing it

void State::Objects__Destory() {
    // Noted before the states below change: leaving the carrying states runs Put_Down, after which
    // ply().objects may no longer name the thing to remove.
    const Thing* const lost = ply().objects.c;
    if (term.Special__Objects(ply().state)) Ride::End__Destory();
    Air::Tumble();
    if (lost) mag->objects->Remove_Mode(lost->kind_Id, lost->object_Id);
}

void Throw::Handlers(Player__Handlers& on) {
    on(_id.pick.objects.up, Objects__Up__Update);
    on(_id.pick.objects.down, Objects__Down__Update);
    on(_id.action.carry, Action__Carry__Update);
    on(_id._throw.charge, Throw__Charge__Run);
    on(_id._throw.action, Throw__Action__Update);
    on.input(_id.action.carry, Rules::Try_Jump__Carry);
    on.input(_id._throw.charge, Keys__Charging);
    on.input(_id._throw.action, [] { return phy().contact.bottom && Rules::Try_Jump__Standard(); });
    // Whatever else frees his arms, a blast for one, lets the thing fall.
    on.leave(under(term.standard.Carry__Objects, term.common.Carry, _id.look_Up.throw_Charge, _id.pick.objects.up),
             Put_Down);
}
