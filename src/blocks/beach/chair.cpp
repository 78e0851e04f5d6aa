/*
 * Draws deck chairs from the id alone: a chair's place in its id group is split into view, frame
 * and cloth, and these pick the pictures and colours. The three cloth tables are numbered in one
 * run, stripes on white first, then stripes on a colour, then plain, so their rows must keep the
 * order of the ids. One rule sends shown and hidden ids to the same painter.
 */
#include "blocks/rule.h"

// Deck chairs: three frames, with cloths striped on white, striped on a colour, or plain.
namespace {

using namespace rules;
constexpr auto& chair = id.beach.chair;
constexpr auto& left = id.beach.hide.chair;

constexpr Color frames[][2] = {
    {P::_brown.b._1_5, P::skin},
    {P::_brown.b._2_5, P::_brown.b._1},
    {P::_grey._50, P::white},
};
constexpr Color on_White[] = {P::red,           P::_orange.a._2, P::_orange.b._2, P::_green.a._2,  P::_green.b._3,
                              P::_greenblue._1, P::_blue.a._1,   P::_blue.b._2,   P::_purple.b._1, P::_pink.a._1,
                              P::_brown.a._1,   P::_brown.b._1,  P::_grey._30,    P::_grey._50,    P::_grey._85};
constexpr Color on_Color[][2] = {
    {P::red, P::_red._1},
    {P::_orange.a._2, P::_orange.b._1},
    {P::_orange.b._2, P::_yellow._3},
    {P::_green.a._3, P::_green.a._1},
    {P::_green.b._3, P::_green.a._2},
    {P::_greenblue._2, P::_greenblue._1},
    {P::_blue.b._2, P::_blue.a._1},
    {P::_purple.b._2, P::_purple.b._1},
    {P::_pink.a._2, P::_pink.a._1},
    {P::_brown.a._2, P::_brown.a._1},
    {P::_brown.b._2, P::_brown.b._1},
    {P::_grey._50, P::_grey._30},
    {P::_grey._85, P::_grey._70},
};
constexpr Color plain[][2] = {
    {P::_grey._30, P::white},           {P::_red._4, P::red},
    {P::_orange.a._3, P::_orange.a._2}, {P::_orange.b._4, P::_orange.b._3},
    {P::_orange.b._3, P::_yellow._3},   {P::_green.a._4, P::_green.a._3},
    {P::_green.b._4, P::_green.b._3},   {P::_greenblue._2, P::_greenblue._1},
    {P::_blue.a._2, P::_blue.a._1},     {P::_blue.b._3, P::_blue.b._2},
    {P::_purple.b._2, P::_purple.b._1}, {P::_pink.a._2, P::_pink.a._1},
    {P::_brown.a._2, P::_brown.a._1},   {P::_brown.b._2, P::_brown.b._1},
    {P::_grey._50, P::_grey._30},       {P::_grey._60, P::_grey._50},
    {P::_grey._80, P::_grey._70},       {P::_grey._90, P::_grey._85},
};
// Running ends of the three cloth ranges: 15, then 15 + 13 = 28, then 28 + 18 = 46. The painter
// compares a cloth with them and subtracts them to index the tables.
constexpr int whites = std::size(on_White), stripes = whites + std::size(on_Color), cloths = stripes + std::size(plain);
constexpr int yellow = stripes + place_in(chair.white.color_, chair.white.color_.yellow.front) / 2;
// Stops the build if a cloth is added to a table but not to the ids, which would shift every later
// frame.
static_assert(count_of<decltype(left.brown._0)> == cloths);

void Chair(Block__Drawing& b) {
    const bool hidden = in(left, b.t.id), front = !hidden && place_in(chair, b.t.id) % 2 == 0;
    // Shown ids alternate front and side, so two share a design; hidden ones have a single view.
    // Design 92 is the first with a white frame: 92 + 15 = 107 = 2 * 46 + 15, so frame 2 and cloth
    // 15, the first striped on a colour.
    const int design = hidden ? place_in(left, b.t.id) : place_in(chair, b.t.id) / 2;
    // The white frame, which comes last, has no stripes on white.
    const auto [frame, cloth] = digits<cloths>(design < 2 * cloths ? design : design + whites);

    b.Sprite__Setup(4, Name("Tile_Beach_Chair") + (front ? Word("_Front") : Word("_Right")));
    b._String_Add("_Frame_Back", 0);
    b._String_Add("_Frame_Front", 1);
    b._Strings_Add("_Fabric", 2);
    // The side view gets no such word: there striped and plain cloths share their pictures and
    // differ by colour alone.
    if (front) b._Strings_Add(cloth < stripes ? Word("_Stripe") : Word("_Color"), 2);
    b._String_Add("_Back", 2);
    b._String_Add("_Front", 3);

    b._Sprite_Color(frames[frame]);
    if (cloth < whites) return b._Sprite_Color({on_White[cloth], P::white}, 2);
    if (cloth < stripes) return b._Sprite_Color(on_Color[cloth - whites], 2);
    b._Sprite_Color(plain[cloth - stripes], 2);
    // Must follow the line above, because it replaces the first colour of the pair on sprite 2.
    if (!front) b._Sprite_Color(cloth == yellow ? P::_orange.a._2 : plain[cloth - stripes][1], 2);
}

constexpr Rule table[] = {{{chair, left}, painter(Chair)}};

}  // namespace

Theme Beach_Chair() { return {table}; }
