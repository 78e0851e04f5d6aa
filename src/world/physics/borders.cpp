#include "world/physics/side.h"

using Self = Physics__Manager;
using Side = Physics_Side;

namespace {

// Walls, ceilings and floors: what stops a body on its way from `prev` to `check`. It bounces where it wasn't before.
struct Borders : Physics_Steps {
    static void Wall(Physics& Phy, int Dir) {
        const Side side{Phy, Dir};
        const auto cells = side.row(check);
        const auto& before = Phy.margin[prev];
        const float wall = side.face(cells[0].x), up = Phy.speed.add.y;
        if (side.beyond(side.edge(prev), wall)) return;

        const int top = cells.size() - 1;
        const auto faces = [&](int i) {
            return Dir < 0 ? Is::Term__Collider__Block__Right(cells[i].colliders)
                           : Is::Term__Collider__Block__Left(cells[i].colliders);
        };
        // The underside of the cell that its feet are in is below it: a tiny body can fly in over a slope.
        const auto blocks = [&](int i) {
            return faces(i) ||
                   (cells[i].y != cells[0].y && Is::Term__Collider__Border__Bottom__Solid(cells[i].colliders));
        };
        const float over = line(cells[0].y + 1), under = line(cells[top].y);
        bool stops = faces(0) ? before.bottom < over || (up > 0 && before.bottom <= over) || (up < 0 && blocks(top))
                              : cells[0].colliders[slope_Flags(-Dir).enable] && before.bottom <= line(cells[0].y);
        if (!stops && blocks(top))
            stops = before.top > under || (up < 0 && before.top >= under) || (up > 0 && faces(0));
        if (!stops && cells[top - 1].y != cells[top].y)
            for (int i = 1; i < top && !stops; ++i) stops = blocks(i);
        if (!stops) return;
        side.stop(wall, true);
        if (side.beyond(wall, side.edge(prev))) side.border().bounce = true;
    }

    // An edge that was and is on a line between cells only rests against the next one. That cell, and what is over a
    // slope that a wall holds the body off, is nothing to stand on or to bump into.
    static bool counts(const Side& side) { return !side.contact() && !(side.on_Line(prev) && side.on_Line(check)); }

    // Who sits or rides under a low ceiling has his head in it. Blocks of one kind have no faces between them, so he
    // would go up through all of them; and the underside of a roof's slopes is below him.
    static bool Term__Head__In(const Physics& Phy) {
        const auto& in = Phy.margin[prev].remain;
        const auto over = Phy.tiles[prev][row.middle.top.upper].list,
                   at_Feet = Phy.tiles[prev][row.middle.bottom.upper].list;
        if (in.top > hair && over.size() && over[0].y > at_Feet[0].y &&
            Is::Term__Collider__Block__Bottom(over[0].colliders))
            return true;
        return in.top > hair && above(Phy, prev, [](Colliders C) { return C[Is::_collider.filled]; });
    }

    static void Ceiling(Physics& Phy) {
        const auto stop = [&](float Y) { Self::Collide_Set(Phy.contact.top, Phy.offset.top, Phy.border.top, Y, true); };
        if (Phy.speed.add.y > 0 && Term__Head__In(Phy)) return stop(Phy.position._world.prev.y);
        const auto cells = Phy.tiles[check][row.top].list;
        const float ceiling = line(cells[0].y), before = Phy.margin[prev].top;
        if (before > ceiling + hair) return;
        const int last = cells.size() - 1;
        const auto blocks = [&](int i) { return Is::Term__Collider__Block__Bottom(cells[i].colliders); };
        const Side left{Phy, -1}, right{Phy, 1};
        const Side* held = nullptr;
        if (blocks(0) && counts(left)) held = &left;
        else if (blocks(last) && counts(right)) held = &right;
        else if (cells[last - 1].x != cells[last].x)
            for (int i = 1; i < last && !held; ++i)
                if (blocks(i)) held = &left;
        if (!held) return;
        stop(ceiling - Phy.collider.top);
        if (ceiling <= before) return;
        Phy.border.top.bounce = true;
        held->hold(Phy.position._world.prev.x, false);  // who bumps the head doesn't slip on sideways
    }

