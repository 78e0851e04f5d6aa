/*
 * Splits a dotted path into steps and finds the colours it names, as palette families with a
 * level. shades_of walks the path and asks shade_length whether one or two steps make a colour.
 * Both lean on read, which matches a step against a fixed table of words, and on level, which
 * takes a strength from the rest of the same step or from the next one. Steps are views, so the
 * text behind a path must outlive them.
 */
#include "content/tables/tiles/shades.h"

#include <cctype>

Steps steps(std::string_view path) {
    Steps all;
    // A path with n points gives n + 1 steps, empty ones included: "a..b" gives "a", "" and "b",
    // and an empty path gives one empty step.
    for (std::size_t at = 0, end; at <= path.size(); at = end + 1) {
        end = std::min(path.find('.', at), path.size());
        all.push_back(path.substr(at, end - at));
    }
    return all;
}

namespace {

struct Word {
    std::string_view word, family, level;
};
// clang-format off
constexpr Word words[] = {                     // the longer ones first
    {"greenblue", "Greenblue", "3"}, {"green_Light", "Green_Light", "_"}, {"green_A", "Green_A", "3"},
    {"green_B", "Green_B", "3"}, {"green", "Green_B", "3"}, {"gnbu", "Greenblue", "3"}, {"grnA", "Green_A", "3"},
    {"grnB", "Green_B", "3"}, {"grn", "Green_B", "3"}, {"blue_Light", "Blue_Light", "_"},
    {"blue_A", "Blue_A", "2_5"}, {"blue_B", "Blue_B", "2_5"}, {"blue", "Blue_B", "2_5"}, {"bluA", "Blue_A", "2_5"},
    {"bluB", "Blue_B", "2_5"}, {"blu", "Blue_B", "2_5"}, {"orange_A", "Orange_A", "2_5"},
    {"orange_B", "Orange_B", "2_5"}, {"ornage_A", "Orange_A", "2_5"}, {"ornage_B", "Orange_B", "2_5"},
    {"orange", "Orange_A", "2_5"}, {"orgA", "Orange_A", "2_5"}, {"orgB", "Orange_B", "2_5"},
    {"org", "Orange_A", "2_5"}, {"yellow", "Yellow", "3"}, {"yew", "Yellow", "3"}, {"golden", "Orange_B", "2"},
    {"gold", "Orange_B", "2"}, {"red", "Red", "3"}, {"purple_Light", "Purple_Light", "_"},
    {"purple_A", "Purple_A", "2_5"}, {"purple_B", "Purple_B", "2_5"}, {"purple", "Purple_B", "2_5"},
    {"ppl", "Purple_B", "2_5"}, {"pink_A", "Pink_A", "1_75"}, {"pink_B", "Pink_B", "1_75"},
    {"pink", "Pink_A", "1_75"}, {"pnk", "Pink_A", "1_75"}, {"brown_A", "Brown_A", "3"}, {"brown_B", "Brown_B", "3"},
    {"brown", "Brown_B", "3"}, {"brnA", "Brown_A", "3"}, {"brnB", "Brown_B", "3"}, {"brn", "Brown_B", "3"},
    {"white", "White", "_"}, {"wht", "White", "_"}, {"black", "Black", "_"}, {"blk", "Black", "_"},
    {"silver", "Grey", "30"}, {"grey", "Grey", "50"}, {"gry", "Grey", "50"}, {"skin", "Skin", "_"},
};
// clang-format on

bool levelled(const std::string& family) {
    return family != "White" && family != "Black" && family.find("_Light") == family.npos;
}

// "_2", "_50", "Light", "_Dark" after a colour. Greys count in hundredths, the others from 0 to 6.
bool level(std::string_view text, Shade& shade) {
    while (!text.empty() && text[0] == '_') text.remove_prefix(1);
    const bool grey = shade.family == "Grey";
    if (text == "Light" || text == "light") {
        shade.level = grey ? "30" : "2";
        return true;
    }
    if (text == "Middle" || text == "middle") {
        shade.level = grey ? "50" : "3";
        return true;
    }
    if (text == "Dark" || text == "dark") {
        shade.level = grey ? "70" : "4";
        return true;
    }
    // Each refusal from here on comes before shade is written, so the caller keeps the level it
    // had.
    if (text.empty() || text.size() > 2) return false;
    for (const char digit : text)
        if (!std::isdigit(digit)) return false;
    const int value = std::stoi(std::string(text));
    if (!levelled(shade.family)) return false;
    if (grey) {
        // For greys, 2 to 5 pick from this short scale, so 3 gives levels[1], "50". Other values
        // must be multiples of 5 up to 95, and a 5 means "80", not five hundredths.
        if (value >= 2 && value <= 5) {
            constexpr const char* levels[] = {"30", "50", "70", "80"};
            shade.level = levels[value - 2];
            return true;
        }
        if (value % 5 || value < 5 || value > 95) return false;
    } else if (value > 6) return false;
    shade.level = std::to_string(value);
    return true;
}

// The colours of one step: "white", "brown_B_Light", "red__White". Empty if it names something else.
std::vector<Shade> read(std::string_view step) {
    std::vector<Shade> shades;
    while (!step.empty() && step[0] == '_') step.remove_prefix(1);
    while (!step.empty() && step.back() == '_') step.remove_suffix(1);
    for (std::size_t at = 0, end; at < step.size(); at = end + 2) {
        end = std::min(step.find("__", at), step.size());
        std::string part(step.substr(at, end - at));
        part[0] = static_cast<char>(std::tolower(part[0]));
        Shade shade;
        // The first word whose remainder can be read wins. That is why green_Light must stand
        // before green, which would take "_Light" as a level and give Green_B 2.
        for (const Word& word : words) {
            if (part.compare(0, word.word.size(), word.word)) continue;
            const std::string rest = part.substr(word.word.size());
            shade = {std::string(word.family), std::string(word.level)};
            // The rest must be a level behind an underscore: "brown_B_Light" leaves "_Light" and
            // becomes Brown_B 2. "redwood" leaves "wood", which clears the family and lets the
            // search go on.
            if (!rest.empty() && (rest[0] != '_' || !level(rest, shade))) shade.family.clear();
            if (!shade.family.empty()) break;
        }
        // One unknown part rejects the whole step, so "red__wood" doesn't even name red.
        if (shade.family.empty()) return {};
        shades.push_back(shade);
    }
    return shades;
}

}  // namespace

