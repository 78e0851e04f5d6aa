/*
 * Holds the hanging ornaments as one table of fixed drawings, with no painter of its own. hung()
 * fills in what they share, the canvas and the hanging, so an entry gives just its name, its dyes
 * and its rows. The dyes are lists of name endings with one or two colours, and one list can serve
 * several shapes, as the one for candy does. Shapes that come in a single colouring pass an empty
 * list.
 */
#include "content/pictures/blocks/drawing.h"

// Ornaments have two pixels to the unit. They hang from the top of their canvas, and the painter lowers them.
namespace {

using P = struct _Palette;
using Dye = Drawing::Dye;

// clang-format off
constexpr Dye balls[] = {
    {"_Red", P::_red._2_75}, {"_OrgA", P::_orange.a._2_5}, {"_OrgB", P::_orange.b._2_5}, {"_Yew", P::_yellow._2},
    {"_GrnA", P::_green.a._2_5}, {"_GrnB", P::_green.b._2_75}, {"_Gnbu", P::_greenblue._2}, {"_BluA", P::_blue.a._2},
    {"_BluB", P::_blue.b._2_25}, {"_Ppl", P::_purple.b._1_5}, {"_Pnk", P::_pink.a._1_25}, {"_Wht", P::_grey._10},
};
// Shared by the plain and the mixed candies, so that a red or green one matches its half of the
// mixed one.
constexpr Color red = P::_red._2_75, green = P::_green.b._2_75;
// The candies are drawn in two families of marks, 0 to 3 for the first colour and 5 to 8 for the
// second. "_Red_Grn" sets both; the other two leave the second at what Dye gives it.
constexpr Dye sugar[] = {{"_Red", red}, {"_Grn", green}, {"_Red_Grn", red, green}};
// Cones need two tones, since their scales are drawn in 4 for the dark rims and 5 for the lit
// faces. The darker tone comes first in each entry, also for the white one, where a light grey
// stands before white. Swapped, the rims would be lighter than the scales.
constexpr Dye cones[] = {
    {"_BrnB_3", P::_brown.b._3, P::_brown.b._1_5}, {"_BrnB_4", P::_brown.b._4, P::_brown.b._2_5},
    {"_OrgB", P::_orange.b._3, P::_orange.b._1}, {"_OrgA", P::_orange.a._3, P::_orange.a._1_25},
    {"_BrnA_3", P::_brown.a._3, P::_brown.a._1_5}, {"_BrnA_4", P::_brown.a._4, P::_brown.a._2_5},
    {"_Wht", P::_grey._20, P::white},
};

// The dyes come as a span, which doesn't own its entries, so the lists have to be constants that
// outlast the table, as those above are. It is constexpr so that the table below can be built from
// its calls.
constexpr Drawing hung(const char* name, std::span<const Dye> dyes, const char* rows) {
    return {.name = name, .dyes = dyes, .width = 32, .height = 32, .hangs = true, .rows = rows};
}

// A space within a row parts two views of one ornament, and each row needs it at the same column.
// The second spiral is the first with the two colours exchanged, 0 for 5 and 3 for 8, so a change
// to one must be carried over to the other. The loop or tip in the top row stands in the middle
// columns of each drawing, even of the stick, whose long end goes down on the right; keep it there
// when redrawing a shape.
constexpr Drawing ornaments[] = {
    hung("Tile_Christmas_Hang_Ball", balls, R"(
        .....YY.....
        ....LlyL....
        ....3333....
        ..33000033..
        .30##000113.
        .30#0000113.
        300000001123
        3#00#00#11x3
        30##0##0xx23
        311111111223
        .3111112223.
        .3221122223.
        ..33222233..
        ....4444....)"),
    hung("Tile_Christmas_Hang_Candy_Spiral", sugar, R"(
        .....YY..... .....YY.....
        ....3333.... ....8888....
        ..33000#33.. ..88555#88..
        .3###00##58. .8###55##03.
        .3####0#558. .8####5#003.
        85555#0#5#xm 30000#5#0#xm
        855#55#55#xm 300#00#00#xm
        m##5#0#6666. m##0#5#1111.
        .855#0##xx8. .300#5##xx3.
        .85##11xxx3. .30##66xxx8.
        ..mmx11133.. ..mmx66688..
        ....3333.... ....8888....)"),
    hung("Tile_Christmas_Hang_Candy_Chip", sugar, R"(
        .....YY..... .....YY.....
        ....m33m.... ....8mm3....
        ..mm#00#mm.. ..m85##03m..
        .85##00##58. .m#55##00#m.
        .855####558. .3########8.
        m####xx###xm 300##xx##568
        m###x##x##xm m###x##x##xm
        300##xx##113 855##xx##113
        .30#####x13. .8######xx3.
        .m###55#xxm. .m#00##66xm.
        ..mmx66xmm.. ..m31xx68m..
        ....m88m.... ....3mm8....)"),
    hung("Tile_Christmas_Hang_Stick", sugar, R"(
        ....YY....
        ...m33m...
        .8m#00##m.
        .85#00#558
        m#55mm#558
        m##m..m##m
        3003..3#03
        .33...3003
        ......m0#m
        ......m##m
        ......8#58
        ......8558
        ......m6xm
        .......mm.)"),
    hung("Tile_Christmas_Hang_Snow_S", {}, R"(
        ....bbb....
        .bb.b#b.bb.
        .b#bb#bb#b.
        ..b#b#b#b..
        bbbbz#zbbbb
        b####z####b
        bbbbz#zbbbb
        ..b#b#b#b..
        .b#bb#bb#b.
        .bb.b#b.bb.
        ....bbb....)"),
    hung("Tile_Christmas_Hang_Snow_L", {}, R"(
        .......b.......
        .....bb#bb.....
        ..bb.b###b.bb..
        ..b#b.b#b.b#b..
        ...b#bb#bb#b...
        .bb.b#b#b#b.bb.
        .b#bbbz#zbbb#b.
        b######z######b
        .b#bbbz#zbbb#b.
        .bb.b#b#b#b.bb.
        ...b#bb#bb#b...
        ..b#b.b#b.b#b..
        ..bb.b###b.bb..
        .....bb#bb.....
        .......b.......)"),
    hung("Tile_Christmas_Hang_Star", {}, R"(
        ......L......
        .....LlL.....
        .....LlL.....
        ....LllyL....
        LLLLLl#yLLLLL
        Lllll#lyyyyYL
        .LyyllyyyyYL.
        ..LyyyyyYYL..
        ...LyyYyYL...
        ..LyyYYYyYL..
        ..LyYL.LYYL..
        ..LLL...LLL..)"),
    hung("Tile_Christmas_Hang_Heart_S", {}, R"(
        ....Y....
        .EE.Y.EE.
        EeeEYErRE
        Ee#rErrRE
        ErrrrrrRE
        .ErrrrRE.
        ..ErrRE..
        ...ERE...
        ....E....)"),
    hung("Tile_Christmas_Hang_Heart_L", {}, R"(
        ......Y......
        ..EEE.Y.EEE..
        .EeeeEYErrRE.
        Ee##rrErrrrRE
        Ee#rrrrrrrrRE
        ErrrrrrrrrrRE
        .ErrrrrrrrRE.
        ..ErrrrrrRE..
        ...ErrrrRE...
        ....ErRRE....
        .....ERE.....
        ......E......)"),
    hung("Tile_Christmas_Hang_Pine_Cone", cones, R"(
        ....Y.Y.... ...rrYrr...
        .....Y..... ..rR.R.Rr..
        ..4412144.. ..4412144..
        .415515514. .451551554.
        45242424254 .424242424.
        .455155154. 45515515564
        45242424264 .424242424.
        .415515514. 45155155164
        ..4242424.. .442424244.
        ..4551564.. ..4515564..
        ...42424... ...42424...
        ....464.... ....464....
        .....4..... .....4.....)"),
};
// clang-format on

}  // namespace

// One call is enough, because every name and dye is already in the table.
void christmas_ornament() { drawings(ornaments); }
