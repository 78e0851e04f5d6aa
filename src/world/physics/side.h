#pragma once
#include <algorithm>

#include "world/physics/manager.h"

// One side of a body, left (-1) or right (1), so that what happens there is written once for both.
struct Physics_Side {
    using Ids = Physics_Ids;
    using Row = Physics_Around::List;
    Physics_Body& phy;
    int dir;

    bool left() const { return dir < 0; }
    bool& contact() const { return left() ? phy.contact.left : phy.contact.right; }
    Physics_Body::_Border& border() const { return left() ? phy.border.left : phy.border.right; }
    float reach() const { return left() ? phy.collider.left : phy.collider.right; }  // of the edge, from its position
    float edge(int Timing) const { return left() ? phy.margin[Timing].left : phy.margin[Timing].right; }
    bool on_Line(int Timing) const {
        const auto& remain = phy.margin[Timing].remain;
        return (left() ? remain.left : remain.right) == 0;
    }
    int row_Id() const { return left() ? Ids::tile.left : Ids::tile.right; }
    Row row(int Timing) const { return phy.tiles[Timing][row_Id()].list; }  // of cells, from below the feet up
    // Under the feet, or in another row across, the cell beside that of this corner. The last one of that row may be in
    // it twice.
    const Physics_Cell& beside(int Timing, int Row = Ids::tile.bottom.lower) const {
        const auto cells = phy.tiles[Timing][Row].list;
        return cells[left() ? 1 : std::max(cells.back().x - cells[0].x - 1, 0)];
    }

    // The face of a column that this side runs into, and whether a place lies beyond another as seen from the body.
    float face(int x) const { return line(x + left()); }
    bool beyond(float a, float b) const { return left() ? a < b : a > b; }

    // The surface of a slope that rises to this side, where this corner of the body stands: so far above its cell's
    // bottom.
    float height(int Timing) const {
        const auto& remain = phy.margin[Timing].remain;
        return left() ? remain.left_Opposite : remain.right;
    }

    // To stop with this edge at a place.
    void stop(float at, bool Contact) const { hold(at - reach(), Contact); }
    void hold(float x, bool Contact) const {
        Physics__Manager::Collide_Set(contact(), left() ? phy.offset.left : phy.offset.right, border(), x, Contact);
    }

    static float line(int cell) { return cell * _Tile::pixel_Size; }  // its left or lower one
};

// What borders, slopes and places have in common.
struct Physics_Steps {
    using Physics = Physics_Body;
    using Is = Collider_Terms;
    static constexpr int prev = Physics_Ids::_timeing.prev, check = Physics_Ids::_timeing.check,
                         slope = Physics_Ids::_timeing.slope;
    static constexpr auto& row = Physics_Ids::tile;
    static constexpr auto& face = Is::_collider.border;
    static constexpr Colliders slopes =
        Colliders::of(Is::_collider.slope.left.enable, Is::_collider.slope.right.enable);  // to either side
    // What was computed for one place may come out a hair different at another, as on the other side of the world's
    // seam.
    static constexpr float hair = 1.f / 64;

    // A left slope (-1) falls to the left: it rises to the right, where the body's right corner stands on it.
    static constexpr const Collider_Ids::Slope& slope_Flags(int Dir) {
        return Dir < 0 ? Is::_collider.slope.left : Is::_collider.slope.right;
    }
    static float line(int cell) { return Physics_Side::line(cell); }
    // Of a cell, what this side runs into.
    static const Collider_Ids::Border& wall_Face(const Physics_Side& side) {
        return side.left() ? face.right : face.left;
    }

    static void stop_Bottom(Physics& Phy, float at) {
        Physics__Manager::Collide_Set(Phy.contact.bottom, Phy.offset.bottom, Phy.border.bottom,
                                      at - Phy.collider.bottom, true);
    }
    // Is there a cell like that in the row of its head? What its sides only rest against isn't over it.
    static bool above(const Physics& Phy, int Timing, auto like) {
        const auto& in = Phy.margin[Timing].remain;
        const auto cells = Phy.tiles[Timing][row.top].list;
        const int first = in.left_Opposite > hair ? 0 : 1, last = cells.size() - (in.right > hair ? 1 : 2);
        for (int i = first; i <= last; ++i)
            if (like(cells[i].colliders)) return true;
        return false;
    }

    // borders.cpp
    static void Slope__Direction(Physics& Phy, int Dir, const Physics_Cell& Cell);
};
