#include "blocks/easter.h"

#include "blocks/combine.h"
#include "blocks/rule.h"

namespace {

using namespace rules;
constexpr auto& buns = id.easter.hot_Cross_Bun;
constexpr auto& other_Buns = id.easter.hide.hot_Cross_Bun;

void Egg(Block__Drawing& b) {
    const int open = b.State(1);  // then the chick is the first sprite
    const Name root = "Tile_Easter_Egg";
    const Word pattern = Easter_Egg::pattern(b.t.id);
    b.Sprite__Setup(2 + open, root + "_Chickren" + b.Step(step.step_2.time_0_1));
    b._Set_Sprite_Name(root + "_Back" + pattern + (open + 1), open);
    b._Set_Sprite_Name(root + "_Front" + pattern + (open + 1), open + 1);
    b._Sprite_Color(Easter_Egg::ids, Easter_Egg::colors, open);
}

void Buns(Block__Drawing& b) {
    const int kind = b.t.id;
    const bool single = in(buns._single, kind) || in(other_Buns._single, kind);
    const bool brown = kind == other_Buns._single.plate.brown_B || kind == other_Buns._plural.plate.brown_B;
    const bool white = in(buns, kind);
    const Word food = single ? Word("Tile_Hot_Cross_Bun_Single") : Word("Tile_Hot_Cross_Bun_Plural");
    Block__Combine::Dish(b, food, "_12", Block__Combine::plate_Colors[white ? 0 : brown ? 1 : 2]);
}

constexpr Rule table[] = {
    {Easter_Egg::ids, painter(Egg)},
    {Easter_Egg::ids, {.moves = {move(step.step_2.time_0_1, 1, 1)}}},
    {{buns, other_Buns._single, other_Buns._plural}, painter(Buns)},
};

}  // namespace

Theme Easter() { return {table}; }
