#pragma once
#include <vector>

#include "world/grid/spot.h"

// Switches tiles between their states, and carries signals along wires. What others send: receive.cpp.
struct Tile__Toggle {
    struct Type {
        int editor;
        struct {
            int start, end;
        } action;
        struct {
            int slash;
        } hit;
        int _switch, on, off, add, subtract, number;
    };
    static constexpr Type type{0, {1, 2}, {3}, 4, 5, 6, 7, 8, 9};  // peers rely on these

    struct _Timer {
        int x, y, depth, state, direction;
        float timer, time;
    };
    std::vector<_Timer> _timer;  // buttons that will spring back

    static void _Update();
    static void Trigger_Origin(Spot Pos, int T, bool Receive);  // whatever can be switched at this cell
    // a signal for the tiles whose origin is here
    static void Trigger_Position(int X, int Y, int T, int S, bool Receive);
    // The tile there takes state S. Dir: to which side a door stands open. Data_Load: as its file says.
    static void _State(int X, int Y, int D, int S, int Dir = 0, bool Sound = false, bool Data_Load = false);
    static void Timer_Remove(int X, int Y, int D);  // the tile is gone
    static bool Term__Button(int I);                // it goes in and springs back

    // From others in the room, and from files (Data_Load). Whatever makes no sense here is dropped.
    static void Receive__Trigger(Spot Pos, int T);
    static void Receive__State(int X, int Y, int D, int S, int Dir, bool Sound, bool Data_Load = false);
};
