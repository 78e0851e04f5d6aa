#pragma once
#include "render/background_camera.h"
#include "render/background_scenery.h"
#include "render/period.h"
#include "render/weather.h"

// What lies behind the world.
struct Background__Manager : MyBehaviour {
    Background__Bg background;
    Background__Period period;
    Background__Weather weather;
    Background__Camera camera;

    void Init__First();                            // before the world is loaded
    void Init__Second();                           // after it
    void Background__Update();
    void Sound__Disable();                         // the rain, before another world comes
};
