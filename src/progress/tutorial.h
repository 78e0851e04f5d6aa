#pragma once
#include "core/manager.h"
#include "progress/tutorial_ids.h"

// The first lessons: tutorial/tutorial.cpp plays tutorial/script.cpp from top to bottom, and waits for the player where
// that says so.
struct Tutorial {
    Obj obj, skip_Button;
    int state = 0;  // one of tutorial_Id
    void _Start();
    void _Update();

    static void Did(int Id);  // the player did what this step waits for; nothing, unless the tutorial is at it
    static void Wardrobe__Closed();
    static void Save__End();            // well or not: the lesson goes on
    static bool Term__Reached(int Id);  // it has come so far, or does not run
    static bool Term__Teaching();       // it runs, and has not yet given all controls back

    void Input__Skip__Confirm();
    void Message__On();   // a question covers it,
    void Message__Off();  // and is gone again
    void Skip();

private:
    float timer = 0;
    int bounces = 0;  // that have begun in this step
    void Enter(int Id);
    bool Term__Run();
    void State__End();
    void Stay__End();
    void Time_Out();
    void _End();
};

// Gates for touches. Nothing that would lead away from the tutorial passes while it runs; and there are those of single
// buttons: tutorial_gate<&Manager::Term__Tutorial__Lock__Input__…>.
bool no_tutorial();
template <auto ask>
bool tutorial_gate() {
    return (mag->*ask)();
}
