#pragma once
#include "player/part.h"

// What only the player gives off, or the room is told of; at places seen from its body.
struct Player__Effect : Player__Part {
    static void _Update();
    static void Set__Direction__Send(int I, Vec2 Pos);    // the room sees it, too
    static void Set__Send(int I, Vec2 Pos, Vec2 Offset);  // Pos: in the world
    // At intervals, for who is fast: lines that fly past.
    static void Speed_Line__Horizontal(int Type);  // not against a wall
    static void Speed_Line__Vertical(int Type);
    static void End() { Character__Effect::End(ply().eff, 0); }
};

// The player's sounds, here and in the room.
struct Player__Sound : Player__Part {
    static void Play__Send(int I);
    static void Play__Send(int Self, int Other);  // the others hear it from afar
    static void Stop_Watering();
    static void Stop_Whistle();
    static void Stop_Piss();
    static void Stop() {
        Stop_Watering();
        Stop_Whistle();
        Stop_Piss();
    }
};
