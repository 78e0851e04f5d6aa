#include "core/manager.h"
#include "world/grid/manager.h"
#include "world/physics/side.h"

using Self = Physics__Manager;

namespace {

// Bodies that are put somewhere instead of moving there.
struct Places : Physics_Steps {
    static void Look(Physics& Phy) {
        Self::Clear_Check(Phy);
        Self::Position_Check(Phy);
        Physics__Detect::_Set(Phy, check, Phy.position._world.check);
    }
    static void Put(Physics& Phy, Vec2 Pos) {
        Phy.position.world = Pos;
        Phy.refresh = true;
    }

    // Up onto the floor into which its feet have sunk.
    static void Floor(Physics& Phy) {
        const auto cells = Phy.tiles[check][row.bottom.lower].list;
        const float floor = line(cells[0].y + 1);
        if (Phy.margin[check].bottom >= floor) return;
        constexpr auto walls = Colliders::of(face.left.enable, face.right.enable);
        const int last = cells.size() - 1;
        const bool one = cells[0].x == cells[last].x;  // within a slope's cell nobody stands on its high end
        for (int i = 0; i <= last; ++i) {
            const Colliders C = cells[i].colliders;
            if (C[face.top.enable] || (i == 0      ? !one && C[slope_Flags(-1).enable]
                                       : i == last ? !one && C[slope_Flags(1).enable]
                                                   : C.solid(walls) || C.any(slopes)))
                return stop_Bottom(Phy, floor);
        }
    }

    // Or onto the higher one of the slopes under its corners.
    static void Slopes(Physics& Phy) {
        if (Phy.contact.bottom) return;
        const auto cells = Phy.tiles[check][row.bottom.lower].list;
        float high = Phy.margin[check].bottom;
        const Physics_Cell* found = nullptr;
        int way = 0;
        for (const int dir : {1, -1}) {
            const auto& cell = dir > 0 ? cells[0] : cells.back();
            const float at = line(cell.y) + Physics_Side{Phy, -dir}.height(check);
            if (cell.colliders[slope_Flags(dir).enable] && at > high) {
                high = at;
                found = &cell;
                way = dir;
            }
        }
        if (!found) return;
        Slope__Direction(Phy, way, *found);
        stop_Bottom(Phy, high);
    }

    // Back from the wall into which it reaches ahead.
    static void Wall(Physics& Phy) {
        const Physics_Side ahead{Phy, Phy.direction > 0 ? 1 : -1};
        const auto cells = ahead.row(check);
        const float wall = ahead.face(cells[0].x);
        if (!ahead.beyond(ahead.edge(check), wall)) return;
        for (int i = 1; i < cells.size() - 1; ++i)
            if (cells[i].colliders[wall_Face(ahead).enable]) return ahead.stop(wall, true);
    }

    static Vec2 Settled(const Physics& Phy) {
        const Vec2 at = Phy.position._world.check;
        return {Phy.contact.right  ? Phy.border.right.value
                : Phy.contact.left ? Phy.border.left.value
                                   : at.x,
                Phy.contact.bottom ? Phy.border.bottom.value : at.y};
    }
};

}

void Self::Position_Bottom_Offset(Physics& Phy) {
    Places::Look(Phy);
    Places::Floor(Phy);
    Places::Slopes(Phy);
    Phy.position.world = Places::Settled(Phy);
}

void Self::State__Start__Position__Offset(Physics& Phy, int Offset_Y) {
    Places::Look(Phy);
    const _Tiles& feet = Phy.tiles[_timeing.check][tile.middle.bottom.upper].list[0];
    if (!feet.colliders.any(Places::slopes) || feet.y >= mag->tile->_world_Size.height - Offset_Y) return;
    Places::Put(Phy, Phy.position._world.check + Vec2{0, Physics_Side::line(Offset_Y)});
}

void Self::State__Special__Objects__Start__Position__Offset(Physics& Phy) {
    Places::Look(Phy);
    Places::Floor(Phy);
    Places::Slopes(Phy);
    Places::Wall(Phy);
    Places::Put(Phy, Places::Settled(Phy));
}
