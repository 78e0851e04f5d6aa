#include "content/pictures/blocks/japanese/japanese.h"

namespace japanese {
namespace {

// clang-format off
constexpr const char* boulders = R"(
    5555581111128555
    6666681111228566
    6666782222288666
    7777888888888777
    8888000128555888
    1280111118566680
    1281111128666781
    2281112228667781
    2888222288777882
    8555888885888888
    5666668555558008
    6666678566666812
    8667778666667822
    8877788667777888
    5888888877778855
    5555880008888555)";
// With the sweeps of the trowel.
constexpr const char* plaster = R"(
    0000000000000000
    0000011110000000
    0001100001200000
    0010000000000000
    0000000000000200
    0000000000000000
    1100000000001111
    0012000000110000
    0000000001000000
    0000020000000000
    0000000000000000
    0000001111000000
    0000110000110000
    0001000000002000
    0000000000000000
    0200000010000000)";
// clang-format on

// Boulders without mortar, under a course of dressed stones.
Picture brick_base(std::string_view name) {
    Reader words(name, "Tile_Brick_Base");
    const Marks wall(boulders);
    constexpr Dye grey{"", P::_grey._45, P::_grey._60};
    enum { top, bottom, slope, stair };
    const int form = words.pick({"_Top", "_Bottom", "_Slope", "_Stair"});
    if (form <= bottom) {
        const auto [left, right] = words.row();
        const auto plane = [&](int x, int y) {
            if ((x == 0 && !left) || (x == 15 && !right)) return '9';
            if (form == top && y < 5) return x % 8 == 7 ? "88889"[y] : "80129"[y];
            return wall.get(x, y);
        };
        return words.done(pattern(plane), grey);
    }
    const bool right = words.pick({"_Left", "_Right"}), joint = words.pick({"_Single", "_Joint"});
    const auto edge = [&](int x, int y) {
        const int along = right ? 15 - x : x, depth = y - (form == stair ? 12 - along / 4 * 4 : 15 - along);
        if (depth < 0) return '.';
        if (along == 15 && !joint) return '9';
        if (form == stair && depth < 4) return along % 4 == 0 ? '8' : "8012"[depth];
        return form == slope && depth < 3 ? "801"[depth] : wall.get(x, y);
    };
    return words.done(pattern(edge), grey);
}

constexpr Dye cedar{"", P::_brown.b._2_5, P::_brown.b._4};

void posts(Marks& made, Reader::Piece goes_on) {
    for (int y = 0; y < 16; ++y)
        for (int x = 0; x < 3; ++x) {
            const char mark = x == 1 && y % 8 == 5 ? '2' : "817"[x];
            if (!goes_on.before) made.set(x, y, mark);
            if (!goes_on.after) made.set(15 - x, y, mark);
        }
    for (int y = 0; y < 16; ++y)
        if (!goes_on.before && made.get(3, y) == '.') made.set(3, y, '~');
}

// Plaster above, boards below, in a frame of dark posts.
Picture dojo(std::string_view name) {
    Reader words(name, "Tile_Dojo");
    if (words.take("_Back")) return words.done(Marks(plaster).cut());
    if (words.take("_Bottom_Brown_B")) {
        const auto [above, below] = words.column();
        const auto boards = [&](int x, int y) {
            if (!above && y < 4) return "8573"[y];
            if (!below && y > 12) return "578"[y - 13];
            return x % 4 == 3 ? '3' : x % 4 == 0 ? '0' : (y + x * 5) % 16 < 3 ? '2' : '1';
        };
        return words.done(pattern(boards), {"", P::_brown.b._1_25, P::_brown.b._3_5});
    }
    const bool top = words.pick({"_Side_Brown_B", "_Top_Brown_B"});
    const auto transom = [](int x, int y) {
        if (y >= 4 && y < 9) return (y == 4 ? "~~~17~~~" : "...17...")[x % 8];
        return among("8017.....17~", y);
    };
    Marks made = top ? pattern(transom) : Marks();
    posts(made, words.row());
    if (top) made.box(0, 0, 16, 1, '8');
    return words.done(made, cedar);
}

// The first kind is hung with a striped curtain; the second is a scaffold with wrapped posts.
Picture festival_platform(std::string_view name) {
    Reader words(name, "Tile_Japanese_Festival_Platform_Red_White");
    const bool scaffold = words.pick({"_1", "_2"});
    const auto [above, below] = words.column();
    const auto [left, right] = words.row();
    const auto mark_at = [&](int x, int y) {
        const bool end = (x == 0 && !left) || (x == 15 && !right);
        if (!above && y < 3) return end ? 'D' : "dwD"[y];
        if (!below && y > 13) return end ? 'D' : "wD"[y - 14];
        if (!scaffold) {
            if (!above && y < 6) return y == 3 ? 'E' : (x + y) % 4 < 2 ? 'R' : 'x';
            return end ? x ? 'M' : 'E' : "rrrR###x"[x % 8];
        }
        const int hem = 5 + (x % 4 == 1 || x % 4 == 2);
        if (!above && y <= hem) return x % 8 < 4 ? y == hem ? 'R' : 'r' : y == hem ? 'm' : '#';
        const int side = std::min(x, 15 - x);
        if (side < 2 + (x < 8 ? !left : !right)) return end ? 'E' : (x + y) % 8 < 4 ? 'r' : '#';
        return x == y || x + y == 15 ? 'w' : x == y - 1 || x + y == 16 ? 'D' : '.';
    };
    return words.done(pattern(mark_at).cut());
}

}  // namespace
}  // namespace japanese

void japanese_wall() {
    recipe("Tile_Brick_Base", japanese::brick_base);
    recipe("Tile_Dojo", japanese::dojo);
    recipe("Tile_Japanese_Festival_Platform_Red_White", japanese::festival_platform);
}
