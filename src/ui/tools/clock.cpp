// A clock from close by. It ticks, and says the hour that is touched.
#include "blocks/home/clock.h"

#include "audio/spoken.h"
#include "core/base_timers.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "engine/clock.h"
#include "progress/explore_manager.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/kit/full_screen.h"
#include "ui/kit/tinted.h"
#include "ui/tools/dial.h"

namespace {

using P = struct _Palette;
constexpr auto& clocks = _Tile::id.home._object.clock;

struct Border {
    Color back, middle, front;
};
// clang-format off
constexpr Border painted[count_of<Clock_Colors_>] = {
    {P::_red._4, P::red, P::_red._2},
    {P::_orange.a._4, P::_orange.a._3, P::_orange.a._2},    {P::_orange.b._4, P::_orange.b._3, P::_orange.b._2},
    {P::_green.a._4, P::_green.a._3, P::_green.a._2},       {P::_green.b._4, P::_green.b._3, P::_green.b._2},
    {P::_blue.b._4, P::_blue.b._3, P::_blue.b._2},          {P::_purple.b._2_75, P::_purple.b._2, P::_purple.b._1},
    {P::_pink.b._2_75, P::_pink.b._2, P::_pink.b._1},       {P::_brown.b._3, P::_brown.b._2, P::_brown.b._1},
    {P::_grey._70, P::_grey._50, P::_grey._30},             {P::_grey._90, P::_grey._85, P::_grey._75},
};
constexpr Border wooden[] = {
    {P::_brown.b._4, P::_brown.b._3, P::_brown.b._2},       {P::_brown.b._5, P::_brown.b._4, P::_brown.b._3},
    {P::_brown.a._5, P::_brown.a._4, P::_brown.a._3},
};
// clang-format on
constexpr Border white{P::_grey._15, P::_grey._5, P::white};
constexpr Color glass = rgb(0xC5DCE8);

// Old clocks take the wooden borders in turn, so a fourth starts again at the first. Transparent
// ones get white or the last painted border. In the three rows listed, the offset within the row
// is the index in painted, so painted has to follow the order of the tiles. Whatever else comes
// gets the first one, red.
Border border_of(int I) {
    constexpr auto& plain = clocks.standard;
    if (in(clocks.old, I)) return wooden[(I - first_of(clocks.old)) % std::size(wooden)];
    if (in(plain.transparent, I)) return Wall_Clock::of(I).border == P::white ? white : std::end(painted)[-1];
    for (const Clock_Colors_& row : {plain.circle_Size_1.white, plain.square_Size_1.white, plain.circle_Size_2.white})
        if (in(row, I)) return painted[I - first_of(row)];
    return painted[0];
}

struct Talking_Clock : Full_Screen {
    Local_Time time = local_time();  // read once a minute, and counted in between
    // The part of a second gone by since time.second last moved. Refresh_Time adds it, so the
    // hands glide and do not jump.
    float timer = 0;
    std::array<Obj, 12> numbers;
    Obj hour_Hand, minute_Hand, second_Hand;

    void Build(int I);
    void Refresh_Time() const;
    void _Update() override;
    std::string Report() const override {
        // The hands are turned by negative angles to run clockwise, and the sign is turned back
        // here: half past three gives 105 and 180.
        return std::to_string(-hour_Hand.angle()) + " " + std::to_string(-minute_Hand.angle());
    }
};

void Talking_Clock::Build(int I) {
    // Wall_Clock::of is asked about standard clocks only; others get a white board and the default
    // shape.
    const Wall_Clock kind = in(clocks.standard, I) ? Wall_Clock::of(I) : Wall_Clock{.board = P::white};
    const bool square = kind.shape == Wall_Clock::square;
    const auto [back, middle, front] = border_of(I);
    const Color colors[] = {back, middle, front, kind.shape == Wall_Clock::transparent ? glass : kind.board};
    tinted(obj, square ? "UI_Gameplay_Clock_Face_Square" : "UI_Gameplay_Clock_Face_Circle", colors, {.depth = 10});
    for (int hour = 1; hour <= 12; ++hour) {
        // An hour is 30 degrees: 3 stands at 90, on the right, and 12 at 360, at the top.
        const Vec2 at = on_dial(30 * hour, 35.5f);
        const Type type{.x = at.x, .y = at.y - 0.5f, .size = 35 / 3.f, .depth = 11, .color = P::_grey._90};
        // Number 3 lands at index 2, and a tap hands that same index to spoken.o_Clock.
        collider(numbers[hour - 1] = label(obj, std::to_string(hour), type).obj, {17, 17});
    }
    hour_Hand = sprite(obj, "UI_Gameplay_Clock_Hand_Hour", {.depth = 12}).obj;
    minute_Hand = sprite(obj, "UI_Gameplay_Clock_Hand_Minute", {.depth = 13}).obj;
    second_Hand = sprite(obj, "UI_Gameplay_Clock_Hand_Second", {.depth = 14}).obj;
    sprite(obj, "UI_Gameplay_Clock_Pin", {.depth = 15});
    Refresh_Time();
}

void Talking_Clock::Refresh_Time() const {
    // The order counts: minute takes in the seconds, and hour the minutes. At 15:30:00 hour is 15
    // % 12 + 30 / 60 = 3.5, so its hand turns 105 degrees and stands midway between 3 and 4.
    const float second = time.second + timer, minute = time.minute + second / 60, hour = time.hour % 12 + minute / 60;
    second_Hand.angle(-6 * second);
    minute_Hand.angle(-6 * minute);
    hour_Hand.angle(-30 * hour);
}

void Talking_Clock::_Update() {
    // Past 59 the clock is read anew, which brings the right minute and hour and makes up for any
    // drift in the counting. Tick comes before that and gets the second as counted.
    if (Timers::Term_Timer_Step(time.second, timer, 1, true)) {
        Tool_Sounds::Tick(time.second);
        if (time.second > 59) time = local_time();
    }
    Refresh_Time();
}

}  // namespace

void UI__Gameplay__Tool::Clock__Start(int I) {
    constexpr auto& goal = _Explore._id.tile.home.clock;
    Full_Screen::Open<Talking_Clock>(_State.gameplay.clock).Build(I);
    // Upright old clocks have a goal of their own; the other old ones count towards the common
    // one.
    mag->explore->Reach(in(clocks.old.upright, I) ? goal.old__Upright.open : goal.open);
}

const Listed_Screen clock_tool =
    full_screen({.state = _State.gameplay.clock,
                 .taps = {{&Talking_Clock::numbers, [](int I) { Tool_Sounds::Speak(spoken.o_Clock[I]); }}},
                 .outside = stays});
