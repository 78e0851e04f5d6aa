/*
 * Holds the food as drawings in rows of marks, one letter to a colour, and hands them on in a
 * single call. Nothing is computed here: what a dish looks like is decided by its rows, and the
 * two tables of dyes give one drawing several colours. Just the rice bowl and the hoso roll use
 * such dyes, and they alone have digits in their rows; a digit takes its colour from the dye,
 * while a letter keeps its own.
 */
#include "content/pictures/blocks/drawing.h"

// Food without its plate, which the painter puts under it.
namespace {

using P = struct _Palette;

// clang-format off
constexpr Drawing::Dye bowls[] = {
    {"_Gry", P::_grey._30, P::_grey._50}, {"_OrgB", P::_orange.b._2, P::_orange.b._3},
    {"_GrnA", P::_green.a._2, P::_green.a._3}, {"_BluA", P::_blue.a._1_5, P::_blue.a._2_5},
    {"_Pnk", P::_pink.a._1, P::_pink.a._2},
};
// The colour of the small square in the middle of each hoso roll, where the rows have 01 above 12.
// One colour is enough, as the digits give its shades; rice and wrapping are letters and stay the
// same for all four endings. The bowls, in contrast, bring two colours to a row of their table.
constexpr Drawing::Dye fillings[] = {
    {"_Green", P::_green.b._2}, {"_Red", P::_red._2_5}, {"_Brown", P::_brown.b._3}, {"_Tamago", P::_yellow._2},
};

// Dots are empty, and rows of a block must stay equally long, or the marks after a change would
// slip sideways. The birthday cake has two blocks for two frames, which differ only in the top two
// rows, where the flames flicker; a change to the cake below has to be made in both. Six kinds of
// sushi, from salmon to abocado, end in the same two rows of rice, and unagi, tamago and kanikama
// share another two with a dark band across. Rice altered in one of them should be altered in its
// fellows, so that they still match on a table.
constexpr Drawing dishes[] = {
    {.name = "Tile_Food_Rice_Bowl", .dyes = bowls, .rows = R"(
        ...........W..
        ..........W..W
        ....mmmm.W..W.
        ...m####mm.W..
        ..m##x####m...
        ..m####x##m...
        .888888888888.
        .800000001168.
        .81#11#11#668.
        ..8111111668..
        ...88666688...
        ....888888....)"},
    {.name = "Tile_Rice_Curry_Omelet", .rows = R"(
        ....g.......
        ..LLGLLL....
        .LlllyyyLD..
        LllyyyyYWWD.
        LlyyyyYWwWWD
        LYYYYYWWoWWD)"},
    {.name = "Tile_Rice_Tomato_Sauce", .rows = R"(
        .......gG...
        ..MMM.EGrE..
        .M###MerrRE.
        M##x#ErrrRE.
        M###EorEEoOE
        M#x#EOoyrORE
        .MMMMEEEEEE.)"},
    {.name = "Tile_Rice_Curry", .rows = R"(
        ..MMM.......
        .M###MDDD...
        M##x#DwwWDD.
        M###DwoWlWWD
        M#x#DWOWWgWD
        .MMMMDDDDDD.)"},
    {.name = "Tile_Turkey", .rows = R"(
        ..........##..
        ...AAAAA.m##m.
        ..AaaaooAA#m..
        .AaaooAAooA...
        .AaooAaaoOA...
        .AoooAooOOA...
        gGOOOOAAAOGg..
        .gGAAAAAAGg...)"},
    {.name = "Tile_Fast_Food_Plate", .rows = R"(
        Ee............eE
        .EEEEEEEEEEEEEE.)"},
    {.name = "Tile_Fast_Food_Standard", .rows = R"(
        ..........y...
        .........ly.y.
        ..AAAA...lylY.
        .AalaoA..lylY.
        AaaoolOAEyYyYE
        gnggngGgEerrRE
        CrryyrRCEr##RE
        CccccyCCErrrRE
        AaooooOA.ErRE.
        .AAAAAA..EEEE.)"},
    {.name = "Tile_Red_Bean_Bun", .rows = R"(
        ..DDDD......
        .DaHaHD.DDD.
        DaaooooDdddD
        DaoooODdEcEd
        DooOOODdcEcd
        .DddddDDdddD)"},
    {.name = "Tile_Food_Bread", .rows = R"(
        .DDDDDDDDD.DDD..
        DaadaadaoDDwwwD.
        DaodoodoDwdffdwD
        DooooooODwffffwD
        .DwwwwwWWDfffdD.
        .DwwwwwWWDffffD.
        .DWWWWWWWDdfddD.
        .DDDDDDDDDDDDDD.)"},
    {.name = "Tile_Cake_Birthday_Pink", .rows = R"(
        ....o..o...o.... ....o...o..o....
        ....y..yy..y.... ...yy..yy..yy...
        ....l..ll..l.... ....l..ll..l....
        ....j..gG..v.... ....j..gG..v....
        ..PPjPPgGPPvPP.. ..PPjPPgGPPvPP..
        .P#r##r##r##r#P. .P#r##r##r##r#P.
        .P##k###k###k#P. .P##k###k###k#P.
        .Pkpkpkpkpkp#pP. .Pkpkpkpkpkp#pP.
        .P###########xP. .P###########xP.
        .PkpppppppppppP. .PkpppppppppppP.
        Mx############xM Mx############xM
        .MMMMMMMMMMMMMM. .MMMMMMMMMMMMMM.)"},
    {.name = "Tile_Watermelon", .rows = R"(
        Nneeeeeee..nN
        NnrrHrrrreenN
        NnrrrrHrrHrnN
        .NnrHrrrrRnN.
        .NgnnRRRnngN.
        ..NNgnnngNN..
        ....NNNNN....)"},
    {.name = "Tile_Onigiri", .rows = R"(
        ....mm....
        ...m##m...
        ..m####m..
        ..m#x##m..
        .m####x#m.
        m##XNXX#xm
        m#xNXXX#xm
        .mxXXXXxm.)"},
    {.name = "Tile_Dango_Pink_White_Green", .rows = R"(
        ....GG..mm..PP..
        ...GnnGm##mPkkP.
        WWWGngGm#xmPkpPW
        ....GG..mm..PP..)"},

    {.name = "Tile_Sushi_Salmon", .rows = R"(
        ...OOOOOOO..
        .OOaofoofoO.
        OoofoofoofoO
        OOm#######OO
        .m##x##x#xm.
        ..mxxxxxxm..)"},
    {.name = "Tile_Sushi_Maguro", .rows = R"(
        ..EEEEEEEE..
        .EeeerrrrRE.
        ErrrrRrrRRRE
        EEm#######EE
        .m##x##x#xm.
        ..mxxxxxxm..)"},
    {.name = "Tile_Sushi_Hirame", .rows = R"(
        .....gG.....
        ..SSSSGSSS..
        .Sf#ff#ffkS.
        Sffkffkffk#S
        SSm#######SS
        .m##x##x#xm.
        ..mxxxxxxm..)"},
    {.name = "Tile_Sushi_Aobudai", .rows = R"(
        ..ZZZZZZZZ..
        .ZzjtjzjtJZ.
        ZjJjJjJjJjJZ
        Zkm#######kZ
        .m##x##x#xm.
        ..mxxxxxxm..)"},
    {.name = "Tile_Sushi_Unagi", .rows = R"(
        .CCCCXXCCCC.
        CwhwhXNhwhcC
        ChchcXXchccC
        C.m##XX###.C
        .m##xNX##xm.
        ..mxxXXxxm..)"},
    {.name = "Tile_Sushi_Tamago", .rows = R"(
        LLLLLXXLLLLL
        LllllXNlllyL
        LyyyyXXyyyYL
        LLLLLXXLLLLL
        .m##xNX##xm.
        ..mxxXXxxm..)"},
    {.name = "Tile_Sushi_Tako", .rows = R"(
        ..KK.KK.KK..
        .KPkKPkKPkK.
        KP#PP#PP#PPK
        Kff#fff#fffK
        .m##x##x#xm.
        ..mxxxxxxm..)"},
    {.name = "Tile_Sushi_Kanikama", .rows = R"(
        .EEEEXXEEEE.
        EeeerXNrrrRE
        m####XX###fm
        .mmmmXXmmmm.
        .m##xNX##xm.
        ..mxxXXxxm..)"},
    {.name = "Tile_Sushi_Abocado", .rows = R"(
        ....lll.....
        ..NNNllNNN..
        .NnlgnlgnlN.
        NnlgnlgnlggN
        NNm#######NN
        .m##x##x#xm.
        ..mxxxxxxm..)"},
    {.name = "Tile_Sushi_Gunkan", .rows = R"(
        ...ar.ar.g
        .arorRorgn
        aroRarRorG
        HXXXXXXXXH
        HNXXXNXXXH
        HNXXXXXXXH
        .HHHHHHHH.)"},
    {.name = "Tile_Sushi_Flower", .rows = R"(
        ..XXXXX..
        .X##p##X.
        X##pPp##X
        X#pPyPp#X
        X##pPp##X
        X#g#p#gxX
        .X#gGgxX.
        ..XXXXX..)"},
    {.name = "Tile_Sushi_Hoso", .dyes = fillings, .rows = R"(
        .XXXX..XXXX.
        X####XX####X
        X#01#XX#01#X
        X#12#XX#12#X
        X##xxXX##xxX
        .XXXX..XXXX.)"},
};
// clang-format on

}  // namespace

// The table is hidden in the unnamed namespace, so this call is the one way its drawings get out.
// A dish added to the table needs no further line here.
void food_dishes() { drawings(dishes); }
