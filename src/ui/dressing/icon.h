#pragma once
#include "character/dressing/catalogue.h"
#include "engine/object.h"

// Something to wear or to hold, drawn small around the origin of an object, in place of what was there. Heads, clothes
// and held things are pieces of the real figure, so they have its pictures and its colours.
struct Dressing_Icon {
    struct Style {
        int depth = 12;                // of its hindmost picture
        float room = 14;               // it is no wider and no higher
        const Outfit* worn = nullptr;  // lends the colours that the item has not; none: the player's
    };
    static void Show(Obj Content, int Type, int I, const Style&);
    static void Show(Obj Content, int Type, int I) { Show(Content, Type, I, {}); }

    static void Portrait__Color__Background(Obj Content, Color, int Depth);
};
