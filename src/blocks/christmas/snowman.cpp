/*
 * Draws snowmen from stacked sprites: the body first, then a scarf and a hat where the kind has
 * them. One rule sends the ids of both groups to Snowman, which finds the kind and picks the
 * picture names and tints. Colours come from two tables by the kind's place in its group, so their
 * rows must keep the order of the ids.
 */
#include "blocks/rule.h"

namespace {

using namespace rules;
constexpr auto& right = id.christmas.snowman.right;
constexpr auto& left = id.christmas.hide.snowman.left;
constexpr auto& hat = right.hat;

// clang-format off
// Dark and light; a scarf takes the light one.
constexpr Color wool[count_of<Snowman_Scarf_>][2] = {
    {P::_red._3_5, P::red},
    {P::_orange.a._3_5, P::_orange.a._2_75},
    {P::_orange.b._3_75, P::_orange.b._3},
    {P::_green.a._3_75, P::_green.a._3},
    {P::_green.b._3_75, P::_green.b._3},
    {P::_greenblue._3_25, P::_greenblue._2},
    {P::_blue.a._3_25, P::_blue.a._2},
    {P::_blue.b._3_25, P::_blue.b._2},
    {P::_purple.b._2_25, P::_purple.b._1_5},
    {P::_pink.a._1_75, P::_pink.a._1},
    {P::_brown.b._3, P::_brown.b._2},
    {P::_grey._65, P::_grey._50},
    {P::_grey._90, P::_grey._80},
};
// Two scarves share a helmet, save for the last row: place 3 is the red helmet with the orange
// scarf.
constexpr struct { Word helmet; Color line, scarf; } miners[count_of<decltype(hat.miner)>] = {
    {"_Orange", P::_orange.a._2_75, P::red},
    {"_Orange", P::_orange.a._2_75, P::_orange.b._3},
    {"_Red", P::_orange.b._3_25, P::red},
    {"_Red", P::_orange.b._3_25, P::_orange.b._3},
    {"_Blue", P::_blue.a._2_75, P::_blue.b._2},
    {"_Blue", P::_blue.a._2_75, P::_purple.b._1},
    {"_Green", P::_green.a._2_25, P::_green.b._3},
    {"_Green", P::_green.a._2_25, P::_orange.b._3},
    {"_Brown", P::_brown.b._1_5, P::_brown.b._3},
    {"_Brown", P::_brown.b._1_5, P::_green.a._3},
    {"_Pink", P::_pink.a._2, P::_pink.a._1},
};
// clang-format on

void Snowman(Block__Drawing& b) {
    // An id of the left group becomes the one at the same place in the right group, so the tests
    // below need only right's ids.
    const int kind = first_of(right) + place_in(right, left, b.t.id);
    // Clothes colour the sprites from 1 on, so the body keeps the catalogue's colour; there must
    // be fewer clothes than parts.
    const auto build = [&](std::initializer_list<Word> parts, std::initializer_list<Color> clothes) {
        b.Sprite__Setup(static_cast<int>(parts.size()), "Tile_Snowman");
        for (int i = 0; const Word part : parts) b._String_Add(part, i++);
        b._Sprite_Color(clothes, 1);
    };
    constexpr Word bare = "_Main_Standard", flat = "_Main_Cover_Top", round = "_Main_Cover_Christmas";
    constexpr Word scarf = "_Scarf_Standard";
    const auto& top = hat.top.black;

    // Narrow groups are tested before wide ones: top.scarf lies within top, and after it would
    // never be reached.
    if (kind == right.standard) build({bare}, {});
    else if (in(right.scarf, kind)) build({bare, scarf}, {wool[place_in(right.scarf, kind)][1]});
    else if (in(top.scarf, kind))
        build({flat, scarf, "_Hat_Top_Main"}, {wool[place_in(top.scarf, kind)][1], P::_grey._85});
    else if (in(top, kind)) build({flat, scarf, "_Hat_Top_Main", "_Hat_Top_Line"}, {P::red, P::_grey._85, P::red});
    else if (in(hat.christmas, kind))
        build({round, kind == hat.christmas.scarf.wool ? Word("_Scarf_Wool") : scarf, "_Hat_Christmas"}, {P::red});
    else if (in(hat.wool, kind)) {
        const auto& [dark, light] = wool[place_in(hat.wool, kind)];
        build({flat, scarf, "_Hat_Wool_Back", "_Hat_Wool_Front"}, {light, dark, light});
    } else {
        const auto& miner = miners[place_in(hat.miner, kind)];
        build({round, scarf, "_Hat_Miner_Main", "_Hat_Miner_Line"}, {miner.scarf, P::white, miner.line});
        // Has to follow build, which names the sprites anew. The helmet's colour is a word in its
        // name, hence the white tint above.
        b._String_Add(miner.helmet, 2);
    }
}

constexpr Rule table[] = {{{right, left}, painter(Snowman)}};

}  // namespace

Theme Christmas_Snowman() { return {table}; }
