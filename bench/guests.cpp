// What nine guests on the screen cost the game in a frame: at most 0.5 ms, drawing included.
#include <benchmark/benchmark.h>

#include "game_run.h"
#include "net/guest/guest.h"

namespace {

// They run, dash, jump and wave, and each is told another state four times a second.
void company(benchmark::State& state) {
    constexpr int states[] = {_id.run.standard, _id.dash.standard, _id.jump.standard, _id.greet.front.fast};
    const Game_Run run;
    const auto place = [](int I) { return mag->player->phy.position.world + Vec2{12.f * I - 70, 8}; };
    for (int i = 0; i < state.range(0); ++i)
        mag->guest->Add({.name = std::to_string(i),
                         .position = place(i),
                         .dressing = _Dressing::Id_To_String(mag->player->dressing_Id)});
    int frames = 0;
    for (auto _ : state) {
        if (Guest__Main* const guest = mag->guest->Find(std::to_string(frames % 15))) {
            guest->Position(place(frames % 15));
            guest->To(states[frames / 15 % std::size(states)]);
        }
        ++frames;
        frame();
    }
}

}  // namespace

BENCHMARK(company)->ArgName("guests")->Arg(0)->Arg(9)->Iterations(3000)->Unit(benchmark::kMillisecond);
