/*
 * Turns the paths of ids into rows of a sheet. A Leaf splits its path into steps and finds the
 * colours they name; callers make an item from it, and its colours go back into the sheet as
 * words. Those words come from a list that color_of fills, so a colour must pass through color_of
 * before it is written. write_sold and write_parts number the leaves themselves, so the paths must
 * come in the order of the ids.
 */
#include "content/tables/dressing/kit.h"

#include <algorithm>
#include <cmath>
#include <set>

#include "data/color_cell.h"
#include "engine/text.h"

namespace {

// The trees of colours spell "green.a" and "green.light" what the others spell "green_A" and "green_Light".
std::vector<Shade> shades_in(const Steps& path) {
    // "root" keeps words.back() valid for the first step. A joined step changes the word before
    // it: "boots", "green", "light" becomes "root", "boots", "green_Light", while "light" after
    // another colour stays a word of its own.
    std::vector<std::string> words{"root"};
    for (const std::string_view step : path) {
        const std::string& before = words.back();
        const bool bright = before == "green" || before == "blue" || before == "purple";
        if (step == "a") words.back() += "_A";
        else if (step == "b") words.back() += "_B";
        else if (step == "light" && bright) words.back() += "_Light";
        else words.emplace_back(step);
    }
    std::vector<Shade> shades = shades_of(Steps(words.begin(), words.end()));
    for (Shade& shade : shades)
        if (shade.family == "Black") shade = charcoal;
    return shades;
}

// Each colour with the words that it was first called by.
std::vector<std::pair<Color, Shade>> called;

}  // namespace

// Members are set in the order of their declaration, so steps must stay declared before shades.
// The path is only a view, and its text must outlive the leaf.
Leaf::Leaf(int id, std::string_view path) : id(id), path(path), steps(::steps(path)), shades(shades_in(steps)) {}

bool Leaf::under(std::string_view group) const {
    return path.starts_with(group) && (path.size() == group.size() || path[group.size()] == '.');
}
bool Leaf::has(std::string_view step) const { return std::ranges::find(steps, step) != steps.end(); }
const Shade& Leaf::shade(std::size_t at) const {
    return shades.empty() ? white : shades[std::min(at, shades.size() - 1)];
}

// "boots.orange_A._3" becomes "boots__orange_A___3".
std::string data_name(const Leaf& leaf, std::initializer_list<Renamed> renamed) {
    std::string name;
    for (const std::string_view step : leaf.steps) {
        const auto other = std::ranges::find(renamed, step, &Renamed::first);
        name.append(name.empty() ? "" : "__").append(other == renamed.end() ? step : other->second);
    }
    return name;
}

Shade darker(const Shade& shade, float levels) {
    if (shade.family == "White" || shade.family == "Black" || shade.family == "Grey") {
        // Greys run from 0, white, to 100, black, in steps of 5. White darkened by 1 is Grey 15;
        // Grey 80 darkened by 2 would be 110 and stops at 95, so no result is black.
        const int from = shade.family == "White" ? 0 : shade.family == "Black" ? 100 : std::stoi(shade.level);
        const int to = std::min(from + 5 * static_cast<int>(std::lround(levels * 3)), 95);
        return to <= 0 ? white : Shade{"Grey", std::to_string(to)};
    }
    std::string level = shade.level == "_" ? "3" : shade.level;
    std::ranges::replace(level, '_', '.');
    float from = 0;
    parse(level, from);
    // Rounds to quarters: "_" counts as 3, and 0.3 darker gives 3.25. Skin stops at 1, other
    // families at 0.
    level = number(std::clamp(std::round((from + levels) * 4) / 4, shade.family == "Skin" ? 1.f : 0.f, 6.f));
    std::ranges::replace(level, '.', '_');
    return {shade.family, level};
}

Color color_of(const Shade& shade) {
    Color color{0, 0, 0, 0};
    if (shade.family.empty()) return color;
    if (!Init__Database__Color::_Set(color, shade.family, shade.level) || color.a == 0)
        fail("no colour " + shade.family, shade.level);
    // Two shades of one colour are both written by the words of the first.
    if (std::ranges::find(called, color, &std::pair<Color, Shade>::first) == called.end())
        called.emplace_back(color, shade);
    return color;
}

void Sheet::write(const Color& color) {
    // Family and level fill two cells, so no colour must skip two.
    if (color.a == 0) return skip(2);
    const auto found = std::ranges::find(called, color, &std::pair<Color, Shade>::first);
    if (found == called.end()) fail("has a colour without a name");
    (*this)(found->second.family, found->second.level);
}

int place_of(std::string_view word, std::span<const std::string_view> words) {
    const auto found = std::ranges::find(words, word);
    if (found == words.end()) fail("no word", word);
    return static_cast<int>(found - words.begin());
}

void fail(std::string_view why, std::string_view what) {
    std::fprintf(stderr, "%s %s\n", std::string(why).c_str(), std::string(what).c_str());
    std::exit(1);
}

void write_sold(const Sold_Table& table, Paths paths, const std::function<Offer(const Leaf&)>& offer,
                const Write_Row& write) {
    std::vector<Leaf> leaves;
    std::vector<Offer> offers;
    // All offers are made before any row, as a row's marks depend on the next offer. The leaf
    // passed to offer may move when the vector grows, so offer must not keep its address.
    for (const char* path : paths) offers.push_back(offer(leaves.emplace_back(static_cast<int>(leaves.size()), path)));
    // With groups A, A, B, only the second follows. The upper bound lets the last row ask about
    // the one after it.
    const auto follows = [&](std::size_t at) {
        return at > 0 && at < offers.size() && !offers[at].tab && !offers[at].group.empty() &&
               offers[at].group == offers[at - 1].group;
    };

    Sheet sheet(table.form);
    std::set<std::string> taken;
    for (std::size_t at = 0; at < leaves.size(); ++at) {
        const Offer& item = offers[at];
        const std::string name = item.data_name.empty() ? data_name(leaves[at]) : item.data_name;
        if (name.find_first_of(":/") != name.npos || !taken.insert(name).second) sheet.fail("no data name: " + name);
        if (!std::set{0, 1, 2, 5, 10}.contains(item.price)) sheet.fail("no price: " + std::to_string(item.price));

        Sold_Mark mark{.tab = item.tab || at == 0,
                       .opens = !follows(at) && follows(at + 1),
                       .inside = follows(at),
                       .icon = follows(at) && item.icon,
                       .price = item.price,
                       .data_Name = name};
        sheet.begin(leaves[at].path);
        columns(sheet, mark, table.tabs);
        write(sheet, leaves[at]);
        sheet.end();
    }
}

void write_parts(const Table_Form& form, const std::vector<std::string_view>& paths, const Write_Row& write) {
    Sheet sheet(form);
    for (const std::string_view name : paths) {
        if (name == "number") continue;  // the count at the end of a tree
        sheet.begin(name);
        // The id comes from the sheet's size, so a skipped "number" uses none up.
        write(sheet, Leaf(sheet.size(), name));
        sheet.end();
    }
}
