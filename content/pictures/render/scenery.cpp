/*
 * Paints wide backdrops of mountains, forests and a desert by calculation, from back to front.
 * `nature_scenery` registers a recipe for each kind; mountains and forests pick their colours from
 * a table by a word in the name, while the desert has one look. A recipe fills a `Scenery` of its
 * own, and what is painted later covers what is there, so the order of the calls is the depth: far
 * shapes, then trees, then the ground over their feet. Mist mixed into the colours sets the
 * distance. Heights are counted upwards and rows downwards, hence the many `horizon - j`.
 */
#include "content/pictures/render/scenery.h"

#include <algorithm>

// Mountains, forests and the desert.
using P = struct _Palette;

// Paints a cloud as four overlapping puffs, first in shade and then in light. The two colours must
// differ: if they were equal, both passes would count as the light one and no rim would be left.
void clouds(Scenery& to, int number, int top, int bottom, std::uint32_t light, std::uint32_t shade) {
    for (int i = 0; i < number; ++i) {
        const float x = (i + scatter(i, 1) * 0.6f) * Scenery::width / number;
        const float y = top + scatter(i, 2) * (bottom - top), size = 7 + scatter(i, 3) * 7;
        const float puffs[4][3] = {
            {-1.5f, 0.15f, 0.55f}, {-0.5f, -0.35f, 0.9f}, {0.7f, -0.1f, 0.75f}, {1.8f, 0.3f, 0.4f}};
        for (const auto color : {shade, light})
            for (const auto& puff : puffs) {
                // The light puffs are one pixel smaller, which leaves a shaded rim around them.
                const float radius = size * puff[2] - (color == light ? 1 : 0);
                // Two sizes up are enough, as the highest puff reaches 1.25 sizes. Downwards all
                // four would pass half a size, so the cut there gives the flat floor. Light stops
                // two rows earlier and leaves a shaded underside.
                for (int j = static_cast<int>(y - 2 * size);
                     j < static_cast<int>(y + size * 0.5f) - (color == light ? 2 : 0); ++j)  // a flat floor
                    for (int k = -static_cast<int>(radius); k <= static_cast<int>(radius); ++k) {
                        const float dy = (j - y - size * puff[1]) / radius, dx = k / radius;
                        if (dx * dx + dy * dy <= 1) to.dot(static_cast<int>(x + size * puff[0]) + k, j, color);
                    }
            }
    }
}

// The lit left half and the dark right half both include column x, and the dark one is painted
// last and keeps it.
void conifer(Scenery& to, int x, int foot, int height, std::uint32_t light, std::uint32_t dark) {
    to.box(x, foot - 2, 1, 3, dark);
    for (int j = 0; j < height; ++j) {
        // The width grows within a tier of five rows and drops back at the next: 0 at j = 0, 2 at
        // j = 4, 1 at j = 5, 3 at j = 9.
        const int half = (j % 5 + j * 3 / 5) / 3;  // boughs in tiers
        to.box(x - half, foot - 2 - height + j, half + 1, 1, light);
        to.box(x, foot - 2 - height + j, half + 1, 1, dark);
    }
}

// The three discs of the crown shrink and move up and to the left, so the shade stays visible as a
// crescent at the lower right.
void round_tree(Scenery& to, int x, int foot, int radius, std::uint32_t light, std::uint32_t color, std::uint32_t dark,
                std::uint32_t trunk) {
    const float r = radius, cx = x, cy = foot - radius * 2;
    to.box(x - radius / 6, foot - radius, 1 + radius / 4, radius + 2, trunk);
    to.disc(cx, cy, r, r * 0.92f, dark);
    to.disc(cx - r * 0.12f, cy - r * 0.12f, r * 0.84f, r * 0.76f, color);
    to.disc(cx - r * 0.3f, cy - r * 0.34f, r * 0.42f, r * 0.34f, light);
}

