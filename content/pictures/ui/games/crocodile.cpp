/*
 * Builds the crocodile's face with the mouth open or shut, and the single teeth that go with it.
 * front picks the pose from the text after the name; gaping and shut both begin with feet and
 * lower_jaw, then add their own skull, eyes, nostrils and fangs. The helpers paint straight onto
 * the picture they are given, so the order of the calls decides what hides what. Places are mostly
 * measured from middle, which keeps the two sides alike.
 */
#include "content/pictures/ui/toy.h"

// The crocodile, seen from the front. Only its lower teeth are pictures of their own.
namespace {

using namespace form;

constexpr int width = 144, height = 120;
constexpr float middle = width / 2.f;

Tones hide() { return tones("ngGN"); }
Tones ivory() { return {ink('#'), ink('#'), mix(ink('x'), ink('u'), 0.35f), ink('X')}; }

void feet(Picture& on) {
    for (const float side : {-1, 1}) {
        solid(on, oval(middle + side * 55, 108, 15, 10), hide(), {1, 3});
        for (const Vec2 spot : {Vec2{60, 103}, {65, 107}, {57, 108}})
            fill(on, oval(middle + side * spot.x, spot.y, 2.2f, 1.4f), ink('G'));
        // The toe at 56 sits 1.5 pixels lower than its neighbours. Comparing floats with == works
        // here because small whole numbers are held exactly.
        for (const float toe : {48, 56, 64})
            solid(on, oval(middle + side * toe, toe == 56 ? 116 : 114.5f, 3.2f, 3.6f), tones("lyYL"), {1, 1});
    }
}

void lower_jaw(Picture& on) {
    const Form jaw = box(middle - 60, 48, 120, 68, 36);
    solid(on, jaw, hide(), {2, 3});
    const Form chin = jaw.grown(-1) & oval(middle, 119, 40, 9);
    fill(on, chin, ink('l'));
    // Taking away the jaw moved up by three leaves a thin crescent along the bottom of the chin.
    fill(on, chin - jaw.moved(0, -3), ink('y'));
}

// With sly set, a lid covers the top of each ball. Its edge runs from y on the side towards the
// middle up to y - 5 on the outer side, which gives the slanted look. Cutting the lid with the
// ball keeps it from spilling onto the face.
void eyes(Picture& on, float y, bool sly) {
    for (const float side : {-1, 1}) {
        const float x = middle + side * 25;
        const Form ball = oval(x, y, 9, 9.5f), pupil = oval(x - side * 1.5f, y + 1.5f, 4.6f, 5.4f);
        solid(on, ball, {ink('#'), ink('#'), ink('x'), ink('N')}, {0, 2});
        fill(on, pupil, ink('H'));
        // The glint sits to the left of the pupil's centre in both eyes, as if from one light,
        // while the pupils themselves move towards each other. Under a lid it drops from y - 1 to
        // y + 1, just clear of the lid's edge.
        fill(on, disc(x - side * 1.5f - 1.5f, y + (sly ? 1 : -1), 1.7f), ink('#'));
        if (sly) solid(on, ball & polygon({{x - side * 11, y}, {x + side * 11, y - 5}, {x, y - 30}}), hide(), {1, 1});
    }
}

void nostrils(Picture& on, float apart, float y, float size) {
    for (const float side : {-1, 1}) {
        const float x = middle + side * apart;
        fill(on, oval(x, y - 1, size + 2, size + 1), ink('n'));
        fill(on, oval(x, y + 0.5f, size + 2, size + 0.5f), ink('G'));
        fill(on, oval(x, y, size, size * 0.75f), ink('N'));
    }
}

void warts(Picture& on, std::initializer_list<Vec2> places) {
    for (const Vec2 at : places) {
        fill(on, oval(at.x, at.y + 0.7f, 2.2f, 1.6f).paired(middle), ink('G'));
        fill(on, oval(at.x, at.y - 0.3f, 2, 1.3f).paired(middle), ink('n'));
    }
}

// The ridge of its back shows between the eyes.
void crest(Picture& on, float foot) {
    // The middle spike comes last because it is taller and has to overlap the two beside it.
    for (const float x : {middle - 9, middle + 9, middle})
        solid(on, polygon({{x - 7, foot}, {x, foot - (x == middle ? 18 : 14)}, {x + 7, foot}}), tones("gGGN"));
}

void fang(Picture& on, float x, float y, float length) {
    solid(on, polygon({{x - 5, y}, {x + 5, y}, {x + 4, y + length / 2}, {x, y + length + 1}, {x - 4, y + length / 2}}),
          ivory(), {0, 1});
}

Picture gaping() {
    Picture made(width, height);
    feet(made);
    lower_jaw(made);
    crest(made, 19);
    const Form head = box(middle - 52, 15, 104, 60, 27) & box(0, 0, width, 56);
    solid(made, head | disc(middle - 25, 15, 13).paired(middle), hide(), {2, 0});
    fill(made, box(middle - 50, 54, 100, 3), ink('g'));
    eyes(made, 14, false);
    nostrils(made, 6, 23, 2);
    warts(made, {{31, 30}, {25, 39}});

    // From here on the mouth is painted over the finished face, from back to front: palate and
    // gums, throat, tongue, then the upper fangs.
    const Form palate = box(middle - 43, 29, 86, 50, 19), gums = box(middle - 55, 52, 110, 55, 30);
    solid(made, palate | gums, {ink('R'), ink('R'), ink('R'), ink('N')});
    fill(made, gums.grown(-1) - box(middle - 37, 30, 74, 57, 20), ink('p'));
    fill(made, gums.grown(-1) - gums.moved(0, -3), ink('P'));
    for (const float y : {58.f, 62.f})
        fill(made, (oval(middle, y, 38, 20) - oval(middle, y + 1.5f, 38, 20)) & palate.grown(-2), ink('r'));
    fill(made, (gums.grown(-1) - gums.grown(-3)) & box(0, 58, width, 34), ink('k'));
    fill(made, oval(middle, 56, 31, 15), ink('E'));
    fill(made, oval(middle, 57, 22, 10), mix(ink('E'), ink('H'), 0.6f));
    solid(made, stroke({middle, 44}, {middle, 49}, 2) | disc(middle, 51, 3.4f), tones("erRE"), {1, 1});
    solid(made, oval(middle - 10, 73, 17, 12).paired(middle) | oval(middle, 77, 22, 11), tones("erRE"), {2, 3});
    fill(made, box(middle - 1, 66, 2, 13, 1), ink('R'));
    fill(made, stroke({middle - 20, 69}, {middle - 15, 66}, 1) | disc(middle - 11, 65.5f, 1), ink('k'));
    for (const float x : {-35, 35}) fang(made, middle + x, 34, 8);
    for (const float x : {-26, 26}) fang(made, middle + x, 30, 10);
    for (const float x : {-16.f, -5.5f, 5.5f, 16.f}) fang(made, middle + x, 29, 9);
    // A dark line along the palate's upper edge. It follows the fangs because it has to cover the
    // roots of the middle ones, which start at 29.
    fill(made, (palate.grown(2) - palate.moved(0, 1)) & box(0, 27, width, 12), ink('G'));
    return made;
}

Picture shut() {
    Picture made(width, height);
    feet(made);
    lower_jaw(made);
    const Form brow = box(middle - 43, 30, 86, 50, 20) | disc(middle - 25, 30, 14).paired(middle);
    const Form snout = box(middle - 62, 50, 124, 50, 27);
    crest(made, 33);
    // The shadow is the snout moved down by three, cut to the same box that lower_jaw uses. If one
    // box changes, the other must too, or the shadow leaves the jaw.
    fill(made, snout.moved(0, 3) & box(middle - 60, 48, 120, 68, 36), ink('N'));
    for (int i = -4; i <= 4; ++i) {
        const float x = 11.5f * i;
        // The roots follow the rounded corners of the snout: past 34 from the middle they rise by
        // 0.3 a pixel, so the outermost, at 46, start at 93.4 instead of 97. The snout is painted
        // afterwards and hides them, leaving the tips.
        fang(made, middle + x, 97 - std::max(std::abs(x) - 34, 0.f) * 0.3f, i % 2 ? 8 : 11);
    }
    solid(made, brow | snout, hide(), {2, 4});
    const Form ridge = oval(middle, 82, 38, 24);
    fill(made, (ridge - ridge.moved(0, 2)) & box(0, 0, width, 72), ink('G'));
    fill(made, (ridge.moved(0, 2) - ridge.moved(0, 4)) & box(0, 0, width, 72), ink('n'));
    fill(made, oval(middle - 47, 73, 8, 5).paired(middle), ink('p'));
    fill(made, oval(middle - 49, 71.5f, 3, 1.3f) | oval(middle + 45, 71.5f, 3, 1.3f), ink('k'));
    eyes(made, 30, true);
    nostrils(made, 15, 80, 4.5f);
    warts(made, {{66, 44}, {62, 51}, {38, 52}, {30, 59}});
    return made;
}

// Text other than "_Open" and "_Flash" gives the plain shut pose. The flash is that same pose with
// each pixel that isn't empty set to one colour, so its outline matches exactly.
Picture front(std::string_view rest) {
    if (rest == "_Open") return gaping();
    Picture made = shut();
    if (rest == "_Flash")
        for (std::uint32_t& pixel : made.pixels) pixel = pixel ? ink('#') : 0;
    return made;
}

// "_1_On" stands in front, "_7_Off" is sunk at the back.
Picture tooth(std::string_view rest) {
    // The text needs a digit as its second character. Higher numbers make narrower and shorter
    // teeth: 1 is 12 wide and 13.5 tall, 7 is 10 wide and 10.5 tall. Standing teeth all end at row
    // 15, so only their tops differ. A sunk tooth uses the width alone.
    const int kind = rest[1] - '0';
    const float half = kind <= 2 ? 6 : kind <= 5 ? 5.5f : 5, tall = 14 - kind * 0.5f;
    Picture made(16, 18);
    fill(made, oval(8, 13, half + 1.3f, 3.8f), ink('P'));
    fill(made, oval(8, 12.5f, half, 3), ink('K'));
    if (rest.ends_with("_Off")) solid(made, oval(8, 12.5f, half - 0.7f, 2.6f), tones("xmmX"), {1, 0});
    else solid(made, box(8 - half, 15 - tall, 2 * half, tall, 4.2f), ivory(), {0, 3});
    return made;
}

}  // namespace

void ui_crocodile() {
    toy("UI_Gameplay_Crocodile_Dentist_Front", front);
    toy("UI_Gameplay_Crocodile_Dentist_Tooth", tooth);
}
