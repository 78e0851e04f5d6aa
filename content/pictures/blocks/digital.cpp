/*
 * Paints round discs by formula and floppy disks from grids. For a disc, a pixel's distance from
 * the middle decides the ring it lies in, and its direction decides where the rainbow falls; the
 * marks are then cut with the dye found in the name. The floppies need no code of their own and go
 * to drawings().
 */
#include <cmath>
#include <numbers>

#include "content/pictures/blocks/drawing.h"
#include "content/pictures/blocks/names.h"

namespace {

using namespace marks;
using P = struct _Palette;
// The first colour dyes the face, in tint A, and the second the rim and a ring near the hole, in
// tint B.
constexpr Drawing::Dye discs[] = {
    {"_White", P::_grey._15, P::_grey._35},
    {"_Yellow", P::_yellow._2, P::_orange.b._2_25},
    {"_Green", P::_green.b._1_75, P::_green.b._3},
    {"_Blue", P::_blue.a._1_5, P::_blue.b._2_5},
    {"_Red", P::_red._2, P::_red._3},
    {"_Pink", P::_pink.a._1, P::_pink.a._2},
    {"_Purple", P::_purple.b._1_25, P::_purple.b._2_25},
    {"_Brown", P::_brown.b._1_5, P::_brown.b._2_75},
    {"_Black", P::_grey._75, P::_grey._85},
};

// A rainbow lies across it: upright in the first picture, an eighth of a turn further in the second.
Picture disc(std::string_view name) {
    constexpr float pi = std::numbers::pi_v<float>;
    if (!name.ends_with("_1") && !name.ends_with("_2")) return {};
    const float turn = name.ends_with("_2") ? pi / 4 : 0;
    Marks made;
    for (int y = 0; y < 16; ++y)
        for (int x = 0; x < 16; ++x) {
            // The middle lies between pixels, at 7.5, so the hole is the four pixels around it,
            // each 0.7 away.
            const float far = std::hypot(x - 7.5f, y - 7.5f);
            // The direction, clockwise from straight up. The remainder folds it into -pi/2 to
            // pi/2, so opposite sides get the same value and the rainbow crosses the whole disc.
            const float off = std::remainder(std::atan2(x - 7.5f, 7.5f - y) + turn, pi);
            if (far < 1.5f || far > 8.1f) continue;
            char mark = std::abs(off) > 1.2f ? '2' : '0';
            // The test keeps the index within 0 to 3. In the first picture pixel (8, 2) has off =
            // 0.09, and 0.59 * 4 = 2.36 picks '#'; its neighbour (7, 2) has -0.09 and picks 'l'.
            if (std::abs(off) < 0.5f) mark = "kl#z"[static_cast<int>((off + 0.5f) * 4)];
            // The rings win over the rainbow and the shading.
            made.set(x, y, far > 7.1f ? '8' : far < 2.4f ? 'x' : far < 3.2f ? '7' : mark);
        }
    // The frame's number goes at the last underscore, and the word left has to be a dye's exactly.
    const auto* dye = dye_called(discs, after(name.substr(0, name.rfind('_')), "Tile_Disc"));
    return dye ? made.cut(*dye) : Picture();
}

// clang-format off
constexpr Drawing floppies[] = {
    {.name = "Tile_Flappy_Disk_35", .layers = {{"_Back", A}, {"_Front", fixed}}, .rows = R"(
        3333333333333.
        30222222222013
        30222222222013
        30222222222013
        30222222222013
        30222222222013
        30000000000013
        30111111111113
        30#rrrrrrrr#13
        30##########13
        30#mmmmmmm##13
        34##########43
        30#mmmmm####13
        33333333333333)"},
    // The shutter slides aside and bares the disk.
    {.name = "Tile_Flappy_Disk_35_Disk", .lift = 8, .rows = R"(
        ..MMMMMMM. MMMMMMM...
        ..#xxxMxm. #xxxMxm...
        ..xxxMmMm. xxxMHMm...
        ..xxxMmMm. xxxMHMm...
        ..xxxMmMm. xxxMcMm...
        ..mmmmMmm. mmmmMmm...)"},
    {.name = "Tile_Flappy_Disk_525", .layers = {{"_Back", A}, {"_Label", fixed}, {"_Disk", C}}, .rows = R"(
        3333333333333333
        3000000000000003
        30#####bb#111113
        30#mmm####111113
        30########11113.
        3011111111111113
        301111''''111113
        30111'xxxx'11113
        30111'x..x'1'113
        30111'x..x'11113
        30111'xxxx'11113
        301111''''111113
        3011111111111113
        3011111''1111113
        3022222''2222223
        3333333333333333)"},
};
// clang-format on

}  // namespace

void digital() {
    recipe("Tile_Disc", disc);
    drawings(floppies);
}
