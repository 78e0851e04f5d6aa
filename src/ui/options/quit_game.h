#pragma once

// Leaving the game.
struct UI__Gameplay__Quit_Game {
    static void Confirm();  // asks whether to
    static bool Closing();  // the window is being closed: true, if something would be lost, and he is asked
    static void _Update();  // in every frame: once that is answered, it closes
};
