#pragma once
#include <span>
#include <string_view>

#include "engine/sprite.h"
#include "ui/instruments/instruments.h"

// What is played on, and how it answers. Its object stands in the middle of the screen's lower edge, and it adds what
// can be touched to `UI__Gameplay__Instrument::pads`.
struct Instrument_Body {
    static constexpr int depth = 10;  // and up to 29 more
    Obj obj;
    virtual ~Instrument_Body() = default;

    virtual void Input__Start() {}
    virtual bool Input__Began(int Pad) = 0;  // false: it missed after all
    virtual void Input__Stationary(int) {}
    virtual void Input__End() {}
    void Release() {  // as if all fingers were lifted
        Input__Start();
        Input__End();
    }

    // A note of a melody: only what is seen of it.
    virtual void Demo__Down(Note) = 0;
    virtual void Demo__Up(Note) {}

    virtual void _Update() {}
    virtual void Mark__Refresh() {}
};

Instrument_Body& Piano__Build(Obj Parent);  // keyboard.layout.cpp
Instrument_Body& Vibraphone__Build(Obj Parent);
Instrument_Body& Piano_Glass__Build(Obj Parent);
Instrument_Body& Drum_Kit__Build(Obj Parent);  // drums.layout.cpp
Instrument_Body& Temple_Block__Build(Obj Parent);
Instrument_Body& Taiko__Build(Obj Parent);
Instrument_Body& Trumpet__Build(Obj Parent);  // trumpet.cpp

// A drawing in its fixed colours, and a layer of it for each tint.
Obj tinted_drawing(Obj Parent, std::string_view Name, const Look&, std::span<const Color> Tints);
