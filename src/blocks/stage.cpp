/*
 * Draws the stage's instruments: vibraphones from a row of `paints`, drum kits and trumpets by
 * painters. A kit is put together from four pieces, of which only the front one depends on what is
 * being hit, read from the world's cell by `Hit`. A trumpet's id is taken apart by `Trumpet::of`
 * into stand and colour, which decide its pieces.
 */
#include "blocks/stage.h"

#include "blocks/drawing/state.h"
#include "blocks/rule.h"
#include "core/manager.h"
#include "world/grid/manager.h"

// Instruments. Pianos and bare stands are one picture each.
namespace {

using namespace rules;
constexpr auto& stage = id.stage;

// clang-format off
constexpr Color vibraphones[][4] = {
    {P::_brown.b._3, P::white, P::_brown.b._1_25, P::skin}, {P::_brown.b._1, P::white, P::_grey._40, P::white},
    {P::_grey._90, P::white, P::_grey._95, P::_grey._80}, {P::_brown.b._3, P::white, P::_green.a._3_5, P::_green.a._2},
    {P::_brown.b._3, P::white, P::_blue.a._2_75, P::_blue.a._1},
    {P::_brown.b._3, P::white, P::_pink.a._2, P::_pink.a._1},
};
// clang-format on
static_assert(std::size(vibraphones) == count_of<decltype(stage.vibraphone)>);

// Cymbals swing back and forth; a drum's skin gives once.
Word Hit(const Block__Drawing& b) {
    constexpr auto& piece = Block__State::_id.drum_Kit;
    // An icon returns here, before its position is used to read the world.
    if (b.t.icon) return "_Static";
    const int hit = mag->tile->State__Id(b.t.x, b.t.y, b.t.d);
    const bool even = b.State_Step() % 2 == 0;
    if (hit == piece.hi_Hats) return even ? Word("_3_1") : Word("_3_2");
    // On odd steps crash and ride match nothing further down and end at `_Static`, so they swing
    // between two pictures.
    if (hit == piece.crash && even) return "_1";
    if (hit == piece.ride && even) return "_2";
    // Drums ignore the step: the picture stays as long as the state names them.
    if (hit == piece.snare) return "_4";
    if (hit == piece.floor) return "_5";
    return "_Static";
}

void Drum_Kit(Block__Drawing& b) {
    constexpr Word shells[] = {"_Red",      "_Orange_A", "_Yellow", "_Green_B", "_Blue_B",
                               "_Purple_B", "_Pink_A",   "_Black",  "_Color",   ""};
    static_assert(std::size(shells) == count_of<decltype(stage.drum_Kit)>);
    const Word make = b.t.id == stage.drum_Kit.forest ? Word("_Forest") : Word("_Standard");
    b.Sprite__Setup(4);
    b._Set_Sprite_Name(Name("Tile_Drum_Kit_Back") + make, 0);
    b._Set_Sprite_Name(Name("Tile_Drum_Kit_Middle") + shells[place_in(stage.drum_Kit, b.t.id)], 1);
    b._Set_Sprite_Name(Name("Tile_Drum_Kit_Front") + Hit(b), 2);
    b._Set_Sprite_Name(Name("Tile_Drum_Kit_Sit") + make, 3);
}

// A trumpet lies on the floor, or stands on its bell.
void Draw_Trumpet(Block__Drawing& b) {
    constexpr Word stands[] = {"Tile_Trumpet_Stand_Column_Joint", "Tile_Trumpet_Stand_Ball_Yellow_Joint",
                               "Tile_Trumpet_Stand_Rocket_Joint"};
    const Trumpet trumpet = Trumpet::of(b.t.id);
    // Colours count from 0 and pictures from 1. The hidden stand at place 0 becomes 1 in
    // `Trumpet::of`, which is column and colour 1, and so shows picture 2.
    b.Sprite__Setup(trumpet.stand == Trumpet::loose ? 1 : 2, Name("Tile_Trumpet") + (trumpet.color + 1));
    // `stands` has no entry for `loose`, so a trumpet without a stand must leave before the table
    // is indexed.
    if (trumpet.stand == Trumpet::loose) return;
    b.t.sprites[0].angle = 270;
    b.t.sprites[0].at = {12.5f, -8};
    b._Set_Sprite_Name(stands[trumpet.stand], 1);
}

constexpr Paint paints[] = {
    {.of = stage.vibraphone,
     .name = "Tile_Vibraphone",
     .layers = {"_Holder", "_Keyboard", "_Frame_Back", "_Frame_Front"},
     .tints = {vibraphones}},
};

constexpr Rule table[] = {
    {stage.drum_Kit, painter(Drum_Kit)},
    {{stage.trumpet.right, stage.trumpet.stand._column, stage.hide.trumpet}, painter(Draw_Trumpet)},
};

}  // namespace

Theme Stage() { return {table, paints}; }
