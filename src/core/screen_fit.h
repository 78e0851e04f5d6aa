#pragma once
#include "engine/camera.h"

// The logical screen: 214 × 120 units, wider or higher where the window is, so that these always fit into it.
struct _Screen {
    int width = 214, height = 120;
    float ratio = 0;  // of the window
    struct {
        int standard = 214, max = 214;
    } _width;
    struct {
        int standard = 120, max = 160;
        float ratio = 1;
    } _height;  // 1 at 120, 0 at 160
    struct {
        float standard = 214 / 120.0f, boundary = 1.35f;
    } _ratio;
    struct {
        float width_Half = 107, height = 120, height_Half = 60;
    } _anchor;  // for the edges

    static void Init(Vec2 window = window_size());  // when a scene is built, before its layout
    static int Width_Get();
    static int Height_Get();
};
extern struct _Screen _Screen;
