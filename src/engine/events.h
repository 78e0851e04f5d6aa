#pragma once
#include <SDL.h>

// Inside the engine: the window's events on their way to `input()`.
void input_event(const SDL_Event&);
void input_frame();
void input_still();  // the same hands, a step later
void audio_event(const SDL_Event&);
bool typing_event(const SDL_Event&);  // true: it was meant for the text

// Keys that an input method of ibus took and gave back. Each arrives as an `SDL_USEREVENT`, perhaps before what the
// method wrote with it; `ibus_returned` sends its ordinary events behind that.
void ibus_listen();
void ibus_frame();  // while a text is typed
void ibus_returned(const SDL_UserEvent&);
