// Splashes, ripples, the stream of a watering can, and bubbles of air and of soap.
#include "content/pictures/blocks/ink.h"
#include "content/pictures/blocks/names.h"
#include "content/pictures/render/effects/strip.h"

namespace {

// clang-format off
// The left half and the middle of a crown that rises, breaks into drops and falls.
constexpr const char* crown = R"(
    ........... ........... ...#....#.. .#.....#... ...........
    ........... .....#..... ..#z....z.. #z..#..z... ...........
    ........... ....##...#. ...#..#.... ....z...... #...#......
    ........... .....#z..#. ....#.#z... ..#.......# z...z..#...
    ......#.... .....##z.#z ....##.#..# ...#......z ..#....z...
    ......##..# ......##z#z .....#z#z.z ....#..#... ..z........
    .......##z# ......z###z ....z##z#z# ..z##z.#z.. .#z..#z..z.
    ......zz### .....zjzzzz ...zjzzjzzj .zj.zjzzjz. z..jz..jz..)";

constexpr Effect_Strip splashes[] = {
    // In greys, for water and for lava.
    {"Effect_Liquid_Splash_Small", R"(
        ..... ..... ..0.. ..0.. ..... .....
        ..... ..... ..0.. 0.1.0 ..0.. .....
        ..... ..0.. 0.1.0 1...1 ..1.. .....
        ..... ..0.. 0.0.0 ..0.. 0...0 ..0..
        .0.0. 0.0.0 .010. ..1.. 1...1 ..1..
        .101. .101. .212. .2.2. ..2.. 1...1)", 0},
    {"Effect_Liquid_Ripple", R"(
        ...... ...... ..00.. .0000. .0..0.
        ..00.. .0110. .0..0. 0....0 1....1
        ...... ..11.. ..11.. .1111. ..1.1.)"},
    // Two pixels to a unit: with one it would be a cross.
    {"Effect_Liquid_Bubble", R"(
        .0000.
        0....1
        0.0..1
        0....1
        0....1
        .1111.)"},
    {"Effect_Raindrop", R"(
        ..... .#.#. #...#
        .###. ..z.. .....)"},
    {"Effect_Bath_Water_Splash_Down", R"(
        ..... ..... ..#.# ...#.
        ..... ..#.. .#z.z .#.z#
        ..... .#z#. .#.#. .z..z
        ##... #z#z. #.zj. .....
        zzj.. zzj.. zj... j.z..)"},
    {"Effect_Bath_Water_Splash_Side", R"(
        ...... ..##.. ..#.#. ....#.
        .#.... .#z... .#z.z# ..#.z.
        #z.... #zj#.. z..#.. ..z..#
        zj.... zj.... j..j.. ....jz)"},
};

// One for each size: the film tears, then only drops are left.
constexpr Effect_Strip pops[] = {
    {"Effect_Bubble_Pop_1", R"(
        ......... .........
        ......... ....#....
        ....#.... ..z...z..
        ...z.z... .........
        ..#...#.. .#.....#.
        ...z.z... .........
        ....#.... ..z...z..
        ......... ....#....
        ......... .........)"},
    {"Effect_Bubble_Pop_2", R"(
        ......... ....#....
        ....#.... .z.....z.
        ..z.#.z.. .........
        ......... .........
        .##...##. #.......#
        ......... .........
        ..z.#.z.. .........
        ....#.... .z.....z.
        ......... ....#....)"},
    {"Effect_Bubble_Pop_3", R"(
        ....#.... #...z...#
        .z..#..z. .........
        ..#...#.. .........
        ......... .........
        ##.....## z.......z
        ......... .........
        ..#...#.. .........
        .z..#..z. .........
        ....#.... #...z...#)"},
};
// clang-format on

std::uint32_t letter(char mark) { return grid_letters[+mark]; }

// Each letter of `from` becomes that of `to` in its place.
Picture recolored(Picture made, std::string_view from, std::string_view to) {
    for (auto& pixel : made.pixels)
        if (const auto mark = std::ranges::find(from, pixel, letter); mark != from.end())
            pixel = letter(to[mark - from.begin()]);
    return made;
}

Picture middle_splash(std::string_view name) {
    const Name_Words words{name};
    if (words.step() < 1 || words.step() > 5) return {};
    const Picture half = strip_frame(crown, words.step() - 1);
    Picture made(21, 8);
    made.draw(half, 0, 0);
    made.draw(half.mirrored(), 10, 0);
    return words.has("_Lava") ? recolored(made, "#zj", "yoO") : made;
}

// Two pixels to a unit, since it turns: a thin film, a highlight, and its colour gathered on the other side.
Picture soap_bubble(std::string_view name) {
    const Name_Words words{name};
    if (words.step() < 1 || words.step() > 3) return {};
    const std::uint32_t tone = words.has("_Yellow")  ? 0xFFFFE84A
                               : words.has("_Green") ? 0xFF8CF55A
                               : words.has("_Blue")  ? 0xFF3C8CFF
                               : words.has("_Pink")  ? 0xFFFF78C8
                                                     : 0xFFE6EEFF;
    const auto pale = [&](float share, std::uint32_t alpha) {
        return (mix(tone, white, share) & 0xFFFFFF) | alpha << 24;
    };
    const float radius = 3 + 2 * words.step();
    Picture made(18, 18);
    for (int y = 0; y < 18; ++y)
        for (int x = 0; x < 18; ++x) {
            const float right = x - 8.5f, down = y - 8.5f, depth = radius - std::hypot(right, down);
            const float lit = -(right + down) / radius;
            if (depth < 0) continue;
            made.set(x, y,
                     depth < 1.1f                                 ? pale(lit > 0.3f ? 0.5f : 0.1f, 0xFF)
                     : depth < 2.4f && lit < -0.5f                ? pale(0.6f, 0xD0)
                     : depth > 1.8f && lit > 0.9f - 1.8f / radius ? white
                                                                  : pale(0.4f, 0x58));
        }
    return made;
}

// It hangs from a sleeper's nose, which is the picture's middle, and swells forward.
Picture sleep_bubble(std::string_view name) {
    const int step = Name_Words{name}.step();
    if (step < 1 || step > 4) return {};
    constexpr std::uint32_t rim = 0xFF6EB4F0, film = 0xB0C8EBFF;
    const float radius = 1.2f + 1.4f * step;
    Picture made(32, 32);
    for (int y = 0; y < 32; ++y)
        for (int x = 0; x < 32; ++x) {
            const float right = x - 16.5f - radius, down = y - 16.5f, depth = radius - std::hypot(right, down);
            const bool shines = std::hypot(right - 0.3f * radius, down + 0.35f * radius) < 0.25f * radius;
            if (depth >= 0) made.set(x, y, depth < 1 ? rim : shines ? white : film);
        }
    return made;
}

// Three jets leave the rose at the left and fall; their drops move on by a third in each frame.
Picture watering(std::string_view name) {
    const int step = Name_Words{name}.step();
    if (step < 1 || step > 3) return {};
    constexpr struct { float reach, rise; } jets[] = {{17.9f, 7.5f}, {13, 3}, {8, -1}};
    Picture made(18, 10);
    for (int j = 0; j < 3; ++j) {
        const auto [reach, rise] = jets[j];
        for (float along = 0; along < reach; along += 0.25f) {
            const float t = along / reach, y = 2.2f - rise * t + (7.7f + rise) * t * t;
            const int phase = static_cast<int>(7 * t * (1 + t / 3) + 3 - step + j) % 3;
            if (phase < 2 || t < 0.6f) made.set(along, y, letter("#zb"[phase]));
        }
    }
    return made;
}

}  // namespace

void effect_water() {
    strips(splashes);
    strips(pops);
    recipe("Effect_Liquid_Splash_Middle_", middle_splash);
    for (const char* soap : {"Effect_Bubble_Yellow_", "Effect_Bubble_Green_", "Effect_Bubble_Blue_",
                             "Effect_Bubble_Pink_", "Effect_Bubble_White_"})
        recipe(soap, soap_bubble);
    recipe("Player_Plus_Sleep_Bubble_", sleep_bubble);
    recipe("Effect_Watering_", watering);
}
