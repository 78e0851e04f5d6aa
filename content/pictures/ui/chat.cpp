/*
 * Builds the small pictures of a chat: round buttons, a repeating wallpaper, parts of speech
 * clouds, speakers and status marks. The buttons come from one table that joins a name with its
 * tones and a sign. Registration walks that table, and the drawing function finds the row again by
 * the name it is asked for, so a new button needs just a new row. The remaining pictures are fixed
 * rows of letters.
 */
#include "content/pictures/ui/ui.h"

// What a chat is made of. Clouds and speakers are white, and tinted by the game.
namespace {

// Round buttons, small enough for the bar.
struct Round {
    // The name has to be a whole literal, because registration passes on data() without the
    // length.
    std::string_view name, tones;
    const char* sign;
};

constexpr const char* cross = R"(
    .......
    .##.##.
    .#####.
    ..###..
    .#####.
    .##.##.
    .......)";
constexpr const char* microphone = R"(
    ..###..
    ..###..
    #.###.#
    #.###.#
    #.....#
    .#####.
    ...#...
    ..###..)";
constexpr const char* arrow = R"(
    ...#...
    ...##..
    ######.
    #######
    ######.
    ...##..
    ...#...)";
constexpr const char* arrow_back = R"(
    ...#...
    ..##...
    .######
    #######
    .######
    ..##...
    ...#...)";
constexpr const char* dots = R"(
    #..#..#
    #..#..#)";

constexpr Round rounds[] = {
    {"UI_Chat_Close", "erRE", cross},
    {"UI_Chat_Back", "zjJZ", arrow_back},
    {"UI_Chat_More", "aoOA", dots},
    {"UI_Chat_Voice_Button_Standard", "jJJZ", microphone},
    {"UI_Chat_Voice_Button_Recording", "rRRE", microphone},
    {"UI_Chat_Voice_Button_Close", "mMMX", cross},
    {"UI_Menu_Account_Message_Send_On", "gGGN", arrow},
    {"UI_Menu_Account_Message_Send_Off", "xmmM", arrow},
};

Picture round_button(std::string_view name) {
    const auto one = std::ranges::find(rounds, name, &Round::name);
    if (one == std::end(rounds)) return {};
    Picture made = ball(13, one->tones);
    const Picture sign = drawn(one->sign);
    // Signs are 7 wide, so 3 centres them on a button of 13. Their heights differ, so the row is
    // computed: with a height of 13 the microphone of 8 starts at 2 and the dots of 2 at 5.
    made.draw(sign, 3, (made.height - sign.height) / 2);
    return made;
}

// One repeat of the paper behind the clouds.
Picture wallpaper(std::string_view) {
    Picture made(32, 32);
    made.box(0, 0, 32, 32, 0xB0FFF3C8);
    const Picture heart = drawn(".##.##.\n#######\n#######\n.#####.\n..###..\n...#...");
    const Picture star = drawn("...#...\n..###..\n#######\n.#####.\n..###..\n.##.##.");
    // The letters serve as masks here: a filled pixel takes the paper's own colour instead of its
    // ink. Heart and star are both 7 by 6, so the bounds of one serve both, and a change to either
    // size needs a loop of its own.
    for (int y = 0; y < heart.height; ++y)
        for (int x = 0; x < heart.width; ++x) {
            if (heart.get(x, y)) made.set(4 + x, 5 + y, 0xC0FBE2BC);
            if (star.get(x, y)) made.set(20 + x, 21 + y, 0xC0F8E6A8);
        }
    return made;
}

}  // namespace

void ui_chat() {
    recipe("UI_Chat_Wallpaper", wallpaper);
    for (const Round& one : rounds) recipe(one.name.data(), round_button);
    grid("UI_Chat_Cloud_Pointer_Edge", R"(
        00000
        00000
        .0000
        ..000
        ...00)");
    // It has the same canvas as the edge and lies wholly within it. Laid on top, it leaves one row
    // of the edge above and a line along the slope.
    grid("UI_Chat_Cloud_Pointer", R"(
        .....
        .0000
        ..000
        ...00
        ....0)");
    grid("UI_Chat_Voice_Message_Idle", R"(
        ...0.....
        ..00.....
        0000.0...
        0000.0...
        0000.0...
        ..00.....
        ...0.....)");
    // This is the idle speaker with one more wave, on the same 9 by 7 canvas, so the speaker does
    // not jump when the two are swapped.
    grid("UI_Chat_Voice_Message_Playing", R"(
        ...0...0.
        ..00....0
        0000.0..0
        0000.0..0
        0000.0..0
        ..00....0
        ...0...0.)");
    grid("UI_Chat_Recording", R"(
        .RRRR.
        RerrrR
        RrrrrR
        RrrrrR
        RrrrRR
        .RRRR.)");
    grid("UI_Chat_Logined", R"(
        .G.
        GgG
        .G.)");
    grid("UI_Chat_Online", R"(
        .333.
        3###3
        3###3
        3###3
        .333.)");
    grid("UI_Chat_Retry", R"(
        ..RRR.R
        .R...RR
        R...RRR
        R......
        R.....R
        .R...R.
        ..RRR..)");
    grid("UI_Chat_Pen", R"(
        .....pP
        ....yxP
        ...yyO.
        ..yyO..
        .yyO...
        .sO....
        H......)");
    grid("UI_Chat_Empty", R"(
        ..mmmmmmmmmmmmmmmmmmmmm..
        .m#####################m.
        m#######################m
        m#######################m
        m#######################m
        m####mmm###mmm###mmm####m
        m####mmm###mmm###mmm####m
        m#######################m
        m#######################m
        m#######################m
        .m#####################m.
        ..mmm####mmmmmmmmmmmmmm..
        ....m###m................
        ....m##m.................
        ....m#m..................
        ....mm...................)");
}
