#include "character/steed.h"

#include "character/manager.h"
#include "character/states/term.h"

namespace steed {

namespace {

using herd::Animal;
using enum Row::Feet;
using enum Row::Calls;

constexpr Row rows[herd::animals] = {
    {.swim_Line = 4, .swim_Lift = 4, .running = soft, .calls = on_Foot},                   // pig
    {.swim_Line = 1, .swim_Lift = 7, .running = soft, .calls = always},                    // sheep
    {.walk = 150, .run = 300, .turn = 40, .run_End = 1, .swim_Line = -1, .swim_Lift = 9},  // horse
    {.swim_Lift = 10},                                                                     // cow
    {},                                                                                    // deer
    {.swim_Line = 1, .running = silent},                                                   // alpaca
};

struct Paces {
    static constexpr int first = first_of(_id.pig);
    std::array<Pace, last_of(_id.alpaca) - first + 1> of{};

    constexpr void put(int S, Pace pace) { of[S - first] = pace; }
    constexpr void put(const decltype(_id.alpaca.look)& S, Pace pace) {
        put(S.standard, pace);
        pace.eyes = true;
        put(S.eyes, pace);
    }
    constexpr void view(const auto& S, Animal animal, bool front) {
        put(S.idle, {animal, Gait::idle, front});
        put(S.hold, {animal, Gait::hold, front});
        if constexpr (requires { S.look; }) put(S.look, {animal, Gait::look, front});
        if constexpr (requires { S.trot; }) {
            put(S.trot, {animal, Gait::walk, front});
            put(S.gallop, {animal, Gait::run, front});
        } else {
            put(S.walk, {animal, Gait::walk, front});
            put(S.run, {animal, Gait::run, front});
        }
    }
    // A group of states whose gaits follow each other in the same order.
    constexpr void series(const auto& Group, Animal animal, Gait from) {
        for (int S = first_of(Group); S <= last_of(Group); ++S)
            put(S, {animal, Gait{static_cast<int>(from) + S - first_of(Group)}});
    }
    constexpr void add(const auto& S, Animal animal) {
        view(S.side, animal, /*front=*/false);
        view(S.standard, animal, /*front=*/true);
        if constexpr (requires { S.look; }) put(S.look, {animal, Gait::look});
        put(S.action, {animal, Gait::action});
        series(S.climb, animal, Gait::climb_Up);
        series(S.swim, animal, Gait::swim_Idle);
        series(S.jump, animal, Gait::jump_Up);
    }
};

constexpr auto paces = [] {
    Paces all;
    all.add(_id.pig, Animal::pig);
    all.add(_id.sheep, Animal::sheep);
    all.add(_id.horse, Animal::horse);
    all.add(_id.cow, Animal::cow);
    all.add(_id.deer, Animal::deer);
    all.add(_id.alpaca, Animal::alpaca);
    all.series(_id.horse.leg, Animal::horse, Gait::paw_Start);
    all.series(_id.horse.roar, Animal::horse, Gait::rear_Start);
    return all.of;
}();

}  // namespace

Pace pace_of(int S) { return paces[S - Paces::first]; }

int state_of(Pace pace) {
    const auto found = std::ranges::find(paces, pace);
    return found == paces.end() ? -1 : Paces::first + static_cast<int>(found - paces.begin());
}

const Row& row(Animal animal) { return rows[static_cast<int>(animal)]; }

void Swim__Move(Actor& rider) {
    const Gait gait = pace_of(rider.state).gait;
    const float share = gait == Gait::swim_Fast ? 0.5f : gait == Gait::swim ? 0.25f : 0;
    rider.phy.speed.add.x += Character__Manager::speed.x.standard * share * frame_time() * rider.phy.direction;
}

}  // namespace steed
