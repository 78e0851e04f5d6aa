#pragma once

struct Init__Unlock {
    static void Init();
};
struct _Unlock {
    static void Check__Update();
    static void Check__Tile_(int I);  // brings its `unlock` up to date
};
