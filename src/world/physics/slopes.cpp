#include <cmath>

#include "world/physics/side.h"

using Self = Physics__Manager;
using Side = Physics_Side;

namespace {

// Walking along a slope, one unit up or down for each to the side. The move is tried sideways (`check`), then at the
// height where the slope takes the body (`slope`). Nothing is moved: the walk only writes down where to stop.
struct Slopes : Physics_Steps {
    static bool solid(const Physics_Cell& cell, int Part) { return cell.colliders.solid(Colliders::of(Part)); }
    static bool solid(const Side::Row& cells, int Part, int From = 0, int Without = 0) {
        for (int i = From; i < cells.size() - Without; ++i)
            if (solid(cells[i], Part)) return true;
        return false;
    }
    // On this side, in front of the body: what only its head touches is no wall.
    static bool solid(const Side& side, int Timing, int From) {
        return solid(side.row(Timing), wall_Face(side).enable, From, side.phy.margin[Timing].remain.top == 0);
    }

    // The edge of a ceiling holds nobody if it covers less than half of his height, or no ride would get through a hole
    // over stairs. On a slope he is past it after as much to the side.
    static float half(const Physics& Phy) { return Phy.collider.size.y / 2 - hair; }
    // A block ahead is a wall if its underside is lower than this: once he is so far down, it would still cover half of
    // him, or he wouldn't fit under it on the ground that the probe has found, at the upper end of a slope that rises.
    static float lowest(const Side& side, float Down) {
        const Physics& Phy = side.phy;
        const Physics_Cell& under = side.row(slope)[0];
        const auto floors = Colliders::of(face.top.enable, slope_Flags(-side.dir).enable);
        const float ground = under.colliders.any(floors) ? line(under.y + 1) : 0;
        return std::max(Phy.margin[prev].top - Down - half(Phy), ground + Phy.collider.size.y - hair);
    }

    // Does this side come to a solid wall on its way down to where it would be Now? On so much Level ground before the
    // slope it comes no lower.
    static bool Wall(const Side& side, int Now, int From, float Level = 0) {
        const auto cells = side.row(Now);
        const float wall = side.face(cells[0].x), way = side.dir * (wall - side.edge(prev));
        if (way < 0 || side.beyond(wall, side.edge(Now))) return false;
        const auto on_Floor = [&](int Timing) { return side.phy.margin[Timing].remain.bottom == 0; };
        if (on_Floor(Now) && (side.left() || !on_Floor(prev))) From = 1;
        const float low = lowest(side, way - Level);
        for (int i = From; i < cells.size(); ++i)
            if (line(cells[i].y) < low && solid(cells[i], wall_Face(side).enable)) return true;
        return false;
    }
    // Does its head come to a solid ceiling on its way up to the probe?
    static bool Ceiling(const Side& ahead) {
        const Physics& Phy = ahead.phy;
        const Side back{ahead.phy, -ahead.dir};
        const auto cells = Phy.tiles[slope][row.top].list;
        const float ceiling = line(cells[0].y), way = ceiling - Phy.margin[prev].top;
        if (way < -hair || Phy.margin[slope].top < ceiling) return false;
        const float edge = back.edge(prev) + ahead.dir * (way + half(Phy));
        for (const Physics_Cell& cell : cells)
            if (ahead.beyond(back.face(cell.x), edge) && solid(cell, face.bottom.enable)) return true;
        return false;
    }
    // As if its feet were there.
    static void Probe(Physics& Phy, float Bottom) {
        Physics__Detect::_Set(Phy, slope, {Phy.position._world.check.x, Bottom - Phy.collider.bottom});
    }
    static void Probe_Beside(const Side& ahead, float Wall, float Bottom) {
        Physics__Detect::_Set(ahead.phy, slope, {Wall - ahead.reach(), Bottom - ahead.phy.collider.bottom});
    }
    // Beside that wall, is there no ceiling over it on the way up to there? There the probe stays.
    static bool has_Room(const Side& ahead, float Wall, float Bottom) {
        const Physics& Phy = ahead.phy;
        Probe_Beside(ahead, Wall, Bottom);
        return !above(Phy, prev, Is::Term__Collider__Block__Bottom) &&
               !above(Phy, slope, Is::Term__Collider__Block__Bottom);
    }
    // Up there it rides on over a wall of one cell. But where the slope leads on below the Floor of its cell, the wall
    // may go down as far, and is higher than that.
    static bool rides_Over(const Side& ahead, float Wall, float Floor, float High) {
        const Physics& Phy = ahead.phy;
        Probe_Beside(ahead, Wall, Floor);
        if (solid(ahead.row(slope)[0], wall_Face(ahead).enable))
            for (const Physics_Cell& under : Phy.tiles[slope][row.bottom.lower].list)
                if (under.colliders[slope_Flags(ahead.dir).enable]) return false;
        return has_Room(ahead, Wall, High) && !solid(ahead, slope, Phy.margin[slope].remain.bottom == 0);
    }
    // Against a wall or a ceiling, only who was already on the slope stays there. Others meet the borders as usual, and
    // so does who jumps out of a dash.
    static bool Try_Stay(Physics& Phy) { return Phy.slope.movement = Phy.slope.prev && Phy.speed.add.y <= 0; }

