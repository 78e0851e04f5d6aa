#include "character/looks/looks.h"

// All families of states; each has its file in this folder.
using Family = void(Looks&);
// clang-format off
Family Standing__Looks, Running__Looks, Air__Looks, Swim__Looks;

// with the hands
Family Hand__Looks, Slap__Looks, Kiss__Looks, Gesture__Looks, Meal__Looks, Breath__Looks, Weapon__Looks;
Family Chain__Looks;

// with a thing of the world
Family Carry__Looks, Pick__Looks;

// with what they hold
Family Item__Looks, Kendama__Looks;

// on stairs and walls, and afloat
Family Climbing__Looks, Floating__Looks;

// in and on tiles
Family Seat__Looks, Bath__Looks;
Family Toilet__Looks, Swing__Looks, Hiding__Looks, Train__Looks, Instrument__Looks;

// on a ride
Family Steed__Looks;
Family Vehicle__Looks;

static constexpr Family* families[] = {
    Standing__Looks, Running__Looks, Air__Looks, Swim__Looks,

    // with the hands
    Hand__Looks, Slap__Looks, Kiss__Looks, Gesture__Looks, Meal__Looks, Breath__Looks, Weapon__Looks,
    Chain__Looks,

    // with a thing of the world
    Carry__Looks, Pick__Looks,

    // with what they hold
    Item__Looks, Kendama__Looks,

    // on stairs and walls, and afloat
    Climbing__Looks, Floating__Looks,

    // in and on tiles
    Seat__Looks, Bath__Looks,
    Toilet__Looks, Swing__Looks, Hiding__Looks, Train__Looks, Instrument__Looks,

    // on a ride
    Steed__Looks,
    Vehicle__Looks,
};
// clang-format on

const State_Look& look_of(int S) {
    static const Looks looks = [] {
        Looks made;
        for (Family* family : families) family(made);
        return made;
    }();
    return looks.of[S];
}
