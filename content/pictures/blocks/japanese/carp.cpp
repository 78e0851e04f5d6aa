/*
 * Makes carp flags, ribbon streamers and their cords, with the poles as finished grids. Carp and
 * streamers take the same path: the name selects a piece and a step, a flat piece 12 rows high is
 * made, and fluttering() bends it into a cell of 16 by 16. The steps are quarters of one wave, so
 * that four of them close the loop. Whether a piece is loose decides how it moves at its right
 * edge, and this must suit the piece that follows.
 */
#include <cmath>
#include <numbers>

#include "content/pictures/blocks/japanese/japanese.h"

// Carp flags. All fly to the right, with their mouths to the pole.
namespace japanese {
namespace {

constexpr Dye scales[] = {{"_Black", P::_grey._45, P::_grey._80},
                          {"_Red", P::_red._0_75, P::_red._2_5},
                          {"_Orange_B", P::_orange.b._0_75, P::_orange.b._3},
                          {"_Yellow", P::_yellow._0_25, P::_yellow._3},
                          {"_Green_A", P::_green.a._1, P::_green.a._3_25},
                          {"_Blue_A", P::_blue.a._0_75, P::_blue.a._3},
                          {"_Purple_B", P::_purple.b._0_75, P::_purple.b._2_25},
                          {"_Pink_B", P::_pink.b._0_5, P::_pink.b._2}};

// clang-format off
// A whole fish; then the head, the two bodies and the tail of a long one.
constexpr const char* fish = R"(
    ................ ................ ................ .....888888..... ................
    ................ .....88888888888 8888888888888888 8888801010188888 8888.........888
    ...8888888....88 ..88855556055605 5605560556055605 5605560556055605 56058888...88008
    .8855560558..808 88555###56605560 5560556055605560 5560556055605560 556055608880118.
    x85##56056088018 x855#####6605560 5560556055605560 5560556055605560 55605560556008..
    M8#HH#056056018. M855#HH##6055605 5605560556055605 5605560556055605 5605560556018...
    M8#HH#05605618.. M855#HH##6560556 0556055605560556 0556055605560556 0556055605618...
    x85##56056088018 M8555###56056055 6058888560556055 6055605560556055 60556055666008..
    .8855560#x8..808 x855555566056055 6080101860556055 6055605560556055 6055####8880118.
    ...8888888....88 88##########x### ###80108#x###x## #x###x###x###x## #xxx8888...88008
    ................ ..88888888888888 8888801888888888 8888888888888888 8888.........888
    ................ ................ .....88......... ................ ................)";

// The pole repeats after eight rows and ends on a ring, so pieces can be stacked without a break.
constexpr Drawing poles[] = {
    {.name = "Tile_Flag_Carp_Pole_Pole_Yellow_Bottom", .rows = R"(
        LyYL
        LlYL
        LlYL
        LyYL
        LyYL
        LyYL
        LyYL
        LLLL
        LyYL
        LlYL
        LlYL
        LyYL
        LyYL
        LyYL
        LyYL
        LLLL)"},
    // A wheel of arrows turns at its tip.
    {.name = "Tile_Flag_Carp_Pole_Pole_Yellow_Top", .layers = {{"", marks::all}, {"_Static", marks::all}}, .rows = R"(
        ...LLLL... ...LLLL...
        .LL.rr.LL. .LL....LL.
        .L..rr..L. .Lrr..rrL.
        L...yY...L L.ryyYYr.L
        LrryllyrrL L..ylly..L
        LrrYlYYrrL L..YlYY..L
        L...yY...L L.ryyYYr.L
        .L..rr..L. .Lrr..rrL.
        .LL.rr.LL. .LL....LL.
        ...LLLL... ...LLLL...
        ...LlYL... ...LlYL...
        ...LyYL... ...LyYL...
        ...LyYL... ...LyYL...
        ...LyYL... ...LyYL...
        ...LyYL... ...LyYL...
        ...LLLL... ...LLLL...)"},
};
// clang-format on

// A ripple runs through the cloth. It dies away where the next piece is sewn on.
Marks fluttering(const Marks& flat, int step, bool loose) {
    constexpr float pi = std::numbers::pi_v<float>;
    return pattern([&](int x, int y) {
        // A sewn piece is still at both edges, because the sine is near zero there, and moves most
        // in the middle. A loose one moves more and more towards its right end.
        const float along = (x + 0.5f) / 16, free = loose ? along : std::sin(pi * along);
        // The wave runs to the right, a quarter of a cell per step. With step 0, column 3 of a
        // sewn piece has a lift of about 0.75, which rounds to 1 and raises the cloth by one
        // pixel.
        const float lift = 1.2f * free * std::sin(2 * pi * along - step * pi / 2);
        // The 2 centres twelve rows in sixteen. As the lift rounds to at most 1 either way, the
        // cloth stays inside the cell, but get() is asked for rows from -3 to 14 and must cope
        // with those outside the piece.
        return flat.get(x, y - 2 + static_cast<int>(std::lround(lift)));
    });
}

Picture carp(std::string_view name) {
    Reader words(name, "Tile_Flag_Carp_Carp");
    const Dye& dye = words.dye(scales);
    enum { whole, head, start, middle, tail };
    const int part = words.pick({"_Head_Single", "_Head_Joint", "_Body_Start", "_Body_Middle", "_Tail"});
    // Heads have two pictures where the other parts have four. Doubling gives steps 0 and 2, half
    // a wave apart, so they show the two opposite bends.
    const int step = part <= head ? 2 * words.pick({"_1", "_2"}) : words.pick({"_1", "_2", "_3", "_4"});
    const Marks flat(fish, part);
    // Only a whole fish and a tail end freely; the parts between must be still at the seam.
    Marks made = fluttering(flat, step, part == whole || part == tail);
    // The hoop of its mouth keeps the face stiff.
    for (int x = 0; part <= head && x < 10; ++x)
        for (int y = 0; y < 16; ++y) made.set(x, y, flat.get(x, y - 2));
    return words.done(made, dye);
}

// Five ribbons on a hoop.
Picture streamer(std::string_view name) {
    Reader words(name, "Tile_Flag_Carp_Color");
    const int part = words.pick({"_Single", "_Start", "_End", "_Middle"}), step = words.pick({"_1", "_2", "_3", "_4"});
    // The order of the words above matters: the first two begin at the hoop, and the even ones,
    // _Single and _End, hang loose.
    const bool hoop = part < 2, loose = part % 2 == 0;
    const Marks flat = pattern(16, 12, [&](int x, int y) {
        if (hoop && x < 4) return among(x == 0 || x == 3 ? "MMMMMMMMMM" : "M##rrrr#xM", y - 1);
        // Frays the ends: the last column is 12, 11, 14 and 13 for rows 1 to 4, and then the same
        // again.
        if (loose && x > 15 - y * 3 % 4 - (y + 1) % 2 * 2) return '.';
        return among("bBrRyY#mgG", y - 1);
    });
    return words.done(fluttering(flat, step, loose).cut());
}

// The cords from the pole to a mouth.
Picture line(std::string_view name) {
    Reader words(name, "Tile_Flag_Carp_Pole_Line");
    const bool both = words.pick({"_Single", "_Double"});
    const int sag = words.pick({"_1", "_2"});
    Picture made(16, 16);
    // Both cords start at one point and spread to rows 5 and 10 at the right edge. The sag lowers
    // only the point where they meet.
    for (const int y : {5, 10}) made.line(10, 7 + sag, 15, y, grid_letters['x']);
    // The mirrored copy is made from the finished cords, so this has to follow the loop.
    if (both) made.draw(made.mirrored(), 0, 0);
    return words.done(made);
}

}  // namespace
}  // namespace japanese

void japanese_carp() {
    drawings(japanese::poles);
    recipe("Tile_Flag_Carp_Carp", japanese::carp);
    recipe("Tile_Flag_Carp_Color", japanese::streamer);
    recipe("Tile_Flag_Carp_Pole_Line", japanese::line);
}
