// The cost of a frame with many sprites, against the same visible quads drawn bare, in one run.
#include <benchmark/benchmark.h>

#include "engine/engine.h"
#include "engine/window.h"

static std::vector<Sprite> sprites;

static void prepare() {
    if (!sprites.empty()) return;
    open({.window = false, .step = 1.f / 60});
    grid("Bench_A", "123\n456\n789");
    grid("Bench_B", "987\n654\n321");
    const Obj all = object(root());
    // A display of 15,000 sprites, of which every fifth is seen and the others are spare.
    for (int i = 0; i < 15000; ++i) {
        const int cell = i / 15;
        sprites.push_back(sprite(all, i % 2 ? "Bench_A" : "Bench_B",
                                 {.x = static_cast<float>(cell % 40 * 5 - 100), .y = static_cast<float>(cell / 40 * 4 - 50), .width = 16, .height = 16, .depth = i % 15}));
        sprites.back().alpha(i % 5 == 0 ? 1.f : 0.f);
    }
}

static void ours(benchmark::State& state) {
    prepare();
    unsigned turn = 0;
    for (auto _ : state) {
        for (std::size_t i = turn % 10; i < sprites.size(); i += 10) sprites[i].color({1, 1, static_cast<float>(turn % 2), sprites[i].alpha()});
        ++turn;
        window_draw();
    }
}

static void bare(benchmark::State& state) {
    prepare();
    window_draw();
    std::vector<SDL_Vertex> vertices;
    std::vector<int> indices;
    SDL_Texture* texture = SDL_CreateTexture(window.renderer, SDL_PIXELFORMAT_ARGB8888, SDL_TEXTUREACCESS_STATIC, 2048, 2048);
    for (const Sprite& sprite : sprites) {
        const Vec2 at = to_pixel(Layer::world, sprite.obj.in({}));
        if (sprite.alpha() == 0 || at.x < -48 || at.y < -48 || at.x > 1328 || at.y > 768) continue;
        const int first = static_cast<int>(vertices.size());
        for (auto [x, y] : {std::pair(-48.f, -48.f), {48.f, -48.f}, {48.f, 48.f}, {-48.f, 48.f}})
            vertices.push_back({{at.x + x, at.y + y}, {255, 255, 255, 255}, {x > 0 ? 0.002f : 0.f, y > 0 ? 0.002f : 0.f}});
        for (int corner : {0, 1, 2, 0, 2, 3}) indices.push_back(first + corner);
    }
    for (auto _ : state) {
        SDL_RenderClear(window.renderer);
        SDL_RenderGeometry(window.renderer, texture, vertices.data(), static_cast<int>(vertices.size()), indices.data(), static_cast<int>(indices.size()));
        SDL_RenderPresent(window.renderer);
    }
    state.counters["quads"] = static_cast<double>(vertices.size() / 4);
    SDL_DestroyTexture(texture);
}

BENCHMARK(bare)->Unit(benchmark::kMillisecond)->Iterations(100)->Repetitions(3)->ReportAggregatesOnly();
BENCHMARK(ours)->Unit(benchmark::kMillisecond)->Iterations(100)->Repetitions(3)->ReportAggregatesOnly();
