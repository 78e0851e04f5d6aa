#pragma once
#include <vector>

#include "engine/sprite.h"

// Animals and vehicles are not tinted layer by layer: each frame in each coat is one picture, made on first use by
// content/pictures/objects/inks.h. Coats count as the species' ids do, from 0; frames as the species likes, from 0.
class Coat_Pictures {
public:
    explicit Coat_Pictures(const char* species) : species(species) {}
    Picture_Id operator()(int coat, int frame);  // "Objects_Pig_3_12"; a name is built only once

private:
    const char* species;
    std::vector<std::vector<Picture_Id>> known;
};

// Two pixels a unit. The middle of the picture's lower edge is the parent's origin; its last row, the outline, lies in
// the ground.
Sprite coat_sprite(Obj parent, int depth);
