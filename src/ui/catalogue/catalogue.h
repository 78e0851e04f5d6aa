#pragma once

// The catalogue of tiles, in which the player chooses what a slot of the toolbar holds.
struct UI__Menu__Tile {
    static void _Start(int Slot);
    static void Reopen();  // as it was left for the candy menu, with the group that was open

    static void Buy__Confirm(int I);  // a locked tile was touched
    static void Tutorial();           // in each frame: the hand that leads to the seats
};

// What the current goal needs is marked: ui/goals/marks.cpp.
struct UI__Menu__Explore__Mark__Term__Tile {
    static bool Type(int Slot_Type);
    static bool Item(int I);
};
