#pragma once
#include <array>
#include <string>

#include "engine/vec.h"

// A finger, or the left mouse button, which is touch 0. Reported in every frame while it is down, even when it is
// still.
struct Touch {
    enum Phase { none, began, held, ended, cancelled } phase = none;
    Vec2 pixel;
};

// The last five stand for a second finger on an instrument.
enum class Key { left, right, up, down, jump, action, enter, back, lower, upper, valve_1, valve_2, valve_3, count };

struct Button {
    bool start = false, keep = false, end = false;  // went down, is down, was let go in this frame
};

struct Input {
    std::array<Touch, 5> touches;  // a finger keeps its place
    std::array<Button, static_cast<int>(Key::count)> keys;
    const Button& operator[](Key key) const { return keys[static_cast<int>(key)]; }
};
const Input& input();
bool by_mouse(int Touch);
void forget_clicks();  // those that wait: a key has left what they were meant for

// Typing. Only one text is written at a time; back ends it as cancelled, Enter as done.
struct Typing {
    enum State { off, typing, done, cancelled } state = off;
    std::string text;
};
const Typing& typing();
void type_start(std::string_view text, int limit);  // counted in UTF-16 units, as stored texts and peers do
void type_end();
