#pragma once
#include "character/dressing/catalogue.h"
#include "character/figure/appearance.h"
#include "character/figure/depths.h"
#include "character/figure/image.h"

struct Character__Sprite__Head {
    // Skull, hair and hat as the state shows them: pictures, colours, places, and the depths of hat and back hair.
    static void Refresh(Player__Image__Head& Head, const Outfit& Dressing_Id, int S, const Figure_Depths& Depths);
    // The same, as `look` has it in place of the state.
    static void Refresh(Player__Image__Head& Head, const Outfit& Dressing_Id, int S, const Appearance& look,
                        const Figure_Depths& Depths);
    static bool Term__Head__Refresh__Upper(int Hat_Id);  // the top of the skull is drawn under this hat
};

// ---- face.cpp
struct Character__Sprite__Face {
    // Dir is a face direction. At a Blink_Step of 1 the eyes are open.
    static void _Set(Player__Image__Head& Head, const Outfit& Dressing_Id, int Img, int Dir, int Head_State,
                     const Face_State& State, int Blink_Step, const Figure_Depths& Depths);
    // The face as `look` has it; none, if the head is turned away.
    static void Refresh(Player__Image__Head& Head, const Outfit& Dressing_Id, int Img, const Appearance& look,
                        int Blink_Step, const Figure_Depths& Depths);
    static void Blink(Player__Image__Head& Head, const Outfit& Dressing_Id, int Dir, int Eyes_State, int Blink_Step);

    // A face at rest, with its eyes open or closed.
    static void Set__Standard__Standard(Player__Image& Image, const Outfit&, int S, const Figure_Depths& Depths);
    static void Set__Standard__Sleep(Player__Image& Image, const Outfit&, int S, const Figure_Depths& Depths);
};

// ---- head_facing.cpp
// Turns the head to a fixed facing for one step of a state that rolls, swings or climbs. Dir is 1 or -1 and mirrors the
// whole figure.
struct Character__Sprite__Head__Set {
    static void Standard(Player__Image&, const Outfit&, int S, const Figure_Depths&, int Dir);
    static void Side(Player__Image&, const Outfit&, int S, const Figure_Depths&, int Dir_Standard, int Dir_Offset,
                     int Eyes_State);
    static void Front(Player__Image&, const Outfit&, int S, const Figure_Depths&, int Dir, int Eyes_State);
    static void Front__Down(Player__Image&, const Outfit&, int S, const Figure_Depths&, int Dir, int Eyes_State);
    static void Back(Player__Image&, const Outfit&, int S, const Figure_Depths&, int Dir);
    static void Back__Up(Player__Image&, const Outfit&, int S, const Figure_Depths&, int Dir);
};
