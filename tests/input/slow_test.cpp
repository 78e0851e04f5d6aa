#include "engine/input.h"
#include "tests/ui/fixture.h"

namespace {

// On a slow machine much happens between two frames, which are | here. The mouse goes to a letter; ( presses it, and )
// lets go. Seen are those, and = where it is held: where a drag arrives, before it ends.
TEST_F(In_World, ADragArrivesAndEachClickHasItsTurn) {
    constexpr struct {
        const char *done, *seen;
    } cases[] = {
        {"a(c)", "a(c=c)"},                              // a stroke,
        {"a(|b|c)", "a(b=c=c)"},                         // a slower one,
        {"a(|c|)", "a(c=c)"},                            // one that had arrived,
        {"a(c)e(g)", "a(c=c)e(g=g)"},                    // and two
        {"a(|)c(|)e(|)", "a(a)c(c)e(e)"},                // clicks,
        {"a(|)c(|)e(|)g(|)i(|)", "a(a)c(c)e(g(g)i(i)"},  // so many that they would come late,
        {"a()c()e()", "e(e)"},                           // and while nothing moved
    };
    auto hand = [at = 0](char sign) mutable {
        if (sign >= 'a') at = 20 * (sign - 'a');
        SDL_Event event{};
        if (sign >= 'a') event.motion = {.type = SDL_MOUSEMOTION, .x = at};
        else event.button = {.type = sign == '(' ? SDL_MOUSEBUTTONDOWN : SDL_MOUSEBUTTONUP, .button = 1, .x = at};
        SDL_PushEvent(&event);
    };
    for (const auto& [done, seen] : cases) {
        std::string found;
        const auto frame = [&found] {
            ::frame();
            const Touch& touch = input().touches[0];
            if (touch.phase == Touch::none) return;
            found += static_cast<char>('a' + static_cast<int>(touch.pixel.x) / 20);
            found += "-(=)x"[touch.phase];
        };
        for (const char sign : std::string_view(done)) {
            if (sign == '|') frame();
            else hand(sign);
        }
        for (int i = 0; i < 8; ++i) frame();
        EXPECT_EQ(found, seen) << done;
    }
}

// A display that is a little late, or of another kind, must not change between one step and two.
TEST_F(In_World, TheGameGoesOnInShortStepsOnAnyDisplay) {
    constexpr struct {
        float shown;  // pictures a second
        int steps;    // for each
    } cases[] = {{144, 1}, {60, 1}, {59.94f, 1}, {50, 1}, {40, 1}, {33, 1}, {30, 2}, {24, 2}, {20, 3}, {16, 3}};
    for (const auto& [shown, steps] : cases) {
        frame_length(1 / shown);
        frame();
        EXPECT_FLOAT_EQ(frame_time() * static_cast<float>(steps), 1 / shown) << shown;
    }
    frame_length(2);  // a stall
    frame();
    EXPECT_FLOAT_EQ(frame_time() * 3, 1.f / 16);
}

}  // namespace
