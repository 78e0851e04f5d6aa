/*
 * Draws the drumstick, mallet and club from small letter grids, each outlined and set on a canvas
 * of one size, so that the same grip fits them all.
 */
#include "content/pictures/character/kit.h"

// What instruments are played with, upright. The hand closes round the stick six pixels below the picture's middle.
//     Player_Plus_<Drumstick|Mallet|Club>
namespace {

constexpr const char* drumstick = R"(
    dw
    dw
    .w
    dw
    dw
    dw
    dw
    dw
    dw
    dw
    wW
    wW
    wW
    wW)";

constexpr const char* mallet = R"(
    .er.
    errr
    rrrR
    .RR.
    .dw.
    .dw.
    .dw.
    .dw.
    .dw.
    .dw.
    .dw.
    .dw.
    .wW.
    .wW.)";

constexpr const char* club = R"(
    .dd.
    ddww
    ddww
    ddww
    ddww
    ddww
    ddww
    .dw.
    .dw.
    .dw.
    .rR.
    .rR.
    .rR.
    .rR.
    .rR.
    .wW.)";

Picture held_upright(const char* rows) {
    const Picture stick = figure::outlined(figure::flat(rows));
    // Centres the stick and leaves the last of the 20 rows free: the drumstick's 2 by 14 grid is 4
    // by 16 with its outline, so it starts at column 2, row 3.
    return figure::placed(stick, 8, 20, (8 - stick.width) / 2, 19 - stick.height);
}

}  // namespace

void stick_pictures() {
    recipe("Player_Plus_Drumstick", [](std::string_view) { return held_upright(drumstick); });
    recipe("Player_Plus_Mallet", [](std::string_view) { return held_upright(mallet); });
    recipe("Player_Plus_Club", [](std::string_view) { return held_upright(club); });
}
