// What the controls tell at a glance: the hour, the battery, where the player stands and how far the day has come.
#include "core/global.h"
#include "core/manager.h"
#include "core/palette.h"
#include "core/screen.h"
#include "engine/battery.h"
#include "engine/clock.h"
#include "player/manager.h"
#include "render/sky/background_manager.h"
#include "render/view/graphic_manager.h"
#include "ui/hud/hud.h"
#include "ui/kit/side.h"

namespace {

constexpr float alpha = 0.8f;

struct Read_Outs : MyBehaviour {
    Label clock, coords[2];
    Obj battery, coord, dial, hand;
    Sprite charge;
    bool has_Battery = false;
    float clock_Timer = 0, battery_Timer = 0;

    void Clock__Read() const;
    void Battery__Read();
    void Dial__Turn() const;
};

void Read_Outs::Clock__Read() const {
    const Local_Time now = local_time();
    auto& shown = UI__Gameplay::_clock;
    if (now.hour != shown.hour || now.minute != shown.minute || now.day != Global.calendar.day)
        mag->graphic->Refresh__Now();
    shown = {now.hour, now.minute};
    Global.calendar.day = now.day;
    clock.text(std::to_string(now.hour) + (now.minute < 10 ? ":0" : ":") + std::to_string(now.minute));
}

void Read_Outs::Battery__Read() {
    const auto percent = battery_percent();
    has_Battery = percent.has_value();
    const float share = percent.value_or(0) / 100.f;
    charge.amount(share);
    Sprite_Color(charge,
                 share < 0.125f   ? _Palette._red._3
                 : share < 0.375f ? _Palette._orange.b._3
                                  : _Palette.white,
                 alpha);
}

// The hand sweeps through each period's part of the dial, or rests in it while the day stands still.
void Read_Outs::Dial__Turn() const {
    constexpr float resting[] = {72, 180, 288}, begins[] = {36, 180, 252, 396};
    const auto& period = mag->bg->period;
    if (!Arithmetic::Inside_Equal_Zero(period.id, 2)) return;
    const float swept = std::lerp(begins[period.id], begins[period.id + 1], period._elapse.timer);
    // In whole degrees, so that a still world need not be drawn again for it.
    hand.angle(-std::round(period._elapse.active ? Arithmetic::Loop_Angle(swept) : resting[period.id]));
}

}  // namespace

void UI__Gameplay::Read_Outs__Build(Obj Top, Obj Bottom_Left) {
    auto& hud = *live<HUD>;
    auto& outs = page<Read_Outs>(Top);
    const Sprite face = sprite(outs.obj, "UI_Gameplay_Period_Dial", {.depth = HUD::depth.button});
    outs.dial = face.obj;
    outs.hand = object(outs.dial);
    const Sprite hand = sprite(outs.hand, "UI_Gameplay_Period_Hand", {.y = 2, .depth = HUD::depth.label});
    outs.coord = object(outs.obj);
    outs.coords[0] = HUD::Read_Out(outs.coord, 3);
    outs.coords[1] = HUD::Read_Out(outs.coord, -3);

    outs.clock = HUD::Read_Out(Bottom_Left, -4.5f);
    const Sprite box = sprite(Bottom_Left, "UI_Gameplay_Battery_Bg", {.y = 3, .depth = HUD::depth.button});
    outs.battery = hud.Sided(box.obj, 29.5f, true);
    outs.charge =
        sprite(outs.battery, "UI_Gameplay_Battery", {.x = -0.5f, .depth = HUD::depth.label, .draw = Draw::filled});
    hud.parts.push_back(
        {.sprites = {box, outs.charge}, .labels = {outs.clock, outs.coords[0], outs.coords[1]}, .alpha = alpha});
    hud.parts.push_back({.sprites = {face, hand}, .alpha = 1});
    outs.Clock__Read();
    outs.Battery__Read();

    // A touch on them is used up, or it would build behind them, where nobody sees it.
    collider(outs.dial, {18, 18});
    collider(outs.coord, {28, 14});
    collider(outs.clock.obj, {15, 8});
    collider(outs.battery, {13, 8});
}

void UI__Gameplay::Read_Outs__Update() {
    auto& outs = *live<Read_Outs>;
    if (outs.Term_Timer(outs.clock_Timer, 1, true)) outs.Clock__Read();
    if (outs.battery.active() && outs.Term_Timer(outs.battery_Timer, 300, true)) outs.Battery__Read();
}

void UI__Gameplay::Read_Outs__Arrange(bool Middle, bool Corner) {
    const auto& outs = *live<Read_Outs>;
    const auto& wanted = Global.setting.ui;
    outs.clock.obj.active(Corner && wanted.is_Clock);
    outs.battery.active(Corner && wanted.is_Battery && outs.has_Battery);
    outs.Label_Language_Pivot(outs.clock, -1, 23.5f);
    Collider{outs.clock.obj}.center({sided(6), 0});
    outs.dial.active(Middle && wanted.period);
    outs.Dial__Turn();
    const bool had_Coord = outs.coord.active();
    outs.coord.active(Middle && wanted.is_Coord);
    if (!had_Coord) Coord__Refresh();
    // Beside the dial, or in its place.
    outs.coord.at({wanted.period ? sided(12) : 0, 0});
    Collider{outs.coord}.center({wanted.period ? sided(13) : 0, 0});
    for (const Label one : outs.coords)
        if (wanted.period) outs.Label_Language_Pivot(one, -1);
        else one.pivot(Pivot::center);
}

void UI__Gameplay::Coord__Refresh() {
    if (!live<Read_Outs> || !live<Read_Outs>->coord.active()) return;
    const auto write = [](Label one, std::string axis, float value) {
        const std::string number = std::to_string(static_cast<int>(value));
        one.text(Language_Layout::Term_Language_Align_Right() ? number + " :" + axis : axis + ": " + number);
    };
    write(live<Read_Outs>->coords[0], "X", mag->player->phy.position.tile.x);
    write(live<Read_Outs>->coords[1], "Y", mag->player->phy.position.tile.y);
}
