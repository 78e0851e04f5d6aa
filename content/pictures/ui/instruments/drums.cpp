/*
 * Paints the drum kit, the taiko and the temple block, mostly by formula: a painter gets the
 * middle of each pixel and answers with a fixed colour, a tint or air. The first test that matches
 * decides the pixel, so the order of the tests is part of the drawing. Parts are outlined with
 * rimmed and stacked, and where tints are used layer_of then keeps the one layer that the name
 * asks for. The drawing is thus painted anew for each layer. ui_drums ties the functions to their
 * names.
 */
#include "content/pictures/ui/instruments/canvas.h"

// Drum kit, taiko and temple block.
namespace {

constexpr float pi = std::numbers::pi_v<float>;

bool has(std::string_view name, std::string_view word) { return name.find(word) != name.npos; }

const Picture& leaves() {
    static const Picture made = drawn(R"(
        .NNN.....NN.
        NnngN..NNngN
        NngggNNnnggN
        .NgGGNnggGN.
        ..NNNNNGGN..
        .....DNNN...)");
    return made;
}

// Seen from a little above: a skin, hoops, and a shell in three tints. The wooden one is a log.
Picture drum(int width, int height, bool wood) {
    // top is the middle of the skin's oval, not its upper edge. For 32 by 22, half is 16, deep 6
    // and top 5, so the skin reaches up to 11, the picture's upper edge.
    const float half = width / 2.f, deep = std::round(width * 0.2f), top = height / 2.f - deep;
    Picture made = painted(width, height, [&](float x, float y) {
        const float skin = oval(x, y - top, half, deep), across = x / half;
        // Half the oval's height at this x. below counts down from the skin's front edge, above
        // counts up from the drum's lower edge, which curves 0.6 times as much: for 32 by 22 it
        // lies at -11 in the middle and nears -7.4 at the sides.
        const float bulge = deep * std::sqrt(std::max(1 - across * across, 0.f));
        const float below = top - bulge - y, above = y - (deep * 0.6f - height / 2.f - bulge * 0.6f);
        if (skin < 1) {
            const float inner = oval(x, y - top, half - 2.2f, deep - 1.8f);
            if (wood) return ink(inner > 1 ? 'W' : static_cast<int>(inner * 5) % 2 ? 'w' : 'd');
            if (inner > 1) return ink(y > top ? 'm' : across < 0.4f ? '#' : 'm');
            if (oval(x, y - top + 1.2f, half - 2.2f, deep - 1.8f) > 1) return mix(ink('f'), ink('W'), 0.4f);
            return inner < 0.4f ? mix(ink('f'), ink('s'), 0.6f) : mix(ink('f'), ink('#'), 0.5f);
        }
        if (y > top || above < 0) return air;
        if (wood) {
            // Adding 40 keeps the number positive, so that the cut to int and the % work alike on
            // both sides of the middle. In every fourth column, strokes of six rows alternate with
            // gaps of three.
            const int column = x + 40;
            if (below < 1 || (column % 4 == 1 && static_cast<int>(below + column * 5) % 9 < 6)) return ink('C');
            return ink(across > 0.5f ? 'c' : across > -0.7f && across < -0.2f ? 'h' : 'W');
        }
        if (below < 1) return ink('M');
        if (below < 2) return tint(3, 170);
        if (above < 2.6f) return ink(across > 0.5f ? 'M' : 'x');
        // The place is rounded to a whole number while pixel middles lie at halves, so a lug is
        // two pixels wide, one light and one dark. At a width of 32 the lugs sit at -11, 0 and 11.
        for (const float lug : {-0.68f, 0.f, 0.68f}) {
            const float off = x - std::round(lug * half);
            if (std::abs(off) < 1 && (below < 5.5f || above < 5.5f)) return ink(off < 0 ? 'x' : 'M');
        }
        return across > 0.45f || across < -0.85f ? tint(3) : across > -0.52f && across < -0.2f ? tint(1) : tint(2);
    });
    made = rimmed(made, ink(wood ? 'C' : 'H'));
    if (wood) made.draw(leaves(), width - 13, 2 * deep - 1);
    return made;
}

// From the front, with a star on its skin.
Picture bass_drum(bool wood) {
    Picture made = painted(38, 38, [&](float x, float y) {
        // atan2 gets x first, so the angle is 0 straight up and grows to the right. light is above
        // 0 towards the upper left. The size is even, so no pixel's middle is the centre and far
        // is never 0.
        const float far = std::hypot(x, y), angle = std::atan2(x, y), light = (y - x) / far;
        if (far > 19) return air;
        if (wood) {
            if (far > 15.5f) return ink(std::fmod(angle + 2 * pi, pi / 9) < 0.08f ? 'C' : light > 0 ? 'h' : 'c');
            return ink(far > 14.5f                                                                   ? 'W'
                       : static_cast<int>(std::hypot(x + 1, y - 1) + 0.4f * std::sin(3 * angle)) % 4 ? 'd'
                                                                                                     : 'w');
        }
        // The angle to the nearest of eight lugs, times far, is a length in pixels, so a lug keeps
        // its width outwards. The pi / 8 puts a gap at the top.
        const float lug = std::abs(std::remainder(angle + pi / 8, pi / 4)) * far;
        if (far > 14.5f) return lug < 1.1f ? ink('x') : light > 0.7f ? tint(1) : light < -0.5f ? tint(3) : tint(2);
        if (far > 13.3f) return ink('M');
        // Each of the star's ten edges runs from a tip to a notch.
        const float turn = std::abs(std::remainder(angle, 2 * pi / 5));
        // The edge is a straight line in polar form: at a tip turn is 0 and it lies 9.8 from the
        // middle, at a notch turn is 36 degrees and it lies about 5.1 out.
        if (far * std::cos(turn) + 1.9f * far * std::sin(turn) < 9.8f) return x < 0 ? tint(1) : tint(2);
        return std::hypot(x - 1, y + 1.5f) > 13.3f ? mix(ink('f'), ink('W'), 0.4f) : mix(ink('f'), ink('#'), 0.5f);
    });
    made = rimmed(made, ink(wood ? 'C' : 'H'));
    if (wood) made.draw(leaves().mirrored(), 0, 26);
    return made;
}

// The words are tried in this order, and a name with none of them gets the 32 by 32 drum. Wooden
// drums hold no tints, so they come whole under the bare name.
Picture drum_front(std::string_view name) {
    const bool wood = has(name, "Wood");
    return layer_of(has(name, "Bass")     ? bass_drum(wood)
                    : has(name, "Snare")  ? drum(32, 22, wood)
                    : has(name, "Small")  ? drum(24, 20, wood)
                    : has(name, "Medium") ? drum(28, 22, wood)
                                          : drum(32, 32, wood),
                    name);
}

Picture cymbal(int width) {
    const float half = width / 2.f, deep = std::round(width / 8.f) + 1;
    Picture made = rimmed(painted(width, 14,
                                  [&](float x, float y) {
                                      const float dome = oval(x, y - 0.5f, 4, y > 0.5f ? 3 : 1.6f);
                                      // spoke is the same at opposite points, so one test gives a
                                      // gleam at both the upper left and the lower right. The
                                      // widths in use are even, so x is never 0.
                                      const float far = oval(x, y, half, deep), spoke = y / deep * half / x;
                                      if (dome < 1) return ink(x < 0 && y > 1 ? '#' : x > 1.5f || y < 0 ? 'L' : 'l');
                                      if (far > 1) return air;
                                      if (spoke > -1.6f && spoke < -0.5f) return ink('l');
                                      return ink(y < 0 && far > 0.6f ? 'Y' : 'y');
                                  }),
                          ink('A'));
    made.box(width / 2 - 1, 2, 2, 3, ink('X'));
    return made;
}

Picture hi_hats(std::string_view) {
    Picture made(24, 18), lower = cymbal(24);
    for (std::uint32_t& pixel : lower.pixels) pixel = mix(pixel, ink('A'), 0.3f);
    // The lower cymbal goes on first, so that the upper one, three rows higher, covers it.
    made.draw(lower, 0, 4);
    made.draw(cymbal(24), 0, 1);
    return made;
}

// All that carries the kit, on its rug. Places are counted from the middle of the floor.
Picture stands(std::string_view name) {
    const bool wood = has(name, "Wood");
    Picture rods(132, 56);
    // y counts up from the bottom row, 55, and two lines side by side make a light and a dark
    // half. The post of tripod(-56, 36) thus fills columns 9 and 10 from row 51 up to row 19.
    const auto rod = [&](int x1, int y1, int x2, int y2) {
        rods.line(65 + x1, 55 - y1, 65 + x2, 55 - y2, ink(wood ? 'h' : 'x'));
        rods.line(66 + x1, 55 - y1, 66 + x2, 55 - y2, ink(wood ? 'c' : 'M'));
    };
    const auto tripod = [&](int x, int height) {
        rod(x, 4, x, height);
        rod(x, 8, x - 6, 2);
        rod(x, 8, x + 6, 2);
    };
    tripod(-56, 36);
    tripod(-36, 12);
    tripod(58, 34);
    rod(58, 34, 47, 46);
    rod(-36, 28, -36, 40);
    rod(-36, 40, -42, 50);
    rod(26, 8, 24, 1);
    rod(49, 8, 51, 1);
    rod(-12, 8, -17, 1);
    rod(12, 8, 17, 1);
    rod(0, 36, 0, 44);
    rod(-4, 44, 4, 44);
    Picture made = rimmed(painted(132, 56, {66, 56},
                                  [&](float x, float y) {
                                      // The box has its middle below the picture, at -3, so just
                                      // its top 9 rows are seen.
                                      const float out = outside_box(x, y + 3, 66, 12, 9);
                                      if (out > 0) return air;
                                      return ink(out > -3 && out < -2 ? (wood ? 'n' : 'Y') : wood ? 'G' : 'E');
                                  }),
                          ink(wood ? 'N' : 'C'));
    made.draw(rods.edged(ink('H')), -1, -1);
    if (wood) {
        made.draw(leaves(), 4, 28);
        made.draw(leaves().mirrored(), 118, 20);
    }
    return made;
}

// The taiko's upper half, around the middle of its lower edge. The rim is its body (two tints), with a row of nails.
Picture taiko_side(std::string_view name) {
    // The half circle of radius 74 just fills the picture. taiko_surface has the same size and
    // origin and reaches out to 50, two pixels past this ring's inner edge.
    const Picture made = painted(148, 74, {74, 74}, [](float x, float y) {
        const float far = std::hypot(x, y), angle = std::atan2(x, y);
        if (far > 74 || far < 48) return air;
        if (far > 73) return tint(2, 110);
        // Rounds to the nearest nail. The half circle holds 19 steps, so the nails run from -9 to
        // 9 with one straight up; their radius, 61, is midway between 48 and 74.
        const float at = std::round(angle / (pi / 19)) * (pi / 19);
        const Vec2 off{x - 61 * std::sin(at), y - 61 * std::cos(at)};
        const float nail = std::hypot(off.x, off.y);
        if (nail < 2.4f) return ink(off.y - off.x > 1.2f ? 'l' : off.y - off.x < -1 ? 'L' : 'Y');
        if (std::hypot(off.x - 0.4f, off.y + 0.6f) < 3.3f) return tint(2, 150);
        if (far > 69.5f && far < 71 && angle > -0.85f && angle < -0.15f && std::abs(angle + 0.3f) > 0.025f)
            return ink('#');
        if (far < 53) return tint(2, far < 51.2f ? 110 : 215);
        return far > 69 + (angle < 0.2f ? 3 : 0) || std::abs(far - 67) < 0.5f || std::abs(far - 55.5f) < 0.5f ? tint(2)
                                                                                                              : tint(1);
    });
    return layer_of(made, name);
}

// Three commas that chase one another.
bool in_crest(float x, float y, float radius) {
    for (int i = 0; i < 3; ++i)
        for (float along = 0; along < 1; along += 0.04f) {
            // A comma is a row of about 25 circles that shrink from 0.36 to 0.03 while they turn
            // by 2.7 radians.
            const float angle = i * 2 * pi / 3 + along * 2.7f, thick = 0.33f * (1 - along) * (1 - along) + 0.03f;
            // Held to 1 - thick, so that no circle passes the crest's own radius, which is 1 in
            // these units.
            const float far = std::min(0.48f + 0.75f * along, 1 - thick);
            if (std::hypot(x / radius - far * std::sin(angle), y / radius - far * std::cos(angle)) < thick) return true;
        }
    return false;
}

// The hide (tints 1 and 2), its ring (3), and in its middle a circle or the crest (4).
Picture taiko_surface(std::string_view name) {
    const bool crest = has(name, "Soul");
    const Picture made = painted(148, 74, {74, 74}, [&](float x, float y) {
        const float far = std::hypot(x, y);
        if (far > 50) return air;
        if (far > 46.5f) return tint(3);
        // The crest spans 19 to 43 above the lower edge, so it stays clear of the ring at 46.5.
        if (crest ? in_crest(x, y - 31, 12) : far < 34) return tint(4);
        return std::hypot(x - 1, y + 3) > 46.5f ? tint(2) : tint(1);
    });
    return layer_of(made, name);
}

// A round wooden fish with a slit for its mouth, carved scales and a looped tail. Four tints from light to dark.
Picture temple_block(std::string_view name) {
    Picture made = rimmed(painted(66, 44,
                                  [](float x, float y) {
                                      const float loop = oval(x - 21, y - 3, 11.5f, 12);
                                      if (loop > 1 || oval(x - 24, y - 4, 3.5f, 4.5f) < 1) return air;
                                      if (std::abs(std::remainder(std::atan2(y - 4, x - 24), pi / 5)) < 0.09f)
                                          return tint(4);
                                      return y > 8 ? tint(2) : y < -3 ? tint(4) : tint(3);
                                  }),
                          tint(4, 130));
    const Picture body = painted(66, 44, [](float x, float y) {
        if (oval(x + 6, y + 1, 26.5f, y > -1 ? 22.5f : 20.5f) > 1) return air;
        // The height above a curve that is lowest at x = -22, y = -9. The slit widens to the left:
        // half its height is 1.2 at x = -8 and 2.2 at -28.
        const float mouth = y + 9 - (x + 22) * (x + 22) * 0.024f;
        if ((x < -8 && std::abs(mouth) < 1.2f + (-8 - x) * 0.05f) || std::hypot(x + 7.5f, y + 3.5f) < 2.4f)
            return tint(4, 70);
        if (x < -9 && mouth < 0 && mouth > -3.4f) return tint(1);
        const float eye = std::hypot(x + 17, y - 6);
        if (eye < 4.6f)
            return eye > 3.6f ? tint(4) : std::hypot(x + 18, y - 7) < 1 || eye > 2.4f ? ink('#') : tint(4, 70);
        if (oval(x + 10 - (y - 16) * 2, y - 16, 6, 1.3f) < 1) return ink('#');
        const int shade = oval(x + 11, y - 9, 17, 11) < 1     ? 1
                          : oval(x + 9, y - 4, 24, 18) < 1    ? 2
                          : oval(x + 8, y - 2, 26, 20.5f) < 1 ? 3
                                                              : 4;
        // Scales are arcs of radius 4.6 in columns six wide, eight rows apart; every second column
        // is shifted by four rows, half a scale.
        const int column = std::floor((x + 1) / 6);
        const float scale = std::hypot(x + 1 - 6 * column, std::remainder(y + column % 2 * 4, 8.f));
        if (x > -1 && std::abs(scale - 4.6f) < 0.55f) return shade < 4 ? tint(4) : tint(4, 200);
        return tint(shade);
    });
    lay(made, rimmed(body, tint(4, 130)));
    return layer_of(made, name);
}

// A cushion with tassels for the block, and a frame for the bell. Tints 1 and 2 are the trimming.
Picture temple_base(std::string_view name) {
    Picture made(128, 56);
    // Each part gets its rim before it is laid on, so the rim stays whole where it covers an
    // earlier part. The calls therefore run from back to front.
    const auto part = [&](auto painter) { lay(made, rimmed(painted(128, 56, {64, 56}, painter), tint(4, 130))); };
    part([](float x, float y) {
        // Folding x about -38 paints two posts at once, at -57 and -19.
        const float post = std::abs(x + 38) - 19;
        if (std::abs(post) > 2.5f || y > 50) return air;
        return std::abs(y - 42) < 1 || std::abs(y - 11) < 1 ? tint(1)
               : (x < -38 ? -post : post) > 0.5f            ? tint(4)
                                                            : tint(3);
    });
    part([](float x, float y) {
        const float off = std::abs(x + 38), beam = y - 51 - off * off * off * 0.00016f;
        if (y < 7)
            return outside_box(off, y - 3.5f, 24, 3.5f, 2) > 0 ? air : y > 5 ? tint(1) : y < 3 ? tint(4) : tint(3);
        if (off > 25.5f || std::abs(beam) > 2.6f) return air;
        return off > 21 || off < 2 ? tint(beam > 0 ? 1 : 2) : tint(beam > -0.6f ? 3 : 4);
    });
    part([](float x, float y) {
        if (outside_box(x - 21, y - 10, 32, 9, 8) > 0) return air;
        const float seam = y - 7 - (x - 21) * (x - 21) * 0.003f;
        if (std::abs(seam) < 1) return tint(static_cast<int>(x + y + 64) % 4 < 2 ? 1 : 2);
        return seam < 0 || oval(x - 20, y - 14, 22, 3.5f) < 1 ? tint(4) : tint(3);
    });
    part([](float x, float y) {
        // Zero at x = -11 and 53, the cushion's two ends, so one painter makes both tassels.
        const float off = std::abs(x - 21) - 32;
        if (std::hypot(off, y - 10) < 2.6f) return tint(1);
        return y < 9 && y > 1 && std::abs(off) < 4.2f - y * 0.25f ? tint(static_cast<int>(x + 64) % 2 + 1) : air;
    });
    return layer_of(made, name);
}

// It hangs from the middle of its upper edge. Three tints from light to dark.
Picture temple_bell(std::string_view name) {
    const Picture made = painted(28, 26, {14, 0}, [](float x, float y) {
        const float down = -y - 4;
        if (down < 0) return std::abs(x) < 2 ? tint(2) : air;
        // Half the bell's width: a round shoulder from about 2.3 at the top to 9.5 at 8 down, then
        // a flare to 13.5 at 21 down. Both pieces give 9.5 at 8, so there is no step.
        const float half =
            down < 8 ? 9.5f * std::sqrt(1 - (8 - down) * (8 - down) / 68) : 9.5f + std::pow((down - 8) / 13, 3.f) * 4;
        if (std::abs(x) > half) return air;
        const float across = x / half, band = down + across * across * 1.2f;
        if (std::abs(band - 17.5f) < 0.6f || std::abs(band - 7.5f) < 0.6f) return tint(3);
        if (std::abs(band - 12.5f) < 1 && static_cast<int>(x + 41) % 4 < 2) return tint(across > 0.45f ? 2 : 3);
        if (std::abs(across + 0.5f) < 0.08f && down > 3 && down < 16) return ink('#');
        return across > 0.45f ? tint(3) : across < -0.1f && across > -0.8f ? tint(1) : tint(2);
    });
    return layer_of(rimmed(made, tint(3, 130)), name);
}

// The clapper, and a slip of paper for the wind.
Picture temple_bell_bottom(std::string_view name) {
    const Picture made = painted(8, 20, {4, 0}, [](float x, float y) {
        if (std::hypot(x, y + 5) < 3) return tint(x < 0 ? 1 : 2);
        if (y > -9) return std::abs(x) < 1 ? tint(3) : air;
        // The paper has fixed colours and comes with the bare name, while its rim is a tint and
        // belongs to layer 3.
        return static_cast<int>(x * 0.7f - y) % 4 < 2 ? ink('j') : ink('#');
    });
    return layer_of(rimmed(made, tint(3, 130)), name);
}

}  // namespace

// Where two names share a function, the name itself picks the form: taiko_surface paints the crest
// if it holds "Soul", and a cymbal without "Ride" is 32 wide.
void ui_drums() {
    recipe("UI_Gameplay_Drum_Kit_Tom_", drum_front);
    recipe("UI_Gameplay_Drum_Kit_Bass_", drum_front);
    recipe("UI_Gameplay_Drum_Kit_Hi_Hats", hi_hats);
    recipe("UI_Gameplay_Drum_Kit_Cymbal_", [](std::string_view name) { return cymbal(has(name, "Ride") ? 36 : 32); });
    recipe("UI_Gameplay_Drum_Kit_Stands", stands);
    recipe("UI_Gameplay_Taiko_Side", taiko_side);
    recipe("UI_Gameplay_Taiko_Surface", taiko_surface);
    recipe("UI_Gameplay_Taiko_Soul", taiko_surface);
    recipe("UI_Gameplay_Temple_Block_Block", temple_block);
    recipe("UI_Gameplay_Temple_Block_Base", temple_base);
    recipe("UI_Gameplay_Temple_Block_Bell", temple_bell);
    recipe("UI_Gameplay_Temple_Block_Bell_Bottom", temple_bell_bottom);
}
