/*
 * Lays out integer tile ids for small and large furniture as nested plain structs, with the
 * finish, the form and the facing as steps of a member path. One_Tone_, Two_Tone_, Sofa_One_Tone_
 * and Cabinet_ are colour tables that are reused for many forms, so an edit to one of them
 * multiplies through the whole tree. Chairs and beds keep their Right_Front_ ids in the visible
 * tree and their Left_ ids in hide, under matching colour paths. Hide also holds the items
 * combined with a teapoy. Objects start without values and must be filled by their creator.
 */
#pragma once
#include "world/tiles/ids_shapes.h"
// clang-format off

struct One_Tone_ { struct { int _2, _3, _4, _5; } brown_B, brown_A; int white, black; };

// Forty colour pairs, with the outer name as the first tone and the inner name as the second.
// Pairs are ordered and not complete: white.brown_B has _1 to _4, while black.brown_B starts at
// _2. The chair and teapoy branches write this same tree out again with other leaf types, so a
// pair added here must be added there by hand.
struct Two_Tone_ {
    struct {
        int black, grey_Dark;
        struct { int _1, _2, _3, _4; } brown_B;
    } white;
    struct {
        int white, grey_Light, grey_Dark;
        struct { int _2, _3, _4; } brown_B;
    } black;
    struct { struct { int white, black; } light, dark; } grey;
    // Brown on brown exists only for chosen shades: _1 with _2, _2 with _4, _3 with _1, and _4
    // with _1 or _2. So _brown_B._1.brown_B._2 is valid, but _brown_B._2.brown_B._1 does not
    // compile. No shade is paired with itself.
    struct {
        struct {
            struct { int _2; } brown_B;
            int white, black;
        } _1;
        struct {
            struct { int _4; } brown_B;
            int white, black;
        } _2;
        struct {
            struct { int _1; } brown_B;
            int white, black;
        } _3;
        struct {
            struct { int _1, _2; } brown_B;
            int white, black;
        } _4;
    } _brown_B;
    struct {
        struct { int _1, _2, _3, _4; } brown_B;
        int white, black;
    } green_A;
    struct { int black; } red, orange_B, blue_B;
    struct { int white, black; } pink_A;
};

// Doubles the pair table, giving 2 * 40 = 80 ids. It is used for both the standard and the pad
// bench, so each new pair in Two_Tone_ costs four bench ids.
struct Bench_ { Two_Tone_ single, chain; };

// Fifteen single colours for leather sofas. Brown_B, grey and pink need a further step for the
// shade, while the others are ids themselves, so generic code cannot treat each colour member as
// an int.
struct Sofa_One_Tone_ {
    int brown_A;
    struct { int _2, _3; } brown_B;
    struct { int light, dark; } grey;
    int black, red, green_A, green_B, greenblue, blue_A, blue_B;
    struct { int _2, _3; } pink;
    int white;
};

// Right and left are ids of their own, and hot repeats the facing one level deeper. A cup that
// becomes hot therefore changes path from white.right to a member of white.hot.
struct Teapoy_Cup_ { int right, left; Right_Left_ hot; };

// The set of things that can stand on a teapoy, repeated for each teapoy finish in the hide
// branch. There are 10 one-tone and 40 two-tone finishes, so one int added here adds 50 ids to
// Small_Furniture_Tiles.
struct Teapoy_Combine_ {
    struct {
        struct { Teapoy_Cup_ white; } mug, tea;
        struct { int standard, hot; } eastern;
        // The last five colours, red to purple_B, come in the same order in all three glass lists
        // but start at different indexes. Red is at 3 here, at 1 in glass_Wine and at 0 in
        // glass_Juice, so an index from one list picks the wrong colour in another.
        struct { int blue_A, white, brown_B, red, orange_B, yellow, green_A, purple_B; } glass_Long;
        Right_Left_ beer;
        struct { int red_Dark, red, orange_B, yellow, green_A, purple_B; } glass_Wine;
        struct { int red, orange_B, yellow, green_A, purple_B; } glass_Juice;
    } cup;
    struct { struct { Right_Left_ milk, lemon_Tea; } rectangle; } carton;
    struct {
        struct { int green_B__White, brown_B__Brown_A, red_Dark__Brown_B, yellow__Black, yellow__Black__White; } wine;
    } bottle;
};

