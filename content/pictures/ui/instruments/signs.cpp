/*
 * Holds small pictures drawn as text and turns them into buttons, countdown digits and icons. In a
 * strip the names stand in the same order as the columns, and a space divides columns, so an empty
 * pixel has to be a dot. sign_in picks a column by name and gives an empty picture when there is
 * none, which the painters here test for or pass on. ui_instrument_signs ties names to painters or
 * to finished drawings, while instrument_sign hands out the icons with full names to other code.
 */
#include "content/pictures/ui/instruments/canvas.h"

// The buttons around an instrument and a melody, and the piano's voices.
namespace {

// clang-format off
constexpr Sign_Strip strips[] = {
    {"UI_Gameplay_Instrument_Setting UI_Gameplay_Instrument_Compose UI_Gameplay_Instrument_Demo UI_Gameplay_Instrument_Play", R"(
        ....XXX.... .......DDD. ...DDDDD... .RR........
        .XX.XxX.XX. ......DkppD ..DjjjjjD.. .RR.....GG.
        .XxXXxXXmX. .....DyDpPD .DjDDDDDjD. ....JJJ.GG.
        ..XxxmmmX.. ....DlyYDD. DjD.....DjD ....JJJ....
        XXXxmXmmXXX ...DlyYD... DjD.....DjD DDDDDDDDDDD
        XxxmX.XmmMX ..DlyYD.... DDDD...DDDD D00H0H00H0D
        XXXmmXmMXXX .DsyYD..BB. DerD...DerD D00H0H00H0D
        ..XmmmMMX.. .DssD...BBB DrrD...DrrD D00H0H00H0D
        .XmXXMXXMX. DHDD....B.B DrRD...DrRD D00m0m00m0D
        .XX.XMX.XX. DD....BBB.. DRRD...DRRD D00m0m00m0D
        ....XXX.... ......BBB.. .DD.....DD. DDDDDDDDDDD)"},
    {"UI_Menu_Icon_Piano UI_Menu_Icon_Harp UI_Menu_Icon_Accordion UI_Menu_Icon_Organ UI_Menu_Icon_Guitar", R"(
        .HHHHHHHHHHH. DDDD......... ....DDDDD.... .....XXX..... ..........DDD
        HMMMMMMMMMMXH DlyYDDD...DDD DDDDD#e#DDDD. .....XxX..... .........DccD
        HXXXXXyXXXXXH DyYYyyYDDDyYD D##rD#R#DrrrD ...XXXxXXX... ........DDcDD
        HXXXXXXXXXXXH DyDDDDYyyyYYD DHHrD#R#Dr#rD ...XxXxXxX... .......DcDD..
        HRRRRRRRRRRRH DyDM.MDDDDYD. D##rD#R#DrrrD .XXXxXmXxXXX. ....DDDcD....
        H##H#H##H#H#H DyDM.M.M.DYD. DHHrD#R#Dr#rD .XxXmXmXmXxX. ...DaaDDD....
        H##H#H##H#H#H DyDM.M.MDyD.. D##rD#R#DrrrD .XmXHXHXHXmX. .DDDaDcDoD...
        H##H#H##H#H#H DyDM.M.DyYD.. DHHrD#R#Dr#rD DDDDDDDDDDDDD DaaaCCDooD...
        H##m#m##m#m#H DyDM.MDyYD... D##rD#R#DrrrD DwwwwwwwwwwWD DaooCCoDD....
        H##m#m##m#m#H DyDM.DyYD.... D##RD#R#DRRRD D#H#H##H#H##D DoDooooD.....
        HHHHHHHHHHHHH DyDMDyYD..... DDDDD#R#DDDD. D###########D DooDoOOD.....
        HXH.......HXH DyYYYYD...... ....DDDDD.... DWDDDDDDDDDWD .DoOOOD......
        HHH.......HHH DDDDDDD...... ............. DDD.......DDD ..DDDD.......)"},
    {"UI_Menu_Icon_Bass UI_Menu_Icon_Saxophone UI_Menu_Icon_Horn UI_Menu_Icon_Koto UI_Menu_Icon_Shamisen", R"(
        ..........DDD HHDDD........ ...........DD ............. .........D.DD
        .........DddD .DyyYD....... ..........DlD ............. ..........DcD
        ........DDdDD ..DDyYD...... ..DDDDD..DlyD ...#......... .........DcD.
        ....UU.DdDD.. ...DlYD...... .DlyyyYDDlyYD ..D#D..#..... ........DcD.D
        ...UjUDdD.... ...DlXD..DDDD DlDDDDDYlyyYD .DDDDDD#DDDD. .......DcD...
        ...UjDdDUU... ...DlYD.DlllD DyDxDxDyyyYYD DrdddddddddrD ......DcD....
        .UUUjdDUjU... ...DlXDDlAAyD DyDyDyDYDDYYD DRWWWWWWWWWRD .DDDDDcD.....
        UjjjX##jbU... ...DlYDDlyYD. DyDyDyDYD.DYD DrdddddddddrD DRRRRcD......
        Ujj##XjbU.... ...DlXDDlyD.. DYDDDDDYD..DD DRWWWWWWW#WRD DR##m#RD.....
        UjX##bbU..... ...DlyYDlYD.. .DYYYYYYDDD.. DrddddddD#DrD DR#m##RD.....
        UjjbybU...... ...DlyyyyYD.. ..DDDDDDYxxD. DcccccccccccD DRm##xRD.....
        .UbbBBU...... ....DYYYYD... ........DDD.. DcDDDDDDDDDcD DRRRRRRD.....
        ..UUUU....... .....DDDD.... ............. DDD.......DDD .DDDDDD......)"},
    {"UI_Menu_Icon_Flute UI_Menu_Icon_Bell UI_Menu_Icon_Agogo UI_Menu_Icon_Music_Box UI_Menu_Icon_Hawaii", R"(
        ..........XX. ...EEE.EEE... ..XXXXX...... ..DDDDDDD.... .PP.PP....DDD
        .........X#xX ...ErrErrE... .XxHHHxX..... .DkkkkkkpD... PkkPkkP..DwwD
        ........X#HmX ....EDDDE.... .X#xxmMX.XXX. .Dk#z#zkpD... PkpypkP.DDwDD
        .......X#xmX. ....DlyYD.... .X#xmmMXXxHxX .DkkkkkkpD... .PpkpP.DcDD..
        ......XYYmX.. ...DllyyYD... ..XxmMX.X#mMX .DDDDDDDDD... .PPPPPDcD....
        .....X#YYX... ...DlyyyYD... ..XxmMX.X#mMX DYyYxmxYyYD.. ...DdDcD.....
        ....X#HmX.... ...DlyyyYD... ..XxmMX.XxMX. DDDDDDDDDDD.X .DDDddDwD....
        ...X#xmX..... ..DlyyyyYYD.. ...XmX...XmX. DkppppppPPDXX DdddCCwwD....
        ..X#HmX...... ..DlyyyyYYD.. ...XmX...XMX. DkppypyppPDX. DddwCCwD.....
        .X#xmX....... .DlyyyyyYYYD. ...XrX...XrX. DkpppypppPD.. DwDwwwWD.....
        XYHmX........ .DDDDDDDDDDD. ...XrRXXXrRX. DppppppPPPD.. DwwDwWWD.....
        XYYX......... .....DLD..... ....XRRRRRX.. DDDDDDDDDDD.. .DwWWWD......
        .XX.......... ......D...... .....XXXXX... .DD.....DD... ..DDDD.......)"},
    {"UI_Menu_Icon_India UI_Menu_Icon_Thailand UI_Menu_Icon_Musical_Do", R"(
        ..........DD. ............. .............
        ........xDhcD DD.........DD ......VVV....
        ........DhcD. DyD.......DyD ......VvvVV..
        ......xDhcDD. DyDDD...DDDyD ......VvVvvV.
        ......DhcDooD DRdWdDDDdWdRD ......VvVVvV.
        ....xDhcDDoOD DRdWdWdWdWdRD ......VvV.VV.
        ....DhcD..DD. DRDWdWdWdWDRD ......VvV....
        .DDDhcD...... .DRDDWdWDDRD. ......VvV....
        DaaahDD...... .DrRRDDDRRRD. ...VVVVvV....
        DaofooOD..... ..DrryryrRD.. ..ViivvvV....
        DoffoOOD..... ...DDRRRDD... ..VivvvvV....
        DooOOOOD..... ...DyyyYYD... ..VvvvvV.....
        .DDDDDD...... ...DDDDDDD... ...VVVV......)"},
    {"Pause Play Skip Stop Again Menu", R"(
        ......... ..#...... ......... ......... ..####..# ##.######
        .###.###. ..##..... #...#...# .#######. .######## ##.######
        .###.###. ..###.... ##..##..# .#######. ##....### .........
        .###.###. ..####... ###.###.# .#######. ##...#### ##.######
        .###.###. ..#####.. ######### .#######. ##....... ##.######
        .###.###. ..####... ###.###.# .#######. ##....... .........
        .###.###. ..###.... ##..##..# .#######. ###...##. ##.######
        .###.###. ..##..... #...#...# .#######. .#######. ##.######
        ......... ..#...... ......... ......... ..####... .........)"},
    {"1 2 3", R"(
        ..00... .00000. .00000.
        .000... 0000000 0000000
        0000... 00...00 00...00
        ..00... ....000 ...000.
        ..00... ..0000. ...0000
        ..00... .000... .....00
        ..00... 000.... 00...00
        000000. 0000000 0000000
        000000. 0000000 .00000.)"},
};
// clang-format on

std::string_view last_word(std::string_view name) { return name.substr(name.rfind('_') + 1); }

// Puts a sign from the strips on a coloured ball. The last word of the name picks the sign, the
// colours and the size, so a new button needs a column in the strip and, if it should look
// different, an entry in both choices below.
Picture melody_button(std::string_view name) {
    // "UI_Gameplay_Piano_Melody_Button_Stop" gives "Stop". A name without an underscore is used
    // whole, because npos + 1 wraps to 0.
    const std::string_view word = last_word(name);
    const Picture sign = sign_in(strips, word);
    // Without this test an unknown word would still get a ball, with nothing on it.
    if (!sign) return {};
    // The four letters are the ball's colours. Pause, Play and Skip share the last set, and so
    // does any sign added later without a case of its own.
    const std::string_view tones = word == "Stop"    ? "erRE"
                                   : word == "Again" ? "ngGN"
                                   : word == "Menu"  ? "zjJZ"
                                                     : "aoOA";
    // Both sizes are odd because the signs are 9 by 9: the margins are then equal whole numbers, 4
    // in a ball of 17 and 6 in one of 21. An even size would push the sign half a pixel off the
    // middle.
    const int size = word == "Stop" || word == "Again" || word == "Menu" ? 21 : 17;
    Picture made = ball(size, tones);
    made.draw(sign, (size - sign.width) / 2, (size - sign.height) / 2);
    return made;
}

// Three times as large as it is drawn, in the colours of a traffic light.
Picture countdown(std::string_view name) {
    // The strip's names are the bare digits, so "…_Start_Number_3" is looked up as "3".
    const Picture digit = sign_in(strips, last_word(name));
    if (!digit) return {};
    // The three letters are used below as the top row, the body and the lower rows of a stroke, in
    // that order.
    const std::string_view tones = name.back() == '3' ? "erR" : name.back() == '2' ? "lyY" : "ngG";
    Picture made(3 * digit.width, 3 * digit.height);
    // Tells whether a pixel of the large picture falls on a filled cell of the small one. The test
    // for y is needed because -1 / 3 is 0 in C++: the row above the picture would count as the
    // digit's first row, and the digit's top would lose its light edge.
    const auto inside = [&](int x, int y) { return y >= 0 && digit.get(x / 3, y / 3); };
    // Every filled pixel is coloured by its neighbours in the same column. With nothing directly
    // above, it takes the first tone; with the digit still there two rows down, the second;
    // otherwise the third. A stroke one cell high is three rows, so it gets one row of the first
    // tone and two of the third. The look down goes up to two rows past the picture, so get has to
    // accept a row just below the digit.
    for (int y = 0; y < made.height; ++y)
        for (int x = 0; x < made.width; ++x)
            if (inside(x, y)) made.set(x, y, ink(tones[!inside(x, y - 1) ? 0 : inside(x, y + 2) ? 1 : 2]));
    // The second outline goes round the first, so swapping the calls would swap the inner and the
    // outer colour.
    return made.edged(ink('H')).edged(ink('#'));
}

// What rises from a key that is held.
Picture lane(std::string_view) {
    Picture made(4, 32);
    // White with an alpha that grows by 5 a row, from 0 at the top to 155 at the bottom, so the
    // strip fades out upwards. The cast has to come before the shift: 155 << 24 does not fit in a
    // signed int.
    for (int y = 0; y < made.height; ++y) made.box(0, y, 4, 1, static_cast<std::uint32_t>(y * 5) << 24 | 0xFFFFFF);
    return made;
}

}  // namespace

// Finds an icon by its full name, as the first strips spell it. ui_instrument_signs has no entry
// for those icons, so this function is the way to them; the melody menus use it for their play
// sign.
Picture instrument_sign(std::string_view name) {
    // Music and Sound have no column in the strips and share the drawings of the menu icons, so
    // that a change there shows in both places.
    if (name == "UI_Gameplay_Instrument_Music") return ui_sign("UI_Menu_Icon_Music");
    if (name == "UI_Gameplay_Instrument_Sound") return ui_sign("UI_Menu_Icon_Sound");
    return sign_in(strips, name);
}

// Uses recipe where the picture is worked out from the name or by code, and grid where the drawing
// is already complete.
void ui_instrument_signs() {
    recipe("UI_Gameplay_Piano_Melody_Button_", melody_button);
    recipe("UI_Gameplay_Piano_Melody_Start_Number_", countdown);
    recipe("UI_Gameplay_Piano_Melody_Lane", lane);
    // The marker is the same ball as the buttons use, 7 pixels wide and without a sign.
    recipe("UI_Gameplay_Piano_Melody_Marker", [](std::string_view) { return ball(7, "#lYA"); });
    recipe("UI_Gameplay_Piano_Melody_Key_Arrow_", [](std::string_view name) {
        // Only the upward arrow is drawn. A name that ends in anything but "High" gets it upside
        // down, so there is no empty result for a misspelt name.
        const Picture up = drawn("...9...\n..909..\n.90009.\n9000009\n9999999");
        return name.ends_with("High") ? up : up.flipped();
    });
    grid("UI_Gameplay_Piano_Melody_Star", R"(
        ......A......
        .....AlA.....
        .....AlA.....
        ....AllyA....
        AAAAAl#yAAAAA
        AlllllyyyyyYA
        .AlyyyyyyyYA.
        ..AyyyyyyYA..
        ...AyyyyYA...
        ..AyyyYyyYA..
        ..AyyYAYYYA..
        .AyYAA.AAYYA.
        .AAA.....AAA.)");
    grid("UI_Gameplay_Tone_Arrow", R"(
        ........CCC........
        .......C###C.......
        ......C#fff#C......
        .....C#fffff#C.....
        ....C#fffffff#C....
        ...C#ffffCffff#C...
        ..C#ffffCCCffff#C..
        .C#ffffCCCCCffff#C.
        C#fffffffffffffff#C
        CfffffffffffffffffC
        CsssssssssssssssssC
        .CCCCCCCCCCCCCCCCC.)");
    // A note on its staff: low, which upside down is high, or in the middle.
    grid("UI_Gameplay_Tone_1", R"(
        .CCCCCCCCCCC.
        CfffffffffffC
        CsssssssssssC
        CffffffRffffC
        CssssssRssssC
        CffffffRffffC
        CsssRRRRssssC
        CfffRRRfffffC
        .CCCCCCCCCCC.)");
    // Staff and frame match the low note's. The head is on the fifth and sixth rows, two higher
    // than there, and the stem has moved with it.
    grid("UI_Gameplay_Tone_2", R"(
        .CCCCCCCCCCC.
        CffffffHffffC
        CssssssHssssC
        CffffffHffffC
        CsssHHHHssssC
        CfffHHHfffffC
        CsssssssssssC
        CfffffffffffC
        .CCCCCCCCCCC.)");
}
