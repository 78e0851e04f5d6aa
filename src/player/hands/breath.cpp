// What is held to the nose or the mouth: a flower, a tissue, a bubble wand, a whistle.
#include "audio/sound.h"
#include "player/effect.h"
#include "player/hands/posture.h"
#include "progress/explore_manager.h"
#include "render/sky/background_manager.h"

namespace {

constexpr auto& hands = Player__Part::hands;
constexpr auto& goals = _Explore._id.handheld;

// ---- a sneeze takes its course; who still holds the key then wipes his nose

void Sneeze__Update() {
    const auto& ids = here().sneeze;
    const int S = ply().state;
    // Nothing changes until the current state has been shown to its end, so letting go of the key
    // can't cut a sneeze short.
    if (!State::Term__Shown()) return;
    if (S == ids.ready) {
        State::_Set(ids.action);
        mag->explore->Reach(goals.tissue.sneeze);
    } else if (S == ids.action) State::_Set(ids.end);
    else if (keys().action.keep) State::_Set(ids.middle >= 0 ? ids.middle : ids.down);
    else Rest();
}

// Seen from the side, the tissue goes only up and down, and stays where it is.
bool Keys__Wiping() {
    const auto& ids = here().sneeze;
    if (Rest__If_Released(hands.tissue)) return true;
    // The order decides when several keys start in one frame: left comes before up. Rows whose
    // state is missing or already shown are passed over, so a later row can still be chosen and
    // the current state isn't entered again.
    const std::pair<bool, int> ways[] = {{keys()._left.start, ids.left},
                                         {keys()._right.start, ids.right},
                                         {keys()._up.start, ids.up},
                                         {keys()._down.start, ids.down},
                                         {Keys::Term__Orientation__Null(), ids.middle}};
    for (const auto& [pressed, S] : ways) {
        if (!pressed || S < 0 || S == ply().state) continue;
        State::_Set(S);
        return true;
    }
    if (!here().is(Posture::squat) || !Keys::Term__Touchs__Tissue()) return false;
    // This goes back to ready, so the whole sneeze runs once more before he can wipe again.
    Breath::Sneeze(Posture::squat, {.touch = true});
    return true;
}

// ---- bubbles

void Bubbles__Ready__Update() {
    if (State::Term__Shown()) Breath::Bubbles(here().place());
}
void Bubbles__Update() {
    // A posture may have no move. It runs before the state is read, so the check below sees
    // whatever state move leaves behind.
    if (const auto move = rules().move) move();
    if (ply().state == here().bubbles.action && Breath::Term__Bubbles__Spent()) State::_Set(here().bubbles.end);
}

// ---- a whistle sounds for a moment at least

void Blow(Place_ At) {
    Begin(At, postures[At].whistle.action);
    // Whistle__Update measures the shortest blow from here. Without the reset, a new blow would
    // inherit the time of the last one and could end at once.
    now().timer = 0;
    Player__Sound::Play__Send(_Sound::_id.se.whistle.self, _Sound::_id.se.whistle.other);
    if (At == Posture::stand) mag->explore->Reach(goals.whistle.blow);
}
void Whistle__Ready__Update() {
    if (State::Term__Shown()) Blow(here().place());
}
void Whistle__Update() {
    if (Shared::Term__Timer__Input_Action_Keep_False(now().timer, 0.1f)) State::_Set(here().whistle.end);
}
bool Try_Whistle__Again() {
    if (!keys().action.start) return false;
    // With a ready state of its own, the posture already has the whistle raised, so the next blow
    // skips that state. Otherwise Whistle is called, which blows at once there and gives the hint
    // again.
    if (here().whistle.ready >= 0) Blow(here().place());
    else Breath::Whistle(here().place());
    return true;
}

}  // namespace

void Breath::Smell(Place_ At) {
    Begin(At, postures[At].smell);
    mag->bg->weather.Pollen__Effect__Start();
    Hint(hints().smell);
    mag->explore->Flower__Smell(ply().Handheld__Id());
}

void Breath::Sneeze(Place_ At, Asked_By How) {
    Begin(At, postures[At].sneeze.ready);
    Hint(hints().sneeze, How);
}

void Breath::Bubbles__Ready(Place_ At) {
    Begin(At, postures[At].bubbles.ready);
    Hint(hints().bubbles);
}
void Breath::Bubbles(Place_ At) {
    Begin(At, postures[At].bubbles.action);
    if (At == Posture::stand) mag->explore->Reach(goals.bottle_Bubble.blow);
}

void Breath::Whistle(Place_ At) {
    // Where there is a ready state, the sound has to wait: Whistle__Ready__Update calls Blow when
    // the raising has been shown.
    if (postures[At].whistle.ready >= 0) Begin(At, postures[At].whistle.ready);
    else Blow(At);
    Hint(hints().whistle);
}

void Breath__Handlers(Player__Handlers& on) {
    on.input(term.common.Smell_Flower, [] { return Rest__If_Released(hands.smell_Flower); });

    on.input(all(&Posture::sneeze) - _id.sneeze, [] { return Rest__If_Lost(hands.tissue); });
    // The end phase itself is taken out, so keys don't steer while the sneeze is still ending.
    // Sneeze__Update chooses the first wiping state, and Keys__Wiping takes over from there.
    on.input(under(_id.sneeze.end, _id.squat.sneeze.end, _id.sit.side.sneeze.end, _id.sit.front.sneeze.end,
                   _id.kneel.sneeze.end) -
                 all(&Posture::sneeze, phase.end),
             Keys__Wiping);
    on(all(&Posture::sneeze), Sneeze__Update);

    // Who runs off an edge blows on until he lands.
    const States blowing = all(&Posture::bubbles, phase.action) | all(&Posture::bubbles, phase.end);
    // During the raising, letting go of the key is not asked about, so a short press still gets as
    // far as blowing. From then on the release ends it.
    on.input(all(&Posture::bubbles, phase.ready), [] { return Rest__If_Lost(hands.blow_Bubble); });
    on.input(blowing - _id.jump, [] { return Rest__If_Released(hands.blow_Bubble); });
    on(all(&Posture::bubbles, phase.ready), Bubbles__Ready__Update);
    on(blowing, Bubbles__Update);

    on.input(all(&Posture::whistle), [] { return Rest__If_Lost(hands.whistle); });
    on.input(all(&Posture::whistle, phase.end), Try_Whistle__Again);
    on(all(&Posture::whistle, phase.ready), Whistle__Ready__Update);
    on(all(&Posture::whistle, phase.action), Whistle__Update);
    on(all(&Posture::whistle, phase.end), Rest__When_Over);
    // Tied to leaving the state and not to Whistle__Update, so that the sound also stops when
    // something else interrupts the blow.
    on.leave(all(&Posture::whistle, phase.action), Player__Sound::Stop_Whistle);
}
