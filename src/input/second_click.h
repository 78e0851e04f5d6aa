#pragma once
#include "engine/vec.h"

// A second click never answers what the first one has opened, nor takes back what it has switched. Just after either, a
// touch near the last one was still meant for what was there before: it is used up, and the next one has to wait anew.
// But who touches the arrow again that leads from page to page before means it.
class Second_Click {
public:
    static void Switched();  // something that stays on its page, and not by a row of taps that says so (core/screen.h)

    void _Update(int Page);                             // last in each frame
    bool Term(Vec2 At) const;                           // would a touch there come too early?
    bool Began(int Page, Vec2 At, bool Arrow = false);  // one does
    void Held(Vec2 At);                                 // the wait begins when the click that has done it is lifted

private:
    struct Seen {
        int page = 0, switched = 0;
        friend bool operator==(Seen, Seen) = default;
    } seen;
    float shown = 0;  // for so long. By the game's time: a frame that takes long has been seen no longer than others
    struct {
        Seen seen;
        Vec2 at{10000, 0};
        bool arrow = false;
    } last;  // touch that counted
    void See(int Page);
};
