#pragma once
#include "core/my_behaviour.h"
#include "ui/hud/gameplay.h"

// What the controls are made with. Places are written for languages that are read from the left.
struct HUD : MyBehaviour {
    static constexpr struct { int back, button, label, over, window; } depth{5, 40, 42, 44, 100};
    static constexpr float row_Top = 10.5f, row_Bottom = 10;  // from their edges of the screen

    struct Key {
        Obj obj;
        unsigned keys;
    };
    std::vector<Key> pad;         // its pieces, and the keys that each holds down
    std::vector<HUD_Part> parts;  // what fades in when the view opens

    Sprite cross;
    void Pad__Up__Enable(bool Enable_) const;  // an instrument's arrows lie just above it

    // Placed by Layout(), which also turns round what points to a side.
    Obj Sided(Obj, float X, bool Points = false);
    Obj Group(Obj Parent, float X, float Y = 0) { return Sided(object(Parent, {.y = Y}), X); }
    enum Fades { never, always, single, room };  // in, when the view opens: only alone, only in a room
    struct Button_ {
        float x = 0, y = 0;
        Vec2 size{18, 21};
        bool points = false;
        int depth = HUD::depth.button;
        Fades fades = never;
    };
    Sprite Button(Obj Parent, std::string_view Name, const Button_&);
    static Label Read_Out(Obj Parent, float Y);  // small white letters that stand on any sky
    void Layout() const;

private:
    struct Side {
        Obj obj;
        float x;
        bool points;
    };
    std::vector<Side> sides;
};
