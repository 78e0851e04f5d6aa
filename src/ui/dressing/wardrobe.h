#pragma once
#include "character/dressing/catalogue.h"

// The wardrobe and its fitting room. All pages of dressing work on one outfit, which the player puts on when the menu
// closes.
struct UI__Menu__Dressing__Main {
    static void Dressing();  // opens on the outfit,
    static void Handheld();  // or on what can be held
    static void Apply();     // the menu closes: the player wears what was chosen, if this was open

    static void Return();        // from its menu, on the tabs that it was left with
    static void Fitting_Room();  // where all can be tried on, and is paid for on leaving

    inline static struct { Outfit standard, fitting_Room; } _dressing_Id;
};

// The pages behind the wardrobe's menu button: menu.cpp, outfit_slots.cpp and random.cpp.
struct UI__Menu__Dressing {
    static void Menu__Start();
    static void Manage__Start();
    static void Data__Start(int Mode);  // of Slot_Page
    static void Random__Start();
};

// What the current goal needs is marked: ui/goals/marks.cpp.
struct UI__Menu__Explore__Mark__Term__Dressing {
    static bool Type(const struct Dressing_Tab&);
    static bool Item__Id(int Type, int I);
};
