/*
 * Paints small flags step by step on a cloth of 24 by 16 pixels. A flag starts from across() or
 * down(), or from a plain Flag; each further step paints a copy of the flag it is called on and
 * returns it, so steps can be chained and a later one covers an earlier. Round and slanted figures
 * go through dyed(), which puts a test to every pixel, while small emblems are rows of letters
 * read by sign().
 */
#include "content/pictures/ui/flag.h"

#include <cmath>

using flags::Flag;

namespace {

// The full alpha makes every listed letter non-zero, so 0 can mean no colour; sign() relies on
// this to skip dots and blanks.
std::uint32_t dye(char color) {
    constexpr std::pair<char, std::uint32_t> dyes[] = {
        {'r', 0xDD2C33}, {'m', 0x962339}, {'o', 0xF58A25}, {'y', 0xFFD62E}, {'a', 0xD9A42B},
        {'h', 0x7C4E28}, {'w', 0xFFFFFF}, {'k', 0x26232B}, {'g', 0x14794A}, {'e', 0x2FAE4E},
        {'t', 0x14A9BF}, {'s', 0x6CB4E8}, {'b', 0x1F5CC0}, {'n', 0x1E2F78}, {'x', 0xB9BEC6},
    };
    for (const auto& [letter, value] : dyes)
        if (letter == color) return 0xFF000000u | value;
    return 0;
}

// Every pixel whose middle lies inside.
Flag dyed(Flag flag, char color, auto inside) {
    for (int y = 0; y < Flag::height; ++y)
        for (int x = 0; x < Flag::width; ++x)
            if (inside(x + 0.5f, y + 0.5f)) flag.cloth.set(x, y, dye(color));
    return flag;
}

}  // namespace

Flag Flag::across(std::string_view stripes) {
    Flag flag;
    // Takes the letter at the middle of each row, so uneven shares stay balanced: three letters
    // give 5, 6 and 5 rows. The index stays below the size, but the string needs at least one
    // letter.
    for (int y = 0; y < height; ++y)
        flag.cloth.box(0, y, width, 1, dye(stripes[(2 * y + 1) * stripes.size() / (2 * height)]));
    return flag;
}

Flag Flag::down(std::string_view stripes) {
    Flag flag;
    for (int x = 0; x < width; ++x)
        flag.cloth.box(x, 0, 1, height, dye(stripes[(2 * x + 1) * stripes.size() / (2 * width)]));
    return flag;
}

Flag Flag::box(int x, int y, int w, int h, char color) const {
    Flag flag = *this;
    flag.cloth.box(x, y, w, h, dye(color));
    return flag;
}

Flag Flag::disc(float x, float y, float radius, char color) const {
    return dyed(*this, color, [=](float px, float py) { return std::hypot(px - x, py - y) <= radius; });
}

Flag Flag::shape(std::initializer_list<Vec2> corners, char color) const {
    return dyed(*this, color, [=](float x, float y) {
        bool inside = false;
        // Beginning at the last corner closes the outline; there must be at least one corner.
        Vec2 a = *(corners.end() - 1);
        for (const Vec2 b : corners) {
            // Each edge crossed to the right of the pixel flips the answer. The first condition
            // also keeps level edges away from the division.
            if ((a.y > y) != (b.y > y) && x < a.x + (y - a.y) / (b.y - a.y) * (b.x - a.x)) inside = !inside;
            a = b;
        }
        return inside;
    });
}

Flag Flag::band(Vec2 from, Vec2 to, float thickness, char color) const {
    const Vec2 way = to - from;
    return dyed(*this, color, [=](float x, float y) {
        // The share of the way at which the pixel lies; clamping it below rounds the ends. The two
        // ends must differ, as their squared distance divides.
        const float along = ((x - from.x) * way.x + (y - from.y) * way.y) / (way.x * way.x + way.y * way.y);
        const Vec2 nearest = from + way * std::clamp(along, 0.f, 1.f);
        return std::hypot(x - nearest.x, y - nearest.y) <= thickness / 2;
    });
}

Flag Flag::cross(int x, int thickness, char color) const {
    return box(x - thickness / 2, 0, thickness, height, color)
        .box(0, (height - thickness) / 2, width, thickness, color);
}

Flag Flag::saltire(float thickness, char color) const {
    return band({0, 0}, {width, height}, thickness, color).band({0, height}, {width, 0}, thickness, color);
}

Flag Flag::wedge(float tip, char color) const { return shape({{0, 0}, {tip, height / 2}, {0, height}}, color); }

Flag Flag::star(int x, int y, int size, char color) const {
    std::string rows = size == 1   ? "#"
                       : size == 3 ? ".#. ### .#."
                       : size == 5 ? "..#.. ..#.. ##### .###. .#.#."
                                   : "...#... ...#... ####### .#####. ..###.. .##.##. .#...#.";
    std::ranges::replace(rows, '#', color);
    return sign(x - size / 2, y - size / 2, rows);
}

Flag Flag::stars(std::initializer_list<Vec2> places, int size, char color) const {
    Flag flag = *this;
    for (const Vec2 place : places) flag = flag.star(place.x, place.y, size, color);
    return flag;
}

Flag Flag::moon(float x, float y, float radius, char color) const {
    return dyed(*this, color, [=](float px, float py) {
        // The bite reaches 1.22 radii to the right, past the rim, which opens the moon there.
        return std::hypot(px - x, py - y) <= radius && std::hypot(px - x - 0.42f * radius, py - y) > 0.8f * radius;
    });
}

Flag Flag::sun(float x, float y, float radius, char color) const {
    return dyed(*this, color, [=](float px, float py) {
        const float dx = std::abs(px - x), dy = std::abs(py - y);
        // A centre between pixels, such as 12, gives upright rays two pixels wide; one in a
        // pixel's middle, such as 6.5, gives one.
        const bool ray = dx < 0.6f || dy < 0.6f || std::abs(dx - dy) < 0.1f;
        return std::hypot(dx, dy) <= (ray ? radius : 0.6f * radius);
    });
}

Flag Flag::sign(int x, int y, std::string_view rows) const {
    Flag flag = *this;
    for (int column = x; const char letter : rows) {
        if (dye(letter)) flag.cloth.set(column, y, dye(letter));
        // A blank ends the row, so a lone dot between blanks leaves a whole row unpainted.
        y += letter == ' ';
        column = letter == ' ' ? x : column + 1;
    }
    return flag;
}
