// A month at a time. It says its name, the days of the week, today and the player's birthday.
#include <chrono>

#include "audio/sound_manager.h"
#include "audio/spoken.h"
#include "core/base_language.h"
#include "core/manager.h"
#include "core/palette.h"
#include "core/state_ids.h"
#include "engine/clock.h"
#include "progress/explore_manager.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/kit/full_screen.h"
#include "ui/kit/look.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/pager.h"
#include "ui/kit/side.h"
#include "ui/kit/tinted.h"
#include "ui/kit/wording.h"
#include "world/tiles/ids.h"

namespace {

namespace date = std::chrono;
using P = struct _Palette;

constexpr int week = 7, no_Slot = -1;
constexpr float cell_Width = 20, cell_Height = 12;

// The last day is worked out for the year as well, so February gives 29 in a leap year and 28
// otherwise.
int days_in(date::year_month month) { return static_cast<unsigned>((month / date::last).day()); }
Color ink_of(int column) { return column == 0 ? P::red : column == week - 1 ? P::_blue.b._3 : P::_grey._90; }

// Build makes the objects once, and Refresh fills them for the month shown. The index into days is
// the slot, counted from the Sunday of the top row; taps and signs use the same count.
struct Calendar : Full_Screen {
    Local_Time today = local_time();
    // Set from today, so it has to be declared after it.
    date::year_month shown = date::year(today.year) / today.month;

    std::array<Obj, 2> arrows;
    std::array<Obj, week> heads;
    struct Day {
        Obj obj;
        Sprite paper;
        Label number;
    };
    // Six rows are needed at worst: a month of 31 days that starts on a Saturday ends at slot 6 +
    // 31 - 1 = 36, beyond the 35 slots of five rows.
    std::array<Day, 6 * week> days;
    Obj title, circle, cake;
    Label month_Number, month_Name, year;

    int Month() const { return static_cast<unsigned>(shown.month()); }
    int First_Slot() const { return date::weekday(shown / 1).c_encoding(); }
    // If the 1st is a Wednesday, First_Slot() is 3 and the 10th gets slot 3 + 10 - 1 = 12: second
    // row, Friday. A day the month lacks has no slot, so a birthday on 29 February gets no cake in
    // a common year.
    int Slot(int In_Month, int Day) const {
        return In_Month == Month() && Day >= 1 && Day <= days_in(shown) ? First_Slot() + Day - 1 : no_Slot;
    }
    // Slot compares months but not years, so the year is checked here. A birthday comes back
    // yearly and goes without this check.
    int Today_Slot() const { return shown.year() == date::year(today.year) ? Slot(today.month, today.day) : no_Slot; }
    int Birthday_Slot() const { return Slot(Global.account.birthday.month, Global.account.birthday.day); }

