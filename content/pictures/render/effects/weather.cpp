// What falls or rises singly, close to the player.
#include "content/pictures/render/effects/strip.h"

// clang-format off
static constexpr Effect_Strip particles[] = {
    {"Effect_Background_Snow", R"(
        .#.#.
        ##z##
        .z#z.
        ##z##
        .u.u.)"},
    {"Effect_Background_Leaf", R"(
        ...aoo
        .aaoOo
        .aoOoO
        .oOOO.
        A.....)"},
    {"Effect_Background_Sakura", R"(
        ..#k..
        .#kkkk
        #kkkp.
        kkkppp
        Ppp...)"},
    {"Effect_Background_Glow", R"(
        ..Y.. .....
        .yly. ..Y..
        Yl#lY .YlY.
        .yly. ..Y..
        ..Y.. .....)"},
    {"Effect_Background_Star_Small", R"(
        .l.
        l#l
        .l.)"},
    {"Effect_Background_Star_Large", R"(
        ...y...
        ...l...
        yyl#lyy
        .yl#ly.
        ..lll..
        .yy.yy.
        .Y...Y.)"},
};
// clang-format on

void effect_weather() { strips(particles); }
