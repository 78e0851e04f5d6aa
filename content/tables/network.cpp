// The tables of rooms and accounts: the countries' servers, and the colours behind a portrait.
#include <algorithm>
#include <cctype>

#include "content/tables/sheet.h"
#include "server_names.h"
#include "text/server_ids.h"
#include "text/text_ids.h"

using namespace std;

namespace {

constexpr const char* app_Id = "pimo";

// In the order of their ids, each with the nearest place that has a server.
// clang-format off
constexpr struct { const char *name, *code; } countries[] = {
    {"Canada", "cae"}, {"United States (East)", "us"}, {"United States (West)", "usw"},

    {"Argentina", "sa"}, {"Brazil", "sa"}, {"Chile", "sa"}, {"Haiti", "us"}, {"Mexico", "usw"}, {"Paraguay", "sa"},

    {"Albania", "eu"}, {"Andorra", "eu"}, {"Basque Country", "eu"}, {"Belarus", "eu"}, {"Belgium", "eu"},
    {"Bosnia and Herzegovina", "eu"}, {"Bulgaria", "eu"}, {"Croatia", "eu"}, {"Czechia", "eu"}, {"Denmark", "eu"},
    {"Estonia", "eu"}, {"Finland", "eu"}, {"France", "eu"}, {"Germany", "eu"}, {"Greece", "eu"}, {"Hungary", "eu"},
    {"Iceland", "eu"}, {"Italy", "eu"}, {"Latvia", "eu"}, {"Lithuania", "eu"}, {"Luxembourg", "eu"},
    {"North Macedonia", "eu"}, {"Malta", "eu"}, {"Montenegro", "eu"}, {"Netherlands", "eu"}, {"Norway", "eu"},
    {"Poland", "eu"}, {"Portugal", "eu"}, {"Romania", "eu"}, {"Serbia", "eu"}, {"Slovakia", "eu"}, {"Slovenia", "eu"},
    {"Spain", "eu"}, {"Sweden", "eu"}, {"Ukraine", "eu"}, {"United Kingdom", "eu"},

    {"Australia", "au"}, {"Bangladesh", "in"}, {"Bhutan", "in"}, {"Cambodia", "asia"}, {"China", "cn"},
    {"China (Guangdong)", "cn"}, {"Hong Kong", "asia"}, {"Hong Kong (English)", "asia"}, {"Indonesia", "asia"},
    {"Japan", "jp"}, {"Kazakhstan", "ru"}, {"Kyrgyzstan", "ru"}, {"Laos", "asia"}, {"Macao", "asia"},
    {"Malaysia", "asia"}, {"Mongolia", "rue"}, {"Myanmar", "asia"}, {"Palau", "asia"}, {"Papua New Guinea", "au"},
    {"Philippines", "asia"}, {"Russia", "ru"}, {"Russia (East)", "rue"}, {"Samoa", "au"}, {"Singapore", "asia"},
    {"Singapore (Chinese)", "asia"}, {"South Korea", "kr"}, {"Taiwan", "jp"}, {"Thailand", "asia"},
    {"Timor-Leste", "asia"}, {"Tonga", "au"}, {"Vanuatu", "au"}, {"Vietnam", "asia"},

    {"Armenia", "eu"}, {"Azerbaijan", "eu"}, {"Georgia", "eu"}, {"India", "in"}, {"Iran", "in"}, {"Israel", "eu"},
    {"Maldives", "in"}, {"Nepal", "in"}, {"Pakistan", "in"}, {"Saudi Arabia", "in"}, {"Sri Lanka", "in"},
    {"Tajikistan", "ru"}, {"Turkey 1", "eu"}, {"Turkey 2", "eu"}, {"Turkmenistan", "ru"}, {"Uzbekistan", "ru"},

    {"Algeria", "eu"}, {"Burkina Faso", "za"}, {"Burundi", "za"}, {"Cape Verde", "eu"},
    {"Central African Republic", "za"}, {"Congo", "za"}, {"Djibouti", "za"}, {"Egypt", "eu"}, {"Eritrea", "za"},
    {"Ghana", "za"}, {"Lesotho", "za"}, {"Madagascar", "za"}, {"Mauritius", "za"}, {"Mayotte", "za"}, {"Namibia", "za"},
    {"Niger", "za"}, {"Nigeria", "za"}, {"Rwanda", "za"}, {"Senegal", "eu"}, {"Sierra Leone", "za"}, {"Somalia", "za"},
    {"South Africa", "za"}, {"Zambia", "za"}, {"Zimbabwe", "za"},
};
// clang-format on
static_assert(size(countries) == count_of<Server_Ids>);

constexpr auto& id = server_Id;
constexpr int region_Starts[] = {id.canada, id.argentina, id.albania, id.australia, id.armenia, id.algeria};

// "united_States.east" is kept as "United_States_East".
string data_name(string_view path) {
    string name;
    for (const char letter : path) {
        const bool starts = name.empty() || name.back() == '_';
        if (letter != '.' && letter != '_') name += starts ? static_cast<char>(toupper(letter)) : letter;
        else if (!starts) name += '_';
    }
    return name;
}

void servers() {
    constexpr int names = 34;
    Sheet table("Network/Multiplayer/Multiplayer__Server", 2, names + 5);
    Sheet texts("Network/Multiplayer/Multiplayer__Server__Language", 2, 3 + language_Id.number, '\t');
    for (int server = 0; const auto& [name, code] : countries) {
        const string data = data_name(server_names[server]);
        const bool first = ranges::count(region_Starts, server++) > 0;
        for (int column = 0; column < names; ++column) table.cell(column ? "_" : name);
        table.row({first ? "#" : "_", data, "UI_Flag_" + data, code, app_Id});
        for (int column = 0; column < 3 + language_Id.number; ++column) texts.cell(name);
        texts.end();
    }
}

// A group for each colour, from dark to light; the fourth shade stands for it.
void backgrounds() {
    Sheet table("Network/Portrait/Database__Portrait__Color_Background", 2, 8);
    const auto add = [&](const string& family, const string& level) {
        const int shade = table.size() % 5;
        const string name = level == "_" ? family : family + "_" + level;
        table.row({family, level, shade == 0 ? "#" : "_", shade == 0 ? "_" : "#", shade == 3 ? "#" : "_", name, family,
                   level});
    };
    for (const char* level : {"85", "70", "50", "30"}) add("Grey", level);
    add("White", "_");
    for (const char* family : {"Red", "Orange_A", "Orange_B", "Yellow", "Green_A", "Green_B", "Greenblue", "Blue_A",
                               "Blue_B", "Purple_A", "Purple_B", "Pink_A", "Pink_B", "Brown_A", "Brown_B"})
        for (int level = 5; level >= 1; --level) add(family, to_string(level));
}

}  // namespace

int main() {
    servers();
    backgrounds();
}
