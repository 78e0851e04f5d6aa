/*
 * Paints a trumpet as four separate pictures made of round metal. metal does the shading for all
 * of them: a painter passes how far a point is from a tube's axis, divided by the tube's radius,
 * and gets a tint, or air beyond the radius. So one number gives both outline and light. Parts are
 * rimmed one by one before they are laid over each other, which keeps an outline where they cross.
 */
#include "content/pictures/ui/instruments/canvas.h"

// The trumpet's four parts, each in three tints from dark to light.
namespace {

constexpr std::uint32_t edge = tint(1, 130);

// Round metal, from -1 on the side in shadow to 1 on that in the light.
std::uint32_t metal(float lit) {
    if (std::abs(lit) > 1) return air;
    // The highlight is a band inside the lightest tint, so it has to be tested first.
    return lit > 0.3f && lit < 0.52f ? ink('#') : lit > 0.05f ? tint(3) : lit > -0.42f ? tint(2) : tint(1);
}

// The pipes and the three casings, around the trumpet's middle.
Picture middle(std::string_view name) {
    Picture made(132, 56);
    const auto part = [&](auto painter) { lay(made, rimmed(painted(132, 56, painter), edge)); };
    // A pipe that runs round a box, lit from above.
    const auto loop = [&](Vec2 at, Vec2 half, float thick) {
        // With corners as round as the box is high, the wall of the box becomes a pipe of radius
        // thick. Outwards means up on the upper run but down on the lower one, so the sign flips
        // there to keep the light on top. The slight slope only tilts the seam between the halves.
        part([=](float x, float y) {
            const float out = outside_box(x - at.x, y - at.y, half.x, half.y, half.y);
            return metal(out / thick * (y - at.y - (x - at.x) * 0.05f > 0 ? 1 : -1));
        });
    };
    loop({-2, -7}, {40, 11}, 3.5f);
    part([](float x, float y) { return x > -46 && x < 30 ? metal((y - 4) / 3.5f) : air; });
    loop({-26, -8}, {7, 3.5f}, 2.2f);
    loop({19, -8}, {12, 3.5f}, 2.2f);
    for (const float x0 : {-41.f, 26.f})
        part([=](float x, float y) { return std::abs(x - x0) < 2 ? metal((y - 4) / 4.6f) : air; });
    // The casings come last, in front of the pipes. Each gets a cap at both ends, 6 wide to either
    // side against the casing's 5.
    for (const float x0 : {-18.f, -2.f, 14.f}) {
        part([=](float x, float y) { return y > -23 && y < 11 ? metal((x0 - x) / 5) : air; });
        for (const float y0 : {11.f, -23.f})
            part([=](float x, float y) {
                return outside_box(x - x0, y - y0, 6, 2.4f, 1.5f) < 0 ? metal((x0 - x) / 6) : air;
            });
    }
    return layer_of(made, name);
}

// From its narrow end. One looks a little into it.
Picture bell(std::string_view name) {
    const Picture made = painted(42, 46, {0, 23}, [](float x, float y) {
        const float mouth = oval(x - 35, y, 7, 23);
        // The opening hides the flare behind it, so it is settled before the outer shape.
        if (mouth < 1) {
            if (oval(x - 35.3f, y, 4.6f, 20) > 1) return y > 8 && y < 16 && x < 35 ? ink('#') : tint(y > -12 ? 3 : 2);
            return oval(x - 32.5f, y, 4, 10) < 1 ? tint(1, 110) : tint(1, oval(x - 33, y, 5, 16) < 1 ? 180 : 255);
        }
        if (x > 35) return air;
        if (oval(x - 34, y, 7, 23) < 1) return tint(1);
        // The radius grows from 3.6 at the narrow end to 23.4 at x = 35, which meets the mouth's
        // 23. The origin on the left edge keeps x positive, as pow needs with a fractional
        // exponent.
        return metal(y / (3.6f + x * 0.08f + 17 * std::pow(x / 35, 3.4f)));
    });
    return layer_of(rimmed(made, edge), name);
}

// A stem, and a button with a pearl on it.
Picture valve(std::string_view name) {
    Picture made = rimmed(painted(14, 16, [](float x, float y) { return y < 2 ? metal(-x / 2.2f) : air; }), edge);
    const Picture button = painted(14, 16, [](float x, float y) {
        if (oval(x, y - 4.5f, 4.6f, 2) < 1) return x < 1 && y > 4 ? ink('#') : ink('z');
        if (oval(x, y - 4.5f, 7, 3.5f) < 1) return tint(3);
        // The same oval as the top face but 2 lower, so that only its lower rim shows, as the
        // button's side.
        return oval(x, y - 2.5f, 7, 3.5f) < 1 ? tint(x > 2 ? 1 : 2) : air;
    });
    lay(made, rimmed(button, edge));
    return layer_of(made, name);
}

Picture mouthpiece(std::string_view name) {
    Picture made =
        rimmed(painted(22, 18, {0, 9},
                       [](float x, float y) {
                           // The cosine narrows the cup smoothly: the radius is 7.2 up to x = 4, 5
                           // at x = 9 and 2.8 from x = 14 on.
                           const float cup = std::clamp((x - 4) / 10, 0.f, 1.f);
                           return x < 3 ? air : metal(y / (5 + 2.2f * std::cos(cup * std::numbers::pi_v<float>)));
                       }),
               edge);
    const auto rim = [](float x, float y) { return outside_box(x, y, 3, 9, 2.5f) < 0 ? metal(y / 9) : air; };
    lay(made, rimmed(painted(6, 18, rim), edge));
    return layer_of(made, name);
}

}  // namespace

void ui_trumpet() {
    recipe("UI_Gameplay_Trumpet_Middle", middle);
    recipe("UI_Gameplay_Trumpet_Bell", bell);
    recipe("UI_Gameplay_Trumpet_Valve", valve);
    recipe("UI_Gameplay_Trumpet_Mouthpiece", mouthpiece);
}
