/*
 * Draws the parts of a bridge from formulas that give the mark at each x and y. Every recipe reads
 * its name through a Reader, picking words in the order in which they stand there, then builds its
 * marks and finishes them with the chosen dye. The small functions for rails, deck, girder and
 * pier are shared, so that pieces made by different recipes meet at their edges. They rely on
 * among() giving '.' outside its string.
 */
#include "content/pictures/blocks/japanese/japanese.h"

namespace japanese {
namespace {

constexpr Dye timbers[] = {vermilion, stone, timber};
constexpr Dye decks[] = {{"_Skin", P::_skin._2_5, P::_skin._4_5}, {"_Grey", P::_grey._15, P::_grey._35}, lacquer};
constexpr Dye caps[] = {vermilion,
                        stone,
                        timber,
                        lacquer,
                        {"_Yellow", P::_yellow._1, P::_orange.b._2},
                        {"_Greenblue", P::_greenblue._1, P::_greenblue._2_5},
                        {"_White", P::white, P::_grey._15}};

// Indexed by row: the rails lie in rows 6 to 8, 11 to 12 and 14 to 15, and a change here moves
// them in posts and middles alike.
char rails(int y) { return among("......807..17.17", y); }

// clang-format off
constexpr const char* knob = R"(
    ..88..
    .8018.
    801168
    811678
    .8778.
    801168)";
// clang-format on

Picture railing_column(std::string_view name) {
    Reader words(name, "Tile_Japanese_Bridge_Railing_Column");
    const bool cap = words.pick({"_Back", "_Front"});
    // The dye list depends on the word before it, as caps come in more colours than posts.
    const Dye& dye = cap ? words.dye(caps) : words.dye(timbers);
    const auto [left, right] = words.row();
    const auto post = [&](int x, int y) {
        if (x >= 5 && x < 11) return y < 6 ? '.' : (y == 6 || y == 15 ? "877778" : "815678")[x - 5];
        return (x < 5 ? left : right) ? rails(y) : '.';
    };
    Marks made = cap ? Marks() : pattern(post);
    // The knob is 6 by 6 and fills just the columns and rows that the post leaves empty above row
    // 6.
    if (cap) made.draw(Marks(knob), 5, 0);
    return words.done(made, dye);
}

// The last rail before an end has a brass sleeve.
Picture railing_middle(std::string_view name) {
    Reader words(name, "Tile_Japanese_Bridge_Railing_Middle");
    const Dye& dye = words.dye(timbers);
    const int end = words.pick({"_Middle", "_Left", "_Right"});
    const auto mark_at = [&](int x, int y) {
        // Counts from the end that has the sleeve, so one test serves both: for _Right, column 14
        // gives 1 and lies within the sleeve.
        const int along = end == 2 ? 15 - x : x;
        if (end && along < 3 && y >= 6 && y < 9) return "LyY"[y - 6];
        if (x == 7 || x == 8) return y == 11 ? 'Y' : y > 8 && y < 14 ? "68"[x - 7] : rails(y);
        return rails(y);
    };
    return words.done(pattern(mark_at), dye);
}

// By the depth below where one walks.
char deck(int x, int depth) { return among(x % 4 == 3 ? "678" : "018", depth); }
// Leaves depths 0 to 2 empty because the deck fills exactly those; the girder itself takes 3 to 7.
char girder(int x, int depth) { return depth == 5 && (x == 3 || x == 12) ? 'y' : among("...71678", depth); }
char pier(int x) { return among("815678", x - 5); }

Picture road(std::string_view name) {
    Reader words(name, "Tile_Japanese_Bridge_Road_Plane");
    if (words.pick({"_Back", "_Front"})) {
        const Dye& dye = words.dye(decks);
        return words.done(pattern(deck), dye);
    }
    const bool column = words.pick({"_Standard", "_Column"});
    const Dye& dye = words.dye(timbers);
    const auto [left, right] = words.row();
    const auto mark_at = [&](int x, int y) {
        const int side = std::min(x, 15 - x);
        // An end with no neighbour gets a sleeve two columns wide over the girder's five rows.
        if (y >= 3 && y < 8 && side < 2 && !(x < 8 ? left : right)) return side || y == 7 ? 'Y' : 'L';
        if (y < 8 || !column) return girder(x, y);
        // The bracket narrows in steps of two rows: rows 8 and 9 give 1, so columns 1 to 14, and
        // rows 10 and 11 give 3, so columns 3 to 12.
        const int bracket = 1 + (y - 8) / 2 * 2;
        if (y < 12 && side >= bracket) return side == bracket || y % 2 ? '8' : '5';
        return pier(x);
    };
    return words.done(pattern(mark_at), dye);
}

// Its cell is the middle of a canvas twice as high.
Picture ramp(std::string_view name) {
    Reader words(name, "Tile_Japanese_Bridge_Road_Slope_Right");
    const bool front = words.pick({"_Back", "_Front"});
    const Dye& dye = front ? words.dye(decks) : words.dye(timbers);
    const bool joint = words.pick({"_Single", "_Joint"});
    const auto mark_at = [&](int x, int y) {
        // The walking line falls from row 8 at column 0 to row 23 at column 15, so the timber
        // beneath it hangs out of the cell. A single ramp is cut off at the cell's lower edge, a
        // joint keeps the overhang.
        if (!joint && y >= 24) return '.';
        return front ? deck(x, y - 8 - x) : girder(x, y - 8 - x);
    };
    return words.done(pattern(16, 32, mark_at), dye);
}

Picture column(std::string_view name) {
    Reader words(name, "Tile_Japanese_Bridge_Column");
    enum { top, shaft, footing };
    const int part = words.pick({"_Top", "_Bottom_Back", "_Bottom_Front"});
    const Dye& dye = words.dye(timbers);
    const auto mark_at = [&](int x, int y) {
        // The footing is 12 wide from column 2, and its upper ten rows stay empty.
        if (part == footing)
            return y < 10 ? '.'
                          : among(y == 10   ? "..88888888.."
                                  : y == 11 ? ".8000001168."
                                  : y == 15 ? "888888888888"
                                            : "801111166678",
                                  x - 2);
        // A tie beam runs through the upper piece, and is wedged.
        if (part == top && pier(x) == '.') return y == 4 && (x == 4 || x == 11) ? '8' : among("8167", y - 5);
        return pier(x);
    };
    return words.done(pattern(mark_at), dye);
}

}  // namespace
}  // namespace japanese

void japanese_bridge() {
    recipe("Tile_Japanese_Bridge_Railing_Column", japanese::railing_column);
    recipe("Tile_Japanese_Bridge_Railing_Middle", japanese::railing_middle);
    recipe("Tile_Japanese_Bridge_Road_Plane", japanese::road);
    recipe("Tile_Japanese_Bridge_Road_Slope_Right", japanese::ramp);
    recipe("Tile_Japanese_Bridge_Column", japanese::column);
}
