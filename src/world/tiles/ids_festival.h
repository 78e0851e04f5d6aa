/*
 * Describes the Easter, Halloween and Christmas tiles as nested structs of ints. The top struct of
 * each festival lists its tiles and ends with a hide group, which mostly holds the left-hand
 * counterparts of tiles listed on the right. Both halves usually share a helper struct, so the
 * paths below the side stay equal. Where they are written out separately, they have to be changed
 * together.
 */
#pragma once
#include "world/tiles/ids_held.h"
#include "world/tiles/ids_shapes.h"
// clang-format off

struct Bun_Plate_ { struct { int brown_B, black; } plate; };

struct Easter_Tiles {
    struct {
        struct { int white, skin; } origin;
        struct { int red, orange_B, green_A, green_B, blue_A, blue_B, purple, pink; } combine;
        // The colours depend on the ground: white has 11, with the light green and light blue, and
        // _color has 8. Yellow and brown_B exist on white only.
        struct {
            struct {
                int red, orange_B, yellow, green_Light, green_B, blue_Light, blue_A, blue_B, purple, pink, brown_B;
            } white;
            struct { int red, orange_B, green_A, green_B, blue_A, blue_B, purple, pink; } _color;
        } speckle;
        struct { int red, orange_B, green_A, green_B, blue_A, blue_B, purple, pink; } flower;
        struct {
            int red__Orange_A, orange_A__Orange_B, orange_B__Yellow, green_B__Green_A, blue_B__Blue_A, purple, pink;
        } wave;
        struct {
            int red, orange_A, orange_B, yellow, green_A, green_B, blue_A, blue_B, purple, pink, brown_B, golden;
        } _color;
    } egg;
    Right_ basket;
    int ham;
    struct {
        struct { struct { int white; } plate; } _single, _plural;
    } hot_Cross_Bun;
    // The basket here is the left one. The buns are not a mirror image: hide has them without a
    // plate and on brown_B or black plates, while the white plates are listed above.
    struct {
        Left_ basket;
        struct {
            int single;
            Bun_Plate_ _single;
            int plural;
            Bun_Plate_ _plural;
        } hot_Cross_Bun;
    } hide;
};

struct White_Grey_Yellow_ { int white, grey, yellow; };
struct White_Yellow_ { int white, yellow; };

// Used for the right side and, in hide, for the left. Each outline has 26 colour pairs, so one
// side has 52 coffins. The outer name is one colour and the inner one the other, and a few pairs
// don't exist: there is no white.white and no grey.yellow.
struct Coffin_Lying_ {
    struct {
        White_Grey_Yellow_ black;
        struct { int grey, yellow; } white;
        struct { int white; } grey;
        struct { White_Grey_Yellow_ _3, _4, _5; } brown_B;
        struct { White_Yellow_ _2, _3, _4; } brown_A;
        White_Yellow_ red, blue_B;
        struct { int white; } pink;
    } hexagon, rect;
};

struct Halloween_Tiles {
    struct { Right_ handheld; Front_Right_ small, middle, large; } pumpkin_Lantern;
    Front_Right_ skull;
    Right_ spider_Web;
    struct {
        struct {
            struct { int coffin, irregular, irregular_Cross_Top_Small; } border;
            struct {
                // The sizes differ from shape to shape: round has l, m and s, triangle has no s,
                // and corner_Concave goes down to ss.
                struct { int l, m, s; } round;
                struct { int l, m; } triangle;
                int trapezoid;
                struct { int l, m, s, ss; } corner_Concave;
                struct { int _1, _2, _3; } irregular;
                struct {
                    struct {
                        struct { int m, s; } round, triangle;
                        int trapezoid;
                        struct { int s, ss; } corner_Concave;
                    } small;
                    struct { int round, triangle, corner_Concave; } _long;
                } cross_Top;
            } plane;
        } stele;
        struct { int standard, slant, sword, ring; } cross;
    } tombstone;
    struct {
        struct {
            // Almost Coffin_Lying_ written out again, but white also has yellow__Yellow, which
            // gives 27 pairs an outline. Using the helper struct here would lose that member.
            struct {
                White_Grey_Yellow_ black;
                struct { int grey, yellow, yellow__Yellow; } white;
                struct { int white; } grey;
                struct { White_Grey_Yellow_ _3, _4, _5; } brown_B;
                struct { White_Yellow_ _2, _3, _4; } brown_A;
                White_Yellow_ red, blue_B;
                struct { int white; } pink;
            } hexagon, rect;
        } vertical;
        struct { Coffin_Lying_ right; } horizontal;
    } coffin;
    struct {
        // The side comes before the size, as in left.small, while the tiles above name the size
        // first. A path for the other side can't be made by swapping one word.
        struct { struct { int handheld, small, middle, large; } left; } pumpkin_Lantern;
        Left_ skull, spider_Web;
        struct { struct { Coffin_Lying_ left; } horizontal; } coffin;
    } hide;
};

