/*
 * Paints restaurant furniture by splitting ids into colours and forms. Menu boards, tables and
 * beer cases have painters, while sofas are described in paints, with a plinth in the first sprite
 * and cushions in the next two. Tables look at their neighbours to decide whether they need legs.
 */
#include "blocks/rule.h"

// Menu boards, tables, booths and beer cases. The catalogue mirrors what faces left.
namespace {

using namespace rules;
constexpr auto& restaurant = id.restaurant;
constexpr auto& sofa = restaurant.sofa;

// clang-format off
constexpr Color boards[] = {P::_brown.b._2, P::_brown.b._3, P::_brown.b._4};
// Back and front of a table top, in the order of restaurant.table.
constexpr Color tops[][2] = {
    {P::_red._2_5, P::_red._1_75}, {P::_orange.b._3, P::_orange.b._2}, {P::_green.a._3, P::_green.a._2},
    {P::_green.b._3, P::_green.b._2}, {P::_blue.b._2, P::_blue.b._1}, {P::_purple.b._2, P::_purple.b._1},
    {P::_pink.b._1_75, P::_pink.b._0_75}, {P::_brown.b._2_75, P::_brown.b._1_75}, {P::_grey._20, P::white},
};
// In the menu each colour has a right and a front sofa, so two ids share a row; hidden sofas have
// one id per row. That is the 2 which their tints lack.
constexpr Color cushions[][2] = {
    {P::_red._2_5, P::_red._2}, {P::_orange.b._3, P::_orange.b._2}, {P::_green.a._3, P::_green.a._2},
    {P::_green.b._3, P::_green.b._2}, {P::_blue.b._2_5, P::_blue.b._1_5}, {P::_purple.b._1_75, P::_purple.b._0_75},
    {P::_pink.b._1_75, P::_pink.b._0_75}, {P::_brown.b._2_75, P::_brown.b._1_75}, {P::_grey._15, P::white},
};
constexpr Color plinth[] = {P::_grey._85};
// clang-format on

void Menu_Outdoor(Block__Drawing& b) {
    // Both facings count from zero in their own group: place 5 in either gives wood 2 and the
    // coloured board.
    const auto [wood, colored] = digits<2>(place_in(restaurant.menu_Outdoor, restaurant.hide.menu_Outdoor, b.t.id));
    b.Sprites__Set(2, colored ? Word("Tile_Menu_Outdoor_Color") : Word("Tile_Menu_Outdoor_Standard"));
    b._Sprite_Color(boards[wood]);
}

// A long table stands on its two ends.
void Table(Block__Drawing& b) {
    b.Check__Horizontal();
    // Also the index of the first top sprite: an end or a single table has legs in sprite 0 and
    // its top in 1 and 2, a middle piece has its top in 0 and 1.
    const int legs = b.t.left && b.t.right ? 0 : 1;
    b.Sprite__Setup(legs + 2, "Tile_Restaurant_Table_Top");
    b._String_Add("_Back", legs);
    b._String_Add("_Front", legs + 1);
    b.Directions_Horizontal(legs);
    b._Sprite_Color(tops[place_in(restaurant.table, b.t.id)], legs);
    // Without legs sprite 0 is the back of the top, which the lines below would rename and tint.
    if (!legs) return;
    b._Set_Sprite_Name("Tile_Restaurant_Table_Bottom");
    b._Sprite_Color(P::_grey._80);
}

void Beer_Case(Block__Drawing& b) {
    constexpr Word colors[] = {"_Red", "_Orange_B", "_Green_B", "_Blue_B"};
    constexpr Word bottles[] = {"_Empty", "_Green", "_Yellow"};
    // Three fillings to a colour: place 7 gives colour 2 and filling 1, green bottles in a
    // "_Green_B" case.
    const auto [color, beer] = digits<3>(place_in(restaurant.beer_Case, b.t.id));
    b.Sprites__Set(2, "Tile_Beer_Case");
    b._String_Add(bottles[beer], 0);
    b._String_Add(colors[color], 1);
}

// clang-format off
constexpr Paint paints[] = {
    {.of = every(sofa, sofa.red, sofa.red.right), .name = "Tile_Restaurant_Sofa_Right", .layers = 3,
     .tints = {plinth, {cushions, 1, 2}}},
    {.of = restaurant.hide.sofa, .name = "Tile_Restaurant_Sofa_Right", .layers = 3, .tints = {plinth, {cushions, 1}}},
    {.of = every(sofa, sofa.red, sofa.red.front), .name = "Tile_Restaurant_Sofa_Front", .layers = 3,
     .join = Paint::Join::row, .tints = {plinth, {cushions, 1, 2}}},
};
// clang-format on

constexpr Rule table[] = {
    {{restaurant.menu_Outdoor, restaurant.hide.menu_Outdoor}, painter(Menu_Outdoor)},
    {restaurant.table, painter(Table)},
    {restaurant.table, {.ground = Ground::pave}},
    {restaurant.beer_Case, painter(Beer_Case)},
};

}  // namespace

Theme Food_Restaurant() { return {table, paints}; }
