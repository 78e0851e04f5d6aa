/*
 * Builds the pictures of gravestones, most of them computed and four cross-shaped ones drawn by
 * hand. For a computed one, stele strips the common prefix from the name, looks the rest up in a
 * table of stones and passes the entry to hewn. That lays down the shaded slab first, then the
 * carving, the standing cross, the plinth and last the moss, each over what came before.
 * Everything is placed on a 16 by 16 grid, measured from the slab's top row.
 */
#include "content/pictures/blocks/drawing.h"
#include "content/pictures/blocks/names.h"

// A tombstone is the left half of its outline, whose last row goes on down to a plinth, and what is carved into it.
// Edges, light and moss follow from that.
namespace {

// clang-format off
constexpr const char *rip = R"(
    MM..M.MM.
    M.M.M.M.M
    MM..M.MM.
    M.M.M.M..)", *cross = R"(
    ..MM..
    ..MM..
    MMMMMM
    ..MM..
    ..MM..
    ..MM..)", *lines = R"(
    MMMMMM
    ......
    .MMMM.)", *dash = "MMMM", *skull = R"(
    .xxxx.
    xXxxXx
    xxxxxx
    .xMMx.)", *crack = R"(
    ....M.
    ...M..
    ...MM.
    ..M..M
    ..M...)";

// Each outline is shared by several stones, so a change to one shows in all of them. Its width
// sets the stone's: 6 columns mirror into 12 pixels, 5 into 10. The space after each line break is
// indentation and no column, as the equal row lengths show without it.
constexpr const char *round_Top = "...ooo\n .ooooo\n .ooooo\n oooooo", *narrow_Round = "..ooo\n .oooo\n ooooo",
    *pointed = ".....o\n ....oo\n ...ooo\n ..oooo\n .ooooo\n oooooo",
    *narrow_Pointed = "....o\n ...oo\n ..ooo\n .oooo\n ooooo",
    *trapezoid = "..oooo\n ..oooo\n ..oooo\n .ooooo\n .ooooo\n .ooooo\n oooooo",
    *notched = "...ooo\n ...ooo\n ...ooo\n oooooo", *narrow_Notched = "..ooo\n ..ooo\n ..ooo\n ooooo";

