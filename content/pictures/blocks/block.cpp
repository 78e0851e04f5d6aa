#include <algorithm>
#include <cmath>

#include "content/pictures/blocks/ink.h"
#include "content/pictures/blocks/names.h"

// What players build pictures of: plain blocks, cubes and coloured shapes. White and greys: the game gives them their
// colours.
namespace {

// "Slope_1_3_Bottom_Left_2", "Rect_Top_4_16", "Round_2_Top_Right". Slopes longer than a cell are cut into pieces,
// counted from the thick end; like those of the ground, a left one rises to the right.
Picture shape(std::string_view whole) {
    const Name_Words name{whole};
    int numbers[3] = {1, 1, 1}, count = 0;
    for (std::size_t i = 0; i < whole.size() && count < 3; ++i)
        if (whole[i] == '_' && i + 1 < whole.size() && whole[i + 1] >= '0' && whole[i + 1] <= '9') {
            const auto end = std::min(whole.find('_', i + 1), whole.size());
            numbers[count++] = Name_Words{whole.substr(0, end)}.step();
        }
    const auto [first, second, piece] = numbers;
    const float size = first, radius = 20 - 4 * first;

    const auto inside = [&](float x, float y) {  // as it lies at the lower left; y counts up
        if (name.has("_Square")) return std::max(std::abs(x - 8), std::abs(y - 8)) < size / 2;
        if (name.has("_Rect")) return (name.has("_Top") || name.has("_Bottom") ? y : x) < size;
        if (name.has("_Circle")) return std::hypot(x - 8, y - 8) < radius / 2;
        if (name.has("_Corner")) return std::hypot(x - 16, y - 16) > 16;
        if (name.has("_Round")) return x > radius || y > radius || std::hypot(x - radius, y - radius) < radius;
        const float across = x + (second > 1 ? 16 * (second - piece) : 0);
        const float up = y + (first > 1 ? 16 * (piece - 1) : 0);
        return up * second <= across * size;
    };
    Picture made(16, 16);
    for (int y = 0; y < 16; ++y)
        for (int x = 0; x < 16; ++x)
            if (inside((name.has("_Right") ? 15 - x : x) + 0.5f, (name.has("_Top") ? y : 15 - y) + 0.5f))
                made.set(x, y, white);
    return made;
}

// The back is the whole block, which shows as an edge around the lighter front. Platforms of a colour are one body.
Picture block(std::string_view whole) {
    const Name_Words name{whole};
    const Neighbours at = name.has("_Platform") ? ninebox(whole) : Neighbours{};
    const bool front = name.has("_Front");
    const int left = at.left ? 0 : front, top = at.top ? 0 : front, right = at.right ? 16 : 16 - 2 * front,
              bottom = at.bottom ? 16 : 16 - 2 * front;
    Picture made(16, 16);
    made.box(left, top, right - left, bottom - top, white);
    const auto round = [&](bool joins, int x, int y) {
        if (!joins) made.set(x, y, 0);
    };
    round(at.left || at.top, left, top);
    round(at.right || at.top, right - 1, top);
    round(at.left || at.bottom, left, bottom - 1);
    round(at.right || at.bottom, right - 1, bottom - 1);
    if (!front) return made;
    if (at.left && at.top && !at.top_left) made.set(0, 0, 0);
    if (at.right && at.top && !at.top_right) made.box(14, 0, 2, 1, 0);
    if (at.left && at.bottom && !at.bottom_left) made.box(0, 14, 1, 2, 0);
    if (at.right && at.bottom && !at.bottom_right) made.box(14, 14, 2, 2, 0);
    return made;
}

// "Tile_Cube_3x". In a menu it is as large as a cell, and made of as many small ones as it will cover.
Picture cube(std::string_view whole) {
    const Name_Words name{whole};
    const int cells = name.has("_2x") ? 2 : name.has("_3x") ? 3 : name.has("_4x") ? 4 : 1;
    const bool slot = name.has("_Slot");
    const int size = slot ? 16 : 16 * cells, row = slot ? cells : 1, part = (size + 1 - row) / row;
    const int first = (size + 1 - row * (part + 1)) / 2;
    Picture made(size, size);
    for (int i = 0; i < row * row; ++i) {
        const int x = first + i % row * (part + 1), y = first + i / row * (part + 1);
        made.box(x, y, part, part, grey(205));
        made.box(x, y, part - 1, part - 1, white);
        made.box(x + 1, y + 1, part - 2, part - 2, grey(236));
    }
    return made;
}

}  // namespace

void plain_blocks() {
    recipe("Tile_Color", shape, "Square Rect Circle Corner Round Rounded Slope Top Bottom Left Right #");
    recipe("Tile_Block", block,
           "Block Cube Size Solid Platform Back Front Single Middle Space Top Bottom Left Right @ #");
    recipe("Tile_Cube", cube, "2x 3x 4x Slot");
}
