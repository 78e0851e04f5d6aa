/*
 * Paints sweets, cream, cake and candles, some from fixed rows of marks and some by a rule asked
 * for each pixel. The cream and sponge painters read from the tile's name which sides have a
 * neighbour, count such a side as 16 away, further than any pixel in the cell, and choose each
 * mark by the distances to the sides left free. The rules repeat within 16 pixels, so that pieces
 * meet at their borders. candy_land() registers the fixed drawings and ties each painter to its
 * names.
 */
#include "content/pictures/blocks/pattern.h"

// Sweets that one builds with: each fills its cell.
namespace {

using namespace marks;

// clang-format off
constexpr Drawing sweets[] = {
    {.name = "Tile_Ice_Cream", .layers = THREE_LAYERS(B, A, C), .rows = R"(
        .....666666.....
        ...66''''::66...
        ..6'''':::::16..
        .6''':::11::116.
        .6'':::::::1116.
        6:':::::::::1116
        6:::11::::::1116
        6:::::111::11116
        6:::::::::111116
        61:::::::1111116
        .61111::1111116.
        .66''611166'166.
        6''::'666''::116
        6:::::'''::::116
        6111:::::::11116
        .66666666666666.)"},
    {.name = "Tile_Candy_Land_Ice_Cream_Cone", .rows = R"(
        LLLLLLLLLLLLLLLL
        LaaaaaaaaaaaaaYL
        LYYYYYYYYYYYYYYL
        .LLLLLLLLLLLLLL.
        .LaaaLaaaLaaYLL.
        ..LaLaLaLaLYLL..
        ..LLaaaLaaYLYL..
        ...LLaLaLaLYL...
        ...LaLaaaLYYL...
        ....LaLaLYLL....
        ....LaaLaYYL....
        .....LLaLYL.....
        .....LaaYLL.....
        ......LaYL......
        ......LYYL......
        .......LL.......)"},
    {.name = "Tile_Candy_Land_Chocolate", .rows = R"(
        CCCCCCCCCCCCCCCC
        CwwwwwWCCwwwwwWC
        CwWWWWDCCwWWWWDC
        CwWWWWDCCwWWWWDC
        CwWWWWDCCwWWWWDC
        CwWWWWDCCwWWWWDC
        CWDDDDDCCWDDDDDC
        CCCCCCCCCCCCCCCC
        CDDDDDDDDDDDDDDC
        CwwwwwWCCwwwwwWC
        CwWWWWDCCwWWWWDC
        CwWWWWDCCwWWWWDC
        CwWWWWDCCwWWWWDC
        CwWWWWDCCwWWWWDC
        CWDDDDDCCWDDDDDC
        CCCCCCCCCCCCCCCC)"},
};

// 3 is the outline and 0 to 2 fill the body, just as in the rule in cream(), so a lone dollop
// matches a larger spread.
constexpr const char* dollop = R"(
    .........333....
    .......33003....
    ......30023.....
    .....3002013....
    ...33002002133..
    ..300020002013..
    .30002000200213.
    .30020002000213.
    3002000020002013
    3020000200020013
    3200002000020123
    3000020000201123
    3000200002011213
    3112111121112223
    3223222232223223
    .33.3333.333.33.)";
// clang-format on

// Alone it is a dollop. More of it lies in folds, and hangs in scallops where it ends below.
Picture cream(std::string_view name) {
    if (Name_Words{name}.has("_Single")) return Marks(dollop).cut();
    const Neighbours to = ninebox(name);
    const bool seated = Name_Words{name}.has("_Bread");
    const Marks made = pattern([&](int x, int y) {
        const int side = std::min(to.left ? 16 : x, to.right ? 16 : 15 - x);
        // Each scallop is 8 wide, two to a cell. At x = 0 the wave is 3, so a free foot has its
        // outline at y = 12; at x = 2 it is 0 and the outline lies at y = 15.
        const int wave = "31000013"[x % 8] - '0';
        // Near a free side the top sinks to round the corner: its outline is at y = 3 for x = 0, y
        // = 2 for x = 1 and y = 1 for x = 2.
        const int top = to.top ? 16 : y - std::max(wave - 1, side < 3 ? 3 - side : 0);
        // Cream on bread ends in a straight line, so that no gaps open between the scallops and
        // the sponge.
        const int bottom = to.bottom ? 16 : 15 - y - (seated ? 0 : wave);
        if (top < 0 || bottom < 0) return '.';
        if (top == 0 || side == 0 || bottom == 0) return '3';
        if (!to.bottom && y + wave >= 14) return '2';
        const int fold = (y + wave) % 8;
        return fold == 7 ? '2' : fold == 6 ? '1' : '0';
    });
    return made.cut();
}

