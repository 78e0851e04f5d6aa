/*
 * Translates between colliders and slide pieces by one table with a row for each shape. of()
 * searches it by collider, collider() goes back the other way, and the questions about a shape
 * read its row through known(). cell() and exit() need no table: they work out the layout of an
 * arc of two from its top and right alone. A new shape therefore needs its row, its mirror image
 * and its colliders here.
 */
#include <algorithm>

#include "player/physics/slide.h"

// What each piece of a slide is like, and by which colliders a cell has it.
namespace {

using enum Slide_Piece::Shape;
constexpr auto& border = Collider_Terms::_collider.border;
constexpr auto &in_1 = Collider_Terms::_collider.slide._1.inside, &out_1 = Collider_Terms::_collider.slide._1.outside;
constexpr auto &in_2 = Collider_Terms::_collider.slide._2.inside, &out_2 = Collider_Terms::_collider.slide._2.outside;

enum Kind { inside, outside, side };
enum Height { bottom, top };
enum Hand { left, right };

// The colliders of an arc of two, one in each of its cells.
struct Cells {
    // By cell number less one; -1 where there is no such cell, as for the sides.
    int colliders[3] = {-1, -1, -1};
    constexpr Cells() = default;
    constexpr Cells(const auto& Arc) : colliders{Arc._1.enable, Arc._2.enable, Arc._3.enable} {}
};

// `mirrored` swaps left and right only. side_Bottom is its own mirror image and counts as left, so
// it is not turned over by those who ask right().
struct Known {
    Slide_Piece::Shape shape, mirrored;
    Kind kind;
    Height height;
    Hand hand;
    Collider_Ids::Border one;  // a side, or an arc of one cell
    Cells two;
};
// clang-format off
constexpr Known table[] = {
    {inside_Bottom_Left,   inside_Bottom_Right,  inside,  bottom, left,  in_1.bottom.left,   in_2.bottom.left},
    {inside_Bottom_Right,  inside_Bottom_Left,   inside,  bottom, right, in_1.bottom.right,  in_2.bottom.right},
    {inside_Top_Left,      inside_Top_Right,     inside,  top,    left,  in_1.top.left,      in_2.top.left},
    {inside_Top_Right,     inside_Top_Left,      inside,  top,    right, in_1.top.right,     in_2.top.right},
    {outside_Bottom_Left,  outside_Bottom_Right, outside, bottom, left,  out_1.bottom.left,  out_2.bottom.left},
    {outside_Bottom_Right, outside_Bottom_Left,  outside, bottom, right, out_1.bottom.right, out_2.bottom.right},
    {outside_Top_Left,     outside_Top_Right,    outside, top,    left,  out_1.top.left,     out_2.top.left},
    {outside_Top_Right,    outside_Top_Left,     outside, top,    right, out_1.top.right,    out_2.top.right},
    {side_Left,            side_Right,           side,    bottom, left,  border.left,        {}},
    {side_Right,           side_Left,            side,    bottom, right, border.right,       {}},
    {side_Bottom,          side_Bottom,          side,    bottom, left,  border.bottom,      {}},
};
// clang-format on

const Known& known(Slide_Piece::Shape shape) { return *std::ranges::find(table, shape, &Known::shape); }

}  // namespace

// For a large arc `end` is the cell that owns the collider: the one in cell 3 of a large
// inside_Top_Left gives {inside_Top_Left, 2, 3}.
Slide_Piece Slide_Piece::of(int Collider) {
    for (const Known& piece : table) {
        if (Collider == piece.one.enable) return {piece.shape};
        for (int cell = 1; cell <= 3; ++cell)
            if (Collider == piece.two.colliders[cell - 1]) return {piece.shape, 2, cell};
    }
    // An unknown collider counts as flat ground.
    return {side_Bottom};
}

// For a large arc `end` is used as an index and must be 1 to 3.
int Slide_Piece::collider() const { return size == 1 ? known(shape).one.enable : known(shape).two.colliders[end - 1]; }

// The :: is needed, here and below: within the class a plain `inside`, `top` or `right` would be
// the method and not the value in the table.
bool Slide_Piece::flat() const { return known(shape).kind == ::side; }
bool Slide_Piece::inside() const { return known(shape).kind == ::inside; }
bool Slide_Piece::top() const { return known(shape).height == ::top; }
bool Slide_Piece::right() const { return known(shape).hand == ::right; }
// Size and end stay, since the cells of an arc keep their numbers in the mirror.
Slide_Piece Slide_Piece::seen(int Hand) const { return {Hand > 0 ? shape : known(shape).mirrored, size, end}; }

// For bottom_Left, end 1 gives {0, -1}, the lower left cell, and end 3 gives {1, 0}, the upper
// right. Anything but 1 is taken as 3. A piece of one cell has no offset.
Spot Slide_Piece::cell(int End) const {
    if (size == 1) return {};
    const bool first = End == 1, right_Column = right() == first, upper_Row = top() == first;
    return {right_Column, upper_Row ? 0 : -1};
}

// Who faces right passes `bottom_Left` and `top_Right` from 1 to 3, the others from 3 to 1.
int Slide_Piece::exit(int Dir) const {
    // bottom_Left is neither top nor right, so the two are equal: facing right he leaves it in 3,
    // facing left in 1.
    const bool to_3 = top() == right();
    return to_3 == (Dir > 0) ? 3 : 1;
}
