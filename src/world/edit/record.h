#pragma once
#include <string>
#include <vector>

#include "world/grid/spot.h"

// Undo and redo, for those who play alone.
struct Tile__Record {
    // A tile with all that it keeps.
    struct _Command {
        Spot position;  // its origin
        int id = 0;
        std::string _string;
        int state = 0, direction = 0;  // a lamp is lit, a door open: as it stood when it went
    };
    struct _Commands {
        _Command add, remove;
    };                                    // a change has both: what came and what went
    using Step = std::vector<_Commands>;  // one edit, or all of an explosion or the tile editor
    enum class _states { add, remove };
    static constexpr int record_Number_Limit = 500;

    int step = 0;  // so many are done; those behind can be done again
    std::vector<Step> _commands;
    bool together = false;  // what follows belongs to the last step
    struct _Control {
        enum class types { backward, forward } type = types::backward;  // of the last step
        bool repeats = false;
        float timer = 0;
    } _control;  // a button that is held repeats

    static _Command Standing(Spot Cell, int D);  // what covers the cell now; id 0: nothing
    static bool Put(const _Command&);            // there again, lit or open as it was

    static void Set(_states S, _Command);
    static void Set_Change(_Command Removed, _Command Added);
    static void Backward();
    static void Forward();
    static void Continue_Run();  // in each frame that the button is held
    static void Continue_End();
    static void Refresh(float Share = 1);  // undo and redo, dim if there is nothing to do
    static void Clear();
};
