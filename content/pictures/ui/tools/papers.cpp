/*
 * Paints a calendar with its cells and marks, and an eye chart with its symbols, and registers
 * them by name. Page and chart are layered from back to front, so the order of the calls decides
 * what stays visible. The recipes that need no variant ignore the rest of the name, while the
 * symbol reads its size from it.
 */
#include "content/pictures/ui/toy.h"
#include "engine/text.h"

// What hangs on the wall: the calendar and the eye chart.
namespace {

using namespace form;

// A pad of sheets on a coloured board, bound with rings.
Picture calendar_page(std::string_view) {
    Picture made(154, 120);
    // One coat at four levels, so a single tint colours the whole board with its rims.
    solid(made, box(0, 3, 154, 116, 4), {coat(0), coat(0, 240), coat(0, 190), coat(0, 120)}, {1, 2});
    // The three boxes overlap: the lower two show as a row each, at 115 and 114, and look like
    // further sheets.
    made.box(6, 112, 142, 4, grey(170));
    made.box(5, 9, 144, 106, grey(214));
    made.box(5, 9, 144, 105, 0xFFFFFDF2);
    // 140 columns are seven times 20, room for seven cells of 19 with a pixel between them.
    made.box(7, 41, 140, 72, grey(222));
    for (int x = 15; x < 140; x += 12) {
        // The hole goes first and the ring over it. Both are centred on x + 2, as a ring is 4
        // wide.
        fill(made, disc(x + 2, 11.5f, 2.2f), grey(70));
        solid(made, box(x, 0, 4, 12, 2), tones("#xmX"), {1, 1});
    }
    return made;
}

Picture calendar_cell(int height) {
    Picture made(19, height);
    fill(made, box(0, 0, 19, height, 1.8f), ink('#'));
    return made;
}

Picture today(std::string_view) {
    Picture made(20, 14);
    fill(made, oval(10, 7, 10, 7), ink('r'));
    // The smaller oval covers the middle of the first and leaves a ring about one and a half
    // pixels wide.
    fill(made, oval(10, 7, 8.4f, 5.6f), ink('l'));
    return made;
}

Picture arrow(std::string_view) {
    Picture made(20, 28);
    solid(made, box(0, 0, 20, 28, 6), tones("aoOA"), {1, 3});
    const Form sign = polygon({{6, 5}, {16, 13}, {6, 21}});
    // The same triangle one pixel lower serves as a shadow and has to lie beneath the sign.
    fill(made, sign.moved(0, 1), ink('A'));
    fill(made, sign, ink('#'));
    return made;
}

Picture chart(std::string_view) {
    Picture made(112, 120);
    solid(made, box(3, 6, 106, 110), {ink('#'), 0xFFFFFDF2, grey(226), grey(170)}, {0, 2});
    made.box(16, 70, 80, 2, ink('G'));
    made.box(16, 99, 80, 2, ink('r'));
    // The rods come after the paper because they cover its upper and lower ends.
    for (const int y : {3, 113}) solid(made, box(0, y, 112, 6, 2), tones("dwWD"), {1, 1});
    solid(made, disc(56, 3, 3), tones("erRE"), {1, 1});
    return made;
}

// A fork of five by five strokes, open to the right.
Picture fork_of(std::string_view rest) {
    int size = 0;
    if (!parse(rest.substr(1), size)) return {};
    // "_25" gives bars of 5 at rows 0, 10 and 20. Sizes should be multiples of five: 27 also has
    // bars of 5 and leaves its last two rows empty.
    const int bar = size / 5;
    Picture made(size, size);
    made.box(0, 0, bar, size, grey(27));
    for (const int row : {0, 2, 4}) made.box(0, row * bar, size, bar, grey(27));
    return made;
}

}  // namespace

void ui_papers() {
    toy("UI_Gameplay_Calendar_Page", calendar_page);
    toy("UI_Gameplay_Calendar_Head", [](std::string_view) { return calendar_cell(9); });
    toy("UI_Gameplay_Calendar_Day", [](std::string_view) { return calendar_cell(11); });
    toy("UI_Gameplay_Calendar_Today", today);
    toy("UI_Gameplay_Calendar_Arrow", arrow);
    grid("UI_Gameplay_Calendar_Birthday", R"(
        ....o....
        ...oyo...
        ...oyo...
        ....b....
        .KKKbKKK.
        K#######K
        K#p###p#K
        Kppp#pppK
        KdddddddK
        KpppppppK
        KPPPPPPPK
        .KKKKKKK.)");
    toy("UI_Gameplay_Eye_Test_Paper_Sheet", chart);
    toy("UI_Gameplay_Eye_Test_Paper_Symbol", fork_of);
}
