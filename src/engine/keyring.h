#pragma once
#include <functional>

// The desktop's credential store, which keeps the secrets of `store.h` from run to run, apart for each data folder.
// It may be slow, locked or missing, so a thread of its own talks to it and the game never waits.

void keyring_use();  // before the start. Without it, as in scripts and tests, secrets live in memory only

// Runs once the secrets of earlier runs can be read: at once, in a later frame, or never if the store does not answer.
void keyring_then(std::function<void()>);

void keyring_poll();   // the engine's frame calls it
void keyring_close();  // gives what is still to be written a moment
