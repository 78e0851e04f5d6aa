#include "content/pictures/ui/toy.h"

// The buttons in the corner of tools and table games.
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

}  // namespace

void ui_table_games() {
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
