#pragma once

// All effects, by id; peers rely on these.
struct Effect_Ids {
    struct Size_ {
        int yellow, green, blue, pink, white;
    };

    struct {
        int add, remove;
    } tile;
    int debris, explode;
    struct {
        int horizontal, vertical;
    } speed_Line;
    struct {
        int splash_Small, splash_Middle, bubble, ripple, lava;
    } liquid;
    int move_Smoke, brake_Smoke;
    struct {
        int hit, smoke;
    } press_Down;
    struct {
        int standard, charge;
    } fart;
    int pull_Radish__Sweat, eat, clink, heart;
    struct {
        struct {
            int side, front;
        } heart;
        int hit, _break;
    } air_Kiss;
    int hand_In_Hand__Join, clapping, slap, rock_Paper_Scissors, bath_Water_Splash;
    struct {
        int musical_Note, drum_Kit, temple_Block;
        struct {
            int hit, sound_Wave;
        } taiko;
    } instrument;
    struct {
        int side, front;
    } sneeze;
    struct {
        struct {
            int ground, side, middle;
        } hit;
    } shoe;
    struct {
        int sweep, star;
    } broom;
    int watering;
    struct {
        int side, front;
    } whistle;
    struct {
        int spark;
    } hit;
    int gun_Shoot;
    struct {
        Size_ size_1, size_2, size_3;
    } bubble;
    struct {
        int pollen, rain, snow, leaf, sakura, glow, star;
    } background;
    int raindrop, sharp, number;
};
