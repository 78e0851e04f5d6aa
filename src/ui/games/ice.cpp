/*
 * Works out how a blow spreads through a tray of wedged cubes and which of them fall. Hit damages
 * the struck cube, and Damage passes a weakened share on to its neighbours. Only when the blow has
 * spread are the broken cubes taken out, and Loosen_Around then drops those that have lost their
 * hold, one after another. The Outcome gathers cracked and fallen cubes on the way and also keeps
 * a cube from being damaged twice by one blow.
 */
#include "ui/games/ice.h"

#include <algorithm>

#include "engine/random.h"

namespace {

constexpr int sides = 6, most_Of_A_Type = 19;
// Six solid sides take 6/12 = 0.5 from a blow.
constexpr float most_Tilt = 7.5f, loss_Per_Side = 1 / 12.f;

struct Seat {
    int line, column;
    friend constexpr bool operator==(Seat, Seat) = default;
};

constexpr auto seats = [] {
    std::array<Seat, Ice_Tray::number> all{};
    int i = 0, line = 0;
    for (const int length : {2, 3, 4, 3, 4, 5, 4, 3, 4, 3, 2}) {
        for (int j = 0; j < length; ++j) all[i++] = {line, 2 * j - (length - 1)};
        ++line;
    }
    return all;
}();

bool among(const std::vector<int>& list, int cube) { return std::ranges::count(list, cube) > 0; }

}  // namespace

int Ice_Tray::Line(int I) { return seats[I].line; }

Vec2 Ice_Tray::Place(int I) { return {seats[I].column * pitch.x, (seats[middle].line - seats[I].line) * pitch.y}; }

int Ice_Tray::Side(int I, int Slot) {
    constexpr Seat ways[sides] = {{-2, 0}, {-1, 1}, {1, 1}, {2, 0}, {1, -1}, {-1, -1}};
    const auto found = std::ranges::find(seats, Seat{Line(I) + ways[Slot].line, seats[I].column + ways[Slot].column});
    return found == seats.end() ? frame : found - seats.begin();
}

void Ice_Tray::Deal() {
    int dealt[2] = {};
    for (Cube& cube : cubes) {
        cube = {.type = random_int(0, 2)};
        // With 37 cubes and at most 19 of a type, a deal ends at 19 and 18.
        if (dealt[cube.type] == most_Of_A_Type) cube.type = !cube.type;
        ++dealt[cube.type];
    }
}

void Ice_Tray::Agree(const Cubes& Other) {
    // Of two deals the one that comes first in order is kept: at the first cube that differs,
    // white (0) wins over blue (1). Both copies compare the same way and so end up with the same
    // one.
    if (!std::ranges::lexicographical_compare(Other, cubes, {}, &Cube::type, &Cube::type)) return;
    for (int i = 0; i < number; ++i) cubes[i].type = Other[i].type;
}

Ice_Tray::Outcome Ice_Tray::Hit(int I, float Power) {
    Outcome outcome;
    if (cubes[I].exist) Damage(I, random_float(0.5f, 1.5f) * Power, outcome);
    // Not before now: while the blow spreads, what it breaks still cushions its neighbours.
    const std::vector<int> broken = outcome.drops;
    for (const int cube : broken) cubes[cube].exist = false;
    for (const int cube : broken) Loosen_Around(cube, outcome);
    return outcome;
}

void Ice_Tray::Damage(int I, float Amount, Outcome& outcome) {
    if (Amount <= 0) return;
    Cube& cube = cubes[I];
    cube.hp = std::max(cube.hp - Amount, 0.f);
    // The more damaged, the more it may tilt: at 0.4 hp up to 0.6 * 7.5 = 4.5 either way.
    cube.angle = random_float(-1, 1) * (1 - cube.hp) * most_Tilt;
    (cube.hp > 0 ? outcome.hits : outcome.drops).push_back(I);
    for (int slot = 0; slot < sides; ++slot) {
        const int next = Side(I, slot);
        if (next == frame || !cubes[next].exist || among(outcome.hits, next) || among(outcome.drops, next)) continue;
        float splash = random_float(0.5f, 1) * Amount;
        // A blow of 1 may pass on 0.8; with all six sides solid, 0.3 of it arrives. At zero or
        // below the spreading ends.
        for (int side = 0; side < sides; ++side) splash -= Term__Solid(Side(next, side)) * loss_Per_Side;
        Damage(next, splash, outcome);
    }
}

// Between two opposite sides, or from three that stand evenly round it.
bool Ice_Tray::Term__Held(int I) const {
    const auto solid = [&](auto... slots) { return (Term__Solid(Side(I, slots)) && ...); };
    return solid(0, 3) || solid(1, 4) || solid(2, 5) || solid(0, 2, 4) || solid(1, 3, 5);
}

void Ice_Tray::Loosen_Around(int I, Outcome& outcome) {
    for (int slot = 0; slot < sides; ++slot) {
        const int next = Side(I, slot);
        if (next == frame || !cubes[next].exist || Term__Held(next)) continue;
        cubes[next].exist = false;
        // A cube that was cracked and then falls is reported as a drop only.
        std::erase(outcome.hits, next);
        outcome.drops.push_back(next);
        Loosen_Around(next, outcome);
    }
}
