#include "input/second_click.h"

#include "core/base_arithmetic.h"
#include "core/screen.h"
#include "engine/frame.h"

using Self = Second_Click;

static constexpr float wait = 0.4f, near = 8;  // seconds; units of the UI, half a cell as one usually builds

void Self::Switched() { ++Tap::switched; }

void Self::See(int Page) {
    const Seen now{Page, Tap::switched};
    if (std::exchange(seen, now) != now) shown = 0;
}

void Self::_Update(int Page) {
    shown += frame_time();
    See(Page);
}

bool Self::Term(Vec2 At) const { return seen != last.seen && shown < wait && Arithmetic::Distance(At, last.at) < near; }

bool Self::Began(int Page, Vec2 At, bool Arrow) {
    See(Page);
    const bool again = Arrow && last.arrow, early = !again && Term(At);
    if (early) shown = 0;
    else last = {seen, At, Arrow};
    return early;
}

void Self::Held(Vec2 At) {
    if (Term(At)) shown = 0;
}
