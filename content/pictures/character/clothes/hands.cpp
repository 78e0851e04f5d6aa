/*
 * Turns the name of a hand or of a sleeve's end into a picture of 12 × 12. The table gives the
 * rows of each pose and their offset from the middle of the palm, so that poses of different sizes
 * share one anchor at (6, 6). hand finds the entry, adds the outline and places the result; an
 * unknown name gives an empty picture.
 */
#include "content/pictures/character/clothes/clothes.h"

// Hands, upright, with the thumb to the left. A finger is one pixel wide; the outline falls into the gaps.
namespace figure {

namespace {

// The offset is that of the bare rows, without their outline. Sides in open get no outline, so
// that a sleeve runs on into the arm.
struct Shape {
    std::string_view name;
    int x, y;  // its top left corner, from the middle of the palm
    const char* rows;
    Sides open = none;
};

// clang-format off
constexpr Shape shapes[] = {
    {"Round", -1, -1, R"(
        000
        000
        110)"},
    {"Open", -4, -5, R"(
        ....0...
        ..0.0.0.
        ..0.0.0.
        0.00000.
        0000000.
        .000100.
        ..1111..)"},
    {"Flat", -2, -4, R"(
        .000
        .020
        .020
        0000
        0000
        .111)"},
    {"Point", -2, -5, R"(
        0...
        0...
        0...
        0202
        0000
        0000
        .11.)"},
    {"Victory", -2, -5, R"(
        0...0
        0...0
        00.00
        .0.0.
        .000.
        00220
        .111.)"},
    {"Like", -2, -5, R"(
        .0...
        00...
        00...
        00000
        00222
        00000
        10222
        .111.)"},
    {"Ok", -4, -5, R"(
        ...0.0..
        ...0.0.0
        0000.0.0
        0..00000
        0..0000.
        0000000.
        ...111..)"},
    {"Heart", -3, -5, R"(
        rr.rr
        rrrrr
        .rrr.
        ..r..
        .0.0.
        .0000
        .0022
        .0000
        ..11.)"},
    {"Fist", -3, -3, R"(
        .0000.
        020202
        020200
        000000
        122200
        .1111.)"},
    {"Horns", -3, -5, R"(
        0....0
        0....0
        0....0
        0.11.0
        002200
        000000
        .1111.)"},
    {"Love", -5, -5, R"(
        ...0...0
        ...0...0
        ...0...0
        ...01110
        00002220
        ..000000
        ...1111.)"},
    {"Three", -3, -5, R"(
        0.0.0
        0.0.0
        0.0.0
        00000
        00000
        02220
        .111.)"},
    {"Vulcan", -5, -5, R"(
        .00...00
        .00...00
        .000.000
        ..00.00.
        ..00000.
        0000000.
        ..11111.)"},

    // The ends of long sleeves point right, along the forearm.
    {"Cover", -3, -1, R"(
        00
        00
        11)", left},
    {"Kimono", -4, -1, R"(
        000
        111)", left},
    {"Kimono_Hang", -2, 0, R"(
        1111
        1101
        2101
        .222)", top},
};
// clang-format on

}  // namespace

Picture hand(std::string_view name) {
    const Shape* shape = named(shapes, name);
    // The outline adds a column on the left and a row on top unless that side is open, so the
    // corner moves back by one to keep the palm in place. "Open" lands at 6 - 4 - 1 = 1 and 6 - 5
    // - 1 = 0; "Kimono", open on the left, at 6 - 4 = 2. With an outline, an offset below -5 would
    // start off the canvas.
    if (!shape) return {};
    return placed(outlined(flat(shape->rows), shape->open), 12, 12, 6 + shape->x - !(shape->open & left),
                  6 + shape->y - !(shape->open & top));
}

}  // namespace figure
