#include "blocks/home/bath.h"

#include "blocks/around_figure.h"
#include "blocks/home/cupboard.h"
#include "blocks/rule.h"
#include "character/dressing/colors/plunger.h"
#include "core/sprite_depth.h"

// The bathroom. The catalogue mirrors the bowls and showers that face left, but no tub: its joins are the world's.
namespace {

using namespace rules;
constexpr auto& toilet = id.home.toilet;

// A bowl has a step only while it is flushed or plunged.
void Closestool(Block__Drawing& b) {
    const auto [view, yellow] = Bath_Fitting::of(b.t.id);
    const int splash = std::clamp(b.State_Step(), 0, 3);
    b.Sprite__Setup(splash ? 2 : 1, "Tile_Closestool");
    b._Strings_Add(view == Bath_Fitting::front ? Word("_Front") : Word("_Right"));
    b._String_Add(yellow ? Word("_Yellow") : Word("_White"), 0);
    if (!splash) return;
    b._String_Add("_Water", 1);
    b._Sprite_Refresh(splash, 1);
}

void Bathtub__Set(Block__Drawing& b) {
    // The tap stands behind whoever bathes.
    static const auto depths = [] {
        auto row = Around_Figure(0);
        row[1] = Around_Figure(2)[1];
        return row;
    }();
    const auto [make, hose] = Bathtub::of(b.t.id);
    const int water = b._Animation_Step__On(step.step_2.time_0_075);
    b.Sprite__Setup(!hose ? 1 : water ? 3 : 2, "Tile_Bathtub");
    b._String_Add(make == Bathtub::fixed ? Word("_Fixed") : Word("_Movable"));
    const bool left = Bathtub::joined(b.Id_(-1, 0), b.t.id), right = Bathtub::joined(b.t.id, b.Id_(1, 0));
    b._String_Add(make == Bathtub::double_ ? Word("_Double") : Direction_Horizontal(left, right));

    const Word place = make == Bathtub::double_ ? Word("_Double")
                       : hose == Bathtub::front ? Word("_Middle")
                                                : Word("_Left");
    for (int i = 1; i < b.t.number; ++i) {
        b._String_Add(i == 1 ? Word("_Hose") : Word("_Water"), i);
        b._String_Add(place, i);
        if (hose == Bathtub::right) b.Mirror(i);
        if (i == 2) b._Sprite_Refresh(water, i);
    }
    b._Sprites_Depth(depths);
}

void Shower(Block__Drawing& b) {
    // Whoever showers stands between the fitting and the screen.
    static const auto depths = Around_Figure(1);
    const auto [view, color] = Bath_Fitting::of(b.t.id);
    const int water = b._Animation_Step__On(step.step_4.time_0_025);
    b.Sprite__Setup(water ? 3 : 2, "Tile_Shower");
    b._String_Add(view == Bath_Fitting::front ? Word("_Back_Middle") : Word("_Back_Right"), 0);
    b._String_Add("_Front", 1);
    b._Sprite_Color(cupboard_Colors[color][0], 1);
    b._Sprites_Depth(depths);
    if (!water) return;
    b._String_Add("_Water", 2);
    b._Sprite_Refresh(water, 2);
}

// Shut, running, shut again, open.
void Washer(Block__Drawing& b) {
    constexpr Word colors[] = {"_White", "_Grey_Light", "_Grey_Dark"};
    constexpr float shake = 0.25f;
    const int state = b.State(3), turn = b._Animation_Step__On(step.step_4.time_0_075);
    b.Sprites__Set(2, Name("Tile_Washer") + colors[place_in(toilet.washer, b.t.id)]);
    b._String_Add(turn ? Word("_On") : Word("_Off"), 0);
    if (!turn) return b._String_Add(state == 3 ? Word("_Open") : Word("_Close"), 1);
    b._Sprite_Refresh(turn, 1);
    b.Move({turn % 2 ? -shake : shake, 0}, 1);
}

// The fan's casing looks the same from all sides, so the whole picture may turn.
void Fan_Exhaust(Block__Drawing& b) {
    b.Set__Standard();
    const int turn = b._Animation_Step__On(step.step_4.time_0_05);
    if (turn == 1) b.Mirror(0);
    if (turn == 2 || turn == 3) b.t.sprites[0].angle = turn * 90.f;
}

void Plunger(Block__Drawing& b) {
    const auto [pole, dark, light] = colors::plunger(b.t.place);
    b._Sprite_Color({pole, dark, light});
}

constexpr Paint paints[] = {
    {.of = toilet.cupboard.single, .name = "Tile_Cupboard_Toilet_Single", .layers = 2, .tints = {cupboard_Colors}},
    {.of = toilet.cupboard._double, .name = "Tile_Cupboard_Toilet_Double", .layers = 2, .tints = {cupboard_Colors}},
    {.of = toilet.plunger, .name = "Tile_Plunger", .layers = 3, .then = Plunger},
};

constexpr Kinds tubs{Bathtub::shown, Bathtub::hidden}, showers{toilet.shower, toilet.hide.shower};
constexpr Rule table[] = {
    {{toilet.closestool, toilet.hide.closestool}, painter(Closestool)},
    {tubs, painter(Bathtub__Set)},
    {tubs, {.moves = {move(step.step_2.time_0_075, 1, 1)}, .sound = sound(noise.bathtub_Water, 1, 1)}},
    {showers, painter(Shower)},
    {showers, {.moves = {move(step.step_4.time_0_025, 1, 1)}, .sound = sound(noise.shower, 1, 1)}},
    {toilet.washer, painter(Washer)},
    {toilet.washer, {.moves = {move(step.step_4.time_0_075, 1, 1)}, .sound = sound(noise.washer, 1, 1)}},
    {toilet.fan_Exhaust, painter(Fan_Exhaust)},
    {toilet.fan_Exhaust, {.moves = {move(step.step_4.time_0_05, 1, 1)}, .sound = sound(noise.exhaust_Fan, 1, 1)}},
    {toilet.cupboard, {.ground = Ground::pave}},
};

}  // namespace

Theme Home_Bath() { return {table, paints}; }
