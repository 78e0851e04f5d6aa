#pragma once
#include "ui/games/box_parts.h"
#include "ui/games/carry.h"
#include "ui/games/coin_works.h"
#include "ui/games/game.h"

// A money box. The cat or panda in it fetches the coin that is laid on its plate.
struct UI__Gameplay__Animal_Coin_Box : Table_Game {
    Coin_Works works;
    Routine_Pool pool{Coin_Works::routine_Number};
    Loose_Things coins;
    bool cat = false;

    // coin_box.layout.cpp
    static constexpr Vec2 plate{22, -7};
    Box_Lid lid;
    Box_Arm paw;
    Obj head, coin, pile, open_Top;
    void Build();
    Tinted Loose_Coin() const;
    void Refresh() const;

    void Input__Coins() { coins.Take(0); }
    void Release(Loose_Things::Thing&);
    void Take_Over(const Coin_Works&);

    void _Update() override;
    void Answer(Peer) override;
    void Closing() override { box_sounds(cue::all_Stop); }
    std::string Report() const override;
};
