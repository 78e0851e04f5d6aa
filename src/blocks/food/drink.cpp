/*
 * Draws drinks, both alone and for callers that place them higher through lift. Drink::of turns an
 * id into a vessel with its colour, facing, steam or plant; Alone sets up as many sprites as that
 * needs, and Draw fills them. The vessel takes the last sprite, steam or plant the one before it.
 */
#include "blocks/food/drink.h"

#include "blocks/combine.h"
#include "blocks/rule.h"

// Cups, glasses, cartons and bottles: plain, steaming, or with a plant in them.
namespace {

using namespace rules;

constexpr Word sodas[] = {"_Blue_A", "_White", "_Brown_B", "_Red", "_Orange_B", "_Yellow", "_Green_A", "_Purple_B"};
constexpr Word wines[] = {"_Red_Dark", "_Red", "_Orange_B", "_Yellow", "_Green_A", "_Purple_B"};
constexpr Word labels[] = {"_Green_B_White", "_Brown_B_Brown_A", "_Red_Dark_Brown_B", "_Yellow_Black",
                           "_Yellow_Black_White"};

// Indexed by Drink::Vessel, so the rows must keep the order of that enum. Without colors no colour
// word is added.
constexpr struct {
    Word name;
    float plant = 0, steam = 0;  // how far these are lifted
    const Word* colors = nullptr;
} vessels[] = {
    {.name = "Tile_Cup_Mug", .plant = 3, .steam = 5},
    {.name = "Tile_Cup_Tea", .plant = 2, .steam = 4},
    {.name = "Tile_Cup_Eastern", .plant = 2, .steam = 4},
    {.name = "Tile_Cup_Glass_Long", .plant = 3, .colors = sodas},
    {.name = "Tile_Cup_Beer", .plant = 4},
    {.name = "Tile_Cup_Glass_Wine", .plant = 3, .colors = wines},
    {.name = "Tile_Cup_Glass_Juice", .plant = 3, .colors = wines + 1},
    {.name = "Tile_Carton_Milk"},
    {.name = "Tile_Carton_Lemon_Tea"},
    {.name = "Tile_Bottle_Wine", .plant = 8, .colors = labels},
};

void Alone(Block__Drawing& b) {
    const Drink drink = Drink::of(b.t.id);
    b.Sprite__Setup(drink.sprites());
    drink.Draw(b);
}

constexpr auto& cups = Drink::shown.cup;
constexpr auto& full = Drink::hidden.cup;
constexpr auto& plants = full.eastern.flowers;

// Plants follow each other in rows, between the turned cups.
constexpr Kinds in_Any_Vessel(const auto& plant) {
    // The ranges leave out the turned cups without plants, as these would break the regular stride
    // by which every finds one plant in each row.
    return {every(from(full.mug.white._right, full.mug.white._left), plants, plant),
            every(from(full.tea.white._right, full.glass_Long), plants, plant),
            every(from(full.beer._right, full.glass_Juice), plants, plant), every(Drink::hidden.bottle, plants, plant)};
}

constexpr Rule table[] = {
    {id.drink, painter(Alone)},
    {{cups.mug.white.hot_Right, cups.tea.white.hot_Right, cups.eastern.hot, full.mug.white.hot_Left,
      full.tea.white.hot_Left},
     {.moves = {move(Drink::steam)}}},
    {in_Any_Vessel(plants.single), sways},
    {in_Any_Vessel(plants.clover), sways},
};

}  // namespace

void Drink::Draw(Block__Drawing& b, float lift) const {
    constexpr int wisps[] = {1, 2, 3, 2};
    const auto& look = vessels[vessel];
    if (hot) {
        b._Set_Sprite_Name("Tile_Cup_Hot");
        // Four steps share three pictures, 1, 2, 3, 2, so the steam swings back without a jump.
        b._Sprite_Refresh(wisps[b.Step(steam) - 1]);
        b._Sprite_Alpha(0.5f);
        b.Move({0, lift + look.steam}, 0);
    } else if (plant >= 0) {
        Block__Combine::Plant(b, plant, 0);
        // Clover stands one further along x than the other plants.
        b.Move({in(plants.clover, first_of(plants) + plant) ? 1.f : 0.f, lift + look.plant}, 0);
    }
    // 0 for a vessel alone, 1 when steam or a plant has taken sprite 0.
    const int own = sprites() - 1;
    b._Set_Sprite_Name(look.name, own);
    if (look.colors) b._String_Add(look.colors[color], own);
    // Assigned rather than multiplied, so a mirroring already there is replaced and not undone.
    b.t.sprites[own].scale.x = turned ? -1 : 1;  // the catalogue mirrors some of them already
    b.Move({0, lift}, own);
}

Theme Food_Drink() { return {table}; }
