#pragma once
#include "engine/object.h"

// Candy for watching a film. The game shows its own, over the screen that asked, whose state stays.
struct Ads {
    static constexpr int reward = 5;
    static constexpr float pause = 5;  // seconds until the next one is offered
    Obj obj;

    struct Asker {
        void (*finished)() = nullptr;  // the candy is stored
        void (*failed)() = nullptr;    // there is none, and a note says why
    };
    void Show(Asker);
    void _Update();

private:
    Asker asker;
    int state = 0;
    void Finished();
    void Failed(int Text);
};
