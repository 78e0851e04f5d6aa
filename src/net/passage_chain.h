#pragma once
#include <string_view>

#include "engine/vec.h"

// What those who go hand in hand tell the room; nothing where nobody is. The receivers stand in player/chain/chain.h.
struct Network__Multiplayer__Passage__Chain {
    static void Hand_In_Hand__Join(std::string_view User);
    static void Hand_In_Hand__Relieve(std::string_view User);
    static void Hand_In_Hand__Shake__Front__Start__Initiative(std::string_view User);
    static void Hand_In_Hand__Shake__Front__End__Initiative(std::string_view User);
    static void Hand_In_Hand__Shake__Back__Start__Initiative(std::string_view User);
    static void Hand_In_Hand__Shake__Back__End__Initiative(std::string_view User);

    // On behalf of who is led.
    static void State__To(std::string_view User, int S);
    static void Direction(std::string_view User, int Dir);
    static void Position(std::string_view User, Vec2 Pos);
    static void Speed_Y(std::string_view User, float Spd);
    static void Update__State__Reset();  // he is led himself: the next report of his whole state can wait
};
