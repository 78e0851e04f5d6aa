#pragma once
#include <optional>
#include <string_view>
#include <vector>

#include "engine/vec.h"

// A pose is told by where hands and feet are, never by angles of joints. The figure faces right, y is up, and angles
// go against the clock. Standing, the waist is at (0, 4); from there the chin is at (0, 3), the mouth at (1, 4.5), the
// eyes at height 7, and the head reaches 5.5 to either side. The right arm and leg are the near ones.
namespace poses {

enum View { front, standard, side, back };
enum Shape { round, open, flat, point, victory, like, ok, heart, fist, horns, love, three, vulcan };
enum Skirt { hanging, stride, flare, lap, pooled };
enum Cape { still, wind_1, wind_2, wind_3, wind_4, lifted, gathered };
enum Seen { whole, to_the_waist, head_only };  // the rest is under a blanket, in water, or behind something
enum class Knees { ahead, apart, foreshortened };
enum class Reach { resting, placed, swung, linked };

struct Hand {
    Reach reach = Reach::resting;  // as the clothes have it
    Vec2 at;                       // the palm, from the waist
    Shape shape = round;
    float turn = 0;         // of the hand; of the whole arm, if it is swung
    std::string_view tool;  // a stick to play with
    bool akimbo = false;
    bool ahead = false;  // a near arm that is swung in front of the body

    constexpr Hand() = default;
    constexpr Hand(double x, double y, Shape shape = round, double turn = 0)
        : reach(Reach::placed), at{static_cast<float>(x), static_cast<float>(y)}, shape(shape),
          turn(static_cast<float>(turn)) {}
};

// A straight arm that the game turns about the shoulder, and with it what the hand holds.
constexpr Hand swung(double angle, double length = 4.5, Shape shape = round) {
    Hand hand(length, 0, shape, angle);
    hand.reach = Reach::swung;
    return hand;
}
constexpr Hand swung_ahead(double angle) {
    Hand hand = swung(angle);
    hand.ahead = true;
    return hand;
}
// An arm that the game stretches to another's hand.
constexpr Hand linked = [] {
    Hand hand;
    hand.reach = Reach::linked;
    return hand;
}();
constexpr Hand holding(std::string_view tool, double x, double y, double angle) {
    Hand hand(x, y, round, angle);
    hand.tool = tool;
    return hand;
}
constexpr Hand on_hip(double x, double y) {
    Hand hand(x, y);
    hand.akimbo = true;
    return hand;
}

struct Foot {
    Vec2 at;        // the ankle, from the ground under the figure
    float toe = 0;  // up from level

    constexpr Foot(double x, double y, double toe = 0)
        : at{static_cast<float>(x), static_cast<float>(y)}, toe(static_cast<float>(toe)) {}
};
struct Feet {
    Foot right, left;
};

// How the body is held up. Its hands rest, unless it places them.
struct Stance {
    View view = standard;
    Vec2 waist{0, 4};
    float lean = 0;            // of the torso: forward is negative
    float turn = 0;            // of all, about the waist: lying, swimming
    std::optional<Feet> feet;  // none: on the ground, under the hips
    Hand right, left;
    Knees knees = Knees::ahead;
    float tilt = 0;         // of the hips: a skirt lies along legs that are stretched out
    bool one_bone = false;  // the far leg: in a jump its thigh would be drawn over a skirt
    float hips = 1.5f;      // each from the middle, at most
    float thigh = 1.25f, shin = 1.25f;
    Skirt skirt = hanging;
    Cape cape = still;
    Seen seen = whole;
    bool seated = false;  // it leans where another would step
};

// The way of standing that goes with the clothes.
enum class Idle { standard, droop, pocket, slim, kimono };

struct Figure : Stance {
    Idle idle = Idle::standard;
    bool close = false;  // feet together
    int step = 0;
    float lunge = 0, nod = 0;
    Vec2 head;  // off its place
    bool looks_back = false;
};

// What the rules say of a pose is done in their order. A rule names poses without the words for clothes ("standard",
// "droop", "close", "pocket", "slim", "kimono"): "greet.front", "*slap.exert._1.action.0"; every path ends in ".$".
struct Rule {
    std::string_view of;
    const Stance* stance = nullptr;  // starts afresh
    std::optional<View> view;
    Vec2 move;  // of the waist
    std::optional<float> lunge, lean, nod;
    Vec2 head;
    bool looks_back = false;
    Hand right, left;
    std::optional<Feet> feet;
    std::optional<Skirt> skirt;
    std::optional<Cape> cape;
    void (*then)(Figure&) = nullptr;  // a formula, by Figure::step
};
using Rules = std::vector<Rule>;

Rules stances(), moving(), hand_acts(), item_acts(), on_tiles(), on_mounts();

extern const Stance stand, squat, kneel, seat_side, seat_front, from_behind, in_the_air;
float cosine(float degrees), sine(float degrees);
Foot on_the_ground(float x, float toe);  // on its heel, its sole or its toe
Cape wind(int step);

}  // namespace poses
