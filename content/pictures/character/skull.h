#pragma once
#include <cmath>
#include <numbers>
#include <string_view>

// What head, hair, masks and hats agree on. In pixels, two to a unit; the face looks to the right.
namespace skull {

constexpr int canvas = 48, middle = 24;  // the middle is 11 units above the feet

// With its outline. Only a profile's nose reaches further, by one column.
constexpr int left = 13, right = 34, top = 14, chin = 31;
constexpr int brim = 19;                        // the first row that is seen under a hat
constexpr int eyes_top = 21, eyes_bottom = 26;  // of the tallest plain eyes
constexpr int mouth = 28;                       // and the row below it
constexpr int hair_under_hat = 17;              // covered hair begins here, a pixel wider than the skull

enum class View { front, standard, side, back };

// How far the head is turned towards the right, in degrees.
constexpr float turn(View view) {
    constexpr float degrees[] = {0, 20, 80, 180};
    return degrees[static_cast<int>(view)];
}

// How far the middle of the face has slid from the middle of the canvas.
constexpr int slide(View view) { return view == View::standard ? 2 : view == View::side ? 8 : 0; }

// The view that a picture's name ends in; "_Up", "_Down" and the like may follow it.
constexpr View view_of(std::string_view name) {
    for (;; name = name.substr(0, name.rfind('_'))) {
        if (name.ends_with("_Front")) return View::front;
        if (name.ends_with("_Side")) return View::side;
        if (name.ends_with("_Back")) return View::back;
        if (name.ends_with("_Standard") || name.find('_') == name.npos) return View::standard;
    }
}

// Something fixed to the head: bearing 0 is the nose, 90 the far ear, -90 the near one, 180 the nape.
struct Turned {
    int x;        // from the middle
    float depth;  // 1 straight towards the viewer, -1 straight behind
};
inline Turned turned(float bearing, float radius, View view) {
    const float angle = (bearing + turn(view)) * std::numbers::pi_v<float> / 180;
    return {static_cast<int>(std::lround(radius * std::sin(angle))), std::cos(angle)};
}

// Is this pixel part of the common skull, outline included?
constexpr bool inside(int x, int y, View view) {
    constexpr int insets[] = {5, 3, 2, 1, 1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 1, 2, 4};
    if (y < top || y > chin) return false;
    const bool nose = view == View::side && y >= 24 && y <= 26;
    return x >= left + insets[y - top] && x <= right - insets[y - top] + nose;
}

}  // namespace skull
