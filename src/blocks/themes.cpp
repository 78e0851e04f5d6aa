/*
 * Builds the list of all themes from one list of names. `THEMES` applies a macro to each name,
 * first to declare the function, then to call it, so a declaration and its call can't drift apart.
 * A new theme needs one line here and, in its own file, a function of that very name outside the
 * unnamed namespace; without it the program doesn't link. The order of the names is the order of
 * the vector.
 */
#include "blocks/rule.h"

// Every file that says something of tiles, in the order of the catalogue.
// clang-format off
#define THEMES(X) \
    X(Nature_Land) \
    X(Nature_Element) \
    X(Nature_Object) \
    X(Nature_Sea) \
    X(Village_Brick) \
    X(Village_Farm) \
    X(Village_Camp) \
    \
    X(Home_Frame) \
    X(Home_Wallpaper) \
    X(Home_Batten) \
    X(Home_Door) \
    X(Home_Window) \
    X(Home_Glass) \
    X(Home_Curtain) \
    X(Home_Platform) \
    \
    X(Home_Bed) \
    X(Home_Cabinet) \
    X(Home_Fireplace) \
    X(Home_Dining) \
    X(Home_Sofa) \
    \
    X(Food_Restaurant) \
    X(Food_Dishes) \
    X(Food_Drink) \
    \
    X(Home_Clock) \
    X(Home_Appliances) \
    X(Home_Lamp) \
    X(Home_Ornaments) \
    X(Home_Kitchen) \
    X(Home_Bath) \
    X(Home_Entrance) \
    X(Home_Garden) \
    X(Home_Laundry) \
    \
    X(Park_Things) \
    X(Park_Playground) \
    X(Street) \
    X(Stage) \
    \
    X(School) \
    X(Shop) \
    X(Office) \
    X(Workshop_Ladder) \
    X(Workshop_Stores) \
    X(Factory_Signals) \
    X(Factory_Machines) \
    \
    X(Beach_Sand) \
    X(Beach_Chair) \
    X(Beach_Umbrella) \
    \
    X(Easter) \
    X(Halloween_Things) \
    X(Halloween_Coffin) \
    X(Christmas_Snowman) \
    X(Christmas_Tree) \
    X(Christmas_Gifts) \
    X(Christmas_Garland) \
    X(Christmas_Ornament) \
    \
    X(Japanese_Wall) \
    X(Japanese_Roof) \
    X(Japanese_Bridge) \
    X(Japanese_Torii) \
    X(Japanese_Shrine) \
    X(Japanese_Things) \
    X(Japanese_Lights) \
    X(Japanese_Carp) \
    \
    X(Candy_Land) \
    X(Fantasy) \
    X(Digital) \
    X(Oddments) \
    X(Tourist_Train) \
    X(Plain_Blocks) \
    X(Text_Signs) \
    X(Icons)

// clang-format on

#define DECLARE(NAME) Theme NAME();
// The comma after the last call is allowed in a braced list, so the last name needs no special
// treatment.
#define CALL(NAME) NAME(),
THEMES(DECLARE)
std::vector<Theme> themes() { return {THEMES(CALL)}; }
