/*
 * Gives each pose of the whole body its own number while the program compiles. Pose_Ids is a tree
 * of int fields, and numbered fills it with 0, 1, 2 and so on in the order of declaration, so the
 * place of a field is its id. Pose_Table multiplies a kind by pose.number and adds the id to find
 * a cell, and the layering code walks the ids from 0 up to pose.number. A field added, taken out
 * or moved therefore renumbers what follows it, and data laid out by these ids has to change with
 * it.
 */
#pragma once
#include "engine/ids.h"
// clang-format off

// Every drawing of the whole body: pose.run.standard[step]. A pose is a row of the body tables, in this order; an array
// holds the steps of a movement. droop, close, pocket, slim and kimono are the same pose in clothes that change it.
struct Pose_Ids {
    // Declaring a shape takes no number. A field of that shape takes one for each int in it, and
    // an array counts each of its elements.
    struct Two_                     { int _1, _2; };
    struct Up_Down_                 { int up, down; };
    struct Ready_Action_            { int ready, action; };
    // Three ids in a row, ready and then both steps of action. In eat__Tile they are 410, 411 and
    // 412.
    struct Ready_Actions_           { int ready, action[2]; };
    struct Ready_Action_End_        { int ready, action, end; };
    struct Action_End_              { int action, end; };
    struct Standards_Ups_           { int standard[2], up[2]; };
    struct Standard_Actions_        { int standard, action[2]; };
    struct Front_Left_Right_        { int front, left, right; };
    struct Gesture_                 { int front, up, down, left, right; };
    struct Close_                   { int standard, close; };
    struct Closes_                  { int standard[2], close[2]; };
    struct Pocket_                  { int standard, pocket; };
    struct Droop_Pocket_            { int standard, droop, pocket; };
    struct Pocket_Slim_             { int standard, pocket, slim; };
    struct Pocket_Kimono_           { int standard, pocket, kimono; };
    // Clothes are the outer order and steps the inner one. tread_Water begins at 393, so its
    // standard steps are 393 and 394, pocket 395 and 396, kimono 397 and 398.
    struct Pockets_Kimonos_         { int standard[2], pocket[2], kimono[2]; };
    struct Pocket_Slim_Kimono_      { int standard, pocket, slim, kimono; };
    struct Droop_Pocket_Slim_Kimono_ { int standard, droop, pocket, slim, kimono; };
    struct Close_Pocket_Slim_Kimono_ { int standard, close, pocket, slim, kimono; };
    // Six ids, because droop is a pair of its own: standard, droop.standard, droop.close, pocket,
    // slim, kimono. Here close exists only within droop.
    struct Idle_                    { int standard; Close_ droop; int pocket, slim, kimono; };
    // The clothes of Idle_ with two steps each, twelve ids. Both steps of one kind of clothes lie
    // side by side, so this is not the same order as two Idle_ in a row.
    struct Idles_                   { int standard[2]; Closes_ droop; int pocket[2], slim[2], kimono[2]; };
    struct Air_Kiss_                { int ready, action, combo; };
    struct Slap__Exert_             { Ready_Actions_ _1, _2; };
    struct Slap__Bear_              { Two_ _1, _2; };
    struct Slap__Bears_             { Slap__Bear_ standard, close, pocket, slim, kimono; };
    // Ten ids, six of exert and then four of bear. Where bear depends on clothes, Slap__Bears_ is
    // used instead and takes twenty.
    struct Slap_                    { Slap__Exert_ exert; Slap__Bear_ bear; };
    struct Rock_Paper_Scissors_     { int ready[2], rock, paper, scissors; };
    // Seven ids, since end has five directions. Sneeze__Side_ has only up and down at its end and
    // takes four, so offsets within one don't fit the other.
    struct Sneeze_                  { int ready, action; struct { int middle, left, right, up, down; } end; };

