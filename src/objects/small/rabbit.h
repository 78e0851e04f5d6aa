#pragma once
#include "objects/animal.h"
#include "world/grid/spot.h"

// A rabbit's life is in rabbit.cpp, its pursuit of radishes in rabbit_pursuit.cpp.
struct Rabbit : Animal {
    // clang-format off
    enum State { idle, look, shake_Head, scratch_Ear, lick_Leg, eat, crouch, crouch_Look, crouch_Eat,
                 to_Stand, to_Idle, stand, stand_Walk, stand_Eat, walk, run,
                 jump_Ready, jump_Grounded, jump, swim_Float, swim_Active, underwater };
    // clang-format on

    static constexpr Range meal_Time{3, 10};

    void Start() override;
    void Update() override;
    void Update__Held() override { frames.Run(); }
    void State__Carry() override { Enter(crouch); }
    void State__Throw(Throw_State) override { State__Jump(Jump::throw_); }
    std::span<const std::string_view> State_Names() const override;
    void Enter(int S) override;

    void Interact__Feed() override;
    void Receive__Eat(Vec2 Pos, int Dir, int S, int T, float Time_) override;

    void Dress() override;
    void Look() override;
    bool Pose(int I) override;

private:
    int left = 0;       // hops, or rounds of a gesture
    bool high = false;  // its next jump
    Sprite picture;
    int posed = -1;

    bool Term__Standing() const { return state == stand || state == stand_Walk || state == stand_Eat; }
    bool Term__Eating() const { return state == eat || state == crouch_Eat || state == stand_Eat; }
    bool Term__Moving() const { return state == walk || state == run || state == stand_Walk; }
    bool Term__Swimming() const { return state == swim_Float || state == swim_Active; }
    bool Term__In_Liquid() const { return Term__Swimming() || state == underwater; }
    bool Term__On_Ground() const {
        return !Term__In_Liquid() && state != jump_Ready && state != jump && state != jump_Grounded;
    }
    bool Term__Begging() const { return Term__Standing() || state == to_Stand || state == to_Idle; }

    void Either(State One, State Other) { Enter(coin() ? One : Other); }
    void State__Rest();
    bool State__Run();  // true: it is over
    void State__Update();
    void State__Calm__End();
    void State__Move__End();
    void State__Jump(Jump How, Range Spd_Y = {});
    void State__Jump__High();
    void State__Jump__Grounded__End();
    bool Term__State__Jump__Down() const;  // through a platform
    void State__Jump__Down();
    void State__Swim__Wall();
    bool Try_Physics__Water();
    void Physics__Renew();
    int Frame() const;

    // ---- radishes

    enum class Pursuit { none, find, arrive, lose };
    struct Target {
        enum Type { player, tile } type = player;  // peers rely on these
        Pursuit state = Pursuit::none;
        Spot cell;
        int id = 0;
        Call patience;
    } target;
    bool initiative = false;  // the meal began here, not at a peer
    Call chewing;

    bool Term__Finding() const { return target.state == Pursuit::find; }
    void Target__State(Pursuit);
    void Target__Update();
    std::optional<Spot> Term__Target__Search__Tile() const;  // the nearest radish on the ground
    bool Term__Target__Lost() const;
    bool Try_Target__Keep();  // else it gives up for a while
    bool Term__Target__Arrived() const;
    bool Term__Target__Same_Column() const;
    bool Term__Target__Above() const;
    bool Term__Target__Level() const;  // nothing but floor lies between them
    int Target__Columns() const;
    int Target__Direction() const;
    void Target__Face();
    void Target__Approach();
    bool Try_Target__Climb();  // or drop
    void Target__Arrive();
    void Target__Eat();
    bool Try_Rise_Or_Stoop();  // to its meal's height

    bool Try_Search(int One_In = 1);
    bool Try_Arrive();
    // How it goes on after hops, a rise, and so on.
    bool Try_Pursue__Hops();
    bool Try_Pursue__Halt();  // at a wall, or after a jump
    bool Try_Pursue__Rise();  // or when it has come down again
    bool Try_Pursue__Stand();
    bool Try_Pursue__Stand_Walk();

    void State__Eat(State Meal_);
    void State__Eat__Update();
    void State__Eat__End();
    void Sound__Eat() const;
};
