#pragma once
#include "world/grid/collider.h"
#include "world/grid/spot.h"

// A dash follows the tiles round their corners, piece by piece: one side of a cell, or a quarter circle of one or two
// cells. The tables tell only of one hand; the other is its mirror image.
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
    int end = 1;   // an arc of two has three cells, and is entered in cell 1 or 3

    constexpr bool flat() const { return shape >= side_Left; }
    constexpr bool inside() const { return shape < outside_Bottom_Left; }
    constexpr bool top() const { return !flat() && (shape & 2); }
    constexpr bool right() const { return shape & 1; }
    constexpr Slide_Piece seen(int Hand) const {  // -1: in the mirror
        return {Hand > 0 || shape == side_Bottom ? shape : static_cast<Shape>(shape ^ 1), size, end};
    }

    constexpr int collider() const {
        if (flat())
            return (shape == side_Left    ? ids.border.left
                    : shape == side_Right ? ids.border.right
                                          : ids.border.bottom)
                .enable;
        return size == 1 ? first_of(ids.slide._1) + 2 * shape : first_of(ids.slide._2) + 6 * shape + 2 * (end - 1);
    }
    static constexpr Slide_Piece of(int Collider) {
        const int one = Collider - first_of(ids.slide._1), two = Collider - first_of(ids.slide._2);
        if (two >= 0) return {static_cast<Shape>(two / 6), 2, two % 6 / 2 + 1};
        if (one >= 0) return {static_cast<Shape>(one / 2)};
        return {Collider == ids.border.left.enable    ? side_Left
                : Collider == ids.border.right.enable ? side_Right
                                                      : side_Bottom};
    }

    // Where cell 1 or 3 lies from the arc's upper left cell.
    constexpr Spot cell(int End) const {
        if (size == 1) return {};
        return {right() == (End == 1), top() == (End == 1) ? 0 : -1};
    }
    constexpr int exit(int Dir) const { return (top() == right()) == (Dir > 0) ? 3 : 1; }  // for who faces that way

    static constexpr auto& ids = Collider_Terms::_collider;
};

namespace slide {

void Next();  // the piece is over: on to the one that follows, or out of the slide

// The body must not be left in a wall: it is put into a free place near its cell.
void Exit();
bool Exit__If_Barred();  // the cell that it has just entered

void End__Plane();   // the dash goes on
void End__Border();  // he falls

}  // namespace slide
