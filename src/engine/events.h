#pragma once
#include <SDL.h>

// Inside the engine: the window's events on their way to `input()`.
void input_event(const SDL_Event&);
void input_frame();
void audio_event(const SDL_Event&);
bool typing_event(const SDL_Event&);  // true: it was meant for the text
