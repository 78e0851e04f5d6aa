#include "character/looks/looks.h"

// All families of states.
static constexpr void (*families[])(Looks&) = {
    Standing__Looks, Running__Looks, Air__Looks, Swim__Looks, Hand__Looks,
};

const State_Look& look_of(int S) {
    static const Looks looks = [] {
        Looks made;
        for (const auto family : families) family(made);
        return made;
    }();
    return looks.of[S];
}
