#pragma once
#include <vector>

#include "engine/label.h"

// The controls over the world come back one by one in the tutorial: UI__Gameplay::Arrange knows at which step.
struct Tutorial_Controls {
    Obj obj;

    static void Clear();  // build mode is off
    static void Toolbar();
    static void Build_Mode();
    static void All();

    void Appear();  // fades in whatever comes with this step
    void Settle();  // at once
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
