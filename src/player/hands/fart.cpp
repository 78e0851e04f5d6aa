// A fart that is held back for more than a second is a big one: it sets off explosives, and drives a player who squats
// across the floor.
#include "audio/sound.h"
#include "character/states/rules_hand.h"
#include "player/effect.h"
#include "player/hands/posture.h"
#include "player/others.h"
#include "progress/explore_manager.h"
#include "render/effects/manager.h"
#include "world/edit/explode.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/physics/manager.h"

namespace {

using World = Physics__Manager;
constexpr auto& fart = hand._fart;
constexpr auto& clouds = Effect__Manager::_id.fart;
constexpr auto& goals = _Explore._id.handheld.empty.fart;

// Kept from Gesture::Fart, which sets it to zero, through Ready__Update, which fills it, to
// Blast_Off, which turns it into speed.
float charge = 0;

bool squats() { return here().is(Posture::squat); }

void Cloud(int Effect, Vec2 Pos, Vec2 Range) {
    Player__Effect::Set__Direction__Send(Effect, Pos);
    // The middle lies half the range further back than the cloud's own place: Pos.x = -8 with a
    // range 20 wide gives -18.
    const Vec2 middle = World::Position_Offset(phy(), Pos - Vec2{Range.x / 2, 0});
    for (Actor* guest : guests()) {
        if (!Others::Term__Within(*guest, middle, Range)) continue;
        Others::Shy(*guest);
        mag->explore->Reach(goals.others);
    }
}

void Small() {
    const Vec2 jitter{static_cast<float>(random_int(-2, 2)), static_cast<float>(random_int(-1, 2))};
    Cloud(clouds.standard, fart.effect.position.standard + jitter, fart.interact.range.standard);
}

void Big(Vec2 Pos) {
    Cloud(clouds.charge, Pos, fart.interact.range.charge);
    // The -1 mirrors the offset at which he works switches, so the cell behind him is tested.
    const Spot behind = World::Position_Offset_Tile(phy(), hand._action.position.toggle.standard, -1);
    const int id = mag->tile->Id_(behind, _Tile::depth.front);
    if (!Tile__Term::Interact__Explode(id)) return;
    Tile__Explode::Add(behind);
    Player__Guide::Count(Deed::explode_Fart, id);
}

void Blast_Off() {
    constexpr auto& speed = fart.charge.speed;
    const float power = std::min(charge / fart.charge.time_Max, 1.f);
    phy().speed.x = (speed.x.standard + speed.x.addition * power) * phy().direction;
    phy().speed.y = speed.y.standard + speed.y.addition * power;
    // The speed has just been set, so Slide must not reset it.
    Go::Slide({.speed_Reset = false});
    Player__Sound::Play__Send(_Sound::_id.se.fart);
    Big(fart.effect.position.squat);
}

// The charge is full after six seconds of trembling.
void Ready__Update() {
    // Both are read before the state changes below; afterwards they would speak of the new state.
    const bool big = State::Term__Shown(), standing = !squats();
    // Counting starts when the ready state has been shown, and at a third of real time: three more
    // seconds give a charge of 1.
    if (big) charge += frame_time() / 3;
    if (keys().action.keep) return;
    Hint(hints().fart);
    // Sliding replaces the usual action state, hence the return. A small one while squatting goes
    // on below and stays in place.
    if (big && !standing) return Blast_Off();
    State::_Set(standing ? _id.fart.action : _id.squat.fart.action);
    if (big) Big(fart.effect.position.charge);
    else Small();
    if (standing) mag->explore->Reach(goals.action);
}

bool Try_Again() {
    if (!keys().action.start && !(squats() && Keys::Term__Touches__Player())) return false;
    Gesture::Fart(Toward(hor() ? hor() : aim()));
    return true;
}

}  // namespace

void Gesture::Fart(Place_ At) {
    Begin(At, At == Posture::squat ? _id.squat.fart.ready : _id.fart.ready);
    charge = 0;
}

void Fart__Handlers(Player__Handlers& on) {
    constexpr States ready = under(_id.fart.ready, _id.squat.fart.ready),
                     action = under(_id.fart.action, _id.squat.fart.action);
    // Release isn't asked about here, because letting go of the key is what sets it off in
    // Ready__Update.
    on.input(ready | action, [] { return Rest__If_Lost(Player__Part::hands.fart); });
    on.input(action, Try_Again);
    on(ready, Ready__Update);
    on(action, Rest__When_Over);
}
