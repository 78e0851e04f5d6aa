/*
 * Draws what stands or lies near a front door. Shoe racks and carpets are entries in paints, with
 * colour tables indexed by the place of the id, and some run a short step afterwards to fit their
 * neighbours. Shoes and umbrellas have painters of their own, because one id there combines
 * several choices, which Shoe::of and Umbrella::of take apart. The colours of those two come from
 * the character's clothing, so an item matches what is worn.
 */
#include "blocks/home/entrance.h"

#include "blocks/rule.h"
#include "character/dressing/colors/shoe.h"
#include "character/dressing/colors/umbrella.h"

// Shoes, umbrellas and carpets. The catalogue mirrors what faces left.
namespace {

using namespace rules;
constexpr auto& entrance = id.home.entrance;
constexpr auto& carpet = entrance.carpet;

// clang-format off
constexpr Color shoe_Racks[][2] = {
    {P::_brown.b._1, P::white}, {P::_brown.b._2, P::white}, {P::_brown.b._3, P::_grey._15},
    {P::_brown.b._4, P::_grey._15}, {P::_grey._85, P::_grey._15}, {P::_grey._5, P::white}, {P::_pink.a._1, P::white},
};
// The first colour is for the whole carpet, the second for the stripes. The three striped kinds
// share this table, so all three must list their 20 colours in this order.
constexpr Color striped[][2] = {
    {P::_red._4, P::red}, {P::_orange.a._4, P::_orange.a._3}, {P::_orange.b._4, P::_orange.b._3},
    {P::_yellow._4, P::_yellow._3}, {P::_green.a._4, P::_green.a._3}, {P::_green.b._4, P::_green.b._3},
    {P::_greenblue._3, P::_greenblue._2}, {P::_blue.a._3, P::_blue.a._2}, {P::_blue.b._3, P::_blue.b._2},
    {P::_purple.a._3, P::_purple.a._2}, {P::_purple.b._3, P::_purple.b._2}, {P::_pink.a._2, P::_pink.a._1},
    {P::_pink.b._2, P::_pink.b._1}, {P::_brown.a._2, P::_brown.a._1}, {P::_brown.b._2, P::_brown.b._1},
    {P::_grey._15, P::white}, {P::_grey._50, P::_grey._30}, {P::_grey._65, P::_grey._50}, {P::_grey._80, P::_grey._70},
    {P::_grey._95, P::_grey._85},
};
// The first colour is for the _Full layer, the second for the _Color layer that lies within it.
constexpr Color plain[][2] = {
    {P::red, P::_red._2}, {P::_orange.a._3, P::_orange.a._2}, {P::_orange.b._3, P::_orange.b._2},
    {P::_yellow._3, P::_yellow._1}, {P::_green.a._3, P::_green.a._2}, {P::_green.b._3, P::_green.b._2},
    {P::_greenblue._2, P::_greenblue._1}, {P::_blue.a._3, P::_blue.a._2}, {P::_blue.b._2, P::_blue.b._1},
    {P::_purple.a._2, P::_purple.a._1}, {P::_purple.b._2, P::_purple.b._1}, {P::_pink.a._2, P::_pink.a._1},
    {P::_pink.b._2, P::_pink.b._1}, {P::_brown.a._2, P::_brown.a._1}, {P::_brown.b._2, P::_brown.b._1},
    {P::white, P::white}, {P::_grey._30, P::_grey._15}, {P::_grey._50, P::_grey._30}, {P::_grey._70, P::_grey._50},
    {P::_grey._95, P::_grey._70},
};
// These 19 rows do not line up with the tables above, as there is none for orange.b: row 2 is
// yellow here but orange.b in plain. The third layer of these carpets gets its single colour from
// the array named yellow.
constexpr Color yellow_Edged[][2] = {
    {P::red, P::_orange.b._3}, {P::_orange.a._3, P::_orange.b._2}, {P::_yellow._3, P::_orange.b._2},
    {P::_green.a._3, P::_orange.b._2}, {P::_green.b._3, P::_orange.b._2}, {P::_greenblue._2, P::_orange.b._2},
    {P::_blue.a._3, P::_orange.b._2}, {P::_blue.b._3, P::_orange.b._3}, {P::_purple.a._2, P::_orange.b._3},
    {P::_purple.b._2, P::_orange.b._3}, {P::_pink.a._2, P::_orange.b._2}, {P::_pink.b._2, P::_orange.b._2},
    {P::_brown.a._2, P::_orange.b._2}, {P::_brown.b._2, P::_orange.b._2}, {P::white, P::_orange.b._2},
    {P::_grey._30, P::_orange.b._2}, {P::_grey._50, P::_orange.b._2}, {P::_grey._70, P::_orange.b._3},
    {P::_grey._95, P::_orange.b._3},
};
// Also 19 rows, but here it is white that has none, so neither edged table can stand in for the
// other. The third layer gets no tint from the paint entry.
constexpr Color white_Edged[][2] = {
    {P::red, P::_red._1}, {P::_orange.a._3, P::_orange.a._1}, {P::_orange.b._3, P::_orange.b._1},
    {P::_yellow._3, P::_yellow._1}, {P::_green.a._3, P::_green.a._1}, {P::_green.b._3, P::_green.b._1},
    {P::_greenblue._2, P::_greenblue._1}, {P::_blue.a._3, P::_blue.a._1}, {P::_blue.b._2, P::_blue.b._1},
    {P::_purple.a._2, P::_purple.a._1}, {P::_purple.b._2, P::_purple.b._1}, {P::_pink.a._2, P::_pink.a._1},
    {P::_pink.b._2, P::_pink.b._1}, {P::_brown.a._2, P::_brown.a._1}, {P::_brown.b._2, P::_brown.b._1},
    {P::_grey._30, P::_grey._15}, {P::_grey._50, P::_grey._30}, {P::_grey._70, P::_grey._50},
    {P::_grey._95, P::_grey._50},
};
// clang-format on
constexpr Color yellow[] = {P::_yellow._3};

// A pair and a single shoe differ only in the number at the end of the name. Layers and colours
// are the same, so a shoe that is left over keeps the look of its pair.
void Shoe__Set(Block__Drawing& b) {
    constexpr Word kinds[] = {"Tile_Shoe_Flip_Flop", "Tile_Shoe_Sandal", "Tile_Shoe_Slipper"};
    const auto [kind, color, pair] = Shoe::of(b.t.id);
    b.Sprites__Set(kind == Shoe::flip_Flop ? 3 : 4, Name(kinds[kind]) + (pair ? 2 : 1));
    // Takes one colour from the shoe's row for each layer, so a row needs at least four for
    // sandals and slippers.
    for (int i = 0; i < b.t.number; ++i) b._Sprite_Color(colors::shoe[color][i], i);
    // The third layer of a flip-flop is dark whatever the colour. This has to follow the loop,
    // which has just tinted that layer from the row.
    if (kind == Shoe::flip_Flop) b._Sprite_Color(P::_grey._95, 2);
}

// A shoe rack keeps its lid unless the row above covers it and its neighbours.
void Shoe_Rack(Block__Drawing& b) {
    // Fills in the neighbour flags, diagonals included, that the next line reads.
    b.Check__Ninebox();
    // A side without a neighbour asks for nothing above it. With a rack above and one to the
    // right, but none above that right one, the lid stays, as it would otherwise break off in the
    // middle of the row.
    const bool covered = b.t.top && (!b.t.left || b.t.top_Left) && (!b.t.right || b.t.top_Right);
    b._Strings_Add(covered ? Word("_Bottom") : Word("_Top"));
    // The ending for the sides is added after _Top or _Bottom, and the sprite names need that
    // order.
    b.Directions_Horizontal();
}

// Handles four cases in turn: an empty rack, an umbrella in a rack, an open one and a closed one.
// The last three share the tint at the end, so each must have the stick and the two umbrella
// colours as layers 0 to 2.
void Umbrella__Set(Block__Drawing& b) {
    // Indexed by Umbrella::rack: 0 to 3 are the frames, 4 and 5 the buckets.
    constexpr Word racks[] = {"_Frame_Black",        "_Frame_Grey",        "_Frame_Brown_B_Light",
                              "_Frame_Brown_B_Dark", "_Bucket_Grey_Black", "_Bucket_Black_Yellow"};
    constexpr float lean = 15;
    const auto [color, rack, open, left] = Umbrella::of(b.t.id);
    const auto rack_Name = [&] { return Name("Tile_Umberlla_Rack") + racks[rack]; };
    // An empty rack has no colour, and -1 would be no valid index into colors::umbrella, so it
    // leaves before the tint.
    if (color < 0) return b.Sprite__Setup(1, rack_Name());

    if (rack >= 0) {
        // All four layers get the umbrella's name first; the fourth is then renamed to the rack.
        // Since the tint below covers three layers, the rack keeps its own look.
        b.Sprite__Setup(4, "Tile_Umberlla_Combine");
        b._String_Add("_Back", 0);
        b._String_Add("_Middle", 1);
        b._String_Add("_Front", 2);
        b._Set_Sprite_Name(rack_Name(), 3);
    } else if (open) {
        // The side is not read here: one that opens to the left uses the same sprite.
        b.Sprites__Set(3, "Tile_Umberlla_Open_Right");
    } else {
        b.Sprites__Set(3, "Tile_Umberlla_Close");
        // A closed umbrella is tilted as a whole, 15 one way or the other, so its three layers
        // need the same angle.
        for (auto& piece : b.from(0)) piece.angle = left ? lean : -lean;
    }
    b._Sprite_Color({colors::umbrella_stick, colors::umbrella[color][0], colors::umbrella[color][1]});
}

// The inner colour of a plain carpet depends on the neighbours left and right. The index 1 is the
// _Color layer; the _Full layer below keeps its name.
void Carpet__Color(Block__Drawing& b) {
    b.Check__Horizontal();
    b.Directions_Horizontal(1);
}

// clang-format off
constexpr Paint paints[] = {
    {.of = entrance.shoe_Rack, .name = "Tile_Shoe_Rack", .layers = {"_Frame", "_Shoes"}, .tints = {shoe_Racks},
     .then = Shoe_Rack},
    {.of = carpet.stripe._1, .name = "Tile_Carpet", .layers = {"_Full", "_Stripe_1"}, .tints = {striped}},
    {.of = carpet.stripe._2, .name = "Tile_Carpet", .layers = {"_Full", "_Stripe_2"}, .tints = {striped}},
    {.of = carpet.stripe._4, .name = "Tile_Carpet_Stripe_4", .layers = 2, .tints = {striped}},
    {.of = carpet.color_, .name = "Tile_Carpet", .layers = {"_Full", "_Color"}, .tints = {plain},
     .then = Carpet__Color},
    {.of = carpet.side.yellow, .name = "Tile_Carpet_Side", .layers = 3, .join = Paint::Join::row,
     .tints = {yellow_Edged, {yellow, 2}}},
    {.of = carpet.side.white, .name = "Tile_Carpet_Side", .layers = 3, .join = Paint::Join::row,
     .tints = {white_Edged}},
};
// clang-format on

constexpr Rule table[] = {
    {{Shoe::pairs, Shoe::singles}, painter(Shoe__Set)},
    {{Umbrella::shown, Umbrella::hidden}, painter(Umbrella__Set)},
};

}  // namespace

// Shoes and umbrellas enter through table, shoe racks and carpets through paints.
Theme Home_Entrance() { return {table, paints}; }
