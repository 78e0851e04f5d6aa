/*
 * Draws clocks in parts, with the hands apart from the dial or case, and calendars with their
 * digits. Dials and hands are computed from the size and part in the name; old cases, pendulums
 * and calendars are grids in a table, and digits are cut from one strip. home_clock ties each
 * group of names to its function, and a part that a function doesn't know gives an empty Picture.
 * The board and the border of a dial are cut from the same painting by tint, so they fit together.
 */
#include <cmath>

#include "content/pictures/blocks/drawing.h"
#include "content/pictures/blocks/names.h"

// Clocks and calendars. Hands point up and turn about the middle of their canvas, which has two pixels a unit.
namespace {

using P = struct _Palette;
// Shared by the two old cases and the hanging pendulum, whose top is in tint A. The upright
// pendulum has no digit marks and takes no dyes.
constexpr Drawing::Dye woods[] = {{"_Brown_B_Light", P::_brown.b._0_75, P::_brown.b._2_25},
                                  {"_Brown_B_Dark", P::_brown.b._2_75, P::_brown.b._4},
                                  {"_Brown_A_Dark", P::_brown.a._3, P::_brown.a._4}};

// The box starts length rows above the middle and is one row longer, so it also covers the row
// just below the turning point. Canvas 32, length 10 and width 2 fill columns 15 and 16 and rows 6
// to 16. Canvas and width have to be both even to centre exactly, as they are in the calls below.
Picture hand(int canvas, int length, int width) {
    Marks made(canvas, canvas);
    made.box((canvas - width) / 2, canvas / 2 - length, width, length + 1, '0');
    return made.cut();
}

// The hours around a dial: dots, and strokes at the quarters.
void hours(Marks& made, float radius, char dot, char stroke) {
    // length is 1 on a dial 16 wide and 2 on one 32 wide. far is the radius rounded to whole
    // pixels, so 5.2 gives 5.
    const int middle = made.width / 2, length = made.width / 16, far = static_cast<int>(radius + 0.5f);
    for (int hour = 0; hour < 12; ++hour) {
        // A twelfth of a turn in radians, clockwise from the top, hence sine for x and minus
        // cosine for y. At radius 5.2 on a dial 16 wide, hour 1 falls on column 10, row 3.
        const float angle = hour * 0.5236f;
        const int x = static_cast<int>(middle + radius * std::sin(angle));
        const int y = static_cast<int>(middle - radius * std::cos(angle));
        // Hours 0, 3, 6 and 9 are left to the strokes below.
        if (hour % 3) made.set(x, y, dot);
    }
    // The first value starts the top and left strokes, the second the bottom and right ones. With
    // middle 8, far 5 and length 1 they are 3 and 12, which mirror each other in 16 pixels;
    // without taking off length the second would lie too far out.
    for (const int at : {middle - far, middle + far - length}) {
        made.box(middle - 1, at, 2, length, stroke);
        made.box(at, middle - 1, length, 2, stroke);
    }
}

// Its rim is tint A, its board tint B.
Marks face(int size, bool square) {
    Marks made(size, size);
    const float middle = size / 2.f, outer = square ? middle - 0.5f : middle, rim = size == 16 ? 2 : 3;
    for (int y = 0; y < size; ++y)
        for (int x = 0; x < size; ++x) {
            const float across = std::abs(x + 0.5f - middle), up = middle - y - 0.5f;
            // Takes the tips off a square's corners. At size 16 the corner pixel has 7.5 both
            // ways, so corner is 7.95, beyond the outer limit of 7.5, and the pixel is dropped;
            // its neighbour gets 7.42 and stays. A circle doesn't use this value.
            const float corner = (across + std::abs(up)) * 0.53f;
            // The distance inward from the edge, measured at pixel centres. The tests below go
            // from the outside in, so their order matters.
            const float inset = outer - (square ? std::max({across, std::abs(up), corner}) : std::hypot(across, up));
            if (inset < 0) continue;
            // The upper half takes marks 3 and 0, the lower half 4 and 2. Further in, mark 6 makes
            // a band one pixel deep under the upper part of the rim.
            if (inset < 1) made.set(x, y, up > 0 ? '3' : '4');
            else if (inset < rim) made.set(x, y, up > 0 ? '0' : '2');
            else made.set(x, y, inset < rim + 1 && up > size / 5.f ? '6' : '5');
        }
    // The hours go on top of the board and in its tint, so they are cut along with the board and
    // not with the rim. The radius is 5.2 at size 16 and 11.6 at size 32.
    hours(made, middle - rim - (size == 16 ? 0.8f : 1.4f), '8', '9');
    return made;
}

Picture wall_clock(std::string_view name) {
    // std::size counts the literal's closing null too, so 11 characters go: Tile_Clock and the
    // underscore after it. Tile_Clock_1x_Circle_Board leaves 1x_Circle_Board, whose first
    // character gives the size.
    name.remove_prefix(std::size("Tile_Clock"));
    const int size = name[0] == '1' ? 16 : 32;
    name.remove_prefix(2);
    // At two pixels a unit, a length of 10 reaches 5 units, just short of the hour dots at 5.2. At
    // size 32 a length of 21 reaches 10.5 units of 11.6.
    if (name == "_Hand_Minute") return hand(size * 2, size == 16 ? 10 : 21, 2);
    if (name == "_Hand_Clock") return hand(size * 2, size == 16 ? 6 : 14, size == 16 ? 2 : 4);
    if (name == "_Circle_Board" || name == "_Square_Board") return face(size, name[1] == 'S').cut(marks::B);
    if (name == "_Circle_Border" || name == "_Square_Border") return face(size, name[1] == 'S').cut(marks::A);
    if (name != "_Transparent_Border") return {};
    // This border has neither rim nor board, just the hours, all in tint A and further out: at
    // radius 6.8 for size 16.
    Marks made(size, size);
    hours(made, size / 2.f - 1.2f, '0', '0');
    return made.cut();
}

// Only the ending is compared, so hanging and upright clocks share the same hands, 3 and 2 units
// long.
Picture old_hand(std::string_view name) {
    if (name.ends_with("_Hand_Minute")) return hand(16, 6, 2);
    return name.ends_with("_Hand_Clock") ? hand(16, 4, 2) : Picture{};
}

// clang-format off
Picture digit(std::string_view name) {
    // Two characters must be left, the second a digit. The digit picks a block of the strip, so _7
    // takes the eighth; the blocks have to stay in order from 0 to 9.
    name = after(name, "Tile_Calendar_Day_Number");
    if (name.size() != 2 || name[1] < '0' || name[1] > '9') return {};
    return Marks(R"(
        000 .0. 000 000 0.0 000 000 000 000 000
        0.0 00. ..0 ..0 0.0 0.. 0.. ..0 0.0 0.0
        0.0 .0. 000 000 000 000 000 ..0 000 000
        0.0 .0. 0.. ..0 ..0 ..0 0.0 .0. 0.0 ..0
        000 000 000 000 ..0 000 000 .0. 000 000)", name[1] - '0').cut();
}

constexpr Drawing::Dye pads[] = {{"_Red", P::_red._2_5}, {"_Blue", P::_blue.b._2_5}};
// A pendulum's three frames show it straight, to the left and to the right. Its top rows are equal
// in all three, so it keeps hanging from one point.
constexpr Drawing clocks[] = {
    {.name = "Tile_Clock_Old_Hang_Standard", .dyes = woods, .half = true, .rows = R"(
        ....88
        ..8800
        .801YY
        81Y###
        8Y####
        8Y####
        8Y####
        8Y####
        81Y###
        .811YY
        ..8888
        ..8999
        ..8999
        ..8999
        ..8999
        ...888)"},
    {.name = "Tile_Clock_Old_Hang_Pendulum", .dyes = woods, .lift = 1, .rows = R"(
        ..00.. ..00.. ..00..
        ..00.. .00... ...00.
        ..ly.. ly.... ....ly
        ..yY.. yY.... ....yY)"},
    {.name = "Tile_Clock_Old_Upright_Standard", .dyes = woods, .half = true, .rows = R"(
        ......y
        ....888
        ..88000
        8800111
        8666666
        .811YYY
        .81Y###
        .8Y####
        .8Y####
        .8Y####
        .8Y####
        .8Y####
        .8Y####
        .81Y###
        .811YYY
        8666666
        .888888
        ..81999
        ..8H9HH
        ..8HHHH
        ..8HHHH
        ..8HHHH
        ..8HHHH
        ..8HHHH
        ..8HHHH
        ..8HHHH
        ..81111
        .800000
        .816666
        .816111
        8666666
        888.888)"},
    {.name = "Tile_Clock_Old_Upright_Pendulum", .height = 32, .lift = 7, .rows = R"(
        ...YL... ...YL... ...YL...
        ...YL... ...YL... ...YL...
        ...YL... ..YL.... ....YL..
        ...YL... ..YL.... ....YL..
        ...ly... .ly..... .....ly.
        ..lyyY.. lyyY.... ....lyyY
        ..yyYY.. yyYY.... ....yyYY
        ...YY... .YY..... .....YY.)"},

    {.name = "Tile_Calendar_Day_Chinese", .dyes = pads, .lift = 1, .rows = R"(
        .....yy.....
        .3333333333.
        301y1yy1y103
        311111111113
        3m########m3
        3m########m3
        3m########m3
        3m########m3
        3m########m3
        3m########m3
        3m########m3
        3m#e#ee#exm3
        3mxxxxxxxm13
        .3333333333.)"},
    {.name = "Tile_Calendar_Day_Black_Red", .lift = 2, .rows = R"(
        ...m....m...
        .EExEEEExEE.
        ErrMrrrrMrrE
        ERRRRRRRRRRE
        HXXXXXXXXXXH
        HXXXXXXXXXXH
        HXXXXXXXXXXH
        HHHHHHHHHHHH
        HXXXXXXXXXXH
        HXXXXXXXXXXH
        HXXXXXXXXXMH
        .HHHHHHHHHH.)"},
    {.name = "Tile_Calendar_Month", .layers = {{"_Back", marks::A}, {"_Front", marks::fixed}}, .rows = R"(
        ...M.....M...
        333x33333x333
        3000000000003
        3111#####1113
        3222222222223
        m###########m
        m###M#M#M#r#m
        m###########m
        m#M#M#M#M#r#m
        m###########m
        m#M#M#M#M#r#m
        m###########m
        m#M#M#M####xm
        mxxxxxxxxxxm.
        .mmmmmmmmmm..)"},
};
// clang-format on

}  // namespace

void home_clock() {
    drawings(clocks);
    for (const char* name : {"Tile_Clock_1x", "Tile_Clock_2x"}) recipe(name, wall_clock);
    for (const char* name : {"Tile_Clock_Old_Hang_Hand", "Tile_Clock_Old_Upright_Hand"})
        recipe(name, old_hand, "Minute Clock");
    recipe("Tile_Calendar_Day_Number", digit);
}
