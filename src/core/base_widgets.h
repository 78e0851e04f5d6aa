#pragma once
#include <string>

#include "engine/label.h"
#include "engine/sprite.h"

// Pictures and texts in the scene, and the pictures of an animation: "Tile_Cake", "Tile_Cake_1", "Tile_Cake_2", ...
struct Widgets {
    static void Sprite_Refresh(Sprite A, std::string_view Spr_Name, int Step);  // step 0 is the bare name
    static void Sprite_Color(Sprite A, Color B, float Aph) { A.color({B.r, B.g, B.b, Aph}); }
    static void Sprite_Size(Obj obj, Sprite A, Vec2 Size);  // fractions too, by the object's scale

    static void Sprites_Alpha(const auto& as, float B) {
        for (Sprite A : as) A.alpha(B);
    }
    static void Sprites_Depth(const auto& as, int D) {
        for (Sprite A : as) A.depth(D);
    }

    static void Labels_Alpha(const auto& as, float Aph) {
        for (Label A : as) A.alpha(Aph);
    }
};
