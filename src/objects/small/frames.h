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
