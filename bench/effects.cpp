// What a blast of more than 100 tiles in the rain costs the game: at most 2 ms a frame, until its debris is gone.
#include <benchmark/benchmark.h>

#include "game_run.h"
#include "render/effects/effect.h"
#include "render/sky/background_manager.h"
#include "world/edit/edits.h"
#include "world/grid/manager.h"
#include "world/tiles/ids.h"

namespace {

void blast_in_the_rain(benchmark::State& state) {
    const Game_Run run;
    mag->bg->weather.Change__Input(Background__Weather::_id.thunderstorm);
    Game_Run::wait(2);
    constexpr int step = Tile__Explode::step._3, radius = Tile__Explode::superpositions[step].radius;
    const Spot player = mag->player->phy.position.tile;
    const Spot core(mag->tile->Loop(player.x + radius + 4), player.y + 2);  // in sight, but out of reach
    std::vector<float> costs;
    float first = 0;
    std::size_t most = 0;
    for (auto _ : state) {
        for (int x = -radius; x <= radius; ++x)
            for (int y = core.y - radius; y <= core.y + radius; ++y) {
                constexpr int earth = _Tile::id.nature.element.land.plane.grass.light;
                const int column = mag->tile->Loop(core.x + x);
                if (mag->tile->Term__Fit(column, y, earth)) mag->tile->_Set(column, y, earth);
                mag->tile->Refresh(column, y, earth);
            }
        mag->tile->Change__Refresh();
        frame();
        Tile__Explode::Receive__Range(core, step);
        state.counters["tiles"] = mag->edits->explode.ranges.size();
        for (int i = 0; i < 14 * 60; ++i) {
            frame();
            costs.push_back(frame_cost().game);
            if (i < 2) first = std::max(first, costs.back());
            most = std::max(most, effect_pool().effects.size());
        }
    }
    std::ranges::sort(costs);
    state.counters["effects"] = most;
    state.counters["blast_ms"] = first;  // the frames in which the tiles go and their cells are drawn anew
    state.counters["median_ms"] = costs[costs.size() / 2];
    state.counters["p99_ms"] = costs[costs.size() * 99 / 100];
    state.counters["worst_ms"] = costs.back();
}

}  // namespace

BENCHMARK(blast_in_the_rain)->Iterations(3);
