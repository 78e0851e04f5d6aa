/*
 * Draws sofas, and the seats without a back that match them, from one table. Each entry joins in a
 * row and keeps four columns at either side for the arms. Digits draw the upholstery; signs such
 * as % and : draw feet or the lower body, so that layers can separate them. The two-tone bottom
 * with the arc has no top of its own: its eight rows match the eight lowest of the two-tone sofa
 * above it in the table, and the two must stay equal in height for that top to fit.
 */
#include "content/pictures/blocks/drawing.h"

// Seats are 6 units high. Arms are 4 wide, so that a cushion of 8 repeats twice in a cell.
namespace {

using namespace marks;
// With ends = 4 a cell of 16 has 16 - 2 * 4 = 8 columns left between the arms, which is one
// cushion.
constexpr auto row = Drawing::Join::row;

// clang-format off
constexpr Drawing sofas[] = {
    {.name = "Tile_Home_Sofa_Leather_One_Tone_Edge_Straight", .layers = TWO_LAYERS, .join = row, .ends = 4,
     .half = true, .rows = R"(
        ..888888
        .8000000
        .8111111
        .8111161
        .8111111
        88881111
        80086666
        81180000
        81181111
        81186666
        81185555
        86686666
        88888888)"},
    {.name = "Tile_Home_Sofa_Leather_One_Tone_Edge_Arc", .layers = TWO_LAYERS, .join = row, .ends = 4,
     .half = true, .rows = R"(
        ...88888
        ..800000
        .8011111
        .8111161
        .8111111
        .8811111
        80086666
        81180000
        86181111
        .8186666
        .8185555
        .8686666
        ..888888)"},
    {.name = "Tile_Home_Sofa_Leather_One_Tone_Foot", .layers = THREE_LAYERS(C, B, A), .join = row, .ends = 4,
     .half = true, .rows = R"(
        ..888888
        .8000000
        .8111111
        .8111161
        .8111111
        .8811111
        80086666
        81180000
        81181111
        86686666
        .8888888
        ..';....
        ..:!....)"},
    {.name = "Tile_Home_Sofa_Leather_One_Tone_Chair_Cube", .layers = TWO_LAYERS, .join = row, .ends = 4,
     .half = true, .rows = R"(
        ...88888
        ..800000
        .8011161
        .8111111
        ..888888
        .8666666
        ..888888)"},
    {.name = "Tile_Home_Sofa_Leather_One_Tone_Chair_Foot", .layers = THREE_LAYERS(C, B, A), .join = row, .ends = 4,
     .half = true, .rows = R"(
        ..888888
        .8000000
        .8111161
        .8666666
        ..888888
        ..';....
        ..:!....)"},
    {.name = "Tile_Home_Sofa_Leather_Two_Tone",
     .layers = {{"_Top_Back", B}, {"_Top_Front", A}, {"_Bottom_Edge_Straight_Back", D},
                {"_Bottom_Edge_Straight_Front", C}},
     .join = row, .ends = 4, .half = true, .rows = R"(
        ...88888
        ..800000
        ..816111
        ..816111
        ..816111
        %%%%6111
        %''%6666
        %::%0000
        %::%1111
        %::%7777
        %::%''''
        %==%====
        %%%%%%%%)"},
    {.name = "Tile_Home_Sofa_Leather_Two_Tone_Bottom_Edge_Arc", .layers = {{"_Back", D}, {"_Front", C}},
     .join = row, .ends = 4, .half = true, .rows = R"(
        .%%%....
        %''%....
        %::%....
        %=:%....
        .%:%....
        .%:%''''
        .%=%====
        ..%%%%%%)"},
    {.name = "Tile_Home_Sofa_Fabric_Edge",
     .layers = {{"_Top_Back", B}, {"_Top_Front", A}, {"_Bottom_Back", D}, {"_Bottom_Front", C}},
     .join = row, .ends = 4, .rows = R"(
        ....88888888....
        ...8700000078...
        ...8011111118...
        ...8112121218...
        ...8121212118...
        %%%%61111116%%%%
        %''%77777777%''%
        %%%%00000000%%%%
        .%:%11111111%:%.
        .%:%66666666%:%.
        .%:''''''''''=%.
        .%:%%%%%%%%%%=%.
        .%%%........%%%.)"},
};
// clang-format on

}  // namespace

// Leather is given as left halves, but the fabric sofa is written out whole, because its weave is
// not symmetrical: 8112121218 read backwards is 8121212118, which is the row below it. Turned into
// a half, it would lose that pattern.
void home_sofa() { drawings(sofas); }
