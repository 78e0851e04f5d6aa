/*
 * Draws one layer of clothing for the upper body, on a canvas of 24 × 16. torso takes the view off
 * the name, finds the decal, and copies its grid column by column in the order that columns gives
 * for that view. The cloth is then clipped to the shape of the trunk and outlined only outside it,
 * so that layers can be stacked without lines between them. An unknown decal gives an empty
 * picture, while neck has a drawing for whatever kind it gets.
 */
#include "content/pictures/character/clothes/clothes.h"

// Tops are decals of ten pixels' width, wrapped round one torso. Up to five lie over each other, each in its tint.
namespace figure {

namespace {

struct Decal {
    std::string_view name;
    int row;           // 0 is under the chin, 5 the belt
    // Each row is ten columns of front, one blank and ten of back, so the back starts at column
    // 11. The blank has to stay: columns counts on it, and no view shows it.
    const char* rows;  // from the front, and from behind
};

// clang-format off
constexpr Decal decals[] = {
    {"Clavicle", 0, R"(
        .22222222. .11111111.
        1000000000 1000000000
        1000000000 1000110000
        1000000000 1000110000
        1000220000 1000000000
        1000000000 1000000000)"},
    {"Clavicle_Dark", 1, R"(
        .111..111. 1111111111)"},
    {"Full", 0, R"(
        .12222221. .11111111.
        1111111101 1111111101
        1111111101 1111111101
        1111111111 1111111111
        1111111111 1111111111
        1111111111 1111111111)"},
    {"Upper", 0, R"(
        .12222221. .11111111.
        1111111101 1111111101
        2222222222 2222222222)"},
    {"Lower", 2, R"(
        0000110000 ..........
        1111111111 0000000000
        1111111111 1111111111
        1111111111 1111111111)"},
    {"Shirt", 0, R"(
        .12....21. .11222211.
        1112..2101 1111111101
        1111221101 1111111101
        1111111111 1111111111
        1111111111 1111111111
        2222222222 2222222222)"},
    {"Shirt_Upper", 0, R"(
        .12....21. .11222211.
        1112222101 1111111101
        1111111101 1111111101
        2222222222 2222222222)"},
    {"Waistcoat", 0, R"(
        ..1....1.. ..111111..
        .110..011. .11111111.
        1111..1111 1111111111
        1111031111 1111111111
        1111111111 1122222211
        2222132222 2222222222)"},
    {"Coat", 0, R"(
        .10....01. .00000000.
        1120..0211 1222222221
        1112..2111 1111111101
        1110..0111 1111211111
        1331..1331 1111211111
        1111..1111 1111211111)"},
    {"Collar", 0, R"(
        .000..000. .00000000.
        ..12..21.. ..111111..
        .......... ..222222..)"},
    {"Camisole", 0, R"(
        ..1....1.. ..1....1..
        ..1....1.. ...1..1...
        ..300003.. ....11....
        ..112211.. ..111111..
        1111111111 1111111111
        1111111111 1111111111)"},
    {"Tie_Upper", 0, R"(
        ....22.... ..........
        ....10.... ..........
        ....11.... ..........
        ....11.... ..........
        ....22.... ..........)"},
    {"Tie_Lower", 1, R"(
        ....22.... ..........
        ....10.... ..........
        ....11.... ..........
        ....11.... ..........
        ....22.... ..........)"},
    {"Bowtie_Upper", 0, R"(
        ..00..00.. ..........
        ..112211.. ..........
        ..2....2.. ..........)"},
    {"Bowtie_Lower", 1, R"(
        ..002200.. ..........
        ...1111... ..........
        ...2..2... ..........)"},
    {"Poloneck", 0, R"(
        .10000001. .10000001.
        ...2222... ..222222..)"},
    {"Robe", 0, R"(
        .10....01. .00000000.
        1120..0211 1122222211
        1112002101 1111111101
        1110211111 1111211111
        1102111111 1111211111
        1102111111 1111211111)"},
    {"Bikini", 1, R"(
        ..1....1.. ...1..1...
        1101221011 1111001111
        .222..222. ....22....)"},
    {"Belt_Standard", 5, R"(
        1111110011 1111110011)"},
    {"Belt_Buckle", 5, R"(
        ....00.... ..........
        ....22.... ..........)"},
    {"Belt_Thin", 3, R"(
        1111110011 1111110011)"},
    {"Belt_Rope_Side", 3, R"(
        ......00.. ..........
        ......12.. ..........
        .....1.1.. ..........
        .....1.1.. ..........
        .....2.1.. ..........
        .......2.. ..........)"},
    {"Kimono_Belt", 3, R"(
        0000000000 0000000000
        1111111111 1111111111
        2222222222 2222222222)"},
    {"Kimono_Bowknot", 4, R"(
        ..110011.. ..........
        ....22.... ..........)"},
    {"Scarf", 0, R"(
        1100000011 1100000011
        2211111122 2211111122
        ..322213.. ..333333..
        .....110.. ..........
        .....110.. ..........
        .....2.2.. ..........)"},
    {"Neckerchief", 0, R"(
        .11000011. .11111111.
        ..211112.. ..........
        ...2112... ..........
        ....22.... ..........)"},
    {"Cape", 0, R"(
        1111001111 1111111111
        22......22 2222222222)"},
    {"Oxygen_Tank", 0, R"(
        ..1....1.. ..1....1..
        ..1....1.. ..1....1..
        ..110011.. ..111111..
        ..1....1.. ..1....1..
        ..2....2.. ..2....2..)"},
    {"Among_Us", 2, R"(
        ..000000.. ..2....2..
        ..0r0b33.. ..2....2..
        ..222222.. ..2....2..)"},
    {"Hide_Standard", 0, R"(
        .110...... ......011.
        11110..... .....01111
        1111100... ...0011111
        1111111000 0001111111
        1111111111 1111111111
        1111111111 1111111111)"},
    {"Hide_Speckle", 1, R"(
        ..1....... .......1..
        .......... ..........
        .1..11.... ....11..1.
        .......1.. ..1.......
        ...1...... ......1...)"},
    {"Skeleton", 0, R"(
        ....11.... ....11....
        .00011000. .00011000.
        ....11.... ....22....
        .11111111. .11111111.
        ....22.... ....22....
        ....11.... ....11....)"},
};
// clang-format on

constexpr int width = 10, height = 6, behind = width + 1;  // where the back begins in a grid
constexpr int chin = 5;                                    // the torso's first row on the canvas

// The columns of a grid that a view shows, from left to right.
std::vector<int> columns(View view) {
    switch (view) {
        case View::front: return {0, 1, 2, 3, 4, 5, 6, 7, 8, 9};
        // The body turns a little to the right: column 0 is shown twice and column 8 is skipped,
        // which moves the middle of the front one pixel over and keeps the width at ten.
        case View::standard: return {0, 0, 1, 2, 3, 4, 5, 6, 7, 9};
        // The last columns of the back run straight into the first of the front, as both lie on
        // the same side of the body. The front's middle, column 4, becomes the right edge. Only
        // eight columns are shown, so the torso is narrower.
        case View::side: return {behind + 6, behind + 8, behind + 9, 0, 1, 2, 3, 4};
        default: return {11, 12, 13, 14, 15, 16, 17, 18, 19, 20};
    }
}

}  // namespace

Picture torso(std::string_view name) {
    // The view has to come off before the lookup, as the table knows the names without it.
    const std::vector<int> shown = columns(take_view(name));
    const Decal* decal = named(decals, name);
    if (!decal) return {};
    const Picture grid = flat(decal->rows);
    // Centres the torso on the canvas: ten columns start at 12 - 5 = 7, eight at 8.
    const int across = static_cast<int>(shown.size()), start = 12 - across / 2;

    Picture cloth(24, 16), trunk(24, 16);
    trunk.box(start + 1, chin, across - 2, 1, base);  // round shoulders
    // With height + 4 = 10 rows from row 6, the trunk reaches the bottom of the canvas, so decals
    // that hang below the belt, such as Belt_Rope_Side, aren't cut off.
    trunk.box(start, chin + 1, across, height + 4, base);
    for (int y = 0; y < grid.height; ++y)
        for (int x = 0; x < across; ++x) {
            // The grids leave the shoulders' corners out; in a turned view these come to lie inside.
            const int column = shown[x] % behind, corner = (column == 0) - (column == width - 1);
            // In the top row, column 0 reads its neighbour 1 and column 9 reads 8. In the side
            // view the back's column 9 and the front's column 0 meet in the middle of the
            // shoulder, and their empty corners would leave a hole there. Where a corner does lie
            // at the edge, clipping to the trunk takes the extra pixel off again.
            const std::uint32_t pixel = grid.get(shown[x] + (decal->row + y == 0 ? corner : 0), y);
            // The left edge is darkened, but only where it has the base tone; other tones and gaps
            // stay as drawn.
            cloth.set(start + x, chin + decal->row + y, x == 0 && pixel == base ? shade : pixel);
        }
    cloth = clipped(cloth, trunk);

    // A layer has an outline only where it reaches the edge of the torso.
    Picture made = cut(rimmed(cloth), trunk);
    // The cut takes away all that lies on the trunk, the cloth with it, and leaves the rim
    // outside. So the cloth is drawn once more, now without lines round its inner edges.
    made.draw(cloth, 0, 0);
    return made;
}

// It fills any neckline, with the shadow of the chin on it.
Picture neck(std::string_view kind) {
    // Bare skin has its own tones; each other kind shares the second set.
    return half(kind == "Skin" ? "4222\n4222\n2222\n1111" : "4111\n4111\n1111\n1000");
}

}  // namespace figure
