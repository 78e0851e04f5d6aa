/*
 * Draws blocks that share no theme, some as texts in a table and some computed from coordinates.
 * The computed ones set marks, which are letters, and turn them into a picture only at the end
 * with cut(), so shapes can be laid over each other and outlined before colours matter. oddments()
 * registers the table and the functions; each function gets the whole name and reads its variant,
 * layer or step from it.
 */
#include <cmath>
#include <numbers>

#include "content/pictures/blocks/pattern.h"

namespace {

using P = struct _Palette;
constexpr float pi = std::numbers::pi_v<float>;
constexpr Drawing::Dye sands[] = {
    {"_Orange_B", P::_orange.b._2, P::_orange.b._3},
    {"_Green_A", P::_green.a._2_5, P::_green.a._3_5},
    {"_Blue_A", P::_blue.a._2_25, P::_blue.b._2_75},
    {"_Pink", P::_pink.a._1_5, P::_pink.a._2_5},
};
// Shared by the anchor in the table and by helm(), so a change here recolours both, and a new
// entry gives helm() another name it accepts.
constexpr Drawing::Dye woods[] = {
    {"_Brown_B_2", P::_brown.b._1, P::_brown.b._2_5},
    {"_Brown_B_3", P::_brown.b._2_5, P::_brown.b._4},
    {"_Black", P::_grey._65, P::_grey._85},
};

// clang-format off
constexpr Drawing things[] = {
    {.name = "Tile_Sand_Clock", .dyes = sands, .rows = R"(
        DDDDDDDDDDD DDDDDDDDDDD DDDDDDDDDDD
        DdddddwwwWD DdddddwwwWD DdddddwwwWD
        .Wm#xxxxmW. .Wm#xxxxmW. .Wm#xxxxmW.
        .Wm00x00mW. .Wm00x00mW. .Wm00x00mW.
        .Wm01116mW. .Wm01616mW. .Wm01116mW.
        .W.m116m.W. .W.m116m.W. .W.m166m.W.
        .W..m6m..W. .W..m1m..W. .W..m1m..W.
        .W..m1m..W. .W..m6m..W. .W..mxm..W.
        .W.m#xxm.W. .W.m#1xm.W. .W.m#6xm.W.
        .Wm#x6xxmW. .Wm#xxxxmW. .Wm#x1xxmW.
        .Wmx001xmW. .Wmx061xmW. .Wm0x0x1mW.
        .Wm01116mW. .Wm01116mW. .Wm01116mW.
        DdddddwwwWD DdddddwwwWD DdddddwwwWD
        DDDDDDDDDDD DDDDDDDDDDD DDDDDDDDDDD)"},
    {.name = "Tile_Cross", .layers = TWO_LAYERS, .rows = R"(
        .....888888.....
        .....800008.....
        .....801168.....
        ......8068......
        ......8068......
        888...8068...888
        8008888068888008
        8010000000000168
        8016666006666168
        8668888068888668
        888...8068...888
        ......8068......
        ......8068......
        ......8068......
        ......8068......
        ......8068......
        ......8068......
        ......8068......
        ......8068......
        ......8068......
        ......8068......
        .....801168.....
        ...8888888888...
        ...8000011168...
        .88888888888888.
        .80000011111668.
        .88888888888888.)"},
    {.name = "Tile_Other_Anchor", .dyes = woods, .rows = R"(
        .............8888.............
        ............800168............
        ...........808..868...........
        ...........818..868...........
        ............816668wd..........
        .............8168..wd.........
        .....888.....8068...wd888.....
        ....8008888888068888Wd8008....
        ....8011000000011000Ww1168....
        ....8668888888068888wd8668....
        .....888.....8068..wd.888.....
        .............806dwwW..........
        ............wddwWW............
        ...........wW8068.............
        ...........dw8068.............
        ............Wwddw.............
        ..8..........806Wwd........8..
        .808.........8068.Ww......808.
        .8018........8068.wd.....8068.
        801168.......8068..W....801168
        8011668......8068......8011668
        8881688......8068......8801888
        ..80168......8068......80168..
        ...80168....801168....80168...
        ....8016888801111688880168....
        .....88110000111110001688.....
        .......8866661111666688.......
        .........888866668888.........
        .............8888.............)"},
    // The glass, between caps of brass that a stack drops.
    {.name = "Tile_Barber_Roller_Front", .join = Drawing::Join::column, .ends = 4, .rows = R"(
        ..LLLLLL..
        .LlllyyYL.
        LlllyyyYYL
        LLLLLLLLLL
        .M.-...~M.
        .M.-...~M.
        .M.-...~M.
        .M.-...~M.
        .M.-...~M.
        .M.-...~M.
        .M.-...~M.
        .M.-...~M.
        .M.-...~M.
        LLLLLLLLLL
        LlllyyyYYL
        ..LLLLLL..)"},
};
// Four units square, for portal() to lay at x 6 and y 3, which centres it on the arch. Its first
// row stands one unit above the stone, which begins at y 4.
constexpr const char* keystone = R"(
    .LL.
    LlyL
    LyYL
    .LL.)";
