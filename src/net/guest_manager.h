#pragma once
#include <span>
#include <string>
#include <vector>

#include "engine/object.h"

struct Carried_Light {
    Vec2 position;
    int level;
};  // _Tile::light

// The others in the room, in the order in which they came (guest/manager.cpp). A name that nobody has does nothing.
struct Guest__Manager {
    // Somebody as a newcomer first sees them.
    struct Snapshot {
        std::string name;
        Vec2 position;
        int direction = 1, state = 0;
        int kind_Id = -1, object_Id = -1, parent_Id = -1;  // what they carry or ride
        std::string dressing;

        static Snapshot Of(const struct Actor&);
    };
    static constexpr int most = 9;

    Obj obj;
    void Add(const Snapshot&);           // a guest then asks the host who that is
    void Remove(std::string_view User);  // with a notice
    void Clear();                        // without
    void _Update();

    struct Guest__Main* Find(std::string_view User) const;
    bool Term__Guest(int I) const { return I >= 0 && I < std::ssize(list); }
    struct Profile* Account(std::string_view User);  // `Name_Refresh` after a change
    void Name_Refresh();
    void Dressing_Set(std::string_view User, int Type, int I);
    // He has this cell now, and no other, or has left it. Who hasn't met him yet is told again.
    void Tile__Lock(std::string_view User, struct Spot At, bool Enable_);

    std::span<const Carried_Light> Lights() const { return lights; }  // of their hats and hands
    void Handheld_Trilinear_Refresh();                                // the glow of what they hold, by day and night

private:
    void Drop(Guest__Main&);

    std::vector<Guest__Main*> list;
    std::vector<Carried_Light> lights;
};
