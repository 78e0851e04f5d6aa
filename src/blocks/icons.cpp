#include "blocks/rule.h"
#include "objects/animal_colors.h"
#include "objects/vehicle_colors.h"
#include "world/edit/converter.h"

// Animals and vehicles are tiles only in menus and on the toolbar; in the world they are objects.
namespace {

using namespace rules;
constexpr auto& animal = id.nature.animal;
constexpr auto& vehicle = id.vehicle;

template <class Coat, std::size_t Number, class Species>
const Coat& coat_of(const Block__Drawing& b, const Coat (&coats)[Number], const Species& species) {
    static_assert(Number == count_of<Species>);
    return coats[place_in(species, b.t.id)];
}

// One more sprite, in front of those there are.
void Add(Block__Drawing& b, Name name, Color color = _Palette::white) {
    const int at = b.t.number++;
    b._Set_Sprite_Name(name, at);
    b._Sprite_Color(color, at);
}
void Begin(Block__Drawing& b) {
    b.Sprite__Setup(Block__Drawing::sprites_Max);
    b.t.number = 0;
}

// One picture for each coat, of two pixels a unit (content/pictures/objects/inks.h).
void Icon(Block__Drawing& b, Name name, int first) { b.Sprite__Setup(1, name + (b.t.id - first + 1)); }

void Ball(Block__Drawing& b) {
    Icon(b, "Objects_Slot_Ball", b.t.id - Converter__Objects::Tile_Id__To__Kind_Id(b.t.id));
}

void Turtle(Block__Drawing& b) {
    const auto& coat = coat_of(b, colors::turtle, animal.turtle);
    Begin(b);
    Add(b, Name("Objects_Slot_Turtle_Body") + coat.body);
    Add(b, "Objects_Slot_Turtle_Shell_Bottom", coat.bottom);
    Add(b, "Objects_Slot_Turtle_Shell_Top_Back", coat.top[0]);
    Add(b, "Objects_Slot_Turtle_Shell_Top_Front", coat.top[1]);
}

void Bicycle(Block__Drawing& b) {
    b.Sprites__Set(4, "Objects_Slot_Bicycle");
    if (b.t.id == vehicle.bicycle.golden) b._String_Add("_Yellow", 2);
    b._Sprite_Color(vehicle.bicycle, colors::bicycle, 1);
}

void Motorcycle(Block__Drawing& b) {
    const bool black = b.t.id == vehicle.motorcycle.black;
    b.Sprites__Set(4, "Objects_Slot_Motorcycle");
    b._String_Add(black ? Word("_Black") : Word("_Standard"), 2);
    b._String_Add(black ? Word("_Red") : Word("_Yellow"), 3);
    b._Sprite_Color(vehicle.motorcycle, colors::motorcycle);
}

constexpr Paint::Layers with_Eyes{"_Body_Back", "_Body_Front", "_Eyes"};
// clang-format off
constexpr Paint paints[] = {
    {.of = animal.fish.small, .name = "Objects_Slot_Fish_Small", .layers = with_Eyes, .tints = {colors::fish}},
    {.of = animal.fish.middle, .name = "Objects_Slot_Fish_Middle", .layers = with_Eyes, .tints = {colors::fish}},
    {.of = animal.crab, .name = "Objects_Slot_Crab", .layers = with_Eyes, .tints = {colors::crab}},
    {.of = vehicle.car, .name = "Objects_Slot_Car", .layers = 4, .tints = {colors::car}},
};

constexpr Rule table[] = {
    {id.factory.ball, {.icon = Ball}},
    {id.shop.toy.soccer, {.icon = Ball}},
    {id.shop.toy.basketball, {.icon = Ball}},
    {id.shop.toy.gacha.ball, {.icon = Ball}},
    {id.beach.ball, {.icon = Ball}},
    {id.factory.square, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Square", first_of(id.factory.square)); }}},
    {animal.hen, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Hen", first_of(animal.hen)); }}},
    {animal.chickren, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Chick", animal.chickren); }}},
    {animal.duck, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Duck", first_of(animal.duck)); }}},
    {animal.duckling, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Duckling", animal.duckling); }}},
    {animal.sparrow, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Sparrow", first_of(animal.sparrow)); }}},
    {animal.bat, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Bat", first_of(animal.bat)); }}},
    {animal.pig, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Pig", first_of(animal.pig)); }}},
    {animal.sheep, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Sheep", first_of(animal.sheep)); }}},
    {animal.horse, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Horse", first_of(animal.horse)); }}},
    {animal.cow, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Cow", first_of(animal.cow)); }}},
    {animal.deer, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Deer", first_of(animal.deer)); }}},
    {animal.alpaca, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Alpaca", first_of(animal.alpaca)); }}},
    {animal.turtle, {.icon = Turtle}},
    {animal.ladybug, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Ladybug", first_of(animal.ladybug)); }}},
    {animal.spider, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Spider", first_of(animal.spider)); }}},
    {animal.cockroach, {.icon = [](Block__Drawing& b) {
        Icon(b, "Objects_Slot_Cockroach", first_of(animal.cockroach));
    }}},
    {vehicle.bicycle, {.icon = Bicycle}},
    {vehicle.motorcycle, {.icon = Motorcycle}},
};
// clang-format on

}  // namespace

Theme Icons() { return {table, paints}; }
