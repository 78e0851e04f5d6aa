#pragma once
#include <span>
#include <string_view>

#include "core/palette.h"
#include "engine/picture.h"

// A thing is drawn once, and its marks say which layer a pixel belongs to. Each tint has five shades:
//
//               shine  body  shade  deep  edge
//     tint A      0     1      2     3     4       of a pair of colours, the lighter one ("_Front")
//     tint B      5     6      7     8     9       the darker one ("_Back"); 8 is the usual outline
//     tint C      '     :      ;     !     |
//     tint D      ^     =      +     %     @
//     fixed       the letters of letters.cpp, on a layer that the game leaves white
//
// Light comes from above and a little from the left. A thing has an outline in a dark shade of its own colour, never
// in black, and stands on the last row of its cell.
namespace marks {
enum : unsigned { A = 1, B = 2, C = 4, D = 8, fixed = 16, all = 31 };
}

struct Drawing {
    struct Layer {
        const char* word = nullptr;
        unsigned marks = 0;
    };
    // A colour that is part of the name: it is mixed into tints A and B of the picture itself.
    struct Dye {
        const char* word;
        Color a, b = a;
    };
    enum class Join { none, row, column };

    // Its pictures are called this, followed in any order by a layer's word, a dye's, a join's and a frame's number.
    const char* name;
    Layer layers[5];  // none: one picture with all marks. A word may be ""
    std::span<const Dye> dyes;
    unsigned dyed = marks::A | marks::B;  // only layers with such marks take a dye's word
    Join join = Join::none;
    int ends = 3;  // pixels at each end that a joined piece drops; what lies between them repeats
    // The canvas, in pixels; 0: the next whole number of cells. The grid stands in the middle of its floor.
    int width = 0, height = 0;
    int lift = 0;        // or so much above it,
    bool hangs = false;  // or that far from the top
    bool half = false;   // only the left half is given
    const char* rows;    // frames stand side by side, with spaces between
};

// The layers that the painters' numbers 2, 3 and 4 ask for.
// clang-format off
#define TWO_LAYERS {{"_Back", marks::B}, {"_Front", marks::A}}
#define THREE_LAYERS(BACK, MIDDLE, FRONT) {{"_Back", BACK}, {"_Middle", MIDDLE}, {"_Front", FRONT}}
#define FOUR_LAYERS {{"_Back_Back", marks::B}, {"_Back_Front", marks::A}, \
                     {"_Front_Back", marks::D}, {"_Front_Front", marks::C}}
// clang-format on

const Drawing::Dye* dye_called(std::span<const Drawing::Dye>, std::string_view word);  // null: there is none

void drawings(std::span<const Drawing> lasting, Where = Where::current());  // gives each its recipe

// For recipes that make their marks by code, a character for each pixel.
struct Marks {
    int width = 0, height = 0;
    std::string cells;

    Marks(int width = 16, int height = 16) : width(width), height(height), cells(width * height, '.') {}
    explicit Marks(std::string_view rows, int frame = 0);  // empty if there is no such frame, or its rows are ragged
    bool inside(int x, int y) const { return x >= 0 && y >= 0 && x < width && y < height; }
    char get(int x, int y) const { return inside(x, y) ? cells[y * width + x] : '.'; }
    void set(int x, int y, char mark) {
        if (inside(x, y)) cells[y * width + x] = mark;
    }
    void box(int x, int y, int width, int height, char mark);
    void draw(const Marks& other, int x, int y);
    Marks mirrored() const;
    Marks completed() const;  // a left half, with its mirror image beside it
    Picture cut(unsigned layer = marks::all, Color a = {}, Color b = {}) const;  // a and b dye tints A and B
    Picture cut(const Drawing::Dye& dye) const { return cut(marks::all, dye.a, dye.b); }
};