    // Up to where the head meets the ceiling that the probe has found.
    static float fits(const Physics& Phy) { return line(Phy.tiles[slope][row.top].list[0].y) - Phy.collider.size.y; }
    static void Cap(const Side& ahead, const Physics_Cell& on) {
        Physics& Phy = ahead.phy;
        const float bottom = fits(Phy), high = bottom - line(on.y);
        stop_Bottom(Phy, bottom);
        Self::Collide_Set(Phy.contact.top, Phy.offset.top, Phy.border.top, Phy.border.bottom.value, true);
        ahead.stop(ahead.left() ? line(on.x + 1) - high : line(on.x) + high, false);
        if (Try_Stay(Phy)) Slope__Direction(Phy, -ahead.dir, on);
    }
    // Up the slope in that cell, no further than its head has room. The cell may be one that the probe found before.
    static void Climb(const Side& ahead, float Bottom, Physics_Cell on) {
        Physics& Phy = ahead.phy;
        Probe(Phy, Bottom);
        if (Ceiling(ahead)) return Cap(ahead, on);
        stop_Bottom(Phy, Bottom);
        Slope__Direction(Phy, -ahead.dir, on);
    }

    // Down a slope that falls to Dir, on the corner behind.
    static void Down(Physics& Phy, int Dir) {
        const Side ahead{Phy, Dir}, corner{Phy, -Dir};
        const auto &was = corner.row(prev)[0], &is = corner.row(check)[0], &front = ahead.row(check)[0];
        const int down = slope_Flags(Dir).enable;
        const float floor = line(is.y);
        const auto walk = [&](float bottom, const Physics_Cell& cell) {
            stop_Bottom(Phy, bottom);
            Slope__Direction(Phy, Dir, cell);
        };

        if (Phy.margin[prev].remain.bottom == 0) {
            const float edge = ahead.face(is.x);  // the high end
            if (!is.colliders[down] || front.colliders[face.top.enable] || is.colliders[face.top.enable] ||
                ahead.beyond(corner.edge(prev), edge) || ahead.beyond(edge, corner.edge(check)))
                return;
            const float bottom = floor + corner.height(check);
            Probe(Phy, bottom);
            if (Wall(ahead, check, 0, ahead.dir * (edge - corner.edge(prev)))) return;
            Phy.slope.movement = true;
            if (!Try_Valley(Phy, ahead, bottom)) walk(bottom, is);
            return;
        }

        if (!was.colliders[down] || std::abs(Phy.margin[prev].bottom - corner.height(prev) - line(was.y)) > hair)
            return;
        Phy.slope.movement = true;
        Probe(Phy, corner.height(check) + line(is.y - 1));
        const bool next = was.x != is.x;
        const auto& below = corner.row(slope)[0];
        const bool goes_On = next && below.colliders[down] && !below.colliders[face.top.enable];
        float bottom = next ? floor : floor + corner.height(check);
        if (goes_On) bottom = line(below.y) + corner.height(slope);
        if (Try_Valley(Phy, ahead, bottom)) return;
        const bool same_Row =
            !next || Phy.tiles[prev][row.bottom.lower].list[0].y == Phy.tiles[slope][row.bottom.lower].list[0].y;
        // In one step, who is quick would get down past a wall over the slope ahead.
        if (same_Row ? Wall(ahead, check, 0) : Wall(ahead, slope, 1) || Wall(ahead, check, 1)) {
            const float wall = ahead.face(front.x);
            // So far up is the corner behind as he rides over. But who came down along the wall doesn't rise.
            const float high = floor + Phy.collider._size.width, way = std::abs(wall - ahead.edge(prev));
            const bool rises = way > 0 && rides_Over(ahead, wall, floor, high);
            walk(rises ? high : std::max(Phy.margin[prev].bottom - way, floor), is);
            return ahead.stop(wall, true);
        }
        if (!next) return walk(bottom, is);
        // It rides over a notch that is too narrow for it, also if its front is past that already.
        const bool notch = Wall(ahead, slope, 0) || solid(ahead.row(slope)[0], face.top.enable);
        if (goes_On && !notch) return walk(bottom, below);
        stop_Bottom(Phy, floor);
    }

