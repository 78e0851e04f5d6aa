#pragma once
#include "engine/vec.h"

// A second click never answers what the first one has opened. Just after the page has changed, a touch near the last
// one was still meant for the page before: it is used up, and the next one has to wait anew.
class Second_Click {
public:
    void _Update(int Page);         // last in each frame
    bool Term(Vec2 At) const;       // would a touch there come too early?
    bool Began(int Page, Vec2 At);  // one does
    void Held(Vec2 At);             // the wait begins when the click that has changed the page is lifted

private:
    int page = 0;
    float shown = 0;  // for so long. By the game's time: a frame that takes long has been seen no longer than others
    struct {
        int page = 0;
        Vec2 at{10000, 0};
    } last;  // touch that counted
    void See(int Page);
};
