/*
 * Draws a bed lamp, off or on, and lights it in the dark. The id gives shade and base, the state
 * picks among their colours, and separate rules colour the light.
 */
#include "blocks/rule.h"

// The lamp beside a bed.
namespace {

using namespace rules;
constexpr auto& lamp = id.home._object.bed_Lamp;

constexpr Color bases[][2][2] = {
    // off and on
    {{P::_brown.b._4, P::_brown.b._3}, {P::_brown.b._3, P::_brown.b._2}},
    {{P::_grey._95, P::_grey._80}, {P::_grey._85, P::_grey._70}},
    {{P::_grey._40, P::_grey._15}, {P::_grey._30, P::white}},
};

void Bed_Lamp(Block__Drawing& b) {
    // Three bases to a shade: place 4 gives yellow 1 and base 1.
    const auto [yellow, base] = digits<3>(place_in(lamp, b.t.id));
    const int on = b.State(1, 1);
    b.Sprite__Setup(3, "Tile_Bed_Lamp");
    b._String_Add("_Bottom_Back", 0);
    b._String_Add("_Bottom_Front", 1);
    b._String_Add(on && yellow ? Word("_Top_Yellow") : Word("_Top_White"), 2);
    b._Sprite_Color(bases[base][on]);
    // Unlit, a yellow shade is the white picture with a yellow tint; lit, it has its own picture.
    b._Sprite_Color(on ? P::white : yellow ? P::_yellow._3_5 : P::_grey._30, 2);
}

constexpr Rule table[] = {
    {lamp, painter(Bed_Lamp)},
    {lamp, {.light = {.when = Item::dark_On, .size = 24, .at = {8, -8.5f}}}},
    {lamp.white, {.light = {.color = Glow::white}}},
    {lamp.yellow, {.light = {.color = Glow::yellow}}},
};

}  // namespace

Theme Home_Lamp() { return {table}; }
