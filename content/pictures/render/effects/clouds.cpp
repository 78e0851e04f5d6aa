// Puffs, blasts, smoke and dust, and what is left of a tile.
#include <numbers>

#include "content/pictures/blocks/ink.h"
#include "content/pictures/blocks/names.h"
#include "content/pictures/render/effects/strip.h"

namespace {

// Balls in a circle around a picture's middle, no two alike. Lengths are shares of half the picture.
struct Wreath {
    int number = 0;
    float distance = 0, radius = 0, turn = 0;
    std::string_view tones{};  // of each ball, from its rim to its brightest spot, which lies towards the middle

    void draw(Picture& made) const {
        const float half = made.width / 2.f;
        for (int i = 0; i < number; ++i) {
            constexpr float uneven[] = {1, 0.74f, 0.92f, 0.66f, 0.98f, 0.8f, 0.88f, 0.7f};
            const float angle = 2 * std::numbers::pi_v<float> * (i + turn) / number;
            const Vec2 way{std::cos(angle), std::sin(angle)};
            Vec2 at = Vec2{half, half} + way * (distance * half * (0.8f + 0.2f * uneven[i * 3 % 8]));
            float size = radius * half * uneven[i];
            for (const char tone : tones) {
                made.ellipse(at.x, at.y, size, size, grid_letters[+tone]);
                const float less = std::max(size * 0.24f, 0.6f);
                size -= less;
                if (distance > 0) at -= way * (less * 0.6f);
                if (size < 0.5f) break;
            }
        }
    }
};

template <std::size_t Frames, std::size_t Wreaths>
Picture cloud(const Wreath (&frames)[Frames][Wreaths], int step, int size) {
    if (step < 1 || step > std::ssize(frames)) return {};
    Picture made(size, size);
    for (const Wreath& wreath : frames[step - 1]) wreath.draw(made);
    return made;
}

// A cloud hides the cell, opens and flies apart. Its shaded underside shows it before a white sky.
Picture puff(std::string_view name) {
    static constexpr Wreath frames[][2] = {{{7, 0.55f, 0.42f, 0.2f, "#"}, {1, 0, 0.55f, 0, "#"}},
                                           {{7, 0.7f, 0.38f, 0.3f, "#"}},
                                           {{7, 0.82f, 0.26f, 0.4f, "#"}},
                                           {{7, 0.95f, 0.15f, 0.5f, "#"}}};
    const Picture shape = cloud(frames, Name_Words{name}.step(), 18);
    Picture made = shape;
    for (int y = 0; y < shape.height; ++y)
        for (int x = 0; x < shape.width; ++x) {
            if (!shape.get(x, y) || !shape.get(x, y - 1)) continue;
            if (!shape.get(x, y + 1)) made.set(x, y, ink(_Palette::_blue.b._0_25));
            else if (!shape.get(x + 1, y + 2)) made.set(x, y, mix(white, ink(_Palette::_blue.b._0_25), 0.4f));
        }
    return made;
}

// A flash, billows of fire, smoke with embers in it. It is shown at any angle, so its light is in its middle.
Picture blast(std::string_view name) {
    static constexpr Wreath frames[][3] = {
        {{8, 0.72f, 0.1f, 0.5f, "yl"}, {7, 0.34f, 0.27f, 0, "Yyl"}, {1, 0, 0.38f, 0, "l#"}},
        {{7, 0.56f, 0.4f, 0, "OoY"}, {5, 0.3f, 0.34f, 0.4f, "Yyl"}, {1, 0, 0.28f, 0, "l#"}},
        {{7, 0.64f, 0.39f, 0.1f, "RrO"}, {5, 0.34f, 0.35f, 0.5f, "OoY"}, {3, 0.1f, 0.2f, 0, "yl"}},
        {{7, 0.68f, 0.34f, 0.2f, "Mmm"}, {5, 0.38f, 0.3f, 0.6f, "XMM"}, {4, 0.24f, 0.17f, 0.2f, "rOY"}},
        {{7, 0.8f, 0.22f, 0.3f, "mx"}, {5, 0.46f, 0.16f, 0.7f, "Mm"}, {4, 0.3f, 0.07f, 0.3f, "o"}}};
    const Name_Words words{name};
    return cloud(frames, words.step(), words.has("_Large") ? 40 : 20);
}

// clang-format off
// In greys: a piece has a colour of its tile. Four small ones, four of middle size, four large.
constexpr Effect_Strip debris[] = {
    {"Effect_Debris_1", "01\n.4"},
    {"Effect_Debris_2", "0.\n44"},
    {"Effect_Debris_3", "001\n.44"},
    {"Effect_Debris_4", "..0\n144"},
    {"Effect_Debris_5", "0..\n01.\n444"},
    {"Effect_Debris_6", "..0\n.04\n04."},
    {"Effect_Debris_7", "0004\n.14.\n.4.."},
    {"Effect_Debris_8", "0...\n001.\n4444"},
    {"Effect_Debris_9", "...0\n..04\n.014\n4444"},
    {"Effect_Debris_10", "0004\n014.\n14..\n4..."},
    {"Effect_Debris_11", "0....\n001..\n01114\n444.."},
    {"Effect_Debris_12", "....0\n..004\n0014.\n.44.."},
};

constexpr Effect_Strip smokes[] = {
    {"Effect_Move_Smoke", R"(
        ..... .00..
        .00.. 00001
        .001. 00002
        ..22. 10012
        ..... .222.)"},
    {"Effect_Brake_Smoke", R"(
        ........ ........ ..000... .00..00.
        ........ ...00... .000000. 0001.001
        ...00... ..0000.. 00000001 .12...2.
        ..1002.. .100012. .122.12. ...01...)"},
    {"Effect_Press_Down_Smoke", R"(
        ............ ............ ......000... ........000. .........00.
        ............ ....00...... ...0.00000.. ....00.00000 .....0..0..0
        .000........ .0.00001.... ..00000001.. ...0001.1002 ....01...1.2
        00012....... 00100122.... 0.1221122... .0..22...22. ..1.......2.)"},
    {"Effect_Broom_Sweep", R"(
        ...... ...... ...dd. ..d.dd
        ...... ...... ..dffd ...dfd
        ...... ..dd.. .dfddw .d..w.
        ...... .dffd. .ddww. dfd...
        .df... dfddw. d.ww.. .w..d.
        dddw.. .www.. .w.... ......)"},
    {"Effect_Fart", R"(
        .............. .............. ...lll........
        .............. .....lll...... ..llllln.ll...
        .............. ....llllln.... .llllllnllln..
        .........ll... ...lllllnll... lllnllllllln..
        ........llln.l ...lllllllln.l lllllnlllllg.l
        ........nlln.. ...nllllnlln.. nllllnllnng.n.
        .........ng... ....nnnngng... .nnlllnllng...
        .............. .....ggg...... ..gnnngnng....
        .............. .............. ...gggggg.....)"},
};
// clang-format on

}  // namespace

void effect_clouds() {
    recipe("Effect_Tile_", puff);
    recipe("Effect_Explode_", blast);
    strips(debris);
    strips(smokes);
}
