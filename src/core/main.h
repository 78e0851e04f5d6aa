#pragma once

// The main scene, where the world is played. `state` says which screen is live: one id of `_State`.
struct Main {
    int state = 0, state_Prev = 0;

    void State__Set(int S) { state = S; }
    void State__Prev__Record() { state_Prev = state; }  // before something takes over for a while
    void State__Set__Prev() { state = state_Prev; }

    static void Build();  // the scene's objects
    static void Start();
    static void _Update();  // one frame
    static void Focus(bool gained);
};
extern struct Main Main;
