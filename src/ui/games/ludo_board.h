#pragma once
#include <array>

#include "engine/vec.h"

// The sixteen tokens of ludo, and where they may be put down. Nobody keeps turns, and the die decides nothing.
// Token i is of team i / 4 and at home on cell i. Cells 16 to 55 are the track; the four end columns follow.
struct Ludo_Board {
    static constexpr int token_Number = 16, cell_Number = 72, none = -1;
    static constexpr float reset_Time = 0.5f;

    static Vec2 Place(int Cell);
    static int Cell_At(Vec2);
    static int Team(int Token) { return Token / 4; }
    static int End_Team(int Cell);    // whose end column it belongs to
    static int Start_Team(int Cell);  // who enters the track here

    struct Token {
        enum { idle, held = 2, back, hit, shake, reset };  // as peers number them
        int state = idle;
        int cell = 0;   // where it rests, came from or flies to
        Vec2 position;  // in flight: where that began
        float timer = 0;
        int direction = 0;  // in which it was sent home

        Vec2 Shown() const;
        float Angle() const;
        bool Term__Standing() const { return state == idle || state == shake; }
    };
    std::array<Token, token_Number> tokens;
    float resetting = 0;  // seconds to go

    // What becomes of a held token that is let go.
    struct Drop {
        enum { back, put, hit } way;
        int cell, victim = none;
    };
    Drop Judge(int I) const;
    int Way_Back(int I) const;  // its cell, or its home if that is taken
    bool Term__Finished(int Team) const;

    Ludo_Board() { Set_Up(); }
    void Hold(int I, Vec2 At);
    void Put(int I, int Cell);
    void Fly_Back(int I, int Cell);
    void Hit(int I);
    bool Try_Reset();  // false: all are at home
    void _Update(float Seconds);

private:
    void Set_Up();  // but for what somebody has picked up already
    void Fly(int I, int State, int Cell);
    int Occupant(int Cell) const;  // a held token occupies nothing
};
