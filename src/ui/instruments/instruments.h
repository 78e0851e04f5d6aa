#pragma once
#include <array>
#include <vector>

#include "engine/object.h"
#include "ui/instruments/note.h"

// The instrument that is open, of which there is one at most: its corner buttons, its octave, and its notes.
struct UI__Gameplay__Instrument {
    enum Kind { piano, vibraphone, piano_Glass, drum_Kit, temple_Block, taiko, trumpet };
    static void _Start(Kind);  // its screen
    static void Close();       // and a melody that runs over it
    static void _Update();
    static void Tutorial();  // of the one that is open
    static bool Term__Open();
    static bool Term__Alone();  // no other controls are wanted beside it
    static Kind Open_Kind();
    static void Top_Left__Enable(bool Enable_);  // its buttons up there, which the storage strip would cover

    // For a menu. Hiding lets go of all that is held; if the player has left it meanwhile, giving back closes it.
    static void Hide();
    static void Give_Back();

    // In its own voice, and only on this device: nothing moves, nothing is sent. Silent if none is open.
    static void Preview__Down(Note);
    static void Preview__Up(Note);

    // As a melody plays it: it moves, so does its player, and the room hears it.
    static void Note__Down(Note);
    static void Note__Up(Note);
    static void Stop_All();

    // A melody takes the place of its corner buttons; it may hide the octave's controls, too.
    static void Melody__Start();
    static void Melody__End();
    static void Tone__Enable(bool Enable_);

    // Touches, while the world runs.
    enum Button { ui, setting, compose, demo, play, music, sound, button_Number };
    inline static std::array<Obj, button_Number> buttons;
    inline static std::array<Obj, 2> arrows;  // lower, upper
    inline static std::vector<Obj> pads;      // what it is played on
    static void Input__Start();
    static void Input__Button(int I);
    static void Input__Arrow(int I);
    static void Input__Arrow__Stationary(int I);
    static bool Input__Pad(int I);
    static void Input__Pad__Stationary(int I);
    static void Input__End();
};
