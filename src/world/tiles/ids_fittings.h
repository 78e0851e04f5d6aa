/*
 * Groups integer tile ids for household objects, kitchen, toilet, entrance, garden and platforms
 * into nested plain structs, so that code reaches an id through a member path such as
 * cupboard_Top.single.red. There are no methods and no initial values; the structs fix only names
 * and order, and whoever creates an object must fill it before reading. Several of the groups end
 * in a hide branch that repeats part of the visible path for another side or state, as broom.right
 * and hide.broom.left do. Some of these pairs share a type such as Broom_ or Umberlla_, which
 * keeps their variants in step.
 */
#pragma once
#include "world/tiles/ids_held.h"
#include "world/tiles/ids_nature.h"
// clang-format off

struct Clock_Colors_ { int red, orange_A, orange_B, green_A, green_B, blue, purple, pink, brown_B, grey, black; };

struct Home_Object_Tiles {
    int button_Switch;
    struct {
        struct {
            struct {
                Clock_Colors_ white;
                struct { int red; } yellow;
            } circle_Size_1;
            // These two share one type and offer only white, while circle_Size_1 also has yellow.
            // Code that treats the three alike can rely on the eleven ids under white and nothing
            // more.
            struct { Clock_Colors_ white; } square_Size_1, circle_Size_2;
            struct { struct { int black, white; } size_1, size_2; } transparent;
        } standard;
        struct { struct { int brown_B_Light, brown_B_Dark, brown_A_Dark; } hang, upright; } old;
    } clock;
    struct {
        struct { int chinese_Red, chinese_Blue, black_Red; } day;
        struct { int blue_B, red, green_B, pink; } month;
    } calendar;
    struct { int standard, hang; } television;
    int tv_Remote;
    struct { int right; } roll_Paper;
    struct { int red, orange_B, green_A, blue_A, purple_B, pink_A, brown_B, black, white; } tissue_Box;
    struct { struct { int brown_B, black, white; } white, yellow; } bed_Lamp;
    struct {
        // The inner names differ between _1, _3 and _5: standard exists in the last two but not in
        // _1. Each finish holds 3 + 1 + 2 = 6 ids, so the three finishes need 18. The underscores
        // in short_ and long_ are needed because the bare words are C++ keywords.
        struct {
            struct { int short_, middle, long_; } _1;
            struct { int standard; } _3;
            struct { int standard, round; } _5;
        } black, gold, silver;
    } candle_Stand;
    struct {
        struct { int grey, black, orange_B, green_A, blue_A, purple_B, pink_B, flower; } stand_Dynamic_Small;
    } fan;
    struct { int single, split, outside; } air_Condition;
    struct {
        struct { int brown_B, orange_B, pink; } teddy_Bear;
        int panda;
    } doll;
    struct { int flower, uncle_Big, uncle_Hero, mona_Lisa, girl_Pearl, van_Gogh, the_Scream, starry_Night; } painting;
    struct { struct { int color, pink_A__Orange_B__Green_A__Blue_A; } suspend; } decoration_Ribbon;
    struct {
        struct {
            // Follows the standard and hang split of the visible television, with three remote ids
            // for each, so a change to that split has to be made in both places.
            struct { struct { int left, right, left__Right; } tv_Remote; } standard, hang;
        } television;
        struct { int left; } roll_Paper;
    } hide;
};

// Used for the kitchen's top cupboards and for the toilet's cupboards, in single and double width.
// A colour added here therefore adds four ids across the two groups.
struct Cupboard_ { int white, red, green_A, greenblue, blue_A, purple_B, pink_A, brown_A, brown_B; };

struct Kitchen_Tiles {
    struct { int kettle, pot, wok, pan; } cooker;
    struct {
        struct {
            // The nine colours match Cupboard_ in name and order, but each is a struct with one
            // more level. The path is cupboard_Bottom.single.red.black here and
            // cupboard_Top.single.red for the top, so the two cannot be swapped in shared code.
            struct { int black; } white, red, green_A, greenblue, blue_A, purple_B, pink_A, brown_A, brown_B;
        } single, _double;
    } cupboard_Bottom;
    struct { int white, grey, black, red, greenblue, blue_B; } refrigerator;
    struct { int white, red; } microwave_Oven;
    struct { Broom_ right; } broom;
    struct { int grey, red, orange_A, orange_B, green_A, green_B, blue_B, pink_B, brown_B; } bin;
    struct { Cupboard_ single, _double; } cupboard_Top;
    struct { struct { Broom_ left; } broom; } hide;
};

