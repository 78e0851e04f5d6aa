#pragma once
#include "ui/games/carry.h"
#include "ui/games/game.h"
#include "ui/games/rack.h"

// Four in a row. There are no turns and no winner: anybody takes either colour, and a line only flashes.
struct UI__Gameplay__Connect_Four : Table_Game {
    Rack rack;
    Loose_Things discs;
    std::array<Obj, 2> piles;

    struct Cell_View {
        Tinted disc;
        Sprite flash;
    };
    std::array<std::array<Cell_View, Rack::rows>, Rack::columns> cells;
    std::array<Obj, Rack::columns> lights;

    struct Falling {
        Spot to;
        int type;
        Tinted disc;
    };
    std::vector<Falling> falling;
    float clearing = 0;  // seconds that a reset still takes

    // connect_four.layout.cpp
    static constexpr struct { int light, in_Rack, rack, flash, carried; } depth{60, 65, 70, 72, 80};
    int look = 0;
    void Build(int I);
    Tinted Disc(int Type, int Depth) const;
    void Refresh(Spot);

    void Take(int Type) { discs.Take(Type); }
    void Release(Loose_Things::Thing&);
    void Fall(int Type, float From_Y, Spot To);
    void Land(const Falling&);
    bool Try_Clear();  // false: there is nothing to clear
    void Clear__Update();

    void _Update() override;
    void Answer(Peer) override;
    bool Term__Playing() const override { return !waiting && clearing <= 0; }
    void Reset() override;
    std::string Report() const override;
};
