#pragma once
#include "core/my_behaviour.h"

// The veil over all that is not to be touched now. Its depth says what lies in front of it.
struct UI__Color__Prefab : MyBehaviour {
    Sprite sprite;

    static UI__Color__Prefab& Build(Obj parent);  // stands hidden
    void _Set(int Depth, Color Color_, float Alpha);
};
