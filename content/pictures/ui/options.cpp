/*
 * Answers icon names with small pictures and registers a few that need more than a lookup.
 * option_sign tries three sources in order: the mirrored hand, the borrowed table that sends a
 * menu name on to another sign, and the strips drawn here. gender takes its sign from the same
 * strips, but under a bare word such as Male, and puts it on a ball. reward recolours a finished
 * white panel picture, so it relies on how that picture is shaded. Both tables are constant, so
 * one call leaves nothing behind for the next.
 */
#include "content/pictures/ui/ui.h"

// The signs of the main menu and of the pages behind it, and the record button.
namespace {

// clang-format off
constexpr Sign_Strip strips[] = {
    {"UI_Menu_Icon_Shop UI_Menu_Icon_Pimo_Head UI_Menu_Icon_Task UI_Menu_Icon_Star", R"(
        .DDDDDDDDD. ...DDDDD... ...DDDDD... .....D.....
        Dr0r0r0r0rD ..DaooooD.. DDDDxmMDDDD ....DyD....
        Dr0r0r0r0rD .DaoollooD. DwDDDDDDDwD ....DlD....
        DRxRxRxRxRD .DooollOOD. Dw0000000wD DDDDlyyDDDD
        .DDDDDDDDD. DDDDDDDDDDD Dw00000G0wD DlllyyyyyYD
        .DfffffffD. D00000000xD Dw0000GG0wD .DyyyyyyYD.
        .DzzjfWWfD. D00H000H0xD Dw0G0GG00wD ..DyyyyYD..
        .DzjjfWWfD. D00H000H0xD Dw0GGG000wD ..DyyYyYD..
        .DffffWyfD. D0k00P00kxD Dw00G0000wD .DyyYDYyYD.
        .DssssWWsD. .DxxxxxxxD. DwwwwwwwwwD .DYDD.DDYD.
        .DDDDDDDDD. ..DDDDDDD.. DDDDDDDDDDD .DD.....DD.)"},
    {"UI_Menu_Icon_Textman UI_Menu_Icon_Other UI_Menu_Icon_Door UI_Menu_Icon_Qr_Code", R"(
        ........... .DDD...DDD. .DDDDDDDDD. DDDDD0DDDDD
        ....DDD.... DerrD.DlyyD .DCCCCDDwD. D000D0D000D
        ..DDubbDD.. DrrrD.DyyyD .DCCDDdwwD. D0D0D0D0D0D
        DDubbbbbbDD DrrRD.DyyYD .DCCDdwwwD. D000D0D000D
        DubbbybbbBD .DDD...DDD. .DCCDdwwwD. DDDDD0DDDDD
        .DDbbbyyDD. ........... .DCCDdwwwD. 00000000000
        ..DDDBBDy.. .DDD...DDD. .DCCDywwwD. DDDDD0DD0DD
        ..DbbDDBy.. DnggD.DzjjD .DCCDdwwWD. D000D00DD00
        ..DbbbbBYY. DgggD.DjjjD .DCCDdwwWD. D0D0D0D00DD
        ...DDDDDYY. DggGD.DjjJD .DDDDDDWWD. D000D00D0D0
        ........... .DDD...DDD. .......DDD. DDDDD0DD0DD)"},
    {"UI_Menu_Icon_Mail UI_Menu_Icon_Info UI_Menu_Icon_Home UI_Menu_Icon_News", R"(
        ........... ...DDDDD... .....D..... ........DD.
        DDDDDDDDDDD ..DzzjjjD.. ....DrD.DD. ......DDrD.
        Dm0000000mD .Dzjj0jjjD. ...DerrDWD. ....DD00rD.
        D0m00000m0D DzjjjjjjjJD ..DerrrrDD. .DDD0000rD.
        D00m000m00D Dzjj00jjjJD .DerrrrrRD. DrrD0000rDD
        D000mrm000D Djjjj0jjjJD DRRRRRRRRRD DrrD0000rDD
        D00mrrRm00D Djjjj0jjjJD DDfffffffDD DRRDxxxxRD.
        D0m00R00m0D Djjj000jJJD .DfWWfzjfD. .DDDDDxxRD.
        DmxxxxxxxmD .DjjjjjJJD. .DfWWfjjfD. ..DwD.DDRD.
        DDDDDDDDDDD ..DJJJJJD.. .DsWWssssD. ..DwD...DD.
        ........... ...DDDDD... .DDDDDDDDD. ..DDD......)"},
    {"UI_Menu_Icon_Gender UI_Menu_Icon_Birthday_Cake UI_Menu_Icon_Sign_Up UI_Menu_Icon_Add_Friend", R"(
        .......JJJJ ..o..o..o.. ........... ..DDDD.....
        .........JJ ..y..y..y.. DDDDDDDDDDD .DffffD....
        .....JJJJ.J ..J..R..G.. DjjjjjjjjjD .DffffD....
        ....J...J.J ..J..R..G.. D000000000D .DfffsD....
        ..PPJP..J.. .DDDDDDDDD. D0FF000000D ..DDDDNNN..
        .P..JP..J.. D000000000D D0ss00MMM0D .DpppNG#GN.
        .P...JJJ... D0p00p00p0D D0ss000000D DpppNGG#GGN
        .P...P..... DppppppppPD Dpppp0MM00D DpppN#####N
        ..PPP...... DllllllllYD DPPPPxxxxxD DPPPNGG#GGN
        ..PPP...... DpppppppPPD DDDDDDDDDDD DDDDDNG#GN.
        ...P....... DDDDDDDDDDD ........... ......NNN..)"},
    {"UI_Menu_Icon_Game UI_Menu_Icon_UI UI_Menu_Icon_Light UI_Menu_Icon_Toolbox", R"(
        ........... DDDDDDDDDDD ....DDD.... ...........
        .....D..... DzzzzzzzzzD ...DD.DD... ...DDDDD...
        .....D..... DzoozzzzyzD ..DDDDDDD.. ...D...D...
        .DDDDDDDDD. DzzzzzzzzzD .DXXXXXXXD. .DDDDDDDDD.
        DiivvvvvvvD Dzz0zzzzzzD ..DyllllD.. DeerrrrrrrD
        Div0vvvvyvD Dg000gggrgD y.Dl000lD.y DrrrrrrrrRD
        Dv000vvrvVD DGG0GGGGGGD ..Dl0o0lD.. DDDDDyDDDDD
        Dvv0vvvvvVD DDDDDDDDDDD y.DlyOylD.y DrrrDYDrrRD
        DvvvDDDvVVD ....DmD.... ..DYYYYYD.. DrrrrDrrrRD
        DVVD...DVVD ..DDxmMDD.. .DXXXXXXXD. DRRRRRRRRRD
        .DD.....DD. ..DDDDDDD.. .DDDDDDDDD. DDDDDDDDDDD)"},
    {"UI_Menu_Icon_Guide UI_Menu_Icon_Coordinate UI_Menu_Icon_Clock UI_Menu_Icon_Battery", R"(
        .DDDDDDDDD. ...DDDDD... ...DDDDD... ...........
        DlllOOOllyD ..DeerrrD.. ..DjjjjjD.. ...........
        DllOlllOlyD .DerrrrrRD. .Dj00D00JD. DDDDDDDDDD.
        DllllllOlyD .Drr000rRD. Dj000D000JD D00000000D.
        DllllOOllyD .Drr000rRD. Dj000D000JD D0nn0nn00DD
        DlllllllyyD .DrrrrrRRD. Dj000DDD0JD D0gg0gg00DD
        DllllOlyyyD ..DrrrRRD.. Dj0000000JD D0GG0GG00DD
        DyyyyyyyyyD ...DrRRD... Dj000000xJD DxxxxxxxxD.
        .DDDDyyDDD. .GGGDRDGGG. .Dj000xxJD. DDDDDDDDDD.
        .....DyD... GggggDggggG ..DJJJJJD.. ...........
        ......DD... .GGGGGGGGG. ...DDDDD... ...........)"},
    {"UI_Menu_Icon_Player_Name UI_Menu_Icon_Tap_Effect UI_Menu_Icon_Tile_Shadow UI_Menu_Icon_View_Mask", R"(
        DDDDDDDDDDD ..JJJJJ.... DDDDDDDDDDD .UUUUUUUUU.
        D000000000D .J.....J... DnnggnnggnD UUUUBBBUU0U
        D0JJ0J0JJ0D J...D...J.. DgGggGggGgD U0UBuuuBUUU
        D000000000D J..DfD..J.. DdwddwddwdD UUBullluBUU
        DDDDD0DDDDD J..DfD..J.. DwwwwwwwwwD UBul000luBU
        .....D..... .J.DfDDDD.. DwWwwWwwWwD UBul000luBU
        ...DDDDD... ..DDfffffD. DWWWWWWWWWD UBul000luBU
        ..D0000xD.. .DfDffffsD. DWCWWCWWCWD UUBullluBUU
        ..D0H0HxD.. ..DfffffsD. DCCCCCCCCCD UUUBuuuBUUU
        ..D000xxD.. ...DsssssD. DHHHHHHHHHD U0UUBBBUU0U
        ...DDDDD... ....DDDDD.. DDDDDDDDDDD .UUUUUUUUU.)"},
    {"UI_Menu_Icon_Slot_Mark UI_Menu_Icon_Light_Bulb UI_Menu_Icon_Cycle UI_Menu_Icon_Hourglass", R"(
        ......EEEE. ...DDDDD... ......N.... .DDDDDDDDD.
        .....Eer0RE ..Dl0lyyD.. ..NNNNgN... .DwwwwwwWD.
        DDDDDErr0RE .Dl0lyyyyD. .NgggggggN. .DDDDDDDDD.
        DfffsErrrRE .DllyyyyyD. NgGNNNgNN.. ..DzzzzzD..
        DfDDDERR0RE .DlyyOyyYD. NgN...N.... ..DyyyyYD..
        DfDngDEEEE. .DyyyOyyYD. NNN.....ZZZ ...DDyDD...
        DfDwwWDsD.. ..DyyOyYD.. ....Z...ZjZ ..DzzyzzD..
        DfDwWWDsD.. ...DDDDD... ..ZZjZZZJjZ ..DzyyYzD..
        DfDDDDDsD.. ...DxmMD... .ZjjjjjjjZ. .DDDDDDDDD.
        DsssssssD.. ...DxmMD... ...ZjZZZZ.. .DwwwwwwWD.
        DDDDDDDDD.. ....DDD.... ....Z...... .DDDDDDDDD.)"},
    {"UI_Menu_Icon_Security UI_Menu_Icon_Sun UI_Menu_Icon_UI_Period UI_Menu_Profile_Pen", R"(
        ...DDDDD... .....A..... ........... ........DD.
        ..DxxmmMD.. .A.......A. ...DDDDD... .......DppD
        ..DxDDDMD.. ....AAA.... ..DzzaoBD.. ......DxpPD
        ..DxD.DMD.. ...AllyA... .DzyzaoBBD. .....DlymD.
        .DDDDDDDDD. ..AllyyyA.. DzyyyaDBlBD ....DlyYD..
        .DllyyyyYD. A.AlyyyYA.A DzzyzDoBBBD ...DlyYD...
        .DlyyDyyYD. ..AyyyYYA.. DzzzzDoBBBD ..DlyYD....
        .DyyyDyyYD. ...AyYYA... DDDDDDDDDDD .DfyYD.....
        .DyyyDyyYD. ....AAA.... DwwwwywwwWD .DffD......
        .DYYYYYYYD. .A.......A. .DDDDDDDDD. DHDD.......
        .DDDDDDDDD. .....A..... ........... DD.........)"},
    {"UI_Gameplay_Video_Record_Off UI_Gameplay_Video_Record_On UI_Gameplay_Video_Record_Record UI_Gameplay_Video_Record_Stop", R"(
        .DDD.DDD... .DDD.DDD... ........... ...........
        Dx0mDx0mD.. Dx0mDx0mD.. ...EEEEE... .EEEEEEEEE.
        D0D0D0D0D.. D0D0D0D0D.. ..EeerrrE.. .EeeerrrRE.
        Dm0MDm0MD.. Dm0MDm0MD.. .Ee0errrRE. .EerrrrrRE.
        DDDDDDDDD.D DDDDDDDDD.D .EeerrrrRE. .EerrrrrRE.
        DxmmmmmMDDD DngggggGDDD .ErrrrrrRE. .ErrrrrrRE.
        DmmmmmmMDjD DggggggGDyD .ErrrrrRRE. .ErrrrrrRE.
        DmmmmmmMDjD DggggggGDyD .ErrrrRRRE. .ErrrrrrRE.
        DMMMMMMMDDD DGGGGGGGDDD ..ERRRRRE.. .ERRRRRRRE.
        DDDDDDDDD.D DDDDDDDDD.D ...EEEEE... .EEEEEEEEE.
        ........... ........... ........... ...........)"},
    {"Male Female Unknown", R"(
        ......##### ...#####... ...#####...
        ........### ..##...##.. ..###.###..
        .......#### ..#.....#.. ..##...##..
        ..#######.# ..#.....#.. .......##..
        .##...##..# ..#.....#.. ......###..
        .#.....#... ..##...##.. .....###...
        .#.....#... ...#####... ....###....
        .#.....#... .....#..... ....##.....
        .##...##... ...#####... ...........
        ..#####.... .....#..... ....##.....
        ........... .....#..... ....##.....)"},
};

// What a button over the world shows already.
constexpr std::pair<std::string_view, std::string_view> borrowed[] = {
    {"UI_Menu_Icon_Gear", "UI_Gameplay_Setting"},
    {"UI_Menu_Icon_Message", "UI_Gameplay_Chat"},
    {"UI_Menu_Icon_Network", "UI_Gameplay_Network_Single"},
    {"UI_Menu_Icon_Microphone", "UI_Gameplay_Voice_Standard"},
    {"UI_Menu_Icon_Multiplayer_Beside", "UI_Gameplay_Player"},
    {"UI_Menu_Icon_Explore", "UI_Gameplay_Explore"},
    {"UI_Menu_Icon_Hand", "UI_Gameplay_Hand"},
    {"UI_Menu_Icon_Time", "UI_Gameplay_Period"},
    {"UI_Menu_Icon_Random", "UI_Gameplay_Weather"},
    {"UI_Menu_Icon_Text_English", "Title_Button_Language"},
};
// clang-format on

// "…_Female_On": its sign on a ball, which is pale unless it is chosen.
Picture gender(std::string_view name) {
    // Relies on the name beginning with this prefix, the one gender is registered for in
    // ui_options, because remove_prefix must not cut more than the view holds.
    // UI_Menu_Profile_Gender_Female_On leaves Female_On.
    name.remove_prefix(std::string_view("UI_Menu_Profile_Gender_").size());
    // Keeps the word before the next underscore, so Female_On gives Female. Without an underscore
    // find returns npos, and substr then keeps all that is left.
    const std::string_view kind = name.substr(0, name.find('_'));
    // Asks the strips directly and not option_sign, since the short word is the key there and no
    // borrowed sign is wanted.
    const Picture sign = sign_in(strips, kind);
    // A word that yields no sign ends here with an empty Picture, so a bare ball is never returned
    // in its place.
    if (!sign) return {};
    // The tones follow the word and not the state, so On and Off start from the same ball. Unknown
    // takes the last set, as does a further word added to the strips later.
    Picture made = ball(19, kind == "Male" ? "zjJZ" : kind == "Female" ? "kpPK" : "ngGN");
    // Centres the 11 pixel sign on the ball of 19: (19 - 11) / 2 = 4. A ball of another size needs
    // another offset.
    made.draw(sign, 4, 4);
    // Fading comes after the sign is drawn, so ball and sign move towards f together, by 0.45. A
    // name without this ending keeps its full colours.
    if (name.ends_with("_Off"))
        for (auto& pixel : made.pixels) pixel = mix(pixel, ink('f'), 0.45f);
    return made;
}

// Green and shining: there is something to fetch.
Picture reward(std::string_view) {
    // In a 40 by 22 fill the painted part starts at 1, 1 and is 38 wide and 19 high, with one
    // clear pixel above and at the sides and two clear rows below. Its foot is grey 228 and the
    // rest 255. The recolouring goes by just those greys, so a change to fill in the panels shows
    // up here.
    Picture made = picture(picture_id("UI_Fill_40x22"));
    for (int y = 0; y < made.height; ++y)
        for (int x = 0; x < made.width; ++x) {
            // Whatever is not pure white counts as foot: the lowest row and the bits that curve up
            // at its corners. Clear pixels pass this test too, but the next line leaves them out.
            // The shine is a slanted stripe, 4 steps of every 14 along x + y: at 10, 5 the sum 15
            // leaves 1 and shines; at 10, 10 the sum 20 leaves 6 and does not.
            const bool foot = made.get(x, y) != grey(255), shine = (x + y) % 14 < 4;
            // A value of 0 is a clear pixel and has to stay one, or the rounded corners would fill
            // up. The foot is one flat tone, so the stripes stop above it.
            if (made.get(x, y)) made.set(x, y, foot ? ink('G') : mix(ink('g'), ink('n'), shine ? 0.45f : 0));
        }
    // The clear border goes first, so the N line is laid round the painted shape alone. These
    // numbers belong to the 40 by 22 above: width less 2 and height less 3.
    return made.part(1, 1, 38, 19).edged(ink('N'));
}

}  // namespace

// Looks a sign up by its full name. The three steps compare whole names, so a name that merely
// begins like a known one is not matched by the first two.
Picture option_sign(std::string_view name) {
    // Needs its own line because the borrowed entry for UI_Menu_Icon_Hand does not match the
    // longer name. Mirroring the one hand keeps left and right alike when it is redrawn.
    if (name == "UI_Menu_Icon_Hand_Left") return ui_sign("UI_Menu_Icon_Hand").mirrored();
    // The first match wins, and as each name stands once on the left, the order of the table does
    // not matter. The sign is fetched from its owner by name, so there is no second drawing to
    // keep in step.
    for (const auto& [own, other] : borrowed)
        if (own == name) return ui_sign(other);
    // In a strip the names stand in the first string, parted by spaces, and the drawings stand
    // side by side in the same order, each 11 by 11 with a space between. A new sign needs its
    // name and its column at the same place, and a full cell in each of the 11 rows.
    return sign_in(strips, name);
}

void ui_options() {
    // option_sign can be passed as it is, since it already takes the name that was asked for. The
    // pen then comes out of the strips, as the borrowed table does not hold it.
    recipe("UI_Menu_Profile_Pen", option_sign);
    // One entry serves all the words and both states, because gender reads them out of the name.
    recipe("UI_Menu_Profile_Gender_", gender);
    recipe("UI_Menu_Task_Reward_Bg", reward);
    // Too large for the 11 by 11 cells of a strip, so it stands alone: 24 rows of 24. The dots at
    // the corners keep the outline round, and a changed row must keep its length.
    grid("UI_Menu_Game_Icon", R"(
        ...DDDDDDDDDDDDDDDDDD...
        .DDjjjjjjjjjjjjjjjjjjDD.
        .Djj00jjjjjjjjjjjjjllyD.
        Djj0000jjjDDDDjjjjjlyyjD
        Dj000000DDaaooDDjjjyyyjD
        DjjjjjjDaaoDDoooDjjjjjjD
        DjjjjjDaaoDllDoooDjjjjjD
        DjjjjjDaooDlyDooODjjjjjD
        DzjzjzDooooDDooOODjzjzjD
        DzzzzDDDDDDDDDDDDDDzzzzD
        DzzzzDoooooooooOOODzzzzD
        DzzzzDDDDDDDDDDDDDDzzzzD
        DzzzzD00000000000xDzzzzD
        DzzzzD000H0000H00xDzzzzD
        DzzzzD000H0000H00xDzzzzD
        DzzzzD0kk000000kkxDzzzzD
        DzzzzD00000PP0000xDzzzzD
        DzzzzzD00000000xxDzzzzzD
        DnnnnnnDDDDDDDDDDnnnnnnD
        DggggggggggggggggggggggD
        DgGwgGGwwGgGwwGGgwGGgwGD
        .DwwwwdwwwwwwwwdwwwwwwD.
        .DDWwwwwwWwwwwwwwwWwwDD.
        ...DDDDDDDDDDDDDDDDDD...)");
}
