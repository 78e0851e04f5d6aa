/*
 * Lays out the int fields for natural and village tiles as nested plain structs. Nature_Tiles
 * splits into element, _object and animal, while Village_Tiles stands alone and reuses Fire_ for
 * its campfire. The shared groups at the top keep surfaces, colours and sizes in one order
 * wherever they are used. Mirrored facings are split: one side sits in the main group and the
 * other under hide, along the same path apart from that extra step.
 */
#pragma once
#include "world/tiles/ids_animals.h"
#include "world/tiles/ids_held.h"
#include "world/tiles/ids_shapes.h"
// clang-format off

struct Land_Slope_ { Left_Right_ stair, slope; };
// Four two-way choices multiply to 16 ints: _1 or _2, inside or outside, bottom or top, left or
// right. For example, _2.outside.top.left is preceded by 8 + 4 + 2 = 14 ints.
struct Land_Slide_ { struct { struct { Left_Right_ bottom, top; } inside, outside; } _1, _2; };
struct Land_Direction_ { int left, right, bottom, middle; };
// Serves both element.tree and element.grass, so adding a colour here widens both. green_B comes
// before green_A, unlike in many other colour lists.
struct Tree_ { int green_B, green_A, greenblue, red, orange_A, orange_B, blue_B, purple_B, pink_B, white, black; };
struct Fire_ { int small, middle, large; };
struct Mushroom_ { int small, middle, _double; };

// Thirteen colours in two sizes give 26 ints per facing; right is kept in _object and left in
// _object.hide.
struct Starfish__ {
    struct {
        int small, middle;
    } red, orange_A, orange_B, green_A, green_B, blue_A, blue_B, purple, pink, brown_A, brown_B, white, black;
};

struct Seashell_ {
    int white, yellow, red, orange_A, orange_B, green_A, green_B, blue_A, blue_B, purple, pink, brown_A;
    // brown_B is a pair of shades rather than an int, so code must go one step deeper for this
    // colour than for its neighbours. It brings the total to 15 ints.
    struct { int _2, _3; } brown_B;
    int black;
};

struct Flowers_ {
    // step_2 is declared before step_1, which matters when values are given by position. The drink
    // tiles also embed this type, so a change here reaches them too.
    Flower_ single, step_2, step_1;
    Rose_ rose;
    Clover_ clover;
};

