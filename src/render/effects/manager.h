#pragma once
#include "engine/ids.h"
#include "engine/object.h"

// All effects, by id; peers rely on these.
struct Effect_Ids {
    struct Size_ {
        int yellow, green, blue, pink, white;
    };

    struct {
        int add, remove;
    } tile;
    int debris, explode;
    struct {
        int horizontal, vertical;
    } speed_Line;
    struct {
        int splash_Small, splash_Middle, bubble, ripple, lava;
    } liquid;
    int move_Smoke, brake_Smoke;
    struct {
        int hit, smoke;
    } press_Down;
    struct {
        int standard, charge;
    } fart;
    int pull_Radish__Sweat, eat, clink, heart;
    struct {
        struct {
            int side, front;
        } heart;
        int hit, _break;
    } air_Kiss;
    int hand_In_Hand__Join, clapping, slap, rock_Paper_Scissors, bath_Water_Splash;
    struct {
        int musical_Note, drum_Kit, temple_Block;
        struct {
            int hit, sound_Wave;
        } taiko;
    } instrument;
    struct {
        int side, front;
    } sneeze;
    struct {
        struct {
            int ground, side, middle;
        } hit;
    } shoe;
    struct {
        int sweep, star;
    } broom;
    int watering;
    struct {
        int side, front;
    } whistle;
    struct {
        int spark;
    } hit;
    int gun_Shoot;
    struct {
        Size_ size_1, size_2, size_3;
    } bubble;
    struct {
        int pollen, rain, snow, leaf, sakura, glow, star;
    } background;
    int raindrop, sharp, number;
};

struct Effect__Manager {
    static constexpr Effect_Ids _id = numbered<Effect_Ids>();

    Obj obj;
    void _Set(int Ed, Vec2 Pos, int Dir);
    void Set__Type(int Ed, Vec2 Pos, int T, int Dir);
    void Set__Type__Color(int Ed, Vec2 Pos, int T, Color Color_, int Dir);
    void Set__Type__Double(int Ed, Vec2 Pos, int Type_1, int Type_2);
    int Set__Slot(int Ed, Vec2 Pos, int Dir);  // where it runs, for who ends it
    void End__Check(int L);
    void Set__Send(int Ed, Vec2 Pos, int Dir);   // and tells the room
    bool Term__Interact__Point(Vec2 Pos_World);  // pops bubbles and flying kisses there
    void Init();
    void _Update();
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
    static bool Term__Speed_Line__Instantiate();  // the next one is due
};
struct Effect__Type__Tile {
    static constexpr struct {
        struct {
            int small, large;
        } type;
    } _explode{{0, 1}};
    static void Tile(int Ed, Vec2 Pos_Tile, int D,
                     int I = 0);  // over tile I that comes, or over what goes from layer D
    static void Debris__Tile(Vec2 Pos_Tile, int I);
};
