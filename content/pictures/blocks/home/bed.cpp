/*
 * Draws a bed seen from the side and from the front, as character grids that the shared drawing
 * code turns into pictures. Each grid holds two frames side by side, parted by a blank. One grid
 * feeds all four layers: the group a mark belongs to decides whether it lands in the bottom, the
 * top or one of the two quilt parts. home_bed hands over the whole table.
 */
#include "content/pictures/blocks/drawing.h"

// The mattress is 6 units high. In the second frame the quilt lies over somebody.
namespace {

using P = struct _Palette;
// Both views use this list, so a dye added or changed here alters the side view and the front view
// alike.
constexpr Drawing::Dye frames[] = {
    {"_Brown_B_2", P::_brown.b._0_75, P::_brown.b._2_25},      {"_Brown_B_3", P::_brown.b._2, P::_brown.b._3_5},
    {"_Light_Orange", P::_orange.b._0_75, P::_orange.b._2_25}, {"_Light_Green", P::_green.a._0_75, P::_green.a._2_25},
    {"_Light_Blue", P::_blue.a._0_25, P::_blue.a._1_5},        {"_Light_Pink", P::_pink.a._0_25, P::_pink.a._1_25},
};

// clang-format off
#define LAYERS {{"_Bottom", marks::A | marks::B}, {"_Top", marks::fixed}, \
                {"_Quilt_Back", marks::D}, {"_Quilt_Front", marks::C}}
// The frames of a grid are equal in size: 32 by 16 from the side, 8 by 16 from the front, where
// only the left half is written. Counting rows from 0, the side view's quilt rises from row 7 to
// row 3 in the second frame while the pillow sinks from row 6 to row 8. From the front the pillow
// sinks by one row and the quilt stays.
constexpr Drawing beds[] = {
    {.name = "Tile_Bed_Standard_Right", .layers = LAYERS, .dyes = frames, .rows = R"(
        .8.............................. .8..............................
        808............................. 808.............................
        818............................. 818.............................
        868............................. 868...........%%%%%%%%..........
        818...........................8. 818.........m#%'''''''%%%%%...8.
        818..........................808 818.........m#%::^:::^:''''%.808
        818.mmmmmm...................818 818.........m#%:::::::::^:::%818
        818m######m.mm%%%%%%%%%%%%%%.868 818.........m#%^:::^::::::::%868
        818m#####xmm##%'''''''''''''%818 818mmmmmmmm.m#%::::::::^::^:%818
        818#mmmmmm#m##%::^:::^:::^::%818 818m#####xm#m#%::^:::^::::::%818
        818########m##%^:::^:::^:::^%818 818#mmmmmm##m#%^:::^:::^:::^%818
        818xxxxxxxxmxx%=============%818 818xxxxxxxxxmx%=============%818
        81800000000000%%%%%%%%%%%%%%%818 81800000000000%%%%%%%%%%%%%%%818
        86866666666666666666666666666868 86866666666666666666666666666868
        86888888888888888888888888888868 86888888888888888888888888888868
        888..........................888 888..........................888)"},
    {.name = "Tile_Bed_Standard_Front", .layers = LAYERS, .dyes = frames, .join = Drawing::Join::row, .ends = 2,
     .half = true, .rows = R"(
        88888888 88888888
        80000000 80000000
        81666666 81666666
        81611611 81611611
        8161mmmm 81611611
        816m#### 8161mmmm
        816m#### 816m####
        816mxxxx 816mxxxx
        8m###### 8m######
        %%%%%%%% %%%%%%%%
        %''''''' %'''''''
        %:^:::^: %:^:::^:
        %======= %=======
        80000000 80000000
        86888888 86888888
        88...... 88......)"},
};
// clang-format on

}  // namespace

void home_bed() { drawings(beds); }
