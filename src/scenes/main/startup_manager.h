#pragma once
#include "core/my_behaviour.h"

// Opens the view: the camera draws back from the player while the controls fade in. It goes when it is done.
struct Startup__Manager : MyBehaviour {
    void _Start();
    void _Update();

private:
    enum Variant { tutorial, single, multiplayer } state = single;
    int step = 0;  // of the tutorial's: first the camera, then the controls
    float timer = 0;
    Curve camera;
    void Zoom__End();
    void Show(float share, bool touchable);
};