    // On the ground.
    struct { Idle_ standard, carry, umberlla; Close_ gift_Box; } idle;
    // Begins at 20: three Idle_ of six ids and the pair of gift_Box come before it.
    int stun[2], pick;
    struct {
        struct { int standard, umberlla, gift_Box; } idle;
        int action[2];
        struct {
            struct {
                struct { int ready, action[3]; } small, large;
                // Stands beside small and large, not inside them, so both share it: small is 28 to
                // 31, large 32 to 35, and end 36 to 40.
                Droop_Pocket_Slim_Kimono_ end;
            } radish;
        } pull;
        Slap_ slap;
        Rock_Paper_Scissors_ rock_Paper_Scissors;
        Ready_Action_ fart;
        Ready_Actions_ kneel_Give;
        Sneeze_ sneeze;
    } squat;
    struct { int back[2], front[2]; } crawl;
    int down;
    // Seven lists of eight steps, one after another, so the same step in the next list is eight
    // ids further on: standard[3] is 76 and carry[3] is 84.
    struct { int standard[8], carry[8], throw_Charge[8], umberlla[8], blow_Bubble[8], lamp[8], gift_Box[8]; } run;
    struct { int standard[4], carry[4], gift_Box[4]; struct { int action[4], end[4]; } gun_Shoot; } dash;
    struct { int standard, carry, gift_Box, slash; Action_End_ gun_Shoot; } brake;
    struct { int standard, umberlla, gift_Box; } slide;
    struct {
        struct { int standard[6], umberlla[6], gift_Box[6]; } back, front;
    } walk;

    struct {
        struct {
            int move[2], jump, action[2];
            Slap_ slap;
            struct { int ready, move[2]; } blow_Bubble;
            Action_End_ slash, gun_Shoot;
        } front;
        struct {
            struct { int standard, front; } idle;
            struct { int up[3], down[3]; } move;
            int summit;
            struct { int front[2], back[2]; } action;
            struct { Action_End_ front, back; } kiss;
            struct { Air_Kiss_ front, back; } air_Kiss;
            struct {
                struct { Slap__Exert_ front, back; } exert;
                Slap__Bear_ bear;
            } slap;
            struct { Ready_Action_End_ front, back; } slash;
            struct { Action_End_ front, back; } gun_Shoot;
        } side;
    } climb;

    // In the air and in water.
    struct {
        int standard, carry, throw_Charge, gift_Box, action[2], blow_Bubble;
        Action_End_ slash, gun_Shoot;
    } jump;
    struct {
        // Three steps in standard but a single pose for pocket, so a step number that fits the
        // first must not be added to the second.
        int standard[3], pocket;
        Pocket_ carry, throw_Charge, umberlla;
        int gift_Box;
        Action_End_ slash, gun_Shoot;
    } fly;
    struct {
        struct { int standard, gift_Box; } ready, down;
    } press_Down;
    int tumble, among_Us__Float, umberlla__Float;
    struct { int float_, move, turn, action[2]; } broom_Fly;
    struct { int standard[4], pocket[4], kimono[4]; } plunge;
    struct {
        struct { Pockets_Kimonos_ side, standard; } idle;
        struct {
            // Twice three lists of eight make 48 ids, 327 to 374. At the same step, pocket lies 8
            // after standard and kimono 16 after it.
            struct { int standard[8], pocket[8], kimono[8]; } side, standard;
        } move;
        struct {
            struct { int standard[3], pocket[3], kimono[3]; } side, standard;
        } dash;
    } swim;
    Pockets_Kimonos_ tread_Water;

    // What hands do.
    struct { Pockets_Kimonos_ standard; Pocket_Kimono_ carry; int up[2]; } action;
    Ready_Actions_ eat__Tile;
    struct { Pocket_Slim_Kimono_ standard; Close_Pocket_Slim_Kimono_ front; } greet;
    struct {
        struct Walk_ { int back[6], front[6]; };

