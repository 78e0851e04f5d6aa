#pragma once

struct UI__Chat {
    static void _Update();
};
struct UI__Voice {
    static void Input_Began();
    static void Input_Stationary();
    static void Clear();
    static void _Update();
};
struct UI__Gameplay__Table_Game__Voice {
    static void _Update();
};
struct Network__Multiplayer__Chat {
    static void _Start();
    static void Input__Voice__Update();
};
