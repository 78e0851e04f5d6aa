/*
 * Paints the small signs of the menus and the buttons that carry them, each looked up by its name.
 * ui_sign gathers signs from several places: mirrored ones, the instruments' signs, the strips
 * here and, last, the options' signs. button asks ui_sign and lays the answer on a plate, and
 * ui_icons hands both functions to recipe under name prefixes. An empty Picture stands for an
 * unknown name all the way through, so a misspelt name raises no error here.
 */
#include "content/pictures/ui/ui.h"

// Small signs, several in a strip. Those of the menus stand alone, all others on a button.
namespace {

// Each entry pairs a list of names, parted by single spaces, with drawings that stand side by side
// in the rows. The order of the names is the order of the drawings: in the first strip
// UI_Gameplay_Chat is the third name, so it gets the third block of columns. A new sign needs its
// name and its block at the same place, or the names after it slide to wrong drawings. The signs
// are 11 by 11, which the offset in button counts on.
constexpr Sign_Strip strips[] = {
    {"UI_Gameplay_Backward UI_Gameplay_Player UI_Gameplay_Chat UI_Gameplay_Voice_Standard", R"(
        ...B....... ..DDD...... .DDDDDDDDD. ....DDD....
        ..BB....... .DsssD..... D000000000D ...DxmMD...
        .BbBBBBB... .DsssDDDD.. D000000000D ...DxmMD...
        BbbbbbbbB.. .DsssDsssD. D0JJ0JJ0JJD ...DxmMD...
        .BbBBBBbbB. ..DDDDsssD. D0JJ0JJ0JJD .D.DxmMD.D.
        ..BB...BbB. .DpppDsssD. D000000000D .D.DmmMD.D.
        ...B....BbB DpppppDDD.. D000000000D .DD.DDD.DD.
        ........BbB DpppPPDjjD. .DD000DDDD. ..DD...DD..
        ..BBBBBBbB. DppPPPDjjjD ..D00D..... ...DDDDD...
        ..BbbbbbB.. DDDDDDDjJJD ..D0D...... .....D.....
        ..BBBBBB... ......DDDDD ..DD....... ...DDDDD...)"},
    {"UI_Gameplay_Voice_Recording UI_Gameplay_Zoom UI_Gameplay_Menu UI_Gameplay_Network_Single", R"(
        ....EEE.... ..DDDD..... .DDDDDDDDD. ...DDDDD...
        ...EerRE... .Dz00zD.... DoooooooooD ..DzzggzD..
        ...EerRE... Dz0zzzzD... DDDDDDDDDDD .DzzggggjD.
        ...EerRE... D0zzzzzD... ........... DzzzgggjjjD
        .D.EerRE.D. DzzzzzjD... .DDDDDDDDD. DzggzgjjggD
        .D.ErrRE.D. DzzzzjjD... DoooooooooD DgggjjjjggD
        .DD.EEE.DD. .DzzjjD.... DDDDDDDDDDD DggggjjjjgD
        ..DD...DD.. ..DDDDoD... ........... DjgggjjjjjD
        ...DDDDD... .....DoOD.. .DDDDDDDDD. .DjgjjggjD.
        .....D..... ......DoOD. DoooooooooD ..DjjggjD..
        ...DDDDD... .......DDD. DDDDDDDDDDD ...DDDDD...)"},
    {"UI_Gameplay_Network_Server UI_Gameplay_Network_Client UI_Gameplay_Eraser UI_Gameplay_Dropper", R"(
        ...DDDDD... ...DDDDD... ......DDDD. ........DD.
        ..DzzggzD.. ..DzzggzD.. .....DkpppD .......DppD
        .DzzggggjD. .DzzggggjD. ....DkppppD .....DDppPD
        DzzzgggjjjD DzzzgggjjjD ...DkpppPPD .....DDDPD.
        DzggzgjjggD DzggzgjjggD ..D0kppPPD. ....D0DDDD.
        DgggjjDDDgD DgggjDDjDDD .D000kPPD.. ...D0zjDD..
        DggggDDyDDD DgggDkpDpPD D00000PD... ..D0zjD....
        DjggDDyyyDD DjggDpppPPD D0000mD.... .D0zjD.....
        .DjgDyyyyyD .DjgjDpPPD. .D00mD..... .DzjD......
        ..DjjDyDyD. ..DjjgDPD.. ..DDD...... DjDD.......
        ...DDDDDDD. ...DDDDD... ........... DD.........)"},
    {"UI_Gameplay_Dressing UI_Gameplay_Shovel UI_Gameplay_Skip", R"(
        ..DD...DD.. ........DDD DD...DD....
        .DppDDDppD. .......DrrD DoD..DoD...
        DkppppppppD ........DrD DooD.DooD..
        DpppppppPPD .......DwDD DoooDDoooD.
        .DDppppPDD. .DD...DwD.. DooooDooooD
        ..DpplpPD.. DxmDDDwD... DooooDooooD
        ..DpplpPD.. DxmmDwD.... DooooDooooD
        ..DppppPD.. DxmmmDD.... DoooDDoooD.
        ..DppppPD.. DmmmmmD.... DooD.DooD..
        ..DpppPPD.. DMMmmMD.... DoD..DoD...
        ..DDDDDDD.. .DDDDD..... DD...DD....)"},
    {"UI_Gameplay_Hide UI_Gameplay_Photo UI_Gameplay_Playback UI_Gameplay_Edit_Mode", R"(
        ........... ........... .DDD....... DD.DD.DDD..
        ...DDDDD... ...DDDDD... .DngDD..... D..........
        .DD00000DD. DDDDmmmDDDD .DngggDD... .......DDD.
        D000JJJ000D DxmmmmmmmrD .DnggggGDD. D.....DyYOD
        D00JjUUJ00D DxmDDDDDmmD .DngggggGGD D....DyYODD
        D00JUU0J00D DmDz0zzjDmD .DngggggGGD ....DyYOD..
        D00JUUUJ00D DmDzzzjjDmD .DggggGGDD. D..DyYOD...
        D000JJJ000D DmDzzjjjDMD .DggGGDD... D.DsYOD....
        .DD00000DD. DmmDDDDDMMD .DGGDD..... ..DssD.....
        ...DDDDD... DDDDDDDDDDD .DDD....... D.DDD...D..
        ........... ........... ........... DD.DD.DDD..)"},
    {"UI_Gameplay_Edit_Select UI_Gameplay_Edit_Move UI_Gameplay_Edit_Copy UI_Gameplay_Edit_Cut", R"(
        DD.DD.DD... .....B..... DDDDDDDD... .DD.....DD.
        D.......... ....BbB.... D000000D... .DxD...DxD.
        .........D. .....b..... D000000D... .DxmD.DxmD.
        D........D. .....b..... D00DDDDDDDD ..DxmDxmD..
        D...DD..... .B...b...B. D00DnnnnngD ...DxxmD...
        ....D0DD... BbbbbbbbbbB D00DnggggGD ....DmD....
        D...D000DD. .B...b...B. D00DnggggGD .RRRDDDRRR.
        D...D00000D .....b..... DDDDnggggGD RrrrR.RrrrR
        ....D000DD. .....b..... ...DnggggGD Rr.rR.Rr.rR
        .DD.D0DD0D. ....BbB.... ...DgGGGGGD RrrrR.RrrrR
        ....DD..DD. .....B..... ...DDDDDDDD .RRR...RRR.)"},
    {"UI_Gameplay_Edit_Return UI_Gameplay_Edit_Ok UI_Gameplay_Quit", R"(
        DD.DD.DD.DD ........... .EE.....EE.
        D.........D ........NN. EerE...EerE
        ........... .......NngN ErrrE.ErrRE
        D..OO.OO..D ......NnggN .ErrrErrRE.
        D..OoOoO..D .NN..NnggN. ..ErrrrRE..
        ....OoO.... NngNNnggN.. ...ErrrE...
        D..OoOoO..D NgggnggN... ..ErrrrrE..
        D..OO.OO..D .NggggN.... .ErrRErrrE.
        ........... ..NgGN..... ErrRE.ErrRE
        D.........D ...NN...... ERRE...ERRE
        DD.DD.DD.DD ........... .EE.....EE.)"},
    {"UI_Gameplay_Weather UI_Gameplay_Period UI_Gameplay_Background UI_Gameplay_Toggle_Mode", R"(
        .....OOO... ...OOODD... DDDDDDDDDDD ...........
        ....OyyyO.. ..OlyyiDD.. DzzzzzzzyyD .DDDDDDDDD.
        ...OylyyyO. .OlyyyivvD. DzzzzzzzyyD DgggggDDDDD
        ...OyyyyyO. OlyyyyivvvD Dzzz0zzzzzD DgnggD000mD
        ..DDDDyyyO. OyyyyyivlvD Dzz000zz0zD DggggD000mD
        .D0000DDO.. OyyyyyivvvD DzzmmmzmmmD DggggD000mD
        D000000mDD. OyyyyyivvvD DzmmmmmmmmD DGGGGD0mmmD
        D00000000mD OyyyyyvvlvD DnggggggggD DGGGGGDDDDD
        D0000000mmD .OyyyyvvvD. DgggGGggggD .DDDDDDDDD.
        .DDDDDDDDD. ..OYYYVVD.. DGGGGGGGGGD ...........
        ........... ...OOODD... DDDDDDDDDDD ...........)"},
    {"UI_Gameplay_Storage UI_Gameplay_Camera UI_Gameplay_Explore Title_Button_Repair", R"(
        ......DDD.. ...DDDDD... ..DD....... ..DDDDDDD..
        .....DooD.. ..D000xxD.. ..DrDDDD... .DxmmmmmMD.
        ....DooD... .D00UUUxmD. ..DrrrrrDD. DxmmmmmmMMD
        ...DooD.... .D0Uz0jUmD. ..DerrrrrRD DmmmmmmMMMD
        ..DooD..... .DxUzUjUmD. ..DrrrrrRD. DMMMDDDDMDD
        ..DooD..... .DxUjjJUMD. ..DrrRDDD.. .DDDDwD.DD.
        ...DooD.... .DxmUUUMMD. ..DDDD..... ...DdwD....
        ....DooD... ..DmmMMMD.. ..Dw....... ...DdwD....
        .....DooD.. ...DDDDD... ..Dw....... ...DwwD....
        ......DDD.. ..DxmmMMD.. ..Dw....... ...DwWD....
        ........... ..DDDDDDD.. ..DD....... ...DDDD....)"},
    {"UI_Gameplay_Storage_Page UI_Gameplay_Toggle_Mode_Leave UI_Gameplay_Hand UI_Gameplay_Setting", R"(
        ........... ........... ....DD.DD.. ....DDD....
        ........... .DDDDDDDDD. ...DffDffD. .DD.DxD.DD.
        .......O... DDDDDrrrrrD ...DffDffDD .DxDDxDDmD.
        .......OO.. D000mDrrerD .D.DffDffDD ..DxxxmmD..
        .......OoO. D000mDrrrrD DfDDffDffsD DDDxDDDmDDD
        .......OooO D000mDrrrrD DffDfffffsD DxxxD.DmmMD
        .......OoO. D0mmmDRRRRD .DfffffffsD DDDmDDDMDDD
        .......OO.. DDDDDRRRRRD .DffffffssD ..DmmmMMD..
        .......O... .DDDDDDDDD. ..DffffssD. .DmDDMDDMD.
        ........... ........... ...DssssD.. .DD.DMD.DD.
        ........... ........... ...DDDDDD.. ....DDD....)"},
    {"Title_Button_Language UI_Menu_Icon_Sound UI_Menu_Icon_Music UI_Menu_Icon_Background", R"(
        .DDDDDDDDD. .....DD.... ...DDDDDDDD ......DDDDD
        D000000000D ....DyD..D. ...DkpppppD ...DDDnnggD
        D0000JJ000D ...DyyD...D ...DPPPPPPD ..DnnggggGD
        D000J00J00D DDDyyyD.D.D ...DDDDDDDD .DnggggGgGD
        D000JJJJ00D DlyyyYD.D.D ...DD....DD .DgggGgggD.
        D000J00J00D DlyyyYD.D.D ...DD....DD DnggGggggD.
        D000J00J00D DyyyyYD.D.D .DDDD..DDDD DggGgggGD..
        D000000000D DDDYYYD.D.D DkpPD.DkpPD DgGgggGD...
        .DD000DDDD. ...DYYD...D DppPD.DppPD DDggGDD....
        ..D00D..... ....DYD..D. DPPPD.DPPPD DD.DD......
        ..DDD...... .....DD.... .DDD...DDD. D..........)"},
};

}  // namespace

