/*
 * Builds each fireplace surround from a line in a table that names a post, a frieze and up to
 * three stones. The recipe calls surround, which finds the line by the end of the name; built then
 * draws the left half part by part and mirrors it for the right. The parts fill the half from top
 * to bottom without overlapping: mantel 4 rows, frieze 6, posts and grate 20, hearth 2, which
 * makes 32. A part that changes height therefore moves its neighbours.
 */
#include "content/pictures/blocks/drawing.h"

// A surround is put together from a mantel, a frieze, two posts and a hearth, around a cold grate. It fills its 2x2
// cells, and leaves 22 by 22 units for the wall or the stove that is set in front of it. Left halves are drawn.
namespace {

using P = struct _Palette;
// Has to remain a view of a whole literal, since home_surround passes on its data() without a
// length.
constexpr std::string_view prefix = "Tile_Home_Furniture_Large_Fireplace_Surround";

// clang-format off
constexpr const char* mantel = R"(
    8888888888888888
    8000000000000000
    8666666666666666
    .888888888888888)";
constexpr const char* hearth = R"(
    8000000000000000
    8888888888888888)";
// Drawn in letters alone, so it looks the same whatever the stone. Its 10 columns and 20 rows fill
// the space beside the post, from row 10 to the hearth.
constexpr const char* grate = R"(
    HHHHHHHHHH
    XHXXXXHXXX
    HHHHHHHHHH
    XXXXHXXXXH
    XXXXHXXXXH
    HHHHHHHHHH
    XHXXXXHXXX
    XHXXXXHXXX
    HHHHHHHHHH
    XXXXHXXXXH
    XXXXHXXXXH
    HHHHHHHHHH
    XHXXXXHXXX
    XHXXXXHDDD
    HHHHHHDdwW
    XXXMXDDWWD
    XXXMDdwwww
    XXXMMWMWMW
    XXXXMMMMMM
    XXXXMXXXXX)";

// The values are indexes, so the order must be that of the pieces below. The six before
// crest_Lined are in friezes, the rest in more_Friezes; built relies on crest_Lined being the
// first of the second group.
enum Frieze { bare, lined, panel, panel_Lined, squares, crest, crest_Lined, crest_Panel, courses, arch, stripes };
// Pieces are 15 wide and start at x = 1, which leaves the mantel jutting out by one unit. Their
// right edge is the middle of the fireplace, where the mirrored half joins on, so a crest is drawn
// here as its left half.
constexpr const char* friezes = R"(
    877777777777777 877777777777777 877777777777777 877777777777777 877777777777777 877777777777777
    801111111111111 800000000000000 801111111111111 861616161616161 800008000000000 8011111111111LL
    801111111111111 877777777777777 801117777777777 801117777777777 807718177777777 80111yL11yY1Lly
    801111111111111 801111111111111 801117666666666 801117666666666 807618176666666 801yY11yY11yYyl
    801111111111111 877777777777777 801110000000000 801110000000000 801118100000000 8011111111111LY
    866668888888888 866668888888888 866668888888888 866668888888888 866668888888888 866668888888888)";
constexpr const char* more_Friezes = R"(
    877777777777777 877777777777777 877777777777777 877777777777777 877777777777777
    8yYyYyYyYyYyYLL 8011111111111LL 801171117111711 801171117117001 800000000000000
    801111111111Lly 801YYYYYYYY1Lly 877777777777777 877777777007011 866666666666666
    8011111111111yl 801Y666666Y1Lyl 871117111711171 871117700711788 800000000000000
    8YYYYYYYYYYYYLY 801yyyyyyyy11LY 877777777777777 87777007188HHHH 866666666666666
    866668888888888 866668888888888 801178888888888 8011718HHHHHHHH 888888888888888)";

// Each is a head, a piece of shaft that repeats, and a foot.
enum Post { flat, grooved, door, column, half_Column, corbel, door_Corbel, scroll, brick, brick_Column, banded };
// Indexed by Post, so entries must keep that order. Each piece is 6 wide and 4 high. The shaft is
// stacked three times, so its last row has to lead into its first: the bricks, for example, change
// their joints every second row.
constexpr const char* posts[] = {R"(
    .80118 .80118 .80118
    .80118 .80118 888888
    .80118 .80118 800118
    .80118 .80118 888888)", R"(
    .80718 .80718 .80718
    .80718 .80718 .80718
    .80718 .80718 .80118
    .80718 .80718 .88888)", R"(
    .80008 .87608 .80008
    .87778 .87608 .81118
    .87608 .87608 800118
    .87608 .87608 888888)", R"(
    888888 ..8068 .88888
    800168 ..8068 .80168
    .88888 ..8068 800168
    ..8778 ..8068 888888)", R"(
    800168 .80708 888888
    888888 .80708 800168
    .87778 .80708 811668
    .80708 .80708 888888)", R"(
    800118 ...808 ...818
    801168 ...808 ..8018
    .80168 ...808 .80168
    ..8068 ...808 .88888)", R"(
    800018 ..8708 ..8708
    807718 ..8708 ..8008
    .80708 ..8708 .80118
    .88708 ..8708 .88888)", R"(
    .LlyL8 .80118 .80Y18
    LlLLy8 .80y18 .8yly8
    LyYyL8 .80Y18 8LYYY8
    .LLL18 .80118 888888)", R"(
    .87777 .87777 .87777
    .80171 .80171 .80171
    .87777 .87777 .87777
    .81701 .81701 .88888)", R"(
    888888 ..8777 .88888
    800018 ..8018 800018
    888888 ..8777 811168
    ..8018 ..8178 888888)", R"(
    .80008 .80008 .80008
    .81118 .81118 .81118
    .87778 .87778 .87778
    .86668 .86668 .88888)"};

