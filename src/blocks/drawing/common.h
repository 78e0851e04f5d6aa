#pragma once
#include "blocks/items.h"

struct Block__Common {
    static bool Term__Rain__Affect(int X, int Y);  // does rain fall on this cell?
    static bool Term__Hidden_Block(int I);         // wires and transparent blocks
    static bool Term__Hidden_Block__Display();     // are they to be seen now?
};
