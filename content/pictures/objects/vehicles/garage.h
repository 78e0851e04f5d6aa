#pragma once
#include "content/pictures/objects/inks.h"
#include "core/palette.h"
#include "objects/vehicle_frames.h"

// The tools of the three vehicles. Places are pixels from the middle of the ground line, y up; they face right.
namespace garage {

using P = struct _Palette;
using inks::Coat;
using inks::drawing;
using vehicles::Frame;
using vehicles::Piece;
using vehicles::View;

// Marks on the canvas that all pieces of a vehicle share.
struct Sketch {
    static constexpr int width = 96, height = 36;
    Picture marks{width, height};

    Sketch& put(const Picture& Drawing, int X, int Y);  // by its lower left pixel
    Sketch& line(int X1, int Y1, int X2, int Y2, char Ink);
    Sketch& oval(Vec2 Middle, Vec2 Radius, char Ink);  // an ink of 0 rubs out
    Sketch& spokes(Vec2 Middle, Vec2 Radius, int Number, float Degrees, char Ink);
    Picture dressed(const Coat& Colors) const { return inks::dressed(marks, Colors); }
};
Picture stacked(std::initializer_list<Picture> Back_To_Front);

struct Flame {
    Color back, front[2];
};
Picture fire(const Flame&, int Step, int X, int Y);  // out of a pipe that ends here
Coat lamp(int Light);                                // h: the rim, y: the glass
Picture sign(int Step);                              // waves of sound

// clang-format off
inline constexpr Flame
    red_Flame{P::red, {P::_orange.b._3, P::_orange.b._2}},
    green_Flame{P::_green.b._3, {P::_green.light, P::_green._light._1}},
    blue_Flame{P::_blue.a._3, {P::_blue.light, P::_blue._light._1}},
    pink_Flame{P::_purple.light, {P::_pink.a._1, P::_pink.a._0}};
// clang-format on

void bicycles(), motorcycles(), cars();

}  // namespace garage
