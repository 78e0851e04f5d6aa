#pragma once
#include <string>
#include <string_view>

#include "engine/vec.h"
#include "net/room/link.h"

// To the others in the room; nothing where nobody is.
struct Network__Multiplayer__Passage {
    static void _Update();
    static void Tile_Add(Vec2 Pos, int D, int I, int Eff, std::string_view Str, bool Enforcement);
    static void Tile_Replace(Vec2 Pos, int D, int I, int Eff, std::string_view Str, bool Enforcement = false);
    static void Tile_Remove(Vec2 Pos, int D, int Eff_Type, bool Enforcement);
    static void Tile_Clear(Vec2 Pos, int Eff);
    static void Tile_Trigger_Origin(int X, int Y, int T);
    static void Tile_Toggle_State(int X, int Y, int D, int S, int Dir, bool Sound);
    static void Tile__Lock(int X, int Y, int D, bool Enable_);
    static void Tile_State_Step(int X, int Y, int D, int Step);
    static void Tile_State_Drum_Kit(int X, int Y, int D, int State_Id);
    static void Tile__State__Coffin(int X, int Y, int D, int Step, Vec2 Pos);
    static void Tile__State__Swing__Leave__Jump(int X, int Y, int D, float Position, float Spd);
    static void Tile__State__Rocking_Horse__Leave__Jump(int X, int Y, int D, float Position, float Spd);
    static void Swing__Speed(float Spd);
    static void Rocking_Horse__Speed(float Spd);
    static void Tent__Middle__Head__Middle__To__Left(std::string_view Name);
    static void Tent__Middle__Head__X__To__Middle(std::string_view Name);
    static void Tile__Lock__Number(int X, int Y, int D, int Num);
    static void Tile__State__Number(int X, int Y, int D, int Num);
    static void Objects_Add(int Kd, Vec2 Pos, int Dir);
    static void Objects_Remove(int Kd, int Od);
    static void Objects_Add_Gacha_Ball(int Kd, Vec2 Pos, int Spd_X);
    static void Objects_Add_Bullet(int Kd, Vec2 Pos, int Agl, int Spd, int Bullet_Id);
    static void Objects_Pick_Up(int Kd, int Od, int Parent_Id);
    static void Objects_Pick_Down(int Kd, int Parent_Id, Vec2 Pos, int Dir);
    static void Objects_Throw(int Kd, int Parent_Id, Vec2 Pos, int Dir, int Spd_X, int Spd_Y, int Throw_State);
    static void Objects_Ride(int Kd, int Od, int Parent_Id);
    static void Objects_Ride_Out_Idle(int Kd, int Parent_Id, Vec2 Pos, int Dir);
    static void Objects_Ride_Out_Move(int Kd, int Parent_Id, Vec2 Pos, int Dir, float Spd_X, float Spd_Y);
    // A parked vehicle has no parent: its name is empty, and the id is its own.
    static void Objects_Bicycle_Light_Step(int Kd, std::string_view Parent_Name, int Parent_Id, int Step);
    static void Objects_Motorcycle_Light_Step(int Kd, std::string_view Parent_Name, int Parent_Id, int Step);
    static void Bicycle_Bell();
    static void Motorcycle_Horn_Play();
    static void Motorcycle_Horn_Stop();
    static void Car_Horn_Play();
    static void Car_Horn_Stop();
    static void Objects_Bounce(int Kd, std::string_view Prev_Parent, int Prev_Id, int New_Id, Vec2 Pos, int Agl,
                               int Spd);
    static void Objects__Rabbit(int Kd, int Od, Vec2 Pos, int Dir, int S, int T, float Time_);
    static void Objects__Destory(std::string_view User);
    static void Explosion_Range(Vec2 Pos, int Step);
    static void Explosion_Player(Vec2 Pos, int Step);
    static void Explosion_Camera_Shake(Vec2 Pos);
    static void Effect(int Eff_Id, Vec2 Pos, int Dir, int T);
    static void Sound(int I);
    static void Sound(int I, Vec2 Pos);  // heard by who is near
    static void Sound__Stop(int I);
    static void Sound__Stop__Trumpet__Loop();
    static void Dressing__Change__Self(int Type, int I);
    static void Effect(int Eff_Id, Vec2 Pos, Color Color_, int Number);
    // What the player did to the one of this name.
    static void Dressing__Change__Guest(std::string_view User, int Type, int I);
    static void Shy(std::string_view User);
    static void Helpless(std::string_view User);
    static void Umberlla_Together(std::string_view User);
    static void Kendama__Spring();
    static void Stun(std::string_view User);
    static void Slap_Bear(std::string_view User, int Hand);
    static void Bathtub__Splash_Water__Hit(std::string_view User);
    static void Sit_Front_Drink_Ready_Side(std::string_view User);
    static void Hand_In_Hand__Join(std::string_view User);
    static void Hand_In_Hand__Relieve(std::string_view User);
    static void Hand_In_Hand__Shake__Front__Start__Initiative(std::string_view User);
    static void Hand_In_Hand__Shake__Front__End__Initiative(std::string_view User);
    static void Hand_In_Hand__Shake__Back__Start__Initiative(std::string_view User);
    static void Hand_In_Hand__Shake__Back__End__Initiative(std::string_view User);
    // On behalf of who is led.
    static void State__To(std::string_view User, int S);
    static void Direction(std::string_view User, int Dir);
    static void Position(std::string_view User, Vec2 Pos);
    static void Speed_Y(std::string_view User, float Spd);
    // The host's sky, and the player's profile.
    static void Background__Change();
    static void Period__Change();
    static void Period__Elapse(int I, float Timer, float Length);
    static void Profile__Request(std::string_view User);  // of the host
    static void Profile__Name__Change();
    static void Profile__Gender__Change();
    static void Profile__Birthday__Day__Change();
    static void Profile__Birthday__Month__Change();
    static void Profile__Birthday__Year__Change();
    static void Profile__Privacy__Gender__Change();
    static void Profile__Privacy__Birthday__Change();
    static void Profile__Privacy__Email__Visible__Change();
    static void Profile__Privacy__Last_Online__Change();
    static void Profile__Privacy__Register_Time__Change();
    static void Weather__Change();
};
