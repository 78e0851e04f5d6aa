/*
 * Computes water, waterfalls and lava unit by unit from the position in the cell and the step in
 * the name. Positions are wrapped with & 15, so a pattern that leaves a cell on one side comes in
 * on the other, and the ends found in the name add a surface, a lip or foam. water() passes names
 * of waterfalls on to waterfall(), which builds front and side views from fall() and takes
 * splashes from fixed texts.
 */
#include <algorithm>

#include "content/pictures/blocks/nature/nature.h"

// Still water, falls and lava. Every pattern repeats after one cell, so that any number of cells is one body.
namespace {

using P = struct _Palette;

struct Liquid {
    std::uint32_t foam, light, body, deep;
};

Liquid water_of(const Name_Words& name) {
    if (name.has("_Greenblue"))
        return {ink(P::_greenblue._0_25), ink(P::_greenblue._1_25), ink(P::_greenblue._1_5), ink(P::_greenblue._2)};
    return {ink(P::_blue._light._0), ink(P::_blue.a._1_25), ink(P::_blue.a._1_5), ink(P::_blue.a._2)};
}

// How far the surface lies below the top of a cell. Neighbours differ by at most one, also from
// the last entry to the first, so the line has no jumps where cells meet.
constexpr int swell[16] = {2, 2, 2, 1, 1, 1, 1, 1, 2, 2, 2, 2, 3, 3, 3, 2};

// Threads of light run down with the water; a fall that lands ends in foam, one that begins bends over its edge.
Picture fall(const Name_Words& name, int width) {
    const Liquid tone = water_of(name);
    const Ends ends = vertical(name.name);
    const int step = name.step() * 2;
    static constexpr int starts[16] = {3, 3, 3, 0, 9, 9, 0, 14, 14, 14, 0, 6, 6, 0, 11, 11};
    static constexpr int lengths[16] = {9, 10, 8, 0, 7, 8, 0, 9, 11, 8, 0, 8, 7, 0, 10, 9};
    Picture made(16, 16);
    for (int y = 0; y < 16; ++y)
        for (int x = 0; x < width; ++x) {
            // Counts units below the start of this column's thread, wrapped to 0 to 15 even when
            // the difference is negative. In column 0 at step 0 the thread starts at y 3 and is 9
            // long: light from 3 to 10, foam at 11, plain body elsewhere. Each step in the name
            // moves it down by two. A column of length 0 has no thread and stays deep.
            const int along = (y - step - starts[x]) & 15;
            std::uint32_t color = along < lengths[x] ? (along > 4 && along + 1 == lengths[x] ? tone.foam : tone.light)
                                  : lengths[x]       ? tone.body
                                                     : tone.deep;
            if (ends.top && y < 2) color = y ? tone.light : tone.foam;
            // The foam begins at y 13, or at 12 in two of every five columns. Row 15 is all foam,
            // and the rows above it mix foam and light in a pattern of three that shifts with each
            // step.
            if (ends.bottom && y > 12 - ((x + step / 4) % 5 < 2))
                color = y + (x + step / 2) % 3 > 14 ? tone.foam : tone.light;
            made.set(x, y, color);
        }
    return made;
}

Picture waterfall(std::string_view whole) {
    const Name_Words name{whole};
    if (name.has("_Splash")) {
        constexpr const char* drops[] = {R"(
            ....2.......2...
            .2.......2......
            ......1.....1...
            ..1.1.1..1.1..2.
            .111111.1111.11.
            1112111111211111
            1122111222111221)",
                                         R"(
            ..2.......2.....
            .......2.....2..
            .1...1....1.....
            .11.11.1.111..1.
            1111111111111.11
            1211111121111111
            2211122211112221)"};
        // The drops use only marks 1 and 2, so the other two tones can be 0; a mark 3 or 4 added
        // to the texts would need a real colour here.
        return standing(drops[name.step() == 2], {ink(P::white), ink(P::_blue._light._0_5), 0, 0});
    }
    if (name.has("_Front")) return fall(name, 16);
    Picture made = fall(name, 6);  // seen from the side, it clings to its wall
    const Ends ends = vertical(whole);
    // Clears every fifth unit of the outer column, one lower at each step, so the free edge looks
    // ragged and runs down with the water.
    for (int y = 0; y < 16; ++y) made.set(5, y, y % 5 == name.step() % 5 ? 0 : made.get(5, y));
    if (ends.top) {
        made.set(5, 0, 0);
        made.set(4, 0, 0);
        made.set(5, 1, 0);
    }
    // Mirrored last, because the gaps and the rounded corner above are made for the free edge at x
    // 5.
    return name.has("_Right") ? made.mirrored() : made;
}

