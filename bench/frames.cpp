// A frame of the real game at the widest view, standing and moving on, against the bare cost of what it draws.
#include <benchmark/benchmark.h>
#include <dlfcn.h>

#include "bench/company.h"
#include "engine/window.h"
#include "player/physics/physics.h"
#include "render/sky/background_manager.h"
#include "render/view/graphic_manager.h"
#include "world/grid/manager.h"
#include "world/tiles/ids.h"

namespace {

// A copy of what one SDL_RenderGeometry call was given. The vertices and indices are copied, as
// the caller's arrays need not outlive the call. The texture is only a pointer, so a call must be
// replayed while that texture still exists.
struct Call {
    SDL_Texture* texture;
    std::vector<SDL_Vertex> vertices;
    std::vector<int> indices;
};
std::vector<Call> calls;
// True only during the one untimed draw of each round in play().
bool recording;
using Draw_Geometry = decltype(&SDL_RenderGeometry);

}  // namespace

// Stands before the library's own, to see what a frame hands over.
extern "C" int SDL_RenderGeometry(SDL_Renderer* renderer, SDL_Texture* texture, const SDL_Vertex* vertices, int count,
                                  const int* indices, int index_count) {
    // RTLD_NEXT finds the next definition of the symbol after this one, which is SDL's own.
    // Calling it by its plain name would come back here and recurse without end. The static keeps
    // the lookup to the first call.
    static const auto draw = reinterpret_cast<Draw_Geometry>(dlsym(RTLD_NEXT, "SDL_RenderGeometry"));
    if (recording) calls.push_back({texture, {vertices, vertices + count}, {indices, indices + index_count}});
    return draw(renderer, texture, vertices, count, indices, index_count);
}

namespace {

// Time this thread has spent on the processor, so waiting and other programs do not count. The
// seconds are taken modulo 1000 to keep the sum below 1,000,000 ms, where a float still tells
// sixteenths of a millisecond apart: 1234.5 s becomes 234,500.
float processor_time() {
    timespec time;
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
    return static_cast<float>(time.tv_sec % 1000 * 1000) + static_cast<float>(time.tv_nsec) / 1e6f;
}

// Sends the recorded calls again, with none of the engine's work to prepare them. They pass
// through the function above, so `recording` must be off: otherwise each one would be appended to
// `calls` while the loop walks over it.
void bare_draw() {
    SDL_RenderClear(window.renderer);
    for (const Call& one : calls)
        SDL_RenderGeometry(window.renderer, one.texture, one.vertices.data(), static_cast<int>(one.vertices.size()),
                           one.indices.data(), static_cast<int>(one.indices.size()));
    SDL_RenderPresent(window.renderer);
}

// Also when nothing has changed.
void whole_draw() {
    window.spoilt = true;
    window_draw();
}

float cost_of(auto draw) {
    const float begun = processor_time();
    draw();
    return processor_time() - begun;
}

// Sorts the caller's vector in place, so the order of the frames is lost. The index is cut down to
// a whole number: of 500 values, 0.5 takes number 250 and 0.99 number 495, the fifth highest. The
// vector must not be empty and the share must stay below 1.
double rank(std::vector<float>& of, double share) {
    std::ranges::sort(of);
    return of[static_cast<std::size_t>(of.size() * share)];
}
double median(std::vector<float>& of) { return rank(of, 0.5); }

// All that is in view becomes a room at night: wallpaper, and before it furniture, lights and moving things, switched
// on.
void furnish() {
    constexpr auto& id = _Tile::id;
    constexpr int things[] = {first_of(id.home.furniture.small.sofa.leather.two_Tone),
                              first_of(id.home._object.bed_Lamp),
                              first_of(id.home._object.fan),
                              first_of(id.home._object.candle_Stand),
                              first_of(id.home._object.clock.standard),
                              first_of(id.home._object.television),
                              first_of(id.home.furniture.large.bed),
                              first_of(id.home.toilet.washer),
                              first_of(id.village.campfire.yellow),
                              first_of(id.factory.gear),
                              first_of(id.workshop.oil_Lamp),
                              first_of(id.japanese._object.lantern.standard)};
    const Spot middle = mag->player->phy.position.tile;
    int next = 0;
    // 80 by 50 cells, 4000 in all. Each gets wallpaper first and then one thing from the list.
    // `next` moves on with every cell, so a thing that does not fit is passed over, not tried
    // again in the next cell.
    for (int x = middle.x - 40; x < middle.x + 40; ++x)
        for (int y = middle.y - 25; y < middle.y + 25; ++y)
            for (const int kind : {first_of(id.home.wallpaper), things[next++ % std::size(things)]}) {
                if (!mag->tile->Term__Fit(x, y, kind)) continue;
                mag->tile->_Set(x, y, kind);
                // Only kinds whose toggle has a state above 0 are switched on; the rest get false.
                mag->tile->tiles(x, y, _Tile.tiles[kind].depth).state = _Tile.tiles[kind].toggle.state.max > 0;
            }
    mag->bg->period.Change(mag->bg->period._id.night);
    mag->graphic->Reset__Now();
    Game_Run::wait(3);
}

// By turns, so that whatever else the machine does slows both.
void play(benchmark::State& state, float step, void (*prepare)() = nullptr, int guests = 0) {
    // The run has to come first: `prepare` and Company both reach into `mag`, which is there only
    // once the game has been played into a world. It is also destroyed last.
    const Game_Run run;
    if (prepare) prepare();
    Company company(guests);
    std::vector<float> game, draw, bare;
    for (auto _ : state) {
        const Vec2 at = mag->player->phy.position.world;
        if (step > 0) Player__Physics::Position__Set(at.x + step, at.y);
        company.tell();
        frame();
        game.push_back(frame_cost().game);
        // Each round starts with an empty list, so the replay matches this very frame. The
        // recording draw is kept apart from the timed ones, because copying all vertices would
        // count as drawing.
        calls.clear();
        recording = true;
        whole_draw();
        recording = false;
        draw.push_back(cost_of(whole_draw));
        bare.push_back(cost_of(bare_draw));
    }
    // Counted from the last round only, at four vertices to a quad.
    std::size_t quads = 0;
    for (const Call& one : calls) quads += one.vertices.size() / 4;
    const double played = median(game), drawn = median(draw), least = median(bare);
    // `ratio` sets game and drawing together against the bare replay: medians of 1 ms, 2 ms and 2
    // ms give a ratio of 1.5 and a draw_ratio of 1.
    state.counters = {{"quads", static_cast<double>(quads)}, {"game_ms", played}, {"game_p99_ms", rank(game, 0.99)},
                      {"draw_ratio", drawn / least},         {"draw_ms", drawn},  {"bare_ms", least},
                      {"ratio", (played + drawn) / least}};
}
void standing(benchmark::State& state) { play(state, 0); }
void scrolling(benchmark::State& state) { play(state, 2); }  // a column comes in every eighth frame
void furnished(benchmark::State& state) { play(state, 0, furnish); }
void full_room(benchmark::State& state) { play(state, 0, furnish, /*guests=*/9); }

}  // namespace

BENCHMARK(standing)->Iterations(500);
BENCHMARK(scrolling)->Iterations(500);
BENCHMARK(furnished)->Iterations(500);
BENCHMARK(full_room)->Iterations(500);
