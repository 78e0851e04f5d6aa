/*
 * Draws campfires, torches and tents, and gives the fires their movement, sound and light.
 * `Campfire` and `Torch` read colour and build from an id's place and hand names and colour to
 * `Burn`, which sets wood and two flames for the current step. Tents are set out by rows of
 * `paints`, whose `then`, `Tent`, picks flaps and canvas by state.
 */
#include "blocks/nature/element.h"
#include "blocks/rule.h"

// Campfires, torches and tents.
namespace {

using namespace rules;
constexpr auto& village = id.village;
constexpr auto& camp = village.campfire;
constexpr auto& torch = village.torch;
constexpr auto& left = village.hide.torch;
constexpr auto camps = from(camp.yellow, camp.purple);

// Wood, and two flames that flicker on it.
void Burn(Block__Drawing& b, Name wood, Name fire, int color) {
    // The rule for the fires moves them by this same animation; change both together.
    const int now = b.Step(step.step_2.time_0_075);
    b.Sprite__Setup(3, wood);
    b._Set_Sprite_Name(fire + "_Back" + now, 1);
    b._Set_Sprite_Name(fire + "_Front" + now, 2);
    b._Sprite_Color(now == 1 ? P::white : P::_grey._15);
    Block__Nature__Element::Fire__Color(b, now, color, 1);
}

void Campfire(Block__Drawing& b) {
    constexpr Word sizes[] = {"_Small", "_Middle", "_Large"};
    // Each colour has three sizes in a row, and places count on past yellow: place 4 is 1 * 3 + 1,
    // the second colour in `_Middle`.
    const auto [color, size] = digits<3>(place_in(camp.yellow, b.t.id));
    Burn(b, "Tile_Campfire_Wood", Name("Tile_Campfire_Fire") + sizes[size], color);
}

// The left one is the right one, mirrored by its row.
void Torch(Block__Drawing& b) {
    // Left torches have one id per colour, so the place is the colour and `leans` is set by hand.
    // The others come in pairs, front and right: place 2 is colour 1 in front, place 3 is colour 1
    // leaning.
    const auto [color, leans] =
        in(left, b.t.id) ? std::array{place_in(left.yellow, b.t.id), 1} : digits<2>(place_in(torch.yellow, b.t.id));
    const Name name = leans ? Word("Tile_Torch_Right") : Word("Tile_Torch_Front");
    Burn(b, name + "_Wood", name + "_Fire", color);
}

// clang-format off
constexpr Color tent_Colors[][3] = {
    {P::_red._2_75, P::_red._3, P::_red._1_75},
    {P::_orange.a._3, P::_orange.a._3_25, P::_orange.a._1_75},
    {P::_orange.b._3_5, P::_orange.b._3_5, P::_orange.b._1_75},
    {P::_orange.b._2_75, P::_yellow._4, P::_yellow._2},
    {P::_green.b._3, P::_green.a._3_75, P::_green.a._2_25},
    {P::_green.b._3_25, P::_green.b._3_5, P::_green.b._2},
    {P::_blue.a._3, P::_blue.a._3_25, P::_blue.a._1},
    {P::_blue.b._2_5, P::_blue.b._2_75, P::_blue.b._1_25},
    {P::_purple.b._1_75, P::_purple.b._2, P::_purple.b._0_75},
    {P::_pink.a._1_75, P::_pink.a._2, P::_pink.a._0_75},
    {P::_brown.a._2_25, P::_brown.a._2_5, P::_brown.a._1},
    {P::_brown.b._1_25, P::_brown.b._1_75, P::_skin._2_75},
    {P::_grey._85, P::_grey._90, P::_grey._75},
    {P::_grey._40, P::_grey._45, P::white},
};
// clang-format on

// What a tent's state shows of those inside: the frames of its flaps and of its canvas, which may bulge to the left.
struct Look {
    int flaps, canvas;
    bool left = false;
};
// Indexed by state. States 2 and 3 share canvas picture 3, which is mirrored for 2.
constexpr Look small_Looks[] = {{1, 1}, {2, 2}, {2, 3, true}, {2, 3}};
constexpr Look middle_Looks[] = {{1, 1}, {2, 2}, {3, 3}, {1, 4}, {1, 4, true}, {1, 5}, {2, 6}, {2, 6, true}};

void Tent(Block__Drawing& b) {
    // The numbers given to `State` are the last places of the two tables, 3 of four rows and 7 of
    // eight; a longer table needs a higher one. A middle tent in state 4 gets flaps 1 and canvas
    // 4, mirrored.
    const Look look = in(village.tent.small, b.t.id) ? small_Looks[b.State(3)] : middle_Looks[b.State(7)];
    b._Sprite_Refresh(look.flaps, 2);
    b._Sprite_Refresh(look.canvas, 3);
    if (look.left) b.Mirror(3);
}

// A large green campfire gathers its painter, its movement with sound and `when`, its size 48 and
// its colour from four different rows.
constexpr Rule table[] = {
    {camps, painter(Campfire)},
    {{from(torch.yellow, torch.purple), from(left.yellow, left.purple)}, painter(Torch)},
    {{camps, from(torch.yellow, torch.purple), from(left.yellow, left.purple)},
     {.moves = {move(step.step_2.time_0_075)}, .sound = sound(noise.fire_Burn), .light = {.when = Item::dark}}},
    {every(camps, camp.yellow, camp.yellow.small), {.light = {.size = 24, .at = {8, -12}}}},
    {every(camps, camp.yellow, camp.yellow.middle), {.light = {.size = 32, .at = {8, -9}}}},
    {every(camps, camp.yellow, camp.yellow.large), {.light = {.size = 48, .at = {8, -8.5f}}}},
    {every(torch, torch.wood, torch.wood.front), {.light = {.size = 24, .at = {8, -6.5f}}}},
    {every(torch, torch.wood, torch.wood.right), {.light = {.size = 24, .at = {5, -6.5f}}}},
    {left, {.light = {.size = 24, .at = {11, -6.5f}}}},
    {{camp.yellow, torch.yellow, left.yellow}, {.light = {.color = Glow::yellow}}},
    {{camp.red, torch.red, left.red}, {.light = {.color = Glow::red}}},
    {{camp.green, torch.green, left.green}, {.light = {.color = Glow::green}}},
    {{camp.blue, torch.blue, left.blue}, {.light = {.color = Glow::blue}}},
    {{camp.purple, torch.purple, left.purple}, {.light = {.color = Glow::purple}}},
};

// Three colours starting at piece 1 cover pieces 1 to 3, so piece 0 gets none.
constexpr Paint paints[] = {
    {.of = village.tent.small, .name = "Tile_Tent_Small", .layers = 4, .tints = {{tent_Colors, 1}}, .then = Tent},
    {.of = village.tent.middle, .name = "Tile_Tent_Middle", .layers = 4, .tints = {{tent_Colors, 1}}, .then = Tent},
};

}  // namespace

Theme Village_Camp() { return {table, paints}; }
