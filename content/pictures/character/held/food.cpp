// What is eaten and drunk. The hand grips a cup at its side.
#include "content/pictures/character/held/design.h"
// clang-format off

namespace held_thing {

namespace {

// The glass itself is in fixed letters and goes to _Back, while the drink is tinted: 0 in _Front,
// the darker signs in _Middle. An empty pixel that touches the drink gets its line, 4, which goes
// to _Middle as well. This happens in Cup_Glass_Wine, where the bowl narrows: the pixels on both
// sides of the stem's top have drink above them, and the neighbour above is asked first, so they
// become 4 rather than the line of the glass.
constexpr std::string_view glass = "_Back:@ _Middle:1234 _Front:0";
// A grip of -1 starts a cup or carton in column 33, one right of the middle, so its outline runs
// through the hand. The wine glass is held by the stem: at 2, 8 the hand meets the outline just
// left of it. Bottles are held at the label. Bottle_Wine_Yellow__Black also opens the name of the
// bottle with the white label, but the rest, "__White", is not among its endings, so the search
// goes on to the longer stem, and the order of the two does not matter.
constexpr Design designs[] = {
    {.stem = "Hot_Cross_Bun", .layers = ":@", .x = 1, .y = 6, .rows = R"(
        ...hffh...
        .hhhffhhc.
        hoohffhhcc
        ffffffffff
        ffffffffss
        hhhhffhCcc
        wCwwsswwWW
        .wwwsswWW.)"},
    {.stem = "Gingerbread_Man", .layers = ":@", .x = 5, .y = 11, .rows = R"(
        ...wwww...
        ..wwwwwW..
        ..wHwwHW..
        ..wwwwwW..
        ...w##W...
        w#wwwwww#W
        w#wwrrww#W
        ...wwwW...
        ...wggW...
        ..wwwwwW..
        .wwW..wwW.
        .##W..w##.
        .wW....WW.)"},
    {.stem = "Cup_Mug_White", .layers = ":@", .x = -1, .y = 4, .rows = R"(
        #hcccm....
        #####x###.
        jjjjjJ...m
        #####x...m
        #####x...m
        ####xxmmm.
        .xxxm.....)"},
    {.stem = "Cup_Tea_White", .layers = ":@", .x = 0, .y = 3, .rows = R"(
        .#ooOOOm...
        .######x##.
        .#p#p#px..m
        ..####xmmm.
        ...#xm.....
        j#j#j#jJJ..)"},
    {.stem = "Cup_Eastern", .layers = ":@", .x = -1, .y = 4, .rows = R"(
        #gnngq
        qqtttT
        qtqttT
        qtttqT
        qtttTT
        TQTQTQ
        .wwWW.)"},
    {.stem = "Cup_Glass_Long", .layers = glass, .x = -1, .y = 7, .rows = R"(
        #----z
        #----z
        #0000z
        #0111z
        #0111z
        #0111z
        #0112z
        #1112z
        #1122z
        #zzzzz)"},
    {.stem = "Cup_Glass_Wine", .layers = glass, .x = 2, .y = 8, .rows = R"(
        .#----z.
        #------z
        #000000z
        #011112z
        #011122z
        .#1122z.
        ...#z...
        ...#z...
        ...#z...
        ...#z...
        .###zzz.)"},
    // With a straw, ice and a slice of lemon.
    {.stem = "Cup_Glass_Juice", .layers = glass, .x = -1, .y = 10, .rows = R"(
        .r#r....
        ...#.yy.
        ...ryllY
        #--#--zY
        #00r00z.
        #01#11z.
        #0#111z.
        .#11#z..
        .#112z..
        .#122z..
        .#122z..
        .#zzzz..)"},
    {.stem = "Cup_Beer", .layers = ":@", .x = -1, .y = 7, .rows = R"(
        .##.##.....
        #######....
        #####xx....
        #y#YYYzzzz.
        zlyYYYz...z
        zlyYlYz...z
        zlyYYYz...z
        zlYlYLzzzz.
        zYYYLLz....
        zzzzzzz....)"},
    {.stem = "Carton_Rectangle_Milk", .layers = ":@", .x = -1, .y = 8, .rows = R"(
        .bbbbB.
        .####m.
        #####xm
        bbbbbBB
        #####xm
        ##jj#xm
        #jjjjxm
        #jzjjxm
        ##jj#xm
        bbbbbBB
        bbbbbBB)"},
    {.stem = "Carton_Rectangle_Lemon_Tea", .layers = ":@", .x = -1, .y = 9, .rows = R"(
        ..##...
        ...#...
        ...#...
        hhhhhcc
        hhhhhcc
        hhllhcc
        hlyyYcc
        hyyYYcc
        hhYYgcc
        yyyyyYY
        yyyyyYY)"},
    {.stem = "Bottle_Wine_Green_B__White", .layers = ":@", .x = 3, .y = 11, .rows = R"(
        ..rr..
        ..rr..
        ..gG..
        ..gG..
        ..gG..
        .ggGN.
        ggGGGN
        gGGGGN
        ######
        ##rr##
        ##rr##
        ######
        gGGGGN
        gGGGNN
        .NNNN.)"},
    {.stem = "Bottle_Wine_Brown_B__Brown_A", .layers = ":@", .x = 3, .y = 11, .rows = R"(
        ..yy..
        ..yy..
        ..hc..
        ..hc..
        ..hc..
        .hhcC.
        hhcccC
        hccccC
        dddddd
        ddccdd
        ddccdd
        dddddd
        hccccC
        hcccCC
        .CCCC.)"},
    {.stem = "Bottle_Wine_Red_Dark__Brown_B", .layers = ":@", .x = 3, .y = 11, .rows = R"(
        ..HH..
        ..HH..
        ..rE..
        ..rE..
        ..rE..
        .rrEC.
        rrEEEC
        rEEEEC
        wwwwww
        wwEEww
        wwEEww
        wwwwww
        rEEEEC
        rEEECC
        .CCCC.)"},
    {.stem = "Bottle_Wine_Yellow__Black", .layers = ":@", .x = 3, .y = 11, .rows = R"(
        ..HH..
        ..HH..
        ..lY..
        ..lY..
        ..lY..
        .llYL.
        llYYYL
        lYYYYL
        HHHHHH
        HHyyHH
        HHyyHH
        HHHHHH
        lYYYYL
        lYYYLL
        .LLLL.)"},
    {.stem = "Bottle_Wine_Yellow__Black__White", .layers = ":@", .x = 3, .y = 11, .rows = R"(
        ..HH..
        ..HH..
        ..lY..
        ..lY..
        ..lY..
        .llYL.
        llYYYL
        lYYYYL
        ######
        ##HH##
        ##HH##
        ######
        lYYYYL
        lYYYLL
        .LLLL.)"},
};

}

// Hands out a view of the constant table, not a copy. The name designs is private to each file of
// things, so this function is how the lookup reaches these.
std::span<const Design> food() { return designs; }

}
