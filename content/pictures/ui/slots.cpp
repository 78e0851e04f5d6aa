/*
 * Makes the parts of the toolbar and the catalogue slots with their small marks. toolbar cuts the
 * name down to its last word and chooses by it: a long board, an empty slot, a bare sign, or a
 * sign on a round plate through on_board. One slot drawing serves both the toolbar and the menu.
 */
#include "content/pictures/ui/ui.h"

// The toolbar, and the slots of catalogues with the signs at their corners.
namespace {

// Sunk into its board. Pale sky behind it, on which both white and dark things can be seen.
Picture slot(std::string_view) {
    Picture made(16, 16);
    // Two crossed boxes leave out the four corner pixels, which rounds the square. The sky then
    // covers all but a border of one pixel.
    made.box(1, 0, 14, 16, ink('D'));
    made.box(0, 1, 16, 14, ink('D'));
    made.box(1, 1, 14, 14, 0xFFB4D6E4);
    made.box(1, 1, 14, 1, 0xFF8FB4C8);
    return made;
}

Picture on_board(std::string_view name) {
    Picture made(15, 15);
    made.ellipse(7.5f, 7.5f, 7.5f, 7.5f, ink('W'));
    made.ellipse(7.5f, 7.5f, 6.9f, 6.9f, ink('f'));
    made.draw(ui_sign(name), 2, 2);
    return made;
}

Picture toolbar(std::string_view name) {
    name.remove_prefix(name.rfind('_') + 1);
    if (name == "Bg") return picture(picture_id("UI_Board_130x20"));
    if (name == "Slot") return slot(name);
    if (name == "Handheld") return on_board("");
    if (name == "Hand") return ui_sign("UI_Gameplay_Hand");
    // The string is built because a literal and a string_view cannot be joined with +. It lives
    // until on_board has returned, so the view of it stays valid.
    if (name == "Dressing" || name == "Dropper" || name == "Eraser")
        return on_board("UI_Gameplay_" + std::string(name));
    return {};
}

}  // namespace

void ui_slots() {
    recipe("UI_Gameplay_Toolbar_", toolbar);
    // The exact test keeps a longer name, such as UI_Menu_Slot_Mark, from getting the plain slot;
    // here it would get an empty Picture.
    recipe("UI_Menu_Slot", [](std::string_view name) { return name == "UI_Menu_Slot" ? slot(name) : Picture{}; });
    grid("UI_Gameplay_Toolbar_Empty", R"(
        ..##..
        ..##..
        ######
        ######
        ..##..
        ..##..)");
    grid("UI_Gameplay_Toolbar_Hide", R"(
        D....
        DD...
        DfD..
        DffD.
        DfffD
        DfsD.
        DsD..
        DD...
        D....)");
    grid("UI_Menu_Slot_Mark", R"(
        .EEEEE.
        Eer#rRE
        Err#rRE
        Err#rRE
        ErrrrRE
        ERR#RRE
        .EEEEE.)");
    grid("UI_Menu_Slot_Lock", R"(
        ..XXX..
        .XxxxX.
        .XxXxX.
        DDDDDDD
        DlyyyYD
        DyyDyYD
        DYYYYYD
        .DDDDD.)");
    grid("UI_Menu_Slot_Expand", R"(
        .....A
        ....AA
        ...AlA
        ..AlyA
        .AlyYA
        AAAAAA)");
    // The last row has no D at its ends, so the tongue is open towards what lies below it.
    grid("UI_Menu_Tab_Tongue", R"(
        .....DD.....
        ....DffD....
        ...DffffD...
        ..DffffffD..
        .DffffffffD.
        DffffffffffD
        ffffffffffff)");
    grid("UI_Menu_Slot_Price", R"(
        .KKKKKKKKKKKKKK.
        KPPPPPPPPPPPPPPK
        KPPPPPPPPPPPPPPK
        KPPPPPPPPPPPPPPK
        KPPPPPPPPPPPPPPK
        KPPPPPPPPPPPPPPK
        .KKKKKKKKKKKKKK.)");
}
