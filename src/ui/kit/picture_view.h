#pragma once
#include "engine/picture.h"

// A picture over a menu page, as large as the screen allows.
struct UI__Texture {
    enum Kind { snapshot, photo };  // of a saved world, on a page with the candy counter; or just taken
    static void _Start(Picture_Id, Kind);
    static void Close();

    static Vec2 Fit(Vec2 Picture_Size, Vec2 Limit);
};
