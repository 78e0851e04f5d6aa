/*
 * Colours the sky by period, weather and scenery and lets the day pass. Type__Change looks up
 * start and end, the skies of the current and the next period, and At blends them by
 * _elapse.timer, a share of the period from 0 to 1. _Update either runs a half-second fade from
 * the colours on show or advances that timer, never both in one frame. When id changes, it must be
 * stored before the scenery is told and the colours are looked up, because both read it.
 */
#include "render/sky/period.h"

#include "audio/sound_manager.h"
#include "core/global.h"
#include "core/manager.h"
#include "core/palette.h"
#include "core/screen_fit.h"
#include "core/sprite_depth.h"
#include "engine/between.h"
#include "net/guest_manager.h"
#include "net/multiplayer.h"
#include "net/protocol/scenery.h"
#include "player/manager.h"
#include "render/sky/background_manager.h"
#include "render/view/camera_manager.h"
#include "render/view/graphic_manager.h"
#include "world/files/manager.h"

namespace {

using P = struct _Palette;
using Sky = Background__Period::Sky;

struct Skies {
    Sky common, forest_Dead, rain, snow, leaf, sakura, glow;
};
// Rows are indexed by period id, so their order must match the ids.
constexpr Skies skies[] = {
    {.common = {rgb(0x66FEFF), P::_blue.a._3},
     .forest_Dead = {P::_orange.a._3, P::_orange.b._2_5},
     .rain = {P::_grey._30, P::_grey._65},
     .snow = {P::white, rgb(0x9BEBFF)},
     .leaf = {P::_orange.a._2, rgb(0xFFEE39)},
     .sakura = {P::_pink.a._1, P::_pink.a._0},
     .glow = {P::_orange.a._3, rgb(0xFDD000)}},
    {.common = {rgb(0xED6D13), rgb(0xFDD000)},
     .forest_Dead = {P::_orange.a._5, P::_orange.a._3},
     .rain = {P::_grey._60, P::_grey._85},
     .snow = {P::white, P::_orange.b._1},
     .leaf = {rgb(0xFB7C25), rgb(0xFFE100)},
     .sakura = {P::_pink.a._0_5, P::_pink.a._1_75},
     .glow = {rgb(0xFFB32D), rgb(0xFB6F14)}},
    {.common = {rgb(0x262626), rgb(0x002467)},
     .forest_Dead = {P::_red._4, P::_red._7},
     .rain = {rgb(0x262626), rgb(0x001F4D)},
     .snow = {rgb(0x001F4D), P::_blue.b._5},
     .leaf = {rgb(0x470000), rgb(0x712100)},
     .sakura = {rgb(0x480019), rgb(0x7E0043)},
     .glow = {rgb(0x420001), P::_red._5}},
};

using ::between;
// The using-declaration keeps the global overloads in view; without it this one would hide them
// from ordinary lookup.
Sky between(const Sky& a, const Sky& b, float share) {
    return {between(a.color, b.color, share), between(a.shader, b.shader, share)};
}
int Next(int Id) { return Background__Period::Term__Morning(Id) ? 1 : Background__Period::Term__Twilight(Id) ? 2 : 0; }

}  // namespace

Sky Background__Period::Type_(int Period_Id, int Bg, int Weather) {
    // Elapse__Receive stores the id it gets, so one outside the table ends here in the first row's
    // common sky.
    if (Period_Id < 0 || Period_Id >= _id.number) return skies[0].common;
    constexpr auto& weather = Background__Weather::_id;
    const Skies& of = skies[Period_Id];
    if (Background__Weather::Term__Rain(Weather)) return of.rain;
    if (Weather == weather.snow) return of.snow;
    if (Weather == weather.leaf) return of.leaf;
    if (Weather == weather.sakura) return of.sakura;
    // Its place decides: a dead forest takes the snow sky in snow, but keeps its own when the
    // weather is glow.
    if (Bg == Background__Bg::_id.forest_Dead) return of.forest_Dead;
    return Weather == weather.glow ? of.glow : of.common;
}

void Background__Period::Init__First() {
    root = object(mag->camera->shake_Obj);
    ScaleSet(root, mag->camera->Size());
    // For a height of 600 with the margin, the shading starts at 300, is 400 tall and ends at
    // -100.
    const int width = _Screen.width + 4, height = _Screen.height + 4;
    color_Sprite = sprite(root, "Bg_Sky_Color", {.width = width, .height = height});
    // The shading is gone where the ground begins while the player stands on it.
    shader_Sprite = sprite(root, "Bg_Sky_Shader",
                           {.y = height / 2.f, .width = width, .height = height * 2 / 3, .pivot = Pivot::top});
    color_Sprite.depth(_Sprite.depth.bg.color);
    shader_Sprite.depth(_Sprite.depth.bg.shader);
}

void Background__Period::Init__Second() {
    Type__Change(mag->bg->background.id, mag->bg->weather.id, false);
    Show(start);
    Elapse__Start__Check();
}

void Background__Period::_Update() {
    if (!change.active) return Elapse__Update();
    constexpr float time = 0.5f;
    change.active = !Term_Timer(change.timer, time, false);
    // The target is At, not start, so the fade meets the day's blend without a jump. After 0.2 s
    // the share is 0.4.
    if (change.active) Show(between(change.start, At(_elapse.timer), change.timer / time));
    else if (_elapse.active) Elapse__Refresh();
    else Show(start);
}

