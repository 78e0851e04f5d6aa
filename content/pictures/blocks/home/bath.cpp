/*
 * Draws what belongs in a bathroom: toilets, tubs, showers, cupboards, mirrors, washers, potties
 * and a plunger. Nearly all of it is a table of fixed grids, some repeated in several colours or
 * split into layers by the lists placed before it. Two things are computed instead: the water of a
 * shower, whose frames follow from a formula, and the body of a running washer, which is the idle
 * one with a few pixels recoloured. The closing function registers the table first and then these
 * two.
 */
#include "content/pictures/blocks/drawing.h"
#include "content/pictures/words.h"

// A toilet's seat is 5 units high. Tubs and the screens of showers hide the body of whoever is in them.
namespace {

using P = struct _Palette;
// Only the two toilets take these; their splashing water is a separate picture without colours, so
// one set of water frames serves both. An entry may give one colour or two.
constexpr Drawing::Dye china[] = {{"_White", P::white}, {"_Yellow", P::_yellow._1, P::_orange.b._1_75}};
// The ending of a colour goes between the drawing's name and that of its layer: Tile_Washer,
// _Grey_Dark and _Back_Off make the name that washer_on looks up. Renaming an entry here therefore
// also means changing the list of running washers in home_bath, which spells the full names out.
constexpr Drawing::Dye washers[] = {
    {"_White", P::white}, {"_Grey_Light", P::_grey._35}, {"_Grey_Dark", P::_grey._70, P::_grey._75}};
// For the standard potty alone; the other one has its colours fixed in its grid.
constexpr Drawing::Dye potties[] = {{"_Pink_B", P::_pink.b._1},     {"_Red", P::_red._2_25},
                                    {"_Orange_B", P::_orange.b._2}, {"_Green_A", P::_green.a._2},
                                    {"_Blue_A", P::_blue.a._1_25},  {"_Purple_B", P::_purple.b._1}};

// clang-format off
#define CUPBOARD {{"_Back", marks::A}, {"_Front", marks::B}}
// Grids side by side with a space between are the frames of one animation, and must be equally
// large. In the washer's front two bits of laundry lie opposite each other and move a quarter turn
// clockwise per frame, so the fourth leads back to the first. Entries marked half give only the
// left side, and their rows run open to the right edge. The tub's hoses all have a lift of 9 and
// its water 8, so change these as a group. The four washer entries share one name and differ by
// layer.
constexpr Drawing fittings[] = {
    {.name = "Tile_Closestool_Right", .dyes = china, .rows = R"(
        888888..........
        800008..........
        888888..........
        801Mm88.........
        8011808.........
        8011808.........
        8011808.........
        8011808.........
        8016808.........
        .8888888888888..
        ..8800000000008.
        ..8777777777778.
        ...80001111168..
        ....880111688...
        .....801168.....
        ....88888888....)"},
    {.name = "Tile_Closestool_Front", .dyes = china, .rows = R"(
        888888888888
        800000000008
        888888888888
        .8Mm8888168.
        .8080000868.
        .8801111088.
        .8801111088.
        .8801111088.
        ..88011088..
        .8888888888.
        800jjzzjj008
        877000000778
        .8001111668.
        ..88011688..
        ...801168...
        ..88888888..)"},
    {.name = "Tile_Closestool_Right_Water", .lift = 6, .rows = R"(
        ................ ..........z..... ........z...z...
        .........z...... ........z...j... .............j..
        ........jz..z... .........j#z.... .......j..z.....
        .......jz#jjzj.. .......zjjzj#j.. ........#jzjj#..)"},
    {.name = "Tile_Closestool_Front_Water", .lift = 5, .rows = R"(
        ........ ...j.... .j....j.
        ..j..... .j...j.. ....j...
        ..jJ.j.. ..J#j... j..J...j
        .jJ#jJj. .Jjj#Jj. .#JjjJ#.
        .JjjJ#J. .j#JjjJ. .Jj#JjJ.)"},

    {.name = "Tile_Bathtub_Movable", .join = Drawing::Join::row, .ends = 4, .half = true, .rows = R"(
        .MMMMMMM
        M#######
        Mmmmmmmm
        .M######
        .M######
        .Mx#####
        ..Mxxxxx
        ..YMMMMM
        .YyL....)"},
    {.name = "Tile_Bathtub_Movable_Double", .half = true, .rows = R"(
        MMMM............
        M###MMMMMMMMMMMM
        .Mm#############
        .M#mmmmmmmmmmmmm
        ..M#############
        ..M#############
        ..Mx############
        ...Mxxxxxxxxxxxx
        ....MYYMMMMMMMMM
        ....YyL.........)"},
    {.name = "Tile_Bathtub_Fixed", .join = Drawing::Join::row, .ends = 2, .rows = R"(
        MMMMMMMMMMMMMMMM
        M##############M
        MmmmmmmmmmmmmmmM
        M###z###z###z##M
        M###z###z###z##M
        MzzzjzzzjzzzjzzM
        M###z###z###z##M
        MxxxzxxxzxxxzxxM
        MMMMMMMMMMMMMMMM)"},
    {.name = "Tile_Bathtub_Hose_Left", .lift = 9, .rows = R"(
        ...MMMM.........
        ..M#xxmM........
        ..MxMMmM........
        r.MxM.XX........
        RMMxM...........
        ..MmM...........)"},
    {.name = "Tile_Bathtub_Hose_Middle", .lift = 9, .rows = R"(
        ....MM....
        rr.M#xM.bb
        RRMM#mMMBB
        .M.MXXM.M.
        .M......M.
        .M......M.)"},
    {.name = "Tile_Bathtub_Hose_Double", .width = 32, .lift = 9, .rows = R"(
        .....LL.....
        ....LlyL....
        rr..LlYL..bb
        RRLLLlYLLLBB
        .Y...LL...Y.
        .Y........Y.
        .L........L.)"},
    {.name = "Tile_Bathtub_Water_Left", .lift = 8, .rows = R"(
        ......jz..z..... ......zj...z....
        .....#zj#..#.... ......jz.#..#...
        .....j##jz#zj... .....z#j#jzj#...)"},
    {.name = "Tile_Bathtub_Water_Middle", .lift = 8, .rows = R"(
        .z..jz.... ....zj..z.
        ..#.zj#... ...#jz.#..
        .jz#j#zj#. .#jz#j#zj.)"},
    {.name = "Tile_Bathtub_Water_Double", .width = 32, .lift = 8, .rows = R"(
        ..#.....jz....z... ...z....zj.....#..
        ....z.#.zj#..#.... .....#.#jz.#.z....
        .##jzjz#j#zj#jz##. ..#jz#jz#j#zjzj##.)"},

    {.name = "Tile_Shower_Back_Right", .lift = 1, .hangs = true, .rows = R"(
        .......MMMMMMM..
        .......Mx###xxM.
        ......MMMMMMMxM.
        ....MM#xxmMMMxM.
        ...M##xxxxmmMxM.
        ...MXMXMXMXMMxM.
        ............MxM.
        ............MxM.
        ............MxMM
        ............MxM.
        ............MxM.
        ............MxM.
        ............MxM.
        ............MxM.
        ..........rrMxM.
        ...........MMxMM
        ..........bbMxM.
        ............MxM.
        ............MxM.
        ............MxM.
        ............MxM.
        ............MxM.)"},
    {.name = "Tile_Shower_Back_Middle", .lift = 1, .hangs = true, .rows = R"(
        ....MM....
        ...M#xM...
        ...M#xM...
        .MM##xxMM.
        M##xxxxmmM
        MXMXMMXMXM
        ....xM....
        ....xM....
        ...MxMM...
        ....xM....
        ....xM....
        ....xM....
        ....xM....
        ....xM....
        rr.MxMM.bb
        RRMM#xMMBB
        ...MMMM...
        ....xM....
        ....xM....
        ....xM....
        ....xM....
        ....xM....)"},
    {.name = "Tile_Shower_Front", .height = 32, .rows = R"(
        3333333333333333
        3000000000000003
        3211211211211213
        3201201201201203
        3201201201201203
        3201201201201203
        3212212212212213
        3333333333333333
        4000000000000004
        4444444444444444)"},

    {.name = "Tile_Cupboard_Toilet_Single", .layers = CUPBOARD, .hangs = true, .rows = R"(
        7777777777777777
        7000000000000007
        7166666666666617
        7160000000000617
        7160666666611617
        7160111111118617
        7160666666618617
        7166666666666617
        8888888888888888
        .8............8.
        .86700007666668.
        ...700007.......
        ...755557.......
        ...700007.......
        ...777777.......)"},
    {.name = "Tile_Cupboard_Toilet_Double", .layers = CUPBOARD, .hangs = true, .half = true, .rows = R"(
        7777777777777777
        7000000000000000
        7166666666666666
        7160000000000006
        7160666666661116
        7160111111111816
        7160666666661816
        7166666666666666
        8888888888888888
        .8..............
        .866666666670000
        ...........70000
        ...........75555
        ...........70000
        ...........77777)"},
    {.name = "Tile_Home_Toilet_Mirror_Circle", .lift = 2, .rows = R"(
        ....MMMM....
        ..MM####MM..
        .M##zzzzxxM.
        .M#zzz#zzxM.
        M#zzz#zzzjmM
        M#zz#zz#zjmM
        M#z#zz#zzjmM
        M#zzz#zzjjmM
        .MxzzzzjjmM.
        .MxxjjjjmmM.
        ..MMmmmmMM..
        ....MMMM....)"},
    {.name = "Tile_Home_Toilet_Mirror_Ellipse", .rows = R"(
        ....LL....
        ...LllL...
        ..LlzzyL..
        .LlzzzzyL.
        .Llzz#zyL.
        Llzz#zzzYL
        Llz#zz#zYL
        Llzzz#zjYL
        Llzz#zzjYL
        LyzzzzzjYL
        LyzzzzjjYL
        .LyzzjjYL.
        .LyzjjjYL.
        ..LYjjYL..
        ...LYYL...
        ....LL....)"},

    {.name = "Tile_Washer", .layers = {{"_Back_Off", marks::all}}, .dyes = washers, .rows = R"(
        8888888888888888
        8000000000000008
        817771HHH1r1MM18
        8777777777777778
        8011111111111168
        8011111111111168
        80111HHHHHH11168
        8011HHXXXXHH1168
        8011HXXMXMXH1168
        8011HXMXMXXH1168
        8011HXXXXXXH1168
        8011HHXXXXHH1168
        80111HHHHHH11168
        8666666666666668
        8888888888888888
        .XX..........XX.)"},
    {.name = "Tile_Washer", .layers = {{"_Front_Close", marks::all}}, .dyes = washers, .lift = 2, .rows = R"(
        ...MMMM...
        .MM####MM.
        .M#BBBBxM.
        M#BzBBBBxM
        M#zBBBBBXM
        M#BBBBBBXM
        MxBrrByBmM
        .MxrryymM.
        .MMmmmmMM.
        ...MMMM...)"},
    {.name = "Tile_Washer", .layers = {{"_Front_Open", marks::all}}, .dyes = washers, .lift = 2, .rows = R"(
        .MM.............
        M#xM............
        M#zM............
        M#zjM...........
        M#zjM...........
        M#zjM...........
        M#zjM.rr.yy.....
        MxjM.rrRyyY.....
        MxmM..rR........
        .MM...rR........)"},
    {.name = "Tile_Washer", .layers = {{"_Front", marks::all}}, .dyes = washers, .lift = 2, .rows = R"(
        ...MMMM... ...MMMM... ...MMMM... ...MMMM...
        .MM####MM. .MM####MM. .MM####MM. .MM####MM.
        .M#rrj#xM. .M#j#rrxM. .M#yyj#xM. .M#j#yyxM.
        M#rrjjjjxM M#jjjjrrxM M#yjjjjjxM M#jjjjjyxM
        M#jj#jjjXM M#jjj#jjXM M#jjj#jjXM M#jj#jjjXM
        M#jjj#jjXM M#jj#jjjXM M#jj#jjjXM M#jjj#jjXM
        MxJJJJJymM MxyJJJJJmM MxJJJJrrmM MxrrJJJJmM
        .Mx#JyymM. .MxyyJ#mM. .Mx#JrrmM. .MxrrJ#mM.
        .MMmmmmMM. .MMmmmmMM. .MMmmmmMM. .MMmmmmMM.
        ...MMMM... ...MMMM... ...MMMM... ...MMMM...)"},

    {.name = "Tile_Home_Toilet_Potty_Standard", .dyes = potties, .rows = R"(
        ..........333...
        .........30003..
        .........301H3oo
        33.......30113O.
        303.......313...
        30#########113..
        .3mMMMMMMMm1113.
        .30012221111123.
        ..311111111223..
        .33333333333333.)"},
    {.name = "Tile_Home_Toilet_Potty_Chinese", .rows = R"(
        .EEEEEEEEEE.
        EerEEEEEErRE
        .EErrrrrREE.
        ...M###xM...
        ..M#####xM..
        .M##r#r##xM.
        .M#gryrg#xM.
        ..M##r##xM..
        ...EEEEEE...
        ..EerrrrRE..)"},
    {.name = "Tile_Plunger", .layers = THREE_LAYERS(marks::C, marks::B, marks::A), .rows = R"(
        ...'!...
        ...'!...
        ...'!...
        ...'!...
        ...'!...
        ...'!...
        ...'!...
        ...'!...
        ..7667..
        .700167.
        .701167.
        70111167
        88888888)"},
};
// clang-format on

// Threads of water that spread and fall a pixel a frame.
Picture shower_water(std::string_view name) {
    const int frame = name.back() - '1';
    // std::size counts the literal's closing zero, so it equals the prefix plus exactly one
    // character, the frame digit. A longer ending, or a digit other than 1 to 4, gives an empty
    // picture.
    if (name.size() != std::size("Tile_Shower_Water_") || frame < 0 || frame > 3) return {};
    // Twice the usual height, since the threads run from row 7 down to row 21.
    Marks made(16, 32);
    for (int thread = -2; thread <= 2; ++thread)
        for (int y = 7; y < 22; ++y) {
            // Subtracting the frame shifts the pattern down, and its period of 4 matches the four
            // frames, so the loop closes. Neighbouring threads are half a period apart, so their
            // gaps alternate. The 8 keeps the sum from going negative, the smallest here being 7 -
            // 3 - 4 + 8. The threads start at columns 3, 5, 7, 9 and 11 and end at 1, 4, 7, 10 and
            // 13; since the division rounds towards zero, both sides spread alike.
            const int phase = (y - frame + thread * 2 + 8) % 4, x = 7 + thread * 2 + thread * (y - 7) / 14;
            // Three lit pixels, then a gap. In the middle thread of the first frame, row 7 has
            // phase 3 and stays empty, rows 8 to 10 get j, z and #, and row 11 is empty again. A
            // negative phase would pass this test and read in front of the string.
            if (phase < 3) made.set(x, y, "jz#"[phase]);
        }
    return made.cut();
}

// The body of a washer at work: its lamp and its clock are lit.
Picture washer_on(std::string_view name) {
    // Dropping the last letter of "_On" and adding "ff" gives the name of the idle body in the
    // same colour, so the two can't drift apart in shape. This works only for names that end in
    // "On". The result is a picture of its own, and painting on it leaves the idle one as it was.
    Picture made = picture(picture_id(std::string(name.substr(0, name.size() - 1)) + "ff"));
    // These positions are those of the HHH and the r in the third row of the idle body's grid; if
    // that row changes, they must follow. The picture is already in colours by now, so the letters
    // have to be looked up rather than written as marks.
    made.box(6, 2, 3, 1, grid_letters['j']);
    made.set(10, 2, grid_letters['g']);
    return made;
}

}  // namespace

void home_bath() {
    // The table holds the idle washer bodies that washer_on starts from, so it has to be
    // registered for the running ones to work.
    drawings(fittings);
    recipe("Tile_Shower_Water", shower_water);
    // One full name for each colour in `washers`, with no further endings. A new washer colour
    // gets its other layers from the table by itself, but its running body only once it is added
    // here.
    for (const char* name :
         {"Tile_Washer_White_Back_On", "Tile_Washer_Grey_Light_Back_On", "Tile_Washer_Grey_Dark_Back_On"})
        recipe(name, washer_on, "");
}
