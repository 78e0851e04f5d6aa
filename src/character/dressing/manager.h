#pragma once
#include "character/dressing/catalogue.h"
#include "character/dressing/handheld.h"
#include "character/dressing/handheld_term.h"
#include "engine/object.h"

struct Dressing__Manager {
    Obj obj;
    static bool Term__Light__Middle(const Outfit&);                   // its hat shines,
    static bool Term__Light__Small(const Outfit&);                    // or what it holds
    static bool Term__Foot__Footstep__Sound__Geta(const Outfit&);     // wooden clogs,
    static bool Term__Body__Footstep__Sound__Leather(const Outfit&);  // or leather soles
};

namespace _Dressing {
inline constexpr auto& _handheld = ::_handheld;
bool Term__Handheld__Action(int Handheld_Id, int Action_Id);  // this item allows it
}  // namespace _Dressing

struct Dressing__Term {
    static bool Among_Us(const Outfit&);  // the whole costume
};
