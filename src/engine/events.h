#pragma once
#include <SDL.h>

// Inside the engine: the window's events on their way to `input()`.
void input_event(const SDL_Event&);
void input_frame();
