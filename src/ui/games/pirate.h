#pragma once
#include "ui/games/barrel.h"
#include "ui/games/carry.h"
#include "ui/games/game.h"

// Swords go into a barrel until the pirate jumps out of it. Putting him back begins the next round.
struct UI__Gameplay__Pop_Up_Pirate : Table_Game {
    enum Phase { stay, to_End, end, start } phase = stay;
    enum Step { flinch, gasp, rise, away, fall, bounce } step = flinch;  // of the launch; peers rely on the order
    float timer = 0;                                                     // of the step, or of the start

    static constexpr Vec2 plug{0, 26};  // where he sits
    static constexpr float bounce_Time = 0.2f, start_Time = 0.4f;

    Barrel barrel;
    Loose_Things swords;
    float piles_Alpha = 1;

    struct Landing {
        Vec2 at;
        int spin = 1;
        float Tilt() const { return spin < 0 ? 75 : 285; }
    } landing;
    struct {
        Vec2 at;  // while he rises, only the height above his seat
        float angle = 0;
        bool drops = false;  // to the height of `landing`
        Grip grip{Vec2{}};
    } figure;

    // pirate.layout.cpp
    struct Hole_View {
        Obj pivot;
        Tinted hilt;
        Sprite blade;
    };
    std::array<Hole_View, Barrel::hole_Number> hole_Views;
    std::array<Tinted, Barrel::sword_Types> piles;
    Sprite character;
    std::array<Picture_Id, 4> poses;
    void Build(int I);
    Tinted Sword(int Type) const;
    void Refresh() const;

    void Input__Sword(int Type);
    void Release(Loose_Things::Thing&);

    void Enter(Phase);
    void Launch(Landing);
    void Launch__Update();
    void New_Round(int Toggle);
    void New_Round__Open();

    void Input__Character();
    void Character__Place(Vec2);  // upright
    void Character__Drop(float Floor);
    void Character__Release();
    void Character__Update();
    bool Term__Free_For(Peer) const;
    void Receive__Launch(float X, float Y, int Spin);
    void Receive__Keep(Peer, Vec2 At);

    void _Update() override;
    void Answer(Peer) override;
    bool Term__Playing() const override { return !waiting && phase == stay; }
    std::string Report() const override;
};
