#pragma once

// Asks whether to leave the game.
struct UI__Gameplay__Quit_Game {
    static void Confirm();
};
