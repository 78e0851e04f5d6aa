/*
 * Draws dishes on their plates, in both facings. Dish reduces an id to the one in the menu, looks
 * it up in dishes and lets Block__Combine draw food and plate; fast food has its own painter, and
 * what is left gets its standard picture. Cake and empty plates are described in paints instead.
 */
#include "blocks/food/food.h"

#include "blocks/combine.h"
#include "blocks/rule.h"

// Dishes and plates.
namespace {

using namespace rules;
constexpr auto& food = Food::shown;
constexpr auto& sushi = food.japanese.sushi;
// Shared by the cake's frames and its rule in the table, so that picture and movement keep the
// same step.
constexpr int flicker = step.step_2.time_0_075;

// clang-format off
constexpr struct { int id; Word name, plate = "_14"; } dishes[] = {
    {food.rice.curry_Omelet, "Tile_Rice_Curry_Omelet"}, {food.rice.tomato_Sauce, "Tile_Rice_Tomato_Sauce"},
    {food.rice.curry, "Tile_Rice_Curry"}, {food.turkey, "Tile_Turkey", "_12"}, {food.red_Bean_Bun, "Tile_Red_Bean_Bun"},
    {food.watermelon, "Tile_Watermelon", "_13"}, {food.japanese.onigiri, "Tile_Onigiri", "_12"},
    {food.japanese.dango_Pink_White_Green, "Tile_Dango_Pink_White_Green"},
    {sushi.salmon, "Tile_Sushi_Salmon"}, {sushi.maguro, "Tile_Sushi_Maguro"}, {sushi.hirame, "Tile_Sushi_Hirame"},
    {sushi.aobudai, "Tile_Sushi_Aobudai"}, {sushi.unagi, "Tile_Sushi_Unagi"}, {sushi.tamago, "Tile_Sushi_Tamago"},
    {sushi.tako, "Tile_Sushi_Tako"}, {sushi.kanikama, "Tile_Sushi_Kanikama"}, {sushi.abocado, "Tile_Sushi_Abocado"},
    {sushi.gunkan, "Tile_Sushi_Gunkan"}, {sushi.flower, "Tile_Sushi_Flower", "_12"},
    {sushi.hoso.grn, "Tile_Sushi_Hoso_Green"}, {sushi.hoso.red, "Tile_Sushi_Hoso_Red"},
    {sushi.hoso.brn, "Tile_Sushi_Hoso_Brown"}, {sushi.hoso.tamago, "Tile_Sushi_Hoso_Tamago"},
};
// clang-format on

void Fast_Food(Block__Drawing& b) {
    b.Sprite__Setup(2, "Tile_Fast_Food");
    b._String_Add("_Plate", 0);
    b._String_Add("_Standard", 1);
    // Sets the height of the food outright; the plate in sprite 0 stays where it was.
    b.t.sprites[1].at.y = -7;
}

// Only the food is mirrored, never its plate.
void Dish(Block__Drawing& b) {
    // From here on a hidden dish is treated as its twin in the menu, so the tests below need no
    // second set of ids.
    const int own = Food::in_Menu(b.t.id);
    const auto dish = std::ranges::find_if(dishes, [&](const auto& each) { return each.id == own; });
    // Row 1 of the plate colours is for Japanese dishes, row 0 for the others.
    const auto& plate = Block__Combine::plate_Colors[in(food.japanese, own) ? 1 : 0];
    if (dish != std::end(dishes)) Block__Combine::Dish(b, dish->name, dish->plate, plate);
    else if (own == food.fast_Food) Fast_Food(b);
    else b.Set__Standard();
    // Food is the last sprite, and the number of sprites is known only after drawing, so this
    // comes last. It asks the original id, since own no longer tells the facing.
    if (Food::left(b.t.id)) b.Mirror(b.t.number - 1);
}

constexpr Paint paints[] = {
    {.of = food.cake, .name = "Tile_Cake_Birthday_Pink", .frames = {.animation = flicker}},
    {.of = food.plate, .name = "Tile_Plate", .layers = 2, .tints = {Block__Combine::plate_Colors}},
};

constexpr Rule table[] = {
    {{from(food.rice, food.bread), from(food.watermelon, food.japanese), Food::hidden}, painter(Dish)},
    {food.cake,
     {.moves = {move(flicker)}, .light = {.when = Item::always, .size = 24, .at = {8, -7.5f}, .color = Glow::yellow}}},
};

}  // namespace

Theme Food_Dishes() { return {table, paints}; }
