#pragma once
#include <string>

#include "core/base_constants.h"
#include "core/base_timers.h"
#include "engine/label.h"
#include "engine/sprite.h"

// Pictures and texts in the scene, and the pictures of an animation: "Tile_Cake", "Tile_Cake_1", "Tile_Cake_2", ...
struct Widgets {
    static void Sprite_Refresh(Sprite A, std::string_view Spr_Name, int Step);  // step 0 is the bare name
    static void Sprite_Alpha(Sprite A, float B) { A.alpha(B); }
    static void Sprite_Alpha_Zero(Sprite A) { A.alpha(0); }
    static void Sprite_Color(Sprite A, Color B) { A.color(B); }
    static void Sprite_Color(Sprite A, Color B, float Aph) { A.color({B.r, B.g, B.b, Aph}); }
    static void Sprite_Color(Sprite A, float Grey, float Aph) { A.color({Grey, Grey, Grey, Aph}); }
    static void Sprite_Depth(Sprite A, int D) { A.depth(D); }
    static void Sprite_Atlas(Sprite A, int B) { A.atlas(B); }
    static void Sprite_Size(Sprite A, int Size) { A.size(Size, Size); }
    static void Sprite_Size(Sprite A, int W, int H) { A.size(W, H); }
    static void Sprite_Size(Sprite A, Vec2 Size) { A.size(static_cast<int>(Size.x), static_cast<int>(Size.y)); }
    static void Sprite_Size(Obj obj, Sprite A, Vec2 Size);  // fractions too, by the object's scale

    static void Sprites_Alpha(const auto& as, float B, int S = 0, int E = 0) {
        for (Sprite A : part(as, S, E)) A.alpha(B);
    }
    static void Sprites_Alpha_Zero(const auto& as, int S = 0, int E = 0) { Sprites_Alpha(as, 0, S, E); }
    static void Sprites_Color(const auto& as, Color B, int S = 0, int E = 0) {
        for (Sprite A : part(as, S, E)) A.color(B);
    }
    static void Sprites_Depth(const auto& as, int D) {
        for (Sprite A : as) A.depth(D);
    }
    static void Sprites_Depth_Add(const auto& as, int D, int S = 0, int E = 0) {
        for (Sprite A : part(as, S, E)) A.depth(D++);
    }
    static void Sprites_Atlas(const auto& as, int B) {
        for (Sprite A : as) A.atlas(B);
    }
    static void Sprites_Size(const auto& as, int W, int H) {
        for (Sprite A : as) A.size(W, H);
    }
    static void Sprites_Refresh(const auto& as, std::string_view Spr_Name, int Step) {
        for (Sprite A : as) Sprite_Refresh(A, Spr_Name, Step);
    }

    // An animation, played in a circle: forwards, or backwards with a Dir of -1.
    struct Steps {
        int min = 0, max = 0, step = min;
        float time = 0, timer = 0;
    };
    static void Sprite_Loop(Steps& steps, Sprite Spr, std::string_view Spr_Name, int Dir = 1) {
        if (!Timers::Term_Timer(steps.timer, steps.time, true)) return;
        Timers::Add_Loop(steps.step, steps.min, steps.max, Dir, 1);
        Sprite_Refresh(Spr, Spr_Name, steps.step);
    }

    static void Label_Text(Label A, std::string_view Text) { A.text(Text); }
    static void Label_Alpha(Label A, float Aph) { A.alpha(Aph); }
    static void Label_Color(Label A, Color B) { A.color(B); }
    static void Label_Depth(Label A, int D) { A.depth(D); }
    static void Label_Effect_Color(Label A, Color B) { A.outline(B, A.type().distance); }
    static void Label_Effect_Distance(Label A, float Size) { A.outline(A.type().outline, Size); }
    static void Labels_Text(const auto& as, std::string_view Text) {
        for (Label A : as) A.text(Text);
    }
    static void Labels_Alpha(const auto& as, float Aph) {
        for (Label A : as) A.alpha(Aph);
    }
    static void Labels_Color(const auto& as, Color B) {
        for (Label A : as) A.color(B);
    }

    // Makes an object from a template, unless there already is one. It sits at its parent's origin.
    static bool Term__ObjInstantiate(Obj& obj, Obj Parent, std::string_view P);
};
