#pragma once
#include "ui/games/game.h"
#include "ui/games/ice.h"

// Cubes are knocked out of a tray of ice until the penguin in its middle falls through. The wheel is only for the
// players to go by.
struct UI__Gameplay__Penguin_Trap : Table_Game {
    static constexpr bool repeats = true;
    enum Phase { ready, start, stay, end } phase = ready;  // peers rely on the order
    float clock = 0;                                       // since it began

    // Seconds into the start, and into the end.
    static constexpr struct { float egg_Falls, egg_Lands, hatched; } opening{0.75f, 1.25f, 1.45f};
    static constexpr struct { float flaps, tired, falls, gone; } ending{1, 1.5f, 2, 2.3f};
    static constexpr float move_Time = 0.25f, beat_Time = 0.2f;  // of a cube, and of the wings

    Ice_Tray tray;
    std::array<float, Ice_Tray::number> moved{};  // seconds since each began to rise, or to drop
    bool asked = false;                           // for a handover
    std::string dealer;                           // who has begun this round; empty: this player

    struct {
        int cube = -1;
        float power = 0;
        bool held = false;  // in this frame
    } charge;

    struct {
        float angle = 0, speed = 0, brake = 0;
        float free_Time = 0;  // until it brakes
        std::string by;       // who has spun it last; empty: this player
        bool own = false;     // he has spun it, too, and nobody has said yet where it stands
        bool told = false;    // somebody has
        float silence = 0;    // since it stands
    } spin;

    // penguin_trap.layout.cpp
    struct Cube_View {
        Obj obj;
        Sprite ice, crack;
    };
    std::array<Cube_View, Ice_Tray::number> cubes;
    Obj platform, wheel, hand;
    Sprite figure, shell, shadow;
    void Build();
    void Refresh__Cube(int I) const;
    void Refresh__Figure() const;
    void Refresh() const;

    void Enter(Phase);
    void State__Start();
    void State__End();
    void Sounds(float Before) const;
    bool Term__Breakable() const { return phase == stay || phase == end; }
    // What is heard so early was meant for the tray before. Later on it comes from who was a little faster.
    bool Term__Just_Dealt() const { return phase == start && clock < opening.egg_Falls; }
    bool Term__Hears_Blows() const { return phase != ready && !Term__Just_Dealt(); }

    void Input__Ice_Cube__Began(int I);
    void Input__Ice_Cube__Stationary(int I) { charge.held |= I == charge.cube; }
    void Strike();

    void Input__Wheel();
    void Wheel__Start(Peer By, float Time, float Speed);
    void Wheel__Update();

    void Begin() override;
    void _Update() override;
    void Answer(Peer) override;
    void Agree(int Phase, const Ice_Tray::Cubes& Other, float Angle);
    bool Term__Playing() const override { return phase == stay; }
    void Input__Reset() override;
    void Reset() override;
    std::string Report() const override;
};