// clang-format on

// They fill the cell from top to bottom, and the caps cover their ends.
Picture stripes(std::string_view whole) {
    const int step = Name_Words{whole}.step();
    // Outside 1 to 16 there is no picture. Half the step shifts the stripes, so they climb one
    // unit every two steps; step 16 shifts by 8, a whole period, and so looks like step 1. The
    // period also divides the 16 units of a cell, which lets stacked cells join.
    if (step < 1 || step > 16) return {};
    return pattern([&](int x, int y) { return x < 5 || x > 10 ? '.' : "rr##bb##"[(x + y + step / 2) % 8]; }).cut();
}

// A rim, eight spokes with their handles, and a hub of brass.
Picture helm(std::string_view name) {
    Marks body(32, 32);
    for (int y = 0; y < 32; ++y)
        for (int x = 0; x < 32; ++x) {
            const float far = std::hypot(x - 15.5f, y - 15.5f);
            // The angle to the nearest of eight directions, times the distance, is roughly the
            // distance from the middle line of that spoke, so a spoke keeps its width all the way
            // out. Half a unit beside the line at a distance of 10 gives about 0.5, which is under
            // 0.8 and belongs to the spoke.
            const float off = far * std::abs(std::remainder(std::atan2(y - 15.5f, x - 15.5f), pi / 4));
            const bool spoke = off < 0.8f && far < 15.1f, rim = 8.2f < far && far < 11;
            // The hub is tested first and the rim second, so both cover the spokes that run
            // through them.
            if (far < 3.2f) body.set(x, y, far < 1 ? 'L' : x + y < 31 ? 'y' : 'Y');
            else if (rim)
                body.set(x, y, spoke && std::abs(far - 9.6f) < 0.7f ? 'y' : (far > 9.6f) == (y < 16) ? '0' : '2');
            else if (spoke) body.set(x, y, far > 12 ? '0' : '1');
        }
    // The outline is written to a copy while the neighbours are read from the body; in a single
    // grid each new 8 would count as filled and the outline would spread. At the borders get() is
    // asked for coordinates -1 and 32.
    Marks made = body;
    for (int y = 0; y < 32; ++y)
        for (int x = 0; x < 32; ++x) {
            const auto there = [&](int right, int down) { return body.get(x + right, y + down) != '.'; };
            const bool inner = std::hypot(x - 15.5f, y - 15.5f) < 7.2f;  // there a shadow is enough
            // Outside the inner circle an empty unit next to a filled one on any of four sides
            // becomes outline. Inside it only the units to the right of or below something do,
            // which keeps the gaps between the spokes open.
            if (!there(0, 0) && (there(-1, 0) || there(0, -1) || (!inner && (there(1, 0) || there(0, 1)))))
                made.set(x, y, '8');
        }
    const auto* dye = dye_called(woods, after(name, "Tile_Other_Helm"));
    // A name whose ending is not among the woods gives an empty picture.
    return dye ? made.cut(*dye) : Picture();
}

