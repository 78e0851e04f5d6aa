/*
 * Prepares a body for each step and brings its position through it. Clear_Prev keeps the old place
 * and empties what the last frame left; Clear_Check does so for the borders. Position_Check then
 * gives the place aimed at, Position_New corrects it by the borders found, and Position_End wraps
 * it round the world and makes it the body's place. Gravity, friction and the test for being
 * covered stand beside this path.
 */
#include "world/physics/manager.h"

#include <algorithm>

#include "core/base_arithmetic.h"
#include "core/manager.h"
#include "engine/frame.h"
#include "render/view/converter_position.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"

using Self = Physics__Manager;

void Self::_New(Physics& Phy, Vec2 Pivot, float W, float H) {
    Collider__Set(Phy, Pivot, W, H);
    for (int i = 0; i < _timeing.number; ++i) {
        Phy.margin[i] = {};
        Phy.tiles[i] = {};
    }
    Phy.contact.interacts.reset();
    Phy.interact = {};
}

void Self::Collider__Set(Physics& Phy, Vec2 Pivot, float W, float H) {
    auto& box = Phy.collider;
    // Pivot is the middle of the bottom edge, seen from the body's position; the other edges
    // follow from it.
    box.pivot = Pivot;
    box.size = {W, H};
    box._size = {W, H};
    box.middle = {Pivot.x, Pivot.y + H / 2};
    const auto cells = [](float size) {
        // Part tiles are cut off, since Physics__Detect adds a cell for the far end. The upper
        // bound keeps its block within Physics_Around.
        return std::clamp(static_cast<int>(size / _Tile::pixel_Size), 0, Physics_Around::most - 2);
    };
    box.tile_Size = {cells(W), cells(H)};
    box.top = Pivot.y + H;
    box.bottom = Pivot.y;
    box.left = Pivot.x - W / 2;
    box.right = Pivot.x + W / 2;
}

void Self::Clear_Prev(Physics& Phy) {
    Phy.position._world.prev = Phy.position.world;
    Phy.tiles[_timeing.prev].clear();
    auto& belt = Phy.interact.conveyor;
    belt.contact = false;
    belt.speed = {};
    std::fill(std::begin(belt.contacts), std::end(belt.contacts), Physics::Interact::Conveyor::Contacts{});
    // The player stays wet while at rest.
    constexpr auto& liquid = _Tile::interact.liquid;
    // Both must be read before the reset below, which would lose them.
    const bool water = Phy.own && Phy.contact.interacts[liquid.water],
               lava = Phy.own && Phy.contact.interacts[liquid.lava];
    Phy.contact.interacts.reset();
    Phy.contact.interacts[liquid.water] = water;
    Phy.contact.interacts[liquid.lava] = lava;
    Phy.slide.movement = false;
    // Takes over last frame's value before the next line clears it.
    Phy.slope.prev = Phy.slope.movement;
    Phy.slope.movement = Phy.slope.up_End = false;
}

void Self::Clear_Check(Physics& Phy) {
    Phy.tiles[_timeing.check].clear();
    Phy.border.top.bounce = Phy.border.bottom.bounce = Phy.border.left.bounce = Phy.border.right.bounce = false;
    // Collide_Set can raise a contact but not lower it, so a contact left standing here would
    // last.
    Phy.contact.top = Phy.contact.bottom = Phy.contact.left = Phy.contact.right = Phy.contact.platform = false;
    Phy.offset = {};
    Phy.slope.left = Phy.slope.right = {};
    Phy.slope.change = false;
}

void Self::Speed_Limit(Physics& Phy) {
    Vec2& add = Phy.speed.add;
    add = {std::clamp(add.x, -_speed.limit, _speed.limit), std::clamp(add.y, -_speed.limit, _speed.limit)};
}

void Self::Position_New(Physics& Phy) {
    Phy.tiles[_timeing.new_].clear();
    auto& at = Phy.position._world;
    at.new_ = at.check;
    // Left wins over right, and the floor over the ceiling. Without an offset the place aimed at
    // stays.
    if (Phy.offset.left) at.new_.x = Phy.border.left.value;
    else if (Phy.offset.right) at.new_.x = Phy.border.right.value;
    if (Phy.offset.bottom) at.new_.y = Phy.border.bottom.value;
    else if (Phy.offset.top) at.new_.y = Phy.border.top.value;
    at.end = at.new_;
}

void Self::Position_End(Physics& Phy) {
    Vec2& end = Phy.position._world.end;
    const float width = mag->tile->_world_Size.width * _Tile::pixel_Size;
    // Just x goes round; a place exactly at width is already outside. Places within the world skip
    // the call.
    if (!(0 <= end.x && end.x < width)) end.x = Arithmetic::Set_Loop(end.x, width);
    Phy.position.world = end;
    // Position_Free raises this flag when it moves a body; it is lowered here.
    Phy.refresh = false;
}

void Self::Gravity__Update(Physics& Phy, float Gravity, float Limit) {
    // With a limit of -10 and a loss of 3, -4 becomes -7 and -9 becomes -10. A body already
    // falling faster is not slowed.
    if (Phy.speed.y > Limit) Phy.speed.y = std::max(Phy.speed.y - Gravity * frame_time(), Limit);
}

// Friction brakes eight times as fast up a slope, half as fast down, and never turns a body round.
void Self::Friction__Update(Physics& Phy, float Decelerate) {
    float& speed = Phy.speed.x;
    // Going right, a slope touched on the left side leads up: 10 becomes 80. Otherwise it becomes
    // 5.
    if (Term_Contact_Slope(Phy)) Decelerate *= (speed > 0 ? Phy.slope.left : Phy.slope.right).contact ? 8 : 0.5f;
    const float loss = Decelerate * frame_time();
    speed = speed > 0 ? std::max(speed - loss, 0.f) : std::min(speed + loss, 0.f);
}

Spot Self::Position_Offset_Tile_(const Physics& Phy, Vec2 Offset, int Dir) {
    return Converter__Position::World__To__Tile_World(Position_Offset_(Phy, Offset, Dir));
}

void Self::Covered__Check(Physics& Phy) {
    const Physics_Around& around = Phy.tiles[_timeing.new_];
    const auto covered = [&](int Row, int From) {
        const auto cells = around[Row].list;
        for (int i = From; i < cells.size(); ++i)
            for (int d = 0; d <= _Tile::depth.middle; ++d)
                if (cells[i].id[d] && Tile__Term::Id__Covered(cells[i].id[d])) return true;
        return false;
    };
    // With the feet on a line, the lowest cell of the side columns lies under the body and is
    // skipped.
    const int first = Phy.margin[_timeing.new_].remain.bottom == 0;  // not the floor
    Phy.is_Covered = covered(tile.top, 0) || covered(tile.bottom.upper, 0) || covered(tile.left, first) ||
                     covered(tile.right, first);
}
