/*
 * Builds fireplace pictures from text drawings and from shapes computed row by row. Each recipe
 * reads a size, a face or a layer out of the picture's name, and a word it does not know leads to
 * an empty picture. Walls begin as a slab() with a grain, into which fill() sets an opening; fires
 * fill the same opening and put flames in it. Both take their measures from the Opening constants
 * and `sill`, so a fire lands exactly in the wall of its size.
 */
#include "content/pictures/blocks/reader.h"

// Walls and stoves stand in the 22 by 22 units that a surround leaves free. The fire brings its own dark opening.
namespace {

using P = struct _Palette;
// The slab covers columns 5 to 26 and rows 10 to 31, centred in a width of 32. Openings end at row
// 28, just above `sill`.
constexpr int left = 5, top = 10, side = 22, sill = 29;

// clang-format off
constexpr const char* small_Fire = R"(
    ...r.... .....r..
    ...or... ....ro..
    .r.oor.. ..r.oor.
    .rooyor. .rooyor.
    rooyyoor .royyoor
    royllyor royllyor
    royl#yor roy#lyor
    DWdwwWWD DWdwwWWD
    dwWDDWwd dwWDDWwd)";
// These flames are 12 columns wide, so fire() uses them only in wider openings, where a dark
// column or more is left at each side.
constexpr const char* large_Fire = R"(
    ....r....... .......r....
    ....or...o.. ..o...ro....
    ...roor..... .....roor...
    .r.royor.r.. ..r.royor.r.
    .orooyoorro. .orroyyooro.
    rooyoyyoooor rooooyyoyoor
    royyyllyyyor royyyllyyyor
    royllll#lyor royl#llllyor
    .DWdwwwwWWD. .DWdwwwwWWD.
    DdwWWDDWWwdD DdwWWDDWWwdD)";

struct Opening {
    std::string_view name;
    int width, height;
    int rounded = 0;  // so many rows narrow towards the top
    // Columns lost at each side for every rounded row. With 2 rows and a slope of 2, the temple is
    // 4 wide, then 8, then its full 12.
    int slope = 1;
};
// Widths are even, because fill() halves them to centre the opening between columns 15 and 16.
constexpr Opening small{"_S", 10, 11}, middle{"_M", 14, 13}, large{"_L", 16, 16}, temple{"_Temple", 12, 13, 2, 2},
    arch{"_Arch", 16, 16, 4};
constexpr Opening openings[] = {small, middle, large, temple, arch};

// No row of `walls` uses `bricks`; brick_wall() and niche() ask slab() for it directly.
enum Face { smooth, hooded, gabled, tiled, ribbed, veined, bricks };
constexpr struct Wall {
    // All that follows Tile_Fireplace_Wall in the picture's name. It is compared whole, so the
    // order of the rows does not matter.
    std::string_view name;
    Opening opening;
    Face face;
    // Both go to cut() in this order, and the red of `a` also decides how the rim is marked.
    Color a, b;
} walls[] = {
    {"_Wht_Rect_M", middle, smooth, P::white, P::_grey._15},
    {"_Wht_Top_Rect_M", middle, hooded, P::white, P::_grey._15},
    {"_Wht_Rect_L", large, smooth, P::white, P::_grey._15},
    {"_Wht_Temple", temple, gabled, P::white, P::_grey._15},
    {"_BrnB_0_Rect_M", middle, veined, P::_brown.b._0, P::_brown.b._1},
    {"_BrnA_2_Grid_Rect_M", middle, tiled, P::_brown.a._1_75, P::_brown.a._2_5},
    {"_Gry_50_Waterfall_Rect_S", small, ribbed, P::_grey._40, P::_grey._50},
    {"_Gry_50_Rect_M", middle, veined, P::_grey._45, P::_grey._55},
    {"_Gry_80_Top_Rect_S", small, hooded, P::_grey._70, P::_grey._80},
    {"_Blk_Rect_S", small, smooth, P::_grey._80, P::_grey._85},
    {"_Blk_Rect_M", middle, smooth, P::_grey._80, P::_grey._85},
    {"_Blk_Arch", arch, smooth, P::_grey._80, P::_grey._85},
};