namespace {

// The table below fills these fields by position, and nearly all have the same type: a swapped
// pair compiles and just paints wrong colours. The volcano's trees are conifers, which use
// `tree_light` and `tree_shade` but not `tree`.
struct Mountain_Look {
    const char* word;
    Color cloud, cloud_shade;
    Color cap, peak, peak_shade;     // far away
    Color ridge, ridge_light, firs;  // between
    Color hill, hill_light, tree, tree_light, tree_shade;
    Color mist;
};

constexpr Mountain_Look mountains[] = {
    {"_Green", P::white, P::_blue.a._0_5, P::white, P::_blue.b._1_5, P::_blue.b._2_5, P::_greenblue._2_5,
     P::_greenblue._1_5, P::_greenblue._4, P::_green.b._3, P::_green.a._2, P::_green.b._4, P::_green.a._2_75,
     P::_green.b._5, P::_blue._light._0_25},
    {"_Snow", P::white, P::_blue.b._0_5, P::white, P::_blue.b._1, P::_blue.b._2, P::_blue.b._0_75, P::white,
     P::_blue.b._4, P::_blue.b._0_25, P::white, P::_blue.b._1_75, P::white, P::_blue.b._3, P::white},
    {"_Orange", P::_orange.b._0, P::_orange.b._0_75, P::_orange.b._0, P::_brownred._2_25, P::_brownred._4,
     P::_orange.a._3_5, P::_orange.b._1_75, P::_red._5, P::_orange.b._3_5, P::_yellow._1_75, P::_red._3,
     P::_orange.b._2, P::_red._4_75, P::_yellow._0_25},
    {"_Sakura", P::white, P::_pink.a._0_25, P::white, P::_purple.a._1, P::_purple.a._2, P::_pink.a._1_5,
     P::_pink.a._0_25, P::_purple.b._3, P::_purple.a._0_5, P::_pink.a._0, P::_pink.a._1_5, P::_pink.a._0,
     P::_pink.a._2_5, P::white},
    {"_Volcano", P::_brown.a._3, P::_brown.a._4, P::_orange.b._2, P::_brown.a._4_5, P::_brown.a._5_5, P::_red._5_25,
     P::_red._3_5, P::_brown.a._6, P::_brown.a._5, P::_red._4, P::_brown.a._5_75, P::_red._3, P::_brown.a._6,
     P::_orange.b._2_5},
};

// `x` is the middle, and `reach` the columns to either side. The first peak starts at 60 - 78 =
// -18, so `Scenery::dot` also gets columns left of the picture.
struct Peak {
    int x, height, reach;
};
constexpr Peak peaks[] = {{60, 92, 78},  {150, 70, 66},  {235, 108, 96}, {330, 76, 70},  {430, 96, 84},
                          {520, 64, 62}, {610, 112, 98}, {715, 82, 72},  {800, 100, 86}, {890, 68, 64}};

Picture mountain(std::string_view whole) {
    const Name_Words name{whole};
    const auto* look =
        std::find_if(std::begin(mountains), std::end(mountains), [&](const auto& one) { return name.has(one.word); });
    // A name without a known word gives an empty picture.
    if (look == std::end(mountains)) return {};
    const bool volcano = name.has("_Volcano");
    Scenery scene;
    clouds(scene, 7, 26, 70, ink(look->cloud), ink(look->cloud_shade));

    // Peaks with a lit and a shaded face and a cap; the higher ones stand behind.
    Peak order[std::size(peaks)];
    std::copy(std::begin(peaks), std::end(peaks), order);
    // The table is constant, so a copy is sorted. Painting starts with the peak of 112 and ends
    // with that of 64, which no higher one can then hide.
    std::sort(std::begin(order), std::end(order), [](Peak a, Peak b) { return a.height > b.height; });
    for (const Peak& peak : order)
        for (int i = -peak.reach; i <= peak.reach; ++i) {
            const float share = 1 - 1.f * std::abs(i) / peak.reach;
            // The second term changes every four columns, by 0, 3, 2, 1 to the right of the
            // middle, and roughens the slope.
            int top = static_cast<int>(peak.height * std::pow(share, 1.15f)) + (i / 4 * 3 & 3);
            // A peak of 112 is cut at 98 to 100. The cap is at least a quarter of the height deep,
            // more than the 14 rows cut off, so its colour still shows below the rim.
            if (volcano && peak.height > 90)
                top = std::min(top, peak.height - 14 + std::abs(i) % 3);  // open at the top
            for (int j = 0; j < top; ++j) {
                // The border between light and shade zigzags, turning every nine rows, and drifts
                // right by one column in eight rows: 13 rows below the summit it is at 1, 40 rows
                // below at 5.
                const int down = peak.height - j, ridge = (down / 9 % 2 ? 9 - down % 9 : down % 9) / 2 - 2 + down / 8;
                const bool lit = i < ridge;
                // The lower edge of the cap has teeth of 0 to 6 rows: with a height of 108 it lies
                // 27 to 33 rows deep.
                const int cap = peak.height / 4 + ((i & 7) < 4 ? i & 3 : 3 - (i & 3)) * 2;
                std::uint32_t color = ink(lit ? look->peak : look->peak_shade);
                if (down < cap && peak.height > 66 && !(volcano && peak.height < 91))
                    color = lit ? ink(look->cap) : mix(ink(look->cap), ink(look->peak_shade), 0.35f);
                // Mist thins out up to 60 rows above the horizon, in steps of a fifth, which gives
                // bands: at j = 30 the share is 0.5, rounded down to 0.4, times 0.7 = 0.28.
                const float haze = std::clamp((60 - j) / 60.f, 0.0f, 1.0f);
                scene.dot(peak.x + i, Scenery::horizon - j,
                          mix(color, ink(look->mist), std::floor(haze * 5) / 5 * 0.7f));
            }
        }

    const auto ridge = [](int x) { return 36 + 9 * wave(x, 3, 0.1f) + 6 * wave(x, 7, 0.45f) + 2 * wave(x, 17, 0); };
    // The firs come before their ridge, whose ground then covers the feet set one row below its
    // crest.
    for (int i = 0; i < 120; ++i) {
        const int x = i * 8 + static_cast<int>(scatter(i) * 6);
        if (scatter(i, 4) < 0.7f)
            conifer(scene, x, Scenery::horizon - static_cast<int>(ridge(x)) + 1,
                    7 + static_cast<int>(scatter(i, 5) * 6), mix(ink(look->firs), ink(look->ridge), 0.4f),
                    ink(look->firs));
    }
    scene.hills(ridge, ink(look->ridge_light), ink(look->ridge), ink(look->mist), 24);

    const auto hill = [](int x) { return 14 + 7 * wave(x, 2, 0.6f) + 4 * wave(x, 5, 0.2f); };
    for (int i = 0; i < 34; ++i) {
        // Places and sizes are the same for all looks; only the kind of tree and the colours
        // differ.
        const int x = i * 28 + static_cast<int>(scatter(i, 6) * 22), size = 5 + static_cast<int>(scatter(i, 7) * 5);
        if (volcano)
            conifer(scene, x, Scenery::horizon - static_cast<int>(hill(x)) + 1, size * 2, ink(look->tree_light),
                    ink(look->tree_shade));
        else
            round_tree(scene, x, Scenery::horizon - static_cast<int>(hill(x)) + 1, size, ink(look->tree_light),
                       ink(look->tree), ink(look->tree_shade), ink(P::_brown.b._5));
    }
    scene.hills(hill, ink(look->hill_light), ink(look->hill), ink(look->mist), 60);
    return scene.picture;
}

struct Forest_Look {
    const char* word;
    Color light, crown, shade, trunk, floor, floor_light, mist;
};
constexpr Forest_Look forests[] = {
    {"_Green", P::_green.a._2, P::_green.b._3, P::_green.b._4_75, P::_brown.b._5, P::_green.b._4, P::_green.a._2_5,
     P::_blue._light._0_25},
    {"_White", P::white, P::_blue.b._0_5, P::_blue.b._2, P::_brown.a._4, P::_blue.b._0_25, P::white, P::white},
    {"_Orange", P::_yellow._2, P::_orange.b._3, P::_red._3_75, P::_brown.b._5_5, P::_orange.a._4, P::_orange.b._2,
     P::_yellow._0_25},
    {"_Pink", P::_pink.a._0, P::_pink.a._1_25, P::_pink.a._2_75, P::_brown.b._5, P::_green.a._3, P::_green.a._1,
     P::white},
    {"_Red", P::_orange.a._2_75, P::_red._3_75, P::_red._6, P::_brown.a._6, P::_brown.a._5_5, P::_red._4,
     P::_orange.b._2_5},
};

Picture forest(std::string_view whole) {
    const Name_Words name{whole};
    const auto* look =
        std::find_if(std::begin(forests), std::end(forests), [&](const auto& one) { return name.has(one.word); });
    if (look == std::end(forests)) return {};
    Scenery scene;
    const std::uint32_t mist = ink(look->mist);
    // Three rows of trees, the farther the paler. Each row closes its crowns to a roof and stands before its own shade.
    for (int row = 0; row < 3; ++row) {
        // The share of mist is 0.72, 0.38 and 0.04 from the back row to the front. A fourth row
        // would fall below zero, which `hazy` catches.
        const float far = 0.72f - 0.34f * row;
        const auto hazy = [&](Color color) { return mix(ink(color), mist, std::max(far, 0.0f)); };
        const int gap = 26 + row * 14, number = Scenery::width / gap, size = 13 + row * 3, stem = 34 - row * 9;
        for (int i = 0; i < number; ++i) {
            // Dividing the whole width by the number, instead of adding up gaps, spreads the
            // remainder over the row.
            const int x = i * Scenery::width / number + static_cast<int>(scatter(i, row) * gap * 0.5f);
            // Place, radius and height draw on separate numbers for `scatter`: 0 to 2, 3 to 5 and
            // 6 to 8 for the three rows. A fourth row would share some of them.
            const int radius = size + static_cast<int>(scatter(i, row + 3) * 6), foot = Scenery::horizon - 8 + row * 4,
                      crown = foot - stem - radius - static_cast<int>(scatter(i, row + 6) * 18);
            const float r = radius, cx = x, cy = crown;
            scene.box(x - 1 - row / 2, crown, 3 + row, foot - crown + 8, hazy(look->trunk));
            scene.line(cx, cy + r * 1.6f, cx + r * 0.6f, cy + r * 0.5f, 1 + row / 2, hazy(look->trunk));
            const float lobes[5][3] = {{-0.75f, 0.3f, 0.6f},
                                       {0.75f, 0.35f, 0.6f},
                                       {0, -0.35f, 0.75f},
                                       {-0.35f, 0.1f, 0.7f},
                                       {0.4f, 0.1f, 0.7f}};
            // Each tone goes over all lobes before the next begins. Finishing lobe by lobe would
            // lay the shade of one over the light of its neighbour.
            for (const auto& lobe : lobes)
                scene.disc(cx + r * lobe[0], cy + r * lobe[1] + 2, r * lobe[2], r * lobe[2], hazy(look->shade));
            for (const auto& lobe : lobes)
                scene.disc(cx + r * lobe[0] - 1, cy + r * lobe[1] - 1, r * lobe[2] * 0.88f, r * lobe[2] * 0.8f,
                           hazy(look->crown));
            for (const auto& lobe : lobes)
                scene.disc(cx + r * lobe[0] - r * 0.14f, cy + r * lobe[1] - r * 0.24f, r * lobe[2] * 0.42f,
                           r * lobe[2] * 0.28f, hazy(look->light));
        }
        // The base height falls from 12 to 8 to 4, so the ground of the farther rows can show
        // behind the nearer ones.
        const auto floor = [&](int x) {
            return 12 - row * 4 + 3 * wave(x, 4 + row, 0.3f * row) + 2 * std::abs(wave(x, 40, 0));
        };
        scene.hills(floor, hazy(look->floor_light), hazy(look->floor), mist, 80);
    }
    return scene.picture;
}

Picture desert(std::string_view) {
    Scenery scene;
    const std::uint32_t mist = white, sand = ink(P::_orange.a._0_75), lit = white, shade = ink(P::_red._1_75);
    clouds(scene, 4, 24, 44, ink(P::white), ink(P::_orange.b._0));
    // Table mountains in layers of stone: a cliff above, rubble below.
    constexpr int mesas[][3] = {{70, 26, 54},  {190, 46, 38}, {322, 18, 62}, {420, 36, 44},
                                {560, 28, 57}, {690, 52, 36}, {828, 22, 50}};
    for (const auto& [x, half, top] : mesas)
        for (int j = 0; j < top; ++j) {
            // Bands of six rows are counted from the top, so each mountain begins with the same
            // stone, and the second band juts out by one pixel on both sides. From 24 rows below
            // the top the rubble widens by a column per row: the first mountain grows from 26 to
            // 56 at its foot, where 37 of 112 columns are shaded.
            const int layer = (top - j) / 6 % 3, edge = half + std::max(top - 24 - j, 0) + (layer == 1),
                      shaded = edge * 2 / 3;
            const std::uint32_t stone = ink(layer == 0 ? P::_red._2_5 : layer == 1 ? P::_orange.a._1_5 : P::_red._3_5);
            const float haze = 0.2f + 0.5f * (top - j) / top;
            scene.box(x - edge, Scenery::horizon - j, edge * 2 - shaded, 1, mix(stone, mist, haze));
            scene.box(x + edge - shaded, Scenery::horizon - j, shaded, 1, mix(ink(P::_pink.b._4_5), mist, haze / 2));
            if (j == top - 1) scene.box(x - half, Scenery::horizon - j, half * 2, 1, lit);
        }
    // Dunes: a lit slope, a sharp crest, a shaded slope.
    for (int row = 0; row < 2; ++row)
        for (int i = 0; i < 6 + row * 2; ++i) {
            const int span = Scenery::width / (6 + row * 2), x = i * span + static_cast<int>(scatter(i, row) * 40),
                      high = 34 - row * 12 + static_cast<int>(scatter(i, row + 2) * 10);
            for (int k = -span; k <= span; ++k) {
                // To the right a dune ends at 0.9 of its span. Beyond that the share is negative,
                // and the test for `share > 0` keeps it from `std::pow`, which has no real result
                // for a negative base with a broken exponent.
                const float share = k < 0 ? 1 + 1.f * k / span : 1 - k / (span * 0.9f);
                const int top = static_cast<int>(high * (k < 0       ? share * share
                                                         : share > 0 ? std::pow(share, 1.6f)
                                                                     : 0));
                for (int j = 0; j <= top; ++j) {
                    // The shadow's border leans to the right with depth and comes back as the
                    // slope falls: with `high` 30, `top` 27 and k = 5, the sand is bright up to j
                    // = 13 and shaded above.
                    const bool bright = k < (top - j) / 2 - (high - top) / 3;
                    scene.dot(x + k, Scenery::horizon - j,
                              j == top && k < 3 ? lit : mix(bright ? sand : shade, mist, row ? 0 : 0.3f));
                }
            }
        }
    const auto flat = [](int x) { return 5 + 2 * wave(x, 3, 0); };
    const std::uint32_t cactus = ink(P::_green.b._4), cactus_light = ink(P::_green.a._2_75);
    for (int i = 0; i < 9; ++i) {
        const int x = i * 106 + static_cast<int>(scatter(i, 5) * 70), high = 14 + static_cast<int>(scatter(i, 6) * 12),
                  foot = Scenery::horizon - 4;
        const auto stem = [&](int at, int top, int bottom) {
            scene.box(at, top, 4, bottom - top, cactus);
            scene.box(at, top, 1, bottom - top, cactus_light);
            scene.dot(at, top, 0);
            scene.dot(at + 3, top, 0);
        };
        // The bar goes one row lower than the arms and stops one column short of their outer
        // sides, which rounds the elbows. The trunk comes last and covers its middle.
        scene.box(x - 5, foot - high / 2, 14, 3, cactus);
        stem(x - 6, foot - high + 2, foot - high / 2 + 2);
        stem(x + 6, foot - high + 5, foot - high / 2 + 2);
        stem(x, foot - high - 3, foot);
    }
    // The ground comes last, to cover the feet of the cacti, the dunes and the mountains.
    scene.hills(flat, lit, sand, mist, 60);
    return scene.picture;
}

}  // namespace

void nature_scenery() {
    recipe("Bg_Mountain", mountain);
    recipe("Bg_Forest", forest);
    recipe("Bg_Desert", desert);
}
