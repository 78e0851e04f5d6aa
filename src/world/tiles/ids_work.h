/*
 * Lays out the int fields for office, workshop, factory, stage and beach tiles as nested plain
 * structs. Shared colour groups such as Pole_, Trumpet_ and the chair types are declared ahead of
 * the family that uses them, because a member's type must be complete first. Facings are divided
 * between the main group and hide, and for the beach chairs that takes separate Hidden_ types
 * whose colour lists have to stay in step with the open ones. No values are set here.
 */
#pragma once
#include "world/tiles/ids_animals.h"
#include "world/tiles/ids_held.h"
#include "world/tiles/ids_shapes.h"
// clang-format off

struct Blinds_ { int close, open; };

struct Office_Tiles {
    int water_Bucket;
    struct { int white; } water_Cooler;
    // Right_Front_ puts right first, so {5, 6} means right 5 and front 6. Front_Right_, used
    // elsewhere, would read the same pair the other way round.
    struct { Right_Front_ grey, red, orange_B, green_A, blue_B, purple_B, pink_B; } chair;
    struct {
        int grey, brown_A, black, brown_B, red, orange_A, orange_B, yellow, green_A, green_B, blue_A, purple_B,
            pink_A, white;
    } calculator;
    int whiteboard;
    struct { int brown_B, white; } carton_Box;
    struct { int white, yellow; } light_Tube;
    struct {
        // Two plain colours, three brown shades and twelve more colours make 17 entries; with
        // close and open that is 34 ints.
        Blinds_ white, grey;
        struct { Blinds_ light, middle, dark; } brown_B;
        Blinds_ red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple_A, pink_A, black;
    } blinds;
    struct { struct { Left_ grey, red, orange_B, green_A, blue_B, purple_B, pink_B; } chair; } hide;
};

struct Brown_Grey_ { int brown_B, grey; };
// All five sizes are Oil_Lamp_, unlike Candle__, where the last size is a plain int.
struct Oil_Lamp__ { Oil_Lamp_ ss, s, m, l, ll; };
struct Shades_2_3_ { int _2, _3; };
struct Shades_1_2_ { int _1, _2; };

// Shades differ by colour, so a number valid for one may not exist for another: blue_A has _1 and
// _2, while blue_B has _2 and _3. Yellow, black and white have no shade level at all. The total is
// 30 ints.
struct Pole_ {
    struct { int _1, _2, _3, _4; } brown_B;
    struct { int _30, _50, _70; } grey;
    int black, white;
    Shades_2_3_ red, orange_A, orange_B;
    int yellow;
    Shades_2_3_ green_A, green_B, greenblue;
    Shades_1_2_ blue_A;
    Shades_2_3_ blue_B;
    struct { int _1; } purple_A;
    struct { int _2; } purple_B;
    Shades_1_2_ pink_A;
};

struct Workshop_Tiles {
    struct {
        struct {
            struct { Brown_Grey_ a, b, c, broken; } front;
            struct { Brown_Grey_ right; } side;
        } standard;
        // Front and left are here and right is under hide, whereas the side view of the standard
        // ladder keeps right here and hides left.
        Front_Left_ rope;
    } ladder;
    Front_Left_ rope;
    // case is a C++ keyword, so the trailing underscore must stay.
    struct { struct { int vertical, horizontal; } brown_B, grey; } case_;
    struct {
        struct { int brown_B_Light, brown_B_Dark, black, grey; } brown_B;
        struct { int brown_A, black, grey; } brown_A;
        int red;
    } hogshead;
    struct {
        struct { int brown_B, grey; } standard;
        struct { int brown_B__Brown_A, grey__Brown_B; } cloth;
    } pot;
    struct { int red, orange_A, orange_B, green_B, blue_B, purple_B, pink_B, brown_B, black, white; } gasoline_Drum;
    struct {
        struct { Oil_Lamp__ light, dark; } brown_B;
        Oil_Lamp__ white, grey, black;
    } oil_Lamp;
    // middle and left, for both chain and pole, take 4 * 30 = 120 ints; right under hide adds 60.
    struct { struct { Pole_ middle, left; } chain, pole; } _pole;
    struct {
        struct {
            struct { struct { Brown_Grey_ left; } side; } standard;
            Right_ rope;
        } ladder;
        Right_ rope;
        struct { struct { Pole_ right; } chain, pole; } _pole;
    } hide;
};

