#include "net/account/times.h"

#include "core/base_files.h"
#include "core/base_strings.h"
#include "engine/clock.h"
#include "net/account/fields.h"

static Moment split_up(std::string_view digits) {
    Moment at;
    if (!Strings::Try_Int_Parse_Length(at.year, digits, 4)) return {};
    for (int* part : {&at.month, &at.day, &at.hour, &at.minute, &at.second})
        if (!Strings::Try_Int_Parse_Length(*part, digits, 2)) *part = 0;
    return at;
}

std::string Time__Now() { return Files::Date_Time(utc_time(clock_seconds())); }

std::string Time__Clean(std::string_view Text) {
    if (Text.size() != 14 || !Term__Digits(Text)) return "";
    const Moment at = split_up(Text);
    const bool real = at.month <= 12 && at.day <= 31 && at.hour < 24 && at.minute < 60 && at.second <= 60;
    return std::string(real ? Text : "");
}

std::int64_t Time__Seconds(std::string_view Digits) {
    const Moment at = split_up(Digits);
    return utc_seconds({at.year, at.month, at.day, at.hour, at.minute, at.second});
}

Moment DateTimes(std::string_view Digits) {
    const Moment told = split_up(Digits);
    if (!told.year || Digits < times_Without_Zone) return told;
    const Local_Time here = local_time(Time__Seconds(Digits));
    return {here.year, here.month, here.day, here.hour, here.minute, here.second};
}
