/*
 * Paints the parts of a calculator and of a television remote control, one recipe to a part, and
 * registers them under name prefixes. A recipe gets what follows its prefix in the requested name
 * and picks its size, sign or digit from that. The calculator's digits and the channel number
 * share one drawing of seven bars, which the channel then recolours. The case is the one part
 * painted in coats, which are taken apart again when a picture is asked for.
 */
#include "content/pictures/ui/toy.h"

// The calculator and the remote control, and the digits of their displays.
namespace {

using namespace form;

constexpr std::uint32_t white = grey(255);

// Of seven bars: the top one, then clockwise, then the middle. What is no digit has only that.
Picture bars(char digit) {
    // Bit 0 belongs to the first place, bit 1 to the second and so on: '1' is 0x06, bits 1 and 2,
    // the two bars on the right.
    constexpr int lit[] = {0x3F, 0x06, 0x5B, 0x4F, 0x66, 0x6D, 0x7D, 0x07, 0x7F, 0x6F};
    constexpr int places[][4] = {{1, 0, 5, 2}, {5, 1, 2, 5}, {5, 7, 2, 5}, {1, 11, 5, 2},
                                 {0, 7, 2, 5}, {0, 1, 2, 5}, {1, 5, 5, 2}};
    Picture made(7, 13);
    for (int bits = digit >= '0' && digit <= '9' ? lit[digit - '0'] : 0x40;
         const auto& [x, y, width, height] : places) {
        if (bits & 1) made.box(x, y, width, height, white);
        bits >>= 1;
    }
    return made;
}

Picture display(std::string_view rest) {
    // "_Number_" has eight characters, so rest[8] is the digit itself: "_Number_5" passes on '5'.
    if (rest.starts_with("_Number_")) return bars(rest[8]);
    constexpr Sign_Strip marks[] = {{"_Plus _Minus _Multiply _Divide", R"(
        ..#.. ..... #...# ..#..
        ..#.. ..... .#.#. .....
        ##### ##### ..#.. #####
        ..#.. ..... .#.#. .....
        ..#.. ..... #...# ..#..)"},
                                    {"_Dot _Apostrophe", ".. ##\n## ##\n## #."}};
    return sign_in(marks, rest);
}

Picture key_sign(std::string_view rest) {
    // The dot is 4 by 4 and the signs of the strip are 10 by 10, so it is drawn on its own.
    if (rest == "_Dot") return drawn(".##.\n####\n####\n.##.");
    constexpr Sign_Strip signs[] = {{"_Plus _Minus _Multiply _Divide _Equal", R"(
        ....##.... .......... .......... ....##.... ..........
        ....##.... .......... .##....##. ....##.... ..........
        ....##.... .......... .###..###. .......... ##########
        ....##.... .......... ..######.. .......... ##########
        ########## ########## ...####... ########## ..........
        ########## ########## ...####... ########## ..........
        ....##.... .......... ..######.. .......... ##########
        ....##.... .......... .###..###. .......... ##########
        ....##.... .......... .##....##. ....##.... ..........
        ....##.... .......... .......... ....##.... ..........)"}};
    return sign_in(signs, rest);
}

Picture key(std::string_view rest) {
    const int height = rest.starts_with("_Tall") ? 30 : 13;
    Picture made(21, height);
    // A bottom is a flat shape without rims. Height and bottom are read from opposite ends of the
    // rest, so "_Tall_Bottom" gives a flat shape 30 high.
    if (rest.ends_with("_Bottom")) fill(made, box(0, 0, 21, height, 3), white);
    else solid(made, box(0, 0, 21, height, 3), {white, grey(245), grey(228), grey(205)}, {1, 1});
    return made;
}

// Coats: three of the upper part, three of the lower, the display's frame.
Picture calculator_case(std::string_view) {
    Picture made(126, 116);
    const Form whole = box(0, 0, 126, 116, 7);
    solid(made, whole, {coat(3), coat(3), coat(4), coat(5, 190)}, {0, 3});
    // Shrinking by one spares the outline. What is left beside the middle box is columns 1 and 2
    // on the left, 123 and 124 on the right.
    fill(made, whole.grown(-1) - box(3, 0, 120, 116), coat(4));
    // The case less itself moved up by 3 leaves a band along the bottom that follows the round
    // corners.
    fill(made, whole.grown(-1) - whole.moved(0, -3), coat(5));
    // The upper part is painted as a whole case and then cut at row 39, so its sides and top
    // corners match the lower part and it gets no outline at the cut. It must be stamped, since
    // that keeps the coat numbers.
    Picture top(126, 116);
    solid(top, whole, {coat(0), coat(1), coat(2), coat(2, 190)}, {2, 3});
    stamp(made, top.part(0, 0, 126, 39), 0, 0);
    // Crossing with the case keeps this seam of two rows within its outline.
    fill(made, whole & box(0, 39, 126, 2), coat(2));
    fill(made, box(6, 13, 114, 24, 3), coat(6));
    // Opaque colours are no coats: they stay in the picture that is asked for without a coat.
    fill(made, box(8, 15, 110, 21, 1.5f), 0xFFD4D7CE);
    made.box(9, 15, 108, 1, 0xFFB4BBAD);

    fill(made, box(86, 4, 31, 8, 1.5f), coat(6));  // it runs on light
    for (int cell = 0; cell < 5; ++cell) {
        // Cells of 5 in steps of 6 leave one column between them; the last ends at 115, one short
        // of the panel's right side.
        made.box(87 + 6 * cell, 5, 5, 6, 0xFF4A2C3C);
        made.line(88 + 6 * cell, 8, 90 + 6 * cell, 6, 0xFF7C5468);
    }
    return made;
}

Picture remote_body(std::string_view) {
    Picture made(110, 38);
    // This has to come before the body, which covers it up to column 107 and lets two columns
    // stick out.
    solid(made, box(104, 11, 6, 14, 3), tones("erRE"), {1, 1});
    solid(made, box(0, 0, 108, 38, 8), {grey(128), grey(78), grey(54), grey(27)}, {1, 3});
    fill(made, disc(98.5f, 10, 4.6f), grey(27));
    return made;
}

Picture remote_button(std::string_view rest) {
    constexpr Sign_Strip signs[] = {{"_Power _Digit _Forward", R"(
        ....#.... ......... ....#....
        ..#.#.#.. ..###.... ...###...
        .#..#..#. ......... ..#####..
        .#..#..#. ......... .#######.
        .#.....#. .###.###. ...###...
        ..#...#.. ......... ...###...
        ...###... ......... .........)"}};
    Picture made(13, 12);
    // The four letters are the tones for light, body, shade and edge, in that order.
    const char* colors = rest == "_Power" ? "erRE" : rest == "_Digit" ? "aoOA" : rest == "_Forward" ? "ubBU" : "#xmM";
    solid(made, box(0, 0, 13, 12, rest == "_Number" ? 3 : 5), tones(colors), {1, 1});
    // "_Number" gets no sign, so it must not reach the strip, which has no such name. The others
    // are 9 by 7 and leave two columns free on each side.
    if (rest != "_Number") stamp(made, sign_in(signs, rest), 2, 2);
    return made;
}

Picture remote_socket(std::string_view) {
    Picture made(13, 12);
    fill(made, box(0, 0, 13, 12, 4), grey(27));
    return made;
}

Picture channel(std::string_view rest) {
    Picture made = bars(rest[1]);
    // Each pixel that is not clear turns green, so the edge has to be added after this loop.
    for (std::uint32_t& pixel : made.pixels) pixel = pixel ? 0xFF51FF3C : 0;
    return made.edged(0xFF003A10);
}

}  // namespace

void ui_gadgets() {
    toy("UI_Gameplay_Calculator_Case", calculator_case);
    toy("UI_Gameplay_Calculator_Display", display);
    toy("UI_Gameplay_Calculator_Key", key);
    toy("UI_Gameplay_Calculator_Sign", key_sign);
    toy("UI_Gameplay_Tv_Remote_Body", remote_body);
    toy("UI_Gameplay_Tv_Remote_Button", remote_button);
    toy("UI_Gameplay_Tv_Remote_Socket", remote_socket);
    toy("UI_Gameplay_Tv_Remote_Channel", channel);
    // A plain grid without a recipe of its own, so it does not go through `toy` and has no coats.
    grid("UI_Gameplay_Tv_Remote_Light", R"(
        ..222..
        .20012.
        2001112
        2011122
        2111122
        .21222.
        ..222..)");
}
