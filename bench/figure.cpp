// What the figure costs: the start of the game with all of its tables, a change of state, a change of outfit.
#include <benchmark/benchmark.h>
#include <sys/resource.h>
#include <sys/wait.h>

#include "bench/game_run.h"
#include "character/dressing/numbers.h"
#include "engine/tree.h"

namespace {

// In a process of its own: the `drive` that lies beside this program.
void start_to_title(benchmark::State& state) {
    const auto drive = std::filesystem::canonical("/proc/self/exe").replace_filename("drive");
    const std::string command = "echo 'until title' | " + drive.string();
    for (auto _ : state) {
        const pid_t child = fork();
        if (child == 0) _exit(execl("/bin/sh", "sh", "-c", command.c_str(), nullptr));
        int status;
        rusage used;
        if (wait4(child, &status, 0, &used) < 0 || status != 0) return state.SkipWithError("drive did not run");
        const auto seconds = [](timeval time) { return static_cast<double>(time.tv_sec) + time.tv_usec / 1e6; };
        state.SetIterationTime(seconds(used.ru_utime) + seconds(used.ru_stime));
        state.counters["MB"] = static_cast<double>(used.ru_maxrss) / 1024;
    }
}

// Far apart in the catalogue, so that most items are of a design that has not been drawn yet.
Outfit outfit_number(int number) {
    Outfit outfit;
    for (int type = 0; type < _Dressing::_type.number; ++type)
        outfit[type] = number * 37 % _Dressing::_id::numbers[type];
    return outfit;
}

void change_of_state(benchmark::State& state) {
    const Game_Run run;
    Actor& player = *mag->player;
    player.dressing_Id = outfit_number(15);
    for (int S = 0; S < _id.number; ++S) player.Enter(S);
    int S = 0;
    for (auto _ : state) player.Enter(S = (S + 389) % _id.number);
}

// Pictures are made when they are first shown, so the scene is brought up to date, too.
void change_of_outfit(benchmark::State& state) {
    const Game_Run run;
    Actor& player = *mag->player;
    int number = 0;
    for (auto _ : state) {
        player.dressing_Id = outfit_number(++number);
        player.Dressing__Refresh();
        nodes_refresh();
    }
}

}  // namespace

BENCHMARK(start_to_title)->UseManualTime()->Iterations(3)->Unit(benchmark::kMillisecond);
BENCHMARK(change_of_state)->Iterations(20000)->Unit(benchmark::kMillisecond);
BENCHMARK(change_of_outfit)->Iterations(80)->Unit(benchmark::kMillisecond);