// The 13 colours serve three times in Snowman_: for the scarf alone, for the scarf with the black
// top hat and for the wool hat. There is no yellow.
struct Snowman_Scarf_ {
    int red, orange_A, orange_B, green_A, green_B, greenblue, blue_A, blue_B, purple, pink, brown_B, grey, black;
};

// Holds 54 variants: 1 plain, 13 scarves and 40 with hats, which are 14 top, 2 christmas, 13 wool
// and 11 miner. Right and left both use it, so a new one adds two tiles.
struct Snowman_ {
    int standard;
    Snowman_Scarf_ scarf;
    struct {
        struct { struct { int line__Red___Scarf__Red; Snowman_Scarf_ scarf; } black; } top;
        struct { struct { int standard, wool; } scarf; } christmas;
        Snowman_Scarf_ wool;
        struct {
            struct { int red, orange_B; } orange, red;
            struct { int blue_B, purple; } blue;
            struct { int green_B, orange_B; } green;
            struct { int brown_B, green_A; } brown;
            int pink;
        } miner;
    } hat;
};

// Twelve decorations for one green tree, 4 without a ribbon and 8 with. Hidden_Tree_Green_ repeats
// these paths with five gifts behind each, so a change here has to be made there too.
struct Tree_Green_ {
    struct {
        struct { int dot_Wht, dot_Yew; } ball_Red;
        int ball_OrgB__Dot_Yew, ball_Color__Dot_Yew;
    } standard;
    struct {
        struct { int ball_Red__Dot_Yew; } white;
        struct { int ball_Red__Dot_Wht, ball_OrgB__Dot_Yew; } yellow;
        struct {
            struct { int dot_Wht, dot_Yew; } ball_Red;
            int ball_Color__Dot_Yew;
        } red;
        struct { int ball_Red__Dot_Yew, ball_Color__Dot_Yew; } light;
    } ribbon;
};

// One size holds 57 trees: 17 plain ones in _color, 3 greens with 12 decorations each, and 4 of
// ice.
struct Christmas_Tree_ {
    struct {
        int green_A;
        struct { int _3, _4; } green_B;
        int ice, red, orange_A, orange_B, greenblue, blue_A, blue_B, purple, pink, brown_A, brown_B, white, grey,
            black;
    } _color;
    Tree_Green_ green_A;
    struct { Tree_Green_ _3, _4; } green_B;
    struct { struct { int ball_Red, ball_Color; } standard, light; } ice;
};

struct Gift_Box___ { Gift_Box__ handheld, s, m, l; };

struct Sock_ {
    int empty, red, orange_A, orange_B, green_A, green_B, greenblue, blue_A, blue_B, purple, pink, brown_B, grey,
        black;
};

// _1 is a single sock. _2 is a pair, the first sock chosen by the outer name and the second by the
// inner, so red.blue_A and blue_A.red are different tiles. That gives 14 + 14 * 14 = 210 a side.
struct Sock__ {
    Sock_ _1;
    struct {
        Sock_ empty, red, orange_A, orange_B, green_A, green_B, greenblue, blue_A, blue_B, purple, pink, brown_B,
            grey, black;
    } _2;
};

