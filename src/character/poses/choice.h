#pragma once
#include <span>

// Which pose is drawn: clothes change how one stands and swims, and so does what one holds.
struct Character__Image__State {
    static int Image(int S, int Head_Id, int Body_Id, int Hh_Id);
};

// The pose of one step of a movement, in these clothes. Steps count from 0, and stop at the ends of their list.
struct Character__Image__Step {
    static int Image(std::span<const int> Standard, int Body_Id, int Step);
};
