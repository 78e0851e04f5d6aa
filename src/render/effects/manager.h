#pragma once
#include <string_view>

#include "engine/ids.h"
#include "engine/object.h"
#include "render/effects/ids.h"
#include "world/grid/spot.h"

// Short-lived sprites in the world. Places are in units, Dir is 1, -1 or 0. An effect doesn't follow who started it.
struct Effect__Manager {
    static constexpr Effect_Ids _id = numbered<Effect_Ids>();

    Obj obj;
    Ref<struct Effect_Pool> pool;
    void Init();
    void _Update();

    // On this device only.
    void _Set(int Ed, Vec2 Pos, int Dir);
    void Set__Type(int Ed, Vec2 Pos, int T, int Dir);
    void Set__Type__Color(int Ed, Vec2 Pos, int T, Color Color_, int Dir);
    void Set__Type__Double(int Ed, Vec2 Pos, int Type_1, int Type_2);
    void Set__Parent(int Ed, Vec2 Pos, std::string_view Parent, int Dir);  // a kiss doesn't hit who blew it
    void Set__Color(int Ed, Vec2 Pos, Color Color_);
    void Set__Move__Color(int Ed, Vec2 Pos, float Move_Agl, float Move_Spd, Color Color_);  // 0 is right, 90 up
    int Set__Slot(int Ed, Vec2 Pos, int Dir);  // where it runs, for who ends it
    void End__Check(int L);                    // a stream of water fades, all else is gone at once

    // In a room. What doesn't travel, or lies off the screen, is not received.
    void Set__Send(int Ed, Vec2 Pos, int Dir);
    void Receive(int Ed, Vec2 Pos, int Dir, int T);
    void Receive(int Ed, Vec2 Pos, Color Color_, int Number);

    // ---- touch.cpp

    // A hand, a slash and a shot pop soap bubbles and break the kisses that fly sideways; a broom sweeps up debris.
    bool Try_Interact__Point(Vec2 Pos_World, bool Is_Player);
    bool Try_Click(Vec2 Pos_World);  // pops soap bubbles
    void Interact__Rect(Vec2 Pos, Vec2 Radius);
    void Interact__Across(Vec2 Pos, Vec2 Spd, Vec2 Pos_Prev, Vec2 Pos_Next);  // Pos: where it is heard
    void Interact__Broom_Sweep(Vec2 Pos);
};

// The types that effects are started with, and what their own sources offer: tile.cpp, movement.cpp, instrument.cpp,
// handheld.cpp. Those of liquids are Physics_Ids::_interact.liquid.type.

struct Effect__Type__Tile {
    static constexpr struct {
        struct {
            int small, large;
        } type;
    } _explode{{0, 1}};
    // Over tile I that comes, or over what goes from layer D.
    static void Tile(int Ed, Spot Pos_Tile, int D, int I = 0);
    static void Debris__Tile(Spot Pos_Tile, int I);
};

struct Effect__Type__Movement {
    static constexpr struct {
        struct {
            struct {
                int dash, slide, horse, bicycle, motorcycle, car;
            } horizontal;
            struct {
                int fall, press_Down, plunge;
            } vertical;
        } type;
    } _speed_Line{{{0, 1, 2, 3, 4, 5}, {0, 1, 2}}};
    static void Speed_Line__Instantiate__Start();
    static void Speed_Line__Instantiate(int Ed, int T, int Dir);  // in each frame: one when it is due
};

struct Effect__Type__Action {
    static constexpr struct {
        struct {
            int down, side;
        } type;
    } _bath_Water_Splash{{0, 1}};
};

struct Effect__Type__Instrument {
    static constexpr struct {
        struct {
            int upright, side;
        } type;
    } _drum_Kit{{0, 1}};
    static constexpr struct {
        struct {
            int dong, ka;
        } type;
    } _taiko__Hit{{0, 1}};
    static Color Musical_Note__Color();  // any of seven
};

struct Effect__Type__Handheld {
    static constexpr struct {
        struct {
            int small, large;
        } type;
    } _broom__Star{{0, 1}};
    static constexpr struct {
        struct {
            int red, yellow, green, blue, purple, pink, white;
        } type;
    } _gun_Shoot{{0, 1, 2, 3, 4, 5, 6}};
    static constexpr struct { int number; } _hit_Spark{10};
    static void Hit_Spark_(Vec2 Pos_World, Color Color_);  // all sparks of one hit
};

struct Effect__Type__Background {
    static constexpr struct {
        struct {
            int rain, thunderstorm;
        } type;
    } _rain{{0, 1}};
    static constexpr struct {
        struct {
            int small, large;
        } type;
        struct {
            int back, front;
        } depth;
    } _star{{0, 1}, {0, 1}};
};
