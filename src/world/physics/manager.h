#pragma once
#include <cmath>
#include <optional>

#include "core/base_constants.h"
#include "engine/object.h"
#include "world/physics/body.h"

// What moves bodies through the tiles. There is no list of them: each owner steps its own, once a frame, in the order
// of step.cpp.
struct Physics__Manager : Physics_Ids {
    using Physics = Physics_Body;
    using _Tiles = Physics_Cell;
    Obj obj;

    static void Init();  // detect.cpp: after the catalogue of tiles

    static void _New(Physics& Phy, Vec2 Pivot, float W, float H);
    static void Collider__Set(Physics& Phy, Vec2 Pivot, float W, float H);

    static void Clear_Prev(Physics& Phy);
    static void Clear_Check(Physics& Phy);
    static void Speed_Limit(Physics& Phy);
    static void Position_Check(Physics& Phy) { Phy.position._world.check = Phy.position.world + Phy.speed.add; }
    static void Position_New(Physics& Phy);
    static void Position_End(Physics& Phy);

    // ---- borders.cpp, slopes.cpp

    static void Border_Left(Physics& Phy);
    static void Border_Right(Physics& Phy);
    static void Border_Top(Physics& Phy);
    static void Border_Bottom(Physics& Phy) {
        Border_Bottom_Plane(Phy);
        Border_Bottom_Slope(Phy);
    }
    static void Border_Bottom_Plane(Physics& Phy);
    static void Border_Bottom_Slope(Physics& Phy);
    // Along a slope, up or, if Is_Down, down: then slope.movement is set, and no border needs to be looked for.
    static void Slope(Physics& Phy, bool Is_Down);
    static void Collide_Set(bool& Contact, bool& Offset, Physics::_Border& Border, float Margin, bool Contact_Bool) {
        Offset = true;
        Border.value = Margin;
        Contact |= Contact_Bool;
    }

    // ---- conveyor.cpp

    static void Conveyor_Prev_Horizontal(Physics& Phy);
    static void Conveyor_Prev_Vertical(Physics& Phy);
    static void Conveyor_Prev_Speed_Add(Physics& Phy);
    static void Conveyor_Check(Physics& Phy, int Timing = _timeing.check);
    static void Border_Conveyor(Physics& Phy);
    static void Border_Conveyor_Offset(Physics& Phy);
    static bool Term_Contact_Interact(const Physics& Phy, int Timing, int Tile_, int L, int Interact);  // of a cell

    // ---- manager.cpp

    static void Gravity__Update(Physics& Phy, float Gravity, float Limit);  // Limit: the fastest fall, below 0
    static void Friction__Update(Physics& Phy, float Decelerate);
    static void Grounded_Speed_Y_Zero(Physics& Phy, float Spd) {
        if (std::abs(Phy.speed.y) < Spd) Phy.speed.y = 0;
    }
    static void Covered__Check(Physics& Phy);

    // ---- buried.cpp

    // Nobody stays in solid ground: whom it covers is put on the first free place above, or else beside. Who leaves
    // something that stands in a wall is put beside, if that is close by.
    enum class Way_Out { above, beside };
    static bool Term__Buried(const Physics& Phy);
    static void Position_Free(Physics& Phy, Way_Out First = Way_Out::above);

    // ---- place.cpp

    // For a body that is put somewhere: onto the floor below it; out of a slope; out of what its new, larger box
    // reaches into.
    static void Position_Bottom_Offset(Physics& Phy);
    static void State__Start__Position__Offset(Physics& Phy, int Offset_Y);
    static void State__Special__Objects__Start__Position__Offset(Physics& Phy);

    // ---- manager.cpp

    // A place seen from a body: x counts to where it faces, or with Dir -1 behind it. `_`: to the side Dir, however it
    // faces.
    static Vec2 Position_Offset_(const Physics& Phy, Vec2 Offset, int Dir) {
        return Phy.position.world + Vec2{Offset.x * Dir, Offset.y};
    }
    static Vec2 Position_Offset(const Physics& Phy, Vec2 Offset, int Dir = 1) {
        return Position_Offset_(Phy, Offset, Dir * Phy.direction);
    }
    static Spot Position_Offset_Tile_(const Physics& Phy, Vec2 Offset, int Dir);
    static Spot Position_Offset_Tile(const Physics& Phy, Vec2 Offset, int Dir = 1) {
        return Position_Offset_Tile_(Phy, Offset, Dir * Phy.direction);
    }

