#pragma once
#include <span>

#include "progress/explore_ids.h"

namespace Goals {

// What the player did, where it takes the goal to say whether that was it. Each comes with an id.
enum class Act {
    named,  // none: the game calls the goal by its name
    // a tile
    climb,
    slope_Slide,
    dash_Slide,
    pull,
    hop,  // the seat that is left for the next one
    defecate,
    insert,  // these two: what the tile has become
    water,
    // a tile ahead, with the action key: what is held may be in the way (free_hand.cpp)
    kiss,
    take_Tissue,
    eat,
    explode,
    push,    // and then the game calls the goal by its name
    toggle,  // by hand; the next two with it, if it is then not off, or in its first state
    open,
    turn_On,
    send,    // a signal into a wire
    change,  // of state, by whatever
    // a thing, told by its tile in the menus
    lift,
    throw_,  // the next with it, if it is up
    throw_Up,
    shoe_Hit,
    // what is held
    smell,
    drink,
    give,
    kneel_Give,
};

using Test = bool (*)(int);
constexpr bool always() { return true; }

// Some ids: single ones, groups of a tree, and those that pass a test.
class Ids {
public:
    template <class... Part>
    constexpr Ids(const Part&... given) : parts{part(given)...} {}

    constexpr bool empty() const { return parts[0].last < 0 && !parts[0].test; }
    constexpr bool has(int I) const {
        for (const auto& [first, last, test] : parts)
            if (test ? test(I) : first <= I && I <= last) return true;
        return false;
    }

private:
    struct Piece {
        int first = 0, last = -1;
        Test test = nullptr;
    } parts[8];

    template <class Part>
    static constexpr Piece part(const Part& given) {
        if constexpr (std::is_convertible_v<const Part&, Test>) return {.test = given};
        else return {first_of(given), last_of(given)};
    }
};

// What a goal needs, which the menus mark, and what reaches it besides a call by its name.
struct Rule {
    int goal;
    Ids tiles;
    Act act = Act::named;
    Ids of;    // with which the act must be done; none: with its tiles
    Ids also;  // other goals: what reaches one of them reaches this one, too
    Test held = nullptr;
    bool (*when)() = always;
    Test face = nullptr, hat = nullptr, body = nullptr;  // to be put on

    constexpr Rule by(Act Done, const Ids& Of) const {
        Rule changed = *this;
        changed.act = Done;
        changed.of = Of;
        return changed;
    }
};

extern const std::span<const Rule> tile_Rules, thing_Rules, held_Rules, dressing_Rules;
const Rule& Current_Rule();  // a goal that needs nothing has an empty one

}  // namespace Goals
