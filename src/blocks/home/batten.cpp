#include "blocks/rule.h"

// Strips of moulding. The upright ones are turned by their rows, with the left end at the top.
namespace {

using namespace rules;
constexpr auto& batten = id.home.wallpaper.batten;

// clang-format off
constexpr Color colors[] = {
    P::_red._1, P::_red._2, P::_red._3, P::_red._4,
    P::_orange.a._1, P::_orange.a._2, P::_orange.a._3, P::_orange.a._4,
    P::_orange.b._1, P::_orange.b._2, P::_orange.b._3, P::_orange.b._4,
    P::_yellow._1, P::_yellow._2, P::_yellow._3, P::_yellow._4,
    P::_green.a._1, P::_green.a._2, P::_green.a._3, P::_green.a._4,
    P::_green.b._1, P::_green.b._2, P::_green.b._3, P::_green.b._4,
    P::_greenblue._1, P::_greenblue._2, P::_greenblue._3, P::_greenblue._4,
    P::_blue.a._1, P::_blue.a._2, P::_blue.a._3, P::_blue.a._4,
    P::_blue.b._1, P::_blue.b._2, P::_blue.b._3, P::_blue.b._4,
    P::_purple.a._1, P::_purple.a._2, P::_purple.a._2_5, P::_purple.a._3,
    P::_purple.b._1, P::_purple.b._2, P::_purple.b._2_5, P::_purple.b._3_25,
    P::_pink.a._0_5, P::_pink.a._1_5, P::_pink.a._2_5, P::_pink.a._3_5,
    P::_pink.b._0_5, P::_pink.b._1_5, P::_pink.b._2_5, P::_pink.b._3_5,
    P::_brown.a._1, P::_brown.a._2, P::_brown.a._2_75, P::_brown.a._3_5,
    P::_brown.b._1, P::_brown.b._2, P::_brown.b._3, P::_brown.b._4,
    P::white, P::_grey._30, P::_grey._50, P::_grey._70, P::_grey._85,
};
// clang-format on
static_assert(std::size(colors) == count_of<decltype(batten.horizontal)>);

void Batten(Block__Drawing& b) {
    const auto [upright, color] = digits<std::size(colors)>(place_in(batten, b.t.id));
    const bool before = (upright ? b.Id_(0, 1) : b.Id_(-1, 0)) == b.t.id;
    const bool after = (upright ? b.Id_(0, -1) : b.Id_(1, 0)) == b.t.id;
    b.Sprite__Setup(1, "Tile_Batten_Horizontal");
    b._String_Add(before == after ? Direction_Horizontal(before, after) : Word("_Left"));
    if (before && !after) b.Mirror(0);
    b._Sprite_Color(colors[color]);
}

constexpr Rule table[] = {{batten, painter(Batten)}};

}  // namespace

Theme Home_Batten() { return {table}; }
