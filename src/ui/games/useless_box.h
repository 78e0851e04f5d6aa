#pragma once
#include "ui/games/box_parts.h"
#include "ui/games/game.h"
#include "ui/games/useless_works.h"

// A box with a switch, and a squirrel in it that wants the switch off.
struct UI__Gameplay__Useless_Box : Table_Game {
    Useless_Works works;
    Routine_Pool pool{Useless_Works::routine_Number};

    // useless_box.layout.cpp
    Box_Lid lid;
    Box_Arm arm;
    Sprite notice, bulb, lever;
    Obj squirrel, light, glow, hinges;
    void Build();
    void Refresh() const;

    void Input__Switch();
    void Take_Over(const Useless_Works&);

    void _Update() override;
    void Answer(Peer) override;
    void Closing() override { box_sounds(cue::all_Stop); }
    std::string Report() const override;
};
