/*
 * Draws the controls and read-outs of play and registers them by name. Pictures that are computed
 * or put together go to recipe() with a function that builds them; those that are plain rows of
 * letters go to grid(). ui_gameplay() makes all the registrations, and the functions above it do
 * the larger drawings.
 */
#include "content/pictures/ui/ui.h"

// The larger things around the player: arrows, jump and hand, the toolbar, the read-outs.
namespace {

Picture round_button(std::string_view tones, const char* rows) {
    Picture made = ball(21, tones);
    const Picture sign = drawn(rows);
    // Centred across, but a fixed 4 rows from the top, so a taller sign grows downwards only.
    made.draw(sign, (made.width - sign.width) / 2, 4);
    return made;
}

// One cross for all four ways; it turns onto itself.
Picture arrows(std::string_view name) {
    constexpr int size = 37;
    // The arm is 13 by 15, hence the offset 12 = (37 - 13) / 2. Opposite arms leave 7 pixels free
    // between their tips.
    Picture made(size, size), arm = drawn(R"(
        ..CCCCCCCCC..
        .CfffffffffC.
        CfffffffffffC
        CfffffCfffffC
        CffffCCCffffC
        CfffCCCCCfffC
        CffCCCCCCCffC
        CfffffffffffC
        CfffffffffffC
        CfffffffffffC
        .CfffffffffC.
        ..CfffffffC..
        ...CfffffC...
        ....CfffC....
        .....CCC.....)");
    // Names ending in "_Piano" get the other three arms but not the upper one.
    if (!name.ends_with("_Piano")) made.draw(arm, 12, 0);
    made.draw(arm.flipped(), 12, size - arm.height);
    // A quarter turn swaps width and height, so the upright arms have to be drawn before this.
    arm = arm.turned();
    made.draw(arm, size - arm.width, 12);
    made.draw(arm.mirrored(), 0, 12);
    return made;
}

// The hand turns clockwise from above, through the angles at which the day's periods begin.
Picture dial(std::string_view) {
    constexpr int size = 17, middle = size / 2;
    Picture made(size, size);
    made.ellipse(size / 2.f, size / 2.f, size / 2.f, size / 2.f, ink('D'));
    for (int y = 0; y < size; ++y)
        for (int x = 0; x < size; ++x) {
            const float right = x - middle, up = middle - y;
            // Leaves the rim in the colour of the ellipse: 7, 2 gives 53 and is painted over, 7, 3
            // gives 58 and is not.
            if (right * right + up * up > 55) continue;
            // With right before up, the angle runs clockwise from the top: 90 to the right, and
            // -90 to the left, which becomes 270. The middle pixel gives 0.
            const float angle = std::fmod(std::atan2(right, up) * 180 / std::numbers::pi_v<float> + 360, 360.f);
            made.set(x, y, ink(angle < 36 || angle >= 252 ? 'B' : angle < 180 ? 'z' : 'o'));
        }
    made.draw(drawn(".YY.\nYyyY\nYyyY\n.YY."), 11, 8);  // the sun, the moon, a star
    made.draw(drawn(".ll\nll.\n.ll"), 3, 4);
    made.set(8, 2, ink('#'));
    return made;
}

// Clear above, dark below.
Picture shadow(std::string_view) {
    Picture made(4, 32);
    // Black whose alpha grows by 16 a row: 240 in row 15, then full from row 16 on, where the
    // limit keeps it from spilling out of its byte.
    for (int y = 0; y < made.height; ++y) made.box(0, y, 4, 1, static_cast<std::uint32_t>(std::min(y * 16, 255)) << 24);
    return made;
}

}  // namespace

void ui_gameplay() {
    recipe("UI_Gameplay_Arrow_Key", arrows);
    recipe("UI_Gameplay_Jump", [](std::string_view) {
        return round_button("ngGN", R"(
            .....N.....
            ....N#N....
            ...N###N...
            ..N#####N..
            .N#######N.
            N#########N
            NNNN###NNNN
            ...N###N...
            ...N###N...
            ...N###N...
            ...NNNNN...)");
    });
    recipe("UI_Gameplay_Action", [](std::string_view) {
        return round_button("aoOA", R"(
            ....AA.AA....
            ...A##A##AA..
            ...A##A##A#A.
            .A.A##A##A#A.
            A#AA##A##A#A.
            A##A#######A.
            .A#########A.
            .A#########A.
            ..A#######A..
            ...A#####A...
            ...AAAAAAA...)");
    });
    recipe("UI_Gameplay_Period_Dial", dial);
    recipe("UI_Gameplay_Shadow", shadow);
    recipe("UI_Gameplay_Strip", [](std::string_view) {
        Picture made(4, 22);
        made.box(0, 0, 4, 21, 0x58302418);
        // The same colour as above with more alpha, as a firmer last line.
        made.box(0, 21, 4, 1, 0x90302418);
        return made;
    });
    grid("UI_Gameplay_Period_Hand", R"(
        .#.
        .#.
        .#.
        .#.
        .#.
        #r#
        .#.)");
    // As large as the field of ~ in the background below, 8 by 4, so it fills that exactly.
    grid("UI_Gameplay_Battery", "00000000\n00000000\n00000000\n00000000");
    grid("UI_Gameplay_Battery_Bg", R"(
        DDDDDDDDDD.
        D~~~~~~~~D.
        D~~~~~~~~DD
        D~~~~~~~~DD
        D~~~~~~~~D.
        DDDDDDDDDD.)");
    grid("UI_Tutorial_Hand", R"(
        ....CC.......
        ...C##C......
        ...C##C......
        ...C##C......
        ...C##CCC....
        ...C##C##CC..
        ...C##C##C#CC
        CC.C##C##C#xC
        C#CC#######xC
        C##C#######xC
        .C#########xC
        ..C#######xxC
        ..C#######xC.
        ...C####xxC..
        ...CbbbbbbC..
        ...CCCCCCCC..)");
}
