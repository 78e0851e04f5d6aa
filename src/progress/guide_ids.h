#pragma once
#include "engine/ids.h"
// clang-format off

// Every hint that the character can show. Their order is that of the hints' table and of their counters.
struct Guide_Ids {
    struct Action { int action; };
    struct Up { int up; };
    struct Vertical { int up, down; };
    struct Sides { int side, front; };
    struct Reach { int action_Up, action; };
    struct Open { Up open; };
    struct Open_Reach { struct { int up, action_Up; } open; };
    struct Pick_Up { struct { Up pick; } squat; };
    struct Pick { struct { Vertical pick; } squat; };
    struct Put_Down { struct { int down; } pick; };
    struct Climb { struct { Vertical middle, side; } climb; };
    struct Explosive { int fart, slash; };
    struct Thrown { struct { Up pick; } action; int throw_; Put_Down squat; };
    struct Carried { Vertical pick; };
    struct Mount { int ride__Up, ride__Jump, run, ride__Down; Carried squat; int throw_; };
    struct Sip { int drink_; struct { int action, combo; } clink; };
    struct Put { int up, down, positive, opposite; };

    struct {
        struct {
            struct {
                struct { struct { int slide; } slope; } land;
                struct { int platform__Down; } tree;
                struct { Vertical climb; } wood;
                struct { struct { int swim; } jump; struct { int jump; } tread_Water; } water;
                struct { int platform__Down; } cloud;
            } element;
            struct { Pick_Up flower; Pick feces; Climb vine; } _object;
        } nature;
        struct {
            struct { Vertical climb; } fence;
            struct {
                struct { int in_, hide_Side; struct { int middle, side; } head; int out_; } small;
                struct { int in_, hide_Side; struct { int middle, kiss, side; } head; int out_; } middle;
            } tent;
            struct { struct { int ready, action; } pull; struct { Up pick; } squat; } radish;
        } village;
        struct {
            struct { Reach door_Bell; Action door; } door;
            struct { Reach vertical_Handle, vertical_Side, horizontal, horizontal_Ninebox, pack_Size_1_2; } window;
            struct {
                struct {
                    struct {
                        int up;
                        Sides change_Direction;
                        struct { int jump, eat; } side;
                        struct { int jump; } front;
                        Vertical pick;
                    } sit;
                } small;
                struct {
                    struct {
                        int up;
                        struct { int action, roll; struct { int guest, tile; } kiss; int slap; } front;
                    } bed;
                    struct {
                        struct { int open, up, action; struct { int horizontal, vertical; } move; } hide;
                        Up dressing;
                    } armoire;
                } large;
            } furniture;
            struct {
                Reach button_Switch;
                struct { Open_Reach standard; struct { struct { int action_Up; } open; } old_Upright; } clock;
                struct { Open_Reach month; } calendar;
                Action roll_Paper, tissue_Box, bed_Lamp, fan;
                struct { Action single, split, outside; } air_Condition;
                struct { int kiss; } doll;
            } _object;
            struct { Reach cooker, microwave_Oven; Pick_Up broom; struct { int discard; } bin; } kitchen;
            struct {
                struct {
                    int up, action, piss;
                    struct { int get, brush; } tissue;
                    Sides change_Direction;
                    struct { int jump; } side, front;
                    int discard;
                } defecate;
                struct { int flush; } closestool;
                Action roll_Paper, fan_Exhaust;
                struct {
                    int up;
                    struct { int splash_Water, splash_Water_Other, roll, switch_, lie, to_Stand; } down;
                    struct { int splash_Water, splash_Water_Other, switch_, action_Up, to_Down; } stand;
                } bathtub;
                struct {
                    int up;
                    struct { int action, switch_, to_Back; } standard;
                    struct { int action, switch_, to_Standard; } back;
                } shower;
                Action washer;
            } toilet;
            struct { Pick shoe; struct { Pick_Up standard; Pick rack; } umberlla; } entrance;
            struct { Up mailbox; Pick potting; Pick_Up watering_Can; } garden;
        } home;
        struct {
            struct { int up, jump; } bench;
            struct { int discard; } bin;
            struct { struct { int slide; } slope; } playground;
            struct { int up, swing, action; } swing;
            Action pinwheel;
        } park;
        struct { Up postbox; struct { int discard; } bin; struct { Action tobidashikun; } japanese; } street;
        struct { Open_Reach compass; Action inertia_Ball; Open eye_Test_Paper; } school;
        struct { int eat; } food;
        Pick drink;
        struct {
            struct {
                struct { int up, rocking, action; } rocking_Horse;
                Pick_Up whistle, bottle_Bubble, light_Saber, laser_Gun;
                struct { Action machine; } gacha;
            } toy;
            struct {
                Open crocodile_Dentist, pop_Up_Pirate, penguin_Trap, connect_Four, ludo, useless_Box, animal_Coin_Box;
            } table_Game;
        } shop;
        struct { struct { Sides change_Direction; } chair; Open_Reach calculator; } office;
        struct { Climb ladder, rope; struct { Explosive explosive; } hogshead, gasoline_Drum; } workshop;
        struct {
            Action trigger;
            struct { Action trigger; Explosive explosive; } tnt;
            Action button, _switch, button_Switch, gear, wheel;
        } factory;
        struct {
            Open piano, vibraphone, piano_Glass, drum_Kit;
            struct { Pick_Up standard; Pick stand; } trumpet;
        } stage;
        struct { Up chair; } beach;
        struct { Open egg; Pick_Up hot_Cross_Bun; } easter;
        struct {
            struct { int action; Pick_Up handheld; } pumpkin_Lantern;
            Action skull;
            struct { int open, in_, shake, action, out_; } coffin;
        } halloween;
        struct {
            struct { Action light; Pick gift; } christmas_Tree;
            Pick_Up gift_Box;
            Action nutcracker_Doll;
            Pick_Up gingerbread_Man;
        } christmas;
        struct {
            struct { struct { Action hemp_Scatter; } jinja; } frame;
            struct {
                Action maneki_Neko;
                struct { int kiss; } daruma;
                struct { struct { int kiss; } small; } zizou;
                struct {
                    struct { struct { int up, eat; } kneel; struct { int standard, action; } kowtow; int down; } single;
                } cushion_Kneel;
                Open temple_Block;
                struct { struct { Up pick; } up, squat; } reign_Title;
                Open taiko;
                struct { Action standard; } lantern;
            } _object;
        } japanese;
        struct { Action treasure_Box; } fantasy;
        struct { Action disc; struct { Action inch_35; } flappy_Disk; } digital;
        struct { Action barber_Roller; } other;
        struct { int up, action; } tourist_Train;
        struct { Up portal_Door; } special;
        struct { Action switched; Pick_Up loose; } any;
    } tile;
    struct {
        struct { Thrown basketball, soccer, gacha_Ball, ball, square, beachball; } _object;
        struct {
            Thrown small;
            Mount pig, sheep;
            struct { int ride__Up, ride__Jump, gallop, roar, ride__Down; Carried squat; int throw_; } horse;
            Mount cow, deer, alpaca;
        } animal;
        struct {
            struct { int ride__Up, move, bell, ride__Down; Carried squat; int throw_; } bicycle;
            struct {
                int ride__Up;
                struct { int normal, turbo; } move;
                int horn, ride__Down;
                Carried squat;
                int throw_;
            } motorcycle, car;
        } vehicle;
    } objects;
    struct {
        struct {
            struct {
                int action;
                struct { int front; } sit, sleep;
                struct { int down, stand; } bathtub;
                int shower;
            } kiss;
            Action air_Kiss;
            struct { int action; Sides sit; int kneel; } clapping;
            struct {
                int action, squat, climb;
                Sides sit;
                int kneel;
                struct { int down, stand; } bathtub;
                int shower;
            } slap;
            struct { int action, squat; Sides sit; int kneel; } rock_Paper_Scissors;
            struct { int action; Action squat; } fart;
            struct { int hand_In_Hand, umberlla__Together; } join;
        } empty;
        struct {
            struct { int action; Sides sit; int kneel; } smell;
            struct { int action, squat; } give;
            Put_Down squat;
        } flower;
        struct { struct { int action; Vertical hand; int move; } feed; Put_Down squat; } radish;
        struct { int hot_Cross_Bun, gingerbread_Man; } eat;
        struct {
            int drink_;
            struct { int action, combo; } clink;
            struct { Sip side, front; } sit;
            Sip kneel;
            Put_Down squat;
        } drink;
        struct { struct { int action, squat; Sides sit; int kneel; } sneeze; } tissue;
        struct {
            struct { struct { int static_, forward; } slash; int open; } close;
            struct { int shelter, float_, close; } open;
            Put_Down squat;
        } umberlla;
        struct { struct { int spider, cockroach; } hit; Put_Down squat; } shoe;
        struct { int action; struct { int start, move, jump; } fly; Put_Down squat; } broom;
        struct { int fire, flower; Put_Down squat; } watering_Can;
        struct { int action; Put_Down squat; } tv_Remote;
        struct { int hold, up, down, front, back; struct { int ready, action; } closestool; Put_Down squat; } plunger;
        struct { int action, climb; Sides sit; int kneel; Put_Down squat; } bottle_Bubble;
        struct { int action; Sides sit; int kneel; Put_Down squat; } whistle;
        struct { int action; Put_Down squat; } trumpet;
        struct { struct { int static_, forward, climb; Sides sit; int kneel; } slash; Put_Down squat; } light_Saber;
        struct { struct { int action, climb; Sides sit; int kneel; } shoot; Put_Down squat; } laser_Gun;
        struct { Action give; Put_Down squat; } gift_Box;
        struct { int action, up, front, down, back, relieve; Put_Down squat; } kendama;
        struct {
            int action;
            Put put;
            struct { struct { int action; Vertical put; } side; struct { int action; Put put; } front; } sit;
            struct { int action; Put put; } kneel;
            Put_Down up, squat;
        } japanese_Reign_Title;
    } handheld;
};

inline struct _Guide {
    static constexpr Guide_Ids id = numbered<Guide_Ids>();
    static constexpr int number = count_of<Guide_Ids>;
} _Guide;
static_assert(_Guide.number == 462 && _Guide.id.tile.home.door.door_Bell.action_Up == 30);
static_assert(first_of(_Guide.id.objects) == 231 && first_of(_Guide.id.handheld) == 318);
