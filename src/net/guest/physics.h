#pragma once

struct Actor;

// Moves a guest's body through the tiles by its speed.add: between two messages, or pulled by the player's hand.
struct Guest__Physics {
    static void _Update(Actor& Guest);
    static bool Term__Contact__Stair__Up(const Actor& Guest);
    static bool Term__Contact__Stair__Down(const Actor& Guest);
};
