#include <algorithm>
#include <array>

#include "content/pictures/blocks/nature/nature.h"

// Trees, wood, grass and vines. All but the leaves' own light are greys: the game gives them their colours.
namespace {

constexpr std::uint32_t tone(char mark) { return mark == '0' ? white : grey(255 - 20 * (mark - '0')); }

// A cell of leaves is a puff half as large again as the cell (24 units, shown at scale 1.5), so that a crown of many
// cells is one soft mass with a scalloped edge.
bool puff(int x, int y) { return std::hypot(x - 11.5f, y - 11.5f) < 11.8f; }

Picture tree(std::string_view whole) {
    const Name_Words name{whole};
    const bool back = name.has("_Back"), lowest = name.ends("_Bottom");
    Picture made(24, 24);
    if (!back && !name.ends("_Top")) return made;  // inside a crown nothing lies over the leaves
    for (int y = 0; y < 24; ++y)
        for (int x = 0; x < 24; ++x) {
            if (!puff(x, y)) continue;
            if (back) {
                const bool rim = !puff(x, y + 2);  // each puff lies on the one below
                const int dark = lowest ? (!puff(x, y + 3)) + (!puff(x, y + 6)) : rim;
                made.set(x, y, grey(255 - 18 * dark));
            } else {  // light on the upper side, hanging down in curls
                const int edge = 11 + "0122100122100122100122"[x % 22] - '0' - (x < 4 || x > 19);
                if (y < edge) made.set(x, y, y == edge - 1 ? grey(238) : white);
            }
        }
    if (back && !lowest)
        for (const auto& [x, y] : {std::array{8, 13}, std::array{15, 10}})  // a few single leaves
        {
            made.set(x, y, grey(237));
            made.set(x + 1, y + 1, grey(237));
            made.set(x + 2, y, grey(237));
        }
    return made;
}

enum Bark { plated, ringed };

// A trunk in two tones: the bark behind, plates of it in front. Its free sides are rounded.
Picture trunk(const Name_Words& name, int from, int to, Ends ends, Sides sides, Bark bark) {
    const bool front = name.has("_Front"), one = !name.has("_Back") && !front;
    Picture made(16, 16);
    for (int y = 0; y < 16; ++y)
        for (int x = from; x < to; ++x) {
            const int left = sides.left ? x - from : 8, right = sides.right ? to - 1 - x : 8, top = ends.top ? y : 8;
            if (std::min(left, right) + top < 1) continue;
            const bool rim = left < 1 || right < 2 || (ends.top && y < 1);
            bool groove;
            if (bark == ringed) groove = (y + (x - from) / 5) % 5 == 4;  // the scars of old leaves
            else {
                const int strip = x / 4, along = (y + strip * 5) & 15;
                groove = (x % 4 == 3 && along > 2) || (x % 4 == 2 && along == 10);
            }
            if (one)
                made.set(x, y,
                         grey(rim && !left             ? 255
                              : rim                    ? 190
                              : groove                 ? 205
                              : left < 3 && sides.left ? 255
                                                       : 238));
            else if (!front) made.set(x, y, right < 1 ? grey(232) : white);
            else if (!rim && !groove) made.set(x, y, left < 3 ? white : right < 4 ? grey(238) : grey(248));
        }
    return made;
}

Picture wood(std::string_view whole) {
    const Name_Words name{whole};
    if (name.has("_Double")) {  // two slender trunks side by side
        const Ends ends{.top = name.ends("_Top")};
        Picture made = trunk(name, 1, 8, ends, {.left = true, .right = true}, plated);
        made.draw(trunk(name, 9, 15, ends, {.left = true, .right = true}, plated), 0, 0);
        return made;
    }
    const Sides sides = horizontal(whole);
    return trunk(name, sides.left ? 1 : 0, sides.right ? 15 : 16, {.top = name.has("_Top")}, sides,
                 name.has("_B") ? ringed : plated);
}

// clang-format off
Picture grass(std::string_view whole) {
    if (Name_Words{whole}.has("_Front")) return marked(16, 16, R"(
        ................
        ................
        ................
        ................
        ................
        ................
        ................
        ................
        ................
        .....1......1...
        ..1..0.....10...
        ..01.00..1.00.1.
        1.00.00..0.00.01
        01.0000.0010010.
        0010000000000000
        1000100100010001)", tone);
    return marked(16, 16, R"(
        ................
        ................
        ................
        ................
        ................
        ................
        ........0.......
        ...0....00......
        ...00....0...0..
        ....0.0..00.00..
        0...00.0.00.0...
        .0.000.00000000.
        .00.00000000000.
        .00000000000000.
        .00000000000000.
        0000000000000000)", tone);
}
// clang-format on

// A vine's stem winds with a period of one cell; its leaves sit at the turns. On the right the game mirrors it.
Picture vine(std::string_view whole) {
    const Name_Words name{whole.substr(0, whole.size() - (whole.ends_with("_Joint") ? 6 : 0))};
    if (name.name == "Tile_Vine" || whole.ends_with('_')) return {};
    const auto form = after(name.name, "Tile_Vine_");
    const bool joint = whole.ends_with("_Joint"), side = form.starts_with("Left") || form.starts_with("Right");
    const auto rest = form.substr(form.find('_') + 1);  // depth, then end
    const char depth = rest[0];
    const Ends ends = vertical(name.name);
    static constexpr int winding[16] = {8, 8, 8, 9, 9, 9, 9, 8, 8, 7, 7, 6, 6, 6, 7, 7};
    const auto stem = [&](int y) { return side ? 3 + winding[y & 15] / 4 : winding[y & 15]; };

    Picture made(16, 16);
    const int first = ends.top && !joint ? 3 : 0, last = ends.bottom ? 13 : 16;
    const auto leaf = [&](int x, int y, bool to_left, std::uint32_t color, std::uint32_t vein) {
        static constexpr const char* rows[] = {".00..", "0000.", "00001", ".001.", "..0.."};
        if (y < first - 1 || y + 4 > last + 1) return;
        for (int j = 0; j < 5; ++j)
            for (int i = 0; i < 5; ++i)
                if (const char mark = rows[j][i]; mark != '.')
                    made.set(to_left ? x - 5 + i : x + 5 - i, y + j, mark == '0' ? color : vein);
    };
    if (depth == 'F') {
        for (int y = first; y < last; ++y) made.box(stem(y), y, 2, 1, y & 4 ? white : grey(235));
        if (joint) made.box(side ? 0 : 4, 0, side ? 5 : 9, 2, white);  // it comes over the edge of the block
        if (ends.bottom) made.set(stem(last), last, grey(235));
    } else if (depth == 'M') {
        leaf(stem(3), 1, !side, white, grey(225));
        leaf(stem(11) + 1, 9, side, white, grey(225));
        if (ends.bottom) leaf(stem(12) + 1, 11, side, white, grey(225));
    } else {
        leaf(stem(6) + 1, 4, false, white, grey(225));
        leaf(stem(13), 11, true, white, grey(225));
    }
    return made;
}

}  // namespace

void nature_plants() {
    recipe("Tile_Tree", tree, "Back Top Bottom @");
    recipe("Tile_Wood", wood, "Single Double Solid Platform Back Front Top Middle Bottom Left Right @");
    recipe("Tile_Grass", grass, "Back Front @");
    recipe("Tile_Vine", vine, "Full Left Right Back Middle Front Single Top Bottom Joint @ #");
}
