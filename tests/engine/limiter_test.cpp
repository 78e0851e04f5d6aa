#include "engine/limiter.h"

#include <gtest/gtest.h>

#include <vector>

// A quiet tone in the left ear; in the right what is far too loud comes at once, stays a while and goes.
TEST(Limiter, HoldsWhatIsTooLoudAndLeavesTheRest) {
    constexpr int length = 44100, from = 10000, to = 20000, late = 2 * Limiter::step;
    std::vector<float> in(2 * length);
    for (int i = 0; i < length; ++i) {
        in[2 * i] = 0.1f * std::sin(0.05f * static_cast<float>(i));
        if (from <= i && i < to) in[2 * i + 1] = i % 700 < 300 ? 4 : -2;
    }
    std::vector<float> out = in;
    Limiter limit;
    for (std::size_t at = 0; at < out.size(); at += 1000)
        limit(std::span(out).subspan(at, std::min(1000ul, out.size() - at)));

    float top = 0, jump = 0;
    for (int i = late; i < length; ++i) {
        top = std::max(top, std::abs(out[2 * i + 1]));
        jump = std::max(jump, std::abs(out[2 * i] - out[2 * i - 2]));
        if (i < from || i > length - 1000) {
            ASSERT_NEAR(out[2 * i], in[2 * (i - late)], 3e-3f) << i;
        }
    }
    EXPECT_LE(top, Limiter::ceiling + 1e-4f);
    EXPECT_GT(top, Limiter::ceiling - 1e-2f);
    EXPECT_LT(jump, 0.008f);
}
