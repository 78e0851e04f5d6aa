#include "objects/roster.h"

static constexpr auto& thing = _Objects::id._object;
static constexpr auto& animal = _Objects::id.animal;

static constexpr Species species[] = {
    {"ball", Objects__Term::Ball, New_Ball},
    {"square", Kinds(thing.square), New_Square},
    {"bicycle", Kinds(thing.bicycle), New_Bicycle},
    {"motorcycle", Kinds(thing.motorcycle), New_Motorcycle},
    {"car", Kinds(thing.car), New_Car},
    {"hen", Kinds(animal.hen), New_Hen},
    {"chick", Kinds(animal.chickren), New_Chick},
    {"duck", Kinds(animal.duck), New_Duck},
    {"duckling", Kinds(animal.duckling), New_Duckling},
    {"rabbit", Kinds(animal.rabbit), New_Rabbit},
    {"pig", Kinds(animal.pig), New_Pig},
    {"sheep", Kinds(animal.sheep), New_Sheep},
    {"horse", Kinds(animal.horse), New_Horse},
    {"cow", Kinds(animal.cow), New_Cow},
    {"deer", Kinds(animal.deer), New_Deer},
    {"alpaca", Kinds(animal.alpaca), New_Alpaca},
    {"sparrow", Kinds(animal.sparrow), New_Sparrow},
    {"fish", Kinds(animal.fish), New_Fish},
    {"turtle", Kinds(animal.turtle), New_Turtle},
    {"crab", Kinds(animal.crab), New_Crab},
    {"bat", Kinds(animal.bat), New_Bat},
    {"ladybug", Kinds(animal.ladybug), New_Ladybug},
    {"spider", Kinds(animal.spider), New_Spider},
    {"cockroach", Kinds(animal.cockroach), New_Cockroach},
    {"shot", Objects__Term::Laser, New_Shot},
};

std::span<const Species> all_species() { return species; }

const Species& species_of(int Kd) {
    return *std::ranges::find_if(species, [=](const Species& one) { return one.kinds(Kd); });
}
