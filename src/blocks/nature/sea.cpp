/*
 * Draws starfish, seashells and seagrass, and gives shells and some corals their light. Starfish
 * and shells find their colours by the place of the id in its group, and their hidden groups use
 * the same lists. Shells and seagrass also depend on their toggle state, which changes the number
 * of sprites or stops the animation.
 */
#include "blocks/rule.h"

// What lies and grows by the sea.
namespace {

using namespace rules;
constexpr auto& object = id.nature._object;
constexpr auto& coral = object.coral;

void Starfish(Block__Drawing& b) {
    constexpr int sizes = 2;
    // clang-format off
    constexpr Color colors[][2] = {
        {P::red, P::_red._1}, {P::_orange.a._3, P::_orange.a._1}, {P::_orange.b._3, P::_orange.b._1}, {P::_green.a._3, P::_green.a._1},
        {P::_green.b._3, P::_green.b._1}, {P::_blue.a._3, P::_blue.a._1}, {P::_blue.b._3, P::_blue.b._1}, {P::_purple.b._2, P::_purple.b._1},
        {P::_pink.a._2, P::_pink.a._1}, {P::_brown.a._2, P::_brown.a._1}, {P::_brown.b._2, P::_brown.b._1}, {P::_grey._20, P::white},
        {P::_grey._90, P::_grey._60},
    };
    // clang-format on
    static_assert(std::size(colors) * sizes == count_of<Starfish__>);
    // Two sizes share each colour, so the place splits into colour and size: place 5 is colour 2,
    // middle size. The assertion above keeps the list in step with the ids.
    const auto [color, middle] = digits<sizes>(place_in(object.starfish, object.hide.starfish, b.t.id));
    b.Sprites__Set(2, middle ? Word("Tile_Starfish_Middle") : Word("Tile_Starfish_Small"));
    b._Sprite_Color(colors[color]);
}

void Seashell(Block__Drawing& b) {
    // clang-format off
    constexpr Color colors[][3] = {                // inside; outside, back and front
        {P::_grey._65, P::_grey._15, P::white}, {P::_orange.b._3, P::skin, P::_yellow._1}, {P::_red._4, P::red, P::_red._2},
        {P::_orange.a._4, P::_orange.a._3, P::_orange.a._2}, {P::_orange.b._4, P::_orange.b._3, P::_orange.b._2},
        {P::_green.a._5, P::_green.a._4, P::_green.a._3}, {P::_green.b._5, P::_green.b._4, P::_green.b._3},
        {P::_blue.a._4, P::_blue.a._3, P::_blue.a._2}, {P::_blue.b._4, P::_blue.b._3, P::_blue.b._2},
        {P::_purple.b._3, P::_purple.b._2, P::_purple.b._1}, {P::_pink.a._3, P::_pink.a._2, P::_pink.a._1},
        {P::_brown.a._4, P::_brown.a._3, P::_brown.a._2}, {P::_brown.b._4, P::_brown.b._3, P::_brown.b._2},
        {P::_brown.b._5, P::_brown.b._4, P::_brown.b._3}, {P::_grey._90, P::_grey._85, P::_grey._70},
    };
    // clang-format on
    static_assert(std::size(colors) == count_of<Seashell_>);
    const auto& color = colors[place_in(object.seashell, object.hide.seashell, b.t.id)];
    const bool open = b.Toggle_State(1);
    b.Sprite__Setup(open ? 4 : 2, "Tile_Seashell_Small");
    // Counts up to the first outside sprite. An open shell has the inside at 0 and 1 and the
    // outside at 2 and 3; a closed one has only the outside, at 0 and 1. Pictures and colours of
    // the outside start from this number.
    int i = 0;
    if (open) {
        b._String_Add("_Inside_Back", i++);
        b._String_Add("_Inside_Front", i++);
        b._Sprite_Color({color[0], P::white});
    }
    b._String_Add("_Outside_Back", i);
    b._String_Add("_Outside_Front", i + 1);
    b._Sprite_Refresh(open + 1, i);
    b._Sprite_Refresh(open + 1, i + 1);
    b._Sprite_Color({color[1], color[2]}, i);
}

// Seagrass has a toggle state that tells whether it is under water (see the world's rules).
void Seagrass(Block__Drawing& b) {
    b.Sprite__Setup(1, "Tile_Seagrass_Green");
    // Out of water the name ends here: the grass neither joins its neighbours nor takes a step of
    // the animation.
    if (!b.Toggle_State()) return b._String_Add("_Static");
    b.Check__Vertical();
    b.Directions_Vertical();
    // The same animation is named in this tile's .moves in the table, so the two must be changed
    // together.
    b._Sprite_Refresh(b.Step(step.step_4.time_0_2));
}

constexpr Kinds seashells{object.seashell, object.hide.seashell};
// Both groups of shells share one row for when, size and colour of the light, and differ only in
// its place: 7.5 and 8.5 lie half a unit to either side of 8. Corals get nothing but light here.
constexpr Rule table[] = {
    {{object.starfish, object.hide.starfish}, painter(Starfish)},
    {seashells, painter(Seashell)},
    {seashells, {.light = {.when = Item::on, .size = 16, .color = Glow::white}}},
    {object.seashell, {.light = {.at = {7.5f, -12.5f}}}},
    {object.hide.seashell, {.light = {.at = {8.5f, -12.5f}}}},
    {object.seagrass, {.draw = Seagrass, .moves = {move(step.step_4.time_0_2, 1, 1)}}},

    {{coral.white, coral.yellow, coral.green_B, coral.greenblue, coral.blue_A, coral.blue_B},
     {.light = {.when = Item::dark_Or_Wet, .size = 32, .at = {8, -8.5f}}}},
    {coral.white, {.light = {.color = Glow::white}}},
    {coral.yellow, {.light = {.color = Glow::yellow}}},
    {{coral.green_B, coral.greenblue}, {.light = {.color = Glow::green}}},
    {{coral.blue_A, coral.blue_B}, {.light = {.color = Glow::blue}}},
};

}  // namespace

Theme Nature_Sea() { return {table}; }
