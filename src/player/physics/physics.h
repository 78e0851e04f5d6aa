#pragma once
#include "engine/vec.h"
#include "player/options.h"

// Moves the player's body through the tiles.
struct Player__Physics {
    static void Init();
    static void _Update();
    static void End();  // commits the move, wraps it at the seam, takes the picture along

    // Puts the body somewhere, and its picture with it. The next move wraps it.
    static void Position__Set(Vec2 Pos);
    static void Position__Set(float X, float Y) { Position__Set(Vec2{X, Y}); }
    static void Position__Set__X(float X);
    static void Position__Set__Y(float Y);
    static void Position__Add__X(float X);
    static void Position__Add__Y(float Y);

    // ---- contacts.cpp

    // What the body touches: stairs and climbing frames, then seats, beds, instruments and all that is used.
    static void Contact__Interact__Common(int Timing);
    static void Contact__Interact__Tile();
    static bool Term__Contact__Type__Conveyor__Prev();  // a lift
    static bool Term__Contact__Type__Conveyor__New();
    static bool Term__Platform__Down_();  // one can drop through what it stands on

private:
    struct Step;
    static void Prev__Clear();
    static void Edge__Check();
    static void Display();
    static void Border__Bottom();
    static void Platform__Down();
    static void Platform__Skip();
    static void Heading__Check();
    static void Auto_Save();
    // ---- chain/pull.cpp
    static void Guest__Movement();        // who goes hand in hand is drawn along,
    static void Guest__Check__Relieve();  // and let go when too far behind
};

// What the touched tiles and the ground make of the state: renew.cpp, and for each kind of hold stairs.cpp,
// climb_front.cpp, climb_side.cpp and slide_next.cpp.
struct Player__Physics__Renew {
    static void Check();
};
struct Player__Physics__Renew__Interact {  // begins and ends what tiles offer
    static bool Try_Change();
    static bool Try_To_Special();  // tiles/entry.cpp
    static bool Try_To_Special__(Vec2& Position_End, Asked_By = {});
    static bool Try_To_UI();  // tiles/tools.cpp
    static bool Try_Stair__End();
    static bool Try_Climb__End();
    static bool Try_To__Dash_Slide();
    static bool Try_To__Slide();
    static bool Try_To__Stair__Climb__Front();
    static bool Try_To__Climb__Side();
};
struct Player__Physics__Renew__State__Standard {  // lands, falls, bumps its head
    static bool Try_Change();
    static bool Term__Bottom__Stair();
};
struct Player__Physics__Slide {  // slide.cpp: around a corner, in a dash
    static void Check();
    static void Start(int Collider, int X, int Y);
    static void End__Input();  // by a key: it puts the body into a free place
    static void Leave();
};
