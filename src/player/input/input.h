#pragma once
#include "player/part.h"

// Waits for the second of two taps.
struct Player__Combo {
    float timer = 0;
    int direction = 0;
};

// The keys and touches as the player's rules ask about them. `Start`: pressed in this frame, `Keep`: held.
struct Player__Input : Player__Part {
    using Combo = Player__Combo;
    struct Move_Combo {
        Combo run, climb, down;
        struct {
            Combo up, down;
        } stair;
        static constexpr struct { float common, run, down; } _time{0.2f, 0.15f, 0.4f};
    };
    inline static Move_Combo move_Combo;
    inline static int direction_Prev = 1;  // where he faced before this frame's keys
    struct Slash_ {
        float position_Offset_X;
        Vec2 range;
    };
    struct Touch_ {
        Vec2 player_Range;
        struct {
            float input_Position_Offset_X;
        } side;
        Slash_ slash;
    };
    static constexpr Touch_ _touch{{16, 20}, {80}, {24, {48, 48}}};

    static void _Update();
    static void Move_Combo__Update();

    static const Input__Manager::Key_& key(int Dir) { return Dir == right ? keys()._right : keys()._left; }
    static bool Term__Direction__Start() { return keys()._left.start || keys()._right.start; }
    static bool Term__Direction__Keep() { return hor() || keys()._left.keep || keys()._right.keep; }
    static bool Term__Direction__Null() { return !hor() || (!keys()._left.keep && !keys()._right.keep); }
    static bool Term__Direction__Change() { return phy().direction == -hor(); }
    static bool Term__Direction__Opposite__Start() { return key(-phy().direction).start; }
    static bool Term__Direction__Opposite__Keep() { return key(-phy().direction).keep; }
    static bool Term__Direction__Same__Start() { return key(phy().direction).start; }
    static bool Term__Direction__Same__Start(int Dir) { return key(Dir).start; }
    static bool Term__Direction__Same__Keep() { return key(phy().direction).keep; }
    static bool Term__Vertical__Start() { return ver() || keys()._up.start || keys()._down.start; }
    static bool Term__Vertical__Keep() { return ver() || keys()._up.keep || keys()._down.keep; }
    static bool Term__Vertical__Null() { return !ver() || (!keys()._up.keep && !keys()._down.keep); }
    static bool Term__Orientation__Start() { return Term__Direction__Start() || Term__Vertical__Start(); }
    static bool Term__Orientation__Keep() { return Term__Direction__Keep() || Term__Vertical__Keep(); }
    static bool Term__Orientation__Null() { return Term__Direction__Null() && Term__Vertical__Null(); }
    static bool Term__Input_To_State(int State, bool Input) { return Input && ply().state != State; }

    static bool Term__Direction__Change__State();  // who presses a direction turns there
    static bool Term__Jump__To__Fall();
    static bool Term__Slide__Air();
    // Through the floor, by that kind of jump: down twice, or jump while down is held.
    using Leap = void (*)(int Jump_State);
    static bool Try_Platform__Down__Down(Leap);
    static bool Try_Platform__Down__Jump(Leap);
    static bool Try_Platform__Down_(Leap);

    // Touches. One that began in this frame inside the world's height: how far from the view's middle, where in the
    // world, and in which cell.
    struct Touched {
        float input_X;
        Vec2 world;
        Spot tile_World;
    };
    static bool Term__Touch();  // are they the player's?
    static std::optional<Touched> Touch__Start(int Input_Touch_Id);
    // One after the other, until the rule says yes.
    template <class Rule>
    static bool First_Touch(Rule&& rule) {
        if (!Term__Touch()) return false;
        for (int i = 0; i < Input__Manager::number_Limit; ++i)
            if (const auto touch = Touch__Start(i); touch && rule(*touch)) return true;
        return false;
    }
    // 1: where the player faces, or just at him; -1: behind him.
    static int Touch__Direction__Face(Vec2 Ply_Pos, Vec2 Touch_Pos);
    static int Touch__Direction__Face(Vec2 Touch_Pos_World) {
        return Touch__Direction__Face(phy().position.world, Touch_Pos_World);
    }
    // To what was touched. A hand that already reaches there stays there.
    static void Touch__Direction__Negative(int Dir_Face) {
        if (Dir_Face == negative) {
            ply().Direction_Opposite();
            now()._action.position.toggle.x *= -1;
        }
    }
    // A place before the player, on the side that was touched.
    static Vec2 Touch__Offset(int Dir_Face, Vec2 Offset) { return {Offset.x * Dir_Face, Offset.y}; }
    static bool Term__Touch__Player(Vec2 Pos_Touch);
    static bool Term__Touches__Player() {
        return First_Touch([](const Touched& touch) { return Term__Touch__Player(touch.world); });
    }
    static bool Term__Touch__Side(const Touched& Touch);
    static bool Try_Touch__UI_Gameplay__Look(Spot Ply_Pos, Spot Touch_Pos);

    // On who holds the right thing.
    static bool Term__Touchs__Clapping() { return offers(hands.clapping) && Term__Touches__Player(); }
    static bool Term__Touchs__Tissue() { return offers(hands.tissue) && Term__Touches__Player(); }
    static bool Term__Gun_Shoot(const Touched& Touch) { return offers(hands.gun_Shoot) && Term__Touch__Side(Touch); }
    static bool Term__Slash(const Touched& Touch) { return offers(hands.slash) && Term__Touch__Side(Touch); }
    static bool Term__Slash__Near(Vec2 Pos_Touch, int Dir_Face);  // only as far as the blade reaches
};
