/*
 * Paints the parts of a piano, a vibraphone and a row of glasses pixel by pixel, with the sizes,
 * note numbers and states that vary read from the picture's name. ui_keyboards ties beginnings of
 * names to painters. A painter gives painted a function from a point to a colour, in which the
 * first test that matches wins, so tests run from the front layer to the back. Heights grow
 * upwards, from the picture's middle or from the origin passed in. bar_half and bowl are shared
 * between painters, so that rails pass under studs and sparks fit the glass.
 */
#include "content/pictures/ui/instruments/canvas.h"

// Piano, vibraphone and glass piano.
namespace {

// "…_White_Down_16x46". A key that is down shows less of its front edge.
Picture piano_key(std::string_view name) {
    // Cutting at the last underscore keeps the search for "x" away from the rest of the name:
    // "_16x46" gives 16 and 46.
    const std::string_view size = name.substr(name.rfind('_'));
    const int width = number_after(size, "_"), height = number_after(size, "x");
    // A size that is missing or out of range gives an empty picture, and the integer divisions
    // below can rely on a height of at least 6.
    if (width < 3 || height < 6 || width > 64 || height > 128) return {};
    const bool black = name.find("Black") != name.npos, down = name.find("Down") != name.npos;
    // The front edge is a fifth of the height but at most 5 rows, so a key 46 high shows 5 when up
    // and 2 when down.
    const float edge = down ? 2 : std::min(height / 5, 5), half = width / 2.f;
    const std::uint32_t ivory = down ? mix(ink('f'), ink('a'), 0.55f) : mix(ink('#'), ink('f'), 0.25f);
    return painted(width, height, {half, static_cast<float>(height)}, [&](float x, float y) {
        // The box is centred on the key's top and reaches just as far above the picture, so only
        // the two lower corners come out round.
        const float out = outside_box(x, y - height, half, height, 2);
        if (black) {
            if (out > 0) return air;
            if (out > -1) return grey(16);
            if (y < edge) return grey(x < 2 - half ? 58 : 38);
            if (y < edge + 1) return grey(down ? 84 : 128);
            if (x < 2 - half || x > half - 2) return grey(x < 0 ? 74 : 34);
            // One column of shine near the left side, broken for two rows at 0.6 of the height. It
            // goes out when the key is down.
            const bool gleam = !down && x < 3 - half && y > edge + 2 && (y < height * 0.6f || y > height * 0.6f + 2);
            return gleam ? grey(150) : down ? mix(grey(52), ink('O'), 0.3f) : grey(56);
        }
        // Unlike a black key, a white one fills its corners with the line colour instead of air.
        // The line is on the right and at the bottom only, so keys set side by side have one line
        // between them, not two.
        if (out > 0 || x > half - 1 || y < 1) return ink('H');
        if (y < edge) return mix(ivory, ink('W'), y < 2 ? 0.6f : 0.38f);
        if (y < edge + 1) return down ? ivory : ink('#');
        if (y > height - (down ? 5 : 3) || x > half - 2) return mix(ivory, ink('W'), 0.25f);
        return x < 1 - half && !down ? ink('#') : ivory;
    });
}

// Black lacquer, a gold line, and a strip of red felt above the keys.
Picture piano_case(std::string_view) {
    return painted(132, 55, {66, 55}, [](float x, float y) {
        // Centred on the bottom row, so only the upper corners are round and the case ends flat
        // below.
        const float out = outside_box(x, y, 66, 55, 4);
        if (out > 0) return air;
        if (out > -1) return grey(14);
        if (std::abs(x) < 64 && y > 48 && y < 50) return ink(y < 49 ? 'R' : 'r');
        if (std::abs(x) < 64 && y < 48) return ink('H');
        // One row of gold, with gaps from 2 to 4 pixels on either side of the middle that leave a
        // short piece in the centre.
        if (y > 51 && y < 52 && std::abs(x) < 60 && (std::abs(x) < 2 || std::abs(x) > 4)) return ink('Y');
        return grey(out > -2 && (y > 50 || x < 0) ? 104 : 48);
    });
}

float bar_half(float place) { return 26 - 1.25f * place; }  // of the length of a bar, from 0 for the longest

// Three tints from light to dark, and two studs.
Picture bar(std::string_view name) {
    // Rounding keeps the picture's height whole and even. Bar_1 has half a length of 26 and is 52
    // high; Bar_8 comes to 17.25, so 17, and is 34 high.
    const float half = std::round(bar_half(number_after(name, "Bar_") - 1));
    const Picture made = painted(12, 2 * half, [&](float x, float y) {
        if (outside_box(x, y, 6, half, 3.5f) > 0) return air;
        // Folding y handles both studs at once, each 8 from its end. The variable up undoes the
        // fold, so that both studs catch the light at the upper left.
        const float stud = std::abs(y) - (half - 8), far = std::hypot(x, stud), up = y > 0 ? stud : -stud;
        if (far < 1.7f) return ink(x < 0 && up > 0 ? '#' : x > 0 && up < 0 ? 'M' : 'x');
        if (far < 2.6f) return tint(3);
        // The box is shifted up and to the left, so what lies outside it is the shaded right side
        // and lower end. The next box is shifted the other way and leaves the lit left side and
        // top.
        if (outside_box(x + 0.5f, y - 2, 4.5f, half - 2, 3) > 0 && y < half - 3 && (x > 0 || y < 5 - half))
            return tint(3);
        return outside_box(x - 1, y + 1, 5, half - 1.5f, 3) > 0 ? tint(1) : tint(2);
    });
    return layer_of(rimmed(made, tint(3, 130)), name);
}

// Two rails (tints 1 and 2) that run together, between two end boards (3 to 6).
Picture frame(std::string_view name) {
    Picture made = rimmed(painted(126, 56,
                                  [](float x, float y) {
                                      // Places are 13 pixels apart and x = 0 is place 3.5. At x =
                                      // -45.5, place 0, the rail is 26 - 8 = 18 from the middle,
                                      // exactly where the longest bar has its stud. A change to
                                      // the 8 here needs the same change in bar.
                                      const float rail = bar_half(x / 13 + 3.5f) - 8, off = y - (y > 0 ? rail : -rail);
                                      if (std::abs(x) > 56 || std::abs(off) > 3.5f) return air;
                                      return off < -1 ? tint(2) : tint(1);
                                  }),
                          tint(2, 150));
    for (const int half : {27, 18}) {
        const Picture board = painted(10, 2 * half, [&](float x, float y) {
            if (outside_box(x, y, 5, half, 4.5f) > 0) return air;
            if (std::hypot(x, std::abs(y) - (half - 7)) < 1.7f) return tint(6);
            if (outside_box(x, y - 3, 5, half, 4.5f) > -1 && y < 0 && y < 7 - half) return tint(6);
            return x < -2 || y > half - 3 ? tint(3) : x > 2 ? tint(5) : tint(4);
        });
        // Both boards are centred on row 28, half of the frame's 56. The right one starts at 116,
        // because 116 and its own 10 make the full width of 126.
        lay(made, rimmed(board, tint(6, 140)), half == 27 ? 0 : 116, 28 - half);
    }
    return layer_of(made, name);
}

// Half the width of a goblet's bowl, at a height over its picture's middle.
float bowl(float y) {
    // The side leans in slightly above 4 and curves in below it, to 1.44 at -8. The clamp keeps
    // the root real below about -8.25, which flash reaches because it asks for heights over its
    // whole picture.
    return y > 4 ? 7.2f - (y - 4) * 0.05f : 7.2f * std::sqrt(std::max(1 - (4 - y) * (4 - y) / 150, 0.f));
}

// The lower the note, the fuller the glass. Four tints from light to dark.
Picture glass(std::string_view name) {
    // Glass_Glass_1 is filled up to 17, and each further note stands 2.3 lower, so the eighth is
    // at 0.9.
    const float level = 17 - 2.3f * (number_after(name, "Glass_Glass_") - 1);
    const std::uint32_t clear = 0xC8DCF2FF, edge = mix(ink('J'), ink('X'), 0.55f);
    const Picture made = painted(14, 44, [&](float x, float y) {
        // Foot and stem come first, since the bowl's curve is not meant for this part. Only the
        // water uses tints; the glass keeps fixed colours.
        if (y < -7.5f) {
            if (oval(x, y + 19.5f, 6, 2.6f) < 1) return y > -19.5f ? ink('#') : ink('z');
            return std::abs(x) < 2 && y > -19 ? ink(x < 0 ? '#' : 'z') : air;
        }
        const float half = bowl(y), mouth = oval(x, y - 20, 6.4f, 2);
        if (std::abs(x) > half || (y > 20 && mouth > 1)) return air;
        if (y > 17.5f && oval(x, y - 20, 6.4f, 2.6f) < 1) return y < 19 ? ink('#') : clear;
        if (x > -5 && x < -4 && y > 1 && y < 16 && (y < 11 || y > 13)) return ink('#');
        if (y > level) return x > half - 2.2f ? ink('z') : clear;
        if (y > level - 2) return tint(1);
        // The two bubbles hang 5.5 and 9.5 below the surface, so they sink with it.
        if (std::hypot(x - 1.5f, y - level + 5.5f) < 0.8f || std::hypot(x + 1.5f, y - level + 9.5f) < 0.8f)
            return tint(1);
        const float shade = x - (half - 3.5f) + std::max(-2 - y, 0.f) * 0.7f;
        return shade > 2.2f ? tint(4) : shade > 0 ? tint(3) : tint(2);
    });
    return layer_of(rimmed(made, edge), name);
}

// A ring that leaves the rim, and sparks around it.
Picture flash(std::string_view name) {
    const int step = number_after(name, "Effect_") - 1;
    Picture made = painted(28, 44, [&](float x, float y) {
        const float ring = oval(x, y - 12 - step, 7.5f + 1.7f * step, 2.6f + 0.6f * step);
        // The ring starts at height 12 and the glass has its mouth at 20, hence the 8 added for
        // bowl. The line beside the glass is one pixel wide and moves out by one on odd steps.
        const float beside = std::abs(x) - bowl(y + 8) - 1 - step % 2;
        return std::abs(ring - 1) < 0.13f || (y > -10 && y < 7 && beside > 0 && beside < 1) ? grey(255) : air;
    });
    const Picture spark = drawn(step % 2 ? ".0.\n000\n.0." : "..0..\n..0..\n00000\n..0..\n..0..");
    // Each row holds x and y for two sparks. Masking the step with 3 keeps the index inside the
    // four rows whatever the number.
    constexpr int places[][4] = {{6, 1, 16, 20}, {19, 2, 8, 25}, {17, 0, 7, 16}, {5, 1, 17, 24}};
    made.draw(spark, places[step & 3][0], places[step & 3][1]);
    made.draw(spark, places[step & 3][2], places[step & 3][3]);
    return made;
}

// A cloth with a scalloped hem (tint 1), its shadows and the glasses' (2), and two legs.
Picture table(std::string_view name) {
    const Picture made = painted(136, 21, {68, 21}, [](float x, float y) {
        // Both offsets keep fmod's argument positive from x = -68 on; with a negative one the
        // pattern would break. Glass shadows come every 16 pixels, from -56 to 56, and scallops
        // every 8.
        const float own = std::fmod(x + 80, 16.f) - 8, scallop = std::fmod(x + 68, 8.f) - 4;
        if (y > 8) {
            if (std::abs(x) > 68 - (y - 8) * 0.3f) return air;
            return y > 18 || (std::abs(x) < 64 && oval(own - 1, y - 12, 7, 2.6f) < 1) ? tint(2) : tint(1);
        }
        if (y > 7) return tint(2);
        // The radius of 4.2 is a little over half of the 8 pixel spacing, so neighbouring scallops
        // join without a gap.
        if (y > 5 || std::hypot(scallop, y - 5.5f) < 4.2f)
            return std::hypot(scallop, y - 5) < 1.2f ? tint(2) : tint(1, 232);
        return std::abs(std::abs(x) - 56) < 4 ? tint(2, 200) : air;
    });
    return layer_of(rimmed(made, tint(2, 130)), name);
}

}  // namespace

void ui_keyboards() {
    recipe("UI_Gameplay_Piano_Key_", piano_key);
    recipe("UI_Gameplay_Piano_Case", piano_case);
    recipe("UI_Gameplay_Vibraphone_Bar_", bar);
    recipe("UI_Gameplay_Vibraphone_Frame", frame);
    recipe("UI_Gameplay_Piano_Glass_Glass_", glass);
    // These names also begin with the glass prefix, but have no number straight after it, so they
    // need this longer entry.
    recipe("UI_Gameplay_Piano_Glass_Glass_Color_Effect_", flash);
    recipe("UI_Gameplay_Piano_Glass_Table", table);
}
