// The tables of rooms and accounts: the countries' servers, and the colours behind a portrait.
#include <unicode/locdspnm.h>

#include <algorithm>
#include <cctype>
#include <memory>

#include "content/tables/sheet.h"
#include "content/texts/source.h"
#include "server_names.h"
#include "text/language_tags.h"
#include "text/server_ids.h"
#include "text/text_ids.h"

namespace {

// Fills the last column of every server row, whatever the country or its code.
constexpr const char* app_Id = "pimo";

// One entry is one server, not one country: US, CN, HK, SG, TR, RU and ES each occur twice.
// Entries that share an iso get the same region name from ICU, so at most one of them may leave
// part empty, or translated would give two servers one name. Spain leaves it empty while the
// Basque Country, also ES, has "eu".
struct Country {
    const char *english, *iso;
    const char* code;         // of the nearest place that has a server
    // It must view a whole string literal, because translated hands its data() to ICU as a
    // null-terminated string.
    std::string_view part{};  // what tells two of one country apart: a text's id, a language's tag or a number
};

// In the order of their ids.
// clang-format off
constexpr Country countries[] = {
    {"Canada", "CA", "cae"}, {"United States (East)", "US", "us", "compass.east"},
    {"United States (West)", "US", "usw", "compass.west"},

    {"Argentina", "AR", "sa"}, {"Brazil", "BR", "sa"}, {"Chile", "CL", "sa"}, {"Haiti", "HT", "us"},
    {"Mexico", "MX", "usw"}, {"Paraguay", "PY", "sa"},

    {"Albania", "AL", "eu"}, {"Andorra", "AD", "eu"}, {"Basque Country", "ES", "eu", "eu"}, {"Belarus", "BY", "eu"},
    {"Belgium", "BE", "eu"}, {"Bosnia and Herzegovina", "BA", "eu"}, {"Bulgaria", "BG", "eu"}, {"Croatia", "HR", "eu"},
    {"Czechia", "CZ", "eu"}, {"Denmark", "DK", "eu"}, {"Estonia", "EE", "eu"}, {"Finland", "FI", "eu"},
    {"France", "FR", "eu"}, {"Germany", "DE", "eu"}, {"Greece", "GR", "eu"}, {"Hungary", "HU", "eu"},
    {"Iceland", "IS", "eu"}, {"Italy", "IT", "eu"}, {"Latvia", "LV", "eu"}, {"Lithuania", "LT", "eu"},
    {"Luxembourg", "LU", "eu"}, {"North Macedonia", "MK", "eu"}, {"Malta", "MT", "eu"}, {"Montenegro", "ME", "eu"},
    {"Netherlands", "NL", "eu"}, {"Norway", "NO", "eu"}, {"Poland", "PL", "eu"}, {"Portugal", "PT", "eu"},
    {"Romania", "RO", "eu"}, {"Serbia", "RS", "eu"}, {"Slovakia", "SK", "eu"}, {"Slovenia", "SI", "eu"},
    {"Spain", "ES", "eu"}, {"Sweden", "SE", "eu"}, {"Ukraine", "UA", "eu"}, {"United Kingdom", "GB", "eu"},

    {"Australia", "AU", "au"}, {"Bangladesh", "BD", "in"}, {"Bhutan", "BT", "in"}, {"Cambodia", "KH", "asia"},
    {"China", "CN", "cn"}, {"China (Guangdong)", "CN", "cn", "compass.south"}, {"Hong Kong", "HK", "asia"},
    {"Hong Kong (English)", "HK", "asia", "en"}, {"Indonesia", "ID", "asia"}, {"Japan", "JP", "jp"},
    {"Kazakhstan", "KZ", "ru"}, {"Kyrgyzstan", "KG", "ru"}, {"Laos", "LA", "asia"}, {"Macao", "MO", "asia"},
    {"Malaysia", "MY", "asia"}, {"Mongolia", "MN", "rue"}, {"Myanmar", "MM", "asia"}, {"Palau", "PW", "asia"},
    {"Papua New Guinea", "PG", "au"}, {"Philippines", "PH", "asia"}, {"Russia", "RU", "ru"},
    {"Russia (East)", "RU", "rue", "compass.east"}, {"Samoa", "WS", "au"}, {"Singapore", "SG", "asia"},
    {"Singapore (Chinese)", "SG", "asia", "zh"}, {"South Korea", "KR", "kr"}, {"Taiwan", "TW", "jp"},
    {"Thailand", "TH", "asia"}, {"Timor-Leste", "TL", "asia"}, {"Tonga", "TO", "au"}, {"Vanuatu", "VU", "au"},
    {"Vietnam", "VN", "asia"},

    {"Armenia", "AM", "eu"}, {"Azerbaijan", "AZ", "eu"}, {"Georgia", "GE", "eu"}, {"India", "IN", "in"},
    {"Iran", "IR", "in"}, {"Israel", "IL", "eu"}, {"Maldives", "MV", "in"}, {"Nepal", "NP", "in"},
    {"Pakistan", "PK", "in"}, {"Saudi Arabia", "SA", "in"}, {"Sri Lanka", "LK", "in"}, {"Tajikistan", "TJ", "ru"},
    {"Turkey 1", "TR", "eu", "1"}, {"Turkey 2", "TR", "eu", "2"}, {"Turkmenistan", "TM", "ru"},
    {"Uzbekistan", "UZ", "ru"},

    {"Algeria", "DZ", "eu"}, {"Burkina Faso", "BF", "za"}, {"Burundi", "BI", "za"}, {"Cape Verde", "CV", "eu"},
    {"Central African Republic", "CF", "za"}, {"Congo", "CG", "za"}, {"Djibouti", "DJ", "za"}, {"Egypt", "EG", "eu"},
    {"Eritrea", "ER", "za"}, {"Ghana", "GH", "za"}, {"Lesotho", "LS", "za"}, {"Madagascar", "MG", "za"},
    {"Mauritius", "MU", "za"}, {"Mayotte", "YT", "za"}, {"Namibia", "NA", "za"}, {"Niger", "NE", "za"},
    {"Nigeria", "NG", "za"}, {"Rwanda", "RW", "za"}, {"Senegal", "SN", "eu"}, {"Sierra Leone", "SL", "za"},
    {"Somalia", "SO", "za"}, {"South Africa", "ZA", "za"}, {"Zambia", "ZM", "za"}, {"Zimbabwe", "ZW", "za"},
};
// clang-format on
static_assert(std::size(countries) == count_of<Server_Ids>);

constexpr auto& id = server_Id;
// The first id of each block in countries, used to mark the row that opens a region. Argentina
// follows Canada and the two United States entries, so its id is 3. A country added at the front
// of a block has to replace the id here, or the mark stays on the second row.
constexpr int region_Starts[] = {id.canada, id.argentina, id.albania, id.australia, id.armenia, id.algeria};

// "united_States.east" is kept as "United_States_East".
std::string data_name(std::string_view path) {
    std::string name;
    for (const char letter : path) {
        // True at the very start and right after a separator, which is where a capital belongs.
        const bool starts = name.empty() || name.back() == '_';
        // Either separator becomes one underscore, and a separator met while starts is true is
        // dropped, so a leading one vanishes and two in a row shrink to one.
        if (letter != '.' && letter != '_') name += starts ? static_cast<char>(std::toupper(letter)) : letter;
        else if (!starts) name += '_';
    }
    return name;
}

// ICU knows what each language calls the countries.
std::string translated(const Country& country, int language, const Source& texts) {
    // The English names come from the table as written, with "(East)" or "1" already in them, so
    // neither ICU nor part is needed.
    if (language == language_Id.english) return country.english;
    // Their full names are too long for a line.
    const bool brief = std::string_view("HK MO MM US").find(country.iso) != std::string_view::npos;
    // The spaces in the list keep a code from matching across two neighbours: run together, "MMUS"
    // would contain "MU" and shorten Mauritius too.
    UDisplayContext length = brief ? UDISPCTX_LENGTH_SHORT : UDISPCTX_LENGTH_FULL;
    const std::unique_ptr<icu::LocaleDisplayNames> names(
        icu::LocaleDisplayNames::createInstance(icu::Locale(language_Tags[language]), &length, 1));
    icu::UnicodeString found;
    // Looked up before part is tested, but the result matters only for a part that is neither
    // empty nor a number.
    std::string name, part(texts[country.part]);
    // toUTF8String appends to its argument, so name has to be empty here, and so does part further
    // down.
    names->regionDisplayName(country.iso, found).toUTF8String(name);
    // This has to come before the digit test, which reads the first character and needs one to
    // exist.
    if (country.part.empty()) return name;
    if (std::isdigit(country.part[0])) return name + " " + std::string(country.part);
    // No text under that id means part is a language's tag: "zh" makes Singapore's second entry
    // the country's name followed by the word for Chinese in brackets.
    if (part.empty()) names->languageDisplayName(country.part.data(), found).toUTF8String(part);
    return name + " (" + part + ")";
}

void servers(const std::string& repository) {
    const std::vector<Source> languages = language_sources(repository);
    // Only the first of these columns gets the English name and the others hold "_"; the
    // translations go to the second sheet. With the five cells of the closing row call that makes
    // 39 columns.
    constexpr int names = 34;
    Sheet table("Network/Multiplayer/Multiplayer__Server", 2, names + 5);
    Sheet texts("Network/Multiplayer/Multiplayer__Server__Language", 2, 3 + language_Id.number, '\t');
    for (int server = 0; const Country& country : countries) {
        const std::string data = data_name(server_names[server]);
        // The increment sits here, after the line above has used server as an index; swapped, each
        // row would carry its neighbour's name.
        const bool first = std::ranges::count(region_Starts, server++) > 0;
        for (int column = 0; column < names; ++column) table.cell(column ? "_" : country.english);
        table.row({first ? "#" : "_", data, "UI_Flag_" + data, country.code, app_Id});
        for (int column = 0; column < 3; ++column) texts.cell(country.english);
        // languages is indexed by language id, so the order of language_sources must match those
        // ids and the sheet's columns.
        for (int language = 0; language < language_Id.number; ++language)
            texts.cell(translated(country, language, languages[language]));
        texts.end();
    }
}

// A group for each colour, from dark to light; the fourth shade stands for it.
void backgrounds() {
    Sheet table("Network/Portrait/Database__Portrait__Color_Background", 2, 8);
    const auto add = [&](const std::string& family, const std::string& level) {
        // Taken before the row is added, so it is this row's own place in its group of five: 0
        // opens the group and 3 is the shade that stands for it. For Red, whose levels run from 5
        // down to 1, shade 3 is level 2.
        const int shade = table.size() % 5;
        const std::string name = level == "_" ? family : family + "_" + level;
        table.row({family, level, shade == 0 ? "#" : "_", shade == 0 ? "_" : "#", shade == 3 ? "#" : "_", name, family,
                   level});
    };
    for (const char* level : {"85", "70", "50", "30"}) add("Grey", level);
    // Completes the four greys to a group of five. Without it, or with another grey, the shades of
    // all the families below would shift.
    add("White", "_");
    for (const char* family : {"Red", "Orange_A", "Orange_B", "Yellow", "Green_A", "Green_B", "Greenblue", "Blue_A",
                               "Blue_B", "Purple_A", "Purple_B", "Pink_A", "Pink_B", "Brown_A", "Brown_B"})
        for (int level = 5; level >= 1; --level) add(family, std::to_string(level));
}

}  // namespace

int main(int, char** words) {
    // The first argument is the repository's path, from which the languages are read; backgrounds
    // needs no input.
    servers(words[1]);
    backgrounds();
}
