// What nine guests cost the game in a frame: at most 0.5 ms on the screen, drawing included, and a fifth of that where
// nobody sees them.
#include <benchmark/benchmark.h>

#include "bench/company.h"

namespace {

void company(benchmark::State& state) {
    const Game_Run run;
    Company guests(state.range(0), state.range(1));
    for (auto _ : state) {
        guests.tell();
        frame();
    }
}

}  // namespace

BENCHMARK(company)
    ->ArgNames({"guests", "away"})
    ->Args({0, 0})
    ->Args({9, 0})
    ->Args({9, 700})
    ->Iterations(3000)
    ->Unit(benchmark::kMillisecond);
