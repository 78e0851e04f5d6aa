#include "character/states/term.h"
#include "core/manager.h"
#include "core/screen_fit.h"
#include "player/manager.h"
#include "render/effects/manager.h"
#include "render/sky/weather.h"
#include "render/view/camera_manager.h"

// Where and when single drops, flakes, petals and stars start. How they go on is the effects' affair.
namespace {

constexpr auto& effects = Effect__Manager::_id.background;
using B = MyBehaviour;

bool Smelling() { return term.standard.action.handheld.Smell_Flower(mag->player->state); }
Vec2 Screen() { return {static_cast<float>(_Screen.width), static_cast<float>(_Screen.height)}; }

// To the left, far to the right, far to the left, to the right: they drift into the view from beyond its sides.
float Position_X(int Step) {
    const float half = Screen().x / 2;
    constexpr float from[] = {-1, 1, -2, 0};
    return B::Random__Range(from[Step - 1] * half, (from[Step - 1] + 1) * half) * Camera__Manager::Size();
}

}  // namespace

float Background__Weather::Effect__Position_Y() { return Screen().y / 2 * Camera__Manager::Size() + TPS(1); }

void Background__Weather::Effect__Start(float Min, float Max) {
    effect.timer = 0;
    effect.time = Random__Range(Min, Max);
}

void Background__Weather::Effect__Update(int Ed, float Min, float Max, int Positive) {
    if (!Term__Effect() || !Term_Timer_Step_Loop(effect.step, 1, 4, effect.timer, effect.time, true)) return;
    mag->effect->_Set(
        Ed, mag->player->phy.position.world + Vec2{Position_X(effect.step), Positive * Effect__Position_Y()}, 0);
    effect.time = Random__Range(Min, Max);
}

void Background__Weather::Pollen__Effect__Start() { pollen = {.time = Random__Range(0.4f, 0.6f)}; }
bool Background__Weather::Term__Pollen__Effect__Show() const { return Smelling() || Term__Effect(); }

// A smelled flower gives pollen in any weather, and more of it.
void Background__Weather::Pollen__Update() {
    const bool smelling = Smelling();
    if (pollen_Air.step != Fading::stays) {
        pollen_Air.Advance();
        if (!smelling) return;
    }
    if (!Term__Pollen__Effect__Show() ||
        !Term_Timer_Step_Loop(effect.step, 1, 4, pollen.timer, pollen.time, time_Delta * (smelling ? 1.5f : 1), true))
        return;
    pollen.time = Random__Range(0.4f, 0.6f);
    // One quarter after the other, but never at the lower or left edge.
    const auto place = [](bool far) { return Random__Range(far ? 0.625f : 0.25f, far ? 1.f : 0.625f) - 0.5f; };
    const Vec2 at{place(effect.step == 1 || effect.step == 4), place(effect.step == 1 || effect.step == 3)};
    mag->effect->_Set(effects.pollen, mag->player->phy.position.world + at * Screen() * Camera__Manager::Size(), 0);
}

// Stars rise from below; not while the player rises, too.
void Background__Weather::Star__Update() {
    if (id != _id.star || mag->player->phy.speed.y > 0) return;
    if (Term_Timer_Step_Loop(star_Back.type, 1, star_Back.type_Max, star_Back.timer, 0.2f, true)) Star(star_Back, 0);
    if (!Term__Effect() ||
        !Term_Timer_Step_Loop(star_Front.type, 1, star_Front.type_Max, effect.timer, effect.time, true))
        return;
    if (star_Front.type == 1) star_Front.type_Max = Random__Range(4, 7);
    Star(star_Front, 1);
}

void Background__Weather::Star(Stars& Of, int Depth) {
    Loop(++Of.step, 1, 4);
    const Vec2 at{Position_X(Of.step), -Effect__Position_Y()};
    mag->effect->Set__Type__Double(effects.star, mag->player->phy.position.world + at, Of.type == Of.type_Max, Depth);
}
