/*
 * Draws and animates the glow of a helmet lamp. Trilinear__Set picks its picture, place and depth
 * for a state, while Trilinear__Update runs the pulse each frame and fades alpha in the dark or
 * the light. Both end in Draw, which turns the shared step, timer and alpha into size and colour.
 */
#include "character/figure/hat_light.h"

#include "character/figure/appearance.h"
#include "core/manager.h"
#include "core/palette.h"
#include "render/sky/background_manager.h"
#include "world/grid/manager.h"

namespace {

constexpr int size = 12;
constexpr float fade_Speed = 2, brightest = 0.85f;

// The pulse has four steps: wide and pale, shrinking, small and strong, growing.
constexpr float stay = 1, change = 1.5f;
constexpr float scale_Min = 0.8f, alpha_Min = 0.7f;
constexpr Color pale = _Palette::_yellow._1, strong = _Palette::_yellow._2;

bool Dark(Vec2 Pos) {
    return mag->bg->period.Term__Night() || Pos.y < MyBehaviour::TPS(mag->tile->_world_Size.horizon - 1);
}

// 0 is wide, 1 is small.
float Pulse(int Step, float Timer) {
    const float part = std::clamp(Timer / change, 0.f, 1.f);
    return Step == 2 ? part : Step == 3 ? 1 : Step == 4 ? 1 - part : 0;
}

}  // namespace

void Hat_Light::Trilinear__Set(Player__Image__Head& Head, const Outfit& Dressing_Id, const Figure_Depths& Depths,
                               int S) {
    static const Picture_Id circle = picture_id("Player_Hat_Light_Circle");
    const auto& place = appearance(S).hat_Trilinear;
    const auto& light = Head.hat_Trilinear;
    const bool lamp = Dressing__Manager::Term__Light__Middle(Dressing_Id);
    // Without the lamp the fade goes back to zero, so a lamp put on later comes up gradually.
    if (!lamp) alpha = 0;
    light.root.active(lamp && place.enable);
    light.root.at(place.position_Root);
    light.sprite.picture(circle);
    light.sprite.size(size, size);
    light.sprite.depth(Depths.start + (place.front ? Depths->hat_Trilinear_Front : Depths->hat_Trilinear_Back));
    Draw(light.sprite);
}

void Hat_Light::Trilinear__Update(Player__Image__Head& Head, const Outfit& Dressing_Id, Vec2 Pos) {
    if (!Dressing__Manager::Term__Light__Middle(Dressing_Id)) return;
    if (MyBehaviour::Term_Timer_Step_Loop(step, 1, 4, timer, time, true)) time = step % 2 ? stay : change;
    const bool lit = Dark(Pos);
    // The frame that clamps alpha to 0 is still drawn, so no glow is left behind when later frames
    // stop here. The pulse above keeps running meanwhile.
    if (!lit && alpha <= 0) return;
    alpha = std::clamp(alpha + (lit ? fade_Speed : -fade_Speed) * MyBehaviour::time_Delta, 0.f, 1.f);
    Draw(Head.hat_Trilinear.sprite);
}

// At full alpha the opacity runs from 0.85 * 0.7 = 0.595 when wide to 0.85 when small.
void Hat_Light::Draw(Sprite light) const {
    const float pulse = Pulse(step, timer);
    const float scale = std::lerp(1.f, scale_Min, pulse);
    light.obj.scale({scale, scale});
    light.color({std::lerp(pale.r, strong.r, pulse), std::lerp(pale.g, strong.g, pulse),
                 std::lerp(pale.b, strong.b, pulse), brightest * alpha * std::lerp(alpha_Min, 1.f, pulse)});
}
