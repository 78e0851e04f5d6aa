/*
 * Describes the blocks, plain colour shapes, transparent tiles and written signs as nested structs
 * of ints. Small shapes such as Colors_ and String_Sizes_ are repeated inside larger ones, so the
 * totals multiply quickly. One member added to a small shape therefore appears in many places and
 * moves much of what follows it.
 */
#pragma once
#include "world/tiles/ids_shapes.h"
// clang-format off

struct Block_Tiles {
    struct {
        struct {
            int red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple_B, pink_B,
                brown_A, brown_B, black, grey, white;
        } solid;
        // Not the same colours as solid: greenblue and brown_A are missing, and the purple is
        // purple_A where solid has purple_B. A path can't be carried over from one to the other
        // unchecked.
        struct {
            int red, orange_A, orange_B, yellow, green_A, green_B, blue_A, blue_B, purple_A, pink_B, brown_B, black,
                grey, white;
        } platform;
    } _block;
    struct {
        // Each size has 50 cubes: 16 colours with three shades are 48, and white and black have
        // one each. The four sizes make 200.
        struct {
            int white;
            struct {
                int _2, _3, _4;
            } red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple_A, purple_B,
                pink_A, pink_B, brown_A, brown_B, grey;
            int black;
        } size_1, size_2, size_3, size_4;
    } cube;
};

// The palette behind each shape in Color_Tiles. Grey has its own three shades, and white, black
// and skin have none, so code that walks the shades cannot treat the colours alike.
struct Colors_ {
    Shades_ red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple_A, purple_B, pink_A,
        pink_B, brown_A, brown_B;
    int white;
    struct { int _2, _3, _4; } grey;
    int black, skin;
    struct { int green, blue, purple; } light;
};

struct Corners_ { Colors_ bottom_Left, bottom_Right, top_Left, top_Right; };

// Repeats Colors_ 120 times: 8 squares, 12 rectangles, 76 slopes, 4 circles, 16 rounds and 4
// rounded corners. One int added to Colors_ adds 120 tiles.
struct Color_Tiles {
    struct { Colors_ _16, _14, _12, _10, _8, _6, _4, _2; } square;
    struct { struct { Colors_ _12_16, _8_16, _4_16; } left, right, top, bottom; } rect;
    struct {
        struct { Colors_ bottom_Left, bottom_Right, top_Left, top_Right; } _1;
        struct {
            struct {
                // left counts down and right counts up, so the two sides mirror each other. The
                // steeper slopes below turn the order between bottom and top instead.
                struct { Colors_ _2, _1; } left;
                struct { Colors_ _1, _2; } right;
            } bottom, top;
        } _1_2;
        struct {
            struct {
                struct { Colors_ _3, _2, _1; } left;
                struct { Colors_ _1, _2, _3; } right;
            } bottom, top;
        } _1_3;
        struct {
            struct {
                struct { Colors_ _4, _3, _2, _1; } left;
                struct { Colors_ _1, _2, _3, _4; } right;
            } bottom, top;
        } _1_4;
        struct {
            struct { struct { Colors_ _2, _1; } left, right; } bottom;
            struct { struct { Colors_ _1, _2; } left, right; } top;
        } _2_1;
        struct {
            struct { struct { Colors_ _3, _2, _1; } left, right; } bottom;
            struct { struct { Colors_ _1, _2, _3; } left, right; } top;
        } _3_1;
        struct {
            // bottom and top share one struct here, so top also runs from _4 to _1, unlike top in
            // _2_1 and _3_1.
            struct { struct { Colors_ _4, _3, _2, _1; } left, right; } bottom, top;
        } _4_1;
    } slope;
    struct { Colors_ _1, _2, _3, _4; } circle;
    struct { Corners_ _1, _2, _3, _4; } round;
    Corners_ rounded_Corner;
};

struct Layers_ { int back, middle, front; };

struct Transparent_Tiles {
    struct {
        Layers_ full;
        struct { Layers_ left, right; } slope;
    } platform, solid;
};

struct String_Sizes_ { int size_1, size_2, size_3, size_4; };

// standard and bold hold 84 colours each, in four sizes: 2 * 84 * 4 gives 672, and outline adds 8,
// so one style set is 680 ints.
struct String_Styles_ {
    struct {
        String_Sizes_ black;
        struct { String_Sizes_ _2, _3, _4; } grey;
        String_Sizes_ white;
        struct {
            String_Sizes_ _1, _2, _3, _4, _5;
        } red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple_A, purple_B, pink_A,
            pink_B, brown_A, brown_B;
        String_Sizes_ skin;
        struct { String_Sizes_ green, blue, purple; } light;
    } standard, bold;
    struct {
        struct { String_Sizes_ black; } white;
        struct { String_Sizes_ white; } black;
    } outline;
};

struct Text_Tiles {
    struct {
        struct {
            int heart;
        } black, white, red, orange_A, orange_B, yellow, green_A, green_B, blue_A, blue_B, purple, pink, brown_A,
            brown_B;
    } symbol;
    struct {
        struct {
            // The zero comes last, so the place of a digit is its value less one, except for _0.
            // The other two scripts end with _10.
            struct { int _1, _2, _3, _4, _5, _6, _7, _8, _9, _0; } arabic;
            struct { int _1, _2, _3, _4, _5, _6, _7, _8, _9, _10; } roman, chinese;
        } black, white, red, orange_A, orange_B, yellow, green_A, green_B, blue_A, blue_B, purple, pink, brown_A,
            brown_B;
    } number;
    struct {
        struct {
            struct { int a, b, c, d, e, f, g, h, i, j, k, l, m, n, o, p, q, r, s, t, u, v, w, x, y, z; } capital, small;
        } black, white, red, orange_A, orange_B, yellow, green_A, green_B, blue_A, blue_B, purple, pink, brown_A,
            brown_B;
    } english;
    struct {
        struct {
            struct {
                // do is a C++ keyword, hence do_. Each script has 73 signs, which over two scripts
                // and 14 colours gives 2044 tiles.
                int a, i, u, e, o, ka, ki, ku, ke, ko, sa, si, su, se, so, ta, chi, tsu, te, to, na, ni, nu, ne, no,
                    ha, hi, hu, he, ho, ma, mi, mu, me, mo, ya, yu, yo, ra, ri, ru, re, ro, wa, n, ga, gi, gu, ge, go,
                    za, zi, zu, ze, zo, da, di, du, de, do_, ba, bi, bu, be, bo, pa, pi, pu, pe, po, lya, lyu, lyo;
            } hiragana, katakana;
        } black, white, red, orange_A, orange_B, yellow, green_A, green_B, blue_A, blue_B, purple, pink, brown_A,
            brown_B;
    } japanese;
    struct {
        // Five style sets for each of common and chinese: one standard, two reversed and two
        // rotated. At 680 ints a set, that is 6800 in all.
        struct {
            String_Styles_ standard;
            struct { String_Styles_ horizontal, vertical; } reversal;
            struct { String_Styles_ left, right; } rotate;
        } common, chinese;
    } string_;
};
