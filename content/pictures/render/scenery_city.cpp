/*
 * Paints three backgrounds, each on its own Scenery: a city by morning or night, a dead forest and
 * the ground of another world. Nothing but the order of the calls decides what hides what, so each
 * picture goes from the farthest things to the nearest. Things that stand on the ground begin
 * slightly below its edge, and the hills painted after them cover their feet. Places and sizes
 * come from scatter and wave, which depend only on their arguments, so they are the same on each
 * run. Scenery::dot wraps x, so a thing may run over the right side.
 */
#include "content/pictures/render/scenery.h"

#include <algorithm>

// Where people live, where nobody lives, and another world.
namespace {

using P = struct _Palette;

// morning and night fill these fields by position, and all of them are a Color, so a changed order
// would still compile and paint wrong colours. middle is picked by the kind of house, roof by the
// house's number; window_off is read only at night.
struct City_Look {
    Color far, middle[3], roof[3], side, window, window_off, ground, tree, tree_light, mist;
};
constexpr City_Look morning{P::_blue.b._1_25,
                            {P::_orange.b._0, P::_pink.a._0_25, P::_greenblue._0_75},
                            {P::_red._3, P::_blue.b._3, P::_orange.a._3_25},
                            P::_blue.b._2_25,
                            P::_blue.a._2_5,
                            P::white,
                            P::_green.b._3,
                            P::_green.b._4,
                            P::_green.a._2,
                            P::_blue._light._0_25};
constexpr City_Look night{P::_bluepurple._2,
                          {P::_bluepurple._3, P::_purple.a._3, P::_blue.b._4_5},
                          {P::_bluepurple._4, P::_purple.a._4, P::_blue.b._5_5},
                          P::_bluepurple._4,
                          P::_yellow._1_25,
                          P::_bluepurple._1,
                          P::_blue.b._5_5,
                          P::_bluepurple._5,
                          P::_bluepurple._3,
                          P::_bluepurple._1};

Picture city(std::string_view whole) {
    // The word in the name chooses the colours, and also how many windows are lit and whether
    // there are clouds.
    const bool dark = Name_Words{whole}.has("_Night");
    const City_Look& look = dark ? night : morning;
    Scenery scene;
    const std::uint32_t mist = ink(look.mist);
    if (!dark) clouds(scene, 6, 26, 56, white, ink(P::_blue.a._0_5));

    // Towers far away, pale, with a few windows in rows.
    for (int i = 0; i < 32; ++i) {
        // 32 towers at steps of 30 fill the 960 units exactly. A tower is 16 to 29 wide and moves
        // up to 9 to the right, so neighbours may overlap and the later one lies in front. Heights
        // run from 46 to 107.
        const int x = i * 30 + static_cast<int>(scatter(i) * 10), wide = 16 + static_cast<int>(scatter(i, 1) * 14),
                  high = 46 + static_cast<int>(scatter(i, 2) * 62), top = Scenery::horizon - high;
        const std::uint32_t wall = mix(ink(look.far), mist, 0.25f + scatter(i, 3) * 0.3f),
                            side = mix(ink(look.side), mist, 0.3f);
        scene.box(x, top, wide, high, wall);
        scene.box(x + wide - 4, top, 4, high, side);
        if (i % 3 == 0) {
            scene.box(x + wide / 2, top - 9, 1, 9, side);
            scene.box(x + 3, top - 3, wide - 6, 3, wall);
        }
        // Towers 2, 7, 12 and so on get a stepped point: each row is one unit higher and two
        // narrower, and the upper half takes the side colour.
        if (i % 5 == 2)
            for (int j = 0; j < wide / 2; ++j) scene.box(x + j, top - j, wide - 2 * j, 1, j < wide / 4 ? wall : side);
        for (int j = 5; j < high - 8; j += 6)
            for (int k = 3; k < wide - 6; k += 4) {
                const bool on = scatter(i * 7 + j * 3 + k, 4) < (dark ? 0.45f : 0.75f);
                // The rows start at 5, 11, 17, 23, which leave 1, 3, 1, 3 when divided by 4. So by
                // day every second row stays blank, beginning with the topmost, while at night any
                // row may have lit windows.
                if (dark ? on : on && j % 4 != 1)
                    scene.box(x + k, top + j, 2, 3, dark ? ink(look.window) : mix(ink(look.window), mist, 0.45f));
            }
    }
    // Houses in front, in three colours, with roofs of three kinds.
    for (int i = 0; i < 20; ++i) {
        // The i / 3 shifts the order after every three houses: 0 2 1, then 1 0 2, then 2 1 0. As
        // the roof colour follows i % 3, the first nine houses show all nine pairs of wall and
        // roof.
        const int kind = (i * 5 + i / 3) % 3;
        const int x = i * 48 + static_cast<int>(scatter(i, 5) * 10), wide = 30 + static_cast<int>(scatter(i, 6) * 12),
                  high = 22 + static_cast<int>(scatter(i, 7) * 18), top = Scenery::horizon - high;
        const std::uint32_t wall = ink(look.middle[kind]), roof = ink(look.roof[i % 3]);
        scene.box(x, top, wide, high, wall);
        scene.box(x + wide - 3, top, 3, high, mix(wall, ink(look.side), 0.5f));
        // Kind 2 has a flat roof with a light upper edge. The others narrow over ten rows, kind 0
        // by two units on each side and kind 1 by one. A house of kind 0 that is 30 wide ends in a
        // row of 30 + 6 - 36 = 0 units, so it simply lacks the light ridge.
        if (kind == 2) {
            scene.box(x - 2, top - 4, wide + 4, 4, roof);
            scene.box(x - 2, top - 4, wide + 4, 1, mix(roof, white, 0.4f));
        } else
            for (int j = 0; j < 10; ++j)
                scene.box(x - 3 + j * (kind ? 1 : 2), top - 1 - j, wide + 6 - j * (kind ? 2 : 4), 1,
                          j > 8 ? mix(roof, white, 0.4f) : roof);
        // The chimney comes after the roof because it overlaps it: it begins at top - 13, three
        // rows above the ridge at top - 10.
        if (kind == 1) scene.box(x + wide - 9, top - 13, 4, 8, mix(wall, ink(look.side), 0.5f));
        for (int j = 5; j < high - 10; j += 10)
            for (int k = 5; k < wide - 7; k += 9) {
                const bool on = scatter(i * 5 + j + k, 8) < 0.6f;
                // By day each pane takes the window colour whatever on says; only at night does
                // the share of 0.6 matter.
                scene.box(x + k, top + j, 5, 5, ink(dark && !on ? look.window_off : look.window));
                scene.box(x + k + 2, top + j, 1, 5, mix(wall, white, dark ? 0 : 0.5f));
            }
        // The door follows the windows, since it can cross one: in a house 30 wide a pane begins
        // at 14 and the door at 13.
        scene.box(x + wide / 2 - 2, Scenery::horizon - 12, 5, 9, roof);
    }
    for (int i = 0; i < 40; ++i) {
        const int x = i * 24 + static_cast<int>(scatter(i, 9) * 16), size = 3 + static_cast<int>(scatter(i, 10) * 4);
        scene.disc(x, Scenery::horizon - 5, size, size, ink(look.tree));
        scene.disc(x - 1, Scenery::horizon - 6, size * 0.5f, size * 0.4f, ink(look.tree_light));
    }
    // The ground's edge lies at horizon - 3, just where the doors end, and hides the undersides of
    // the bushes. The depth of 200 keeps mist out: at most 18 units below the edge, (18 - 6) * 4 /
    // 200 is 0.
    scene.hills([](int) { return 3; }, ink(look.tree_light), ink(look.ground), mist, 200);
    return scene.picture;
}

// A limb that forks until it is a twig.
void limb(Scenery& scene, float x, float y, float angle, float length, int thick, int turn, std::uint32_t color) {
    // The sine is subtracted because y grows downwards; angles are in radians, and a larger one
    // leans to the left.
    const float x2 = x + std::cos(angle) * length, y2 = y - std::sin(angle) * length;
    scene.line(x, y, x2, y2, thick, color);
    // The test follows the drawing, so the last short twig is still seen. Both factors are below
    // 1, which ends the recursion: from 17 the left forks measure 11.6, 7.9, 5.3 and 3.6, and the
    // last of them forks no more.
    if (length < 5) return;
    const float lean = 0.12f * (turn % 3 - 1);
    limb(scene, x2, y2, angle + 0.48f + lean, length * 0.68f, std::max(thick - 1, 1), turn + 1, color);
    limb(scene, x2, y2, angle - 0.55f + lean, length * 0.74f, std::max(thick - 1, 1), turn + 2, color);
}

Picture forest_dead(std::string_view) {
    Scenery scene;
    const std::uint32_t mist = ink(P::_orange.b._2);
    scene.disc(690, 62, 30, 30, ink(P::_orange.b._0_75));
    // The smaller disc sits 4 units up and to the left, so the darker rim is 2 wide on the left
    // and 10 on the right.
    scene.disc(686, 58, 24, 24, ink(P::_yellow._0_25));
    for (int row = 0; row < 3; ++row) {
        const std::uint32_t color =
            mix(ink(P::_brown.a._6), row == 2 ? ink(P::_purple.a._5) : mist, row == 2 ? 0.2f : 0.68f - 0.34f * row);
        const int number = 16 - row * 3;
        // Each row lies 8 units lower than the one behind it. The cycles must be whole numbers, or
        // the ground would jump where the picture meets itself.
        const auto ground = [&](int x) { return 22 - row * 8 + 5 * wave(x, 2 + row, 0.4f * row) + 2 * wave(x, 9, 0); };
        for (int i = 0; i < number; ++i) {
            const int x = i * Scenery::width / number + static_cast<int>(scatter(i, row) * 30);
            // The trunk starts 2 units under the ground's edge, so the hills of the same row must
            // be painted after it.
            limb(scene, x, Scenery::horizon - ground(x) + 2, 1.57f + (scatter(i, row + 3) - 0.5f) * 0.4f,
                 17 + row * 3 + scatter(i, row + 5) * 9, 2 + row, i + row, color);
        }
        scene.hills(ground, mix(color, mist, 0.25f), color, mist, 90);
    }
    return scene.picture;
}

Picture planet(std::string_view) {
    Scenery scene;
    const std::uint32_t pale = ink(P::_purple.a._0);
    for (int i = 0; i < 110; ++i) {  // stars, a few of them crosses
        const int x = static_cast<int>(scatter(i, 1) * Scenery::width),
                  y = static_cast<int>(std::fmod(i * i * 0.3819f, 1.0f) * 120);
        scene.dot(x, y, white);
        if (i % 9 == 0) {
            scene.box(x - 1, y, 3, 1, white);
            scene.box(x, y - 1, 1, 3, white);
        }
    }
    const auto world = [&](float x, float y, float radius, Color light, Color color, Color shade, bool ring) {
        const auto half_ring = [&](bool front) {
            for (int i = -static_cast<int>(radius * 1.9f); i <= static_cast<int>(radius * 1.9f); ++i) {
                // The cast above rounds towards zero, so share stays within -1 and 1 and the root
                // never gets a negative number.
                const float share = i / (radius * 1.9f), bow = std::sqrt(1 - share * share) * radius * 0.42f;
                const int at = static_cast<int>(y + i * -0.22f + (front ? bow : -bow));
                scene.box(static_cast<int>(x) + i, at, 1, 3, ink(P::_orange.b._0_75));
                scene.dot(static_cast<int>(x) + i, at + 1, ink(P::_orange.b._2));
            }
        };
        // The far half of the ring goes before the discs and the near half after them, so that the
        // ring passes around the world.
        if (ring) half_ring(false);
        scene.disc(x, y, radius, radius, ink(shade));
        // Smaller and moved up and left, this disc leaves shade on the lower right: at radius 30
        // the gap is 7.5 units on the right, but 0.3 on the left.
        scene.disc(x - radius * 0.12f, y - radius * 0.12f, radius * 0.87f, radius * 0.87f, ink(color));
        for (const float band : {-0.5f, -0.05f, 0.42f}) {  // belts of cloud
            const float half = std::sqrt(1 - band * band) * radius * 0.78f;
            scene.box(static_cast<int>(x - half - radius * 0.08f), static_cast<int>(y + band * radius),
                      static_cast<int>(half * 1.9f), std::max(static_cast<int>(radius / 9), 1), ink(light));
        }
        if (ring) half_ring(true);
    };
    world(180, 66, 30, P::_orange.b._0_5, P::_orange.a._2, P::_red._3_5, true);
    world(470, 44, 13, P::_greenblue._0_75, P::_greenblue._2, P::_greenblue._4, false);
    world(720, 74, 38, P::_pink.a._0_25, P::_purple.b._1_5, P::_purple.a._3, false);
    world(905, 36, 9, P::_yellow._0, P::_yellow._1_75, P::_orange.b._3, false);

    // A ground of craters under needles of stone.
    const std::uint32_t stone = ink(P::_bluepurple._1_75), lit = ink(P::_purple.a._0_25), dark = ink(P::_bluepurple._4);
    const auto far = [](int x) { return 24 + 5 * wave(x, 3, 0.2f) + 3 * wave(x, 8, 0.6f); };
    for (int i = 0; i < 16; ++i) {
        const int x = i * 60 + static_cast<int>(scatter(i, 4) * 34), high = 16 + static_cast<int>(scatter(i, 5) * 30),
                  foot = Scenery::horizon - static_cast<int>(far(x)) + 3;
        for (int j = 0; j < high; ++j) {
            // The needle widens from 1 unit on each side at its tip to 7 at its foot, with the
            // left half light and the right half dark.
            const int half = 1 + j * 7 / high;
            scene.box(x - half, foot - high + j, half, 1, mix(stone, pale, 0.45f));
            scene.box(x, foot - high + j, half, 1, mix(dark, pale, 0.4f));
        }
    }
    scene.hills(far, lit, mix(stone, pale, 0.35f), pale, 50);
    const auto near = [](int x) { return 11 + 3 * wave(x, 4, 0.7f); };
    scene.hills(near, lit, stone, pale, 120);
    for (int i = 0; i < 22; ++i) {
        const float x = i * 43.6f + scatter(i, 6) * 20, radius = 5 + scatter(i, 7) * 8,
                    y = Scenery::horizon - 2 + scatter(i, 8) * 5;
        scene.disc(x, y, radius, radius * 0.3f, lit);
        // The dark inside is smaller and 0.8 units higher, so the lit rim shows most at the lower
        // edge.
        scene.disc(x, y - 0.8f, radius * 0.84f, radius * 0.22f, dark);
    }
    return scene.picture;
}

}  // namespace

void nature_scenery_city() {
    recipe("Bg_City", city);
    recipe("Bg_Forest_Dead", forest_dead);
    recipe("Bg_Planet", planet);
}