void Background__Period::Change(int I) {
    if (!mag->multi->Term__Status__Host()) return;
    _Set(I);
    mag->sound->Tap();
}

void Background__Period::_Set(int I) {
    if (!Term__Set(I)) return;
    if (!mag->multi->Term__Status__Host()) _elapse.active = false;  // the host's stands still
    // exchange stores the new id before the call runs, and the scenery reads it there.
    Set__Background__Save(std::exchange(id, I), I);
    _elapse.timer = 0;
    Tell();
    Type__Change(mag->bg->background.id, mag->bg->weather.id, true);
    Set__Refresh();
}

void Background__Period::Type__Change(int Bg, int Weather, bool Change) {
    start = Type_(id, Bg, Weather);
    end = Type_(Next(id), Bg, Weather);
    // The fade starts from the colours now on the sprites, so a change in the middle of another
    // fade does not jump.
    if (Change) change = {true, 0, {color_Sprite.color(), shader_Sprite.color()}};
}

// Day and night stay as they are for half of their time and then pass gently; the twilight never stands still.
Sky Background__Period::At(float Timer) const {
    if (!_elapse.active) return start;
    // Timer 0.5 gives 0, 0.75 gives late 0.5 and a share of 0.5, 1 gives 1; the curve is flat at
    // both ends.
    const float late = std::max(2 * Timer - 1, 0.f);
    return between(start, end, Term__Twilight() ? Timer : late * late * (3 - 2 * late));
}

void Background__Period::Show(const Sky& sky) const {
    color_Sprite.color(sky.color);
    shader_Sprite.color(sky.shader);
}

void Background__Period::Elapse__Refresh() const { Show(At(_elapse.timer)); }

void Background__Period::Elapse__Update() {
    if (!_elapse.active) return;
    // Length 0 makes a period last 40 s, length 10 makes 11 * 40 * 2 = 880 s; twilight takes half
    // of that.
    const float length = _elapse.length, time = (length + 1) * 40 * (length * 0.1f + 1);
    _elapse.timer += time_Delta / time * (Term__Twilight() ? 2 : 1);
    if (_elapse.timer < 1) return Elapse__Refresh();
    _elapse.timer = 0;
    const int prev = std::exchange(id, Next(id));
    Set__Background__Save(prev, id);
    Tell();
    // No fade is needed: the old end is the new start, so the colours already match.
    Type__Change(mag->bg->background.id, mag->bg->weather.id, false);
    Elapse__Refresh();
    Set__Refresh();
}

static void Elapse__Check(Background__Period& period) {
    // A guest gets false here and lets the day pass only once Elapse__Receive turns it on.
    period._elapse.active = mag->multi->Term__Status__Host() && Global.setting.period.automatic_Change;
    period._elapse.length = Global.setting.period.length;
}

void Background__Period::Elapse__Start__Check() {
    Elapse__Check(*this);
    if (!_elapse.active) return;
    _elapse.timer = 0;
    Elapse__Refresh();
}

// Keeps the timer, where Elapse__Start__Check would begin the period anew.
void Background__Period::Elapse__Host() {
    Elapse__Check(*this);
    Elapse__Setting__Automatic_Change_();
}

void Background__Period::Elapse__Setting__Automatic_Change() {
    if (!mag->multi->Term__Status__Host()) return;
    Elapse__Start__Check();
    Elapse__Setting__Automatic_Change_();
}

void Background__Period::Elapse__Setting__Automatic_Change_() {
    // With the day stopped, the blend on show fades back to the plain sky of this period.
    if (!_elapse.active) Type__Change(mag->bg->background.id, mag->bg->weather.id, true);
    Tell();
}

// Where the host's day stands still, it does so for all.
void Background__Period::Tell() const {
    if (_elapse.active) send(messages::period_Elapse, id, _elapse.timer, _elapse.length);
    else send(messages::period, id);
}

void Background__Period::Elapse__Setting__Length() {
    // The timer is a share, so a new length changes the pace but not the place in the day.
    if (mag->multi->Term__Status__Host()) _elapse.length = Global.setting.period.length;
}

// The numbers come from outside.
void Background__Period::Elapse__Receive(int I, float Timer, float Length) {
    // A Length of 25 becomes 10 and -3 becomes 0; NaN fails the comparison and becomes 0 too. A
    // length of -1 would make the divisor in Elapse__Update zero.
    const auto within = [](float value, float most) { return value > 0 ? std::min(value, most) : 0; };
    _elapse = {true, within(Timer, 1), within(Length, 10)};
    Set__Background__Save(std::exchange(id, I), I);
    Type__Change(mag->bg->background.id, mag->bg->weather.id, true);
    Set__Refresh();
}

void Background__Period::Set__Background__Save(int Id_Prev, int Id_Current) {
    // An unchanged id neither starts a fade nor writes the file.
    if (Id_Prev == Id_Current) return;
    mag->bg->background.Period__Change(Id_Prev, Id_Current);
    Data__Manager::File__Save__Int(Id_Current, Data__Manager::File__Path__Period(Data__Manager::_key.id.auto_Save));
}

// Lamps and held lights shine by night only.
void Background__Period::Set__Refresh() {
    mag->graphic->Refresh__Now();
    mag->player->Handheld_Trilinear_Refresh();
    mag->guest->Handheld_Trilinear_Refresh();
    mag->sound->Background__Refresh();
}
