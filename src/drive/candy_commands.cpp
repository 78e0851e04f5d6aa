/*
 * Lets a script set the candy balance, read it, and ask what tiles still cost. Both price reports
 * work on the list from prices, which picks tiles by the start of their path and fails when none
 * match. Setting and pricing first play frames until Global.is_Inited; reading the balance does
 * not wait.
 */
#include "drive/candy_commands.h"

#include <numeric>

#include "core/base_arithmetic.h"
#include "core/global.h"
#include "progress/unlock.h"
#include "tile_names.h"
#include "world/tiles/ids.h"

static void candy(const Words& words) {
    started();
    while (!Global.is_Inited) one_frame();
    if (!Global::Save(Global.currency.candy, whole_of(words[1]))) throw Failure{"the balance could not be stored"};
}

std::vector<Command> candy_commands() { return {{"candy N", candy}}; }
std::string candy_report(const Words&) { return std::to_string(Global.currency.candy); }

// What is still to be paid for each block whose path begins so, or for each of all.
static std::vector<int> prices(const Words& words) {
    while (!Global.is_Inited) one_frame();
    // Without a path the prefix is empty, which every name starts with, so all tiles count.
    const std::string path = words.size() > 2 ? words[2] : "";
    std::vector<int> found;
    for (int id = 0; id < _Tile::id.number; ++id)
        if (std::string_view(tile_names[id]).starts_with(path)) found.push_back(_Unlock::Price({Ware::tile, id}));
    if (found.empty()) throw Failure{"no such blocks"};
    return found;
}
std::string locked_report(const Words& words) {
    // A price of zero counts as false: prices 0, 50 and 30 give 2 here and 80 in price_report.
    return Arithmetic::Value_Separate(std::ranges::count_if(prices(words), std::identity{}));
}
std::string price_report(const Words& words) {
    const auto each = prices(words);
    return Arithmetic::Value_Separate(std::reduce(each.begin(), each.end()));
}
