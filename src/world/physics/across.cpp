/*
 * Compares places on a world that wraps in x, and tests whether a point's path in one frame meets
 * a box.
 */
#include "world/physics/across.h"

#include <cmath>

#include "core/manager.h"
#include "world/grid/manager.h"
#include "world/physics/body.h"

// A place that is just as far either way round lies to the right.
Vec2 Nearest(Vec2 Pos, Vec2 To) {
    // With a length of 100, x 90 seen from 10 becomes -10; both 60 and -40 become 60.
    const float length = mag->tile->_world_Size.width * _Tile::pixel_Size;
    return {Pos.x - length * std::ceil((Pos.x - To.x) / length - 0.5f), Pos.y};
}

bool Sweep::Term__Across(Vec2 Center, Vec2 Radius) const {
    // Both ends are taken relative to the box, near prev, so the seam can't split the path.
    const Vec2 box = Nearest(Center, prev), from = prev - box, to = Nearest(next, prev) - box;
    // Without speed on an axis nothing passes, so a resting point never reaches a box.
    const auto passes = [&](float Vec2::*axis) {
        if (speed.*axis > 0) return from.*axis <= Radius.*axis && to.*axis >= -(Radius.*axis);
        return speed.*axis < 0 && from.*axis >= -(Radius.*axis) && to.*axis <= Radius.*axis;
    };
    const auto inside = [&](float Vec2::*axis) {
        return std::abs(from.*axis) <= Radius.*axis || std::abs(to.*axis) <= Radius.*axis;
    };
    return (passes(&Vec2::x) && inside(&Vec2::y)) || (passes(&Vec2::y) && inside(&Vec2::x));
}

bool Sweep::Term__Across(const Physics_Body& Phy) const {
    return Term__Across(Phy.position.world + Phy.collider.middle, Phy.collider.size * 0.5f);
}
