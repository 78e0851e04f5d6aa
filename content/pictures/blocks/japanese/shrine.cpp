/*
 * Draws what belongs to a shrine: stone lights, fences, boards, bells, name cards, straw ropes and
 * paper streamers. Pieces with one fixed look are rows of marks in a table. Those that join their
 * neighbours or change with their name are recipes, which ask the Reader what they touch and close
 * off only the free ends. Cards and streamers are made with two pixels to the unit, the straw rope
 * with one. japanese_shrine() registers the table and the recipes.
 */
#include "content/pictures/blocks/japanese/japanese.h"

namespace japanese {
namespace {

// clang-format off
constexpr const char* card_frame = R"(
    ....33....33....
    .33300333300333.
    .30111111111123.
    ..317777777723..
    ..315555555523..
    ..315555555523..
    ..315555555523..
    ..315555555523..
    ..315555555523..
    ..315555555523..
    ..315555555523..
    ..315555555523..
    ..315555555523..
    .30111111111123.
    .33322333322333.
    ....33....33....)";

// 13 wide and 15 high, in pixels of the doubled card. card() puts it at (9, 9), inside the plain
// field of the frame, which covers x 8 to 23 and y 8 to 25 once doubled.
constexpr const char* god = R"(
    ..#......#...
    ..#......#...
    ..#......#...
    #####.#######
    ....#.#..#..#
    ...#..#..#..#
    ..##..#######
    .####.#..#..#
    #.#.#.#..#..#
    ..#...#######
    ..#......#...
    ..#......#...
    ..#......#...
    ..#......#...
    ..#......#...)";

constexpr const char* notice = R"(
    ......CCCC......
    ...CCChhhhCCC...
    CCChhhccccccccCC
    ChhcccCCCCcccccC
    CCCCCCWWWWCCCCCC
    .DWWWWwwwwWWWWD.
    .DddddddddddddD.
    .DdCddCddCddCdD.
    .DdCddCdddddCdD.
    .DddddCddCddCdD.
    .DdCdddddCddddD.
    .DdCddCddCddCdD.
    .DdrdddddCddCdD.
    .DwwwwwwwwwwwwD.
    .DDDDDDDDDDDDDD.
    ......DWWD......)";

// Tints A and B: a rope of straw, or of red and white cloth.
constexpr Dye cords[] = {{"_Brown_B", P::_brown.b._0, P::_brown.b._2}, {"_Red", P::white, P::_red._2_5}};

// The cord's twist is the four rows 8018, 8158, 8568, 8608 in turn. The drooping rope holds four
// such turns in its 16 rows, so pieces stacked on each other join without a break. A change to one
// row has to be made in all four turns.
constexpr Drawing pieces[] = {
    {.name = "Tile_Jinja_Stone_Light_Standard", .layers = TWO_LAYERS, .rows = R"(
        ......88......
        .....8018.....
        ....888888....
        8.8800011188.8
        88000111111688
        .888888888888.
        ...81111168...
        ...81999968...
        ...81999968...
        ...81999968...
        ...81999968...
        ..8000111168..
        ...88877888...
        .....8168.....
        ...88016688...
        ..8666667778..)"},
    {.name = "Tile_Jinja_Stone_Light_Fire", .layers = TWO_LAYERS, .lift = 5, .rows = R"(
        .5.. ..5.
        555. .555
        5055 5505
        5005 5005)"},
    {.name = "Tile_Jinja_Hurdle", .layers = TWO_LAYERS, .rows = R"(
        ...88......88...
        ..8018....8018..
        ..8018....8018..
        ..8128....8128..
        8880188888801888
        5580185555801855
        7781287777812877
        ..8018....8018..
        ..8018....8018..
        ..8018....8018..
        5580185555801855
        8881288888812888
        ..8018....8018..
        ..8128....8128..)"},
    {.name = "Tile_Japanese_Frame_Jinja_Board_Board", .rows = notice},
    {.name = "Tile_Japanese_Frame_Jinja_Board_Pole", .rows = R"(
        DwWD
        DwWD
        DdWD
        DdWD
        DwWD
        DwWD
        DwDD
        DwWD
        DwWD
        DdWD
        DdWD
        DdWD
        DwWD
        DWWD
        DwWD
        DwWD)"},
    {.name = "Tile_Jinja_Hemp_Rope_Hemp_Scatter", .rows = R"(
        ...LL...
        ..LaaL..
        ..RrrR..
        ..LaYL..
        .LalaYL.
        .LaYaYL.
        LalYaaYL
        LaYlaYaL
        LaYaLaYL
        .L.L.L.L)"},
    {.name = "Tile_Jinja_Hemp_Rope_Rope_Droop", .dyes = cords, .rows = R"(
        ...8558...
        ...LLLL...
        ..LllyyL..
        .Ll#lyyYL.
        LLLLLLLLLL
        .LyyyyYYL.
        .LyCCCCYL.
        ..LYYYYL..
        ...8158...
        ...8568...
        ...8608...)"},
    {.name = "Tile_Japanese_Frame_Jinja_Rope_Droop", .dyes = cords, .rows = R"(
        8018
        8158
        8568
        8608
        8018
        8158
        8568
        8608
        8018
        8158
        8568
        8608
        8018
        8158
        8568
        8608)"},
    // The end of a bell rope: a wooden grip and a skirt of hemp.
    {.name = "Tile_Japanese_Frame_Jinja_Hemp_Scatter", .rows = R"(
        ....DdwD....
        ...DDDDDD...
        ..DdddwwWD..
        ..DdCdwCWD..
        ..DdCdwCWD..
        ..DdddwwWD..
        ...DDDDDD...
        ...LaaaYL...
        ..LrararRL..
        ..LararaRL..
        .LalaYaaYYL.
        .LalaYlaYaL.
        LalYaYlaYaYL
        LalYaYaaYaYL
        LaYaaYaYaaYL
        .L.LL.L.LL.L)"},
};

