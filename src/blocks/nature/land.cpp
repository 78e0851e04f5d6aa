/*
 * Picks the picture of a ground tile from what lies around it. The table gives each sort of tile a
 * draw function, which builds a Ground_Tile to learn the kind from the id and to look for
 * neighbours of that kind. The sprite's name then grows word by word: Name_() sets up the sprite
 * and adds the kind, so it runs first, and later words tell the shape and where the ground ends.
 * Planes also search a list of pieces for a slide whose curve they carry on.
 */
#include "blocks/drawing/drawing.h"
#include "blocks/nature/element.h"
#include "blocks/rule.h"

// Ground. Six kinds, each with planes, slopes, round slides and edges, which join only their own kind. Slides and side
// edges are single pictures; planes, slopes and the other edges follow what lies around them.
namespace {

constexpr auto& land = _Tile::id.nature.element.land;
// Places of the pieces within one kind, counted from 0, not tile ids. That is why they can be
// compared with what piece() returns, whatever the kind.
constexpr Land_Slide_ slide = numbered<Land_Slide_>();
constexpr Land_Direction_ side = numbered<Land_Direction_>();
constexpr int kinds = 6;

// One tile of ground and those of its kind around it.
struct Ground_Tile {
    Block__Drawing& b;
    int kind, slopes;  // slopes: the layer of slopes and slides

    // The tile must be a plane, a slope or an edge, since whatever is neither of the first two is
    // measured as an edge. Dividing the place in the group by the pieces per kind gives the kind:
    // with four slopes each, place 6 is piece 2 of kind 1.
    explicit Ground_Tile(Block__Drawing& b) : b(b) {
        const int id = b.t.id;
        kind = in(land.plane, id)   ? place_in(land.plane, id)
               : in(land.slope, id) ? place_in(land.slope, id) / count_of<Land_Slope_>
                                    : place_in(land.direction, id) / count_of<Land_Direction_>;
        slopes = _Tile.tiles[first_of(land.slope)].depth;
    }

    // Which piece stands there, from 0; -1: none of this kind.
    template <class Piece, class Group>
    int piece(const Group& group, int right, int up, int d) const {
        // The cast turns a negative number into a huge one, so one comparison rejects ids both
        // before and after this kind. For kind 2 with four slopes a kind, the slope at place 9
        // gives 9 - 8 = 1, while place 5 gives -3 and so -1.
        const int number = b.Cell(right, up, d) - first_of(group) - kind * count_of<Piece>;
        return static_cast<unsigned>(number) < count_of<Piece> ? number : -1;
    }
    bool Plane(int right, int up) const { return b.Cell(right, up) == first_of(land.plane) + kind; }
    int Edge(int right, int up) const { return piece<Land_Direction_>(land.direction, right, up, b.t.d); }
    int Slope(int right, int up) const { return piece<Land_Slope_>(land.slope, right, up, slopes); }
    int Slide(int right, int up) const { return piece<Land_Slide_>(land.slide, right, up, slopes); }
    bool Solid(int right, int up) const { return Plane(right, up) || Edge(right, up) >= 0; }

    // A slide that touches this cell from above (a "bottom" one) or from below. Large ones lie with their origin here
    // or to the left.
    bool Slide_Above() const {
        // A large slide covers two by two cells and has its origin in the upper left one. One that
        // rests on this cell therefore starts two rows up, a small one only one row up.
        const auto bottom = [&](int right, int up, const auto& size) {
            const int piece = Slide(right, up);
            return in(size.inside.bottom, piece) || in(size.outside.bottom, piece);
        };
        return bottom(0, 1, slide._1) || bottom(-1, 2, slide._2) || bottom(0, 2, slide._2);
    }
    bool Slide_Below() const {
        const auto top = [&](int right, const auto& size) {
            const int piece = Slide(right, -1);
            return in(size.inside.top, piece) || in(size.outside.top, piece);
        };
        return top(0, slide._1) || top(-1, slide._2) || top(0, slide._2);
    }

