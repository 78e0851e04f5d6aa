/*
 * Turns a tile's name into a treasure box, a pole or a hanging banner. The box takes its frame by
 * the step and gives either the fittings or the coloured body, to be laid over each other. A
 * banner is worked out pixel by pixel from its margin, upper edge and hem; pieces from the middle
 * of a longer one use the same formulas, with the missing edges moved out of the cell.
 */
#include "content/pictures/blocks/pattern.h"

// Treasure boxes, and banners on their poles.
namespace {

using namespace marks;

// The left half, shut and open. Its fittings are drawn in silver.
// clang-format off
constexpr const char* chest = R"(
    ...XXXXX .XXXXXXX
    .XXx0000 .Xxxxxxx
    .X0m1111 .Xm99999
    X01x1111 .Xm98888
    X66m6666 .Xm988#8
    X11m1111 .Xm98Lly
    X66M66XX .XmLLyly
    XxxxxxXx XLylyYyl
    XXXXXXXx XxxxxxxX
    X66M66Xm XXXXXXXx
    X11m11XH X11m11XH
    X11m111X X11m111X
    X66m6666 X66m6666
    X11m1111 X11m1111
    XmmxmMMM XmmxmMMM
    XXXXXXXX XXXXXXXX)";
// clang-format on

Picture treasure_box(std::string_view name) {
    const Name_Words words{name};
    const Marks half(chest, words.step() - 1);
    // A step without a frame in the rows gives marks of no width, and then an empty picture is the
    // answer.
    if (!half.width) return {};
    Marks made;
    made.draw(half.completed(), 0, 0);
    // Gilding swaps the four silver marks for golden ones. None of the new marks is itself swapped
    // later, so the order of the pairs does not matter.
    if (words.has("_Golden"))
        for (const std::string_view gilt : {"xy", "mY", "ML", "XW"}) std::ranges::replace(made.cells, gilt[0], gilt[1]);
    if (words.has("_Golden") || words.has("_Silver")) return made.cut(fixed);
    if (words.has("_Red")) return made.cut(A, _Palette::_red._1_75);
    return words.has("_Orange_B") ? made.cut(A, _Palette::_orange.b._1_75) : made.cut(back_or_front(name));
}

Picture pole(std::string_view name, int size) {
    const Sides free = size == 1 ? Sides{true, true} : horizontal(name);
    const int width = 16 * size;
    const Marks knob(size == 1 ? "00\n12\n33" : ".3.\n303\n313\n.3.");
    Marks made(width, width);
    made.box(0, size - 1, width, 1, '0');
    made.box(0, size, width, 1, '3');
    if (free.left) made.draw(knob, 0, 0);
    if (free.right) made.draw(knob, width - knob.width, 0);
    return made.cut();
}

// The cloth hangs in loops. Its first ending is plain; the second is cut deeper and has a fringe.
Picture banner(std::string_view name) {
    const Name_Words words{name};
    const int size = words.has("_Standard_2") ? 2 : 1, width = 16 * size, edge = 2 * size;
    if (words.has("_Pole")) return pole(name, size);
    const Ends free = vertical(name);
    const bool fringed = words.has("_Shield_2") || words.has("_Concave_2") || words.has("_Convex_2");
    // Without a free top the cloth begins far above the cell, so no loops, outline or highlight
    // appear at the upper edge. The hem does the same below, at twice the width.
    const int fringe = fringed ? 2 * size : 0, top = free.top ? size + 1 : -width;
    const auto hem = [&](int x) {
        if (!free.bottom) return 2 * width;
        // Runs from 0 in the middle to 1 at the cloth's side. For a small _Arrow_Convex without
        // fringe, column 2 has 5.5 / 6 = 0.92, cut to 3 rows, so its hem is at 13; column 7 keeps
        // all 16.
        const float out = std::abs(x + 0.5f - 8 * size) / (6 * size);
        const float cut = words.has("_Shield")         ? 1.3f * (1 - std::sqrt(std::max(1 - out * out, 0.f)))
                          : words.has("_Arrow_Convex") ? out
                                                       : 1 - out;
        return width - fringe - static_cast<int>(cut * 4 * size);
    };
    const auto cloth = [&](int x, int y) { return x >= edge && x < width - edge && y >= top && y < hem(x); };
    const auto within = [&](int x, int y, int by) {
        return cloth(x - by, y) && cloth(x + by, y) && cloth(x, y - by) && cloth(x - 1, y + by - 1) &&
               cloth(x + 1, y + by - 1) && cloth(x, y + by);
    };
    const Marks made = pattern(width, width, [&](int x, int y) {
        const int in = std::min(x, width - 1 - x) - edge;
        if (in < 0) return '.';
        // Counted from both sides, units 0, 1 and 5 carry a loop; the two fives meet, which makes
        // three loops, each two units wide.
        if (y < top) return in / size % 4 == 1 || in / size == 0 ? '6' : '.';
        if (!cloth(x, y)) return y < hem(x) + fringe && in % 2 == size % 2 ? '6' : '.';
        if (!within(x, y, 1)) return size == 1 ? '6' : '7';
        if (size == 2 && !within(x, y, 3)) return '5';
        if (y == top + 2 * size - 1 || x == width - edge - 2 * size) return '2';
        return x / size == 4 || x / size == 5 ? '0' : '1';
    });
    // Border and cloth come from one pattern, so the two pictures fit when laid together.
    return made.cut(words.has("_Border") ? B : A);
}

}  // namespace

void fantasy_castle() {
    recipe("Tile_Treasure_Box", treasure_box, "Silver Golden Back Front Red Orange B #");
    recipe("Tile_Flag_Castle_Standard", banner,
           "# Pole Shield Arrow Concave Convex Flag Border Main Single Top Middle Bottom Left Right");
}
