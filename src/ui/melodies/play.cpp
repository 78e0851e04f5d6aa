/*
 * Runs a melody over the open instrument: Play__Start fills the view's sheet from the melody,
 * _Update moves the clock and passes through ready, play and end, and the keyboard and button
 * handlers change the same view in between. The times in the sheet stay fixed and only the clock
 * moves, so Ready can start the same sheet again. The field first and Live limit the work to keys
 * that are in the lane or still awaiting judgement.
 */
#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/screen.h"
#include "engine/frame.h"
#include "input/second_click.h"
#include "progress/explore_manager.h"
#include "ui/hud/gameplay.h"
#include "ui/instruments/kinds.h"
#include "ui/melodies/play_view.h"

using Self = UI__Gameplay__Melody;

namespace {

using Instrument = UI__Gameplay__Instrument;
using Entry = Melody_View::Entry;

constexpr float tap_Time = 0.2f;  // for which a demo holds a tapped key, and its hit is shown

Ref<Melody_View>& view = live<Melody_View>;

double gone(const Entry& entry) { return entry.time + entry.hold + view->rate; }  // through the line

// Serves both the first start and the again button, so whatever a run changes must be put back
// here. The total is kept, since Play__Start counted it once; a demo or test skips the countdown.
void Ready() {
    view->state = view->type == Self::play ? Melody_View::ready : Melody_View::play;
    view->clock = view->timer = 0;
    view->first = 0;
    view->paused = false;
    view->rank.reset();
    view->counter = {.total = view->counter.total};
    for (Entry& entry : view->sheet) {
        entry.hit = false;
        entry.press = Entry::standby;
    }
    view->Counters__Refresh();
    view->Show();
}

// The lane keeps a pointer into the sheet, so the sheet must not grow once a melody runs.
void Hit(Entry& entry) {
    entry.hit = true;
    view->lanes[entry.note.key].hit = &entry;
    view->lanes[entry.note.key].timer = 0;
}

void Demo__Key__Down(Entry& entry) {
    entry.press = Entry::down;
    view->lanes[entry.note.key].pressed = &entry;
    Hit(entry);
    Instrument::Note__Down(entry.note);
    ++view->counter.played;
    view->Counters__Refresh();
}

// A key that a later note has pressed again stays down.
void Demo__Key__Up(Entry& entry) {
    entry.press = Entry::up;
    if (view->lanes[entry.note.key].pressed == &entry) Instrument::Note__Up(entry.note);
}

void Silence() {
    for (Entry& entry : view->Live())
        if (entry.press == Entry::down) Demo__Key__Up(entry);
    for (auto& lane : view->lanes) lane.hit = nullptr;
    Instrument::Stop_All();
}

// The clock jumps to the full length so that a skipped melody shows a filled timeline. The skip
// button comes here without Judge, so it earns neither rank nor goal.
void End__Start() {
    Silence();
    view->state = Melody_View::end;
    view->clock = view->length;
    view->timer = 0;
    view->pop = {};
}

// Ranks by the longest unbroken run, not by the number of hits. Of 10 keys a run of 4 gives enjoy,
// 5 to 9 excellent, 10 perfect; a melody with nothing to count gives enjoy. The second goal is
// reached at any rank.
void Judge() {
    const int top = view->counter.top, total = view->counter.total;
    view->rank = total == 0 || 2 * top < total ? Melody_View::enjoy
                 : top == total                ? Melody_View::perfect
                                               : Melody_View::excellent;
    view->Rank__Refresh();
    if (view->rank != Melody_View::enjoy) mag->explore->Reach(Instrument_Kind::Open().goal_Melody);
    mag->explore->Reach(_Explore._id.startup.piano.melody);
}

void Play__Update() {
    const double clock = view->clock += frame_time();
    // The span is made once, before the loop, so raising first inside it does not disturb the
    // walk.
    for (Entry& entry : view->Live()) {
        if (Self::Term__Play__Auto() && entry.press == Entry::standby && clock >= entry.time + view->rate)
            Demo__Key__Down(entry);
        if (entry.press == Entry::down && clock >= gone(entry) + (entry.hold > 0 ? 0 : tap_Time)) Demo__Key__Up(entry);
        // A key stays live for the time of late after it has passed, so a last-moment hit still
        // counts before the combo is broken.
        if (clock < gone(entry) + Melody_View::late) continue;
        ++view->first;  // one voice: they end in their order
        if (entry.hit || !entry.counts) continue;
        view->counter.combo = 0;
        view->Counters__Refresh();
    }
    if (clock < view->length) return;
    End__Start();
    if (view->type == Self::play) Judge();
}

void Hit__Update() {
    for (auto& lane : view->lanes) {
        if (!lane.hit) continue;
        lane.timer += frame_time();
        if (lane.hit->hold > 0 ? view->clock >= gone(*lane.hit) : lane.timer >= tap_Time) lane.hit = nullptr;
    }
}

void Go_Back() {
    // Taken out first, because Play__End destroys the view that holds it.
    const auto back = std::move(view->back);
    Self::Play__End();
    if (back) back();
    else Instrument::Give_Back();
}

}  // namespace

