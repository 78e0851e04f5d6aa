#pragma once
#include <string_view>

#include "engine/table.h"
#include "engine/vec.h"

// Tables name colours of the palette in two cells that stand side by side: "Orange_A", "2_5".
struct Column_Color {
    int type, level;
};

struct Init__Database__Color {
    // Nothing, and a level that the family doesn't have, leave the colour, unless the family has a pure one.
    // False: there is no such family, and the colour is white.
    static bool _Set(Color& Color_, std::string_view Type, std::string_view Level);
};
