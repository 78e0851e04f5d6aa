#include "content/pictures/blocks/pattern.h"

// Brick walls, lit from the left: an end has long corner stones, a top its coping, a castle its battlements.
namespace {

char course(int x, int y) {
    const int along = x + y / 4 % 2 * 4;
    if (y % 4 == 3 || along % 8 == 7) return '3';
    const bool burnt = (along / 8 % 2 + y / 4 * 3) % 5 == 3;
    return y % 4 == 0 && !burnt ? '0' : burnt && y % 4 ? '2' : '1';
}

Picture brick(std::string_view whole) {
    const bool castle = Name_Words{whole}.has("_Castle");
    const std::string_view words = after(whole, castle ? "Tile_Brick_Castle" : "Tile_Brick_Standard");
    const Name_Words name{words}, shadow{words.substr(std::min(words.find("_Shadow"), words.size()))};
    const bool left_End = words.starts_with("_Left"), right_End = words.starts_with("_Right");
    const Sides free = left_End || right_End ? Sides{left_End || name.has("_Single"), right_End || name.has("_Single")}
                                             : horizontal(words.substr(0, words.find("_Shadow")));
    const auto gap = [&](int x, int y) { return castle && y < 6 && x >= 4 && x < 12; };
    Picture made = pattern([&](int x, int y) {
                       if (gap(x, y)) return '.';
                       if ((free.left && x == 0) || (free.right && x == 15) || gap(x - 1, y) || gap(x + 1, y))
                           return '4';
                       if (castle && (y == 0 || gap(x, y - 1))) return '4';
                       if (castle && (y == 1 || gap(x, y - 2))) return '0';
                       if (name.has("_Top") && y < 5) return y > 0 && y < 4 && x == 7 ? '3' : "30014"[y];
                       const int from_End = left_End ? x : right_End ? 15 - x : 16, stone = y < 8 ? 4 : 7;
                       if (from_End > stone || (castle && y < 8)) return course(x, y);
                       if (from_End == stone || y % 8 == 7) return '3';
                       return left_End ? "0000001"[y % 8] : "1222222"[y % 8];
                   }).cut();
    for (int y = 0; y < 16; ++y)
        for (int i = 0; i < 5; ++i) {
            const auto darken = [&](int x) { made.set(x, y, mix(made.get(x, y), 0xFF403048, i < 3 ? 0.45f : 0.2f)); };
            if (shadow.has("_Left") || shadow.has("_Full")) darken(i);
            if (shadow.has("_Right") || shadow.has("_Full")) darken(15 - i);
        }
    return made;
}

}  // namespace

void village_brick() {
    for (const char* name : {"Tile_Brick_Standard", "Tile_Brick_Castle"})
        recipe(name, brick, "Left Middle Right Top Bottom Single Joint Shadow Full");
}
