#include "engine/clock.h"

#include <ctime>

static std::optional<double> set_time;

std::int64_t clock_seconds() { return set_time ? static_cast<std::int64_t>(*set_time) : std::time(nullptr); }

static Local_Time of(const std::tm& at) {
    return {at.tm_year + 1900, at.tm_mon + 1, at.tm_mday, at.tm_hour, at.tm_min, at.tm_sec, at.tm_wday};
}
static std::tm parts(const Local_Time& time) {
    return {.tm_sec = time.second,
            .tm_min = time.minute,
            .tm_hour = time.hour,
            .tm_mday = time.day,
            .tm_mon = time.month - 1,
            .tm_year = time.year - 1900,
            .tm_isdst = -1};
}

Local_Time local_time(std::int64_t seconds) {
    const std::time_t time = seconds;
    std::tm at{};
    localtime_r(&time, &at);
    return of(at);
}

Local_Time utc_time(std::int64_t seconds) {
    const std::time_t time = seconds;
    std::tm at{};
    gmtime_r(&time, &at);
    return of(at);
}

std::int64_t utc_seconds(const Local_Time& time) {
    std::tm at = parts(time);
    return timegm(&at);
}

bool clock_set(const Local_Time& to) {
    std::tm at = parts(to);
    const std::time_t seconds = std::mktime(&at);
    // mktime makes March of the 30th of February.
    if (at.tm_min != to.minute || at.tm_mday != to.day || at.tm_mon != to.month - 1) return false;
    set_time = static_cast<double>(seconds);
    return true;
}

void clock_frame(float seconds) {
    if (set_time) *set_time += static_cast<double>(seconds);
}
