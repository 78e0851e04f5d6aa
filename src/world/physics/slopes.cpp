#include <cmath>

#include "world/physics/side.h"

using Self = Physics__Manager;
using Side = Physics_Side;

namespace {

// Walking along a slope, one unit up or down for each to the side. The move is tried sideways (`check`), then at the
// height where the slope takes the body (`slope`). Nothing is moved: the walk only writes down where to stop.
struct Slopes : Physics_Steps {
    // What was computed for one place may come out a hair different at another, as on the other side of the world's
    // seam.
    static constexpr float hair = 1.f / 64;

    static bool solid(const Side::Row& cells, const Collider_Ids::Border& part, int From = 0, int Without = 0) {
        for (int i = From; i < cells.size() - Without; ++i)
            if (cells[i].colliders.solid(Colliders::of(part.enable))) return true;
        return false;
    }
    // On this side, in front of the body: what only its head touches is no wall.
    static bool solid(const Side& side, int Timing, int From) {
        return solid(side.row(Timing), side.left() ? face.right : face.left, From,
                     side.phy.margin[Timing].remain.top == 0);
    }
    // Does this side come to a solid wall between two looks?
    static bool Wall(const Side& side, int Before, int Now, int From) {
        const float wall = side.face(side.row(Now)[0].x);
        if (side.beyond(side.edge(Before), wall) || side.beyond(wall, side.edge(Now))) return false;
        const auto on_Floor = [&](int Timing) { return side.phy.margin[Timing].remain.bottom == 0; };
        if (on_Floor(Now) && (side.left() || !on_Floor(Before))) From = 1;
        return solid(side, Now, From);
    }
    static bool Ceiling(const Physics& Phy, int Before, int Now) {
        const auto cells = Phy.tiles[Now][row.top].list;
        const float at = line(cells[0].y);
        return Phy.margin[Before].top <= at && Phy.margin[Now].top >= at && solid(cells, face.bottom);
    }
    // As if its feet were there.
    static void Probe(Physics& Phy, float Bottom) {
        Physics__Detect::_Set(Phy, slope, {Phy.position._world.check.x, Bottom - Phy.collider.bottom});
    }
    // Against a wall or a ceiling, only who was already on the slope stays there. Others meet the borders as usual, and
    // so does who jumps out of a dash.
    static bool Try_Stay(Physics& Phy) { return Phy.slope.movement = Phy.slope.prev && Phy.speed.add.y <= 0; }

    // Down a slope that falls to Dir, on the corner behind.
    static void Down(Physics& Phy, int Dir) {
        const Side ahead{Phy, Dir}, corner{Phy, -Dir};
        const auto &was = corner.row(prev)[0], &is = corner.row(check)[0], &front = ahead.row(check)[0];
        const int down = slope_Flags(Dir).enable, up = slope_Flags(-Dir).enable;
        const float floor = line(is.y);
        const auto walk = [&](float bottom, const Physics_Cell& cell) {
            stop_Bottom(Phy, bottom);
            Slope__Direction(Phy, Dir, cell);
        };

        if (Phy.margin[prev].remain.bottom == 0) {
            const float edge = ahead.face(is.x);  // the high end
            if (!is.colliders[down] || front.colliders[face.top.enable] || is.colliders[face.top.enable] ||
                Wall(ahead, prev, check, 0) || ahead.beyond(corner.edge(prev), edge) ||
                ahead.beyond(edge, corner.edge(check)))
                return;
            Phy.slope.movement = true;
            return walk(floor + corner.height(check), is);
        }

        if (!was.colliders[down] || std::abs(Phy.margin[prev].bottom - corner.height(prev) - line(was.y)) > hair)
            return;
        Phy.slope.movement = true;
        Probe(Phy, corner.height(check) + line(is.y - 1));
        if (Valley(Phy, ahead, corner, up)) {
            stop_Bottom(Phy, ahead.height(check) + line(front.y));
            Slope__Direction(Phy, -Dir, front);
            Phy.slope.change = true;
            return;
        }
        const bool next = was.x != is.x;
        const bool same_Row =
            !next || Phy.tiles[prev][row.bottom.lower].list[0].y == Phy.tiles[slope][row.bottom.lower].list[0].y;
        if (same_Row ? Wall(ahead, prev, check, 0) : Wall(ahead, prev, slope, 1)) {
            const float wall = ahead.face(front.x);
            // So far up is the corner behind. But who came down along the wall stays where he landed.
            walk(ahead.edge(prev) == wall ? Phy.margin[prev].bottom : floor + Phy.collider._size.width, is);
            return ahead.stop(wall, true);
        }
        if (!next) return walk(floor + corner.height(check), is);
        const auto& below = corner.row(slope)[0];
        const bool notch = Wall(ahead, prev, slope, 0);  // too narrow for it: it rides over
        if (below.colliders[down] && !below.colliders[face.top.enable] && !notch)
            walk(line(below.y) + corner.height(slope), below);
        else stop_Bottom(Phy, floor);
    }