    static bool Term__Contact__Vertical(const Physics& Phy) { return Phy.contact.top || Phy.contact.bottom; }
    static bool Term__Contact__Horizontal(const Physics& Phy) { return Phy.contact.left || Phy.contact.right; }
    static bool Term_Contact_Slope(const Physics& Phy) { return Phy.slope.left.contact || Phy.slope.right.contact; }
    static bool Term_Contact_Slope_Full(const Physics& Phy) {
        return Phy.slope.left.contact && Phy.slope.right.contact;
    }
    static bool Term_Contact_Slope_Left(const Physics& Phy) {
        return Phy.slope.left.contact || !Phy.slope.right.contact;
    }  // or none
    static bool Term_Contact_Slope_Right(const Physics& Phy) {
        return Phy.slope.right.contact || !Phy.slope.left.contact;
    }
    static bool Term_Contact_Slope_Up(const Physics& Phy) {
        return Term_Contact_Slope(Phy) &&
               (Phy.direction > 0 ? Term_Contact_Slope_Left(Phy) : Term_Contact_Slope_Right(Phy));
    }
    static bool Term_Contact_Slope_Down(const Physics& Phy) {
        return Term_Contact_Slope(Phy) &&
               (Phy.direction > 0 ? Term_Contact_Slope_Right(Phy) : Term_Contact_Slope_Left(Phy));
    }
    static bool Term__Contact__Slope__Smooth__Left(const Physics& Phy) {
        return Phy.slope.left.contact && Phy.slope.left.smooth;
    }
    static bool Term__Contact__Slope__Smooth__Right(const Physics& Phy) {
        return Phy.slope.right.contact && Phy.slope.right.smooth;
    }
    static bool Term_Contact_Slope_Smooth(const Physics& Phy) {
        return Term__Contact__Slope__Smooth__Left(Phy) || Term__Contact__Slope__Smooth__Right(Phy);
    }
    static bool Term_Border_Bounce_Horizontal(const Physics& Phy) {
        return Phy.border.left.bounce || Phy.border.right.bounce;
    }
    static bool Term_Border_Bounce_Vertical(const Physics& Phy) {
        return Phy.border.top.bounce || Phy.border.bottom.bounce;
    }
    static bool Term_Border_Bounce(const Physics& Phy) {
        return Term_Border_Bounce_Horizontal(Phy) || Term_Border_Bounce_Vertical(Phy);
    }
    static bool Term_Movement_Border_Horizontal(const Physics& Phy) {
        return (Phy.contact.left && Phy.speed.add.x < 0) || (Phy.contact.right && Phy.speed.add.x > 0);
    }
    static bool Term_Movement_Border_Vertical(const Physics& Phy) {
        return (Phy.contact.top && Phy.speed.add.y > 0) || (Phy.contact.bottom && Phy.speed.add.y < 0);
    }
    static bool Term_Conveyor_Contacts_Horizontal(const Physics& Phy, int Timing) {
        return Phy.interact.conveyor.contacts[Timing].left || Phy.interact.conveyor.contacts[Timing].right;
    }
    static bool Term_Conveyor_Contacts_Vertical(const Physics& Phy, int Timing) {
        return Phy.interact.conveyor.contacts[Timing].up || Phy.interact.conveyor.contacts[Timing].down;
    }
    static bool Term_Conveyor_Contacts(const Physics& Phy, int Timing) {
        return Term_Conveyor_Contacts_Horizontal(Phy, Timing) || Term_Conveyor_Contacts_Vertical(Phy, Timing);
    }
};

// detect.cpp: looks at the cells around a body, as if it stood at Pos.
struct Physics__Detect {
    static void _Set(Physics_Body& Phy, int Timing, Vec2 Pos);
    // What a kind of tile is to a body. The liquids are in the order of their ids, less one.
    enum Trait : std::uint8_t { water = 1, waterfall = 2, lava = 4, liquid = 7, conveyor = 8 };
};

// liquid.cpp: water, waterfalls and lava. Check looks for them where a body is, Contact tells its flags, Speed__Offset
// slows it down.
struct Physics__Liquid {
    using Physics = Physics_Body;
    static void Check(Physics& Phy, int Timing);
    static void Contact(Physics& Phy);
    static void Speed__Offset(Physics& Phy);
    static int Type(const Physics& Phy, int Timing);  // of what is under its feet

    static bool Term__Contact(const Physics& Phy);
    static bool Term__Contact__Standard(const Physics& Phy);       // water or lava that stands
    static bool Term__Contact__Middle__Upper(const Physics& Phy);  // it is in it, not just beside it
    static bool Term__Contact__Water__Middle__Lower(const Physics& Phy, int Timing);
    static std::optional<int> Term__In(const Physics& Phy);  // it comes in from above: into what
    static std::optional<int> Term__Out(const Physics& Phy);
    static bool Term__Leave(const Physics& Phy) { return Term__Leave__Horizontal(Phy) || Term__Leave__Vertical(Phy); }
    static bool Term__Leave__Horizontal(const Physics& Phy) {
        return Term__Leave__Left(Phy) || Term__Leave__Right(Phy);
    }
    static bool Term__Leave__Vertical(const Physics& Phy) { return Term__Leave__Top(Phy) || Term__Leave__Bottom(Phy); }
    static bool Term__Leave__Left(const Physics& Phy);
    static bool Term__Leave__Right(const Physics& Phy);
    static bool Term__Leave__Top(const Physics& Phy);
    static bool Term__Leave__Bottom(const Physics& Phy);
};
