#include "blocks/home/television.h"
#include "blocks/rule.h"

// What is switched on and off in a living room.
namespace {

using namespace rules;
constexpr auto& things = id.home._object;
constexpr auto& air = things.air_Condition;
constexpr auto& channel = Television::channel;

void Button__Switch(Block__Drawing& b) {
    if (b.State(1)) b.t.sprites[1].scale.y *= -1;
}

void Television__Set(Block__Drawing& b) {
    const auto [remote, hangs] = Television::of(b.t.id);
    const int state = b.State(channel.test_Card), screen = remote ? 2 : 1;
    b.Sprites__Set(screen + 1, "Tile_Television");
    b._String_Add(hangs ? Word("_Hang") : Word("_Standard"), 0);
    if (remote) b._String_Add(remote == Television::both ? Word("_Remote_Left_Right") : Word("_Remote_Left"), 1);
    if (remote == Television::right) b.Mirror(1);

    if (state == 0) {
        b._String_Add("_Close", screen);
        b._Sprite_Color(P::_grey._90, screen);
    } else if (state == channel.test_Card) {
        b._String_Add("_Test_Card", screen);
    } else {
        b._Set_Sprite_Name(b.t.sprites[screen].name + "_News" + state, screen);
        b._Sprite_Refresh(2 - b.Step(step.television.news) % 2, screen);
    }
}

// In state 1 a fan's blades turn, in state 2 its head swings too.
void Fan(Block__Drawing& b) {
    // clang-format off
    constexpr struct { Word body; Color blade; } colors[] = {
        {"_Grey", P::_grey._50}, {"_Black", P::_grey._70}, {"_Orange_B", P::_orange.b._3}, {"_Green_A", P::_green.a._3},
        {"_Blue_A", P::_blue.a._3}, {"_Purple_B", P::_purple.b._2}, {"_Pink_B", P::_pink.b._2},
        {"_Flower", P::_green.b._3},
    };
    // clang-format on
    constexpr int swing[] = {0, 1, 2, 2, 2, 1, 0, -1, -2, -2, -2, -1};
    const int state = b.State(2), turn = state == 2 ? swing[b.Step(step.step_12.time_0_6) - 1] : 0;
    const auto& color = colors[place_in(things.fan, b.t.id)];
    b.Sprite__Setup(2, "Tile_Fan_Stand_Dynamic_Small");
    b._Set_Sprite_Name(b.t.sprites[0].name + "_Blade" + (1 + std::abs(turn)), 0);
    b._Sprite_Refresh(state ? b.Step(step.step_3.time_0_05) : 1, 0);
    b._Sprite_Color(color.blade, 0);
    if (turn < 0) b.Mirror(0);
    b._String_Add(color.body, 1);
    b._Sprite_Refresh(turn < 0 ? 3 - turn : 1 + turn, 1);
}

void Air_Condition__Outside(Block__Drawing& b) {
    if (!b.State(1)) b._String_Add("_Static");
}

constexpr Paint paints[] = {
    {.of = things.button_Switch, .name = "Tile_Home_Button_Switch", .layers = 2, .then = Button__Switch},
    {.of = air.single, .name = "Tile_Air_Condition_Single_White", .frames = {.states = 2}},
    {.of = air.split, .name = "Tile_Air_Condition_Split_White", .frames = {.states = 2}},
    {.of = air.outside,
     .name = "Tile_Air_Condition_Outside_White",
     .frames = {.animation = step.step_4.time_0_05, .on = true},
     .then = Air_Condition__Outside},
};

constexpr Kinds televisions{Television::shown, Television::hidden};
constexpr Rule table[] = {
    {televisions, painter(Television__Set)},
    {televisions,
     {.moves = {move(step.television.news, channel.news.start, channel.news.end)},
      .sound = sound(noise.tv_Test_Card, channel.test_Card)}},
    {things.fan, painter(Fan)},
    {things.fan,
     {.moves = {move(step.step_3.time_0_05, 1), move(step.step_12.time_0_6, 2)}, .sound = sound(noise.fan, 1, 1)}},
    {air.outside, {.moves = {move(step.step_4.time_0_05, 1)}, .sound = sound(noise.exhaust_Fan, 1, 1)}},
};

}  // namespace

Theme Home_Appliances() { return {table, paints}; }