// Three heights for one ornament. Being the innermost level, it triples what is built from it: 12
// balls give 36 tiles, and the 144 ball pairs give 432.
struct Hang_ { int up, middle, down; };
struct Hang_Balls_ { Hang_ red, orgA, orgB, yew, grnA, grnB, gnbu, bluA, bluB, ppl, pnk, wht; };
struct Hang_Ball_Pairs_ { Hang_Balls_ red, orgA, orgB, yew, grnA, grnB, gnbu, bluA, bluB, ppl, pnk, wht; };
// chip has no grn, so there are five candies, not six, and 25 pairs in Hang_Candy_Pairs_.
struct Hang_Candies_ { struct { Hang_ red, grn, red_Grn; } spiral; struct { Hang_ red, red_Grn; } chip; };

struct Hang_Candy_Pairs_ {
    struct { Hang_Candies_ red, grn, red_Grn; } spiral;
    struct { Hang_Candies_ red, red_Grn; } chip;
};

struct Hang_Sticks_ { Hang_ red, grn, red_Grn; };
// For ornaments that hang at two heights only. Paths of stick pairs and star pairs therefore have
// no middle.
struct Up_Down_ { int up, down; };
struct Hang_Stick_Pairs_ { struct { Up_Down_ red, grn, red_Grn; } red, grn, red_Grn; };
// The names give the sizes of the two ornaments in order. Two large ones, l_l, don't exist.
struct Hang_Size_Pairs_ { Hang_ s_s, s_l, l_s; };
struct Hang_Sizes_ { struct { Hang_ s, l; } _1; struct { Hang_Size_Pairs_ right; } _2; };
struct Hang_Cones_ { Hang_ brnB3, brnB4, orgB, orgA, brnA3, brnA4, wht; };
struct Hang_Cone_Pairs_ { Hang_Cones_ brnB3, brnB4, orgB, orgA, brnA3, brnA4, wht; };
// The extra gift level keeps the five numbers apart from the decoration in the path, as in
// ball_Red.dot_Wht.gift._3.
struct Tree_Gift_ { struct { int _1, _2, _3, _4, _5; } gift; };

// Twelve decorations with five gifts each make 60 trees. With three greens and the ice trees, hide
// has 3 * 60 + 4 * 5 = 200 for each size.
struct Hidden_Tree_Green_ {
    struct {
        struct { Tree_Gift_ dot_Wht, dot_Yew; } ball_Red;
        Tree_Gift_ ball_OrgB__Dot_Yew, ball_Color__Dot_Yew;
    } standard;
    struct {
        struct { Tree_Gift_ ball_Red__Dot_Yew; } white;
        struct { Tree_Gift_ ball_Red__Dot_Wht, ball_OrgB__Dot_Yew; } yellow;
        struct {
            struct { Tree_Gift_ dot_Wht, dot_Yew; } ball_Red;
            Tree_Gift_ ball_Color__Dot_Yew;
        } red;
        struct { Tree_Gift_ ball_Red__Dot_Yew, ball_Color__Dot_Yew; } light;
    } ribbon;
};

// Has no _1, because a single snowflake or heart has no side and needs no left counterpart.
struct Hidden_Hang_Sizes_ { struct { Hang_Size_Pairs_ left; } _2; };