struct Small_Furniture_Tiles {
    struct {
        struct {
            struct {
                // Four foot layouts share the table's colour list, and the thin surface below adds
                // a fifth. With ten ids in One_Tone_, one-tone tables take 5 * 10 = 50 ids.
                struct { One_Tone_ foot_4_Outside, foot_4_Inside, foot_3_Outside, foot_3_Inside; } standard;
                One_Tone_ surface_Thin_Foot_3;
            } table;
            struct {
                struct {
                    struct {
                        // Same ten finishes as One_Tone_, but each leaf is a Right_Front_ instead
                        // of an int, which is why that type cannot be reused here. The left side
                        // of each chair is under hide.dine.one_Tone.chair with the same steps.
                        struct {
                            struct { Right_Front_ _2, _3, _4, _5; } brown_B, brown_A;
                            Right_Front_ white, black;
                        } foot_4, foot_3;
                    } standard;
                } backrest;
                struct { struct { One_Tone_ foot_3_Single; } standard; } bench;
            } chair;
            One_Tone_ teapoy;
        } one_Tone;
        struct {
            struct {
                // Each of these four forms, the two surface forms below and teapoy holds a whole
                // Two_Tone_. That is 7 * 40 = 280 ids, so a single new pair adds seven ids here
                // besides those for the benches.
                struct { Two_Tone_ foot_4_Outside, foot_4_Inside, foot_3_Outside, foot_3_Inside; } standard;
                Two_Tone_ surface_Thin_Foot_3, surface_Middle_Foot_3;
            } table;
            struct {
                struct {
                    // Repeats the forty pairs of Two_Tone_ with Right_Front_ leaves, once for the
                    // standard chair and once for the pad chair. The hide branch has the matching
                    // copy with Left_. All three lists have to change together, or a chair will
                    // lack an id for one of its sides.
                    struct {
                        struct {
                            Right_Front_ black, grey_Dark;
                            struct { Right_Front_ _1, _2, _3, _4; } brown_B;
                        } white;
                        struct {
                            Right_Front_ white, grey_Light, grey_Dark;
                            struct { Right_Front_ _2, _3, _4; } brown_B;
                        } black;
                        struct { struct { Right_Front_ white, black; } light, dark; } grey;
                        struct {
                            struct {
                                struct { Right_Front_ _2; } brown_B;
                                Right_Front_ white, black;
                            } _1;
                            struct {
                                struct { Right_Front_ _4; } brown_B;
                                Right_Front_ white, black;
                            } _2;
                            struct {
                                struct { Right_Front_ _1; } brown_B;
                                Right_Front_ white, black;
                            } _3;
                            struct {
                                struct { Right_Front_ _1, _2; } brown_B;
                                Right_Front_ white, black;
                            } _4;
                        } _brown_B;
                        struct {
                            struct { Right_Front_ _1, _2, _3, _4; } brown_B;
                            Right_Front_ white, black;
                        } green_A;
                        struct { Right_Front_ black; } red, orange_B, blue_B;
                        struct { Right_Front_ white, black; } pink_A;
                    } standard_Foot_3, pad_Foot_3;
                } backrest;
                // Benches have no facing leaves, so they use the plain pair table and have no
                // entry in hide. Standard and pad with single and chain give 4 * 40 = 160 ids.
                struct { struct { Bench_ foot_2; } standard, pad; } bench;
            } chair;
            Two_Tone_ teapoy;
        } two_Tone;
    } dine;
    struct {
        struct {
            struct { struct { int brown_B, brown_A, brown_B_Dark; } size_1, size_2; } wood;
        } circle;
    } table;
    struct {
        struct {
            struct {
                // Straight and arc edges, the foot form and the two chair forms each take a full
                // Sofa_One_Tone_, so one-tone leather has 5 * 15 = 75 ids.
                struct { Sofa_One_Tone_ straight, arc; } edge;
                Sofa_One_Tone_ foot;
                struct { Sofa_One_Tone_ cube, foot; } chair;
            } one_Tone;
            struct {
                struct {
                    struct {
                        // A double underscore joins the two tones of one id in a single name.
                        // Pairs with black as the first tone are a nested struct instead, because
                        // that tone has sixteen partners, two of them under grey.
                        int brown_A_2__Brown_A_4, brown_B_2__Brown_B_4;
                        struct {
                            int red, orange_A, orange_B, green_A, green_B, greenblue, blue_A, blue_B, purple_B,
                                pink_A, brown_A_2, brown_B_2, brown_B_3, white;
                            struct { int light, dark; } grey;
                        } black;
                        int white__Pink_A;
                    } straight, arc;
                } edge;
            } two_Tone;
        } leather;
        struct { struct { int white__Brown_B_Light, brown_A__Brown_B_Light, black__Brown_B_Dark; } edge; } fabric;
    } sofa;
    struct { int brown_B, red, pink_B; } chair_Circle;
    int chair_Red;
    struct {
        struct {
            struct {
                struct {
                    struct {
                        struct {
                            // Left-facing partners of the one-tone chairs. The path after dine is
                            // the same as in the visible tree, so only the hide step and the leaf
                            // type differ between the two sides.
                            struct {
                                struct { Left_ _2, _3, _4, _5; } brown_B, brown_A;
                                Left_ white, black;
                            } foot_4, foot_3;
                        } standard;
                    } backrest;
                } chair;
                struct {
                    // Mirrors the members of One_Tone_ one for one, with a whole Teapoy_Combine_
                    // for each finish. An empty teapoy is one_Tone.teapoy.white in the visible
                    // dine branch; one with beer is under teapoy.white.cup.beer here.
                    struct { Teapoy_Combine_ _2, _3, _4, _5; } brown_B, brown_A;
                    Teapoy_Combine_ white, black;
                } teapoy;
            } one_Tone;
            struct {
                struct {
                    struct {
                        struct {
                            // Left-facing copy of the two-tone chair pairs, with the same gaps as
                            // the visible one. For example, black.brown_B begins at _2 in both, so
                            // code that maps one side to the other needs no special case for the
                            // shade.
                            struct {
                                Left_ black, grey_Dark;
                                struct { Left_ _1, _2, _3, _4; } brown_B;
                            } white;
                            struct {
                                Left_ white, grey_Light, grey_Dark;
                                struct { Left_ _2, _3, _4; } brown_B;
                            } black;
                            struct { struct { Left_ white, black; } light, dark; } grey;
                            struct {
                                struct {
                                    struct { Left_ _2; } brown_B;
                                    Left_ white, black;
                                } _1;
                                struct {
                                    struct { Left_ _4; } brown_B;
                                    Left_ white, black;
                                } _2;
                                struct {
                                    struct { Left_ _1; } brown_B;
                                    Left_ white, black;
                                } _3;
                                struct {
                                    struct { Left_ _1, _2; } brown_B;
                                    Left_ white, black;
                                } _4;
                            } _brown_B;
                            struct {
                                struct { Left_ _1, _2, _3, _4; } brown_B;
                                Left_ white, black;
                            } green_A;
                            struct { Left_ black; } red, orange_B, blue_B;
                            struct { Left_ white, black; } pink_A;
                        } standard_Foot_3, pad_Foot_3;
                    } backrest;
                } chair;
                struct {
                    // The forty pairs again, now with a Teapoy_Combine_ in each. This is the
                    // largest branch of the struct, so the effect of a new pair is greatest here:
                    // it adds a complete set of cups, cartons and bottles.
                    struct {
                        Teapoy_Combine_ black, grey_Dark;
                        struct { Teapoy_Combine_ _1, _2, _3, _4; } brown_B;
                    } white;
                    struct {
                        Teapoy_Combine_ white, grey_Light, grey_Dark;
                        struct { Teapoy_Combine_ _2, _3, _4; } brown_B;
                    } black;
                    struct { struct { Teapoy_Combine_ white, black; } light, dark; } grey;
                    struct {
                        struct {
                            struct { Teapoy_Combine_ _2; } brown_B;
                            Teapoy_Combine_ white, black;
                        } _1;
                        struct {
                            struct { Teapoy_Combine_ _4; } brown_B;
                            Teapoy_Combine_ white, black;
                        } _2;
                        struct {
                            struct { Teapoy_Combine_ _1; } brown_B;
                            Teapoy_Combine_ white, black;
                        } _3;
                        struct {
                            struct { Teapoy_Combine_ _1, _2; } brown_B;
                            Teapoy_Combine_ white, black;
                        } _4;
                    } _brown_B;
                    struct {
                        struct { Teapoy_Combine_ _1, _2, _3, _4; } brown_B;
                        Teapoy_Combine_ white, black;
                    } green_A;
                    struct { Teapoy_Combine_ black; } red, orange_B, blue_B;
                    struct { Teapoy_Combine_ white, black; } pink_A;
                } teapoy;
            } two_Tone;
        } dine;
    } hide;
};

