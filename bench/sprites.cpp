// The cost of a frame with many sprites, against the same visible quads drawn bare, in one run.
#include <benchmark/benchmark.h>

#include "engine/drawing.h"
#include "engine/engine.h"
#include "engine/window.h"

// Outlives a single run of the benchmark, so prepare() fills it once and returns at once when
// called again.
static std::vector<Sprite> sprites;

static void prepare() {
    if (!sprites.empty()) return;
    open({.window = false, .step = 1.f / 60});
    grid("Bench_A", "123\n456\n789");
    grid("Bench_B", "987\n654\n321");
    const Obj all = object(root());
    // A display of 15,000 sprites, of which every fifth is seen and the others are spare.
    for (int i = 0; i < 15000; ++i) {
        // Fifteen sprites share a cell, which makes 1000 cells in 40 columns and 25 rows. Number
        // 14,999 is in cell 999: column 39, row 24, so x is 95 and y is 46. At 16 wide and only 5
        // apart, neighbours overlap.
        const int cell = i / 15;
        sprites.push_back(sprite(all, i % 2 ? "Bench_A" : "Bench_B",
                                 {.x = static_cast<float>(cell % 40 * 5 - 100),
                                  .y = static_cast<float>(cell / 40 * 4 - 50),
                                  .width = 16,
                                  .height = 16,
                                  .depth = i % 15}));
        // In each stack the sprites at depths 0, 5 and 10 are seen, 3000 in all.
        sprites.back().alpha(i % 5 == 0 ? 1.f : 0.f);
    }
}

// The very quads that the engine shows: same places, order, texture and blending, but ready to be sent.
struct Bare {
    std::vector<SDL_Vertex> vertices;
    std::vector<int> indices;
    // Everything goes out in one call, which takes one texture, so all visible quads must lie on
    // the same one.
    std::uint16_t texture = 0;

    Bare() {
        // The order is kept, since overlapping quads are painted one over the other.
        for (const auto index : drawings_visible()) {
            const Quad& quad = quads[index];
            texture = quad.texture;
            const Texture_Size size = texture_size(texture);
            const float left = quad.left / size.width, top = quad.top / size.height, right = quad.right / size.width,
                        bottom = quad.bottom / size.height;
            const SDL_FPoint picture[4] = {{left, top}, {right, top}, {right, bottom}, {left, bottom}};
            const int first = static_cast<int>(vertices.size());
            for (int corner = 0; corner < 4; ++corner) {
                const Vec2 at = to_pixel(Layer::world, {quad.x[corner], quad.y[corner]});
                vertices.push_back({{std::round(at.x), std::round(at.y)}, {255, 255, 255, 255}, picture[corner]});
            }
            // Two triangles that share the diagonal from corner 0 to corner 2. The second quad
            // starts at vertex 4 and adds 4, 5, 6, 4, 6, 7.
            for (int corner : {0, 1, 2, 0, 2, 3}) indices.push_back(first + corner);
        }
    }
    void draw() const {
        SDL_SetRenderDrawColor(window.renderer, 0, 0, 0, 255);
        SDL_RenderClear(window.renderer);
        SDL_RenderGeometry(window.renderer, texture_sdl(texture), vertices.data(), static_cast<int>(vertices.size()),
                           indices.data(), static_cast<int>(indices.size()));
        SDL_RenderPresent(window.renderer);
    }
};

template <class Frame>
static double milliseconds(const Frame& frame) {
    // Real time, so waiting inside SDL counts too.
    const Uint64 begun = SDL_GetPerformanceCounter();
    frame();
    return static_cast<double>(SDL_GetPerformanceCounter() - begun) * 1000 /
           static_cast<double>(SDL_GetPerformanceFrequency());
}

// Works on a copy, so the caller's times keep their order. Of 600 it returns number 300 in sorted
// order, counted from 0; an empty list is not allowed.
static double median(std::vector<double> times) {
    std::nth_element(times.begin(), times.begin() + static_cast<long>(times.size() / 2), times.end());
    return times[times.size() / 2];
}

// One frame of each in turn, so that both see the same machine.
static void sprite_frames(benchmark::State& state) {
    prepare();
    // Bare reads the visible quads once and keeps its own copy, so a frame of the finished scene
    // is drawn before it is built.
    window_draw();
    const Bare bare;
    std::vector<double> bare_times, our_times;
    unsigned turn = 0;
    for (auto _ : state) {
        bare_times.push_back(milliseconds([&] { bare.draw(); }));
        our_times.push_back(milliseconds([&] {
            // Recolours 1500 of the 15,000 sprites in a frame, and all of them in ten. Each gets
            // its own alpha back, so as many quads stay visible as Bare holds and the two times
            // remain comparable.
            for (std::size_t i = turn % 10; i < sprites.size(); i += 10)
                sprites[i].color({1, 1, static_cast<float>(turn % 2), sprites[i].alpha()});
            window.spoilt = true;
            window_draw();
        }));
        ++turn;
    }
    state.counters["quads"] = static_cast<double>(bare.vertices.size() / 4);
    state.counters["bare_ms"] = median(bare_times);
    state.counters["ours_ms"] = median(our_times);
    state.counters["ratio"] = median(our_times) / median(bare_times);
}
BENCHMARK(sprite_frames)->Unit(benchmark::kMillisecond)->Iterations(600);
