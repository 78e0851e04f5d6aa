/*
 * Draws what belongs to a washing line: the line itself, hangers, clothes and poles. Fixed shapes
 * stand in one table, where an entry's dyes and layers carry the endings that are added to its
 * name. The poles are put together in code instead, since their six names share one shaft and
 * differ just in head and foot. home_laundry hands over the table and then the pole recipe, and
 * the two share no state.
 */
#include "content/pictures/blocks/drawing.h"
#include "content/pictures/blocks/names.h"

// The line runs along the second row of its cell. What hangs on it has an odd width: the game moves it half a unit.
namespace {

using P = struct _Palette;
// For the second shirt entry; the first draws the same rows without dyes.
constexpr Drawing::Dye yellow[] = {{"_Yellow", P::_yellow._2, P::_orange.b._2_25}};
// For the socks. Their bands are drawn in digits and take the dye, while the knit between the
// bands is in letters, which have colours of their own.
constexpr Drawing::Dye stripes[] = {
    {"_Grey_Light", P::_grey._35}, {"_Red", P::_red._2_5}, {"_Green_B", P::_green.b._3}, {"_Blue_B", P::_blue.b._2_5}};

// clang-format off
// Tint B is the nail that a hanger needs where there is no line.
#define HANGER {{"_Single", marks::all}, {"_Joint", marks::A}}
// Stands outside the table because two entries draw it, plain and dyed, and a change of outline
// has to reach both.
constexpr const char* shirt = R"(
    ..8887.7888..
    .80007770008.
    8000001000018
    8018000008118
    .88800100888.
    ...8000018...
    ...8001018...
    ...8000018...
    ...8111118...
    ...8888888...)";

// Layers let one drawing of the line serve three pieces: the left takes tints A and C, the right B
// and C, the middle all of it. So C is the stretch that both ends share, and a mark changed from A
// to B leaves the left piece and joins the right one. The pair of socks is 12 units wide; a blank
// 13th column makes its width odd.
constexpr Drawing laundry[] = {
    {.name = "Tile_Coat_Hanger_Line_Single", .lift = 1, .hangs = true, .rows = R"(
        0020002000200020)"},
    {.name = "Tile_Coat_Hanger_Line", .layers = {{"_Left_Rope", marks::A | marks::C},
                                                 {"_Right_Rope", marks::B | marks::C}, {"_Middle_Rope", marks::all}},
     .lift = 1, .hangs = true, .rows = R"(
        557555''''200020
        ......!!!!......
        ......'''':.....
        ..........:.....)"},
    {.name = "Tile_Coat_Hanger_Line", .layers = {{"_Left_Furcal", marks::A | marks::C},
                                                 {"_Right_Furcal", marks::B | marks::C},
                                                 {"_Middle_Furcal", marks::all}},
     .lift = 1, .hangs = true, .rows = R"(
        5575.:'';':.0020)"},

    {.name = "Tile_Coat_Hanger_Hanger_Full", .layers = HANGER, .hangs = true, .rows = R"(
        .....22....
        ....9.2....
        .....2.....
        ...11211...
        .11.....11.
        33333333333)"},
    {.name = "Tile_Coat_Hanger_Hanger_Top", .layers = HANGER, .hangs = true, .rows = R"(
        ..22.
        .9.2.
        ..2..
        .121.
        11.11)"},
    {.name = "Tile_Coat_Hanger_Hanger_Peg", .layers = HANGER, .hangs = true, .rows = R"(
        ....22...
        ...9.2...
        ....2....
        111111111
        .3.....3.
        .0.....0.)"},

    {.name = "Tile_Coat_Hanger_Shirt", .lift = 4, .hangs = true, .rows = shirt},
    {.name = "Tile_Coat_Hanger_Shirt", .dyes = yellow, .lift = 4, .hangs = true, .rows = shirt},
    {.name = "Tile_Coat_Hanger_Trousers", .lift = 5, .hangs = true, .rows = R"(
        333333333
        322202223
        300020013
        302020213
        300131013
        301333013
        3013.3013
        3013.3013
        3013.3013
        3223.3223
        3333.3333)"},
    {.name = "Tile_Coat_Hanger_Shorts", .lift = 5, .hangs = true, .rows = R"(
        .333333333.
        .320202023.
        .300020013.
        30000200113
        30013330113
        32223.32223
        33333.33333)"},
    {.name = "Tile_Coat_Hanger_Dress", .lift = 3, .hangs = true, .rows = R"(
        ....33.33....
        ...3003003...
        ...3000013...
        ....30013....
        ....34443....
        ...3000013...
        ...3010113...
        ..301001013..
        ..301001013..
        .30100010113.
        3020202020203
        .33333333333.)"},
    {.name = "Tile_Coat_Hanger_Overalls", .lift = 3, .hangs = true, .rows = R"(
        ..3...3..
        ..2...2..
        ..43334..
        ..30003..
        ..32223..
        333020333
        300000013
        300131013
        301333013
        3013.3013
        3223.3223
        3333.3333)"},
    {.name = "Tile_Coat_Hanger_Waistcoat", .lift = 3, .hangs = true, .rows = R"(
        .33...33.
        .303.303.
        .3033303.
        .3000003.
        300000013
        301010113
        301010113
        301010113
        311111123
        333333333)"},
    {.name = "Tile_Coat_Hanger_Panties", .lift = 6, .hangs = true, .rows = R"(
        333333333
        300020013
        .3000013.
        ..33013..
        ...333...)"},
    {.name = "Tile_Coat_Hanger_Bra", .lift = 6, .hangs = true, .rows = R"(
        ...3.....3...
        ..303...303..
        .30003.30003.
        2300013000132
        ..333...333..)"},
    {.name = "Tile_Coat_Hanger_Socks_White", .dyes = stripes, .lift = 5, .hangs = true, .rows = R"(
        2112..2112...
        m##m..m##m...
        2112..2112...
        m##m..m##m...
        m##m..m##m...
        m##mm.m##mm..
        21##1221##12.
        .2mm22.2mm22.)"},
    {.name = "Tile_Coat_Hanger_Towel", .lift = 5, .hangs = true, .rows = R"(
        3333333
        3000003
        3000013
        3000013
        3222223
        3000013
        3222223
        3000013
        3333333
        .32223.
        .3.3.3.)"},
    {.name = "Tile_Coat_Hanger_Quilt", .hangs = true, .rows = R"(
        .mmmmmmmmmmmm.
        m############m
        m###z####z###m
        m##zjz##zjz##m
        m#z#z#zz#z#z#m
        mz####zz####zm
        m#z##z##z##z#m
        m##zz#kk#zz##m
        m##zz#kk#zz##m
        m#z##z##z##z#m
        mz####zz####zm
        mxxxxxxxxxxxxm
        .mmmmmmmmmmmxm
        ..mxxxxxxxxxxm
        ...mmmmmmmmmm.)"},
    {.name = "Tile_Coat_Hanger_Quilt_Line", .lift = 1, .hangs = true, .rows = R"(
        02............20)"},
};

// Both heads and the foot are 8 wide, so x = 4 centres them in a cell of 16.
constexpr const char* knob = R"(
    ..3333..
    ..3003..
    ..3013..
    ..3333..)";
