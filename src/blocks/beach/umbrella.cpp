/*
 * Draws umbrella covers with a painter and their poles with a plain paint. A cover looks at the
 * cell below it, and if a pole stands there it adds a sprite for the pole's end, in that pole's
 * colour. This moves the cloth sprites up by one, so the painter passes the index of the first
 * cloth sprite to every later call.
 */
#include "blocks/rule.h"

// A beach umbrella is a cover on any number of poles.
namespace {

using namespace rules;
constexpr auto& cover = id.beach.umbrella.cover;
constexpr auto& pole = id.beach.umbrella.pole;

// Shared by the pole paint and the cover, so that the end seen in the cloth matches the pole
// below. The order is that of the pole ids.
constexpr Color poles[] = {P::skin,  P::_brown.b._1, P::_brown.b._2, P::_brown.b._3, P::_brown.b._4,
                           P::white, P::_grey._30,   P::_grey._50,   P::_grey._70,   P::black};
constexpr Color one_Tones[][2] = {
    {P::_red._3_25, P::_red._2_5},          {P::_orange.a._2_75, P::_orange.a._2_5},
    {P::_orange.b._3_25, P::_orange.b._3},  {P::_yellow._3_25, P::_yellow._2_75},
    {P::_green.a._3_25, P::_green.a._2_75}, {P::_green.b._3_25, P::_green.b._2_75},
    {P::_greenblue._3, P::_greenblue._2},   {P::_blue.a._3, P::_blue.a._1_75},
    {P::_blue.b._2_75, P::_blue.b._2_25},   {P::_purple.b._2_25, P::_purple.b._2},
    {P::_pink.a._1_25, P::_pink.a._0_75},   {P::_brown.a._2_5, P::_brown.a._2},
    {P::_brown.b._2_5, P::_brown.b._2},     {P::_grey._15, P::white},
    {P::_grey._40, P::_grey._30},           {P::_grey._55, P::_grey._50},
    {P::_grey._75, P::_grey._70},           {P::_grey._90, P::_grey._85},
};
constexpr Color with_White[] = {
    P::red,           P::_orange.a._1_75, P::_green.a._2,   P::_green.b._2_75, P::_greenblue._1_25, P::_blue.a._1,
    P::_blue.b._1_25, P::_purple.b._0_75, P::_pink.a._0_75, P::_brown.a._1,    P::_brown.b._0_75,   P::_grey._30,
    P::_grey._45,     P::_grey._70};
constexpr Color two_Tones[][2] = {
    {P::red, P::_orange.b._2},           {P::_red._2_5, P::_yellow._2_75},
    {P::_orange.a._2, P::_yellow._2_75}, {P::_orange.a._1_75, P::_blue.a._1},
    {P::_green.a._3, P::_yellow._3},     {P::_greenblue._1, P::_yellow._2_75},
    {P::_blue.a._1, P::_yellow._2_75},   {P::_blue.b._2, P::_yellow._2_75},
    {P::_blue.b._2, P::_green.a._2},     {P::_blue.b._1_75, P::_blue.a._0_75},
    {P::_purple.b._1, P::_yellow._3},    {P::_purple.b._1, P::_green.a._2},
    {P::_purple.b._1, P::_blue.a._1},    {P::_pink.a._1_25, P::_pink.a._0},
};

// An umbrella's cloth also shows the end of the pole that stands below it.
void Umbrella__Cover(Block__Drawing& b) {
    // The cell is read at the depth of a pole tile, taken from one sample pole. An icon has no
    // neighbours, so it is drawn as if it stood on that sample.
    const int below = b.t.icon ? pole.brown_B._0 : b.Cell(0, -1, _Tile.tiles[pole.brown_B._0].depth);
    // Both a flag and an index: 1 when sprite 0 is taken by the pole, else 0. A two-tone cover on
    // a pole thus has 1 + 2 = 3 sprites, with its cloth in 1 and 2.
    const int cloth = in(pole, below) ? 1 : 0;
    const bool motley = b.t.id == cover.color_;
    b.Sprite__Setup(cloth + (motley ? 1 : 2), "Tile_Beach_Umbrella");
    if (cloth) {
        b._String_Add("_Pole_Bottom");
        b._Sprite_Color(poles[place_in(pole, below)]);
    }
    // This cover is one sprite with no tint set here, so it must leave before the back and front
    // words are added.
    if (motley) return b._String_Add("_Cover_Color", cloth);
    // Covers with white also take the two-tone pictures; only their colours are made differently,
    // at the end.
    b._Strings_Add(in(cover.one_Tone, b.t.id) ? Word("_Cover_One_Tone") : Word("_Cover_Two_Tone"), cloth);
    b._String_Add("_Back", cloth);
    b._String_Add("_Front", cloth + 1);
    b._Sprite_Color(cover.one_Tone, one_Tones, cloth);
    b._Sprite_Color(cover.two_Tone, two_Tones, cloth);
    if (in(cover.white, b.t.id)) b._Sprite_Color({with_White[place_in(cover.white, b.t.id)], P::white}, cloth);
}

constexpr Paint paints[] = {{.of = pole, .name = "Tile_Beach_Umbrella_Pole", .tints = {poles}}};
constexpr Rule table[] = {{cover, painter(Umbrella__Cover)}};

}  // namespace

Theme Beach_Umbrella() { return {table, paints}; }
