/*
 * Lays out the int fields for Japanese-themed tiles as nested plain structs, so that a tile is
 * reached by a dotted path such as frame.torii.standard.red.beam. The small types at the top are
 * leaf groups that repeat, and Japanese_Tiles gathers them under frame and _object. In both
 * halves, hide holds the facing that the matching entry outside it lacks, so a colour added to one
 * side needs its partner on the other. No field gets a value here; whoever creates the object must
 * fill it.
 */
#pragma once
#include "world/tiles/ids_held.h"
#include "world/tiles/ids_shapes.h"
// clang-format off

struct Dojo_Wall_ { int standard, left, right; };
// Positional initialisation follows this order: {1, 2, 3} sets slope_Left to 1, plane to 2 and
// slope_Right to 3. Swapping fields would silently move the numbers.
struct Roof_ { int slope_Left, plane, slope_Right; };
// Four ints per use, in the order plane.standard, plane.column, slope.left, slope.right.
struct Bridge_Road_ { struct { int standard, column; } plane; Left_Right_ slope; };
// double is a C++ keyword, so the second field cannot lose its underscore. The right facing is not
// here but under frame.hide.jinja.
struct Shrine_Paper_ { int left, _double; };
struct Shrine_Rope_ { int brown_B, red; };
// ll is a plain int while the other five sizes are Candle_, so code written against Candle_ fields
// cannot be reused for ll.
struct Candle__ { Candle_ sss, ss, s, m, l; int ll; };

struct Japanese_Tiles {
    struct {
        // slope comes before stair here, whereas Land_Slope_ in the nature tiles puts stair first;
        // values copied by position between the two would be swapped.
        struct { struct { int plane; Left_Right_ slope, stair; } grey_Dark; } brick_Base;
        struct {
            struct {
                struct { Dojo_Wall_ brown_B; } bottom;
                struct { struct { Dojo_Wall_ middle, top; } white, brown_A; } brown_B;
            } wall;
        } dojo;
        struct {
            struct { Roof_ brown_B; } bamboo;
            struct {
                // Six colours of three ints make 18, and the three steeple variants below add 9,
                // so tile holds 27 ints.
                struct { Roof_ black, red, green_B, greenblue, blue_B, purple_B; } standard;
                struct { struct { Roof_ standard, black_Golden, white_Golden; } black; } steeple;
            } tile;
        } roof;
        Right_ castle_Golden_Carp;
        struct {
            struct {
                struct {
                    int middle;
                    struct { int red, black, yellow, greenblue, white; } column;
                } red;
                struct { int middle, column; } grey, brown_B;
            } railing;
            struct {
                struct { Bridge_Road_ skin, grey, black; } red;
                Bridge_Road_ grey;
                struct { Bridge_Road_ skin; } brown_B;
            } road;
            struct { int Top__Red, Bottom__Red__Grey, Top__Grey, Bottom__Grey, Top__Brown_B, Bottom__Brown_B; } column;
        } bridge;
        struct {
            struct {
                int foot__Black;
                // The key inside top differs by group: black for red and brown_A_3, brown_A_3 for
                // brown_A_2, and brown_B_3 for brown_B. These are separate unnamed types, so one
                // group cannot be assigned to another.
                struct {
                    int column, beam, forehead;
                    struct { int black; } top;
                } red;
                int foot__Grey;
                struct {
                    int column, beam, forehead;
                    struct { int black; } top;
                } brown_A_3;
                int foot__Brown_A;
                struct {
                    int column, beam, forehead;
                    struct { int brown_A_3; } top;
                } brown_A_2;
                int foot__Brown_B;
                struct {
                    int column, beam, forehead;
                    struct { int brown_B_3; } top;
                } brown_B;
            } standard;
            struct {
                int foot, column, beam, forehead;
                struct {
                    struct { int standard; Size_Offset_2_1_ mark; } bottom;
                    int top;
                } top;
            } heian_Shrine;
        } torii;
        struct {
            struct { struct { int red, green, blue, purple, brown_A, brown_B, black; } _1, _2_1; } card;
            struct { struct { int orange, blue; } grey; } stone_Light;
            struct { int board, pole; } board;
            struct { int brown_B, red; } hurdle;
            struct {
                int standard;
                Shrine_Paper_ paper;
                int hemp_Scatter;
                Shrine_Rope_ rope_Droop;
            } hemp_Rope;
            Shrine_Paper_ paper;
            int hemp_Scatter;
            Shrine_Rope_ rope_Droop;
        } jinja;
        struct {
            struct { struct { int top, bottom; } _1, _2; } red_White;
        } festival_Platform;
        // The carp hides its left facing, but both paper entries hide the right one, because
        // Shrine_Paper_ already carries left.
        struct {
            Left_ castle_Golden_Carp;
            struct {
                struct { Right_ paper; } hemp_Rope;
                Right_ paper;
            } jinja;
        } hide;
    } frame;
    struct {
        struct { int white, yellow, black, tokonyann; } maneki_Neko;
        struct { int red, white, black, pink; } daruma;
        struct { int small, middle_Standard, middle_Hat_Bamboo, family; } zizou;
        struct {
            // Both declarators share one unnamed type, so a colour added here appears in single
            // and stack_Up alike: 12 colours, 24 ints.
            struct {
                int red, orange_A, orange_B, green_A, green_B, greenblue, blue_B, purple_B, pink_B, brown_B, black,
                    grey;
            } single, stack_Up;
        } cushion_Kneel;
        struct { Right_ brown_B_Light, brown_B, brown_B_Dark, black, red, golden, pink; } temple_Block;
        Kendama kendama;
        Reign_Title reign_Title;
        struct { int heart, skill, body, patience; } hang_Word;
        struct {
            struct { int red_Orange_Red, red_White_Red, brown_B_White_Brown_B, black_White_Brown_B; } standard;
            // Three names match those in standard but sit one place earlier, since red_Orange_Red
            // exists only there and black_Red_Brown_B only here. Copy by name, not by position.
            struct { int red_White_Red, brown_B_White_Brown_B, black_White_Brown_B, black_Red_Brown_B; } soul;
        } taiko;
        struct {
            Candle__ red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple, pink,
                brown_A, brown_B, white;
            struct { Candle__ light, dark; } grey;
            Candle__ black;
        } candle;
        struct {
            struct {
                int red, white, ornage_A, ornage_B, green_A, blue_B, purple_B, pink, red__White, white__Red;
            } standard;
            int kaminarimon;
        } lantern;
        struct {
            struct { int yellow; } pole;
            Right_ _color;
            struct { Right_ black, red, orange_B, yellow, green_A, blue_A, purple_B, pink_B; } carp;
        } flag_Carp;
        // Lists the same seven block colours and eight carp colours as the entries above, with
        // left in place of right.
        struct {
            struct { Left_ brown_B_Light, brown_B, brown_B_Dark, black, red, golden, pink; } temple_Block;
            struct {
                Left_ _color;
                struct { Left_ black, red, orange_B, yellow, green_A, blue_A, purple_B, pink_B; } carp;
            } flag_Carp;
        } hide;
    } _object;
};
