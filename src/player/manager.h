#pragma once
#include "character/actor.h"

// The player. Each frame: the keys choose a state, the state asks for a move, the body makes it and may change the
// state, the figure follows.
struct Player__Manager : Actor {
    struct Prev {  // at the start of this frame
        int state = 0, direction = 1;
        struct {
            Vec2 physics;
        } position;  // physics: before the body last moved
        struct {
            float x = 0, y = 0;
        } speed;
    };
    // What of stairs or of something to climb the feet touch, and what lies in the row below them.
    struct Touch_ {
        struct Rows {
            bool at_Feet = false, under_Feet = false;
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
        struct {
            Spot position;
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

    Obj obj;
    Obj arrow_Pivot;
    Sprite arrow_Sprite;  // points to where a train leaves

    _Physics _physics;
    Prev prev;
    int handheld_Tile_Id = _Tile::empty, handheld_Hand_Id = 0;  // a tile in the hand; what it did before

    void Init__First();
    void Init__Second();  // the world is there
    void Init__Client__Start();
    void _Update();
    void Prev__Record();  // every frame, before anything moves
    bool Term__Idle();
    void Name_Refresh();

    void Direction_Random() {
        Direction(MyBehaviour::Random__Alternative__Bool() ? Constants::right : Constants::left);
    }
    void Position_Y_Offset(float Y);

    bool Term__Handheld__Id(int I) const { return Handheld__Id() == I; }
    bool Term__Handheld__Standard() const { return Held_Item::Standard(Handheld__Id()); }
    bool Term__Handheld__Empty() const { return Held_Item::Empty(Handheld__Id()); }
    bool Term__Handheld__Action(int Action_Id) const {
        return _Dressing::Term__Handheld__Action(Handheld__Id(), Action_Id);
    }
    void Handheld__Change(int I);
    void Handheld__Standard() {
        if (!Term__Handheld__Standard()) Handheld__Change(0);
    }
};
