/*
 * Numbers the foot items as nested structs of ints, so an item's id follows from its place in the
 * tree: barefoot first, then shoes, boots, geta and large.
 */
#pragma once
#include "engine/ids.h"
// clang-format off

struct Foot_Ids {
    struct Color_1 { int _4, _3, _2, _1; };
    struct Color_2 { int _3, _2, _1, _0; };
    // Comes to 70 ids and is used for shoes, boots and large.color_, so a shoe and a boot of the
    // same shade lie 70 apart; a shade added here shifts whatever follows.
    struct Color_ {
        struct { int _4, _3, color_, _2, _1; } red;
        Color_1 orange_A, orange_B;
        struct { int _4, _3, color_; } yellow;
        Color_1 green_A, green_B;
        int green_Light;
        Color_1 greenblue, blue_A, blue_B;
        int blue_Light;
        Color_2 purple_A, purple_B, pink_A, pink_B;
        Color_1 brown_A, brown_B;
        struct { int _4, _3, _2; } skin;
        int black;
        struct { int _70, _50, _30; } grey;
        int white;
    };

    int barefoot;
    Color_ shoes, boots;
    struct {
        struct { int _5, _4, _3, _2, _1; } brown_B;
        Color_1 brown_A;
        int black;
        struct { int _5, _4, _3; } red;
    } geta;
    struct { int barefoot; Color_ color_; } large;
};

namespace _Dressing::_id { inline constexpr Foot_Ids foot = numbered<Foot_Ids>(); }
