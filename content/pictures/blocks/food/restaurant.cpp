/*
 * Furnishes a restaurant with menus, banners, tables, sofas, vending machines and beer cases, all
 * drawn in rows of marks. One drawing can serve several tiles: layers split its marks into
 * pictures that lie over each other, and dyes repeat it in other colours. Some things are built
 * from more than one drawing, such as a table from its top and its foot, or a beer case from its
 * front and the bottles behind, so their rows have to fit each other. All of it leaves through the
 * one call at the end.
 */
#include "content/pictures/blocks/drawing.h"

namespace {

using namespace marks;
using P = struct _Palette;
// A short name for the way of joining that the table top and the front of the sofa use, the two
// pieces here made to stand side by side in a row. The sofa's padding repeats every 4 columns,
// 0117 after 0117; a change to one of these stripes belongs in the others too, or the seat looks
// uneven.
constexpr auto row = Drawing::Join::row;

// clang-format off
constexpr Drawing::Dye cases[] = {
    {"_Red", P::_red._2, P::_red._3}, {"_Orange_B", P::_orange.b._2, P::_orange.b._3},
    {"_Green_B", P::_green.b._2, P::_green.b._3}, {"_Blue_B", P::_blue.b._1_75, P::_blue.b._2_75},
};
// The glass of the bottles in the beer case. Necks and bodies are digits and take this colour,
// while caps and labels are letters and look the same in both kinds. The word _Yellow stands for a
// tone of orange here, so go by the colour and not by the word when matching other drawings.
constexpr Drawing::Dye beers[] = {{"_Green", P::_green.a._3}, {"_Yellow", P::_orange.b._2_5}};

// The two menus split into a frame of digits for _Back and a page of letters for _Front. Their
// frames are alike mark for mark, so one altered frame means altering the other. In the beer case
// the front is given as its left half, 8 marks that mirror to 16, and its dots are openings:
// columns 2, 3, 5 and 6 of the half let the bottles behind show through. Those are 14 rows high
// and lifted by 2, together the 16 rows of the front, so they stand just above its two closed rows
// at the foot.
constexpr Drawing things[] = {
    {.name = "Tile_Menu_Outdoor_Standard", .layers = {{"_Back", A}, {"_Front", fixed}}, .rows = R"(
        ..333333333333.
        ..300000000013.
        ..30XXXXXXXX23.
        .330XX####XX23.
        .330XXXXXXXX23.
        .330X###X#xX23.
        .430XXXXXXXX23.
        3430X##xXX#X23.
        3430XXXXXXXX23.
        3.30X###X#xX23.
        3.30XXXXXXXX23.
        3.311111111123.
        3.313333333323.
        3.313......323.
        3.333......333.)"},
    {.name = "Tile_Menu_Outdoor_Color", .layers = {{"_Back", A}, {"_Front", fixed}}, .rows = R"(
        ..333333333333.
        ..300000000013.
        ..30NNNNNNNN23.
        .330NNxNNyyN23.
        .330NxNNNNNN23.
        .330NkkkkNzN23.
        .430NkppNkNN23.
        3430NNppkNaN23.
        3430NNNNNNNN23.
        3.30NyyNzzzN23.
        3.30NNNNNNNN23.
        3.311111111123.
        3.313333333323.
        3.313......323.
        3.333......333.)"},
    {.name = "Tile_Restaurant_Easy_Roll_Banner_Japanese_Onigiri", .rows = R"(
        MxxxxxxxxxxxxM
        .NggggggggggN.
        .Ng#g###g##gN.
        .Ng##g#gg#ggN.
        .Ng#gg##g##gN.
        .NggggggggggN.
        .NnnnnnnnnnnN.
        .NnnnnGGnnnnN.
        .NnnnG##GnnnN.
        .NnnG####GnnN.
        .NnnG####GnnN.
        .NnG######GnN.
        .NG##XXXX##GN.
        .NG##XXXX#xGN.
        .NnGxXXXXxGnN.
        .NnnGGGGGGnnN.
        .NnnnnnnnnnnN.
        .NggggggggggN.
        .Ng#####g##gN.
        .NggggggggggN.
        .Ng###gggyygN.
        .NggggggyrryN.
        .Ng####gyrryN.
        .NgggggggyygN.
        .NGGGGGGGGGGN.
        MxxxxxxxxxxxmM
        MmmmmmmmmmmmMM
        .XX........XX.)"},
    {.name = "Tile_Restaurant_Easy_Roll_Banner_Japanese_Salmon", .rows = R"(
        MxxxxxxxxxxxxM
        .UBBBBBBBBBBU.
        .UB##B#B###BU.
        .UBB#B##B#BBU.
        .UB##B#BB##BU.
        .UBBBBBBBBBBU.
        .UBBBBBBBBBBU.
        .UBBBBBBBBBBU.
        .UBBaofoofBBU.
        .UBaofoofooBU.
        .UoofoofoofoU.
        .UO########OU.
        .UB##x##x#xBU.
        .UBBxxxxxxBBU.
        .UwwwwwwwwwwU.
        .UBWWBBBBWWBU.
        .UBBBBBBBBBBU.
        .UB###B####BU.
        .UBBBBBBBBBBU.
        .UB#####ByyBU.
        .UBBBBBBBBBBU.
        .UBzBBBzBBBzU.
        .UzbzBzbzBzbU.
        .UbbbzbbbzbbU.
        .UbbbbbbbbbbU.
        MxxxxxxxxxxxmM
        MmmmmmmmmmmmMM
        .XX........XX.)"},
    {.name = "Tile_Restaurant_Easy_Roll_Banner_Japanese_Flower", .rows = R"(
        MxxxxxxxxxxxxM
        .ERRRRRRRRRRE.
        .ER#R##R###RE.
        .ER##R#RR#RRE.
        .ER#RR#R#R#RE.
        .ERRRRRRRRRRE.
        .E##########E.
        .E##XXXXXX##E.
        .E#X##pp##X#E.
        .E#X#pPPp#X#E.
        .E#XpPyyPpX#E.
        .E#X#pPPp#X#E.
        .E#Xg#pp#gX#E.
        .E##XXXXXX##E.
        .E#wwwwwwww#E.
        .E##########E.
        .ERRRRRRRRRRE.
        .ER####R###RE.
        .ERRRRRRRRRRE.
        .ER##R###RkRE.
        .ERRRRRRRkykE.
        .ERkRRRRRRkRE.
        .EkykRRyyRRRE.
        .ERkRRRRRRRRE.
        .ERRRRRRRRRRE.
        MxxxxxxxxxxxmM
        MmmmmmmmmmmmMM
        .XX........XX.)"},

    {.name = "Tile_Restaurant_Table_Top", .layers = TWO_LAYERS, .join = row, .hangs = true, .half = true, .rows = R"(
        .8888888
        80000000
        81111111
        86666666
        .8888888)"},
    {.name = "Tile_Restaurant_Table_Bottom", .half = true, .rows = R"(
        ..333
        ...32
        ...30
        ...30
        ...30
        ...30
        ...30
        ...30
        ..330
        33000
        33333)"},
    {.name = "Tile_Restaurant_Sofa_Right", .layers = THREE_LAYERS(C, B, A), .rows = R"(
        .8888..........
        800008.........
        861118.........
        867778.........
        8600018........
        8611118........
        8677778........
        8600018........
        8611118........
        86888888888888.
        868000000000008
        868111111111118
        868666666666668
        .8888888888888.
        .!'''''''''';..
        .!;;;;;;;;;;!..)"},
    {.name = "Tile_Restaurant_Sofa_Front", .layers = THREE_LAYERS(C, B, A), .join = row, .ends = 4, .rows = R"(
        .88888888888888.
        8000000000000008
        8666666666666668
        8011701170117018
        8011701170117018
        8011701170117018
        8011701170117018
        8116711671167168
        8666766676667668
        8888888888888888
        8000000000000008
        8111111111111118
        8666666666666668
        .88888888888888.
        .!'''''''''''';.
        .!;;;;;;;;;;;;!.)"},

    {.name = "Tile_Restaurant_Vending_Machine_Coca_Cola", .rows = R"(
        EEEEEEEEEEEEEEEE
        EeeeeeeeeeeeeerE
        EerryrryyrryrrRE
        EeryyyryyryyyrRE
        EerrrrrrrrrrrrRE
        EeEEEEEEEEEEEERE
        EeE##########ERE
        EeE#mm#mm#mm#ERE
        EeE#rR#oO#gG#ERE
        EeE#rR#oO#gG#ERE
        EeEXgXXgXXrXXERE
        EeE##########ERE
        EeE#mm#mm#mm#ERE
        EeE#cC#bB#vV#ERE
        EeE#cC#bB#vV#ERE
        EeEXgXXgXXgXXERE
        EeEEEEEEEEEEEERE
        EerrrrrrrrrrrrRE
        Eer#####rrXXXrRE
        Eer#yyY#rrXgXrRE
        Eer#yYY#rrxxmrRE
        Eer#####rrxXmrRE
        EerrrrrrrrxXmrRE
        EerrrrrrrrrrrrRE
        EerEEEEEEEEEErRE
        EerEHHHHHHHHErRE
        EerEXMMMMMMXErRE
        EereeeeeeeeeerRE
        ErRRRRRRRRRRRRRE
        EEEEEEEEEEEEEEEE
        XMMMMMMMMMMMMMMX
        XXX..........XXX)"},
    {.name = "Tile_Restaurant_Vending_Machine_Pepsi", .rows = R"(
        UUUUUUUUUUUUUUUU
        UuuuuuuuuuuuuubU
        Uub#b#bzzzzzbbBU
        Uubb#bbbbbbbbbBU
        Uub#b#bzzzbzzbBU
        UuUUUUUUUUUbbbBU
        UuUzzzzzzzUXXXBU
        UuUz#zzrzzUXgXBU
        UuUzJJzcczUXXXBU
        UuUz##zrrzUbbbBU
        UuUzJJzcczUxbxBU
        UuUMMMMMMMUbbbBU
        UuUzzzzzzzUxbxBU
        UuUzyzz#zzUbbbBU
        UuUzggzoozUxbxBU
        UuUzllz##zUbbbBU
        UuUzggzoozUxxmBU
        UuUMMMMMMMUxXmBU
        UuUzzzzzzzUxXmBU
        UuUz#zzgzzUbbbBU
        UuUzvvzyyzUbbbBU
        UuUzvvzyyzUbXbBU
        UuUUUUUUUUUbbbBU
        UubbbbbbbbbbbbBU
        UubUUUUUUUUUUbBU
        UubUHHHHHHHHUbBU
        UubUXMMMMMMXUbBU
        UubuuuuuuuuuubBU
        UbBBBBBBBBBBBBBU
        UUUUUUUUUUUUUUUU
        XMMMMMMMMMMMMMMX
        XXX..........XXX)"},
    {.name = "Tile_Restaurant_Vending_Machine_Vita", .rows = R"(
        NNNNNNNNNNNNNNNN
        NnnnnnnnnnnnnngN
        NnggllgggggoogGN
        NnglyyYg#gaooOGN
        NnggYYgggggOOgGN
        NnNNNNNNNNNNNNGN
        NnNllllllllllNGN
        NnNl#ll#ll#llNGN
        NnNlhclbBlpPlNGN
        NnNlyYl#xl#xlNGN
        NnNlhclbBlpPlNGN
        NnNXrXXgXXgXXNGN
        NnNl#ll#ll#llNGN
        NnNloOlgGlvVlNGN
        NnNl#xl#xl#xlNGN
        NnNloOlgGlvVlNGN
        NnNXgXXgXXgXXNGN
        NnNNNNNNNNNNNNGN
        Nn###########xGN
        Nn#XXXX##xxm#xGN
        Nn#XggX##xXm#xGN
        Nn#XXXX##xXm#xGN
        Nn###########xGN
        NnggggggggggggGN
        NngNNNNNNNgggGGN
        NngNHHHHHNgXXgGN
        NngNXMMMXNgmmgGN
        NngnnnnnnnggggGN
        NgGGGGGGGGGGGGGN
        NNNNNNNNNNNNNNNN
        XMMMMMMMMMMMMMMX
        XXX..........XXX)"},

    {.name = "Tile_Beer_Case_Front", .dyes = cases, .half = true, .rows = R"(
        88......
        81......
        81......
        81......
        81......
        88888888
        80000000
        81111999
        81111111
        81..1..1
        81..1..1
        81111111
        81..1..1
        81..1..1
        86666666
        88888888)"},
    {.name = "Tile_Beer_Case_Back", .dyes = beers, .lift = 2, .rows = R"(
        .xm..xm..xm.
        .13..13..13.
        .13..13..13.
        .13..13..13.
        012401240124
        012401240124
        012401240124
        012401240124
        ###m###m###m
        #rrm#rrm#rrm
        ###m###m###m
        012401240124
        012401240124
        012401240124)"},
    {.name = "Tile_Beer_Case_Back_Empty", .lift = 2, .rows = R"(
        ~~~~~~~~~~~~
        ............
        ............
        ............
        ~~~~~~~~~~~~)"},
};
// clang-format on

}  // namespace

// Only this function reaches the table from outside, as the unnamed namespace hides it. The three
// vending machines are 32 rows high, two cells of 16, and the three banners share their first row
// and their last three; these sizes are given by the rows alone, so nothing has to be set here
// when a drawing grows.
void food_restaurant() { drawings(things); }
