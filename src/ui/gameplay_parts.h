/*
 * Declares the static update hooks of four parts of the gameplay view.
 */
#pragma once

struct UI__Gameplay__Message {
    static void _Update();
};
struct UI__Gameplay__Toolbar {
    static void Update__End();
};
struct UI__Gameplay__Free_Candy {
    static void _Update();
};
struct UI__Gameplay__Explore {
    static void _Update();
};