        Droop_Pocket_ greet;
        struct {
            Idle_ idle;
            int run[8];
            Walk_ walk;
            Standard_Actions_ jump;
            Pocket_ fly;
            Standards_Ups_ action;
        } front;
        struct { Close_ idle; int run[8]; Walk_ walk; int jump, fly; } middle;
        struct { Idle_ idle; Close_ greet; int run[8]; Walk_ walk; int jump; Pocket_ fly; } back;
    } hand_In_Hand;
    Ready_Action_End_ kiss;
    struct {
        struct {
            Air_Kiss_ standard;
            // Each of these is a whole movement of three poses, so droop.close.ready (524) lies
            // three ids after droop.standard.ready (521), not one.
            struct { Air_Kiss_ standard, close; } droop;
            Air_Kiss_ pocket, slim, kimono;
        } side;
        struct { Air_Kiss_ standard, close, pocket, kimono; } front;
    } air_Kiss;
    struct { Slap__Exert_ exert; Slap__Bears_ bear; } slap;
    struct { int standard[5], close[5]; } clapping;
    struct { Rock_Paper_Scissors_ standard, pocket, kimono; } rock_Paper_Scissors;
    struct {
        // Five directions in five sets of clothes give each gesture 25 ids: victory.standard.front
        // is 599 and like.standard.front is 624. droop.close and close are separate poses, though
        // the last word is the same.
        struct Clothes_ { Gesture_ standard; struct { Gesture_ close; } droop; Gesture_ close, pocket, kimono; };

        Clothes_ victory, like, dislike, ok, heart, fist, horns, i_Love_You, revolution, vulcan_Salute;
        // Without droop and pocket this takes 15 ids, 849 to 863, not the 25 of the gestures
        // above.
        struct { Gesture_ standard, close, kimono; } five_Demands_Not_One_Less;
    } gesture;
    struct {
        struct {
            struct { int right, left; } standard, pocket, slim, kimono;
        } tilt_Head;
    } posture;
    struct {
        struct {
            struct { int ready[2], middle, down; } standard, close;
        } fist;
        struct {
            struct { int ready[2], middle, down, left, right; } standard, close;
        } palm;
    } together;
    struct {
        // A type of cover alone. The Clothes_ of gesture and of eat__Handheld are other types, so
        // a change here doesn't reach them.
        struct Clothes_ { Front_Left_Right_ standard, close, pocket, kimono; };
        struct Slim_    { int standard, slim; };

        Clothes_ mouth;
        struct {
            // Only standard and left have a slim pose, and right is a single one, which makes five
            // ids for each half.
            struct { Slim_ standard, left; int right; } standard, close;
        } ears;
        struct { Front_Left_Right_ standard, close; } eyes;
        Clothes_ right_Eye;
    } cover;
    struct { Ready_Action_ standard, close; } fart;

    // With an item in the hand.
    Ready_Actions_ give;
    struct { int standard, close, pocket; } smell_Flower;
    Pocket_Slim_Kimono_ torch;
    struct {
        struct { int down[3], up[3]; } standard, pocket, slim, kimono;
    } radish;
    struct {
        struct Clothes_ { struct { int idle, action, end; } standard, close; };

        Clothes_ hot_Cross_Bun, gingerbread_Man;
    } eat__Handheld;
    struct {
        struct { Idle_ ready, action; } standard;
        // One pose per clothes in ready but two in action, so no fixed offset leads from one to
        // the other: ready.kimono is 999, action.kimono 1010 and 1011.
        struct { Idle_ ready; Idles_ action; } clink;
    } drink;
    Sneeze_ sneeze;
    struct {
        Idle_ up;
        Pocket_Kimono_ shelter;
        struct {
            Idle_ standard;
            struct { int standard; Close_ droop; int pocket, kimono; } down;
            struct { Action_End_ standard, pocket, close, kimono; } kiss;
        } together;
    } umberlla;
    struct {
        Close_Pocket_Slim_Kimono_ raise;
        struct {
            // Twelve ids, four of ready and eight of action. It is used five times below, for
            // ground and for up and down of back and side, which makes 60.
            struct Hit_ {
                Pocket_Slim_Kimono_ ready;
                struct { int standard[2], pocket[2], slim[2], kimono[2]; } action;
            };

