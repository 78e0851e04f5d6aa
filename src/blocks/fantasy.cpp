/*
 * Paints treasure boxes and castle banners from layered sprites tinted by tables of colours. A box
 * id is first reduced to its silver counterpart, so gold and silver share their colours. A banner
 * piece looks at its neighbours through Banner::same: the top piece adds a pole, the bottom piece
 * adds the shaped end, and those between are plain cloth.
 */
#include "blocks/fantasy.h"

#include "blocks/rule.h"

// Treasure boxes and the banners of castles.
namespace {

using namespace rules;
constexpr auto& box = id.fantasy.treasure_Box;

// Rows go by place in box.silver. Red and orange have front pictures of their own, so their second
// tint is white, which changes nothing.
constexpr Color boxes[][2] = {
    {P::_brown.b._2_75, P::_brown.b._1}, {P::_red._2_5, P::white},       {P::_orange.b._3, P::white},
    {P::_green.b._4, P::_green.b._2},    {P::_blue.b._3, P::_blue.b._1}, {P::_purple.b._2_5, P::_purple.b._1},
    {P::_pink.b._2_5, P::_pink.b._1},    {P::_grey._85, P::_grey._55},
};

void Treasure_Box(Block__Drawing& b) {
    const bool golden = in(box.golden, b.t.id);
    // Golden boxes start at red, not at the first silver colour: golden place 2 becomes silver.red
    // + 2, and its row is then found among the silver ones.
    const int wood = golden ? box.silver.red + place_in(box.golden, b.t.id) : b.t.id;
    b.Sprite__Setup(3, "Tile_Treasure_Box");
    b._String_Add(golden ? Word("_Golden") : Word("_Silver"), 0);
    b._String_Add("_Back", 1);
    b._String_Add("_Front", 2);
    if (wood == box.silver.red) b._String_Add("_Red", 2);
    if (wood == box.silver.orange_B) b._String_Add("_Orange_B", 2);
    b._Sprites_Refresh(b.State(1) + 1);
    b._Sprite_Color(boxes[place_in(box.silver, wood)], 1);
}

constexpr Color gold = P::_orange.b._3, white = P::white, black = P::_grey._95;
// The border, then the cloth.
// clang-format off
constexpr Color banners[][2] = {
    {gold, P::_red._3}, {gold, P::_blue.b._3}, {gold, P::_green.b._4}, {gold, P::_purple.b._3}, {gold, P::_pink.a._3},
    {gold, P::_brown.b._4}, {gold, black},
    {P::_yellow._3, gold},
    {P::red, black}, {P::_orange.a._3, black}, {P::_green.a._3, black}, {P::_green.b._3, black},
    {P::_greenblue._2, black}, {P::_blue.a._2, black}, {P::_blue.b._2_5, black}, {P::_purple.a._2, black},
    {P::_pink.a._2, black},
    {white, P::red}, {white, P::_orange.a._3}, {white, gold}, {white, P::_green.a._3}, {white, P::_green.b._3},
    {white, P::_greenblue._2}, {white, P::_blue.a._2}, {white, P::_blue.b._2}, {white, P::_purple.b._2},
    {white, P::_pink.a._1}, {white, P::_brown.b._2}, {white, black},
    {P::_grey._30, white}, {P::_grey._30, black},
    {black, P::red}, {black, P::_orange.a._3}, {black, gold}, {black, P::_yellow._3}, {black, P::_green.a._3},
    {black, P::_green.b._3}, {black, P::_greenblue._2}, {black, P::_blue.a._2}, {black, P::_blue.b._2},
    {black, P::_purple.a._2}, {black, P::_pink.a._2}, {black, P::_brown.a._2}, {black, P::_brown.b._2}, {black, white},
};
// clang-format on
static_assert(std::size(banners) == Banner::colors);

// Large poles join whatever hangs on them.
bool pole_beside(const Block__Drawing& b, int side) {
    // A large neighbour counts when the piece at offset 1 from it belongs to another banner or
    // none, for then it is a top piece and has a pole to join.
    const int other = b.Id_(side, 0);
    return in(Banner::large, other) && !Banner::same(other, b.Id_(side, 1));
}

// The lowest piece gives the banner its end.
void Flag__Standard(Block__Drawing& b) {
    constexpr Word shapes[] = {"_Shield", "_Arrow_Concave", "_Arrow_Convex"};
    const bool is_Large = in(Banner::large, b.t.id);
    // The place is shape * 2 * colors + variant * colors + color. With 45 colours, place 100 is
    // shape 1, variant 0, colour 10. Colour is the last digit, which is why Banner::same can
    // compare ids modulo colors.
    const auto [shape, variant, color] =
        digits<2, Banner::colors>(place_in(is_Large ? Banner::large : Banner::small, b.t.id));
    b.Check__Vertical([&](int other) { return Banner::same(b.t.id, other); });
    // Without a pole the cloth begins at sprite 0, with one at sprite 1; the calls below count
    // from here.
    const int border = b.t.top ? 0 : 1;
    b.Sprite__Setup(border + 2, Name("Tile_Flag_Castle_Standard") + (is_Large ? 2 : 1));
    if (!b.t.top) {
        b._String_Add("_Pole");
        if (is_Large) b._String_Add(Direction_Horizontal(pole_beside(b, -1), pole_beside(b, 1)));
        b._Sprite_Color(P::_grey._60);
    }
    // Has to come before the border and main words, as the shape and its number stand ahead of
    // them in the picture names.
    if (!b.t.bottom)
        for (auto& piece : b.from(border)) piece.name = piece.name + shapes[shape] + (variant + 1);
    b._String_Add("_Flag_Border", border);
    b._String_Add("_Flag_Main", border + 1);
    b.Directions_Vertical(border);
    b._Sprite_Color(banners[color], border);
}

constexpr Rule table[] = {
    {box, painter(Treasure_Box)},
    {{Banner::small, Banner::large}, painter(Flag__Standard)},
};

}  // namespace

Theme Fantasy() { return {table}; }
