#pragma once
#include "character/figure/sway.h"
#include "engine/label.h"

// A little stage on a page, on which a figure shows an outfit.
struct Outfit_Preview {
    Obj obj;
    Obj slide;  // moves the figure aside

    static Outfit_Preview Build(Obj Page, Vec2 At, Vec2 Size);           // as read from the left
    static Outfit_Preview Build__Small(Obj Page, float X, int Caption);  // one of a pair, under a row of the texts

    void Show(const Outfit&);
    void Empty(int Text);  // a row of the texts in the figure's place; -1: nothing yet, but it is lit
    static void _Update(std::initializer_list<Outfit_Preview*>);  // all on a page blink and sway together

private:
    Vec2 room;
    Obj zoom;
    Sprite wall;
    Label words;
    Player__Image figure;
    Outfit worn{};
    Arm_Sway sway;
};
