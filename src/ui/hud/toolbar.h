#pragma once
#include <array>
#include <string>

#include "engine/object.h"

struct Toolbar_Slot {
    struct {
        int select = -1;  // a slot, or one of these:
        int _null = -1, dropper = -2, eraser = -3;
    } id;
};
struct Toolbar_Timer {
    float timer = 0;
    bool keep = false;    // the player has moved in this frame
    bool let_Go = false;  // of the eraser, and has chosen nothing since
};

// What a touch on the world does: one of three tiles, the dropper or the eraser. The slots are kept with the world.
struct UI__Gameplay__Toolbar {
    static constexpr int number = 3;
    struct Slots {
        int tile_id;
        std::string _string;  // the letter of a sign
    };
    inline static std::array<Slots, number> slots{};
    inline static Toolbar_Slot slot;

    inline static Obj root, slot_Objs[number], button_Dressing_Obj, button__Handheld__Root, button_Dropper_Obj,
        button_Eraser_Obj, button__Hide__Root;

    static void Build(Obj Parent);
    static void Refresh();
    static void Refresh__Handheld();
    static void _Update();
    static void Select__First();               // that holds something
    static void Set(int Slot, Slots Content);  // fills it, selects it and saves

    // A click on a slot selects it, or opens the catalogue. A finger that goes away takes its tile along, to be laid on
    // another slot or thrown away.
    static bool Input__Slot(int Slot);
    static bool Term__Input(int Touch_Id);  // is this finger on one?
    static void Input__Stationary();
    static void Input__End();

    static void Dropper();
    static void Input_Dropper(Vec2 Pos_World);  // takes what stands there
    static void Eraser();

    // In a room, who runs on for a while lets go of the eraser.
    inline static Toolbar_Timer _slot_Disable;
    static void Slot__Disable__Update();  // the player moves
    static void Slot__Disable__Check();
    static void Slot__Enable();  // the room is over
    static void Update__End();
};
