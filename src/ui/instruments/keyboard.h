#pragma once
#include "engine/label.h"
#include "ui/instruments/body.h"
#include "ui/instruments/held.h"

// What piano, vibraphone and glass piano have in common: keys that sound while fingers lie on them.
struct Instrument_Keyboard : Instrument_Body {
    void (*pose)() = nullptr;  // of the player, for a note
    bool rings = false;        // one spreads from each strike, in the place of the touch's own
    std::vector<Label> marks;  // on the white keys, if it has any

    void Key__Add(int Key, Obj Pad);
    virtual void Strike(int /*Key*/) {}
    virtual void Show(unsigned /*Down*/) {}  // a bit for each key

    void Input__Start() override;
    bool Input__Began(int Pad) override;
    void Input__Stationary(int Pad) override;
    void Input__End() override;
    void Demo__Down(Note) override;
    void Demo__Up(Note) override;
    void Mark__Refresh() override;

private:
    void Play(int Key);

    std::vector<int> keys;  // of the pads
    Held_Keys held;
    unsigned demo = 0;
    std::array<int, Note::keys> tones{};  // in which each was struck
    bool posed = false;                   // in this frame
};
