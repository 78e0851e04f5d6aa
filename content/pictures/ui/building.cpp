#include "content/pictures/ui/ui.h"

// Edit mode and the photo's page. The signs of their buttons stand with the others, in icons.cpp.
namespace {

// Light and dark by turns, to be seen on any ground. Each step moves it on by a quarter.
Picture dashes(std::string_view name) {
    const int shift = 2 * (name.back() - '1');
    Picture made(8, 4);
    for (int x = 0; x < made.width; ++x) made.box((x + shift) % made.width, 0, 1, 4, ink(x < 4 ? '#' : 'C'));
    return made;
}

}  // namespace

void ui_building() {
    recipe("UI_Gameplay_Edit_Dash_Line_", dashes);
    recipe("UI_Menu_Photo_Zoom", [](std::string_view) { return ui_sign("UI_Gameplay_Zoom"); });
    grid("UI_Menu_Photo_Save", R"(
        ....NNNNN....
        ....NngGN....
        ....NngGN....
        ..NNNngGNNN..
        ..NnnnggggN..
        ...NngggGN...
        DDD.NggGN.DDD
        DfD..NGN..DfD
        DfDDDDNDDDDfD
        DfffffffffffD
        DDDDDDDDDDDDD)");
}
