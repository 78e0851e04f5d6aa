#pragma once
#include <string>

// Dates and times as the player's language and country write them. A part that is unknown is 0 and shown by question
// marks.
struct _Localization {
    struct Datetime {
        struct {
            struct {
                int thai;
            } offset;
        } _year;
    };
    static constexpr Datetime dt{{{543}}};  // the year 2000 is 2543 in Thailand

    static bool Term__Year_First();
    static std::string Datetime__Year(int Year, int Month, int Day);
    static std::string Datetime__Time_Hour_Minute(int Hour, int Minute);
    static std::string Datetime__Time(int Hour, int Minute, int Second);
    static std::string Datetime__Year__Time_Hour_Minute(int Year, int Month, int Day, int Hour, int Minute);
};