// An arch of stone, and in it a whirl with three arms that turns.
Picture portal(std::string_view whole) {
    const Name_Words name{whole};
    // A step moves the whirl by a third of its pattern, so step 3 looks like step 0 and three
    // steps make a loop.
    const float turn = static_cast<float>(name.step()) / 3;
    Marks made(16, 32);
    for (int y = 4; y < 32; ++y)
        for (int x = 0; x < 16; ++x) {
            // Above y 11.5 this is the distance from the centre of a half circle, below it only
            // the distance from the middle line, so the round arch passes into straight sides
            // without a break.
            const float out = std::hypot(x - 7.5f, std::min(y - 11.5f, 0.f));
            if (out > 8.1f) continue;
            // Stone takes the three outer columns on each side and the two lowest rows. Its seams
            // are horizontal every five rows on the sides, at 16 and 21 for instance, and slanting
            // in the arch.
            if (out > 5.1f || y >= 30) {
                const bool seam = y >= 30   ? y == 31
                                  : y >= 11 ? y % 5 == 1
                                            : std::abs(std::abs(x - 7.5f) - (11 - y)) < 1;
                made.set(x, y, out > 7.1f ? 'X' : seam ? 'M' : out > 6.1f || y == 30 ? 'x' : 'm');
                continue;
            }
            const float dx = x - 7.5f, dy = (y - 18.5f) * 0.55f, far = std::hypot(dx, dy);
            // The angle divided by pi runs from -1 to 1, and adding the distance bends the bands
            // into spirals. The 8 keeps the sum positive, since fmod of a negative number would be
            // negative and fall below both limits.
            const float arm = std::fmod(8 + std::atan2(dy, dx) / pi + far / 3.5f + turn, 1.f);
            made.set(x, y, far < 1.3f || arm < 0.17f ? '\'' : arm < 0.5f ? '0' : '5');
        }
    // Laid on after the loops, because it covers stone and the top of the whirl.
    made.draw(Marks(keystone), 6, 3);
    // All layers come from the same marks, and only the set passed to cut() differs. The fixed and
    // back layers return before the step is looked at; the others are empty without a step.
    if (name.ends("_Door_Door")) return made.cut(marks::fixed);
    if (name.has("_Back")) return made.cut(marks::B);
    return name.step() ? made.cut(name.has("_Middle") ? marks::A : marks::C) : Picture{};
}

// They are seen only by who builds: a frame around what stops a body, a line on top of what one can stand on. Their
// colour and one to three dots tell the layer.
Picture transparent(std::string_view whole) {
    const Name_Words name{whole};
    const bool slope = name.has("_Slope"), solid = name.has("_Solid");
    const int layer = name.has("_Back") ? 0 : name.has("_Middle") ? 1 : 2;
    constexpr const char* tones[] = {"iV", "nN", "aA"};
    const char fill = tones[layer][0], edge = tones[layer][1];
    Marks made;
    for (int x = 0; x < 16; ++x) {
        // On a slope the top rises to the right, from y 15 at x 0 to y 0 at x 15.
        const int top = slope ? 15 - x : 0;
        for (int y = top; y < (solid ? 16 : top + 5); ++y) {
            const bool rim = y == top || (solid && (y == 15 || x == 15 || x == 0));
            // The edge wins over the line just below it and over the diagonal hatching of every
            // fourth unit; the rest is fill.
            made.set(x, y, rim ? edge : y == top + 1 || (x + y) % 4 == 0 ? '#' : fill);
        }
    }
    // Set after the fill so that it cannot cover them: back has a dot at x 12, middle another at
    // 9, and front a third at 6.
    for (int dot = 0; dot <= layer; ++dot) made.box(12 - 3 * dot, 12, 2, 2, edge);
    // Mirroring comes last and turns the slope to rise to the left; the dots move along, the first
    // from x 12 to x 2.
    return (name.has("_Right") ? made.mirrored() : made).cut();
}

}  // namespace

void oddments() {
    drawings(things);
    recipe("Tile_Barber_Roller_Back", stripes, "#");
    recipe("Tile_Other_Helm", helm);
    recipe("Tile_Portal_Door", portal, "Back Middle Front Door #");
    recipe("Tile_Transparent", transparent, "Solid Platform Slope Full Left Right Back Middle Front");
}
