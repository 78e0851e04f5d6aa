#pragma once

// Whole worlds: a new one, and those in the slots. It is opened from the option menu and leads back there.
struct UI__Menu__World {
    static void _Start();
    static void New__Start();  // new_world.cpp

    // The world falls silent, a room is left, and then the curtain may close.
    static void Leave(void (*Then)());
    static void Stay();  // after all: the next world could not be had
};
