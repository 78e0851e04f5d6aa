/*
 * Draws two animal coin boxes, part by part, and the coins that go with them. An Animal holds the
 * colours and the drawing functions in which the two differ; part_of() picks the part from the end
 * of the name and passes the Animal on to body(), lid_top() or the shared box functions.
 * Everything is painted from back to front, so the order of the calls decides what covers what.
 * Many figures are given by their left half only and mirrored with paired() about the middle.
 */
#include <cmath>

#include "content/pictures/ui/games/box.h"

// The coin boxes: a cat in a crate of fish, a panda in one of bamboo.
namespace {

using namespace form;

// deck is the row at which the box's top surface ends and its front wall begins.
constexpr int width = 104, deck = 30, arm_Width = 16;
constexpr std::uint32_t dark = 0xFF221C28;

// Plain function pointers, so that both animals can be constexpr; the lambdas given for them may
// not capture anything.
struct Animal {
    Tones top, wall, fur, paw;
    std::uint32_t band;
    void (*emblem)(Picture&, float x, float y);
    Picture (*head)();
    Form (*ear)();  // the left one of the lid, which has the animal's sleeping face
};

// The four tones run light, body, shade, edge, the order in which the paw of the cat is put
// together below.
constexpr Tones ginger{0xFFFFD08A, 0xFFF9A94A, 0xFFE07F24, 0xFF6B300C};
constexpr Tones white{0xFFFFFFFF, 0xFFFBF8F4, 0xFFD6D0DA, 0xFF4A4252};
constexpr Tones black{0xFF8A849C, 0xFF524C62, 0xFF383244, 0xFF0E0B12};

void fish(Picture& on, float x, float y) {
    const Tones scales = tones("aoOA");
    // The tail goes first because the body's oval reaches to x + 11 and covers its root at x + 7.
    solid(on, polygon({{x + 7, y}, {x + 19, y - 8}, {x + 16, y}, {x + 19, y + 8}}), scales, {1, 1});
    solid(on, oval(x - 3, y, 14, 7.5f), {ink('#'), white.body, ink('z'), ink('U')}, {1, 2});
    // Each scale is what remains of a disc when a slightly larger one, a pixel to the left, is
    // taken away: 0.8 of a pixel at its thickest. The box trims the thin ends.
    for (const float along : {-9.f, -4.f, 1.f})
        fill(on, (disc(x + along, y, 5) - disc(x + along - 1, y, 5.2f)) & box(x + along + 2, 0, 9, 99), ink('J'));
    fill(on, disc(x - 11, y - 1.5f, 1.5f), dark);
}

void bamboo(Picture& on, float x, float y) {
    const auto leaf = [&](Vec2 from, Vec2 to) {
        // A leaf is the overlap of two discs whose centres lie 0.7 of its length to either side.
        // The ends are 0.86 of the length from each centre, just within the radius of 0.88, and
        // the leaf becomes 2 * (0.88 - 0.7) = 0.36 of its length wide, so about 6.7 for a length
        // of 18.7.
        const Vec2 middle = (from + to) * 0.5f, way = to - from, across{way.y * 0.7f, -way.x * 0.7f};
        const float radius = std::hypot(way.x, way.y) * 0.88f;
        const Form blade = disc(middle.x + across.x, middle.y + across.y, radius) &
                           disc(middle.x - across.x, middle.y - across.y, radius);
        solid(on, blade.paired(x), tones("ngGN"), {1, 0});
    };
    leaf({x - 6, y + 1}, {x - 24, y + 6});
    leaf({x - 5, y}, {x - 22, y - 8});
    // Two stalks of two pieces, over the roots of the leaves. Pieces are 10 tall but 9 apart, so
    // they overlap by a row, and the left stalk stands one lower.
    for (const float left : {x - 7, x})
        for (int i = 0; i < 2; ++i) solid(on, box(left, y - 10 + 9 * i + (left < x), 7, 10, 2), tones("lngN"), {1, 2});
}

void eyes(Picture& on, float x, float y, float apart) {
    // A loop rather than paired(), since the glints lie on the same side in both eyes.
    for (const float eye : {x - apart, x + apart}) {
        fill(on, oval(eye, y, 3.6f, 4.4f), dark);
        on.box(eye - 1, y - 3, 2, 2, ink('#'));
        on.set(eye + 1, y + 1, ink('#'));
    }
}

void mouth(Picture& on, float x, float y, std::uint32_t nose) {
    fill(on, oval(x, y + 5, 2.2f, 2.4f), ink('p'));
    // Taking away the same disc one higher leaves a thin curve below. The box ends at x, so the
    // curve stops at the middle, where its mirror image takes over.
    fill(on, ((disc(x - 2.6f, y + 1.6f, 3) - disc(x - 2.6f, y + 0.6f, 3)) & box(0, y + 2, x, 9)).paired(x), dark);
    fill(on, oval(x, y, 3, 1.6f) | box(x - 1, y, 2, 3), nose);
}

Picture cat_head() {
    // The middle of the 62 columns, which everything is mirrored about.
    constexpr float x = 31;
    Picture made(62, 46);
    solid(made, oval(x, 47, 20, 12), ginger);
    solid(made, polygon({{x - 24, 22}, {x - 23, 3}, {x - 20, 2}, {x - 6, 11}}).paired(x), ginger, {1, 1});
    fill(made, polygon({{x - 21, 16}, {x - 20.5f, 6}, {x - 12, 12}}).paired(x), ink('k'));
    const Form head = oval(x, 25, 23, 16) | oval(x, 29, 26, 11);
    solid(made, head, ginger, {2, 2});
    // Muzzle and stripes are clipped to the head less one pixel, which saves its outline.
    fill(made, (oval(x, 35, 15, 7.5f) | polygon({{x, 19}, {x + 7, 32}, {x - 7, 32}})) & head.grown(-1), white.body);
    const Form stripes = box(x - 1, 10, 2, 7) | box(x - 6, 11, 2, 5) | box(x - 25, 25, 6, 2);
    fill(made, stripes.paired(x) & head.grown(-1), ginger.shade);
    fill(made, oval(x - 11, 24, 4.8f, 5.4f).paired(x), ink('n'));
    eyes(made, x, 24, 11);
    fill(made, oval(x - 16, 32, 3, 1.6f).paired(x), ink('k'));
    mouth(made, x, 29.5f, ink('P'));
    // The whiskers spread outwards: the upper one rises from 30.5 to 29.5, the lower one falls
    // from 33 to 34.5.
    for (const float fall : {-2.f, 3.f})
        fill(made, stroke({x - 21, 31.5f + fall / 2}, {x - 30, 31.5f + fall}, 0.5f).paired(x), ink('#'));
    return made;
}

Picture panda_head() {
    constexpr float x = 31;
    Picture made(62, 46);
    solid(made, oval(x, 47, 22, 12), black);
    solid(made, disc(x - 18, 12, 8).paired(x), black, {2, 2});
    solid(made, oval(x, 24, 22, 16) | oval(x, 28, 25, 12.5f), white, {1, 3});
    // Dark patch, white ring, then the eye itself, each smaller than the one before and leaving a
    // rim of it.
    fill(made, stroke({x - 9.5f, 22}, {x - 12.5f, 26}, 5.8f).paired(x), black.shade);
    fill(made, oval(x - 10, 23, 3.8f, 4.2f).paired(x), ink('#'));
    for (const float eye : {x - 9.5f, x + 9.5f}) {
        fill(made, oval(eye, 23.4f, 2.6f, 3), dark);
        made.box(eye - 0.5f, 21, 2, 2, ink('#'));
    }
    fill(made, oval(x - 17, 33.5f, 3, 1.6f).paired(x), ink('k'));
    mouth(made, x, 29.5f, dark);
    return made;
}

// The paws take the white tones but the edge of the ginger fur, so their outline matches it. The
// ear is placed for the full width of the lid, as both lid pictures mirror it about width / 2.
constexpr Animal cat{.top = {0xFFD8F3FF, 0xFF9ADAF8, 0xFF62BBEA, 0xFF123A6E},
                     .wall = {0xFF7CCBF4, 0xFF45ACE6, 0xFF2A86C8, 0xFF123A6E},
                     .fur = ginger,
                     .paw = {white.light, white.body, white.shade, ginger.edge},
                     .band = 0xFF0A4C92,
                     .emblem = fish,
                     .head = cat_head,
                     .ear = [] {
                         return polygon({{5, 20}, {9, 0}, {13, 0}, {32, 13}});
                     }};
constexpr Animal panda{.top = {0xFFF0FAD0, 0xFFC6E68C, 0xFF9ACB5C, 0xFF1C4A1C},
                       .wall = {0xFFA4D870, 0xFF72BC4A, 0xFF4A9634, 0xFF1C4A1C},
                       .fur = black,
                       .paw = black,
                       .band = 0xFF2E2938,
                       .emblem = bamboo,
                       .head = panda_head,
                       .ear = [] { return disc(18, 12, 12); }};

void paw_print(Picture& on, float x, float y, std::uint32_t color) {
    const Form toes = oval(x - 5, y - 2, 1.6f, 2) | oval(x - 2, y - 5, 1.6f, 2);
    fill(on, oval(x, y + 1.5f, 4, 3.2f) | toes.paired(x), color);
}

Picture body(const Animal& animal) {
    constexpr float middle = width / 2, plate = middle + 22;
    Picture made(width, 66);
    // Begins 4 rows above the deck, so that its rounded upper corners vanish under the top, which
    // is drawn later.
    solid(made, box(0, deck - 4, width, 40, 4), animal.wall, {1, 2});
    for (const int y : {deck + 10, deck + 20}) made.box(1, y, width - 2, 1, animal.wall.shade);
    // The band keeps a pixel inside the box, so the outline of the wall stays visible around it.
    fill(made, box(0, 0, width, 66, 4).grown(-1) & box(0, 60, width, 6), animal.band);
    solid(made, box(0, 0, width, deck, 1), animal.top, {1, 2});
    made.box(1, deck, width - 2, 1, animal.wall.shade);

    solid(made, box(middle - 27, deck + 3, 54, 25, 8), {ink('#'), 0xFFFFF4D6, 0xFFEBD5A4, animal.band}, {1, 1});
    // Row 45.5 is the middle of the label, which is 25 tall from row 33.
    animal.emblem(made, middle, deck + 15.5f);
    const Form foot = oval(13, 57, 11, 9);
    solid(made, foot.paired(middle), animal.paw, {1, 2});
    for (const float x : {13, width - 13}) paw_print(made, x, 58, ink('p'));
    // Three prints at 13, 29 and 45, the second one 6 rows higher; they end short of the dish,
    // which starts at 57.
    for (int i = 0; i < 3; ++i) paw_print(made, 13 + 16 * i, 19 - i % 2 * 6, animal.top.shade);

    // The dish, from its shadow inwards; each oval leaves a rim of the last. The innermost sits
    // 0.6 lower, so the shade shows for 1.2 rows at the top and not at all at the bottom.
    fill(made, oval(plate + 1, 17.5f, 17, 9.5f), animal.top.shade);
    solid(made, oval(plate, 15, 17, 10) | oval(plate, 16, 17, 10), white, {1, 2});
    fill(made, oval(plate, 15, 13, 7.2f), animal.wall.body);
    fill(made, oval(plate, 15, 12, 6.2f), white.shade);
    fill(made, oval(plate, 15.6f, 11.4f, 5.6f), white.body);
    fill(made, oval(plate, 15, 6, 3.4f) - oval(plate, 15, 4.6f, 2.4f), ink('Y'));
    return made;
}

// The ears stand up behind it.
Picture lid_top(const Animal& animal) {
    constexpr float x = width / 2;
    Picture made(width, 35);
    solid(made, animal.ear().paired(x), animal.fur, {1, 1});
    fill(made, animal.ear().grown(-4).paired(x), ink('k'));
    // Runs on past the lower border of the picture, so no bottom edge is drawn; the light line
    // below takes the last row.
    solid(made, box(0, 11, width, 40, 2), animal.top, {2, 2});
    made.box(1, 34, width - 2, 1, animal.top.light);
    fill(made, oval(x, 28, 10, 5.5f), ink('#'));
    // Closed eyes: the lower part of a disc that a larger, higher one has been taken from, 2 rows
    // thick in the middle.
    fill(made, ((disc(x - 20, 19, 6.5f) - disc(x - 20, 16.5f, 7)) & box(0, 20, width, 9)).paired(x), dark);
    fill(made, oval(x - 31, 28, 5, 2.4f).paired(x), ink('k'));
    mouth(made, x, 24.5f, ink('P'));
    return made;
}

Picture part_of(const Animal& animal, std::string_view part) {
    if (part == "_Body") return body(animal);
    if (part == "_Head") return animal.head();
    if (part == "_Inside") return box_inside(width, animal.top);
    if (part == "_Lid_Under") return box_underside(width, animal.wall);
    if (part == "_Lid_Front") {
        Picture made(width, 5);
        solid(made, box(0, -1, width, 6), {animal.top.shade, animal.top.shade, animal.wall.body, animal.top.edge},
              {0, 1});
        return made;
    }
    if (part == "_Lid_Top_Open") {
        Picture made(width, 9);
        solid(made, animal.ear().paired(width / 2), animal.fur, {1, 1});
        solid(made, box(0, 4, width, 12, 3), animal.top, {1, 2});
        return made;
    }
    // Has to be tested before box_arm(), which would take any name ending in "_Top" for the end of
    // an arm.
    if (part == "_Lid_Top") return lid_top(animal);
    // Whatever has not been matched by now, unless it is the hand, becomes an arm, so an unknown
    // part gives a slice of fur rather than an empty picture.
    if (part != "_Hand_Bottom") return box_arm(part, arm_Width, animal.fur);
    Picture made(20, 14);
    solid(made, oval(10, 7, 10, 7), animal.paw, {1, 2});
    // Two lines split the 20 columns into three toes of 6.
    for (const int x : {6, 13}) made.box(x, 8, 1, 5, animal.paw.edge);
    return made;
}

// ---- coins

Tones gold() { return tones("lyYL"); }

void lying(Picture& on, float x, float y) {
    // Two ovals two rows apart give the coin its thickness; the faces below are drawn on the upper
    // one.
    solid(on, oval(x, y + 1, 8, 4.5f) | oval(x, y - 1, 8, 4.5f), {ink('Y'), ink('Y'), ink('Y'), ink('L')});
    fill(on, oval(x, y - 1, 7, 3.6f), ink('l'));
    // Set a little to the lower right, so the lighter oval under it shows as a gleam at the upper
    // left.
    fill(on, oval(x + 0.4f, y - 0.7f, 6.4f, 3.1f), ink('y'));
    fill(on, oval(x, y - 1, 4, 2) - oval(x, y - 0.4f, 3.4f, 1.6f), ink('Y'));
}

Picture upright() {
    Picture made(16, 16);
    solid(made, disc(8, 8, 8), gold(), {1, 1});
    fill(made, disc(8, 8, 5.6f) - disc(8.4f, 8.6f, 5.2f), ink('Y'));
    stamp(made, drawn(R"(
        ..YY..
        ..YY..
        YYYYYY
        .YYYY.
        .YYYY.
        .Y..Y.)"),
          5, 5);
    made.box(3, 4, 1, 2, ink('#'));
    return made;
}

// Any part other than the two named gives the whole heap.
Picture coin(std::string_view part) {
    if (part == "_Upright") return upright();
    if (part == "_Lying") {
        Picture made(16, 12);
        lying(made, 8, 6);
        return made;
    }
    Picture made(44, 50);
    const auto stack = [&](float x, float floor, int number) {
        // Built from the floor up, 3 rows a coin, so each covers the one below. Coins 2, 5 and 8
        // stand a pixel to the right, which makes the stack look uneven.
        for (int i = 0; i < number; ++i) lying(made, x + (i * 5 % 3 == 1), floor - 3 * i);
    };
    // From the back to the front. The tenth coin has its middle at row 34 - 27 = 7 and just fits;
    // an eleventh would be cut off at the top.
    stack(22, 34, 10);
    stack(9, 39, 5);
    stack(34, 39, 7);
    stack(30, 44, 1);
    // Comes last, to lean in front of the stacks; its 16 rows end at the lower border, 50.
    stamp(made, upright(), 9, 34);
    return made;
}

}  // namespace

void ui_coin_box() {
    // The lambdas need no capture, as both animals are constants outside any function.
    toy("UI_Gameplay_Animal_Coin_Box_Cat", [](std::string_view part) { return part_of(cat, part); });
    toy("UI_Gameplay_Animal_Coin_Box_Panda", [](std::string_view part) { return part_of(panda, part); });
    toy("UI_Gameplay_Coin", coin);
}
