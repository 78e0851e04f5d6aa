#pragma once
#include "engine/ids.h"

// What tiles on show sound like: one loop for each kind of sound, however many tiles make it.
struct Block__Sound {
    struct Ids {
        int bathtub_Water, clock_Pendulum, cooker, exhaust_Fan, fan, fire_Burn, gear, microwave, shower, tv_Test_Card,
            washer, waterfall;
    };
    static constexpr Ids _id = numbered<Ids>();
    static constexpr int number = count_of<Ids>;

    static void Init();
    static void Add(int I, int X, int Y);
    static void Remove(int X, int Y);
    static void Clear();
    static void _Set();  // starts and stops the loops
};
