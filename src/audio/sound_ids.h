/*
 * Each sound's id is its place among the ints of Sound_Ids, counted through nested structs and
 * arrays: eight ids of music come first, so `tap` is 8. A group is therefore an unbroken run of
 * ids, which lets a Sound_Call cover it with just a first and a last. An int put in or taken out
 * shifts all ids behind it. Other code relies on the order of whole groups as well, to tell
 * instruments apart and to decide what may be started by id.
 */
#pragma once
#include "engine/ids.h"
// clang-format off

// Every sound of the game. Players of a room tell each other what to play by these numbers: their order never changes.
// `self` is what this player makes, `other` the same made by somebody else, so that both can be heard at once.
struct Sound_Ids {
    struct Takes_ { int _1, _2; };
    // `other` is always `self` + 1, and first_of() gives `self`.
    struct Pair_ { int self, other; };
    // Takes 74 ids. The same note made by somebody else is 37 further on.
    struct Melody_ { int self[37], other[37]; };       // a sound for each note
    struct Drums_ { int crash, hi_Hats, kick, ride, snare, tom_Floor, tom_Medium, tom_Small; };

    // Ids 0 to 7. Being in this group puts a sound under the player's setting for music, and
    // nothing below `tap` can be started by id.
    struct {
        int theme;
        struct { int bass, cello, glockenspiel, guitar, piano, synth, violin; } gameplay;
    } bgm;
    struct {
        int tap, save, shop, coin_Drop, increase, invite, take_Photo, film, notification, tile_Add, tile_Remove, tile_Break,
            rain_Small, rain_Large, thunder, river;
        // 28 ids, from 24 to 51: nine surfaces, three kinds of leather and two more shoes, with
        // two takes each.
        struct {
            Takes_ grass, leaf, stone, beach, sand, snow, plank, iron, children;
            struct { Takes_ linoleum, pave, underground; } leather;
            Takes_ slipper, geta;
        } footstep;
        // The four clappings are 59 to 62, which makes `eat` 63, as sound.h asserts.
        int pick, fart, brake, climb, jump, fly, heavy, clappings[4], eat, kiss;
        struct { int brandish, hit; } slap;
        int rock_Paper_Scissors, _throw, sit, defecate;
        Pair_ piss;
        int splash_Water, tourist_Train, water_In, water_Out, water_Inside, water_Ripple_1, water_Ripple_2, lava_In, lava_Inside;
        struct { int bread, cookie; } _eat;
        int drink, clink, sneeze, broom_Sweep;
        struct {
            int open, close, air_Float, swing, hit, rain;
            struct { int open, close; } paper;
        } umberlla;
        int shoe__Hit;
        Pair_ watering;
        struct { Takes_ closestool; } plunger;
        Pair_ whistle;
        int light_Saber_Swing, light_Saber_Hit, laser, inhale, bubble, bubble_Pop, kendama, waterfall, fire_Ignite, fire_Burn,
            tent, door_Bell, door_Wood, door_Glass, door_Iron, window, knock_Wood, clock_Pendulum, tv_Test_Card, tissue_Get,
            tissue_Brush, button_Switch, switch_Electronic, fan, cooker, cooker_Switch, microwave, microwave_Ding, flush_Toilet,
            exhaust_Fan, water_Hose_Close, bathtub_Water, shower, washer, inertia_Ball, swing, gacha, trigger, explosion, gear,
            flappy_Disk, treasure_Box, ball, gacha_Ball;
        struct {
            struct { int start, end; } pedal;
            int wheel, brake, bell;
        } bicycle;
        struct { int start, end, idle, normal, turbo; } motorcycle;
        struct {
            int start, end, idle, normal, turbo;
            Pair_ horn;
        } car;
        int hen, chickren;
        struct { int a, b, c; } duck;
        struct {
            struct { int _1, _2, _3, _4; } eat;
        } rabbit;
        struct { int a, b, c, d; } bird;
        struct { int _1, _2, _3, _4, _5, _6, _7, _8; } pig;
        int sheep;
        struct {
            int roar, stamp;
            Takes_ trot, gallop;
            struct { int _1, _2, _3; } sound;
            struct { Takes_ grass, leaf, stone, beach, sand, snow, iron; } leg;
        } horse;
        int cow;
        Takes_ deer;
        struct {
            struct { int _1, _2, _3; } sound;
            int run, stamp;
        } alpaca;
        int river_Move, shell_Impact;
        struct { int fly; } bat;
        int text, success, guide_Move, guide_Action, guide_Shake;
        // With 74 ids each, these 21 instruments run from 225 to 1778. `accordion` must stay the
        // first instrument, because instrument() begins its range there.
        Melody_ accordion, agogo, bass, bell, drum_Kit, flute, guitar, harp, hawaii, horn, india, koto, music_Box, organ, piano,
            piano_Glass, saxophone, shamisen, taiko, temple_Block, thailand;
        struct { Melody_ play, loop; } trumpet;
        Melody_ vibraphone;
        struct { Drums_ self, other; } _drum_Kit;
        int temple_Bell, temple_Block_;
        // Ends the range of instrument(), so all from `accordion` to here is heard while a player
        // mutes the rest.
        struct { int dong, ka; } _taiko;
        int dice;
        // `open` is 2024, the highest id that may be started by id. A sound added behind it can
        // only be called by name.
        struct { int tooth, close, open; } crocodile_Dentist;
        struct { int sword_Insert, character_Grounded; } pop_Up_Pirate;
        struct { int hit; } ludo;
        struct {
            int running;
            struct { int ready, action; } arm;
            struct { int open, close, collide; } cover;
        } useless_Box;
        struct {
            struct { int place, box; } coin;
            int cat, panda;
        } animal_Coin_Box;
        struct { int hit, open, clap, chickren; } easter_Egg;
    } se;
    // These five follow the player's setting for noise.
    struct { int field_Morning, field_Night, city_Morning, city_Night, desert; } noise;
    // Comes last and so equals the number of sounds before it, 2047. It is the size of the table
    // in call_of() and the id of samples that have none of their own.
    int number;
};

// The notes of an instrument, by letter and not by pitch: they are the places in `self` and `other`.
struct Melody_Ids {
    // In alphabetical order, so neighbours here needn't be neighbours in pitch: a_2_Sharp is 1,
    // a_3 is 2, and c_5 is 15 though d_2 is 16. Adding 1 to a note doesn't raise it by a half
    // step.
    int a_2, a_2_Sharp, a_3, a_3_Sharp, a_4, a_4_Sharp, b_2, b_3, b_4, c_2, c_2_Sharp, c_3, c_3_Sharp, c_4, c_4_Sharp, c_5, d_2,
        d_2_Sharp, d_3, d_3_Sharp, d_4, d_4_Sharp, e_2, e_3, e_4, f_2, f_2_Sharp, f_3, f_3_Sharp, f_4, f_4_Sharp, g_2, g_2_Sharp,
        g_3, g_3_Sharp, g_4, g_4_Sharp, number;
};
static_assert(count_of<Sound_Ids> == 2048 && count_of<Melody_Ids> == 38);
