#pragma once
#include <functional>
#include <string>
#include <vector>

#include "world/grid/spot.h"

// Undo and redo, for those who play alone.
struct Tile__Record {
    // A tile with all that it keeps.
    struct Tile {
        Spot position;  // its origin
        int id = 0;     // 0: there is none
        std::string _string;
        int state = 0, direction = 0;  // a lamp is lit, a door open: as it stood when it went
    };
    struct Change {
        Tile add, remove;  // either, or both: one tile for another
    };
    using _Command = std::vector<Change>;  // one edit, or all of an explosion or the tile editor
    enum class _states { add, remove };
    static constexpr int record_Number_Limit = 500;

    std::vector<_Command> _commands;  // the oldest first
    int step = 0;                     // so many of them are done; those behind can be done again
    bool together = false;            // what follows belongs to the last command
    bool by_Itself = false;           // what follows is an animal's doing
    struct _Control {
        enum class types { backward, forward } type = types::backward;  // the last one pressed
        bool repeats = false;
        float timer = 0;
    } _control;  // a button that is held repeats

    static Tile Standing(Spot Cell, int D);  // what covers the cell now
    static bool Put(const Tile&);            // there again, lit or open as it was

    static void Set(_states S, Tile);
    static void Set_Change(Tile Removed, Tile Added);
    // What an animal does: the player loses nothing that he could do again.
    static void By_Itself(const std::function<void()>& Act);
    static void Backward();
    static void Forward();
    static bool Term__Erased();  // the last that he did was to remove something
    static void Continue_Run();  // in each frame that the button is held
    static void Continue_End();
    static void Refresh(float Share = 1);  // undo and redo, dim if there is nothing to do
    static void Clear();
};
