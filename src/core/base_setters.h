#pragma once
#include "engine/object.h"

// Placing objects. The engine writes only what changes, so all of this may be called in every frame.
struct Setters {
    static void PosSetX(Obj A, float X) { A.at({X, A.at().y}); }
    static void PosSetY(Obj A, float Y) { A.at({A.at().x, Y}); }
    static void ScaleSet(Obj A, float B) { A.scale({B, B}); }
    static void ScaleSetX(Obj A, float X) { A.scale({X, A.scale().y}); }
    static void Actives(const auto& as, bool B) {
        for (Obj A : as) A.active(B);
    }
};
