#include "blocks/rule.h"

// Fences, bales of straw and what grows in the field.
namespace {

using namespace rules;
constexpr auto& village = id.village;
constexpr auto& fence = village.fence;

constexpr Color fence_Colors[] = {P::white,       P::_brown.b._0, P::_brown.b._1, P::_brown.b._2,
                                  P::_brown.b._3, P::_brown.a._1, P::_brown.a._2, P::_brown.a._3};

// Only the uppermost fence has tips.
void Tips(Block__Drawing& b) { b._String_Add(b.Id_(0, 1) == b.t.id ? Word("_Bottom") : Word("_Top")); }

void Sparse(Block__Drawing& b) {
    Tips(b);
    b.Check__Horizontal();
    b.Directions_Horizontal();
}

void Straw_Block(Block__Drawing& b) {
    const auto [red, yellow] = digits<2>(place_in(village.straw_Block, b.t.id));
    b.Check__Horizontal();
    b.Sprites__Set(2, "Tile_Straw_Block");
    b._String_Add(b.t.left ? Word("_Joint") : Word("_Single"));
    b._String_Add(red ? Word("_Red") : Word("_Brown_B"), 1);
    b.Directions_Horizontal(1);
    b._Sprite_Color(yellow ? P::_yellow._3 : P::skin);
}

// In the ground, or half pulled out.
void Radish(Block__Drawing& b) { b._Sprite_Refresh(b.State_Step() > 0 ? 2 : 1); }

constexpr Rule table[] = {
    {village.straw_Block, {.draw = Straw_Block, .icon = Straw_Block, .ground = Ground::leaf}},
    {fence.web.grey, {.ground = Ground::iron}},
};

constexpr Paint paints[] = {
    {.of = fence.sparse, .name = "Tile_Fence_Sparse", .tints = {fence_Colors}, .then = Sparse},
    {.of = fence.dense, .name = "Tile_Fence_Dense", .tints = {fence_Colors}, .then = Tips},
    {.of = fence.web, .name = "Tile_Fence_Web", .join = Paint::Join::nine},
    {.of = village.carrot.small.plant, .name = "Tile_Carrot_Small_Plant", .then = Radish},
    {.of = village.carrot.large.plant, .name = "Tile_Carrot_Large_Plant", .then = Radish},
    {.of = village.daikon.small.plant, .name = "Tile_Daikon_Small_Plant", .then = Radish},
    {.of = village.daikon.large.plant, .name = "Tile_Daikon_Large_Plant", .then = Radish},
};

}  // namespace

Theme Village_Farm() { return {table, paints}; }
