/*
 * Computes walls, floors and panels pixel by pixel from the words of their names. Each recipe
 * passes a function of x and y to pattern(), which yields marks, and layer() then cuts the back or
 * the front out of them. Words for sides, corners, slopes and stairs decide where an edge is drawn
 * and where the tile is empty. Boards and timber repeat in steps that divide 16, so that
 * neighbouring tiles join without a break.
 */
#include "content/pictures/blocks/pattern.h"

// Siding, planks and floors. The back is whole, so that no seam of the front lets the sky through.
namespace {

Picture layer(std::string_view name, Marks made) {
    // Marks that belong to the front become '6' in the back, which closes the holes the front
    // would leave; the front itself keeps its gaps.
    if (back_or_front(name) == marks::B)
        std::ranges::replace_if(
            made.cells, [](char c) { return c >= '0' && c < '5'; }, '6');
    return made.cut(back_or_front(name));
}

char siding(int x, int y) {
    if (y % 4 == 3) return '7';
    // Nails alternate between columns 11 and 3 from board to board, one row below the lit edge.
    if (x == (y / 4 % 2 ? 3 : 11) && y % 4 == 1) return '6';  // a nail
    return y % 4 == 0 ? '0' : '1';
}

// The same boards as siding() with x and y exchanged.
char planks(int x, int y) {
    if (x % 4 == 3) return '7';
    if (y == (x / 4 % 2 ? 3 : 11) && x % 4 == 1) return '6';
    return x % 4 == 0 ? '0' : '1';
}

// The board along a slope, by how far a pixel lies inside it; 0 beyond the board.
char verge(int depth, bool underside) {
    if (depth < 0) return '.';
    // Beyond five pixels the answer is the null character, which callers test as false and then
    // draw the boards instead.
    return depth > 4 ? 0 : (underside ? "82167" : "80017")[depth];
}

constexpr int turned(int at, bool turn) { return turn ? 15 - at : at; }
// The top row of the step over a column: 12 for columns 0 to 3, then 8, 4 and 0, so stairs rise to
// the right until turned() mirrors them.
constexpr int tread_at(int x) { return 12 - x / 4 * 4; }

Picture plane(std::string_view whole) {
    const Name_Words name{whole};
    const bool upright = name.has("_Vertical");
    const Sides sides = upright ? Sides{} : horizontal(whole);
    const Ends ends = upright ? vertical(whole) : Ends{};
    // Leaves out the last word, Back or Front, which says nothing about corners.
    const Name_Words corners{whole.substr(0, whole.rfind('_'))};
    return layer(
        whole, pattern([&](int x, int y) {
            for (const auto word : {"_Top_Left", "_Top_Right", "_Bottom_Left", "_Bottom_Right"}) {
                if (!corners.has(word)) continue;
                const bool below = Name_Words{word}.has("_Bottom");
                // The 1 continues the board of the slope next door: there depth is across + down -
                // 15, so one row below its last the first pixel has depth 1. Depth is never
                // negative here, and a corner has no empty pixels.
                if (const char mark = verge(turned(x, Name_Words{word}.has("_Right")) + turned(y, below) + 1, below))
                    return mark;
            }
            // Horizontal boards end at the sides and upright ones at the top and bottom; the other
            // pair of edges is never marked.
            if ((sides.left && x == 0) || (sides.right && x == 15) || (ends.top && y == 0) || (ends.bottom && y == 15))
                return '8';
            return upright ? planks(x, y) : siding(x, y);
        }));
}

Picture slope(std::string_view whole) {
    const Name_Words name{whole};
    const bool upright = name.has("_Vertical"), hangs = name.has("_Top"), single = name.has("_Single");
    return layer(whole, pattern([&](int x, int y) {
                     const int across = turned(x, name.has("_Right")), down = turned(y, hangs);
                     // A stair counts down from its tread, a slope from the diagonal, where x + y
                     // is 15 in the unturned case.
                     const int depth = name.has("_Stair") ? down - tread_at(across) : across + down - 15;
                     if (depth < 0) return '.';
                     // Comes before the board of the slope, so that the edge of a single piece
                     // runs through to its tip.
                     if (single && (upright ? down : across) == 15) return '8';
                     if (name.has("_Slope") && verge(depth, hangs)) return verge(depth, hangs);
                     // The riser is the first column of a step and four pixels high, as the next
                     // tread lies four rows lower.
                     if (name.has("_Stair") && (depth == 0 || (depth < 4 && across % 4 == 0))) return '8';
                     return upright ? planks(x, y) : siding(x, y);
                 }));
}

Picture wall(std::string_view whole) {
    const Name_Words name{whole};
    // A corner may carry the word Slope or Stair, yet it is a full square and belongs to plane().
    return !name.has("_Corner") && (name.has("_Stair") || name.has("_Slope")) ? slope(whole) : plane(whole);
}

// What carries a floor: dark timber with a little grain.
char timber(int x, int y) {
    if (y % 8 == 7) return '7';
    // The lower beam has its grain shifted by 7, so streaks at columns 2 to 6 of row 5 appear at
    // 11 to 15 in row 13.
    const int along = (x + y / 8 * 7) % 16;
    return (y % 8 == 5 && along > 1 && along < 7) || (y % 8 == 2 && along > 9 && along < 13) ? '5' : '6';
}

Picture floor_top(std::string_view whole) {
    const Name_Words name{whole};
    // With no "_Slope" in the name, find() gives npos and the whole name is read.
    const Sides free = horizontal(whole.substr(0, whole.find("_Slope")));
    return layer(whole, pattern([&](int x, int y) {
                     if ((free.left && x == 0) || (free.right && x == 15)) return y < 3 ? '3' : '8';
                     // Four rows of floorboard over the timber, with a joint at column 9 that
                     // leaves the upper and lower edge unbroken.
                     if (y < 4) return x == 9 && y % 3 ? '2' : "0118"[y];
                     return y == 15 && name.has("_Bottom") ? '8' : timber(x, y);
                 }));
}

Picture floor_bottom(std::string_view whole) {
    const Name_Words name{after(whole, "Tile_Tile_Floor_Bottom")};
    const Ends free = vertical(whole);
    return layer(whole, pattern([&](int x, int y) {
                     if ((y == 15 && free.bottom) || (y == 0 && free.top && !name.has("_Corner"))) return '8';
                     return y % 8 == 3 && x == (y < 8 ? 3 : 11) ? '0' : timber(x, y);  // pegs
                 }));
}

Picture floor_stair(std::string_view whole) {
    const Name_Words name{whole};
    return layer(whole, pattern([&](int x, int y) {
                     const int across = turned(x, name.has("_Right")), depth = y - tread_at(across);
                     // Below zero lies the air above the step; the next four pixels are the tread
                     // and the rest is timber.
                     if (depth < 0) return '.';
                     if (across == 15 && depth < 3 && name.has("_Single")) return '3';
                     if (depth < 4) return across % 4 == 0 && depth % 3 ? '2' : "0118"[depth];
                     return y == 15 && name.has("_Bottom") ? '8' : timber(x, y);
                 }));
}

// A raised field of a size; it runs on where an end is not free.
char bevel(int x, int y, int width, int height, Sides sides = {true, true}, Ends ends = {true, true}) {
    // The dark edges are tested first, so they win at the corners they share with the light ones.
    if ((sides.right && x == width - 1) || (ends.bottom && y == height - 1)) return '8';
    if ((sides.left && x == 0) || (ends.top && y == 0)) return '0';
    return (sides.right && x == width - 2) || (ends.bottom && y == height - 2) ? '6' : '1';
}

Picture two(std::string_view name) {
    return layer(name, pattern([&](int x, int y) {
                     // Upright fields are 8 by 16 and closed at both sides, lying ones 16 by 8 and
                     // closed above and below. Only the long direction can run on into a
                     // neighbour.
                     return Name_Words{name}.has("_Vertical") ? bevel(x % 8, y, 8, 16, {true, true}, vertical(name))
                                                              : bevel(x, y % 8, 16, 8, horizontal(name));
                 }));
}

Picture four(std::string_view name) {
    return layer(name, pattern([](int x, int y) { return bevel(x % 8, y % 8, 8, 8); }));
}

Picture square(std::string_view name) {
    return layer(name, pattern([](int x, int y) {
                     if (std::min(x, y) < 4 || std::max(x, y) > 10) return bevel(x, y, 16, 16);
                     // The inner field, from 4 to 10 each way, is dark at the top left and light
                     // at the bottom right, the reverse of bevel(), so it looks sunk.
                     return x == 4 || y == 4 ? '7' : x == 10 || y == 10 ? '0' : '6';
                 }));
}

// clang-format off
constexpr Drawing battens[] = {
    {.name = "Tile_Batten_Horizontal", .join = Drawing::Join::row, .ends = 2, .lift = 5, .rows = R"(
        .33333333333333.
        3000000000000003
        3011211111121123
        3122222222222223
        .44444444444444.
        .~~~~~~~~~~~~~~.)"},
};
// clang-format on

}  // namespace

void home_frame() {
    // Horizontal and vertical walls share one recipe and one list of words, since wall() reads the
    // direction from the name.
    constexpr const char* walls = "Stair Slope Corner Top Bottom Left Right Middle Single Joint Back Front";
    constexpr const char* floors = "Slope Horizontal Corner Top Bottom Left Right Middle Single Joint Back Front";
    recipe("Tile_Tile_Horizontal", wall, walls);
    recipe("Tile_Tile_Vertical", wall, walls);
    recipe("Tile_Tile_Floor_Top", floor_top, floors);
    recipe("Tile_Tile_Floor_Bottom", floor_bottom, floors);
    recipe("Tile_Tile_Floor_Stair", floor_stair, floors);
    recipe("Tile_Tile_Two", two, "Horizontal Vertical Top Bottom Left Right Middle Single Back Front");
    recipe("Tile_Tile_Four", four, "Back Front");
    recipe("Tile_Tile_Square", square, "Back Front");
    drawings(battens);
}
