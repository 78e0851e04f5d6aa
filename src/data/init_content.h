#pragma once

struct Init__Db__Image {
    static bool _Update();
    static int Percent();
};
struct Init__Db__Dressing {
    static bool _Update();
    static int Percent();
};
struct Init__Db__Portrait {
    static bool _Update();
};
struct Init__Db__Objects {
    static bool _Update();
};
struct Init__Db__Guide {
    static bool _Update();
};
struct Init__Db__Explore {
    static bool _Update();
};
struct Init__Db__Multiplayer__Server {
    static bool _Update();
};
struct Init__Db__Melody {
    static bool _Update();
};
struct Init__Explore {
    static void Init();
};
