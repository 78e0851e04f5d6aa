#include "blocks/home/clock.h"

#include "blocks/rule.h"
#include "core/global.h"
#include "ui/hud/gameplay.h"

// Clocks show the time of the HUD, which has the world drawn again when its minute changes. Calendars show the day.
namespace {

using namespace rules;
constexpr auto& old = id.home._object.clock.old;
constexpr auto& calendar = id.home._object.calendar;

// clang-format off
constexpr Color borders[] = {
    P::red, P::_orange.a._3, P::_orange.b._3, P::_green.a._3, P::_green.b._3, P::_blue.b._3, P::_purple.b._2,
    P::_pink.b._2, P::_brown.b._2, P::_grey._50, P::_grey._95,
};
// clang-format on
static_assert(std::size(borders) == count_of<Clock_Colors_>);

// Sprites 2 and 3.
void Hands(Block__Drawing& b, Color color) {
    const auto& now = UI__Gameplay::_clock;
    const Clock_Hands hands = b.t.icon ? Clock_Hands::at(3, 0) : Clock_Hands::at(now.hour, now.minute);
    b._String_Add("_Hand_Minute", 2);
    b._String_Add("_Hand_Clock", 3);
    b.t.sprites[2].angle = hands.minute;
    b.t.sprites[3].angle = hands.hour;
    b._Sprites_Color(color, 2);
}

void Clock__Standard(Block__Drawing& b) {
    constexpr Word shapes[] = {"_Circle", "_Square", "_Transparent"};
    const Wall_Clock clock = Wall_Clock::of(b.t.id);
    b.Sprite__Setup(4, clock.large ? Word("Tile_Clock_2x") : Word("Tile_Clock_1x"));
    b._String_Add(clock.shape == Wall_Clock::square ? Word("_Square_Board") : Word("_Circle_Board"), 0);
    b._String_Add(shapes[clock.shape], 1);
    b._String_Add("_Border", 1);
    b._Sprite_Color({clock.board, clock.border});
    Hands(b, clock.hands);
}

void Clock__Old(Block__Drawing& b) {
    constexpr Word woods[] = {"_Brown_B_Light", "_Brown_B_Dark", "_Brown_A_Dark"};
    constexpr int swing[] = {1, 1, 2, 2, 1, 3, 3};  // at rest, then by step
    const auto [upright, wood] = digits<3>(place_in(old, b.t.id));
    b.Sprite__Setup(4, upright ? Word("Tile_Clock_Old_Upright") : Word("Tile_Clock_Old_Hang"));
    b._String_Add("_Standard", 0);
    b._String_Add(woods[wood], 0);
    b._String_Add("_Pendulum", 1);
    if (!upright) b._String_Add(woods[wood], 1);
    b._Sprite_Refresh(swing[b._Animation_Step__On(step.step_6.time_0_2)], 1);
    Hands(b, P::_grey._95);
    for (const int hand : {2, 3}) {
        b._Sprite_Size(_Tile::pixel_Size / 2, _Tile::pixel_Size / 2, hand);
        b.Move({0, upright ? 6 : 1.5f}, hand);
    }
}

void Calendar__Day(Block__Drawing& b) {
    constexpr Word pads[] = {"_Chinese_Red", "_Chinese_Blue", "_Black_Red"};
    constexpr Color inks[] = {P::_green.b._4, P::_grey._95, P::white};
    constexpr Word numbers[] = {"_0", "_1", "_2", "_3", "_4", "_5", "_6", "_7", "_8", "_9"};
    const int kind = place_in(calendar.day, b.t.id), day = std::clamp(Global.calendar.day, 1, 31);
    const auto digit = [&](int number, float x, int S) {
        b._Set_Sprite_Name(Name("Tile_Calendar_Day_Number") + numbers[number], S);
        b._Sprite_Size(3, 5, S);
        b._Sprite_Color(inks[kind], S);
        b.Move({x, -0.5f}, S);
    };
    b.Sprite__Setup(day < 10 ? 2 : 3, Name("Tile_Calendar_Day") + pads[kind]);
    if (day < 10) return digit(day, 0, 1);
    digit(day / 10, -2, 1);
    digit(day % 10, 2, 2);
}

constexpr Color months[] = {P::_blue.b._3, P::_red._3, P::_green.b._3_5, P::_pink.b._2};
constexpr Paint paints[] = {{.of = calendar.month, .name = "Tile_Calendar_Month", .layers = 2, .tints = {months}}};

constexpr Rule table[] = {
    {Wall_Clock::ids, painter(Clock__Standard)},
    {old, painter(Clock__Old)},
    {old, {.moves = {move(step.step_6.time_0_2, 1, 1)}, .sound = sound(noise.clock_Pendulum, 1, 1)}},
    {calendar.day, painter(Calendar__Day)},
};

}  // namespace

Wall_Clock Wall_Clock::of(int id) {
    if (in(ids.transparent, id)) {
        const auto [large, white] = digits<2>(place_in(ids.transparent, id));
        const Color hands = white ? P::white : P::_grey._95;
        return {transparent, large == 1, {0, 0, 0, 0}, hands, hands};
    }
    if (id == ids.circle_Size_1.yellow.red) return {circle, false, P::_yellow._3, P::red};
    if (in(ids.circle_Size_1, id)) return {circle, false, P::white, borders[place_in(ids.circle_Size_1, id)]};
    if (in(ids.square_Size_1, id)) return {square, false, P::white, borders[place_in(ids.square_Size_1, id)]};
    return {circle, true, P::white, borders[place_in(ids.circle_Size_2, id)]};
}

Theme Home_Clock() { return {table, paints}; }
