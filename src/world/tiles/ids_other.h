/*
 * Lays out the int fields for several small tile families, from sweets and flags to discs, as
 * nested plain structs. The families do not depend on one another; Flag_Colors_ is the one large
 * shared block, reused for the flag shapes in Fantasy_Tiles.
 */
#pragma once
#include "world/tiles/ids_shapes.h"
// clang-format off

struct Candy_Land_Tiles {
    struct { int brown_B, pink_B, green_A, orange_B, red, blue_B, purple_B, grey, white; } ice_Cream;
    int ice_Cream_Cone;
    struct {
        struct { int white, brown_B, pink_B, green_A; } cream;
        struct {
            int orange_B, brown_B_2, brown_B_3, red, orange_A, green_A, green_B, greenblue, blue_A, blue_B, purple_A,
                purple_B, pink_A;
        } bread;
    } cake;
    struct {
        struct { struct { int pink_B, orange_B, blue_A, green_B; } small, large; } birthday;
    } candle;
    int chocolate;
};

// The path is an ordered colour pair: white.black and black.white are separate fields, and
// orange_B.red has no red.orange_B counterpart. The listed pairs add up to 7 + 1 + 9 + 12 + 2 + 14
// = 45.
struct Flag_Colors_ {
    struct { int red, blue_B, green_B, purple_B, pink_A, brown_B, black; } orange_B;
    struct { int orange_B; } yellow;
    struct { int black; } red, orange_A, green_A, green_B, greenblue, blue_A, blue_B, purple_A, pink_A;
    struct {
        int red, orange_A, orange_B, green_A, green_B, greenblue, blue_A, blue_B, purple_B, pink_A, brown_B, black;
    } white;
    struct { int white, black; } grey_30;
    struct {
        int red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple_A, pink_A, brown_A,
            brown_B, white;
    } black;
};

struct Fantasy_Tiles {
    struct {
        struct { int brown_B, red, orange_B, green_B, blue_B, purple_B, pink_B, black; } silver;
        struct { int red, orange_B; } golden;
    } treasure_Box;
    struct {
        struct {
            // Three shapes with two variants of 45 pairs give 270 ints per size.
            struct { struct { Flag_Colors_ _1, _2; } shield, arrow_Concave, arrow_Convex; } standard;
            struct {
                // Ten emblems share one list of 14 colours, adding 140 ints. With the standard
                // shapes that makes 410 per size, and 820 for size_1 and size_2 together.
                struct {
                    int red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple_A,
                        pink_A, black, grey_30, white;
                } heart, sword_Double, axe, sun, moon, fire, ice, slime, umbrella, virus;
            } emblem;
        } size_1, size_2;
    } flag;
};

struct Digital_Tiles {
    struct { int white, yellow, green, blue, red, pink, purple, brown, black; } disc;
    struct { struct { int black, red, orange, green, blue, purple, pink, brown; } inch_35, inch_525; } flappy_Disk;
};

struct Other_Tiles {
    struct { int orange_B, green_A, blue_A, pink; } sand_Clock;
    struct {
        struct { int _2, _3; } brown_B;
        int black;
    } helm;
    struct { int black; } anchor;
    struct { int white, brown_B; } cross;
    Right_ barber_Roller;
    // Holds the left facing of barber_Roller, whose right facing is the field above.
    struct { Left_ barber_Roller; } hide;
};

struct Tourist_Train_Tiles { int station, track, stop; };
struct Special_Tiles { struct { int blue, green; } portal_Door; };
