/*
 * Paints the title picture in one pass from back to front: sky, sun with its face, clouds, far
 * hills, then trees and houses, the front hill and the flowers. hill, house and tree paint
 * straight onto the picture they are given, so their order in cover decides what hides what.
 * Single letters name the colours and are turned into values by ink.
 */
#include "content/pictures/ui/ui.h"

// The first picture of all: the sun looks over the hills while the game wakes up.
// It stands at 330 × 160 units, which the start-up scales so that a pixel is a unit on a wide screen.
namespace {

constexpr int width = 264, height = 128;
constexpr float sun_x = 132, sun_y = 67;

void hill(Picture& on, float x, float top, float radius_x, float radius_y, std::string_view tones) {
    // The same ellipse is painted three times, each lower than the last, so the first tone stays
    // as a rim of 2 units at the crest, the second as a band of 4, and the third fills the rest.
    // tones needs at least three letters.
    for (const float drop : {0.f, 2.f, 6.f}) {
        on.ellipse(x, top + radius_y + drop, radius_x, radius_y, ink(tones[0]));
        tones.remove_prefix(1);
    }
}

void house(Picture& on, int x, int ground, char wall, char wall_shade, std::string_view roof) {
    on.box(x, ground - 10, 14, 12, ink(wall));
    on.box(x + 11, ground - 10, 3, 12, ink(wall_shade));
    for (int i = 0; i < 8; ++i)
        on.box(x - 2 + i, ground - 11 - i, 18 - 2 * i, 1, ink(roof[i == 0 ? 2 : i < 4 ? 1 : 0]));
    on.box(x + 2, ground - 7, 4, 4, ink('D'));
    on.box(x + 3, ground - 6, 2, 2, ink('l'));
    on.box(x + 8, ground - 6, 4, 8, ink('D'));
    on.box(x + 9, ground - 5, 2, 7, ink('w'));
}

void tree(Picture& on, int x, int ground, float size) {
    on.box(x - 1, ground - static_cast<int>(size), 3, static_cast<int>(size) + 2, ink('D'));
    const float y = ground - size * 1.5f, middle = x + 0.5f;
    on.ellipse(middle, y, size, size * 1.1f, ink('N'));
    on.ellipse(middle, y, size - 1, size * 1.1f - 1, ink('G'));
    // Moved up and left, this leaves more of the darker green at the lower right. size must stay
    // above about 2.3, or this height is no longer positive.
    on.ellipse(middle - 1, y - 1, size - 2, size * 1.1f - 2.5f, ink('g'));
    on.ellipse(middle - size * 0.35f, y - size * 0.45f, size * 0.35f, size * 0.3f, ink('n'));
}

Picture cover(std::string_view) {
    Picture made(width, height);
    // Rings of morning light.
    constexpr std::uint32_t sky[] = {0xFFFFF9D5, 0xFFFDEBC4, 0xFFFBDCBB, 0xFFF9CFBB, 0xFFF3C6C8,
                                     0xFFE3C1D6, 0xFFCDBFE2, 0xFFB5BFE9, 0xFF9DC1EE, 0xFF89C6F1};
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            const float right = x + 0.5f - sun_x, down = y + 0.5f - sun_y;
            const float reach = std::hypot(right, down * 1.25f);
            // Each ring is 12 units wide: a reach of 100 gives 70 / 12, so colour 5. The clamp is
            // needed at both ends, as the centre gives -2 and the upper left corner 10.
            made.set(x, y, sky[std::clamp(static_cast<int>((reach - 30) / 12), 0, 9)]);
        }

    made.ellipse(sun_x, sun_y, 27, 27, ink('Y'));
    made.ellipse(sun_x, sun_y, 26, 26, ink('y'));
    made.ellipse(sun_x - 1.5f, sun_y - 1.5f, 23.5f, 23.5f, ink('l'));
    static const Picture face = drawn(R"(
        ......DDD.............DDD......
        .....DDDDD...........DDDDD.....
        .....DDfDD...........DDfDD.....
        .....DDDDD...........DDDDD.....
        .....DDDDD...........DDDDD.....
        ......DDD.............DDD......
        ...............................
        .ppp.......................ppp.
        ppppp......DD.....DD......ppppp
        .ppp........DDDDDDD........ppp.
        .............DPPPD.............
        ..............DDD..............)");
    made.draw(face, static_cast<int>(sun_x) - 16, static_cast<int>(sun_y) - 10);

    struct Cloud {
        float x, y, size;
    };
    struct Puff {
        float side, drop, part;
    };
    for (const auto& [x, y, size] : {Cloud{38, 42, 9}, {218, 30, 11}, {186, 58, 6}, {84, 22, 6}})
        for (int layer = 0; layer < 2; ++layer) {
            const std::uint32_t color = layer ? 0xFFFFFFFF : 0xFFE8E4F4;
            const float lift = layer ? 1.5f : 0;
            for (const auto& [side, drop, part] : {Puff{-1.1f, 0.35f, 0.65f}, {0, 0, 1}, {1.1f, 0.25f, 0.75f}})
                made.ellipse(x + side * size, y + drop * size - lift, size * part * 1.15f, size * part - lift, color);
        }

    hill(made, 52, 79, 120, 90, "nqq");
    hill(made, 214, 77, 130, 90, "nqq");
    hill(made, 20, 92, 110, 60, "lnn");
    hill(made, 250, 90, 120, 60, "lnn");
    tree(made, 46, 95, 8);
    tree(made, 66, 98, 6);
    house(made, 24, 96, 'f', 's', "pPK");
    house(made, 186, 98, 'x', 'm', "zjJ");
    tree(made, 212, 94, 9);
    house(made, 224, 95, 'f', 's', "yYO");
    tree(made, 176, 102, 6);
    hill(made, 132, 101, 210, 60, "ngG");
    for (int i = 0; i < 34; ++i) {  // a meadow in flower
        // 83 and 264 share no factor, so all 34 flowers differ in x; y runs from 107 to 123. The
        // second flower stands at 83, 119.
        const int x = i * 83 % width, y = 107 + i * 29 % 17;
        const char petal = "ykfpz"[i % 5];
        made.box(x - 1, y, 3, 1, ink(petal));
        made.box(x, y - 1, 1, 3, ink(petal));
        // A yellow flower gets another centre, which would otherwise vanish among its petals.
        made.set(x, y, ink(petal == 'y' ? 'o' : 'y'));
    }
    return made;
}

}  // namespace

void title_cover() { recipe("Startup_Cover", cover); }
