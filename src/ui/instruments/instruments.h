#pragma once

struct UI__Gameplay__Instrument {
    enum Kind { piano, vibraphone, piano_Glass, drum_Kit, temple_Block, taiko, trumpet };
    static void _Start(Kind);  // its screen
    static void Close();
    static void _Update();
    static void Tutorial();  // of the one that is open
    static bool Term__Open();
    static void Top_Left__Enable(bool Enable_);  // its buttons up there, which the storage strip would cover
};
struct UI__Gameplay__Melody {
    static bool Term__Play();
    static void Input__Back();
};