// Half of the roof, 11 of the 22 columns; completed() supplies the rest. Its sixth and last row
// falls on the top edge of the slab, which starts five rows lower for it.
constexpr const char* gable = R"(
    ........888
    .....888000
    ..888000177
    88000117766
    80000000000
    88888888888)";
// Five rows without gaps, so the slab beneath can keep its full height.
constexpr const char* hood = R"(
    88888888888
    80000000000
    81717171717
    81111111111
    88888888888)";

// The stove's rows use 0 and 1 as well as 6 and 8, hence two colours for each iron.
constexpr Drawing::Dye irons[] = {{"_Blk", P::_grey._70, P::_grey._85}, {"_Wht", P::white, P::_grey._20}};
// The fire of the stove has a lift of 6: the stove's own lift of 1 and the five rows below its
// door. A change to the stove's foot must change that lift too.
constexpr Drawing things[] = {
    {.name = "Tile_Fireplace_Stove", .dyes = irons, .width = 32, .height = 32, .lift = 1, .half = true, .rows = R"(
        ......80
        ......81
        .....888
        ......81
        ......81
        88888888
        80000000
        .8888888
        .8011111
        .8018888
        .8088888
        .8088888
        .8y88888
        .8Y88888
        .8188888
        .8118888
        .8116161
        .8666666
        .8888888
        .868....
        888.....)"},
    {.name = "Tile_Fireplace_Fire_Stove", .width = 32, .height = 32, .lift = 6, .rows = R"(
        .HHrHHH. .HHHrHH.
        HHHorHrH HrHroHHH
        HrooyorH HroyoorH
        royyyyor rooyyyor
        royl#yor roy#lyor
        .WdwWDW. .WdwWDW.)"},
    {.name = "Tile_Fireplace_Fire_Altar", .width = 32, .height = 32, .rows = R"(
        .......r.......... ..........r.......
        .......or...o..... .....o...ro.......
        ......roor........ ........roor......
        ....r.royor.r..... .....r.royor.r....
        ....orooyoorro.... ....orroyyooro....
        ...rooyoyyoooor... ...rooooyyoyoor...
        ...royyyllyyyor... ...royyyllyyyor...
        ...royllll#lyor... ...royl#llllyor...
        XXXXXXXXXXXXXXXXXX XXXXXXXXXXXXXXXXXX
        XxxxxxxxxxxxxxxmmX XxxxxxxxxxxxxxxmmX
        .XmMYmmMYYMmmYMMX. .XmMYmmMYYMmmYMMX.
        ..XXmmmmmmmmMMXX.. ..XXmmmmmmmmMMXX..
        ....XXXmmMMXXX.... ....XXXmmMMXXX....
        ...XxxxxxmmmmMX... ...XxxxxxmmmmMX...
        ...XXXXXXXXXXXX... ...XXXXXXXXXXXX...)"},

    {.name = "Tile_Home_Furniture_Large_Fireplace_Wood_Rack_Trapezoid", .half = true, .rows = R"(
        M.....DD
        M....Ddd
        X....Ddw
        .M.DDDDD
        .MDddWDd
        .XDdwWDw
        ..MDDDDD
        ..MDddWD
        ..XDdwWD
        ...XXXXX
        ..XX....)"},
    {.name = "Tile_Home_Furniture_Large_Fireplace_Wood_Rack_Semicircle", .half = true, .rows = R"(
        ..DD..DD
        MDddDDdd
        MDdwDDdw
        MDWWDDWW
        .MDDddDD
        .XDDdwDD
        ..XXWWDd
        ....XXXX
        ...XX...)"},
    {.name = "Tile_Home_Furniture_Large_Fireplace_Wood_Rack_Crescent", .rows = R"(
        .....MMMMX......
        ...MMXX.........
        ..MXX...........
        .MXX............
        .MX....DD.......
        MXX...DddD......
        MXX...DdwD......
        MXX.DDDWWDDD....
        MXXDddDDDDddD..M
        .MXDdwDddDdwD.MX
        .MXXWWDdwDWWDMX.
        ..XXXXDWWDDXXX..
        ....XXXXXXXX....
        ...XX......XX...)"},
    {.name = "Tile_Home_Furniture_Large_Fireplace_Wood_Rack_Circle", .half = true, .rows = R"(
        .....MMM
        ...MMX..
        ..MX....
        .MX.....
        .M....DD
        MX...Ddd
        M....Ddw
        M..DDDWW
        M.DddDDD
        MXDdwDdd
        .MDWWDdw
        .XXDDDWW
        ..XXDDDD
        ...XXXXX
        ..XX....)"},
    {.name = "Tile_Home_Furniture_Large_Fireplace_Wood_Rack_Rect", .rows = R"(
        MM............MM
        MX....DD......MX
        MX...DddD.DD..MX
        MX.DDDdwDDddD.MX
        MXDddDWWDDdwD.MX
        MXDdwDDDDDWWDDMX
        MXDWWDddDDDDddMX
        MXdDDDdwDddDdwMX
        MXwdWDWWDdwDWWMX
        MMMMMMMMMMMMMMMX
        XX............XX)"},
    {.name = "Tile_Home_Furniture_Large_Fireplace_Wood_Rack_Rect_Two_Tier", .rows = R"(
        MMMMMMMMMMMMMM
        MX..........MX
        MX...wwwdd..MX
        MX.ddwWWWWw.MX
        MXwWWWddwwWWMX
        MMMMMMMMMMMMMX
        MX..........MX
        MX.DD..DD...MX
        MXDddDDddD..MX
        MXDdwDDdwDDDMX
        MXDWWDDWWDddMX
        MXddDDddDDdwMX
        MXdwWDdwWDWWMX
        MMMMMMMMMMMMMX
        XX..........XX)"},
};
// clang-format on

