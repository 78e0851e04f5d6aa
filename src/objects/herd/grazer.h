#pragma once
#include <variant>

#include "objects/animal.h"
#include "objects/herd/look.h"

namespace herd {

// clang-format off
enum Act {
    idle, look, idle_Eyes, look_Eyes, eat, paw, itch, lick, walk, run, bound, turn, jump, swim, swim_Turn, dive
};
// clang-format on
enum Rest { any_Rest, other_Rest };    // of idle and look; the alpaca also rests with wide eyes
using Next = std::variant<Act, Rest>;  // what the tables choose

// All that sets one of the six apart when it is on its own.
struct Habits {
    Body_Row body;
    float water_Line = 0;  // of its feet, from the surface
    float back = 0;        // where a rider lands
    Vec2 carried;
    Count calls;  // its sounds
    Range pause{2, 8};
    enum class Blinks { never, ridden, wide_Eyed, always } blinks = Blinks::always;

    Odds<Next> after_Rest{{1, other_Rest}, {1, eat}, {1, turn}, {2, walk}};
    Odds<Next> after_Meal{{2, any_Rest}, {1, walk}};
    Odds<Next> after_Walk{{2, any_Rest}, {1, eat}};
    Odds<Next> after_Own{};  // its pawing, its run or its bounds
    Odds<Next> at_Wall{{2, any_Rest}, {1, turn}, {2, jump}};
    Odds<Next> landed_At_Wall{{1, idle}, {2, jump}};
    ::Animal::Jump surfacing = ::Animal::Jump::up;  // if it does not swim on
    bool walks_On = false;                          // where it can't graze after a walk; else it stops
    bool heedless = false;                          // of a wall behind it, and on land of a ceiling
    bool calls_Swimming = true;
};
const Habits& habits_of(Animal);

// Pig, sheep, horse, cow, deer or alpaca.
struct Grazer : ::Animal {
    const herd::Animal animal;
    const Habits& habits;
    Call call;
    Swish swish;

    explicit Grazer(herd::Animal Which) : animal(Which), habits(habits_of(Which)) {}

    // While it is ridden, `state` is what it did before, and its rider poses it.
    bool Term__State__Ground() const { return state != jump && !Term__Wet(); }
    bool Term__State__Swim() const { return state == swim || state == swim_Turn; }
    void Ride__Pose(const Seen& How);

    void Start() override;
    void Update() override;
    void Update__Held() override;
    void Dress() override;
    void Look() override;
    void Enter(int S) override;
    std::span<const std::string_view> State_Names() const override;
    void State__Throw(Throw_State) override { State__Jump(Jump::throw_); }
    void State__Ride() override;
    void State__Ride__Out__Jump() override { State__Jump(Jump::throw_); }
    bool Term__Ride__Up() const override { return Term__State__Ground(); }
    std::optional<float> Ride_Line() const override;

private:
    int step = 0;  // of a turn, a scrape, a scratch
    int to_Scrape = 0;
    Grazing meal;
    Blink blink;
    Seen ridden;
    Image image;

    bool Term__Wet() const { return Term__State__Swim() || state == dive; }
    bool Term__Stands() const;
    bool Term__Leaps() const { return state == jump && phy.speed.y > 0; }
    void Choose(const Odds<Next>& Of);
    Act Draw(Rest) const;
    void Animate(herd::Pose Of);
    void State__Jump(Jump How);
    void State__Update();
    void Paw__Update();
    void Groom__Update();
    void Bound__Update();
    void Turn__Update();
    void Wall__Met();
    bool Try_Physics__Water();
    void Physics__Renew();
    Seen Free__Look() const;
};

}  // namespace herd