struct Toilet_Tiles {
    struct { Front_Right_ white, yellow; } closestool;
    Right_ roll_Paper;
    struct { int white; } fan_Exhaust;
    struct {
        struct {
            struct {
                // Only the hose of the single tub has facing variants; the double tub has one
                // plain hose id. That is why the hide branch below has a hose for single and
                // fixed_ but no double_ entry.
                struct { int standard; Front_Right_ hose; } single;
                struct { int standard, hose; } double_;
            } white;
        } movable;
        struct { struct { int standard; Front_Right_ hose; } white; } fixed_;
    } bathtub;
    struct { Front_Right_ white, red, green_A, greenblue, blue_A, purple_B, pink_A, brown_A, brown_B; } shower;
    struct { Cupboard_ single, _double; } cupboard;
    struct { int circle, ellipse; } mirror;
    struct { int white, grey_Light, grey_Dark; } washer;
    struct {
        struct { int pink_B, red, orange_B, green_A, blue_A, purple_B; } standard;
        int chinese;
    } potty;
    Plunger_ plunger;
    struct {
        struct { Left_ white, yellow; } closestool;
        Left_ roll_Paper;
        struct {
            struct {
                struct { struct { Left_ hose; } single; } white;
            } movable;
            struct { struct { Left_ hose; } white; } fixed_;
        } bathtub;
        struct { Left_ white, red, green_A, greenblue, blue_A, purple_B, pink_A, brown_A, brown_B; } shower;
    } hide;
};

// Twenty ids in a fixed order, used once per stripe pattern and once for color_. With _1, _2 and
// _4 that makes 4 * 20 = 80 carpet ids before the side group is counted.
struct Carpet_Stripes_ {
    int red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple_A, purple_B, pink_A,
        pink_B, brown_A, brown_B, white, grey_30, grey_50, grey_70, black;
};

struct Entrance_Tiles {
    struct { Slipper_ flip_Flop, sandal, slipper; } shoe;
    struct { int brown_B_1, brown_B_2, brown_B_3, brown_B_4, black, white, pink; } shoe_Rack;
    struct {
        struct { Umberlla_ right; } close, open;
        struct {
            struct {
                int black, grey, brown_B_Light, brown_B_Dark;
                // The underscore keeps this struct apart from the int black beside it, since two
                // members of one struct cannot share a name. The int is the rack id itself, and
                // the struct leads to the rack with a red umberlla.
                struct { struct { int red; } umberlla; } _black;
            } frame;
            struct { int grey_Black, black_Yellow; } bucket;
        } rack;
    } umberlla;
    struct {
        struct { Carpet_Stripes_ _1, _2, _4; } stripe;
        Carpet_Stripes_ color_;
        struct {
            // Holds 19 colours, without orange_B, so positions differ from Carpet_Stripes_ after
            // orange_A: yellow is at index 2 here and at index 3 there. Match colours by name, not
            // by offset.
            struct {
                int red, orange_A, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple_A, purple_B, pink_A,
                    pink_B, brown_A, brown_B, white, grey_30, grey_50, grey_70, black;
            } yellow;
            // Also 19 colours, but the one left out is white. Indexes agree with Carpet_Stripes_
            // up to brown_B at 14, then grey_30 is 15 here and 16 there.
            struct {
                int red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple_A, purple_B,
                    pink_A, pink_B, brown_A, brown_B, grey_30, grey_50, grey_70, black;
            } white;
        } side;
    } carpet;
    struct {
        struct {
            struct {
                // The sixteen colours repeat the names and order of Slipper_, with Left_Right_ in
                // place of each int. Keep both lists equal, so that shoe.sandal.red has its
                // partner at hide.shoe.sandal.red.
                Left_Right_ red, orgA, orgB, yew, grnA, grnB, gnbu, bluA, bluB, ppl, pnk, brnA, brnB, wht, gry, blk;
            } flip_Flop, sandal, slipper;
        } shoe;
        struct {
            struct { Umberlla_ left; } close, open;
            struct {
                struct {
                    struct {
                        // Lists fourteen colours instead of using Umberlla_, because red for the
                        // black frame is in the visible tree. The other frames and both buckets
                        // have all fifteen here, so a lookup for red must branch on the frame.
                        struct {
                            int orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple_B,
                                pink_A, brown_A, brown_B, black, white;
                        } umberlla;
                    } _black;
                    struct { Umberlla_ umberlla; } _grey, _brown_B_Light, _brown_B_Dark;
                } frame;
                struct { struct { Umberlla_ umberlla; } _grey_Black, _black_Yellow; } bucket;
            } rack;
        } umberlla;
    } hide;
};