// The two colours that cut gives to the marks of a part.
struct Stone { Color a, b; };
constexpr Stone white{P::white, P::_grey._15}, cream{P::_brown.b._0, P::_brown.b._1},
    clay{P::_brown.a._2, P::_brown.a._2_75}, grey{P::_grey._45, P::_grey._55}, black{P::_grey._75, P::_grey._85},
    oak{P::_brown.b._1_25, P::_brown.b._2_25}, teak{P::_brown.b._2_5, P::_brown.b._3_25},
    walnut{P::_brown.b._3_25, P::_brown.b._4}, ebony{P::_brown.a._4, P::_brown.a._5};

// A stone that is left out repeats the body, which works because body is declared first.
// _White_Door_Top_BrnB_2 gives oak for the top and so keeps a white bottom. To change the bottom
// alone, the top must be written out too, as in _White_Door_Bottom_Blk with white, white, black.
constexpr struct Surround {
    std::string_view name;
    Post post;
    Frieze frieze;
    Stone body = white, top = body, bottom = body;
} surrounds[] = {
    {"_White_Standard", flat, bare},
    {"_White_Column_Incline", corbel, lined},
    {"_White_Palace", scroll, crest},
    {"_White_Palace_Line", scroll, crest_Lined},
    {"_White_Palace_Rect", scroll, crest_Panel},
    {"_White_Door_Rect", door, panel},
    {"_White_Door_Rect_Line", grooved, panel_Lined},
    {"_White_Door_Column_Rect_Line", half_Column, panel_Lined},
    {"_White_Column_Square_Rect", half_Column, squares},
    {"_White_Palace_Square_Rect", scroll, squares},
    {"_White_Column_Rect", column, panel},
    {"_White_Door_Top_BrnB_2", door, bare, white, oak},
    {"_White_Column_Top_BrnB_2", column, lined, white, oak},
    {"_White_Brick_Top_BrnB_3", brick, courses, white, teak},
    {"_White_Door_Bottom_Blk", door, squares, white, white, black},
    {"_White_Door_Incline_Bottom_Blk", door_Corbel, panel, white, white, black},
    {"_White_Stripe_Bottom_Blk", banded, stripes, white, white, black},
    {"_White_Top_Bottom_Blk", flat, bare, white, black, black},
    {"_Brown_B_0_Line", grooved, lined, cream},
    {"_Brown_B_0_Palace_Bottom_Blk", scroll, crest, cream, cream, black},
    {"_Brown_B_0_Brick_Top_Bottom_BrnB_4", brick, courses, cream, walnut, walnut},
    {"_Brown_A_2_Brick_Top_Bottom_BrnA_5", brick, courses, clay, ebony, ebony},
    {"_Brown_A_2_Brick_Column_Top_Bottom_BrnA_5", brick_Column, courses, clay, ebony, ebony},
    {"_Brown_A_2_Brick_Top_Arch_Bottom_BrnA_5", brick, arch, clay, ebony, ebony},
    {"_Grey_50_Column_Line", column, lined, grey},
    {"_Black_Door", door, panel, black},
};
// clang-format on

Picture built(const Surround& surround) {
    // Half of the 32 columns, at full height.
    Picture half(16, 32);
    const auto put = [&](const Marks& part, Stone stone, int x, int y) {
        half.draw(part.cut(marks::all, stone.a, stone.b), x, y);
    };
    const char* post = posts[surround.post];
    const int frieze = surround.frieze;
    // The empty stone will do here, as the grate has no digits to colour.
    put(Marks(grate), {}, 6, 10);
    // Shafts at y = 14, 18 and 22 fill rows 14 to 25, between the head at 10 to 13 and the foot at
    // 26 to 29.
    for (int y = 14; y < 26; y += 4) put(Marks(post, 1), surround.body, 0, y);
    put(Marks(post, 0), surround.body, 0, 10);
    put(Marks(post, 2), surround.body, 0, 26);
    // crest_Panel is 7, for example, so it takes piece 7 - 6 = 1 of more_Friezes.
    put(frieze < crest_Lined ? Marks(friezes, frieze) : Marks(more_Friezes, frieze - crest_Lined), surround.body, 1, 4);
    put(Marks(mantel), surround.top, 0, 0);
    put(Marks(hearth), surround.bottom, 0, 30);

    Picture whole(32, 32);
    whole.draw(half, 0, 0);
    // Shading is mirrored along with the shapes, so the light edges of both posts face outwards.
    whole.draw(half.mirrored(), 16, 0);
    return whole;
}

Picture surround(std::string_view name) {
    // The name must be at least as long as the prefix, or substr throws. The rest is compared
    // whole, so _White_Palace does not catch _White_Palace_Line, and an ending that is not in the
    // table gives an empty picture.
    for (const Surround& each : surrounds)
        if (each.name == name.substr(prefix.size())) return built(each);
    return {};
}

}  // namespace

void home_surround() { recipe(prefix.data(), surround); }
