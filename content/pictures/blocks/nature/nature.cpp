#include "content/pictures/blocks/nature/nature.h"

#include <algorithm>
#include <array>
#include <vector>

bool Name_Words::has(std::string_view words) const {
    for (auto at = name.find(words); at != name.npos; at = name.find(words, at + 1))
        if (at + words.size() == name.size() || name[at + words.size()] == '_') return true;
    return false;
}

int Name_Words::step() const {
    int step = 0, unit = 1;
    for (auto at = name.size(); at > 0 && name[at - 1] >= '0' && name[at - 1] <= '9'; --at, unit *= 10)
        step += (name[at - 1] - '0') * unit;
    return step;
}

static std::string_view word_before_step(std::string_view name) {
    while (!name.empty() && name.back() >= '0' && name.back() <= '9') name.remove_suffix(1);
    if (name.ends_with('_')) name.remove_suffix(1);
    return name;
}

// A name that says nothing of its ends is that of an icon: a piece alone.
Ends vertical(std::string_view name) {
    name = word_before_step(name);
    const bool top = name.ends_with("_Top"), bottom = name.ends_with("_Bottom"), middle = name.ends_with("_Middle");
    return {!bottom && !middle, !top && !middle};
}

Sides horizontal(std::string_view name) {
    name = word_before_step(name);
    const bool left = name.ends_with("_Left"), right = name.ends_with("_Right"), middle = name.ends_with("_Middle");
    return {!right && !middle, !left && !middle};
}

Neighbours ninebox(std::string_view name) {
    const Name_Words words{name};
    if (!words.has("_Space") && !words.has("_Middle")) return {};
    const bool space = words.has("_Space");
    const auto free = [&](std::string_view word) { return space && words.has(word); };
    Neighbours made{!free("_Top"), !free("_Bottom"), !free("_Left"), !free("_Right"), true, true, true, true};

    // The number counts the sets of missing corners: none, then one corner, two, three, all; only corners between two
    // sides take part.
    std::array<bool*, 4> corners{};
    int count = 0;
    if (made.top && made.left) corners[count++] = &made.top_left;
    if (made.top && made.right) corners[count++] = &made.top_right;
    if (made.bottom && made.left) corners[count++] = &made.bottom_left;
    if (made.bottom && made.right) corners[count++] = &made.bottom_right;
    int left = words.step() - 1;
    for (int missing = 0; missing <= count && left >= 0; ++missing) {
        std::array<int, 4> picked{};  // places of the missing corners, in reading order
        for (int i = 0; i < missing; ++i) picked[i] = i;
        for (bool more = true; more;) {
            if (left-- == 0) {
                for (int i = 0; i < missing; ++i) *corners[picked[i]] = false;
                return made;
            }
            int i = missing - 1;
            while (i >= 0 && picked[i] == count - missing + i) --i;
            if ((more = i >= 0)) {
                ++picked[i];
                for (int j = i + 1; j < missing; ++j) picked[j] = picked[j - 1] + 1;
            }
        }
    }
    return made;
}

Tones tones(std::string_view name) {
    using P = struct _Palette;
    static constexpr struct {
        const char* word;
        Color light, color, shade, edge;
    } all[] = {
        {"_Red", P::_red._1, P::_red._2_25, P::_red._3_25, P::_red._4_25},
        {"_Orange_A", P::_orange.a._0_75, P::_orange.a._2, P::_orange.a._3, P::_orange.a._4},
        {"_Orange_B", P::_orange.b._0_75, P::_orange.b._2, P::_orange.b._3, P::_orange.b._4},
        {"_Orange", P::_orange.b._0_75, P::_orange.a._2, P::_orange.a._3, P::_orange.a._4},
        {"_Yellow", P::_yellow._0_25, P::_yellow._2, P::_orange.b._2, P::_orange.b._3_25},
        {"_Greenblue", P::_greenblue._0_75, P::_greenblue._1_75, P::_greenblue._3, P::_greenblue._4},
        {"_Green_A", P::_green.a._0_75, P::_green.a._2_25, P::_green.a._3_25, P::_green.a._4_25},
        {"_Green_B", P::_green.b._0_75, P::_green.b._2_25, P::_green.b._3_25, P::_green.b._4_25},
        {"_Green", P::_green._light._0, P::_green._light._1_5, P::_green.b._2_5, P::_green.b._3_5},
        {"_Blue_A", P::_blue.a._0_5, P::_blue.a._1_75, P::_blue.a._3, P::_blue.a._4},
        {"_Blue_B", P::_blue.b._0_5, P::_blue.b._1_75, P::_blue.b._2_75, P::_blue.b._4},
        {"_Blue", P::_blue._light._0_25, P::_blue._light._1_25, P::_blue.a._1_75, P::_blue.a._3_25},
        {"_Purple", P::_purple.b._0_25, P::_purple.b._1_5, P::_purple.b._2_25, P::_purple.b._3_25},
        {"_Pink", P::_pink.a._0_25, P::_pink.a._1_25, P::_pink.a._2, P::_pink.a._3},
        {"_Brown_A", P::_brown.a._0_75, P::_brown.a._1_75, P::_brown.a._3, P::_brown.a._4},
        {"_Brown_B", P::_brown.b._0_5, P::_brown.b._1_75, P::_brown.b._3, P::_brown.b._4_25},
        {"_White", P::white, P::_grey._5, P::_grey._25, P::_grey._50},
        {"_Black", P::_grey._55, P::_grey._75, P::_grey._85, P::_grey._90},
    };
    const Name_Words words{name};
    for (const auto& one : all)
        if (words.has(one.word)) return {ink(one.light), ink(one.color), ink(one.shade), ink(one.edge)};
    return {grey(255), grey(225), grey(195), grey(165)};
}

Picture standing(std::string_view rows, const Tones& tones, int x, int lift, int width, int height) {
    Picture made(width, height);
    std::vector<std::string_view> lines;
    while (!rows.empty()) {
        const auto end = std::min(rows.find('\n'), rows.size());
        const auto line = rows.substr(0, end);
        if (const auto first = line.find_first_not_of(' '); first != line.npos) lines.push_back(line.substr(first));
        rows.remove_prefix(std::min(end + 1, rows.size()));
    }
    const int top = height - lift - static_cast<int>(lines.size());
    for (std::size_t j = 0; j < lines.size(); ++j)
        for (std::size_t i = 0; i < lines[j].size(); ++i)
            if (const char mark = lines[j][i]; mark != '.')
                made.set(x + static_cast<int>(i), top + static_cast<int>(j),
                         mark >= '1' && mark <= '4' ? tones[mark - '0'] : grid_letters[mark & 127]);
    return made;
}

// Icons and tiles without a painter are named by the whole path of their id, "Tile_Nature_Object_Rose_Red".
static Picture by_path(std::string_view whole) {
    const auto rest = whole.substr(std::string_view("Tile_Nature_").size());
    return picture(picture_id("Tile" + std::string(rest.substr(rest.find('_')))));
}

void nature_land();
void nature_trees();
void nature_flowers();
void nature_seaside();
void nature_water();
void nature_light();
void nature_backdrop();
void nature_weather();
void nature_scenery();
void nature_scenery_city();

void nature() {
    recipe("Tile_Nature_Element_", by_path);
    recipe("Tile_Nature_Object_", by_path);
    nature_land();
    nature_trees();
    nature_flowers();
    nature_seaside();
    nature_water();
    nature_light();
    nature_backdrop();
    nature_weather();
    nature_scenery();
    nature_scenery_city();
}
