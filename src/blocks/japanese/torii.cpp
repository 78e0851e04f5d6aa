#include "blocks/rule.h"

// The gates of shrines: the standard one in four colours, and the great one, whose columns are two cells wide.
namespace {

using namespace rules;
using P = struct _Palette;
constexpr auto& gate = id.japanese.frame.torii.standard;
constexpr auto& great = id.japanese.frame.torii.heian_Shrine;
constexpr auto& lintel = great.top.bottom;

constexpr Word Stacked(bool Covered) { return Covered ? Word("_Bottom") : Word("_Top"); }

// There is one picture for both ends of a row.
void Torii__Sprite__Horizontal(Block__Drawing& b) {
    b.t.left |= b.t.icon;  // it is known by its tip
    b._String_Add(b.t.left == b.t.right ? Word("_Middle") : Word("_Right"));
    if (b.t.right && !b.t.left) b.Mirror(0);
}

// What runs into a column: from both sides, or from one, which is named.
void Joined(Block__Drawing& b, Word What, bool Left, bool Right) {
    if (Left || Right) b._String_Add(What);
    if (Left != Right) b._String_Add(Left ? Word("_Left") : Word("_Right"));
}

// The tips of the uppermost beam curve up out of their cell.
void Crown(Block__Drawing& b) {
    Torii__Sprite__Horizontal(b);
    b.t.sprites[0].height *= 2;
}

void Standard(Block__Drawing& b) {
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
        b._String_Add(Stacked(b.t.top));
        return b._Sprite_Color(feet[color]);
    }
    b._String_Add(woods[color]);
    if (piece == top) {
        b._String_Add(roofs[color]);
        b._String_Add("_Top");
        return Crown(b);
    }
    const int own_Beam = b.t.id - column + beam;
    const auto beam_At = [&](int Right, int Up) { return b.Id_(Right, Up) == own_Beam; };
    const bool left = beam_At(-1, 0), right = beam_At(1, 0);
    b._String_Add("_Column");
    b._String_Add(Stacked(b.t.top));
    Joined(b, "_Beam", left, right);
    if (!left && !right && beam_At(-1, -1) && beam_At(1, -1)) b._String_Add("_Wedge");
}

// The pieces that lie across the great gate. The wide mark is found by its left cell.
constexpr bool Narrow(int I) {
    return I == great.beam || I == lintel.standard || I == lintel.mark._1 || I == great.top.top;
}
constexpr bool Across(int I) { return Narrow(I) || I == lintel.mark._2_1; }
bool Spanned(const Block__Drawing& b, int Right, int Up) {
    return Across(b.Cell(Right, Up)) || b.Cell(Right - 1, Up) == lintel.mark._2_1;
}

void Heian_Shrine(Block__Drawing& b) {
    const int own = b.t.id;
    b.Sprite__Setup(1, "Tile_Torii_Heian_Shrine");
    if (own == great.foot || own == great.column) {
        b._String_Add(own == great.foot ? Word("_Foot") : Word("_Column"));
        b._String_Add(Stacked(b.Id_(0, 1) == own));
        if (own == great.foot) return;
        const bool left = Spanned(b, -1, 0), right = Across(b.Cell(2, 0));
        Joined(b, "_Beam", left, right);
        Joined(b, "_Lintel", left && b.Cell(-1, 0) != great.beam, right && b.Cell(2, 0) != great.beam);
        return;
    }
    const bool covered = Spanned(b, 0, 1), bridged = covered && Spanned(b, 1, 1);
    b.t.left = Spanned(b, -1, 0) || b.Cell(-2, 0) == great.column;
    b.t.right = Across(b.Cell(1, 0)) || b.Cell(1, 0) == great.column;
    if (own == great.forehead) {
        b._String_Add("_Forehead");
        b._String_Add(Stacked(!bridged));
    } else if (own == great.beam) {
        b._String_Add("_Beam");
        Torii__Sprite__Horizontal(b);
    } else if (own == great.top.top) {
        b._String_Add("_Top_Top");
        Crown(b);
    } else if (own == lintel.standard) {
        b._String_Add("_Top_Bottom_Standard");
        b._String_Add(Stacked(covered));
        Torii__Sprite__Horizontal(b);
    } else {
        const bool wide = own == lintel.mark._2_1;
        b._String_Add(wide ? Word("_Top_Bottom_Mark_2_1") : Word("_Top_Bottom_Mark_1_1"));
        b._String_Add(Stacked(wide ? bridged : covered));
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
