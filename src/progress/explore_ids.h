/*
 * Gives each goal a number: numbered fills a tree of nested structs, whose leaves are all ints,
 * with 0 to 237 in the order of declaration. Code names a goal by its path, such as
 * _id.tile.text.string_.build, and hands the plain int on: to the rule tables, to Goals::all as an
 * index, to Explore__Manager::Reach. A whole branch can also be asked about, as when Goals tests
 * in which section an id lies or takes the last id of startup.
 */
#pragma once
#include "engine/ids.h"
// clang-format off

// The goals that the player is given, one at a time.
struct Explore_Ids {
    struct Action { int action; };
    struct Climb { int climb; };
    struct Eat { int eat; };
    struct Explode { int explode; };
    struct Kiss { int kiss; };
    struct Open { int open; };
    struct Pick_Up { int pick__Up; };
    struct Play { int play; };
    // Two ids for each instrument, the plain playing before the melody: tile.stage.piano has 144
    // and 145, vibraphone 146 and 147.
    struct Melody { int play, melody; };
    struct Throw { int throw_; };
    struct Toggle { int toggle; };
    struct Turn_On { int turn_On; };
    // Takes two ids, slope.slide and then slide.dash: 10 and 11 for land, 88 and 89 for
    // playground.
    struct Slide { struct { int slide; } slope; struct { int dash; } slide; };
    // Three ids for each animal: pig has 21 to 23, sheep 24 to 26, and so on up to alpaca with 36
    // to 38.
    struct Mount { int ride, ride__Jump, run; };

