/*
 * Runs the one open instrument: opening and closing it, its octave, its buttons, and the way menus
 * and melodies take it over. In a frame with touches, Input__Start comes first, then the calls for
 * buttons, arrows and pads, then Input__End, which settles what was let go. The view holds the
 * state they share, and its body does what differs from one instrument to the next. Hide and
 * Give_Back frame a menu, Melody__Start and Melody__End a melody. What opening changes in the rest
 * of the gameplay screen, Close puts back.
 */
#include "audio/sound_manager.h"
#include "core/global.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "core/state_ids.h"
#include "engine/input.h"
#include "input/second_click.h"
#include "player/tiles/instrument.h"
#include "progress/explore_ids.h"
#include "progress/goals/goals.h"
#include "render/view/camera_manager.h"
#include "ui/hud/hud.h"
#include "ui/instruments/settings.h"
#include "ui/instruments/view.h"
#include "ui/melodies/menus.h"

using Self = UI__Gameplay__Instrument;

namespace {

using Gameplay = UI__Gameplay;
using Melody_Play = UI__Gameplay__Melody;

Ref<Instrument_View>& view = live<Instrument_View>;
const Instrument_Kind& kind() { return Instrument_Kind::Open(); }

// The pad makes room for the instrument, or comes back.
void Pad__Enable(bool Enable_) {
    // Only the trumpet is put down with this button, which moves out from under its bell.
    Gameplay::button_Action.active(Enable_ || view->kind == Self::trumpet);
    // These moves are relative, so each call with false needs exactly one with true. _Start closes
    // what is open first, and Close does nothing without a view; that keeps them paired.
    Gameplay::button_Action.at(Gameplay::button_Action.at() + Vec2{0, Enable_ ? -34.f : 34.f});
    // Beside the piano's case, so that its right arrow is seen.
    Gameplay::control_Pivot.at(Gameplay::control_Pivot.at() + Vec2{Enable_ ? 5.f : -5.f, 0});
    const bool under_Arrows = !Enable_ && kind().arrows != Instrument_Kind::none &&
                              _Screen.ratio > _Screen._ratio.boundary && Global.setting.player.strong_Hand;
    live<HUD>->Pad__Up__Enable(!under_Arrows);
}

// Lets go of keys and arrows alike. Only held arrows lose their octave with that: stepping ones
// keep the octave they have reached, and a melody that plays by itself sets its own.
void Release() {
    view->body->Release();
    view->arrows = {};
    if (kind().arrows == Instrument_Kind::held && !Melody_Play::Term__Play__Auto()) view->Tone_Set(Note::middle);
}

}  // namespace

bool Self::Term__Open() { return static_cast<bool>(view); }
bool Self::Term__Alone() { return view && (!view->_setting.ui || Melody_Play::Term__Play()); }
// Piano is also the answer when none is open, so ask Term__Open() where that matters.
Self::Kind Self::Open_Kind() { return view ? view->kind : piano; }

void Self::_Start(Kind Which) {
    Close();
    // Building fills this list again, and the index of a pad is what its body goes by. Leftover
    // pads would shift it.
    pads.clear();
    page<Instrument_View>(Gameplay::root).kind = Which;
    Gameplay::special_Root = view.obj;
    view->Build();
    view->Switches__Refresh();
    view->Tone_Set(Note::middle);
    view->body->Mark__Refresh();
    Pad__Enable(false);
    Tutorial();
}

void Self::Close() {
    if (!view) return;
    view->closing = true;
    Melody_Play::Play__End();
    Release();
    // With the setting on, the music was never faded out by it.
    if (!view->_setting.music) mag->sound->Bgm__Gameplay__Fade(true);
    view.obj.destroy();
    Pad__Enable(true);
    // Back on whatever the switch said, since the setting belongs to this view.
    Gameplay::Instrument__Sound__Check(true);
}

void Self::_Update() {
    if (!view) return;
    // Under a question or a photo no finger is reported as lifted.
    if (Main.state != _State.gameplay.active) return Release();
    // Something that knows nothing of instruments has closed its menu.
    if (!view->root.active()) return Give_Back();
    Melody_Play::_Update();
    view->body->_Update();
    view->hand._Update();
}

void Self::Top_Left__Enable(bool Enable_) {
    if (view) view->top_Left.active(Enable_);
}

void Self::Tutorial() {
    if (!view || !kind().Term__Keyboard()) return;
    view->prompt.active(Instrument_Kind::Term__Melody_Asked());
    // Asked anew on opening and on each return from a menu, since the answers may have changed in
    // between.
    if (Goals::Term__Open(_Explore._id.startup.piano.melody) && Pointing_Hand::Term__Tutorial() &&
        !mag->camera->Term__Zoom__Max())
        view->hand.Point(buttons[play], {1.25f, -14}, Pointing_Hand::down);
    else view->hand.Disable();
}

// ---- menus and melodies

void Self::Hide() {
    // The view lives on with its settings and octave marks; only its root is switched off. _Update
    // takes a root still off during active play as a menu that has gone without calling Give_Back.
    if (!view) return;
    Release();
    view->root.active(false);
    view->hand.Disable();
}

