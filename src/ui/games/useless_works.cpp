/*
 * Runs the box as four states. A flip from idle starts a routine; a later one can break into it
 * and swing the lid open or shut, and once it is shut Rest clears all but the id. Cues do double
 * duty: Obey lets those of a routine change bulb, glow and switch, and the caller gets them for
 * the sounds.
 */
#include "ui/games/useless_works.h"

#include <algorithm>

using namespace cue;

static constexpr float swing_Time = 0.25f, open_Time = 1;

bool Useless_Works::Term__Valid() const {
    return state == pattern ? Term__Within(Steps()) : state != open || step <= 1;
}

Cues Useless_Works::Flip(Routine_Pool& pool) {
    switched = !switched;
    if (!switched) return state == pattern || state == open ? Close() : 0;
    if (state != idle) return state == open ? 0 : Open();
    static_cast<Routine&>(*this) = {.id = pool.Draw()};
    state = pattern;
    return 0;
}

Cues Useless_Works::Rest() {
    *this = {{.id = id}};
    return all_Stop;
}

Cues Useless_Works::Open() {
    state = open;
    timer = 0;
    step = lid < 1 ? 0 : 1;
    return step == 0 ? arm_Stop | cover_Open : 0;
}

Cues Useless_Works::Close() {
    // Switched off during the first wait, the box has nothing to shut and rests at once.
    if (lid <= 0) return Rest();
    state = close;
    return arm_Stop | cover_Close;
}

Cues Useless_Works::_Update(float Seconds) {
    Cues cues = 0;
    if (state == pattern) {
        cues = Obey(Steps()[step].beats[0].what == Beat::own ? Flicker(Seconds) : Advance(Steps(), Seconds));
        shown_Arm = arm;
    } else if (state == open && step == 0) {
        if (Move(lid, 0, 1, Seconds / swing_Time)) step = 1;
        // arm keeps its value and only the drawn arm gives way: with arm 1 and lid 0.25 it shows
        // 0.75, and nothing once the lid is open.
        shown_Arm = std::min(arm, 1 - lid);
        if (bulb) glow = lid;
    } else if (state == open) {
        timer += Seconds;
        if (timer >= open_Time) cues = Close();
    } else if (state == close) {
        if (Move(lid, 1, 0, Seconds / swing_Time)) return Rest() | collide;
        if (arm > lid) shown_Arm = lid;
        if (bulb) glow = lid;
    }
    if (fading && (fade_Timer += Seconds) >= fade_Time) Obey(glow_Off);
    return cues;
}

Cues Useless_Works::Obey(Cues cues) {
    if (cues & (bulb_On | bulb_Off)) bulb = cues & bulb_On;
    if (cues & (glow_On | glow_Follow | glow_Fade)) glow = lid;
    if (cues & (glow_On | glow_Fade | glow_Off)) fading = cues & glow_Fade;
    if (cues & glow_Fade) fade_Timer = 0;
    if (cues & glow_Off) glow = 0;
    if (cues & switch_Off) switched = false;
    // Must come last, since Rest wipes what the lines above have set.
    return cues & end ? cues | Rest() : cues;
}

// Faster and faster, and it ends with the bulb on.
Cues Useless_Works::Flicker(float Seconds) {
    constexpr float length = 9, slowest = 0.5f, gain = 0.02f, fastest = 0.05f;
    // The interval falls from 0.5 s by 0.02 a tick: 0.3 after ten ticks, and 0.05 after 23.
    const float interval = std::max(slowest - gain * count.number, fastest);
    timer += Seconds;
    count.timer += Seconds;
    if (count.timer < interval) return 0;
    count.timer -= interval;
    ++count.number;
    count.step = !count.step;
    // At the fastest pace the next tick comes before a fade of 0.1 s could finish, so the glow
    // goes out at once.
    if (count.step == 0) return bulb_Off | (interval > fastest ? glow_Fade : glow_Off);
    if (timer >= length) Next__Step();
    return bulb_On | glow_On;
}
