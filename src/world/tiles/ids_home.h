/*
 * Arranges integer tile ids for the parts of a building, namely frames, wallpaper, doors, windows
 * and curtains, as nested plain structs. Small types describe one colour's forms, Shades_ types
 * repeat them by shade, and the _Tiles structs repeat those by colour. Colours without shades skip
 * the shade step, so path depth varies.
 */
#pragma once
#include "world/tiles/ids_shapes.h"
// clang-format off

struct Frame_Slope_ { Left_Right_ bottom, top; };

// Horizontal and vertical share one type, so the same stair and slope steps work for both.
// Frame_Tiles holds 54 of these, 48 from twelve colours with four shades and six from the rest, so
// one new int adds 54 ids.
struct Frame_ {
    struct { int top, bottom; Left_Right_ slope; } floor;
    struct { int plane; Frame_Slope_ stair, slope; } horizontal, vertical;
    struct { int horizontal, vertical; } two;
    int four, square;
};

struct Frame_Shades_ { Frame_ _1, _2, _3, _4; };

struct Frame_Tiles {
    Frame_Shades_ brown_B, brown_A, red, orange_A, orange_B;
    Frame_ yellow;
    Frame_Shades_ green_A, green_B, greenblue, blue_A, blue_B, purple_B, pink_A;
    Frame_ white;
    struct { Frame_ _2, _3, _4; } grey;
    Frame_ black;
};

// White and black are plain ints, while the other sixteen colours lead to a Shades_2_4_. Ten
// patterns in Wallpaper_Tiles use this list.
struct Wallpaper_ {
    Shades_2_4_ red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple_A, purple_B,
        pink_A, pink_B, brown_A, brown_B;
    int white;
    Shades_2_4_ grey;
    int black;
};

struct Wallpaper_Tiles {
    Wallpaper_ rhombus, square_Four;
    struct { Wallpaper_ a, b; } horizontal, vertical;
    struct { Wallpaper_ a, b, c, d; } triangle;
    struct {
        struct {
            // Battens write out their own shades: colours run from _1 to _4, but grey starts at
            // _2. Each direction has 15 * 4 + 5 = 65 ids.
            struct {
                int _1, _2, _3, _4;
            } red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple_A, purple_B,
                pink_A, pink_B, brown_A, brown_B;
            int white;
            struct { int _2, _3, _4; } grey;
            int black;
        } horizontal, vertical;
    } batten;
};

struct Door_Tiles {
    int door_Bell;
    struct {
        struct { int brown_B_Light, brown_A_Light, grey; } a;
        struct { int brown_B_Light; } b;
        struct { int brown_B_Middle, black; } c;
        struct { int brown_B_Middle, brown_B_Dark, black, white; } d;
        struct { int brown_B_Middle; } e, f;
    } standard;
    struct {
        // The letters repeat those under standard, but the finishes do not: a has grey there and
        // black here.
        struct { int brown_B_Middle, black; } a;
        struct { int brown_B_Dark, black; } b;
        struct { int brown_B_Middle, black; } c;
        struct { int brown_B_Dark, black; } d, e;
    } glass_Window;
    struct { int brown_B_Middle, brown_A_Middle; } wood;
    int chinese_Bless;
    struct {
        int white, red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple_B, pink_A,
            brown_B, black, grey;
    } _color;
    struct { int white, red, green_B, blue_B; } color_Glass_Window;
    struct { int grey_Light, white; } office;
    int fire;
    struct { int white, black; } glass;
    int gate;
    struct {
        struct { int brown_B_Light, brown_A_Light, grey; } standard;
        int gate;
    } small;
    struct { struct { int size_1_2, size_2_2; } dome; } dark;
};

struct Window_Tiles {
    struct {
        int four_Square, vertical_Handle, vertical_Side, horizontal, horizontal_Ninebox, size_1_2, four_Rectangle,
            pack_Size_1_2;
    } _window;
    struct {
        struct {
            int plane;
            // Top comes before bottom here, the reverse of Frame_Slope_, which matters for
            // positional initialisation.
            struct { Left_Right_ top, bottom; } slope;
        } white, red, orange_B, yellow, green_A, blue_A, purple_B, pink_B, grey;
    } glass;
};

// A closed curtain has full and left here; its right part is in Hidden_Curtain_.
struct Curtain_ { struct { int full, three_Quarters, half, quarter; } open; struct { int full, left; } close; };
struct Curtain_Shades_ { Curtain_ _2, _3, _4; };
struct Hidden_Curtain_ { struct { int right; } close; };
struct Hidden_Curtain_Shades_ { Hidden_Curtain_ _2, _3, _4; };

struct Curtain_Tiles {
    Curtain_Shades_ red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple_A, purple_B,
        pink_A, pink_B, brown_A, brown_B;
    Curtain_ white;
    Curtain_Shades_ grey;
    Curtain_ black;
    // Repeats the colours and shades above, so red._2.close.left has its partner at
    // hide.red._2.close.right. With 50 finishes on each side, the curtains take 50 * 6 + 50 = 350
    // ids.
    struct {
        Hidden_Curtain_Shades_ red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple_A,
            purple_B, pink_A, pink_B, brown_A, brown_B;
        Hidden_Curtain_ white;
        Hidden_Curtain_Shades_ grey;
        Hidden_Curtain_ black;
    } hide;
};
