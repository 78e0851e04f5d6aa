/*
 * Declares cookers and their pans, cupboards, a refrigerator, a microwave oven, brooms and a bin
 * as text drawings, which home_kitchen() registers in a single call. A drawing gives its rows from
 * top to bottom, and its other fields say how they are placed, joined, dyed and split into layers.
 * Pictures that are shown together, such as a stove, its fire and a pot, are separate entries and
 * fit only because their heights agree. Nothing is computed from a name here, so shapes change by
 * editing rows.
 */
#include "content/pictures/blocks/drawing.h"

// A cooker and a microwave oven are low, to stand on a cupboard.
namespace {

using P = struct _Palette;
// The flame's rows use both '0' and '5', so each dye needs two colours. '0' makes the base of the
// flame and '5' its tips: the yellow flame has a yellow base and orange tips. Leaving out the
// second colour would leave the tips without one of their own.
constexpr Drawing::Dye flames[] = {{"_Blue", P::_blue._light._1, P::_blue.b._2_5},
                                   {"_Yellow", P::_yellow._1_5, P::_orange.a._2_5}};
// One colour is enough, because the only digits in the oven's rows run from 0 to 3. Door, feet and
// buttons are drawn in letters, which no dye here mentions.
constexpr Drawing::Dye ovens[] = {{"_White", P::white}, {"_Red", P::_red._2_25}};

// clang-format off
#define CUPBOARD(WORD) {{WORD "_Back", marks::A}, {WORD "_Front", marks::B}}
// The stove is seven rows high, so kettle, pot, wok and pan have a lift of 7 to stand on it, while
// the fire with 5 burns among the bars and the buttons with 1 sit on its front. Blocks parted by
// spaces are stages of one animation, four for the fire and two for the oven; every row must hold
// the same number of them at equal widths. CUPBOARD puts its word before "_Back" and "_Front", and
// an empty word leaves just these two. The word must be a literal, as the strings are joined by
// the compiler.
constexpr Drawing kitchen[] = {
    {.name = "Tile_Cooker_Stove", .join = Drawing::Join::row, .ends = 1, .half = true, .rows = R"(
        ...X....
        ...X....
        ..XX.XXX
        .MMMMMMM
        M#######
        Mmmmmmmm
        MMMMMMMM)"},
    {.name = "Tile_Cooker_Button", .lift = 1, .rows = R"(
        00....00
        22....22)"},
    {.name = "Tile_Cooker_Fire", .dyes = flames, .lift = 5, .rows = R"(
        5........5 .......... .5......5. 5.........
        55.5..5.55 .5......5. .55....55. 55......55
        .05055050. 5505005055 .50500505. .05500550.
        ..000000.. .50000005. ..000000.. ..000000..)"},
    {.name = "Tile_Cooker_Kettle", .lift = 7, .rows = R"(
        ...XXXX.....
        ..X....X....
        ..X.XX.X...E
        ..EEEEEE..Er
        .Eee#rrrE.rE
        EerrrrrrRErE
        ErrrrrrrRrE.
        .ERRRRRREE..)"},
    {.name = "Tile_Cooker_Pot", .lift = 7, .rows = R"(
        ......XX......
        ...MMMMMMMM...
        ..M###xxxxmM..
        XXMMMMMMMMMMXX
        ..M#xxxxxmmM..
        ..M#xxxxxmmM..
        ..M#xxxxxmmM..
        ...MMMMMMMM...)"},
    {.name = "Tile_Cooker_Wok", .lift = 7, .rows = R"(
        ......g.o.......
        ....ygGrygo...ww
        XXHHHHHHHHHHHwW.
        ..HMMXXXXXXXH...
        ...HMXXXXXXH....
        ....HHHHHHH.....)"},
    {.name = "Tile_Cooker_Pan", .lift = 7, .rows = R"(
        ......yY........
        ....##yY##......
        ..HHHHHHHHHHrrrR
        ..HMMXXXXXXH....
        ...HHHHHHHH.....)"},

    {.name = "Tile_Cupboard_Bottom_Single", .layers = CUPBOARD("_Bottom"), .rows = R"(
        7222222222222227
        7166666666666617
        7160000770000617
        7166666666666617
        7111111111111117
        7166666666666617
        7160000000000617
        7160111111181617
        7160111111181617
        7160111111111617
        7162222222222617
        7166666666666617
        7777777777777777
        .88888888888888.)"},
    {.name = "Tile_Cupboard_Bottom_Double", .layers = CUPBOARD("_Bottom"), .half = true, .rows = R"(
        7222222222222222
        7166666666666661
        7160000888000061
        7166666666666661
        7111111111111111
        7166666666666666
        7160000000000006
        7160111111111816
        7160111111111816
        7160111111111116
        7162222222222226
        7166666666666666
        7777777777777777
        .888888888888888)"},
    {.name = "Tile_Cupboard_Bottom_Single_Top", .join = Drawing::Join::row, .ends = 1, .hangs = true, .half = true,
     .rows = R"(
        20000000
        43333333)"},
    {.name = "Tile_Cupboard_Bottom_Double_Top", .join = Drawing::Join::row, .ends = 1, .hangs = true, .half = true,
     .rows = R"(
        2000000000000000
        4333333333333333)"},
    {.name = "Tile_Cupboard_Top_Single", .layers = CUPBOARD(""), .hangs = true, .rows = R"(
        7777777777777777
        7000000000000007
        7166666666666617
        7160000000000617
        7160122222211617
        7160121111011617
        7160121111011617
        7160100000081617
        7160111111181617
        7162222222222617
        7166666666666617
        7222222222222227
        8888888888888888)"},
    {.name = "Tile_Cupboard_Top_Double", .layers = CUPBOARD(""), .hangs = true, .half = true, .rows = R"(
        7777777777777777
        7000000000000000
        7166666666666666
        7160000000000006
        7160122222221116
        7160121111101116
        7160121111101116
        7160100000001816
        7160111111111816
        7162222222222226
        7166666666666666
        7222222222222222
        8888888888888888)"},

    {.name = "Tile_Refrigerator", .layers = {{"_Bottom", marks::C}, {"_Top_Back", marks::B}, {"_Top_Front", marks::A}},
     .rows = R"(
        .88888888888888.
        8000000000000068
        8011111111111168
        8011111111111168
        8011111111111168
        801:111111111168
        801:211111111168
        801:211111111168
        8011211111111168
        8666666666666668
        8!!!!!!!!!!!!!!8
        8000000000000068
        8011111111111168
        801:111111:11168
        801:211130003168
        801:211130303168
        801:211130003168
        801:211130303168
        801:211133333168
        8011211111111168
        8011111111111168
        8011111111111168
        8011111111111168
        8011111111111168
        8011111111111168
        8011111111111168
        8011111111111168
        8666666666666668
        8888888888888888
        .':':':':':':':.
        .;;;;;;;;;;;;;;.
        .!!..........!!.)"},
    {.name = "Tile_Microwave_Oven", .dyes = ovens, .rows = R"(
        .33333333333333. .33333333333333.
        3000000000000003 3000000000000003
        31HHHHHHHHH1HHH3 31HHHHHHHHH1HgH3
        31HXXMXXXXH11113 31HlllllllH11113
        31HXMXXMXXH1m1m3 31HylOOOlyH1m1m3
        31HMXXMXXXH11113 31HyOoooOyH11113
        31HXXXXXXXH1MM13 31HY#####YH1MM13
        31HHHHHHHHH1MM13 31HHHHHHHHH1MM13
        3222222222222223 3222222222222223
        .33333333333333. .33333333333333.
        ..XX........XX.. ..XX........XX..)"},

    {.name = "Tile_Home_Kitchen_Broom_Right_Hard_Brown_B", .rows = R"(
        .wD.......
        .wD.......
        ..wD......
        ..wD......
        ..wD......
        ...wD.....
        ...wD.....
        ...DWD....
        ...rrR....
        ..DwdwD...
        ..DdWdwD..
        .DwdWdWwD.
        .DdWwdWdD.
        .wdWwdWdWD
        DwDdWDdDwD
        D.D.D.D.D.)"},
    {.name = "Tile_Broom_Soft", .layers = THREE_LAYERS(marks::B, marks::A, marks::C), .rows = R"(
        ...'!.....
        ...'!.....
        ...'!.....
        ...'!.....
        ...'!.....
        ...'!.....
        ...'!.....
        ..;::!....
        ..70017...
        .7001017..
        .;::::::!.
        .70101017.
        7001010117
        7010610617
        7016106107
        7.77.77.77)"},
    {.name = "Tile_Broom_Color", .layers = THREE_LAYERS(marks::C, marks::B, marks::A), .rows = R"(
        .....02.....
        .....':.....
        .....':.....
        .....':.....
        .....':.....
        .....':.....
        .....':.....
        ....8558....
        ..88555688..
        ..85555668..
        ..70101017..
        .7010101017.
        .7010101017.
        701060106017
        706060606067
        7.7.7.7.7.77)"},
    {.name = "Tile_Kitchen_Bin", .layers = {{"_Back", marks::B}, {"_Front", marks::A}, {"_Bag", marks::C}}, .rows = R"(
        .;!!!!!!!!;.
        ;''':''':'';
        ;:;::;:::;:;
        .8;00;008;8.
        .8016116168.
        .8016116168.
        .8016116168.
        ..80611618..
        ..80611618..
        ..86666668..
        ..88888888..)"},
};
// clang-format on

}  // namespace

// A new drawing needs only an entry in the table, as the whole array is passed on. Names are what
// the pictures are known by, so renaming an entry takes the picture away from whoever asks for the
// old name.
void home_kitchen() { drawings(kitchen); }
