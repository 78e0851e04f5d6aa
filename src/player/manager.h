#pragma once
#include "character/dressing/manager.h"
#include "character/figure/image.h"
#include "character/states/rules.h"
#include "engine/label.h"
#include "engine/sprite.h"
#include "player/moves/records.h"
#include "player/physics/physics.h"
#include "world/physics/body.h"

// Who plays here. Each frame: the keys choose a state, the state asks for a move, the body makes it and may change the
// state, the figure follows.
struct Player__Manager {
    struct Prev {  // at the start of this frame
        int state = 0, direction = 1;
        struct {
            Vec2 world, physics;
        } position;  // physics: before the body last moved
        struct {
            float x = 0, y = 0;
        } speed;
        struct {
            Vec2 position;
            float angle = 0;
        } root;
    };
    // What the feet, or the row below them, touch on stairs and climbing frames; left, middle and right.
    struct Touch_ {
        struct Rows {
            bool upper = false, lower = false;
        } middle, left, right;
    };
    struct _Physics {
        struct Climb_ {
            struct {
                Touch_ free, vertical;
            } front;
            struct {
                Touch_ right, left;
            } side;
        };
        bool is_Auto_Save = false;
        struct {
            struct {
                int x = 0, y = 0;
            } position;
        } _lock;  // the tile that is used
        struct {
            Touch_ contact[Physics_Body::timings];
            int margin_Bottom = 0;
        } stair;
        struct {
            Climb_ contact[Physics_Body::timings];
            struct {
                struct {
                    int free = 0, vertical = 0;
                } front;
                struct {
                    int right = 0, left = 0;
                } side;
            } margin_Bottom;
        } climb;
    };
    struct Objects {  // what is carried or ridden
        int kind_Id = -1, object_Id = -1, parent_Id = -1;
        std::string parent_Name;
        struct Objects__Main* c = nullptr;
        struct {
            int kind_Id = -1, object_Id = -1;
        } temp;  // what will be picked up
    };
    struct __Sprite {
        int depth = 0, depth_Id = 1;
        int step = 0, step_Max = 0;  // of the state's animation
        float timer = 0, time = 0;
        struct {
            int step = 1;
            float timer = 0;
        } blink;
    };

    Obj obj;
    Obj root;  // the body's place on the screen, in the display's frame
    Obj image_Pivot, arrow_Pivot, name__Root, name__Pivot;
    Sprite arrow_Sprite;  // points to where a train leaves
    Label name__Label;
    Player__Image image;

    Physics_Body phy;
    _Physics _physics;
    Prev prev;
    int state = 0, image_State = 0;
    Outfit dressing_Id{};
    int handheld_Tile_Id = _Tile::id.empty, handheld_Hand_Id = 0;  // a tile in the hand; what it did before
    bool is_Tile_Change = false;                                   // touches on the world may build
    Player__State_Records __state;
    Objects objects;
    __Sprite _sprite;
    Character__Effect::Effect eff;
    Character__Effect::_Effects _effects;

    void Init__First();
    void Init__Second();  // the world is there
    void Init__Client__Start();
    void _Update();
    void Prev__Record();  // every frame, before anything moves
    bool Term__Idle();
    void Name_Refresh();
    void Handheld_Trilinear_Refresh();  // the glow of what it holds, by day and night

    void Direction(int Dir);
    void Direction_Opposite() { Direction(-phy.direction); }
    void Direction_Random() {
        Direction(MyBehaviour::Random__Alternative__Bool() ? Constants::right : Constants::left);
    }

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
    void Position_Y_Offset(float Y);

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
    void Root__Position_Offset_2__X(float X) { Root__Position_Offset_2({X, phy.root.position_2.y}); }
    void Root__Position_Offset_2__Y(float Y) { Root__Position_Offset_2({phy.root.position_2.x, Y}); }
    void Root__Position_Offset_2__Zero() { Root__Position_Offset_2({}); }
    void Root__Reset() {
        Root__Position_Offset_1__Zero();
        Root__Angle(0);
        Root__Position_Offset_2__Zero();
    }

    int Body__Id() const { return dressing_Id[_Dressing::_type.body]; }
    int Handheld__Id() const { return dressing_Id[_Dressing::_type.handheld]; }
    bool Term__Handheld__Id(int I) const { return Handheld__Id() == I; }
    bool Term__Handheld__Standard() const { return Dressing__Term__Handheld::Standard(Handheld__Id()); }
    bool Term__Handheld__Empty() const { return Dressing__Term__Handheld::Empty(Handheld__Id()); }
    bool Term__Handheld__Action(int Action_Id) const {
        return _Dressing::Term__Handheld__Action(Handheld__Id(), Action_Id);
    }
    void Handheld__Change(int I);
    void Handheld__Standard() {
        if (!Term__Handheld__Standard()) Handheld__Change(0);
    }

    static bool Term_Objects(int Kd, int Od);
    static bool Term_Objects(int Kd, std::string_view Parent_Name, int Parent_Id);
    bool Objects_Bind(int Kd, int Od, int Parent_Id);
    void Objects_Bind_Position(Vec2 Pos) {
        Objects__Parent();
        Objects__Position(Pos);
    }
    void Objects__Parent();  // it hangs on the figure
    void Objects__Position(Vec2 Pos);
    void Objects_Unbind();  // it is back in the world, but still known
    void Objects_Clear() { objects = {.temp = objects.temp}; }

    static std::string Network_Name();  // in a room
    bool Term_State(int S) const { return S == state; }
};
