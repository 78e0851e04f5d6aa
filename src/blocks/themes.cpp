#include "blocks/rule.h"

// Every file that says something of tiles, in the order of the catalogue.
// clang-format off
#define THEMES(X) \
    X(Nature_Land) \
    X(Nature_Element) \
    X(Nature_Object) \
    X(Village) \
    \
    X(Home_Wallpaper) \
    X(Home_Window) \
    \
    X(Home_Bed) \
    X(Home_Sofa) \
    \
    X(Home_Lamp) \
    X(Home) \
    \
    X(Places) \
    \
    X(Plain_Blocks) \
    X(Other)

// clang-format on

#define DECLARE(NAME) Theme NAME();
#define CALL(NAME) NAME(),
THEMES(DECLARE)
std::vector<Theme> themes() { return {THEMES(CALL)}; }
