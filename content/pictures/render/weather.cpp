/*
 * Makes the small sheets for leaves, blossom, embers, snow and rain. All but the rain go through
 * strewn, which chooses the places and calls the given function for each thing; that function
 * decides only the look. Rain wraps its own streaks. The step read from the name picks the turned
 * leaf, the dim ember or the layer of snow.
 */
#include "content/pictures/blocks/nature/nature.h"

// What falls and drifts across the view. Every sheet repeats in both directions.
namespace {

using P = struct _Palette;

// Things strewn over a square sheet, evenly and yet in no rows.
template <class Draw>
Picture strewn(int size, int number, Draw draw) {
    Picture made(size, size);
    for (int i = 0; i < number; ++i) {
        // The fractions spread x, while y moves down in equal parts with a shift of -3 to 3. On
        // the leaf sheet of 128 with 20 things, the first two land at 14, 0 and 93, 11.
        const int x = static_cast<int>(std::fmod(i * 0.6180340f + 0.11f, 1.0f) * size),
                  y = (i * size + size / 2) / number + i * 5 % 7 - 3;
        // Nine copies, one sheet apart, bring back on the other side what an edge cuts off. So
        // draw also gets places outside the sheet, and must take its look from i, which all nine
        // share, or the seams would not match.
        for (const int across : {-size, 0, size})
            for (const int down : {-size, 0, size}) draw(made, x + across, y + down, i);
    }
    return made;
}

// clang-format off
Picture leaf_sheet(std::string_view whole) {
    const Name_Words name{whole};
    const bool sakura = name.has("_Sakura"), turned = name.step() == 2;
    return strewn(128, 20, [&](Picture& made, int x, int y, int i) {
        const Tones tone = sakura ? Tones{white, ink(P::_pink.a._1), ink(P::_pink.a._2_5), ink(P::_pink.a._3_5)}
                                  : tones(i % 3 == 0     ? "_Red"
                                            : i % 3 == 1 ? "_Orange_A"
                                                         : "_Orange_B");
        Picture one = sakura ? standing(i % 2 ? R"(
            .12..
            11223
            .2233
            ..3..)" : R"(
            .12.
            1223
            .23.)", tone) : standing(R"(
            ..12.
            .1123
            11233
            .233.
            3....)", tone);
        if (turned) one = one.mirrored();
        made.draw(one, turned ? x - 11 : x, y - 15);
    });
}
// clang-format on

// Embers, which flicker.
Picture glow_sheet(std::string_view whole) {
    const bool bright = Name_Words{whole}.step() != 2;
    // Both steps use the same size and number, so the embers stay in place while they change
    // between bright and dim.
    return strewn(128, 26, [&](Picture& made, int x, int y, int i) {
        const std::uint32_t core = ink(P::_yellow._0_25), halo = ink(i % 2 ? P::_yellow._2 : P::_orange.b._2);
        if (bright) {
            made.box(x, y - 1, 2, 4, halo);
            made.box(x - 1, y, 4, 2, halo);
        } else {
            made.box(x, y - 1, 1, 3, halo);
            made.box(x - 1, y, 3, 1, halo);
        }
        made.box(x, y, bright ? 2 : 1, bright ? 2 : 1, core);
    });
}

// The nearer, the larger: three sheets whose sides are 4, 6 and 8 tiles. Their shade shows them before a white sky.
Picture snow_sheet(std::string_view whole) {
    const int layer = std::max(Name_Words{whole}.step(), 1);
    const std::uint32_t shade = ink(P::_blue.b._2);
    return strewn(32 + 32 * layer, 4 + 8 * layer, [&](Picture& made, int x, int y, int i) {
        if (layer == 1) return made.box(x, y, 1, 1, white);
        // Layer 2 has only square flakes; in layer 3 every third is a cross. Shade comes first, as
        // the white covers part of it.
        if (layer == 2 || i % 3) {
            made.box(x, y + 1, 2, 2, shade);
            return made.box(x, y, 2, 2, white);
        }
        made.box(x, y + 2, 3, 1, shade);
        made.box(x + 1, y + 3, 1, 1, shade);
        made.box(x + 1, y, 1, 3, white);
        made.box(x, y + 1, 3, 1, white);
    });
}

Picture rain_sheet(std::string_view) {
    Picture made(48, 16);
    for (int i = 0; i < 7; ++i) {
        const int x = i * 48 / 7 + i % 2 * 2, y = i * 7;
        // The mask wraps y and fits only a height of 16: a streak from 14 fills rows 14, 15 and 0
        // to 6.
        for (int j = 0; j < 9; ++j) made.set(x, (y + j) & 15, j < 3 ? 0x90FFFFFF : white);
    }
    return made;
}

}  // namespace

void nature_weather() {
    recipe("Weather_Leaf", leaf_sheet);
    recipe("Weather_Sakura", leaf_sheet);
    recipe("Weather_Glow", glow_sheet);
    recipe("Weather_Snow", snow_sheet);
    recipe("Weather_Rain", rain_sheet);
}
