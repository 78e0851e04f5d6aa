/*
 * Picks the sprite and tint of a curtain cell from its own id and one neighbour's. Draw decodes
 * the id once through Curtain::of and hands the result to one of three painters. A full open piece
 * looks at the cell below, a shorter open piece or a gathered one at the cell above. The tint
 * comes last and depends on the colour alone.
 */
#include "blocks/home/curtain.h"

#include "blocks/rule.h"

namespace {

using namespace rules;

// clang-format off
constexpr Color colors[] = {
    P::_red._1_75, P::_red._2_75, P::_red._3_75,
    P::_orange.a._1_75, P::_orange.a._2_75, P::_orange.a._3_75,
    P::_orange.b._1_75, P::_orange.b._2_75, P::_orange.b._3_75,
    P::_yellow._2, P::_yellow._3, P::_yellow._4,
    P::_green.a._1_75, P::_green.a._2_75, P::_green.a._3_75,
    P::_green.b._1_75, P::_green.b._2_75, P::_green.b._3_75,
    P::_greenblue._0_75, P::_greenblue._2, P::_greenblue._3_5,
    P::_blue.a._1, P::_blue.a._2, P::_blue.a._3_5,
    P::_blue.b._1_25, P::_blue.b._2_25, P::_blue.b._3_25,
    P::_purple.a._0_75, P::_purple.a._1_75, P::_purple.a._2_5,
    P::_purple.b._1, P::_purple.b._1_75, P::_purple.b._2_5,
    P::_pink.a._0_75, P::_pink.a._1_75, P::_pink.a._2_5,
    P::_pink.b._0_75, P::_pink.b._1_75, P::_pink.b._2_5,
    P::_brown.a._1_75, P::_brown.a._2_5, P::_brown.a._3_25,
    P::_brown.b._1_5, P::_brown.b._2_5, P::_brown.b._3_5,
    P::white, P::_grey._30, P::_grey._50, P::_grey._70, P::_grey._85,
};
// clang-format on
static_assert(std::size(colors) == count_of<decltype(Curtain::all.hide)>);

void Open__Full(Block__Drawing& b, Curtain own) {
    const Curtain below = Curtain::of(b.Id_(0, -1));
    b.Check__Top();
    // A cell without a curtain decodes to colour -1 and piece none, so it never counts as a
    // continuation. The comparison with quarter relies on the enum order, where the four open
    // pieces come first.
    b.t.bottom = below.color == own.color && below.piece <= Curtain::quarter;
    b.Sprite__Setup(1, "Tile_Curtain_Open_Full");
    b.Directions_Vertical();
    if (below.piece == Curtain::close_Left) b._String_Add("_Joint_Left");
    if (below.piece == Curtain::close_Right) b._String_Add("_Joint_Right");
}

void Open__Partly(Block__Drawing& b, Curtain own) {
    constexpr Word lengths[] = {"_Three_Quarters", "_Half", "_Quarter"};
    // Pieces 1 to 3 map to entries 0 to 2: half is 2, and 2 - 1 picks _Half. A full piece would
    // give -1, so Draw has to take it out first.
    b.Sprite__Setup(1, Name("Tile_Curtain_Open") + lengths[own.piece - Curtain::three_Quarters]);
    // The piece is the last digit of the id, so subtracting it gives the full open piece of the
    // same colour. Only below that one is this the lower end of a longer curtain.
    b._String_Add(b.Id_(0, 1) == b.t.id - own.piece ? Word("_Bottom") : Word("_Single"));
}

// The right one is the left one, mirrored by its row.
void Close(Block__Drawing& b, Curtain own) {
    const int above = b.Id_(0, 1);
    // A gathered curtain continues its own id above, but it may hang from a full piece of any
    // colour.
    const bool hangs = above == b.t.id || Curtain::of(above).is_Full();
    b.Sprite__Setup(1, "Tile_Curtain_Close");
    b._String_Add(own.piece == Curtain::close_Full ? Word("_Full") : Word("_Left"));
    b._String_Add(hangs ? Word("_Bottom") : Word("_Top"));
}

void Draw(Block__Drawing& b) {
    const Curtain own = Curtain::of(b.t.id);
    if (own.piece == Curtain::open_Full) Open__Full(b, own);
    else if (own.piece <= Curtain::quarter) Open__Partly(b, own);
    else Close(b, own);
    // For close_Right the colour is the place among the hidden ids, hence the check of this
    // array's length against all.hide.
    b._Sprite_Color(colors[own.color]);
}

constexpr Rule table[] = {{Curtain::all, painter(Draw)}};

}  // namespace

Theme Home_Curtain() { return {table}; }