// Needs at to be a step of the path. Gives 0 for no colour, 1 for a colour alone and 2 if it takes
// in the next step.
std::size_t shade_length(const Steps& path, std::size_t at) {
    if (at + 1 < path.size() && path[at] == "light" && !read(path[at + 1]).empty()) return 2;  // light.green
    auto shades = read(path[at]);
    if (shades.empty()) return 0;
    return at + 1 < path.size() && level(path[at + 1], shades.back()) ? 2 : 1;
}

std::vector<Shade> shades_of(const Steps& path) {
    std::vector<Shade> all;
    for (std::size_t i = 1; i < path.size(); ++i) {
        const std::size_t length = shade_length(path, i);
        if (!length) continue;
        if (path[i] == "light") {
            // The length can only be 2 here, as no word of the table matches "light" itself, so
            // the next step exists.
            Shade shade = read(path[i + 1])[0];
            // Green_A and Green_B both have the hue Green and turn into Green_Light, while a
            // Yellow has no light family here and stays Yellow 3.
            const std::string hue = shade.family.substr(0, shade.family.find('_'));
            if (hue == "Green" || hue == "Blue" || hue == "Purple") shade = {hue + "_Light", "_"};
            all.push_back(shade);
        } else {
            auto shades = read(path[i]);
            // The strength goes to the last colour of the step: "red__blue" followed by "4" gives
            // Red 3 and Blue_B 4.
            if (length == 2) level(path[i + 1], shades.back());
            all.insert(all.end(), shades.begin(), shades.end());
        }
        // Passes over the second step of a pair. Otherwise the green of light.green would be added
        // once more as a plain green.
        i += length - 1;
    }
    return all;
}
