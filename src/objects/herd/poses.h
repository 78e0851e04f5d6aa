#pragma once
#include "engine/vec.h"

// What the six big animals can show. The game and the workshop that draws them both read this.
namespace herd {

enum class Animal { pig, sheep, horse, cow, deer, alpaca };  // as their ids follow each other
inline constexpr int animals = 6;
inline constexpr const char* names[animals] = {"Pig", "Sheep", "Horse", "Cow", "Deer", "Alpaca"};
inline constexpr int coats[animals] = {22, 12, 20, 24, 27, 12};

// clang-format off
// Seen from the side, or (_Front) turned half to the viewer.
enum class Pose {
    idle, idle_Front, look, look_Front,
    eat_Ready, eat, eat_Rest,
    walk, walk_Front, run, run_Front,            // the horse's run is its gallop
    jump_Up, jump_Middle, jump_Down, carried,
    swim, swim_Front, dive,
    trot, trot_Front, paw, rear_Start, rear, rear_End,  // of the horse
    itch_Ready, itch, lick_Ready, lick, bound,          // of the deer
};
// clang-format on
inline constexpr int poses = static_cast<int>(Pose::bound) + 1;

struct Cycle {
    int frames = 1;
    float time = 0;  // of a frame, when the animal is on its own
};
constexpr Cycle cycle(Animal animal, Pose pose) {
    using enum Pose;
    // clang-format off
    switch (pose) {
        case eat_Ready:                                  return {animal == Animal::alpaca ? 3 : 2, 0.1f};
        case eat: case lick:                             return {2, 0.2f};
        case walk: case walk_Front:                      return {10, 0.15f};
        case run: case run_Front:                        return {8, animal == Animal::alpaca ? 0.075f : 0.05f};
        case jump_Up: case jump_Middle: case jump_Down:  return {2, 0.075f};  // the tail flutters
        case swim: case swim_Front:                      return {5, 0.15f};
        case dive:                                       return {6, 0.075f};
        case trot: case trot_Front:                      return {10, 0.075f};
        case paw:                                        return {4, 0.1f};    // 1, 2 lift; 3, 4, 2 scrape; 1 ends
        case rear_Start:                                 return {4, 0.05f};
        case rear:                                       return {6, 0.1f};
        case rear_End:                                   return {3, 0.06f};
        case itch:                                       return {2, 0.1f};
        case bound:                                      return {8, 0.075f};
        default:                                         return {};
    }
    // clang-format on
}

constexpr bool turned(Pose pose) {
    using enum Pose;
    return pose == idle_Front || pose == look_Front || pose == walk_Front || pose == run_Front || pose == swim_Front ||
           pose == trot_Front;
}

// Where the rider's figure is shifted to, in units, facing right. The animal's feet are `rider_Lift` below the rider's
// own place. The back is drawn to follow these numbers.
inline constexpr float rider_Lift = 8;

// clang-format off
inline constexpr struct Saddle {
    Vec2 still, up, middle, down, run[8], run_Front[8];
} saddles[animals] = {
    {{0, 0}, {-1, 1}, {0, 2}, {0, 1},
     {{0, 0}, {0, 0}, {0, 0}, {0, 0}, {0, 0}, {0, 1}, {0, 1}, {0, 1}},
     {{0, 0}, {0, 0}, {0, 0}, {0, 0}, {0, 0}, {0, 1}, {0, 1}, {0, 1}}},
    {{-1, 0}, {-1, 1}, {-1, 1}, {-1, 0},
     {{-1, 1}, {-1, 1}, {0, 1}, {0, 1}, {0, 0}, {-1, 0}, {-1, 0}, {-1, 0}},
     {{-1, 1}, {-1, 1}, {0, 1}, {0, 1}, {0, 0}, {-1, 0}, {-1, 0}, {-1, 0}}},
    {{0, 3}, {-3, 4}, {0, 5}, {1, 5},
     {{-1, 4}, {0, 4}, {0, 3}, {0, 3}, {0, 3}, {0, 3}, {0, 4}, {0, 4}},
     {{0, 5}, {0, 4}, {0, 3}, {0, 3}, {0, 3}, {0, 3}, {0, 4}, {0, 4}}},
    {{0, 4}, {-1, 5}, {0, 6}, {2, 5},
     {{0, 5}, {0, 5}, {0, 5}, {0, 5}, {0, 4}, {0, 4}, {0, 5}, {0, 5}},
     {{1, 5}, {1, 5}, {1, 5}, {1, 4}, {1, 4}, {1, 4}, {1, 4}, {1, 4}}},
    {{0, 2}, {-2, 3}, {0, 4}, {0, 3},
     {{0, 3}, {0, 3}, {0, 2}, {0, 1}, {0, 1}, {0, 2}, {0, 2}, {0, 2}},
     {{0, 3}, {0, 3}, {0, 2}, {0, 1}, {0, 1}, {0, 2}, {0, 2}, {0, 2}}},
    {{0, 2}, {-1, 2}, {0, 3}, {0, 2},
     {{0, 2}, {0, 3}, {0, 4}, {0, 4}, {0, 3}, {0, 2}, {0, 2}, {0, 2}},
     {{0, 2}, {0, 3}, {0, 4}, {0, 4}, {0, 3}, {0, 2}, {0, 2}, {0, 2}}},
};

constexpr Vec2 saddle(Animal animal, Pose pose, int frame) {
    using enum Pose;
    constexpr Vec2 reared[] = {{-3, 4}, {-5, 4}, {-7, 4}, {-8, 4}};
    const Saddle& seat = saddles[static_cast<int>(animal)];
    const int at = frame > 0 ? (frame - 1) % cycle(animal, pose).frames : 0;
    const Vec2 dipped{seat.still.x, seat.still.y - (at % 5 >= 3 && animal != Animal::sheep ? 1 : 0)};
    switch (pose) {
        case run:          return seat.run[at];
        case run_Front:    return seat.run_Front[at];
        case jump_Up:      return seat.up;
        case jump_Middle:  return seat.middle;
        case jump_Down:    return seat.down;
        case rear_Start:   return reared[at];
        case rear:         return reared[3];
        case rear_End:     return reared[2 - at];
        case swim: case swim_Front: case trot: case trot_Front: return dipped;
        default:           return {seat.still.x + (animal == Animal::cow && turned(pose) ? 1 : 0), seat.still.y};
    }
}
// clang-format on
constexpr Vec2 saddle_Climbing(Animal animal) { return {animal == Animal::sheep ? -1.f : 0.f, -rider_Lift}; }

enum class Eyes { open, shut, content };  // content: big and round, even on a small face

// The tail of a horse or a cow that stands is a picture of its own, so that it can swish whatever the head does.
constexpr bool swishes(Animal animal, Pose pose) {
    using enum Pose;
    const bool stands = pose == idle || pose == look || (pose >= eat_Ready && pose <= eat_Rest) || pose == paw;
    return stands && (animal == Animal::horse || animal == Animal::cow);
}
// The pictures of that tail: lifted backwards, or (below 0) thrown over the flank, and how it waves. The first hangs.
inline constexpr struct {
    float lift, wave;
} tails[] = {{0, 0}, {25, 10}, {60, 35}, {-30, -20}, {-50, -20}, {-68, -30}, {15, -45}, {12, 20}, {50, 60}};
inline constexpr int tail_Frames = std::size(tails);
constexpr bool over_flank(int tail) { return tails[tail].lift < 0; }

// One picture of an animal, and its number among those of a coat.
struct Cel {
    enum Part { body, before_Rider, tail } part = body;
    Eyes eyes = Eyes::open;
    Pose pose = Pose::idle;
    int frame = 0;  // from 0, below 10

    constexpr int number() const {
        return ((part * 3 + static_cast<int>(eyes)) * poses + static_cast<int>(pose)) * 10 + frame;
    }
    static constexpr Cel of(int number) {
        const int sheet = number / 10 / poses;
        return {static_cast<Part>(sheet / 3), static_cast<Eyes>(sheet % 3), static_cast<Pose>(number / 10 % poses),
                number % 10};
    }
};

}  // namespace herd
