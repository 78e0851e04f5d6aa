#pragma once

// Tells of a newer version of the game.
struct UI__Gameplay__Update {
    static void Check__Update();
};
