#pragma once
#include "content/pictures/ui/toy.h"

// What the pictures of the two boxes have in common.
namespace form {

// The opening, down into the dark.
inline Picture box_inside(int width, const Tones& walls) {
    Picture made(width, 28);
    solid(made, box(0, 0, width, 34, 2), walls, {1, 1});
    made.box(4, 1, width - 8, 2, mix(walls.shade, walls.edge, 0.6f));  // in the shadow of the lid
    for (int y = 3; y < made.height; ++y)
        made.box(4, y, width - 8, 1, mix(walls.edge, 0xFF140C14, 0.3f + 0.14f * (y / 6)));
    return made;
}

// A slice of the lid's underside, to be stretched.
inline Picture box_underside(int width, const Tones& walls) {
    Picture made(width, 2);
    made.box(0, 0, width, 2, walls.edge);
    made.box(1, 0, width - 2, 2, walls.shade);
    made.box(4, 0, width - 8, 2, mix(walls.edge, 0xFF140C14, 0.15f));
    return made;
}

// The round end of an arm ("_Top"), or a slice of it to be stretched ("_Middle").
inline Picture box_arm(std::string_view part, int width, const Tones& fur) {
    Picture whole(width, 20);
    solid(whole, box(0, 0, width, 40, 6), fur, {2, 4});
    return part.ends_with("_Top") ? whole.part(0, 0, width, 6) : whole.part(0, 12, width, 2);
}

}  // namespace form