// With `rim`, so much larger to the sides and the top.
void fill(Marks& made, const Opening& opening, char mark, int rim = 0) {
    // The rim adds rows at the top only; the last row is `sill` - 1 with or without it.
    for (int row = 0; row < opening.height + rim; ++row) {
        // A rim makes the inset negative, which widens the row. For the arch without a rim the
        // insets are 4, 3, 2, 1 and then 0, giving widths of 8, 10, 12, 14 and 16.
        const int inset = std::max(opening.rounded - row, 0) * opening.slope - rim;
        made.box(16 - opening.width / 2 + inset, sill - opening.height - rim + row, opening.width - 2 * inset, 1, mark);
    }
}

// Coordinates count from the corner of the slab and run from 1 to 20, as slab() keeps the
// outermost ring for its border.
char grain(Face face, int x, int y) {
    switch (face) {
        // Courses are three rows high with a joint on top, and each is shifted by half a brick:
        // joints stand at x = 6, 12, 18 in row 1 but at 3, 9, 15 in row 4.
        case bricks: return y % 3 == 0 || (x + y / 3 * 3) % 6 == 0 ? '7' : y % 3 == 1 ? '0' : '1';
        case tiled: return y % 3 == 0 || x % 3 == 0 ? '7' : (x / 3 + y / 3) % 2 ? '0' : '6';
        // Measuring from the nearer side makes the ribs symmetrical. Columns 1 to 4 give '1', '8',
        // '7', '0', and so do columns 20 to 17.
        case ribbed: return "8701"[(std::min(x, side - 1 - x) + 2) % 4];
        // A vein moves two columns to the left with each row and three at every third: x = 9 in
        // row 1, 7 in row 2, 4 in row 3.
        case veined: return (x + 2 * y + y / 3) % 11 == 0 ? '6' : '1';
        // The pillars are columns 1 to 3 from either side; the limit of 4 keeps the index within
        // the string and makes all between them '8'.
        case gabled: return "80618"[std::min({x, side - 1 - x, 4})];
        default: return y == 1 || x == 1 ? '0' : x == side - 2 ? '2' : '1';
    }
}

