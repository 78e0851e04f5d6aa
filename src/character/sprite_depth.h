#pragma once

// In front of what a thing of the world is drawn.
struct _Sprite {
    struct { int grid = 0; } depth;
};
extern struct _Sprite _Sprite;

struct Init__Db__Sprite_Depth {
    static bool _Update();
};
