/*
 * Draws floors, walls and roofs so that neighbouring pieces of one shade run into each other. The
 * table sends floor, horizontal and vertical pieces to Piece, which splits the id into shade and
 * piece, lets Frame choose the pictures by the cells around, and lays on the shade's colours last.
 * The two, four and square pieces need no look at their neighbours' shapes here and come from
 * paints. Frame's methods build a picture's name word by word, so the order of the additions is
 * part of the name.
 */
#include "blocks/rule.h"

// Floors, walls and roofs: 26 pieces in each shade, and only those of one shade join.
namespace {

using namespace rules;
constexpr Frame_ piece = numbered<Frame_>();
constexpr int pieces = count_of<Frame_>;

// clang-format off
constexpr Color shades[][2] = {
    {P::_brown.b._0_5, P::_brown.b._0}, {P::_brown.b._1_25, P::_brown.b._0_5}, {P::_brown.b._2_25, P::_brown.b._1_5},
    {P::_brown.b._3_25, P::_brown.b._2_5}, {P::_brown.a._0_75, P::_brown.a._0}, {P::_brown.a._1_25, P::_brown.a._0_5},
    {P::_brown.a._2_25, P::_brown.a._1_5}, {P::_brown.a._3_25, P::_brown.a._2_5}, {P::_red._1_25, P::_red._0_5},
    {P::_red._2, P::_red._1_5}, {P::_red._2_5, P::_red._2}, {P::_red._3_25, P::_red._2_75},
    {P::_orange.a._2, P::_orange.a._1_25}, {P::_orange.a._2_5, P::_orange.a._2}, {P::_orange.a._3, P::_orange.a._2_5},
    {P::_orange.a._3_75, P::_orange.a._3_25}, {P::_orange.b._2, P::_orange.b._1_25},
    {P::_orange.b._2_75, P::_orange.b._2_25}, {P::_orange.b._3_5, P::_orange.b._3},
    {P::_orange.b._4_25, P::_orange.b._3_75}, {P::_yellow._3, P::_yellow._1_75}, {P::_green.a._1_75, P::_green.a._1_25},
    {P::_green.a._2_75, P::_green.a._2_25}, {P::_green.a._3_5, P::_green.a._2_75},
    {P::_green.a._4_25, P::_green.a._3_5}, {P::_green.b._1_75, P::_green.b._1_25},
    {P::_green.b._2_75, P::_green.b._2_25}, {P::_green.b._3_25, P::_green.b._2_5}, {P::_green.b._4, P::_green.b._3_25},
    {P::_greenblue._1_25, P::_greenblue._0_75}, {P::_greenblue._2, P::_greenblue._1_5},
    {P::_greenblue._2_75, P::_greenblue._2_25}, {P::_greenblue._3_5, P::_greenblue._3},
    {P::_blue.a._1, P::_blue.a._0_5}, {P::_blue.a._1_5, P::_blue.a._1}, {P::_blue.a._2_5, P::_blue.a._1_75},
    {P::_blue.a._3_5, P::_blue.a._2_75}, {P::_blue.b._1, P::_blue.b._0_75}, {P::_blue.b._1_75, P::_blue.b._1_5},
    {P::_blue.b._2_5, P::_blue.b._2}, {P::_blue.b._3_5, P::_blue.b._3}, {P::_purple.b._0_5, P::_purple.b._0},
    {P::_purple.b._1, P::_purple.b._0_5}, {P::_purple.b._1_75, P::_purple.b._1_25},
    {P::_purple.b._2_25, P::_purple.b._1_75}, {P::_pink.a._0_5, P::_pink.a._0_25}, {P::_pink.a._1_25, P::_pink.a._0_75},
    {P::_pink.a._1_75, P::_pink.a._1_25}, {P::_pink.a._2_25, P::_pink.a._1_75}, {P::_grey._10, P::white},
    {P::_grey._30, P::_grey._20}, {P::_grey._50, P::_grey._40}, {P::_grey._70, P::_grey._60},
    {P::_grey._85, P::_grey._75},
};
// clang-format on
static_assert(std::size(shades) * pieces == count_of<Frame_Tiles>);

using Boards = decltype(piece.horizontal);

struct Frame {
    Block__Drawing& b;
    int own, first;  // its piece, and the first id of its shade

