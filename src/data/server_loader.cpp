/*
 * Reads the servers and their regions from one table, adds their texts in the language of the
 * settings, and then settles which server to start with. The table has to come first, because the
 * last step passes on the names it gave. The nearest server is found from language and country
 * codes alone.
 */
#include "core/global.h"
#include "data/database.h"
#include "data/init_content.h"
#include "data/row.h"
#include "engine/ability.h"
#include "net/servers.h"

namespace {

constexpr auto& id = server_Id;
constexpr std::string_view region_Codes[] = {"asia", "au",  "cae", "cn", "eu", "in", "jp",
                                             "ru",   "rue", "za",  "sa", "kr", "us", "usw"};

// clang-format off
constexpr struct { std::string_view language; int server; } by_Language[] = {
    {"af", id.namibia}, {"ar", id.saudi_Arabia}, {"eu", id.basque_Country}, {"be", id.belarus}, {"bg", id.bulgaria},
    {"ca", id.andorra}, {"zh", id.china.main}, {"cs", id.czech}, {"da", id.denmark}, {"nl", id.netherlands},
    {"et", id.estonia}, {"fo", id.united_Kingdom}, {"fi", id.finland}, {"fr", id.france}, {"de", id.germany},
    {"el", id.greece}, {"he", id.israel}, {"hu", id.hungary}, {"is", id.iceland}, {"id", id.indonesia},
    {"it", id.italy}, {"ja", id.japan}, {"ko", id.south_Korea}, {"lv", id.latvia}, {"lt", id.lithuania},
    {"no", id.norway}, {"nb", id.norway}, {"nn", id.norway}, {"pl", id.poland}, {"pt", id.portugal},
    {"ro", id.romania}, {"ru", id.russia}, {"hr", id.croatia}, {"sr", id.croatia}, {"bs", id.croatia},
    {"sk", id.slovakia}, {"sl", id.slovenia}, {"es", id.spain}, {"sv", id.sweden}, {"th", id.thailand},
    {"uk", id.ukraine}, {"vi", id.vietnam},
};
// clang-format on

void read_servers() {
    int region = 0;
    constexpr Table_Form form{
        .path = "Network/Multiplayer/Multiplayer__Server", .headers = 2, .columns = 39, .names = 34};
    read_rows(form, _Network::servers.size(), [&](Table_Row& row) {
        // The flag marks the first row of a region. It is tested first so that its cell is taken
        // in any case, and row 0 belongs to region 0 with or without it. With flags at rows 0, 4
        // and 9, region 1 starts at 4 and region 2 at 9. Once the regions run out, further rows
        // join the last one.
        if (row.flag() && row.id > 0 && region + 1 < std::ssize(_Network::regions))
            _Network::regions[++region].start = row.id;
        // Written again for each row, so the last row of a region is the one that stays.
        _Network::regions[region].end = row.id;
        auto& server = _Network::servers[row.id];
        server.data_Name = row.text();
        server.sprite_Name = row.text();
        // A word that isn't in the list gives -1 and so an empty code, where the usual 0 would
        // pass for "asia".
        const int code = row.keyword(region_Codes, -1);
        server.region_Code = code < 0 ? "" : region_Codes[code];
        server.app_Id = row.text();
    });
}

void load_choice() {
    std::vector<std::string> names;
    for (const auto& server : _Network::servers) names.push_back(server.data_Name);
    Global::Data__Load__Multiplayer__Server(names);
    // A choice that is already stored must not be replaced by the first guess.
    if (store_has("Multiplay_Server_Name")) return;
    const int first = ability().server_choice ? _Network::Server__Nearest(Global.device.language, Global.device.country)
                                              : id.united_States.east;
    Global::Save(Global.multiplayer.world.server_Id, first);
}

}  // namespace

int _Network::Server__Nearest(std::string_view Language, std::string_view Country) {
    // This stands before the list, where "zh" leads to the main server of China whatever the
    // country is.
    if (Language == "zh" && (Country == "TW" || Country == "HK" || Country == "MO")) return id.taiwan;
    // Two calls for the same language may differ here.
    if (Language == "tr") return random_int(0, 2) ? id.turkey._2 : id.turkey._1;
    // Codes are compared whole, so "pt" finds Portugal, but "pt-BR" isn't in the list and falls
    // through to the eastern United States, as "en" does.
    for (const auto& [language, server] : by_Language)
        if (language == Language) return server;
    return id.united_States.east;
}

void _Network::Server__Language(int Language) {
    constexpr int headers = 2, names = 3;
    Table texts = _Database::Read("Network/Multiplayer/Multiplayer__Server__Language", headers, _Database::txt);
    // The rows stand in the order of `servers`, and three cells come before the texts: a
    // `Language` of 2 reads column 5.
    for (int row = 0; Servers & server : servers) server.text = texts.cell(row++, names + Language);
}

bool Init__Db__Multiplayer__Server::_Update() {
    read_servers();
    _Network::Server__Language(Global.setting.language);
    load_choice();
    return true;
}
