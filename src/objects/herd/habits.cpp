/*
 * Fixed settings for six animals, and the functions that create them. Each constant names only
 * what differs from the defaults in Habits, so a change to a default reaches every animal that
 * does not override it. A New_ function passes an enum value to Grazer, whose constructor calls
 * habits_of and keeps a reference to the shared constant.
 */
#include "audio/sound.h"
#include "objects/herd/grazer.h"
#include "objects/roster.h"

namespace herd {

namespace {

constexpr auto& se = _Sound::_id.se;
using enum Habits::Blinks;

// Differs from the default at_Wall only in the number before any_Rest, 1 instead of 2.
constexpr Odds<Next> nimble{{1, any_Rest}, {1, turn}, {2, jump}};

// Its tables are all defaults and hold no paw, run or bound, so after_Own can stay empty. Adding
// one of those acts calls for filling it.
constexpr Habits pig{
    .body = {.size = {16, 12}},
    .water_Line = -4,
    .back = 11,
    .carried = {-5, -6},
    .calls = {se.pig._1, se.pig._8},
};

constexpr Habits sheep{
    .body = {.size = {14, 13}, .bump = -10},
    .water_Line = -7,
    .back = 11,
    .carried = {-4, -4},
    .calls = {se.sheep, se.sheep},
    .blinks = never,
    .walks_On = true,
    .heedless = true,
    .calls_Swimming = false,
};

constexpr Habits horse{
    .body = {.size = {16, 20}},
    .water_Line = -9,
    .back = 14,
    .carried = {-6, -8},
    .calls = {se.horse.sound._1, se.horse.sound._3},
    .after_Rest = {{2, other_Rest}, {2, eat}, {2, paw}, {3, walk}, {3, turn}},
    .after_Meal = {{2, any_Rest}, {1, paw}, {3, walk}},
    .after_Walk = {{2, any_Rest}, {1, eat}, {1, paw}},
    .after_Own = {{2, any_Rest}, {1, eat}, {3, walk}},
    .at_Wall = nimble,
    .walks_On = true,
};

constexpr Habits cow{
    .body = {.size = {16, 20}},
    .water_Line = -8,
    .back = 15,
    .carried = {-7, -8},
    .calls = {se.cow, se.cow},
    .pause = {5, 15},
    .blinks = ridden,
    .surfacing = ::Animal::Jump::fall,
};

// after_Own has no bound, so another one has to come by way of a walk or a rest.
constexpr Habits deer{
    .body = {.size = {16, 20}, .bump = -10},
    .water_Line = -8,
    .back = 13,
    .carried = {-6, -8},
    .calls = {se.deer._1, se.deer._2},
    .after_Rest = {{3, other_Rest}, {3, eat}, {3, itch}, {3, lick}, {4, walk}, {4, turn}, {4, bound}},
    .after_Meal = {{1, idle}},
    .after_Walk = {{5, bound}, {2, any_Rest}, {1, eat}, {1, itch}, {1, lick}},
    .after_Own = {{5, walk}, {2, any_Rest}, {1, eat}, {1, itch}, {1, lick}},
    .at_Wall = nimble,
    .walks_On = true,
};

// The default at_Wall still lets it jump, but landed_At_Wall offers only rest, so that table
// starts no second jump.
constexpr Habits alpaca{
    .body = {.size = {16, 26}},
    .water_Line = -7,
    .back = 13,
    .carried = {-7, -8},
    .calls = {se.alpaca.sound._1, se.alpaca.sound._3},
    .pause = {5, 10},
    .blinks = wide_Eyed,
    .after_Rest = {{1, other_Rest}, {1, eat}, {1, turn}, {1, walk}, {1, run}},
    .after_Meal = {{2, any_Rest}, {1, walk}, {1, run}},
    .after_Walk = {{2, any_Rest}, {1, run}, {1, eat}},
    .after_Own = {{2, walk}, {1, any_Rest}, {1, eat}},
    .landed_At_Wall = {{1, any_Rest}},
};

// Indexed by the value of Animal, so the order must follow the enum: pig is 0, alpaca is 5. A
// missing entry would be a null pointer, which habits_of dereferences.
constexpr const Habits* all[animals] = {&pig, &sheep, &horse, &cow, &deer, &alpaca};

}  // namespace

const Habits& habits_of(Animal animal) { return *all[static_cast<int>(animal)]; }

}  // namespace herd

Species::Made New_Pig() { return std::make_unique<herd::Grazer>(herd::Animal::pig); }
Species::Made New_Sheep() { return std::make_unique<herd::Grazer>(herd::Animal::sheep); }
Species::Made New_Horse() { return std::make_unique<herd::Grazer>(herd::Animal::horse); }
Species::Made New_Cow() { return std::make_unique<herd::Grazer>(herd::Animal::cow); }
Species::Made New_Deer() { return std::make_unique<herd::Grazer>(herd::Animal::deer); }
Species::Made New_Alpaca() { return std::make_unique<herd::Grazer>(herd::Animal::alpaca); }
