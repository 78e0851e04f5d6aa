/*
 * Holds small household ornaments as one table of finished drawings, with no shape worked out in
 * code. Three ways of colouring meet in it. Marks in letters bring their own colours, as in the
 * panda and the ribbons; digits can take a dye, as in the teddy bear; and layers split one drawing
 * into parts, as in the tissue box and the candle stands. To change how an ornament is coloured,
 * change the kind of mark in its rows together with its dyes or layers.
 */
#include "content/pictures/blocks/drawing.h"

// Tissues, candle stands, dolls and ribbons.
namespace {

using P = struct _Palette;
// Used by the teddy bear, the one ornament with dyes. Its fur is in digits and changes with the
// dye; the letters among them, such as f, H and r, stay the same in all three furs. Each dye names
// a single colour.
constexpr Drawing::Dye furs[] = {
    {"_Brown_B", P::_brown.b._1_75}, {"_Orange_B", P::_orange.b._2}, {"_Pink", P::_pink.a._0_75}};

// clang-format off
#define STAND {{"_Stand_3", marks::B}, {"_Stand_2", marks::A}, {"_Stand_1", marks::C}, {"_Candle", marks::fixed}}
// STAND lists its parts by tint, and the numbers do not follow the letters: B is _Stand_3, A is
// _Stand_2 and C is _Stand_1. Candle and flame are in letters and go to the fixed layer. Each
// candle stand has two pictures side by side, parted by a space, which differ just in the flames:
// on stands with one or three candles the flame leans the other way, and on the two stands with
// five it sits one row lower. The rows below the flames must stay alike in both pictures, or the
// stand itself would move with the flame.
constexpr Drawing ornaments[] = {
    {.name = "Tile_Tissue_Box", .layers = THREE_LAYERS(marks::fixed, marks::B, marks::A), .rows = R"(
        ......m.....
        ...mmm#m....
        ...m####m...
        ....m#x#m...
        ....m#xm....
        .8888888888.
        800000000008
        855505550558
        850555055508
        866666666668
        888888888888)"},
    {.name = "Tile_Home_Object_Roll_Paper_Right", .lift = 3, .rows = R"(
        ..MMMMMMMM..
        .M#####M##M.
        M#####M####M
        M#####M#WW#M
        M#####M#WW#M
        M#####M####M
        M#####MM##M.
        Mx#x#xM.MM..
        M#####M.....
        M#####M.....
        .MM.MM......)"},
    {.name = "Tile_Home_Toilet_Roll_Paper_Right", .lift = 3, .rows = R"(
        ..JJJJJJJ..
        .Jzzzzzzzj.
        JjjjjjjMMMJ
        .m####M###M
        .m####M#W#M
        .m####M###M
        .m####mMMM.
        .mx#x#m....
        .m####m....
        .m####m....
        .mmmmmm....)"},

    {.name = "Tile_Candle_Stand_1_Short", .layers = STAND, .rows = R"(
        ....o..... .....o....
        ....yo.... ....oy....
        ....ly.... ....yl....
        ....C..... ....C.....
        ....#f.... ....#f....
        ....#f..7. ....#f..7.
        ....#s.7.7 ....#s.7.7
        .7''''117. .7''''117.
        ..777777.. ..777777..)"},
    {.name = "Tile_Candle_Stand_1_Middle", .layers = STAND, .rows = R"(
        ..o... ...o..
        ..yo.. ..oy..
        ..ly.. ..yl..
        ..C... ..C...
        ..#f.. ..#f..
        ..#f.. ..#f..
        ..#s.. ..#s..
        7''117 7''117
        .7777. .7777.
        ..'7.. ..'7..
        ..17.. ..17..
        .''17. .''17.
        777777 777777)"},
    {.name = "Tile_Candle_Stand_1_Long", .layers = STAND, .rows = R"(
        ..o... ...o..
        ..yo.. ..oy..
        ..ly.. ..yl..
        ..C... ..C...
        ..#f.. ..#f..
        ..#f.. ..#f..
        ..#s.. ..#s..
        7''117 7''117
        .7777. .7777.
        ..'7.. ..'7..
        .'117. .'117.
        ..17.. ..17..
        ..'7.. ..'7..
        ..17.. ..17..
        .''17. .''17.
        777777 777777)"},
    {.name = "Tile_Candle_Stand_3_Standard", .layers = STAND, .rows = R"(
        ......o....... .......o......
        ......yo...... ......oy......
        ..o...ly...o.. .o....yl....o.
        .oy...#f...yo. .yo...#f...oy.
        .yl...#f...ly. .ly...#f...yl.
        .#f...#s...#f. .#f...#s...#f.
        .#f..''17..#f. .#f..''17..#f.
        .#s...'7...#s. .#s...'7...#s.
        ''17..17..''17 ''17..17..''17
        .17...'7...17. .17...'7...17.
        ..711'117117.. ..711'117117..
        ......17...... ......17......
        ......'7...... ......'7......
        .....''17..... .....''17.....
        ....777777.... ....777777....)"},
    {.name = "Tile_Candle_Stand_5_Standard", .layers = STAND, .half = true, .rows = R"(
        .o..o..o ........
        .y..y..y .o..o..o
        .l..l..l .y..y..y
        .#..#..# .#..#..#
        .#..#..# .#..#..#
        .f..f..f .f..f..f
        ''1''1.' ''1''1.'
        .7..7..1 .7..7..1
        .'1'1'1' .'1'1'1'
        ..777771 ..777771
        .......7 .......7
        ......1' ......1'
        .....1'' .....1''
        ....7777 ....7777)"},
    {.name = "Tile_Candle_Stand_5_Round", .layers = STAND, .half = true, .rows = R"(
        .......o ........
        ....o..y .......o
        ....y..l ....o..y
        .o..l..# ....y..#
        .y..#..# .o..#..#
        .l..#..f .y..#..f
        .#..f.1' .#..f.1'
        .#.''1.1 .#.''1.1
        .f..1..' .f..1..'
        ''1..771 ''1..771
        .1.....' .1.....'
        ..1....1 ..1....1
        ...7777' ...7777'
        .......7 .......7
        .....1'' .....1''
        ....7777 ....7777)"},

    {.name = "Tile_Home_Object_Doll_Teddy_Bear", .dyes = furs, .half = true, .rows = R"(
        .44...
        4f1444
        410000
        .41111
        .41H11
        .411fH
        .421ff
        ..44rR
        .40r1r
        4031ff
        4431ff
        41142f
        4ff422
        .44444)"},
    {.name = "Tile_Home_Object_Doll_Panda", .rows = R"(
        .XX......XX...
        XHHmmmmmmHHX..
        XH########HX.g
        .m#HH##HH#m.gG
        .m#H#xx#H#m.G.
        .m###HH###mgG.
        .mk######km.G.
        ..mmxxxxmm.nG.
        .XXXXXXXXXXXG.
        XHHm####mHHHG.
        XHm######mm.G.
        .XXm####mXX...
        XmHHxxxxHHmX..
        .HHHmmmmHHH...)"},

    {.name = "Tile_Home_Object_Decoration_Ribbon_Suspend_Color", .hangs = true, .rows = R"(
        .rr..........vv.
        r..R........v..V
        r..yy......bb..V
        .Ry..Y.gg.b..BV.
        ..y..Yg..Gb..B..
        ...YY.g..G.BB...
        .......GG.......)"},
    {.name = "Tile_Home_Object_Decoration_Ribbon_Suspend_Pink_A__Orange_B__Green_A__Blue_A", .hangs = true,
     .rows = R"(
        ##............##
        pp###......###jj
        pppP.######.jjjJ
        pppPaaaYnnngjjjJ
        .pP.aaaYnnng.jJ.
        .pP.aaaYnnng.jJ.
        .P...aY..ng...J.
        .....aY..ng.....
        .....Y....g.....)"},
};
// clang-format on

}  // namespace

// No recipe is needed here: a new ornament is one more entry in the table.
void home_ornaments() { drawings(ornaments); }