            Hit_ ground;
            struct { Hit_ up, down; } back, side;
        } hit;
    } shoe;
    int broom_Sweep[3], watering;
    struct {
        Idle_ hold;
        Idles_ up;
        // The clothes differ from list to list: down has close but no droop, front has droop but
        // no close, and neither has slim. An offset worked out in one can be wrong in the next.
        struct { int standard[2], close[2], pocket[2], kimono[2]; } down;
        struct { int standard[2], droop[2], pocket[2], kimono[2]; } front;
        Pocket_Slim_Kimono_ back;
        Pockets_Kimonos_ closestool;
    } plunger;
    Ready_Action_ blow_Bubble;
    struct { Ready_Action_ standard, close; } whistle;
    Pocket_Slim_Kimono_ lamp;
    struct { Ready_Action_End_ down, up; } slash;
    Action_End_ gun_Shoot;
    struct {
        struct { int standard[3], close[3], pocket[3], slim[3], kimono[3]; } up, front, change;
    } kendama;
    struct {
        struct { Close_ up, down; int squat; } positive, opposite;
    } japanese_Reign_Title;
    struct { int charge; Standards_Ups_ action; } _throw;

    // Bound to a tile.
    struct Sit_ {
        struct { int standard, umberlla, gift_Box; } idle;
        struct { int standard, gift_Box; } jump;
        int action[2];
    };
    struct Drink__Side_          { Ready_Action_ standard; Ready_Actions_ clink; };
    struct Sneeze__Side_         { int ready, action; Up_Down_ end; };
    struct Japanese_Reign_Title_ { Up_Down_ positive, opposite; };
    struct { Up_Down_ climb; } special;
    // The side takes 50 ids from 1240 and the front 53 from 1290. Only the side has eat and only
    // the front has kiss, so no single offset turns a side pose into its front one.
    struct {
        struct {
            Sit_ standard;
            Ready_Actions_ eat;
            Slap_ slap;
            int clapping[5];
            Rock_Paper_Scissors_ rock_Paper_Scissors;
            int smell_Flower;
            Drink__Side_ drink;
            Sneeze__Side_ sneeze;
            Ready_Action_ blow_Bubble;
            int whistle;
            Ready_Action_End_ slash;
            Action_End_ gun_Shoot;
            Up_Down_ japanese_Reign_Title;
        } side;
        struct {
            Sit_ standard;
            Action_End_ kiss;
            Slap_ slap;
            int clapping[5];
            Rock_Paper_Scissors_ rock_Paper_Scissors;
            int smell_Flower;
            struct { Ready_Action_ standard, clink; } drink;
            Sneeze_ sneeze;
            Ready_Action_ blow_Bubble;
            int whistle;
            Ready_Action_End_ slash;
            Action_End_ gun_Shoot;
            Japanese_Reign_Title_ japanese_Reign_Title;
        } front;
        struct { int standard; } back;
    } sit;
    struct {
        struct Together_ { int ready, middle, up, down; };

