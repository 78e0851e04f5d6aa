#pragma once

// The stages in which the main scene is built behind the curtain, and the one that runs now.
struct Init__Steps {
    enum Stage {
        ui_First,
        background,
        effect,
        camera,
        data_Container,
        data_Check,
        data_New,
        data_Load,
        grid,
        standard_Tile,
        create_Object,
        player,
        graphic_Refresh,
        ui_Second,
        check_Traverse_State,
        traverse,
        end_Ready,
        end,
        over
    };
    static inline int step = ui_First;
};
