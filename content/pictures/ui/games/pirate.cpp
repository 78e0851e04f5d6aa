/*
 * Draws a barrel with slots, swords whole and stuck in, a bucket of swords, and a pirate in two
 * kinds and four moods. ui_pirate hands the functions to toy; they read the variant, the length or
 * the mood from the text they are given. The barrel's wall is colored pixel by pixel, with on_wall
 * undoing its curve, while the rest is made of Forms painted from back to front. The slots come
 * from Barrel::places, so the picture follows the places kept there. A pirate is layered by
 * character as body, head, face and scarf, with a Sailor holding what differs between the two
 * kinds.
 */
#include "content/pictures/ui/toy.h"
#include "engine/text.h"
#include "ui/games/barrel.h"

// The barrel has seven coats from light to dark, a sword's hilt three from dark to light.
namespace {

using namespace form;

Tones steel() { return {ink('#'), ink('x'), ink('m'), ink('X')}; }
// Here coat(2) is the lightest, while on the barrel coat(0) is.
constexpr Tones lacquer{coat(2), coat(1), coat(0), coat(0, 140)};

// ---- the barrel

constexpr float axis = 44, lid_Y = 7, foot_Y = 72, sag = 6;

// Half the barrel's width at a height: 43 at the middle, y 39.5, falling with the square of the
// distance to 33 at lid_Y and foot_Y.
float girth(float y) { return 43 - 10 * std::pow((y - (lid_Y + foot_Y) / 2) / ((foot_Y - lid_Y) / 2), 2.f); }

// A point of the wall: how far round the barrel it is, from -1 to 1, and how high, counted as on its outline.
Vec2 on_wall(float x, float y) {
    // The clamp keeps the root below and the asin in wall_color within their range at the outline,
    // where x can lie beyond the girth.
    const float round = std::clamp((x - axis) / girth(y - sag / 2), -1.f, 1.f);
    // Level lines sag by 6 in the middle and not at all at the sides. Taking the sag away makes a
    // hoop a straight band: at x = 44, y = 20 the level is 14.
    return {round, y - sag * std::sqrt(1 - round * round)};
}

std::uint32_t wall_color(float x, float y) {
    const auto [round, level] = on_wall(x, y);
    // Light falls from the left. shade stays within 1 to 4, so shade - 1 and shade + 2 below stay
    // within the coats 0 to 6.
    const int shade = round < -0.88f   ? 3
                      : round < -0.68f ? 2
                      : round < -0.2f  ? 1
                      : round < 0.42f  ? 2
                                       : 3 + (round > 0.8f);
    for (const float hoop : {lid_Y + 2, foot_Y - 8}) {
        // floor, as a plain conversion to int would count the row just above the hoop as row 0.
        const int row = std::floor(level - hoop);
        if (row == -1 || row == 4) return row < 0 ? coat(5) : coat(shade + 2);
        // The share runs from 0 (shade 1, row 0) to 6 / 6 (shade 4, row 3), so it never leaves 0
        // to 1.
        if (row >= 0 && row < 4) return mix(0xFFF2F6FA, 0xFF3C4452, (shade + (row > 0) + 2 * (row == 3) - 1) / 6.f);
    }
    // asin turns the place across into an angle, so staves of equal width look narrower towards
    // the sides. The numbers run from -5 to 5, which makes eleven staves.
    const auto stave = [](float across) { return std::floor(std::asin(across) * 3.4f + 0.5f); };
    const float own = stave(round);
    // Where the pixel to the right belongs to another stave there is a dark seam, and just after
    // the seam a light edge.
    if (own != stave(on_wall(x + 1, y).x)) return coat(shade + 2);
    if (own != stave(on_wall(x - 1, y).x)) return coat(shade - 1);
    const bool grain = static_cast<int>(x) % 4 == 1 && static_cast<int>(y + x * 7) % 23 < 5;
    return coat(shade, grain ? 232 : 255);
}

Picture hogshead(std::string_view part) {
    Picture made(88, 80);
    const Form lid = oval(axis, lid_Y, girth(lid_Y), sag + 0.5f), mouth = oval(axis, lid_Y, 21, 3.8f);
    const Form wall{[](float x, float y) {
        return y > lid_Y && std::abs(x - axis) < girth(std::min(y, foot_Y)) &&
               (y < foot_Y || oval(axis, foot_Y, girth(foot_Y), sag).has(x, y));
    }};
    fill(made, wall, coat(6));
    // Only the inside is repainted, so a pixel of coat(6) stays as the outline.
    const Form inner = wall.grown(-1);
    for (int y = 0; y < made.height; ++y)
        for (int x = 0; x < made.width; ++x)
            if (inner.has(x + 0.5f, y + 0.5f)) made.set(x, y, wall_color(x + 0.5f, y + 0.5f));
    // Rivets on the third row of each hoop, with the sag of on_wall added back. They must move
    // along when the hoops in wall_color move.
    for (const float hoop : {lid_Y + 4, foot_Y - 6})
        for (const float x : {-27, -15, 0, 15, 27})
            made.set(axis + x, hoop + sag * std::sqrt(1 - std::pow(x / girth(hoop), 2.f)), ink('X'));
    solid(made, lid, {coat(0), coat(1), coat(0), coat(5)}, {1, 1});
    fill(made, oval(axis, lid_Y, 24, 4.6f), coat(3));
    fill(made, mouth, coat(6, 110));

    for (const auto& hole : Barrel::places) {
        // Slots far out to the side are seen at an angle and so are narrower.
        const float x = axis + hole.at.x, y = 21 - hole.at.y, half = std::abs(hole.at.x) > 30 ? 3 : 4;
        solid(made, box(x - half, y - 7, 2 * half, 14, half), {ink('l'), ink('Y'), ink('L'), coat(5)}, {1, 1});
        fill(made, box(x - half + 2, y - 5, 2 * half - 4, 10, 1), ink('H'));
    }
    // 0 has no alpha: the front gives up the rows above the lid's middle and the mouth, so that a
    // figure behind it can seem to stand in the barrel.
    if (part == "_Front") fill(made, box(0, 0, 88, lid_Y) | mouth, 0);
    return made;
}

// ---- swords

// Its point is at the left.
void blade(Picture& on, float x, float y, float length) {
    // The blade runs 2 past its length. In sword the guard covers that end, and in seated_blade it
    // falls outside the picture, so no closing edge is seen.
    const float tip = length / 3;
    solid(on,
          polygon({{x - 1, y}, {x + tip, y - 3}, {x + length + 2, y - 3}, {x + length + 2, y + 3}, {x + tip, y + 3}}),
          steel(), {1, 1});
}

// From the guard to the right. The shorter, the more of the guard's face is seen.
void hilt(Picture& on, float x, float y, float length) {
    // end is the middle of the knob, whose radius of 3.9 reaches 0.4 past the length. That is why
    // seated_hilt passes half a pixel less than its width.
    const float face = length > 15 ? 2.5f : 3.5f, end = x + length - 3.5f;
    solid(on, oval(x + face, y, face, 7.5f), lacquer, {1, 1});
    solid(on, box(x + face + 0.5f, y - 3, end - x - face, 6, 1.5f), lacquer, {1, 1});
    for (int ring = x + face + 3; ring < end - 4; ring += 2) on.box(ring, y - 2, 1, 4, coat(0));
    solid(on, disc(end, y, 3.9f), lacquer, {1, 1});
    on.box(end - 1.5f, y - 2, 1, 1, ink('#'));
}

int length_in(std::string_view name) {
    // Stays 0 unless parse finds a number; seated_hilt takes 0 as a hilt seen from its end.
    int length = 0;
    parse(name, length);
    return length;
}

Picture seated_hilt(std::string_view name) {
    const int length = length_in(name);
    Picture made(length ? length : 12, 16);
    if (length) {
        hilt(made, 0, 8, length - 0.5f);
        return made;
    }
    solid(made, oval(6, 8, 5.8f, 8), lacquer, {1, 2});
    solid(made, disc(6, 8, 4), lacquer, {1, 1});
    made.box(4, 6, 2, 1, ink('#'));
    return made;
}

Picture seated_blade(std::string_view name) {
    Picture made(length_in(name), 6);
    blade(made, 0, 3, made.width);
    return made;
}

// Point down, so that it fits a slot.
Picture sword(std::string_view = {}) {
    Picture made(36, 16);
    blade(made, 0, 8, 20);
    hilt(made, 20, 8, 15.5f);
    // Drawn lying, 36 by 16, with the point at the left, then turned to stand 16 by 36.
    return made.turned().flipped();
}

// A bucket of them.
Picture pile(std::string_view) {
    Picture made(38, 44);
    solid(made, oval(19, 28, 17, 4), tones("CCCH"));
    // The swords go between the dark inside of the bucket and its front, which hides their blades.
    for (const auto& [x, y] : {std::pair{11, 0}, {1, 5}, {21, 6}}) stamp(made, sword(), x, y);
    const Form pail = (polygon({{2, 28}, {36, 28}, {33, 41}, {5, 41}}) | oval(19, 40, 14, 4)) - oval(19, 27, 16, 3.5f);
    solid(made, pail, lacquer, {1, 3});
    solid(made, (oval(19, 30, 18.5f, 5) - oval(19, 26.5f, 16.5f, 4)) & box(0, 27, 38, 10), steel(), {1, 0});
    stamp(made, drawn(R"(
        .####.
        ######
        #H##H#
        ######
        .#..#.)"),
          16, 36);
    return made;
}

// ---- the pirates

enum Mood { calm, flinch, gasp, flying };
constexpr float middle = 24;

struct Sailor {
    Tones skin, scarf;
    void (*face)(Picture&, float y, Mood);
};

void squeezed_eye(Picture& on, float x, float y, float side) {
    // The two strokes meet on the side towards the nose; side is -1 for the left eye and 1 for the
    // right.
    fill(on,
         stroke({x + side * 3, y - 2}, {x - side * 2, y}, 0.9f) |
             stroke({x + side * 3, y + 2}, {x - side * 2, y}, 0.9f),
         ink('H'));
}

void open_mouth(Picture& on, float y, float width, float height) {
    const Form mouth = oval(middle, y, width, height);
    fill(on, mouth, ink('H'));
    fill(on, mouth.grown(-1) & oval(middle, y + height, 3.5f, 3), ink('p'));
}

void skull_face(Picture& on, float y, Mood mood) {
    for (const float side : {-1, 1}) {
        const float x = middle + side * 7, size = mood == gasp ? 5 : 4.3f;
        if (mood == flinch) {
            squeezed_eye(on, x, y, side);
            continue;
        }
        fill(on, oval(x, y, size, size), ink('H'));
        // The hole in the ring leaves the dark ground as a small pupil.
        if (mood == gasp) fill(on, disc(x, y, 3) - disc(x, y, 1), ink('#'));
        else fill(on, disc(x - 1, y - 1, 1.6f) | box(x + 1, y + 1, 1, 1), ink('#'));
    }
    fill(on, polygon({{middle, y + 2}, {middle + 2.4f, y + 6}, {middle - 2.4f, y + 6}}), ink('H'));
    // Returns here, so the closed teeth below are not drawn over the open mouth.
    if (mood == gasp) return open_mouth(on, y + 10, 5, 3.2f);
    on.box(middle - 7, y + 9, 14, 1, ink('X'));
    on.box(middle - 8, y + 8, 1, 1, ink('X'));
    on.box(middle + 7, y + 8, 1, 1, ink('X'));
    for (const int x : {-5, -2, 1, 4}) on.box(middle + x, y + 8, 1, 4, ink('X'));
    on.box(middle + 2, y + 8, 2, 1, ink('Y'));
    on.box(middle + 2, y + 10, 2, 2, ink('Y'));
}

void zombie_face(Picture& on, float y, Mood mood) {
    fill(on, stroke({middle - 13, y + 2}, {middle + 1, y - 6}, 0.7f), ink('H'));
    fill(on, oval(middle - 7, y, 4.5f, 4.2f), ink('H'));
    on.box(middle - 9, y - 2, 2, 1, ink('M'));
    if (mood == flinch) {
        squeezed_eye(on, middle + 6, y, 1);
    } else {
        solid(on, disc(middle + 6, y, mood == gasp ? 6 : 5), {ink('#'), ink('#'), ink('x'), ink('N')}, {0, 1});
        fill(on, disc(middle + (mood == gasp ? 6 : 5), y, mood == gasp ? 1.2f : 2.3f), ink('H'));
        if (mood != gasp) on.box(middle + 4, y - 1, 1, 1, ink('#'));
    }
    on.box(middle - 2, y + 4, 1, 1, ink('N'));
    on.box(middle, y + 4, 1, 1, ink('N'));
    on.box(middle - 13, y + 6, 5, 1, ink('N'));
    for (const int x : {-12, -10}) on.box(middle + x, y + 5, 1, 3, ink('N'));
    if (mood == gasp) return open_mouth(on, y + 9.5f, 5, 3.5f);
    fill(on, oval(middle, y + 7, 7, 4) & box(0, y + 7, 48, 5), ink('H'));
    on.box(middle - 4, y + 7, 2, 2, ink('#'));
    on.box(middle + 2, y + 7, 2, 1, ink('#'));
    if (mood != flinch) solid(on, box(middle - 1, y + 8, 5, 5, 2), tones("kpPK"), {1, 0});
}

void body(Picture& on, const Sailor& who, Mood mood) {
    // The hands rise with the fright: y 36 at rest, 32 in flight, 25 in a gasp.
    const Vec2 hand = mood == gasp ? Vec2{4, 25} : mood == flying ? Vec2{6, 32} : Vec2{9, 36};
    solid(on, (stroke({17, 36}, hand, 2.2f) | disc(hand.x, hand.y, 3.5f)).paired(middle), who.skin, {1, 1});
    solid(on, (box(17, 41, 6, 7) | box(13, 45, 10, 5, 2.5f)).paired(middle), tones("hcCH"), {1, 1});
    const Form shirt = box(15, 31, 18, 13, 3);
    solid(on, shirt, {ink('#'), ink('#'), ink('x'), ink('X')}, {0, 1});
    fill(on, shirt.grown(-1) & (box(0, 35, 48, 2) | box(0, 38, 48, 2)), who.scarf.body);
    on.box(16, 41, 16, 2, ink('C'));
    on.box(middle - 2, 41, 4, 2, ink('y'));
}

void scarf(Picture& on, const Tones& cloth, float y, Mood mood) {
    const float flap = mood == calm ? 0 : -4;
    solid(on, stroke({39, y + 11}, {44, y + 8 + flap}, 2.7f), cloth, {1, 1});
    solid(on, stroke({39, y + 12}, {43, y + 18 + flap}, 2.7f), cloth, {1, 1});
    // The wide oval cut out of the lower part gives the cloth its curved edge over the brow.
    const Form cap = oval(middle, y + 15, 16.5f, 15) - oval(middle, y + 23, 26, 11);
    solid(on, cap, cloth, {2, 2});
    for (const Vec2 dot : {Vec2{14, 8}, {20, 4}, {25, 8}, {30, 4}, {35, 9}})
        fill(on, disc(dot.x, y + dot.y, 1.6f), ink('#'));
    solid(on, disc(39.5f, y + 12.5f, 2.8f), cloth, {1, 1});
}

Picture character(std::string_view name) {
    // A name without "_Zombie" at its start gives the skeleton, and one without a known ending the
    // calm mood.
    const bool zombie = name.starts_with("_Zombie");
    const Sailor who = zombie ? Sailor{{ink('n'), 0xFFA9D26A, 0xFF7DB14A, ink('N')}, tones("ivVI"), zombie_face}
                              : Sailor{{ink('#'), 0xFFF8F4E6, 0xFFCFC8B8, ink('X')}, tones("erRE"), skull_face};
    const Mood mood = name.ends_with("_1")      ? flinch
                      : name.ends_with("_2")    ? gasp
                      : name.ends_with("_Full") ? flying
                                                : calm;
    // The flinch lowers head, face and scarf by 3 while the body stays, so the head seems to duck
    // between the shoulders.
    const float y = mood == flinch ? 3 : 0;
    Picture made(48, 50);
    body(made, who, mood);
    const Form head = zombie ? box(9, y + 5, 30, 29, 11) | disc(8, y + 21, 3).paired(middle)
                             : oval(middle, y + 18, 15.5f, 11.5f) | box(14, y + 22, 20, 12, 4);
    solid(made, head, who.skin, {0, 1});
    who.face(made, y + 20, mood);
    scarf(made, who.scarf, mood == gasp ? -0.5f : y, mood);
    if (mood == gasp) solid(made, disc(4, 10, 2.8f) | polygon({{2, 9}, {3, 3}, {6.5f, 9}}), tones("#zjJ"), {1, 1});
    return made;
}

}  // namespace

void ui_pirate() {
    toy("UI_Gameplay_Pop_Up_Pirate_Hogshead", hogshead);
    toy("UI_Gameplay_Pop_Up_Pirate_Hilt_", seated_hilt);
    toy("UI_Gameplay_Pop_Up_Pirate_Blade_", seated_blade);
    toy("UI_Gameplay_Pop_Up_Pirate_Sword", sword);
    toy("UI_Gameplay_Pop_Up_Pirate_Pile", pile);
    toy("UI_Gameplay_Pop_Up_Pirate_Character", character);
}
