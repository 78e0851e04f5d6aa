// What the things cost the game in a frame: 300 in view at most 1 ms, 5,000 out of view at most 0.2 ms.
#include <benchmark/benchmark.h>

#include "game_run.h"
#include "objects/kinds.h"
#include "objects/objects_manager.h"
#include "world/grid/manager.h"

namespace {

// Of all kinds in turn, above the ground, so many cells to the player's right.
void crowd(benchmark::State& state) {
    const Game_Run run;
    const int number = state.range(0), away = state.range(1), wide = state.range(2);
    const Spot player = mag->player->phy.position.tile;
    for (int i = 0; i < number; ++i)
        mag->objects->Add(i * 7 % Objects__Term::Laser.start,
                          Spot(mag->tile->Loop(player.x + away + i % wide), player.y + 4 + i % 5));
    Game_Run::wait(2);
    for (auto _ : state) mag->objects->_Update();
}

}  // namespace

BENCHMARK(crowd)
    ->ArgNames({"things", "away", "wide"})
    ->Args({300, -12, 24})
    ->Args({5000, 100, 400})
    ->Iterations(1200)
    ->Unit(benchmark::kMillisecond);
