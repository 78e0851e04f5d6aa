/*
 * Builds the picture names of two kinds of shrine gate from the pieces that touch. In the standard
 * gate an id splits into colour and piece, and the columns ask Torii_Column about their beams. In
 * the great gate some pieces fill two cells but are found only by their left one, so its tests
 * look one cell further where such a piece may reach. Both gates share the helpers for rows,
 * joints and the curved crown.
 */
#include "blocks/japanese/torii.h"

#include "blocks/rule.h"

// The gates of shrines: the standard one in four colours, and the great one, whose columns are two cells wide.
namespace {

using namespace rules;
constexpr auto& gate = Torii_Column::gate;
constexpr auto& great = id.japanese.frame.torii.heian_Shrine;
constexpr auto& lintel = great.top.bottom;

constexpr Word stacked(bool covered) { return covered ? Word("_Bottom") : Word("_Top"); }

// There is one picture for both ends of a row.
void Torii__Sprite__Horizontal(Block__Drawing& b) {
    // Left and right must be set before this. A piece joined on both sides or on neither is a
    // middle one; one joined only on its right is the left end, so the right end's picture is
    // turned.
    b.t.left |= b.t.icon;  // it is known by its tip
    b._String_Add(b.t.left == b.t.right ? Word("_Middle") : Word("_Right"));
    if (b.t.right && !b.t.left) b.Mirror(0);
}

// What runs into a column: from both sides, or from one, which is named.
void Joined(Block__Drawing& b, Word What, bool Left, bool Right) {
    // With both sides the bare word is added, with one side also its name, and with none nothing.
    if (Left || Right) b._String_Add(What);
    if (Left != Right) b._String_Add(Left ? Word("_Left") : Word("_Right"));
}

// The tips of the uppermost beam curve up out of their cell.
void Crown(Block__Drawing& b) {
    Torii__Sprite__Horizontal(b);
    b.t.sprites[0].height *= 2;
}

void Standard(Block__Drawing& b) {
    // The order of the pieces in each colour's ids. Place 7 gives 7 / 5 = 1 for the colour and 7 %
    // 5 = 2 for the piece, a beam.
    enum { foot, column, beam, forehead, top, pieces };
    constexpr Color feet[] = {P::_grey._80, P::_grey._40, P::_brown.a._2_5, P::_brown.b._3_5};
    constexpr Word woods[] = {"_Red", "_Brown_A_3", "_Brown_A_2", "_Brown_B"};
    constexpr Word roofs[] = {"_Black", "_Black", "_Brown_A_3", "_Brown_B_4"};
    const auto [color, piece] = digits<pieces>(place_in(gate, b.t.id));
    if (piece == beam || piece == forehead) return b.Set__Standard();

    b.Sprite__Setup(1, "Tile_Torii_Standard");
    b.Check__Omni();
    if (piece == foot) {
        b._String_Add("_Foot");
        b._String_Add(stacked(b.t.top));
        return b._Sprite_Color(feet[color]);
    }
    b._String_Add(woods[color]);
    if (piece == top) {
        b._String_Add(roofs[color]);
        b._String_Add("_Top");
        return Crown(b);
    }
    const auto own = Torii_Column::of(b, b.t.id);
    // Looks diagonally down. A column with no beam beside it, but with beams on both sides of the
    // cell below, stands right above the crossing and gets the wedge.
    const auto beam_Below = [&](int side) { return b.Cell(side, -1) == Torii_Column::beam(b.t.id); };
    b._String_Add("_Column");
    b._String_Add(stacked(own.top));
    Joined(b, "_Beam", own.left, own.right);
    if (!own.left && !own.right && beam_Below(-1) && beam_Below(1)) b._String_Add("_Wedge");
}

// The pieces that lie across the great gate. The wide mark is found by its left cell.
constexpr bool narrow(int I) {
    // Pieces that fill a single cell.
    return I == great.beam || I == lintel.standard || I == lintel.mark._1 || I == great.top.top;
}
constexpr bool across(int I) { return narrow(I) || I == lintel.mark._2_1; }
// Also true for the right half of a wide mark, which is recognised by the mark's id one cell
// further left.
bool spanned(const Block__Drawing& b, int Right, int Up) {
    return across(b.Cell(Right, Up)) || b.Cell(Right - 1, Up) == lintel.mark._2_1;
}

void Heian_Shrine(Block__Drawing& b) {
    const int own = b.t.id;
    b.Sprite__Setup(1, "Tile_Torii_Heian_Shrine");
    if (own == great.foot || own == great.column) {
        b._String_Add(own == great.foot ? Word("_Foot") : Word("_Column"));
        b._String_Add(stacked(b.Id_(0, 1) == own));
        if (own == great.foot) return;
        // The column fills cells 0 and 1, so its right neighbour is at 2. That neighbour begins
        // there, so its left cell is enough, while on the left a wide mark may end at -1 and begin
        // at -2.
        const bool left = spanned(b, -1, 0), right = across(b.Cell(2, 0));
        Joined(b, "_Beam", left, right);
        // This comes on top of the beam's words. With a beam on the left and a lintel on the
        // right, the name gets _Beam and then _Lintel_Right.
        Joined(b, "_Lintel", left && b.Cell(-1, 0) != great.beam, right && b.Cell(2, 0) != great.beam);
        return;
    }
    // Covered asks about the cell above, bridged about that one and the next to its right, as
    // pieces two cells wide need.
    const bool covered = spanned(b, 0, 1), bridged = covered && spanned(b, 1, 1);
    // A column on the left is found at -2, because its second cell is the one that touches this
    // piece.
    b.t.left = spanned(b, -1, 0) || b.Cell(-2, 0) == great.column;
    b.t.right = across(b.Cell(1, 0)) || b.Cell(1, 0) == great.column;
    if (own == great.forehead) {
        b._String_Add(bridged ? Word("_Forehead_Carries") : Word("_Forehead"));
    } else if (own == great.beam) {
        b._String_Add("_Beam");
        Torii__Sprite__Horizontal(b);
    } else if (own == great.top.top) {
        b._String_Add("_Top_Top");
        Crown(b);
    } else if (own == lintel.standard) {
        b._String_Add("_Top_Bottom_Standard");
        b._String_Add(stacked(covered));
        Torii__Sprite__Horizontal(b);
    } else {
        const bool wide = own == lintel.mark._2_1;
        b._String_Add(wide ? Word("_Top_Bottom_Mark_2_1") : Word("_Top_Bottom_Mark_1_1"));
        b._String_Add(stacked(wide ? bridged : covered));
    }
}

constexpr Rule table[] = {
    {gate, painter(Standard)},
    {great, painter(Heian_Shrine)},
    {{gate.foot__Black, gate.foot__Grey, gate.foot__Brown_A, gate.foot__Brown_B, great.foot},
     {.ground = Ground::stone}},
};

}  // namespace

Theme Japanese_Torii() { return {table}; }
