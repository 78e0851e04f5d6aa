/*
 * Supplies the beach's chairs and umbrellas, partly drawn by hand and partly computed. Chairs and
 * the pole are rows of characters in a table, while the pole's end and the cover are worked out
 * pixel by pixel as the same kind of marks and then cut into a picture. The cover takes its
 * variant from the words in its name.
 */
#include "content/pictures/blocks/pattern.h"

// Deck chairs, whose cloth sags to 2 units over the sand, and the umbrellas above them.
namespace {

using namespace marks;

// clang-format off
constexpr Drawing things[] = {
    {.name = "Tile_Beach_Chair_Front",
     .layers = {{"_Frame_Back", D}, {"_Frame_Front", C}, {"_Fabric_Stripe_Back", B}, {"_Fabric_Stripe_Front", A}},
     .half = true, .rows = R"(
        ..+++++
        ..+'550
        ..+:661
        ..+:661
        ..+:661
        .+:1661
        .+:1661
        .+:1661
        +':2772
        +:00550
        +:11661
        +:+++++
        +:.....
        ++.....)"},
    {.name = "Tile_Beach_Chair_Front_Fabric_Color", .layers = TWO_LAYERS, .half = true, .rows = R"(
        ....000
        ....111
        ....666
        ....111
        ...6111
        ...6111
        ...6111
        ...6666
        ..00000
        ..61111
        .......
        .......
        .......)"},
    {.name = "Tile_Beach_Chair_Right",
     .layers = {{"_Frame_Back", D}, {"_Frame_Front", C}, {"_Fabric_Back", B}, {"_Fabric_Front", A}}, .rows = R"(
        ++5.............
        +'650...........
        .+:610..........
        .+:611..........
        ..+:610.........
        ..+:6610........
        ..++:611........
        ..+.+:610.....++
        .+..+:66100000'+
        .+...+:661116:+.
        .+....+:6666:+..
        +++++++++::+++..
        +...+::+..++:+..
        ++.+++......+++.)"},
    {.name = "Tile_Beach_Umbrella_Pole", .rows = R"(
        03
        03
        03
        03
        03
        03
        23
        33
        03
        03
        03
        03
        03
        03
        03
        03)"},
};
// clang-format on

// A cover is twice as wide as its cell, which lies in the middle of the picture.
Picture pole_end(std::string_view) {
    // The cell spans 8 to 23 both ways, so this fills its two middle columns in the lower half,
    // with the pole's own marks 0 and 3. It shares rows 16 to 18 with the cover.
    return pattern(32, 32, [](int x, int y) { return y < 16 || y > 23 ? '.'
                                                     : x == 15        ? '0'
                                                     : x == 16        ? '3'
                                                                      : '.'; })
        .cut();
}

// Six panels meet at the tip, and end in scallops.
Picture cover(std::string_view name) {
    // Half the cover's width in each of its eleven rows: the top one is 8 pixels wide, the last
    // 30, from x 1 to 30.
    constexpr int reach[] = {4, 7, 9, 11, 12, 13, 14, 15, 15, 15, 15};
    constexpr const char* motley[] = {"erRE", "aoOA", "lyYL", "ngGN", "zjJZ", "ivVI"};
    const Name_Words words{name};
    const bool plain = words.has("_One_Tone");
    Marks made = pattern(32, 32, [&](int x, int y) {
        const int row = y - 8;
        if (row < 0 || row > 10) return '.';
        const int across = x - 16 + reach[row], width = 2 * reach[row];
        if (across < 0 || across >= width) return '.';
        const int panel = across * 6 / width;
        // Used only in the last two rows, where the width is 30 and a panel has 5 columns. Its two
        // outer columns are dark in row 9 and empty in row 10, which leaves scallops 3 wide.
        const bool seam = across % 5 == 0 || across % 5 == 4;
        if (row == 10 && seam) return '.';
        // Row 0 must be tested first, as `reach[row - 1]` does not exist there. The rim is as wide
        // as the row's growth, so that it has no gaps: row 1 grows from 4 to 7 and gets 3 dark
        // pixels at each end.
        const bool edge = row == 0 || row == 10 || (row == 9 && seam) ||
                          std::min(across, width - 1 - across) < std::max(reach[row] - reach[row - 1], 1);
        const int shade = edge ? 3 : row == 8 ? 2 : row < 3 ? 0 : 1;
        if (words.has("_Color")) return motley[panel][shade];
        // With one tone, the back takes the last column of each panel and all below row 7.
        // Otherwise panels 0, 2 and 4 are the back and the others the front.
        const bool back = plain ? row > 7 || panel != (across + 1) * 6 / width : panel % 2 == 0;
        return (back ? "5678" : "0123")[shade];
    });
    // The tip, 2 by 2, sits right on top of row 0, which is at y 8.
    made.box(15, 6, 2, 2, words.has("_Color") ? 'x' : '7');
    return made.cut(words.has("_Color") ? fixed : back_or_front(name));
}

}  // namespace

void beach_shade() {
    drawings(things);
    recipe("Tile_Beach_Umbrella_Pole_Bottom", pole_end, "");
    // A name with neither One_Tone nor Color gets the panels in turn.
    recipe("Tile_Beach_Umbrella_Cover", cover, "One Two Tone Color Back Front");
}
