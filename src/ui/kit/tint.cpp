/*
 * Covers the screen with one white sprite, which Build leaves hidden and _Set shows with a depth,
 * a colour and an alpha.
 */
#include "ui/kit/tint.h"

#include "core/screen.h"

UI__Color__Prefab& UI__Color__Prefab::Build(Obj parent) {
    auto& tint = page<UI__Color__Prefab>(parent, {.hidden = true});
    tint.sprite = ::sprite(tint.obj, "UI_White", {.width = units().width + 2, .height = units().height + 2});
    return tint;
}

void UI__Color__Prefab::_Set(int Depth, Color Color_, float Alpha) {
    obj.active(true);
    sprite.depth(Depth);
    Sprite_Color(sprite, Color_, Alpha);
}
