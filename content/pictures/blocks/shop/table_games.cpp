/*
 * Games and novelty boxes for a shop table are character art in one constexpr table, which
 * shop_table_games hands over whole. Letters carry fixed colours, while digits take theirs from
 * the dye list an entry names, so only the pirate barrel and the upright disc rack come in several
 * colourings. The squirrel box and the two coin boxes hold two pictures side by side, 16 columns
 * each and parted by a space. Their lower rows agree in both, so the box stays still while lid and
 * animal change.
 */
#include "content/pictures/blocks/drawing.h"

namespace {

using P = struct _Palette;
// Read by position: name ending, first colour, second colour. In the rack drawing 0, 1, 3 and 4
// form the frame and take the first, while 5 and 7 are one player's discs and take the second. So
// _Blue is a blue frame with red discs and _Red the reverse, which keeps discs and frame apart.
// The other player's discs are the letters l, y and Y and stay yellow throughout: the bottom row,
// 3ly1551551ly13, holds yellow, dyed, dyed, yellow.
constexpr Drawing::Dye racks[] = {{"_Blue", P::_blue.b._2, P::_red._2},
                                  {"_Red", P::_red._2_5, P::_blue.a._1_5},
                                  {"_Brown", P::_brown.b._2_5, P::white}};
// Here the first colour paints the head (0, 3 and 4) and the second the headscarf (5, 6 and 8).
// Barrel, swords and eyes are letters, so they look the same on both figures.
constexpr Drawing::Dye pirates[] = {{"_Skeleton", P::white, P::_red._2_25},
                                    {"_Zombie", P::_green.a._1_5, P::_purple.a._1_5}};

// clang-format off
constexpr Drawing games[] = {
    {.name = "Tile_Shop_Table_Game_Crocodile_Dentist", .rows = R"(
        ............NNN.
        ..........NNnngN
        ..NNN...NNnnggN.
        .N###NNNnnggN#..
        .N#H#nnnggN#....
        .NnnnggggN#.....
        NnggggNN#.......
        NgggGNRR........
        NgggNRRR........
        NgggNRpp#.#.#.#.
        NgggGNpp#p#p#p#N
        NggggnnnnnnnnnnN
        .NGGlllllllllGN.
        .NggNNNNNNggNN..)"},
    {.name = "Tile_Shop_Table_Game_Pop_Up_Pirate", .dyes = pirates, .rows = R"(
        ......8888......
        .....855668.8...
        ....866#66686...
        ....40000004.8..
        ....4HH00HH4....
        ....40H00H04....
        .....403304.....
        ...DDDDDDDDDD...
        ...DmmmmmmmmD.b.
        .rDdwWwwWwwWWDbj
        erxHwWwHWwwHxxb.
        .rDdwWwwWwwWWD..
        ..DdwHwwWwHWWDy.
        ..DdwWwwWwwWxxyl
        ...DMMMMMMMMD.y.
        ...DDDDDDDDDD...)"},
    {.name = "Tile_Shop_Table_Game_Penguin_Trap", .rows = R"(
        ......XXX.......
        .....XXXXX......
        .....X#H#Hoo....
        ....XX####X..yy.
        ...XXX####XX.yYY
        ....XX####X..W..
        .....XoxxoX.W...
        .JJJJJJJJJJJJJJ.
        J##zz##jj##zz##J
        Jxxjjxxzzxxjj#xJ
        .JJJJJJJJJJJJJJ.
        .BuB..zj....BuB.
        .BuB...z....BuB.
        BBBBB......BBBBB)"},
    {.name = "Tile_Shop_Table_Game_Connect_Four", .dyes = racks, .rows = R"(
        .......ly.......
        .......yY.......
        .33333333333333.
        .3..0..0..0..03.
        .3..1..1..1..13.
        .31111111111113.
        .3..1..1ly1..13.
        .3..1..1yY1..13.
        .31111111111113.
        .3..1ly1551..13.
        .3..1yY1571..13.
        .31111111111113.
        .3ly1551551ly13.
        .3yY1571571yY13.
        .33333333333333.
        4444........4444)"},
    {.name = "Tile_Shop_Table_Game_Ludo", .rows = R"(
        DDDDDDDDDDDDDD..
        Drrrr#xg#ggggD..
        Dr##rx#gxg##gD..
        Dr##r#xg#g##gD..
        Drrrrx#gxggggD..
        D#x#xrggg#x#xD..
        Drrrrrrgyx#x#D..
        D#x#xrbyyyyyyD..
        Dx#x#bbby#x#xD..
        Dbbbbxb#xyyMMMMM
        Db##b#bx#y#MH##M
        Db##bxb#xy#M#H#M
        Dbbbb#bx#yyM##HM
        DDDDDDDDDDDMMMMM)"},
    // A squirrel sleeps in it, and comes out to put the switch back.
    {.name = "Tile_Useless_Box_Dont_Wake_Me_Squirrel", .rows = R"(
        .BBBB........... .DDDD...........
        ...B............ DwwwwDDDDD......
        ..B...BBBB...... .DDDDwwwwwD.....
        .BBBB...B....... AA..ADDDDD......
        .......B........ AoA.AooooA......
        ......BBBB...... AaoAoHooHoA.....
        ..............rr AaoAoffCfoA.rr..
        .............xrr .AoAoff#ffoorr..
        .DDDDDDDDDD.x... .AoAAooooAA..x..
        DddddddddddDMMD. DHHHHHHHHHHDMMD.
        DDDDDDDDDDDDDDD. DDDDDDDDDDDDDDD.
        DdwwwwCCCwwwwWD. DdwwwwCCCwwwwWD.
        DdwWWwoaowwWwWD. DdwWWwoaowwWwWD.
        DdwwwwwowwwwwWD. DdwwwwwowwwwwWD.
        DWWWWWWWWWWWWWD. DWWWWWWWWWWWWWD.
        DDDDDDDDDDDDDDD. DDDDDDDDDDDDDDD.)"},
    {.name = "Tile_Animal_Coin_Box_Cat", .rows = R"(
        ................ .ZZZZZZZZZ......
        ................ ZzzzzzzzzzZ.....
        ................ .ZOZZZZZOZ......
        ................ .OpOaaaOpO......
        ................ .OaaaOaaaO......
        ............LL.. .OaHaaaHaO..LL..
        ...........LlyL. MOa##p##aOOOlyL.
        .ZZZZZZZZZ.LyYL. .MO#####Oaa#yYL.
        ZzzzzzzzzzZx##xZ ZHH#HHHHHHZx##xZ
        ZZZZZZZZZZZZZZZZ ZZZZZZZZZZZZZZZZ
        ZzjjjjjjjjjjjjJZ ZzjjjjjjjjjjjjJZ
        Zzjjj####jj#jjJZ Zzjjj####jj#jjJZ
        Zzjj#H######jjJZ Zzjj#H######jjJZ
        Zzjjj####jj#jjJZ Zzjjj####jj#jjJZ
        ZJJJJJJJJJJJJJJZ ZJJJJJJJJJJJJJJZ
        ZZZZZZZZZZZZZZZZ ZZZZZZZZZZZZZZZZ)"},
    {.name = "Tile_Animal_Coin_Box_Panda", .rows = R"(
        ................ .NNNNNNNNN......
        ................ NnnnnnnnnnN.....
        ................ .XXNNNNNXX......
        ................ .XX#####XX......
        ................ .M#######M......
        ............LL.. .M#XX#XX#M..LL..
        ...........LlyL. .M#XH#HX#MXXlyL.
        .NNNNNNNNN.LyYL. ..M##H##XXXXyYL.
        NnnnnnnnnnNx##xN NHXXHHHHHHNx##xN
        NNNNNNNNNNNNNNNN NNNNNNNNNNNNNNNN
        NnnnGnnnnGnnGngN NnnnGnnnnGnnGngN
        NnGnNnnGnNGnnngN NnGnNnnGnNGnnngN
        NnnGGnnnGGnnnngN NnnGGnnnGGnnnngN
        NnnnNGGnnNnnnngN NnnnNGGnnNnnnngN
        NgggGggggGgggggN NgggGggggGgggggN
        NNNNNNNNNNNNNNNN NNNNNNNNNNNNNNNN)"},
};
// clang-format on

}  // namespace

// The table is constexpr, so the dye lists it refers to have to stand above it. Designators must
// follow the order in which the members are declared, hence name, dyes, rows.
void shop_table_games() { drawings(games); }