struct Christmas_Tiles {
    struct { Snowman_ right; } snowman;
    struct { Christmas_Tree_ s, m; } christmas_Tree;
    struct { Gift_Box___ right; } gift_Box;
    struct { Sock__ right; } sock;
    Size_Offset_2_1_ wreath;
    struct {
        struct {
            int standard;
            // dot and flower are plain ints, while _dot and _flower are groups for the ones with
            // lights. Only red and yew have lights, so each green comes to 1 + 12 + 8 = 21 tiles.
            struct {
                int dot, flower;
                struct { struct { int yew, grn; } light; } _dot, _flower;
            } red, yew;
            struct { int dot, flower; } blu, ppl, pnk, wht;
        } grnA, grnB3, grnB4;
        struct { int standard, orgA, grnA; } red;
        struct { int standard, orgB; } orgA;
        struct { int standard, red; } orgB;
        struct { int standard, orgB, grnA, wht; } yew;
        // bluA and bluB have no standard; their own name appears again inside, as in bluA.bluA.
        struct { int bluA, yew, wht; } bluA;
        struct { int bluB, bluA, yew, grnA, wht; } bluB;
        struct { int standard, ppl, pnk; } ppl;
        struct { int standard, wht; } pnk;
        struct { int standard; } wht;
        struct { int standard, red, grnB, bluB, ppl, pnk, wht; } blk;
    } fireplace_Decoration;
    struct {
        struct {
            struct { int red; } red;
            struct { int blu; } blu;
            struct { int grn; } grn;
            struct { int brnB; } red_Blu;
        } big_Black_Hat;
        struct {
            struct { struct { int red; } standard, sword; } red;
            struct { struct { int blu; } standard, sword; } blu;
            struct { struct { int grn; } standard, sword; } grn;
            struct { struct { int brnB; } standard, sword; } blu_Red;
        } king;
        // The three instruments share one struct with red, blu and grn. The mixed red_Grn, blu_Red
        // and grn_Red exist for standard only.
        struct {
            struct {
                struct { int red; } red;
                struct { int blu; } blu;
                struct { int grn; } grn;
                struct { int brnB; } red_Grn, blu_Red, grn_Red;
            } standard;
            struct {
                struct { int red; } red;
                struct { int blu; } blu;
                struct { int grn; } grn;
            } drum, trumpet, saxphone;
        } soldier;
        struct { struct { int grnA; } org; } miner;
    } nutcracker_Doll;
    // _1 is one ornament and _2 a pair. Only what has a side carries right, and for sticks that
    // includes the single one.
    struct {
        struct {
            Hang_Balls_ _1;
            struct { Hang_Ball_Pairs_ right; } _2;
        } ball;
        struct {
            Hang_Candies_ _1;
            struct { Hang_Candy_Pairs_ right; } _2;
        } candy;
        struct {
            struct { Hang_Sticks_ right; } _1;
            struct { Hang_Stick_Pairs_ right; } _2;
        } stick;
        Hang_Sizes_ snow;
        struct {
            Hang_ _1;
            struct { Up_Down_ right; } _2;
        } star;
        Hang_Sizes_ heart;
        struct {
            Hang_Cones_ _1;
            struct { Hang_Cone_Pairs_ right; } _2;
        } pine_Cone;
    } hang;
    // Only two of the gingerbread tiles are here; the rest are in hide and are not split by side.
    // The plates of _plural are divided: black here, brown_B and white there.
    struct {
        int single;
        struct { struct { int black; } plate; } _plural;
    } gingerbread_Man;
    struct {
        struct { Snowman_ left; } snowman;
        struct {
            struct {
                Hidden_Tree_Green_ green_A;
                struct { Hidden_Tree_Green_ _3, _4; } green_B;
                struct { struct { Tree_Gift_ ball_Red, ball_Color; } standard, light; } ice;
            } s, m;
        } christmas_Tree;
        struct { Gift_Box___ left; } gift_Box;
        struct { Sock__ left; } sock;
        // Named _hang, not hang, so the left counterpart of hang.ball._2.right is
        // hide._hang.ball._2.left.
        struct {
            struct { struct { Hang_Ball_Pairs_ left; } _2; } ball;
            struct { struct { Hang_Candy_Pairs_ left; } _2; } candy;
            struct {
                struct { Hang_Sticks_ left; } _1;
                struct { Hang_Stick_Pairs_ left; } _2;
            } stick;
            Hidden_Hang_Sizes_ snow;
            struct { struct { Up_Down_ left; } _2; } star;
            Hidden_Hang_Sizes_ heart;
            struct { struct { Hang_Cone_Pairs_ left; } _2; } pine_Cone;
        } _hang;
        struct {
            int plural;
            struct { struct { int brown_B, white, black; } plate; } _single;
            struct { struct { int brown_B, white; } plate; } _plural;
        } gingerbread_Man;
    } hide;
};
