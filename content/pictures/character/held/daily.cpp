// Things of the household.
#include "content/pictures/character/held/design.h"
// clang-format off

namespace held_thing {

namespace {

// Cloth in the first pair of tints, stick in the third. The line around the cloth becomes 4 and so
// falls into _Middle with the darker cloth. The stick is drawn in =, which is its own line, so it
// gets no outline and stays two pixels wide. Player_Handheld_Umberlla_Close_Front, for example,
// holds nothing but the 0 pixels.
constexpr std::string_view umbrella = "_Back:*+= _Middle:1234 _Front:0";
// The sole uses the first pair and the upper part the second, so the two can be tinted apart. Each
// brings its own line, 4 or 9. Where both touch an empty pixel, the neighbour above decides, then
// left, right and below: in Shoe_Sandal_Side, the pixel over the first 5 has a 0 to its left and
// the 5 below, so it becomes 4 and goes to _Back_Back.
constexpr std::string_view two_pairs = "_Back_Back:1234 _Back_Front:0 _Front_Back:6789 _Front_Front:5";
// The strap is in the third tint and lies in front of the sole. Seen from above it is drawn in *,
// which gets a line of =. From the side and the front it is drawn in = itself, which gets none, so
// there it stays one pixel thin.
constexpr std::string_view flip_flop = "_Back:1234 _Middle:0 _Front:*+=";
// The line break after the opening bracket adds no row, and the indentation is skipped, so this is
// 4 pixels wide and 10 high. Gripped at 2, 8, it covers columns 30 to 33 and rows 24 to 33 of the
// canvas. The dots beside the e pixels take the line of e rather than that of H, as the neighbours
// at the sides are asked before the one below.
constexpr std::string_view remote = R"(
    .ee.
    HrHH
    HHHH
    HxHx
    HHHH
    HxHx
    HHHH
    HjHy
    HHHH
    HHHH)";

// Gripped at 3, 14, it covers columns 29 to 34 and rows 18 to 24, so its last row lies over the
// wick, the top row of the candle. The grip is half its width, so the mirrored second frame covers
// the same columns. Only the tip is uneven: it jumps from column 31 to 32, and that is the
// flicker. A change to the width needs a new grip.
constexpr std::string_view small_flame = R"(
    ..1...
    ..11..
    .1111.
    .1001.
    110011
    100001
    .1001.)";

// The lamp's glass has five open rows, 36 to 40 on the canvas, and this flame is five rows high.
// The grip of -4 starts it at 32 + 4 = 36, so it fills them exactly. Its columns, 29 to 34, stay
// inside the opening, which runs from 28 to 35. As with the candle, only the tip moves in the
// mirrored frame.
constexpr std::string_view lamp_flame = R"(
    ..1...
    ..11..
    .1001.
    110011
    .1001.)";

