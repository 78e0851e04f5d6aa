#pragma once
#include "character/dressing/catalogue.h"
#include "character/dressing/handheld.h"
#include "character/dressing/handheld_term.h"

// What an outfit does for whoever wears it. What kind of thing one item is, the …_term.h say.
struct Dressing__Manager {
    static bool Term__Hat__Light(int I);  // a helmet with a lamp
    static bool Term__Light__Middle(const Outfit& worn) { return Term__Hat__Light(_Dressing::Id__Hat(worn)); }
    static bool Term__Light__Small(const Outfit&);  // what it holds shines

    static bool Term__Body__Back__Cape(int I);                        // one that flutters on a ride
    static bool Term__Foot__Footstep__Sound__Geta(const Outfit&);     // wooden clogs,
    static bool Term__Body__Footstep__Sound__Leather(const Outfit&);  // or leather soles
};

struct Dressing__Term {
    static bool Among_Us(const Outfit&);  // the whole costume
};