// A surface that rolls to the right by two units a step, over long soft glints that drift the other way.
Picture water(std::string_view whole) {
    const Name_Words name{whole};
    if (name.has("_Waterfall")) return waterfall(whole);
    const Liquid tone = water_of(name);
    const Ends ends = vertical(whole);
    const int step = name.step() * 2;
    Picture made(16, 16);
    for (int y = 0; y < 16; ++y)
        for (int x = 0; x < 16; ++x) {
            // Without a surface the depth starts at 16, beyond every limit tested below, so such a
            // cell gets neither foam nor a light rim.
            const int depth = ends.top ? y - swell[(x - step) & 15] : 16 + y;
            if (depth < 0) continue;
            const int a = (x + step) & 15, b = (x + step / 2 + 7) & 15;
            // The glints at y 6 also need a depth over 4, so in a surface cell they show only
            // where the swell is 1.
            const bool glint = (y == 6 && a < 6) || (y == 7 && a > 2 && a < 9) || (y == 13 && b < 5);
            made.set(x, y,
                     depth == 0              ? tone.foam
                     : depth < 3             ? tone.light
                     : glint && depth > 4    ? tone.light
                     : ends.bottom && y > 14 ? tone.deep
                                             : tone.body);
        }
    return made;
}

// Lava heaves and blisters in place.
Picture lava(std::string_view whole) {
    const Name_Words name{whole};
    const Ends ends = vertical(whole);
    // Steps 1 to 4 give a heave of 0, 1, 2 and 1, so the movement swells and sinks without a jump
    // when it repeats.
    const int step = name.step(), heave = step == 2 || step == 4 ? 1 : step == 3 ? 2 : 0;
    const std::uint32_t glow = ink(P::_yellow._1), light = ink(P::_orange.b._2_25), body = ink(P::_orange.a._2_75),
                        deep = ink(P::_red._2_5);
    Picture made(16, 16);
    const auto blister = [&](float x, float y, float radius) {
        // The copies a cell to the left and right would carry a blister across the side into the
        // neighbouring cell.
        for (const float shift : {-16.f, 0.f, 16.f}) {
            made.ellipse(x + shift, y, radius + 1.5f, radius + 0.5f, light);
            made.ellipse(x + shift, y, radius, radius - 0.6f, body);
            made.set(static_cast<int>(x + shift) - 1, static_cast<int>(y) - 1, glow);
        }
    };
    made.box(0, 0, 16, 16, body);
    for (int x = 0; x < 16; ++x)  // dark streams between
        for (const int row : {3, 11}) made.set(x, row + swell[(x + row + heave) & 15] - 1, deep);
    blister(4.5f, 8, 1.5f + heave / 2.f);
    blister(12.5f, 14 - heave / 2.f, 1.5f);
    if (ends.top)
        for (int x = 0; x < 16; ++x) {
            // At full heave columns 10 to 12 lie in the trough of 3; lifting them to 2 makes the
            // surface bulge there.
            const int top = swell[(x + heave) & 15] - (heave == 2 && (x & 15) > 9 && (x & 15) < 13);
            for (int y = 0; y < top + 3; ++y) made.set(x, y, y < top ? 0 : y == top ? glow : light);
        }
    return made;
}

}  // namespace

void nature_water() {
    recipe("Tile_Water", water, "Standard Waterfall Front Left Right Splash Single Top Middle Bottom @ #");
    recipe("Tile_Waterfall", waterfall, "Front Left Right Splash Single Top Middle Bottom @ #");
    recipe("Tile_Lava", lava, "Single Top Middle Bottom #");
}