    // Slopes lie in another layer than the rest, so each piece is looked for in its own.
    template <class... Piece>
    bool At(int right, int up, Piece... wanted) const {
        // Adding first keeps the search within one shade: the same piece in another shade has
        // another id.
        return ((b.Cell(right, up, _Tile.tiles[first + wanted].depth) == first + wanted) || ...);
    }
    static int side(const Left_Right_& pair, int to) { return to < 0 ? pair.left : pair.right; }
    static Word side_Word(int to) { return to < 0 ? Word("_Left") : Word("_Right"); }
    static Word below_Word(bool continues) { return continues ? Word("_Top") : Word("_Bottom"); }

    // Tells whether the row goes on at that side. To the right, the plane and the four right-hand
    // stairs and slopes match; a left-hand one does not.
    bool Beside(int to) const {
        const Boards& row = piece.horizontal;
        return At(to, 0, row.plane, side(row.stair.bottom, to), side(row.stair.top, to), side(row.slope.bottom, to),
                  side(row.slope.top, to));
    }
    // Despite the name it looks both ways: 1 asks the cell above, where bottom stairs and slopes
    // match, and -1 the cell below, where top ones do.
    bool Above(int up) const {
        const Boards& column = piece.vertical;
        const Left_Right_& stair = up > 0 ? column.stair.bottom : column.stair.top;
        const Left_Right_& slope = up > 0 ? column.slope.bottom : column.slope.top;
        return At(0, up, column.plane, stair.left, stair.right, slope.left, slope.right);
    }
    // On which side a slope passes the corner above or below, or 0.
    int Corner(int up) const {
        const auto end = [&](const Boards& boards) { return up > 0 ? boards.slope.bottom : boards.slope.top; };
        // The cell beside and the cell above or below must both hold a slope of this side, lying
        // or upright: a bottom one when looking up, a top one when looking down. If both sides
        // fit, the right one wins.
        for (const int to : {1, -1}) {
            const int lying = side(end(piece.horizontal), to), upright = side(end(piece.vertical), to);
            if (At(to, 0, lying, upright) && At(0, up, lying, upright)) return to;
        }
        return 0;
    }

    void Floor__Top() const {
        // Slopes are kept apart from plain floor: both join this piece, but only slopes change its
        // picture.
        const bool left = At(-1, 0, piece.floor.slope.left), right = At(1, 0, piece.floor.slope.right);
        b.t.left = left || At(-1, 0, own);
        b.t.right = right || At(1, 0, own);
        b.Sprites__Set(2, "Tile_Tile_Floor_Top");
        b._String_Add(below_Word(At(0, -1, piece.floor.bottom)));
        b.Directions_Horizontal();
        if (!left && !right) return;
        b._String_Add("_Slope");
        // With both sides joined, a slope on the left and floor on the right give _Slope_Left, and
        // two slopes give _Slope_Horizontal.
        if (b.t.left && b.t.right) b._String_Add(left && right ? Word("_Horizontal") : side_Word(left ? -1 : 1));
    }

    void Floor__Bottom() const {
        const bool above = At(0, 1, own, piece.floor.top), below = At(0, -1, own, piece.floor.top);
        b.Sprites__Set(2, "Tile_Tile_Floor_Bottom");
        for (const int to : {-1, 1}) {
            const int slope = side(piece.floor.slope, to);
            // A corner needs this side's slope both above and beside. It ends the method, so that
            // no plain vertical word is added after it; the left is tried first.
            if (!At(0, 1, slope) || !At(to, 0, slope)) continue;
            b._Strings_Add("_Corner");
            b._Strings_Add(side_Word(to));
            return b._String_Add(below_Word(below));
        }
        b._String_Add(Direction_Vertical(above, below));
    }

