/*
 * Tables for five birds: how big and fast each is, how it sounds, and with what odds one state
 * follows another. The factories at the end hand New_Bird a reference to a row, a constant of
 * static storage that lives as long as the program. Rows borrow from earlier ones at compile time,
 * so chick must stay above duck, and both above duckling.
 */
#include "audio/sound.h"
#include "objects/small/bird.h"

namespace birds {
namespace {

using enum Flier::Facing;
constexpr auto& se = _Sound::_id.se;
// The rows store only the addresses of these, which are compile-time constants although the
// pictures themselves are not.
Coat_Pictures hens("Hen"), chicks("Chick"), ducks("Duck"), ducklings("Duckling"), sparrows("Sparrow");

// clang-format off
constexpr Row hen{
    .pictures = &hens, .body = {.size = {10, 10}, .gravity = 200, .fall_limit = -50, .bump = 0},
    .voice = se.hen, .voices = 1, .greets = true, .flusters = true,
    .after_Idle   = {{1, {squat}}, {1, {walk, any}}, {1, {run, any}}, {1, {eat}}, {1, {fly, any}}},
    .after_Squat  = {{1, {idle}}, {1, {walk, any}}, {1, {run, any}}, {1, {fly, any}}},
    .after_Walk   = {{1, {idle}}, {1, {squat}}, {1, {run}}, {1, {eat}}, {1, {fly}}},
    .after_Run    = {{1, {idle}}, {1, {walk}}, {1, {eat}}, {1, {fly}}},
    .after_Eat    = {{1, {idle}}, {1, {walk, any}}, {1, {run, any}}, {1, {eat}}, {1, {fly}}},
    .after_Flight = {{1, {idle}}, {1, {walk}}, {1, {run}}, {1, {eat}}},
    .at_Wall      = {{1, {idle}}, {1, {walk, about}}, {1, {run, about}}, {1, {eat}}, {1, {fly, about}}, {1, {fly}}},
};

// Of its lists only at_Wall leads to fly; rest, walk and landing lead to idle or walk.
constexpr Row chick{
    .pictures = &chicks, .body = {.size = {5, 7}, .gravity = 100, .fall_limit = -100, .bump = 0}, .carried = -1,
    .walk_Speed = {5, 30}, .walking = {2, 0.1f}, .flying = {2, Flier::wing_Time},
    .voice = se.chickren, .voices = 1, .call_Pause = {5, 10}, .drifts = false,
    .after_Idle   = {{1, {walk, any}}},
    .after_Walk   = {{1, {idle}}, {1, {walk, any}}},
    .after_Flight = {{1, {idle}}, {1, {walk}}},
    .at_Wall      = {{1, {idle}}, {1, {walk, about}}, {1, {fly, about}}, {1, {fly}}},
};

// With a standing period of 0 the picture changes through `shifts`, once for each new rest, so
// idle may follow idle.
constexpr Row duck{
    .pictures = &ducks, .body = {.size = {10, 10}, .gravity = 50, .fall_limit = -50, .bump = 0},
    .rise = {20, 40}, .standing = {2, 0}, .shifts = true,
    .voice = se.duck.a, .voices = 3, .greets = true, .floats = true,
    .after_Idle   = {{1, {idle}}, {1, {walk, any}}, {1, {fly, any}}},
    .after_Walk   = {{1, {idle}}, {1, {fly}}},
    .after_Flight = chick.after_Flight,
    .at_Wall      = chick.at_Wall,
};

// The first numbers are weights: after_Idle adds up to 2 + 2 + 1 = 5, so one rest in five ends in
// flight.
constexpr Row sparrow{
    .pictures = &sparrows, .body = {.size = {5, 7}, .gravity = 50, .fall_limit = -50, .bump = 0}, .carried = -1,
    .lift = {10, 150}, .standing = {},
    .voice = se.bird.a, .voices = 4, .rebounds = true,
    .after_Idle   = {{2, {hop, any}}, {2, {eat}}, {1, {fly, any}}},
    .after_Hop    = {{2, {idle}}, {2, {eat}}, {1, {fly, any}}},
    .after_Eat    = {{2, {idle}}, {2, {hop, any}}, {1, {fly}}},
    .after_Flight = {{1, {idle}}, {1, {hop}}},
    .at_Wall      = {{1, {idle}}, {1, {hop, about}}, {1, {eat}}, {1, {eat, about}}},
};
// clang-format on

// A silent chick that floats.
constexpr Row duckling = [] {
    Row row = chick;
    row.pictures = &ducklings;
    row.rise = duck.rise;
    // The chick's swimming beat was copied from its flying one, {2, 0.075f}; only the period
    // changes here, the two frames stay.
    row.swimming.period = 0.1f;
    row.voices = 0;
    row.floats = true;
    return row;
}();

}  // namespace
}  // namespace birds

Species::Made New_Hen() { return New_Bird(birds::hen); }
Species::Made New_Chick() { return New_Bird(birds::chick); }
Species::Made New_Duck() { return New_Bird(birds::duck); }
Species::Made New_Duckling() { return New_Bird(birds::duckling); }
Species::Made New_Sparrow() { return New_Bird(birds::sparrow); }
