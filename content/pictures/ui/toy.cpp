/*
 * Builds large pictures from shapes and hands them out coat by coat. `toy` keeps the recipe in a
 * map and registers `cut_out` in its place, which runs the recipe once, remembers the result and
 * filters it for the coat in the name. Until then a coat's number travels in the alpha byte of a
 * pixel. The forms are functions that answer for a point; `fill` and `solid` ask them at pixel
 * centres and write the colours.
 */
#include "content/pictures/ui/toy.h"

#include <map>

#include "engine/text.h"

namespace {

// Alpha bytes from 1 to 32 mean coats 0 to 31, so a recipe can't use them for faint colours.
constexpr std::uint32_t most_Coats = 32;
// The keys only point at the names, so a name given to `toy` must live as long as the map; string
// literals do.
std::map<std::string_view, Recipe> toys;

Picture cut_out(std::string_view name) {
    int wanted = -1;
    // "_Coat_" has six characters, so "_Coat_3" sets `wanted` to 3. Without it, -1 asks for what
    // belongs to no coat.
    if (const auto at = name.rfind("_Coat_"); at != name.npos && parse(name.substr(at + 6), wanted))
        name = name.substr(0, at);

    // Its coats are asked for one after the other.
    static std::string last;
    static Picture whole;
    if (name != last) {
        // Shortening from the end finds the longest registered prefix. The loop relies on there
        // being one.
        std::string_view prefix = name;
        while (!toys.contains(prefix)) prefix.remove_suffix(1);
        whole = toys[prefix](name.substr(prefix.size()));
        last = name;
    }
    Picture made = whole;
    for (std::uint32_t& pixel : made.pixels) {
        // coat(3) has alpha 4 and gives number 3. Clear pixels and those with an alpha above 32
        // give -1.
        const int number = pixel >> 24 <= most_Coats ? static_cast<int>(pixel >> 24) - 1 : -1;
        if (number != wanted) pixel = 0;
        else if (number >= 0) pixel |= 0xFF000000;
    }
    return made;
}

// Which pixels of a picture a form covers, and of a margin round it.
struct Cover {
    // The margin lets `solid` look past the border of the picture, up to a rim of 11. Farther out,
    // `at` answers with the outermost cell.
    static constexpr int margin = 12;
    int width, height;
    std::vector<char> cells;

    Cover(const Picture& on, const form::Form& shape) : width(on.width + 2 * margin), height(on.height + 2 * margin) {
        for (int y = -margin; y < on.height + margin; ++y)
            for (int x = -margin; x < on.width + margin; ++x) cells.push_back(shape.has(x + 0.5f, y + 0.5f));
    }
    bool at(int x, int y) const {
        return cells[std::clamp(y + margin, 0, height - 1) * width + std::clamp(x + margin, 0, width - 1)];
    }
    // Covered, and so are its four direct neighbours; a covered pixel that fails this belongs to
    // the outline.
    bool inner(int x, int y) const { return at(x, y) && at(x - 1, y) && at(x + 1, y) && at(x, y - 1) && at(x, y + 1); }
};

}  // namespace

void toy(const char* name, Recipe make, Where source) {
    toys[name] = make;
    recipe(name, cut_out, source);
}

