#include "blocks/rule.h"
#include "world/edit/converter.h"

// Animals and vehicles are tiles only in menus and on the toolbar; in the world they are objects.
namespace {

using namespace rules;
constexpr auto& animal = id.nature.animal;
constexpr auto& vehicle = id.vehicle;

// One picture for each coat, of two pixels a unit (content/pictures/objects/inks.h).
void Icon(Block__Drawing& b, Name name, int first) { b.Sprite__Setup(1, name + (b.t.id - first + 1)); }

void Ball(Block__Drawing& b) {
    Icon(b, "Objects_Slot_Ball", b.t.id - Converter__Objects::Tile_Id__To__Kind_Id(b.t.id));
}

// clang-format off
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
    {animal.rabbit, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Rabbit", first_of(animal.rabbit)); }}},
    {animal.fish, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Fish", first_of(animal.fish)); }}},
    {animal.turtle, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Turtle", first_of(animal.turtle)); }}},
    {animal.crab, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Crab", first_of(animal.crab)); }}},
    {animal.ladybug, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Ladybug", first_of(animal.ladybug)); }}},
    {animal.spider, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Spider", first_of(animal.spider)); }}},
    {animal.cockroach, {.icon = [](Block__Drawing& b) {
        Icon(b, "Objects_Slot_Cockroach", first_of(animal.cockroach));
    }}},
    {vehicle.bicycle, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Bicycle", first_of(vehicle.bicycle)); }}},
    {vehicle.motorcycle,
     {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Motorcycle", first_of(vehicle.motorcycle)); }}},
    {vehicle.car, {.icon = [](Block__Drawing& b) { Icon(b, "Objects_Slot_Car", first_of(vehicle.car)); }}},
};
// clang-format on

}  // namespace

Theme Icons() { return {table}; }
