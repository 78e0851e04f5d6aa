#pragma once
#include <array>
#include <bitset>
#include <string>
#include <vector>

#include "engine/ids.h"
#include "engine/vec.h"
// clang-format off

// What can be done with a thing in the hand, or with an empty one.
struct Handheld_Actions {
    int greet, hand_In_Hand, kiss, air_Kiss, slap, clapping, rock_Paper_Scissors;
    struct {
        int victory, like, dislike, ok, heart, fist, horns, i_Love_You, revolution, vulcan_Salute,
            five_Demands_Not_One_Less;
    } gesture;
    struct { int tilt_Head; } posture;
    struct { int fist, palm; } together;
    struct { int mouth, ears, eyes, right_Eye; } cover;
    int fart;
    struct { int stand, squat; } give;
    int smell_Flower, torch, radish;
    struct { int hot_Cross_Bun; } eat;
    int drink, tissue;
    struct { int close, open; } umberlla;
    struct { int slipper; } shoe;
    int broom, watering, tv_Remote, lamp, plunger, blow_Bubble, whistle, slash, gun_Shoot, trumpet, kendama,
        japanese_Reign_Title;
    struct { int squat, up, on_Border; } pick_Down;
    int number;
};

// The ways in which everything is held,
struct Handheld_Common_States {
    int idle;
    struct { int _1, _2; } stun;
    int pick, squat, tumble, down;
    struct { int _1, _2, _3, _4, _5, _8; } run;
    int dash, brake, slide;
    struct { int back, front; } walk;
    struct { struct { int common, summit; } side; } climb;
    int jump, fly;
    struct { int ready, down; } press_Down;
    struct { int large, small; } action;
    int stand, slant;
    struct { struct { int standard, jump; } side; struct { int standard, kiss; } front; } sit;
    int kneel;
    struct { struct { int action; } side; struct { int action, end; } front; } defecate;
    int tourist_Train, number;
};

// and those of a thing's own actions.
struct Handheld_Plus_States {
    struct Ready__Action_ { int ready, action; };
    struct Up__Down_ { int up, down; };
    struct { int squat_Kneel_Ready; } give;
    struct { int side, front; } smell_Flower;
    struct { int action; } torch;
    struct { struct { int action, end; } pull; struct { int down, up; } feed; } radish;
    int hot_Cross_Bun, gingerbread_Man;
    Ready__Action_ drink;
    struct {
        struct { Ready__Action_ standard; struct { int action; } sit_Front; } sneeze;
        struct { int side, front; } defecate;
    } tissue;
    struct { int up, air_Float; } umberlla;
    struct {
        int raise;
        struct { Ready__Action_ ground; struct { Ready__Action_ up, down; } back, side; } hit;
    } shoe__Hit;
    struct { int sweep; struct { int _float, move, turn; } fly; } broom;
    int watering_Can;
    struct { int hold, up; Ready__Action_ down; int front, back, closestool; } plunger;
    struct { struct { int side_Ready; } blow_Bubble; } bottle_Bubble;
    struct { Ready__Action_ standard; int side, front; } whistle;
    int trumpet;
    struct { Ready__Action_ down, up; int brake, sit_Front_Ready; Ready__Action_ climb__Side__Back; } slash;
    struct { int front, back; } gun_Shoot;
    struct { int standard; } kendama;
    struct { Up__Down_ positive, opposite; } japanese_Reign_Title;
};

inline constexpr struct _Handheld {
    struct { struct { int back = 0, front = 1; } depth; } trilinear;       // its light lies behind it or over it
    Handheld_Actions _action = numbered<Handheld_Actions>();
    struct {
        struct { int common = 0, plus = 1, number = 2; } type;
        Handheld_Common_States common = numbered<Handheld_Common_States>();
        struct {
            Handheld_Plus_States _id = numbered<Handheld_Plus_States>();
            int number = 11;                                               // of them, at most, for one thing
        } plus;
    } __state;
} _handheld;
// clang-format on

// A thing that can be held.
struct Handhelds {
    struct {  // its icon
        std::string sprite_Name;
        int size = 0;  // in cells
        float angle = 0;
        Vec2 scale{1, 1};
        struct {
            std::string string_;
            int font_Type = 0;
        } text;
    } slot;
    struct {
        std::string sprite_Name;
        int size = 0;
        bool depth_Custom = false;  // its parts are layered by a rule of its own
        struct {
            Vec2 position;
            int depth = 0;
        } trilinear;
    } sprite;
    std::bitset<_handheld._action.number> actions;
    struct {
        Vec2 position;
    } pivot;
    struct {
        int common = 0, plus = 0;  // its two sets of places
    } state;
};

// Where a thing lies in the hand.
struct Handheld_Place {
    Vec2 position;
    float angle = 0, scale = 1;  // a scale of -1 mirrors it
};

using Common_Places = std::array<Handheld_Place, _handheld.__state.common.number>;
using Plus_Places = std::array<Handheld_Place, _handheld.__state.plus.number>;

namespace _Dressing {
inline constexpr auto& _handheld = ::_handheld;
inline std::vector<Handhelds> handhelds;
inline std::vector<Common_Places> handheld_Commons;
inline std::vector<Plus_Places> handheld_Pluses;
inline bool Term__Handheld__Action(int Handheld_Id, int Action_Id) { return handhelds[Handheld_Id].actions[Action_Id]; }
const Handheld_Place& Place_In_Hand(int H, int State_Type, int S);  // as at rest, if the action is not its own
}
