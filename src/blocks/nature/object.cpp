/*
 * Draws flowers, clovers, blossoms, plants on dung and vines, and says how they move and glow.
 * Most draw functions take the place of the tile's id in its group apart into form and colour, so
 * the order of the ids and that of the local lists must agree. Flowers and clovers ask the two
 * step functions of Object for their picture, which depends on the animation, the rain and the
 * cell's position.
 */
#include "blocks/nature/object.h"

#include "blocks/combine.h"
#include "blocks/drawing/common.h"
#include "blocks/hanging.h"
#include "blocks/rule.h"
#include "world/grid/manager.h"

using Object = Block__Nature__Object;

namespace {

// An icon counts as dry, and the test for it comes first so that the weather is not asked about
// its position.
bool raining(const Block__Drawing& b) { return !b.t.icon && Block__Common::Term__Rain__Affect(b.t.x, b.t.y); }
// Splits the cells like a chessboard. It holds left of or below zero as well: -3 % 2 is -1, which
// is still true.
bool odd(const Block__Drawing& b) { return (b.t.x + b.t.y) % 2; }

}

// Picture 1 comes between the sways 2 and 3. Over steps 1 to 4 an even cell shows 1, 2, 1, 3 and
// an odd one 1, 3, 1, 2. In rain there are two steps: an even cell shows 1, 3 and an odd one 2, 1.
int Object::Flower__Step(const Block__Drawing& b) {
    if (raining(b)) return b.Step(Block__Animation::_id.step_2.time_0_075) == 1 ? odd(b) ? 2 : 1 : odd(b) ? 1 : 3;
    const int step = b.Step(Block__Animation::_id.flower);
    return step % 2 ? 1 : odd(b) == (step == 4) ? 2 : 3;
}

// An odd cell shows picture 2 in the first half of the cycle and 1 in the second, an even cell the
// reverse.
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
    // The rows are sorted by number of blossoms: 0 to 2 have one, 3 to 8 two, 9 to 14 three. The
    // limits 3 and 9 below rest on this, and the assertion checks only the number of rows, so a
    // new layout must move them as well.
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
    // The visible brown one takes number 0 and the hidden ones follow from 1, which makes a full
    // grid of heaps by plants. With n plants, hidden place n - 1 becomes number n: heap 1, plant
    // 0.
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
    // Hidden vines are right ones, with one id per colour. They get a form past the last visible
    // one, so they match neither full nor middle. With three forms, visible place 7 is form 1 of
    // colour 2.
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
    // A full vine has no joint. Others get one as icons, or when nothing holds them from above and
    // they cling to the cell behind (0), to the right (1) or to the left (-1).
    if (!full && (b.t.icon || (!b.t.top && Clings(b, middle ? 0 : right ? 1 : -1)))) b._Strings_Add("_Joint");
    b._Sprite_Color({P::_green.b._4, P::_green.a._3, fronts[color]});
}

constexpr auto& flower = object.flower;
constexpr auto& shroom = object.mushroom.light;
constexpr auto& menu = object.feces._brown_B;
constexpr auto& brown = object.hide.feces.brown_B;
constexpr auto& pink = object.hide.feces.pink_B.flowers;
constexpr auto& green = object.hide.feces.green_A.flowers;

// A light is pieced together from several rows: a single green flower takes its place from one,
// its colour from another and its size 24 from a third. Small mushrooms stand before the row for
// all mushrooms, which names another size and place, so that order matters.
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
};

}

Theme Nature_Object() { return {table}; }
