#pragma once
#include "blocks/rule.h"

// The strings of lights on trees and garlands: off, on, blinking slowly or fast. All that blink alike keep in step.
struct Fairy_Lights {
    enum Look { off, on, first, second };
    static constexpr int slow = rules::step.step_2.time_1, fast = rules::step.step_2.time_0_5;
    static constexpr Item blinks{.moves = {rules::move(slow, 2, 2), rules::move(fast, 3, 3)}};

    static Look now(const Block__Drawing& b) {
        const int state = b.State(3, 1);
        if (state < 2) return state ? on : off;
        return b.Step(state == 2 ? slow : fast) == 1 ? first : second;
    }
};
