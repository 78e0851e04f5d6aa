/*
 * Draws sand castles with a painter, and buckets and shovels from a table of paints. A castle's id
 * holds its size, stick, flag and direction as digits, while the picture of its flag also depends
 * on the clock, so the castles have a second rule for their moves. The toys need no function of
 * their own: their colours are found by the order of the ids and laid on the layers by position.
 */
#include "blocks/rule.h"

// Sand castles, and the toys that build them. The catalogue mirrors those that face left.
namespace {

using namespace rules;
constexpr auto& castle = id.beach.sand_Castle;
constexpr auto& toy = id.beach.sand_Toy;
constexpr auto& hide = id.beach.hide;

// The length of this array is a digit base in Sand_Castle, so adding or dropping a colour changes
// how all the castle ids are read. The ids must change with it.
constexpr Color flags[] = {P::red,           P::_orange.b._3, P::_yellow._3, P::_green.a._3,  P::_green.b._3,
                           P::_greenblue._2, P::_blue.a._2,   P::_blue.b._3, P::_purple.b._2, P::_pink.a._1,
                           P::_brown.b._2,   P::white,        P::_grey._50,  P::_grey._95};
constexpr Color sand[] = {P::_brown.b._1};
constexpr Color buckets[][2] = {
    {P::red, P::_red._2},
    {P::_orange.a._3, P::_orange.a._2},
    {P::_orange.b._3, P::_orange.b._2},
    {P::_yellow._3, P::_yellow._1},
    {P::_green.a._3, P::_green.a._2},
    {P::_green.b._3, P::_green.b._2},
    {P::_greenblue._2, P::_greenblue._1},
    {P::_blue.a._3, P::_blue.a._2},
    {P::_blue.b._2, P::_blue.b._1},
    {P::_purple.b._2, P::_purple.b._1},
    {P::_pink.a._2, P::_pink.a._1},
    {P::_brown.b._2, P::_brown.b._1},
    {P::_grey._15, P::white},
    {P::_grey._50, P::_grey._30},
    {P::_grey._85, P::_grey._70},
};
constexpr Color shovels[][2] = {
    {P::_red._4, P::red},
    {P::_orange.a._4, P::_orange.a._3},
    {P::_orange.b._4, P::_orange.b._3},
    {P::_orange.b._3, P::_yellow._3},
    {P::_green.a._4, P::_green.a._3},
    {P::_green.b._4, P::_green.b._3},
    {P::_greenblue._4, P::_greenblue._2},
    {P::_blue.a._4, P::_blue.a._3},
    {P::_blue.b._3, P::_blue.b._2},
    {P::_purple.b._3, P::_purple.b._2},
    {P::_pink.a._3, P::_pink.a._2},
    {P::_brown.b._3, P::_brown.b._2},
    {P::_grey._15, P::white},
    {P::_grey._50, P::_grey._30},
    {P::_grey._85, P::_grey._70},
};

void Sand_Castle(Block__Drawing& b) {
    // The last digit runs fastest: place = 56 * middle + 28 * white_Stick + 2 * flag + leftward.
    // Place 61 is 56 + 0 + 4 + 1: a middle castle, a skin-coloured stick, flag 2 (_yellow._3),
    // facing left.
    const auto [middle, white_Stick, flag, leftward] =
        digits<2, std::size(flags), 2>(place_in(castle, hide.sand_Castle, b.t.id));
    b.Sprite__Setup(3, Name("Tile_Sand_Castle") + (middle ? Word("_Middle") : Word("_Small")));
    b._String_Add("_Stick", 0);
    b._String_Add("_Castle", 1);
    b._String_Add("_Flag", 2);
    // Only the flag depends on the direction. The middle castle has a picture for each side; the
    // small one has a single picture, which is mirrored.
    if (middle) b._String_Add(leftward ? Word("_Left") : Word("_Right"), 2);
    else if (leftward) b.Mirror(2);
    // The moves rule in the table names this same step, so change the two together.
    b._Sprite_Refresh(b.Step(step.step_2.time_0_1), 2);
    b._Sprite_Color({white_Stick ? P::white : P::skin, P::white, flags[flag]});
}

// The order matters to the tints: sand colours layer 0, and the bucket pairs start at layer 1.
constexpr Paint::Layers filled{"_Sand", "_Back", "_Front"};
// clang-format off
constexpr Paint paints[] = {
    {.of = {toy.bucket_Shovel, hide.sand_Toy.bucket_Shovel}, .name = "Tile_Sand_Bucket_Shovel_Right", .layers = filled,
     .tints = {sand, {buckets, 1}}},
    {.of = toy.bucket, .name = "Tile_Sand_Bucket", .layers = filled, .tints = {sand, {buckets, 1}}},
    {.of = {toy.shovel, hide.sand_Toy.shovel}, .name = "Tile_Sand_Shovel", .layers = 2, .tints = {shovels}},
};
// clang-format on

constexpr Rule table[] = {
    {{castle, hide.sand_Castle}, painter(Sand_Castle)},
    {{castle, hide.sand_Castle}, {.moves = {move(step.step_2.time_0_1)}}},
};

}  // namespace

Theme Beach_Sand() { return {table, paints}; }
