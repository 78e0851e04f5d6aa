#include <cmath>

#include "content/pictures/ui/toy.h"

// What surrounds tools and table games: the light behind them, the table, the buttons in the corner.
namespace {

using namespace form;

Picture cross(std::string_view) {
    Picture made(17, 18);
    solid(made, box(0, 0, 17, 18, 5), tones("erRE"), {1, 2});
    const Form sign = stroke({5.5f, 5.5f}, {11.5f, 11.5f}, 1.2f).paired(8.5f);
    fill(made, sign.moved(0, 1), ink('E'));
    fill(made, sign, ink('#'));
    return made;
}

Picture reset_button(std::string_view rest) {
    const int sunk = rest == "_Down";
    Picture made(19, 20);
    solid(made, box(0, 3, 19, 17, 7), tones("xmMX"), {1, 1});
    solid(made, box(1, sunk, 17, 18 - sunk, 7), {coat(0), coat(0), coat(0, 175), coat(0, 105)}, {0, 2 - sunk});
    return made;
}

// White beams that fade in steps, to be tinted.
Picture rays(std::string_view) {
    constexpr int radius = 112, beams = 14, steps = 8;
    Picture made(2 * radius, 2 * radius);
    for (int row = 0; row < made.height; ++row)
        for (int column = 0; column < made.width; ++column) {
            const float x = column + 0.5f - radius, y = row + 0.5f - radius;
            const int step = static_cast<int>(std::ceil(steps * (1 - std::hypot(x, y) / radius)));
            const bool core = step > steps - 2;  // where the beams would be thinner than pixels
            const std::uint32_t strength = core || std::cos(beams * std::atan2(y, x)) > 0 ? 31 : 19;
            if (step > 0) made.set(column, row, step * strength << 24 | 0xFFFFFF);
        }
    return made;
}

// A checked cloth that runs away from the eye. It is dim, so that toys of every colour stand out on it.
Picture table(std::string_view) {
    constexpr std::uint32_t checks[] = {0xFF8C6C9C, 0xFF7A5A8C, 0xFF684A7C}, night = 0xFF1E142C;
    constexpr float horizon = 70;  // above its far edge
    Picture made(480, 64);
    for (int row = 0; row < made.height; ++row)
        for (int column = 0; column < made.width; ++column) {
            const float x = column + 0.5f - made.width / 2, far = horizon / (horizon + row);
            const int across = static_cast<int>(std::abs(x) * far / 13 + 0.5f),
                      along = static_cast<int>(14 * far + 0.99f);
            const float dusk = std::min(std::floor(std::hypot(x, 2.f * (row - 24)) / 22) * 0.07f, 0.7f);
            made.set(column, row, mix(row == 1 ? 0xFFB496C0 : checks[across % 2 + along % 2], night, dusk));
        }
    made.box(0, 0, made.width, 1, night);
    return made;
}

}  // namespace

void ui_table_games() {
    recipe("UI_Rays", rays);
    recipe("UI_Gameplay_Table_Game_Table", table);
    toy("UI_Gameplay_Toy_Close", cross);
    toy("UI_Gameplay_Table_Game_Button_Reset_Button", reset_button);
    grid("UI_Gameplay_Table_Game_Reset", R"(
        ...####..#.
        ..########.
        .###...###.
        .##...####.
        .##........
        .##.....##.
        .###...###.
        ..#######..
        ...#####...)");
}