    static bool platform(Colliders C) {
        const auto& corners = Is::_collider.slide._2.outside.bottom;
        for (const auto& part : {face.top, corners.left._3, corners.right._3})
            if (C[part.enable]) return C[part.through];
        return false;
    }

    static void Floor(Physics& Phy) {
        const auto cells = Phy.tiles[check][row.bottom.lower].list;
        const float floor = line(cells[0].y + 1), before = Phy.margin[prev].bottom;
        if (before < floor) return;
        const auto land = [&] {
            stop_Bottom(Phy, floor);
            if (floor < before) Phy.border.bottom.bounce = true;
        };
        const int last = cells.size() - 1;
        if (cells[0].x == cells[last].x) {
            if (!Is::Term__Collider__Block__Top(cells[0].colliders)) return;
            land();
            Phy.contact.platform = platform(cells[0].colliders);
            return;
        }
        // The floor is a platform if all that carries the body is one. Walls and the high ends of slopes carry it, too.
        Phy.contact.platform = true;
        const auto stand = [&](Colliders C, Colliders Walls, Colliders Slopes) {
            if (!Is::Term__Collider__Block__Top(C) && !C.solid(Walls) && !C.any(Slopes)) return;
            land();
            if (Is::Term__Collider__Block__Top__Solid(C) || C.solid(Slopes)) Phy.contact.platform = false;
        };
        constexpr auto left_Slope = Colliders::of(slope_Flags(-1).enable),
                       right_Slope = Colliders::of(slope_Flags(1).enable);
        constexpr auto left_Wall = Colliders::of(face.left.enable), right_Wall = Colliders::of(face.right.enable);
        if (counts({Phy, -1})) stand(cells[0].colliders, right_Wall, left_Slope);
        if (counts({Phy, 1})) stand(cells[last].colliders, left_Wall, right_Slope);
        if (cells[last - 1].x != cells[last].x)
            for (int i = 1; i < last; ++i) stand(cells[i].colliders, left_Wall | right_Wall, slopes);
    }

    // Would its head go through a ceiling on the way up to there?
    static bool Term__Ceiling(Physics& Phy, Vec2 To) {
        if (To.y <= Phy.position._world.prev.y) return false;
        Physics__Detect::_Set(Phy, slope, To - Vec2{0, hair});
        const float ceiling = line(Phy.tiles[slope][row.top].list[0].y),
                    top = std::min(Phy.margin[prev].top, Phy.margin[check].top);
        return top <= ceiling + hair && above(Phy, slope, Is::Term__Collider__Block__Bottom);
    }

    // Is that place reached along the slope, and not up through it from behind?
    static bool along(const Side& corner, float X, float Y) {
        return Y - corner.phy.margin[prev].bottom <= std::abs(X - corner.edge(prev)) + hair;
    }
    // Where its head has no room on the slope, who comes along it stops before that.
    static bool bumps(const Side& corner, float X, float Y, Colliders Slope) {
        Physics& Phy = corner.phy;
        if (!Term__Ceiling(Phy, {X - corner.reach(), Y - Phy.collider.bottom})) return false;
        if (along(corner, X, Y)) {
            corner.hold(Phy.position._world.prev.x, false);
            Phy.contact.platform = Slope[slope_Flags(-corner.dir).through];
        }
        return true;
    }

    // Against a wall on this side it stands on the slope's high end.
    static void Land_High(const Side& corner) {
        const Physics_Cell& cell = corner.beside(check);
        if (!cell.colliders[slope_Flags(-corner.dir).enable]) return;
        const float wall = corner.border().value + corner.reach(), top = line(cell.y + 1);
        if (along(corner, wall, top) && !bumps(corner, wall, top, cell.colliders)) stop_Bottom(corner.phy, top);
    }

