/*
 * Builds the parts of a clock and a compass from geometric forms that are joined, cut and painted.
 * ui_dials registers one function for each part, and the clock's face and hand read their variant
 * from the rest of the name. around turns an angle into a point and places the marks, the gleam
 * and the compass rose, while rim shades the band between two forms. Painting runs from back to
 * front, so the order of the calls decides what stays visible.
 */
#include <numbers>

#include "content/pictures/ui/toy.h"

// Clock and compass. Hands and needle point upwards, and turn round the middle of their pictures.
namespace {

using namespace form;

// 0 degrees is up and angles run clockwise, as y grows downwards: from 58, 58 with radius 10, 90
// degrees gives 68, 58.
Vec2 around(Vec2 middle, float degrees, float radius) {
    const float turn = degrees * std::numbers::pi_v<float> / 180;
    return middle + Vec2{std::sin(turn), -std::cos(turn)} * radius;
}

// A round moulding: lit outside above and inside below. The colours run from dark to light.
void rim(Picture& on, const Form& outer, const Form& inner, std::array<std::uint32_t, 3> colors) {
    const auto [back, middle, front] = colors;
    // The deepest shade takes 0x40 from each colour byte of back, so none of them may be below
    // 0x40, or it would borrow from the next byte.
    solid(on, outer - inner, {front, middle, back, back - 0x404040}, {2, 2});
}

// Where the light catches a round rim.
void gleam(Picture& on, Vec2 middle, float radius) {
    // Negative angles lie left of the top. Ten strokes join into an arc from -62 to -32; after a
    // gap of 5 degrees a short dash follows.
    for (int degrees = -62; degrees < -32; degrees += 3)
        fill(on, stroke(around(middle, degrees, radius), around(middle, degrees + 3, radius), 0.9f), ink('#'));
    fill(on, stroke(around(middle, -27, radius), around(middle, -25, radius), 0.9f), ink('#'));
}

// Coats: three of the border, the board.
Picture clock_face(std::string_view rest) {
    constexpr Vec2 middle{58, 58};
    const bool square = rest == "_Square";
    const Form outer = square ? box(1, 1, 114, 114, 12) : disc(58, 58, 58);
    const Form board = square ? box(9, 9, 98, 98, 6) : disc(58, 58, 49.5f);
    Picture made(116, 116);
    fill(made, board, coat(3));
    // The board less its moved copy is a thin sliver along the top and left, the shade under the
    // rim.
    fill(made, board - board.moved(1, 2.5f), coat(3, 215));
    rim(made, outer, board, {coat(0), coat(1), coat(2)});
    if (!square) gleam(made, middle, 54);
    for (int minute = 0; minute < 60; ++minute) {
        const Vec2 way = around({}, 6 * minute, 1);
        // Dividing by the larger part of the direction puts the marks on a square instead of a
        // circle. Minute 5 points to 0.5, -0.87, so far is about 52.5 and the mark lands 45.5
        // above the middle, level with minute 0.
        const float far = square ? 45.5f / std::max({std::abs(way.x), std::abs(way.y), 0.74f}) : 46;
        const Vec2 at = middle + way * far;
        if (minute % 5) made.set(at.x, at.y, grey(112));
        else fill(made, disc(std::round(at.x), std::round(at.y), 1.8f), minute % 15 ? grey(49) : ink('R'));
    }
    return made;
}

Picture clock_hand(std::string_view rest) {
    Picture made(10, 88);
    if (rest == "_Second") {
        fill(made, box(4, 1, 2, 52) | disc(5, 54, 3), ink('r'));
        fill(made, box(5, 1, 1, 50), ink('R'));
        return made;
    }
    const bool hour = rest == "_Hour";
    const float tip = hour ? 19 : 5, half = hour ? 3 : 2;
    // tip cancels out at the lower end, tip + 6 + 44 - tip = 50, so both hands reach 6 past the
    // pivot at y = 44 and tip sets just the length above it.
    const Form hand = box(5 - half, tip + 6, 2 * half, 44 - tip, 1.5f) |
                      polygon({{5, tip - 1}, {7 + half, tip + 9}, {3 - half, tip + 9}});
    solid(made, hand, tones(hour ? "ubBU" : "ngGN"), {1, 0});
    return made;
}

Picture clock_pin(std::string_view) { return ball(8, "lyYL"); }

// Coats: four of the ring on top, the rim's dark and light, the face and its marks.
Picture compass_body(std::string_view) {
    // Not the middle of the picture, which is at y = 60: the ring on top needs room. The needle
    // has to turn round this point.
    constexpr Vec2 middle{56, 65};
    Picture made(112, 120);
    solid(made, oval(56, 7.5f, 11, 7) - oval(56, 7.5f, 7, 3.4f), {coat(1), coat(1), coat(0), coat(0)}, {1, 1});
    solid(made, box(50, 7, 12, 7, 2), {coat(3), coat(2), coat(1), coat(0)}, {1, 1});
    const Form face = disc(56, 65, 48);
    fill(made, face, coat(6));
    fill(made, face - face.moved(1, 2), coat(6, 220));
    rim(made, disc(56, 65, 54.5f), face, {coat(4), coat(2), coat(5)});
    for (int degrees = 0; degrees < 360; degrees += 10)
        fill(made, stroke(around(middle, degrees, degrees % 30 ? 46 : 45), around(middle, degrees, 47), 0.6f), coat(7));
    fill(made, disc(56, 65, 17) - disc(56, 65, 16), coat(7));
    gleam(made, middle, 51.5f);

    // The rose: each point has a full half and an empty one.
    for (const int degrees : {45, 135, 225, 315, 0, 90, 180, 270}) {
        // The diagonals come first in the list, so the four main points, 28 long against 25, lie
        // over them.
        const Vec2 tip = around(middle, degrees, degrees % 90 ? 25 : 28);
        const Vec2 left = around(middle, degrees - 45, 7), right = around(middle, degrees + 45, 7);
        solid(made, polygon({middle, left, tip, right}), {coat(6), coat(6), coat(6), coat(7)}, {0, 0});
        fill(made, polygon({middle, tip, right}), degrees % 90 ? coat(7) : ink('Y'));
    }
    return made;
}

// Coats: the dark and the light side of north, and of south.
Picture needle(std::string_view) {
    Picture made(16, 60);
    const Form whole = polygon({{8, 0}, {15.5f, 30}, {8, 60}, {0.5f, 30}});
    for (const int half : {0, 1}) {
        const Form own = whole & box(0, 30 * half, 16, 30);
        fill(made, own, coat(2 * half, 130));
        // The inset is taken from the whole needle and not from this half, so no dark line crosses
        // the middle at y = 30.
        fill(made, own & whole.grown(-1), coat(2 * half));
        fill(made, own & whole.grown(-1) & box(0, 0, 8, 60), coat(2 * half + 1));
    }
    return made;
}

Picture compass_pin(std::string_view) {
    Picture made(10, 10);
    solid(made, disc(5, 5, 5), {coat(2), coat(1), coat(0), coat(0, 170)}, {2, 1});
    return made;
}

}  // namespace

void ui_dials() {
    toy("UI_Gameplay_Clock_Face", clock_face);
    toy("UI_Gameplay_Clock_Hand", clock_hand);
    toy("UI_Gameplay_Clock_Pin", clock_pin);
    toy("UI_Gameplay_Compass_Body", compass_body);
    toy("UI_Gameplay_Compass_Needle", needle);
    toy("UI_Gameplay_Compass_Pin", compass_pin);
}
