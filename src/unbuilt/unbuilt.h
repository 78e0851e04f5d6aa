#pragma once

// Operations that a room of the game already calls and nobody has built, a line each:
//
//     bool Guest__Manager::Term__Guest(int) { UNBUILT; return false; }
//
// The first call of each is noted in build/unbuilt.log. Whoever builds the operation deletes its line; the linker
// insists on it.
#define UNBUILT                                                                                                        \
    do {                                                                                                               \
        static const bool once = unbuilt_called(__PRETTY_FUNCTION__);                                                  \
        static_cast<void>(once);                                                                                       \
    } while (false)

bool unbuilt_called(const char* operation);
int unbuilt_count();  // different ones called so far
