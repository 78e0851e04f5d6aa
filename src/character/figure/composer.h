#pragma once
#include "character/dressing/manager.h"
#include "character/figure/appearance.h"
#include "character/figure/depths.h"
#include "character/figure/image.h"

// Dresses figures, in the world and in menus: when a state begins, a step passes or the outfit changes. It keeps
// nothing of its own. Img is a pose, S a state.
struct Character__Sprite {
    static void Set__Body(Player__Image& Image, int Img, const Outfit& Dressing_Id, const Figure_Depths& Depths);
    static void Set__Foot__Sprite(Player__Image& Image, int Img, const Outfit& Dressing_Id, const Figure_Depths& Depths,
                                  int Color_Type);

    // Of skull, hair and face; hats, limbs and held things get theirs as they are dressed.
    static void Depth__Head(Player__Image__Head& Head, int Img, const Figure_Depths& Depths);
    static void Depth__Face(Player__Image__Head& Head, int Img, const Outfit& Dressing_Id, const Figure_Depths& Depths);
};

struct Character__Sprite__Head {
    // Skull, hair and hat as the state shows them: pictures, colours, places, and the depths of hat and back hair.
    static void Refresh(Player__Image__Head& Head, const Outfit& Dressing_Id, int S, const Figure_Depths& Depths);
};

struct Character__Sprite__Face {
    // Dir is a face direction. At a Blink_Step of 1 the eyes are open.
    static void _Set(Player__Image__Head& Head, const Outfit& Dressing_Id, int Img, int Dir, int Head_State,
                     const Face_State& State, int Blink_Step, const Figure_Depths& Depths);
    static void Blink(Player__Image__Head& Head, const Outfit& Dressing_Id, int Dir, int Eyes_State, int Blink_Step);
};
