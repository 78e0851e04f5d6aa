/*
 * Builds gates out of cells, in a plain wooden style and a great vermilion one. Short texts give
 * the marks across a beam, a post or a roof, and among() turns whatever lies beyond them into air,
 * so a shape's size follows from its text and offset. Columns ask joined() which sides a beam
 * comes from and paint its stub with the function that the beam itself uses, so the two meet. Both
 * styles share crown() for the top beam. japanese_torii() registers the four recipes.
 */
#include "content/pictures/blocks/japanese/japanese.h"

namespace japanese {
namespace {

constexpr Dye woods[] = {vermilion,
                         {"_Brown_A_3", P::_brown.a._2_25, P::_brown.a._3_25},
                         {"_Brown_A_2", P::_brown.a._1, P::_brown.a._2},
                         timber};
constexpr Dye roofs[] = {
    lacquer, {"_Brown_A_3", P::_brown.a._2_5, P::_brown.a._3_5}, {"_Brown_B_4", P::_brown.b._3_25, P::_brown.b._4_5}};
constexpr Dye copper{"", P::_greenblue._1_25, P::_greenblue._3};

// With streaks of grain.
char beam(int x, int y) { return among(x > 2 && x < 8 ? "8075678" : x > 9 && x < 14 ? "8015778" : "8055678", y); }
// Ten wide, x 3 to 12, with air on both sides.
char shaft(int x) { return among("8501566778", x - 3); }

// From which sides something runs into a column.
struct Sides {
    // at() takes the half of the canvas that x lies in, so the width passed must be that of the
    // picture.
    bool left = false, right = false;
    bool any() const { return left || right; }
    bool at(int x, int width) const { return x < width / 2 ? left : right; }
};
// Reads a word such as "_Beam" and the sides after it. Without the word nothing joins.
Sides joined(Reader& words, std::string_view what) {
    if (!words.take(what)) return {};
    const bool left = words.take("_Left"), right = words.take("_Right");
    // No side named means both: "_Beam" and "_Beam_Left_Right" give the same, while "_Beam_Left"
    // leaves the right free.
    return {left || !right, right || !left};
}

// The uppermost beam, in the middle of a canvas twice as high as its cell. Its end sweeps up and is cut aslant.
Picture crown(std::string_view layers, bool end, const Dye& wood, const Dye& roof) {
    const Marks all = pattern(16, 32, [&](int x, int y) {
        // At x 15 the end rises by 225 / 48, which is 4 pixels. The cut moves left from depth 5
        // on: at depth 12 the last pixel is x 9. In the middle piece `last` is 16, which x never
        // reaches, so no edge is drawn.
        const int depth = y - 8 + (end ? x * x / 48 : 0), last = end ? 15 - std::max(depth - 3, 0) * 2 / 3 : 16;
        const char mark = among(layers, depth);
        if (x > last || mark == '.') return '.';
        return x < last ? mark : depth < 5 ? '!' : '8';
    });
    Marks cover = all;
    // Picks out the roof and gives it marks that a dye can colour. For other marks find() gives
    // npos, which becomes -1 as an int, and among() makes that air.
    for (char& mark : cover.cells) mark = among("01688", static_cast<int>(std::string_view("':;!|").find(mark)));
    // The wood leaves out the roof's marks, and the roof is then laid over it in its own dye.
    Picture made = all.cut(marks::all & ~marks::C, wood.a, wood.b);
    made.draw(cover.cut(roof), 0, 0);
    return made;
}

// A sleeve of stone or lacquer, which the game tints.
Picture foot(std::string_view name) {
    Reader words(name, "Tile_Torii_Standard_Foot");
    // "_Top" has index 0, hence the negation. The same form is used for the columns below.
    const bool top = !words.pick({"_Top", "_Bottom"});
    const auto mark_at = [&](int x, int y) {
        // The base is 14 wide and sticks out one pixel on both sides of the sleeve, which is 12
        // wide.
        if (y > 12) return among(y == 13 ? ".444444444444." : y == 14 ? "40000111122234" : "44444444444444", x - 1);
        if (top && y < 4) return among(y == 0 || y == 3 ? "444444444444" : "400001112224", x - 2);
        return among("410011122334", x - 2);
    };
    return words.done(pattern(mark_at).cut());
}

Picture standard(std::string_view name) {
    Reader words(name, "Tile_Torii_Standard");
    const Dye& wood = words.dye(woods);
    // Wood comes before this word in the name and the roof after it, so the reads must keep this
    // order.
    if (!words.take("_Column")) {
        const Dye& roof = words.dye(roofs);
        const bool end = words.pick({"_Top_Middle", "_Top_Right"});
        return words.done(crown("!':;!70556785678", end, wood, roof));
    }
    const bool top = !words.pick({"_Top", "_Bottom"});
    const Sides beams = joined(words, "_Beam");
    const bool wedged = words.take("_Wedge");
    const auto mark_at = [&](int x, int y) {
        const int side = std::min(x, 15 - x);
        // The cap shows only on a top piece that no beam runs into; with a beam, the shaft goes up
        // to the edge.
        if (top && !beams.any() && y < 3) return among(y == 1 ? "80011556667778" : ".888888888888.", x - 1);
        if (side >= 3) return shaft(x);
        // A triangle in the three outer columns: it starts at y 12 at the border and at y 14 next
        // to the shaft. It stands in place of a beam there.
        if (wedged) return y >= 12 + side ? y == 12 + side ? 'M' : 'X' : '.';
        return beams.at(x, 16) ? beam(x, y) : '.';
    };
    return words.done(pattern(mark_at), wood);
}

// clang-format off
constexpr const char* tablet = R"(
    ....8568....
    .LLLLLLLLLL.
    LlyyyyyyyyYL
    .LyHHHHHHYL.
    .LyHHHHHHYL.
    .LyHHHHHHYL.
    .LyHHHHHHYL.
    .LyHHHHHHYL.
    .LyHHHHHHYL.
    .LyHHHHHHYL.
    .LyHHHHHHYL.
    .LyHHHHHHYL.
    .LyHHHHHHYL.
    LyYYYYYYYYYL
    .LLLLLLLLLL.
    ....8778....)";
// 9 by 18, in pixels of the doubled tablet. The dark field covers x 10 to 21 and y 6 to 25 there,
// so drawing at (11, 7) leaves a margin.
constexpr const char* great_shrine = R"(
    ....y....
    ....y....
    yyyyyyyyy
    ....y....
    ...y.y...
    ...y.y...
    ..y...y..
    yy.....yy
    .........
    .........
    .y....y..
    yyyy..y..
    ..y...y..
    .yy.yyyyy
    yyyy..y..
    .y....y..
    .y....y..
    .y..yyyyy)";