struct Nature_Tiles {
    struct {
        struct {
            // The same six surfaces, counting light and dark grass separately, recur in plane,
            // slope, slide and direction. With 1, 4, 16 and 4 ints per surface, land holds 6 * 25
            // = 150.
            struct {
                struct { int light, dark; } grass;
                int stone, desert, snow, volcano;
            } plane;
            struct {
                struct { Land_Slope_ light, dark; } grass;
                Land_Slope_ stone, desert, snow, volcano;
            } slope;
            struct {
                struct { Land_Slide_ light, dark; } grass;
                Land_Slide_ stone, desert, snow, volcano;
            } slide;
            struct {
                struct { Land_Direction_ light, dark; } grass;
                Land_Direction_ stone, desert, snow, volcano;
            } direction;
        } land;
        Tree_ tree;
        struct {
            struct {
                struct {
                    struct { int brown_B, brown_A, grey; } platform;
                    struct { int brown_B, brown_A; } solid;
                } single, _double;
            } a;
            struct { int brown_B, brown_A; } b;
        } wood;
        Tree_ grass;
        struct {
            struct {
                int standard;
                struct { int front, left, right; } waterfall;
            } blue_A, greenblue;
            struct { int splash; } waterfall;
        } water;
        int lava, cloud;
        struct { Fire_ yellow, red, green, blue, purple, white; } fire;
        int sun;
        struct { int white, yellow, red, blue; } moon;
    } element;
    struct {
        struct { Flower_ single, step_2, step_1, _double; } flower;
        Rose_ rose;
        Clover_ clover;
        struct {
            // The first variant has three entries and the other two have six each, so an index of
            // 4 to 6 is valid only under _2 and _3.
            struct { int _1, _2, _3; } _1;
            struct { int _1, _2, _3, _4, _5, _6; } _2, _3;
        } bauhinia;
        struct {
            int brown_B, pink_B, green_A;
            // The underscore keeps this group apart from the int brown_B in the same struct, as
            // two members cannot share a name. Only the single yellow flower is here; the other
            // flowers on brown_B are under hide.
            struct {
                struct { struct { int yellow; } single; } flower;
            } _brown_B;
        } feces;
        struct {
            struct { Mushroom_ brown_B, brown_A; } normal;
            struct { Mushroom_ yellow, green, blue; } light;
            struct { Mushroom_ red, orange, yellow, green, greenblue, blue, purple, pink, white, black; } fleck;
        } mushroom;
        struct { int red, orange_B, green_A, blue_B, purple_B, pink, brown_B; } fruit;
        struct {
            // left is stored here and right under hide, the reverse of starfish and seashell,
            // which keep right in the open.
            struct { int full, middle, left; } brown_B_2__Green_A_3, brown_B_3__Green_A_3, green_B_3__Green_A_3;
        } vine;
        struct { Starfish__ right; } starfish;
        struct { Seashell_ right; } seashell;
        struct { int green; } seagrass;
        struct {
            int pink, red, orange, green_A, purple, brown_A, brown_B, black, white, yellow, green_B, greenblue,
                blue_A, blue_B;
        } coral;
        struct {
            struct {
                struct {
                    struct {
                        // yellow is absent because it lives in feces._brown_B outside hide. pink_B
                        // and green_A below have no such split and take the whole Flowers_ group.
                        struct { int white, red, green, blue; } single;
                        Flower_ step_2, step_1;
                    } flower;
                    Rose_ rose;
                    Clover_ clover;
                } brown_B;
                struct { Flowers_ flowers; } pink_B, green_A;
            } feces;
            struct { struct { int right; } brown_B_2__Green_A_3, brown_B_3__Green_A_3, green_B_3__Green_A_3; } vine;
            struct { Starfish__ left; } starfish;
            struct { Seashell_ left; } seashell;
        } hide;
    } _object;
    Animals_ animal;
};

// Three positions, two colours and four numbered entries give 24 ints. The numbering starts at _2,
// so an entry's number is not its zero-based place.
struct Brick__ { struct { struct { int _2, _3, _4, _5; } brown_B, grey; } left, middle, right; };

struct Village_Tiles {
    struct {
        struct { Brick__ top, bottom; } standard;
        Brick__ castle;
    } brick;
    struct {
        struct {
            int white;
            // brown_B starts at _0 but brown_A at _1, so equal numbers do not share a position in
            // their groups.
            struct { int _0, _1, _2, _3; } brown_B;
            struct { int _1, _2, _3; } brown_A;
        } sparse, dense;
        struct { struct { int light, dark; } brown_B, grey; } web;
    } fence;
    struct { struct { int brown_B, yellow; } brown_B, red; } straw_Block;
    struct { int wood; Fire_ yellow, red, green, blue, purple; } campfire;
    struct { Front_Right_ wood, yellow, red, green, blue, purple; } torch;
    struct {
        struct {
            int red, orange_A, orange_B, yellow, green_A, green_B, blue_A, blue_B, purple, pink, brown_A, brown_B,
                black, white;
        } small, middle;
    } tent;
    // plant has no facing and therefore appears once, while place has right here and left under
    // hide.
    struct { struct { int plant; Right_ place; } small, large; } carrot, daikon;
    Right_ scarecrow;
    struct {
        struct { Left_ wood, yellow, red, green, blue, purple; } torch;
        struct { struct { Left_ place; } small, large; } carrot, daikon;
        Left_ scarecrow;
    } hide;
};
