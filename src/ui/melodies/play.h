#pragma once
#include <array>
#include <functional>

#include "engine/object.h"
#include "ui/instruments/note.h"

struct Melody;

// A melody as keys that fall onto the open instrument.
struct UI__Gameplay__Melody {
    enum Type { play, demo, test };  // the player hits the keys; they play themselves; likewise, for the editor

    // Close the menu and give the instrument back first. False: no instrument is open, or a melody runs already.
    // Back opens the page that it came from: for the menu button of the end screen, in a test for its stop button.
    static bool Play__Start(const Melody&, Type, std::function<void()> Back);
    static void Play__End();  // at once, and leads nowhere
    static void _Update();

    static bool Term__Play();
    static bool Term__Play__Auto();  // a demo or a test

    static void Keyboard__Down(Note);
    static void Keyboard__End(int Key);

    enum Button { ui, pause, skip, stop, again, menu, button_Number };
    inline static std::array<Obj, button_Number> buttons;
    static void Input__Button(int I);
    static void Input__Back();
};
