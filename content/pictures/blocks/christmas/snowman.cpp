/*
 * Paints a snowman on a canvas of 16 by 32 pixels, and his scarves and hats as pictures of their
 * own. The body is drawn by snow(), since the hat named decides how much of the head's top is
 * wiped away. The clothes are plain drawings on a canvas of the same size, set by their lift, so
 * they fit the body when laid over it.
 */
#include "content/pictures/blocks/drawing.h"
#include "content/pictures/words.h"

// A snowman looks to the right. His head begins 23 units above the ground.
namespace {

using namespace marks;
using P = struct _Palette;

// clang-format off
constexpr const char* body = R"(
    ......bbbb......
    ....bb####bb....
    ...b########b...
    ...b########b...
    ..b####X##X#zb..
    ..b####X##X#zb..
    ..b###k##aooooO.
    ..bz#####oOOAb..
    ...bz##X###zb...
    ...bzz##XXzzb...
    W...bzzzzzzb...W
    WW.b#zzzzzzzb.WW
    .WW##########WW.
    .b#######X###zb.
    b#############zb
    b#############zb
    b########X####zb
    b############zzb
    bz###########zzb
    bz#######X##zzzb
    .bzz#######zzzb.
    ..bzzzzzzzzzzb..
    ...bbbbbbbbbb...)";

// With one colour given, the dye's second colour copies it. The helmet is made of tint A and fixed
// letters, so its lamp keeps the same colours under each dye.
constexpr Drawing::Dye helmets[] = {
    {"_Orange", P::_orange.b._2_5}, {"_Red", P::_red._2_75},   {"_Blue", P::_blue.b._2_25},
    {"_Green", P::_green.b._3},     {"_Brown", P::_brown.b._3}, {"_Pink", P::_pink.a._1},
};

// A grid starts at row 32 minus its rows minus its lift. The top hat, with 9 rows and lift 20,
// fills rows 3 to 11; its line, with 2 rows and lift 22, falls on rows 8 and 9, the hat's two rows
// of '3'.
constexpr Drawing clothes[] = {
    {.name = "Tile_Snowman_Scarf_Standard", .height = 32, .lift = 6, .rows = R"(
        ...3000000013...
        ...3111111123...
        ....30133333....
        ....3013........
        ....3113........
        ....3223........
        ....2.2.........)"},
    {.name = "Tile_Snowman_Scarf_Wool", .height = 32, .lift = 4, .rows = R"(
        ...33.......3...
        ..300#00#00#13..
        ..31x11x11x123..
        ...3013333333...
        ...3##3.........
        ...3013.........
        ...3##3.........
        ...3123.........
        ...3333.........
        ...2.2.2........)"},
    {.name = "Tile_Snowman_Hat_Top", .layers = {{"_Main", A}}, .height = 32, .lift = 20, .rows = R"(
        ....44444444....
        ....40M00124....
        ....40M00124....
        ....40M00124....
        ....40000124....
        ....43333334....
        ....43333334....
        .40M00000001124.
        ..444444444444..)"},
    {.name = "Tile_Snowman_Hat_Top_Line", .height = 32, .lift = 22, .rows = R"(
        ....20000012....
        ....31111123....)"},
    {.name = "Tile_Snowman_Hat_Christmas", .height = 32, .lift = 20, .rows = R"(
        .....EEEE.......
        ...EEeerrE......
        ..EerrrrrrE.....
        .mERRerrrrRE....
        m##mErrrrrRE....
        m#xmerrrrrrRE...
        .mm##########m..
        ..m#x##x##x#xm..
        ...mmmmmmmmmm...)"},
    {.name = "Tile_Snowman_Hat_Wool", .layers = TWO_LAYERS, .height = 32, .lift = 20, .half = true, .rows = R"(
        .......8
        ......80
        ......81
        .....888
        ....8000
        ...80505
        ...81111
        ..855555
        ..806060
        ..888888)"},
    {.name = "Tile_Snowman_Hat_Miner_Main", .dyes = helmets, .height = 32, .lift = 20, .rows = R"(
        ......4444......
        ....44000144....
        ...40#000014MM..
        ...400000012MlM.
        ..4000000112M#M.
        ..4111111112MM..
        .422222222222224
        ..4444444444444.)"},
    {.name = "Tile_Snowman_Hat_Miner_Line", .height = 32, .lift = 22, .rows = R"(
        ...000000011....
        ...111111122....)"},
};
// clang-format on

// A hat leaves none of the head's top to be seen.
Picture snow(std::string_view name) {
    // How many rows go from the top of the head. 0 is a bare head, while -1 marks a name that gets
    // no picture.
    const int hidden = name.ends_with("_Main_Standard")     ? 0
                       : name.ends_with("_Cover_Top")       ? 2
                       : name.ends_with("_Cover_Christmas") ? 1
                                                            : -1;
    // The body's 23 rows, drawn from row 9, end on the canvas's last row. Drawing skips '.', so
    // the wiping needs box(): for a top hat it clears rows 9 and 10.
    if (hidden < 0) return {};
    Marks made(16, 32);
    made.draw(Marks(body), 0, 9);
    made.box(0, 9, 16, hidden, '.');
    return made.cut();
}

}  // namespace

void christmas_snowman() {
    recipe("Tile_Snowman_Main", snow, "Standard Cover Top Christmas");
    drawings(clothes);
}
