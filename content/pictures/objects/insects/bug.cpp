/*
 * Assembles insects from a body and thin limbs and sets them on a square canvas. `on` and `halves`
 * join the marks, `painted` colours them, and `standing` or `floating` places the result.
 * `insect_pictures` calls the registration of each insect.
 */
#include "content/pictures/objects/insects/bug.h"

#include <algorithm>

namespace bugs {

static constexpr int canvas = first::canvas + 2;  // with the room that an outline takes

Bug on(const Picture& body, const Picture& legs, const Picture& feelers) {
    Picture limbs(body.width, body.height);
    // Legs are aligned to the lowest row: 7 rows under a body of 12 start at row 5.
    limbs.draw(legs, 0, body.height - legs.height);
    return {body, over(limbs, feelers)};
}

Picture halves(std::string_view left, std::string_view right) {
    const Picture side = drawing(left);
    Picture whole = side.part(0, 0, 2 * side.width, side.height);
    whole.draw(drawing(right).mirrored(), side.width, 0);
    return whole;
}

Picture over(Picture below, const Picture& above) {
    below.draw(above, 0, 0);
    return below;
}

Picture painted(const Bug& bug, const Coat& coat) {
    Picture whole = dressed(bug.body, coat);
    Picture limbs = bug.limbs;
    std::ranges::replace(limbs.pixels, mark('l'), mark('L'));  // too thin to catch the light
    // The outline made `whole` one pixel larger on each side, so the limbs shift by one to stay on
    // the body.
    whole.draw(dyed(limbs, coat), 1, 1);
    return whole;
}

Picture standing(const Bug& bug, const Coat& coat, int size) {
    const Picture whole = painted(bug, coat);
    const auto empty = [&](int y) { return !trimmed(whole.part(0, y, whole.width, 1)); };
    int height = whole.height;
    while (height > 0 && empty(height - 1)) --height;
    Picture made(canvas, canvas);
    // The lowest row that isn't empty ends at `canvas / 2 + size`: at two pixels a unit, half the
    // box is `size` pixels.
    made.draw(whole, (canvas - whole.width) / 2, canvas / 2 + size - height);
    return made;
}

Picture floating(const Bug& bug, const Coat& coat) {
    const Picture whole = painted(bug, coat);
    Picture made(canvas, canvas);
    made.draw(whole, (canvas - whole.width) / 2, (canvas - whole.height) / 2);
    return made;
}

}  // namespace bugs

void insect_pictures() {
    spider_pictures();
    ladybug_pictures();
    cockroach_pictures();
}