namespace form {

Form Form::moved(float right, float down) const {
    // The point is moved back instead of the shape. `old` is a copy, so the new form does not need
    // this one to live on.
    return {[=, old = has](float x, float y) { return old(x - right, y - down); }};
}

Form Form::grown(int pixels) const {
    // Asks the point and eight more around it. Growing takes one hit inside as enough, shrinking
    // takes one outside as enough. The slanting steps are shortened to 0.71 to stay about as far
    // away: 3 gives 2, and 1 gives 0, which leaves the four direct neighbours.
    return {[=, old = has](float x, float y) {
        const bool grows = pixels > 0;
        const float far = std::abs(pixels), slant = std::floor(far * 0.71f);
        const Vec2 ways[] = {{0, 0},         {far, 0},        {-far, 0},       {0, far},        {0, -far},
                             {slant, slant}, {-slant, slant}, {slant, -slant}, {-slant, -slant}};
        for (const Vec2 way : ways)
            if (old(x + way.x, y + way.y) == grows) return grows;
        return !grows;
    }};
}

Form Form::mirrored(float axis) const {
    return {[=, old = has](float x, float y) { return old(2 * axis - x, y); }};
}
Form Form::paired(float axis) const { return *this | mirrored(axis); }

Form operator|(Form a, Form b) {
    return {[=](float x, float y) { return a.has(x, y) || b.has(x, y); }};
}
Form operator&(Form a, Form b) {
    return {[=](float x, float y) { return a.has(x, y) && b.has(x, y); }};
}
Form operator-(Form a, Form b) {
    return {[=](float x, float y) { return a.has(x, y) && !b.has(x, y); }};
}

Form box(float left, float top, float width, float height, float corner) {
    return {[=](float x, float y) {
        if (x < left || y < top || x > left + width || y > top + height) return false;
        // How far the point lies beyond the centre of the corner's circle; the circle counts when
        // both are positive. In a box of 13 by 12 with corner 3, the first pixel has 2.5 and 2.5,
        // and 12.5 > 9 leaves it out. With corner 0 the box stays a plain rectangle.
        const float across = std::abs(x - left - width / 2) - (width / 2 - corner);
        const float down = std::abs(y - top - height / 2) - (height / 2 - corner);
        return across <= 0 || down <= 0 || across * across + down * down <= corner * corner;
    }};
}

Form oval(float middle_x, float middle_y, float radius_x, float radius_y) {
    return {[=](float x, float y) {
        const float across = (x - middle_x) / radius_x, down = (y - middle_y) / radius_y;
        return across * across + down * down <= 1;
    }};
}

Form stroke(Vec2 from, Vec2 to, float radius) {
    return {[=](float x, float y) {
        const Vec2 way = to - from, point = Vec2{x, y} - from;
        // The nearest place on the line as a share of its length; clamping it to 0 and 1 makes the
        // round ends. The lower limit avoids a division by zero when both ends are the same, which
        // gives a disc.
        const float along = (point.x * way.x + point.y * way.y) / std::max(way.x * way.x + way.y * way.y, 1e-6f);
        const Vec2 off = point - way * std::clamp(along, 0.f, 1.f);
        return off.x * off.x + off.y * off.y <= radius * radius;
    }};
}

Form polygon(std::vector<Vec2> corners) {
    return {[=](float x, float y) {
        bool inside = false;
        // Counts the sides to the right of the point; an odd number means inside. Starting with
        // the last corner closes the shape, so there has to be at least one. Level sides fail the
        // first test, which also keeps the division from zero.
        for (Vec2 a = corners.back(); const Vec2 b : corners) {
            if ((a.y > y) != (b.y > y) && x < a.x + (b.x - a.x) * (y - a.y) / (b.y - a.y)) inside = !inside;
            a = b;
        }
        return inside;
    }};
}

void fill(Picture& on, const Form& shape, std::uint32_t color) {
    for (int y = 0; y < on.height; ++y)
        for (int x = 0; x < on.width; ++x)
            if (shape.has(x + 0.5f, y + 0.5f)) on.set(x, y, color);
}

void stamp(Picture& on, const Picture& other, int left, int top) {
    // Pixels of value 0 are skipped, so what lies beneath them stays.
    for (int y = 0; y < other.height; ++y)
        for (int x = 0; x < other.width; ++x)
            if (const std::uint32_t pixel = other.get(x, y)) on.set(left + x, top + y, pixel);
}

Tones tones(std::string_view letters) { return {ink(letters[0]), ink(letters[1]), ink(letters[2]), ink(letters[3])}; }

void solid(Picture& on, const Form& shape, const Tones& tones, Rims rims) {
    const Cover cover(on, shape);
    for (int y = 0; y < on.height; ++y)
        for (int x = 0; x < on.width; ++x) {
            if (!cover.at(x, y)) continue;
            if (!cover.inner(x, y)) on.set(x, y, tones.edge);
            else if (!cover.inner(x + rims.shade / 2, y + rims.shade)) on.set(x, y, tones.shade);
            else if (!cover.inner(x - rims.light / 2, y - rims.light)) on.set(x, y, tones.light);
            else on.set(x, y, tones.body);
        }
}

}  // namespace form
