/*
 * Gives each state of a character its own number, by laying the states out as a tree of int
 * members that are counted from 0 in the order of declaration. The helper structs at the top are
 * short runs of numbers that several branches share. The body's own states and those with items
 * take 0 to 519, those on tiles 520 to 909, mounts 910 to 1078 and the items with a screen 1079 to
 * 1085. The asserts at the end hold these borders in place.
 */
#pragma once
#include "engine/ids.h"
// clang-format off

// What a character is doing: _id.sit.side.idle.shy. Peers send these numbers and tables are indexed by them, so the
// order is fixed. Questions about these states are sets: term.h.
struct Character__State__Id {
    // A helper's definition takes no numbers, only members declared with it do. Widening one moves
    // all that follows its first use: with a fourth member in Idle_, idle.carry.standard would go
    // from 3 to 4, and everything behind it would shift further.
    struct Two_                       { int _1, _2; };
    struct Idle_                      { int standard, shy, helpless; };
    struct Ready_Action_              { int ready, action; };
    struct Ready_Action_End_          { int ready, action, end; };
    // Begins like Ready_Action_End_ and puts combo last, so ready, action and end have the same
    // distances in both.
    struct Ready_Action_End_Combo_    { int ready, action, end, combo; };
    struct Action_End_                { int action, end; };
    struct Action_End_Combo_          { int action, end, combo; };
    struct Front__Left__Right_        { int front, left, right; };
    struct Gesture_                   { int front, up, down, left, right; };
    struct Slap__Exert_               { Ready_Action_End_ _1, _2; };
    struct Slap__Bear_                { Two_ _1, _2; };
    // Ten numbers, six for exert and then four for bear: squat.slap fills 30 to 39, and
    // squat.rock_Paper_Scissors starts at 40.
    struct Slap_                      { Slap__Exert_ exert; Slap__Bear_ bear; };
    // The underscore is there because static is a keyword. With two numbers for ready the whole
    // takes five.
    struct Rock_Paper_Scissors_       { struct { int _static, animation; } ready; int rock, paper, scissors; };
    // Not a shortened Sneeze_ that could be swapped for it: end.up is 3 after the first number
    // here but 6 after it there, because middle, left and right come between.
    struct Sneeze__Side_              { Ready_Action_ action; struct { int standard, up, down; } end; };
    struct Sneeze_ {
        Ready_Action_ action;
        struct { int standard, middle, left, right, up, down; } end;
    };
    struct Move_                      { int standard, fast; };
    struct Together_                  { int ready, middle, up, down; };
    struct Up_Down_                   { int up, down; };

    // On the character's own feet and hands.
    struct { Idle_ standard, carry; } idle;
    struct { Two_ standard, carry; } stun;
    struct {
        struct { int up, down, change; } handheld;
        Up_Down_ objects;
    } pick;
    // Looks that also exist for a standing character have numbers of their own here:
    // squat.fart.ready is 45 and fart.ready is 395. A rule for both has to name both.
    struct {
        // Each element of the array counts like a member. small takes 19 for ready and 20 to 23
        // for action, large begins at 24, and so its action[0] is the 25 that the first assert
        // expects. The single end, 29, follows both sizes.
        struct Radish_ { int ready, action[4]; };

        Idle_ idle;
        int action;
        struct {
            struct { Radish_ small, large; int end; } radish;
        } pull;
        Slap_ slap;
        Rock_Paper_Scissors_ rock_Paper_Scissors;
        Ready_Action_ fart, kneel_Give;
        Sneeze_ sneeze;
    } squat;
    struct { Idle_ standard, carry; int throw_Charge; } look_Up;
    int down;
    struct { int standard, carry, throw_Charge; Action_End_ blow_Bubble; } run;
    struct { int standard, carry, slash; Action_End_ gun_Shoot; } dash;
    struct { int standard, carry; } dash_Slide;
    // Do not step from dash to brake by adding 7. It works from standard, 70 to 77, up to
    // gun_Shoot.action, 73 to 80, but gun_Shoot.end, 74, would land on slide, 81, since brake has
    // one number for the shot and dash has two.
    struct { int standard, carry, slash, gun_Shoot; } brake;
    int slide;

