#include "blocks/hanging.h"
#include "blocks/rule.h"

// Pumpkin lanterns, skulls and spider webs.
namespace {

using namespace rules;
constexpr auto& shown = id.halloween;
constexpr auto& hidden = id.halloween.hide;
constexpr auto& pumpkin = shown.pumpkin_Lantern;
constexpr auto& pumpkin_Left = hidden.pumpkin_Lantern.left;

void Pumpkin(Block__Drawing& b) {
    constexpr Word shapes[] = {"_Handheld",    "_Small_Front", "_Small_Side", "_Middle_Front",
                               "_Middle_Side", "_Large_Front", "_Large_Side"};
    const int shape = in(pumpkin, b.t.id) ? place_in(pumpkin, b.t.id) : 2 * place_in(pumpkin_Left, b.t.id);
    b.Sprites__Set(2, Name("Tile_Pumpkin_Lantern") + shapes[shape]);
    b._Sprite_Color(b.State(1, 1) ? P::_yellow._3 : P::_grey._95, 1);
}

void Skull(Block__Drawing& b) {
    constexpr Color eyes[] = {P::_grey._95, P::red, P::_yellow._3, P::_green.light, P::_blue.light, P::white};
    b.Sprites__Set(2, b.t.id == shown.skull.front ? Word("Tile_Skull_Front") : Word("Tile_Skull_Right"));
    b._Sprite_Color(eyes[b.State(5, 2)], 1);
}

// A web is spun to the ceiling, and to the wall that it faces.
void Spider_Web(Block__Drawing& b) {
    using Is = Collider_Terms;
    const bool right = b.t.id == shown.spider_Web.right;
    const Colliders beside = Colliders_At(b, right ? 1 : -1, 0);
    const bool wall =
        right ? Is::Term__Collider__Border__Left__Solid(beside) : Is::Term__Collider__Border__Right__Solid(beside);
    const bool ceiling = Is::Term__Collider__Border__Bottom__Solid(Colliders_At(b, 0, 1));
    constexpr Word holds[2][2] = {{"_Single", "_Side"}, {"_Top", "_Top_Side"}};
    b.Sprite__Setup(1, Name("Tile_Spider_Web_Corner") + holds[ceiling][wall]);
}

constexpr Rule table[] = {
    {{pumpkin, pumpkin_Left}, painter(Pumpkin)},
    {{pumpkin, pumpkin_Left}, {.light = {.when = Item::dark_On, .color = Glow::yellow}}},
    {{pumpkin.handheld, pumpkin_Left.handheld}, {.light = {.size = 16, .at = {8, -13.5f}}}},
    {{pumpkin.small, pumpkin_Left.small}, {.light = {.size = 20, .at = {8, -12.5f}}}},
    {{pumpkin.middle, pumpkin_Left.middle}, {.light = {.size = 24, .at = {8, -12}}}},
    {{pumpkin.large, pumpkin_Left.large}, {.light = {.size = 32, .at = {8, -11}}}},
    {{shown.skull, hidden.skull}, painter(Skull)},
    {{shown.spider_Web, hidden.spider_Web}, {.draw = Spider_Web}},
};

}  // namespace

Theme Halloween_Things() { return {table}; }
