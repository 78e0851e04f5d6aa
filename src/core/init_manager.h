#pragma once
#include "core/my_behaviour.h"

// Builds the world, its display and the controls behind the loading screen, a stage or a part of one in each frame.
struct Init__Manager : MyBehaviour {
    enum Stage {
        ui_First, input, background, effect, camera, data_Container, data_Check, data_New, data_Load, grid, standard_Tile, create_Object,
        player, graphic_Refresh, ui_Second, check_Traverse_State, traverse, end_Ready, end, over
    };
    int step = ui_First;

    void Init();
    void _Update();
    void Step__Next();             // with its share of the loading bar

private:
    float timer = 0;
    int count = 0;                 // shown to who joins a room: 5, 4, 3, 2, 1
    void Check_Traverse_State();
    void Traverse__Update();
    void End();
};
