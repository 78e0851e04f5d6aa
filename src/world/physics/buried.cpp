#include <cmath>

#include "core/manager.h"
#include "world/edit/door.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"

// Bodies in solid ground. Blocks of one kind have no faces between them, so one would fall through to the bottom of the
// world; in others one would be stuck.
using Self = Physics__Manager;

namespace {

constexpr auto& flag = Collider_Terms::_collider;
constexpr Colliders earth = Colliders::of(flag.filled),
                    ground = earth | Colliders::of(flag.slope.left.enable, flag.slope.right.enable);
constexpr float size = _Tile::pixel_Size, hair = 1.f / 64;

int cell(float At) { return static_cast<int>(std::floor(At / size)); }

bool closed(int X, int Y, Colliders By) {
    const Tile__Manager& world = *mag->tile;
    return !world.Inside__Y(Y) || world.colliders(world.Loop(X), Y).any(By);
}

bool fits(const Physics_Body& phy, Vec2 At, Colliders Around) {
    const auto& box = phy.collider;
    for (int x = cell(At.x + box.left + hair); x <= cell(At.x + box.right - hair); ++x)
        for (int y = cell(At.y + box.bottom + hair); y <= cell(At.y + box.top - hair); ++y)
            if (closed(x, y, Around)) return false;
    return true;
}

// The solid columns, from the first to the last, that the body reaches into at half its height. Beyond the world there
// are none.
struct Caught {
    int left, right;

    explicit Caught(const Physics_Body& phy) {
        const auto& box = phy.collider;
        const Vec2 at = phy.position.world;
        const int row = cell(at.y + box.middle.y);
        left = cell(at.x + box.left + hair);
        right = cell(at.x + box.right - hair);
        if (!mag->tile->Inside__Y(row)) left = right + 1;
        while (left <= right && !closed(left, row, earth)) ++left;
        while (left < right && !closed(right, row, earth)) --right;
    }
    explicit operator bool() const { return left <= right; }
};

}  // namespace

bool Self::Term__Buried(const Physics& Phy) { return static_cast<bool>(Caught(Phy)); }

void Self::Position_Free(Physics& Phy, Way_Out First) {
    const Caught caught(Phy);
    if (!caught) return;
    const auto& box = Phy.collider;
    const Vec2 at = Phy.position.world, middle = at + box.middle;
    const int row = cell(middle.y), column = cell(middle.x);

    const auto put = [&](Vec2 To, Colliders Around) {
        if (!fits(Phy, To, Around)) return false;
        Phy.position.world = To;
        Phy.refresh = true;
        return true;
    };
    // A body that only its side is caught by is drawn out there.
    const float to_Left = at.x + box.right - caught.left * size, to_Right = (caught.right + 1) * size - at.x - box.left;
    const float aside = to_Left < to_Right ? -to_Left : to_Right;
    if (std::abs(aside) < box.size.x / 2 + size / 4 && put({at.x + aside, at.y}, earth)) return;
    if (!closed(column, row, earth)) return;

    const auto& world = *mag->tile;
    const int height = world._world_Size.height;
    const auto climb = [&](float X, int From, int To) {
        for (int y = From; y < To; ++y)
            if (put({X, y * size - box.bottom}, ground)) return true;
        return false;
    };
    const auto beside = [&](int Columns, auto go) {
        for (int i = 1; i <= Columns; ++i)
            for (const int way : {Phy.direction, -Phy.direction})
                if (go((column + i * way + 0.5f) * size - box.pivot.x)) return true;
        return false;
    };
    constexpr int close = 3, far = 16, in_View = 8;
    const auto step_Aside = [&] { return beside(close, [&](float x) { return put({x, at.y}, ground); }); };
    const bool door = Tile_Door::Term(world.Origin_Id(world.Loop(column), row, _Tile::depth.front));
    if ((door || First == Way_Out::beside) && step_Aside()) return;
    // A body that is covered in a mine stays in the mine, if that goes on beside it.
    if (climb(at.x, row + 1, std::min(row + in_View, height)) || step_Aside() || climb(at.x, row + 1, height)) return;
    beside(far, [&](float x) { return climb(x, row, height); });
}
