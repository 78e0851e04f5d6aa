#pragma once
#include <functional>

#include "content/pictures/ui/ui.h"

// For the large pictures of table games and tools. They are put together from shapes, a pixel to a unit, y downwards.

// A colour that the game gives: `tinted` (ui/kit/tinted.h) takes one for each coat. A level below 255 darkens it.
constexpr std::uint32_t coat(int number, int level = 255) { return (grey(level) & 0xFFFFFF) | (number + 1u) << 24; }

// Registers a picture that may have coats. Its recipe is told what follows the name: "_Open", or nothing.
void toy(const char* name, Recipe, Where = Where::current());

namespace form {

// Says whether a point lies inside; pixel centres lie at .5. Joined with |, cut with -, crossed with &.
struct Form {
    std::function<bool(float x, float y)> has;

    Form moved(float right, float down) const;
    Form grown(int pixels) const;  // or shrunk
    Form mirrored(float axis) const;
    Form paired(float axis) const;  // with its mirror image
};
Form operator|(Form, Form);
Form operator&(Form, Form);
Form operator-(Form, Form);

Form box(float x, float y, float width, float height, float corner = 0);
Form oval(float x, float y, float radius_x, float radius_y);  // around a point
inline Form disc(float x, float y, float radius) { return oval(x, y, radius, radius); }
Form stroke(Vec2 from, Vec2 to, float radius);  // with round ends
Form polygon(std::vector<Vec2> corners);

void fill(Picture&, const Form&, std::uint32_t color);
void stamp(Picture& on, const Picture&, int x, int y);  // like `draw`, but keeps coats

// A body with an outline, lit from above and a little from the left: `light` and `shade` are the widths of its rims.
struct Tones {
    std::uint32_t light, body, shade, edge;
};
Tones tones(std::string_view letters);  // "ngGN"
constexpr Tones coats(int first) { return {coat(first), coat(first + 1), coat(first + 2), coat(first + 3)}; }
struct Rims {
    int light = 1, shade = 2;
};
void solid(Picture&, const Form&, const Tones&, Rims = {});

}  // namespace form
