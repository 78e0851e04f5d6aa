#include "engine/clock.h"

#include <ctime>

static std::optional<double> set_time;

std::int64_t clock_seconds() { return set_time ? static_cast<std::int64_t>(*set_time) : std::time(nullptr); }

Local_Time local_time() {
    const std::time_t now = clock_seconds();
    std::tm at{};
    localtime_r(&now, &at);
    return {at.tm_year + 1900, at.tm_mon + 1, at.tm_mday, at.tm_hour, at.tm_min, at.tm_sec, at.tm_wday};
}

bool clock_set(const Local_Time& to) {
    std::tm at{.tm_sec = to.second,
               .tm_min = to.minute,
               .tm_hour = to.hour,
               .tm_mday = to.day,
               .tm_mon = to.month - 1,
               .tm_year = to.year - 1900,
               .tm_isdst = -1};
    const std::time_t seconds = std::mktime(&at);
    // mktime makes March of the 30th of February.
    if (at.tm_min != to.minute || at.tm_mday != to.day || at.tm_mon != to.month - 1) return false;
    set_time = static_cast<double>(seconds);
    return true;
}

void clock_frame(float seconds) {
    if (set_time) *set_time += static_cast<double>(seconds);
}