struct Mailbox_ { int red, orange_A, green_B, blue_B, purple_B, pink_B, brown_B, white, black; };

struct Garden_Tiles {
    struct { struct { Mailbox_ brown_B, white, black; } right; } mailbox;
    struct {
        int orange_A, red, orange_B, green_A, blue_A, purple_B, pink_A, white, black;
        // Only the yellow single flower in the orange_A pot is here. The rest of that pot's plants
        // are under hide.potting.orange_A, where the single group leaves yellow out, so the two
        // together give the five colours of Flower_.
        struct {
            struct { struct { int yellow; } single; } flower;
        } _orange_A;
    } potting;
    struct { Watering_Can_ right; } watering_Can;
    struct {
        struct { struct { int brown_B, grey; } rope, furcal; } pole;
        struct { int brown_B, grey; } line;
        struct {
            struct {
                int empty;
                struct {
                    int white, red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple_B,
                        pink_B, brown_A, brown_B, black, grey;
                } shirt;
                struct { int blue_B_Light, blue_B_Dark, brown_A, brown_B, black, grey, white; } trousers;
                struct { int red, orange_B, green_B, blue_B, pink_B, brown_B, black, grey, white; } shorts;
                struct { int red, green_A, blue_A, pink_B, white; } dress;
                struct { int orange_B, red, blue_B, green_B, pink_B, brown_B; } overalls;
                struct { int white; } waistcoat;
                // Panties and bra share one type and can be assigned to each other. Towel below
                // has the same five names, but its own unnamed struct is a different type, so such
                // an assignment would not compile.
                struct { int white, yellow, green_A, blue_A, pink_B; } panties, bra;
                struct { int white_Grey_Light, white_Red, white_Green_B, white_Blue_B; } socks;
                struct { int white, yellow, green_A, blue_A, pink_B; } towel;
            } brown_B;
            struct { int white; } quilt;
        } hanger;
    } coat_Hanger;
    struct {
        struct { struct { Mailbox_ brown_B, white, black; } left; } mailbox;
        struct {
            struct {
                struct {
                    struct { int white, red, green, blue; } single;
                    Flower_ step_2, step_1;
                } flower;
                Rose_ rose;
                Clover_ clover;
            } orange_A;
            Flowers_ red, orange_B, green_A, blue_A, purple_B, pink_A, white, black;
        } potting;
        struct { Watering_Can_ left; } watering_Can;
    } hide;
};

// Six ids for one platform finish: three stair sides and three flat forms. Adding one member here
// adds one id for each finish and shade in Home_Other_Tiles, 28 in all.
struct Platform_ { struct { int left, right, front; } stair; int standard, front, bridge; };
struct Platform_Shades_ { Platform_ _2, _3; };

// Some colours have shades and some do not, so the path depth varies: platform.red._2.stair.left,
// but platform.yellow.stair.left. Grey alone has a third shade, _4.
struct Home_Other_Tiles {
    struct {
        Platform_ brown_B, brown_A;
        Platform_Shades_ red, orange_A, orange_B;
        Platform_ yellow;
        Platform_Shades_ green_A, green_B, greenblue, blue_A, blue_B, purple_B, pink_A;
        Platform_ white;
        struct { Platform_ _2, _3, _4; } grey;
        Platform_ black;
    } platform;
};
