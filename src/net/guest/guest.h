#pragma once
#include "character/actor.h"
#include "net/guest/arrow.h"
#include "net/guest/profile.h"
#include "net/guest_manager.h"
#include "world/grid/spot.h"

// For what somebody can have done by now. After a stall of ten seconds all of it arrives at once.
struct Allowance {
    bool Spend(float Seconds, float At_Once = 12) {
        const bool can = ahead + Seconds <= At_Once;
        if (can) ahead += Seconds;
        return can;
    }
    void _Update() { ahead = std::max(ahead - frame_time(), 0.f); }

private:
    float ahead = 0;  // seconds of work for which there was no time yet
};

// Another player, as this device shows him. He is told his states, and now and then his place and speed; in between he
// goes on by himself.
struct Guest__Main : Actor {
    ~Guest__Main() { Guest__Leave(*this); }

    Obj obj;
    Profile account;
    Guest__Cursor cursor;
    std::optional<Spot> cell;  // that he has taken: a seat, a bed, a tent
    float pulled = 0;          // for so long his place is what his leader has said
    Vec2 told;                 // his place by his own word: from there his hands reach
    Allowance hands, corrections, words;

    void Init(const Guest__Manager::Snapshot&, int Depth_Id);
    void _Update();
    void Name_Refresh();
    void Release();  // he is gone: all that he held is free again

    void Position(Vec2 Pos);  // his body is there at once, and his figure soon
    void Pull(Vec2 Pos);      // the same, by his leader's word
    void Refresh();           // the figure, or the arrow

    // ---- states.cpp

    void To(int S);  // as he says
    void State__Update();

    // ---- holding.cpp

    void Pick_Up(int Kd, int Od, int Parent_Id);
    void Ride(int Kd, int Od, int Parent_Id);
    bool Term__Rides() const { return mounted && objects.c; }
    bool Term__Rides(int Kd, int Parent_Id) const {
        return Term__Rides() && objects.kind_Id == Kd && objects.parent_Id == Parent_Id;
    }
    void Ride__End(Vec2 Pos, int Dir, std::optional<Vec2> Spd = {});
    void Let_Go();  // of what he carries or rides, here

private:
    void Begin(int S);

    // How far the figure is behind the body, and in what time it will have caught up.
    Vec2 lag;
    float lag_Time = 0;
    bool mounted = false;  // his body has the size of a ride
};

bool Term__Repeats(int S);           // it begins anew when it is told again
bool Term__Led(const Actor& Guest);  // by the player, whose device then moves him