// The lowest row repeats the shaft's 3013 after two blanks. Drawn from x = 4 it lands on x = 6,
// where the shaft begins, so the prongs run into it without a step.
constexpr const char* fork = R"(
    33....33
    303..313
    .303313.
    ..3013..)";
constexpr const char* foot = R"(
    .330133.
    30011123
    44444444)";
// clang-format on

Picture pole(std::string_view name) {
    name = after(name, "Tile_Coat_Hanger_Pole");
    const bool roped = name == "_Single_Rope" || name == "_Top_Rope";
    const bool forked = name == "_Single_Furcal" || name == "_Top_Furcal";
    // Six endings are known. Anything else gets an empty picture before a mark is drawn.
    if (!roped && !forked && name != "_Middle" && name != "_Bottom") return {};
    Marks made;
    // A head fills rows 0 to 3, so the shaft then starts at row 4. The darker row comes at y = 6
    // and y = 14, and as 14 + 8 is row 6 of the next cell, the spacing of 8 holds from cell to
    // cell in a stacked pole.
    for (int y = roped || forked ? 4 : 0; y < 16; ++y) made.draw(Marks(y % 8 == 6 ? "3023" : "3013"), 6, y);
    if (roped || forked) made.draw(Marks(roped ? knob : fork), 4, 0);
    // Only the two _Single names that passed the check above can match here, and they get both
    // head and foot. The foot covers rows 13 to 15, over the end of the shaft, so it has to be
    // drawn after it.
    if (name.starts_with("_Single") || name == "_Bottom") made.draw(Marks(foot), 4, 13);
    return made.cut();
}

}  // namespace

void home_laundry() {
    drawings(laundry);
    // pole strips this same prefix from the name, so the two strings must change together.
    recipe("Tile_Coat_Hanger_Pole", pole);
}
