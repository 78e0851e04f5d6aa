#pragma once

// The main scene, where the world is played. `state` says which screen is live: one id of `_State`.
struct Main {
    int state = 0;

    void State__Set(int S) { state = S; }

    // ---- scenes/main/main.cpp and manager.cpp
    static void Build();  // the scene's objects
    static void Start();
    static void _Update();  // one frame
};
extern struct Main Main;
