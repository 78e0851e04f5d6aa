/*
 * Paints six pictures for a game of seven columns and six rows, each by a function that lays
 * shapes from back to front. ui_connect_four ties each function to a name, and none of them reads
 * the text it is handed. pile stamps the result of piece, so a change to the disc shows in both.
 */
#include "content/pictures/ui/toy.h"

// Four in a row. Rack and discs have four coats each, from light to dark.
namespace {

using namespace form;

Picture piece(std::string_view = {}) {
    Picture made(14, 14);
    solid(made, disc(7, 7, 7), {coat(1), coat(2), coat(2, 220), coat(3, 200)}, {1, 1});
    fill(made, disc(7, 7, 4), coat(1));
    fill(made, disc(7, 7, 4) - disc(7.4f, 8, 4), coat(3));
    fill(made, disc(7, 7, 3), coat(2));
    made.box(3, 3, 1, 2, coat(0));
    made.box(4, 2, 2, 1, coat(0));
    return made;
}

Picture rack(std::string_view) {
    constexpr float middle = 66;
    Picture made(132, 96);
    solid(made, box(6, 1, 120, 91, 3), coats(0), {2, 2});
    for (int i = 0; i < 7; ++i) {
        const float x = middle - 48 + 16 * i;
        fill(made, box(x - 6, 1, 12, 2), coat(3));  // the slit
        for (int j = 0; j < 6; ++j) {
            const float y = 12 + 14 * j;
            fill(made, disc(x + 0.3f, y + 0.6f, 6.8f), coat(0));
            fill(made, disc(x - 0.3f, y - 0.6f, 6.8f), coat(3));
            // Zero empties the pixels, so this must follow the two wider discs. What is left of
            // them is a light rim at the lower right and a dark one at the upper left.
            fill(made, disc(x, y, 6), 0);
        }
    }
    const Form leg = box(2, 0, 7, 92, 3) | polygon({{2, 74}, {9, 74}, {12, 93}, {0, 93}}) | box(0, 90, 15, 6, 2);
    for (const Form& one : {leg, leg.mirrored(middle)})
        solid(made, one, {coat(1), coat(2), coat(2, 215), coat(3, 190)});
    // Mirrored about 66, the leg from 2 to 9 becomes one from 123 to 130. The shine is not
    // mirrored: it lies two pixels in from the left edge of both.
    for (const int x : {4, 125}) made.box(x, 4, 1, 66, coat(0));
    return made;
}

// Discs in stacks, and two that lean against them.
Picture pile(std::string_view) {
    Picture made(36, 48);
    const auto stack = [&](float x, int floor, int number) {
        for (int i = 0; i < number; ++i) {
            // Discs 2, 5 and 8 sit one pixel to the right, as 2 * 5 % 3 is 1. Each disc lies three
            // pixels above the last and covers part of it, so they go from the bottom up.
            const float left = x + (i * 5 % 3 == 1), y = floor - 3 * i;
            solid(made, oval(left, y, 7.5f, 3.5f) | oval(left, y - 2, 7.5f, 3.5f),
                  {coat(2), coat(2), coat(2, 225), coat(3, 200)}, {0, 1});
            fill(made, oval(left, y - 2.2f, 6.4f, 2.4f), coat(1));
            fill(made, oval(left, y - 2.2f, 3.8f, 1.3f), coat(2));
            made.box(left - 5, y - 3, 1, 1, coat(0));
        }
    };
    stack(18, 34, 10);
    stack(8, 39, 6);
    stack(27, 39, 7);
    stamp(made, piece(), 4, 34);
    stamp(made, piece(), 17, 34);
    return made;
}

Picture inside(std::string_view) {
    Picture made(114, 86);
    made.box(0, 0, 114, 86, 0x70141826);
    return made;
}

// A beam down the whole column.
Picture light(std::string_view) {
    Picture made(14, 114);
    // Opacity starts at 70, grows by 4 a row and stays at 170 from row 25 on. The sum has to be
    // unsigned, since 170 << 24 does not fit an int.
    for (int y = 0; y < made.height; ++y) made.box(0, y, 14, 1, std::min(70u + 4 * y, 170u) << 24 | 0xFFE680);
    return made;
}

Picture flash(std::string_view) {
    Picture made(20, 20);
    fill(made, disc(10, 10, 8.5f), 0x90FFF9C6);
    fill(made, disc(10, 10, 6.5f) | oval(10, 10, 10, 1.2f) | oval(10, 10, 1.2f, 10), ink('#'));
    return made;
}

}  // namespace

void ui_connect_four() {
    toy("UI_Gameplay_Connect_Four_Piece", piece);
    toy("UI_Gameplay_Connect_Four_Rack", rack);
    toy("UI_Gameplay_Connect_Four_Pile", pile);
    toy("UI_Gameplay_Connect_Four_Inside", inside);
    toy("UI_Gameplay_Connect_Four_Light", light);
    toy("UI_Gameplay_Connect_Four_Flash", flash);
}
