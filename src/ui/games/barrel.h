#pragma once
#include <array>
#include <optional>

#include "engine/vec.h"

// The pirate's barrel: thirteen holes for swords, one of which launches him.
struct Barrel {
    static constexpr int hole_Number = 13, sword_Types = 4;
    static constexpr float wait_Time = 0.5f, slide_Time = 0.2f, fade_Speed = 4;

    // Where a hole is, and how far from it a sword waits before it slides in.
    // clang-format off
    static constexpr struct { Vec2 at, offset; } places[hole_Number] = {
        {{-31, -3}, {-17, 1}}, {{-11, -5}, {-11.5f, 0}}, {{11, -5}, {11.5f, 0}}, {{31, -3}, {17, 1}},
        {{-37, -19}, {-20, 1}}, {{-19, -21}, {-15, 0}}, {{0, -22}, {0, 2}}, {{19, -21}, {15, 0}}, {{37, -19}, {20, 1}},
        {{-31, -36}, {-17, 0}}, {{-11, -38}, {-11.5f, -1}}, {{11, -38}, {11.5f, -1}}, {{31, -36}, {17, 0}},
    };
    // clang-format on

    struct Hole {
        enum State { empty, inserting, inserted, disappear } state = empty;  // peers rely on the order
        int type = 0;
        float timer = 0;

        float Way_Left() const;  // of the slide, from 1 to 0
        float Alpha() const { return state == disappear ? 1 - timer * fade_Speed : 1; }
    };
    std::array<Hole, hole_Number> holes;
    int toggle = 0;  // the hole that launches

    std::optional<int> Target(Vec2 At) const;  // the empty hole that takes a sword which is let go here
    void Insert(int I, int Type) { holes[I] = {Hole::inserting, Type}; }
    void Draw_Toggle();  // among the empty holes
    void Fade();

    struct News {
        bool slides = false, launches = false;
    };
    News _Update(float Seconds);

    using Data = std::array<std::array<int, 2>, hole_Number>;  // state and type
    Data Hole__Data__Send() const;
    void Hole__Data__Receive(const Data&);
};
