#pragma once
#include "core/my_behaviour.h"
#include "engine/input.h"
#include "input/second_click.h"
#include "world/edit/paint.h"

// Fingers, mouse and keys of the main scene. Each frame: the six keys of the control pad, from the pad on the screen
// and from the keyboard; then touches that begin go to the live screen (core/screen.h), and those that stay down go on
// with what they do.
struct Input__Manager : MyBehaviour {
    // start: went down in this frame; keep: is down; end: was let go.
    struct Key_ {
        bool prev = false, start = false, keep = false, end = false;
    };
    Key_ _up, _down, _left, _right, jump, action;
    struct {
        int hor = 0, ver = 0;
    } direction;  // of two opposite keys the last one counts

    static constexpr int number_Limit = 5;  // touches at once
    static constexpr int used_Up = -1;
    struct Finger {
        Vec2 ui, position;  // from the centre, in units of the UI and of the view
        Vec2 way;           // that it has come since the last frame, in units of the view
        int state = 0;      // of the game when it went down, or used_Up
        bool start = false, keep = false;
        bool builds = false;  // it went down on the world to build there: no button that it passes is meant
        unsigned pad = 0;     // the keys it has held since it went down
        Tile__Paint stroke;   // that it goes on with
    };
    struct {
        Finger fingers[number_Limit];
        int number = 0;
        bool touch_UI = false;
    } _touch;
    Second_Click second_Click;
    int tap = 0;               // the finger whose touch is being handled,
    std::vector<Obj> touched;  // and what of the UI lies under it, in front first
    const Finger& Tap__Finger() const { return _touch.fingers[tap]; }
    Vec2 Tap__World() const;
    bool Term__Builds() const {  // some finger does
        return std::ranges::any_of(_touch.fingers, [](const Finger& one) { return one.keep && one.builds; });
    }

    bool stooped = false;          // down was clicked just before the hand: a mouse can't hold both
    bool is_Can_Input = false;     // once the loading is done
    bool is_Input = false;         // some key of the pad is down
    bool is_Build_Record = false;  // the undo or redo button is held
    bool is_Inputed = false;       // a purchase used this frame's touches up

    void Init__First();
    void _Update();
    void World__Goes_On();  // what was held behind the page that has just closed was never let go
    void Update__End();     // last in each frame

private:
    bool heard = true;  // the keys of this frame were asked for the world
    void Clear();
    void Press(unsigned keys, bool start);
    unsigned Keyboard();  // both say which keys were let go
    unsigned Touches(bool back);
    void Began(int T);
    void Stationary(int T);
    void Direction();
};

// The keys of the pad, as bits; a corner of the pad holds two.
enum Pad : unsigned { pad_Up = 1, pad_Down = 2, pad_Left = 4, pad_Right = 8, pad_Jump = 16, pad_Action = 32 };
