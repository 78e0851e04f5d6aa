#pragma once
#include <span>
#include <string>

#include "character/dressing/manager.h"
#include "character/figure/appearance.h"
#include "character/figure/depths.h"
#include "character/figure/hat_light.h"
#include "character/figure/sway.h"
#include "character/records.h"
#include "character/states/effect.h"
#include "engine/label.h"
#include "world/physics/body.h"

// Somebody in the world: the player, or a guest. Told its state, it shows it; it decides nothing. Places are seen from
// its body, x to where it faces.
struct Actor {
    struct Objects {  // what is carried or ridden
        int kind_Id = -1, object_Id = -1, parent_Id = -1;
        std::string parent_Name;
        struct Objects__Main* c = nullptr;
    };
    enum class Depth { back, middle, front };  // of what is carried: behind the body, in it, in front of it
    struct Clock {                             // of the state's animation
        int step = 1;
        float timer = 0, time = 0;
    };
    struct __Sprite : Clock {
        int depth_Id = 1;  // its own place among the figures,
        int slot = 1;      // and where it is drawn now
        struct {
            int step = 1;
            float timer = 0;
        } blink;
        Face_State face;
        Hat_Light hat_Trilinear;
        Arm_Sway sway;
        Sprite engine;  // of the train, once it has driven one
    };

    std::string name;  // in a room
    bool own = false;  // it is played on this device
    Obj root;          // the body's place on the screen, in the display's frame
    Obj image_Pivot, name__Root, name__Pivot;
    Label name__Label;
    Player__Image image;

    Physics_Body phy;
    Outfit dressing_Id = _Dressing::Defaults();
    int state = 0, state_Prev = 0, image_State = 0;
    __Sprite _sprite;
    Player__State_Records __state;
    Objects objects;
    Character__Effect::Effect eff;
    Character__Effect::_Effects _effects;

    void Init(int Depth_Id);          // makes its figure, below root
    void Enter(int S);                // blink, figure, root, then the state's look
    void Look__Update();              // every frame, before the body moves,
    int State__Due() const;           // the state that follows by itself, now; else -1
    void Sprite__Update();            // and after: eyes, lamp and flames
    void Step__Resume(Clock Before);  // just entered, it goes on in the step of the state before

    // ---- actor_sprite.cpp

    int Body__Id() const { return _Dressing::Id__Body(dressing_Id); }
    int Handheld__Id() const { return _Dressing::Id__Handheld(dressing_Id); }
    Figure_Depths Depths() const { return Figure_Depths::World(appearance(state).depth, _sprite.slot); }
    void Dressing__Refresh();       // the outfit has changed
    void Depth__Set(int Depth_Id);  // until its next state
    void Image__Set(int Img);       // the body alone
    void Image__Set(std::span<const int> Imgs, int Step);
    void Image__Worn(std::span<const int> Standard, int Step);  // as these clothes show it
    void Image_Foot(std::span<const int> Imgs, int Step);       // the feet alone, as in flight
    void Face_Set(const Face_State& State);
    void Handheld__Turn();              // what it holds is seen from the other side
    void Handheld_Trilinear_Refresh();  // its glow, by day and night

    // ---- what it gives off, here only

    void Sound(int I) const;  // a guest's: only within 3 cells of the screen
    void Effect(int I, Vec2 Pos) const;
    void Effect__Direction(int I, Vec2 Pos) const;  // it faces the same way
    bool Term__Effect__Timer(int Slot) { return Character__Effect::Term__State__Timer(_effects, Slot); }
    void Ripple(Vec2 Pos, int Slot);  // at intervals, while this place lies in a liquid

    // ---- its body

    void Direction(int Dir);
    void Direction_Opposite() { Direction(-phy.direction); }
    void Speed_Zero() { phy.speed.x = phy.speed.y = 0; }
    void Speed_Zero_X() { phy.speed.x = 0; }
    void Speed_Zero_Y() { phy.speed.y = 0; }
    void Speed_Add_X() { phy.speed.add.x += phy.speed.x * frame_time(); }
    void Speed_Add_Y() { phy.speed.add.y += phy.speed.y * frame_time(); }
    void Speed_Add() {
        Speed_Add_X();
        Speed_Add_Y();
    }
    void Speed_Add_Zero() { phy.speed.add = {}; }

    // How the figure is shifted and tilted against its body: first shifted, then tilted, then shifted along the tilt.
    void Root__Position_Offset_1(Vec2 Offset);
    void Root__Position_Offset_1__X(float X) { Root__Position_Offset_1({X, phy.root.position_1.y}); }
    void Root__Position_Offset_1__Y(float Y) { Root__Position_Offset_1({phy.root.position_1.x, Y}); }
    void Root__Position_Offset_1__X__Angle(float X, float Agl) {
        Root__Position_Offset_1__X(X);
        Root__Angle(Agl);
    }
    void Root__Position_Offset_1__Y__Angle(float Y, float Agl) {
        Root__Position_Offset_1__Y(Y);
        Root__Angle(Agl);
    }
    void Root__Position_Offset_1__Zero() { Root__Position_Offset_1({}); }
    void Root__Angle(float Agl);
    void Root__Position_Offset_2(Vec2 Offset);
    void Root__Position_Offset_2__Y(float Y) { Root__Position_Offset_2({phy.root.position_2.x, Y}); }
    void Root__Position_Offset_2__Zero() { Root__Position_Offset_2({}); }
    void Root__Reset() {
        Root__Position_Offset_1__Zero();
        Root__Angle(0);
        Root__Position_Offset_2__Zero();
    }

    // ---- actor_objects.cpp

    static bool Term_Objects(int Kd, int Od);
    bool Objects_Bind(int Kd, int Od, int Parent_Id);
    void Objects_Bind_Position(Vec2 Pos) {
        Objects__Parent();
        Objects_Position(Pos);
    }
    void Objects__Parent();           // it hangs on the figure
    bool Objects_Position(Vec2 Pos);  // false: it is gone
    void Objects_Position_Depth(Vec2 Pos, Depth Ds);
    void Objects_Clear() { objects = {}; }

private:
    enum class Change { state, outfit };
    void Dress(Change);
    void Step__Show();
};

// Others come and go: keep a name, never what these give.
Actor* actor(std::string_view Name);  // the player, a guest, or nobody
std::span<Actor* const> guests();
bool somebody_Near(Vec2 Pos, float Apart);  // the player or a guest is less than that away, each way
void Guest__Arrive(Actor&);
void Guest__Leave(Actor&);
