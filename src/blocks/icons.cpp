#include "blocks/rule.h"
#include "objects/animal_colors.h"
#include "objects/vehicle_colors.h"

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

void Sheep(Block__Drawing& b) {
    const auto& coat = coat_of(b, colors::sheep, animal.sheep);
    const auto& wool = colors::wool[coat.wool];
    Begin(b);
    Add(b, "Objects_Slot_Sheep_Body_Back", wool[0]);
    Add(b, "Objects_Slot_Sheep_Body_Middle", wool[1]);
    Add(b, "Objects_Slot_Sheep_Body_Front", wool[2]);
    Add(b, Name("Objects_Slot_Sheep_Head") + coat.head);
}

void Deer(Block__Drawing& b) {
    const auto& coat = coat_of(b, colors::deer, animal.deer);
    Begin(b);
    if (coat.antler) {
        const Name antler = Name("Objects_Slot_Deer_Antler").join(coat.antler);
        Add(b, antler + "_Back", coat.antlers[0]);
        Add(b, antler + "_Front", coat.antlers[1]);
    }
    Add(b, Name("Objects_Slot_Deer_Main") + coat.main);
    Add(b, Name("Objects_Slot_Deer_Ear") + coat.ear);
}

void Turtle(Block__Drawing& b) {
    const auto& coat = coat_of(b, colors::turtle, animal.turtle);
    Begin(b);
    Add(b, Name("Objects_Slot_Turtle_Body") + coat.body);
    Add(b, "Objects_Slot_Turtle_Shell_Bottom", coat.bottom);
    Add(b, "Objects_Slot_Turtle_Shell_Top_Back", coat.top[0]);
    Add(b, "Objects_Slot_Turtle_Shell_Top_Front", coat.top[1]);
}

void Bat(Block__Drawing& b) {
    const auto& coat = coat_of(b, colors::bat, animal.bat);
    Begin(b);
    Add(b, Name("Objects_Slot_Bat_Standard") + coat.base);
    if (coat.fur) Add(b, Name("Objects_Slot_Bat").join(coat.fur));
    if (coat.wings[0].a > 0) {
        Add(b, "Objects_Slot_Bat_Wing_Back", coat.wings[0]);
        Add(b, "Objects_Slot_Bat_Wing_Front", coat.wings[1]);
    }
    if (coat.ear.a > 0) Add(b, "Objects_Slot_Bat_Ear", coat.ear);
    Add(b, "Objects_Slot_Bat_Eye", coat.eye);
}

void Ladybug(Block__Drawing& b) {
    static_assert(2 * std::size(colors::ladybug) == count_of<decltype(animal.ladybug)>);
    const auto [color, fleck] = digits<2>(place_in(animal.ladybug, b.t.id));
    b.Sprites__Set(4, Name("Objects_Slot_Ladybug") + (fleck ? Word("_Fleck") : Word("_Standard")));
    b._Sprite_Color(_Palette::_grey._95);
    b._Sprite_Color(colors::ladybug[color], 1);
}

void Spider(Block__Drawing& b) {
    const auto& coat = coat_of(b, colors::spider, animal.spider);
    Begin(b);
    Add(b, "Objects_Slot_Spider_Web");
    Add(b, Name("Objects_Slot_Spider_Body_Back") + coat.back, coat.body);
    Add(b, Name("Objects_Slot_Spider_Body_Front") + coat.front);
    Add(b, "Objects_Slot_Spider_Eye", coat.eye);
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
    {.of = animal.sparrow, .name = "Objects_Slot_Sparrow", .layers = {"_Body_Back", "_Body_Front", "_Front"},
     .tints = {colors::sparrow}},
    {.of = animal.fish.small, .name = "Objects_Slot_Fish_Small", .layers = with_Eyes, .tints = {colors::fish}},
    {.of = animal.fish.middle, .name = "Objects_Slot_Fish_Middle", .layers = with_Eyes, .tints = {colors::fish}},
    {.of = animal.crab, .name = "Objects_Slot_Crab", .layers = with_Eyes, .tints = {colors::crab}},
    {.of = animal.cockroach, .name = "Objects_Slot_Cockroach", .layers = 3, .tints = {colors::cockroach}},
    {.of = vehicle.car, .name = "Objects_Slot_Car", .layers = 4, .tints = {colors::car}},
};

constexpr Rule table[] = {
    {animal.sheep, {.icon = Sheep}},
    {animal.deer, {.icon = Deer}},
    {animal.turtle, {.icon = Turtle}},
    {animal.bat, {.icon = Bat}},
    {animal.ladybug, {.icon = Ladybug}},
    {animal.spider, {.icon = Spider}},
    {vehicle.bicycle, {.icon = Bicycle}},
    {vehicle.motorcycle, {.icon = Motorcycle}},
};
// clang-format on

}  // namespace

Theme Icons() { return {table, paints}; }
