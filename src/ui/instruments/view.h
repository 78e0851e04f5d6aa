#pragma once
#include "ui/instruments/held.h"
#include "ui/instruments/kinds.h"
#include "ui/kit/hand.h"

// The screen of the open instrument: instruments.layout.cpp.
struct Instrument_View {
    Obj obj;   // the controls over the world show and hide this one,
    Obj root;  // and menus this
    Obj corners, top_Left, step, prompt;
    Sprite tone_Mark;
    Pointing_Hand hand;
    Instrument_Body* body = nullptr;

    UI__Gameplay__Instrument::Kind kind{};
    struct {
        bool ui = true, music = true, sound = true;
    } _setting;
    int tone = Note::middle;
    Held_Keys arrows;
    Note last;             // that a melody played
    bool closing = false;  // the player is on his way into another state

    void Build();
    void Switches__Refresh() const;
    void Tone_Set(int Step);
};