    // In a valley it stands on whichever slope carries it higher: not at Bottom, where the one behind does, but on the
    // one that rises ahead or, if it is quick, at the end of that.
    static bool Try_Valley(Physics& Phy, const Side& ahead, float Bottom) {
        const int up = slope_Flags(-ahead.dir).enable;
        // Who has just landed may stand on the lower slope of both.
        const Physics_Cell& stood = ahead.row(prev)[0];
        const float from = stood.colliders[up] ? line(stood.y) + ahead.height(prev) : 0;
        const float highest = std::max(Phy.margin[prev].bottom, from) + std::abs(Phy.speed.add.x) + hair;
        // Under the corner ahead, from above; then what it has passed.
        const auto cells = ahead.row(check);
        for (const Physics_Cell* cell :
             {&cells[1], &cells[0], &ahead.row(slope)[0], &ahead.beside(check), &ahead.beside(slope)}) {
            const bool passed = cell->x != cells[0].x;
            const float at = passed ? line(cell->y + 1) : line(cell->y) + ahead.height(check);
            if (!cell->colliders[up] || at <= Bottom || at > highest) continue;
            const bool wall = Wall(ahead, check, cell->y + 1 - cells[0].y);
            if (wall && !passed) continue;  // it holds him off that slope
            Phy.slope.change = true;
            if (passed) stop_Bottom(Phy, at);
            else Climb(ahead, at, *cell);
            if (wall) ahead.stop(ahead.face(cells[0].x), true);
            return true;
        }
        return false;
    }

    // Who is quick may land below a slope's surface. The ground behind its high end would hold him: he gets up there.
    static void Get_Out(const Side& ahead) {
        Physics& Phy = ahead.phy;
        const Physics_Cell &in = ahead.beside(check, row.bottom.upper), &behind = ahead.row(check)[1];
        const bool sunk = solid(in, slope_Flags(-ahead.dir).enable);
        if (!sunk || in.x == behind.x || !solid(behind, wall_Face(ahead).enable)) return;
        const float wall = ahead.face(behind.x), end = line(in.y + 1);
        if (!has_Room(ahead, wall, end)) return;
        Phy.slope.movement = true;
        stop_Bottom(Phy, end);
        ahead.stop(wall, false);
    }

    // Up a slope that rises to Dir, on the corner ahead.
    static void Up(Physics& Phy, int Dir) {
        const Side ahead{Phy, Dir};
        const auto &was = ahead.row(prev)[0], &is = ahead.row(check)[0], &above = ahead.row(check)[1];
        const int up = slope_Flags(-Dir).enable;
        const float height = ahead.height(check);
        const auto on = [&](const Physics_Cell& cell) { Slope__Direction(Phy, -Dir, cell); };

        if (Phy.margin[prev].remain.bottom == 0) {
            const auto under = Phy.tiles[prev][row.bottom.lower].list;
            constexpr auto floors = slopes | Colliders::of(face.top.enable);
            bool stands = false;
            for (int i = ahead.left(); i < under.size(); ++i) stands |= under[i].colliders.any(floors);
            const bool wall = solid(ahead, check, 2);  // over the slope, in front of who is higher than a cell
            if (!stands || wall) return;
            if (!above.colliders[up]) return Get_Out(ahead);
            Phy.slope.movement = true;
            const auto head = Phy.tiles[check][row.top].list;
            if (Phy.margin[check].top > line(head[0].y) || !solid(head, face.bottom.enable)) {
                // Who comes to its foot on the ground stays on it, too, or he would walk on through the slope.
                Phy.slope.prev |= !ahead.beyond(ahead.edge(prev), ahead.face(is.x));
                return Climb(ahead, height + line(is.y + 1), above);
            }
            stop_Bottom(Phy, line(is.y + 1));
            ahead.stop(ahead.face(is.x), true);
            const auto& next = ahead.beside(check);
            // Who has just landed at the top of stairs stays there, too, or he would walk on through the next one. But
            // a hole over that one lets him up.
            const auto hole = [&] {
                const float in = Phy.collider._size.width - hair;
                Physics__Detect::_Set(Phy, slope, Phy.position._world.prev + Vec2{ahead.dir * in, in});
                return !solid(ahead.row(slope), face.bottom.enable);
            };
            Phy.slope.prev |= Phy.contact.bottom_Prev && next.x != is.x && next.colliders[up] && !hole();
            if (Try_Stay(Phy) && next.colliders[up]) on(next);
            return;
        }

        const float surface = ahead.height(prev) + line(was.y);
        if (!was.colliders[up] || Phy.margin[prev].bottom > surface + hair) return;
        // Ground over the slope stops who reaches up to it. Mere faces don't: where stairs turn back he brushes the
        // next flight.
        const auto rock = [&](int From) {
            return solid(ahead.row(check), Is::_collider.filled, From, Phy.margin[check].remain.top == 0);
        };
        if (ahead.on_Line(prev) && rock(1)) return;
        Phy.slope.movement = true;
        Phy.slope.prev |= Phy.contact.bottom_Prev && Phy.margin[prev].bottom >= surface - hair;  // it has just landed
        if (was.x == is.x) return Climb(ahead, height + line(is.y), is);

        const float floor = line(is.y + 1);
        if (above.colliders[up] && !solid(above, wall_Face(ahead).enable) && !rock(2))
            return Climb(ahead, height + line(above.y), above);
        if (solid(ahead, check, 1)) {
            stop_Bottom(Phy, floor);
            ahead.stop(ahead.face(is.x), ahead.left());
            if (Try_Stay(Phy)) on(was);
            return;
        }
        Probe(Phy, floor);
        if (Ceiling(ahead) && fits(Phy) < floor) return Cap(ahead, was);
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