std::span<Entry> Melody_View::Live() {
    const auto from = sheet.begin() + first;
    // Needs the sheet in order of time. As fall / rate is the lane's length, a key joins exactly
    // when its head is at the upper end of the lane.
    return {from, std::find_if(from, sheet.end(), [&](const Entry& one) { return clock < one.time - fall - rate; })};
}

bool Self::Term__Play() { return static_cast<bool>(view); }
bool Self::Term__Play__Auto() { return view && view->type != play; }

bool Self::Play__Start(const Melody& melody, Type How, std::function<void()> Back) {
    // Checked before anything is made, so a refusal changes nothing.
    if (view || !Instrument::Term__Open()) return false;
    auto& made = page<Melody_View>(UI__Gameplay::root);
    made.type = How;
    made.back = std::move(Back);
    made.fall = melody.Fall_Time();
    made.rate = made.fall / Melody_View::Lane_Length();
    made.length = melody.Length();
    for (Melody::Timed key : melody.Sheet()) {
        // A hold shorter than one unit of the lane could not be seen, so it is treated as a tap.
        if (key.hold <= made.rate) key.hold = 0;
        made.sheet.push_back({key, Instrument::Open_Kind() == Instrument::piano || Note::Term__White(key.note.key)});
        made.counter.total += made.sheet.back().counts;
    }
    made.Build();
    Instrument::Melody__Start();
    Ready();
    return true;
}

void Self::Play__End() {
    if (!view) return;
    Silence();
    view.obj.destroy();
    Instrument::Melody__End();
}

void Self::_Update() {
    if (!view) return;
    view->timer += frame_time();
    view->pop.timer += frame_time();
    // Play is tested before ready, so the clock first moves in the frame after the countdown ends.
    if (view->state == Melody_View::play && !view->paused) Play__Update();
    if (view->state == Melody_View::ready && view->timer >= Melody_View::countdown_Time)
        view->state = Melody_View::play;
    Hit__Update();
    view->Show();
}

// A key is never too early once it falls, and one that is not asked for costs nothing.
void Self::Keyboard__Down(Note note) {
    if (!view) return;
    view->lanes[note.key].light.active(true);
    if (view->state != Melody_View::play || view->paused) return;
    for (Entry& entry : view->Live()) {
        if (entry.hit || entry.note != note || view->clock > entry.time + Melody_View::late) continue;
        Hit(entry);
        auto& counter = view->counter;
        // Compared before the record is raised: with combo and top both at 4, this hit makes 5 > 4
        // and the top counter pops too.
        view->pop = {.timer = 0, .top = ++counter.combo > counter.top};
        counter.top = std::max(counter.top, counter.combo);
        return view->Counters__Refresh();
    }
}

void Self::Keyboard__End(int Key) {
    if (!view) return;
    auto& lane = view->lanes[Key];
    lane.light.active(false);
    // Letting go ends the glow of a held key; that of a tapped key runs out in Hit__Update.
    if (lane.hit && lane.hit->hold > 0) lane.hit = nullptr;
}

void Self::Input__Button(int I) {
    const bool leaves = I == stop || I == again || I == menu;
    // End__Start sets the timer to 0, so a touch meant for the running melody cannot press an end
    // button that is still fading in.
    if (leaves && view->timer < Melody_View::fade_Time) return;
    if (I == menu || (I == stop && view->type == test)) return Go_Back();
    mag->sound->Tap();
    switch (I) {
        case pause: view->paused = !view->paused; break;
        case skip: End__Start(); break;
        case again: Ready(); break;
        // Returns at once, since the Show below would need the view that is now destroyed.
        case stop: Play__End(); return Instrument::Give_Back();
        default: view->overlay = !view->overlay; Instrument::Tone__Enable(view->overlay);
    }
    Second_Click::Switched();
    view->Show();
}

// Undoes one thing at a time: it resumes a pause, then brings back a hidden overlay, then skips to
// the end, then leaves. At the end of a test it does nothing. A melody must be running.
void Self::Input__Back() {
    if (view->state == Melody_View::play && view->paused) Input__Button(pause);
    else if (!view->overlay) Input__Button(ui);
    else if (view->state != Melody_View::end) Input__Button(skip);
    else if (view->type != test) Go_Back();
}
