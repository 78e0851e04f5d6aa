#pragma once
#include <memory>
#include <optional>
#include <span>
#include <string_view>
#include <vector>

#include "engine/object.h"
#include "world/grid/spot.h"

struct Add_Options {
    int facing = 0;       // either way, unless told
    bool save = false;    // it is new to the world's files
    bool effect = false;  // a player placed it
};

// All things in the world: a list for each kind. A free one is named by its kind (Kd) and its place in that list (Od),
// one that is held by its kind and its parent. What names no thing is ignored. Places are in units, unless told.
struct Objects__Manager {
    using Thing = struct Objects__Main;
    using List = std::vector<std::unique_ptr<Thing>>;
    static constexpr struct {
        struct {
            int player, guest;
        } type;
    } _parent{{0, 1}};
    static constexpr int number_Limit = 50;   // of a kind, as soon as any is out of sight
    static constexpr int number_Most = 1000;  // in a world that others join: they refuse more

    Obj obj, root;  // root: of what nobody holds
    std::vector<List> kinds;

    Objects__Manager();
    ~Objects__Manager();
    void Init();
    void _Update();
    void Collider_Refresh();  // bodies look again at the tiles around them

    Thing* Main(int Kd, int Od) const;
    bool Term__Kind_Object_Id(int Kd, int Od) const { return Main(Kd, Od); }
    std::span<const Vec2> Vehicle__Lights() const { return lights; }  // where vehicles stand whose lights are on

    Thing* Add(int Kd, Spot Pos_Tile, Add_Options = {});
    void Add__Bullet(int Kd, Vec2 Pos, int A, int Spd, std::string_view Parent, int Bullet_Id);
    void Add_Gacha_Ball(int Kd, Spot Pos_Tile, int Spd_X);
    void Add_Gacha_Ball_Player(Spot Pos_Tile, int Dir);  // of some colour; the room hears of it

    void Remove(int Kd, int Od);                       // here and now
    void Remove_Mode(int Kd, int Od);                  // the host removes it and tells the room; a guest only asks
    bool Check_Remove(int Id, Vec2 Pos);               // the first of this kind within reach
    bool Check_Remove(Vec2 Pos);                       // of any kind, the lowest first
    void Check_Clear(Vec2 Pos);                        // all of them
    std::optional<int> Check_Dropper(Vec2 Pos) const;  // the item of the first one there
    void Explode(Vec2 Pos, float Radius);              // they go one after the other
    bool Number__Limit(int Most);                      // the oldest of each kind that has more goes; false: none had to

    // ---- holding.cpp. Taking: `Actor::Objects_Bind`, then Pick_Up or Ride. Letting go also unbinds the holder and
    // clears its record. None of these tells the room.

    int Object_Id__By__Kind_Parent(int Kd, std::string_view Parent_Name, int Parent_Id) const;  // -1: none
    void Pick_Up(int Kd, int Od);
    void Pick_Down(int Kd, std::string_view Parent_Name, int Parent_Id, Vec2 Pos, int Dir);
    void Throw(int Kd, std::string_view Parent_Name, int Parent_Id, Vec2 Pos, int Dir, Vec2 Spd, int S);
    void Ride(int Kd, int Od);
    void Ride__Out__Idle(int Kd, std::string_view Parent_Name, int Parent_Id, Vec2 Pos, int Dir);
    void Ride__Out__Jump(int Kd, std::string_view Parent_Name, int Parent_Id, Vec2 Pos, int Dir, Vec2 Spd);

    // What can be ridden: by who stands in it, by a touch on it, by who comes down on its back.
    struct Ridable {
        int kind, object;  // object -1: the key or touch is spent, but it can't be mounted so
        float feet;        // their height
    };
    std::optional<Ridable> Term__Ride__Up(Vec2 Pos) const { return Term__Ride__Touch(Pos, Pos); }
    std::optional<Ridable> Term__Ride__Touch(Vec2 Pos, Vec2 Pos_Touch) const;
    std::optional<Ridable> Term__Ride__Jump(Vec2 Pos_Prev, Vec2 Pos) const;

    bool Try_Action(Vec2 Pos);  // what stands there reacts to the player's hand
    void Light__Step(int Kd, int Od, int Step);
    void Rabbit__Feed();  // there is a radish somewhere
    void Rabbit__Eat(int Kd, int Od, Vec2 Pos, int Dir, int S, int T, float Time_);

    // ---- hits.cpp: the player's. Boxes are given by middle and half size.

    bool Hit_Slap(Vec2 Pos, Vec2 Radius);                    // a shot was sent back
    bool Hit_Slash(Vec2 Pos, Vec2 Radius, Color Eff_Color);  // anything was met
    void Hit__Press_Down(Vec2 Pos);
    void Hit__Broom_Sweep(Vec2 Pos);
    // The insect that a shoe would meet there. Ranges are whole sizes.
    Thing* Term__Hit__Shoe__Ground(Vec2 Pos) const;
    Thing* Term__Hit__Shoe__Back(Vec2 Pos, Vec2 Range) const;
    Thing* Term__Hit__Shoe__Side(float X, Vec2 Pos, float Range, int Dir) const;
    void Hit__Shoe(Thing& Insect);
    bool Term__Hit__Shoe__Guide__Spider() const;  // one is on the floor, just before or behind the player
    bool Term__Hit__Shoe__Guide__Cockroach() const;
    std::optional<Vec2> Hit_Shoot(const Thing& Shot, const struct Sweep& Path);  // anybody's; the middle of what it met
    void Bounce(int Kd, std::string_view Prev_Parent, int Prev_Id, std::string_view New_Parent, int New_Id, Vec2 Pos,
                int A, int Spd);

private:
    std::vector<Vec2> lights;
    std::vector<Thing*> awake;  // of this frame
    List gone;                  // removed, but kept until the next frame: a thing may remove itself
    struct {
        std::vector<Thing*> things;
        float timer = 0;
    } blasted;
    int made = 0;
    bool told = false;  // all bodies are to look again, and none has yet

    Thing& New(int Kd);
    void Run(Thing&);
    void Position_Save(Thing&);
    void Remove__Frame__Update();
    Thing* Release(int Kd, std::string_view Parent_Name, int Parent_Id, Vec2 Pos, int Dir, Vec2 Spd);
};
