#pragma once
#include "character/looks/bath.h"
#include "player/tiles/occupant.h"
#include "world/grid/manager.h"

// ---- bathtub.cpp
struct Player__State__Special__Tile__Bath__Bathtub : Player__Part {
    static void Climb__In();
};
void Bathtub__Handlers(Player__Handlers& on);

// ---- shower.cpp
struct Player__State__Special__Tile__Bath__Shower : Player__Part {
    static void Standard__Idle__Standard();
};
void Shower__Handlers(Player__Handlers& on);

// ---- for both

// The first guest for whom the rule holds in the tub or shower that covers the next cell to that side.
template <class Rule>
Actor* Fellow_Bather(int Dir, Rule&& rule) {
    constexpr int front = _Tile::depth.front;
    const auto next = mag->tile->Origin(Special::Beside(Dir), front);
    for (Actor* guest : guests()) {
        const auto his = mag->tile->Origin(Bath__Cell(*guest), front);
        if (rule(*guest) && his.x == next.x && his.y == next.y) return guest;
    }
    return nullptr;
}

// To a partner, if there is one: the player turns to him and, with the hand for it, knows whom he kisses.
inline bool Try_Turn_To(const Actor* Partner, int Dir) {
    if (!Partner) return false;
    now()._kiss.id_Name = Partner->name;
    ply().Direction(Dir);
    return true;
}
