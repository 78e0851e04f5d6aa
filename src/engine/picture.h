#pragma once
#include <cstdint>
#include <source_location>
#include <string>
#include <string_view>
#include <vector>

#include "engine/vec.h"

// The workshop: pictures are made by code, on first use, and packed into textures. Row 0 is the top; colours are
// 0xAARRGGBB.
struct Picture {
    int width = 0, height = 0;
    std::vector<std::uint32_t> pixels;

    Picture() = default;
    Picture(int width, int height) : width(width), height(height), pixels(static_cast<std::size_t>(width * height)) {}
    explicit operator bool() const { return width > 0; }

    std::uint32_t get(int x, int y) const { return inside(x, y) ? pixels[static_cast<std::size_t>(y * width + x)] : 0; }
    void set(int x, int y, std::uint32_t color) {
        if (inside(x, y)) pixels[static_cast<std::size_t>(y * width + x)] = color;
    }
    bool inside(int x, int y) const { return x >= 0 && y >= 0 && x < width && y < height; }

    void box(int x, int y, int width, int height, std::uint32_t color);
    void ellipse(float x, float y, float radius_x, float radius_y,
                 std::uint32_t color);  // around a point; pixel centres lie at .5
    void line(int x1, int y1, int x2, int y2, std::uint32_t color);
    void draw(const Picture& other, int x, int y);  // over what is there
    Picture part(int x, int y, int width, int height) const;
    Picture mirrored() const;
    Picture flipped() const;                   // upside down
    Picture turned() const;                    // a quarter, clockwise
    Picture edged(std::uint32_t color) const;  // one pixel larger on each side, with an outline
};

std::uint32_t mix(std::uint32_t a, std::uint32_t b, float share);  // share 0 is a, 1 is b; keeps a's alpha
constexpr std::uint32_t grey(int level) { return 0xFF000000u | static_cast<std::uint32_t>(level) * 0x010101u; }

// Text to picture. Dots are air, digits are greys that the game tints (0 white to 9 darkest), letters are the colours
// of `grid_letters`.
extern std::uint32_t grid_letters[128];
Picture drawn(std::string_view rows);

using Recipe = Picture (*)(std::string_view name);  // the whole name; an empty picture if there is none

// Each remembers the line that called it. Tables that share a recipe say for each row which line that is.
using Where = std::source_location;
void grid(const char* name, const char* rows, Where = Where::current());
void recipe(const char* prefix, Recipe, Where = Where::current());  // the longest prefix that fits makes the picture
void drawn_at(std::string_view prefix, Where);
std::string picture_source(std::string_view name);  // content/pictures/ui/icons.cpp:42; empty, if nobody draws it

// Names are numbered as they turn up; a name keeps its number for the whole run.
using Picture_Id = int;
Picture_Id picture_id(std::string_view name);  // 0 is the empty name
std::string_view picture_name(Picture_Id);
const Picture& picture(Picture_Id);                               // empty, if nobody draws it
std::vector<std::string> picture_names(std::string_view prefix);  // of the grids, and of every name asked for so far
