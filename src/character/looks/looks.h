#pragma once
#include <optional>

#include "character/actor.h"
#include "character/manager.h"

// What is seen and heard of a state beyond its appearance, on every device alike. It depends only on the state, the
// one before, the outfit, facing, speed and the tiles around: nothing else travels.
struct State_Look {
    struct Carried {
        Vec2 point;
        Actor::Depth depth = Actor::Depth::back;
    };
    using Run = void (*)(Actor&);

    int steps = 0;  // counted in _sprite.step, from 1 and round again
    float period = 0;
    bool once = false;  // it stays in the last step,
    int next = -1;      // or goes on to this state by itself when it has reached it. Guests: also net/guest/states.cpp

    // As it begins.
    int sound = -1, effect = -1;
    Vec2 point;  // of the effect
    std::optional<Carried> carried;
    Run enter = nullptr;

    Run step = nullptr;  // whenever its clock goes on to another step
    Run show = nullptr;  // brings the figure to its step: as it begins, at each step, and in a new outfit
    Run frame = nullptr;
    Run leave = nullptr;  // before a state begins whose look has another: stops what was left running
};

// A family of states adds its looks, and stands in the list in looks.cpp. A state keeps the last one it gets.
//
//     void Swim__Looks(Looks& on) { on(_id.tread_Water, {.steps = 2, .period = 0.4f, .show = Tread}); … }
struct Looks {
    std::array<State_Look, _id.number> of;

    template <class Of>  // an id, a group of them, or a set
    void operator()(const Of& states, const State_Look& look) {
        const States all = under(states);
        for (int S = 0; S < _id.number; ++S)
            if (all(S)) of[S] = look;
    }
};

const State_Look& look_of(int S);

inline constexpr auto& carried_At = Character__Manager::carried_At;