    struct {
        struct { int idle, walk, run; } up, down;
    } stair;
    // front fills 88 to 121 and side 122 to 174. Their shapes differ, as side splits many of its
    // looks into front and back, so one cannot be reckoned from the other.
    struct {
        struct {
            struct { int idle; Move_ move; } free;
            struct {
                struct { int standard, side; } idle;
                struct { Move_ up, down; } move;
            } vertical;
            int jump, action;
            Slap_ slap;
            struct {
                int ready;
                Action_End_ idle;
                struct { Action_End_ free, up, down; } move;
            } blow_Bubble;
            Action_End_ slash, gun_Shoot;
        } front;
        struct {
            struct { int standard, shy, helpless, front, back; } idle;
            struct { Move_ up, down; } move;
            struct { int keep, idle; } summit;
            struct { int front, back; } action;
            struct { Action_End_Combo_ front, back; } kiss;
            struct {
                struct { Ready_Action_End_Combo_ front, back; } side;
            } air_Kiss;
            struct {
                struct { Slap__Exert_ front, back; } exert;
                Slap__Bear_ bear;
            } slap;
            struct { Ready_Action_End_ front, back; } slash;
            struct { Action_End_ front, back; } gun_Shoot;
        } side;
    } climb;

    struct { int standard, carry, throw_Charge, action; Action_End_ blow_Bubble, slash, gun_Shoot; } jump;
    // Names that share a declaration are numbered from left to right: slash takes 188 and 189,
    // gun_Shoot 190 and 191.
    struct { int standard, carry, throw_Charge; Action_End_ slash, gun_Shoot; } fly;
    struct { int ready, down, spring, end; } press_Down;
    int tumble, among_Us__Float, umberlla__Float;
    struct {
        struct Facing_ { int standard, side; };

        int start;
        Facing_ move, _float;
        int action;
    } broom_Fly;
    int plunge;
    struct {
        // side comes before standard here, the reverse of Facing_ in broom_Fly: swim.move.side is
        // 208 and swim.move.standard 209, but broom_Fly.move.standard is 200 and its side 201.
        struct { int side, standard; } idle, move, dash;
    } swim;
    int tread_Water;

    struct { int standard, carry, up; } action;
    Ready_Action_ eat__Tile;
    struct {
        struct { int normal, fast; } standard, front;
    } greet;
    // Sorted first by the place in the chain, then by what is done there, from 222 to 286. The
    // front place is split once more, and its two halves do not have the same members.
    struct {
        struct Direction { int standard, up, front, back; };
        struct Stair_    { struct { int idle, walk; } up, down; };
        struct Jump_     { int standard, action; };
        struct Shake_    { int initiative, passive; };

        int greet;
        struct {
            struct { int idle, run; Stair_ stair; Jump_ jump; int fly; struct { int standard, up; } action; } _front;
            struct { int idle; Shake_ shake; int run; Jump_ jump; int fly, action; } back;
        } front;
        struct { Direction idle; Shake_ shake; Direction run; Stair_ stair; Direction jump, fly; } middle;
        // greet stands in the midst of this place, so its distance from middle is not constant:
        // idle.standard goes from 242 to 264, which is 22, but run.standard goes from 248 to 271,
        // which is 23.
        struct { Direction idle; Shake_ shake; int greet; Direction run; Stair_ stair; Direction jump, fly; } back;
    } hand_In_Hand;
    Ready_Action_End_Combo_ kiss;
    struct { Ready_Action_End_Combo_ side, front; } air_Kiss;
    Slap_ slap;
    Action_End_ clapping;
    Rock_Paper_Scissors_ rock_Paper_Scissors;
    struct {
        // Eleven gestures of five numbers each, 316 to 370. Within them the stride is even:
        // victory.front is 316, like.front 321, dislike.front 326.
        Gesture_ victory, like, dislike, ok, heart, fist, horns, i_Love_You, revolution, vulcan_Salute,
            five_Demands_Not_One_Less;
    } gesture;
    struct {
        struct { int right, left; } tilt_Head;
    } posture;
    // palm has six numbers here, but only four in kneel.together, where left and right are
    // missing.
    struct { Together_ fist; struct { int ready, middle, up, down, left, right; } palm; } together;
    struct {
        Front__Left__Right_ mouth;
        struct { int standard, left, right; } ears;
        Front__Left__Right_ eyes, right_Eye;
    } cover;
    Ready_Action_ fart;