constexpr const char* blossom = R"(
    ...LLLL...
    .LLlylyLL.
    .LlYyYyYL.
    LlyyLLyYyL
    LyYLlyLyYL
    LlyLyYLYyL
    LyYyLLyyYL
    .LyYyYyYL.
    .LLYyYYLL.
    ...LLLL...)";
// clang-format on

Picture plain(std::string_view name) {
    Reader words(name, "Tile_Japanese_Frame_Torii_Standard");
    const Dye& wood = words.dye(woods);
    if (!words.pick({"_Beam", "_Forehead"})) return words.done(pattern(beam), wood);
    Marks made;
    made.draw(Marks(tablet), 2, 0);
    Picture lettered = doubled(made.cut(wood));
    lettered.draw(drawn(great_shrine), 11, 7);
    return words.done(lettered);
}

char great_beam(int y) { return among("800555666778", y); }
// The beam under the crown. Where nothing lies on it, it has an edge of its own.
char great_lintel(int y, bool edged) { return among(edged ? "8005555556666778" : "8771555556666778", y); }

Picture great_foot(Reader& words) {
    const bool top = !words.pick({"_Top", "_Bottom"});
    const auto mark_at = [&](int x, int y) {
        // Slants the upper corners: row 0 is inset by 3, row 3 by nothing.
        const int side = std::min(x, 31 - x), inset = top ? std::max(3 - y, 0) : 0;
        if (side < inset) return '.';
        // Joints between the stones. Courses are 8 high, and the second is shifted by 5: its
        // upright joints are at x 5, 16 and 27, those of the first at 10 and 21.
        if (side == inset || y % 8 == 7 || (top && y == 0) || (x + y / 8 * 5) % 11 == 10) return '8';
        return y % 8 < 2 ? '0' : x > 23 || y % 8 == 6 ? '6' : '1';
    };
    return words.done(pattern(32, 16, mark_at), stone);
}