struct Factory_Tiles {
    int trigger;
    struct { int red, blue; } wire;
    // bottom, top and right are stored here, and left is added for both colours under hide.
    struct { struct { int bottom, top, right; } white, yellow; } bulb;
    struct {
        int trigger;
        struct { int white, yellow; } explosive;
    } tnt;
    struct {
        struct {
            struct {
                int on, off;
                // Each body colour has on, off and three colours of add and subtract: 2 + 6 = 8
                // ints, 16 for the two bodies.
                struct { int add, subtract; } green_B, blue_B, red;
            } white, orange_B;
        } standard;
    } button;
    // switch is a C++ keyword, hence the underscore. The button inside is unrelated in type to the
    // button group above.
    struct {
        struct { struct { int red, green_B, blue_B; } white, orange_B, brown_A_Light, brown_B_Light; } pull;
        struct { int white_Red, black_Red; } button;
    } _switch;
    struct {
        struct {
            struct { int light, dark; } grey;
            struct { struct { int light, dark; } _b, _a; } brown;
            struct {
                int _b;
                // Orange has light and dark only under _a, while _b is a single int; brown just
                // above has both shades for each.
                struct { int light, dark; } _a;
            } orange;
            struct { int _a, _b; } green;
            int blue_B, purple_B, pink_B;
        } small;
    } gear;
    struct {
        struct {
            // The order of the two words matters: up_Right and right_Up are separate fields. Four
            // straight directions and eight two-word ones make 12, or 24 over a and b.
            int left, right, up, down, up_Right, right_Down, left_Up, down_Left, left_Down, up_Left, down_Right,
                right_Up;
        } a, b;
    } conveyor;
    Object_ ball, square;
    struct {
        int small, middle;
        struct { int small, middle; } tank;
    } wheel;
    int vent;
    struct { struct { Left_ white, yellow; } bulb; } hide;
};

// Eleven single colours and six pairs make 17 ints. The stand group under hide repeats 16 of these
// names by hand, so a new colour must be added there as well.
struct Trumpet_ {
    int golden, silver, green_Light, blue_Light, red, orange_B, green_A, blue_A, purple_B, pink_A, black,
        yellow__White, yellow__Orange_B, yellow__Green_Light, blue_Light__Blue_A, pink_A__Red, black__Red;
};

struct Stage_Tiles {
    struct {
        // This unnamed struct has the same fields as Front_Right_ used for triangle, yet it is a
        // different type, so the two cannot be assigned to each other.
        struct { struct { int front, right; } black; } standard;
        struct { Front_Right_ black; } triangle;
        int chair_Black;
    } piano;
    struct { int brown_B, white, black, green_A, blue_A, pink_A; } vibraphone;
    struct { int water, color_; } piano_Glass;
    struct { int red, orange_A, yellow, green_B, blue_B, purple_B, pink_A, black, color, forest; } drum_Kit;
    struct {
        Trumpet_ right;
        struct {
            int column, ball_Yellow, rocket;
            // The underscore separates this group from the int column beside it. Only the golden
            // trumpet is stored here.
            struct { struct { int golden; } trumpet; } _column;
        } stand;
    } trumpet;
    struct {
        struct { struct { Left_ black; } standard, triangle; } piano;
        struct {
            Trumpet_ left;
            struct {
                struct {
                    struct {
                        // golden is left out because it sits in the open under
                        // trumpet.stand._column; the other 16 are here. The _ball_Yellow and
                        // _rocket groups below have no such exception and use all of Trumpet_.
                        int silver, green_Light, blue_Light, red, orange_B, green_A, blue_A, purple_B, pink_A, black,
                            yellow__White, yellow__Orange_B, yellow__Green_Light, blue_Light__Blue_A, pink_A__Red,
                            black__Red;
                    } trumpet;
                } _column;
                struct { Trumpet_ trumpet; } _ball_Yellow, _rocket;
            } stand;
        } trumpet;
    } hide;
};

// Two sizes, two stick colours, 14 flag colours and two numbered entries multiply to 112 ints per
// facing. A full path reads small.stick.skin.flag.red._1.
struct Sand_Castle_ {
    struct {
        struct {
            struct {
                struct {
                    struct {
                        int _1, _2;
                    } red, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple, pink, brown_B,
                        white, grey, black;
                } flag;
            } skin, white;
        } stick;
    } small, middle;
};

struct Sand_Toy_ {
    int red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple, pink, brown_B, white,
        grey, black;
};

