/*
 * Draws the small round and flat controls in code and registers each under a name. ui_menu hands
 * recipe a name and a function; the function gets the name that was asked for and, where there are
 * variants, reads the state, colour or sign from its words. Fixed drawings go to grid as rows of
 * tone letters. The round buttons lay a sign over a ball through with, while bottom_button fetches
 * two finished pictures and colours them, so it depends on UI_Fill_ and UI_Rim_ being registered
 * too.
 */
#include "content/pictures/ui/ui.h"

// What menus and dialogs are made of, beside their panels: round buttons, switches, marks, bars.
namespace {

// Takes the ball by value, draws on it and hands it back, so callers can write ball and sign as
// one expression. x and y are the sign's top left corner; nothing is centred here.
Picture with(Picture below, const char* rows, int x, int y) {
    below.draw(drawn(rows), x, y);
    return below;
}

// clang-format off
Picture close(std::string_view name) {
    // The offsets centre the sign: the arrow is 9 by 7 on a ball of 17, so (17 - 9) / 2 = 4 and
    // (17 - 7) / 2 = 5. A sign redrawn in another size needs new ones.
    if (name.ends_with("Back")) return with(ball(17, "zjJZ"), R"(
        ...##....
        ..##.....
        .########
        #########
        .########
        ..##.....
        ...##....)", 4, 5);
    return with(ball(17, "erRE"), R"(
        ##...##
        ###.###
        .#####.
        ..###..
        .#####.
        ###.###
        ##...##)", 5, 5);
}
// clang-format on

// A pill with a knob, on or off.
Picture toggle(std::string_view name) {
    const bool on = name.ends_with("On");
    Picture made(22, 13);
    for (int edge = 0; edge < 2; ++edge) {
        // The first pass lays the outline colour at full size, the second the inner colour one
        // pixel smaller, which leaves a border of one pixel. In the other order the outline would
        // hide the inside.
        const std::uint32_t color = ink(edge ? on ? 'g' : 'm' : on ? 'N' : 'X');
        const float radius = 6.5f - edge;
        made.ellipse(6.5f, 6.5f, radius, radius, color);
        made.ellipse(15.5f, 6.5f, radius, radius, color);
        made.box(6, edge, 10, 13 - 2 * edge, color);
    }
    made.box(5, 1, 12, 2, ink(on ? 'G' : 'M'));
    // The knob is as high as the pill. At x = 9 its 13 pixels end at 22, flush with the right end;
    // at 0 it is flush with the left.
    made.draw(ball(13, on ? "##xN" : "##xX"), on ? 9 : 0, 0);
    return made;
}

Picture choice(std::string_view name) {
    Picture made(13, 13);
    made.ellipse(6.5f, 6.5f, 6.5f, 6.5f, ink('D'));
    made.ellipse(6.5f, 6.5f, 5.5f, 5.5f, ink('f'));
    // Off stays an empty well. The ball is centred by (13 - 9) / 2 = 2, so the ring stays visible
    // round it.
    if (name.ends_with("On")) made.draw(ball(9, "ngGG"), 2, 2);
    return made;
}

// The look of the wide button below a page; its two layers are UI_Rim and UI_Fill of the same size.
Picture bottom_button(std::string_view name) {
    const bool off = name.ends_with("Off"), reward = name.ends_with("Reward");
    Picture made(96, 18);
    const auto layer = [&](const char* part, std::uint32_t color) {
        // The layers are grey, so the lowest byte alone tells the brightness: 255 gives the full
        // colour, and the foot of the fill at 228 lies about 0.89 of the way from black to it.
        // Clear pixels are skipped, so the open middle of the rim stays clear and the fill shows
        // through.
        Picture white = picture(picture_id(part));
        for (auto& pixel : white.pixels)
            if (pixel >> 24) pixel = mix(grey(0), color, (pixel & 255) / 255.f);
        made.draw(white, 0, 0);
    };
    // Fill before rim, as the rim lies on top. The sizes in both names must match the 96 by 18
    // above.
    layer("UI_Fill_96x18", ink(off ? 'w' : reward ? 'Y' : 'D'));
    layer("UI_Rim_96x18", ink(reward ? 'O' : 'd'));
    return made;
}

Picture ring(std::string_view name) {
    const int size = name.ends_with("Ring") ? 50 : 16;
    const float middle = size / 2.f, thick = size > 16 ? 4 : 2.5f;
    Picture made(size, size);
    // Three discs, each painted over the last. At size 50 the radii are 25, 24 and 21: a half
    // clear edge, a solid band and a middle emptied with colour 0. At 16 they are 8, 7 and 5.5,
    // and the middle keeps a faint white.
    made.ellipse(middle, middle, middle, middle, 0xB0FFFFFF);
    made.ellipse(middle, middle, middle - 1, middle - 1, 0xFFFFFFFF);
    made.ellipse(middle, middle, middle - thick, middle - thick, size > 16 ? 0 : 0x60FFFFFF);
    return made;
}

}  // namespace

void ui_menu() {
    for (const char* name : {"UI_Menu_Close", "UI_Menu_Back"}) recipe(name, close);
    for (const char* name : {"Effect_Input", "Effect_Ring"}) recipe(name, ring);
    recipe("UI_Menu_Toggle_", toggle);
    recipe("UI_Menu_Choice_", choice);
    recipe("UI_Menu_Bottom_Button_", bottom_button);
    recipe("UI_Menu_Slider_Knob", [](std::string_view) { return ball(13, "lyYO"); });
    recipe("UI_Menu_Button_", [](std::string_view name) {
        // _Off changes the tones, not the sign. Decrease is tested at the start of the name
        // because _Off may follow it; other names get the plus.
        const bool off = name.ends_with("_Off");
        if (name.starts_with("UI_Menu_Button_Decrease"))
            return with(ball(13, off ? "xmMM" : "zjJZ"), "######\n######", 3, 5);
        return with(ball(13, off ? "xmMM" : "ngGN"), "..##..\n..##..\n######\n######\n..##..\n..##..", 3, 3);
    });
    recipe("UI_Menu_Done", [](std::string_view) {
        return with(ball(19, "ngGN"), R"(
            .......##
            ......###
            .....###.
            ##..###..
            ######...
            .####....
            ..##.....)",
                    5, 5);
    });
    recipe("UI_Menu_Help",
           [](std::string_view) { return with(ball(11, "zjJZ"), "###.\n..##\n.##.\n.##.\n....\n.##.", 4, 2); });
    recipe("UI_Gameplay_Window_Close",
           [](std::string_view) { return with(ball(13, "erRE"), "##.##\n#####\n.###.\n#####\n##.##", 4, 4); });
    recipe("UI_Gameplay_Window_Setting", [](std::string_view) { return ui_sign("UI_Gameplay_Setting"); });
    // The bar of a slider, stretched along its length.
    grid("UI_Menu_Slider_Left", "D\nY\nY\no\nD");
    grid("UI_Menu_Slider_Right", "D\nd\nd\nw\nD");
    grid("UI_Menu_Page", R"(
        ......OOO..
        .....OylYO.
        ....OylyYO.
        ...OylyYO..
        ..OylyYO...
        .OylyYO....
        OylyYO.....
        OyyyYO.....
        .OyyyYO....
        ..OyyyYO...
        ...OyyyYO..
        ....OyyyYO.
        .....OyyYO.
        ......OOO..)");
    // The single arrow twice, the second 6 columns further right, which makes 11 + 6 = 17. Nothing
    // ties the two drawings together, so a change to one must be made in the other by hand.
    grid("UI_Menu_Page_Double", R"(
        ......OOO...OOO..
        .....OylYO.OylYO.
        ....OylyYOOylyYO.
        ...OylyYOOylyYO..
        ..OylyYOOylyYO...
        .OylyYOOylyYO....
        OylyYOOylyYO.....
        OyyyYOOyyyYO.....
        .OyyyYOOyyyYO....
        ..OyyyYOOyyyYO...
        ...OyyyYOOyyyYO..
        ....OyyyYOOyyyYO.
        .....OyyYO.OyyYO.
        ......OOO...OOO..)");
    for (const char* name : {"UI_Menu_Cursor", "UI_Message_Yes"})
        grid(name, R"(
        .........NN.
        ........NngN
        .......NngGN
        .NN...NngGN.
        NngN.NngGN..
        NgggNngGN...
        .NggggGN....
        ..NggGN.....
        ...NNN......)");
    grid("UI_Message_No", R"(
        .EE.....EE.
        EerE...EerE
        ErrrE.ErrRE
        .ErrrErrRE.
        ..ErrrrRE..
        ...ErrRE...
        ..ErrrrRE..
        .ErrRErrRE.
        ErrRE.ErrRE
        ERRE...ERRE
        .EE.....EE.)");
    grid("UI_Message_Check_Box_Empty", R"(
        .DDDDDDDDDD.
        Dss########D
        Ds#########D
        D##########D
        D##########D
        D##########D
        D##########D
        D##########D
        D##########D
        D##########D
        D##########D
        .DDDDDDDDDD.)");
    // Same 12 by 12 size as the empty box, so one can replace the other without a shift. The tick
    // runs over the frame on purpose of shape: its N tones replace some D at the top right and on
    // the left.
    grid("UI_Message_Check_Box_Tick", R"(
        .DDDDDDDDNN.
        Dss#####NngN
        Ds#####NngGN
        DNN###NngGN.
        NngN#NngGN#D
        NgggNngGN##D
        DNggggGN###D
        D#NggGN####D
        D##NNN#####D
        D##########D
        D##########D
        .DDDDDDDDDD.)");
    grid("UI_Candy", R"(
        KK...KKKKK...KK
        KkKKKkkpppKKKkK
        KpkKkkpp#ppKkpK
        KppKkpp##ppKppK
        KpPKpp##pppKpPK
        KppKpp#pppPKppK
        KPpKpppppPPKpPK
        KPKKKppPPPKKKPK
        KK...KKKKK...KK)");
    grid("UI_Mark", R"(
        ..EEEEE..
        .EerrrRE.
        EerrrrrRE
        ErrrrrrRE
        ErrrrrrRE
        ErrrrrRRE
        ERrrrrRRE
        .ERRRRRE.
        ..EEEEE..)");
}
