#pragma once
#include <span>
#include <string>
#include <string_view>

#include "engine/object.h"

// A thing in the world: a ball, a cat, a car.
struct Objects__Main {
    Obj root;
    struct {
        int type = 0;
        std::string name;
        int id = 0;
    } _parent;  // who carries or rides it
    void _Sprites_Depth(std::span<const int> Ds);
};

struct Objects__Manager {
    static constexpr struct {
        struct {
            int player, guest;
        } type;
    } _parent{{0, 1}};
    Obj obj, root;                              // root: of what nobody carries
    bool Term__Kind_Object_Id(int Kd, int Od);  // is there such a thing?
    bool Term__Kind__Parent(int Kd, std::string_view Parent_Name, int Parent_Id);
    Objects__Main* Main(int Kd, int Od);
    bool Term_Action(Vec2 Pos_World, bool Is_Player);  // what stands there reacts to a hand
    // What can be ridden: by who stands in it, by a touch on it, by who comes down on its back, which is at Y.
    bool Term__Ride__Up(Vec2 Pos, int& Kd, int& Od);
    bool Term__Ride__Touch(Vec2 Pos, Vec2 Pos_Touch, int& Kd, int& Od);
    bool Term__Ride__Jump(Vec2 Pos_Prev, Vec2 Pos, int& Kd, int& Od, float& Y);
    std::span<const Vec2> Vehicle__Lights() const;  // where vehicles stand whose lights are on
    void Init();
    void _Update();
    void Collider_Refresh();  // bodies look again at the tiles around them
    void Add(int Kd, Vec2 Pos, int Dir, bool Data, bool Eff);
    void Add_Gacha_Ball_Player(Vec2 Pos, int Dir);  // of some colour; the room hears of it
    bool Check_Remove(int Id, Vec2 Pos);            // the first of this kind within reach
    bool Check_Remove(Vec2 Pos);                    // of any kind, the lowest first
    void Check_Clear(Vec2 Pos);                     // all of them
    bool Check_Dropper(int& Tile_Id, Vec2 Pos);     // the item of the first one there
    void Explode(Vec2 Pos, float Radius);
    void Rabbit__Feed();
};
