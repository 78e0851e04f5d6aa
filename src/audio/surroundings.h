#pragma once
#include "engine/vec.h"

// What the game's sounds ask of the world around the player.
struct Surroundings {
    int player = 0;           // its state
    bool covered = false;     // something is above its head
    bool submerged = false;   // its body touches water or lava
    bool umbrella = false;    // it holds an open one, and it can be seen
    bool instrument = false;  // one is being played, and all else is muted
    enum { elsewhere, field, city, desert } place = elsewhere;
    bool night = false;
    enum { dry, rain, thunderstorm } weather = dry;
    bool open_Sky = false;  // the weather reaches the player

    static Surroundings Now();  // nothing is known outside the main scene
    static bool Umbrella();
    // ---- ui/instruments/instruments.cpp
    static bool Instrument();
    static void Send(int Sound_Id, Vec2 Pos_World,
                     int Offset);  // to the others in the room, who hear it on their screens
};
