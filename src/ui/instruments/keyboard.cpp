/*
 * Turns fingers on pads into notes that sound until they are let go, and shows a melody's notes on
 * the same keys. Input__Start opens a frame, Play sounds whatever was newly pressed, and
 * Input__End stops what was released. Fingers and melody keep separate bits for the keys, joined
 * when the keys are drawn.
 */
#include "ui/instruments/keyboard.h"

#include "core/manager.h"
#include "core/screen.h"
#include "input/input_manager.h"
#include "progress/explore_manager.h"
#include "ui/instruments/settings.h"
#include "ui/instruments/view.h"
#include "ui/kit/effect.h"
#include "ui/kit/ripple.h"
#include "ui/melodies/play.h"

using Self = Instrument_Keyboard;

static void Ring(Vec2 At) { live<UI__Effect>->_Set(UI__Effect::_id.ring, At, UI__Effect::_ring.temple_Block); }

void Self::Key__Add(int Key, Obj Pad) {
    // Pads and keys share an index; a key's number may differ from it where sharps are missing.
    keys.push_back(Key);
    UI__Gameplay__Instrument::pads.push_back(Pad);
}

void Self::Input__Start() {
    held.Begin();
    posed = false;
}

bool Self::Input__Began(int Pad) {
    if (UI__Gameplay__Melody::Term__Play__Auto()) return true;
    held.Strike(keys[Pad]);
    Play(keys[Pad]);
    if (rings) live<UI__Input__Effect__Prefab>->Disable();
    mag->explore->Reach(Instrument_Kind::Open().goal_Play);
    return true;
}

void Self::Input__Stationary(int Pad) {
    // A finger that slides onto a key plays it; one that stays doesn't repeat it.
    if (!UI__Gameplay__Melody::Term__Play__Auto() && held.Hold(keys[Pad])) Play(keys[Pad]);
}

void Self::Play(int Key) {
    const Note note{Key, live<Instrument_View>->tone};
    // The octave may change while the key is held, and Input__End must stop the note that was
    // struck.
    tones[note.key] = note.tone;
    // Several keys in one frame pose the player once.
    if (!std::exchange(posed, true)) pose();
    Strike(note.key);
    if (rings) Ring(mag->input->Tap__Finger().ui);
    Instrument_Notes::Play(note);
    UI__Gameplay__Melody::Keyboard__Down(note);
}

void Self::Input__End() {
    for (const int key : keys) {
        if (!held.Term__End(key)) continue;
        Instrument_Notes::Stop({key, tones[key]});
        UI__Gameplay__Melody::Keyboard__End(key);
    }
    Show(held.now | demo);
}

// A sharp that it has no key for is only heard.
void Self::Demo__Down(Note note) {
    pose();
    const auto key = std::ranges::find(keys, note.key);
    if (key == keys.end()) return;
    demo |= 1u << note.key;
    Strike(note.key);
    Show(demo);
    if (rings) Ring(UI__Gameplay__Instrument::pads[key - keys.begin()].in(camera(Layer::ui).obj));
}

void Self::Demo__Up(Note note) {
    demo &= ~(1u << note.key);
    Show(demo);
}

void Self::Mark__Refresh() { UI__Menu__Instrument__Setting::Display_Mark(marks); }
