/*
 * Describes leather and fabric sofas as paint rows, one for each shape. A row names the picture
 * layers and how neighbours join; the leather rows then run One_Tone or Two_Tone, which look up
 * the colours by the tile's place in its shape. The joining tests rest on the same layout: the
 * shapes hold their colours in one order, so ids of equal colour lie a multiple of the colour
 * count apart.
 */
#include "blocks/rule.h"

// Sofas are built from pieces in a row.
namespace {

using namespace rules;
constexpr auto& sofa = id.home.furniture.small.sofa;
constexpr auto& one = sofa.leather.one_Tone;
constexpr auto& two = sofa.leather.two_Tone.edge;

// Two shades of one leather, for the back and the front layer of a part.
struct Leather {
    Color back, front;
};
constexpr Leather red{P::_red._2_5, P::_red._1_75}, orange_A{P::_orange.a._3, P::_orange.a._2},
    orange_B{P::_orange.b._3, P::_orange.b._2}, green_A{P::_green.a._3, P::_green.a._2},
    green_B{P::_green.b._3, P::_green.b._2}, greenblue{P::_greenblue._2, P::_greenblue._1_25},
    blue_A_2{P::_blue.a._1_75, P::_blue.a._1}, blue_A_3{P::_blue.a._3, P::_blue.a._1_75},
    blue_B{P::_blue.b._2_5, P::_blue.b._1_5}, purple_B{P::_purple.b._2, P::_purple.b._1},
    pink_A_2{P::_pink.a._1_75, P::_pink.a._1}, pink_A_3{P::_pink.a._2_25, P::_pink.a._1_5},
    brown_A_2{P::_brown.a._2, P::_brown.a._1_25}, brown_A_4{P::_brown.a._4, P::_brown.a._3},
    brown_B_2{P::_brown.b._2, P::_brown.b._1}, brown_B_3{P::_brown.b._3, P::_brown.b._1_75},
    brown_B_4{P::_brown.b._3_75, P::_brown.b._3}, white{P::_grey._15, P::white}, grey_Light{P::_grey._45, P::_grey._30},
    grey_Dark{P::_grey._70, P::_grey._55}, black{P::_grey._85, P::_grey._75};

// Indexed by the tile's place in its shape, so the order is that of the ids. The size check below
// would not notice two entries that changed places.
constexpr Leather one_Tones[] = {brown_A_2, brown_B_2, brown_B_3, grey_Light, grey_Dark, black,    red,  green_A,
                                 green_B,   greenblue, blue_A_3,  blue_B,     pink_A_2,  pink_A_3, white};
// clang-format off
constexpr struct { Leather top, bottom = black; } two_Tones[] = {
    {brown_A_2, brown_A_4}, {brown_B_2, brown_B_4}, {red}, {orange_A}, {orange_B}, {green_A}, {green_B}, {greenblue},
    {blue_A_2}, {blue_B}, {purple_B}, {pink_A_2}, {brown_A_2}, {brown_B_2}, {brown_B_3}, {white}, {grey_Light},
    {grey_Dark}, {white, pink_A_2},
};
// clang-format on
constexpr Color fabrics[][4] = {
    {P::_grey._15, P::white, P::_brown.b._2, P::_brown.b._1},
    {P::_brown.a._1_5, P::_brown.a._0_5, P::_brown.b._2, P::_brown.b._1},
    {P::_grey._80, P::_grey._70, P::_brown.b._3, P::_brown.b._2},
};
// A single entry: the feet are the same brown under any leather.
constexpr Color feet[] = {P::_brown.a._4};
// The colours are counted on one shape; the other shapes must have as many, or the lookups and the
// joining tests would go astray.
constexpr int ones = count_of<decltype(one.foot)>, twos = count_of<decltype(two.arc)>;
static_assert(std::size(one_Tones) == ones && std::size(two_Tones) == twos);

// Pieces of one colour continue each other in any mix; chairs only their like.
bool one_tone_joins(int own, int other) {
    // With 15 colours, ids 30 apart are the same leather in another shape and join, while ids 31
    // apart do not. The sign of the difference doesn't matter, since only a remainder of 0 counts.
    // Chairs are in neither group and so stay out.
    return (in(one.edge, other) || in(one.foot, other)) && (own - other) % ones == 0;
}
// The group test is needed as well, because the id of some other tile can also lie a multiple of
// 19 away.
bool two_tone_joins(int own, int other) { return in(two, other) && (own - other) % twos == 0; }

void One_Tone(Block__Drawing& b) {
    const Leather& leather = one_Tones[b.t.place];
    // Colours the last two layers. A shape with two layers starts at sprite 0; one with feet has
    // three and starts at 1, which leaves the feet in sprite 0 their own tint.
    b._Sprite_Color({leather.back, leather.front}, b.t.number - 2);
}

void Two_Tone(Block__Drawing& b) {
    // A row that names no bottom takes black: place 2 is red over black, while place 18 is white
    // over pink.
    const auto& [top, bottom] = two_Tones[b.t.place];
    // The order is that of the layers in both two-tone rows, so the two must change together.
    b._Sprite_Color({top.back, top.front, bottom.back, bottom.front});
}

constexpr auto row = Paint::Join::row;
// clang-format off
constexpr Paint paints[] = {
    {.of = one.edge.straight, .name = "Tile_Home_Sofa_Leather_One_Tone_Edge_Straight", .layers = 2, .join = row,
     .joins = one_tone_joins, .then = One_Tone},
    {.of = one.edge.arc, .name = "Tile_Home_Sofa_Leather_One_Tone_Edge_Arc", .layers = 2, .join = row,
     .joins = one_tone_joins, .then = One_Tone},
    {.of = one.foot, .name = "Tile_Home_Sofa_Leather_One_Tone_Foot", .layers = 3, .join = row,
     .joins = one_tone_joins, .tints = {feet}, .then = One_Tone},
    {.of = one.chair.cube, .name = "Tile_Home_Sofa_Leather_One_Tone_Chair_Cube", .layers = 2, .join = row,
     .then = One_Tone},
    {.of = one.chair.foot, .name = "Tile_Home_Sofa_Leather_One_Tone_Chair_Foot", .layers = 3, .join = row,
     .tints = {feet}, .then = One_Tone},
    {.of = two.straight, .name = "Tile_Home_Sofa_Leather_Two_Tone",
     .layers = {"_Top_Back", "_Top_Front", "_Bottom_Edge_Straight_Back", "_Bottom_Edge_Straight_Front"}, .join = row,
     .joins = two_tone_joins, .then = Two_Tone},
    {.of = two.arc, .name = "Tile_Home_Sofa_Leather_Two_Tone",
     .layers = {"_Top_Back", "_Top_Front", "_Bottom_Edge_Arc_Back", "_Bottom_Edge_Arc_Front"}, .join = row,
     .joins = two_tone_joins, .then = Two_Tone},
    {.of = sofa.fabric, .name = "Tile_Home_Sofa_Fabric_Edge",
     .layers = {"_Top_Back", "_Top_Front", "_Bottom_Back", "_Bottom_Front"}, .join = row, .tints = {fabrics}},
};
// clang-format on

}  // namespace

// No rule table is needed: Items turns a paint row into a rule that sets Painted for the world and
// for menus.
Theme Home_Sofa() { return {.paints = paints}; }
