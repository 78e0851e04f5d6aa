/*
 * Draws a wooden chest with its lid, switch, bulb and glow, and the squirrel that lives in it with
 * its arm and paw. ui_useless_box hands the functions to toy; the inside, the underside of the lid
 * and the arm's length come from helpers shared through box.h. The parts of the chest use the same
 * width, so that they line up when put together. Wooden parts are painted first as a plain board,
 * then given their grain, then their fittings, and that order matters because grain changes only
 * pixels of the bare board's color.
 */
#include <cmath>

#include "content/pictures/ui/games/box.h"

// The useless box: a wooden chest in which a squirrel wants to sleep.
namespace {

using namespace form;

constexpr int width = 108, arm_Width = 14;
constexpr Tones wood{0xFFF5CD94, 0xFFDDAF70, 0xFFB28950, 0xFF5A3818};
// Its body is the shade of wood, so the front looks like the same timber in less light.
constexpr Tones wall{0xFFCEA972, 0xFFB28950, 0xFF996C34, 0xFF5A3818};
constexpr Tones fur{0xFFF6A662, 0xFFE07B30, 0xFFB85718, 0xFF55230A};
constexpr std::uint32_t cream = 0xFFFFF0D2;

void grain(Picture& on, int top, int height, std::uint32_t ground, std::uint32_t color) {
    // One streak a row: i * 7 % height meets each row once as long as height is no multiple of 7,
    // as with the 25, 19 and 5 used here. The picture must be wider than 10, or the remainder
    // above it has no meaning.
    for (int i = 0; i < height; ++i) {
        const int left = i * 41 % (on.width - 10), y = top + i * 7 % height;
        // Only pixels of exactly the ground color change, so outlines and shading stay. Pass the
        // body color the board was painted with. Streaks are 7 to 19 long.
        for (int x = left; x < left + 7 + i % 4 * 4; ++x)
            if (on.get(x, y) == ground) on.set(x, y, color);
    }
}

void acorn(Picture& on, float x, float y) {
    for (const float side : {-1.f, 1.f}) {
        // The lobes are joined into one Form before painting, so the leaf gets a single outline
        // around it all.
        Form leaf = stroke({x + side * 8, y + 1}, {x + side * 26, y - 1}, 2.4f);
        for (const float along : {13.f, 18.f, 23.f})
            leaf = leaf | stroke({x + side * (along + 1), y - 5 + (along > 20)},
                                 {x + side * along, y + 3 + (along < 20)}, 2.3f);
        solid(on, leaf, tones("ngGN"), {1, 1});
        fill(on, stroke({x + side * 8, y + 0.5f}, {x + side * 24, y - 0.5f}, 0.5f), ink('N'));
    }
    solid(on, oval(x, y + 2, 7, 7.5f) | disc(x, y + 9, 1.6f), fur, {2, 2});
    // The box keeps the oval's upper half as the cup; 999 just means wider than any picture here.
    solid(on, (oval(x, y - 1, 9, 7) & box(0, 0, 999, y)) | box(x - 1.5f, y - 11, 3, 5), tones("hcCH"), {1, 1});
    for (int i = 0; i < 6; ++i) on.set(x - 6 + 2 * i, y - 3 - i % 2 * 2, ink('h'));
}

Picture body(std::string_view) {
    constexpr int deck = 31;
    Picture made(width, 63);
    solid(made, box(6, 54, 14, 9, 3).paired(width / 2), tones("hcCH"), {1, 1});
    // The wall starts 4 rows above the deck's edge, and the deck, painted later, hides its rounded
    // upper corners.
    solid(made, box(0, deck - 4, width, 33, 3), wall, {1, 2});
    grain(made, deck + 2, 25, wall.body, mix(wall.body, wall.shade, 0.6f));
    solid(made, box(0, deck - 2, 8, 31, 2).paired(width / 2), tones("lyYL"), {1, 1});
    for (int y = deck + 3; y < 56; y += 7) fill(made, box(3, y, 2, 2).paired(width / 2), ink('L'));
    solid(made, box(0, 0, width, deck, 1), wood, {1, 2});
    grain(made, 3, deck - 6, wood.body, mix(wood.body, wood.shade, 0.4f));
    made.box(1, deck, width - 2, 1, wall.shade);
    acorn(made, width / 2, 46);

    // The switch's plate, with the signs for on and off.
    solid(made, box(56, 9, 30, 19, 4), tones("#xmX"), {1, 2});
    solid(made, oval(71, 18.5f, 7, 5), tones("xmMX"), {1, 1});
    fill(made, oval(71, 18.5f, 3.4f, 2.4f), ink('X'));
    for (const int x : {58, 82}) made.box(x, 17, 2, 2, ink('M'));
    // The bar for on is above and the ring for off below, as lever puts its knob up for "_On" and
    // down otherwise.
    fill(made, box(92, 8, 3, 7, 1), ink('N'));
    fill(made, disc(93.5f, 22.5f, 3.8f) - disc(93.5f, 22.5f, 1.8f), ink('R'));

    // A sticker of the night sky.
    solid(made, box(10, 6, 34, 19, 5), {ink('b'), ink('U'), ink('U'), cream}, {0, 0});
    // A disc with a second one cut out of it leaves the crescent.
    fill(made, disc(20, 15.5f, 6.4f) - disc(23.5f, 13.5f, 5.4f), ink('y'));
    for (const Vec2 at : {Vec2{29, 11}, {37, 14}, {31, 19}}) {
        made.box(at.x - 1, at.y, 3, 1, ink('l'));
        made.box(at.x, at.y - 1, 1, 3, ink('l'));
    }
    return made;
}

Picture lid_top(std::string_view) {
    Picture made(width, 22);
    // The board is 28 high in a picture of 22, so its lower edge and corners are cut off and the
    // lid can go on into its front without a seam.
    solid(made, box(0, 0, width, 28, 3), wood, {1, 2});
    grain(made, 3, 19, wood.body, mix(wood.body, wood.shade, 0.4f));
    for (const int y : {7, 14}) made.box(1, y, width - 2, 1, wood.shade);
    made.box(1, 21, width - 2, 1, wood.light);
    solid(made, box(0, 0, 8, 28, 3).paired(width / 2), tones("lyYL"), {1, 1});
    for (const int y : {5, 12, 18}) fill(made, box(3, y, 2, 2).paired(width / 2), ink('L'));
    return made;
}

Picture lid_front(std::string_view) {
    Picture made(width, 10);
    solid(made, box(0, 0, width, 10, 1), {coat(0), coat(0), coat(1), wood.edge}, {1, 2});
    // The ground here must be coat(0), the body color given to solid above.
    grain(made, 2, 5, coat(0), coat(0, 232));
    for (const float x : {1, width - 8}) solid(made, box(x, 0, 7, 10), tones("lyYL"), {1, 1});
    return made;
}

// Lower as the lid tilts away: "_1" to "_3".
Picture notice(std::string_view step) {
    // step[1] is the digit after the underscore, so step needs at least two characters. "_2" and
    // "_3" have the same height and differ only in the shading below.
    const int height = step[1] == '1' ? 12 : 10, shortened = step[1] - '1';
    Picture made(34, height);
    solid(made, box(0, 0, 34, height, 2), {ink('#'), cream, wood.light, wood.edge}, {1, shortened < 2});
    // Three letters Z that shrink from 6 to 4 pixels. left moves on before size drops: 8, 8 + 6 +
    // 2 = 16, 16 + 5 + 2 = 23. They share the same bottom row.
    for (int left = 8, size = 6; size >= 4; left += size + 2, --size) {
        const int bottom = height - 3 - (height > 10), top = bottom - size + 1;
        made.line(left, top, left + size - 1, top, ink('U'));
        made.line(left + size - 1, top, left, bottom, ink('U'));
        made.line(left, bottom, left + size - 1, bottom, ink('U'));
    }
    return made;
}

Picture hinges(std::string_view) {
    Picture made(80, 6);
    solid(made, box(0, 0, 14, 6, 2).paired(40), tones("lyYL"), {1, 1});
    fill(made, (box(4, 1, 1, 4) | box(9, 1, 1, 4)).paired(40), ink('L'));
    return made;
}

// Woken up, and not pleased.
Picture squirrel(std::string_view) {
    constexpr float x = 39;
    Picture made(62, 46);
    // The tail comes first, as it lies behind the body and the head.
    solid(made, oval(13, 17, 12.5f, 13) | stroke({12, 24}, {20, 46}, 9), fur, {2, 3});
    fill(made, (disc(12, 17, 7.5f) - disc(11, 19, 5.5f)) & box(0, 0, 30, 20), cream);
    fill(made, stroke({18.5f, 19}, {19, 34}, 1.2f), cream);
    solid(made, oval(x, 46, 17, 12), fur, {1, 2});

    const Form ear = polygon({{x - 17, 17}, {x - 16, 0}, {x - 4, 11}}) | oval(x - 12, 10, 5.5f, 7);
    solid(made, ear.paired(x), fur, {1, 1});
    fill(made, oval(x - 12, 10, 2.4f, 4.2f).paired(x), ink('k'));
    const Form head = oval(x, 23, 17, 14) | oval(x - 10, 28, 11, 8.5f).paired(x);
    solid(made, head, fur, {2, 2});
    // Cut to the shrunken head, so the light muzzle does not paint over the outline.
    fill(made, (oval(x - 9, 30.5f, 10, 5.5f).paired(x) | oval(x, 28, 5, 6)) & head.grown(-1), cream);
    fill(made, (box(x - 1, 10, 2, 7) | box(x - 5, 11, 2, 4).paired(x)), fur.shade);
    fill(made, oval(x - 15, 29, 3, 1.8f).paired(x), ink('k'));

    // Its upper edge slopes down towards the nose. Cutting the eyes with it gives the cross look,
    // and the lid's stroke further down follows the same slope.
    const Form below_Lid = polygon({{x - 15, 17}, {x - 3, 20}, {x - 3, 30}, {x - 15, 30}});
    fill(made, (oval(x - 8.5f, 21.5f, 4.6f, 5) & below_Lid).paired(x), ink('#'));
    fill(made, (oval(x - 8, 22, 3.1f, 3.8f) & below_Lid).paired(x), ink('H'));
    fill(made, stroke({x - 13.5f, 17}, {x - 4, 19.5f}, 0.9f).paired(x), fur.edge);
    for (const float eye : {x - 9, x + 7}) made.box(eye, 21, 2, 1, ink('#'));
    fill(made, oval(x, 26.5f, 2.8f, 1.8f), ink('H'));
    fill(made, box(x - 4, 30, 8, 6, 1), fur.edge);
    fill(made, box(x - 6, 30, 12, 1) | box(x - 7, 31, 1, 1).paired(x), fur.edge);
    made.box(x - 3, 31, 6, 4, ink('#'));
    made.box(x, 31, 1, 4, ink('m'));
    return made;
}

Picture arm(std::string_view part) {
    if (part != "_Bottom") return box_arm(part, arm_Width, fur);
    Picture made(22, 14);
    solid(made, oval(11, 7, 11, 7), fur, {2, 2});
    // The outer toes are painted before the inner ones, which overlap them and sit a little lower,
    // at y 10 instead of 8.5.
    for (const float x : {3.5f, 18.5f, 8.5f, 13.5f})
        solid(made, oval(x, std::abs(x - 11) > 5 ? 8.5f : 10, 3.4f, 4), {ink('#'), cream, wood.light, fur.edge},
              {1, 1});
    return made;
}

// Its lever leans towards the lid when it is on.
Picture lever(std::string_view state) {
    const float tip = state == "_On" ? 6 : 22;
    Picture made(16, 30);
    solid(made, stroke({8, 13.5f}, {8, tip}, 2.4f), tones("#xmX"), {1, 1});
    solid(made, disc(8, tip, 5.4f), tones("erRE"), {1, 2});
    made.box(5, tip - 3, 2, 2, ink('#'));
    return made;
}

Picture bulb(std::string_view state) {
    const bool on = state == "_On";
    Picture made(16, 30);
    // Runs beyond the 30 rows, so the post has no closing edge at its foot.
    solid(made, box(5, 20, 6, 14), tones("hcCH"), {1, 1});
    solid(made, disc(8, 9, 8) | box(4, 12, 8, 7, 2), on ? tones("#lyY") : tones("mMMX"), {2, 2});
    solid(made, box(4, 17, 8, 6, 1), tones("xmMX"), {1, 1});
    const std::uint32_t wire = ink(on ? 'o' : 'X');
    // A ring open at the bottom, with two wires leading down from it.
    fill(made, (disc(8, 9, 3) - disc(8, 9, 1.9f) - box(7, 10, 2, 4)) | box(6, 11, 1, 6).paired(8), wire);
    made.box(3, 5, 1, 3, ink(on ? '#' : 'x'));
    return made;
}

Picture glow(std::string_view) {
    Picture made(56, 56);
    // From the widest and faintest disc to the smallest and strongest. alpha is unsigned because
    // 174 << 24 would not fit a signed int; with the 4 added it must stay below 256.
    for (const auto& [radius, alpha] : {std::pair{28, 30u}, {22, 62u}, {16, 105u}, {11, 170u}})
        fill(made, disc(28, 28, radius), (alpha + 4) << 24 | 0xFFE98A);
    return made;
}

}  // namespace

void ui_useless_box() {
    toy("UI_Gameplay_Useless_Box_Body", body);
    toy("UI_Gameplay_Useless_Box_Inside", [](std::string_view) { return box_inside(width, wood); });
    toy("UI_Gameplay_Useless_Box_Lid_Under", [](std::string_view) { return box_underside(width, wall); });
    toy("UI_Gameplay_Useless_Box_Lid_Top", lid_top);
    toy("UI_Gameplay_Useless_Box_Lid_Front", lid_front);
    toy("UI_Gameplay_Useless_Box_Notice", notice);
    toy("UI_Gameplay_Useless_Box_Hinges", hinges);
    toy("UI_Gameplay_Useless_Box_Squirrel", squirrel);
    toy("UI_Gameplay_Useless_Box_Arm", arm);
    toy("UI_Gameplay_Useless_Box_Switch", lever);
    toy("UI_Gameplay_Useless_Box_Bulb", bulb);
    toy("UI_Gameplay_Useless_Box_Glow", glow);
}
