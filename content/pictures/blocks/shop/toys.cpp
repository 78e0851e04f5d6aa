/*
 * Toys for the shop are character art in one table, coloured in one of two ways. The rocking horse
 * and the whistle are split into layers, which can be coloured apart; most of the others name a
 * list of dyes and come once per entry, with letters keeping their fixed colours. The dyes of the
 * saber and the gun are worked out at compile time from the colour tables of the weapons held in
 * the hand, so toy and weapon stay alike.
 */
#include "character/dressing/colors/weapon.h"
#include "content/pictures/blocks/drawing.h"

namespace {

using P = struct _Palette;

// A is the lighter of each pair, as in the hand.
constexpr auto weapon_dyes(const auto& pairs) {
    // These stand in the order of the colour tables: the word at an index names the pair at the
    // same index. Reordering either side alone would give a toy the wrong name without any error.
    constexpr const char* words[] = {"_Red", "_Yellow", "_Green", "_Blue", "_Purple", "_Pink", "_White"};
    // The length comes from the words, not from the pairs. Further pairs are ignored, and a table
    // with fewer than seven would be read past its end, which a constexpr result turns into a
    // compile error.
    std::array<Drawing::Dye, std::size(words)> dyes{};
    // The two colours change places, as a pair holds its darker one first and a dye wants the
    // lighter one first. At i = 3 this gives _Blue with pairs[3][1], then pairs[3][0].
    for (std::size_t i = 0; i < dyes.size(); ++i) dyes[i] = {words[i], pairs[i][1], pairs[i][0]};
    return dyes;
}
// One auto can serve both names only because both calls return the same type, an array of seven
// dyes, whatever the types of the two colour tables.
constexpr auto sabers = weapon_dyes(colors::light_saber), guns = weapon_dyes(colors::laser_gun);

// The first colour fills the bottle (0 to 4), the second the wand (6 and 7). The many-coloured
// bottle is a drawing of its own, made of letters, and so has no entry here.
constexpr Drawing::Dye bottles[] = {
    {"_Yellow", P::_yellow._2, P::_orange.a._2}, {"_Green", P::_green.b._2, P::_yellow._2},
    {"_Blue", P::_blue.a._1_5, P::_yellow._2},   {"_Pink", P::_pink.a._1_5, P::_blue.a._1_5},
    {"_White", P::white, P::_blue.a._1_5},
};
// One colour is enough, since the machine uses no digit above 4. Its dome, capsules and coin slot
// are letters.
constexpr Drawing::Dye machines[] = {
    {"_Red", P::_red._2_25},       {"_Yellow", P::_yellow._2}, {"_Orange", P::_orange.a._2},
    {"_Green", P::_green.b._2_25}, {"_Blue", P::_blue.a._2},   {"_Purple", P::_purple.b._1_5},
    {"_Pink", P::_pink.a._1_25},   {"_Black", P::_grey._75},
};

// clang-format off
constexpr Drawing toys[] = {
    // The horse is the back layer; mane, saddle and rockers are the front one.
    {.name = "Tile_Rocking_Horse", .layers = {{"_Back", marks::B}, {"_Front", marks::A | marks::fixed}}, .rows = R"(
        ..........9.....
        ........33599...
        .......3255559..
        .......325H5559.
        ......3255555569
        ......3255699669
        ......325569.99.
        .33.3..95569....
        321931135569....
        3295311355569...
        3.95633666569...
        ..96999999969...
        3.969.....969..3
        31969.....969313
        .3110000000113..
        ..33333333333...)"},
    // Two pixels to a unit.
    {.name = "Tile_Whistle", .layers = TWO_LAYERS, .width = 32, .height = 32, .rows = R"(
        ..................888.
        .................8...8
        44444444444..444.8...8
        40000000004..40048888.
        411111111114411114....
        4222222111000001124...
        .4444441100111111224..
        .......4101111111224..
        .......4111113311224..
        .......4111113311224..
        ........41111111224...
        .........442222244....
        ...........44444......)"},
    {.name = "Tile_Shop_Toy_Bottle_Bubble", .dyes = bottles, .rows = R"(
        .........zz.
        ....66..z#-z
        ...6--6.z--z
        z..6--6..zz.
        ....66......
        ....77......
        ...x##x.....
        ..400014....
        ..40#124....
        ..4#z#24....
        ..41#124....
        ...4444.....)"},
    {.name = "Tile_Shop_Toy_Bottle_Bubble_Color", .rows = R"(
        .........zz.
        ....pp..z#-z
        ...p--p.z--z
        z..p--p..zz.
        ....pp......
        ....PP......
        ...x##x.....
        ..EerrrE....
        ..LlyyyL....
        ..NngggN....
        ..ZzjjjZ....
        ...IIII.....)"},
    {.name = "Tile_Shop_Toy_Light_Saber", .dyes = sabers, .half = true, .rows = R"(
        ..5
        .50
        .50
        .50
        .50
        .50
        .50
        .50
        .50
        .50
        X50
        XMm
        ..X
        ..M
        ..X
        .XM)"},
    {.name = "Tile_Shop_Toy_Laser_Gun", .dyes = guns, .rows = R"(
        666...........
        .606MMM6.6....
        .M##xx#0M0M.66
        Mx0000x0x0xM00
        .Mmmmmm6M6M.66
        ..XMMXX6.6....
        .XMMX.X.......
        .XMMXX........
        .XXX..........)"},
    {.name = "Tile_Shop_Toy_Gacha_Machine", .dyes = machines, .rows = R"(
        ..444444444444..
        .40000000000014.
        .41111111111124.
        ..444444444444..
        ..Jz--------zJ..
        .Jz#---------zJ.
        Jz#-----------zJ
        J-#------rr----J
        J---jj--errr---J
        J--zjjj-###x-ggJ
        Jpp###xyy#x-nggJ
        Jkpp#xlyyyvv###J
        J##xgg###ivvv#xJ
        .J#nggg#xo###xJ.
        ..J###xaooo#xJ..
        .44444444444444.
        4000000000000014
        .40111111111124.
        .401####11yy124.
        .401#rr#11XX124.
        .40111111111124.
        .40111MMMM11124.
        .4011Mxx#xM1124.
        .4011XXXXXX1124.
        .4011MmmmmM1124.
        .40111MMMM11124.
        .40111111111124.
        .4011XXXXXX1124.
        .4011XHjjHX1124.
        .4011XH##HX1124.
        4222mmmmmmmm2224
        4444444444444444)"},
};
// clang-format on

}  // namespace

void shop_toys() { drawings(toys); }
