/*
 * Draws roofs of bamboo and tile, castle gables and a golden carp. Apart from the carp, which is
 * fixed rows, the shapes rest on a depth measured from the roof's upper edge: below zero is air,
 * the first few steps are the edge pole or ridge, and what lies deeper is poles, tiles or wall.
 * Whether a piece goes on above or below decides if it gets a ridge or eaves. japanese_roof()
 * registers it all.
 */
#include "content/pictures/blocks/japanese/japanese.h"

namespace japanese {
namespace {

// pick() gives the index of the word, so "_Front" counts as true and takes marks A, while "_Back"
// takes B.
unsigned layer(Reader& words) { return words.pick({"_Back", "_Front"}) ? marks::A : marks::B; }

// Poles side by side, lashed to a ridge pole and cut open at the eaves.
Picture bamboo(std::string_view name) {
    Reader words(name, "Tile_Roof_Bamboo");
    enum { plane, left, right };
    const int form = words.pick({"_Plane", "_Slope_Left", "_Slope_Right"});
    const unsigned cut = layer(words);
    const auto [above, below] = words.column();
    const auto mark_at = [&](int x, int y) {
        // On a slope, depth counts down from the diagonal. For "_Slope_Right" the point (4, 6) has
        // depth 2, and (6, 4) is air.
        const int depth = form == plane ? y : y - (form == left ? 15 - x : x);
        if (depth < 0) return '.';
        // The edge pole is three deep. It is lashed each fifth row, and at the peak in the first
        // two rows as well.
        if (form != plane && depth < 3) return y % 5 == 2 || (!above && y < 2) ? "866"[depth] : "802"[depth];
        if (form == plane && !above && y < 5) return x % 8 == 3 && y ? '7' : "80128"[y];
        if (!below && y > 12) return (y == 13 ? "6006" : y == 14 ? "0992" : ".77.")[x % 4];
        // Nodes lie at y 8 on even poles and y 5 on odd ones, so neighbours don't line up. The
        // period of 16 is the height of the cell, so poles run on unbroken into the next one.
        const int past_node = (y + 8 + x / 4 % 2 * 3) % 16;
        return (past_node == 0 ? "5556" : past_node == 1 ? "0003" : past_node == 15 ? "2235" : "0125")[x % 4];
    };
    return words.done(pattern(mark_at).cut(cut));
}

// Ribs of half pipes that overlap, and end in discs at the eaves. It is its own mirror image.
char tiles(int x, int y, bool eaves) {
    // A course repeats after 4 rows. The five rows of the discs fill y 11 to 15.
    static constexpr const char* course[] = {"0500", "1500", "2511", "5533"};
    static constexpr const char* discs[] = {"2500", "5000", "0503", "3500", "7755"};
    // Folds the 8 pixels of a rib onto 4 marks: x 1 and x 6 both read mark 1.
    const int across = x % 8 < 4 ? x % 8 : 7 - x % 8;
    return (eaves && y > 10 ? discs[y - 11] : course[y % 4])[across];
}

// clang-format off
constexpr const char* eaves_tip = R"(
    66....
    606...
    6006..
    610066
    .61000
    .66112
    ..6666)";
// clang-format on

Picture tiled(std::string_view name) {
    Reader words(name, "Tile_Roof_Tile");
    const bool slope = words.pick({"_Plane", "_Slope_Left"});
    const unsigned cut = layer(words);
    const auto [above, below] = words.column();
    const bool corner = words.take("_Corner_Left");
    const auto mark_at = [&](int x, int y) {
        // The corner carries on the diagonal from the slope above it: 16 rows further down, x + y
        // - 15 becomes x + y + 1. A depth of 16 skips the ridge where more roof lies above.
        const int depth = slope ? x + y - 15 : corner ? x + y + 1 : above ? 16 : y;
        if (depth < 0) return '.';
        if (depth < 6 && (below || y < 15)) return depth == 3 && x % 4 == 0 ? '5' : "600236"[depth];
        return tiles(x, y, !below);
    };
    Marks made = pattern(mark_at);
    // Drawn over the finished slope, since the diagonal edge would end bluntly there. Its seven
    // rows from y 9 reach the bottom row.
    if (slope && !below) made.draw(Marks(eaves_tip), 0, 9);
    return words.done(made.cut(cut));
}

// clang-format off
constexpr const char* finial = R"(
    yL..
    lyL.
    yyYL
    YYL.)";
constexpr const char* pendant = R"(
    yyL...
    lyyL..
    LyYYyL
    yyYLYL
    yYL.L.
    YL....)";
