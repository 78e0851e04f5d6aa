#pragma once
#include "blocks/drawing/drawing.h"
#include "blocks/kinds.h"
#include "world/grid/rules.h"
#include "world/tiles/ids.h"

// A kit of 25 pieces in five colours. Only pieces of one colour join.
namespace Playground {

inline constexpr auto& all = _Tile::id.park.playground;
inline constexpr auto& kit = all.orange_B;  // its ids name the pieces of every colour
inline constexpr int pieces = count_of<Playground_>;

constexpr int Color_Of(int id) { return place_in(all, id) / pieces; }
constexpr int Piece_Of(int id) { return id - Color_Of(id) * pieces; }

// The piece whose origin lies so many cells away, if it has the colour of the one being drawn; else -1.
inline int Piece_At(const Block__Drawing& b, int right, int up) {
    const int other = b.Cell(right, up);
    return in(all, other) && Color_Of(other) == Color_Of(b.t.id) ? Piece_Of(other) : -1;
}

// What a frame is joined to, above and on both sides: its like, a railing, or whatever is solid there.
struct Frame_Joints {
    bool top, left, right;
};
Frame_Joints Joints(const Tile_Cell& frame);

void Setup(Block__Drawing&, Name piece);  // its two sprites, tinted
void Reach_Out(Block__Drawing&);          // for pictures with a margin, in which a chute runs on to the next one

void Link(Block__Drawing&);
void Slide(Block__Drawing&);

}  // namespace Playground
