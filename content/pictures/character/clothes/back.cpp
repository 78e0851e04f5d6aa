/*
 * Makes what a figure wears on its back, on a canvas of 48 × 32. back_piece strips the name of its
 * frame of wind, its pose and its view, and what remains picks the cape, the neckerchief or an
 * entry of the table. Cloth is computed pixel by pixel, row by row when it hangs and column by
 * column when it streams, and gets its rim at the end; packs are drawn by hand and only placed. An
 * unknown name gives an empty picture.
 */
#include <cmath>
#include <numbers>

#include "content/pictures/character/clothes/clothes.h"

// What is worn on the back: cloth that the wind takes, and packs that it doesn't.
namespace figure {

namespace {

constexpr int middle = 24, shoulders = 13;  // on a canvas of 48 × 32; the ground is at row 27

struct Pack {
    std::string_view name;
    int row;           // of its top, from the shoulders
    const char* half;  // from behind
    const char* side;
};

// clang-format off
constexpr Pack packs[] = {
    {"Oxygen_Tank", 0, R"(
        ..33.
        .1011
        .1012
        .3333
        .1012
        .1012
        .1012
        ..22.)", R"(
        .33.
        1011
        1011
        3333
        1011
        1011
        1011
        .22.)"},
    {"Among_Us", 0, R"(
        .00000
        111111
        113311
        113311
        111111
        222222
        .33...
        3333..)", R"(
        .0000
        11111
        13311
        13311
        11111
        22222
        .33..
        3333.)"},
    {"Kimono_Bowknot", 1, R"(
        .00....
        11100..
        1112230
        1111131
        .22.213
        ...112.
        ...22..)", R"(
        .00..
        1110.
        11223
        .1113
        1122.
        112..
        22...)"},
    {"Neckerchief", 0, R"(
        ..110
        ...12
        ..11.
        ..2..)", R"(
        .110
        1122
        12..
        2...)"},
};
// clang-format on

Picture pack(const Pack& worn, View view) {
    const Picture shape = outlined(view == View::side ? flat(worn.side) : half(worn.half));
    // From the side the pack ends three columns behind the middle. In the standard view the halves
    // of the width cancel out, so its left edge is at 24 - 10 = 14 however wide it is; from the
    // front or the back it is centred.
    const int x = view == View::side ? middle - 3 - shape.width
                                     : middle - shape.width / 2 - (view == View::standard ? 10 - shape.width / 2 : 0);
    return placed(shape, 48, 32, x, shoulders + worn.row - 1);
}

// Halves go away from zero, -7.5 to -8 and 7.5 to 8, so the two edges of a cape stay symmetrical.
int rounded(float value) { return static_cast<int>(std::lround(value)); }

// A cape that hangs, or billows about the one who wears it. Its folds run out from the neck.
Picture draped(View view, int length, float spread, float phase, float ripple) {
    Picture cloth(48, 32);
    for (int y = 0; y <= length; ++y) {
        const float fall = static_cast<float>(y) / static_cast<float>(length);
        const float trail = view == View::standard ? 2 * fall : 0;
        const float from = -5 - (spread + (view == View::side)) * fall - trail;
        const float to = view == View::side ? 0 : 5 + spread * fall - trail;
        for (int x = rounded(from); x < rounded(to); ++x) {
            const float across = (static_cast<float>(x) + 0.5f - from) / (to - from);
            const float fold = std::cos(across * (view == View::side ? 9 : 19) + phase);
            // The folds shape the hem. With a length of 10 and a ripple of 1, cloth ends at row 8
            // where fold is 1 and at row 10 where it is -1. Without a ripple the last row is
            // always dropped, which leaves exactly as many rows as the length.
            if (static_cast<float>(y) > static_cast<float>(length) - 0.5f - ripple * fold) continue;
            const std::uint32_t outside = y < 2 ? base : fold > 0.6f ? shade : fold < -0.8f ? shine : base;
            const bool lining = view == View::front || view == View::standard;
            cloth.set(middle + x, shoulders + y,
                      !lining              ? outside
                      : std::abs(x) < 5    ? deep
                      : x == rounded(from) ? base
                                           : shade);
        }
    }
    return rimmed(cloth);
}

// Cloth that streams from the nape: a wave runs along it, and grows towards its end.
struct Streamer {
    int length;
    float root, tip;  // how broad
    float rise;       // of the upper edge, over the whole length
    float phase;
};
Picture streaming(Streamer flag) {
    Picture cloth(48, 32);
    for (int i = 0; i < flag.length; ++i) {
        const float along = static_cast<float>(i) / static_cast<float>(flag.length - 1);
        // A growing phase moves the crests towards the tip. The wave's height is scaled by along,
        // so the root stays fixed at the nape. The length has to be above 1, as along divides by
        // one less.
        const float wave = along * 7 - flag.phase;
        const float upper = 0.5f - flag.rise * along * along + 1.2f * along * std::sin(wave);
        const float broad = flag.root + (flag.tip - flag.root) * along;
        const int from = rounded(upper), to = rounded(upper + broad);
        for (int y = from; y < to; ++y) {
            const float across = (static_cast<float>(y - from) + 0.5f) / static_cast<float>(to - from);
            // Lower rows end sooner: at 0.9 of the breadth the cloth stops 4 columns short, at 0.7
            // only 2.
            const int short_of_end = rounded(4 * across) - (across > 0.55f && across < 0.8f);  // the hem slants
            if (i >= flag.length - short_of_end) continue;
            const bool fold = along > 0.3f && (y == rounded(upper + broad * 0.4f) || across > 0.8f);
            cloth.set(middle - 3 - i, shoulders + y, y == from ? shine : fold || y == to - 1 ? shade : base);
        }
    }
    return rimmed(cloth);
}

Picture both_ways(Picture cloth) {
    // The stream starts at column 21 and its mirror image at 26. The gap between them is covered
    // by the short drape that back_piece draws on top.
    cloth.draw(cloth.mirrored(), 0, 0);
    return cloth;
}

}  // namespace

Picture back_piece(std::string_view name) {
    float phase = 0;
    const bool wind = name.find("_Wind_") != name.npos;
    if (wind) {
        // Frames 1 to 4 are a quarter of a wave apart, 0 to 3π/2, so the fifth would equal the
        // first. The digit must be read before the name is cut.
        phase = static_cast<float>(name.back() - '1') * std::numbers::pi_v<float> / 2;
        name = name.substr(0, name.find("_Wind_"));
    }
    // Endings come off from the last to the first, so a name has its view before _Short, and that
    // before _Lift.
    const bool lifted = take_end(name, "_Lift");
    const bool seated = take_end(name, "_Short");
    const View view = take_view(name);
    const bool trails = view == View::side || view == View::standard;

    if (name == "Cape") {
        if (wind && trails) return streaming({16, 5, 9, -0.5f, phase});
        if (wind) return draped(view, 10, 5, phase, 1);
        if (lifted && trails) return streaming({16, 6, 9, 6, 1});
        if (lifted) {
            Picture cloth = both_ways(streaming({12, 6, 6, 6, 1}));
            cloth.draw(draped(view, 6, 1, 0, 0), 0, 0);
            return cloth;
        }
        return draped(view, seated ? 8 : 11, 4, 0, seated ? 0 : 0.6f);
    }
    if (name == "Neckerchief" && trails && (wind || lifted)) return streaming({14, 2, 2, lifted ? 4.f : -1.f, phase});
    const Pack* worn = named(packs, name);
    return worn ? pack(*worn, view) : Picture{};
}

}  // namespace figure
