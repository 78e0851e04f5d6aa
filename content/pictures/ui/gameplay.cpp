#include "content/pictures/ui/ui.h"

// The larger things around the player: arrows, jump and hand, the toolbar, the read-outs.
namespace {

Picture round_button(std::string_view tones, const char* rows) {
    Picture made = ball(25, tones);
    made.draw(drawn(rows), 6, 6);
    return made;
}

// One cross for all four ways; it turns onto itself.
Picture arrows(std::string_view) {
    constexpr int size = 51;
    static const Picture arm = drawn(R"(
        ...CCCCCCCCCCC...
        .CCfffffffffffCC.
        .CfffffffffffffC.
        CfffffffffffffffC
        CfffffffDfffffffC
        CffffffDwDffffffC
        CfffffDwwwDfffffC
        CffffDwwwwwDffffC
        CfffDwwwwwwwDfffC
        CfffDDDDDDDDDfffC
        CfffffffffffffffC
        CfffffffffffffffC
        CfffffffffffffffC
        .CfffffffffffffC.
        ..CfffffffffffC..
        ...CfffffffffC...
        ....CfffffffC....
        .....CfffffC.....
        ......CCCCC......)");
    Picture made(size, size), up = arm;
    made.draw(up, 17, 0);
    made.draw(up.flipped(), 17, size - up.height);
    up = up.turned();
    made.draw(up, size - up.width, 17);
    made.draw(up.mirrored(), 0, 17);
    made.ellipse(25.5f, 25.5f, 6.5f, 6.5f, ink('C'));
    made.ellipse(25.5f, 25.5f, 5.5f, 5.5f, ink('s'));
    return made;
}

}  // namespace

void ui_gameplay() {
    recipe("UI_Gameplay_Arrow_Key", arrows);
    recipe("UI_Gameplay_Jump", [](std::string_view) {
        return round_button("ngGN", R"(
            .....NN.....
            ....N##N....
            ...N####N...
            ..N######N..
            .N########N.
            N##########N
            NNNN####NNNN
            ...N####N...
            ...N####N...
            ...N####N...
            ...NNNNNN...)");
    });
    recipe("UI_Gameplay_Action", [](std::string_view) {
        return round_button("aoOA", R"(
            ....AA.AA....
            ...A##A##AA..
            ...A##A##A#A.
            .A.A##A##A#A.
            A#AA##A##A#A.
            A##A######A#A
            .A#########A.
            .A#########A.
            ..A#######A..
            ...A#####A...
            ...AAAAAAA...)");
    });
    grid("UI_Gameplay_Cursor", R"(
        OOOOO......OOOOO
        OyyyO......OyyyO
        OyOOO......OOOyO
        OyO..........OyO
        OOO..........OOO
        ................
        ................
        ................
        ................
        ................
        ................
        OOO..........OOO
        OyO..........OyO
        OyOOO......OOOyO
        OyyyO......OyyyO
        OOOOO......OOOOO)");
    grid("UI_Gameplay_Battery", "0000000000\n0000000000\n0000000000\n0000000000\n0000000000");
    grid("UI_Gameplay_Battery_Bg", R"(
        .DDDDDDDDDDDD..
        D~~~~~~~~~~~~D.
        D~~~~~~~~~~~~DD
        D~~~~~~~~~~~~DD
        D~~~~~~~~~~~~DD
        D~~~~~~~~~~~~DD
        D~~~~~~~~~~~~DD
        D~~~~~~~~~~~~D.
        .DDDDDDDDDDDD..)");
    recipe("UI_Gameplay_Period_Dial", [](std::string_view) {
        // The hand turns clockwise from above, through the angles at which the day's periods begin.
        Picture made(21, 21);
        made.ellipse(10.5f, 10.5f, 10.5f, 10.5f, ink('D'));
        for (int y = 0; y < 21; ++y)
            for (int x = 0; x < 21; ++x) {
                const float right = x - 10, up = 10 - y;
                if (right * right + up * up > 90) continue;
                const float angle = std::fmod(std::atan2(right, up) * 180 / std::numbers::pi_v<float> + 360, 360.f);
                made.set(x, y, ink(angle < 36 || angle >= 252 ? 'B' : angle < 180 ? 'z' : 'o'));
            }
        made.draw(drawn(".y.\nyly\n.y."), 14, 10);  // the sun, the moon, a star
        made.draw(drawn(".ll\nll.\n.ll"), 6, 4);
        made.set(10, 2, ink('#'));
        return made;
    });
    grid("UI_Gameplay_Period_Hand", R"(
        .D.
        DrD
        DrD
        DrD
        DrD
        DrD
        DrD
        DRD
        .D.)");
}