// Walks the strips in order and takes the names apart as views, without copying. place counts the
// names passed in the present strip and begins again at 0 for the next. If a name stood twice, the
// first would win. The table is a parameter, so other tables of strips can be searched the same
// way.
Picture sign_in(std::span<const Sign_Strip> all, std::string_view name) {
    for (const Sign_Strip& strip : all) {
        std::size_t place = 0;
        for (std::string_view rest = strip.names; !rest.empty(); ++place) {
            // No space follows the last name, so find gives npos there, and min turns that into
            // the length of what is left. For "A_B C" end is 3 in the first round and 1 in the
            // second.
            const auto end = std::min(rest.find(' '), rest.size());
            // The whole word must match, so UI_Gameplay_Storage does not hit
            // UI_Gameplay_Storage_Page.
            if (rest.substr(0, end) == name) return drawn_part(strip.rows, place);
            // Drops the name and the space behind it. After the last name end + 1 would lie beyond
            // the end, which remove_prefix does not allow, so it is held to the size; rest is then
            // empty and the loop ends.
            rest.remove_prefix(std::min(end + 1, rest.size()));
        }
    }
    return {};
}

// The first source that knows the name wins, so an instrument's sign would hide one of the same
// name in the strips. What option_sign gives is returned as it is, empty or not.
Picture ui_sign(std::string_view name) {
    // These two have no drawing of their own but flip the opposite sign, so a change to Backward
    // changes Forward as well. The inner call passes a name that is not special here, so it goes
    // just one level deep.
    if (name == "UI_Gameplay_Forward") return ui_sign("UI_Gameplay_Backward").mirrored();
    if (name == "UI_Gameplay_Storage_Close") return ui_sign("UI_Gameplay_Storage").mirrored();
    if (const Picture sign = instrument_sign(name)) return sign;
    const Picture own = sign_in(strips, name);
    return own ? own : option_sign(name);
}

