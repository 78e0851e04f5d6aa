#pragma once
#include "player/state.h"

// What the action key begins for who stands with a thing in the hand.
struct Item_Use : Player__Part {
    // Where another player stands who gets a gift, standing or on one knee, comes under the umbrella, or holds one out.
    static constexpr Vec2 gift{29.5f, 0}, gift_Kneel{26.5f, 0}, shelter{16, 0}, join{12, 0};

    // ---- offering.cpp
    static void Torch();
    static void Lamp();
    static void Radish__Feed__Start();
    static void Eat__Start();  // a bun or a gingerbread man

    // Rules: true if he has left what he did.
    static bool Try_Leave(bool Sideways);  // squatting, looking up, running if so asked, jumping
    static bool Try_Jump();

    // ---- housework.cpp
    static void Shoe__Hit();  // at the first insect in reach, else at the ground
    static void Watering();
    static void Plunger();  // into the toilet, if there is one

    // ---- kendama.cpp
    static void Kendama();

    // ---- gadgets.cpp
    static void Tv_Remote__Start();
    // What the screens of the remote control and the trumpet make him do.
    static void Tv_Remote__2();
    static void Trumpet__Blow__1();
    static void Trumpet__Blow__End();
};

// Their rules, for the list of families.
void Offering__Handlers(Player__Handlers& on);
void Umbrella__Handlers(Player__Handlers& on);
void Housework__Handlers(Player__Handlers& on);
void Kendama__Handlers(Player__Handlers& on);
void Gadget__Handlers(Player__Handlers& on);
