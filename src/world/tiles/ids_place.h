/*
 * Lays out the int fields for tiles found in parks, streets, schools, restaurants and shops, along
 * with food and drink, as nested plain structs. Families with facings keep some in the main group
 * and the rest under hide, so the full set for one item is found by reading both. Food and drink
 * use hide differently: food repeats names there, and drink adds flower combinations. Those
 * combinations are built from Flowers_, which comes from the nature tiles, so edits there change
 * the size of Drink_Tiles.
 */
#pragma once
#include "world/tiles/ids_held.h"
#include "world/tiles/ids_nature.h"
// clang-format off

struct Playground_ {
    int block, ladder, railing, frame;
    Left_Right_ stair, slope;
    int link;
    struct {
        // Nested in the same order as Land_Slide_ but as a type of its own, so the two cannot be
        // assigned to each other and must be kept alike by hand.
        struct { struct { Left_Right_ bottom, top; } inside, outside; } _1, _2;
    } slide;
};

struct Park_Tiles {
    struct {
        struct { int brown_B_Light__Black, brown_B_Dark__Black, white; } plank;
        struct { struct { int brown_B_Light, brown_B_Dark, white; } a, b, c; } standard;
    } bench;
    struct { int brown_B, brown_A, orange_A, orange_B, green_B, blue_B, purple_B, pink_B; } bin;
    struct { struct { int white, yellow, green, blue; } black; } lamp;
    struct { Playground_ orange_B, green_A, blue_A, pink_A, white; } playground;
    struct { int orange_B, green_A, blue_A, pink, brown_B_Light, brown_B, brown_B_Dark, white, red, black; } swing;
    struct { struct { int white, grey, yellow, orange_A, pink_B, black; } vertical, horizontal; } column;
    struct { int color, red, orange, green, blue, purple, pink; } pinwheel;
};

// One colour list serves both light tones, the pole and the base_, giving 4 * 8 = 32 ints. A
// colour added here is added to all four.
struct Street_Light_ { int black, orange_A, orange_B, green_B, blue_B, purple_B, pink_B, white; };

struct Street_Tiles {
    int traffic_Lights, traffic_Pole;
    struct { int standard, right; } railing;
    struct {
        struct { Street_Light_ yellow, white; } light;
        Street_Light_ pole, base_;
    } street_Light;
    struct {
        struct { int red, green, pink; } _b;
        // Has no green, unlike _b, so code that picks a colour first must not assume both styles
        // offer it.
        struct { int red, pink; } _a;
    } postbox;
    struct {
        int red, orange_A, orange_B, green_A, blue_B, purple_B, pink_B, brown_B, brown_A, black, white;
    } telephone_Booth;
    struct { int red, orange_B, orange_A, green_B, blue_B, purple_B, pink_B, brown_B, grey, black; } hydrant;
    struct { int orange_A, orange_B, red, green_B, blue_B, pink_B, brown_B, black, white; } bin;
    struct { int red, orange, yellow, pink; } traffic_Cone;
    struct { struct { int _1_Right, _2_Right; } tobidashikun; } japanese;
    // Completes the facings above: Left_ joins standard and right for railing, and the _Left pair
    // matches the _Right pair of tobidashikun.
    struct {
        Left_ railing;
        struct { struct { int _1_Left, _2_Left; } tobidashikun; } japanese;
    } hide;
};

struct Vehicle_Tiles {
    Bicycle_ bicycle;
    Motorcycle_ motorcycle;
    Car_ car;
};

struct School_Tiles {
    struct { int black, green; } blackboard;
    struct { struct { int a, b; } brown_B, orange_B, green_A, blue_A, pink_B; } table;
    // Each colour has right and front here, with left under hide in the same colour order, making
    // 15 ints for five chairs.
    struct { struct { int right, front; } brown_B, orange_B, green_A, blue_A, pink_B; } chair;
    int fan_Ceiling;
    struct { int white, grey, black, brown_B, yellow, red, blue_A, pink; } compass;
    struct {
        int brown_B_Light, brown_B, brown_B_Dark, black, white, red, orange_A, orange_B, green_A, green_B, greenblue,
            blue_A, blue_B, purple_B, pink_A;
    } inertia_Ball;
    int eye_Test_Paper;
    struct {
        struct { struct { int left; } brown_B, orange_B, green_A, blue_A, pink_B; } chair;
    } hide;
};

struct Restaurant_Tiles {
    struct {
        // Three browns, each as standard and _color, give six right facings; hide repeats the same
        // shape for left.
        struct { struct { int right; } standard, _color; } brown_B_Light, brown_B_Middle, brown_B_Dark;
    } menu_Outdoor;
    struct { struct { int onigiri, salmon, flower; } japanese; } easy_Roll_Banner;
    struct { int red, orange_B, green_A, green_B, blue_B, purple_B, pink_B, brown_B, white; } table;
    struct {
        struct { int right, front; } red, orange_B, green_A, green_B, blue_B, purple_B, pink_B, brown_B, white;
    } sofa;
    struct { int coca_Cola, pepsi, vita; } vending_Machine;
    struct {
        // empty stands beside beer, not inside it, so an empty case is red.empty and a full one
        // red.beer.green. Four case colours give 12 ints.
        struct {
            int empty;
            struct { int green, yellow; } beer;
        } red, orange_B, green_B, blue_B;
    } beer_Case;
    struct {
        struct {
            struct { struct { int left; } standard, _color; } brown_B_Light, brown_B_Middle, brown_B_Dark;
        } menu_Outdoor;
        // Uses the same nine colours in the same order as sofa above; across both places a sofa
        // colour has right, front and left.
        struct { struct { int left; } red, orange_B, green_A, green_B, blue_B, purple_B, pink_B, brown_B, white; } sofa;
    } hide;
};

