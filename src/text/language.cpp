#include "text/language.h"

#include <algorithm>

#include "core/global.h"
#include "core/my_behaviour.h"
#include "engine/store.h"
#include "engine/table.h"
#include "language_names.h"
#include "text/language_tags.h"

struct _Language _Language;

const std::array<std::string, language_Id.number> _Language::Type::data_Names = [] {
    std::array<std::string, language_Id.number> names;
    for (std::size_t i = 0; i < names.size(); ++i) {
        names[i] = language_names[i];
        names[i][0] -= 'a' - 'A';
    }
    return names;
}();

constexpr std::array<const char*, language_Id.number> _Language::Type::tags = language_Tags;

void _Language::Set(int Language) {
    Table table = Table::read("DataBase/Common/Database__Language.csv", 2, '\t');
    for (int row = 0; std::string & cell : ::_Language.texts.all) cell = table.cell(row++, 4 + Language);

    const auto words = ::_Language.texts[text.type.datetime];
    const auto word = [&](int id) { return MyBehaviour::String_Language_Fix(words[id]); };
    auto& datetime = ::_Language._text.datetime;
    const auto& id = text.id.datetime;
    datetime._year = {word(id._year.year), word(id._year.month), word(id._year.day)};
    for (int month = 0; month < 12; ++month) datetime._month[month] = word(id._month.january + month);
    datetime._time = {word(id._time.am), word(id._time.pm)};
}

int Init__Language::System(std::string_view language, std::string_view country) {
    constexpr const auto& id = _Language::type.id;
    if (language == "zh" && (country == "TW" || country == "HK" || country == "MO")) return id.chinese_Traditional;
    constexpr struct {
        std::string_view system;
        int language;
    } known[] = {{"ar", id.arabic},
                 {"ca", id.catalan},
                 {"zh", id.chinese_Simplified},
                 {"hr", id.croatian},
                 {"bs", id.croatian},
                 {"sh", id.croatian},
                 {"sr", id.croatian},
                 {"cs", id.czech},
                 {"da", id.danish},
                 {"nl", id.dutch},
                 {"fi", id.finnish},
                 {"fr", id.french},
                 {"de", id.german},
                 {"el", id.greek},
                 {"he", id.hebrew},
                 {"hu", id.hungarian},
                 {"id", id.indonesian},
                 {"it", id.italian},
                 {"ja", id.japanese__Kanji},
                 {"ko", id.korean},
                 {"nb", id.norwegian},
                 {"nn", id.norwegian},
                 {"no", id.norwegian},
                 {"pl", id.polish},
                 {"pt", id.portuguese__Portugal},
                 {"ro", id.romanian},
                 {"ru", id.russian},
                 {"sk", id.slovak},
                 {"es", id.spanish__Spain},
                 {"sv", id.swedish},
                 {"th", id.thai},
                 {"tr", id.turkish},
                 {"uk", id.ukranian},
                 {"vi", id.vietnamese}};
    const auto found = std::ranges::find(known, language, [](const auto& one) { return one.system; });
    return found == std::end(known) ? id.english : found->language;
}

void Init__Language::Init() {
    constexpr auto key = "Setting_Language_Name";
    if (!store_has(key)) {
        const int first = System(Global.device.language, Global.device.country);
        store_set(key, _Language.type.data_Names[first]);
    }
    Global::Data__Load__Language();
    _Language::Set(Global.setting.language);

    Table names = Table::read("DataBase/Setting/Database__Setting__Language.csv", 1, '\t');
    for (int i = 0; i < language_Id.number; ++i) _Language._text.settings[i] = names.cell(i, 1);
}
