/*
 * Numbers the things and gestures a hand can show, in one tree of nested ints. The order of the
 * groups carries meaning: handheld_tabs cuts the same run of ids into menu tabs, each ending where
 * the next begins, so a group moved elsewhere may land in another tab. Several shapes come from
 * the tile ids, and a change there moves the ids here.
 */
#pragma once
#include "engine/ids.h"
#include "world/tiles/ids_held.h"
// clang-format off

// All that can be held. What is also a tile has that tile's shape, so its variants count alike in both trees.
struct Handheld_Ids {
    // These gestures take ids 0 to 28, so the nature tab opens at 29; a gesture added here pushes
    // up the ids of the things after it.
    struct {
        int standard;
        struct { int standard, front; } greet;
        int hand_In_Hand, kiss;
        struct { int side, front; } air_Kiss;
        int slap, clapping, rock_Paper_Scissors;
        struct {
            int victory, like, dislike, ok, heart, fist, horns, i_Love_You, revolution, vulcan_Salute,
                five_Demands_Not_One_Less;
        } gesture;
        struct { int tilt_Head; } posture;
        struct { int fist, palm; } together;
        struct { int mouth, ears, eyes, right_Eye; } cover;
        int fart;
    } empty;

    struct { Flower_ single, step_2, step_1; } flower;
    Rose_ rose;
    Clover_ clover;
    // Fire() returns the offset in this list as the flame's number, yellow 0 to purple 4, so the
    // order matters.
    struct { int yellow, red, green, blue, purple; } torch;
    struct { int small, large; } carrot, daikon;

    int hot_Cross_Bun, gingerbread_Man;

    struct {
        struct { int white; } mug, tea;
        int eastern;
        struct { int blue_A, white, brown_B, red, orange_B, yellow, green_A, purple_B; } glass_Long;
        int beer;
        struct { int red_Dark, red, orange_B, yellow, green_A, purple_B; } glass_Wine;
        struct { int red, orange_B, yellow, green_A, purple_B; } glass_Juice;
    } cup;
    struct { struct { int milk, lemon_Tea; } rectangle; } carton;
    struct {
        struct { int green_B__White, brown_B__Brown_A, red_Dark__Brown_B, yellow__Black, yellow__Black__White; } wine;
    } bottle;

    struct { int white; } tissue;
    // Both states have the same shape, so a closed umberlla and the same one open lie
    // count_of<Umberlla_> apart.
    struct { Umberlla_ close, open; } umberlla;
    struct { Slipper_ flip_Flop, sandal, slipper; } shoe;
    Broom_ broom;
    Watering_Can_ watering_Can;
    int tv_Remote;
    // The members are whole Candle_ blocks, even inside grey. A lone int among them would throw
    // off the division in variant_of for the candles after it.
    struct {
        Candle_ red, orange_A, orange_B, yellow, green_A, green_B, greenblue, blue_A, blue_B, purple, pink, brown_A,
            brown_B, white;
        struct { Candle_ light, dark; } grey;
        Candle_ black;
    } candle;
    struct { struct { Oil_Lamp_ light, dark; } brown_B; Oil_Lamp_ white, grey, black; } oil_Lamp;
    Plunger_ plunger;
    Bottle_Bubble_ bottle_Bubble;
    Whistle_ whistle;
    struct {
        int golden, silver, green_Light, blue_Light, red, orange_B, green_A, blue_A, purple_B, pink_A, black,
            yellow__White, yellow__Orange_B, yellow__Green_Light, blue_Light__Blue_A, pink_A__Red, black__Red;
    } trumpet;

    Laser_Item_ light_Saber, laser_Gun;

    Gift_Box__ gift_Box;
    struct { int on, off; } pumpkin_Lantern;
    Kendama kendama;
    Reign_Title japanese_Reign_Title;
};
inline constexpr Handheld_Ids handheld_id = numbered<Handheld_Ids>();
// Stops the build when the total changes, as when a shape shared with the tiles gains a variant.
// Swapping two members keeps the total and passes.
static_assert(count_of<Handheld_Ids> == 768);

// Where the tabs of the menu begin (hand, nature, food, drink, daily, weapon, other), and where the last one ends.
inline constexpr int handheld_tabs[] = {
    first_of(handheld_id.empty), first_of(handheld_id.flower), handheld_id.hot_Cross_Bun, first_of(handheld_id.cup),
    first_of(handheld_id.tissue), first_of(handheld_id.light_Saber), first_of(handheld_id.gift_Box),
    count_of<Handheld_Ids>};
