// The game's share of a frame while a finger paints at the widest view (at most 4 ms), and of one in which a page of
// the catalogue is turned (at most 8 ms).
#include <SDL.h>
#include <benchmark/benchmark.h>

#include "game_run.h"
#include "ui/catalogue/catalogue.h"
#include "ui/hud/toolbar.h"
#include "ui/kit/paged_grid.h"
#include "ui/kit/tab_row.h"
#include "world/edit/edits.h"
#include "world/tiles/ids.h"

namespace {

// One frame with this event, at a place of the UI; what it cost the game.
float mouse(Uint32 type, Vec2 at) {
    const Vec2 pixel = to_pixel(Layer::ui, at);
    const int x = pixel.x, y = pixel.y;
    SDL_Event event{.button = {.type = type, .button = SDL_BUTTON_LEFT, .x = x, .y = y}};
    if (type == SDL_MOUSEMOTION) event = {.motion = {.type = type, .x = x, .y = y}};
    SDL_PushEvent(&event);
    frame();
    return frame_cost().game;
}

float tap(Obj button) {
    const Vec2 at = button.in(camera(Layer::ui).obj);
    const float cost = mouse(SDL_MOUSEBUTTONDOWN, at);
    mouse(SDL_MOUSEBUTTONUP, at);
    return cost;
}

void report(benchmark::State& state, std::vector<float>& costs) {
    std::ranges::sort(costs);
    state.counters["frames"] = costs.size();
    state.counters["p99_ms"] = costs[costs.size() * 99 / 100];
    state.counters["worst_ms"] = costs.back();
    state.counters["median_ms"] = costs[costs.size() / 2];
}

// A new cell in every frame, row by row above the player. Each stroke takes away what the one before has laid.
void painting(benchmark::State& state) {
    const Game_Run run;
    constexpr int columns = 23, rows = 4, cell = 8;
    UI__Gameplay__Toolbar::Set(0, {_Tile::id.nature.element.land.plane.grass.light, ""});
    frame();
    std::vector<float> costs;
    for (auto _ : state) {
        for (int i = 0; i < columns * rows; ++i) {
            const int row = i / columns, column = row % 2 ? columns - 1 - i % columns : i % columns;
            costs.push_back(mouse(i ? SDL_MOUSEMOTION : SDL_MOUSEBUTTONDOWN,
                                  {1.f * cell * (column - columns / 2), 33.f - cell * row}));
        }
        mouse(SDL_MOUSEBUTTONUP, {});
    }
    report(state, costs);
    state.counters["edits"] = mag->edits->record.step;
}

// Every page of every type once, so each picture is drawn for the first time.
void turning_pages(benchmark::State& state) {
    const Game_Run run;
    UI__Menu__Tile::_Start(0);
    frame();
    const Tab_Row& types = *live<Tab_Row>;
    const Paged_Grid& items = *live<Paged_Grid>;
    std::vector<float> costs;
    for (auto _ : state)
        for (int type = 0; type < _Tile::slot_Type.number; ++type) {
            const int slot = type % types.pager.per_Page;
            if (type && !slot) costs.push_back(tap(types.arrows[1]));
            costs.push_back(tap(types.slots[slot].obj));
            for (int page = 1; page < items.pager.Max(); ++page) costs.push_back(tap(items.arrows[1]));
        }
    report(state, costs);
}

}  // namespace

BENCHMARK(painting)->Iterations(5);
BENCHMARK(turning_pages)->Iterations(1);
