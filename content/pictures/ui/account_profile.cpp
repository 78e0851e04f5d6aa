/*
 * Registers the pictures of an account's profile by name: some are computed pixel by pixel, others
 * are read from rows of letters. The plate behind a portrait and the rim around it are separate
 * pictures of one size, and both measure their pixels with the same distance function, so they fit
 * on each other without gap or overlap. The gender marks share one strip and are picked by the
 * full picture name.
 */
#include "content/pictures/ui/ui.h"

// What stands on a profile. Portraits and the marks of gender have the figure's two pixels in a unit.
namespace {

constexpr int portrait_Size = 38;

// How far a pixel lies within the frame, whose corners are cut.
int within(int x, int y) {
    const int across = std::min(x, portrait_Size - 1 - x), down = std::min(y, portrait_Size - 1 - y);
    // 0 is the frame itself, 1 the ring inside it, and a negative value lies outside. The last
    // term cuts the corners: (0, 0) gives -2 and (1, 0) gives -1, while (2, 0) and (1, 1) give 0,
    // so three pixels go at each corner.
    return std::min({across, down, across + down - 2});
}

Picture background(std::string_view) {
    Picture made(portrait_Size, portrait_Size);
    made.box(0, 0, portrait_Size, portrait_Size, grey(236));
    made.ellipse(portrait_Size / 2.f, portrait_Size / 2.f, 15, 15, grey(255));
    // This pass comes last because the box has painted the corners too. It also clears the place
    // of the frame, since rim() fills just those pixels.
    for (int y = 0; y < portrait_Size; ++y)
        for (int x = 0; x < portrait_Size; ++x)
            if (within(x, y) < 1) made.set(x, y, 0);
            else if (within(x, y) == 1) made.set(x, y, grey(200));
    return made;
}

Picture rim(std::string_view) {
    Picture made(portrait_Size, portrait_Size);
    for (int y = 0; y < portrait_Size; ++y)
        for (int x = 0; x < portrait_Size; ++x)
            if (within(x, y) == 0) made.set(x, y, ink('D'));
    return made;
}

Picture gender(std::string_view name) {
    constexpr Sign_Strip marks[] = {{"UI_Menu_Account_Gender_Male UI_Menu_Account_Gender_Female", R"(
        ................ .....000000.....
        .........0000000 ....00000000....
        .........0000000 ...000....000...
        ............0000 ...00......00...
        ...........00000 ...00......00...
        ..........000.00 ...00......00...
        ...00000.000..00 ...00......00...
        ..000000000...00 ...100....001...
        .000...000...... ....10000001....
        000.....000..... .....110011.....
        00.......00..... .......00.......
        00.......00..... .......00.......
        00.......00..... ....00000000....
        100.....001..... ....11100111....
        .100...001...... .......00.......
        ..1000001....... .......00.......
        ...11111........ .......11.......)"}};
    const Picture mark = sign_in(marks, name);
    // An empty mark goes back as it is, without an edge.
    return mark ? mark.edged(grey(110)) : mark;
}

}  // namespace

void ui_account_profile() {
    recipe("UI_Menu_Account_Portrait_Bg", background);
    recipe("UI_Menu_Account_Portrait_Rim", rim);
    grid("UI_Menu_Account_Portrait_Unknown", R"(
        .....XXXXXXXXXX.....
        ...XXMMMMMMMMMMXX...
        ..XMMMMMMMMMMMMMMX..
        .XMMMMMxxxxxxMMMMMX.
        .XMMMMxxxxxxxxMMMMX.
        XMMMMMxxxMMxxxMMMMMX
        XMMMMMxxMMMMxxMMMMMX
        XMMMMMMMMMMxxxMMMMMX
        XMMMMMMMMMxxxMMMMMMX
        XMMMMMMMMxxxMMMMMMMX
        XMMMMMMMMxxMMMMMMMMX
        XMMMMMMMMxxMMMMMMMMX
        XMMMMMMMMMMMMMMMMMMX
        XMMMMMMMMxxMMMMMMMMX
        .XMMMMMMMxxMMMMMMMX.
        .XMMMMMMMMMMMMMMMMX.
        ..XXMMMMMMMMMMMMXX..
        ....XXXXXXXXXXXX....)");
    recipe("UI_Menu_Account_Gender_", gender);
    grid("UI_Menu_Icon_Portrait_Background", R"(
        .DDDDDDDDD.
        DzzzzzzzzjD
        DzjjjjjjjjD
        DzjjDDDjjjD
        DzjD###DjjD
        DzjD###DjjD
        DzjjDDDjjjD
        DzjD###DjJD
        DzD#####DJD
        DjD#####DJD
        .DDDDDDDDD.)");
}
