#pragma once
#include "character/dressing/manager.h"

// The picture of what a figure holds.
struct Character__Sprite__Handheld__Setup {
    // Reset: it has just been taken; else the figure has turned.
    static void _Set(struct Player__Image& Image, const Outfit& Dressing_Id, int S, int Dir, bool Menu, bool Reset);
};
