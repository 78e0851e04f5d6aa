/*
 * Defines small plain structs of integer ids for things that can be held, such as flowers, brooms,
 * shoes and gift boxes. Each one lists colours or variants, and the larger ones nest a colour list
 * inside another to form pairs. A tile tree that uses one of these types takes on any change made
 * here.
 */
#pragma once
// clang-format off

// What is a tile and can also be held has one shape, so its variants count alike in both trees.
struct Flower_ { int yellow, white, red, green, blue; };
struct Rose_ { int red, pink, yellow, white; };
struct Clover_ { int three_Leaf, four_Leaf; };

// Fourteen ids: one hard, four soft and nine under _color. In the soft group the same colour name
// can follow itself, as in soft.brown_B.brown_B.
struct Broom_ {
    struct { int brown_B; } hard;
    struct {
        struct { int brown_B, red; } brown_B;
        struct { int brown_B, black; } yellow;
    } soft;
    struct { int red, orange, yellow, green, blue, purple, pink, black, white; } _color;
};

struct Plunger__ { int red, grnB, bluB, pnk, brnB, blk; };
// Three groups of six plus red_Blk, which stands alone as an int, give 19 ids.
struct Plunger_ { Plunger__ _brnB, _wht, _color; int red_Blk; };
struct Slipper_ { int red, orgA, orgB, yew, grnA, grnB, gnbu, bluA, bluB, ppl, pnk, brnA, brnB, wht, gry, blk; };

struct Umberlla_ {
    int red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple_B, pink_A, brown_A,
        brown_B, black, white;
};

struct Watering_Can_ { int red, orange_A, yellow, green_A, blue_A, purple, pink; };
struct Candle_ { int yellow, red, green, blue, purple, white; };
struct Oil_Lamp_ { int yellow, red, green, blue, purple, white; };
struct Whistle_ { int grey, red, orange_A, orange_B, yellow, green_A, green_B, blue_A, blue_B, purple, pink, black; };
struct Bottle_Bubble_ { int _color, yellow, green, blue, pink, white; };
struct Laser_Item_ { int red, yellow, green, blue, purple, pink, white; };

struct Gift_Box_ {
    int red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple, pink, brown_A, brown_B,
        white, grey, black;
};

// Pairs each of 18 outer colours with the 16 inner ones, 288 ids in all. Grey has three outer
// shades but is one plain inner colour, so grey._30.grey is valid while red.grey._30 is not.
struct Gift_Box__ {
    Gift_Box_ white, red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple, pink,
        brown_A, brown_B;
    struct { Gift_Box_ _30, _50, _70; } grey;
    Gift_Box_ black;
};

struct Kendama_ { int red, orgA, orgB, yew, grnA, grnB, bluA, bluB, ppl, pnk, brnA, brnB, wht, blk; };

// Four groups of 14 and a _color group of 12, which leaves out wht and blk, make 68 ids.
struct Kendama {
    Kendama_ brn0, brn1, wht, blk;
    struct { int red, orgA, orgB, yew, grnA, grnB, bluA, bluB, ppl, pnk, brnA, brnB; } _color;
};

struct Reign_Title_ { struct { int _1, _2, _3, _4, _5; } brown_B; struct { int _3; } purple_B; };
struct Reign_Title { Reign_Title_ neiwa, heisei, silyouwa; };
