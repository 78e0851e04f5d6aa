#pragma once
#include <string_view>

// Once in a run: thanks the player for an update, or tells of a newer version of the game.
struct UI__Gameplay__Update {
    static void Check__Update();
    static void _Update();  // the answer may take a while

    // What is not a short text of numbers and dots is never newer.
    static bool Term__Newer(std::string_view Remote, std::string_view Local);
};