    // With an item in the hand.
    Ready_Action_ give;
    int smell_Flower, torch;
    struct {
        struct {
            struct { int idle, forward, backward; } down, up;
        } feed;
    } radish;
    struct {
        struct { int idle, ready, action, end; } hot_Cross_Bun, gingerbread_Man;
    } eat__Handheld;
    struct {
        Ready_Action_ standard;
        // A clink made on foot can go on to a combo; Drink_, which sit.side and kneel use, has no
        // number for that.
        struct { int ready; struct { int standard, combo; } action; } clink;
    } drink;
    Sneeze_ sneeze;
    struct {
        struct { int up, open; } close;
        struct { int up, close, shelter; } open;
        struct { Idle_ standard, down; Action_End_ kiss; } together;
    } umberlla;
    struct {
        int raise;
        struct {
            // up and down take four numbers each, so back fills 446 to 453 and side 454 to 461,
            // after the four of ground.
            struct Way_ { Ready_Action_End_Combo_ up, down; };

            Ready_Action_End_Combo_ ground;
            Way_ back, side;
        } hit;
    } shoe;
    struct { int action, combo, idle; } broom_Sweep;
    int watering;
    struct { int hold; Two_ up, down, front; int back; Ready_Action_ closestool; } plunger;
    Ready_Action_End_ blow_Bubble, whistle;
    int lamp;
    struct {
        struct { int ready; struct { int standard, forward; } action; int end; } down, up;
    } slash;
    Action_End_ gun_Shoot;
    // The three parts are six, seven and five numbers long, 493 to 498, 499 to 505 and 506 to 510.
    // There is no common stride, so take their members by name.
    struct {
        struct { int idle, up, end; struct { int front; Two_ down; } to; } up;
        struct { int idle, up, end; struct { int up, down; Two_ front; } to; } front;
        struct { int idle, up, end; struct { int up, front; } to; } down;
    } kendama;
    struct {
        struct { int up, down, squat; } positive, opposite;
    } japanese_Reign_Title;
    // throw is a keyword, hence the underscore. This is the end of the first great block:
    // action.up is 519, and the next state has to be sit.side.idle.standard.
    struct { int charge; struct { int standard, up; } action; } _throw;

