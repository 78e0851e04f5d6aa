#include "audio/sound.h"
#include "audio/sound_manager.h"
#include "net/multiplayer.h"
#include "net/protocol/interactions.h"
#include "player/chain/chain.h"

// Being led, and the handshake, which only the leader and the next one can have.
using Self = Linked;

namespace {

using links::Gait;
using links::Gaze;
using links::member;
using links::names;

Actor* partner() { return Self::me().leads() ? links::behind(ply()) : links::ahead(ply()); }

void Shake__As(Gait How) {
    if (Self::me().gait == Gait::idle) ply().Sound(_Sound::_id.se.pick);
    State::Set__Speed_Zero(Self::me().id(How));
}
void Shake__Over() {
    if (Self::me().leads()) Self::Lead__Self(Gait::idle, Gaze::back);
    else Self::Follow(Gait::idle);
}

bool from_Front(std::string_view User) { return Self::me().led() && User == names(ply()).front; }
bool from_Back(std::string_view User) { return Self::me().leads() && User == names(ply()).back; }

}  // namespace

Gaze Self::Gaze__Input() {
    if (On_Spot::Term__Look_Up__Keep()) return Gaze::up;
    if (Keys::Term__Direction__Null()) return Gaze::standard;
    return Keys::Term__Direction__Same__Keep() ? Gaze::front : Gaze::back;
}

void Self::Follow(links::Member As) {
    State::_Set(As.id());
    if (As.gait == Gait::jump) mag->multi->Update__State__Reset();
    else if (As.gait == Gait::fly) mag->sound->Fly();
    else ply().Speed_Zero();
}

void Chain::Jump__Middle__Input() { Self::Follow(Gait::jump); }
void Chain::Jump__Back__Input() { Self::Follow(Gait::jump); }

void Self::To__Receive(int S) {
    if (S < 0 || S >= _id.number) return;
    const links::Member to = member(S);
    if (me().led() && to.place == me().place && !to.shaking() && to.gait != Gait::greet) Follow(to);
}

// His place comes from the leader's device. Only as he joins he takes a step of his own, which waits in speed.x.
void Self::Follow__Update() {
    const auto [place, gait, gaze] = me();
    if (place == Place::back && gait == Gait::idle) phy().speed.add.x += std::exchange(phy().speed.x, 0);
    if (place == Place::middle && (gait == Gait::run || gait == Gait::jump || gait == Gait::fly)) Guest__Direction();
    if (gait == Gait::jump && phy().contact.bottom && phy().speed.y < 0) Follow({place, Gait::idle, gaze});
}

void Self::Shake() {
    Actor* const other = partner();
    if (!other) return;
    const links::Member he = member(*other);
    if (me().led() && (!chain.Front__Idle(other->state) || other->phy.direction == phy().direction)) return;
    Shake__As(Gait::shakes);
    if (he.gait == Gait::idle && he.place != Place::none) other->Enter(he.id(Gait::shaken));
    send(me().leads() ? messages::front_Swings : messages::back_Swings, other->name);
}

// A handshake goes on for as long as one of the two wants it.
void Self::Shake__End() {
    Actor* const other = partner();
    if (!other) return;
    const links::Member he = member(*other);
    if (he.gait == Gait::shakes) return Shake__As(Gait::shaken);
    Shake__Over();
    if (me().led()) {
        if (he.leads()) other->Enter(_id.hand_In_Hand.front.back.idle);
        send(messages::back_Rests, other->name);
    } else if (he.led() && he.gait != Gait::greet) {
        other->Enter(links::Member{he.place}.id());
        send(messages::front_Rests, other->name);
    }
}

void Self::Shake__Front__Initiative__Start__Receive(std::string_view User) {
    if (from_Front(User) && me().gait == Gait::idle) Shake__As(Gait::shaken);
}
void Self::Shake__Front__Initiative__End__Receive(std::string_view User) {
    if (from_Front(User) && me().gait == Gait::shaken) Shake__Over();
}
void Self::Shake__Back__Initiative__Start__Receive(std::string_view User) {
    if (from_Back(User) && me().gait == Gait::idle) Shake__As(Gait::shaken);
}
void Self::Shake__Back__Initiative__End__Receive(std::string_view User) {
    if (from_Back(User) && me().gait == Gait::shaken) Shake__Over();
}
