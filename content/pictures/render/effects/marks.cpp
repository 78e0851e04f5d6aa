// Hearts, notes, stars, and the little strokes that tell of a hit or a sound. What the game tints is in greys.
#include "content/pictures/blocks/names.h"
#include "content/pictures/render/effects/strip.h"

// clang-format off
static constexpr Effect_Strip feelings[] = {
    // The left half and the right.
    {"Effect_Air_Kiss_Break", R"(
        00. .01
        000 .01
        00. 001
        .00 .2.
        ..2 2..)"},
    {"Effect_Air_Kiss_Hit", R"(
        ..... 0.0.0
        .0.0. .....
        ..0.. 0...0
        .0.0. .....
        ..... 0.0.0)"},
    // Two pixels to a unit.
    {"Effect_Pull_Radish_Sweat", R"(
        ........... ........... .....##....
        ........... ........... ....#zzj...
        ........... ....##..... ....zzjj...
        ........... ...#zzj.... .....jj....
        ........... ...zzjj.... ...........
        ........... ..zjjj..... ...........
        ..##....... ..j........ ...........
        .#zj....... ........... ........##.
        .zjj....... ......##z.. ......z#zzj
        .j......... ....zzzzzj. ........jjj
        ........... ......jjj.. .........j.
        ..z#z...... ........... ...........
        .jjjj...... ........... ...........
        ........... ........... ...........)"},
    {"Effect_Eat", R"(
        ...... ..d... ...d..
        .d.... ....w. ......
        dw.... .fd... ..f..w
        .f.... ...W.. ......
        ...... .w.... .w..W.)"},
    {"Effect_Hand_In_Hand_Join", R"(
        .... y..y
        .l.l l.l.
        .yy. ....
        .yy. ....
        l.l. .l.l
        .... y..y)"},
    {"Effect_Sneeze_Side", R"(
        ..#
        .#z
        z..
        .##
        z..
        .#z
        ..#)"},
    {"Effect_Sneeze_Front", R"(
        .#z..z#.
        #z....z#)"},
};

// `strips` takes the frame's width from the first row alone, so the rows of a strip must keep
// their gaps in the same columns. `Effect_Sharp` has 7 columns in frames of 3, which makes (7 + 1)
// / 4 = 2 frames, named `_1` and `_2`. `Effect_Slap` is a single frame and keeps its bare name; a
// second frame would rename it to `Effect_Slap_1`, and a lookup of the old name would find
// nothing.
static constexpr Effect_Strip hits[] = {
    {"Effect_Press_Down_Hit", R"(
        .......l....... ..y....l....y..
        ...y..y#y..y... ...l...l...l...
        ....lyl#lyl.... ....#.....#....
        ...yyl###lyy... ...............
        .yll#######lly. yl##.......##ly
        ...yyl###lyy... ...............
        ....lyl#lyl.... ....#.....#....
        ...y..y#y..y... ...l...l...l...
        .......l....... ..y....l....y..)"},
    {"Effect_Slap", R"(
        .y..y
        .lyl.
        yl#y.
        l###y
        yl#y.
        .lyl.
        .y..y)"},
    {"Effect_Clapping", R"(
        y.y
        .#.
        .#.
        y.y)"},
    {"Effect_Clink", R"(
        .y.
        .l.
        y#y
        .l.
        .y.)"},
    {"Effect_Rock_Paper_Scissors", R"(
        .y...
        .l..y
        #..l.
        ..#..
        .....
        .#lyy)"},
    {"Effect_Shoe_Hit_Ground", R"(
        ......... .y..y..y.
        ..y.y.y.. ..l.l.l..
        ...l#l... .........
        .yl###ly. yl#...#ly)"},
    {"Effect_Shoe_Hit_Side", R"(
        .... ...y
        ...y y..l
        .y.l .l.#
        ..l# ....
        .y## yl..
        ..l# ....
        .y.l .l.#
        ...y y..l
        .... ...y)"},
    {"Effect_Shoe_Hit_Middle", R"(
        ........ y..y...y
        .y..y.y. .l.l..l.
        ..lyll.. ........
        .yl##y.. ......ly
        ..y##ly. yl......
        ..llyl.. ........
        .y.y..y. .l..l.l.
        ........ y...y..y)"},
    {"Effect_Sharp", R"(
        .l. y.y
        l#l .#.
        .l. y.y)"},
    {"Effect_Gun_Shoot", R"(
        ..1
        .0.
        00.
        000
        00.
        .0.
        ..1)"},
    // Finer than a unit, since it is turned. A large star twinkles once.
    {"Effect_Broom_Star", R"(
        ....... ...1... .......
        ...1... ...0... ...1...
        ...0... ..000.. ...0...
        .10001. 1000001 .10001.
        ...0... ..000.. ...0...
        ...1... ...0... ...1...
        ....... ...1... .......)"},
};

// The strips here have one frame each, so `strips` adds nothing to their names. The numbers of the
// notes and the drum kit are part of the names and tell different pictures apart, not steps of a
// movement. A strip called `Effect_Musical_Note` with several frames would produce the same names,
// and whichever was filed last would replace the other.
static constexpr Effect_Strip sounds[] = {
    {"Effect_Musical_Note_1", R"(
        ....00..
        ....000.
        ....0000
        ....0100
        ....01.0
        ....01.1
        ....01..
        .00001..
        000001..
        000012..
        .1122...)"},
    {"Effect_Musical_Note_2", R"(
        ...0000000
        ...0000000
        ...0222201
        ...01...01
        ...01...01
        ...01...01
        .0001.0001
        0000100001
        0001200012
        .122..122.)"},
    {"Effect_Musical_Note_3", R"(
        ......0000
        ...0000001
        ...0002.01
        ...01.0001
        ...0000201
        ...01...01
        .0001.0001
        0000100001
        0001200012
        .122..122.)"},
    {"Effect_Whistle_Side", R"(
        .##
        #..
        z..
        .zz)"},
    {"Effect_Whistle_Front", R"(
        #....#
        .z..z.)"},
    {"Effect_Drum_Kit_1", R"(
        y.y.y
        .###.)"},
    {"Effect_Drum_Kit_2", R"(
        y..y
        #.#.
        ..ly)"},
    {"Effect_Temple_Block", R"(
        y..y
        #.#.
        ....
        ..#y)"},
    {"Effect_Taiko_Dong", R"(
        y..yy..y
        .l.ll.l.
        ..#..#..
        yl....ly)"},
    {"Effect_Taiko_Ka", R"(
        .j...j
        .z..z.
        .#.#..
        ......
        ...#zj
        ......)"},
};

// It grows. Its red is brighter than the palette's, since the sky shows through it.
static Picture heart(std::string_view name) {
    // Hearts have a recipe of their own because their colours change after the cutting, which
    // `strips` has no place for.
    const int step = Name_Words{name}.step();
    // Three frames are drawn, so other steps give an empty picture. Step 4 would start at column 3
    // * 8 = 24, beyond the 23 columns of the strip.
    if (step < 1 || step > 3) return {};
    // Steps count from 1 and frames from 0: step 2 takes frame 1, columns 8 to 14. The hearts are
    // 3, 5 and 7 rows high, all centred on the fourth row, so the heart swells around its middle
    // while the picture keeps its size of 7 by 7.
    Picture made = strip_frame(R"(
        ....... ....... .rr.rr.
        ....... ..r.r.. r#krrrR
        ..r.r.. .r#rrR. rkrrrrR
        ..rrR.. .rrrrR. rrrrrrR
        ...R... ..rrR.. .rrrrR.
        ....... ...R... ..rrR..
        ....... ....... ...R...)", step - 1);
    // Pixels are matched by their whole colour value, so the highlights in `#` and `k` stay as the
    // palette has them. The change is made in this picture alone and leaves `grid_letters` as it
    // is. The second pass also reads what the first one wrote: a new bright red equal to the
    // palette's `R` would be turned dark as well.
    std::ranges::replace(made.pixels, grid_letters['r'], 0xFFFF2458);
    std::ranges::replace(made.pixels, grid_letters['R'], 0xFFE00038);
    return made;
}
// clang-format on

void effect_marks() {
    recipe("Effect_Heart_", heart);
    // These calls file the frames by name, and the pictures are cut later, when a name is asked
    // for. The three tables share one map with the other effects, so a name must be unique across
    // them. The map holds pointers to the row texts, which therefore have to outlive it, as string
    // literals do.
    strips(feelings);
    strips(hits);
    strips(sounds);
}