    // Bound to a tile.
    struct Drink_                { Ready_Action_ standard, clink; };
    struct Japanese_Reign_Title_ { Up_Down_ positive, opposite; };
    // side takes 520 to 565 and front 566 to 618. They run alike only as far as action, 524 and
    // 570; then side goes on with eat and front with kiss.
    struct {
        struct {
            Idle_ idle;
            int jump, action;
            Ready_Action_ eat;
            Action_End_ clapping;
            Slap_ slap;
            Rock_Paper_Scissors_ rock_Paper_Scissors;
            int smell_Flower;
            Drink_ drink;
            Sneeze__Side_ sneeze;
            Ready_Action_End_ blow_Bubble;
            Action_End_ whistle;
            Ready_Action_End_ slash;
            Action_End_ gun_Shoot;
            Up_Down_ japanese_Reign_Title;
        } side;
        struct {
            Idle_ idle;
            int jump, action;
            Action_End_Combo_ kiss;
            Action_End_ clapping;
            Slap_ slap;
            Rock_Paper_Scissors_ rock_Paper_Scissors;
            int smell_Flower;
            struct {
                struct { struct { int front, side; } ready; int action; } standard;
                Ready_Action_ clink;
            } drink;
            Sneeze_ sneeze;
            Ready_Action_End_ blow_Bubble;
            Action_End_ whistle;
            Ready_Action_End_ slash;
            Action_End_ gun_Shoot;
            Japanese_Reign_Title_ japanese_Reign_Title;
        } front;
    } sit;
    struct {
        Idle_ idle;
        int sleep, action;
        Ready_Action_ eat;
        Action_End_ clapping;
        Slap_ slap;
        struct { Together_ fist, palm; } together;
        Rock_Paper_Scissors_ rock_Paper_Scissors;
        int smell_Flower;
        Drink_ drink;
        Sneeze__Side_ sneeze;
        Ready_Action_End_ blow_Bubble;
        Action_End_ whistle;
        Ready_Action_End_ slash;
        Action_End_ gun_Shoot;
        Japanese_Reign_Title_ japanese_Reign_Title;
    } kneel;
    struct { int idle, action; } kowtow;
    struct {
        struct { Idle_ idle; int sleep; } side, front;
    } recline;
    struct {
        struct { Idle_ idle; int action; } side;
        struct {
            struct { Idle_ idle; int focus; } _front;
            struct { Idle_ idle; int focus; Up_Down_ action; } side;
            int roll;
            Action_End_Combo_ kiss;
            Slap_ slap;
        } front;
    } sleep;
    // One type serves both facings, so each look in front lies 11 above the same look in side:
    // idle.standard is 713 and 724, tissue.drop 723 and 734.
    struct {
        struct {
            Idle_ idle;
            int piss, action, end;
            struct { int get, brush, up, down, drop; } tissue;
        } side, front;
    } defecate;
    struct {
        struct Splash_Water_ { int standard, side; Action_End_ bear; };

        struct { int in_, out_; } climb;
        struct {
            Idle_ idle, lie;
            // switch is a keyword, which is why the name ends in an underscore.
            int sleep, switch_;
            Splash_Water_ splash_Water;
            int roll;
            Action_End_Combo_ kiss;
            Slap_ slap;
        } down;
        struct { int stand, down; } to;
        struct {
            Idle_ idle;
            int switch_;
            Splash_Water_ splash_Water;
            int look_Up, action_Up;
            // One ready, 775, leads to both actions: stand takes 776 to 778 and down 779 to 781.
            struct { int ready; struct { Action_End_Combo_ stand, down; } action; } kiss;
            Slap_ slap;
        } stand;
    } bathtub;
    struct {
        struct Switch_ { int on, off; };
        // Adds a level to the path but no number, so that it reads slap.bear as it does with
        // Slap_.
        struct Bear_   { Slap__Bear_ bear; };

        struct { Idle_ idle; int action; Switch_ switch_; Bear_ slap; } standard;
        struct { int idle, action; Switch_ switch_; Bear_ slap; } back;
        Ready_Action_End_Combo_ kiss;
        struct { Slap__Exert_ exert; } slap;
    } shower;
    int swing, rocking_Horse;
    struct { int climb, ready, hide, move; } armoire;
    struct {
        struct Place_ { int middle, left, right; };
        struct Look_  { Idle_ middle, left, right; };

