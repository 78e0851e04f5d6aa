/*
 * Draws benches, bins, lamps, swings, columns and pinwheels. What has a fixed shape is typed out
 * in `things`; the chains, the column and the pinwheel follow a rule for each pixel, which
 * pattern() runs over the cell before cut() turns the marks into a picture. park_things()
 * registers both kinds, and each recipe function reads its variant from the full name.
 */
#include <numbers>

#include "content/pictures/blocks/pattern.h"

// Seats are 6 units high, a swing's 3. One can stand on a bin and on the back of a bench.
namespace {

using namespace marks;
constexpr auto row = Drawing::Join::row;

// clang-format off
constexpr Drawing things[] = {
    {.name = "Tile_Bench_Plank", .layers = TWO_LAYERS, .join = row, .ends = 4, .half = true, .rows = R"(
        33333333
        30000000
        31111211
        33333333
        .68.....
        6688....)"},
    {.name = "Tile_Bench_Standard_A", .layers = TWO_LAYERS, .join = row, .ends = 4, .half = true, .rows = R"(
        .8888888
        .8000000
        .8611111
        .8888888
        ..68....
        .8888888
        .8000000
        .8611111
        .8888888
        ..68....
        88888888
        80000000
        88888888
        .8687777
        .868....
        .888....)"},
    {.name = "Tile_Bench_Standard_B", .layers = TWO_LAYERS, .join = row, .ends = 4, .half = true, .rows = R"(
        ..666666
        .6600000
        .6.23.23
        .6.13.13
        .6.13.13
        .6.13.13
        .6.13.13
        66.13.13
        6.600000
        6.633333
        66000000
        .6111111
        .6333333
        .66.....
        ..6.....
        666.....)"},
    {.name = "Tile_Bench_Standard_C", .layers = TWO_LAYERS, .join = row, .ends = 4, .half = true, .rows = R"(
        ..155555
        ..166666
        ..188888
        ..1.....
        ..155555
        ..166666
        .1188888
        1.1.....
        1.1.....
        .1155555
        .1666666
        .1888888
        .11.....
        .1.11111
        .1......
        11......)"},
    {.name = "Tile_Park_Bin", .layers = THREE_LAYERS(B, A, C), .half = true, .rows = R"(
        ..88888
        .800000
        8011111
        801::::
        801:|||
        801:|||
        8011111
        8888888
        .801111
        .801161
        .801161
        .801161
        .801161
        .801161
        .866666
        ..:::::)"},
    {.name = "Tile_Park_Lamp", .layers = THREE_LAYERS(C, A, B), .half = true, .rows = R"(
        ..:''
        :::::
        .:600
        .:600
        .:600
        ..:66
        ..:::
        ....:
        ...':
        ....:
        ....:
        ....:
        ....:
        ...':
        ...':
        ..:::)"},
    {.name = "Tile_Swing_Sit_Middle", .half = true, .rows = R"(
        3000000
        3111111
        .333333)"},
    {.name = "Tile_Swing_Sit_Back", .half = true, .rows = R"(
        ....... ..33333
        .300000 ..30000
        .300000 .300000
        .333333 .333333)"},
    {.name = "Tile_Swing_Sit_Front", .half = true, .rows = R"(
        ........ 30000000
        30000000 31111111
        32222222 .3222222
        .3333333 ..333333)"},
    {.name = "Tile_Pinwheel_Stick", .rows = R"(
        dW
        dW
        dW
        dW
        dW
        dW
        dW
        dW
        dW
        dW)"},
};
// clang-format on

// Two chains, which grow shorter as the seat rises.
Picture chains(std::string_view name) {
    // A top piece fills its cell, whatever its step. Below it the chains end higher with each
    // step: step 3 gives length 12, so rows 0 to 11.
    const int length = Name_Words{name}.has("_Top") ? 16 : 15 - Name_Words{name}.step();
    return pattern([&](int x, int y) {
               // Folding the cell at its middle makes both chains from one rule, in columns 1 and
               // 2 and in 13 and 14. The links repeat every 4 rows, so they go on unbroken into
               // the next cell.
               const int across = std::min(x, 15 - x);
               if (y >= length || across < 1 || across > 2) return '.';
               return (across == 1 ? "MmM." : "xMxM")[y % 4];
           })
        .cut();
}

// A fluted shaft with a capital at its free ends.
Picture column(std::string_view name) {
    // Each string needs 16 characters, as the pixel's column indexes it directly.
    constexpr const char* capital[] = {"6666666666666666", "6''''''''''''''6", "6'1'11111111'1'6", ".66666666666666."};
    constexpr const char* shaft = "..6'1'1'1'1'16..";
    // _Middle can also be the layer, as in Tile_Column_Middle_Top, so only the end of the name
    // tells the place. A foot is drawn for _Single alone: the capital upside down, with row 15
    // taking its first line.
    const bool top = !name.ends_with("_Middle"), bottom = name.ends_with("_Single");
    const Marks made = pattern([&](int x, int y) {
        if (top && y < 4) return capital[y][x];
        return bottom && y > 11 ? capital[15 - y][x] : shaft[x];
    });
    // The whole column is made for each of the three layers, and the cut keeps one set of marks.
    return made.cut(name.starts_with("Tile_Column_Back") ? B : name.starts_with("Tile_Column_Front") ? C : A);
}

// Four folded blades; a frame turns them by 30 degrees. Each has a hue's letters, from light to dark.
Picture pinwheel(std::string_view name) {
    constexpr struct {
        const char *word, *blades[4];
    } wheels[] = {
        {"_Color", {"erR", "lyY", "ngG", "ubB"}},  {"_Red", {"erR", "#xm", "erR", "#xm"}},
        {"_Orange", {"aoO", "lyY", "aoO", "lyY"}}, {"_Green", {"ngG", "#nn", "ngG", "#nn"}},
        {"_Blue", {"ubB", "#zj", "ubB", "#zj"}},   {"_Purple", {"vVI", "#iv", "vVI", "#iv"}},
        {"_Pink", {"pPK", "#kp", "pPK", "#kp"}},
    };
    constexpr float quarter = std::numbers::pi_v<float> / 2;
    // Steps count from 1, which is unturned; 2 is 30 degrees and 3 is 60. Step 4 would repeat the
    // shape with each blade's hue moved on by one.
    const float turned = (Name_Words{name}.step() - 1) * quarter / 3;
    for (const auto& [word, blades] : wheels) {
        if (!Name_Words{name}.has(word)) continue;
        return pattern(32, 32,
                       [&](int x, int y) {
                           const float right = x - 15.5f, down = y - 15.5f, out = std::hypot(right, down);
                           if (out < 2) return out < 1 ? 'y' : 'L';
                           // std::atan2 goes down to minus two quarters. Eight quarters more keep
                           // the sum positive for steps up to 18, as the remainder and the index
                           // below need, and being two full turns they leave the choice of blade
                           // unchanged.
                           const float round = std::atan2(down, right) - turned + 8 * quarter;
                           const float angle = std::fmod(round, quarter);
                           const float along = out * std::cos(angle), aside = out * std::sin(angle);
                           // A blade's own axes: the first test cuts its slanted outer edge, the
                           // second leaves a gap from about 58 degrees to the next blade.
                           if (along + aside * 1.1f > 13.5f || aside > along * 1.6f) return '.';
                           const bool edge = along + aside * 1.1f > 12 || aside < 1;
                           // With _Red at step 1, pixel 25, 17 has right 9.5 and down 1.5. That is
                           // blade 0, along 9.5 and aside 1.5; the sum 11.15 is short of the edge
                           // and along is past 6.5, so it takes the middle letter, r.
                           return blades[static_cast<int>(round / quarter) % 4][edge ? 2 : along < 6.5f ? 0 : 1];
                       })
            .cut();
    }
    return {};
}

}  // namespace

void park_things() {
    drawings(things);
    recipe("Tile_Swing_Rope", chains, "Top Bottom #");
    recipe("Tile_Column", column, "Back Middle Front Single Top");
    recipe("Tile_Pinwheel", pinwheel, "Color @ #");
}
