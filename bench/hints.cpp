// What one search for a hint costs; there is one in every fifth frame, and a frame may spend 0.02 ms on it. The worst
// is who stands with empty hands, has learnt nothing, and is offered nothing: every row is asked.
#include <benchmark/benchmark.h>

#include "game_run.h"
#include "objects/kinds.h"
#include "objects/objects_manager.h"
#include "player/physics/physics.h"
#include "progress/hints/hint.h"
#include "world/grid/manager.h"

static void hint_search(benchmark::State& state) {
    const Game_Run run;
    const Spot player = mag->player->phy.position.tile;
    for (int i = 0; i < state.range(0); ++i)
        mag->objects->Add(i * 7 % Objects__Term::Laser.start,
                          Spot(mag->tile->Loop(player.x + 100 + i % 400), player.y + 4 + i % 5));
    Player__Physics::Position__Set(mag->player->phy.position.world.x, 280 * _Tile::pixel_Size);
    Game_Run::wait(1);
    mag->player->Enter(_id.idle.standard.standard);  // in the sky, where nothing is near
    if (Hints::Search().marks) state.SkipWithError("a hint ends the search early");
    for (auto _ : state) benchmark::DoNotOptimize(Hints::Search());
}

BENCHMARK(hint_search)->ArgName("things")->Arg(0)->Arg(5000)->Iterations(5000)->Unit(benchmark::kMillisecond);
