/*
 * Animates one reusable ring, which is hidden by its alpha and not destroyed. _Start puts it under
 * the finger at full size, and _Update shrinks it until Disable hides it again.
 */
#include "ui/kit/ripple.h"

#include "core/global.h"
#include "core/screen.h"
#include "core/sprite_depth.h"

UI__Input__Effect__Prefab& UI__Input__Effect__Prefab::Build(Obj parent) {
    auto& ripple = page<UI__Input__Effect__Prefab>(parent);
    ripple.sprite = ::sprite(ripple.obj, "Effect_Input", {.depth = _Sprite.depth.effect_Front.front, .alpha = 0});
    return ripple;
}

// A new touch during the animation moves the same ring and restarts it at scale 1.
void UI__Input__Effect__Prefab::_Start(Vec2 Pos) {
    if (!Global.setting.ui.touch_Effect) return;
    obj.at(Pos);
    ScaleSet(obj, 1);
    sprite.alpha(1);
    active = true;
}

void UI__Input__Effect__Prefab::_Update() {
    if (!active) return;
    // At speed 5 the ring goes from scale 1 to 0 in 0.2 seconds.
    ScaleSet(obj, obj.scale().x - scale_Speed * time_Delta);
    if (obj.scale().x <= 0) Disable();
}

void UI__Input__Effect__Prefab::Disable() {
    active = false;
    sprite.alpha(0);
}