struct Rice_Bowl_ { int gry, orgB, grnA, bluA, pnk; };

struct Food_Tiles {
    struct { Rice_Bowl_ bowl; int curry_Omelet, tomato_Sauce, curry; } rice;
    int turkey, fast_Food, red_Bean_Bun, bread;
    struct { struct { int pink; } birthday; } cake;
    int watermelon;
    struct {
        int onigiri, dango_Pink_White_Green;
        struct {
            int salmon, maguro, hirame, aobudai, unagi, tamago, tako, kanikama, abocado, gunkan, flower;
            // tamago occurs both here and directly in sushi, so sushi.tamago and sushi.hoso.tamago
            // are different fields.
            struct { int grn, red, brn, tamago; } hoso;
        } sushi;
    } japanese;
    struct { int white, brown_B, black; } plate;
    // Here the leaf names are the same as outside, so rice.curry and hide.rice.curry are two
    // separate ints told apart only by hide. Onigiri, cake and plate have no counterpart.
    struct {
        struct { Rice_Bowl_ bowl; int curry_Omelet, tomato_Sauce, curry; } rice;
        int turkey, fast_Food, red_Bean_Bun, bread, watermelon;
        struct {
            int dango_Pink_White_Green;
            struct {
                int salmon, maguro, hirame, aobudai, unagi, tamago, tako, kanikama, abocado, gunkan, flower;
                struct { int grn, red, brn, tamago; } hoso;
            } sushi;
        } japanese;
    } hide;
};

struct Cup_Right_ { int right, hot_Right; };
// Wraps Flowers_ in one more level, so a path needs the flowers step, as in eastern.flowers.rose.
struct Drink_Combine_ { Flowers_ flowers; };
// _left is a flower group and left is a plain int; without the underscore the two names would
// clash. _right is a flower group too, although the plain right cup is in Cup_Right_.
struct Cup_Left_ { int left, hot_Left; Drink_Combine_ _right, _left; };

struct Drink_Tiles {
    struct {
        struct { Cup_Right_ white; } mug, tea;
        struct { int standard, hot; } eastern;
        struct { int blue_A, white, brown_B, red, orange_B, yellow, green_A, purple_B; } glass_Long;
        struct { int right; } beer;
        struct { int red_Dark, red, orange_B, yellow, green_A, purple_B; } glass_Wine;
        struct { int red, orange_B, yellow, green_A, purple_B; } glass_Juice;
    } cup;
    struct {
        // Cartons show left in the open and keep right under hide, the opposite of the mug, tea
        // and beer entries.
        struct { struct { int left; } milk, lemon_Tea; } rectangle;
    } carton;
    struct {
        struct { int green_B__White, brown_B__Brown_A, red_Dark__Brown_B, yellow__Black, yellow__Black__White; } wine;
    } bottle;
    struct {
        struct {
            struct { Cup_Left_ white; } mug, tea;
            Drink_Combine_ eastern;
            // Repeats the eight glass_Long colours from above, but every leaf is now a whole
            // flower group instead of one int. A new glass colour needs an entry in both places.
            struct { Drink_Combine_ blue_A, white, brown_B, red, orange_B, yellow, green_A, purple_B; } glass_Long;
            struct { int left; Drink_Combine_ _right, _left; } beer;
            struct { Drink_Combine_ red_Dark, red, orange_B, yellow, green_A, purple_B; } glass_Wine;
            struct { Drink_Combine_ red, orange_B, yellow, green_A, purple_B; } glass_Juice;
        } cup;
        struct {
            struct { struct { int right; } milk, lemon_Tea; } rectangle;
        } carton;
        struct {
            struct {
                Drink_Combine_ green_B__White, brown_B__Brown_A, red_Dark__Brown_B, yellow__Black,
                    yellow__Black__White;
            } wine;
        } bottle;
    } hide;
};

// brnB is split into four numbered entries while the other eight colours are single ints, giving
// 12 per facing and 24 over right and left.
struct Rocking_Horse_ { struct { int _0, _1, _2, _3; } brnB; int red, orgB, yew, grnA, bluA, ppl, pnk, wht; };

struct Shop_Tiles {
    struct {
        struct { Rocking_Horse_ right; } rocking_Horse;
        int basketball, soccer;
        struct { Whistle_ right; } whistle;
        Bottle_Bubble_ bottle_Bubble;
        Laser_Item_ light_Saber, laser_Gun;
        struct {
            struct { int red, yellow, orange, green, blue, purple, pink, black; } machine;
            Gacha_Ball_ ball;
        } gacha;
        // This hide belongs to toy alone, so its path is toy.hide; table_Game has no facings and
        // no such group.
        struct {
            struct { Rocking_Horse_ left; } rocking_Horse;
            struct { Whistle_ left; } whistle;
        } hide;
    } toy;
    struct {
        int crocodile_Dentist;
        struct { int skeleton, zombie; } pop_Up_Pirate;
        int penguin_Trap;
        struct { int blue, red, brown; } connect_Four;
        int ludo, useless_Box;
        struct { int cat, panda; } animal_Coin_Box;
    } table_Game;
};
