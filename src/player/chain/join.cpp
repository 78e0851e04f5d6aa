/*
 * Links the player's figure with a neighbour's and parts them again. Each records the other by
 * name, front or back, and a figure's state says whether it is first, middle or last. Joining
 * finds a greeting guest, changes both figures here at once and sends hand_Take, which
 * Join__Receive works through on the other side. Parting goes the same way with hand_Let_Go, while
 * Relieve__If_Lost settles links on which the two sides still disagree.
 */
#include "audio/sound.h"
#include "net/protocol/interactions.h"
#include "player/chain/chain.h"
#include "player/effect.h"
#include "player/others.h"
#include "progress/explore_ids.h"
#include "progress/explore_manager.h"
#include "render/effects/manager.h"
#include "world/physics/manager.h"

// Taking a hand, and all ways of losing it.
using Self = Linked;

namespace {

using links::Gait;
using links::Member;
using links::member;
using links::names;

constexpr auto& at = _id.hand_In_Hand;
constexpr Vec2 join_Point{16, 0}, join_Range{16, 16}, join_Effect{7, 4};
constexpr float patience = 2;  // with a neighbour whose figure doesn't hold on

// Clears both timers, so that doubt about an earlier neighbour doesn't count against the new one.
void Joined() {
    now()._hand_In_Hand.timer = {};
    ply().Sound(_Sound::_id.se.pick);
    mag->explore->Reach(_Explore._id.handheld.empty.hand_In_Hand);
}

// The name is stored even if he no longer greets; only his state is left alone then. Who greeted
// alone becomes the first, looking back, and who greeted as the last becomes a middle one.
void Taken(Actor& Greeter, const std::string& User) {
    names(Greeter).back = User;
    if (Greeter.state != at.greet && Greeter.state != at.back.greet) return;
    const int S = Greeter.state == at.greet ? at.front.back.idle : at.middle.idle.standard;
    if (Greeter.own) State::Set__Speed_Zero(S);
    else Greeter.Enter(S);
}

// The same without a hand to hold.
int single(Gait How) {
    switch (How) {
        case Gait::run: return _id.run.standard;
        case Gait::up_Idle: return _id.stair.up.idle;
        case Gait::up_Walk: return _id.stair.up.walk;
        case Gait::down_Idle: return _id.stair.down.idle;
        case Gait::down_Walk: return _id.stair.down.walk;
        case Gait::jump:
        case Gait::jump_Action: return _id.jump.standard;
        case Gait::fly: return _id.fly.standard;
        case Gait::action: return _id.action.standard;
        case Gait::action_Up: return _id.action.up;
        default: return _id.idle.standard.standard;
    }
}

// The stair states have no starter of their own here and are just set, without speed. Actions pass
// interact = false, since Lead has already interacted when the leader's hand went out.
void Alone(Gait How) {
    names(ply()) = {};
    switch (const int S = single(How)) {
        case _id.idle.standard.standard: Stand::Idle__Standard(); break;
        case _id.run.standard: Go::Run__Standard(); break;
        case _id.jump.standard: Jump::Standard(Self::from.other); break;
        case _id.fly.standard: Air::Fly(); break;
        case _id.action.standard: Act::Action__Standard({.interact = false}); break;
        case _id.action.up: Act::Action__Up({.interact = false}); break;
        default: State::Set__Speed_Zero(S);
    }
    phy().refresh = true;
}

// Who is let go of stops, unless he is on stairs or in the air.
Gait released(Member Who) { return Who.standing() || Who.gait == Gait::run ? Gait::idle : Who.gait; }

// Only a middle one still has someone to hold: he keeps his back name and leads from now on.
void Without__Front(Gait How) {
    if (Self::me().place != Self::Place::middle) return Alone(How);
    names(ply()).front.clear();
    Self::Lead(How);
    phy().refresh = true;
}
void Without__Back(Gait How) {
    if (Self::me().place != Self::Place::middle) return Alone(How);
    names(ply()).back.clear();
    Self::Follow({Self::Place::back, How, Self::Gaze__Input()});
}

// Who is led up or down stairs stops on them, while a leader walks on: a middle one in up_Walk
// becomes the last in up_Idle.
void Relieve__Back() {
    const Gait how = released(Self::me());
    Without__Back(how == Gait::up_Walk && !Self::me().leads()     ? Gait::up_Idle
                  : how == Gait::down_Walk && !Self::me().leads() ? Gait::down_Idle
                                                                  : how);
}

// Doubt must last without a break: after 1.9 of it, a single frame that holds sets the timer back
// to 0, and the full 2 must pass again.
bool Term__Timer__Doubt(bool Holds, float& Timer) {
    Timer = Holds ? 0 : Timer + frame_time();
    return Timer >= patience;
}

}  // namespace

