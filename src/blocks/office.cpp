/*
 * Describes office furniture in two ways. Water buckets, light tubes and blinds have draw
 * functions, because their words or colours depend on a neighbour or a state; chairs and
 * whiteboards are plain enough for a list of paints. Theme Office() hands over both lists.
 */
#include "blocks/rule.h"

namespace {

using namespace rules;
constexpr auto& office = id.office;
constexpr auto& chair = office.chair;

constexpr Color chair_Frame[] = {P::_grey._85};
constexpr Color chairs[][2] = {
    {P::_grey._55, P::_grey._45},           // grey
    {P::_red._2_5, P::_red._2},             // red
    {P::_orange.b._2_75, P::_orange.b._2},  // orange_B
    {P::_green.a._2_75, P::_green.a._2},    // green_A
    {P::_blue.b._2, P::_blue.b._1_25},      // blue_B
    {P::_purple.b._1_75, P::_purple.b._1},  // purple_B
    {P::_pink.b._1_75, P::_pink.b._1},      // pink_B
};
// The order is that of the ids, with three browns in a row. The assertion below ties the 17 rows
// to the number of blinds, but cannot notice two rows that are swapped.
constexpr Color blinds[][2] = {
    {P::_grey._30, P::white},                  // white
    {P::_grey._50, P::_grey._25},              // grey
    {P::_brown.b._2, P::_brown.b._1},          // brown_B.light
    {P::_brown.b._2_75, P::_brown.b._1_75},    // brown_B.middle
    {P::_brown.b._3_75, P::_brown.b._2_75},    // brown_B.dark
    {P::_red._2_5, P::_red._2},                // red
    {P::_orange.a._2_75, P::_orange.a._2},     // orange_A
    {P::_orange.b._3, P::_orange.b._2},        // orange_B
    {P::_yellow._3, P::_yellow._0_5},          // yellow
    {P::_green.a._3, P::_green.a._2},          // green_A
    {P::_green.b._2_75, P::_green.b._2_25},    // green_B
    {P::_greenblue._2, P::_greenblue._1_5},    // greenblue
    {P::_blue.a._1_5, P::_blue.a._1},          // blue_A
    {P::_blue.b._2, P::_blue.b._1_25},         // blue_B
    {P::_purple.a._1_25, P::_purple.a._0_75},  // purple_A
    {P::_pink.a._1_75, P::_pink.a._1},         // pink_A
    {P::_grey._85, P::_grey._75},              // black
};
static_assert(std::size(blinds) * count_of<Blinds_> == count_of<decltype(office.blinds)>);

// On a cooler a bucket stands on its head.
void Water_Bucket(Block__Drawing& b) {
    b.Sprite__Setup(1, "Tile_Water_Bucket");
    b._String_Add(b.Id_(0, -1) == office.water_Cooler.white ? Word("_Down") : Word("_Up"));
}

void Light_Tube(Block__Drawing& b) {
    constexpr Color tints[][2] = {{P::_grey._60, P::_grey._15}, {P::_grey._50, P::white}};
    // Used as an index into tints, so it must be 0 or 1. A yellow tube that is off takes the white
    // picture, greyed by the first pair; the yellow one appears only when lit.
    const int on = b.State(1, 1);
    b.Check__Horizontal();
    b.Sprites__Set(2, "Tile_Light_Tube");
    b._String_Add(on && b.t.id == office.light_Tube.yellow ? Word("_Yellow") : Word("_White"), 1);
    b.Directions_Horizontal();
    b._Sprite_Color(tints[on]);
}

void Blinds(Block__Drawing& b) {
    const auto [color, open] = digits<2>(place_in(office.blinds, b.t.id));
    // The two sprites swap roles: slats are sprite 0 when open and 1 when closed, and rest is the
    // other. Slats take the second colour of the pair and words for both directions. Rest takes
    // the first colour and a vertical word, which for closed blinds is just "_Bottom" with a blind
    // above and "_Top" without. Place 5 splits into colour 2, the light brown, and open.
    const int slats = open ? 0 : 1, rest = 1 - slats;
    b.Check__Omni();
    b.Sprites__Set(2, open ? Name("Tile_Blinds_Open") : Name("Tile_Blinds_Close"));
    const Word vertical = Direction_Vertical(b.t.top, b.t.bottom);
    b._String_Add(Direction_Horizontal(b.t.left, b.t.right), slats);
    b._String_Add(vertical, slats);
    b._String_Add(open ? vertical : b.t.top ? Word("_Bottom") : Word("_Top"), rest);
    b._Sprite_Color(blinds[color][0], rest);
    b._Sprite_Color(blinds[color][1], slats);
}

constexpr Paint::Layers seat{"_Back", "_Front_Back", "_Front_Front"};

// The front views are listed before the whole group of chairs, which leaves the right views to the
// second entry. The frame colour fills layer 0 of the seat, and the pair from chairs fills layers
// 1 and 2.
constexpr Paint paints[] = {
    {.of = every(chair, chair.grey, chair.grey.front),
     .name = "Tile_Office_Chair_Front",
     .layers = seat,
     .tints = {{chair_Frame}, {chairs, 1, 2}}},
    {.of = chair, .name = "Tile_Office_Chair_Right", .layers = seat, .tints = {{chair_Frame}, {chairs, 1, 2}}},
    {.of = office.hide.chair, .name = "Tile_Office_Chair_Right", .layers = seat, .tints = {{chair_Frame}, {chairs, 1}}},
    {.of = office.whiteboard, .name = "Tile_Whiteboard", .join = Paint::Join::sides},
};

constexpr Rule table[] = {
    {office.water_Bucket, painter(Water_Bucket)},
    {office.light_Tube, painter(Light_Tube)},
    {office.blinds, painter(Blinds)},
};

}  // namespace

Theme Office() { return {table, paints}; }
