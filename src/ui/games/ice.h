#pragma once
#include <array>
#include <vector>

#include "engine/vec.h"

// Thirty-seven cubes of six sides, wedged into a frame. They are numbered line by line, from the back.
struct Ice_Tray {
    static constexpr int number = 37, middle = 18, frame = -1;
    static constexpr Vec2 pitch{15, 7};  // from a cube to its slanting neighbour

    struct Cube {
        enum { white, blue };
        int type = white;
        bool exist = true;
        float hp = 1, angle = 0;
    };
    using Cubes = std::array<Cube, number>;
    Cubes cubes;

    static int Line(int I);
    static Vec2 Place(int I);
    static int Side(int I, int Slot);  // clockwise from the back: a cube, or `frame`

    void Deal();
    void Agree(const Cubes& Other);  // two were dealt at once: of these colours, all players keep the same

    struct Outcome {
        std::vector<int> hits, drops;  // cracked, and gone
    };
    Outcome Hit(int I, float Power);

private:
    void Damage(int I, float Amount, Outcome&);
    void Loosen_Around(int I, Outcome&);
    bool Term__Solid(int Side) const { return Side == frame || cubes[Side].exist; }
    bool Term__Held(int I) const;
};