    void Floor__Slope() const {
        const int to = own == piece.floor.slope.left ? -1 : 1;
        b.Sprites__Set(2, Name("Tile_Tile_Floor_Stair") + side_Word(to));
        b._String_Add(below_Word(At(0, -1, piece.floor.bottom) && At(to, -1, own)));
        // An icon is drawn as joined. Otherwise a left slope looks to its right, for a top floor
        // or the right slope.
        b.Joints(b.t.icon || At(-to, 0, piece.floor.top, side(piece.floor.slope, -to)));
    }

    void Plane(Name name) const {
        const int top = Corner(1), bottom = Corner(-1);
        b.Sprites__Set(2, name);
        if (top || bottom) b._Strings_Add("_Corner_Slope");
        if (top) b._Strings_Add(top < 0 ? Word("_Top_Left") : Word("_Top_Right"));
        if (bottom) b._Strings_Add(bottom < 0 ? Word("_Bottom_Left") : Word("_Bottom_Right"));
        b._Strings_Add(own == piece.horizontal.plane ? Direction_Horizontal(Beside(-1), Beside(1))
                                                     : Direction_Vertical(Above(1), Above(-1)));
    }

    void Wall(const Boards& boards, Name name) const {
        if (own == boards.plane) return Plane(name);
        // Counts on from the stairs into the slopes, so the four slopes must directly follow the
        // four stairs. Place 5 gives 1, 0, 1: a slope, bottom, right.
        const auto [smooth, top, right] = digits<2, 2>(place_in(boards.stair, own));
        const int to = right ? 1 : -1;
        name += smooth ? Word("_Slope") : Word("_Stair");
        b.Sprites__Set(2, name + (top ? Word("_Top") : Word("_Bottom")) + side_Word(to));
        // A right-hand piece of a row looks left and a left-hand one right; in a column, a top
        // piece looks up and a bottom one down.
        b.Joints(b.t.icon || (in(piece.horizontal, own) ? Beside(-to) : Above(top ? 1 : -1)));
    }
};

void Piece(Block__Drawing& b) {
    // Place 30 gives shade 30 / 26 = 1 and piece 4, so first is the id at place 26.
    const auto [shade, own] = digits<pieces>(place_in(id.home.frame, b.t.id));
    const Frame frame{b, own, b.t.id - own};
    // The last branch takes whatever is left, so the table must send no two, four or square piece
    // here.
    if (own == piece.floor.top) frame.Floor__Top();
    else if (own == piece.floor.bottom) frame.Floor__Bottom();
    else if (in(piece.floor.slope, own)) frame.Floor__Slope();
    else if (in(piece.horizontal, own)) frame.Wall(piece.horizontal, "Tile_Tile_Horizontal");
    else frame.Wall(piece.vertical, "Tile_Tile_Vertical");
    b._Sprite_Color(shades[shade]);
}

constexpr auto& any = id.home.frame.brown_B._1;
// The same part in each shade, with one shade as the sample.
constexpr Kinds::Range all(const auto& part) { return every(id.home.frame, any, part); }

constexpr Rule table[] = {
    {{all(any.floor), all(any.horizontal), all(any.vertical)}, painter(Piece)},
    {id.home.frame, {.ground = Ground::linoleum}},
};

constexpr Paint block(int kind, Word name, Paint::Join join = Paint::Join::none) {
    return {.of = all(kind), .name = name, .layers = 2, .join = join, .tints = {{shades, 0, pieces}}};
}
constexpr Paint paints[] = {
    block(any.two.horizontal, "Tile_Tile_Two_Horizontal", Paint::Join::row),
    block(any.two.vertical, "Tile_Tile_Two_Vertical", Paint::Join::column),
    block(any.four, "Tile_Tile_Four"),
    block(any.square, "Tile_Tile_Square"),
};

}  // namespace

Theme Home_Frame() { return {table, paints}; }
