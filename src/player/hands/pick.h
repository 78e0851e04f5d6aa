#pragma once
#include "player/state.h"

// Tiles into the hand and out of it. All that say true have done it; Pos_Tile is a cell.
struct Held : Player__Part {
    static void Handlers(Player__Handlers& on);

    // At his feet: he stoops for it.
    static bool Try_Handheld__Up();
    static bool Try_Handheld__Down();  // on the floor, onto what takes it, or in exchange

    // Above his head, in whatever state he is.
    static bool Try_Action__Up__Pick_Handheld_Up(Spot Pos_Tile);
    static void Action__Up__Check__Pick_Handheld(Spot Pos_Tile);  // takes, or gives what he holds

    // From a seat, off a table and onto it. By key the place is seen from the body, and a hint is counted.
    static bool Drink__Handheld__Up(Spot Pos_Tile);
    static bool Drink__Handheld__Down(Spot Pos_Tile);
    static bool Drink__Handheld__Up__Key(Vec2 Pos);
    static bool Drink__Handheld__Down__Key(Vec2 Pos);

    // These only ask. Could what he holds be put on this cell, if it is free?
    enum Reach { at_Feet, overhead };
    static bool Term__Handheld__Down__State(Reach, Spot Pos_Tile);
    static bool Term__Free(int Tile_Id);  // of the tile there: none, or a tuft of grass, which gives way

    // The tile with its origin here gives way to another, or to none: at once, for undo, and for the room.
    static void Tile__Replace(Spot Pos_Tile, int D, int I);

    // ---- hand_over.cpp
    static void Give__Shy__Interact(Vec2 Pos_World);  // who stands there blushes at a flower or a gift
};

void Radish__Handlers(Player__Handlers& on);
