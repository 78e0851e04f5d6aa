#pragma once
#include <cstdint>
#include <string>
#include <string_view>

// When something was said or done, as players tell each other: yyyyMMddHHmmss in UTC, or empty.
std::string Time__Now();
std::string Time__Clean(std::string_view);
std::int64_t Time__Seconds(std::string_view Digits);  // since 1970

struct Moment {
    int year = 0, month = 0, day = 0, hour = 0, minute = 0, second = 0;  // all 0: none
};
Moment DateTimes(std::string_view Digits);  // by this player's clock

// Older games told the time by their own clocks, without a zone. What is from before this stays as it was shown.
inline std::string times_Without_Zone;