// Fifteen finishes: four shades each of two browns, and seven plain colours. The nine cabinet
// forms and the two armoires all use it, so one more finish adds eleven ids.
struct Cabinet_ {
    struct { int _2, _3, _4, _5; } brown_B, brown_A;
    int white, black, orange_B, green_B, blue_B, purple_B, pink_A;
};

struct S_M_L_ { int s, m, l; };

struct Large_Furniture_Tiles {
    struct {
        // The bedding colours depend on the wood shade. This frame has the A tones of pink, green
        // and blue, while brown_B_3 has the B tones; orange_B, purple_B and white exist in both.
        // Code that switches frames cannot keep the colour name in each case.
        struct { Right_Front_ pink_A, orange_B, green_A, blue_A, purple_B, white; } brown_B_2;
        struct { Right_Front_ pink_B, orange_B, green_B, blue_B, purple_B, white; } brown_B_3;
        struct { struct { Right_Front_ white, color; } orange, green, blue, pink; } light;
    } bed;
    struct {
        // A name cannot begin with a digit, so the size at the front of these names needs the
        // underscore.
        Cabinet_ _1_1_Two_Tier_Concave_Bottom_Foot, _1_1_Top_Two_Part_Concave_Middle_Foot,
            _2_1_Top_Two_Part_Concave_Middle_Foot, _1_1_Top_Two_Part_Bound_Concave_Middle_Foot,
            _2_1_Top_Two_Part_Bound_Concave_Middle_Foot, _1_1_Top_Two_Tier_Bound_Handle_Metal_1_Foot,
            _2_1_Top_Two_Tier_Bound_Handle_Metal_2_Foot;
        struct { Cabinet_ _1_1_Two_Tier_Empty, _1_2_Four_Tier_Empty; } book;
    } cabinet;
    // Here hide is an ordinary Cabinet_ beside dressing, with ids of its own. It is not the hide
    // branch at the end of this struct, which covers only beds.
    struct { Cabinet_ hide, dressing; } armoire;
    struct { int white, brown_B_Light, brown_B_Middle, brown_B_Dark, green_A, blue_A, pink_A, black; } mirror;
    struct {
        struct {
            // The designs differ by colour: white has eighteen, brown_B and brown_A three each,
            // grey and black one each, 26 in total. A design name found under white need not exist
            // under another colour, and the browns and grey also need a shade step, as in
            // brown_B._0.line.
            struct {
                int standard, column_Incline, palace, palace_Line, palace_Rect, door_Rect, door_Rect_Line,
                    door_Column_Rect_Line, column_Square_Rect, palace_Square_Rect, column_Rect, door_Top_BrnB_2,
                    column_Top_BrnB_2, brick_Top_BrnB_3, door_Bottom_Blk, door_Incline_Bottom_Blk, stripe_Bottom_Blk,
                    top_Bottom_Blk;
            } white;
            struct { struct { int line, palace_Bottom_Blk, brick_Top_Bottom_BrnB_4; } _0; } brown_B;
            struct {
                struct {
                    int brick_Top_Bottom_BrnA_5, brick_Column_Top_Bottom_BrnA_5, brick_Top_Arch_Bottom_BrnA_5;
                } _2;
            } brown_A;
            struct { struct { int column_Line; } _50; } grey;
            struct { int door; } black;
        } surround;
        struct {
            struct { int rect_M, top_Rect_M, rect_L, temple; } white;
            struct { struct { int rect_M; } _0; } brown_B;
            struct { struct { int grid_Rect_M; } _2; } brown_A;
            // The shades here are _50 and _80, while grey brick below has _30, _50 and _70. Only
            // _50 is in both, and it holds named designs here but an S_M_L_ there.
            struct {
                struct { int waterfall_Rect_S, rect_M; } _50;
                struct { int top_Rect_S; } _80;
            } grey;
            struct { int rect_S, rect_M, arch; } black;
            int altar;
            struct {
                // Twelve brick finishes with three ids each make 36. Brown_B starts at _0 but
                // brown_A at _1, so a shade loop needs a separate lower bound for each brown.
                struct { S_M_L_ _0, _1, _2, _3; } brown_B;
                struct { S_M_L_ _1, _2, _3; } brown_A;
                S_M_L_ white;
                struct { S_M_L_ _30, _50, _70; } grey;
                S_M_L_ black;
            } brick;
        } wall;
        struct {
            // The stove's body colour is the outermost step, black or white, and both share this
            // type. Each has four _color ids and twelve brick ids, so the stove needs 2 * 16 = 32.
            // The brick finishes match those of the wall but have no size step.
            struct {
                struct {
                    struct { int _30, _50, _70; } grey;
                    int black;
                } _color;
                struct {
                    struct { int _0, _1, _2, _3; } brown_B;
                    struct { int _1, _2, _3; } brown_A;
                    int white;
                    struct { int _30, _50, _70; } grey;
                    int black;
                } brick;
            } black, white;
        } stove;
        struct { int trapezoid, semicircle, crescent, circle, rect, rect_Two_Tier; } wood_Rack;
    } fireplace;
    struct {
        struct {
            // Left-facing partners of the beds above, with the same twenty colour choices. Keep
            // the A and B tones split by frame in the same way, so that each visible bed has its
            // left id.
            struct { Left_ pink_A, orange_B, green_A, blue_A, purple_B, white; } brown_B_2;
            struct { Left_ pink_B, orange_B, green_B, blue_B, purple_B, white; } brown_B_3;
            struct { struct { Left_ white, color; } orange, green, blue, pink; } light;
        } bed;
    } hide;
};