Marks slab(Face face) {
    Marks made(32, 32);
    // Under a gable the slab starts lower, or it would fill the empty corners beside the roof.
    const int from = face == gabled ? 5 : 0;
    made.box(left, top + from, side, side - from, '8');
    for (int y = from + 1; y < side - 1; ++y)
        for (int x = 1; x < side - 1; ++x) made.set(left + x, top + y, grain(face, x, y));
    // Drawn after the grain, which would otherwise cover it.
    if (face == gabled || face == hooded) made.draw(Marks(face == gabled ? gable : hood).completed(), left, top);
    // The hearth replaces the grain in rows 29 and 30. fill() stops above it, so it survives when
    // an opening is set in later.
    made.box(left + 1, sill, side - 2, 1, '0');
    made.box(left + 1, sill + 1, side - 2, 1, '6');
    return made;
}

Picture layer(const Marks& made, std::string_view word) {
    if (word == "_Back") return made.cut(marks::B);
    if (word == "_Front") return made.cut(marks::A);
    // An unknown word gives an empty picture, not the whole drawing.
    return word == "_Iron" ? made.cut(marks::C) : Picture();
}

Picture fire(std::string_view name) {
    Reader words(name, "Tile_Fireplace_Fire");
    for (const Opening& opening : openings) {
        if (!words.take(opening.name)) continue;
        // The size has matched already, so no other opening can help and the search ends with an
        // empty picture.
        if (words.rest != "_1" && words.rest != "_2") break;
        Marks made(32, 32);
        fill(made, opening, 'H');
        // The text holds two stages of the flames side by side, and "_2" asks for the second.
        const Marks flames(opening.width > 12 ? large_Fire : small_Fire, words.rest == "_2");
        // A glow across the lowest five rows, laid before the flames so that they stand in front
        // of it.
        made.box(16 - opening.width / 2, sill - 5, opening.width, 5, 'E');
        made.draw(flames, 16 - flames.width / 2, sill - flames.height);
        return made.cut();
    }
    return {};
}

Picture shaped_wall(std::string_view name) {
    Reader words(name, "Tile_Fireplace_Wall");
    for (const Wall& wall : walls) {
        if (wall.name != words.rest) continue;
        Marks made = slab(wall.face);
        // Red alone is compared, which is a fair measure of brightness for the greys.
        const bool dark = wall.a.r < 0.4f;
        // One unit of rim stays visible around a fire of the same size, which covers the rest.
        fill(made, wall.opening, dark ? 'Y' : '8', 1);  // brass, where a shadow would not show
        return made.cut(marks::all, wall.a, wall.b);
    }
    return {};
}

Picture brick_wall(std::string_view name) {
    Reader words(name, "Tile_Fireplace_Brick");
    // Bricks come with the three rectangular openings only.
    for (const Opening& opening : {small, middle, large}) {
        if (!words.take(opening.name)) continue;
        Marks made = slab(bricks);
        // This mark goes to the "_Iron" layer, so the front and the back keep a hole where the
        // opening is.
        fill(made, opening, '\'', 1);
        return layer(made, words.rest);
    }
    return {};
}

Picture niche(std::string_view name) {
    Reader words(name, "Tile_Fireplace_Niche");
    // A niche is the plain slab without any opening, in brick or in a smooth face to be coloured.
    if (words.take("_Brick")) return layer(slab(bricks), words.rest);
    return words.take("_Color") ? layer(slab(smooth), words.rest) : Picture();
}

}  // namespace

void home_fireplace() {
    drawings(things);
    recipe("Tile_Fireplace_Fire", fire);
    recipe("Tile_Fireplace_Wall", shaped_wall);
    recipe("Tile_Fireplace_Brick", brick_wall);
    recipe("Tile_Fireplace_Niche", niche);
}
