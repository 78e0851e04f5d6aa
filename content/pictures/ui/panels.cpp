/*
 * Paints panels, frames and slots at the size written in the name that was asked for. ui_panels
 * registers one function for each prefix; those with a size call size_of, make a picture that
 * large and stack boxes in it, later ones over earlier ones. fill and rim are cut to match, the
 * hole of one being the area of the other.
 */
#include "content/pictures/ui/ui.h"
#include "engine/text.h"

// Panels of any size: "UI_Panel_180x96". Fill and Rim are white for the game to tint, and lie on one another.
namespace {

struct Size {
    int width = 0, height = 0;
};

// UI_Panel_180x96 gives 180 and 96. Each side must be more than 4 and at most 512; if not, or if a
// number does not parse, both are 0, which is why callers can test the width alone.
Size size_of(std::string_view name) {
    const auto start = name.rfind('_') + 1, cross = name.find('x', start);
    Size size;
    if (cross == name.npos || !parse(name.substr(start, cross - start), size.width) ||
        !parse(name.substr(cross + 1), size.height))
        return {};
    return size.width > 4 && size.height > 4 && size.width <= 512 && size.height <= 512 ? size : Size{};
}

// A box with soft corners: the first rows step in by these pixels.
void soft(Picture& on, int x, int y, int width, int height, std::uint32_t color, int radius = 3) {
    for (int j = 0; j < height; ++j) {
        const int row = std::min(j, height - 1 - j);
        // row counts from the nearer edge, so top and bottom step alike. Radius 3 steps in by 3,
        // 1, 1 and radius 2 by 2, 1.
        const int in = row >= radius ? 0 : radius < 3 ? radius - row : row == 0 ? 3 : 1;
        on.box(x + in, y + j, width - 2 * in, 1, color);
    }
}

Picture panel(std::string_view name) {
    const auto [width, height] = size_of(name);
    Picture made(width, height);
    // From the outside in: what the next box leaves uncovered becomes an edge. At 96 high, D stays
    // in the two lowest rows, 94 and 95, and W in row 93 above them.
    soft(made, 0, 0, width, height, ink('D'));
    soft(made, 1, 1, width - 2, height - 3, ink('W'));
    soft(made, 1, 1, width - 2, height - 4, ink('w'));
    soft(made, 1, 1, width - 3, height - 6, ink('d'), 2);
    soft(made, 2, 2, width - 4, height - 6, ink('w'), 2);
    soft(made, 4, 4, width - 8, height - 9, ink('W'), 2);
    soft(made, 5, 5, width - 10, height - 10, mix(ink('f'), ink('s'), 0.45f), 1);
    soft(made, 5, 6, width - 10, height - 11, mix(0xFFFFFFFF, ink('f'), 0.7f), 1);
    return made;
}

Picture board(std::string_view name) {
    const auto [width, height] = size_of(name);
    Picture made(width, height);
    soft(made, 0, 0, width, height, ink('D'));
    soft(made, 1, 1, width - 2, height - 3, ink('W'), 2);
    soft(made, 1, 1, width - 2, height - 4, ink('w'), 2);
    made.box(3, 1, width - 6, 1, ink('d'));
    const std::uint32_t grain = mix(ink('w'), ink('W'), 0.45f);
    // Grain by arithmetic, so one size always gives one board. On a wide board row 4 has a dash
    // from x = 50 to 70 and row 8 one from 29 to 46: each step down starts 21 further left.
    for (int y = 4; y < height - 5; y += 4)
        for (int x = 4; x < width - 4; ++x)
            if ((x + y * 23) % 71 < 17 + y % 7) made.set(x, y, grain);
    return made;
}

Picture fill(std::string_view name) {
    const auto [width, height] = size_of(name);
    Picture made(width, height);
    if (width) soft(made, 1, 1, width - 2, height - 3, grey(228), 2);
    if (width) soft(made, 1, 1, width - 2, height - 4, grey(255), 2);
    return made;
}

Picture rim(std::string_view name) {
    const auto [width, height] = size_of(name);
    Picture made(width, height);
    if (!width) return made;
    soft(made, 0, 0, width, height, grey(200));
    soft(made, 0, 0, width, height - 1, grey(255));
    // Colour 0 opens the middle. Place, size and corners equal the larger box in fill, so the two
    // layers meet without a gap.
    soft(made, 1, 1, width - 2, height - 3, 0, 2);
    return made;
}

// A place to put something: dark and clear, with a light edge.
Picture slot(std::string_view name) {
    const auto [width, height] = size_of(name);
    Picture made(width, height);
    if (!width) return made;
    soft(made, 0, 0, width, height, 0xB0FFFFFF, 2);
    soft(made, 1, 1, width - 2, height - 2, 0x78302418, 1);
    made.box(2, 1, width - 4, 1, 0x98302418);
    return made;
}

// Four corners around what is chosen.
Picture cursor(std::string_view name) {
    const auto [width, height] = size_of(name);
    Picture made(width, height);
    const Picture corner = drawn(R"(
        .AAAAA
        AllyyA
        AlAAAA
        AyA...
        AyA...
        AAA...)");
    // One corner is drawn and turned for the other three, so they cannot drift apart.
    made.draw(corner, 0, 0);
    made.draw(corner.mirrored(), width - corner.width, 0);
    made.draw(corner.flipped(), 0, height - corner.height);
    made.draw(corner.mirrored().flipped(), width - corner.width, height - corner.height);
    return made;
}

}  // namespace

void ui_panels() {
    recipe("UI_Panel_", panel);
    recipe("UI_Board_", board);
    recipe("UI_Fill_", fill);
    recipe("UI_Rim_", rim);
    recipe("UI_Slot_", slot);
    recipe("UI_Cursor_", cursor);
    recipe("UI_White", [](std::string_view) {
        Picture made(4, 4);
        made.box(0, 0, 4, 4, grey(255));
        return made;
    });
}
