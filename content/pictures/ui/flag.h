#pragma once
#include "engine/picture.h"

namespace flags {

// A flag is stripes, and what is laid over them: Flag::across("rwb").disc(12, 8, 3, 'y').
// Its colours are the cloth's own, not those of grids:
//     r red    m maroon   o orange   y yellow   a amber   h brown   w white   k black
//     g green  e emerald  t teal     s sky      b blue    n navy    x grey
struct Flag {
    static constexpr int width = 24, height = 16;
    Picture cloth{width, height};

    static Flag across(std::string_view stripes);  // from the top, a letter for each equal share
    static Flag down(std::string_view stripes);    // from the pole

    Flag box(int x, int y, int w, int h, char color) const;
    Flag disc(float x, float y, float radius, char color) const;
    Flag shape(std::initializer_list<Vec2> corners, char color) const;
    Flag band(Vec2 from, Vec2 to, float thickness, char color) const;
    Flag cross(int x, int thickness, char color) const;  // through the whole of it
    Flag saltire(float thickness, char color) const;
    Flag wedge(float tip, char color) const;              // from the pole
    Flag star(int x, int y, int size, char color) const;  // 1, 3, 5 or 7 wide, around this pixel
    Flag stars(std::initializer_list<Vec2> places, int size, char color) const;
    Flag moon(float x, float y, float radius, char color) const;  // open away from the pole
    Flag sun(float x, float y, float radius, char color) const;   // with its rays
    Flag sign(int x, int y, std::string_view rows) const;         // from this corner; blanks part the rows
};

}  // namespace flags
