/*
 * Draws starfish, shells, seagrass and corals. Apart from the seagrass they are fixed texts of
 * marks: the name picks the text and sometimes the tones, and standing() sets it on the floor of
 * the cell. Back and front of a starfish or shell are separate pictures meant to lie over each
 * other, so a change to one text has to keep its place over the other. Seagrass is computed column
 * by column, because it has to move and to continue through a stack.
 */
#include "content/pictures/blocks/nature/nature.h"

// What lives at the shore and on the bed of a lake.
namespace {

// clang-format off
Picture starfish(std::string_view whole) {
    const Name_Words name{whole};
    // The colour in the name is not read here, so every starfish comes out grey. Back and front
    // texts have equal width and height and share one x, which keeps the white bumps on the arms.
    const Tones grey_tones{white, grey(235), grey(210), grey(190)};
    if (name.has("_Small")) return standing(name.has("_Back") ? R"(
        ...1...
        ...1...
        1112222
        .11222.
        ..222..
        .22.33.
        .2...3.)" : R"(
        .......
        ...1...
        .1.1.1.
        ..111..
        ..1.1..
        .......
        .......)", grey_tones, 5);
    return standing(name.has("_Back") ? R"(
        .....1.....
        ....112....
        ....112....
        11111222222
        .111112222.
        ..1112222..
        ...11222...
        ..1122223..
        ..122.233..
        .122...333.
        .22.....33.)" : R"(
        ...........
        .....1.....
        ...........
        .....1.....
        ..1.111.1..
        ....111....
        ....1.1....
        ...1...1...
        ...........
        ..1.....1..
        ...........)", grey_tones, 3);
}

// A scallop: two fans on a hinge. Open, it shows its inside and a pearl.
Picture seashell(std::string_view whole) {
    const Name_Words name{whole};
    const Tones tone{white, grey(240), grey(220), grey(200)};
    // Tested ahead of the step, so the inside looks the same at every step. The two rows of dots
    // under the back end it at y 13, while the single one under the front ends that at y 14.
    if (name.has("_Inside")) return standing(name.has("_Back") ? R"(
        ..11111..
        .1111111.
        .1122211.
        .1222221.
        ..22222..
        .........
        .........)" : R"(
        ...11....
        ..1112...
        ..1122...
        ...22....
        .........)", tone, 3);
    // Step 2 is the open shell and any other step the closed one. The open back has 10 rows and
    // the closed one 8, and since both stand on the floor, opening lifts the upper fan by two
    // units.
    const bool open = name.step() == 2;
    if (name.has("_Back")) return standing(open ? R"(
        ...1111...
        .11111111.
        1111111111
        1........1
        ..........
        ..........
        ..........
        2222222222
        .22222222.
        ...3333...)" : R"(
        ...1111...
        .11111111.
        1111111111
        1111111112
        1111111122
        2222222222
        .22222222.
        ...3333...)", tone, 3);
    return standing(open ? R"(
        ...1.1.1...
        .1.1.1.1...
        ...........
        ...........
        ...........
        ...........
        ..1.1.1.1..
        ...1.1.1...
        ...........)" : R"(
        ....1.1...
        ..1.1.1.1.
        ..1.1.1.1.
        ...1.1.1..
        ..........
        ..1.1.1...
        ..........)", tone, 3);
}
// clang-format on

// Ribbons that sway in a slow wave; the same wave runs through all cells of a stack.
Picture seagrass(std::string_view whole) {
    const Name_Words name{whole};
    const Tones green = tones("_Green_B");
    const bool still = name.ends("_Static");
    const Ends ends = still ? Ends{true, true} : vertical(whole);
    // The wave is as long as a cell is high, so y 15 of one cell runs on into y 0 of the next. A
    // step moves it by 4, and four steps bring it back to its start.
    static constexpr int sway[16] = {0, 0, 0, 1, 1, 1, 1, 0, 0, 0, 0, -1, -1, -1, -1, 0};
    Picture made(16, 16);
    const auto ribbon = [&](int x, int top, int phase, std::uint32_t light, std::uint32_t dark) {
        // Only a cell with a top end starts at the tip; the others are filled from y 0 to join the
        // cell above.
        for (int y = ends.top ? top : 0; y < 16; ++y) {
            const int bend = still ? 0 : sway[(y + phase + name.step() * 4) & 15];
            made.set(x + bend, y, light);
            // The dark column begins two units below the tip, which leaves the tip one unit wide.
            if (!ends.top || y > top + 1) made.set(x + bend + 1, y, dark);
        }
    };
    // With two columns and a bend of at most one, the ribbons stay within x 2 to 5, 10 to 13 and 6
    // to 9, so they never overlap. Different phases keep them from swaying as one.
    ribbon(3, still ? 10 : 5, 5, green.shade, green.edge);
    ribbon(11, still ? 11 : 6, 9, green.shade, green.edge);
    ribbon(7, still ? 8 : 2, 0, green.color, green.shade);
    return made;
}

// clang-format off
// Glowing corals are branched, the others are fans.
Picture coral(std::string_view whole) {
    const Name_Words name{whole};
    const Tones tone = tones(whole);
    // The full word decides, not the hue: a name with _Green_B is branched, while one with plain
    // _Green or _Green_A is a fan.
    for (const char* bright : {"_White", "_Yellow", "_Green_B", "_Greenblue", "_Blue_A", "_Blue_B"})
        if (name.has(bright)) return standing(R"(
            ......1.....
            .1....1...1.
            .1...12...1.
            .12..12..12.
            .12..12..12.
            ..2112.1122.
            1..1222223..
            12..2233...1
            .12..23...12
            ..2222312223
            ....2233333.
            .....2333...
            .....2334...
            ....223344..)", tone, 2);
    return standing(R"(
        ....11..22...
        .11.12.122.2.
        .12112112222.
        1122.22.23223
        .1222222232..
        112.22.22.223
        .1222222332..
        ..12.223.33..
        ...2222333...
        .....233.....
        .....234.....
        ....22344....)", tone, 1);
}
// clang-format on

}  // namespace

void nature_seaside() {
    recipe("Tile_Starfish", starfish, "Small Middle Right Left Back Front @");
    recipe("Tile_Seashell", seashell, "Small Right Left Inside Outside Back Front @ #");
    recipe("Tile_Seagrass", seagrass, "Green Static Single Top Middle Bottom #");
    recipe("Tile_Coral", coral, "@");
}
