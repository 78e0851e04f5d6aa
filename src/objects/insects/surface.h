#pragma once
#include "world/grid/spot.h"
#include "world/physics/body.h"

// What an insect clings to. Its facing survives every corner: facing right, it goes round a room in this order.
struct Surface {
    enum Id { floor, right_Wall, ceiling, left_Wall } id = floor;

    bool operator==(const Surface&) const = default;
    bool wall() const { return id == right_Wall || id == left_Wall; }
    Surface inner(int Dir) const { return {Id((id + Dir + 4) % 4)}; }  // what follows a corner that it walks into
    Surface outer(int Dir) const { return inner(-Dir); }               // and one that it walks round

    Vec2 normal() const { return rows[id].normal; }  // away from the tiles
    Vec2 ahead(int Dir) const { return inner(-Dir).normal(); }
    float angle(int Dir) const { return 90.f * (id * Dir); }  // of the picture, before its facing mirrors it
    int row() const { return rows[id].cells; }                // of the cells around a body

    bool holds(Colliders cell) const { return cell.solid(Colliders::of(rows[id].face)); }
    // A platform will do for a floor.
    bool bears(Colliders cell) const { return id == floor ? cell[rows[id].face] : holds(cell); }

private:
    static constexpr auto& border = Collider_Terms::_collider.border;
    static constexpr struct {
        Vec2 normal;
        int face, cells;
    } rows[] = {
        {{0, 1}, border.top.enable, Physics_Ids::tile.bottom.lower},
        {{-1, 0}, border.left.enable, Physics_Ids::tile.right},
        {{0, -1}, border.bottom.enable, Physics_Ids::tile.top},
        {{1, 0}, border.right.enable, Physics_Ids::tile.left},
    };
};

inline float distance_along(Vec2 Pos, Vec2 Way) { return Pos.x * Way.x + Pos.y * Way.y; }

// The cell of a place in the world, and what stops bodies there. Above and below the world all is solid.
Spot cell_at(Vec2 Pos);
Colliders colliders_at(Vec2 Pos);
