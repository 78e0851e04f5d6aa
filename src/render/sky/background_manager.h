#pragma once
#include "render/sky/background_camera.h"
#include "render/sky/background_scenery.h"
#include "render/sky/period.h"
#include "render/sky/weather.h"

// What lies behind the world.
struct Background__Manager : MyBehaviour {
    Background__Bg background;
    Background__Period period;
    Background__Weather weather;
    Background__Camera camera;

    void Init__First();   // before the world is loaded
    void Init__Second();  // after it
    void Background__Update();
    void Sound__Disable();  // the rain, before another world comes
};
