#pragma once
#include "player/part.h"

// What the player does to others is shown on their figures at once, and their own devices are told.
struct Others : Player__Part {
    static void Shy(Actor& Guest);
    static void Helpless(Actor& Guest);
    static void Splash(Actor& Guest);
    static void Slap(Actor& Guest, int Hand);
    static void Stun(Actor& Guest);

    static void Shy__Here(Actor& Who);  // the player, too; nobody is told

    // Where a guest stands, on the player's side of the world's seam.
    static Vec2 Position(const Actor& Guest);
    static bool Term__Within(const Actor& Guest, Vec2 Pos, Vec2 Range);    // its feet, in a box of this whole size
    static bool Term__Touches(const Actor& Guest, Vec2 Pos, Vec2 Radius);  // its body, and a box of this half size
    static bool Term__Hidden(const Actor& Guest);                          // in an armoire or a tent
};
