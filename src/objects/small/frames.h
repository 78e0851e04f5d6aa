#pragma once

// Where each run of pictures begins. A bird is only asked for those of the states it has.
namespace bird_Frame {
inline constexpr int idle = 0, squat = 2, walk = 3, run = 9, eat = 15, fly = 17, swim = 20, water = 23;
}

// Hanging and sleeping: facing us, left, right.
namespace bat_Frame {
inline constexpr int idle = 0, look = 1, walk = 2, run = 8, fly = 18, ready = 21, hang = 24, sleep = 27, stretch = 30,
                     hang_Walk = 32, number = 37;
}

// Each pose of a rabbit has three pictures, one for each face.
namespace rabbit_Frame {
inline constexpr int idle = 0, look = 1, crouch = 2, crouch_Look = 3, crouch_Eat = 4, eat = 5, lick = 6, shake = 7,
                     scratch = 9, rise = 11, stand = 12, stand_Eat = 13, stand_Walk = 14, walk = 16, run = 21,
                     jump = 27, swim = 32, dive = 35, number = 43;
enum Face { calm, sniffing, chewing, faces };
}  // namespace rabbit_Frame

namespace fish_Frame {
inline constexpr int swim = 0, turn = 2, jump = 3, flounder = 5, spring = 6, number = 7;
}

namespace crab_Frame {
inline constexpr int idle = 0, walk = 1, claw = 5, shrink = 7, swim = 8, number = 12;
}

namespace turtle_Frame {
inline constexpr int walk = 0, perk = 6, observe = 7, shrink = 8, shell = 9, flounder = 11, turn_Over = 12,
                     grounded = 13, swim = 14, number = 24;
}