Picture great_column(Reader& words) {
    const bool top = !words.pick({"_Top", "_Bottom"});
    // Beams are read before lintels, as in the name.
    const Sides beams = joined(words, "_Beam"), lintels = joined(words, "_Lintel");
    const auto mark_at = [&](int x, int y) {
        const int side = std::min(x, 31 - x);
        if (top && !beams.any() && y < 4)
            return side < 2 ? '.' : side == 2 || y == 3 ? 'L' : x % 4 == 1 && y == 1 ? 'L' : "lyY"[y];
        // The shaft fills x 4 to 27, so beams and lintels show only in the four columns at either
        // side.
        if (side >= 4) return among("865500115555566666677778", x - 4);
        if (lintels.at(x, 32)) return great_lintel(y, !top);  // the crown lies on the uppermost piece
        return beams.at(x, 32) ? great_beam(y) : '.';
    };
    return words.done(pattern(32, 16, mark_at), vermilion);
}

Marks lintel(int width, bool top, bool end) {
    return pattern(width, 16, [&](int x, int y) {
        // A finished end slants from x 13 at the top to x 6 at the bottom, with a gold band three
        // wide. Otherwise `last` is width + 2, and the band lies outside the canvas.
        const int last = end ? 13 - y / 2 : width + 2;
        if (x >= last - 2) return x > last ? '.' : x == last || y == 0 || y == 15 ? 'L' : 'y';
        return great_lintel(y, top);
    });
}

Picture great(std::string_view name) {
    Reader words(name, "Tile_Torii_Heian_Shrine");
    if (words.take("_Foot")) return great_foot(words);
    if (words.take("_Column")) return great_column(words);
    // These read a word at the moment they are called, so they must be called in the order of the
    // name.
    const auto end = [&] { return words.pick({"_Middle", "_Right"}) == 1; };
    const auto top = [&] { return words.pick({"_Top", "_Bottom"}) == 0; };
    if (words.take("_Top_Top")) return words.done(crown("!'':;!7700555667", end(), vermilion, copper));
    if (words.take("_Beam")) {
        const bool capped = end();
        const auto mark_at = [&](int x, int y) {
            // A gold cap on the last three columns, edged at rows 0 and 11 and at x 15. It is 12
            // high, like the beam.
            return capped && x > 12 && y < 12 ? x == 15 || y % 11 == 0 ? 'L' : 'y' : great_beam(y);
        };
        return words.done(pattern(mark_at), vermilion);
    }
    if (words.take("_Forehead")) {
        const bool carries = words.take("_Carries");
        const auto mark_at = [&](int x, int y) {
            if (y == 7 || y == 8) return among("LlyyyyYYYL", x - 3);
            // The plate under a load is 14 wide, and the post without one starts with a plain
            // edge.
            if (y < 3 && carries) return among(y == 2 ? ".888888888888." : "80015555666778", x - 1);
            return y == 0 ? among("8888888888", x - 3) : shaft(x);
        };
        return words.done(pattern(mark_at), vermilion);
    }
    const int mark = words.pick({"_Top_Bottom_Standard", "_Top_Bottom_Mark_1_1", "_Top_Bottom_Mark_2_1"});
    const bool bare = top();
    // end() is called for the plain piece only, since names with a mark have no such word. The
    // second mark needs a canvas two cells wide.
    Marks made = lintel(mark == 2 ? 32 : 16, bare, !mark && end());
    // The blossom is 10 wide, so it starts at x 3 in one cell and at x 11 in two.
    if (mark) made.draw(Marks(blossom), made.width / 2 - 5, 3);
    return words.done(made, vermilion);
}

}  // namespace
}  // namespace japanese

void japanese_torii() {
    recipe("Tile_Torii_Standard", japanese::standard);
    // The foot needs a recipe of its own, as standard() has no branch for it, though its name
    // begins the same way.
    recipe("Tile_Torii_Standard_Foot", japanese::foot);
    recipe("Tile_Japanese_Frame_Torii_Standard", japanese::plain);
    recipe("Tile_Torii_Heian_Shrine", japanese::great);
}