// Sponge with its pores and crust.
Picture sponge(std::string_view name) {
    const Neighbours to = ninebox(name);
    const bool covered = Name_Words{name}.has("_Cream");
    const Marks made = pattern([&](int x, int y) {
        const int left = to.left ? 16 : x, right = to.right ? 16 : 15 - x;
        const int top = to.top ? 16 : y, bottom = to.bottom ? 16 : 15 - y, side = std::min(left, right);
        // A bare upper corner loses (0, 0), (1, 0) and (0, 1), and the outline then steps through
        // (2, 0), (1, 1) and (0, 2). Under cream the corner stays square.
        if (!covered && side + top < 2) return '.';
        if (!side || !top || !bottom || (!covered && side + top == 2)) return '3';
        // With neighbours on both sides but none across the corner, one pixel of outline closes
        // the inner corner. A free side has already returned above.
        const bool notch = y == 0 ? (x == 0 && !to.top_left) || (x == 15 && !to.top_right)
                                  : y == 15 && ((x == 0 && !to.bottom_left) || (x == 15 && !to.bottom_right));
        if (notch) return '3';
        // As 5 and 8 share no factor, each row has a pore every 8 pixels, and the terms in y shift
        // it: x = 1 and 9 at y = 0, but 5 and 13 at y = 1.
        if (bottom == 1 || right == 1 || (x * 5 + y * y * 3 + y) % 8 == 5) return '2';
        return top < 3 ? '2' : '1';
    });
    return made.cut();
}

// Two layers of filling run through each row of a cake.
Picture filling(std::string_view name) {
    const Sides free = horizontal(name);
    const Marks made = pattern([&](int x, int y) {
        if ((free.left && x == 0) || (free.right && x == 15)) return '.';
        // Columns take turns in pairs, one pixel deeper or not, and the lower layer is shifted by
        // two so that its drips fall between those above.
        const bool drips = (x + y / 8 * 2) % 4 < 2;
        return (drips ? "....0002..0002.." : "....002...002...")[y];
    });
    return made.cut();
}

// Twisted wax; the highest piece burns.
Picture candle(std::string_view name) {
    const Name_Words words{name};
    const bool large = words.has("_Large"), burns = vertical(name).top;
    const Marks flame(large ? "...o..\n..oo..\n..oyo.\n.oyyo.\noyllyo\noyl#yo\n.oyyo.\n..CC..\n..CC.."
                            : "..o.\n.oy.\noylo\noy#o\n.oo.\n.C..");
    // The wax begins under the last row of the flame's drawing, which holds the wick: row 9 for a
    // large candle, row 6 for a small one.
    const int half = large ? 4 : 2, top = burns ? flame.height : 0;
    Marks made = pattern(16, large ? 32 : 16, [&](int x, int y) {
        if (y < top || x < 8 - half || x >= 8 + half) return '.';
        // Stripes are diagonal and as wide as half the candle. Two of them span 8 or 4 pixels,
        // which divides the height of a piece, so they run on into the next.
        const bool edge = x == 7 + half || (large && x == 8 - half), stripe = (x + y) / half % 2;
        if (burns && y == top) return edge ? '2' : '0';
        return stripe ? (edge ? '8' : '6') : edge ? '2' : '0';
    });
    if (burns) made.draw(flame, 8 - flame.width / 2, 0);
    return made.cut(words.has("_Graphic") ? fixed : back_or_front(name));
}

}  // namespace

void candy_land() {
    drawings(sweets);
    recipe("Tile_Cake_Cream", cream, "Single Middle Space Top Bottom Left Right Bread");
    recipe("Tile_Cake_Bread_Back", sponge, "Single Middle Space Top Bottom Left Right Cream #");
    recipe("Tile_Cake_Bread_Front", filling, "Single Left Middle Right");
    recipe("Tile_Candle_Birthday", candle, "Small Large Back Front Graphic Single Top Middle Bottom");
}
