#include <cmath>

#include "content/pictures/blocks/drawing.h"
#include "content/pictures/blocks/names.h"

// The track is seen from above, like a toy's, and runs through the middle of its cells.
namespace {

// A point of a cell, as a stretch of track sees it.
struct Place {
    float along, across;
};

// Sleepers come every 4 units, so that they go on evenly from cell to cell.
char sleeper(Place at) {
    const float part = std::fmod(at.along, 4.f);
    return std::abs(at.across) > 6 || part < 1 || part >= 3 ? '.' : part < 2 ? 'w' : 'W';
}
char rail(Place at) {
    const float far = std::abs(at.across);
    return far < 2.9f || far >= 4.9f ? '.' : far < 3.9f ? 'x' : 'X';
}

// clang-format off
constexpr const char* buffer = R"(
    EEE
    ErE
    ErE
    E#E
    E#E
    ErE
    ErE
    E#E
    E#E
    ErE
    ErE
    EEE)";
constexpr const char* engine = R"(
    .EEEEEEE....--..
    EerrrrrrE..-##-.
    .EEEEEEE..HHHH..
    .NgzzzgN...HXH..
    .Ngz#zgN.Y.HXH..
    .NgzzzgNNNNNNNN.
    .NnnnnnNnnYnnnHl
    .NgggggNggYgggHy
    .NGGGGGNGGYGGGH.
    EEEEEEEEEEEEEEEE
    .HrrrH.HrH.HrHRE
    .HrmmmmmmmmmmH.E
    ..HHH...H...H...)";
constexpr const char* sign = R"(
    ..EEEEE..
    .EerrrrE.
    EerrrrrRE
    Er#####RE
    ErrrrrrRE
    .ErrrRRE.
    ..EEEEE..
    ...XmX...
    ...XmX...
    ...XmX...
    ...XmX...
    ...XmX...
    ..XXXXX..)";
// clang-format on

Picture rails(Neighbours to) {
    const int ways = to.top + to.bottom + to.left + to.right;
    const bool bend = ways == 2 && to.top != to.bottom, upright = (to.top || to.bottom) && !bend;
    const bool level = !bend && (to.left || to.right || !upright);
    Marks made;
    for (const auto piece : {sleeper, rail})
        for (int j = 0; j < 16; ++j)
            for (int i = 0; i < 16; ++i) {
                const float x = i + 0.5f, y = j + 0.5f;
                const auto put = [&](Place at) {
                    if (const char mark = piece(at); mark != '.') made.set(i, j, mark);
                };
                // A dead end reaches to its buffer, a branch to the rail that it meets.
                const int end = ways > 2 ? 11 : 3;
                if (upright && (to.top || j >= end) && (to.bottom || j < 16 - end)) put({y, x - 8});
                if (level && (to.left || i >= end) && (to.right || i < 16 - end)) put({x, y - 8});
                if (!bend) continue;
                const float dx = to.left ? x : 16 - x, dy = to.top ? y : 16 - y;
                put({std::atan2(dy, dx) * 7.64f, std::hypot(dx, dy) - 8});  // three sleepers in a quarter turn
            }
    return made.cut();
}

Picture track(std::string_view name) {
    const Neighbours to = joined_sides(name);
    Picture laid = rails(to);
    if (to.top + to.bottom + to.left + to.right > 1) return laid;
    const Picture stop = Marks(buffer).cut();
    const bool upright = to.top || to.bottom;
    if (upright) laid.draw(stop.turned(), 2, to.top ? 13 : 0);
    if (!upright && !to.left) laid.draw(stop, 0, 2);
    if (!upright && !to.right) laid.draw(stop, 13, 2);
    return laid;
}

// A stop has a platform and a sign; at a station the engine waits before them. Buffers would clutter both.
Picture halt(std::string_view whole) {
    const Name_Words name{whole};
    const bool middle = name.has("_Middle");
    const bool left = middle || name.has("_Right"), right = middle || name.has("_Left");
    Picture made = left || right ? rails({.left = left, .right = right}) : Picture(16, 16);
    Marks over;
    over.box(0, 13, 16, 3, 'M');
    over.box(1, 14, 14, 1, 'm');
    for (int x = 0; x < 16; ++x) over.set(x, 13, x % 4 < 2 ? 'y' : 'X');
    if (name.has("_Station")) over.draw(Marks(engine), 0, 0);
    else over.draw(Marks(sign), 4, 0);
    made.draw(over.cut(), 0, 0);
    return made;
}

}  // namespace

void tourist_train() {
    recipe("Tile_Tourist_Train_Track", track, "Single Middle Top Bottom Left Right");
    recipe("Tile_Tourist_Train_Station", halt, "Single Middle Left Right");
    recipe("Tile_Tourist_Train_Stop", halt, "Single Middle Left Right");
}
