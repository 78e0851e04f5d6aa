#pragma once
#include <functional>

// When the owner of a world has left the room, those who stay play in a copy that nobody keeps. If he comes back into
// it, he may save it, and is asked before he leaves it.
struct Room_Copy {
    static bool Ask(std::function<void()> Leave);  // true: he is, and then it goes on. False: nothing to ask
    static void Saved();                           // a world was saved in a slot
};
