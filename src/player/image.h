#pragma once
#include "engine/sprite.h"

// The figure's skeleton, of which there is only the spine so far: a plain body with a face on its front side.
struct Player__Image {
    Obj root, angle, position_2, pivot;  // root is mirrored when it faces left
    Sprite body;
};
