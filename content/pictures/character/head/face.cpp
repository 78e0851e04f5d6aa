// Eyes, mouths and the other features, and what is worn over them.
#include "content/pictures/character/head/face.h"

#include "content/pictures/character/kit.h"
#include "content/pictures/character/skull.h"

using figure::take, figure::take_end;
using skull::View;

namespace {

std::uint32_t tone(char mark) {
    switch (mark) {
        case '*':
        case '+': return figure::shine;
        case '%':
        case '=': return figure::shade;
        case '@': return 0xFF7C4C58;
        case ':': return 0x40FFFFFF;
        default: return grid_letters[mark & 127];
    }
}

// In the middle of its canvas; a shape of odd height stands half a pixel high.
Picture centred(const Grid& grid, face::Size size, auto color) {
    if (!grid) return {};
    Picture made(2 * size.width, 2 * size.height);
    grid.each((made.width - grid.width()) / 2, (made.height - grid.height()) / 2,
              [&](int x, int y, char mark) { made.set(x, y, color(mark)); });
    return made;
}

// In profile the near half is left, and ends in the middle of the canvas: at the edge of the face.
Picture profile(std::string_view name, Grid_Sheet sheet, face::Size size) {
    const bool side = take_end(name, "_Side");
    const Grid grid(sheet, name);
    const Picture whole = centred(grid, size, tone);
    if (!side || !grid) return whole;
    const int shown = std::clamp(grid.width() / 2, 2, 5);
    const Picture near = whole.part((whole.width - grid.width()) / 2, 0, shown, whole.height);
    return figure::placed(near, whole.width, whole.height, whole.width / 2 - shown, 0);
}

Picture eye(std::string_view name) {
    take(name, "Player_Eyes_");
    const bool socket = take_end(name, "_Socket");
    return centred(Grid(face::eyes, name), face::eye, [&](char mark) -> std::uint32_t {
        if (mark == '^') return socket ? 0 : 0x80FFFFFF;
        if (mark == '@' || mark == '*') return socket ? 0 : mark == '@' ? grey(176) : grey(255);
        return socket ? tone(mark) : 0;
    });
}

Picture mouth(std::string_view name) {
    take(name, "Player_Mouth_");
    return profile(name, face::mouths, face::mouth);
}

Picture beard(std::string_view name) {
    take(name, "Player_");
    return figure::tinted(profile(name, face::features, face::beard), figure::shade);
}

// Darker than the hair, over which it may lie.
Picture brow(std::string_view name) {
    take(name, "Player_");
    return centred(Grid(face::features, name), face::brow, [](char) { return 0xFF8C7078; });
}

Picture nose(std::string_view name) {
    take(name, "Player_");
    return centred(Grid(face::features, name), face::nose, tone);
}

Picture cheek(std::string_view name) {
    take(name, "Player_Face_Plus_");
    return centred(Grid(face::features, name), name == "Handprint" ? face::handprint : face::cheek, tone);
}

// "Goggles_Slim_Trim_Side": the thing, which of its three layers, the view.
Picture worn(std::string_view name, int lift) {
    const View view = skull::view_of(name);
    take_end(name, "_Up");
    name = name.substr(0, name.rfind('_'));
    const std::string_view layer = name.substr(name.rfind('_') + 1);
    name = name.substr(0, name.rfind('_'));

    Grid grid(face::wear, name);
    if (!grid) return {};
    if (view == View::back) return figure::clear();
    int left = skull::middle - grid.width() / 2 + skull::slide(view);
    if (view == View::side) {
        grid = Grid(face::wear, std::string(name) + "_Side");
        if (!grid && take_end(name, "_Slim")) grid = Grid(face::wear, std::string(name) + "_Side");
        const bool strapped = name.starts_with("Goggles") || name.starts_with("Gas");
        left = strapped ? skull::left : skull::left + 8;
    }

    Picture made(skull::canvas, skull::canvas);
    grid.each(left, 20 - lift, [&](int x, int y, char mark) {
        const auto among = [&](std::string_view marks) { return marks.find(mark) != marks.npos; };
        if (layer != (among("*%@") ? "Main" : among("+=:") ? "Trim" : "Own")) return;
        made.set(x, y, tone(mark));
        // A strap that slid with the face still goes round the near side, and not beyond the far one.
        if (view != View::standard || grid.width() != skull::right - skull::left + 1) return;
        if (x == left && grid.at(1, y - 20 + lift) == mark) made.box(skull::left, y, left - skull::left, 1, tone(mark));
        if (x > skull::right && y < skull::eyes_bottom) made.set(x, y, 0);
    });
    return made;
}

Picture eyes_part(std::string_view name) {
    take(name, "Player_Eyes_Parts_");
    return worn(name, 0);
}

// Masks stay with the jaw, so those of a lifted face are drawn higher.
Picture head_part(std::string_view name) {
    if (!take(name, "Player_Head_Parts_Lower_")) return figure::clear();
    return worn(name, name.ends_with("_Up") ? 3 : 0);
}

}  // namespace

void face_pictures() {
    recipe("Player_Eyes_", eye);
    recipe("Player_Mouth_", mouth);
    recipe("Player_Beard_", beard);
    recipe("Player_Brow_", brow);
    recipe("Player_Nose_", nose);
    recipe("Player_Face_Plus_", cheek);
    recipe("Player_Eyes_Parts_", eyes_part);
    recipe("Player_Head_Parts_", head_part);
}
