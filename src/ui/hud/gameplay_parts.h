#pragma once
#include <string>
#include <vector>

#include "engine/vec.h"

struct UI__Gameplay__Message {
    static void _Update();
};
struct Toolbar_Slot {
    struct {
        int select = -1, _null = -1, dropper = -2, eraser = -3;
    } id;
};
struct Toolbar_Timer {
    float timer = 0;
};
struct UI__Gameplay__Toolbar {
    struct Slots {
        int tile_id = 0;
        std::string _string;
    };  // the text of a sign
    inline static std::vector<Slots> slots{3};
    inline static Toolbar_Slot slot;
    inline static Toolbar_Timer _slot_Disable;  // in a room a slot is let go after a while
    static void Update__End();
    static void Slot__Disable__Update();  // the player moves
    static void Refresh__Handheld();
    static void Input_Dropper(Vec2 Pos_World);  // takes what stands there
};
struct UI__Gameplay__Free_Candy {
    static void _Update();
    static void _Start();
    static void Disable();
    static void Unlock__Check();  // the player has run out of candy
};
struct UI__Gameplay__Explore {
    static void _Update();
    static void Enable();
    static void Enable__Spring();  // its button bounces in
    static void Disable();
};
struct UI__Gameplay__Tool {
    static bool Term__Tv_Remote();  // is the remote control in hand?
};
struct UI__Gameplay__Tv_Remote {
    static void Tile__Check();  // looks for televisions around the player
};
struct UI__Gameplay__Video {
    static void Enable();
};
struct UI__Gameplay__Toggle_Mode {
    static constexpr Color tile_Color{0, 1, 0, 0.5f};
};
struct UI__Gameplay__Window {
    static bool Term__Active();
    static void Disable();
    static void Camera();                 // its page for the device's camera,
    static void Camera_Refresh_Toggle();  // the switch there,
    static void Camera_Refresh_Choice();  // and the two directions
};
