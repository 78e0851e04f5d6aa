#pragma once
#include "core/my_behaviour.h"

// The ring that shrinks under every touch.
struct UI__Input__Effect__Prefab : MyBehaviour {
    Sprite sprite;
    bool active = false;
    float scale_Speed = 5;

    static UI__Input__Effect__Prefab& Build(Obj parent);
    void _Start(Vec2 Pos);  // unless the player switched it off
    void _Update();
    void Disable();  // not in a photo
};
