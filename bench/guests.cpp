// What nine guests on the screen cost the game in a frame: at most 0.5 ms, drawing included.
#include <benchmark/benchmark.h>

#include "bench/company.h"

namespace {

void company(benchmark::State& state) {
    const Game_Run run;
    Company guests(state.range(0));
    for (auto _ : state) {
        guests.tell();
        frame();
    }
}

}  // namespace

BENCHMARK(company)->ArgName("guests")->Arg(0)->Arg(9)->Iterations(3000)->Unit(benchmark::kMillisecond);
