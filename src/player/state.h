#pragma once
#include <span>

#include "player/part.h"

// What keys and touches do in a state is a list of these, in the order in which they are asked: the first that is
// called for and fits is done, and nothing else in this frame.
struct Key_Use {
    using Rule = bool (*)();
    using Run = void (*)();
    Rule called, fits = nullptr;  // the key; what else must be so
    Run does = nullptr;           // none: the last rule has done it

    constexpr Key_Use(Rule Called, Run Does) : called(Called), does(Does) {}
    constexpr Key_Use(Rule Called, Rule Fits = nullptr, Run Does = nullptr) : called(Called), fits(Fits), does(Does) {}

    bool operator()() const {
        if (!called() || (fits && !fits())) return false;
        if (does) does();
        return true;
    }
};
inline bool Use_First(std::span<const Key_Use> Uses) {
    return std::ranges::any_of(Uses, [](const Key_Use& use) { return use(); });
}
// Would that key do this now? Nothing is done; a rule that acts by itself isn't asked.
inline bool would(std::span<const Key_Use> Uses, Key_Use::Rule Key, Key_Use::Run Deed) {
    const auto use = std::ranges::find_if(
        Uses, [Key](const Key_Use& one) { return one.called == Key && one.does && (!one.fits || one.fits()); });
    return use != Uses.end() && use->does == Deed;
}

// What the player decides in each frame, by state; the state's look has run before. A family of states adds its own,
// each a function without arguments:
//
//     void Player__State__Standard__Swim::Handlers(Player__Handlers& on) { on(_id.plunge, Plunge__Update); … }
//
// and stands in the list in state.cpp. A state keeps the last one it gets, as it does with its look.
struct Player__Handlers {
    using Run = void (*)();
    using Rule = bool (*)();  // true: it has decided, and no other is asked in this frame
    template <class Call>
    struct Hook {
        States states;
        Call call;
    };
    std::array<Run, _id.number> runs{};
    std::vector<Hook<Key_Use>> inputs;
    std::vector<Hook<Rule>> renewals;
    std::vector<Hook<Run>> leaves;

    template <class Of>  // an id, a group of them, or a set
    void operator()(const Of& of, Run run) {
        const States states = under(of);
        for (int S = 0; S < _id.number; ++S)
            if (states(S)) runs[S] = run;
    }
    // Where keys and touches lead. A state may have several rules: they are asked in the order of their adding.
    void input(const auto& of, Rule rule) { inputs.push_back({under(of), rule}); }
    void input(const auto& of, std::span<const Key_Use> Uses) {
        for (const Key_Use& use : Uses) inputs.push_back({under(of), use});
    }
    // After the body has moved: the seat may be gone, the ride may have landed.
    void renew(const auto& of, Rule rule) { renewals.push_back({under(of), rule}); }
    // Whenever one of these states gives way to another that is not among them; the old one is still his state.
    void leave(const auto& of, Run run) { leaves.push_back({under(of), run}); }
};

// The state of the player. Every change goes through _Set.
struct Player__State : Player__Part {
    static void Init();
    static void _Update();
    static bool Try_Input_Rules();  // the families': true if one has decided
    static bool Try_Renewal_Rules();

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

    static void _Reset();            // the body left the world above or below
    static void Objects__Destory();  // what he rides or carries is shot from under him
    static bool Term(int S) { return S == ply().state; }

    static int Sprite__Step() { return ply()._sprite.step; }  // as the state's look has counted them
    static bool Term__Shown();                                // the look has reached its last step

    // The rule's own clock. Each call is one more frame for it, and says whether its time is over.
    static bool Term__State__Timer() { return Term_Timer(now().timer, now().time, true); }
};

// Steps that many states share.
// ---- common.cpp
struct Player__State__Common : Player__Part {
    // The time is over and the key let go.
    static bool Term__Timer__Input_Action_Keep_False(float& Timer, float Time_) {
        return Term_Timer(Timer, Time_, false) && !keys().action.keep;
    }

    // The hand reaches a place, seen from the body, for as long as the key is held: it takes, drops or switches what is
    // there. S: the state in which it does.
    static void Reach(int S, Vec2 Pos, Reach_Start = {});
    static void Action__Interact(Vec2 Pos);
    static void Interact(Vec2 Pos);      // nothing changes hands: what is there is switched, pushed or popped
    static bool Try_Interact(Vec2 Pos);  // the same by touch
    static bool Try_Action__Hand__Update__End();
    static void Action__End__State();  // he stands, squats or looks up, as the keys say
    static void Toogle__Start(Vec2 Pos);
    static void Toogle__Update();
    static void Toogle__End();

    // In an arc, to the next ladder or seat. It ends where that is, round the world as well.
    static void Hop(Vec2 Way, float Height, float Time);
    static bool Hop__Update();  // true: he is there

    // ---- hands/hand_over.cpp
    static bool Try_Handheld_Get__Guest(Vec2 Pos);  // into an empty hand
    static bool Try_Handheld_Get__Tile(Vec2 Pos);
    static bool Try_Handheld_Drop__Tile(Vec2 Pos);  // a tissue, into a bin
    static bool Try_Handheld__Exchange(Vec2 Pos) {
        return Try_Handheld_Get__Guest(Pos) || Try_Handheld_Get__Tile(Pos) || Try_Handheld_Drop__Tile(Pos);
    }

    // ---- others.cpp: what others do to him
    static void Shy();
    static void Helpless();
    static void Bathtub__Splash_Water__Hit();
    static void Slap__Bear__Receive(int Hand);
};
