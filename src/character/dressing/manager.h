#pragma once
#include <array>
#include <string>
#include <string_view>

#include "engine/ids.h"
#include "engine/object.h"

// What a character wears and holds: an item for each type of dressing.
using Outfit = std::array<int, 13>;

struct Dressing__Manager {
    Obj obj;
    static bool Term__Light__Middle(const Outfit&);                   // its hat shines,
    static bool Term__Light__Small(const Outfit&);                    // or what it holds
    static bool Term__Foot__Footstep__Sound__Geta(const Outfit&);     // wooden clogs,
    static bool Term__Body__Footstep__Sound__Leather(const Outfit&);  // or leather soles
};

struct Dressing_Types {
    int face, head, hat, body, foot, handheld;
    struct {
        int head, body, hair, eyeball, eyelid, nose, mouth;
    } _color;
    int number;
};
// What can be done with a thing in the hand, or with an empty one.
struct Handheld_Actions {
    int greet, hand_In_Hand, kiss, air_Kiss, slap, clapping, rock_Paper_Scissors;
    struct {
        int victory, like, dislike, ok, heart, fist, horns, i_Love_You, revolution, vulcan_Salute,
            five_Demands_Not_One_Less;
    } gesture;
    struct {
        int tilt_Head;
    } posture;
    struct {
        int fist, palm;
    } together;
    struct {
        int mouth, ears, eyes, right_Eye;
    } cover;
    int fart;
    struct {
        int stand, squat;
    } give;
    int smell_Flower, torch, radish;
    struct {
        int hot_Cross_Bun;
    } eat;
    int drink, tissue;
    struct {
        int close, open;
    } umberlla;
    struct {
        int slipper;
    } shoe;
    int broom, watering, tv_Remote, lamp, plunger, blow_Bubble, whistle, slash, gun_Shoot, trumpet, kendama,
        japanese_Reign_Title;
    struct {
        int squat, up, on_Border;
    } pick_Down;
    int number;
};

// Outfits as worlds and rooms have them: a key and an item for each type, "Hat:…,Body:…".
struct _Dressing {
    static constexpr Dressing_Types _type = numbered<Dressing_Types>();
    static constexpr struct { Handheld_Actions _action; } _handheld{numbered<Handheld_Actions>()};
    static bool Term__Handheld__Action(int Handheld_Id, int Action_Id);  // this item allows it

    static Outfit Defaults();
    static std::string Id_To_String(const Outfit&);
    static void String_To_Id(Outfit&, std::string_view);  // a type that is missing there gets its default
};

// About an item in the hand.
struct Dressing__Term__Handheld {
    static constexpr bool Standard(int I) { return I == 0; }          // the plain empty hand
    static constexpr bool Empty(int I) { return 0 <= I && I <= 28; }  // one that has something to do
    static bool Umberlla__Close(int I);
    static bool Umberlla__Open(int I);
    static bool Pumpkin_Lantern(int I);
    static bool Gift_Box(int I);
};
struct Dressing__Term {
    static bool Among_Us(const Outfit&);  // the whole costume
};