constexpr const char* crest = R"(
    yyL..
    LlyL.
    yLyYL
    yyLYL
    LyYL.
    YYL..)";
// clang-format on

// The gable of a castle: black tiles over a barge board, and a wall of lattice or plaster.
Picture steeple(std::string_view name) {
    Reader words(name, "Tile_Roof_Tile_Steeple_Black");
    // "_White_Golden" is looked for only when "_Black_Golden" is not there. With neither, the
    // gable is bare wood and its ornaments are not gold.
    const bool black = words.take("_Black_Golden"), white = !black && words.take("_White_Golden");
    const bool golden = black || white, slope = words.pick({"_Plane", "_Slope_Right"});
    const bool corner = !slope && words.take("_Corner_Right");
    const auto [above, below] = words.column();
    // A slope is "_Top" at the peak, "_Middle" on a wall, and else the end of the eaves.
    const bool peak = slope && !above, eaves = !below;
    // Six marks across the barge board, for depths 5 to 10.
    const std::string_view board = black ? "Ly55YL" : white ? "x###yL" : "dwwWWD";
    const auto mark_at = [&](int x, int y) {
        // As on the tiled roof, the corner goes on with the slope's diagonal one cell down. A
        // piece that is neither gets 16, which is wall throughout.
        const int depth = slope ? y - x : corner ? y - x + 16 : 16;
        if (depth < 0) return '.';
        if (depth < 5) return depth == 2 && y % 3 == 0 ? '7' : "80128"[depth];
        // Comes after the edge and before the board, so the eaves cover board and wall but leave
        // the sloping ridge whole.
        if (eaves && y > 10) return tiles(x, y, eaves);
        if (depth < 11) return board[depth - 5];
        // Plaster: a shaded line beside the board and under the beam at y 6, and posts two pixels
        // wide, one in 8.
        if (white) return depth < 13 || y == 7 ? 'm' : y == 6 ? '#' : x % 8 == 3 || x % 8 == 4 ? '#' : 'x';
        const bool bar = x % 4 == 0 || x % 4 == 3;
        if (black) return y % 8 == 4 && bar ? 'Y' : bar || y % 8 == 4 ? '5' : '8';
        return bar ? x % 4 ? 'W' : 'D' : y % 8 == 4 ? 'D' : 'C';
    };
    Marks made = pattern(mark_at);
    const auto adorn = [&](const char* rows, int y) {
        Marks ornament(rows);
        // Without gold the shapes stay the same and only the inks change: 'L' to 'X', 'Y' to 'M',
        // the rest to 'm'.
        for (char& mark : ornament.cells)
            if (!golden && mark != '.') mark = mark == 'L' ? 'X' : mark == 'Y' ? 'M' : 'm';
        made.draw(ornament, 0, y);
    };
    if (peak) {
        adorn(finial, 0);
        adorn(pendant, 9);
    }
    if (corner && !above) adorn(crest, 3);
    return words.done(made, lacquer);
}

// clang-format off
constexpr Drawing carp[] = {
    {.name = "Tile_Japanese_Frame_Castle_Golden_Carp_Right", .rows = R"(
        .......L....L...
        ......LlL..LlL..
        ..L...LlyLLlyL.L
        .LlL..LlYyLlYLLL
        .LlyLLLlYylYyylL
        ..LlYyylYyYyYYL.
        ..LLlYylyYyYLL..
        ....LLlyyYLL....
        ..L..LlyYL......
        .LlLLlyyYL......
        .LyLlyYyL.......
        L.LlyyyYL.......
        LLLlYyYdL.......
        LlLlyyydL.......
        LyLyYyYdL...L...
        .LlyyyyddL.LlL..
        LLlYyYyydLLlyL..
        LlLyyyyyddLlYL..
        LyLyYyYyyLlyYL..
        .LLyyyyyLlyYL...
        .LLYyYyLlllLLL..
        LlLyyyLllyyyylL.
        LyLYyYLly##Hyyl.
        .LLyyyLyy#HHyyyL
        ..LYyYLyyyyyyYYL
        ..LYYyyLyyyL#L#.
        ..LYYYYLYyLRRR..
        .LLLYYYYLYYL#L#.
        LlyyLYYYYYYYYYYL
        LLLLLLLLLLLLLLL.)"},
};
// clang-format on

}  // namespace
}  // namespace japanese

void japanese_roof() {
    recipe("Tile_Roof_Bamboo", japanese::bamboo);
    recipe("Tile_Roof_Tile", japanese::tiled);
    recipe("Tile_Roof_Tile_Steeple_Black", japanese::steeple);
    drawings(japanese::carp);
}
