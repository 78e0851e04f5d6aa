/*
 * Draws tables, chairs, benches and teapoys as character grids, gathered in one table that
 * home_dining hands to the shared drawing code. Grids that serve two styles are named constants,
 * and small constexpr functions wrap them with the layers of one-tone or two-tone furniture and
 * the settings common to tables. A shape is thus edited in one place and changes in both styles.
 * Furniture made in a single style has its grid in its own entry.
 */
#include "content/pictures/blocks/drawing.h"

// Tables and backrests reach the top of their cell, where one stands on them; seats are 6 units high and teapoys 4.
// Legs are in tints A and B, tops and seats in C and D.
namespace {

using namespace marks;
// Used by table() and by the two chained benches.
constexpr auto row = Drawing::Join::row;

// clang-format off
constexpr const char* foot_4_Outside = R"(
    %%%%%%%%
    %'''''''
    %=======
    %%%%%%%%
    87787777
    80186666
    80188888
    8018....
    8018....
    8118....
    8118....
    8168....
    8168....
    8168....
    8668....
    8888....)";
// The top, rows 0 to 3, is the same in all four foot grids, so a change to one belongs in the
// others too. Here the leg stands two columns further in than in foot_4_Outside, at columns 2 to
// 5, and narrows to two columns at rows 7 and 12.
constexpr const char* foot_4_Inside = R"(
    %%%%%%%%
    %'''''''
    %=======
    %%%%%%%%
    ..877877
    ..801866
    ..801888
    ...88...
    ..8018..
    ..8018..
    ..8168..
    ..8168..
    ...88...
    ..8018..
    ..8668..
    ..8888..)";
// The leg takes columns 0 to 2. The crossbar on rows 10 to 12 runs on to the last column, because
// these rows are only the left half of a table and the bar has to carry on into the other half.
constexpr const char* foot_3_Outside = R"(
    %%%%%%%%
    %'''''''
    %=======
    %%%%%%%%
    87877777
    80888888
    808.....
    808.....
    818.....
    818.....
    81888888
    81866666
    81888888
    868.....
    868.....
    888.....)";
// This leg has no crossbar. It stands at columns 2 to 4, with a brace one column wide beside it in
// row 6.
constexpr const char* foot_3_Inside = R"(
    %%%%%%%%
    %'''''''
    %=======
    %%%%%%%%
    ..878777
    ..808888
    ..8088..
    ..808...
    ..818...
    ..818...
    ..818...
    ..818...
    ..818...
    ..868...
    ..868...
    ..888...)";
// The top takes three rows here instead of four, and the leg leans outward: it begins at column 3
// under the top and ends at column 1 on the floor.
constexpr const char* thin = R"(
    %+++++++
    %'''''''
    .%%%%%%%
    ...878..
    ...808..
    ...808..
    ..8018..
    ..808...
    ..818...
    ..818...
    .8118...
    .818....
    .818....
    .868....
    .868....
    .88.....)";
