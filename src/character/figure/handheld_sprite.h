#pragma once
#include "character/dressing/manager.h"
#include "character/figure/appearance.h"
#include "character/figure/depths.h"
#include "character/figure/image.h"

// What a figure holds: where it hangs, and how.
struct Character__Sprite__Handheld {
    static void _Set(Player__Image& Image, const Outfit& Dressing_Id, const Appearance::Handheld& Held);
    static void Transform(Player__Image& Image, const Outfit& Dressing_Id, int State_Type, int State_Id);
    static void Animation__Update(Player__Image& Image, const Outfit& Dressing_Id);   // every frame
    static void Trilinear__Refresh(Player__Image& Image, const Outfit& Dressing_Id);  // its glow, by day and night
};

// Its pictures.
struct Character__Sprite__Handheld__Setup {
    // Reset: it has just been taken; else the figure has turned.
    static void _Set(Player__Image& Image, const Outfit& Dressing_Id, int S, int Dir, bool Menu, bool Reset);
};

struct Character__Sprite__Handheld__Depth {
    static void _Set(Player__Image& Image, int Handheld_Id, int S, const Figure_Depths& Depths);
};