// One row of the table. Height counts from the slab's top to the bottom of the grid, plinth
// included, and must be no less than the number of rows in the outline. Height and cross together
// may not exceed 16, or the cross would start above the grid: 8 and 8 just fit.
struct Stone {
    std::string_view name;
    const char* top;
    int height;
    // Null leaves the face bare, as on the long cross with the triangular top.
    const char* carved;
    int cross = 0;  // so high is the one that stands on it
    bool border = false;
};
// The names are what is left of a picture's name after the common prefix, and they are matched
// whole, so a misspelt one yields an empty picture.
constexpr Stone stones[] = {
    {"Border_Coffin", "...oooo\n ..ooooo\n ..ooooo\n .oooooo\n ooooooo\n ooooooo\n ooooooo\n .oooooo\n .oooooo\n"
     ".oooooo\n ..ooooo", 16, cross, 0, true},
    {"Border_Irregular", ".....oo\n ...oooo\n ...oooo\n ooooooo\n ooooooo\n .oooooo", 16, skull, 0, true},
    {"Border_Irregular_Cross_Top_Small", "....ooo\n oo.oooo\n ooooooo\n .oooooo", 12, dash, 4, true},
    {"Plane_Round_L", "....ooo\n ..ooooo\n .oooooo\n .oooooo\n ooooooo", 16, rip},
    {"Plane_Round_M", round_Top, 13, cross},
    {"Plane_Round_S", narrow_Round, 10, lines},
    {"Plane_Triangle_L", pointed, 16, cross},
    {"Plane_Triangle_M", narrow_Pointed, 13, lines},
    {"Plane_Trapezoid", "..ooooo\n ..ooooo\n ..ooooo\n .oooooo\n .oooooo\n .oooooo\n ooooooo", 13, lines},
    {"Plane_Corner_Concave_L", "...oooo\n ...oooo\n ...oooo\n ooooooo", 16, rip},
    {"Plane_Corner_Concave_M", notched, 14, skull},
    {"Plane_Corner_Concave_S", narrow_Notched, 11, lines},
    {"Plane_Corner_Concave_Ss", narrow_Notched, 8, dash},
    {"Plane_Irregular_1", ".....o\n ....oo\n o..ooo\n oooooo", 14, crack},
    {"Plane_Irregular_2", "oo...o\n ooo.oo\n oooooo", 13, skull},
    {"Plane_Irregular_3", "....ooo\n ..ooooo\n ooooooo\n ooooooo\n ..ooooo", 15, cross},
    {"Plane_Cross_Top_Small_Round_M", round_Top, 12, lines, 4},
    {"Plane_Cross_Top_Small_Round_S", narrow_Round, 9, dash, 4},
    {"Plane_Cross_Top_Small_Triangle_M", pointed, 12, dash, 4},
    {"Plane_Cross_Top_Small_Triangle_S", narrow_Pointed, 10, dash, 4},
    {"Plane_Cross_Top_Small_Trapezoid", trapezoid, 11, lines, 4},
    {"Plane_Cross_Top_Small_Corner_Concave_S", notched, 11, lines, 4},
    {"Plane_Cross_Top_Small_Corner_Concave_Ss", narrow_Notched, 8, dash, 4},
    {"Plane_Cross_Top_Long_Round", round_Top, 8, dash, 8},
    {"Plane_Cross_Top_Long_Triangle", narrow_Pointed, 8, nullptr, 8},
    {"Plane_Cross_Top_Long_Corner_Concave", narrow_Notched, 8, dash, 8},
};
// Each has one row more than the height given for it in the table, 5 for 4 and 9 for 8, so that
// its foot overlaps the slab's first row and no gap shows.
constexpr const char *small_Cross = R"(
    ..MX..
    MMMMMX
    XXMXXX
    ..MX..
    ..MX..)", *long_Cross = R"(
    ...XXXX...
    ...XxmX...
    XXXXxmXXXX
    XxxxxmmmMX
    XXXXxMXXXX
    ...XxmX...
    ...XxmX...
    ...XxmX...
    ..XXmMXX..)";

constexpr Drawing crosses[] = {
    {.name = "Tile_Halloween_Tombstone_Cross_Standard", .rows = R"(
        ....XXXX....
        ....XxmX....
        ....XxmX....
        XXXXXxmXXXXX
        XxxxxxmxxxmX
        XmmmmmmmmmMX
        XXXXXxMXXXXX
        ....XxmX....
        ....XxmX....
        ....XMmX....
        ....XxMX....
        ....XxmX....
        ..XXXgmXXX..
        ..XggGxxmX..
        .XgGmmmmMMX.
        .XXXXXXXXXX.)"},
    {.name = "Tile_Halloween_Tombstone_Cross_Slant", .rows = R"(
        ........XXX.....
        ........XxmX....
        ..XXX..XxmMX....
        ..XxxXXXxmX.....
        ..XmmxxxmmX.....
        ...XXmmmmxxXXX..
        .....XxmMmmxxX..
        .....XxmXXXmMX..
        .....XxMX..XX...
        ....XxmMX.......
        ....XxmX........
        ....XgmX........
        ...DgGMXDD.g....
        .gDwwWwwWWDG....
        DwWWWWDWWWWWD...)"},
    {.name = "Tile_Halloween_Tombstone_Cross_Sword", .rows = R"(
        .....XX.....
        ....XxmX....
        ....XMMX....
        .X..XmMX..X.
        XxXXXmMXXXmX
        XxxxxrRxxxMX
        .XXXXxmXXXX.
        ....X#mX....
        ....X#mX....
        ....XxmX....
        ....XxmX....
        ....XxmX....
        ...XXxmXX...
        .XXxxXXxmXX.
        XgxmmmMmmmMX
        GgGXXXXXXXXX)"},
    {.name = "Tile_Halloween_Tombstone_Cross_Ring", .rows = R"(
        .....XXXX.....
        ....XXxmXX....
        ..XXxXxmXmXX..
        ..Xx.XxmX.mX..
        XXXXXXxmXXXXXX
        XxxxxxMMxxxxmX
        XmmmmmMMmmmmMX
        XXXXXXxmXXXXXX
        ..Xm.XxmX.MX..
        ..XXmXxmXMXX..
        ....XXxmXX....
        .....XxmX.....
        .....XxmX.....
        ...XXXxgXXX...
        ...XxxmGggX...
        ..XXXXXXXGXX..)"},
};
// clang-format on

