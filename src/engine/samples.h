#pragma once
#include <span>

#include "engine/audio.h"

// A sound that is no file: one channel, from -1 to 1, so many samples a second. They are copied.
Source play_samples(std::span<const float> samples, int per_second, float volume);