    // Onto a slope that falls to Dir: the corner on its other side comes down on it, or runs into it.
    static bool Try_Land(Physics& Phy, int Dir, int Timing, const Physics_Cell& cell) {
        if (!cell.colliders[slope_Flags(Dir).enable]) return false;
        const Side corner{Phy, -Dir}, other{Phy, Dir};
        const auto &from = Phy.margin[prev], &now = Phy.margin[check];
        constexpr float size = _Tile::pixel_Size;
        const auto& remain = Phy.margin[Timing].remain;
        const bool held = other.contact();  // a wall stops it: there it comes down, and not where it would go
        float in = held                     ? other.border().value + corner.reach() - line(cell.x)
                   : !corner.left()         ? remain.right
                   : corner.on_Line(Timing) ? size
                                            : remain.left;
        in = corner.left() ? std::max(in, 0.f) : std::min(in, size);  // or it rests on the slope's high end
        if (in < 0 || in > size) return false;
        const float x = line(cell.x) + in, y = line(cell.y) + (corner.left() ? size - in : in);
        const float highest = std::min(from.top, from.bottom + size);
        if (other.beyond(x, other.edge(prev)) || y > highest || y < now.bottom ||
            (!held && corner.beyond(x, corner.edge(check))))
            return false;
        const bool behind = held ? !along(corner, x, y) : y > from.bottom && corner.beyond(corner.edge(prev), x);
        if (behind || bumps(corner, x, y, cell.colliders)) return false;

        stop_Bottom(Phy, y);
        if (y < from.bottom) Phy.border.bottom.bounce = true;
        if (corner.beyond(x, corner.edge(prev))) corner.border().bounce = true;
        if (!held) corner.stop(x, false);
        Slope__Direction(Phy, Dir, cell);
        Phy.contact.platform = cell.colliders[slope_Flags(Dir).through];
        return true;
    }

    // Slopes that fall to Dir, under the corner that stands on them: where it was, where it comes to, and on the way.
    static bool Try_Land(Physics& Phy, int Dir) {
        const Side corner{Phy, -Dir};
        if (corner.contact()) {
            if (corner.beyond(Phy.speed.x, 0)) Land_High(corner);
            return false;
        }
        const auto land = [&](int Timing, int L) { return Try_Land(Phy, Dir, Timing, corner.row(Timing)[L]); };
        const auto &was = corner.row(prev)[0], &is = corner.row(check)[0];
        const bool moved = was.x != is.x || was.y != is.y, across = was.x != is.x && was.y != is.y;
        // A left corner that stays in its cell may land where it was, too: then it doesn't slip on sideways.
        if ((moved || corner.left()) && land(prev, 0)) return true;
        if (land(check, 0) || (across && land(check, 1))) return true;
        return corner.beyond(Phy.speed.x, 0) && (land(prev, 0) || land(check, 1));
    }
};

}

void Physics_Steps::Slope__Direction(Physics& Phy, int Dir, const Physics_Cell& Cell) {
    auto& side = Dir < 0 ? Phy.slope.left : Phy.slope.right;
    side = {true, Cell.colliders[slope_Flags(Dir).smooth]};
    // Once it has moved there, the cell is the lowest at this corner.
    if (side.smooth) Phy.slope.smooth_Row = Side{Phy, -Dir}.row_Id();
}

void Self::Border_Left(Physics& Phy) { Borders::Wall(Phy, -1); }
void Self::Border_Right(Physics& Phy) { Borders::Wall(Phy, 1); }
void Self::Border_Top(Physics& Phy) { Borders::Ceiling(Phy); }
void Self::Border_Bottom_Plane(Physics& Phy) { Borders::Floor(Phy); }
void Self::Border_Bottom_Slope(Physics& Phy) {
    if (!Phy.contact.bottom && !Borders::Try_Land(Phy, -1)) Borders::Try_Land(Phy, 1);
}
