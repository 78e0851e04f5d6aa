/*
 * Draws candy in several forms: small sweets in five hues, a tag, rays, a heap of sweets and some
 * fixed icons. One template of digits serves all the small sweets, and the heap reuses it. The
 * heap also takes in the picture named UI_Candy, so that one must be available when the heap is
 * drawn.
 */
#include "content/pictures/ui/ui.h"

// Candy, where it is counted, offered and spent.
namespace {

Picture small_candy(int flavour) {
    // Four letters for each hue, in the order of the digits 0 to 3 in the rows below; 3 is the
    // outline.
    static constexpr std::string_view hues[] = {"kpPK", "lyYL", "ngGN", "zjJZ", "aoOA"};
    std::string rows = R"(
        3...33333...3
        33.3001113.33
        3033#01113303
        3113011123113
        3233111223323
        33.3122223.33
        3...33333...3)";
    // Digits become letters of the hue, while '#' and dots stay. The modulo keeps the index within
    // the table: flavour 7 takes entry 2, so its 0 becomes 'n' and its 3 becomes 'N'.
    for (char& letter : rows)
        if (letter >= '0' && letter <= '3') letter = hues[flavour % std::size(hues)][letter - '0'];
    return drawn(rows);
}

Picture tag(std::string_view) {
    Picture made(46, 9);
    // Two crossed boxes leave the four corner pixels empty, and the smaller fill leaves a line of
    // one pixel around itself.
    made.box(1, 0, 44, 9, ink('D'));
    made.box(0, 1, 46, 7, ink('D'));
    made.box(1, 1, 44, 7, ink('C'));
    return made;
}

// Rays behind what is for sale.
Picture shine(std::string_view) {
    constexpr int size = 62;
    Picture made(size, size);
    for (int y = 0; y < size; ++y)
        for (int x = 0; x < size; ++x) {
            const float right = x + 0.5f - size / 2, down = y + 0.5f - size / 2, far = std::hypot(right, down);
            // The cosine runs through twelve periods around the centre, which makes twelve rays.
            // The radius swings between 25 and 31, and 31 is half the size, so the tips just reach
            // the border.
            const float turn = std::cos(12 * std::atan2(down, right));
            if (far < 28 + 3 * turn) made.set(x, y, mix(ink('a'), ink('#'), turn > 0 ? 0.1f : 0.55f));
        }
    return made;
}

// The five that a film earns.
Picture heap(std::string_view) {
    Picture made(40, 24);
    made.ellipse(20, 20.5f, 19, 3.5f, ink('~'));
    // Later pictures cover earlier ones: first the shadow, then two turned sweets, the large
    // candy, two sweets in front, and the glints on top.
    made.draw(small_candy(3).turned(), 8, 3);
    made.draw(small_candy(1).turned(), 25, 2);
    made.draw(picture(picture_id("UI_Candy")), 12, 9);
    made.draw(small_candy(2), 2, 15);
    made.draw(small_candy(4), 25, 15);
    const Picture glint = drawn(R"(
        ..#..
        ..#..
        ##l##
        ..#..
        ..#..)");
    made.draw(glint, 18, 1);
    made.draw(glint, 33, 8);
    made.draw(glint, 2, 8);
    return made;
}

}  // namespace

void ui_candy() {
    recipe("UI_Candy_Small_", [](std::string_view name) { return small_candy(name.back() - '0'); });
    recipe("UI_Currency_Tag", tag);
    recipe("UI_Message_Buy_Shine", shine);
    recipe("UI_Menu_Get_Candys_Image_Free", heap);
    grid("UI_Currency_Add", R"(
        .ggggg.
        ggg#ggg
        ggg#ggg
        g#####g
        ggg#ggg
        Ggg#ggG
        .GGGGG.)");
    grid("UI_Free_Candy", R"(
        .......NN.........
        ...KKK.NgN..ZZZ...
        ..KkppKNggNZzjjZ..
        ..Kp#pKnggNZj#jZ..
        .DDDDDDDDDDDDDDDD.
        .D##rr##rr##rr##D.
        .D##rr##rr##rr##D.
        ..D#rr#DDDD#rr#D..
        ..D#rrDDlDDDrr#D..
        ..D#rrDDllDDrr#D..
        ..D#rrDDlllDrr#D..
        ..D#rrDDllDDrr#D..
        ..DxRRDDlDDDRRxD..
        ..DxRRxDDDDxRRxD..
        ...DDDDDDDDDDDD...)");
    grid("UI_Menu_Icon_Candy", R"(
        ........KK.
        .......KkpK
        ....KKKKppK
        ...KkkpKKK.
        ..Kk##ppK..
        ..Kk#ppPK..
        ..KpppPPK..
        .KKKpPPK...
        KkpKKKK....
        KpPK.......
        .KK........)");
    grid("UI_Menu_Icon_Tile", R"(
        NNNNNNNNNNN
        NnnnnnnnnnN
        NgggggggggN
        NgGggGgggGN
        DGwGGwGGGwD
        DwwwwwwwwwD
        DwdwwwwWwwD
        DwwwWwwwwwD
        DwwwwwwdwwD
        DWWWWWWWWWD
        DDDDDDDDDDD)");
    grid("UI_Menu_Icon_Dressing", R"(
        ..UUU.UUU..
        .UuubUbbbU.
        UubbbbbbbBU
        UbbbbbbbbBU
        UUUb###bUUU
        ..UbbbbBU..
        ..U####xU..
        ..UbbbbBU..
        ..UbbbbBU..
        ..UBBBBBU..
        ..UUUUUUU..)");
    grid("UI_Menu_Icon_Shelf", R"(
        DDDDD.AAAAA
        DfffD.AllyA
        DfffD.AlyyA
        DsssD.AyYYA
        DDDDD.AAAAA
        ...........
        DDDDD.DDDDD
        DfffD.DfffD
        DfffD.DfffD
        DsssD.DsssD
        DDDDD.DDDDD)");
}
