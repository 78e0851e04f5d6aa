/*
 * Draws the firs, plain or decorated, and gives them light and blinking. Tree reads size,
 * decoration and gifts from the id with Fir, leaves plain trees to Plain, and stacks the others
 * sprite by sprite. Several rules can match one id: a tree with a lit ribbon gets its painter, its
 * light and its blinking from three rows.
 */
#include "blocks/christmas/tree.h"

#include "blocks/christmas/lights.h"

namespace {

using namespace rules;
constexpr auto& tree = Fir::shown;
constexpr auto& gifts = Fir::with_Gifts;

// clang-format off
constexpr struct { Word trunk; Color leaves[3]; } plain[Fir::colors] = {
    {"_BrnB_2", {P::_green.a._3_75, P::_green.a._3, P::_green.a._2_5}},
    {"_BrnB_3", {P::_green.b._3_75, P::_green.b._3, P::_green.b._2_5}},
    {"_BrnB_4", {P::_green.b._5, P::_green.b._4, P::_green.b._3_5}},
    {"", {}},  // ice is one picture
    {"_BrnA_3", {P::_red._4, P::_red._3, P::_red._2_5}},
    {"_BrnB_3", {P::_orange.a._3_75, P::_orange.a._3, P::_orange.a._2_5}},
    {"_BrnB_3", {P::_orange.b._3_75, P::_orange.b._3, P::_orange.b._2_5}},
    {"_BrnA_3", {P::_greenblue._3_5, P::_greenblue._2, P::_greenblue._1_5}},
    {"_BrnB_2", {P::_blue.a._3_75, P::_blue.a._2_75, P::_blue.a._2}},
    {"_BrnA_3", {P::_blue.b._3_75, P::_blue.b._3, P::_blue.b._2_5}},
    {"_BrnB_3", {P::_purple.b._2_5, P::_purple.b._2, P::_purple.b._1_75}},
    {"_BrnB_2", {P::_pink.a._2_25, P::_pink.a._1_5, P::_pink.a._1_25}},
    {"_BrnB_3", {P::_brown.a._3_75, P::_brown.a._3, P::_brown.a._2_75}},
    {"_BrnA_3", {P::_brown.b._4, P::_brown.b._3, P::_brown.b._2_5}},
    {"_BrnB_2", {P::_grey._30, P::_grey._10, P::_grey._5}},
    {"_BrnB_3", {P::_grey._65, P::_grey._50, P::_grey._45}},
    {"_BrnA_4", {P::_grey._95, P::_grey._90, P::_grey._85}},
};

// The values index ribbons in Tree, so their order matters. lights comes last, has no word there
// and must be handled before that lookup.
enum Band { none, white, yellow, red, lights };
constexpr Color snow = P::white, gold = P::_yellow._3;
// The row is a tree's place within its green: place 7 is a red ribbon, red balls and white dots.
constexpr struct { Band band; Word balls; Color dots; } trims[count_of<Tree_Green_>] = {
    {none, "_Red", snow}, {none, "_Red", gold}, {none, "_OrgB", gold}, {none, "_Color", gold},
    {white, "_Red", gold},
    {yellow, "_Red", snow}, {yellow, "_OrgB", gold},
    {red, "_Red", snow}, {red, "_Red", gold}, {red, "_Color", gold},
    {lights, "_Red", gold}, {lights, "_Color", gold},
};
// clang-format on

void Plain(Block__Drawing& b, Name root, int color) {
    // The place of ice is taken from the small tree for both sizes, which holds while the colours
    // come first in each size and in the same order.
    if (color == place_in(tree.s, tree.s._color.ice)) return b.Sprite__Setup(1, root + "_Ice");
    b.Sprite__Setup(4, root + "_Trunk" + plain[color].trunk);
    // Leaves are numbered against the sprites: sprite 1 shows _Leaf3 in leaves[0], sprite 3 shows
    // _Leaf1 in leaves[2].
    for (int i = 1; i < 4; ++i) b._Set_Sprite_Name(root + "_Leaf" + (4 - i), i);
    b._Sprite_Color(plain[color].leaves, 1);
}

void Tree(Block__Drawing& b) {
    constexpr Word greens[] = {"_GrnA_3", "_GrnB_3", "_GrnB_4"}, ribbons[] = {"", "_Wht", "_Yew", "_Red"};
    constexpr Word looks[] = {"_Off", "_On", "_1", "_2"};
    const Fir fir = Fir::of(b.t.id);
    const Name root = Name("Tile_Christmas_Tree") + (fir.size ? Word("_M") : Word("_S"));
    // A plain tree's decoration is its colour less Fir::colors, so adding that back gives the row
    // in plain.
    if (!fir.decorated()) return Plain(b, root + "_Color", fir.decoration + Fir::colors);

    // Four is the most a tree needs: balls, dots, a ribbon or its lights, and gifts. The true
    // number is set at the end.
    b.Sprite__Setup(4, root);
    int used = 0;
    const auto add = [&](Name name) { b._Set_Sprite_Name(name, used++); };
    // With twelve to a green, decoration 31 is green 2, place 7. From 36 on green is 3, one past
    // the list, which means ice.
    const auto [green, place] = digits<count_of<Tree_Green_>>(fir.decoration);
    if (green == std::ssize(greens)) {
        // Ice has four places: 0 and 1 unlit, 2 and 3 lit, with red balls before coloured ones in
        // each pair.
        const auto [lit, colorful] = digits<2>(place);
        add(root + "_Ice_Ribbon_Ball" + (colorful ? Word("_Color") : Word("_Red")));
        if (lit) add(root + "_Ribbon_Light_Ice" + looks[Fairy_Lights::now(b)]);
    } else {
        const auto& [band, balls, dots] = trims[place];
        add(root + greens[green] + (band == none ? Word("_Ball") : Word("_Ribbon_Ball")) + balls);
        // Comes before add, while used is still the index of the dots' sprite; afterwards it would
        // tint the next one.
        b._Sprite_Color(dots, used);
        add(root + (band == none ? Word("_Dot_Standard") : Word("_Dot_Ribbon")));
        if (band == lights) add(root + "_Ribbon_Light_Grn" + looks[Fairy_Lights::now(b)]);
        else if (band != none) add(root + "_Ribbon" + ribbons[band]);
    }
    if (fir.gifts) add(root + "_Gift" + fir.gifts);
    // Cuts off the sprites that got no name of their own and would otherwise count as in use.
    b.t.number = used;
}

// Must cover the same trees for which Tree asks Fairy_Lights::now, as their picture depends on its
// answer.
template <class Size>
constexpr Kinds lit(const Size& all) {  // the trees with lights on their ribbons, or on their ice
    return {every(from(all.green_A, all.green_B), all.green_A, all.green_A.ribbon.light), all.ice.light};
}

// The light rows start at green_A, which leaves out the plain colours. Each size has its own row
// because the light sits at another height.
constexpr Rule table[] = {
    {{tree, gifts}, painter(Tree)},
    {{from(tree.s.green_A, tree.s.ice), gifts.s},
     {.light = {.when = Item::dark, .size = 16, .at = {8, -1.5f}, .color = Glow::yellow}}},
    {{from(tree.m.green_A, tree.m.ice), gifts.m},
     {.light = {.when = Item::dark, .size = 16, .at = {8, -4.5f}, .color = Glow::yellow}}},
    {lit(tree.s), Fairy_Lights::blinks},
    {lit(tree.m), Fairy_Lights::blinks},
    {lit(gifts.s), Fairy_Lights::blinks},
    {lit(gifts.m), Fairy_Lights::blinks},
};

}  // namespace

Theme Christmas_Tree() { return {table}; }