// Uses plain orange and blue where Beach_Chair_ has _A and _B versions, so a colour name from one
// list may not exist in the other.
struct Beach_Chair_Stripes_ {
    Front_Right_ red, orange, yellow, green_A, green_B, greenblue, blue, purple, pink, brown_A, brown_B, grey, black;
};

struct Beach_Chair_ {
    Front_Right_ white, red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple, pink,
        brown_A, brown_B, grey_30, grey_50, grey_70, black;
};

// Must keep the same 13 colours in the same order as Beach_Chair_Stripes_; the compiler does not
// check that the two lists agree.
struct Hidden_Beach_Chair_Stripes_ {
    Left_ red, orange, yellow, green_A, green_B, greenblue, blue, purple, pink, brown_A, brown_B, grey, black;
};

// Carries the left facing for the 18 colours of Beach_Chair_ and has to be edited along with it.
struct Hidden_Beach_Chair_ {
    Left_ white, red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple, pink, brown_A,
        brown_B, grey_30, grey_50, grey_70, black;
};

struct Beach_Tiles {
    struct { Sand_Castle_ right; } sand_Castle;
    struct {
        struct { Sand_Toy_ right; } bucket_Shovel;
        // bucket has no facing, so its colours follow directly, as in bucket.red, while shovel
        // needs shovel.right.red.
        Sand_Toy_ bucket;
        struct { Sand_Toy_ right; } shovel;
    } sand_Toy;
    int ball;
    struct { int _1, _2; } life_Buoy;
    struct {
        struct {
            struct {
                struct {
                    struct {
                        // Fifteen stripe colours on white, without yellow or grey_70. Adding the
                        // 13 color_ stripes and 18 plain colours gives 46 chairs, or 92 ints, for
                        // each of _0 and _1.
                        Front_Right_ red, orange_A, orange_B, green_A, green_B, greenblue, blue_A, blue_B, purple,
                            pink, brown_A, brown_B, grey_30, grey_50, black;
                    } white;
                    Beach_Chair_Stripes_ color_;
                } stripe;
                Beach_Chair_ color_;
            } _0, _1;
        } brown;
        struct {
            struct { Beach_Chair_Stripes_ color_; } stripe;
            Beach_Chair_ color_;
        } white;
    } chair;
    struct {
        struct {
            struct {
                int red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple, pink,
                    brown_A, brown_B, white, grey_30, grey_50, grey_70, black;
            } one_Tone;
            struct {
                // Lacks orange_B, yellow and black, which one_Tone has, so a one_Tone colour
                // cannot be assumed to exist here.
                int red, orange_A, green_A, green_B, greenblue, blue_A, blue_B, purple, pink, brown_A, brown_B,
                    grey_30, grey_50, grey_70;
            } white;
            struct {
                // The outer name is the first colour and the inner the second, and only the listed
                // pairs exist: red.yellow is valid, yellow.red is not. There are 14 in all.
                struct { int orange_B, yellow; } red;
                struct { int yellow, blue_A; } orange_A;
                struct { int yellow; } green_A, greenblue, blue_A;
                struct { int yellow, green_A, blue_A; } blue_B, purple;
                struct { int pink; } pink;
            } two_Tone;
            int color_;
        } cover;
        struct {
            struct { int _0, _1, _2, _3, _4; } brown_B;
            int white;
            struct { int _30, _50, _70; } grey;
            int black;
        } pole;
    } umbrella;
    struct {
        struct { Sand_Castle_ left; } sand_Castle;
        struct { struct { Sand_Toy_ left; } bucket_Shovel, shovel; } sand_Toy;
        // Mirrors the nesting of chair above with Left_ leaves, so each path matches once hide is
        // added and the facing changed: 123 left facings against 246 front and right ones.
        struct {
            struct {
                struct {
                    struct {
                        struct {
                            Left_ red, orange_A, orange_B, green_A, green_B, greenblue, blue_A, blue_B, purple, pink,
                                brown_A, brown_B, grey_30, grey_50, black;
                        } white;
                        Hidden_Beach_Chair_Stripes_ color_;
                    } stripe;
                    Hidden_Beach_Chair_ color_;
                } _0, _1;
            } brown;
            struct {
                struct { Hidden_Beach_Chair_Stripes_ color_; } stripe;
                Hidden_Beach_Chair_ color_;
            } white;
        } chair;
    } hide;
};
