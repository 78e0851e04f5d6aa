// Kneeling on a cushion: up gets off it, down bows, and who does nothing nods off.
#include "audio/sound.h"
#include "player/effect.h"
#include "player/hands/posture.h"
#include "player/physics/physics.h"
#include "player/tiles/instrument.h"
#include "player/tiles/seat.h"
#include "progress/explore_manager.h"

using Kneel = Player__State__Special__Tile__Kneel;

namespace {

constexpr auto& kneel = _id.kneel;
constexpr auto& kowtow = _id.kowtow;
constexpr auto& hint = _Guide.id.tile.japanese._object;
constexpr auto& goal = _Explore._id.tile.japanese._object.cushion_Kneel;

void Idle__Update() {
    // Any input starts the idle anew, so he falls asleep after one full showing of it without
    // input.
    if (keys().is_Input) ply().Step__Resume({});
    else if (State::Term__Shown()) State::_Set(kneel.sleep);
}

// An action is tried first, straight from sleep; otherwise a held direction wakes him into the
// idle.
bool Keys__Asleep() {
    if (Seated::Try_To__Action()) return true;
    if (!Keys::Term__Orientation__Keep()) return false;
    Kneel::Idle__Standard();
    return true;
}

// Up comes before jump and jump before down, so with several keys pressed at once he gets up
// rather than bows.
bool Try_Rise_Or_Bow() {
    if (keys()._up.start) {
        Hint(hint.cushion_Kneel.single.down);
        Special::To__Stand(Special::raised.kneel);
        return true;
    }
    if (Special::Try_Jump()) return true;
    if (!keys()._down.start) return false;
    State::_Set(kowtow.idle);
    Player__Sound::Play__Send(_Sound::_id.se.sit);
    Hint(hint.cushion_Kneel.single.kowtow.standard);
    return true;
}

bool Try_Rise__Blowing() {
    if (!keys()._up.start || !keys().action.keep || !offers(Kneel::hands.blow_Bubble)) return false;
    // He is lowered by hand because he does not pass through Special::To__Stand here:
    // Breath::Bubbles carries on the blowing in the standing posture.
    Player__Physics::Position__Add__Y(-Special::raised.kneel);
    Breath::Bubbles(Posture::stand);
    return true;
}

// The forehead stays on the floor while the action key is held.
bool Keys__Kowtow() {
    // With down held, pressing action puts the forehead down and releasing it brings back the bow;
    // releasing down ends the bow. While the forehead is down and action is held, even letting go
    // of down changes nothing.
    const bool low = State::Term(kowtow.action);
    if (low && keys().action.keep) return false;
    if (!keys()._down.keep) Kneel::Idle__Standard();
    else if (low) State::_Set(kowtow.idle);
    else if (keys().action.start) {
        State::_Set(kowtow.action);
        Hint(hint.cushion_Kneel.single.kowtow.action);
        mag->explore->Reach(goal.kowtow);
    } else return false;
    return true;
}

}  // namespace

// Getting onto the cushion, waking, ending a bow and resting all come through here, so a temple
// block ahead is looked for each time. If there is one, he starts at it and the kneeling goal is
// not reached on that path.
void Kneel::Idle__Standard() {
    using Instrument = Player__State__Special__Tile__Instrument;
    Special::Idle({.occupies = true});  // also before an instrument, which keeps what is taken
    if (Instrument::Term__Temple_Block(phy().direction)) {
        Instrument::Temple_Block(phy().direction);
        return Hint(hint.temple_Block.open.up);
    }
    State::_Set(kneel.idle.standard);
    mag->explore->Reach(goal.kneel);
}

void Cushion__Handlers(Player__Handlers& on) {
    constexpr auto& slap = kneel.slap.exert;
    constexpr auto& joined = kneel.together;
    Posture_Rules::Of(Posture::kneel) = {.rest = Kneel::Idle__Standard};
    on.input(under(kneel.idle, kneel.sleep, kneel.clapping.end, slap._1.ready, slap._2.ready, slap._1.end, slap._2.end,
                   kneel.slap.bear, kneel.blow_Bubble.end, kneel.whistle.end),
             Try_Rise_Or_Bow);
    // The two ready states of the joined hands are taken out, so this jump does not break into
    // them.
    on.input(under(kneel.action, kowtow, joined) - joined.fist.ready - joined.palm.ready, Special::Try_Jump);
    on.input(kneel.sleep, Keys__Asleep);
    on.input(kneel.blow_Bubble.action, Try_Rise__Blowing);
    on.input(kowtow, Keys__Kowtow);
    on(kneel.idle.standard, Idle__Update);
    // The bow has its own group of states and must be named besides kneeling, or he would go on
    // bowing where the cushion has gone.
    on.renew(under(kneel, kowtow), [] { return Special::Fall__Unless(Special::Term__Offers(_Tile::interact.kneel)); });
}
