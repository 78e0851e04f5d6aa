#pragma once
#include "core/base_constants.h"
#include "engine/camera.h"
#include "engine/object.h"

// Placing objects. The engine writes only what changes, so all of this may be called in every frame. Depth (z) is kept.
struct Setters {
    static void True(Obj A) { A.active(true); }
    static void False(Obj A) { A.active(false); }
    static void Active(Obj A, bool B) { A.active(B); }

    static void PosSet(Obj A, float X, float Y) { A.at({X, Y}); }
    static void PosSet(Obj A, Vec2 B) { A.at(B); }
    static void PosSetX(Obj A, float X) { A.at({X, A.at().y}); }
    static void PosSetY(Obj A, float Y) { A.at({A.at().x, Y}); }
    static void PosAdd(Obj A, Vec2 B) { A.at(A.at() + B); }
    static void PosAddX(Obj A, float X) { PosAdd(A, {X, 0}); }
    static void PosAddY(Obj A, float Y) { PosAdd(A, {0, Y}); }
    static void PosZero(Obj A) {
        A.at({});
        A.z(0);
    }
    static void PosZeroX(Obj A) { PosSetX(A, 0); }
    static void PosZeroY(Obj A) { PosSetY(A, 0); }

    static void AngleSet(Obj A, float B) { A.angle(B); }
    static void AngleAdd(Obj A, float B) { A.angle(A.angle() + B); }
    static void AngleZero(Obj A) { A.angle(0); }

    static void ScaleSet(Obj A, float B) { A.scale({B, B}); }
    static void ScaleSet(Obj A, Vec2 B) { A.scale(B); }
    static void ScaleSetXY(Obj A, float X, float Y) { A.scale({X, Y}); }
    static void ScaleSetX(Obj A, float X) { A.scale({X, A.scale().y}); }
    static void ScaleSetY(Obj A, float Y) { A.scale({A.scale().x, Y}); }
    static void ScaleOne(Obj A) { A.scale({1, 1}); }
    static void ScaleMultiplyX(Obj A, float X) { A.scale(A.scale() * Vec2{X, 1}); }
    static void ScaleMultiplyY(Obj A, float Y) { A.scale(A.scale() * Vec2{1, Y}); }

    static void Collider_Enable(Collider A, bool B) { A.enabled(B); }
    static void Collider_Center_X(Collider A, float X) { A.center({X, A.center().y}); }
    static void Collider_Center_Y(Collider A, float Y) { A.center({A.center().x, Y}); }
    static void Collider_Size(Collider A, float X, float Y) { A.size({X, Y}); }
    static void Collider_Size_X(Collider A, float X) { A.size({X, A.size().y}); }
    static void Collider_Size_Y(Collider A, float Y) { A.size({A.size().x, Y}); }

    static void Parent(Obj Child, Obj A, bool Reset) { Child.parent(A, Reset); }
    static void ObjReset(Obj A) {
        PosZero(A);
        AngleZero(A);
        ScaleOne(A);
    }

    // The same for whole arrays, of any kind, or for their elements from S to E.
    static void Trues(const auto& as, int S = 0, int E = 0) { Actives(as, true, S, E); }
    static void Falses(const auto& as, int S = 0, int E = 0) { Actives(as, false, S, E); }
    static void Actives(const auto& as, bool B, int S = 0, int E = 0) {
        for (Obj A : part(as, S, E)) A.active(B);
    }
    static void PosSets(const auto& as, Vec2 B, int S = 0) {
        for (Obj A : part(as, S, 0)) A.at(B);
    }
    static void PosSetsX(const auto& as, float X) {
        for (Obj A : as) PosSetX(A, X);
    }
    static void PosSetsY(const auto& as, float Y) {
        for (Obj A : as) PosSetY(A, Y);
    }
    static void PosAdds(const auto& as, Vec2 B, int S = 0) {
        for (Obj A : part(as, S, 0)) PosAdd(A, B);
    }
    static void AngleSets(const auto& as, float B) {
        for (Obj A : as) A.angle(B);
    }
    static void ScaleSetsXY(const auto& as, float X, float Y) {
        for (Obj A : as) A.scale({X, Y});
    }
    static void ScaleSetsX(const auto& as, float X) {
        for (Obj A : as) ScaleSetX(A, X);
    }
    static void ScaleSetsY(const auto& as, float Y) {
        for (Obj A : as) ScaleSetY(A, Y);
    }
    static void ScaleMultiplysX(const auto& as, float X) {
        for (Obj A : as) ScaleMultiplyX(A, X);
    }
};