        struct { int in_, out_; Place_ hide, head; } small;
        struct {
            int in_, out_;
            Place_ hide;
            struct {
                // kiss names right before left, 848 and 849, while Place_ and Look_ have left
                // before right. An index taken from those would pick the wrong side.
                struct { Look_ idle; struct { int right, left; } kiss; } middle;
                struct { Look_ idle; Action_End_Combo_ kiss; } left, right;
            } head;
        } middle;
    } tent;
    struct {
        struct { int ready, close, open; } vertical;
        struct { Up_Down_ climb; int ready, close, open; } horizontal;
    } coffin;
    struct { int standard, action; } tourist_Train;
    struct {
        struct { int idle, _1, _2; } front, side;
    } piano;
    struct { int idle, right, left; } vibraphone, piano_Glass;
    struct { int idle, crash, ride, hi_Hats, snare, floor; } drum_Kit;
    struct { int idle; Two_ hit; } temple_Block;
    struct { int idle; Two_ dong, ka; } taiko;

    // On a mount.
    struct Swim_     { int idle, normal, fast; };
    struct Leap_     { int up, middle, down; };
    // Eighteen numbers for each animal declared with it: pig starts at 910 and sheep at 928. cow
    // does not follow at 946, because horse lies between them with 24 of its own, so cow starts at
    // 970.
    struct Livestock {
        Up_Down_ climb;
        struct { int idle, hold, walk, run; } side, standard;
        int look, action;
        Swim_ swim;
        Leap_ jump;
    };
    Livestock pig, sheep;
    struct {
        struct Animation_ { int start, loop, end; };

        Up_Down_ climb;
        struct { int idle, hold, trot, gallop; } side, standard;
        int look;
        Animation_ leg;
        int action;
        Animation_ roar;
        Swim_ swim;
        Leap_ jump;
    } horse;
    Livestock cow;
    struct {
        Up_Down_ climb;
        struct { int idle, hold, look, walk, run; } side, standard;
        int action;
        Swim_ swim;
        Leap_ jump;
    } deer;
    struct {
        struct Eyes_ { int standard, eyes; };

        Up_Down_ climb;
        // idle and hold take two numbers each here, so walk is not two places after idle.standard
        // as it is in Livestock, but four.
        struct { Eyes_ idle, hold; int walk, run; } side, standard;
        Eyes_ look;
        int action;
        Swim_ swim;
        Leap_ jump;
    } alpaca;
    struct {
        struct { int idle, normal, lean, brake, jump; } side, standard;
        int action;
    } bicycle;
    struct Stop_  { int ground, air; };
    struct Speed_ { int normal, turbo; };
    struct {
        struct { Stop_ idle; int brake; Speed_ operate; struct { int idle, normal, turbo; } jump; } side, standard;
        int action;
    } motorcycle;
    // side has twelve numbers, since operate and jump tell forward from backward, and standard has
    // eight. With action last, the car fills 1058 to 1078.
    struct {
        struct {
            Stop_ idle;
            int brake;
            struct { Speed_ forward, backward; } operate;
            struct { int idle; Speed_ forward, backward; } jump;
        } side;
        struct { Stop_ idle; int brake; Speed_ operate; struct { int idle, normal, turbo; } jump; } standard;
        int action;
    } car;

    // Items with a screen of their own.
    struct { int ready, _1, _2; } tv_Remote;
    struct { int idle; struct { int _1, _2, end; } blow; } trumpet;

    // Has to stay the last member. Counting from 0 gives it exactly the number of states before
    // it: the last state is 1085, so this is 1086. A state declared below it would not be counted.
    int number;     // how many states there are; no state itself
};

// A constant for the compiler, so the numbers can be used in static_assert and in other constant
// expressions.
inline constexpr Character__State__Id _id = numbered<Character__State__Id>();
// These look at the borders of the blocks and a few points within them. An added or removed state
// shifts what follows and stops the build, but two states that change places between the checked
// points go unnoticed.
static_assert(_id.squat.pull.radish.large.action[0] == 25 && _id.kiss.ready == 287 && _id._throw.action.up == 519);
static_assert(_id.sit.side.idle.standard == 520 && _id.pig.climb.up == 910 && _id.trumpet.blow.end == 1085);
static_assert(_id.number == 1086);