// Gives the plate with the sign on it, or an empty picture if there is no sign, so that no bare
// plate turns up for an unknown name.
static Picture button(std::string_view name) {
    // These two titles borrow a sign that is kept under another name. Others, such as
    // Title_Button_Repair, stand in the strips under their own.
    if (name == "Title_Button_Sound") name = "UI_Menu_Icon_Sound";
    if (name == "Title_Button_Hide") name = "UI_Gameplay_Hide";
    const Picture on_it = ui_sign(name);
    if (!on_it) return {};
    // Drawn at the first call that has a sign, then kept. It stays unchanged, as each button draws
    // on a copy.
    static const Picture plate = drawn(R"(
        ...DDDDDDDDD...
        .DDfffffffffDD.
        .DfffffffffffD.
        DfffffffffffffD
        DfffffffffffffD
        DfffffffffffffD
        DfffffffffffffD
        DfffffffffffffD
        DfffffffffffffD
        DfffffffffffffD
        DfffffffffffffD
        DfffffffffffffD
        DsfffffffffffsD
        .DsssssssssssD.
        .DDsssssssssDD.
        ..DDDDDDDDDDD..)");
    Picture made = plate;
    // The plate is 15 wide and 16 high. A sign of 11 by 11 at 2, 2 fills columns 2 to 12 and rows
    // 2 to 12, which leaves two columns on either side, two rows above, and three below for the
    // shaded lower edge.
    made.draw(on_it, 2, 2);
    return made;
}

// UI_Gameplay_ is a wide prefix: it also fits longer names, such as those of the drum kit, and for
// them button gives an empty picture unless ui_sign knows the name.
void ui_icons() {
    recipe("UI_Menu_Icon_", ui_sign);
    recipe("UI_Gameplay_", button);
    recipe("Title_Button_", button);
}
