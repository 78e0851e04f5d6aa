#pragma once
#include "character/dressing/catalogue.h"
#include "character/figure/appearance.h"
#include "character/figure/depths.h"
#include "character/figure/image.h"

// The thing in a figure's hand: where it is, how it flickers and shines.
struct Character__Sprite__Handheld {
    static void _Set(Player__Image& Image, const Outfit& Dressing_Id, const Appearance::Handheld& Held);
    static void Enable(Player__Image& Image, bool Enable_);
    static void Pivot(Player__Image& Image, int Pivot_);  // hangs it on a hand or on the body
    static void Transform(Player__Image& Image, const Outfit& Dressing_Id, int State_Type, int State_Id);

    static void Animation__Update(Player__Image& Image);                              // in every frame
    static void Trilinear__Refresh(Player__Image& Image, const Outfit& Dressing_Id);  // also when night comes or goes
};

// The parts of the thing in the hand, and their colours: setup.cpp, and daily.cpp for shoes, umbrellas, brooms and
// plungers.
struct Character__Sprite__Handheld__Setup {
    struct Moment {
        int Dir = 1;
        bool Reset = false;  // it has just been taken; else the figure has turned, or does something else
    };
    static void _Set(Player__Image& Image, const Outfit& Dressing_Id, int S, Moment);

    // For the actions that change its look while they last.
    enum class Umbrella_Type { close, change, open_Standard, open_Back_Up };
    static void Umberlla(Player__Image& Image, int I, Umbrella_Type T);
    static void Broom__Sweep(Player__Image& Image, int I, int Step);    // 1 to 4
    static void Whistle(Player__Image& Image, int I, int S, int Step);  // 1 or 2
    static void Trumpet(Player__Image& Image, int I, int Step);         // 2 while it is blown
    static void Kendama(Player__Image& Image, int I, int S, int Step);  // its top turns: 1 to 3

    static bool Term__Kendama__Bottom(int S);  // then its ball is parts 4 to 6; else 2 to 4
    static bool Term__Shoe__Front(int S);      // it is seen from the toe
    static bool Term__Pumpkin_Lantern__State__Back(int S);
    static bool Term__Plunger__Pole__Closestool(int S);
    static bool Term__Plunger__Pole__Full(int S);
};

// Which parts of the thing in the hand lie behind the figure, and which in front: depth.cpp.
struct Character__Sprite__Handheld__Depth {
    static void _Set(Player__Image& Image, int Handheld_Id, int S, const Figure_Depths& Depths);
    static void Umberlla__Open(Player__Image& Image, const Figure_Depths& Depths);  // around all who stand under it
};
