#pragma once
#include <optional>

#include "engine/label.h"
#include "ui/games/confetti.h"
#include "ui/games/game.h"

// An Easter egg that hatches after a few taps. Whether it is open is kept by its tile, so nothing is handed over.
struct UI__Gameplay__Easter_Egg : Table_Game {
    enum Phase { closed, opening, open } phase = closed;
    float clock = 0;  // since it began
    static constexpr float shake_Time = 0.5f, open_Time = 0.5f, chirp_Time = 1.3f, cheer_Delay = 0.25f;

    int tile_Id = 0, taps_Left = 0;
    bool own = false;                        // this player has cracked it
    std::optional<float> shaking, chirping;  // for so many seconds
    Confetti confetti;

    // egg.layout.cpp
    Obj pivot, whole, chick, bottom, greeting;
    Tinted top;
    Sprite wings, beak;
    struct Line {
        Label back, front;
    };
    std::vector<Line> lines;  // from below
    void Build();
    void Build__Greeting();
    void Refresh() const;
    void Refresh__Greeting() const;

    void Input__Egg__Full();
    void Input__Egg__Chickren();
    bool Input__Egg__Bottom();  // false: it is still part of the whole egg
    void Shake();
    void Chirp();
    void Crack();

    void _Update() override;
    void Closing() override;
    std::string Report() const override;
};
