/*
 * Computes glass tiles from one measure, the distance of a pixel from the nearest free edge.
 * plane() and slope() derive that distance from the neighbours or joints in the name, and pane()
 * turns it into rim, white line or clear glass.
 */
#include "content/pictures/blocks/ink.h"
#include "content/pictures/blocks/pattern.h"

// Glass that the sky shows through, with a gleam, and a rim where it ends.
namespace {

// `inside` is how far a pixel lies from the nearest free edge.
Picture pane(auto inside) {
    Picture made(16, 16);
    for (int y = 0; y < 16; ++y)
        for (int x = 0; x < 16; ++x) {
            const int depth = inside(x, y);
            const bool gleam =
                (x + y == 10 && x > 2 && y > 2) || (x + y == 13 && x > 4 && y > 4) || (x + y == 23 && x > 10 && y > 10);
            // A negative depth is outside the glass and stays untouched.
            if (depth >= 0)
                made.set(x, y, depth == 0 ? 0xFFAC9CAA : depth == 1 ? white : gleam ? 0xE0FFFFFF : 0x78FFFFFF);
        }
    return made;
}

// Greater than any distance in a tile, which is 15 at most, so a joined edge never wins the
// minimum.
constexpr int far = 16;

Picture plane(std::string_view name) {
    const Neighbours to = ninebox(name);
    return pane([&](int x, int y) {
        const int right = 15 - x, below = 15 - y;
        // The corner terms matter where both edges are joined but the diagonal neighbour is
        // absent: max(x, y) is 0 at the corner pixel alone.
        return std::min({to.left ? far : x, to.right ? far : right, to.top ? far : y, to.bottom ? far : below,
                         to.top_left ? far : std::max(x, y), to.top_right ? far : std::max(right, y),
                         to.bottom_left ? far : std::max(x, below), to.bottom_right ? far : std::max(right, below)});
    });
}

Picture slope(std::string_view whole) {
    const std::size_t joint = whole.find("_Joint");
    const Name_Words corner{whole.substr(0, joint)}, joins{joint == whole.npos ? "" : whole.substr(joint)};
    // A bare "_Joint" joins both straight edges.
    const bool both = joins.ends("_Joint");
    const bool beside = both || joins.has("_Left") || joins.has("_Right");
    const bool upright = both || joins.has("_Top") || joins.has("_Bottom");
    return pane([&](int x, int y) {
        const int across = corner.has("_Left") ? x : 15 - x, down = corner.has("_Top") ? y : 15 - y;
        // The first term is negative beyond the diagonal.
        return std::min({across + down - 15, beside ? far : 15 - across, upright ? far : 15 - down});
    });
}

}  // namespace

void home_glass() {
    recipe("Tile_Glass_Border_Plane", plane, "Single Middle Space Top Bottom Left Right #");
    recipe("Tile_Glass_Border_Slope", slope, "Single Joint Top Bottom Left Right");
}
