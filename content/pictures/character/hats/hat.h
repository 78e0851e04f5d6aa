#pragma once
#include <initializer_list>
#include <string>
#include <string_view>
#include <vector>

#include "engine/picture.h"

// A hat is a crown, the same from all sides, and extras that turn with the head. Shapes are flat: outline, shade and
// shine are computed. Places are pixels of the head's canvas (skull.h); `foot` is the lowest row of a shape.
//
//     0 1 2 3 4   the main tint: shine, plain, shade, crease, outline      _   cuts a window
//     5 6 7 8 9   the trim's tint, likewise                                -   a window with glass in it
//     letters     fixed colours, as in every grid
namespace hats {

using Shape = std::vector<std::string>;
using Widths = std::vector<int>;  // from the middle to the edge, row by row from the top

Shape whole(std::string_view rows);
Shape half(std::string_view rows);  // the left half; the right one mirrors it
Shape lathe(char mark, const Widths&);
Shape barrel(char mark, Widths top, int waist, int rows, const Widths& bottom);  // a lathe with many rows of one width
Shape bar(char mark, int width, int height);
Shape dyed(Shape, char from, char to);
inline const Shape nothing{"."};  // for a view in which a piece isn't seen

// A line of changing thickness through points: pixels from the middle, and rows. It stands on `ground`.
struct Knot {
    float x, row, radius;
};
constexpr int ground = 47;
Shape stroke(char mark, std::initializer_list<Knot>);
Shape operator+(Shape under, const Shape& over);  // of two strokes

struct Piece {
    enum class Mount { crown, extra, pair, face, stripe, curl };
    enum class Edge { outline, joined, none, painted };

    Mount mount;
    int foot;
    Shape shape;
    float x = 0, z = 0;  // towards the far ear, and towards the nose
    Edge edge = Edge::outline;
    Shape side_Shape, back_Shape;
    int side_Shift = 0;

    Piece side(Shape, int shift = 0) &&;  // it looks different in profile,
    Piece back(Shape) &&;                 // or from behind
    Piece joined() &&;                    // no line parts it from what it grows on
    Piece flat() &&;                      // no outline at all
    Piece painted() &&;                   // it only colours what is there
};

Piece crown(int foot, Shape);
Piece extra(float x, float z, int foot, Shape);
Piece pair(float x, float z, int foot, Shape left);
Piece face(int foot, Shape);         // painted on, it slides with the face
Piece stripe(int foot, Shape tile);  // painted all the way round
Piece curl();                        // bends the ends of a wide brim upward

// Later pieces lie over earlier ones.
using Design = std::vector<Piece>;
Design operator+(Design, const Design&);
void hat(const std::string& name, Design, Where = Where::current());

// What many hats have.
Piece peak(char mark, int length);
Piece open_Face();  // the window of a hood
Piece animal_Head();
Piece animal_Eyes(int foot = 23);

}  // namespace hats
