/*
 * Supplies the icons for the melody menus, the melody lists and the melody editor. ui_melody_menus
 * ties each group of names to a function that cuts off the group's prefix and looks up the rest in
 * that group's strips. Where a sign exists elsewhere it is fetched from there instead of drawn
 * twice, and a downward sign without a drawing is made by flipping its upward twin.
 */
#include "content/pictures/ui/ui.h"

// The signs of the melody menus, of their lists and of the editor.
namespace {

// clang-format off
constexpr Sign_Strip menu_Signs[] = {
    {"Melody_Note Write Arrange", R"(
        ....DDDDDDD .......DDD. ..D........
        ...DiivvvvD ......DkppD .DnD...DDD.
        ...DvvvvvVD .....DxmpPD DnggD..DoD.
        ...DvDDDDVD ....DlymMD. DDgDD..DoD.
        ...DvD..DVD ...DlyYDD.. .DgD...DoD.
        ...DvD..DVD ..DlyYD.... .DgD...DoD.
        .DDDvDDDDVD .DlyYD..... .DgD...DoD.
        DiivvDiivVD DfsYD...... .DgD..DDoDD
        DivvVDivvVD DffD....... .DGD..DaoOD
        DvVVDDvVVD. DHD..DDDDDD .DDD...DOD.
        .DDD..DDD.. DD......... ........D..)"},
    {"Copy Melody_Reference", R"(
        DDDDDDDD... ...........
        DzzzzzzD... .DDDD.DDDD.
        DzzDDDDDDDD D0000D0000D
        DzzD000000D D0mm0m00H0D
        DzzD000HH0D D0000m00HHD
        DzzD000H00D D0mm0m00H0D
        DzzD000H00D D0000m0HH0D
        DjjD0HHH00D D0mm0m0HH0D
        DDDD0HHH00D DxxxxmxxxxD
        ...DxxxxxxD DrrrrRrrrrD
        ...DDDDDDDD .DDDDDDDDD.)"},
};

// Names here are what is left after the list prefix. The entries that list_sign borrows are left
// out, because it would find the borrowed sign first and never reach a drawing here.
constexpr Sign_Strip list_Signs[] = {
    {"Icon_Play Icon_Demo", R"(
        ...NNNNN... ...UUUUU...
        .NNnnnggNN. .UUuuubbUU.
        .NngggggGN. .Uubbb00BU.
        Nngg0ggggGN Uubbbb0b0BU
        Nngg00gggGN Uubbbb0bbBU
        Nngg000ggGN Uubbbb0bbBU
        Nggg00gggGN Ubbb000bbBU
        Nggg0gggGGN Ubbb000bBBU
        .NgggggGGN. .UbbbbbBBU.
        .NNGGGGGNN. .UUBBBBBUU.
        ...NNNNN... ...UUUUU...)"},
    {"Number", R"(
        ..DDDDD
        ..DDDDD
        ..D...D
        ..D...D
        DDD.DDD
        DDD.DDD)"},
};

// The time and tone buttons have only their Up form, so a change to one also changes its Down
// twin. Track_Key_Arrow_Down is drawn separately because its colours differ from those of the
// upward arrow.
constexpr Sign_Strip editor_Signs[] = {
    {"Btn_Undo Btn_Save Btn_Test Btn_Close Title_Pen", R"(
        ...D..... UUUUUUUU. .NN...... ......... ......kp.
        ..DD..... Ub000bbbU .NnNN.... .RR...RR. .....xppP
        .DDDDDD.. Ub000UbbU .NnggNN.. .RRR.RRR. ....lymP.
        DDDDDDDD. UbbbbbbbU .NngggGN. ..RRRRR.. ...lyYM..
        .DDD..DDD UbxxxxxbU .NggggGGN ...RRR... ..lyY....
        ..DD...DD Ub00000bU .NggGGGN. ..RRRRR.. .lyY.....
        ...D...DD Ub0mmm0bU .NgGGNN.. .RRR.RRR. .fY......
        ......DD. UB00000BU .NGNN.... .RR...RR. ff.......
        ....DDD.. UUUUUUUUU .NN...... ......... .........)"},
    {"Btn_Cut Btn_Copy Btn_Paste", R"(
        .M.....M. DDDDDD... ...DDD...
        .mM...Mm. DzzzzD... DDDxmxDDD
        ..mM.Mm.. DzzDDDDDD DwDDDDDwD
        ...mMm... DzzD0000D Dw00000wD
        ....X.... DzzD0mm0D Dw0mmm0wD
        .RRR.RRR. DjjD0000D Dw00000wD
        R..R.R..R DDDD0mm0D Dw0mm00wD
        R..R.R..R ...DxxxxD DWxxxxxWD
        .RR...RR. ...DDDDDD DDDDDDDDD)"},
    {"Btn_Move Btn_Skip Btn_Zoom", R"(
        .D.... ........ .DDD...
        .DD... D...D... Dz0zD..
        .DDD.. DD..DD.. DzzzD..
        .DDDD. DDD.DDD. DzzjD..
        .DDDDD DDDDDDDD .DDDD..
        .DDDD. DDD.DDD. ....DD.
        .DDD.. DD..DD.. .....DD
        .DD... D...D... .......
        .D.... ........ .......)"},
    {"Btn_Slower Btn_Faster Btn_Time_Large_Up Btn_Time_Small_Up", R"(
        ..... ..D.. ....DD.... ......
        ..... ..D.. ...DDDD... ..DD..
        DDDDD DDDDD ..DDDDDD.. .DDDD.
        ..... ..D.. .DDDDDDDD. DDDDDD
        ..... ..D.. DDDDDDDDDD ......)"},
    {"Btn_Tone_Up", R"(
        .....DD.....
        ....DllD....
        ...DlyyyD...
        ..DlyyyyyD..
        .DlyyyyyyYD.
        DDDDyyyYDDDD
        ...DyyyYD...
        ...DYYYYD...
        ...DDDDDD...)"},
    {"Track_Key_Wht Track_Key_Blk", R"(
        ..XXXXXXXX.. ..HHHHHHHH..
        .X00000000X. .HMMMMMMMMH.
        X0000000000X HMXXXXXXXXXH
        X0000000000X HXXXXXXXXXXH
        X0000000000X HXXXXXXXXXXH
        X0000000000X HXXXXXXXXXXH
        X0000000000X HXXXXXXXXXXH
        X0000000000X HXXXXXXXXXXH
        Xx00000000xX HXXXXXXXXXXH
        .XxxxxxxxxX. .HXXXXXXXXH.
        ..XXXXXXXX.. ..HHHHHHHH..)"},
    {"Track_Key_Arrow_Up Track_Key_Arrow_Down", R"(
        ...EE... UUUUUUUU
        ..ErrE.. .UjjjjU.
        .ErrrrE. ..UjjU..
        EEEEEEEE ...UU...)"},
};
// clang-format on

constexpr std::string_view menu = "UI_Menu_Icon_", list = "UI_Menu_Melody_List_", editor = "Melody_Editor_";

Picture menu_sign(std::string_view name) {
    // This has to come before the lookup, since menu_Signs has no play sign. The melody menu shows
    // the same picture as the instrument's play button.
    if (name.ends_with("Melody_Play")) return instrument_sign("UI_Gameplay_Instrument_Play");
    // "UI_Menu_Icon_Melody_Note" is looked up as "Melody_Note". The name has to begin with the
    // menu prefix, as the names registered below do; substr throws if the name is shorter than
    // that.
    return sign_in(menu_Signs, name.substr(menu.size()));
}

// A list that changes melodies shows the sign of the button that led to it.
Picture list_sign(std::string_view name) {
    // The first of each pair is the list's own name, without its prefix, and the second the menu
    // icon's name, without its prefix.
    constexpr std::pair<std::string_view, std::string_view> borrowed[] = {{"Icon_Compose", "Write"},
                                                                          {"Icon_Arrange", "Arrange"},
                                                                          {"Icon_Copy", "Copy"},
                                                                          {"Icon_Delete", "Trash_Can"},
                                                                          {"Icon_Reference", "Melody_Reference"}};
    // Only the local view is shortened. The name must be at least as long as the prefix, which
    // holds for names that match the entry in ui_melody_menus.
    name.remove_prefix(list.size());
    // "Icon_Compose" becomes "UI_Menu_Icon_Write" and is fetched as a finished picture by its full
    // name. Going through picture rather than menu_Signs matters for "Trash_Can", which has no
    // column in this file's strips.
    for (const auto& [own, other] : borrowed)
        if (own == name) return picture(picture_id(std::string(menu).append(other)));
    return sign_in(list_Signs, name);
}

// What points down and has no drawing of its own is its twin, upside down.
Picture editor_sign(std::string_view name) {
    name.remove_prefix(editor.size());
    const Picture own = sign_in(editor_Signs, name);
    // A drawing of its own always wins, so Track_Key_Arrow_Down is never flipped. A missing name
    // that does not end in "Down" returns the empty picture.
    if (own || !name.ends_with("Down")) return own;
    // Takes off the 4 letters of "Down" and adds "Up": "Btn_Tone_Down" shows "Btn_Tone_Up" upside
    // down.
    return sign_in(editor_Signs, std::string(name.substr(0, name.size() - 4)) + "Up").flipped();
}

}  // namespace

void ui_melody_menus() {
    // The bare prefix "UI_Menu_Icon_" would be too wide, as the instruments' icons begin with it
    // too. The Melody_ entry covers the note, the reference and the play sign.
    for (const char* name : {"UI_Menu_Icon_Melody_", "UI_Menu_Icon_Write", "UI_Menu_Icon_Arrange", "UI_Menu_Icon_Copy"})
        recipe(name, menu_sign);
    // data() ends in a null character here only because the views cover whole literals; a view cut
    // from a longer text would pass on the rest as well.
    recipe(list.data(), list_sign);
    recipe(editor.data(), editor_sign);
}
