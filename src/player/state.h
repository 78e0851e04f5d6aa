#pragma once
#include "player/part.h"

// What the player decides in each frame, by state; the state's look has run before. A family of states adds its own,
// each a function without arguments:
//
//     void Player__State__Standard__Swim::Handlers(Player__Handlers& on) { on(_id.plunge, Plunge__Update); … }
//
// and stands in the list in state.cpp. A state keeps the first one it gets.
struct Player__Handlers {
    using Run = void (*)();
    using Rule = bool (*)();  // true: it has decided, and no other is asked in this frame
    template <class Call>
    struct Hook {
        States states;
        Call call;
    };
    std::array<Run, _id.number> runs{};
    std::vector<Hook<Rule>> inputs, renewals;
    std::vector<Hook<Run>> leaves;

    template <class Of>  // an id, a group of them, or a set
    void operator()(const Of& of, Run run) {
        const States states = under(of);
        for (int S = 0; S < _id.number; ++S)
            if (Run& known = runs[S]; states(S) && !known) known = run;
    }
    // Where keys and touches lead. A state may have several rules: they are asked in the order of their adding.
    void input(const auto& of, Rule rule) { inputs.push_back({under(of), rule}); }
    // After the body has moved: the seat may be gone, the ride may have landed.
    void renew(const auto& of, Rule rule) { renewals.push_back({under(of), rule}); }
    // Whenever one of these states gives way to another that is not among them; the old one is still his state.
    void leave(const auto& of, Run run) { leaves.push_back({under(of), run}); }
};

// The state of the player. Every change goes through _Set.
struct Player__State : Player__Part {
    static void Init();
    static void _Update();
    static bool Term__Input();  // asks the families' rules
    static bool Term__Renew();

    static void _Set(int S);
    static void Set__Direction(int S) { Set__Direction(S, phy().direction); }
    static void Set__Direction(int S, int Dir) {
        _Set(S);
        ply().Direction(Dir);
    }
    static void Set__Speed_Zero(int S) {
        _Set(S);
        ply().Speed_Zero();
    }
    static void Set__Direction__Speed_Zero(int S) { Set__Direction__Speed_Zero(S, phy().direction); }
    static void Set__Direction__Speed_Zero(int S, int Dir) {
        Set__Direction(S, Dir);
        ply().Speed_Zero();
    }

    static void To(int S, int Int);  // out of what a tile offers; Int: why, if that is a jump
    static void _Reset();            // the body left the world above or below
    static void Objects__Destory();  // what he rides or carries is shot from under him
    static bool Term(int S) { return S == ply().state; }

    static int Sprite__Step() { return ply()._sprite.step; }  // as the state's look has counted them

    // The rule's own clock. Each call is one more frame for it, and says whether its time is over.
    static bool Term__State__Timer() { return Term_Timer(now().timer, now().time, true); }
};

// Steps that many states share.
struct Player__State__Common : Player__Part {
    // The time is over and the key let go.
    static bool Term__Timer__Input_Action_Keep_False(float& Timer, float Time_) {
        return Term_Timer(Timer, Time_, false) && !keys().action.keep;
    }

    // The hand reaches a place, seen from the body, for as long as the key is held: it takes, drops or switches what is
    // there.
    static void Action__Interact(Vec2 Pos);
    static bool Term__Action__Hand__Update__End();
    static void Action__End__State();  // he stands, squats or looks up, as the keys say
    static void Toogle__Start(Vec2 Pos);
    static void Toogle__Update();
    static void Toogle__End();

    static bool Term__Handheld_Get__Guest(Vec2 Pos);  // into an empty hand
    static bool Term__Handheld_Get__Tile(Vec2 Pos);
    static bool Term__Handheld_Drop__Tile(Vec2 Pos, Drop = {});  // a tissue, into a bin
    static bool Term__Handheld__Exchange(Vec2 Pos) {
        return Term__Handheld_Get__Guest(Pos) || Term__Handheld_Get__Tile(Pos) || Term__Handheld_Drop__Tile(Pos);
    }

    // What others do to him.
    static void Shy();
    static void Helpless();
    static void Bathtub__Splash_Water__Hit();
    static void Slap__Bear__Receive(int Hand);
};
