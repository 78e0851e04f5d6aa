#pragma once
#include <cstdint>

// The date and the time of day. All of the game reads them here, so that a script can set them.
struct Local_Time {
    int year = 1970, month = 1, day = 1;  // January is 1
    int hour = 0, minute = 0, second = 0;
    int weekday = 0;  // Sunday is 0
};
std::int64_t clock_seconds();  // since 1970, the same all over the world
Local_Time local_time(std::int64_t seconds = clock_seconds());
Local_Time utc_time(std::int64_t seconds);
std::int64_t utc_seconds(const Local_Time&);

// From now on the clock shows this time and runs with the frames. False if there is no such date.
bool clock_set(const Local_Time&);
void clock_frame(float seconds);
