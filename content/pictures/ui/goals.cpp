/*
 * Supplies small signs drawn as rows of letters, and the round marks of a goal. ui_goals registers
 * them by name: the menu signs are looked up in signs by their full name, while mark lays one of
 * the two unregistered signs, Note or Tick, on a ball. In a strip the names stand in the same
 * order as the columns of its drawing, so a sign and its name must be moved together.
 */
#include "content/pictures/ui/ui.h"

// The marks of a goal that is open or reached, and the signs of its page.
namespace {

// clang-format off
constexpr Sign_Strip signs[] = {
    {"UI_Menu_Icon_Moon UI_Menu_Icon_Rain UI_Menu_Icon_Face_To_Face UI_Menu_Icon_Tree", R"(
        .UUUUUUUUUUU. ....XXXX..... ............. ....NNNNN....
        UUUUlllUUUUUU ...X####X.XX. .DDDD...DDDD. ..NNnngggNN..
        UUllyUUUUU#UU .XX######X##X DoooOD.DCccCD .NnnnggggggN.
        UUlyUUUUU###U X##########xX DoffsD.DsfcCD NnnggggnggGGN
        UllyUUUUUU#UU X#x######xxmX DfDfDD.DDfDfD NnggggnnggGGN
        UllyUUUUUUUUU XxxxxxxxxxmmX DffffD.DffffD NggggggggGGGN
        UllyyUUUUUUUU .XXXXXXXXXXX. .DssD...DssD. NGgggGggGGGGN
        UllyyUUUUUUUU ...b...b...b. .DDDD...DDDD. .NGGGGGGGGGN.
        UUlyyyUUUyYUU ..bB..bB..bB. DrrrRDDDbbbBD ..NNNGGGNNN..
        UUyyyyyyyYYUU ..B...B...B.. DrrrffDffbbBD ....DwwWD....
        UUUYyyyyYYUUU ....b...b.... DrrRDDDDDbbBD ....DwwWD....
        UUUUUYYYUUUUU ...bB..bB.... DRRRD...DBBBD ...DwwwWWD...
        .UUUUUUUUUUU. ...B...B..... DDDDD...DDDDD ...DDDDDDD...)"},
    {"Note Tick UI_Explore_Button_Another", R"(
        ....###.... ........... ...fffff.f.
        ....###.... .........## ..ffffffff.
        ....###.... ........### .fff...fff.
        ....###.... .......###. .ff...ffff.
        ....###.... ##....###.. .ff........
        ....###.... ###..###... .ff........
        .....#..... .######.... .ff.....ff.
        ........... ..####..... .fff...fff.
        ....###.... ...##...... ..fffffff..
        ....###.... ........... ...fffff...
        ........... ........... ...........)"},
};
// clang-format on

Picture mark(std::string_view name) {
    // A name with any other ending gets the red ball and the exclamation mark.
    const bool tick = name.ends_with("Tick");
    Picture made = ball(19, tick ? "ngGN" : "erRE");
    // 4 + 11 + 4 centers the 11 wide sign on the ball of 19. The tick has one empty row above and
    // two below, so it goes a row lower.
    made.draw(sign_in(signs, tick ? "Tick" : "Note"), 4, tick ? 5 : 4);
    return made;
}

}  // namespace

void ui_goals() {
    // The last name is only the beginning of the one in signs, UI_Explore_Button_Another; the
    // lookup uses the name that the function is given.
    for (const char* name : {"UI_Menu_Icon_Moon", "UI_Menu_Icon_Rain", "UI_Menu_Icon_Face_To_Face", "UI_Menu_Icon_Tree",
                             "UI_Explore_Button"})
        recipe(name, [](std::string_view name) { return sign_in(signs, name); });
    recipe("UI_Explore_Mark_", mark);
    // Drawn by hand at 9 by 9, not made from mark, so a change to the one does not reach the
    // other.
    grid("UI_Gameplay_Prompt_Note", R"(
        ..EEEEE..
        .Eer#rrE.
        Eerr#rrRE
        Errr#rrRE
        Errr#rrRE
        ErrrrrrRE
        ERrr#rRRE
        .ERRRRRE.
        ..EEEEE..)");
    grid("UI_Gameplay_Prompt_Tick", R"(
        ..NNNNN..
        .NnggggN.
        Nnggggg#N
        Ngggg###N
        N##g###GN
        Ng####gGN
        NGg##gGGN
        .NGGGGGN.
        ..NNNNN..)");
}
