// The largest world: making it, with all its files, and opening it.
#include <benchmark/benchmark.h>

#include "tests/world/files/fixture.h"

static void make_world(benchmark::State& state) {
    World_Files files;
    for (auto _ : state) files.enter_new(Data__New::terrain.nature, Data__New::geology.grass.light, 600, 300);
}
BENCHMARK(make_world)->Unit(benchmark::kMillisecond)->UseRealTime();

static void load_world(benchmark::State& state) {
    World_Files files;
    files.enter_new(Data__New::terrain.nature, Data__New::geology.grass.light, 600, 300);
    for (auto _ : state) files.enter();
}
BENCHMARK(load_world)->Unit(benchmark::kMillisecond)->UseRealTime();