void Self::Give_Back() {
    if (!view) return;
    if (!Instrument_Kind::Term__Played()) return Close();  // he has left it meanwhile
    view->root.active(true);
    view->body->Mark__Refresh();
    Tutorial();
}

// An instrument must be open. Its settings aren't touched here, so that Melody__End can go back to
// them.
void Self::Melody__Start() {
    Release();
    view->root.active(true);
    view->corners.active(false);
    mag->sound->Bgm__Gameplay__Fade(false);
    Gameplay::Instrument__Sound__Check(false);
}

void Self::Melody__End() {
    if (!view) return;
    view->corners.active(true);
    Tone__Enable(true);
    view->Tone_Set(Note::middle);
    if (view->_setting.music) mag->sound->Bgm__Gameplay__Fade(true);
    Gameplay::Instrument__Sound__Check(view->_setting.sound);
}

void Self::Preview__Down(Note note) {
    if (Term__Open()) mag->sound->Play(Instrument_Notes::Ids().self[Instrument_Notes::Place(note)]);
}

void Self::Preview__Up(Note note) {
    if (Term__Open()) mag->sound->Stop(Instrument_Notes::Ids().self[Instrument_Notes::Place(note)]);
}

void Self::Stop_All() {
    if (!Term__Open() || Instrument_Kind::Open().rings) return;
    for (const int id : Instrument_Notes::Ids().self) mag->sound->Stop(id);
}

void Self::Tone__Enable(bool Enable_) { view->step.active(Enable_); }

void Self::Note__Down(Note note) {
    view->last = note;
    view->Tone_Set(note.tone);
    view->body->Demo__Down(note);
    Instrument_Notes::Play(note);
}

// A tapped note is held for a while, and the next may have begun meanwhile.
void Self::Note__Up(Note note) {
    const bool newest = note == view->last;
    // An older note is stopped only if the newest has another pitch. Were they the same, this
    // would silence the one that has just begun. The octave, too, is left to the newest note.
    if (newest || note.Pitch() != view->last.Pitch()) Instrument_Notes::Stop(note);
    view->body->Demo__Up(note);
    if (newest) view->Tone_Set(Note::middle);
}

bool Surroundings::Instrument() { return view && (!view->_setting.sound || Melody_Play::Term__Play()); }

// ---- touches

void Self::Input__Button(int I) {
    // The menus return at once; only the switches go on to the refresh and the tap sound below.
    auto& on = view->_setting;
    switch (I) {
        case setting: return UI__Menu__Instrument__Setting::_Start();
        case compose: return UI__Menu__Melody::Compose__Start();
        case demo: return UI__Menu__Melody::Play__Start(Melody_Play::demo);
        case play: return UI__Menu__Melody::Play__Start(Melody_Play::play);
        case music:
            on.music = !on.music;
            mag->sound->Bgm__Gameplay__Fade(on.music);
            break;
        case sound:
            on.sound = !on.sound;
            Gameplay::Instrument__Sound__Check(on.sound);
            break;
        default: on.ui = !on.ui;
    }
    view->Switches__Refresh();
    mag->sound->Tap();
}

void Self::Input__Start() {
    if (!view) return;
    // Must come before the keys and touches of the frame, which mark anew what is held.
    view->arrows.Begin();
    view->body->Input__Start();
    // A mouse is one finger: keys stand for the second.
    for (const bool upper : {false, true}) {
        const ::Button& key = input()[upper ? Key::upper : Key::lower];
        if (!key.keep || !arrows[upper].shown()) continue;
        if (key.start) Input__Arrow(upper);
        else Input__Arrow__Stationary(upper);
    }
}

void Self::Input__Arrow(int I) {
    // Marks the arrow as held, or Input__End would take the octave back in the same frame.
    Input__Arrow__Stationary(I);
    // Stepping moves one octave at a time and stops at the ends; the other kind jumps straight to
    // the arrow's octave.
    if (kind().arrows == Instrument_Kind::stepping)
        view->Tone_Set(std::clamp<int>(view->tone + (I ? 1 : -1), Note::lower, Note::upper));
    else if (!Melody_Play::Term__Play__Auto()) view->Tone_Set(I ? Note::upper : Note::lower);
}

void Self::Input__Arrow__Stationary(int I) { view->arrows.Hold(I); }
bool Self::Input__Pad(int I) { return view->body->Input__Began(I); }
void Self::Input__Pad__Stationary(int I) { view->body->Input__Stationary(I); }

void Self::Input__End() {
    if (!view) return;
    // Which arrow the present octave belongs to.
    const bool upper = view->tone == Note::upper;
    // If that arrow is no longer held, the other one takes over, or else the middle octave
    // returns. With both held and the upper let go, the octave goes from upper to lower.
    if (kind().arrows == Instrument_Kind::held && !Melody_Play::Term__Play__Auto() && view->tone != Note::middle &&
        !view->arrows.Term(upper))
        view->Tone_Set(!view->arrows.Term(!upper) ? Note::middle : upper ? Note::lower : Note::upper);
    view->body->Input__End();
}
