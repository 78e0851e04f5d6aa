#pragma once
#include <SDL.h>

#include "engine/camera.h"

// Inside the engine: the window, and the part of it that the logical screen fills.
struct Window {
    SDL_Window* window = nullptr;
    SDL_Renderer* renderer = nullptr;
    SDL_FRect view{0, 0, 1280, 720};  // in pixels
    float shape = 1280.f / 720;       // of the window when the screen was measured
    Units units;
    bool spoilt = true;  // what it shows was covered, resized or never drawn
};
extern Window window;

void window_open(const char* title, int width, int height, bool visible);
void window_close();
void window_full_switch();  // to the whole screen or back; the next run begins as this one ends
void window_fit();          // after a change of size
Vec2 window_points();       // its size as the desktop counts it: a point may be several pixels
bool window_draw();         // everything, up to the present; false if it would show nothing new, or nobody could see it