// One fold of a paper streamer, which repeats. It has two pixels to the unit.
constexpr const char* fold = R"(
    .....Mxxxxx#M.
    .....M######M.
    ....M######M..
    ...M#######M..
    ...M######M...
    ..M#######M...
    .M#######MMMM.
    .MMMMMmmmmxxM.)";
// clang-format on

// A shrine's name card, with the sign for a god.
Picture card(std::string_view name) {
    Reader words(name, "Tile_Jinja_Card");
    const bool front = words.pick({"_Back", "_Front"});
    // Colours first and doubles afterwards, so that the sign can be drawn with the finer pixels.
    Picture made = doubled(Marks(card_frame).cut(front ? marks::A : marks::B));
    // The back layer is frame alone; with the sign there too, it would be drawn twice.
    if (front) made.draw(drawn(god), 9, 9);
    return words.done(made);
}

// Two thick strands of straw. A free end thins out and is tied off.
Picture hemp_rope(std::string_view name) {
    Reader words(name, "Tile_Jinja_Hemp_Rope_Standard");
    const auto [left, right] = words.row();
    const auto mark_at = [&](int x, int y) {
        // How far x is from the nearest free end. A joined side counts as 16, more than any x can
        // give, so it never looks like an end. The twist runs aslant with a period of 8, which
        // fits twice into the cell and so meets the next piece.
        const int end = std::min(left ? 16 : x, right ? 16 : 15 - x), twist = (x + y) % 8;
        // The knot is three columns, each written from top to bottom. among() gives air below its
        // seventh mark.
        if (end < 3) return among(end == 0 ? "aLaLaLa" : end == 1 ? ".LaYaL." : ".RrrrR.", y);
        // Either 0 or 1: the rope loses a row above and below next to the knot, and a single pixel
        // of its edge where two strands meet. With a free left end, x 3 has rows 1 to 5 and x 5
        // has up to seven.
        const int thin = end < 5 || (y == 0 && twist == 0) || (y == 6 && twist == 0);
        if (y < thin || y > 6 - thin) return '.';
        // The outline, and the dark groove between the strands where the twist is 0.
        if (y == thin || y == 6 - thin || twist == 0) return 'L';
        // Light falls on the upper part of a strand: at (6, 3) the twist is 1 and gives 'l', at
        // (8, 3) it is 3 and gives 'a'.
        return twist == 7 || y == 5 ? 'Y' : twist < 3 && y < 4 ? 'l' : 'a';
    };
    return words.done(pattern(mark_at).cut());
}

// Hangs one or two strips of folds into a canvas of 32 by 32. The start `from` is in units of two
// pixels. With `ends` the paper stops at y 29, else it runs out of the canvas.
Picture streamers(bool both, int from, bool ends) {
    const Marks folds(fold);
    // A last row of 32 is never reached, so a strip that goes on below gets no closing line.
    const int first = 2 * from, last = ends ? 29 : 32;
    Marks made = pattern(32, 32, [&](int x, int y) {
        if (y < first || y > last) return '.';
        // Uses y itself and not the distance from the start, so strips that begin at different
        // heights stay in step. Four folds of 8 rows fill the canvas, and the next piece begins
        // with a new one. For a single strip x - 8 runs from -8 to 23, so this relies on get()
        // giving air outside the fold.
        const char mark = folds.get(x - (both ? 1 : 8), y % folds.height);
        // Draws the cut edges. A start of 0 means that paper hangs above, and then the first row
        // keeps its own marks.
        return mark != '.' && ((from && y == first) || y == last) ? 'M' : mark;
    });
    // The left strip covers x 1 to 14, and its mirror image x 17 to 30, so they don't touch.
    if (both) made.draw(made.mirrored(), 0, 0);
    return made.cut();
}

Picture rope_paper(std::string_view name) {
    Reader words(name, "Tile_Jinja_Hemp_Rope_Paper");
    const bool both = words.pick({"_Single", "_Double"}), joint = words.pick({"_Single", "_Joint"});
    // Starts at y 8, one whole fold down. "_Joint" leaves the lower end open for more paper.
    return words.done(streamers(both, 4, !joint));
}

Picture paper(std::string_view name) {
    Reader words(name, "Tile_Jinja_Paper");
    const bool both = words.pick({"_Single", "_Double"});
    const auto [above, below] = words.column();
    // The topmost piece starts two pixels down and gets an edge there; others start at the very
    // top to meet the paper above.
    return words.done(streamers(both, above ? 0 : 1, !below));
}

}  // namespace
}  // namespace japanese

void japanese_shrine() {
    drawings(japanese::pieces);
    recipe("Tile_Jinja_Card", japanese::card);
    recipe("Tile_Jinja_Hemp_Rope_Standard", japanese::hemp_rope);
    recipe("Tile_Jinja_Hemp_Rope_Paper", japanese::rope_paper);
    recipe("Tile_Jinja_Paper", japanese::paper);
}
