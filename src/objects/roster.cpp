/*
 * Holds one constant table that ties each species' name and run of kind numbers to the function
 * that makes it. A check during compilation proves that the runs cover the kinds from 0 upwards
 * without gap or overlap. Callers either walk the whole table or go from a kind number to its
 * species.
 */
#include "objects/roster.h"

static constexpr auto& thing = _Objects::id._object;
static constexpr auto& animal = _Objects::id.animal;

static constexpr Species species[] = {
    {"ball", Objects__Term::Ball, New_Ball},
    {"square", Kind_Run(thing.square), New_Square},
    {"bicycle", Kind_Run(thing.bicycle), New_Bicycle},
    {"motorcycle", Kind_Run(thing.motorcycle), New_Motorcycle},
    {"car", Kind_Run(thing.car), New_Car},
    {"hen", Kind_Run(animal.hen), New_Hen},
    {"chick", Kind_Run(animal.chickren), New_Chick},
    {"duck", Kind_Run(animal.duck), New_Duck},
    {"duckling", Kind_Run(animal.duckling), New_Duckling},
    {"rabbit", Kind_Run(animal.rabbit), New_Rabbit},
    {"pig", Kind_Run(animal.pig), New_Pig},
    {"sheep", Kind_Run(animal.sheep), New_Sheep},
    {"horse", Kind_Run(animal.horse), New_Horse},
    {"cow", Kind_Run(animal.cow), New_Cow},
    {"deer", Kind_Run(animal.deer), New_Deer},
    {"alpaca", Kind_Run(animal.alpaca), New_Alpaca},
    {"sparrow", Kind_Run(animal.sparrow), New_Sparrow},
    {"fish", Kind_Run(animal.fish), New_Fish},
    {"turtle", Kind_Run(animal.turtle), New_Turtle},
    {"crab", Kind_Run(animal.crab), New_Crab},
    {"bat", Kind_Run(animal.bat), New_Bat},
    {"ladybug", Kind_Run(animal.ladybug), New_Ladybug},
    {"spider", Kind_Run(animal.spider), New_Spider},
    {"cockroach", Kind_Run(animal.cockroach), New_Cockroach},
    {"shot", Objects__Term::Laser, New_Shot},
};

static consteval bool every_kind_once() {
    int next = 0;
    for (const Species& one : species) {
        // A run includes both its ends: after one from 0 to 2, the next has to start at 3.
        if (one.kinds.start != next) return false;
        next = one.kinds.end + 1;
    }
    return next == _Objects::id.number;
}
static_assert(every_kind_once(), "each species of kinds.h needs its line above, in the same order");

std::span<const Species> all_species() { return species; }

const Species& species_of(int Kd) {
    // The result is dereferenced without a test for the end, so `Kd` must lie from 0 to
    // `_Objects::id.number` - 1.
    return *std::ranges::find_if(species, [=](const Species& one) { return one.kinds(Kd); });
}
