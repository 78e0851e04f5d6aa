#pragma once
#include "character/dressing/manager.h"
#include "character/figure/appearance.h"
#include "character/figure/depths.h"
#include "character/figure/head.h"
#include "character/figure/image.h"

// Dresses figures, in the world and in menus: when a state begins, a step passes or the outfit changes. Img is a pose,
// S a state.
struct Character__Sprite {
    struct Moment {
        int Img = -1;  // another pose than the state's own
        int Dir = 1, Blink_Step = 1;
        bool Dressing_Change = false;
    };
    static int Image(int S, const Outfit& Dressing_Id);  // the pose of a state in this outfit

    // All of it: head, body, and what it holds. A pose in which nothing is seen only hides it.
    static void _Set(Player__Image& Image, const Outfit& Dressing_Id, int S, const Figure_Depths& Depths, Moment);
    static void Set__Head(Player__Image__Head& Head, const Outfit& Dressing_Id, int S, int Img, int Blink_Step,
                          const Figure_Depths& Depths);
    // On a page: standing, in front of what lies behind Depths.start.
    static void Menu__Refresh(Player__Image& Image, const Outfit& Dressing_Id,
                              const Figure_Depths& Depths = Figure_Depths::Menu());
    static void Menu__Head__Refresh(Player__Image__Head& Head, const Outfit& Dressing_Id, int Blink_Step = 1,
                                    const Figure_Depths& Depths = Figure_Depths::Menu());

    // ---- body.cpp, limbs.cpp

    static void Set__Body(Player__Image& Image, int Img, const Outfit& Dressing_Id, const Figure_Depths& Depths);
    static void Set__Foot__Sprite(Player__Image& Image, int Img, const Outfit& Dressing_Id, const Figure_Depths& Depths,
                                  int Color_Type);
    static void Set__Body__Back__Sprite(Player__Image& Image, int Img, const Outfit& Dressing_Id,
                                        const Figure_Depths& Depths);
    static Color Set__Body__Upper__Color__Dark(Color);  // a body colour, one shade darker

    // ---- depths.cpp: skull, hair and face. Hats, limbs and held things get their depths as they are dressed.

    static void Depth__Head(Player__Image__Head& Head, int Img, const Figure_Depths& Depths);
    static void Depth__Face(Player__Image__Head& Head, int Img, const Outfit& Dressing_Id, const Figure_Depths& Depths);
};
