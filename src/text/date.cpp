#include "text/date.h"

#include <array>

#include "core/global.h"
#include "core/my_behaviour.h"
#include "text/language.h"

namespace {

constexpr const auto& id = _Language::type.id;

// Y year, M month, N its name, D day, d in two digits; y m w the words for year, month and day.
// H hour, h of twelve, i minutes (and seconds), P morning or afternoon, A always the word for morning.
struct Form {
    std::string_view date, time;
};
constexpr std::array<Form, id.number> forms{{
    {"D N Y", "h:i P"},                                                      // English
    {"Y ,N d", "P h:i"},                                                     // Arabic
    {"d N Y ", "H.i"},                                                       // Bengali
    {"d N Y y", "H:i A"},                                                    // Bulgarian
    {"Y N D", "H:i"},                                                        // Burmese
    {"D N Y", "H:i"},                                                        // Catalan
    {"Y y M m D w", "P h:i"},                                                // Chinese
    {"Y y M m D w", "P h:i"}, {"Y y M m D w", "P h:i"}, {"D. N Y.", "H:i"},  // Croatian
    {"D. N Y", "H:i"},                                                       // Czech
    {"D. N Y", "H:i"},                                                       // Danish
    {"D N Y", "H:i"},                                                        // Dutch
    {"D. N Y. y.", "H:i"},                                                   // Estonian
    {"N D, Y", "h:i P"},                                                     // Filipino
    {"D. N Y", "H:i"},                                                       // Finnish
    {"D N Y", "H:i"},                                                        // French
    {"D. N Y", "H:i"},                                                       // German
    {"D N Y", "h:i P"},                                                      // Greek
    {"Y N d", "H:i"},                                                        // Hebrew
    {"d N Y", "H:i"},                                                        // Hindi
    {"Y. N D.", "H:i"},                                                      // Hungarian
    {"D. N Y", "H:i"},                                                       // Icelandic
    {"d N Y", "H:i"},                                                        // Indonesian
    {"D N Y", "H:i"},                                                        // Italian
    {"Y y M m D w", "H:i"},                                                  // Japanese
    {"Y y M m D w", "H:i"},   {"D N Y y", "H:i"},                            // Kazakh
    {"Yy Mm Dw", "P h:i"},                                                   // Korean
    {"Y. y D. N", "H:i"},                                                    // Latvian
    {"Y y. N D w.", "H:i"},                                                  // Lithuanian
    {"D N Y", "H:i"},                                                        // Luxembourgish
    {"d N Y", "H:i"},                                                        // Malaysian
    {"D m N Y", "H:i"},                                                      // Maltese
    {"Y y N Dw", "H:i"},                                                     // Mongolian
    {"D. N Y", "H:i"},                                                       // Norwegian
    {"D N Y", "H:i"},                                                        // Polish
    {"D N Y", "H:i"},                                                        // Portuguese
    {"D N Y", "H:i"},         {"D N Y", "H:i"},                              // Romanian
    {"D N Y y", "H:i"},                                                      // Russian
    {"D. N Y", "H:i"},                                                       // Slovak
    {"D. N Y", "H:i"},                                                       // Slovenian
    {"D N Y", "H:i"},                                                        // Spanish
    {"D N Y", "H:i"},         {"D N Y", "H:i"},                              // Swedish
    {"D N Y", "H:i"},                                                        // Thai
    {"D N Y", "H:i"},                                                        // Turkish
    {"D N Y y", "H:i"},                                                      // Ukrainian
    {"Y ,N D", "P h:i"},                                                     // Urdu
    {"w-D m-M y-Y", "H:i"},                                                  // Uyghur
    {"d N Y", "h:i P"},                                                      // Vietnamese
}};

// Countries that write their language in another way, by the system's codes.
struct Country {
    int language;
    std::string_view form, codes;
};
constexpr int spanish = id.spanish__Spain;
constexpr Country dates[] = {
    {id.english, "d N Y", "BZ GB IE IN TT ZA"},
    {id.english, "N d, Y", "JM PH US ZW"},
    {id.english, "D N, Y", "MY SG"},
    {id.italian, "D. N Y", "CH"},
    {spanish, "d N Y", "AR BO CL CO DO EC GT PA PE PR PY SV US UY"},
};
constexpr Country times[] = {
    {id.english, "H:i", "GB IE IN"},
    {id.arabic, "H:i", "DZ MA TN"},
    {spanish, "h:i P", "AR BO CO CR DO GT HN MX NI PA PE PR PY SV US UY"},
};
constexpr Country times_With_Seconds[] = {{spanish, "H:i", "CL EC ES"}, {spanish, "h:i P", ""}};

int language() { return Global.setting.language == id.spanish__Latin_America ? spanish : Global.setting.language; }

// The first form for this language and country; a row without codes is for every country. The country may be unknown.
std::string_view choose(std::string_view standard, const auto& countries) {
    const std::string& country = Global.device.country;
    for (const Country& one : countries) {
        if (one.language != language()) continue;
        const bool here = !country.empty() && one.codes.find(country) != one.codes.npos;
        if (here || one.codes.empty()) return one.form;
    }
    return standard;
}

std::string fill(std::string_view form, const auto& part) {
    std::string text;
    for (const char letter : form) {
        if (std::isalpha(static_cast<unsigned char>(letter))) text += part(letter);
        else text += letter;
    }
    return text;
}

std::string two_Digits(int value) {
    const std::string text = std::to_string(value);
    return text.size() < 2 ? "0" + text : text.substr(0, 2);
}

const Form& standard() { return forms[Global.setting.language]; }

std::string time(std::string_view form, int Hour, const std::string& minute) {
    const auto& word = _Language._text.datetime._time;
    return fill(form, [&](char letter) {
        return letter == 'H'                ? std::to_string(Hour)
               : letter == 'h'              ? std::to_string(Hour > 12 ? Hour - 12 : Hour)
               : letter == 'i'              ? minute
               : letter == 'A' || Hour < 12 ? word.am
                                            : word.pm;
    });
}

}  // namespace

