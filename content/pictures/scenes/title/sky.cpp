/*
 * Paints the title's backdrop as white pictures in which mostly the alpha differs. The sky comes
 * from a formula, the town from small helpers that each draw one kind of thing, and both cloud
 * pictures from clouds, which shades a list of discs and wraps them around sideways so that copies
 * join without a seam. The cloud shape is derived from the finished cloud floor, so a change there
 * carries over to it. title_sky ties each painter to its picture name and adds the two stars as
 * plain grids.
 */
#include "engine/picture.h"

// Behind the title: three layers in white that the scene tints, clouds, and rising stars.
// The layers are as wide and high as the largest screen and stand in its middle.
namespace {

constexpr int width = 272, height = 160, band = 447;

// Alpha has to lie between 0 and 255, as it is moved into the top byte unchecked.
constexpr std::uint32_t white(int alpha) { return static_cast<std::uint32_t>(alpha) << 24 | 0xFFFFFF; }

// The sky is deeper above, in broad soft steps that bend like a hill.
Picture shader(std::string_view) {
    Picture made(width, height);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            const float side = x + 0.5f - width / 2.f;
            // Steps are 12 rows high and come sooner towards the sides. In the middle, row 96 is
            // step 8 and has alpha 200 - 200 = 0; at the left edge 135.5² / 700 adds 26 rows, so
            // the sky already ends at row 70.
            const int step = static_cast<int>((y + side * side / 700) / 12);
            made.set(x, y, white(std::max(0, 200 - 25 * step)));
        }
    return made;
}

// ---- a small town on its hills, in the distance

void hill(Picture& on, float x, float radius_x, float top, int alpha) {
    // The middle lies one upright radius below top, so top is the row of the summit.
    on.ellipse(x, top + 200, radius_x, 200, white(alpha));
}

void house(Picture& on, int x, int ground, int wide, int high, int alpha) {
    // The wall goes 6 rows below the ground line, so it still meets a hill that lies a little
    // lower there.
    on.box(x, ground - high, wide, high + 6, white(alpha));
    // Each row of the roof is 2 narrower than the one below: a house 9 wide gets 11, 9, 7, 5, 3
    // and 1.
    for (int i = 0; i <= wide / 2 + 1; ++i) on.box(x - 1 + i, ground - high - 1 - i, wide + 2 - 2 * i, 1, white(alpha));
    // The limits keep windows off the wall's right side and foot. With a width of 9 they start at
    // x + 2 and x + 6.
    for (int j = ground - high + 2; j < ground - 2; j += 5)
        for (int i = x + 2; i < x + wide - 2; i += 4) on.box(i, j, 2, 2, white(alpha / 3));
}

void tree(Picture& on, int x, int ground, int size, int alpha) {
    on.box(x, ground - size, 2, size + 5, white(alpha));
    const float wide = size;
    on.ellipse(x + 1, ground - wide, wide * 0.6f, wide * 0.7f, white(alpha));
}

void big_wheel(Picture& on, int x, int y, int radius, int alpha) {
    for (int degree = 0; degree < 360; ++degree) {
        const float angle = degree * std::numbers::pi_v<float> / 180;
        const int rim_x = x + static_cast<int>(std::lround(std::cos(angle) * radius));
        const int rim_y = y + static_cast<int>(std::lround(std::sin(angle) * radius));
        on.set(rim_x, rim_y, white(alpha));
        // Eight spokes, at 22, 67, 112 degrees and so on, so none stands upright or lies flat.
        // Each ends in a cabin.
        if (degree % 45 != 22) continue;
        on.line(x, y, rim_x, rim_y, white(alpha));
        on.box(rim_x - 1, rim_y, 4, 4, white(alpha));
    }
    for (int i = 0; i < radius + 10; ++i) {
        on.box(x - i / 3, y + i, 2, 1, white(alpha));
        on.box(x + i / 3, y + i, 2, 1, white(alpha));
    }
}

void windmill(Picture& on, int x, int ground, int alpha) {
    // The tower widens by a pixel on both sides every 7 rows, from 7 to 9 to 11.
    for (int i = 0; i < 20; ++i) on.box(x - 3 - i / 7, ground - 20 + i, 7 + 2 * (i / 7), 1, white(alpha));
    on.ellipse(x + 0.5f, ground - 20, 3.5f, 3.5f, white(alpha));
    // Four slanting arms: the first 4 steps are a bare pole, the other 7 carry a sail 3 pixels
    // high.
    for (const auto& [i, j] : {std::pair{1, 1}, {-1, 1}, {1, -1}, {-1, -1}})
        for (int step = 0; step < 11; ++step)
            on.box(x + i * step, ground - 20 + j * step - (step > 3), 1, step > 3 ? 3 : 1, white(alpha));
}

Picture shadow(std::string_view) {
    Picture made(width, height);
    // The far layer is fainter and is drawn first, so the near one comes over it.
    constexpr int far = 110, near = 210;
    hill(made, 40, 110, 88, far);
    hill(made, 225, 120, 80, far);
    tree(made, 212, 84, 9, far);
    tree(made, 224, 83, 12, far);
    windmill(made, 246, 83, far);
    house(made, 20, 91, 9, 9, far);
    house(made, 34, 90, 12, 13, far);
    tree(made, 52, 91, 8, far);

    big_wheel(made, 196, 84, 19, near);
    house(made, 66, 103, 11, 12, near);
    house(made, 79, 101, 9, 20, near);
    house(made, 90, 103, 14, 10, near);
    tree(made, 108, 103, 9, near);
    tree(made, 14, 106, 12, near);
    tree(made, 28, 105, 9, near);
    house(made, 40, 104, 16, 11, near);
    house(made, 150, 105, 13, 14, near);
    house(made, 165, 106, 9, 9, near);
    tree(made, 178, 106, 8, near);
    house(made, 222, 104, 10, 22, near);
    house(made, 234, 104, 15, 13, near);
    tree(made, 256, 104, 11, near);
    hill(made, 70, 130, 102, near);
    hill(made, 200, 140, 104, near);
    return made;
}

