#pragma once

// The counter of the player's candy.
struct UI__Currency {
    static void Init();
    static void _Update();
    static void Enable();
    static void Disable();
};
