// The goals about animals, balls and vehicles.
#include "character/dressing/handheld_term.h"
#include "objects/kinds.h"
#include "progress/goals/rule.h"
#include "world/edit/converter.h"
#include "world/tiles/ids.h"

namespace Goals {
namespace {

using enum Act;
constexpr auto& first = _Explore._id.startup;
constexpr auto& goal = _Explore._id.tile;
constexpr auto& pet = goal.nature.animal;
constexpr auto& hit = _Explore._id.handheld.shoe.hit;
constexpr auto& tile = _Tile::id;
constexpr auto& animal = tile.nature.animal;
constexpr auto& shoe = tile.home.entrance.shoe;

bool small_Animal(int I) { return Objects__Term::Animal__Small(Converter__Objects::Tile_Id__To__Kind_Id(I)); }

// clang-format off
constexpr Rule rules[] = {
    {.goal = first.animal.throw_, .tiles = small_Animal, .act = throw_,
     .of = {small_Animal, animal.bat, animal.ladybug, animal.spider, animal.cockroach}},
    {pet.hen.pick__Up, animal.hen, lift},
    {pet.chickren.pick__Up, animal.chickren, lift},
    {pet.duck.pick__Up, animal.duck, lift},
    {pet.duckling.pick__Up, animal.duckling, lift},
    {pet.rabbit.pick__Up, animal.rabbit, lift},
    {pet.rabbit.feed, animal.rabbit},
    {pet.sparrow.throw__Up, animal.sparrow, throw_Up},
    {pet.fish.pick__Up, animal.fish, lift},
    {pet.turtle.throw__Bounce, animal.turtle},
    {pet.crab.pick__Up, animal.crab, lift},
    {.goal = hit.spider, .tiles = {animal.spider, shoe}, .act = shoe_Hit, .held = Held_Item::Shoe},
    {.goal = hit.cockroach, .tiles = {animal.cockroach, shoe}, .act = shoe_Hit, .held = Held_Item::Shoe},

    {pet.pig.ride, animal.pig},       {pet.pig.ride__Jump, animal.pig},       {pet.pig.run, animal.pig},
    {pet.sheep.ride, animal.sheep},   {pet.sheep.ride__Jump, animal.sheep},   {pet.sheep.run, animal.sheep},
    {pet.horse.ride, animal.horse},   {pet.horse.ride__Jump, animal.horse},   {pet.horse.run, animal.horse},
    {pet.cow.ride, animal.cow},       {pet.cow.ride__Jump, animal.cow},       {pet.cow.run, animal.cow},
    {pet.deer.ride, animal.deer},     {pet.deer.ride__Jump, animal.deer},     {pet.deer.run, animal.deer},
    {pet.alpaca.ride, animal.alpaca}, {pet.alpaca.ride__Jump, animal.alpaca}, {pet.alpaca.run, animal.alpaca},

    {goal.shop.toy.basketball.throw_, tile.shop.toy.basketball, throw_},
    {goal.beach.ball.throw_, tile.beach.ball, throw_},

    {.goal = first.bicycle.ride, .tiles = tile.vehicle.bicycle, .also = goal.vehicle.bicycle.ride},
    {goal.vehicle.bicycle.ride, tile.vehicle.bicycle},
    {goal.vehicle.bicycle.bell, tile.vehicle.bicycle},
    {goal.vehicle.motorcycle.ride, tile.vehicle.motorcycle},
    {goal.vehicle.motorcycle.turbo, tile.vehicle.motorcycle},
    {goal.vehicle.motorcycle.horn, tile.vehicle.motorcycle},
    {goal.vehicle.car.ride, tile.vehicle.car},
    {goal.vehicle.car.turbo, tile.vehicle.car},
    {goal.vehicle.car.horn, tile.vehicle.car},
};
// clang-format on

}  // namespace

const std::span<const Rule> thing_Rules = rules;

}  // namespace Goals
