#pragma once

// The small window in which the sky is chosen: scenery, time of day, weather, or the device's camera.
struct UI__Gameplay__Window {
    enum Tab { background, period, weather, camera };

    static void Init();
    static bool Term__Active();
    static void Input(Tab);  // its button: opens the window there, or closes it if it is there
    static void Open(Tab);
    static void Disable();
    static void Input_Disable();
    static void Refresh();  // the camera was switched or turned
};
