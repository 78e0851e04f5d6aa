// Flowers, clover, the torch and roots.
#include "content/pictures/character/held/design.h"
// clang-format off

namespace held_thing {

namespace {

constexpr std::string_view torch_flame = R"(
    ....1.....
    ....11....
    ...111....
    ...1111..1
    .1.11111.1
    .111101111
    1111001111
    1110000111
    1100000011
    1100000011
    .11000011.
    ..110011..)";

// Each entry is one grid that .layers shares out among parts: before the colon stands a part's
// ending, after it the characters that belong to it, with @ where the grid is drawn in letters. In
// Flower_Step_2 the digits make _Front and the letters _Back. .x and .y locate one point, counted
// from the grid's top left, that the pieces of a thing have in common. The flower's _Middle has 6
// and 18, its red heart 2 and 14, so the heart starts four columns and four rows further in and
// lies exactly on the pixels marked 5 to 9.
constexpr Design designs[] = {
    {.stem = "Flower_Single", .layers = "_Back:@", .x = 4, .y = 11, .rows = R"(
        ...gG...
        ...gG...
        ...gG...
        ...gG.nn
        nn.gGngG
        gnngGgG.
        .GggG...
        ...gG...
        ...gG...
        ...gG...
        ...gG...
        ...gG...
        ...gG...
        ...gG...)"},
    {.stem = "Flower_Single", .layers = "_Middle:01234 _Front_Standard:56789", .x = 6, .y = 18, .rows = R"(
        .....00.....
        ....0001....
        ....0011....
        000.2112.000
        000115511001
        011155661112
        .1125667212.
        ...217712...
        ..00122101..
        ..001..011..
        ..012..112..
        ...22...22..)"},
    // A poppy has a dark heart, a daisy a yellow one.
    {.stem = "Flower_Single", .layers = "_Front_Red:@", .x = 2, .y = 14, .rows = R"(
        .HH.
        HYYH
        HYYH
        .HH.)", .bare = true},
    {.stem = "Flower_Single", .layers = "_Front_White:@", .x = 2, .y = 14, .rows = R"(
        .ly.
        llyY
        yyYY
        .YY.)", .bare = true},
    {.stem = "Flower_Step_2", .layers = "_Back:@ _Front:01234", .x = 7, .y = 18, .rows = R"(
        ........00....
        .......0110...
        ......01yY12..
        ......01YY12..
        .......1122...
        ..00....22....
        .0110...gG....
        01yY12..gG....
        01YY12..gG....
        .1122..gG.....
        ..22g..gG..nn.
        ....gG.gG.ngG.
        .....gGgGngG..
        ......gGGG....
        ......gG......
        ......gG......
        ......gG......
        ......gG......
        ......gG......
        ......gG......
        ......gG......)"},
    {.stem = "Flower_Step_1", .layers = "_Back:@ _Front:01234", .x = 5, .y = 15, .rows = R"(
        .0..00..1.
        .00.01.12.
        .00101112.
        .01101122.
        .01112122.
        ..111222..
        ...1222...
        ....gG....
        n...gG...n
        ng..gG..ng
        .gg.gG.ngG
        .GgggGngG.
        ..GGgGgG..
        ....gG....
        ....gG....
        ....gG....
        ....gG....
        ....gG....)"},
    {.stem = "Rose", .layers = "_Back:@", .x = 5, .y = 12, .rows = R"(
        ....GN....
        ....GN....
        ....GN....
        ...GGGN...
        ....GN..gg
        ....GN.gGG
        gg..GNgGG.
        GGg.GN....
        .GGgGN....
        ....GNG...
        ....GN....
        ....GN....
        ....GN....
        ....GN....
        ....GN....)"},
    {.stem = "Rose", .layers = "_Middle:1234 _Front:0", .x = 4, .y = 17, .rows = R"(
        ..0000..
        .022210.
        02002101
        02120201
        10222011
        01000112
        00110122
        .001122.
        ..1122..)"},
    {.stem = "Clover_Three_Leaf", .layers = "_Back:@", .x = 1, .y = 10, .rows = R"(
        gG
        gG
        gG
        gG
        gG
        gG
        gG
        gG
        gG
        gG
        gG
        gG
        gG)"},
    {.stem = "Clover_Four_Leaf", .layers = "_Back:@", .x = 1, .y = 10, .rows = R"(
        gG
        gG
        gG
        gG
        gG
        gG
        gG
        gG
        gG
        gG
        gG
        gG
        gG)"},
    {.stem = "Clover_Three_Leaf", .layers = "_Front:@", .x = 7, .y = 18, .rows = R"(
        ....gg..gg....
        ...gnnggggG...
        ...gnggggGG...
        ....ggggGG....
        .....gggG.....
        .gg...gG...gg.
        gnngg.NN.gnngG
        gnggggNNgggggG
        .gggGG..GgggG.
        gggGG....gggGG
        .GG........GG.)"},
    {.stem = "Clover_Four_Leaf", .layers = "_Front:@", .x = 7, .y = 19, .rows = R"(
        ..ggg....ggg..
        ..gnng..gnng..
        gggngg..gngggG
        gnnggg..gggggG
        gngggg..ggggGG
        .ggGGGNNGGGGG.
        ......NN......
        .gggggNNggggg.
        gnnggG..gngggG
        gngggG..ggggGG
        GGgggG..gggGGG
        ..ggGG..ggGG..
        ..GGG....GGG..)"},
    {.stem = "Torch", .layers = "_Back:@", .x = 3, .y = 10, .rows = R"(
        cCcCcC
        mxmmMM
        .MMMM.
        .dwwW.
        ..wW..
        ..wW..
        ..wW..
        ..wW..
        ..wW..
        ..wW..
        ..wW..
        ..wW..
        ..wW..
        ..WW..)"},
    {.stem = "Torch", .layers = "_Middle_1:1 _Front_1:0", .x = 5, .y = 21, .rows = torch_flame, .bare = true},
    {.stem = "Torch", .layers = "_Middle_2:1 _Front_2:0",
     .x = 5, .y = 21, .rows = torch_flame, .bare = true, .mirrored = true},
    // Roots are held by their leaves, tip first.
    {.stem = "Carrot_Small", .layers = ":@", .x = 3, .y = 10, .rows = R"(
        ..aO..
        ..oO..
        .aooO.
        .aoOO.
        .OooO.
        aoooOO
        aooOOO
        aoooOO
        .ooOO.
        ..gG..
        ..gG..
        .ngGg.
        ng.GgG
        g..G.G)"},
    {.stem = "Carrot_Large", .layers = ":@", .x = 4, .y = 15, .rows = R"(
        ...aO...
        ...oO...
        ..aooO..
        ..aoOO..
        ..OooO..
        .aooooO.
        .aoooOO.
        .OOoooO.
        aaooooOO
        aooooOOO
        aoooooOO
        aOOoooOO
        .ooooOO.
        ...gG...
        ...gG...
        ..ngGg..
        .nggGgG.
        ng.gG.gG
        ng.gG.gG
        ...G....)"},
    {.stem = "Daikon_Small", .layers = ":@", .x = 3, .y = 11, .rows = R"(
        ..x...
        ..#m..
        .##xm.
        .##mm.
        .m#xm.
        ###xxm
        ###xmm
        ###xxm
        nnnnng
        .nngg.
        ..gG..
        ..gG..
        .ggGG.
        gG.GGG
        G..G.G)"},
    {.stem = "Daikon_Large", .layers = ":@", .x = 4, .y = 17, .rows = R"(
        ...x....
        ...#m...
        ..##xm..
        .###xxm.
        .###xmm.
        .m##xxm.
        ####xxxm
        ####xxmm
        ####xxxm
        mm##xxxm
        ####xxxm
        #n#nxnxn
        nnnnnngg
        .nnnngg.
        ...gG...
        ...gG...
        ...gG...
        ..ggGG..
        .gGgGGG.
        gG.gG.GG
        gG.gG.GG
        ...G....)"},
};

}

// Hands out the table without copying it. The array is constexpr at namespace scope and lives for
// the whole run, so the span stays valid after the call. Its length comes from the array, so a new
// entry needs no count elsewhere. The fields of an entry must keep the order stem, layers, x, y,
// rows, bare, mirrored, as C++ takes designated initializers only in the order of declaration; one
// that is left out, like .mirrored in the first flame, gets its default.
std::span<const Design> nature() { return designs; }

}
