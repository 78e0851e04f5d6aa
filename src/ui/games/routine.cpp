/*
 * Plays a script of steps made of beats: `Advance` carries the current beat on and returns the
 * cues that fall due. The pool deals out numbers in random order.
 */
#include "ui/games/routine.h"

#include <algorithm>
#include <cmath>
#include <numeric>

#include "engine/random.h"

bool Routine::Move(float& Value, float From, float To, float Share) {
    Value += (To - From) * Share;
    // Stops exactly at `To`, so the comparison below holds.
    Value = From <= To ? std::min(Value, To) : std::max(Value, To);
    return Value == To;
}

Cues Routine::Advance(Script script, float Seconds) {
    const Step& now = script[step];
    const Beat& beat = now.beats[now.rounds ? count.step : 0];
    if (beat.what == Beat::own) return 0;

    Cues cues = 0;
    if (beat.what == Beat::lit_Lid) cues = cue::glow_Follow;
    if (beat.what == Beat::wait) {
        timer += Seconds;
        if (timer < beat.time) return cues;
        // Time left over counts for the next beat: 0.6 s against a beat of 0.5 leaves 0.1.
        timer -= beat.time;
    } else {
        float& value = beat.what == Beat::arm ? arm : beat.what == Beat::clock ? timer : lid;
        if (!Move(value, beat.from, beat.to, Seconds / beat.time)) return cues;
    }

    cues |= beat.then;
    // Without rounds one finished beat ends the step; with 3 rounds the third counting beat does.
    if (!now.rounds || (beat.counts && ++count.number >= now.rounds)) {
        Next__Step();
        return cues | now.then;
    }
    count.step = (count.step + 1) % now.length;
    return cues | beat.again;
}

void Routine::Next__Step() {
    ++step;
    timer = 0;
    count = {};
}

bool Routine::Term__Within(Script script) const {
    return step < std::ssize(script) && (!script[step].rounds || count.step < script[step].length);
}

int Routine_Pool::Draw() {
    const auto place = left.begin() + random_int(0, static_cast<int>(left.size()));
    const int drawn = *place;
    left.erase(place);
    // Refilling at once keeps the pool from being empty at the next draw.
    if (left.empty()) Refill();
    return drawn;
}

void Routine_Pool::Refill() {
    left.resize(number);
    std::iota(left.begin(), left.end(), 0);
}
