/*
 * Holds the sand toys as text, one character to a pixel, and hands them over in a single call. An
 * entry's layers pair a name ending with a set of marks, so the characters in the rows decide
 * which layer a pixel belongs to. Where a row has a space in it, two pictures stand side by side.
 * For both castles these differ only in the top four rows, where the flags wave; the walls below
 * are the same, so a change to them has to be made on both sides. The small castle is 14 columns
 * wide and 13 rows high in each.
 */
#include "content/pictures/blocks/drawing.h"

// Sand castles with their waving flags, and toys.
namespace {

using namespace marks;

// clang-format off
constexpr Drawing things[] = {
    {.name = "Tile_Sand_Castle_Small", .layers = {{"_Stick", C}, {"_Castle", fixed}, {"_Flag", A}}, .rows = R"(
        ......';00.... ......';..00..
        ......';11101. ......';01112.
        ......';2211.. ......';112...
        ......';...... ......';2.....
        ..YY..YY..YY.. ..YY..YY..YY..
        ..YaYYaaYYaL.. ..YaYYaaYYaL..
        ..YaaaaaaaYL.. ..YaaaaaaaYL..
        ...YYYYYYYL... ...YYYYYYYL...
        ...YaaaaaYL... ...YaaaaaYL...
        ..YaYaLLaaYL.. ..YaYaLLaaYL..
        ..YaaLDDLaYL.. ..YaaLDDLaYL..
        .YaaaLDDLaYYL. .YaaaLDDLaYYL.
        YYYYYLDDLYYYLL YYYYYLDDLYYYLL)"},
    {.name = "Tile_Sand_Castle_Middle",
     .layers = {{"_Stick", C}, {"_Castle", fixed}, {"_Flag_Right", A}, {"_Flag_Left", B}}, .rows = R"(
        .....55';00..... ...55..';..00...
        ..65666';11101.. ..76665';01112..
        ...6677';2211... ....766';112....
        .......';....... ......7';2......
        .....Y.YY.L..... .....Y.YY.L.....
        .....YaaaaL..... .....YaaaaL.....
        Y.Y.LYaaaYLY.Y.L Y.Y.LYaaaYLY.Y.L
        YaaaLYaDDYLYaaaL YaaaLYaDDYLYaaaL
        YaaYLYaDDYLYaaYL YaaYLYaDDYLYaaYL
        .YYL.YaaaYL.YYL. .YYL.YaaaYL.YYL.
        .YaLYYYYYYYYYaL. .YaLYYYYYYYYYaL.
        .YDLaaaaaaaaYDL. .YDLaaaaaaaaYDL.
        .YaLaYaLLaaaYaL. .YaLaYaLLaaaYaL.
        .YaLaaLDDLaYYaL. .YaLaaLDDLaYYaL.
        YaaLaaLDDLaaYaYL YaaLaaLDDLaaYaYL
        YYYYYYLDDLYYYYLL YYYYYYLDDLYYYYLL)"},
    {.name = "Tile_Sand_Bucket", .layers = {{"_Sand", C}, {"_Back", B}, {"_Front", A}}, .rows = R"(
        ...888888...
        ..8......8..
        .8..'':;..8.
        .8.'':::;.8.
        888888888888
        800000000018
        .8666666668.
        .8011111168.
        .8011111168.
        ..80111168..
        ..81111168..
        ..88888888..)"},
    {.name = "Tile_Sand_Bucket_Shovel_Right", .layers = {{"_Sand", C}, {"_Back", B}, {"_Front", A}}, .rows = R"(
        ..........888.
        .........81.18
        .........88188
        ........8188..
        ......8818....
        ....'80118....
        ...''81168;...
        .888888888888.
        .800000000018.
        ..8866666688..
        ..8081111868..
        ..8018888168..
        ...80111168...
        ...81111168...
        ...88888888...)"},
    {.name = "Tile_Sand_Shovel", .layers = TWO_LAYERS, .rows = R"(
        ..777........
        .7007........
        70..7........
        70.17........
        .77117.......
        ....717.77...
        .....717007..
        ......710107.
        .....70161117
        .....70116117
        ......7111117
        .......711117
        ........77777)"},
    {.name = "Tile_Beach_Life_Buoy", .half = true, .rows = R"(
        .....EEE .....OOO
        ...MMeee .wwOOaaa
        ..M##rrr w.O##ooo
        .M###rrr wO###ooo
        .M###xEE .O###xOO
        Eer#xM.. .Oa#xO..
        EerrE... OaooO...
        EerrE... OaooO...
        ErrrE... OoooO...
        ERr##M.. .Oo##O..
        .M####EE .O####OO
        .Mx##eee wOx##aaa
        ..Mxxrrr w.Oxxooo
        ...MMRRR .wwOOooo
        .....EEE .....OOO)"},
};
// clang-format on

}  // namespace

// The one way out for the table above, which is local to its file: the `things` of shade.cpp is a
// different table, and the two do not clash. Nothing is handed over until this function is called.
// A new toy needs only another entry, since the table is passed as a whole.
void beach_sand() { drawings(things); }