    void Name_() const {
        constexpr Word words[kinds] = {"_Grass_Light", "_Grass_Dark", "_Stone", "_Desert", "_Snow", "_Volcano"};
        b.Sprite__Setup(1, "Tile_Land");
        b._String_Add(words[kind]);
    }
    // Planes and edges of any kind close a ring here, while the joins ask for the same kind;
    // slopes and slides leave it open. Three closed rings give 1 - 0.225 = 0.775, the darkest; a
    // first ring closed and a second one open give 0.925.
    void Shade() const {
        b._Sprite_Color(
            Block__Nature__Element::Shade(b, 3, [](int id) { return in(land.plane, id) || in(land.direction, id); }));
    }
};

// A plane beside a slide continues its curve.

enum Corner : std::int8_t { no_Corner, left_Top, left_Bottom, right_Top, right_Bottom };

constexpr auto& in_1 = slide._1.inside;
constexpr auto& in_2 = slide._2.inside;
constexpr auto& out_1 = slide._1.outside;
constexpr auto& out_2 = slide._2.outside;

// In what a curve goes on: an edge or an outer slide in the next row, or an inner slide beside ground there. Large
// slides begin so many cells to the right.
struct Curve {
    int way;  // upwards 1, downwards -1
    int edge, outer;
    struct {
        int slide, right;
    } inner, large_Outer, large_Inner;
};
// Indexed by Corner, so the rows must keep the order of that enum. A large inner slide on the left
// starts at -2 because it covers columns -2 and -1; on the right it starts at 1.
constexpr Curve curves[] = {
    {},  // no_Corner
    {1, side.left, out_1.bottom.left, {in_1.top.left, -1}, {out_2.bottom.left, 0}, {in_2.top.left, -2}},
    {-1, side.left, out_1.top.left, {in_1.bottom.left, -1}, {out_2.top.left, 0}, {in_2.bottom.left, -2}},
    {1, side.right, out_1.bottom.right, {in_1.top.right, 1}, {out_2.bottom.right, -1}, {in_2.top.right, 1}},
    {-1, side.right, out_1.top.right, {in_1.bottom.right, 1}, {out_2.top.right, -1}, {in_2.bottom.right, 1}},
};

// Does the curve beside the cell go on? `by`: seen from so many rows higher.
bool continues(const Ground_Tile& at, Corner corner, int by) {
    const auto& [way, edge, outer, inner, large_Outer, large_Inner] = curves[corner];
    // A large slide is found by its upper row, hence the larger of the two. Seen from row 0, that
    // is row 2 when the curve goes upwards and row -1 when it goes downwards.
    const int next = by + way, last = next + way, upper = std::max(next, last);
    if (at.Edge(0, next) == edge || at.Slide(0, next) == outer) return true;
    if (at.Slide(large_Outer.right, upper) == large_Outer.slide) return true;
    // Only inner slides are left from here on. They stand beside this column, so they count only
    // with ground in it: in the next row for a small one, in both rows for a large one.
    if (!at.Plane(0, next)) return false;
    return at.Slide(inner.right, next) == inner.slide ||
           (at.Slide(large_Inner.right, upper) == large_Inner.slide && at.Plane(0, last));
}

enum End : std::int8_t { no_End, bottom_End, top_End };  // which of its ends the piece's last word tells
struct Piece {
    int slide;                          // it is this one,
    std::int8_t right, up;              // here,
    std::int8_t plane_Right, plane_Up;  // there is ground, too (0, 0: no matter),
    Corner corner;                      // and the curve goes on there,
    std::int8_t by;
    Word word;  // then the plane is called so
    End end;
};
// When several rows fit, the order decides: inner slides come before outer ones, small inner ones
// before large, and within a size those above or below before those beside. A new row must be
// placed with that in mind.
constexpr Piece pieces[] = {
    // the first that fits
    {in_1.bottom.left, 0, 1, 0, 0, no_Corner, 0, "_Plane_Slide_1_Bottom_Left", bottom_End},
    {in_1.bottom.right, 0, 1, 0, 0, no_Corner, 0, "_Plane_Slide_1_Bottom_Right", bottom_End},
    {in_1.top.left, 0, -1, 0, 0, no_Corner, 0, "_Plane_Slide_1_Top_Left", top_End},
    {in_1.top.right, 0, -1, 0, 0, no_Corner, 0, "_Plane_Slide_1_Top_Right", top_End},
    {in_1.bottom.left, -1, 0, 0, 0, left_Top, 0, "_Plane_Slide_1_Left_Top", bottom_End},
    {in_1.top.left, -1, 0, 0, 0, left_Bottom, 0, "_Plane_Slide_1_Left_Bottom", top_End},
    {in_1.bottom.right, 1, 0, 0, 0, right_Top, 0, "_Plane_Slide_1_Right_Top", bottom_End},
    {in_1.top.right, 1, 0, 0, 0, right_Bottom, 0, "_Plane_Slide_1_Right_Bottom", top_End},
    {in_2.bottom.left, 0, 2, 1, 0, no_Corner, 0, "_Plane_Slide_2_Bottom_Left_1", bottom_End},
    {in_2.bottom.left, -1, 2, -1, 0, no_Corner, 0, "_Plane_Slide_2_Bottom_Left_2", bottom_End},
    {in_2.bottom.right, -1, 2, -1, 0, no_Corner, 0, "_Plane_Slide_2_Bottom_Right_1", bottom_End},
    {in_2.bottom.right, 0, 2, 1, 0, no_Corner, 0, "_Plane_Slide_2_Bottom_Right_2", bottom_End},
    {in_2.top.left, 0, -1, 1, 0, no_Corner, 0, "_Plane_Slide_2_Top_Left_1", top_End},
    {in_2.top.left, -1, -1, -1, 0, no_Corner, 0, "_Plane_Slide_2_Top_Left_2", top_End},
    {in_2.top.right, -1, -1, -1, 0, no_Corner, 0, "_Plane_Slide_2_Top_Right_1", top_End},
    {in_2.top.right, 0, -1, 1, 0, no_Corner, 0, "_Plane_Slide_2_Top_Right_2", top_End},
    {in_2.bottom.left, -2, 0, 0, -1, left_Top, 0, "_Plane_Slide_2_Left_Top_1", no_End},
    {in_2.bottom.left, -2, 1, 0, 1, left_Top, 1, "_Plane_Slide_2_Left_Top_2", bottom_End},
    {in_2.top.left, -2, 1, 0, 1, left_Bottom, 0, "_Plane_Slide_2_Left_Bottom_1", no_End},
    {in_2.top.left, -2, 0, 0, -1, left_Bottom, -1, "_Plane_Slide_2_Left_Bottom_2", top_End},
    {in_2.bottom.right, 1, 0, 0, -1, right_Top, 0, "_Plane_Slide_2_Right_Top_1", no_End},
    {in_2.bottom.right, 1, 1, 0, 1, right_Top, 1, "_Plane_Slide_2_Right_Top_2", bottom_End},
    {in_2.top.right, 1, 1, 0, 1, right_Bottom, 0, "_Plane_Slide_2_Right_Bottom_1", no_End},
    {in_2.top.right, 1, 0, 0, -1, right_Bottom, -1, "_Plane_Slide_2_Right_Bottom_2", top_End},
    {out_1.bottom.left, 0, 1, -1, 0, no_Corner, 0, "_Plane_Slide_Corner_Bottom_Left", bottom_End},
    {out_2.bottom.left, 0, 2, -1, 0, no_Corner, 0, "_Plane_Slide_Corner_Bottom_Left", bottom_End},
    {out_1.top.left, 0, -1, -1, 0, no_Corner, 0, "_Plane_Slide_Corner_Top_Left", top_End},
    {out_2.top.left, 0, -1, -1, 0, no_Corner, 0, "_Plane_Slide_Corner_Top_Left", top_End},
    {out_1.bottom.right, 0, 1, 1, 0, no_Corner, 0, "_Plane_Slide_Corner_Bottom_Right", bottom_End},
    {out_2.bottom.right, -1, 2, 1, 0, no_Corner, 0, "_Plane_Slide_Corner_Bottom_Right", bottom_End},
    {out_1.top.right, 0, -1, 1, 0, no_Corner, 0, "_Plane_Slide_Corner_Top_Right", top_End},
    {out_2.top.right, -1, -1, 1, 0, no_Corner, 0, "_Plane_Slide_Corner_Top_Right", top_End},
};

const Piece* slide_piece(const Ground_Tile& at) {
    // Most ground has no slide near it.
    int found[4][5];  // slides from two cells to the left to one to the right, from one row below to two above
    bool any = false;
    // The scan goes on after the first find, because the loop over the pieces reads other places
    // of found[] too. The added 1 and 2 make the indices start at 0: cell (-2, -1) is found[0][0].
    for (int up = -1; up <= 2; ++up)
        for (int right = -2; right <= 1; ++right) any |= (found[up + 1][right + 2] = at.Slide(right, up)) >= 0;
    if (!any) return nullptr;
    for (const Piece& piece : pieces) {
        if (found[piece.up + 1][piece.right + 2] != piece.slide) continue;
        if ((piece.plane_Right || piece.plane_Up) && !at.Plane(piece.plane_Right, piece.plane_Up)) continue;
        if (piece.corner && !continues(at, piece.corner, piece.by)) continue;
        return &piece;
    }
    return nullptr;
}

void Plane(Block__Drawing& b) {
    const Ground_Tile at(b);
    const int slope = at.Slope(0, 1);
    // Of a large outer slide only one half is joined here: a bottom left one with its origin at
    // (-1, 2) has its right column above this cell. Under its left column, the corner pieces are
    // tried instead. These two flags also choose the last word of a piece.
    b.t.top =
        at.Solid(0, 1) || slope >= 0 || at.Slide(-1, 2) == out_2.bottom.left || at.Slide(0, 2) == out_2.bottom.right;
    b.t.bottom = at.Solid(0, -1) || at.Slide(-1, -1) == out_2.top.left || at.Slide(0, -1) == out_2.top.right;
    at.Name_();
    if (const Piece* piece = slide_piece(at)) {
        b._String_Add(piece->word);
        if (piece->end == bottom_End) b._String_Add(b.t.bottom ? Word("_Top") : Word("_Bottom"));
        if (piece->end == top_End) b._String_Add(b.t.top ? Word("_Bottom") : Word("_Top"));
    } else {
        b._String_Add("_Plane");
        b.Directions_Vertical();
        // The odd slope pieces, 1 and 3, are the right stair and the right slope, so ground under
        // a stair is named like ground under a slope.
        if (slope >= 0) b._String_Add(slope % 2 ? Word("_Slope_Right") : Word("_Slope_Left"));
    }
    at.Shade();
}

void Slope(Block__Drawing& b) {
    constexpr Word words[] = {"_Stair_Left", "_Stair_Right", "_Slope_Left", "_Slope_Right"};
    const Ground_Tile at(b);
    // Edge() searches the layer of the tile being drawn, here a slope, so the ground beneath is
    // looked up in the layer of planes instead of through Solid().
    const int back = _Tile.tiles[first_of(land.plane)].depth;
    const int below = b.Cell(0, -1, back), edge = below - first_of(land.direction);
    // The group is checked before the quotient counts: an id just before the first edge gives a
    // small negative number, which integer division turns into 0, the first kind.
    const bool ground = below == first_of(land.plane) + at.kind ||
                        (in(land.direction, below) && edge / count_of<Land_Direction_> == at.kind);
    at.Name_();
    b._String_Add(words[place_in(land.slope, b.t.id) % count_of<Land_Slope_>]);
    b._String_Add(ground || at.Slide_Below() ? Word("_Top") : Word("_Bottom"));
}

// Wider than the test in Plane(): edges have no pieces for slides, so a slide of either size and
// curve counts as ground above them.
bool joins_above(const Ground_Tile& at) { return at.Solid(0, 1) || at.Slope(0, 1) >= 0 || at.Slide_Above(); }

void Bottom(Block__Drawing& b) {
    const Ground_Tile at(b);
    at.Name_();
    b._String_Add("_Direction_Bottom");
    b._String_Add(joins_above(at) ? Word("_Bottom") : Word("_Top"));
    at.Shade();
}

void Middle(Block__Drawing& b) {
    const Ground_Tile at(b);
    b.t.top = joins_above(at);
    b.t.bottom = at.Solid(0, -1) || at.Slide_Below();
    at.Name_();
    b._String_Add("_Middle");
    b.Directions_Vertical();
    at.Shade();
}

// Rows add up for a tile that matches several: a grass plane takes Plane() from the first and
// Ground::grass from a later one. In every(), the stone piece stands for that piece in each kind.
constexpr Rule table[] = {
    {land.plane, {.draw = Plane}},
    {land.slope, {.draw = Slope}},
    {every(land.direction, land.direction.stone, land.direction.stone.bottom), {.draw = Bottom}},
    {every(land.direction, land.direction.stone, land.direction.stone.middle), {.draw = Middle}},
    {{land.plane.grass, land.plane.stone, land.slope.grass, land.slope.stone, land.direction.grass,
      land.direction.stone},
     {.ground = Ground::grass}},
    {{land.plane.desert, land.slope.desert, land.direction.desert}, {.ground = Ground::beach}},
    {{land.plane.snow, land.slope.snow, land.direction.snow}, {.ground = Ground::snow}},
    {{land.plane.volcano, land.slope.volcano, land.direction.volcano}, {.ground = Ground::stone}},
};

}

Theme Nature_Land() { return {table}; }
