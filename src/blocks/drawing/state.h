#pragma once
#include "engine/ids.h"
#include "engine/vec.h"
#include "world/grid/spot.h"

// Furniture that does something for a while: a closestool flushes, a swing swings out, a drum is hit. What it does
// stands in the world, at the tile's origin (Tile__Manager::State); here all those on show go on.
struct Block__State {
    struct Ids {
        int _null;
        struct {
            int action, plunger;
        } closestool;
        int swing, rocking_Horse, coffin;
        struct {
            int hi_Hats, crash, snare, floor, ride;
        } drum_Kit;
    };
    static constexpr Ids _id = numbered<Ids>();  // rooms send these
    struct Coffin_Step {
        int up, left, right;
    };
    static constexpr Coffin_Step coffin_Step = numbered<Coffin_Step>();  // and these

    // What swings runs through 18 positions, 0 and 9 at rest. Speeds are positions a second; a push adds to them.
    struct Swinging {
        static constexpr int step_Max = 18;
        float add, decelerate, min, held, max;  // held: what it keeps while the key is held
    };
    static constexpr Swinging _swing{1, 1, 0.3f * Swinging::step_Max, 0.4f * Swinging::step_Max,
                                     1.5f * Swinging::step_Max},
        _rocking_Horse{4, 4, 0.5f * Swinging::step_Max, 0.75f * Swinging::step_Max, 1.5f * Swinging::step_Max};

    static void Init() { Clear(); }
    static void _Update();
    static void Check(int I, int X, int Y);  // tile I was drawn there
    static void Remove(int X, int Y);
    static void Clear();
    static void Tile__Clear(int X, int Y, int D);  // it comes to rest

    // What somebody does: a touch or a blow on whatever stands there, a plunger in a closestool, a knock from inside a
    // coffin.
    static bool Try_Action(Vec2 Pos_World, Spot Pos_Tile, bool Player);
    static void Plunger__Closestool(int X, int Y, int D);
    static void Coffin(int X, int Y, int D, int Step, Vec2 Pos_World);
};
