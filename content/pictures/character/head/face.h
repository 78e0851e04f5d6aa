#pragma once
#include "content/pictures/character/head/grid.h"

namespace face {

extern const Grid_Sheet eyes, mouths, features, wear;

// All pictures of a kind are equally large, in units, with the shape in their middle. The tables give these sizes.
struct Size {
    int width, height;
};
inline constexpr Size eye{4, 6}, mouth{8, 4}, brow{4, 2}, nose{2, 2}, cheek{2, 1}, beard{6, 4}, handprint{4, 3};

}  // namespace face
