#pragma once
#include "blocks/items.h"

struct Block__Common {
    static bool Term__Rain__Affect(int X, int Y);  // does rain fall on this cell?
    static bool Term__Hidden_Block(int I);         // wires and transparent blocks
    static bool Term__Hidden_Block__Display();     // are they to be seen now?
};

// What is underfoot.
struct Block__Term {
    static bool Term__Footstep__Sound__Grass(int I) { return is(I, Ground::grass); }
    static bool Term__Footstep__Sound__Leaf(int I) { return is(I, Ground::leaf); }
    static bool Term__Footstep__Sound__Stone(int I) { return is(I, Ground::stone); }
    static bool Term__Footstep__Sound__Beach(int I) { return is(I, Ground::beach); }
    static bool Term__Footstep__Sound__Sand(int) { return false; }
    static bool Term__Footstep__Sound__Snow(int I) { return is(I, Ground::snow); }
    static bool Term__Footstep__Sound__Plank(int I) { return is(I, Ground::plank); }
    static bool Term__Footstep__Sound__Iron(int I) { return is(I, Ground::iron); }
    static bool Term__Footstep__Sound__Pave(int I) { return is(I, Ground::pave); }

private:
    static bool is(int I, Ground ground) { return Item_Of(I).ground == ground; }
};