    // Does the corner ahead already stand on the slope that rises there?
    static bool Valley(const Physics& Phy, const Side& ahead, const Side& corner, int Up) {
        const auto &behind = corner.row(prev)[0], &front = ahead.row(slope)[0];
        const auto rises = [&](const Physics_Cell& cell) { return cell.colliders[Up]; };
        const bool higher = ahead.height(slope) > corner.height(prev);
        const int columns = ahead.dir * (front.x - behind.x);
        if (front.y == behind.y) {
            const auto& remain = Phy.margin[slope].remain;
            return rises(front) && (columns ? higher : !ahead.beyond(remain.right_Opposite, remain.left));
        }
        if (columns == 1) return higher && (rises(ahead.row(check)[0]) || rises(front));
        return columns == 2 && (rises(corner.row(check)[0]) || rises(corner.row(slope)[1]));
    }

    // Up a slope that rises to Dir, on the corner ahead.
    static void Up(Physics& Phy, int Dir) {
        const Side ahead{Phy, Dir};
        const auto &was = ahead.row(prev)[0], &is = ahead.row(check)[0], &above = ahead.row(check)[1];
        const int up = slope_Flags(-Dir).enable;
        const float height = ahead.height(check);
        const auto on = [&](const Physics_Cell& cell) { Slope__Direction(Phy, -Dir, cell); };
        // Up to where the head meets the ceiling that the probe has found.
        const auto fits = [&] { return line(Phy.tiles[slope][row.top].list[0].y) - Phy.collider.size.y; };
        const auto cap = [&] {
            const float bottom = fits(), high = bottom - line(was.y);
            stop_Bottom(Phy, bottom);
            Self::Collide_Set(Phy.contact.top, Phy.offset.top, Phy.border.top, Phy.border.bottom.value, true);
            ahead.stop(ahead.left() ? line(was.x + 1) - high : line(was.x) + high, false);
            if (Try_Stay(Phy)) on(was);
        };

        if (Phy.margin[prev].remain.bottom == 0) {
            const auto under = Phy.tiles[prev][row.bottom.lower].list;
            constexpr auto floors = Colliders::of(face.top.enable, slope_Flags(-1).enable, slope_Flags(1).enable);
            bool stands = false;
            for (int i = ahead.left(); i < under.size(); ++i) stands |= under[i].colliders.any(floors);
            const bool wall = solid(ahead, check, 2);  // over the slope, in front of who is higher than a cell
            if (!stands || !above.colliders[up] || wall) return;
            Phy.slope.movement = true;
            const auto head = Phy.tiles[check][row.top].list;
            if (Phy.margin[check].top > line(head[0].y) || !solid(head, face.bottom)) {
                stop_Bottom(Phy, height + line(is.y + 1));
                return on(above);
            }
            stop_Bottom(Phy, line(is.y + 1));
            ahead.stop(ahead.face(is.x), true);
            const auto& next = ahead.beside(check);
            // Who has just landed at the top of stairs stays there, too, or he would walk on through the next one. But
            // a hole over that one lets him up.
            const auto hole = [&] {
                const float in = Phy.collider._size.width - hair;
                Physics__Detect::_Set(Phy, slope, Phy.position._world.prev + Vec2{ahead.dir * in, in});
                return !solid(ahead.row(slope), face.bottom);
            };
            Phy.slope.prev |= Phy.contact.bottom_Prev && next.x != is.x && next.colliders[up] && !hole();
            if (Try_Stay(Phy) && next.colliders[up]) on(next);
            return;
        }

        const float surface = ahead.height(prev) + line(was.y);
        if (!was.colliders[up] || Phy.margin[prev].bottom > surface + hair) return;
        Phy.slope.movement = true;
        Phy.slope.prev |= Phy.contact.bottom_Prev && Phy.margin[prev].bottom >= surface - hair;  // it has just landed
        if (was.x == is.x) {
            Probe(Phy, height + line(is.y));
            if (Ceiling(Phy, check, slope)) return cap();
            stop_Bottom(Phy, height + line(is.y));
            return on(is);
        }

        if (above.colliders[up] &&
            !above.colliders.solid(Colliders::of((ahead.left() ? face.right : face.left).enable))) {
            Probe(Phy, height + line(above.y));
            if (Ceiling(Phy, check, slope)) return cap();
            stop_Bottom(Phy, height + line(above.y));
            return on(above);
        }
        const float floor = line(is.y + 1);
        if (solid(ahead, check, 1)) {
            stop_Bottom(Phy, floor);
            ahead.stop(ahead.face(is.x), ahead.left());
            if (Try_Stay(Phy)) on(was);
            return;
        }
        Probe(Phy, floor);
        if (Ceiling(Phy, check, slope) && fits() < floor) return cap();
        stop_Bottom(Phy, floor);
        Phy.slope.up_End = true;
    }
};

}

void Self::Slope(Physics& Phy, bool Is_Down) {
    const float add = Phy.speed.add.x;
    if (add == 0) return;
    Clear_Check(Phy);
    Phy.tiles[_timeing.slope].clear();
    Phy.position._world.check = {Phy.position.world.x + add, Phy.position.world.y};
    Physics__Detect::_Set(Phy, _timeing.check, Phy.position._world.check);
    const int way = add < 0 ? -1 : 1;
    if (Is_Down) Slopes::Down(Phy, way);
    if (!Phy.slope.movement) Slopes::Up(Phy, way);
}
