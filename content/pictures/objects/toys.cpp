/*
 * Draws balls and squares as grids of ink letters, to which a coat of colours is given afterwards.
 * For a ball, disc asks one pattern function about each pixel inside the rim and shades the edge
 * away from the light, while ball chooses pattern, size and coat by kind. A square is one fixed
 * drawing in changing colours. toy_pictures hands these makers to inks::species and adds the laser
 * shot as a grid of its own.
 */
#include <cmath>
#include <numbers>

#include "content/pictures/objects/inks.h"
#include "content/pictures/objects/toy_colors.h"
#include "core/palette.h"
#include "objects/kinds.h"

// Balls, squares and the laser shot. A ball is a pattern on a disc, told for each point as seen from its middle.
namespace {

using P = struct _Palette;
constexpr auto& ids = _Objects::id._object;
constexpr float turn = 2 * std::numbers::pi_v<float>;

// The rim is 1 away from the middle; y grows downwards.
using Pattern = char (*)(float x, float y);

// Ten units give 18 pixels and a radius of 9, so the first column is told as (0.5 - 9) / 9, about
// -0.94. Pixels whose centre lies beyond the rim are left unset.
Picture disc(int units, Pattern pattern) {
    const int size = 2 * units - 2;  // the outline makes it whole
    const float radius = size / 2.f;
    Picture made(size, size);
    for (int row = 0; row < size; ++row)
        for (int column = 0; column < size; ++column) {
            const float x = (column + 0.5f - radius) / radius, y = (row + 0.5f - radius) / radius;
            if (std::hypot(x, y) > 1) continue;
            const char ink = pattern(x, y);
            // A capital is the shaded form of an ink, and '#' is no letter, so highlights stay
            // bright. The point (0.7, 0.7) is 1.31 from the shifted centre and turns dark; (-0.7,
            // -0.7) is only 0.67 away and does not.
            const bool shaded = 'a' <= ink && ink <= 'z' && std::hypot(x + 0.2f, y + 0.25f) > 1.04f;
            made.set(column, row, inks::mark(static_cast<char>(shaded ? ink - 'a' + 'A' : ink)));
        }
    return made;
}

char plain(float x, float y) {
    const float from_Light = std::hypot(x + 0.36f, y + 0.4f);
    return from_Light < 0.16f ? '#' : from_Light < 0.4f ? 'l' : 'b';
}

// A five-sided patch in the middle, five more on the rim, and seams between them.
char soccer(float x, float y) {
    // The angle starts at the top, and the remainder folds all five directions into one, from -36
    // to 36 degrees, so each test below is written once and holds five times.
    const float away = std::hypot(x, y), side = std::remainder(std::atan2(x, -y), turn / 5);
    if (away * std::cos(turn / 10 - std::abs(side)) < 0.31f) return 'k';
    const float along = away * std::cos(side), across = std::abs(away * std::sin(side));
    if (along > 0.66f + across * 0.55f && across < 0.34f) return 'k';
    return across < 0.06f ? 's' : 'w';
}

char basketball(float x, float y) {
    constexpr float line = 0.045f;
    // The shift of 0.04 keeps the lines one pixel wide: at 13 units the centres next to the middle
    // lie at -0.042 and 0.042, and without it both would be within 0.045.
    const bool cross = std::abs(x - 0.04f) < line || std::abs(y - 0.04f) < line;
    const bool bow = std::abs(std::hypot(std::abs(x - 0.04f) - 1.3f, y - 0.04f) - 0.85f) < line;
    return cross || bow ? 'k' : std::hypot(x + 0.3f, y + 0.5f) < 0.17f ? 'l' : 'b';
}

// A clear lid on a coloured cup, with something golden inside.
char gacha(float x, float y) {
    if (y > 0) return y < 0.2f ? 'd' : 'b';
    if (std::hypot(x + 0.42f, y + 0.55f) < 0.2f) return '#';
    return std::hypot(x - 0.1f, y + 0.05f) < 0.42f ? 'y' : 'g';
}

// Six gores meet under a white cap, off the middle, so that it looks round.
char beach(float x, float y) {
    const float dx = x + 0.25f, dy = y + 0.35f, away = std::hypot(dx, dy);
    if (away < 0.2f) return away < 0.14f ? '#' : 's';
    const float angle = std::atan2(dy, dx), bent = angle + 0.45f * away * std::sin(angle - 0.95f);
    // Adding 12 keeps the index from going negative before the remainder. Where the angle jumps by
    // a full turn the number jumps by six, which is the same gore again.
    return "rwywbw"[static_cast<int>(std::floor((bent - 0.45f) / turn * 6) + 12) % 6];
}

Picture ball(int kind, int) {
    if (kind == ids.soccer)
        return inks::dressed(disc(10, soccer), {{'w', P::white}, {'s', P::_grey._30}, {'k', P::_grey._85}});
    if (kind == ids.basketball)
        return inks::dressed(disc(13, basketball),
                             {{'b', P::_orange.a._2}, {'l', P::_orange.a._1}, {'k', P::_orange.a._5}});
    if (kind == ids.beachball)
        return inks::dressed(
            disc(15, beach),
            {{'w', P::white}, {'s', P::_grey._20}, {'r', P::_red._2_25}, {'y', P::_yellow._2}, {'b', P::_blue.a._2}});
    // The special kinds must leave before the last lookup, because there the kind itself is the
    // row of colors::ball.
    if (in(ids.gacha_Ball, kind)) {
        const auto [rim, cup] = colors::gacha_ball[kind - ids.gacha_Ball.red];
        return inks::dressed(disc(7, gacha), {{'d', rim}, {'b', cup}, {'g', P::_blue.a._0_5}, {'y', P::_yellow._2}});
    }
    const auto [body, light] = colors::ball[kind];
    return inks::dressed(disc(10, plain), {{'b', body}, {'l', light}});
}

// Gacha balls are the smallest discs, 7 units against 10 to 15, so their icons are doubled.
Picture ball_icon(int kind) { return in(ids.gacha_Ball, kind) ? inks::doubled(ball(kind, 0)) : ball(kind, 0); }

Picture square(int coat, int) {
    // Kept after the first call, as only the coat differs between squares.
    static const Picture block = inks::drawing(R"(
        .llllllllllllllll.
        lllllllllllllllllb
        ll##llllllllllllbb
        ll#bbbbbbbbbbbblbb
        lllbBBBBBBBBBBblbb
        lllbBbbbbbbbbbblbb
        lllbBbbbbbbbbbblbb
        lllbBbbbbbbbbbblbb
        lllbBbbbbbbbbbblbb
        lllbBbbbbbbbbbblbb
        lllbBbbbbbbbbbblbb
        lllbBbbbbbbbbbblbb
        lllbBbbbbbbbbbblbb
        lllbBbbbbbbbbbblbb
        lllbbbbbbbbbbbblbb
        lllllllllllllllBbb
        lbbbbbbbbbbbbbbbBb
        .bbbbbbbbbbbbbbbb.)");
    const auto [body, light] = colors::square[coat];
    return inks::dressed(block, {{'b', body}, {'l', light}});
}

}  // namespace

void toy_pictures() {
    inks::species({"Ball", Objects__Term::Ball.size(), ball, ball_icon});
    inks::species({"Square", count_of<Object_>, square, [](int coat) { return square(coat, 0); }});
    grid("Objects_Bullet_Laser", R"(
        ...------------.
        --00000000000000
        --00000000000000
        ...------------.)");
}
