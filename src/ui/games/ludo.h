#pragma once
#include "ui/games/carry.h"
#include "ui/games/die.h"
#include "ui/games/game.h"
#include "ui/games/ludo_board.h"

// Ludo as it lies on a table: anybody moves any token, and throws the die.
struct UI__Gameplay__Ludo : Table_Game {
    static constexpr bool repeats = true;
    static constexpr int token_Number = Ludo_Board::token_Number;
    Ludo_Board board;
    std::array<Grip, token_Number> grips;
    Ludo_Die die;
    Grip die_Grip;  // who has thrown it has it until it lies

    // ludo.layout.cpp
    std::array<Tinted, token_Number> tokens;
    struct {
        Obj obj, cube;
        Sprite body, top, left, right, shadow;
        int pose = 0, orientation = 0;
    } die_View;
    void Build();
    void Refresh();

    bool Term__Free_Hand() const;
    void Input__Token(int I);
    void Release(int I);
    void Put(int I, int Cell);
    void Hit(int I);
    void Token__Update(int I);

    void Input__Dice();
    void Throw(bool Own);
    void Land(const Ludo_Die::Landing&);
    void Dice__Update();

    bool Try_Reset();

    void _Update() override;
    void Answer(Peer) override;  // ludo_room.cpp
    void Agree(const auto&, const auto& Cube) { die.Agree(Cube.die); }
    bool Term__Playing() const override { return !waiting && board.resetting <= 0; }
    void Reset() override;
    std::string Report() const override;
};
