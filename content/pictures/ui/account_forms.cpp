/*
 * Holds the small signs of the account pages as strips, in which several grids stand side by side
 * under a list of their names. The names and the columns follow the same order, and blanks part
 * the columns, so an empty pixel inside a grid has to be a dot. When a picture is asked for,
 * sign_in gets all the strips and the full name.
 */
#include "content/pictures/ui/ui.h"

// The signs of the account's first page, and the marks of its forms.
namespace {

// clang-format off
constexpr Sign_Strip strips[] = {
    {"UI_Menu_Icon_Friend_List UI_Menu_Icon_Friend_Verify UI_Menu_Icon_Friend_Blacklist", R"(
        ......DDD.. ..DDDD..... ..DDDD.....
        .....DfffD. .DffffD.LLL .DxxxxD....
        ..DDDDfffD. .DffffD.LlL .DxxxxD....
        .DfffDffsD. .DfffsD.LyL .DxxxmD....
        .DfffDDDD.. ..DDDD..LyL ..DDDDEEE..
        .DffsDjjjD. .DggggD.LyL .DMMMErrrE.
        ..DDDjjjjjD DggggggDLYL DMMMErrrrrE
        .DpppDjjjjD DggggggDLLL DMMME00000E
        DpppppDJJJD DGGGGGGDLyL DMMMERrrrRE
        DPPPPPDDDDD DDDDDDDDLLL DDDDDERRRE.
        DDDDDDD.... ........... ......EEE..)"},
    {"UI_Menu_Icon_Logout UI_Menu_Icon_Change_Email UI_Menu_Icon_Change_Password", R"(
        DDDDDDD.... DDDDDDDDD.. ......DDD..
        DdwwwWD.... Dm00000mD.. .....DllyD.
        DdzzzzEE... D0m000m0DD. ....DlyDyYD
        DdzzzzErE.. D00mrm0DppD ....DlDDDYD
        DdzEEEEerE. D0m000DlPD. ....DyyDyYD
        DdzEeeerrrE Dm000DlyYD. ...DlyyYYD.
        DdzERRRrRE. DxxxDlyYD.. ..DlyYDDD..
        DdnEEEERE.. DDDDfyYD... .DlyYD.....
        DdggggEE... ...DffD.... DlyYyyD....
        DdGGGWD.... ..DHDD..... DyYDYD.....
        DDDDDDD.... ..DD....... .DD.D......)"},
    {"UI_Menu_Account_Input_Field_True UI_Menu_Account_Input_Field_False", R"(
        ......55. .55...55.
        .....5005 5005.5005
        ....50015 501050015
        .5550015. .5100015.
        5005015.. ..50005..
        5100015.. .5001005.
        .51015... 500151005
        ..515.... 5115.5115
        ...5..... .55...55.)"},
    // The second is an eighth of a turn further.
    {"UI_Menu_Account_Input_Field_Loading_1 UI_Menu_Account_Input_Field_Loading_2", R"(
        ....DD.... ....WW....
        .WW.DD.ff. .ww.WW.DD.
        .WW....ff. .ww....DD.
        .......... ..........
        ww......ff dd......ff
        ww......ff dd......ff
        .......... ..........
        .dd....ff. .ss....ff.
        .dd.ss.ff. .ss.ff.ff.
        ....ss.... ....ff....)"},
};
// clang-format on

}  // namespace

void ui_account_forms() {
    // Two of these names are only beginnings: UI_Menu_Icon_Change_ stands for the email and
    // password signs, and UI_Menu_Account_Input_Field_ for four marks from two strips. The inner
    // name hides the loop's and is the one passed in with the request, so the lambda needs no
    // capture.
    for (const char* name : {"UI_Menu_Icon_Friend_List", "UI_Menu_Icon_Friend_Verify", "UI_Menu_Icon_Friend_Blacklist",
                             "UI_Menu_Icon_Logout", "UI_Menu_Icon_Change_", "UI_Menu_Account_Input_Field_"})
        recipe(name, [](std::string_view name) { return sign_in(strips, name); });
}
