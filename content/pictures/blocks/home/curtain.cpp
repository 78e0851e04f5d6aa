#include <array>

#include "content/pictures/blocks/pattern.h"

// Cloth in folds, on a rod with rings.
namespace {

constexpr std::string_view folds = "21011012", pleats = "3103";
constexpr int bundle = 5;  // the width of a gathered curtain

void rod(Marks& made) {
    made.box(0, 0, 16, 3, '.');
    made.box(0, 0, 16, 1, '3');
    made.box(0, 1, 16, 1, '4');
    for (const int x : {1, 5, 9, 13}) made.box(x, 0, 2, 3, '0');
}

// It hangs so far down and ends in a waving hem; 0: it goes on below.
Marks spread(int length) {
    return pattern([&](int x, int y) {
        const int left = length ? length - (x % 8 == 0 || x % 8 == 7) - y : 16;
        if (left <= 0) return '.';
        if (left <= 3 && (length != 6 || left == 1)) return "302"[left - 1];
        return x % 8 == 7 ? '3' : folds[x % 8];
    });
}

// All its folds within a width that changes from row to row.
Marks gathered(const std::array<int, 16>& widths) {
    return pattern([&](int x, int y) {
        if (x >= widths[y]) return '.';
        if (widths[y] < 16 && x >= std::min(widths[y] - 1, widths[std::min(y + 1, 15)])) return '3';
        const int fold = (2 * x + 1) * 8 / widths[y];
        return widths[y] <= bundle + 2 ? "20120121"[x] : fold % 8 == 7 ? '3' : folds[fold % 8];
    });
}

Marks swept() { return gathered({16, 16, 16, 16, 16, 15, 15, 14, 14, 13, 12, 11, 10, 8, 6, bundle}); }

Marks tied() {
    Marks made = gathered({bundle, bundle, bundle, 5, 5, 6, 6, 6, 6, 7, 7, 7, 7, 7, 7, 7});
    made.draw(Marks("44444.\n000004\n44444.\n....40\n....40\n.....4"), 0, 0);
    made.box(0, 15, 7, 1, '3');
    return made;
}

// Close pleats, a band across them and a fringe.
Marks pleated() {
    return pattern([](int x, int y) {
        if (y >= 14) return x % 2 ? '.' : "03"[y - 14];
        if (y == 11 || y == 13) return '3';
        return y == 12 ? "0010"[x % 4] : x % 4 == 3 ? '2' : pleats[x % 4];
    });
}

Picture open(std::string_view whole) {
    const Name_Words name{whole};
    const bool goes_On = name.has("_Top") || name.has("_Middle");
    const int length = name.has("_Quarters") ? 12 : name.has("_Half") ? 8 : name.has("_Quarter") ? 6 : goes_On ? 0 : 16;
    Marks made = name.has("_Joint") ? swept() : spread(length);
    if (name.has("_Right")) made = made.mirrored();
    if (name.has("_Single") || name.has("_Top")) rod(made);
    return made.cut();
}

Picture close(std::string_view whole) {
    const Name_Words name{whole};
    Marks made = name.has("_Full") ? pleated() : name.has("_Top") ? swept() : tied();
    if (name.has("_Top")) rod(made);
    return made.cut();
}

}  // namespace

void home_curtain() {
    recipe("Tile_Curtain_Open", open, "Full Three Quarters Half Quarter Single Top Middle Bottom Joint Left Right");
    recipe("Tile_Curtain_Close", close, "Full Left Top Bottom");
}
