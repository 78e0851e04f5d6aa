/*
 * Registers gift boxes and socks as fixed rows of marks, and paints gingerbread men by stamping
 * one figure once or three times on a larger canvas. The boxes share one set of four layers, so
 * each is drawn just once, whatever its layers are named. Each sock comes as separately named
 * pieces, a Back and a Front and for one also a Middle, which must keep to the same columns to fit
 * together. The Fronts hold four rows and a lift of 12, together the 16 of a cell.
 */
#include "content/pictures/blocks/drawing.h"
#include "content/pictures/words.h"

// Gift boxes, socks and gingerbread. What fits into a hand has two pixels to the unit, as it has there.
namespace {

using namespace marks;

// clang-format off
constexpr Drawing things[] = {
    {.name = "Tile_Gift_Box_Handheld", .layers = FOUR_LAYERS, .width = 32, .height = 32, .rows = R"(
        ....%%%...%%%...
        ....%''%.%''%...
        .....%='''=%....
        8888888%'%888888
        86=68000'0000018
        86=68000'0000018
        8888888%=%888888
        .8+78555^555558.
        .8=68000'000018.
        .%==%''''''''=%.
        .8=68000'000018.
        .8=68000'000018.
        .8+78111:111168.
        .8%8888%%%88888.)"},
    {.name = "Tile_Gift_Box_S", .layers = FOUR_LAYERS, .rows = R"(
        ...%'%..%'%.
        ....%=''=%..
        .88888%%8888
        .86800''0018
        .88888==8888
        ..8750^^058.
        ..8600''018.
        ..8600''018.
        ..8611::168.
        ..8888%%888.)"},
    {.name = "Tile_Gift_Box_M", .layers = FOUR_LAYERS, .rows = R"(
        ....%%....%%..
        ...%''%..%''%.
        ....%==''==%..
        8888888%%88888
        8=68000''00018
        8888888==88888
        .8=7555^^5558.
        .8=6000''0018.
        .%=='''''''=%.
        .8=6000''0018.
        .8=6111::1168.
        .8%8888%%8888.)"},
    {.name = "Tile_Gift_Box_L", .layers = FOUR_LAYERS, .rows = R"(
        ....%%%....%%%..
        ....%'':%%:''%..
        .....%==''==%...
        88888888%%888888
        86=68000''000018
        86=68111''111168
        88888888==888888
        .8+78555^^55558.
        .8=68000''00018.
        .8=68050''05018.
        .%==%''''''''=%.
        .%++%===::====%.
        .8=68000''00018.
        .8=68050''05018.
        .8+78111::11168.
        .8%88888%%88888.)"},

    {.name = "Tile_Christmas_Sock_1_Back", .rows = R"(
        .YY.............
        Y..Y............
        .Y..............
        ..mmmmmmmmm.....
        ..m######xm.....
        ..m#x##x#xm.....
        ..mmmmmmmmm.....
        ...EeRRRRE......
        ...Eer#rRE......
        ...Ee###RE......
        ...Eer#rREEEE...
        ...Eerrrrrrr#m..
        ...m#rrrrrrr##m.
        ...m##rrrrrR#xm.
        ....mxRRRRRRxm..
        .....EEEEEEEm...)"},
    {.name = "Tile_Christmas_Sock_1_Front", .lift = 12, .rows = R"(
        .....#..#.......
        ....33##33......
        ....30##13......
        ....30xx23......)"},
    {.name = "Tile_Christmas_Sock_2_Back", .rows = R"(
        .WW.............
        W..W............
        .W..............
        ..EEEEEEEEE.....
        ..EerererRE.....
        ..ErRrRrRRE.....
        ...mxxxxxm......
        ...m####xm......
        ...m####xm......
        ...m####xm......
        ...m#####mmmm...
        ...m########xm..
        ...m#########xm.
        ...mx########xm.
        ....mxxxxxxxxm..
        .....mmmmmmmm...)"},
    {.name = "Tile_Christmas_Sock_2_Middle", .rows = R"(
        ...3000013......
        ................
        ...3000013......
        ............3...
        ...30...0..013..
        ...301..0..0013.
        ...3111.1..1123.
        ....322.2..223..
        .....33.3..33...)"},
    {.name = "Tile_Christmas_Sock_2_Front", .lift = 12, .rows = R"(
        ....yY.yY.......
        ....33y333......
        ....30y013......
        ....31Y123......)"},
};

// The figure is 12 wide and 15 high, and gingerbread() places it by these numbers: 17 + 15 = 32
// sets his feet on the last row of the canvas. A change of size here needs new places there.
constexpr const char* man = R"(
    ....DDDD....
    ...DwwwwD...
    ..DwHwwHWD..
    ..DwwwwwWD..
    ..Dw#ww#WD..
    .DDDw##WDDD.
    Dw#wwwwww#WD
    Dw#wwrrww#WD
    .DDDwwwWDDD.
    ...DwggWD...
    ..DwwwwwWD..
    .DwwWDDwwWD.
    .D##D..D##D.
    .DwWD..DWWD.
    ..DD....DD..)";
// clang-format on

template <int Men>
Picture gingerbread(std::string_view) {
    // The number of men is a template argument because a painter is handed nothing but the name,
    // which is not read here.
    Marks made(32, 32);
    // The two at the back go first, in columns 2 to 13 and 18 to 29, with their feet on the last
    // row.
    if (Men > 1) {
        made.draw(Marks(man), 2, 17);
        made.draw(Marks(man), 18, 17);
    }
    // Later stamps cover earlier ones, so the middle man must come last: his columns 10 to 21
    // overlap both neighbours by four. In a group he is 4 higher, in rows 13 to 27, so that the
    // heads don't stand in one line; alone he stands on the last row.
    made.draw(Marks(man), 10, Men > 1 ? 13 : 17);
    return made.cut();
}

}  // namespace

void christmas_gifts() {
    drawings(things);
    // Both names get the same picture, and a further alias needs just another entry in the list.
    for (const char* name : {"Tile_Gingerbread_Man_Single", "Tile_Christmas_Gingerbread_Man_Single"})
        recipe(name, gingerbread<1>, "");
    for (const char* name : {"Tile_Gingerbread_Man_Plural", "Tile_Christmas_Gingerbread_Man_Plural"})
        recipe(name, gingerbread<3>, "");
}
