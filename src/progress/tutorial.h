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

    // The player did what this step waits for. It counts if the tutorial is at it or leads up to it.
    static void Did(int Id);
    // Lets a touch on the button of this step pass, if no tutorial runs or it is there, and then goes on. Of several
    // buttons alike the first is meant.
    static bool Try_Pass(int Id, int Place = 0);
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
    int bounces = 0;       // that have begun in this step
    int ahead = 0;         // the last step that he has done before the guide came to it
    float since_Jump = 0;  // since he pressed that key last
    void Enter(int Id);
    int Awaited() const;
    void Listen();        // to the keys
    float Share() const;  // of the step's time
    void Draw();          // the step as it is after `timer`
    bool Term__Over() const;
    void State__End();
    void Stay__End();
    void Time_Out();
    void _End();
};

// Gates for touches. Nothing that would lead away from the tutorial passes while it runs, and the buttons that it asks
// for have their own: Try_Pass_Tutorial<tutorial_Id.save.menu.stay>.
inline bool no_tutorial() { return !mag->Term__Tutorial(); }
template <int Step>
bool Try_Pass_Tutorial() {
    return Tutorial::Try_Pass(Step);
}