// A stem may stand here more than once, if the endings in its layers differ: the search goes on
// when a design lacks the wanted one. So the candle has an outline while its flames are bare, and
// each flame frame has its own entry. Plunger_Pole_Standard uses this too: its _Front part is bare
// and brings its own 4 at the sides, in columns 30 to 33 like the outlined pole behind it, so no
// line closes its lower end across the pole.
constexpr Design designs[] = {
    {.stem = "Tissue_1", .layers = ":@", .x = 2, .y = 6, .rows = R"(
        ....#...
        ..####..
        .###x##.
        ####x###
        ###x###x
        .##x##x.
        .#x#xm..
        ..#xm...)"},
    {.stem = "Tissue_2", .layers = ":@", .x = 3, .y = 3, .rows = R"(
        .##.##.
        ###x###
        #x###x#
        ##x#x##
        .#x#xm.
        .##.mm.)"},
    // Umbrellas are gripped 13 pixels below the middle.
    {.stem = "Umberlla_Close", .layers = umbrella, .x = 4, .y = 9, .rows = R"(
        ...==...
        ...==...
        ...01...
        ...01...
        ...01...
        ..0012..
        ..0102..
        ..0102..
        ..0112..
        ..0102..
        .001012.
        .010012.
        .333333.
        .010102.
        00101012
        01001012
        0.1..1.2
        ...==...
        ...==...
        ...==...
        ...==...
        ...==...
        ...==...
        ...==...
        ...==...
        ==.==...
        ==.==...
        .===....)"},
    {.stem = "Umberlla_Change", .layers = umbrella, .x = 8, .y = 19, .rows = R"(
        .......==.......
        .......==.......
        .......01.......
        ......0012......
        ......0012......
        .....010012.....
        .....010012.....
        ....01100112....
        ....01100112....
        ...0011001102...
        ...0110000112...
        ..001100001102..
        ..001100001102..
        .00111000011102.
        .00110000001102.
        0011100000011102
        0.11.00..00.11.2
        .......==.......
        .......==.......
        .......==.......
        .......==.......
        .......==.......
        .......==.......
        .......==.......
        .......==.......
        .......==.......
        .......==.......
        .......==.......
        .......==.......
        .......==.......
        .......==.......
        .......==.......
        .......==.......
        .......==.......
        ....==.==.......
        ....==.==.......
        .....===........)"},
    {.stem = "Shoe_Bottom", .layers = "_Back:1234 _Front:0", .x = 4, .y = 12, .rows = R"(
        ..1111..
        .100001.
        11111111
        10000001
        11111111
        10000001
        .111111.
        .122221.
        .122221.
        .111111.
        .100001.
        .111111.
        .100001.
        ..1111..)"},
    {.stem = "Shoe_Flip_Flop_Top", .layers = flip_flop, .x = 4, .y = 15, .rows = R"(
        .0001...
        0000001.
        000*0001
        000**001
        00****01
        0**00**1
        **0000**
        *000001*
        .000001.
        ..00001.
        ..00001.
        .000001.
        .000001.
        .000001.
        .000011.
        ..1111..)"},
    {.stem = "Shoe_Flip_Flop_Side", .layers = flip_flop, .x = 2, .y = 12, .rows = R"(
        .10...
        110...
        110...
        110==.
        110..=
        110..=
        110.=.
        110=..
        110...
        110...
        110...
        110...
        110...
        .10...)"},
    {.stem = "Shoe_Flip_Flop_Front", .layers = flip_flop, .x = 4, .y = 6, .rows = R"(
        ...==...
        ..=00=..
        .=0000=.
        1=0000=1
        10000001
        11000011
        .111111.)"},
    {.stem = "Shoe_Sandal_Top", .layers = two_pairs, .x = 4, .y = 15, .rows = R"(
        .0001...
        0000001.
        00000001
        55566677
        88888888
        00000001
        00000001
        55566677
        88888888
        ..00001.
        ..00001.
        .000001.
        .000001.
        .000001.
        .000011.
        ..1111..)"},
    {.stem = "Shoe_Sandal_Side", .layers = two_pairs, .x = 2, .y = 12, .rows = R"(
        .10...
        110...
        110...
        11655.
        11666.
        110...
        116555
        116666
        110...
        110...
        110...
        110...
        110...
        .10...)"},
    {.stem = "Shoe_Sandal_Front", .layers = two_pairs, .x = 4, .y = 6, .rows = R"(
        ..5555..
        .566665.
        66222266
        76000067
        10000001
        11000011
        .111111.)"},
    {.stem = "Shoe_Slipper_Top", .layers = two_pairs, .x = 4, .y = 15, .rows = R"(
        .55556..
        5555556.
        55555566
        55500566
        55501566
        55555566
        66666667
        88888888
        .222222.
        ..00001.
        ..00001.
        .000001.
        .000001.
        .000001.
        .000011.
        ..1111..)"},
    {.stem = "Shoe_Slipper_Side", .layers = two_pairs, .x = 2, .y = 12, .rows = R"(
        .166..
        11656.
        116556
        116556
        116556
        116666
        117777
        110...
        110...
        110...
        110...
        110...
        110...
        .10...)"},
    {.stem = "Shoe_Slipper_Front", .layers = two_pairs, .x = 4, .y = 6, .rows = R"(
        ..5555..
        .555556.
        65555566
        66666667
        76666677
        10000001
        .111111.)"},
    {.stem = "Watering_Can", .layers = "_Back:1234 _Middle:0 _Front:@", .x = 1, .y = 5, .rows = R"(
        ..................x.
        .....3333333.....xxm
        ....000000011...1xmM
        .1110#0000111..11.M.
        11..0#0000111.11....
        1...0#000011111.....
        11..0000001112......
        .111000001112.......
        ....222222222.......)"},
    {.stem = "Tv_Remote_1", .layers = ":@", .x = 2, .y = 8, .rows = remote},
    // Pointed at the set, it is seen from its side.
    {.stem = "Tv_Remote_2", .layers = ":@", .x = 2, .y = 2, .rows = R"(
        ...j.x.r..
        HHHHHHHHHe
        HMMMMMMMHe)"},
    {.stem = "Candle", .layers = "_Back:01234@", .x = 2, .y = 8, .rows = R"(
        .44.
        0001
        0011
        0102
        0112
        0112
        0112
        0112
        0112
        1122)"},
    {.stem = "Candle", .layers = "_Middle_1:1 _Front_1:0", .x = 3, .y = 14, .rows = small_flame, .bare = true},
    {.stem = "Candle", .layers = "_Middle_2:1 _Front_2:0",
     .x = 3, .y = 14, .rows = small_flame, .bare = true, .mirrored = true},
    {.stem = "Oil_Lamp_Standard", .layers = "_Back:234 _Middle:1 _Front:0", .x = 6, .y = 2, .rows = R"(
        ....4444....
        ...4....4...
        ...4.44.4...
        ...440144...
        ..40001114..
        .4444444444.
        .1........2.
        41........24
        41........24
        41........24
        .1........2.
        .4444444444.
        400001111224
        .4444444444.)", .bare = true},
    {.stem = "Oil_Lamp_Fire", .layers = "_Back_1:1 _Front_1:0", .x = 3, .y = -4, .rows = lamp_flame, .bare = true},
    {.stem = "Oil_Lamp_Fire", .layers = "_Back_2:1 _Front_2:0",
     .x = 3, .y = -4, .rows = lamp_flame, .bare = true, .mirrored = true},
    {.stem = "Plunger_Pole_Standard", .layers = "_Full:01234 _Back:01234", .x = 1, .y = 11, .rows = R"(
        02
        02
        02
        02
        02
        02
        02
        02
        02
        02
        02
        02
        02
        02
        02
        02)"},
    {.stem = "Plunger_Pole_Standard", .layers = "_Front:01234", .x = 2, .y = 11, .rows = R"(
        4024
        4024
        4024
        4024
        4024
        4024
        4024
        4024)", .bare = true},
    {.stem = "Plunger_Pole_Closestool", .layers = ":01234", .x = 1, .y = 4, .rows = R"(
        02
        02
        02
        02
        02
        02
        02
        02
        02
        02
        02
        02
        02)"},
    {.stem = "Plunger_Head_Standard", .layers = "_Back:1234 _Front:0", .x = 5, .y = 17, .rows = R"(
        0000011112
        .33333333.
        .00011112.
        .00011112.
        ..001112..
        ...1122...
        ...0112...)"},
    {.stem = "Plunger_Head_Flat", .layers = "_Back:1234 _Front:0", .x = 7, .y = 14, .rows = R"(
        00000001111122
        .000001111122.
        ....001122....
        .....0112.....)"},
};

}

// The table is constant and lasts as long as the program, so the span stays valid.
std::span<const Design> daily() { return designs; }

}
