// One press of a button on a wire that runs through all of the ground of the largest world, bare or with a gear on
// every cell. A room may bring several in a frame.
#include <benchmark/benchmark.h>

#include "game_run.h"
#include "world/edit/toggle.h"
#include "world/grid/manager.h"
#include "world/tiles/ids.h"

static void press(benchmark::State& state) {
    const Game_Run run;
    constexpr auto& factory = _Tile::id.factory;
    auto& tile = *mag->tile;
    const bool gears = state.range(0);
    const int top = tile._world_Size.horizon;
    tile.Init__Container();
    for (int x = 0; x < tile._world_Size.width; ++x)
        for (int y = 0; y <= top; ++y) {
            tile.Load(x, y, factory.wire.red);
            if (gears) tile.Load(x, y, factory.gear.small.blue_B);
        }
    const Spot button(tile._world_Size.width / 2, top);
    tile.Load(button.x, button.y, factory.button.standard.white.green_B.add);
    tile.Load__End();
    for (auto _ : state) {
        Tile__Toggle::Trigger_Origin(button, Tile__Toggle::type.action.start, true);
        state.PauseTiming();
        frame();  // writes it down
        state.ResumeTiming();
    }
}
BENCHMARK(press)->ArgName("gears")->Arg(0)->Arg(1)->Iterations(60)->Unit(benchmark::kMillisecond);
