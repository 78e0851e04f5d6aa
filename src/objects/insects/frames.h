#pragma once

// Where each run of an insect's pictures begins. Each species has only those of the things that it does.
namespace insect_Frame {
inline constexpr int side = 0, front = 1, walk = 2, turn = 4, twitch = 6;  // twitch: spinning a web, or feeling about
inline constexpr int back_Side = 7, back_Front = 9, revise_Side = 11, revise_Front = 12;
inline constexpr int climb_Idle = 13, climb_Twitch = 14, climb = 15, fly = 19, number = 22;

inline constexpr int canvas = 28;  // pixels each way, around the middle of its box
}  // namespace insect_Frame

// The sides of their boxes, in units.
namespace insect_Size {
inline constexpr int spider = 6, ladybug = 5, cockroach = 4;
}
