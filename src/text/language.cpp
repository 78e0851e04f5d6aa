/*
 * Picks a language at the first start, fills the global _Language with its texts and tells how its
 * numbers are grouped. Init__Language::Init makes sure that a language name is stored, has Global
 * load the setting and hands it to Set, which copies one column of the text table into texts and
 * then takes the date words from there. System and Digits only compute from their arguments and
 * constant tables.
 */
#include "text/language.h"

#include <algorithm>

#include "core/global.h"
#include "core/my_behaviour.h"
#include "engine/letter_case.h"
#include "engine/store.h"
#include "engine/table.h"
#include "language_names.h"
#include "text/language_tags.h"

// Struct and variable share this name, so member functions write ::_Language to reach the
// variable; plain _Language means the struct there.
struct _Language _Language;

const std::array<std::string, language_Id.number> _Language::Type::data_Names = [] {
    std::array<std::string, language_Id.number> names;
    for (std::size_t i = 0; i < names.size(); ++i) {
        names[i] = language_names[i];
        // Makes "english" into "English" by the ASCII distance of 32, so a name must not be empty
        // and must begin with a small letter from a to z.
        names[i][0] -= 'a' - 'A';
    }
    return names;
}();

constexpr std::array<const char*, language_Id.number> _Language::Type::tags = language_Tags;

void _Language::Set(int Language) {
    Table table = Table::read("DataBase/Common/Database__Language.csv", 2, '\t');
    // A language is a column, with English at index 4, and a row is a number of Text_Ids, so both
    // orders have to follow the table.
    for (int row = 0; std::string & cell : ::_Language.texts) cell = table.cell(row++, 4 + Language);

    const auto word = [](int row) { return MyBehaviour::String_Language_Fix(::_Language.texts[row]); };
    auto& datetime = ::_Language._text.datetime;
    constexpr auto& row = text_Row.datetime;
    datetime._year = {word(row._year.year), word(row._year.month), word(row._year.day)};
    for (int month = 0; month < 12; ++month) datetime._month[month] = word(row._month.january + month);
    datetime._time = {word(row._time.am), word(row._time.pm)};
}

_Language::Grouping _Language::Digits(int Language) {
    constexpr auto& id = type.id;
    // clang-format off
    constexpr int dot[] = {id.catalan, id.croatian, id.danish, id.dutch, id.german, id.greek, id.icelandic, id.indonesian,
                           id.italian, id.luxembourgish, id.portuguese__Brazil, id.romanian, id.slovenian,
                           id.spanish__Spain, id.turkish, id.vietnamese};
    constexpr int blank[] = {id.bulgarian, id.czech, id.estonian, id.finnish, id.french, id.hungarian, id.kazakh,
                             id.latvian, id.lithuanian, id.norwegian, id.polish, id.portuguese__Portugal, id.russian,
                             id.slovak, id.spanish__Latin_America, id.swedish, id.ukranian};
    constexpr int from_Five[] = {id.bulgarian, id.estonian, id.hungarian, id.italian, id.latvian, id.polish,
                                 id.portuguese__Portugal, id.slovenian, id.spanish__Latin_America, id.spanish__Spain};
    constexpr int lakhs[] = {id.bengali, id.hindi};  // 12,34,567
    // clang-format on
    const auto among = [=](const auto& languages) { return std::ranges::count(languages, Language) > 0; };
    // German gives 1.234.567. Italian is in dot and in from_Five, so 1234 stays whole and 12345
    // becomes 12.345. A language in none of the lists gets 1,234.
    return {.mark = among(dot)     ? '.'
                    : among(blank) ? ' '
                                   : ',',
            .least = among(from_Five) ? 5 : 4,
            .next = among(lakhs) ? 2 : 3};
}

int Init__Language::System(std::string_view language, std::string_view country) {
    constexpr const auto& id = _Language::type.id;
    constexpr struct {
        std::string_view system;
        int language;
    } others[] = {{"zh", id.chinese_Simplified},
                  {"zh-mo", id.chinese_Traditional},
                  {"bs", id.croatian},
                  {"sh", id.croatian},
                  {"sr", id.croatian},
                  {"ja", id.japanese__Kanji},
                  {"nn", id.norwegian},
                  {"no", id.norwegian},
                  {"pt", id.portuguese__Portugal},
                  {"es", id.spanish__Latin_America}};
    const std::string plain(language), with_Country = plain + '-' + case_folded(country);
    // The name with its country goes through both tables before the plain one does: "pt" with "BR"
    // is found as the tag "pt-br", number 37, while "pt" with "AO" finds nothing until "pt" alone
    // gives portuguese__Portugal. The language must come in small letters, since only the country
    // is folded.
    for (const std::string& name : {with_Country, plain}) {
        const auto other = std::ranges::find(others, name, [](const auto& one) { return one.system; });
        if (other != std::end(others)) return other->language;
        const auto tag = std::ranges::find(language_Tags, name);
        if (tag != language_Tags.end()) return static_cast<int>(tag - language_Tags.begin());
    }
    return id.english;
}

void Init__Language::Init() {
    constexpr auto key = "Setting_Language_Name";
    // The system is asked only while no name is stored, so a later choice of the player stays. The
    // name is written before the setting is loaded below.
    if (!store_has(key)) {
        const int first = System(Global.device.language, Global.device.country);
        store_set(key, _Language.type.data_Names[first]);
    }
    Global::Data__Load__Language();
    _Language::Set(Global.setting.language);

    Table names = Table::read("DataBase/Setting/Database__Setting__Language.csv", 1, '\t');
    for (int i = 0; i < language_Id.number; ++i) _Language._text.settings[i] = names.cell(i, 1);
}
