#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "world/grid/spot.h"

// Undo and redo, for those who play alone.
struct Tile__Record {
    struct _Command {
        Spot position;
        int id = 0;
        std::string _string;
    };
    struct _Commands {
        int state = 0;
        _Command add, remove;
    };                                    // a change has both: what came and what went
    using Step = std::vector<_Commands>;  // one edit, or all of an explosion or the tile editor
    static constexpr struct { int add, remove, change; } _states{0, 1, 2};
    static constexpr int record_Number_Limit = 500;

    int step = 0;  // so many are done; those behind can be done again
    std::vector<Step> _commands;
    bool together = false;  // what follows belongs to the last step
    struct _Control {
        static constexpr struct { int backward, forward; } types{0, 1};
        static constexpr struct { int start, _continue; } steps{0, 1};
        static constexpr struct { float to_Continue, interval; } time{0.5f, 0.05f};
        int type = 0, step = 0;
        float timer = 0;
    } _control;  // a button that is held repeats

    static void Set(int S, Spot Pos, int Id, std::string_view Str = {});
    static void Set_Change(Spot Remove_Pos, int Remove_Id, std::string_view Remove_Str, Spot Add_Pos, int Add_Id,
                           std::string_view Add_Str);
    static void Backward();
    static void Forward();
    static void Continue_Run();  // in each frame that the button is held
    static void Continue_End();
    static void Refresh();
    static void Clear();
};
