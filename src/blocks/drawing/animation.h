#pragma once
#include <cstdint>

#include "engine/ids.h"

// Makes tiles move: all cells with one type of animation show the same step. One clock of ticks drives them all.
struct Block__Animation {
    struct Ids {
        struct {
            int time_0_05, time_0_075, time_0_1, time_0_5, time_1;
        } step_2;
        struct {
            int time_0_05, time_0_1;
        } step_3;
        struct {
            int time_0_025, time_0_05, time_0_075, time_0_1, time_0_15, time_0_2;
        } step_4;
        struct {
            int time_0_05, time_0_2;
        } step_6;
        struct {
            int time_0_025, time_0_15, time_0_5;
        } step_8;
        struct {
            int time_0_025, time_0_6;
        } step_12;
        struct {
            int time_0_025;
        } step_16;
        struct {
            int time_0_1;
        } step_20;
        int flower;
        struct {
            int news;
        } television;
        int hemp_Scatter, inertia_Ball;
    };
    static constexpr Ids _id = numbered<Ids>();
    static constexpr int number = count_of<Ids>;
    static constexpr float time = 0.025f;  // a tick

    static void Init();
    static void _Update();                   // every frame; a tick, when one is due
    static void Advance();                   // a tick
    static void Check(int I, int X, int Y);  // tile I was drawn there
    static void Remove(int X, int Y);        // the cell changes
    static void Clear();                     // all is drawn anew

    static int Step(int Type) { return steps[Type]; }  // from 1
    static int Steps(int Type);                        // how many it has

private:
    inline static std::uint8_t steps[number];
};
