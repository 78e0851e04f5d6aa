#include "content/tables/dressing/kit.h"

#include <algorithm>
#include <cmath>
#include <set>

#include "data/color_cell.h"
#include "engine/text.h"

using namespace std;

namespace {

// The trees of colours spell "green.a" and "green.light" what the others spell "green_A" and "green_Light".
vector<Shade> shades_in(const Steps& path) {
    vector<string> words{"root"};
    for (const string_view step : path) {
        const string& before = words.back();
        const bool bright = before == "green" || before == "blue" || before == "purple";
        if (step == "a") words.back() += "_A";
        else if (step == "b") words.back() += "_B";
        else if (step == "light" && bright) words.back() += "_Light";
        else words.emplace_back(step);
    }
    vector<Shade> shades = shades_of(Steps(words.begin(), words.end()));
    for (Shade& shade : shades)
        if (shade.family == "Black") shade = charcoal;
    return shades;
}

void names(Cells& cells, const Leaf& leaf, int columns) {
    cells.text(leaf.path);
    cells.blank(columns - 1);
}

}  // namespace

Leaf::Leaf(int id, string_view path) : id(id), path(path), steps(::steps(path)), shades(shades_in(steps)) {}

bool Leaf::under(string_view group) const {
    return path.starts_with(group) && (path.size() == group.size() || path[group.size()] == '.');
}
bool Leaf::has(string_view step) const { return ranges::find(steps, step) != steps.end(); }
const Shade& Leaf::shade(size_t at) const { return shades.empty() ? white : shades[min(at, shades.size() - 1)]; }

string data_name(const Leaf& leaf, initializer_list<Renamed> renamed) {
    string name;
    for (const string_view step : leaf.steps) {
        const auto other = ranges::find(renamed, step, &Renamed::first);
        name.append(name.empty() ? "" : "__").append(other == renamed.end() ? step : other->second);
    }
    return name;
}

Shade darker(const Shade& shade, float levels) {
    if (shade.family == "White" || shade.family == "Black" || shade.family == "Grey") {
        const int from = shade.family == "White" ? 0 : shade.family == "Black" ? 100 : stoi(shade.level);
        const int to = min(from + 5 * static_cast<int>(lround(levels * 3)), 95);
        return to <= 0 ? white : Shade{"Grey", to_string(to)};
    }
    string level = shade.level == "_" ? "3" : shade.level;
    ranges::replace(level, '_', '.');
    float from = 0;
    parse(level, from);
    level = number(clamp(round((from + levels) * 4) / 4, shade.family == "Skin" ? 1.f : 0.f, 6.f));
    ranges::replace(level, '.', '_');
    return {shade.family, level};
}

void Cells::blank(int count) {
    for (int i = 0; i < count; ++i) cell("_");
}
void Cells::number(float value) { cell(::number(value)); }
void Cells::vector(float x, float y) {
    number(x);
    number(y);
}

void Cells::colour(const Shade& shade) {
    if (shade.family.empty()) return blank(2);
    Color read{0, 0, 0, 0};
    if (!Init__Database__Color::_Set(read, shade.family, shade.level) || read.a == 0)
        fail("no colour " + shade.family + " " + shade.level);
    text(shade.family);
    text(shade.level);
}

void Cells::keyword(string_view word, span<const string_view> known) {
    if (ranges::find(known, word) == known.end()) fail("no keyword " + string(word));
    cell(word);
}

void sold_table(const Sold_Sheet& form, Paths paths, const function<Offer(const Leaf&)>& offer,
                const Write_Row& write) {
    vector<Leaf> leaves;
    vector<Offer> offers;
    for (const char* path : paths) offers.push_back(offer(leaves.emplace_back(static_cast<int>(leaves.size()), path)));
    const auto follows = [&](size_t at) {
        return at > 0 && at < offers.size() && !offers[at].tab && !offers[at].group.empty() &&
               offers[at].group == offers[at - 1].group;
    };

    Cells cells(form.path, form.headers, form.columns);
    set<string> taken;
    for (size_t at = 0; at < leaves.size(); ++at) {
        const Offer& item = offers[at];
        const string name = item.data_name.empty() ? data_name(leaves[at]) : item.data_name;
        if (name.find_first_of(":/") != name.npos || !taken.insert(name).second) cells.fail("no data name: " + name);
        if (!set{0, 1, 2, 5, 10}.contains(item.price)) cells.fail("no price: " + to_string(item.price));

        names(cells, leaves[at], form.names);
        if (form.tabs) cells.flag(item.tab || at == 0);
        cells.flag(!follows(at) && follows(at + 1));
        cells.flag(follows(at));
        cells.flag(follows(at) && item.icon);
        cells.text(item.price ? to_string(item.price) : "");
        cells.text(name);
        write(cells, leaves[at]);
        cells.end();
    }
}

void part_table(const string& path, int headers, int columns, int name_columns, Paths paths, const Write_Row& write) {
    Cells cells(path, headers, columns);
    for (const char* name : paths) {
        if (string_view(name) == "number") continue;  // the count at the end of a tree
        const Leaf leaf(cells.size(), name);
        names(cells, leaf, name_columns);
        write(cells, leaf);
        cells.end();
    }
}
