/*
 * Draws small lanterns from fixed rows of marks, and works out candles and one great lantern point
 * by point. A recipe reads the words of its name through a Reader, and these choose the measures.
 * A function of x and y then gives a mark for each pixel, the marks are cut into colours, and
 * words.done() takes the result. japanese_lights() registers the drawings and both recipes.
 */
#include <cmath>

#include "content/pictures/blocks/japanese/japanese.h"

// Candles and lanterns.
namespace japanese {
namespace {

// clang-format off
constexpr const char* small_flame = R"(
    .5.. ..5.
    .55. .55.
    .05. .50.
    .00. .00.)";
// Two forms stand side by side with a gap between them. candle() hands Marks the index of "_1" or
// "_2" to choose one.
constexpr const char* large_flame = R"(
    .5.. ..5.
    .55. .55.
    5505 5055
    5005 5005
    .00. .00.)";

constexpr auto column = Drawing::Join::column;
constexpr Drawing lanterns[] = {
    {.name = "Tile_Japanese_Lantern_Standard",
     .layers = {{"_Back", marks::C}, {"_Middle_Color", marks::B}, {"_Front_Color", marks::A}},
     .join = column, .ends = 5, .rows = R"(
        .....;;.....
        ...''::;;...
        ...::;;!!...
        ..88555588..
        .8500005668.
        866666666778
        850000055668
        866666666778
        850000055668
        866666666778
        850000055668
        .8666666778.
        ..88556688..
        ...''::;;...
        ...::;;!!...
        .....;;.....)"},
    {.name = "Tile_Japanese_Lantern_Standard",
     .layers = {{"_Middle_Red_White", marks::fixed}, {"_Front_Red_White", marks::A}},
     .join = column, .ends = 5, .rows = R"(
        ............
        ............
        ............
        ..EEr00rEE..
        .Eer0000rRE.
        ERRR2222RRRE
        Eerr0000rrRE
        ERRR2222RRRE
        Eerr0000rrRE
        ERRR2222RRRE
        Eerr0000rrRE
        .ERR2222RRE.
        ..EEr00REE..
        ............
        ............
        ............)"},
    {.name = "Tile_Japanese_Lantern_Standard",
     .layers = {{"_Middle_White_Red", marks::B}, {"_Front_White_Red", marks::fixed}},
     .join = column, .ends = 5, .rows = R"(
        ............
        ............
        ............
        ..EErrrrEE..
        .EeerrrrrRE.
        877777777778
        855555555668
        877777777778
        855555555668
        877777777778
        855555555668
        .ErrrrrrRRE.
        ..EERRRREE..
        ............
        ............
        ............)"},
};
// clang-format on

// Wax runs down from the rim. The tallest has no flame: others stand on it.
Picture candle(std::string_view name) {
    Reader words(name, "Tile_Candle_Standard");
    struct Wax {
        std::string_view across;
        int height;
    };
    // Indexed by the pick below, so both lists must keep the same order. The text is one row of
    // wax from left to right, and its length is the candle's width.
    constexpr Wax sizes[] = {{"02", 3}, {"8168", 4}, {"8168", 6}, {"801678", 7}, {"80156678", 16}, {"80156678", 11}};
    constexpr int smallest = 0, tallest = 4;
    const int size = words.pick({"_SSS", "_SS", "_S", "_M", "_LL", "_L"});
    const bool fire = words.pick({"_Standard", "_Fire"});
    // The smallest candle without fire has no layer word: the test comes first, so pick() is not
    // called and both layers are cut together.
    const unsigned layer = !fire && size == smallest         ? marks::all
                           : words.pick({"_Back", "_Front"}) ? marks::A
                                                             : marks::B;
    // The candle is centred and stands on the bottom row. For "_M", six marks and height 7 give
    // left 5 and top 9.
    const auto [across, height] = sizes[size];
    const int width = static_cast<int>(across.size()), left = 8 - width / 2, top = 16 - height;
    if (fire) {
        const Marks flame(width > 4 ? large_flame : small_flame, words.pick({"_1", "_2"}));
        Marks made;
        // The flame ends just above the rim: the large one is 5 high, so with top 9 it fills rows
        // 4 to 8.
        made.draw(flame, 6, top - flame.height);
        return words.done(made.cut(layer));
    }
    // Only the tallest candle has this word. Its "_Bottom" has more wax above it, so it gets
    // neither a bright rim nor drips.
    const bool covered = size == tallest && words.pick({"_Top", "_Bottom"});
    const auto mark_at = [&](int x, int y) {
        const char mark = y < top ? '.' : among(across, x - left);
        if (mark == '.' || size == smallest) return mark;
        if (mark == '8') return y == top && !covered ? '1' : mark;
        constexpr int drips[] = {1, 2, 1, 4, 1, 2, 3, 1};
        // A drip never passes half the height: with height 7, the drip of 4 stops after 3 rows.
        // The index stays within the eight drips because air has returned already and no candle is
        // wider than 8.
        if (!covered && y - top < std::min(drips[x - left], height / 2)) return '0';
        return y == 15 && size != tallest ? '7' : mark;
    };
    return words.done(pattern(mark_at).cut(layer));
}

// The great lantern of the thunder gate. Its upper hoop can be stood on.
Picture kaminarimon(std::string_view name) {
    Reader words(name, "Tile_Japanese_Object_Lantern_Kaminarimon");
    const auto mark_at = [](int x, int y) {
        const int side = std::min(x, 63 - x);
        if (y < 7 || y > 55) {
            // The lower hoop starts at 56 and has a row 7, which the upper one lacks. That row
            // alone gets the dashes of 'L'.
            const int row = y < 7 ? y : y - 56;
            if (side < 16) return '.';
            if (side == 16 || row == 0 || row >= 6) return row == 7 && x % 4 > 1 ? 'L' : 'H';
            if (row == 1 || row == 5) return x < 36 ? 'y' : 'Y';
            // Small diamonds, one in 8 pixels: four pixels wide in row 3, two wide in rows 2 and
            // 4.
            return std::abs(x % 8 - 3.5f) + std::abs(row - 3) < 2 ? 'y' : x < 28 ? 'M' : 'X';
        }
        const float from_middle = std::abs(y - 31) / 25.f;
        // Half the width of the paper: 29 at y 31, about 19.8 at y 7 and 55. The cube keeps the
        // sides steep around the middle. The body spans y 7 to 55, so the root never gets a
        // negative number.
        const float reach = 15 + 14 * std::sqrt(1 - from_middle * from_middle * from_middle),
                    share = (x - 31.5f) / reach;
        if (std::abs(share) > 1) return '.';
        if (std::abs(x - 31.5f) > reach - 1.3f || y == 7 || y == 55) return '8';
        const int tone = share > 0.7f ? 3 : share > 0.35f || share < -0.8f ? 2 : share > -0.45f ? 1 : 0;
        // Each third row moves one shade along, which makes the ribs. A share of 0.5 is tone 2:
        // '7' where y divides by 3, else '6'.
        return (y % 3 ? "0567" : "5678")[tone];
    };
    Picture made = pattern(64, 64, mark_at).cut(vermilion);
    write(made, "雷", 23, 32, 20, 'H');
    write(made, "門", 23, 32, 43, 'H');
    return words.done(made);
}

}  // namespace
}  // namespace japanese

void japanese_lights() {
    drawings(japanese::lanterns);
    recipe("Tile_Candle_Standard", japanese::candle);
    recipe("Tile_Japanese_Object_Lantern_Kaminarimon", japanese::kaminarimon);
}
