/*
 * Paints the turning and running parts of a factory from formulas: for a pixel, a lambda works out
 * its distance and angle and answers with the mark to put there. The step in a tile's name only
 * shifts a phase or a distance, so the frames of one part differ in where teeth, spokes, arrows or
 * lugs lie. The marks are gathered by round_pattern or pattern, and cut makes a Picture of them.
 * The vent alone is drawn in rows. At the end, factory_machines hands on the table and the
 * painters.
 */
#include "content/pictures/blocks/round.h"

// All that turns is drawn turning clockwise, and belts running to the right.
namespace {

// clang-format off
constexpr Drawing things[] = {
    {.name = "Tile_Factory_Vent", .half = true, .rows = R"(
        XXXXXXXX
        Xxxxxxxx
        XxXmmmmm
        XmmXXXXX
        XmMxxxxx
        XmMmmmmm
        XmmXXXXX
        XmMxxxxx
        XmMmmmmm
        XmmXXXXX
        XmMxxxxx
        XmMmmmmm
        XmmXXXXX
        XmXmmmmm
        XMMMMMMM
        XXXXXXXX)"},
};
// clang-format on

int wrapped(float value, int period) { return (static_cast<int>(std::floor(value)) % period + period) % period; }

// Two pixels to a unit, or its teeth would not be seen to move.
Picture gear(std::string_view name) {
    const float phase = static_cast<float>(Name_Words{name}.step() - 1) / 4;
    const Marks made = round_pattern(32, [&](Polar at) {
        // An eighth of a circle is 0.785 in radians; times the radius it gives a length along the
        // arc, so a tooth keeps its width all the way out.
        const float radius = at.radius(), aside = at.from_spoke(8, phase) * radius * 0.785f;  // of a tooth's middle
        // Joins a disc of radius 12 with teeth that reach out to 16 and 3 to either side. At
        // radius 14, the middle of a tooth gets max(-2, min(2, 3)) = 2 and is metal; with aside at
        // 4 it is max(-2, -1) = -1, which stays empty.
        const float inside = std::max(12 - radius, std::min(16 - radius, 3 - aside));
        if (inside < 0 || radius < 2.2f) return '.';
        if (inside < 1.3f || radius < 3.5f) return '8';
        if (radius < 5.5f) return '0';
        if (radius < 8.5f) return at.light() > 0 && radius > 7 ? '7' : '6';
        return at.light() > 0 ? '0' : '1';
    });
    return made.cut(back_or_front(name));
}

// A band with arrows between two rails; the fast one has warning colours. A turn bends about its lower right corner.
Picture conveyor(std::string_view whole) {
    const Name_Words name{whole};
    const bool fast = name.has("_B"), turn = name.has("_Turn");
    const Marks made = pattern([&](int x, int y) {
        const Polar at(x, y, 16, 16);
        // A quarter circle counts 64 / 4 = 16 units, the length of a straight cell and two arrow
        // spacings of 8, so the pattern runs on unbroken into a turn.
        const float across = turn ? 16 - at.radius() : y + 0.5f, along = turn ? (at.turn() + 0.25f) * 64 : x + 0.5f;
        // At step 3 the first column gets 0.5 - 2 = -1.5, which wrapped takes to 6; a bare % would
        // leave it negative.
        const float from_Middle = std::abs(across - 8), moved = along - static_cast<float>(name.step() - 1);
        // Below zero only in a turn: the corner farther than 16 from the centre, outside the outer
        // rail.
        if (across < 0) return x == 0 || y == 0 ? 'X' : x == 2 && y == 2 ? 'x' : 'M';
        if (from_Middle > 7) return 'X';
        if (from_Middle > 5) return wrapped(moved, 8) < 2 ? fast ? 'H' : 'M' : (fast ? "Yy" : "mx")[from_Middle > 6];
        if (from_Middle > 4) return 'H';
        // The mark for 5 comes at moved 5 in the middle rows but at 2 in those 3 away, so the
        // arrow points forward.
        const int arrow = wrapped(moved + std::floor(from_Middle), 8);
        return arrow == 5 ? fast ? 'O' : 'J' : arrow == 6 ? fast ? 'o' : 'j' : arrow == 7 ? fast ? 'a' : 'z' : 'X';
    });
    return made.cut();
}

// A tyre on a spoked rim. Turning, its spokes are streaks.
Picture wheel(std::string_view whole) {
    const Name_Words name{whole};
    const int size = name.has("_Small") ? 16 : 32;
    const bool still = name.has("_Static");
    const float phase = name.step() == 2 ? 0.5f : 0, outer = size / 2.0f, rim = outer * 0.64f;
    const Marks made = round_pattern(size, [&](Polar at) {
        const float radius = at.radius();
        if (radius > outer) return '.';
        if (radius > outer - size / 16.0f) return size > 16 && at.from_spoke(16, phase) < 0.2f ? '2' : '4';
        if (radius > rim) return radius > rim + 1 && radius < outer - 1.5f && at.light() > outer * 0.4f ? '0' : '2';
        if (radius > rim - 1.2f) return at.light() > 0 ? 'x' : 'm';
        if (radius < outer * 0.22f) return at.light() > 0 ? 'r' : 'R';
        // The phase grows with the radius, which bends the streaks; step 2 sets them half a gap
        // on.
        if (!still) return at.from_spoke(2, phase + radius / size) < 0.2f ? 'x' : 'M';
        return at.from_spoke(size > 16 ? 6 : 4, size > 16 ? 0 : 0.5f) * radius < size / 24.0f + 0.2f ? 'x' : 'X';
    });
    return made.cut(marks::all, _Palette::_grey._70);
}

// The left or right half of a track, whose free end is round.
Picture track(const Name_Words& name, int width) {
    const bool left = name.has("_Left"), free = name.has("_Single");
    const Marks made = pattern(width, 16, [&](int x, int y) {
        if ((x < width / 2) != left) return '.';
        const Polar at(x, y, left ? 8.0f : width - 8.0f, 8);
        const bool bend = free && (left ? at.x < 0 : at.x > 0);
        const float out = bend ? at.radius() : std::abs(at.y);
        // The half circle counts 24 units, three lug spacings of 8, and the lower run counts
        // backwards, so the lugs pass from run to bend without a jump.
        const float along = bend ? at.turn() * 48 : y < 8 ? at.x : -at.x;
        // A step moves the lugs 2 units, so after four steps the cycle closes.
        const bool lug = wrapped(along - 2.0f * static_cast<float>(name.step()), 8) < 3;
        return out > 8 ? '.' : out > 7 ? lug ? 'm' : 'X' : out > 6 ? lug ? 'M' : 'X' : 'H';
    });
    return made.cut();
}

Picture track_wheels(const Name_Words& name, int width) {
    // Held at zero, since step() - 1 would be negative where the step is 0.
    const float phase = static_cast<float>(std::max(name.step() - 1, 0)) / 4;
    const Marks one = round_pattern(12, [&](Polar at) {
        const float radius = at.radius();
        if (radius > 5.8f) return '.';
        if (radius > 4.7f) return at.light() > 0 ? 'y' : 'L';
        if (radius < 1.6f) return at.light() > 0 ? 'x' : 'M';
        return radius > 2.2f && radius < 4.2f && at.from_spoke(3, phase) < 0.17f ? 'D' : 'Y';
    });
    Marks made(width, 16);
    if (width > 16) made.draw(Marks("MMMMMM\nxXxxXx\nmmmmmm\nMMMMMM"), 13, 6);
    made.draw(one, 2, 2);
    // At width 16 this is column 2 again, so a small cell shows one wheel.
    made.draw(one, width - 14, 2);
    return made.cut();
}

Picture tank(std::string_view whole) {
    const Name_Words name{whole};
    const int width = name.has("_Small") ? 16 : 32;
    return name.has("_Left") || name.has("_Right") ? track(name, width) : track_wheels(name, width);
}

}  // namespace

void factory_machines() {
    drawings(things);
    recipe("Tile_Gear_Small", gear, "Back Front #");
    recipe("Tile_Conveyor", conveyor, "A B Standard Turn #");
    recipe("Tile_Wheel", wheel, "Small Middle Static #");
    recipe("Tile_Wheel_Tank", tank, "Small Middle Left Right Single Joint Wheel Static #");
}