void Chain::Greet() { State::_Set(at.greet); }

// Facing the same way, the guest must hold his hand out behind him; facing each other, in front.
bool Self::Term__Join_(const Actor& Guest) {
    return Guest.state == (Guest.phy.direction == phy().direction ? at.back.greet : at.greet);
}

static Actor* Greeter_Ahead() {
    if (!Held_Item::Hand_In_Hand__Join(ply().Handheld__Id())) return nullptr;
    const Vec2 point = Physics__Manager::Position_Offset(phy(), join_Point);
    for (Actor* guest : guests())
        if (Self::Term__Join_(*guest) && Others::Term__Within(*guest, point, join_Range)) return guest;
    return nullptr;
}
bool Chain::Term__Join() { return Greeter_Ahead(); }

void Chain::Join__Interact() {
    Actor* const guest = Greeter_Ahead();
    if (!guest) return;
    // Sets the whole record, so an old back name goes too: who joins is the last.
    names(ply()) = {.front = guest->name};
    // What is missing to stand exactly one spacing from the guest. With him 20 to the right and a
    // spacing of, say, 14, it is 20 - 14 = 6; to the left, -20 + 14 = -6.
    const float snap = links::way(ply(), *guest).x - links::spacing * phy().direction;
    Self::Follow({Self::Place::back, Gait::idle, Self::Gaze__Input()});
    phy().speed.x = snap;
    // He hasn't moved yet, so the snap is added to put the effect where he will stand.
    Player__Effect::Set__Send(Effect__Manager::_id.hand_In_Hand__Join, phy().position.world + Vec2{snap, 0},
                              join_Effect);
    Joined();
    Taken(*guest, ply().name);
    send(messages::hand_Take, guest->name);
}

void Self::Tell() {
    if (links::ahead(ply())) send(messages::hand_Take, names(ply()).front);
}

void Self::Join__Receive(Actor& Greeter, const std::string& User) {
    // Must be read before Taken writes the name. A repeated message, as Tell sends it, then ends
    // without a second sound.
    const bool known = member(Greeter).pulls() && names(Greeter).back == User;
    Taken(Greeter, User);
    if (Actor* const joiner = actor(User); joiner && !joiner->own) names(*joiner).front = Greeter.name;
    if (known) return;
    if (Greeter.own) Joined();
    else Greeter.Sound(_Sound::_id.se.pick);
}

void Self::Relieve() {
    // Comes first, since Alone clears the names of those who have to be told.
    Relieve__Guest();
    Alone(released(me()));
}

void Self::Relieve__Guest() {
    if (Actor* const front = links::ahead(ply())) Relieve__Guest_(*front, ply().name);
    if (Actor* const back = links::behind(ply())) Relieve__Guest_(*back, ply().name);
}

// The first and the last are alone then; one in the middle is the new end of what remains.
void Self::Relieve__Guest_(Actor& Guest, std::string_view Sender) {
    const Member was = member(Guest);
    auto& held = names(Guest);
    if (was.place == Place::middle) {
        // In a row A, B, C, where B is the guest: if A lets go, B becomes the first; if C does, B
        // becomes the last.
        const bool leads = Sender == held.front;
        (leads ? held.front : held.back).clear();
        Guest.Enter(Member{leads ? Place::front : Place::back, released(was)}.id());
    } else if (was.place != Place::none) {
        held = {};
        Guest.Enter(single(released(was)));
    }
    send(messages::hand_Let_Go, Guest.name);
}

void Self::Relieve__Receive(std::string_view User) {
    if (me().led() && User == names(ply()).front) Without__Front(released(me()));
    else if (me().pulls() && User == names(ply()).back) Relieve__Back();
}

void Self::Relieve__Distance() {
    if (Actor* const back = links::behind(ply())) Relieve__Guest_(*back, ply().name);
    Relieve__Back();
}

// Messages cross and get lost, so a neighbour may disagree for a while.
bool Self::Relieve__If_Lost() {
    auto& timer = now()._hand_In_Hand.timer;
    const Gait how = me().standing() || chain.Front__Action(ply().state) ? Gait::idle : me().gait;
    Actor *const front = links::ahead(ply()), *const back = links::behind(ply());
    // A missing neighbour is given up at once, one who is there but doesn't hold on only when
    // patience runs out. True makes Update skip the rest of its frame, so Lead__Update can count
    // on the link.
    if (me().led() && (!front || Term__Timer__Doubt(links::behind(*front) == &ply(), timer.front))) Without__Front(how);
    else if (me().pulls() && (!back || Term__Timer__Doubt(links::ahead(*back) == &ply(), timer.back)))
        Without__Back(how);
    else return false;
    return true;
}
