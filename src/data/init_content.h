#pragma once

// What the game reads from its tables as it starts. `_Update` reads a part of a table, and is true after the last.

// ---- image_loader.cpp
struct Init__Db__Image {
    static bool _Update();
    static int Percent();
};
// ---- dressing/loader.cpp
struct Init__Db__Dressing {
    static bool _Update();
    static int Percent();
};
// ---- portrait_loader.cpp
struct Init__Db__Portrait {
    static bool _Update();
};
// ---- objects/kinds.cpp
struct Init__Db__Objects {
    static bool _Update();
};
// ---- guide_loader.cpp
struct Init__Db__Guide {
    static bool _Update();
};
// ---- server_loader.cpp
struct Init__Db__Multiplayer__Server {
    static bool _Update();
};
// ---- melodies.cpp
struct Init__Db__Melody {
    static bool _Update();
};
// ---- progress/goals/goals.cpp
struct Init__Db__Explore {
    static bool _Update();
};
struct Init__Explore {
    static void Init();
};
