/*
 * Draws dining furniture along two paths. Tables, benches and round stools are plain entries in
 * paints, where a name, a layer count and a colour block are enough, and One_Tone or Two_Tone
 * tints them afterwards unless the entry brings its own tints. Chairs with a backrest and teapoys
 * have their own painters, because their ids also carry a view or a drink, which Dining decodes.
 * Both paths share the tone tables, indexed by the colour's place in its id block. Further rules
 * add steam and the kind of ground.
 */
#include "blocks/home/dining.h"

#include "blocks/food/drink.h"
#include "blocks/home/furniture.h"
#include "blocks/rule.h"

// Tables, chairs, benches and teapoys.
namespace {

using namespace rules;
using namespace finish;
constexpr auto& small = Dining::small;
constexpr auto& one = Dining::one;
constexpr auto& two = Dining::two;
constexpr auto& one_Hidden = Dining::one_Hidden;
constexpr auto& two_Hidden = Dining::two_Hidden;

// clang-format off
constexpr Pair one_Tones[] = {brown_B_2, brown_B_3, brown_B_4, brown_B_5, brown_A_2, brown_A_3, brown_A_4, brown_A_5,
                              white, black};
// A row's position is the colour's place in a Two_Tone_ block: place 7 is a black top on light
// grey legs. The assertion below checks the length only, so a swapped pair of rows would compile
// and tint the wrong furniture.
constexpr struct { Pair top, legs; } two_Tones[] = {
    {white, black}, {white, grey_Dark}, {white, brown_B_1}, {white, brown_B_2}, {white, brown_B_3}, {white, brown_B_4},
    {black, white}, {black, grey_Light}, {black, grey_Dark}, {black, brown_B_2}, {black, brown_B_3}, {black, brown_B_4},
    {grey_Light, white}, {grey_Light, black}, {grey_Dark, white}, {grey_Dark, black},
    {brown_B_1, brown_B_2}, {brown_B_1, white}, {brown_B_1, black},
    {brown_B_2, brown_B_4}, {brown_B_2, white}, {brown_B_2, black},
    {brown_B_3, brown_B_1}, {brown_B_3, white}, {brown_B_3, black},
    {brown_B_4, brown_B_1}, {brown_B_4, brown_B_2}, {brown_B_4, white}, {brown_B_4, black},
    {green_A, brown_B_1}, {green_A, brown_B_2}, {green_A, brown_B_3}, {green_A, brown_B_4}, {green_A, white},
    {green_A, black}, {red, black}, {orange_B, black}, {blue_B, black}, {pink_A, white}, {pink_A, black},
};
// clang-format on
static_assert(std::size(one_Tones) == Dining::ones && std::size(two_Tones) == Dining::twos);

// S is the first layer to tint. A teapoy passes the number of its drink's layers, so that the
// drink keeps its own colours.
void Tint_One(Block__Drawing& b, int color, int S = 0) {
    b._Sprite_Color({one_Tones[color].back, one_Tones[color].front}, S);
}

// Sets four layers in a fixed order: back and front of the legs, then back and front of the top.
// Sprites with two tones must list their layers the same way.
void Tint_Two(Block__Drawing& b, int color) {
    const auto& [top, legs] = two_Tones[color];
    // Only the table with the thin surface takes the thin shade for its third layer. Chairs come
    // through here too, fail this test and get the usual back shade.
    const bool thin = in(two.table.surface_Thin_Foot_3, b.t.id);
    b._Sprite_Color({legs.back, legs.front, thin ? top.thin : top.back, top.front});
}

// The place serves directly as the index of the tone. This holds because form accepts nothing but
// a One_Tone_ or Two_Tone_ block, whose lengths match the two tone arrays.
void One_Tone(Block__Drawing& b) { Tint_One(b, b.t.place); }
void Two_Tone(Block__Drawing& b) { Tint_Two(b, b.t.place); }

// The catalogue mirrors the one that faces left.
void Chair(Block__Drawing& b) {
    // In the order of Dining::Chair::Kind, which indexes it.
    constexpr Word kinds[] = {"Tile_Chair_One_Tone_Foot_4", "Tile_Chair_One_Tone_Foot_3",
                              "Tile_Chair_Two_Tone_Standard", "Tile_Chair_Two_Tone_Pad"};
    const auto chair = Dining::Chair::of(b.t.id);
    const bool two_Tone = chair.kind >= chair.standard;
    // A chair facing left also gets the right view here, since it is the same sprite before
    // mirroring.
    const Word view = chair.view == chair.front ? Word("_Front") : Word("_Right");
    b.Sprites__Set(two_Tone ? 4 : 2, Name(kinds[chair.kind]) + view);
    if (two_Tone) Tint_Two(b, chair.color);
    else Tint_One(b, chair.color);
}

void Teapoy(Block__Drawing& b) {
    constexpr float height = 4;
    const auto teapoy = Dining::Teapoy::of(b.t.id);
    const bool laid = teapoy.drink >= 0;
    // A laid teapoy needs the drink's layers plus two of its own. With a drink of three sprites,
    // the drink has layers 0 to 2 and the teapoy 3 and 4; with none, the teapoy has 0 and 1.
    const int own = laid ? Drink::on_Teapoy(teapoy.drink).sprites() : 0;
    b.Sprite__Setup(own + 2, teapoy.two_Tone ? Word("Tile_Teapoy_Two_Tone") : Word("Tile_Teapoy_One_Tone"));
    // The drink is drawn at this height above the teapoy and fills the layers before own. The
    // suffixes below are therefore added by index, so that they reach the teapoy's two layers and
    // not the cup.
    if (laid) Drink::on_Teapoy(teapoy.drink).Draw(b, height);
    b._String_Add("_Back", own);
    b._String_Add("_Front", own + 1);
    if (!teapoy.two_Tone) return Tint_One(b, teapoy.color, own);
    // With just two layers there is no room for shading: the back one takes the front shade of the
    // legs, and the front one that of the top.
    b._Sprite_Color({two_Tones[teapoy.color].legs.front, two_Tones[teapoy.color].top.front}, own);
}

// One row for each wood, one colour for each layer. Both sizes of the round table share it, so
// their ids must list the woods in the same order.
constexpr Color round_Woods[][2] = {{P::_brown.b._2_75, P::_brown.b._1_25},
                                    {P::_brown.a._2_75, P::_brown.a._1_25},
                                    {P::_brown.b._4_5, P::_brown.b._2_5}};
constexpr Color stools[][3] = {{P::_grey._85, P::_brown.b._2_75, P::_brown.b._1_75},
                               {P::_grey._85, P::_red._2_5, P::_red._2},
                               {P::_grey._85, P::_pink.b._1_75, P::_pink.b._1}};

constexpr auto row = Paint::Join::row, alone = Paint::Join::none;
// The type of the colour block chooses between the two overloads, which keeps the layer count and
// the tinting step in agreement. A block of single colours cannot end up with four layers by
// mistake.
constexpr Paint form(const One_Tone_& colors, Word name, Paint::Join join = row) {
    return {.of = colors, .name = name, .layers = 2, .join = join, .then = One_Tone};
}
constexpr Paint form(const Two_Tone_& colors, Word name, Paint::Join join = row) {
    return {.of = colors, .name = name, .layers = 4, .join = join, .then = Two_Tone};
}

constexpr auto& bench = two.chair.bench;
constexpr Paint paints[] = {
    form(one.table.standard.foot_4_Outside, "Tile_Table_One_Tone_Foot_4_Outside"),
    form(one.table.standard.foot_4_Inside, "Tile_Table_One_Tone_Foot_4_Inside"),
    form(one.table.standard.foot_3_Outside, "Tile_Table_One_Tone_Foot_3_Outside"),
    form(one.table.standard.foot_3_Inside, "Tile_Table_One_Tone_Foot_3_Inside"),
    form(one.table.surface_Thin_Foot_3, "Tile_Table_One_Tone_Thin"),
    form(one.chair.bench.standard.foot_3_Single, "Tile_Bench_One_Tone", alone),
    form(two.table.standard.foot_4_Outside, "Tile_Table_Two_Tone_Foot_4_Outside"),
    form(two.table.standard.foot_4_Inside, "Tile_Table_Two_Tone_Foot_4_Inside"),
    form(two.table.standard.foot_3_Outside, "Tile_Table_Two_Tone_Foot_3_Outside"),
    form(two.table.standard.foot_3_Inside, "Tile_Table_Two_Tone_Foot_3_Inside"),
    form(two.table.surface_Thin_Foot_3, "Tile_Table_Two_Tone_Thin"),
    form(two.table.surface_Middle_Foot_3, "Tile_Table_Two_Tone_Trestle"),
    form(bench.standard.foot_2.single, "Tile_Bench_Two_Tone_Standard", alone),
    form(bench.standard.foot_2.chain, "Tile_Bench_Two_Tone_Standard_Chain"),
    form(bench.pad.foot_2.single, "Tile_Bench_Two_Tone_Pad", alone),
    form(bench.pad.foot_2.chain, "Tile_Bench_Two_Tone_Pad_Chain"),
    {.of = small.table.circle.wood.size_1, .name = "Tile_Table_Circle_Wood_1", .layers = 2, .tints = {round_Woods}},
    {.of = small.table.circle.wood.size_2, .name = "Tile_Table_Circle_Wood_2", .layers = 2, .tints = {round_Woods}},
    {.of = small.chair_Circle, .name = "Tile_Chair_Circle", .layers = 3, .tints = {stools}},
};

// Collects the hot drinks on the hidden teapoys. The ids repeat the same set of drinks for each
// colour, so the hot ones are named once in the first colour's set and every carries them over to
// the rest. The argument first must therefore be the first set of teapoys.
constexpr Kinds steaming(const auto& teapoys, const Teapoy_Combine_& first) {
    return {every(teapoys, first, first.cup.mug.white.hot), every(teapoys, first, first.cup.tea.white.hot),
            every(teapoys, first, first.cup.eastern.hot)};
}
// These two are the first colour blocks of the chairs, used below as the pattern from which the
// front views of the other chairs are found.
constexpr auto& one_Chair = one.chair.backrest.standard.foot_4.white;
constexpr auto& two_Chair = two.chair.backrest.standard_Foot_3.white.black;

// Rules for the same ids add up: a hidden teapoy with a hot drink gets its painter from one rule
// and its steam from another. Of the chairs, just the front views count as paved ground.
constexpr Rule table[] = {
    {{one.chair.backrest, two.chair.backrest, one_Hidden.chair, two_Hidden.chair}, painter(Chair)},
    {{one.teapoy, two.teapoy, one_Hidden.teapoy, two_Hidden.teapoy}, painter(Teapoy)},
    {steaming(one_Hidden.teapoy, one_Hidden.teapoy.brown_B._2), {.moves = {move(Drink::steam)}}},
    {steaming(two_Hidden.teapoy, two_Hidden.teapoy.white.black), {.moves = {move(Drink::steam)}}},
    {{one.table, two.table, small.table, every(one.chair.backrest, one_Chair, one_Chair.front),
      every(two.chair.backrest, two_Chair, two_Chair.front)},
     {.ground = Ground::pave}},
};

}  // namespace

Theme Home_Dining() { return {table, paints}; }