// ---- clouds: white, and paler where the sky shines through

struct Puff {
    float x, y, radius;
};

Picture clouds(int wide, int high, std::span<const Puff> puffs, int floor) {
    Picture made(wide, high);
    // Rows from floor down stay empty, which gives the clouds a flat underside.
    for (int y = 0; y < std::min(high, floor); ++y)
        for (int x = 0; x < wide; ++x) {
            float light = -1;  // how deep below the lit edge of the foremost puff
            for (const Puff& puff : puffs) {
                float dx = x + 0.5f - puff.x;
                // Takes the nearest copy of the puff. With a width of 272 and a puff at 0, the
                // pixel at 271 has dx = 271.5, which becomes -0.5. One shift is enough only while
                // puff.x lies within the picture.
                if (dx > wide / 2.f) dx -= wide;
                if (dx < wide / -2.f) dx += wide;
                const float dy = y + 0.5f - puff.y;
                if (dx * dx + dy * dy > puff.radius * puff.radius) continue;
                // Measures from a point up and to the left of the middle, where the light falls.
                // There is no break after a hit, so the last puff in the list that covers a pixel
                // is the foremost.
                const float in_x = dx + puff.radius * 0.18f, in_y = dy + puff.radius * 0.28f;
                light = std::sqrt(in_x * in_x + in_y * in_y) / puff.radius;
            }
            if (light >= 0) made.set(x, y, white(light < 0.72f ? 255 : light < 0.95f ? 222 : 188));
        }
    return made;
}

Picture cloud_band(std::string_view) {
    static constexpr Puff puffs[] = {{24, 29, 9},   {38, 24, 13},  {54, 28, 11},  {67, 31, 7},   {118, 32, 6},
                                     {128, 29, 8},  {138, 32, 6},  {178, 29, 9},  {194, 22, 15}, {212, 20, 12},
                                     {226, 28, 12}, {241, 31, 7},  {284, 31, 7},  {295, 27, 10}, {307, 30, 8},
                                     {346, 30, 8},  {360, 25, 13}, {377, 29, 10}, {389, 32, 6},  {420, 33, 5},
                                     {428, 31, 7},  {436, 33, 5}};
    // Puffs are cut at row 38: the one at 54, 28 with radius 11 would reach 39.
    return clouds(band, 42, puffs, 38);
}

Picture cloud_floor(std::string_view) {
    std::vector<Puff> puffs;
    struct Row {
        float from, step, y, radius;
    };
    // Back to front, as later puffs cover earlier ones. Each step divides the width evenly, 8 × 34
    // = 10 × 27.2 = 16 × 17 = 272, so the spacing also holds across the seam.
    constexpr Row rows[] = {{0, 34, 22, 17}, {17, 34, 30, 19}, {4, 27.2f, 44, 20}, {0, 17, 66, 22}, {0, 17, 84, 22}};
    for (const Row& row : rows) {
        float x = row.from;
        // The remainders vary the puffs in a fixed way: heights go 0, 3.2, 6.4, 1.6, 4.8 lower and
        // radii grow by 0, 1, 2, 3, then both begin again.
        for (int i = 0; x < width; ++i, x += row.step)
            puffs.push_back({x, row.y + i * 7 % 5 * 1.6f, row.radius + i * 5 % 4});
    }
    return clouds(width, 80, puffs, 80);
}

// The same without its light: the scene gives it the colour of the sky, so that no star shines through the clouds.
Picture cloud_shape(std::string_view) {
    Picture made = picture(picture_id("Title_Cloud_Bottom"));
    for (auto& pixel : made.pixels)
        if (pixel >> 24) pixel = 0xFFFFFFFF;
    return made;
}

}  // namespace

void title_sky() {
    recipe("Title_Shader", shader);
    recipe("Title_Shadow", shadow);
    recipe("Title_Cloud", cloud_band);
    recipe("Title_Cloud_Bottom", cloud_floor);
    recipe("Title_Cloud_Shape", cloud_shape);
    grid("Title_Star_1", R"(
        ......OO......
        .....OllO.....
        .....OlyO.....
        ....OllyyO....
        OOOOOlyyyOOOOO
        OllllyyyyyyyYO
        .OlyyyyyyyyYO.
        ..OyyyyyyyYO..
        ...OyyyyyYO...
        ...OyyyyyYO...
        ..OyyyyyyyYO..
        ..OyyYOOYyYO..
        ..OYOO..OOYO..
        ...O......O...)");
    grid("Title_Star_2", R"(
        ..KKK....KKK..
        .KkkpK..KpppK.
        KkkpppKKpppppK
        KkppppppppppPK
        KkppppppppppPK
        KpppppppppppPK
        .KpppppppppPK.
        ..KpppppppPK..
        ...KpppppPK...
        ....KpppPK....
        .....KPPK.....
        ......KK......)");
}