Marks hewn(const Stone& stone) {
    const Marks top(stone.top);
    const int first = 16 - stone.height;
    const auto solid = [&](int x, int y) {
        // Folds the right half onto the left and shifts it so that the outline's last column lands
        // at the middle. With an outline 6 wide, columns 2 and 13 both give 0. Columns further out
        // give a negative number, so get has to answer '.' for those.
        const int across = (x < 8 ? x : 15 - x) - (8 - top.width);
        // Below the outline's last row the same row is read again, which stretches a short outline
        // to any height.
        return y >= first && top.get(across, std::min(y - first, top.height - 1)) != '.';
    };
    // Looks left, right and up but not down, so the shading does not close in above the plinth.
    const auto within = [&](int x, int y, int by) { return solid(x - by, y) && solid(x + by, y) && solid(x, y - by); };
    Marks made;
    for (int y = first; y < 14; ++y)
        for (int x = 0; x < 16; ++x) {
            if (!solid(x, y)) continue;
            char mark = 'm';
            // The order of these tests decides the shading. On a plain slab that is solid from
            // column 2 to 13, a row well below the top gets X at 2 and 13, x at 3, M at 12 and m
            // between. With a border, 12 turns to m while 4 and 11 become M, a groove inside the
            // rim. The separate look downwards draws the edge where an outline narrows again, as
            // under the coffin's shoulders.
            if (!within(x, y, 1) || !solid(x, y + 1)) mark = 'X';
            else if (!solid(x + 2, y)) mark = stone.border ? 'm' : 'M';
            else if (!within(x, y, 2)) mark = 'x';
            else if (stone.border && !within(x, y, 3)) mark = 'M';
            made.set(x, y, mark);
        }
    if (stone.carved) {
        const Marks carved(stone.carved);
        // Centred on the slab's full height, but its last row may not go below row 12, clear of
        // moss and plinth. The 6-row cross on a stone 13 high starts at 3 + 7 / 2 = 6; on one 10
        // high it would start at 8 and be held at 7.
        made.draw(carved, (16 - carved.width) / 2,
                  std::min(first + (stone.height - carved.height) / 2, 13 - carved.height));
    }
    if (stone.cross) {
        const Marks above(stone.cross > 4 ? long_Cross : small_Cross);
        made.draw(above, (16 - above.width) / 2, first - stone.cross);
    }
    // Stops one column short of the slab's foot, so the plinth juts out by a pixel on both sides.
    // A foot that starts at column 2 gives 1, and a plinth from 1 to 14. An outline whose last row
    // had nothing solid would keep this loop from ending.
    int left = 0;
    while (!solid(left + 1, 15)) ++left;
    made.box(left, 14, 16 - 2 * left, 2, 'X');
    made.box(left + 1, 14, 14 - 2 * left, 1, 'm');
    // Odd heights have the moss at the plinth's left end, even ones at its right: with left at 1
    // it covers columns 1 to 4 or 11 to 14. It comes last because it lies over slab and plinth
    // alike.
    made.draw(Marks("g...\n gGg.\n GNGg"), stone.height % 2 ? left : 12 - left, 13);
    return made;
}

Picture stele(std::string_view name) {
    name = after(name, "Tile_Halloween_Tombstone_Stele_");
    const auto stone = std::ranges::find(stones, name, &Stone::name);
    return stone == std::end(stones) ? Picture() : hewn(*stone).cut();
}

}  // namespace

void halloween_tombstone() {
    recipe("Tile_Halloween_Tombstone_Stele_", stele);
    drawings(crosses);
}
