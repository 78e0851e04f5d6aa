#include "blocks/nature/object.h"

#include "blocks/combine.h"
#include "blocks/drawing/common.h"
#include "blocks/hanging.h"
#include "blocks/rule.h"
#include "core/manager.h"
#include "world/grid/manager.h"

using Object = Block__Nature__Object;
using P = struct _Palette;

namespace {

bool raining(const Block__Drawing& b) { return !b.t.icon && Block__Common::Term__Rain__Affect(b.t.x, b.t.y); }
bool odd(const Block__Drawing& b) { return (b.t.x + b.t.y) % 2; }

}

int Object::Flower__Step(const Block__Drawing& b) {
    if (raining(b)) return b.Step(Block__Animation::_id.step_2.time_0_075) == 1 ? odd(b) ? 2 : 1 : odd(b) ? 1 : 3;
    const int step = b.Step(Block__Animation::_id.flower);
    return step % 2 ? 1 : odd(b) == (step == 4) ? 2 : 3;
}

int Object::Clover__Step(const Block__Drawing& b) {
    const bool first =
        raining(b) ? b.Step(Block__Animation::_id.step_2.time_0_075) == 1 : b.Step(Block__Animation::_id.flower) <= 2;
    return odd(b) == first ? 2 : 1;
}

namespace {

using namespace rules;
constexpr auto& object = _Tile::id.nature._object;

void Flower(Block__Drawing& b) {
    constexpr Word colors[] = {"_Yellow", "_White", "_Red", "_Green", "_Blue"};
    const bool single = in(object.flower.single, b.t.id);
    b.Sprite__Setup(1, single ? Name("Tile_Flower_Single") : Name("Tile_Flower_Double"));
    b._String_Add(colors[place_in(object.flower, b.t.id) % count_of<Flower_>]);
    b._Sprite_Refresh(Object::Flower__Step(b));
}

void Clover(Block__Drawing& b) {
    b.Sprite__Setup(1, b.t.id == object.clover.three_Leaf ? Name("Tile_Clover_Three_Leaf")
                                                          : Name("Tile_Clover_Four_Leaf"));
    b._Sprite_Refresh(Object::Clover__Step(b));
}

// Blossoms beside each other: what each looks like, and where. B is A mirrored.
void Bauhinia(Block__Drawing& b) {
    enum Look : char { none, A, B, C };
    struct Blossom {
        Look look = none;
        float x = 0;
    };
    // clang-format off
    constexpr Blossom layouts[][3] = {
        {{C, 0}}, {{A, 0}}, {{B, 0}},
        {{C, -2.5f}, {A, 3.5f}}, {{C, -2.5f}, {B, 3.5f}}, {{A, -3.5f}, {C, 2.5f}},
        {{B, -3.5f}, {C, 2.5f}}, {{A, -3.5f}, {B, 3.5f}}, {{B, -3.5f}, {A, 3.5f}},
        {{C, -4}, {A, 1}, {B, 5}}, {{C, -4}, {B, 1}, {A, 5}}, {{A, -5}, {C, 0}, {B, 5}},
        {{B, -5}, {C, 0}, {A, 5}}, {{A, -5}, {B, -1}, {C, 4}}, {{B, -5}, {A, -1}, {C, 4}},
    };
    // clang-format on
    static_assert(std::size(layouts) == count_of<decltype(object.bauhinia)>);
    const int layout = place_in(object.bauhinia, b.t.id);
    b.Sprite__Setup(layout < 3 ? 1 : layout < 9 ? 2 : 3, "Tile_Bauhinia");
    for (int i = 0; i < b.t.number; ++i) {
        const Blossom& blossom = layouts[layout][i];
        b._Sprite_Refresh(blossom.look == C ? 2 : 1, i);
        if (blossom.look == B) b.Mirror(i);
        b.Move({blossom.x, 0}, i);
    }
    b._Sprites_Color(P::white);
}

// A plant that grows on dung. One of the brown ones stands in the menus, all others are hidden.
void Feces__Combine(Block__Drawing& b) {
    constexpr Word heaps[] = {"_Brown_B", "_Pink_B", "_Green_A"};
    const int number = b.t.id == first_of(object.feces._brown_B) ? 0 : place_in(object.hide.feces, b.t.id) + 1;
    b.Sprite__Setup(2);
    Block__Combine::Plant(b, number % count_of<Flowers_>, 0);
    b.Move({0, 3}, 0);
    b._Set_Sprite_Name("Tile_Feces_Combine", 1);
    b._String_Add(heaps[number / count_of<Flowers_>], 1);
    b._Sprite_Color(P::white, 1);
}

void Vine(Block__Drawing& b) {
    constexpr auto& one = object.vine.brown_B_2__Green_A_3;
    constexpr int forms = count_of<decltype(object.vine.brown_B_2__Green_A_3)>;
    constexpr Color fronts[] = {P::_brown.b._2, P::_brown.b._2_75, P::_green.b._3};
    const bool right = in(object.hide.vine, b.t.id);
    const int form = right ? forms : place_in(object.vine, b.t.id) % forms;
    const int color = right ? place_in(object.hide.vine, b.t.id) : place_in(object.vine, b.t.id) / forms;
    const bool full = form == one.full - first_of(one), middle = form == one.middle - first_of(one);

    b.t.top = Hangs(b) || (b.t.icon && full);
    b.Check__Bottom();
    b.Sprites__Set(3, full     ? Name("Tile_Vine_Full")
                      : middle ? Name("Tile_Vine_Middle")
                      : right  ? Name("Tile_Vine_Right")
                               : Name("Tile_Vine_Left"));
    b.Directions_Vertical();
    if (!full && (b.t.icon || (!b.t.top && Clings(b, middle ? 0 : right ? 1 : -1)))) b._Strings_Add("_Joint");
    b._Sprite_Color({P::_green.b._4, P::_green.a._3, fronts[color]});
}

// By the sea.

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
    const int number =
        b.t.id - (in(object.starfish, b.t.id) ? first_of(object.starfish) : first_of(object.hide.starfish));
    b.Sprites__Set(2, number % sizes ? Name("Tile_Starfish_Middle") : Name("Tile_Starfish_Small"));
    b._Sprite_Color({colors[number / sizes][0], colors[number / sizes][1]});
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
    const auto& color =
        colors[b.t.id - (in(object.seashell, b.t.id) ? first_of(object.seashell) : first_of(object.hide.seashell))];
    const bool open = b.Toggle_State(1);
    b.Sprite__Setup(open ? 4 : 2, "Tile_Seashell_Small");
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

// Its toggle state tells whether it is under water (see the world's rules).
void Seagrass(Block__Drawing& b) {
    b.Sprite__Setup(1, "Tile_Seagrass_Green");
    if (!b.Toggle_State()) return b._String_Add("_Static");
    b.Check__Vertical();
    b.Directions_Vertical();
    b._Sprite_Refresh(b.Step(step.step_4.time_0_2));
}

constexpr auto& flower = object.flower;
constexpr auto& shroom = object.mushroom.light;
constexpr auto& coral = object.coral;
constexpr auto& menu = object.feces._brown_B;
constexpr auto& brown = object.hide.feces.brown_B;
constexpr auto& pink = object.hide.feces.pink_B.flowers;
constexpr auto& green = object.hide.feces.green_A.flowers;

constexpr Rule table[] = {
    {{flower.single, flower._double}, {.draw = Flower, .moves = {move(step.flower)}, .rain = sway_Rain}},
    {{flower.single.green, flower.single.blue, flower._double.green, flower._double.blue},
     {.light = {.when = Item::dark, .at = {8, -10.5f}}}},
    {{flower.single.green, flower._double.green}, {.light = {.color = Glow::green}}},
    {{flower.single.blue, flower._double.blue}, {.light = {.color = Glow::blue}}},
    {flower.single, {.light = {.size = 24}}},
    {flower._double, {.light = {.size = 32}}},
    {object.clover, {.draw = Clover, .moves = {move(step.flower)}, .rain = sway_Rain}},
    {object.bauhinia, painter(Bauhinia)},

    {{menu, object.hide.feces}, painter(Feces__Combine)},
    {{menu, brown.flower.single, brown.clover, pink.single, pink.clover, green.single, green.clover}, sways},
    {{brown.flower.single.green, pink.single.green, green.single.green},
     {.light = {.when = Item::dark, .size = 24, .at = {8, -4.5f}, .color = Glow::green}}},
    {{brown.flower.single.blue, pink.single.blue, green.single.blue},
     {.light = {.when = Item::dark, .size = 24, .at = {8, -4.5f}, .color = Glow::blue}}},

    {{shroom.yellow.small, shroom.green.small, shroom.blue.small}, {.light = {.size = 24, .at = {8, -10.5f}}}},
    {shroom, {.light = {.when = Item::dark, .size = 32, .at = {8, -9.5f}}}},
    {shroom.yellow, {.light = {.color = Glow::yellow}}},
    {shroom.green, {.light = {.color = Glow::green}}},
    {shroom.blue, {.light = {.color = Glow::blue}}},

    {{object.vine, object.hide.vine}, painter(Vine)},
    {{object.starfish, object.hide.starfish}, painter(Starfish)},
    {object.seashell,
     {.draw = Seashell,
      .icon = Seashell,
      .light = {.when = Item::on, .size = 16, .at = {7.5f, -12.5f}, .color = Glow::white}}},
    {object.hide.seashell,
     {.draw = Seashell,
      .icon = Seashell,
      .light = {.when = Item::on, .size = 16, .at = {8.5f, -12.5f}, .color = Glow::white}}},
    {object.seagrass, {.draw = Seagrass, .moves = {move(step.step_4.time_0_2, 1, 1)}}},

    {{coral.white, coral.yellow, coral.green_B, coral.greenblue, coral.blue_A, coral.blue_B},
     {.light = {.when = Item::dark_Or_Wet, .size = 32, .at = {8, -8.5f}}}},
    {coral.white, {.light = {.color = Glow::white}}},
    {coral.yellow, {.light = {.color = Glow::yellow}}},
    {{coral.green_B, coral.greenblue}, {.light = {.color = Glow::green}}},
    {{coral.blue_A, coral.blue_B}, {.light = {.color = Glow::blue}}},
};

}

Theme Nature_Object() { return {table}; }
