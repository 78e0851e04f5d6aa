/*
 * Draws platforms and front stairs from a table, and side stairs in code, because a flight changes
 * with its place in the run. stair makes a slanting beam, closes its ends where the run stops,
 * lays four treads on it, and mirrors the result for the other direction before cutting out the
 * layer that the name asks for.
 */
#include "content/pictures/blocks/pattern.h"

// Boards to stand on, and stairs that one sees through.
namespace {

// Four treads on a beam. Where the run goes on, the beam reaches into the cell below; else it stands on a foot.
Picture stair(std::string_view whole) {
    const Name_Words name{whole};
    const bool joint = name.has("_Joint");
    // The beam rises to the right: depth counts across it from 0 to 4 and picks its tone. With a
    // joint there are four more rows, in which it narrows to the one unit at x = 0, y = 19.
    Marks made = pattern(16, joint ? 20 : 16, [](int x, int y) {
        const int depth = x + y - 15;
        return depth < 0 || depth > 4 ? '.' : "66678"[depth];
    });
    // Five units are the beam's full width in the bottom row, so this closes it exactly.
    if (!joint) made.box(0, 15, 5, 1, '8');
    if (name.has("_Single") || name.has("_Top")) made.box(15, 0, 1, 5, '8');
    const Marks tread("30000\n31111\n33333");
    // The treads start at x = 0, 3, 7 and 11 and are 5 wide. The shift of one makes the last end
    // at column 15, inside the cell; the first has no room to shift.
    for (int i = 0; i < 4; ++i) made.draw(tread, i * 4 - (i > 0), 12 - i * 4);
    // Mirroring comes last, so the steps above need to know just one direction.
    return (name.has("_Right") ? made.mirrored() : made).cut(back_or_front(whole));
}

// clang-format off
constexpr Drawing boards[] = {
    {.name = "Tile_Platform_Standard", .layers = TWO_LAYERS, .join = Drawing::Join::row, .ends = 1, .hangs = true,
     .rows = R"(
        3000000000000003
        3111211111111213
        8666666666666668
        8888888888888888
        ......8678......
        .......88.......)"},
    {.name = "Tile_Platform_Front", .layers = TWO_LAYERS, .join = Drawing::Join::row, .ends = 1, .hangs = true,
     .rows = R"(
        3000000000000003
        3111111111111113
        8888888888888888
        8666666666666668
        8660666666660668
        8666666666666668
        8777777777777778
        8888888888888888)"},
    {.name = "Tile_Platform_Bridge", .layers = TWO_LAYERS, .join = Drawing::Join::row, .ends = 1, .hangs = true,
     .rows = R"(
        3003000300030003
        3113111311131113
        8888888888888888
        86.....66.....68
        876...6776...678
        8.76.67..76.67.8
        8..767....767..8
        8666666666666668
        8888888888888888)"},
    {.name = "Tile_Stair_Front", .layers = TWO_LAYERS, .join = Drawing::Join::row, .ends = 2, .rows = R"(
        8600000000000068
        8611111111111168
        8688888888888868
        8677777777777768
        8600000000000068
        8611111111111168
        8688888888888868
        8677777777777768
        8600000000000068
        8611111111111168
        8688888888888868
        8677777777777768
        8600000000000068
        8611111111111168
        8688888888888868
        8677777777777768)"},
};
// clang-format on

}  // namespace

void home_platform() {
    // stair does not test for Middle or Bottom itself; it closes the upper end for Single and Top,
    // and the lower one wherever Joint is absent.
    for (const char* name : {"Tile_Stair_Left", "Tile_Stair_Right"})
        recipe(name, stair, "Back Front Single Top Middle Bottom Joint");
    drawings(boards);
}
