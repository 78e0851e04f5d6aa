/*
 * Registers the pictures of the tutorial: a frame made to any size, two brackets with a
 * stretchable body, and small grids. The frame takes its width and height from its name. The body
 * is cut from the bracket with the same last word, so the two fit together in height and colour.
 */
#include "content/pictures/ui/ui.h"

// The guide of the tutorial, and its frames.
namespace {

// "Tutorial_Border_W_H": gold between dark lines, to be seen on sky, soil and paper alike.
Picture border(std::string_view name) {
    int width = 0, height = 0;
    // `sscanf` needs a terminated string, which a view does not promise. A name without both
    // numbers gives an empty picture.
    if (std::sscanf(std::string(name).c_str(), "Tutorial_Border_%d_%d", &width, &height) != 2) return {};
    constexpr float radius = 5;
    Picture made(width, height);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            const float across = radius - std::min(x, width - 1 - x) - 0.5f,
                        down = radius - std::min(y, height - 1 - y) - 0.5f;
            // The depth below the rounded outline. On a straight side columns 0, 1 and 2 have 0.5,
            // 1.5 and 2.5 and take the three letters in turn; the pixel in the very corner is
            // below 0 and stays clear.
            const float deep = radius - std::hypot(std::max(across, 0.f), std::max(down, 0.f));
            if (deep > 0 && deep < 3) made.set(x, y, ink("Ryl"[static_cast<int>(deep)]));
        }
    return made;
}

}  // namespace

void ui_tutorial() {
    recipe("Tutorial_Border_", border);
    // The left bracket; its last column is stretched to hold the words.
    grid("Tutorial_Bracket_Standard", R"(
        .....DD
        ...DD##
        ..D####
        .D#####
        .D#####
        D######
        D######
        D######
        D######
        Dl#####
        .Dl####
        .Ddl###
        ..Ddlll
        ...DDdd
        .....DD)");
    grid("Tutorial_Bracket_Title", R"(
        EEEEEEE
        EeeeeEl
        EerrEll
        ErrElll
        ErrElll
        ErEllll
        ErEllll
        ErEllll
        ErEllll
        ErEllll
        ErrElll
        ErrElll
        ErrREll
        ERRRREy
        EEEEEEE)");
    recipe("Tutorial_Body_", [](std::string_view name) {
        // "Tutorial_Body_Title" asks for "Tutorial_Bracket_Title". A new bracket needs a last
        // column that can be repeated.
        const Picture bracket =
            picture(picture_id("Tutorial_Bracket_" + std::string(name.substr(name.rfind('_') + 1))));
        return bracket.part(bracket.width - 1, 0, 1, bracket.height);
    });
    grid("Tutorial_Eyes", R"(
        ..D....D..
        ..D....D..
        kk..DD..kk)");
    grid("Tutorial_Cheek", "kpk\nkpk");
    grid("Tutorial_Wave", R"(
        ..DDD..
        .D###D.
        D#####D
        D#####D
        D####lD
        .D##lD.
        .D##lD.
        .D##lD.
        .D##lD.
        .D##lD.
        .D##lD.)");
    grid("Tutorial_Band", "H");
}
