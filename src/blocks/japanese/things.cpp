/*
 * Draws small Japanese objects, mostly through rows in paints that name the picture, its layers
 * and its tints. Where an id stands for a combination, a function given as .then splits it into
 * parts and adds the colours or words for single layers. The order of those layers in paints must
 * therefore match the order used in the functions. Only the cat has a painter of its own, because
 * it moves.
 */
#include "blocks/japanese/instruments.h"
#include "blocks/rule.h"
#include "character/dressing/colors/kendama.h"
#include "character/dressing/colors/reign_title.h"

// Lucky cats, cushions, toys and drums.
namespace {

using namespace rules;
constexpr auto& things = id.japanese._object;
constexpr auto& cat = things.maneki_Neko;

void Maneki_Neko(Block__Drawing& b) {
    constexpr Word coats[] = {"_White", "_Yellow", "_Black"};
    // The pictures for the six steps: the paw passes 2 on the way to 3 and again on the way back,
    // so four pictures are enough. Step 4 reads entry 3, which is picture 2.
    constexpr int beckons[] = {1, 2, 3, 2, 1, 4};
    b.Sprite__Setup(1, Name("Tile_Maneki_Neko") + coats[place_in(cat, b.t.id)]);
    if (b.State(1)) b._Sprite_Refresh(beckons[b.Step(step.step_6.time_0_2) - 1]);
}

constexpr Color cushions[][2] = {
    {P::_red._3, P::_red._4},
    {P::_orange.a._3, P::_orange.a._3_75},
    {P::_orange.b._3, P::_orange.b._3_75},
    {P::_green.a._3, P::_green.a._3_75},
    {P::_green.b._3, P::_green.b._3_75},
    {P::_greenblue._2_75, P::_greenblue._3_75},
    {P::_blue.b._2_75, P::_blue.b._3_5},
    {P::_purple.b._2_5, P::_purple.b._3_25},
    {P::_pink.b._1_75, P::_pink.b._2_5},
    {P::_brown.b._3, P::_brown.b._4},
    {P::_grey._75, P::_grey._85},
    {P::_grey._50, P::_grey._65},
};
// The stacked cushions use these colours as well, so a change to the list affects both groups.
static_assert(std::size(cushions) == count_of<decltype(things.cushion_Kneel.single)>);

void Temple_Block__Color(Block__Drawing& b) {
    // The colours go to the three layers in this order, for the right and the left form alike.
    const auto [base, block, bell] = Temple_Block::Of(b.t.id);
    b._Sprite_Color({base, block, bell});
}

void Kendama__Color(Block__Drawing& b) {
    // The ball is the remainder and changes fastest from id to id. With n balls to a body, place n
    // + 2 is body 1 with ball 2.
    const auto [body, ball] = digits<count_of<Kendama_>>(b.t.place);
    const auto [dark, middle, light] = colors::kendama_ball[ball];
    // The first colour is for the main layer, the other three for the back, middle and front of
    // the ball.
    b._Sprite_Color({colors::kendama(body, ball)[1], dark, middle, light});
}

void Reign_Title__Era(Block__Drawing& b) {
    constexpr Word eras[] = {"_Neiwa", "_Heisei", "_Silyouwa"};
    // Ids are grouped by era, with all colours of one era in a row, so the whole part of the
    // division is the era. Only layer 1 depends on it.
    b._String_Add(eras[b.t.place / count_of<Reign_Title_>], 1);
}

void Taiko__Parts(Block__Drawing& b) {
    // Both lists are indexed by the values of Taiko's enums and must keep their order.
    constexpr Word sides[] = {"_Red", "_Brown_B", "_Black", "_Soul"};
    constexpr Word surfaces[] = {"_Orange_B", "_White", "_Soul", ""};
    const auto [side, surface] = Taiko::Of(b.t.id);
    b._String_Add(sides[static_cast<int>(side)], 0);
    b._String_Add(surfaces[static_cast<int>(surface)], 1);
    // The frame has just two pictures: red goes with red sides, and brown serves for every other
    // side.
    b._String_Add(side == Taiko::Side::red ? Word("_Red") : Word("_Brown_B"), 2);
}

// clang-format off
constexpr Paint paints[] = {
    {.of = things.cushion_Kneel.single, .name = "Tile_Cushion_Kneel_Single", .layers = 2, .tints = {cushions},
     .frames = {.states = 2, .first = 1}},
    {.of = things.cushion_Kneel.stack_Up, .name = "Tile_Cushion_Kneel_Stack_Up", .layers = 2, .tints = {cushions}},
    {.of = {Temple_Block::right, Temple_Block::left}, .name = "Tile_Temple_Block", .layers = 3,
     .then = Temple_Block__Color},
    {.of = things.kendama, .name = "Tile_Kendama", .layers = {"_Main", "_Ball_Back", "_Ball_Middle", "_Ball_Front"},
     .then = Kendama__Color},
    {.of = things.reign_Title, .name = "Tile_Japanese_Reign_Title", .layers = 2, .tints = {colors::reign_title},
     .then = Reign_Title__Era},
    {.of = things.taiko, .name = "Tile_Taiko", .layers = {"_Drum_Back", "_Drum_Front", "_Frame", "_Stand"},
     .then = Taiko__Parts},
};
// clang-format on

constexpr Rule table[] = {
    {from(cat.white, cat.black), {.draw = Maneki_Neko, .icon = Maneki_Neko, .moves = {move(step.step_6.time_0_2, 1)}}},
};

}  // namespace

Theme Japanese_Things() { return {table, paints}; }
