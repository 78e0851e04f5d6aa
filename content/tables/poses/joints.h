#pragma once
#include <string>

#include "content/tables/poses/rule.h"

namespace poses {

// Two bones. Each angle counts from the bone before; the first from its parent, and from the way it points at rest.
struct Limb {
    Vec2 root;
    float upper = 0, lower = 0;  // lengths
    float upper_angle = 0, lower_angle = 0;
    float out = 1;      // which way is away from the body
    float heading = 0;  // of the lower bone on the screen, from +x
    float sunk = 0;     // how much longer the first bone is drawn, to reach the body
    bool far = false;
};

constexpr float arm_bone = 1.5f, leg_bone = 1.25f, wrist_to_palm = 0.5f;

// A figure with its joints worked out. Right comes first.
struct Joints {
    Figure figure;
    float hips = 0;  // the angle of the lower body
    Hand hands[2];
    Limb arms[2], legs[2];
    float toes[2] = {};
    std::string fault;  // what a body can't do
};

Joints solve(Figure);
void write_tables(const std::vector<Joints>&);

}  // namespace poses
