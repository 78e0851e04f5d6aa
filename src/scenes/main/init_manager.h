#pragma once
#include "core/loading_steps.h"
#include "core/my_behaviour.h"

// Builds the world, its display and the controls behind the loading screen, a stage or a part of one in each frame.
struct Init__Manager : MyBehaviour, Init__Steps {
    void Init();
    void _Update();

private:
    float timer = 0;
    int count = 0;  // shown to who joins a room: 5, 4, 3, 2, 1
    void Check_Traverse_State();
    void Traverse__Update();
    void End();
};
