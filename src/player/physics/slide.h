#pragma once
#include "world/grid/collider.h"
#include "world/grid/spot.h"

// A dash follows the tiles round their corners, piece by piece: one side of a cell, or a quarter circle of one or two
// cells. The tables tell only of one hand; the other is its mirror image. What is known of each shape: slide_piece.cpp.
struct Slide_Piece {
    // An arc is named like its collider: inside is hollow, `bottom_Left` rises to the right. A side is the cell's own.
    // clang-format off
    enum Shape : unsigned char {
        inside_Bottom_Left, inside_Bottom_Right, inside_Top_Left, inside_Top_Right,
        outside_Bottom_Left, outside_Bottom_Right, outside_Top_Left, outside_Top_Right,
        side_Left, side_Right, side_Bottom,
    };
    // clang-format on
    Shape shape;
    int size = 1;  // in cells
    // An arc of two leads through three cells. It is entered in 1, the corner by which it is named, or in 3:
    //     bottom_Left  . 3     bottom_Right  3 .     top_Left  1 .     top_Right  . 1
    //                  1 .                   . 1               . 3                3 .
    int end = 1;

    static Slide_Piece of(int Collider);
    int collider() const;

    bool flat() const;  // a side
    bool inside() const;
    bool top() const;
    bool right() const;
    Slide_Piece seen(int Hand) const;  // -1: in the mirror

    Spot cell(int End) const;  // where cell 1 or 3 lies from the arc's upper left cell
    int exit(int Dir) const;   // the cell in which who faces that way leaves it
};

namespace slide {

void Next();  // the piece is over: on to the one that follows, or out of the slide

// The body must not be left in a wall: it is put into a free place near its cell.
void Exit();
bool Exit__If_Barred();  // the cell that it has just entered

void End__Plane();   // the dash goes on
void End__Border();  // he falls

}  // namespace slide