        struct { int standard, umberlla, gift_Box; } idle;
        struct { int standard[3], gift_Box[3]; } sleep;
        int action[2];
        Slap_ slap;
        int clapping[5];
        Rock_Paper_Scissors_ rock_Paper_Scissors;
        struct { Together_ fist, palm; } together;
        int smell_Flower;
        Drink__Side_ drink;
        Sneeze__Side_ sneeze;
        Ready_Action_ blow_Bubble;
        int whistle;
        Ready_Action_End_ slash;
        Action_End_ gun_Shoot;
        Japanese_Reign_Title_ japanese_Reign_Title;
    } kneel;
    struct { int idle, action; } kowtow;
    struct {
        struct { Pocket_Slim_Kimono_ idle; } side, front;
    } recline;
    // A movement of its own, from 1415 on, apart from the sleep inside kneel.
    struct {
        struct { int standard, action[2]; } side;
        struct {
            int standard, focus;
            struct { int up[2], down[2]; } action;
            Action_End_ kiss;
            Slap_ slap;
        } front;
    } sleep;
    struct {
        struct { int piss, action, end; struct { int up, down, drop; } tissue; } side, front;
    } defecate;
    struct {
        struct { int in_[2], out_[2]; } climb;
        struct {
            int idle, head_Up, lie[3], switch_;
            struct { int standard[3], side[3], bear; } splash_Water;
            Action_End_ kiss;
            Slap_ slap;
        } down;
        struct {
            Droop_Pocket_Slim_Kimono_ idle;
            Droop_Pocket_ switch_;
            struct {
                int ready;
                struct { int standard[2], side[2]; } action;
                struct { int standard[3], droop[3], pocket[3], slim[3], kimono[3]; } bear;
            } splash_Water;
            struct { int up[2]; } action;
            struct { int ready; struct { Action_End_ stand, down; } action; } kiss;
            struct { Slap__Exert_ exert; Slap__Bears_ bear; } slap;
        } stand;
    } bathtub;
    struct {
        Closes_ action;
        Pockets_Kimonos_ switch_;
        struct {
            struct { Idle_ standard; Close_ gift_Box; } idle;
            Closes_ action;
            struct { int standard[2]; Closes_ droop; int pocket[2], kimono[2]; } switch_;
            struct { Slap__Bears_ bear; } slap;
        } back;
    } shower;
    int swing[3];
    struct { int ready; } armoire;
    struct {
        struct {
            struct { int right, left; } middle, left, right;
        } head;
        // Left comes first here, while right comes first in the heads above: left is 1600 and
        // right 1601.
        struct { int left, right; } kiss;
    } tent;
    struct { Pocket_Slim_ vertical, horizontal; } coffin;
    Standard_Actions_ tourist_Train;
    struct { int front[2], side[2]; } piano;
    struct { int idle, right[2], left[2]; } vibraphone, piano_Glass;
    struct { int idle, crash[2], ride[2], hi_Hats[2], snare[2], floor[2]; } drum_Kit;
    struct { int idle, hit[2]; } temple_Block;
    struct { int idle, dong[2], ka[2]; } taiko;

    // On a mount.
    struct {
        // A Rider_ takes 24 ids, two Way_ of ten and four for jump, so a pose of _2 lies 24 after
        // the same pose of _1. The two of action come first, at 1644, which puts _1.side.run[0] at
        // 1648.
        struct Way_ { int idle, hold, run[8]; };
        struct Rider_ { Way_ side, standard; struct { int up, middle, down[2]; } jump; };

        int action[2];
        Rider_ _1, _2;
    } animal;
    struct { int roar[4]; } horse;
    struct {
        struct { int normal[4], lean[4], jump; } side, standard;
        int action[2];
    } bicycle;
    struct {
        // turbo exists only for the side, so running begins four ids in here but three ids in for
        // standard.
        struct { int idle, normal, turbo, jump, running[4]; } side;
        struct { int idle, normal, jump, running[4]; } standard;
        int action[2];
    } motorcycle;
    struct {
        struct Way_ { int normal, turbo, jump; };

        struct { int idle; Way_ forward, backward; } side;
        Way_ standard;
        int action[2];
    } car;

    Idles_ tv_Remote;
    Close_ trumpet;

    // An id like the others, with its own entry in the layering, where Init turns its enable off.
    int hide;       // nothing is drawn
    // Has to stay the last field: its own number then equals the count of the ids before it, which
    // Pose_Table needs as the width of one kind.
    int number;     // how many poses there are; no pose itself
};

inline constexpr Pose_Ids pose = numbered<Pose_Ids>();
// Fixed points along the tree. A field added or removed before one of them stops the build, and
// the first check that fails shows between which two the change lies. Two fields of equal size
// that trade places pass unnoticed, so their order needs care. For the first check, small.ready is
// 28 and its three actions are 29, 30 and 31.
static_assert(pose.squat.pull.radish.small.action[2] == 31 && pose.climb.side.move.up[0] == 218);
static_assert(pose.tread_Water.kimono[1] == 398 && pose.action.standard.standard[0] == 399);
static_assert(pose.posture.tilt_Head.standard.right == 864 && pose.posture.tilt_Head.standard.left == 865);
static_assert(pose.sit.side.standard.idle.standard == 1240 && pose.animal._1.side.run[0] == 1648);
static_assert(pose.trumpet.close == 1760 && pose.hide == 1761 && pose.number == 1762);
