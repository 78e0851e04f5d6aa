/*
 * Numbers the colours of each dressing type by the order in which the members are declared, nested
 * groups included. Moving or inserting a member shifts the ids of those after it, so the order
 * here has to agree with the loaded items. For skin, white is 0, black 1, grey._70 to grey._30 are
 * 2 to 4, and skin._4 is 5.
 */
#pragma once
#include "engine/ids.h"
// clang-format off

struct Color_Levels { int _4, _3, _2, _1; };
struct Color_Pair { Color_Levels a, b; };
struct Color_Bright { Color_Levels a, b; int light; };
struct Color_Purple { Color_Levels b; int light; };
struct Color_Grey { int _70, _50, _30; };
struct Color_Skin { int _4, _3, _2; };

// Of heads and bodies.
struct Skin_Color_Ids {
    int white, black;
    Color_Grey grey; Color_Skin skin; Color_Levels red; Color_Pair orange; Color_Levels yellow; Color_Bright green;
    Color_Levels greenblue; Color_Bright blue; Color_Purple purple;
    struct { struct { int _3, _2, _1, _0; } a, b; } pink;
    Color_Pair brown;
};

struct Hair_Color_Ids {
    int black; Color_Grey grey; int white;
    struct { int _5, _4, _3, _2, _1; } brown_B;
    Color_Levels yellow, red; Color_Pair orange; Color_Bright green; Color_Levels greenblue; Color_Bright blue;
    Color_Purple purple; Color_Pair pink; Color_Levels brown_A; Color_Skin skin;
};

// Of eyeballs, eyelids and noses.
struct Eye_Color_Ids {
    int black;
    Color_Levels red; Color_Pair orange; Color_Levels yellow; Color_Bright green; Color_Levels greenblue;
    Color_Bright blue; Color_Purple purple; Color_Pair pink, brown; Color_Skin skin; Color_Grey grey;
    int white;
};

struct Mouth_Color_Ids {
    // pink_B_1 stands apart from pink.b, whose levels stop at _2. Right after black it gets id 1,
    // which is the mouth's entry in _defaults.
    int black, pink_B_1;
    Color_Levels red; Color_Pair orange; Color_Levels yellow; Color_Bright green; Color_Levels greenblue;
    Color_Bright blue;
    struct { Color_Levels b; } purple;
    struct { Color_Levels a; struct { int _4, _3, _2; } b; } pink;
    Color_Pair brown; Color_Skin skin; Color_Grey grey;
    int white;
};

// Each of the seven counts from 0.
namespace _Dressing::_id {
inline constexpr struct {
    // body copies the numbers of head, so a skin colour has the same id in both types.
    Skin_Color_Ids head = numbered<Skin_Color_Ids>(), body = head;
    Hair_Color_Ids hair = numbered<Hair_Color_Ids>();
    Eye_Color_Ids eyeball = numbered<Eye_Color_Ids>(), eyelid = eyeball, nose = eyeball;
    Mouth_Color_Ids mouth = numbered<Mouth_Color_Ids>();
} _color;
}