bool _Localization::Term__Year_First() {
    return MyBehaviour::Term_Language_Align_Right() ? standard().date.ends_with('Y') : standard().date.starts_with('Y');
}

std::string _Localization::Datetime__Year(int Year, int Month, int Day) {
    const auto& word = _Language._text.datetime;
    const int offset = Global.setting.language == id.thai ? dt._year.offset.thai : 0;
    return fill(choose(standard().date, dates), [&](char letter) -> std::string {
        switch (letter) {
            case 'Y': return Year == 0 ? "????" : std::to_string(Year + offset);
            case 'M': return Month == 0 ? "??" : std::to_string(Month);
            case 'N': return Month < 1 || Month > 12 ? "???" : word._month[Month - 1];
            case 'D': return Day == 0 ? "??" : std::to_string(Day);
            case 'd': return Day == 0 ? "??" : two_Digits(Day);
            case 'y': return word._year.year;
            case 'm': return word._year.month;
            default: return word._year.day;
        }
    });
}

std::string _Localization::Datetime__Time_Hour_Minute(int Hour, int Minute) {
    return time(choose(standard().time, times), Hour, two_Digits(Minute));
}

std::string _Localization::Datetime__Time(int Hour, int Minute, int Second) {
    const std::string_view usual = choose(standard().time, times);
    const char separator = usual[usual.find('i') - 1];
    return time(choose(usual, times_With_Seconds), Hour, two_Digits(Minute) + separator + two_Digits(Second));
}

std::string _Localization::Datetime__Year__Time_Hour_Minute(int Year, int Month, int Day, int Hour, int Minute) {
    const std::string date = Datetime__Year(Year, Month, Day), time = Datetime__Time_Hour_Minute(Hour, Minute);
    return MyBehaviour::Term_Language_Align_Right() ? time + "  " + date : date + "  " + time;
}
