#pragma once
#include "objects/animal.h"
#include "world/grid/spot.h"

// A rabbit's life is in rabbit.cpp, its pursuit of radishes in rabbit_pursuit.cpp. A `Term__…__Target` that says yes
// has chosen the next state.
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
    bool Term__State__Over();
    void State__Update();
    void State__Calm__End();
    void State__Move__End();
    void State__Jump(Jump How, Range Spd_Y = {});
    void State__Jump__High();
    void State__Jump__Grounded__End();
    bool Term__State__Jump__Down();  // through a platform
    void State__Swim__Wall();
    bool Term__Physics__Water();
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
    bool Term__Target__Search__Tile();
    bool Term__Target__Lost() const;
    bool Term__Target__Kept();  // else it gives up for a while
    bool Term__Target__Arrived() const;
    bool Term__Target__Same_Column() const;
    bool Term__Target__Above() const;
    bool Term__Target__Level() const;  // nothing but floor lies between them
    int Target__Columns() const;
    int Target__Direction() const;
    void Target__Face();
    void Target__Approach();
    bool Term__Target__Climb();
    void Target__Arrive();
    void Target__Eat();
    bool Term__Height__Target();  // it has to stand up first, or to come down

    bool Term__Search__Target(int One_In = 1);
    bool Term__Arrive__Target();
    bool Term__Hops__End__Target();
    bool Term__Move__End__Target();
    bool Term__Risen__Target();  // or come down again
    bool Term__Stand__End__Target();
    bool Term__Stand_Walk__Target();

    void State__Eat(State Meal_);
    void State__Eat__Update();
    void State__Eat__End();
    void Sound__Eat() const;
};
