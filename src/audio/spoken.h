#pragma once
#include <string>

#include "audio/sound_ids.h"

// What calendar, clock and compass say, and the clock's ticks. Only this player hears them, so their ids follow those
// that peers may name.
struct Spoken_Words {
    int month[12], weekday[7], today, birthday, o_Clock[12], direction[8];
};
inline constexpr Spoken_Words spoken = numbered<Spoken_Words>();

struct Tool_Sounds {
    static constexpr int ticks = count_of<Sound_Ids>, words = ticks + 2, end = words + 4 * count_of<Spoken_Words>;
    static std::string Name(int Sound_Id);  // "clock_Hand.0", "spoken.korean.month.11"

    static void Speak(int Word);  // in the voice that is nearest to the player's language
    static void Tick(int Second);
};
