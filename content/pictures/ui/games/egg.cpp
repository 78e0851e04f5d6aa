/*
 * Draws an egg that comes in two halves, the nest under it and a chick made of layers. Most of the
 * egg is described by Forms, tests that say whether a point belongs to a shape; shell asks them
 * pixel by pixel and turns the answers into coat numbers. droop and zigzag are shared by the
 * crack, the bands and the far wall, so changing either moves all three. Upper half, lower half
 * and far wall use one picture size and one set of coordinates, as do the chick's body, wings and
 * beak.
 */
#include "content/pictures/ui/toy.h"

// The large Easter egg and its chick. Shell, pattern and the flowers' middles have three coats each, light to dark.
namespace {

using namespace form;

constexpr int width = 64, height = 80;
constexpr float middle = width / 2.f, belly = 48;

// Two half ovals meet at the belly: the upper one is 47.5 high, the lower one 31.5, and both are
// 31 wide to each side, so the seam has no step.
Form outline() { return (oval(middle, belly, 31, 47.5f) & box(0, 0, width, belly)) | oval(middle, belly, 31, 31.5f); }

// How far a ring round the egg hangs down here, seen a little from above.
float droop(float x) { return 4 * std::sqrt(std::max(1 - std::pow((x - middle) / 31, 2.f), 0.f)); }
// Swings between 0 and half the period, mirrored about the middle. With a period of 12 it is 6 at
// the middle, 0 six pixels out and 6 again at twelve.
float zigzag(float x, float period) { return std::abs(std::fmod(std::abs(x - middle), period) - period / 2); }

// A larger lower moves the whole edge down. With 0 the edge lies at 39 + 4 + 6 = 49 in the middle,
// where both droop and zigzag are at their greatest.
Form above_crack(float lower) {
    return {[=](float x, float y) { return y < 39 + lower + droop(x) + zigzag(x, 12); }};
}

Form bands() {
    return {[](float x, float y) {
        // Measuring from the drooping ring instead of from the row bends all bands and dots round
        // the egg at once.
        const float level = y - droop(x), tooth = zigzag(x, 8);
        // Dots repeat every ten pixels, the first ones five to each side of the middle.
        const float dot = std::fmod(std::abs(x - middle), 10.f) - 5;
        const auto dots = [&](float at) { return std::hypot(dot, level - at) < 2.4f; };
        return level < 9 + tooth || dots(19) || (level > 25 && level < 28) ||
               (level > 31 + tooth && level < 43 + tooth) || (level > 50 && level < 53) || dots(58) ||
               level > 63 + tooth;
    }};
}

Form waves() {
    // The 14 keeps the value above zero even in the top row, where droop and cosine can take off
    // 6.5. Below zero, fmod gives negative results, which would all count as less than 8 and break
    // the stripes.
    return {
        [](float x, float y) { return std::fmod(y - droop(x) + 2.5f * std::cos((x - middle) / 2.8f) + 14, 16.f) < 8; }};
}

Form speckles() {
    constexpr struct {
        float x, y, size;
    } spots[] = {{27, 8, 4},  {42, 15, 5}, {17, 21, 5}, {31, 25, 3}, {52, 31, 4},    {40, 35, 5.5f},
                 {7, 38, 4},  {22, 38, 6}, {58, 48, 5}, {32, 51, 3}, {12, 54, 5.5f}, {46, 54, 4},
                 {26, 64, 5}, {41, 68, 4}, {54, 64, 3}, {13, 68, 3}};
    // The spots are copied into the Form, which outlives this function and its local table.
    return {[=](float x, float y) {
        return std::ranges::any_of(spots, [&](auto spot) { return std::hypot(x - spot.x, y - spot.y) < spot.size; });
    }};
}

constexpr Vec2 blooms[] = {{35, 12}, {17, 28}, {47, 33}, {30, 54}, {6, 51}, {55, 59}, {14, 73}, {42, 76}};

Form flowers(bool petals) {
    return {[=](float x, float y) {
        return std::ranges::any_of(blooms, [&](Vec2 at) {
            const float far = std::hypot(x - at.x, y - at.y), way = std::atan2(y - at.y, x - at.x);
            // The cosine's size peaks five times in a full turn, so there are five petals,
            // reaching from 4.5 to 9 pixels. Adding at.x turns each flower differently. The
            // middle, with radius 3, lies wholly inside its petals.
            return far < (petals ? 4.5f + 4.5f * std::sqrt(std::abs(std::cos(2.5f * way + at.x))) : 3);
        });
    }};
}

Picture shell(std::string_view name) {
    const Form none = box(-9, -9, 0, 0), egg = outline(), inner = egg.grown(-1);
    const Form pattern = name.ends_with("_Combine")   ? bands()
                         : name.ends_with("_Speckle") ? speckles()
                         : name.ends_with("_Flower")  ? flowers(/*petals=*/true)
                          : name.ends_with("_Wave") ? waves()
                                                      : none;
    const Form middles = name.ends_with("_Flower") ? flowers(/*petals=*/false) : none;
    // The egg moved up and to the left marks the lit part; what falls outside both copies, at the
    // lower right, gets the darkest coat.
    const Form lit = egg.moved(-6, -9), half_Lit = egg.moved(-3, -4);
    Picture made(width, height);
    fill(made, egg, coat(2, 150));
    for (int row = 0; row < height; ++row)
        for (int column = 0; column < width; ++column) {
            const float x = column + 0.5f, y = row + 0.5f;
            if (!inner.has(x, y)) continue;
            // Layer 0 is the shell, 1 the pattern, 2 the flowers' middles, with three coats each.
            // A half lit flower middle takes coat 3 * 2 + 1 = 7.
            const int layer = middles.has(x, y) ? 2 : pattern.has(x, y);
            made.set(column, row, coat(3 * layer + (lit.has(x, y) ? 0 : half_Lit.has(x, y) ? 1 : 2)));
        }
    fill(made, stroke({22, 10}, {17, 17}, 1.7f) | disc(14, 23, 1.4f), ink('#'));

    if (name.starts_with("_Top")) {
        fill(made, egg - above_crack(2), 0);
    } else {
        // Three cuts, each one row higher than the last, leave a light line and above it a dark
        // one along the broken edge. They must run in this order. The upper half is cut at 2 and
        // this one at 0, so the halves overlap by two rows.
        fill(made, inner & above_crack(2), coat(0));
        fill(made, egg & above_crack(1), coat(2, 150));
        fill(made, above_crack(0), 0);
    }
    return made;
}

// The far wall of the lower half.
Picture inside(std::string_view) {
    Picture made(width, height);
    // Here droop is taken away, so the far edge arches up where the near one hangs down. Moving x
    // by 6, half a period, sets its teeth against the gaps of the near edge.
    const Form wall{[](float x, float y) { return y > 39 - droop(x) + zigzag(x + 6, 12) && y < 60; }};
    solid(made, wall & outline().grown(-1), {ink('#'), 0xFFE8D9BC, 0xFFE8D9BC, 0xFF9C8A6A}, {1, 0});
    return made;
}

Picture nest(std::string_view part) {
    Picture made(92, 32);
    const Form hollow = oval(46, 12, 35, 8), bowl = oval(46, 13, 43, 12) | oval(46, 17, 41, 14.5f);
    solid(made, bowl, tones("dwWD"), {1, 4});
    const Form within = bowl.grown(-1);
    for (int i = 0; i < 110; ++i) {
        // The remainders scatter the straws the same way on each run; 37 shares no factor with 84,
        // so no column repeats within 84 straws. Straw 1 lies at 41, 13 with a slope of 5 / 18 +
        // 0, about 0.28.
        const float x = 4 + i * 37 % 84, y = 2 + i * 11 % 29, slope = (46 - x) / (y < 11 ? -18 : 18) + i % 3 - 1;
        const char straw = (y < 25 ? "dWdD" : "wDWD")[i % 4];
        fill(made, stroke({x - 4, y - slope}, {x + 4, y + slope}, 0.55f) & within, ink(straw));
    }
    for (const Form& straw : {stroke({6, 9}, {1, 4}, 0.55f), stroke({7, 20}, {1, 22}, 0.55f)})
        fill(made, straw.paired(46), ink('d'));
    fill(made, hollow, ink('C'));
    // The front keeps only the near rim: the hollow and everything above row 12 are emptied.
    if (part == "_Front") fill(made, hollow | box(0, 0, 92, 12), 0);
    return made;
}

// ---- the chick: body, wings and beak lie on pictures of one size

constexpr int chick_Width = 76, chick_Height = 56;
constexpr float axis = chick_Width / 2.f;

Tones down() { return {ink('l'), 0xFFFFE83D, 0xFFFBC42A, ink('L')}; }

Picture chick(std::string_view) {
    Picture made(chick_Width, chick_Height);
    const Form tuft = stroke({axis, 9}, {axis + 1, 3}, 2.2f) | stroke({axis - 1, 9}, {axis - 5, 5}, 2) |
                      stroke({axis + 2, 9}, {axis + 6, 6}, 2);
    solid(made, oval(axis, 25, 21, 18) | oval(axis, 42, 24, 14) | tuft, down(), {2, 3});
    for (const float side : {-1, 1}) {
        const float x = axis + side * 9;
        fill(made, oval(x, 22, 3.3f, 4.3f), ink('H'));
        fill(made, disc(x - 1, 20, 1.5f) | box(x + 1, 24, 1, 1), ink('#'));
        fill(made, oval(axis + side * 14, 29, 3.4f, 2), 0xFFFFA585);
    }
    return made;
}

Picture wings(std::string_view step) {
    Picture made(chick_Width, chick_Height);
    // Step "2" lifts the tip from row 31 to row 22; any other step leaves the wing down. Only the
    // left wing is described, and paired adds the right one.
    const Vec2 root{19, 37}, tip = step == "2" ? Vec2{7, 22} : Vec2{5, 31};
    const Form wing = stroke(root, tip, 3.5f) | stroke(root + Vec2{0, 3}, tip + Vec2{1, 5}, 3) |
                      stroke(root + Vec2{0, 4}, tip + Vec2{4, 9}, 2.6f);
    solid(made, wing.paired(axis), down(), {1, 2});
    return made;
}

Picture beak(std::string_view step) {
    Picture made(chick_Width, chick_Height);
    // The step must begin with a digit. "1" is shut, and each further step drops the tip by three,
    // so "2" puts it at 37. The upper beak never moves and is painted over the lower one.
    const float gape = 3 * (step[0] - '1');
    const Form lower = polygon({{axis - 5.5f, 28},
                                {axis + 5.5f, 28},
                                {axis + 3, 31 + gape * 0.7f},
                                {axis, 34 + gape},
                                {axis - 3, 31 + gape * 0.7f}});
    solid(made, lower, gape > 0 ? tones("EERO") : tones("oooO"), {0, 2});
    solid(made, polygon({{axis - 6, 28}, {axis, 23.5f}, {axis + 6, 28}, {axis, 31.5f}}), tones("aooO"), {1, 0});
    return made;
}

Picture paper(std::string_view) {
    Picture made(10, 10);
    made.box(1, 2, 8, 6, ink('#'));
    return made;
}

}  // namespace

void ui_egg() {
    toy("UI_Gameplay_Easter_Egg_Shell", shell);
    toy("UI_Gameplay_Easter_Egg_Shell_Inside", inside);
    toy("UI_Gameplay_Easter_Egg_Nest", nest);
    toy("UI_Gameplay_Easter_Egg_Chickren", chick);
    toy("UI_Gameplay_Easter_Egg_Chickren_Hand_", wings);
    toy("UI_Gameplay_Easter_Egg_Chickren_Mouth_", beak);
    toy("UI_Gameplay_Easter_Egg_Piece", paper);
}
