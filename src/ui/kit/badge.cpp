/*
 * Draws a small dot with a number in it, hidden at zero: 12 shows as 9, and `mark` as an
 * exclamation mark.
 */
#include "ui/kit/badge.h"

#include <algorithm>

Badge Badge::Build(Obj parent, Vec2 at, int depth) {
    const Obj dot = sprite(parent, "UI_Mark", {.x = at.x, .y = at.y, .depth = depth, .hidden = true}).obj;
    return {dot, label(dot, "", {.y = -0.5f, .size = 6, .depth = depth + 1})};
}

void Badge::Set(int Count) const {
    obj.active(Count > 0 || Count == mark);
    count.text(Count == mark ? "!" : std::to_string(std::min(Count, 9)));
}
