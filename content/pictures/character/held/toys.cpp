// Toys, instruments and things for festivals.
#include "content/pictures/character/held/design.h"
// clang-format off

namespace held_thing {

namespace {

// The split shared by the three gift boxes. Digits 0 to 4 draw the box and 5 to 9 the ribbon with
// its bow, and in each five the first digit gets a part of its own while the other four share one.
// In the row 00000055000001 of Gift_Box_Front the zeros go to _Back_Front, the last 1 to
// _Back_Back and the two fives to _Front_Front. A digit moved from one five to the other moves its
// pixel from box to ribbon, so shading has to stay within its own five.
constexpr std::string_view gift = "_Back_Back:1234 _Back_Front:0 _Front_Back:6789 _Front_Front:5";
// The split for the handle of the kendama; its ball has a finer one of its own. In the row
// 0111011112 of Kendama_Top_1 the zeros in columns 0 and 4 go to _Front and the rest to _Back. The
// three Top grids have x at half their width, 5 of 10, 4 of 8 and 3 of 6, and y at 6, so the stick
// stays put while the cups turn. Kendama_Bottom has y -2, which starts it two rows below the
// shared point, where its stick meets the last three rows of the Top grids in the same two
// columns.
constexpr std::string_view wood = "_Back:1234 _Front:0";
// Within a set, .x and .y keep the still part in place while the rest changes. The three bubble
// wands have 3 and 7 throughout though their grids widen from 6 to 8 to 10 columns, so the handle
// stays and the film grows to the right. Whistle_Side_2 opens with a blank row and has y 3 instead
// of 2, which leaves its drawing as high as Whistle_Side_1. The era signs have 5 and 9 against the
// sheet's 8 and 12, so they start three columns and rows inside it, past the frame of two.
constexpr Design designs[] = {
    {.stem = "Bottle_Bubble_Color", .layers = ":@", .x = -1, .y = 11, .rows = R"(
        .pppp.
        p#---p
        p----p
        p----p
        .pppp.
        ..pp..
        .####.
        errrrR
        aooooO
        lyyyyY
        nggggG
        zjjjjJ
        .vvvV.)"},
    {.stem = "Bottle_Bubble_Yellow", .layers = ":@", .x = -1, .y = 11, .rows = R"(
        .oooo.
        o#---o
        o----o
        o----o
        .oooo.
        ..oo..
        .####.
        llyyyY
        ly#yyY
        l#z#yY
        ly#yyY
        lyyyYY
        .YYYY.)"},
    {.stem = "Bottle_Bubble_Green", .layers = ":@", .x = -1, .y = 11, .rows = R"(
        .yyyy.
        y#---y
        y----y
        y----y
        .yyyy.
        ..yy..
        .####.
        nngggG
        ng#ggG
        n#z#gG
        ng#ggG
        ngggGG
        .GGGG.)"},
    {.stem = "Bottle_Bubble_Blue", .layers = ":@", .x = -1, .y = 11, .rows = R"(
        .yyyy.
        y#---y
        y----y
        y----y
        .yyyy.
        ..yy..
        .####.
        zzjjjJ
        zj#jjJ
        z#z#jJ
        zj#jjJ
        zjjjJJ
        .JJJJ.)"},
    {.stem = "Bottle_Bubble_Pink", .layers = ":@", .x = -1, .y = 11, .rows = R"(
        .jjjj.
        j#---j
        j----j
        j----j
        .jjjj.
        ..jj..
        .####.
        kkpppP
        kp#ppP
        k#z#pP
        kp#ppP
        kpppPP
        .PPPP.)"},
    {.stem = "Bottle_Bubble_White", .layers = ":@", .x = -1, .y = 11, .rows = R"(
        .jjjj.
        j#---j
        j----j
        j----j
        .jjjj.
        ..jj..
        .####.
        ##xxxm
        #x#xxm
        ##z#xm
        #x#xxm
        #xxxmm
        .mmmm.)"},
    // The wand is gripped 2 pixels below the middle. Its film swells as it is blown.
    {.stem = "Bottle_Bubble_Stick_1", .layers = ":@", .x = 3, .y = 7, .rows = R"(
        .lyyY.
        ly--yY
        y-#--Y
        y----Y
        yy--YY
        .yYYY.
        ..yY..
        ..yY..
        ..yY..
        ..yY..
        ..yY..)"},
    {.stem = "Bottle_Bubble_Stick_2", .layers = ":@", .x = 3, .y = 7, .rows = R"(
        .lyyY...
        ly--yzz.
        y----#-z
        y------z
        yy--Yzz.
        .yYYY...
        ..yY....
        ..yY....
        ..yY....
        ..yY....
        ..yY....)"},
    {.stem = "Bottle_Bubble_Stick_3", .layers = ":@", .x = 3, .y = 7, .rows = R"(
        .lyyYzzz..
        ly--y-##z.
        y------#-z
        y--------z
        yy--Y---z.
        .yYYYzzz..
        ..yY......
        ..yY......
        ..yY......
        ..yY......
        ..yY......)"},
    {.stem = "Whistle_Side_1", .layers = ":01234", .x = 1, .y = 2, .rows = R"(
        0000400.
        11101112
        ...01412
        ...11122
        ....222.)"},
    {.stem = "Whistle_Side_2", .layers = ":01234", .x = 1, .y = 3, .rows = R"(
        ........
        00004002
        11101412
        ...01112
        ...11122
        ....222.)"},
    {.stem = "Whistle_Front_1", .layers = ":01234", .x = 2, .y = 2, .rows = R"(
        .00.
        0440
        0112
        0112
        .22.)"},
    {.stem = "Whistle_Front_2", .layers = ":01234", .x = 3, .y = 2, .rows = R"(
        ..00..
        .0440.
        001122
        011122
        .1222.)"},
    // Its notes start 15 pixels right of the middle and 10 below it: there is its bell.
    {.stem = "Trumpet", .layers = "_Input:*+= _Middle_Back:1234 _Middle_Front:0 _Output_Back_1:6789 _Output_Front_1:5",
     .x = 4, .y = -5, .rows = R"(
        .................56
        ......0.0.0.....556
        ......1.1.1...55566
        *+00000000005555667
        ++11010101116666677
        ....0101012...66777
        ...00101012.....777
        ...1.....12......77
        ...1111122.........)"},
    {.stem = "Trumpet", .layers = "_Output_Back_2:6789 _Output_Front_2:5", .x = 4, .y = -4, .rows = R"(
        ..................56
        .................556
        ................5556
        ..............555666
        ...........+55556667
        ...........+66666677
        ..............667777
        ................6777
        .................777
        ..................77)"},
    // A toy sword of light, with a horned guard.
    {.stem = "Light_Saber", .layers = "_Back:*+= _Middle:12 _Front:0", .x = 4, .y = 29, .rows = R"(
        ...11...
        ..1001..
        ..1001..
        ..1001..
        ..1001..
        ..1001..
        ..1001..
        ..1001..
        ..1001..
        ..1001..
        ..1001..
        ..1001..
        ..1001..
        ..1001..
        ..1001..
        ..1001..
        ..1001..
        ..1001..
        ..1001..
        ..1001..
        ..1001..
        ..1001..
        ..1001..
        ..1001..
        =.1001.=
        =******=
        .==++==.
        ...++...
        ...**...
        ...++...
        ...**...
        ..=++=..
        ..=**=..
        ...==...)", .bare = true},
    {.stem = "Laser_Gun", .layers = "_Back:@ _Middle:1234 _Front:0", .x = 3, .y = 6, .rows = R"(
        .00...........
        ..001..0.0....
        .##xxx#0x0..00
        #x000xx1m1xx01
        .mxxxmm1.1..11
        ..MMM.X.......
        ..MMMX........
        .MMM..........
        .MMM..........)"},
    {.stem = "Gift_Box_Front", .layers = gift, .x = 7, .y = 10, .rows = R"(
        ..555....555..
        ..5885..5885..
        ...66655666...
        00000055000001
        00000055000001
        11111166111112
        .222227722222.
        .000005500001.
        .555555555556.
        .666665566666.
        .000005500001.
        .000005500011.
        .111116611111.)"},
    {.stem = "Gift_Box_Standard", .layers = gift, .x = 7, .y = 10, .rows = R"(
        ...555....555..
        ...5885..5885..
        ....66655666...
        161100005500000
        161100005500000
        272211116611111
        .7322222772222.
        .6110000550000.
        .6665555555555.
        .7776666556666.
        .6110000550000.
        .6110000550001.
        .7221111661111.)"},
    {.stem = "Gift_Box_Side", .layers = gift, .x = 6, .y = 10, .rows = R"(
        ....555.....
        ...58856....
        ....6666....
        000005500001
        000005500001
        111116611112
        .2222772222.
        .0000550001.
        .5555555556.
        .6666556666.
        .0000550001.
        .0000550011.
        .1111661111.)"},
    // It dangles from a stick.
    {.stem = "Pumpkin_Lantern_Front", .layers = "_Back:@ _Front:0", .x = 1, .y = 8, .rows = R"(
        ..........wwW......
        ........wwW.X......
        ......wwW...X......
        .....wW.....gG.....
        ....wW...aaoGGooO..
        ...wW...aoOooooOoO.
        ..wW...aoo0oooo0ooO
        .wW....ao000oo000oO
        wW.....aoooo00ooooO
        wW.....ao0oooooo0oO
        .......oo00o00o00OO
        ........Oo000000OO.
        .........OOAOOAOO..)"},
    {.stem = "Pumpkin_Lantern_Back", .layers = ":@", .x = 1, .y = 8, .rows = R"(
        ..........wwW......
        ........wwW.X......
        ......wwW...X......
        .....wW.....gG.....
        ....wW...aaoGGooO..
        ...wW...aoOooooOoO.
        ..wW...aoOoooOooOoO
        .wW....aoOoooOooOoO
        wW.....aoOoooOooOoO
        wW.....aoOoooOooOoO
        .......ooOoooOooOOO
        ........OooOooOoOO.
        .........OOAOOAOO..)"},
    {.stem = "Kendama_Bottom", .layers = wood, .x = 2, .y = -2, .rows = R"(
        .01.
        .01.
        0011
        0112)"},
    {.stem = "Kendama_Top_1", .layers = wood, .x = 5, .y = 6, .rows = R"(
        ....44....
        ....01....
        ....01....
        ....01....
        00..01..01
        0000000111
        0111011112
        12..01..22
        ....01....
        ....01....
        ....01....)"},
    {.stem = "Kendama_Top_2", .layers = wood, .x = 4, .y = 6, .rows = R"(
        ...44...
        ...01...
        ...01...
        ...01...
        00.01001
        00000331
        01110331
        12.01112
        ...01...
        ...01...
        ...01...)"},
    {.stem = "Kendama_Top_3", .layers = wood, .x = 3, .y = 6, .rows = R"(
        ..44..
        ..01..
        ..01..
        .0001.
        003311
        033331
        013312
        .1122.
        ..01..
        ..01..
        ..01..)"},
    {.stem = "Kendama_Ball", .layers = "_Back:234 _Middle:1 _Front:0", .x = 3, .y = 3, .rows = R"(
        .1111.
        100111
        100112
        111112
        111222
        .2222.)"},
    // A framed sheet with the two signs of an era.
    {.stem = "Japanese_Reign_Title", .layers = "_Back:01234 _Middle:@", .x = 8, .y = 12, .rows = R"(
        0000000000000001
        0222222222222212
        02############12
        02############12
        02############12
        02############12
        02############12
        02############12
        02############12
        02############12
        02############12
        02############12
        02############12
        02############12
        02############12
        02############12
        02############12
        02############12
        02############12
        02############12
        02############12
        02############12
        02############12
        0111111111111112
        1222222222222222)"},
    {.stem = "Japanese_Reign_Title_Front_Neiwa", .layers = ":0", .x = 5, .y = 9, .rows = R"(
        ....00....
        ...0..0...
        ..0....0..
        00.0000.00
        ..........
        .00000000.
        ....0...0.
        ....0..00.
        ....0.....
        ..........
        ...00.....
        000...0000
        ..0...0..0
        00000.0..0
        ..0...0..0
        .000..0..0
        0.0.0.0..0
        ..0...0000
        ..0.......)", .bare = true},
    {.stem = "Japanese_Reign_Title_Front_Heisei", .layers = ":0", .x = 5, .y = 9, .rows = R"(
        .0000000..
        ....0.....
        ..0.0.0...
        ..0.0.0...
        ....0.....
        000000000.
        ....0.....
        ....0.....
        ....0.....
        ..........
        .....0.0..
        .....0..0.
        .000000000
        .0...0....
        .000.0..0.
        .0.0.0.0..
        .0.0..0...
        .0.0.0.0.0
        0...0...00)", .bare = true},
    {.stem = "Japanese_Reign_Title_Front_Silyouwa", .layers = ":0", .x = 5, .y = 9, .rows = R"(
        000.000000
        0.0...0..0
        0.0..0...0
        000.0..00.
        0.0.......
        0.0..00000
        000..0...0
        .....0...0
        .....00000
        ..........
        ...00.....
        000...0000
        ..0...0..0
        00000.0..0
        ..0...0..0
        .000..0..0
        0.0.0.0..0
        ..0...0000
        ..0.......)", .bare = true},
};

}

// A stem alone doesn't pick out one entry of this span: Trumpet stands in it twice, first with
// _Input, the _Middle parts and the _Output parts ending in 1, then with just the _Output parts
// ending in 2. A search has to compare the parts as well. The two bells are matched by hand: y -5
// with nine rows and y -4 with ten both end 13 rows below the shared point, so the second bell is
// taller only at its top. The span refers to the constant table itself, which lives for the whole
// run.
std::span<const Design> toys() { return designs; }

}