    void Build(Color Side);
    void Refresh() const;
    void _Update() override;
    void Input_Page(int I);
    void Input_Month() { Tool_Sounds::Speak(spoken.month[Month() - 1]); }
    void Input_Day(int I);
    std::string Report() const override;
};

void Calendar::Build(Color Side) {
    tinted(obj, "UI_Gameplay_Calendar_Page", {&Side, 1}, {.depth = 10});
    title = object(obj, {.y = 39});
    collider(title, {104, 18}, {sided(-18), 0});
    const Color ink = P::_grey._90;
    month_Number = label(title, "", {.x = sided(-57), .y = -2, .size = 2 * look::large, .depth = 12, .color = ink});
    month_Name = label(title, "", {.y = -1, .size = look::large * 1.25f, .depth = 12, .color = ink, .width = 76});
    year = label(title, "", {.x = sided(56), .y = -1, .size = look::large, .depth = 12, .color = ink});

    // Thai letters are low, and Arabic ones reach far below their line. Long names shrink by themselves.
    const float head_Size = Global.setting.language == language_Id.thai ? look::large : Type{}.size;
    const float head_Y = Language_Layout::Term_Language_Align_Right() ? 0.5f : -0.5f;
    const auto x_of = [](int column) { return sided(cell_Width * (column - week / 2)); };
    for (int i = 0; i < week; ++i) {
        // i % 6 is 0 just for columns 0 and 6, so the strips of the weekend get ink_of and the
        // five between are grey.
        const Color strip = i % (week - 1) ? P::_grey._70 : ink_of(i);
        heads[i] = sprite(obj, "UI_Gameplay_Calendar_Head", {.x = x_of(i), .y = 24, .depth = 11, .color = strip}).obj;
        collider(heads[i], {cell_Width, 10});
        const Label name = label(heads[i], "", {.y = head_Y, .size = head_Size, .depth = 12, .width = cell_Width - 3});
        Language_Layout::Language_Set(name, wording(text_Row.calendar.day.sunday + i), Constants::setting, true);
    }
    for (int i = 0; i < std::ssize(days); ++i) {
        const Look look{.x = x_of(i % week), .y = 13 - cell_Height * (i / week), .depth = 11};
        const Sprite paper = sprite(obj, "UI_Gameplay_Calendar_Day", look);
        collider(paper.obj, {cell_Width, cell_Height});
        days[i] = {paper.obj, paper, label(paper.obj, "", {.y = -0.5f, .size = look::large, .depth = 13})};
    }
    circle = sprite(obj, "UI_Gameplay_Calendar_Today", {.depth = 12}).obj;
    cake = sprite(obj, "UI_Gameplay_Calendar_Birthday", {.scale = {2 / 3.f, 2 / 3.f}, .depth = 14}).obj;
    for (const int i : {Constants::page_Prev, Constants::page_Next}) {
        const float side = sided(page_Step(i));
        arrows[i] = sprite(obj, "UI_Gameplay_Calendar_Arrow", {.x = 92 * side, .scale = {side, 1}, .depth = 11}).obj;
        collider(arrows[i], {28, 44});
        UI__Menu__Common__Object::Page__Button(i, arrows[i]);
    }
    Refresh();
}

void Calendar::Refresh() const {
    month_Number.text(std::to_string(Month()));
    const std::string name = wording(text_Row.calendar.month._1 + Month() - 1);
    Language_Layout::Language_Set(month_Name, name, Constants::setting, true);
    year.text(std::to_string(static_cast<int>(shown.year())));

    // Goes back from the 1st to the Sunday that opens the grid. Counting in sys_days carries over
    // the ends of months and years: if the 1st is a Wednesday after a month of 31 days, slot 0
    // shows the 29th.
    const date::sys_days first = date::sys_days(shown / 1) - date::days(First_Slot());
    for (int i = 0; i < std::ssize(days); ++i) {
        const date::year_month_day day = first + date::days(i);
        // The month alone is enough, for 42 days never reach the same month of another year.
        const bool inside = day.month() == shown.month();
        days[i].number.text(std::to_string(static_cast<unsigned>(day.day())));
        days[i].number.color(inside ? ink_of(i % week) : P::_grey._50);
        days[i].paper.color(inside ? P::white : P::_grey._30);
    }
    const auto mark = [&](Obj sign, int slot, Vec2 offset) {
        sign.active(slot != no_Slot);
        // Without this check no_Slot would read days[-1].
        if (slot != no_Slot) sign.at(days[slot].obj.at() + offset);
    };
    mark(circle, Today_Slot(), {});
    mark(cake, Birthday_Slot(), {sided(7), -0.5f});
}

// It may lie open past midnight.
void Calendar::_Update() {
    const Local_Time now = local_time();
    // exchange stores the new time and hands back the old one, so the page is redrawn only when
    // the day changes. shown is left alone, so the month the player has paged to stays open.
    if (std::exchange(today, now).day != now.day) Refresh();
}

void Calendar::Input_Page(int I) {
    mag->sound->Tap();
    const date::year_month next = shown + date::months(page_Step(I));
    // Leaves before shown is touched, so the page stays where it is at year 0 or 9999.
    if (next.year() < date::year(0) || next.year() > date::year(9999)) return;
    shown = next;
    Refresh();
}

void Calendar::Input_Day(int I) {
    // The birthday is asked first, so it wins when it is also today.
    if (I == Birthday_Slot()) Tool_Sounds::Speak(spoken.birthday);
    else if (I == Today_Slot()) Tool_Sounds::Speak(spoken.today);
}

std::string Calendar::Report() const {
    return year.text() + " " + month_Number.text() + " first " + std::to_string(First_Slot()) + " today " +
           std::to_string(Today_Slot()) + " birthday " + std::to_string(Birthday_Slot());
}

}  // namespace

void UI__Gameplay__Tool::Calendar__Start(int I) {
    constexpr auto& months = _Tile::id.home._object.calendar.month;
    constexpr Color sides[] = {P::_blue.b._3, P::_red._3, P::_green.b._4, P::_pink.b._2};
    // The offset from the first month's tile picks one of the four sides. in() has to be asked
    // first: another id would index outside them, and gets white instead.
    Full_Screen::Open<Calendar>(_State.gameplay.calendar).Build(in(months, I) ? sides[I - first_of(months)] : P::white);
    mag->explore->Reach(_Explore._id.tile.home.calendar.open);
}

// The days hand their index to Input_Day as a slot, and the heads use theirs for spoken.weekday,
// so both arrays have to keep Sunday first.
const Listed_Screen calendar_tool =
    full_screen({.state = _State.gameplay.calendar,
                 .taps = {{&Calendar::arrows, &Calendar::Input_Page},
                          {&Calendar::title, &Calendar::Input_Month},
                          {&Calendar::heads, [](int I) { Tool_Sounds::Speak(spoken.weekday[I]); }},
                          {&Calendar::days, &Calendar::Input_Day}},
                 .outside = stays});
