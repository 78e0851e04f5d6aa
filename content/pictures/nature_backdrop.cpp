/*
 * Paints the repeating tiles of soil, crust and cloud. Each recipe function gets the name of the
 * wanted tile and reads two things out of it: "_Inside" asks for the body, 32 by 32, instead of
 * the edge, 32 by 16, and "_Back" asks for the rear layer instead of the front. What is painted
 * has to meet itself at the sides, since the tiles are laid next to each other.
 */
#include "content/pictures/nature.h"

// The strips behind and beyond the world: soil under the horizon, the crust under the world, clouds above it.
// Each has an edge row and a body, both repeated; the back is a shade of the front and shows where the front has gaps.
namespace {

using P = struct _Palette;

// Stones of an even size in rows, each row shifted by half a stone.
Picture stones(int width, int height, std::uint32_t gap, std::uint32_t stone, std::uint32_t light, int wide, int high) {
    // Each stone is two overlapping boxes, one wider and one taller, which leaves its corners cut.
    // With an even number of rows the half-stone shift still alternates where one tile follows
    // another downwards.
    Picture made(width, height);
    made.box(0, 0, width, height, gap);
    for (int row = 0; row < height / high; ++row)
        for (int i = -1; i <= width / wide; ++i) {
            // Counting from -1 gives a shifted row the stone that is cut by the left edge. With
            // stones 16 wide, row 1 has them at -8, 8 and 24. Every third one is two pixels
            // shorter, so that the joints look less regular.
            const int x = i * wide + row % 2 * wide / 2, y = row * high, shorter = (i + 1 + row) % 3 == 0 ? 2 : 0;
            made.box(x + 1, y + 2, wide - 2 - shorter, high - 3, stone);
            made.box(x + 2, y + 1, wide - 4 - shorter, high - 1, stone);
            made.box(x + 2, y + 2, (wide - 4) / 2, 1, light);
        }
    return made;
}

Picture soil(std::string_view whole) {
    const Name name{whole};
    const bool back = name.has("_Back");
    const std::uint32_t dark = ink(P::_brown.b._6), earth = ink(P::_brown.b._5_25), clod = ink(P::_brown.b._4_5);
    if (name.has("_Inside")) {
        if (back) {
            Picture made(32, 32);
            made.box(0, 0, 32, 32, dark);
            return made;
        }
        // A 2 takes the lighter clod colour, and the other marks that are asked for become earth.
        return marked(32, 32, R"(
            ................................
            ................................
            .....1111.......................
            ....112211......................
            ....111111..............11......
            .....1111..............1211.....
            .......................1111.....
            ........................11......
            ................................
            ............11..................
            ...........1211.................
            ............11..................
            ................................
            ..11............................
            .1211..............11111........
            .1111.............1122111.......
            ..11..............1111111.......
            ...................11111........
            ................................
            ................................
            .........111....................
            ........12111...................
            ........11111...............11..
            .........111...............1211.
            ............................11..
            ................................
            ................................
            ....11............111...........
            ...1211..........12211..........
            ....11...........11111..........
            ..................111...........
            ................................)", [&](char mark) { return mark == '2' ? clod : earth; });
    }
    // The upper edge, in the shade of the turf above it.
    Picture made(32, 16);
    // The heights repeat every eight columns, four times across the tile, so the edge also fits at
    // the sides.
    static constexpr int fringe[8] = {3, 4, 4, 3, 2, 1, 1, 2};
    for (int x = 0; x < 32; ++x) {
        const int top = fringe[x & 7];
        // The front starts lower, at 1 to 4 pixels, and runs past the lower end of the picture;
        // the back fills the whole column.
        made.box(x, back ? 0 : top, 1, 16, back ? dark : earth);
        if (!back) made.box(x, top, 1, 2, clod);
        // Frays the lower end too, so that the back shows through. The offset of 3 keeps it from
        // copying the upper edge: column 0 starts at row 3 and is cleared from row 13 on.
        if (!back) for (int y = 10 + fringe[(x + 3) & 7]; y < 16; ++y) made.set(x, y, 0);
    }
    return made;
}

Picture crust(std::string_view whole) {
    const Name name{whole};
    const bool back = name.has("_Back");
    const std::uint32_t gap = ink(P::_brown.a._6), stone = ink(P::_brown.a._5), light = ink(P::_brown.a._4_5), ember = ink(P::_orange.a._3_25);
    if (back) {
        Picture made(32, 16);
        made.box(0, 0, 32, 16, name.has("_Inside") ? gap : ink(P::_red._5_5));
        return made;
    }
    if (name.has("_Inside")) return stones(32, 32, gap, stone, light, 16, 8);
    // A gap of 0 leaves the joints empty, which is how the loop below finds the pixels that are to
    // glow.
    Picture made = stones(32, 16, 0, stone, light, 16, 8);                     // the world's last row glows through
    for (int x = 0; x < 32; ++x)
        for (int y = 0; y < 16; ++y)
            if (!made.get(x, y)) made.set(x, y, y < 6 ? ember : ink(P::_red._4_75));
    return made;
}

Picture clouds(std::string_view whole) {
    const Name name{whole};
    const bool back = name.has("_Back");
    const std::uint32_t color = back ? ink(P::_blue.a._0_5) : white, shade = ink(P::_blue._light._0_25);
    Picture made(32, name.has("_Inside") ? 32 : 16);
    if (name.has("_Inside")) {
        made.box(0, 0, 32, 32, color);
        // The white ellipse lies up and to the left of the shaded one, so a thin crescent of shade
        // is left below. Both puffs keep clear of the tile's edges and need no copies.
        if (!back) for (const auto& [x, y, half] : {std::array{9, 9, 5}, std::array{25, 23, 4}}) {
            made.ellipse(static_cast<float>(x), static_cast<float>(y), static_cast<float>(half), static_cast<float>(half) * 0.7f, shade);
            made.ellipse(static_cast<float>(x) - 0.5f, static_cast<float>(y) - 1.5f, static_cast<float>(half), static_cast<float>(half) * 0.7f, white);
        }
        return made;
    }
    // Puffs hang down from the body above.
    const int shift = back ? 8 : 0, low = back ? 2 : 0;
    // Copies 32 pixels to either side carry a puff over the seam: the one at 26 with radius 8
    // reaches 34, and its copy at -6 paints the first two columns.
    for (const auto& [x, radius] : {std::array{4, 7}, std::array{15, 9}, std::array{26, 8}})
        for (const int turn : {-32, 0, 32}) made.ellipse(static_cast<float>(x + shift + turn), static_cast<float>(low), static_cast<float>(radius), static_cast<float>(radius) + 3, back ? color : shade);
    // White comes in a second pass, two pixels higher, when all the shade is down. In a single
    // pass the shade of one puff would fall on the white of its neighbour.
    if (!back)
        for (const auto& [x, radius] : {std::array{4, 7}, std::array{15, 9}, std::array{26, 8}})
            for (const int turn : {-32, 0, 32}) made.ellipse(static_cast<float>(x + turn) - 0.5f, -2, static_cast<float>(radius), static_cast<float>(radius) + 3, white);
    return made;
}

}  // namespace

void nature_backdrop() {
    recipe("Tile_Standard_Soil", soil);
    recipe("Tile_Standard_Earth_Crust", crust);
    recipe("Tile_Standard_Cloud", clouds);
}
