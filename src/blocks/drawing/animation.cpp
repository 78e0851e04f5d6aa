/*
 * Keeps the clock of all tile animations and redraws the tiles that move. Check notes, for each
 * shown cell and layer, which types of animation the tile there follows now. Each tick, Advance
 * works out every type's step and redraws the layers that follow a type whose step changed. Init
 * must run first, as it sets the clock and the first steps.
 */
#include "blocks/drawing/animation.h"

#include <array>

#include "audio/sound_manager.h"
#include "audio/surroundings.h"
#include "blocks/drawing/manager.h"
#include "blocks/drawing/shown.h"
#include "core/base_timers.h"
#include "world/grid/manager.h"

namespace {

// When each step of a type ends, in ticks from the start of its cycle.
struct Cycle {
    int number = 0;
    // Room for the longest cycle, the 20 short steps and one long step of the television. Ends are
    // counted from 0, and the last one is the length.
    std::uint16_t ends[21] = {};
    constexpr int length() const { return ends[number - 1]; }
};
// even(4, 2) ends its steps at 2, 4, 6 and 8 ticks, so each lasts 0.05 seconds.
constexpr Cycle even(int steps, int ticks) {
    Cycle cycle;
    for (int step = 1; step <= steps; ++step) cycle.ends[cycle.number++] = static_cast<std::uint16_t>(step * ticks);
    return cycle;
}
template <class... Ticks>
constexpr Cycle uneven(Ticks... ticks) {
    // Lengths are summed up: 8, 32, 8, 32 end at 8, 40, 48 and 80.
    Cycle cycle;
    int end = 0;
    ((cycle.ends[cycle.number++] = static_cast<std::uint16_t>(end += ticks)), ...);
    return cycle;
}

// clang-format off
constexpr Cycle cycles[] = {                       // as in Block__Animation::Ids
    even(2, 2), even(2, 3), even(2, 4), even(2, 20), even(2, 40), even(3, 2), even(3, 4),
    even(4, 1), even(4, 2), even(4, 3), even(4, 4), even(4, 6), even(4, 8), even(6, 2), even(6, 8),
    even(8, 1), even(8, 6), even(8, 20), even(12, 1), even(12, 24), even(16, 1), even(20, 4),
    uneven(8, 32, 8, 32),
    uneven(8, 8, 8, 8, 8, 8, 8, 8, 8, 8, 8, 8, 8, 8, 8, 8, 8, 8, 8, 8, 80),
    uneven(8, 8, 16, 8, 8, 8, 16, 8),
    even(6, 4),
};
// clang-format on
static_assert(std::size(cycles) == Block__Animation::number);

// After so many ticks all start anew together.
constexpr int period = [] {
    // The least common multiple, built up cycle by cycle: from 4 and 6 it tries 4, 8, then 12.
    int all = 1;
    for (const Cycle& cycle : cycles) {
        int common = all;
        while (common % cycle.length()) common += all;
        all = common;
    }
    return all;
}();
// 36 seconds. A wrap at any number that is not a multiple of every length would make some cycles
// jump.
static_assert(period == 1440);

using Types = std::uint32_t;  // a set of animations
// One bit for each type, so 32 types are the most that fit.
constexpr Types one(int type) { return Types{1} << type; }

Shown_Cells<std::array<Types, _Tile::depth.number>> moving;
int tick;  // within the period, from 1
float timer;

// The types whose picture changes with this tick.
Types advance(std::uint8_t* steps) {
    Types changed = 0;
    for (int type = 0; type < Block__Animation::number; ++type) {
        const Cycle& cycle = cycles[type];
        // Ticks count from 1, cycles from 0. With ends at 20 and 40, tick 21 gives 20, the first
        // moment of step 2. The search below stops because now is less than the last end.
        const int now = (tick - 1) % cycle.length();
        int step = 1;
        while (cycle.ends[step - 1] <= now) ++step;
        // Compared before the old step is overwritten.
        if (steps[type] != step) changed |= one(type);
        steps[type] = static_cast<std::uint8_t>(step);
    }
    return changed;
}

}

void Block__Animation::Init() {
    moving.Clear();
    tick = 1;
    timer = 0;
    // Fills in the first steps; nothing needs redrawing yet, so the result is dropped.
    advance(steps);
}

void Block__Animation::_Update() {
    // At most one tick a frame, however long the frame took.
    if (!Timers::Term_Timer(timer, time, true)) return;
    if (timer >= time) timer -= time;  // a slow frame slows the tiles instead of making them jump
    Advance();
}

void Block__Animation::Advance() {
    tick = tick % period + 1;
    const Types changed = advance(steps);
    // Gathers the types of all shown cells, changed or not, for the sound below.
    Types seen = 0;
    moving.Each([&](int x, int y, int o, const auto& types) {
        for (int d = 0; d < _Tile::depth.number; ++d) {
            const Types its = types[d];
            seen |= its;
            if (its & changed) mag->block->_Set(d, x, y, o, Block__Manager::Why::moves);
        }
    });
    constexpr int ball = _id.inertia_Ball;
    const bool hits = steps[ball] == 5 || (tick - 1) % cycles[ball].length() == 0;
    // One call serves all the balls on show, since they share their step.
    if (hits && seen & one(ball)) mag->sound->Inertia_Ball();
}

void Block__Animation::Check(int I, int X, int Y) {
    const Item& item = Item_Of(I);
    // A negative type means none, and motions fill from the front, so the first one tells. A tile
    // with nothing to do leaves the cell's entry alone; clearing it is up to Remove.
    if (item.moves[0].type < 0 && item.rain < 0 && item.sound.kind < 0) return;
    const int d = _Tile.tiles[I].depth, state = mag->tile->Toggle_State(X, Y, d);
    const auto now = [&](auto& range) { return range.from <= state && state <= range.to; };

    // Falling rain replaces the tile's own motions. Otherwise every motion whose range holds the
    // state, both ends included, is added.
    Types types = 0;
    if (item.rain >= 0 && Block__Common::Term__Rain__Affect(X, Y)) types = one(item.rain);
    else
        for (const Item::Motion& motion : item.moves)
            if (motion.type >= 0 && now(motion)) types |= one(motion.type);
    // Null if the cell is not on show. An empty set is stored too, so a tile that was switched off
    // stops being redrawn.
    if (auto* known = moving.At(X, Y)) (*known)[d] = types;

    if (item.sound.kind >= 0 && now(item.sound) && !(item.sound.dry && Surroundings::Now().submerged))
        Block__Sound::Add(item.sound.kind, X, Y);
}

void Block__Animation::Remove(int X, int Y) { moving.Remove(X, Y); }
void Block__Animation::Clear() { moving.Clear(); }

int Block__Animation::Steps(int Type) { return cycles[Type].number; }
