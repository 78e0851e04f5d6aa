#pragma once
#include "engine/object.h"

// Whoever has once run short of candy is offered a film while playing: a button at the edge, which hops now and then.
struct UI__Gameplay__Free_Candy {
    inline static Obj button_Obj;

    static void Interval__Start();  // it comes up in a few seconds: with the scene, and after the tutorial
    static void _Update();
    static void Unlock__Check();  // the player has run out of candy
    static void Input_Confirm();
};
