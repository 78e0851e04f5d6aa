/*
 * Draws the signs of the room pages and registers them. Plain icons are looked up in the strips
 * under the name that was asked for, while on_ball sets a strip sign on a ball for the round
 * buttons. Join, Lock and Unlock are bare words in the strips, used as keys by on_ball and not as
 * picture names. The chat sign is fetched through ui_sign, and the smallest signs go straight to
 * grid.
 */
#include "content/pictures/ui/ui.h"

// The signs of the pages on which rooms are opened, found and kept.
namespace {

// clang-format off
constexpr Sign_Strip strips[] = {
    {"UI_Menu_Icon_Portal_Open UI_Menu_Icon_Portal_Join UI_Menu_Icon_Verify UI_Menu_Icon_Room", R"(
        ..DDDDD.... ....DDDDD.. ....DDD.... .....D.....
        .DdwwwWD... ...DdwwwWD. ....DyD.... ...DDeDD...
        DdwwwwwWD.. ..DdDDDDDWD ...DllyD... .DDeerrrDD.
        DdwWwWwWD.. ..DNNllllWD J.DllyyYD.J DRRRRRRRRRD
        DdwWwWNNN.. NNNNnNlllWD J.DlyyyYD.J DDfffffffDD
        DdywwwNnN.. NnnnngNllWD ..DlyyyYD.. .Df00f00fD.
        DdwwNNNgNNN NggggggNlWD .DlyyyyyYD. .Df0Hf0HfD.
        DdwWNnggggN NGGGGGNllWD DlyyyyyyYYD .DfffffffD.
        DdwWNNNgNNN NNNNGNlyyWD DDDDDDDDDDD .DfjjfppfD.
        DwWWWWNGN.. ..DNNyyyyWD ...DOOOD... .DsJJsPPsD.
        DDDDDDNNN.. ..DDDDDDDDD ....DDD.... .DDDDDDDDD.)"},
    {"UI_Menu_Icon_Tile_Edit UI_Menu_Icon_Explode UI_Network_Search Join", R"(
        ..DDDDDDD.. ........y.o ..DDDD..... ...........
        ..DnnnngD.. ......WW.l. .Dz0zzD.... .....#.....
        ..DgGgGgD.. ....XW..o.y Dz0zzzjD... .....##....
        ..DwwwwWD.. ..XXXXX.... DzzzzzjD... .....###...
        ..DwWwWWD.. .XmMXXXX... DzzzzjjD... .########..
        DDDDDDDDDDD Xm0MXXXXX.. DzzjjjjD... .#########.
        DeerrDzzjjD XMMXXXXXX.. .DjjjjDD... .########..
        DerrRDzjjJD XXXXXXXXH.. ..DDDDDwD.. .....###...
        DrrrRDjjjJD XXXXXXXHH.. ......DwWD. .....##....
        DrRRRDjJJJD .XXXXHHH... .......DwWD .....#.....
        DDDDDDDDDDD ..HHHHH.... ........DD. ...........)"},
    {"Lock Unlock", R"(
        ...DDDDD... .....DDDDD.
        ..DxxmmMD.. ....DxxmmMD
        ..DxDDDMD.. ....DxDDDMD
        ..DxD.DMD.. ....DxD.DMD
        .DDDDDDDDD. DDDDDDDDDDD
        .DllyyyyYD. DllyyyyYD..
        .DlyyDyyYD. DlyyDyyYD..
        .DyyyDyyYD. DyyyDyyYD..
        .DyyyDyyYD. DyyyDyyYD..
        .DYYYYYYYD. DYYYYYYYD..
        .DDDDDDDDD. DDDDDDDDD..)"},
};
// clang-format on

Picture on_ball(std::string_view sign, int size, std::string_view tones) {
    Picture made = ball(size, tones);
    // Centres a sign of 11 by 11: a ball of 15 gives 2, one of 21 gives 5. The size should be odd
    // and no less than 11, or the margins differ or the sign runs over the edge.
    made.draw(sign_in(strips, sign), (size - 11) / 2, (size - 11) / 2);
    return made;
}

}  // namespace

void ui_rooms() {
    // The first entry is a beginning and not a whole name; it serves both Portal_Open and
    // Portal_Join. So the lambda must look up its own name, the one asked for, and not the loop's,
    // which the strips do not hold.
    for (const char* name : {"UI_Menu_Icon_Portal_", "UI_Menu_Icon_Verify", "UI_Menu_Icon_Room",
                             "UI_Menu_Icon_Tile_Edit", "UI_Menu_Icon_Explode", "UI_Network_Search"})
        recipe(name, [](std::string_view name) { return sign_in(strips, name); });
    recipe("UI_Menu_Icon_Chat", [](std::string_view) { return ui_sign("UI_Gameplay_Chat"); });
    recipe("UI_Network_Join", [](std::string_view) { return on_ball("Join", 15, "ngGN"); });
    // Both states use a ball of 21, so the button keeps its size when one replaces the other; sign
    // and tones tell them apart.
    recipe("UI_Network_Multiplay_World_Create_Button_Lock",
           [](std::string_view) { return on_ball("Lock", 21, "zjJZ"); });
    recipe("UI_Network_Multiplay_World_Create_Button_Unlock",
           [](std::string_view) { return on_ball("Unlock", 21, "ngGN"); });
    // Drawn apart from the Lock in the strips, at 7 by 8 and without a ball, so a change to one
    // does not reach the other.
    grid("UI_Network_Lock", R"(
        ..DDD..
        .Dx.mD.
        .DD.DD.
        DllyyYD
        DlyDyYD
        DyyDyYD
        DYYYYYD
        .DDDDD.)");
    grid("UI_Network_Player", R"(
        ..DDD..
        .DfffD.
        .DffsD.
        ..DDD..
        .DjjjD.
        DjjjjJD
        DDDDDDD)");
    grid("UI_Network_Status", R"(
        ..555..
        .50015.
        5001125
        5011125
        5111225
        .52225.
        ..555..)");
}
