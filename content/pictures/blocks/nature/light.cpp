#include <algorithm>

#include "content/pictures/blocks/nature/nature.h"

// What shines and what covers: fire, sun, moon, clouds, glows, the view at night.
namespace {

using P = struct _Palette;

// clang-format off
// Two tongues of flame, tinted by the game: the hot front within the back.
Picture fire(std::string_view whole) {
    const Name_Words name{whole};
    const bool back = name.has("_Back"), mirrored = name.step() == 2;
    const Tones tone{white, grey(240), grey(225), grey(210)};
    Picture made = name.has("_Small") ? standing(back ? R"(
        ...1..
        ..11..
        .111.1
        .11111
        111111
        111111
        .1111.)" : R"(
        ..1..
        .11..
        .111.
        ..1..)", tone, 5, 0)
    : name.has("_Middle") ? standing(back ? R"(
        .....1...
        ....11...
        1...111..
        ...1111..
        ..111111.
        .1111111.
        111111111
        111111111
        111111111
        .1111111.)" : R"(
        ...1...
        ..11...
        ..111..
        .1111..
        .11111.
        ..111..)", tone, back ? 3 : 4)
    : standing(back ? R"(
        .......1......
        ......11......
        ......111...1.
        .1....111.....
        .....11111....
        ....111111..1.
        ..1.1111111.1.
        .11111111111..
        .111111111111.
        11111111111111
        11111111111111
        11111111111111
        11111111111111
        .111111111111.
        ..1111111111..)" : R"(
        .....1....
        .....11...
        ....111...
        ....1111..
        .1.11111..
        .11111111.
        1111111111
        1111111111
        .11111111.
        ..111111..)", tone, back ? 1 : 3);
    return mirrored ? made.mirrored() : made;
}
// clang-format on

Picture sun(std::string_view) {
    Picture made(32, 32);
    const std::uint32_t glow = ink(P::_orange.b._2), face = ink(P::_yellow._1_75), light = ink(P::_yellow._0_5);
    for (int j = 0; j < 32; ++j)
        for (int i = 0; i < 32; ++i) {
            const float x = i - 15.5f, y = j - 15.5f, way = std::hypot(x, y);
            const float ray =
                std::abs(std::remainder(std::atan2(y, x), 0.7853982f)) * way;  // eight of them, from the middle
            if (way > 11.5f && way < 15.8f && ray < (15.8f - way) * 0.75f) made.set(i, j, glow);
            if (way < 10.2f) made.set(i, j, way > 9 ? glow : std::hypot(x + 2.5f, y + 2.5f) < 4.5f ? light : face);
        }
    return made;
}

// Seas behind, land in front.
Picture moon(std::string_view whole) {
    Picture made(32, 32);
    made.ellipse(16, 16, 13, 13, white);
    if (Name_Words{whole}.has("_Back")) return made;
    made = Picture(32, 32);
    made.ellipse(15.5f, 15.5f, 12.2f, 12.2f, white);
    const auto crater = [&](float x, float y, float radius) { made.ellipse(x, y, radius, radius, 0); };
    crater(11, 11.5f, 2.6f);
    crater(19.5f, 9.5f, 1.6f);
    crater(20.5f, 18.5f, 3.1f);
    crater(12.5f, 21, 1.7f);
    crater(8, 16.5f, 1.1f);
    crater(16, 14.5f, 1);
    return made;
}

// Puffs along every open side.
Picture cloud(std::string_view whole) {
    const Neighbours near = ninebox(whole);
    static constexpr int puff[16] = {3, 2, 1, 0, 0, 0, 1, 2, 2, 1, 0, 0, 0, 0, 1, 2},
                         low[16] = {3, 2, 1, 1, 1, 1, 1, 2, 3, 2, 1, 1, 1, 1, 1, 2};
    Picture made(16, 16);
    for (int y = 0; y < 16; ++y)
        for (int x = 0; x < 16; ++x) {
            const int top = near.top ? 99 : y - puff[x], bottom = near.bottom ? 99 : 15 - y - low[x];
            const int left = near.left ? 99 : x - puff[y], right = near.right ? 99 : 15 - x - puff[15 - y];
            if (std::min({top, bottom, left, right}) < 0) continue;
            const auto round = [](int a, int b) {
                return a < 5 && b < 5 && (5 - a) * (5 - a) + (5 - b) * (5 - b) > 27;
            };
            if (round(top, left) || round(top, right) || round(bottom, left) || round(bottom, right)) continue;
            made.set(x, y,
                     bottom < 2                ? ink(P::_blue.a._0_5)
                     : bottom < 4 || right < 1 ? ink(P::_blue._light._0_25)
                                               : white);
        }
    return made;
}

// Light falls off in a few clear rings.
Picture glow(std::string_view) {
    constexpr int size = 128;
    Picture made(size, size);
    static constexpr float rings[] = {1, 0.78f, 0.56f, 0.34f};
    static constexpr std::uint32_t alphas[] = {0x50, 0x90, 0xC8, 0xFF};
    for (std::size_t i = 0; i < 4; ++i)
        made.ellipse(size / 2, size / 2, size / 2 * rings[i], size / 2 * rings[i], alphas[i] << 24 | 0xFFFFFF);
    return made;
}

// Night around the player: clear within a quarter of the half width, dark outside, in soft rings.
Picture view_mask(std::string_view) {
    constexpr int size = 512;
    Picture made(size, size);
    made.box(0, 0, size, size, 0xFF000014);
    constexpr int rings = 10;
    for (int i = 0; i < rings; ++i) {
        const float radius = size / 2 * (0.25f - 0.012f * i);
        made.ellipse(size / 2, size / 2, radius, radius,
                     static_cast<std::uint32_t>(255 * (rings - 1 - i) / rings) << 24 | 0x000014);
    }
    return made;
}

// The second colour of the sky comes down from above and is gone at the horizon.
Picture sky_shade(std::string_view) {
    constexpr int height = 128;
    Picture made(4, height);
    for (int y = 0; y < height; ++y) {
        const float share = 1 - y / (height * 0.86f);
        made.box(0, y, 4, 1, static_cast<std::uint32_t>(255 * std::clamp(share, 0.0f, 1.0f)) << 24 | 0xFFFFFF);
    }
    return made;
}

Picture plain(std::string_view) {
    Picture made(16, 16);
    made.box(0, 0, 16, 16, white);
    return made;
}

}  // namespace

void nature_light() {
    recipe("Tile_Fire", fire, "Small Middle Large Back Front @ #");
    recipe("Tile_Sun", sun, "");
    recipe("Tile_Moon", moon, "Full Back Front @");
    recipe("Tile_Cloud", cloud, "Single Middle Space Top Bottom Left Right #");
    recipe("Tile_Effect_Light_Circle", glow, "");
    recipe("Camera_View_Mask", view_mask, "");
    recipe("Bg_Sky_Shader", sky_shade, "");
    for (const char* name : {"Bg_Sky_Color", "Camera_Dark", "Weather_Thunder", "Tile_Toggle_Color"})
        recipe(name, plain, "");
}
