/*
 * Paints pictures from rows of marks, finds the tones for a colour word, and registers the recipes
 * for nature. A drawing function usually takes four tones from tones() and hands them with its
 * rows to standing(), which places them on the floor of the cell. nature() registers the two path
 * prefixes and then calls one function for each group of blocks, which adds that group's recipes.
 */
#include "content/pictures/blocks/nature/nature.h"

#include <algorithm>
#include <vector>

Tones tones(std::string_view name) {
    using P = struct _Palette;
    // The first word found wins, so a longer word must stay ahead of the shorter one it begins
    // with: were _Blue ahead of _Blue_A, a name with _Blue_A could get the tones of _Blue.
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
    // Without a colour word the tones are greys in steps of 30, so a caller still gets four usable
    // tones.
    return {grey(255), grey(225), grey(195), grey(165)};
}

Picture standing(std::string_view rows, const Tones& tones, int x, int lift, int width, int height) {
    Picture made(width, height);
    std::vector<std::string_view> lines;
    while (!rows.empty()) {
        // The last line may lack a newline; both minimums keep the cut within the text, since
        // remove_prefix past the end is undefined.
        const auto end = std::min(rows.find('\n'), rows.size());
        const auto line = rows.substr(0, end);
        // Indentation and blank lines are dropped, so air at the left of a row has to be written
        // as dots, and an empty row needs a dot to count.
        if (const auto first = line.find_first_not_of(' '); first != line.npos) lines.push_back(line.substr(first));
        rows.remove_prefix(std::min(end + 1, rows.size()));
    }
    // Seven rows in a height of 16 without lift cover y 9 to 15, so rows of dots at the end of a
    // text raise what is above them.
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
    // The kind is cut off up to its underscore: "Object_Rose_Red" leaves "_Rose_Red", and the
    // picture asked for is "Tile_Rose_Red".
    const auto rest = after(whole, "Tile_Nature_");
    return picture(picture_id("Tile" + std::string(rest.substr(rest.find('_')))));
}

void nature_land();
void nature_plants();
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
    nature_plants();
    nature_flowers();
    nature_seaside();
    nature_water();
    nature_light();
    nature_backdrop();
    nature_weather();
    nature_scenery();
    nature_scenery_city();
}