// The backrest is on the left, so the chair faces right. The seat begins at row 10, which leaves 6
// rows down to the floor. front_Chair has its seat at the same row, and the two have to move
// together or the views no longer agree.
constexpr const char* side_Chair = R"(
    .%%.........
    %''%........
    %':%........
    %':%........
    %::%........
    %:=%........
    .%%%........
    .808........
    .818........
    .818........
    .%%%%%%%%%%.
    .%'''''''''%
    .%%%%%%%%%%.
    .818....818.
    .8688888868.
    .888....888.)";
// Six columns, half of the 12 in side_Chair. The backrest takes rows 0 to 3, and the bars below it
// run down to row 9, right above the seat.
constexpr const char* front_Chair = R"(
    .%%%%%
    %'''''
    %:::::
    %%%%%%
    808.80
    808.80
    818.81
    818.81
    818.86
    868.87
    %%%%%%
    %'''''
    %%%%%%
    818...
    868888
    888...)";

// Changes its own copy of the drawing, overwriting the first two layer slots whatever they held. B
// goes with D and A with C, so legs and top fall into the same layers and can't be coloured apart.
constexpr Drawing one_tone(Drawing drawing) {
    drawing.layers[0] = {"_Back", B | D};
    drawing.layers[1] = {"_Front", A | C};
    return drawing;
}
// A braced list like FOUR_LAYERS can initialise an array but can't be assigned to one, hence the
// local array and the copy. The drawing's layers must have room for four entries.
constexpr Drawing two_tone(Drawing drawing) {
    const Drawing::Layer four[] = FOUR_LAYERS;
    std::copy_n(four, 4, drawing.layers);
    return drawing;
}
// All eleven tables built through this function share its join, ends and half settings, so a
// change here reaches each of them; the round tables are entered directly and are not affected.
// The layers stay unset, which is why each call is wrapped in one_tone or two_tone.
constexpr Drawing table(const char* name, const char* rows) {
    return {.name = name, .join = row, .ends = 6, .half = true, .rows = rows};
}

// Entries with half set write only their left side, so a pattern in them has to bear mirroring.
// Tile_Bench_Two_Tone_Pad_Chain writes all 16 columns: its = marks lie at columns 4, 8 and 12, and
// their mirror image would be at 11, 7 and 3. The small red chair names no layers, as its grid has
// no tint marks.
constexpr Drawing dining[] = {
    one_tone(table("Tile_Table_One_Tone_Foot_4_Outside", foot_4_Outside)),
    one_tone(table("Tile_Table_One_Tone_Foot_4_Inside", foot_4_Inside)),
    one_tone(table("Tile_Table_One_Tone_Foot_3_Outside", foot_3_Outside)),
    one_tone(table("Tile_Table_One_Tone_Foot_3_Inside", foot_3_Inside)),
    one_tone(table("Tile_Table_One_Tone_Thin", thin)),
    two_tone(table("Tile_Table_Two_Tone_Foot_4_Outside", foot_4_Outside)),
    two_tone(table("Tile_Table_Two_Tone_Foot_4_Inside", foot_4_Inside)),
    two_tone(table("Tile_Table_Two_Tone_Foot_3_Outside", foot_3_Outside)),
    two_tone(table("Tile_Table_Two_Tone_Foot_3_Inside", foot_3_Inside)),
    two_tone(table("Tile_Table_Two_Tone_Thin", thin)),
    two_tone(table("Tile_Table_Two_Tone_Trestle", R"(
        .%%%%%%%
        %'''''''
        %:::::::
        .%%%%%%%
        .87778..
        ..808...
        ..808...
        ..808...
        .8818888
        .8010000
        .8818888
        ..818...
        ..818...
        .80168..
        801168..
        888888..)")),

    one_tone({.name = "Tile_Chair_One_Tone_Foot_3_Right", .rows = side_Chair}),
    one_tone({.name = "Tile_Chair_One_Tone_Foot_3_Front", .half = true, .rows = front_Chair}),
    two_tone({.name = "Tile_Chair_Two_Tone_Standard_Right", .rows = side_Chair}),
    two_tone({.name = "Tile_Chair_Two_Tone_Standard_Front", .half = true, .rows = front_Chair}),
    {.name = "Tile_Chair_One_Tone_Foot_4_Right", .layers = TWO_LAYERS, .rows = R"(
        .88.........
        8008........
        8168........
        8888........
        8018........
        8018........
        8018........
        8168........
        8168........
        8168........
        888888888888
        800000000008
        866688886668
        8118....8118
        8168....8168
        8888....8888)"},
    {.name = "Tile_Chair_One_Tone_Foot_4_Front", .layers = TWO_LAYERS, .half = true, .rows = R"(
        888888
        800000
        816666
        818888
        808...
        808888
        811000
        818888
        818...
        868...
        888888
        800000
        866688
        8118..
        8168..
        8888..)"},
    {.name = "Tile_Chair_Two_Tone_Pad_Right", .layers = FOUR_LAYERS, .rows = R"(
        888%%.......
        808''%......
        808'::%.....
        818:::%.....
        818:=:%.....
        818:::%.....
        818::=%.....
        818==%......
        818%%.......
        818.........
        818%%%%%%%%.
        818''''''''%
        818========%
        816888888868
        868......868
        888......888)"},
    {.name = "Tile_Chair_Two_Tone_Pad_Front", .layers = FOUR_LAYERS, .half = true, .rows = R"(
        ..8888
        .80%%%
        80%'''
        80%:::
        81%:=:
        81%:::
        81%:=:
        81%===
        818%%%
        868...
        .%%%%%
        %'''''
        %=====
        818888
        868...
        888...)"},

    {.name = "Tile_Bench_One_Tone", .layers = TWO_LAYERS, .half = true, .rows = R"(
        888888
        800000
        888888
        .818..
        .86888
        .888..)"},
    {.name = "Tile_Bench_Two_Tone_Standard", .layers = FOUR_LAYERS, .half = true, .rows = R"(
        %%%%%%
        %'''''
        %%%%%%
        ..17..
        .11666
        .17...)"},
    {.name = "Tile_Bench_Two_Tone_Standard_Chain", .layers = FOUR_LAYERS, .join = row, .ends = 4, .half = true,
     .rows = R"(
        %%%%%%%%
        %'''''''
        %%%%%%%%
        ..17....
        .1166666
        .17.....)"},
    {.name = "Tile_Bench_Two_Tone_Pad", .layers = FOUR_LAYERS, .half = true, .rows = R"(
        .%%%%%
        %'''''
        %:=::=
        .%%%%%
        .17888
        .17...)"},
    {.name = "Tile_Bench_Two_Tone_Pad_Chain", .layers = FOUR_LAYERS, .join = row, .ends = 4, .rows = R"(
        .%%%%%%%%%%%%%%.
        %''''''''''''''%
        %:::=:::=:::=::%
        .%%%%%%%%%%%%%%.
        .17888888888871.
        .17..........71.)"},

    {.name = "Tile_Teapoy_One_Tone", .layers = TWO_LAYERS, .half = true, .rows = R"(
        87777777
        80000000
        .8868888
        .878....)"},
    {.name = "Tile_Teapoy_Two_Tone", .layers = TWO_LAYERS, .half = true, .rows = R"(
        32222222
        30000000
        .8568888
        .868....)"},

    {.name = "Tile_Table_Circle_Wood_1", .layers = TWO_LAYERS, .half = true, .rows = R"(
        ..888888
        88000000
        81111000
        .8866611
        ...88888
        ......87
        ......81
        .....801
        .....811
        ......86
        ......81
        ......81
        ....8801
        ..880186
        .8018886
        .888..88)"},
    {.name = "Tile_Table_Circle_Wood_2", .layers = TWO_LAYERS, .half = true, .rows = R"(
        ....888888888888
        8888000000000000
        8111111110000000
        .888666661111111
        ....888888888888
        ...........87777
        .............871
        ............8011
        ...........80111
        ...........81111
        ............8661
        .............886
        ..........888001
        .......888001186
        ......8001888886
        ......8888....88)"},
    {.name = "Tile_Chair_Circle", .layers = THREE_LAYERS(C, B, A), .half = true, .rows = R"(
        .8888
        80000
        86111
        .8888
        ....'
        ..'':)"},
    {.name = "Tile_Home_Furniture_Small_Chair_Red", .half = true, .rows = R"(
        .....LL
        ..LLLyl
        .LlyyyY
        .LyEEEE
        .LyEeer
        .LyErRr
        .LyErrr
        .LYErRr
        LLLERRR
        LlLEEEE
        LyEeeee
        LyErrrr
        LYERRRR
        LYyyyYy
        .LYLLLL
        LYL....)"},
};
// clang-format on

}  // namespace

void home_dining() { drawings(dining); }