    // Ids 0 to 9. Their order is also the order of play: a player who has collected none gets
    // tree.climb first, so moving a member changes what a beginner is asked.
    struct {
        Climb tree;
        // A goal of its own, id 1, though its rule has the same tests and tiles as
        // handheld.flower.smell. Each of the two is collected and rewarded for itself.
        struct { int smell; } flower;
        Throw animal;
        struct { int sit_; } chair;
        struct { int sleep_; } bed;
        Action closestool;
        Play toy;
        struct { Kiss teddy_Bear; } doll;
        struct { int ride; } bicycle;
        struct { int melody; } piano;
    } startup;
    // Ids 10 to 168, the largest section. A member added here moves all of handheld and dressing
    // too.
    struct {
        struct {
            struct { Slide land; struct { int swim, plunge; } water; } element;
            struct { Climb vine; } _object;
            struct {
                Pick_Up hen, chickren, duck, duckling;
                struct { int pick__Up, feed; } rabbit;
                Mount pig, sheep, horse, cow, deer, alpaca;
                struct { int throw__Up; } sparrow;
                Pick_Up fish;
                struct { int throw__Bounce; } turtle;
                Pick_Up crab;
            } animal;
        } nature;
        // carrot and daikon share one unnamed type but are two members, so pull exists twice, as
        // 47 and 48.
        struct { Climb fence; struct { int in_, hide_Side, head; } tent; struct { int pull; } carrot, daikon; } village;
        struct {
            int door_Bell, door;
            Open window;
            struct { int sit, jump; } chair;
            struct { int jump; } sofa;
            struct { int sleep, roll; } bed;
            struct { struct { int hide, knock, move; } hide; } armoire;
            Toggle button;
            struct { int open; Open old__Upright; } clock;
            Open calendar;
            struct { int change_Channel; } television;
            struct { int get; } tissue;
            struct { int switch_, turn_On__Night; } bed_Lamp;
            Turn_On fan, air_Condition;
            struct { Kiss teddy_Bear, panda; } doll;
            Open cooker, microwave;
            struct { int defecate, piss, brush; } closestool;
            struct { int switch_; } fan_Exhaust;
            struct { int bath, splash_Water, roll, splash_Water__Others; } bathtub;
            struct { int bath; } shower;
            Turn_On washer;
            struct { int action, jump; } potty;
            struct { int build; } coat_Hanger;
        } home;
        struct { Toggle lamp; Slide playground; Action swing; Toggle pinwheel; } park;
        struct { Toggle traffic_Lights, street_Light, tobidashikun; } street;
        struct { struct { int ride, bell; } bicycle; struct { int ride, turbo, horn; } motorcycle, car; } vehicle;
        struct { Toggle fan_Ceiling; Open compass; Toggle inertia_Ball; Open eye_Test_Paper; } school;
        struct {
            Eat common;
            struct { Eat bowl, dish; } rice;
            Eat turkey, fast_Food, red_Bean_Bun, bread, cake_Birthday, watermelon, onigiri, hanami_Dango, sushi;
        } food;
        struct {
            struct { Action rocking_Horse; Throw basketball; Action gacha__Machine; } toy;
            struct {
                Play crocodile_Dentist, pop_Up_Pirate, penguin_Trap, connect_Four, useless_Box, animal_Coin_Box;
            } table_Game;
        } shop;
        struct { struct { int change_Direction; } chair; struct { int use; } calculator; Toggle light_Tube; } office;
        struct { Climb ladder, rope; Explode hogshead__Red, gasoline_Drum; } workshop;
        struct {
            Toggle trigger, bulb;
            Explode tnt_Explosive;
            Toggle button__Standard, switch_, button__Switch, gear, conveyor, wheel;
        } factory;
        struct { Melody piano, vibraphone, piano_Glass; Play drum_Kit; } stage;
        struct { struct { int recline; } chair; Throw ball; } beach;
        struct { Play egg; } easter;
        struct { struct { int switch_; } pumpkin_Lantern; } halloween;
        struct { struct { Toggle light; } christmas_Tree, fireplace_Decoration; Toggle nutcracker_Doll; } christmas;
        struct {
            struct { Toggle stone_Light; } frame;
            struct {
                Toggle maneki_Neko;
                struct { int kneel, kowtow; } cushion_Kneel;
                Play temple_Block, taiko;
                Toggle lantern__Standard;
            } _object;
        } japanese;
        struct { Toggle treasure_Box; } fantasy;
        struct { Toggle disc, flappy_Disk__35; } digital;
        struct { struct { int build; } string_; } text;
    } tile;
    // Ids 169 to 207.
    struct {
        struct { int hand_In_Hand, clapping; struct { int action, others; } fart; } empty;
        struct { int smell, rose__Smell, give, squat__Give; struct { int pot, cup, feces; } insert; } flower;
        struct { int hot_Cross_Bun, gingerbread_Man; } eat;
        struct { int action, hot, juice; } drink;
        struct { int sneeze, bin; } tissue;
        struct { int open, rain, rain__Together, float_, pick__Down__Stand; } umberlla;
        struct { struct { int spider, cockroach; } hit; } shoe;
        struct { int sweep, fly; } broom;
        struct { int plants, potting, fire; } watering_Can;
        struct { int closestool; } plunger;
        struct { int blow, hit; } bottle_Bubble;
        struct { int blow; } whistle;
        struct { int blow, pick__Down__Stand; } trumpet;
        struct { int give, pick__Down__Christmas_Tree; } gift_Box;
        Play kendama;
    } handheld;
    // Ids 208 to 237. Goals::Path takes this section for whatever lies in none of the other three,
    // so a fifth section would need a branch of its own there.
    struct {
        struct { int glasses; } face;
        struct {
            int animal, hen, duck, rabbit, pig, cat, mouse, dog, doge, monkey, squirrel, penguin, cow, horse, bear,
                panda, dinosaur;
        } hat;
        struct { int student, swimsuit, kimono; } body;
        struct { int cowboy, police, fire_Fighter, chef, soldier, ninja, savaga, princess; } group;
        struct { int hair; } color_;
    } dressing;
};

inline struct _Explore {
    // Known at compile time, so that goal ids can stand in the constexpr rule tables and in the
    // assertions below.
    static constexpr Explore_Ids _id = numbered<Explore_Ids>();
    // Ids run from 0 to number - 1. It sizes Goals::all, which is indexed by id.
    static constexpr int number = count_of<Explore_Ids>;
} _Explore;
// The numbers are used outside this tree as well: the database names goals by them, and the
// language rows and explore_names follow their order. A member added or dropped stops the build
// here until those are brought in line. Two members that swap places, such as carrot and daikon,
// still compile.
static_assert(_Explore.number == 238 && _Explore._id.tile.text.string_.build == 168);
// Pins the borders between sections: 169 to 207 leaves 39 ids for handheld. A goal moved from
// handheld to dressing keeps the total at 238, but dressing would then begin at 207.
static_assert(first_of(_Explore._id.tile) == 10 && first_of(_Explore._id.dressing) == 208);
