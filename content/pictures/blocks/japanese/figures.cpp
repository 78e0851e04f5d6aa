/*
 * Holds lucky cats, daruma and stone guardians as finished grids and hands them over in one call,
 * with no drawing code of its own. An entry joins a name to its rows and, for most, to a list of
 * dyes that gives the same grid in several colours. Those with dyes are written in digits beside
 * letters, the one without in letters only. Frames of a moving figure stand side by side, parted
 * by a space, so each row must keep the same widths as the others or the frames no longer line up.
 */
#include "content/pictures/blocks/japanese/japanese.h"

// Lucky cats, daruma and stone guardians.
namespace japanese {
namespace {

// Each entry pairs a piece of the picture's name with two colours. The waving cat uses the whole
// list, so an entry added here gives it another coat in all four of its frames. Since the name is
// part of the entry, renaming one changes what the picture is called and not just its look.
constexpr Dye coats[] = {{"_White", P::white, P::_grey._15},
                         {"_Yellow", P::_yellow._1_5, P::_orange.b._2},
                         {"_Black", P::_grey._65, P::_grey._80}};
// White is taken from the first coat, so that cat and daruma share one white. The index ties the
// two lists together: putting another coat first would silently change the daruma as well. The
// coats also have to be defined above, because a constexpr list can only be built from values that
// are already known.
constexpr Dye robes[] = {vermilion, coats[0], lacquer, {"_Pink", P::_pink.a._0_75, P::_pink.a._1_75}};
// The four Zizou drawings share this single pair, so a change here recolours all of them at once
// and keeps them looking cut from the same stone. Their bibs, hat and staff are written in letters
// and not in digits.
constexpr Dye granite[] = {{"", P::_grey._25, P::_grey._45}};

// clang-format off
constexpr Drawing figures[] = {
    // Its paw is up, half down, down; then it winks.
    {.name = "Tile_Maneki_Neko", .dyes = coats, .rows = R"(
        ..88.....88..... ..88.....88..... ..88.....88..... ..88.....88..88.
        .8p08...80p8.88. .8p08...80p8.... .8p08...80p8.... .8p08...80p88008
        .8pp08880pp88008 .8pp08880pp8.... .8pp08880pp8.... .8pp08880pp88pp8
        .800000000088pp8 .80000000008.88. .80000000008.... .800000000088008
        8000000000008008 8000000000008008 800000000000888. 8000000000008008
        800H00000H008068 800H00000H008008 800H00000H008008 800H000000008068
        800H00p00H008068 800H00p00H008778 800H00p00H080008 800H00p0HHH08068
        87700H0H00778068 87700H0H00778068 87700H0H00787778 87700H0H00778068
        .80000000068068. .80000000068068. .80000000068888. .80000000068068.
        ..RrrryrrrR068.. ..RrrryrrrR068.. ..RrrryrrrR068.. ..RrrryrrrR068..
        .8LLLyYy00068... .8LLLyYy00068... .8LLLyYy00068... .8LLLyYy00068...
        8LlyyL0000068... 8LlyyL0000068... 8LlyyL0000068... 8LlyyL0000068...
        800LyL00006688.. 800LyL00006688.. 800LyL00006688.. 800LyL00006688..
        8LyLYL000066868. 8LyLYL000066868. 8LyLYL000066868. 8LyLYL000066868.
        8LYYYL68006868.. 8LYYYL68006868.. 8LYYYL68006868.. 8LYYYL68006868..
        .8LLL88888888... .8LLL88888888... .8LLL88888888... .8LLL88888888...)"},
    {.name = "Tile_Japanese_Object_Maneki_Neko_Tokonyann", .half = true, .rows = R"(
        .....MMMMM..............
        ....M#####MM............
        ....M#kkk###MM..........
        ....M#kppkk###M.........
        ....M#kpppkk###M........
        ....M#kppppk####MMMMMMMM
        ....M#kpppk######ooaooao
        ....M#kkkk#######ooaooao
        ....M#############o#oo#o
        ...M################o##o
        ...M####################
        ..M#########HHHH########
        ..M########H#yyyH#######
        ..M#######H##HHyyH######
        ..M#######HyyHHyyH######
        ..M#######HyyHHyyH######
        .MMMMMMM###HyyyyH#####pp
        M#######M###HHHH#######P
        M#p#p#p#M##############H
        M#######M#kkk######H###H
        M##ppp##MMMM#####MM#HHH#
        M#ppppp#M#############RR
        M##ppp##MxMMM#########Re
        M#######Mxx############R
        Mx######MMxxxx##########
        Mx#####xMRRMMxxxxxxxxxxx
        Mx#####xMrrRRRRRRRRRRRLL
        Mxx###xxMRrrrrrrrrrrrLly
        .Mxx##xxM#RRRRRRRRRRLlyy
        .MxxxxxxM##xxxxxxxxxLLLL
        ..MxxxxxMx##########xLYC
        ...MMMMMMMMMMMMMMMMMMMLL)"},
    // One eye is painted with a wish, the other when it has come true.
    {.name = "Tile_Japanese_Object_Daruma", .dyes = robes, .rows = R"(
        ....888888....
        ...80015568...
        ..80ffffff68..
        .80HHHffHHH68.
        .81f##ff##f68.
        .85f#Hff##f68.
        855ffsSSsff678
        855HfsRRsfH678
        8555HssssH6678
        85y555566667y8
        86y56yyyy6y7y8
        .86y6yYYy6y78.
        ..8677777778..
        ...88888888...)"},
    {.name = "Tile_Japanese_Object_Zizou_Small", .dyes = granite, .rows = R"(
        ...8888...
        ..800118..
        .80011168.
        .89911998.
        .8k1111k8.
        ..819968..
        .RrrrrrrR.
        81RerrrR68
        816RrrR678
        8116RR6678
        8110011678
        .86688778.
        8888888888)"},
    {.name = "Tile_Japanese_Object_Zizou_Middle_Standard", .dyes = granite, .rows = R"(
        .....888888.....
        ....80001168..L.
        ...8000111168LyL
        ...8011111168y.y
        ...8199119968LyL
        ...8111111168.L.
        ...81k1111k68.W.
        ....81199168..W.
        ...RR866668RR.W.
        ..8RrrrrrrrrR8W.
        .81RerrrrrrrR6W.
        .811RerrrrrR66W.
        .8111RrrrrR68018
        .81711RRRR668168
        .810081116667.W.
        .811681116678.W.
        .817881616678.W.
        .811111616678.W.
        ..81161616778.W.
        ..8116161678..W.
        ..8866666788..W.
        .80808080808686.
        .81811811816878.
        ..888888888888..
        .80001111111668.
        .88888888888888.)"},
    {.name = "Tile_Japanese_Object_Zizou_Middle_Hat_Bamboo", .dyes = granite, .rows = R"(
        .......LL.......
        .....LLlaLL.....
        ...LLlalaYaLL...
        .LLlalaalaYaYLL.
        LlaalaaalaaYaYYL
        LLLLLLLLLLLLLLLL
        ...8677777778...
        ...8199119968...
        ...8111111168...
        ...81k1111k68...
        ....81199168....
        ...RR866668RR...
        ..8RrrrrrrrrR8..
        .81Rerr88rrrR68.
        .811Re8018rR668.
        .8111R8018R6678.
        .81788011688778.
        .81000188116678.
        .81888811888878.
        .81111161666778.
        ..811616166778..
        ..811616166778..
        ..886666667788..
        .80808080808686.
        .81811811816878.
        ..888888888888..
        .80001111111668.
        .88888888888888.)"},
    {.name = "Tile_Japanese_Object_Zizou_Family", .dyes = granite, .rows = R"(
        ...888888.......................
        ..80001168.............RRRRR....
        .8000111168...........RerrrrR...
        .8199119968..........RerrrrrrR..
        .81k1111k68..........899111998..
        ..81199168...88888...8k11111k8..
        .RR866668RR.8001168...8119168...
        8RrrrrrrrrR89911998..RR86668RR..
        81RerrrrrR68k1111k8.8RrrrrrrrR8.
        811RrrrrR678811968..81RerrrrR68.
        8111RRRR6678RrrrrrR.811RrrrR678.
        81100116667881RrR68.8111RRR6678.
        811888866678811R678.81100116678.
        .8666666778.8666778..866666778..
        80000011111111111111111111116668
        88888888888888888888888888888888)"},
};
// clang-format on

}  // namespace
}  // namespace japanese

// Passes on the whole table, so a new figure needs only an entry there and no further call.
void japanese_figures() { drawings(japanese::figures); }
