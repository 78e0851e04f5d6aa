#pragma once
#include <vector>

#include "engine/label.h"

// The controls over the world are put away for the tutorial, and come back one by one.
struct Tutorial_Controls {
    Obj obj;

    static void Clear();  // all but the pad
    static void Toolbar();
    static void Build_Mode();
    static void Undo();
    static void Menu();
    static void All();

    void Appear(void (*Show)());  // fades in whatever that shows
    void Settle();                // at once
    void _Update();

private:
    struct Fading {
        Sprite sprite;
        Label label;
        float alpha;
    };
    std::vector<Fading> fading;
    float share = 1;
    void Fade(float Share);
};
