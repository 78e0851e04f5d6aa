#include "content/pictures/blocks/pattern.h"

// Moulded plastic and painted tubes. Whatever has a direction is drawn as the piece at the bottom right: it falls to
// the right, and its body lies at the lower left.
namespace {

constexpr int margin = 6;  // around pieces whose chute runs on through the corner of a free cell
constexpr float thick = 5;

// clang-format off
constexpr Drawing blocks[] = {
    {.name = "Tile_Playground_Block", .layers = TWO_LAYERS, .half = true, .rows = R"(
        88888888
        80000000
        80111111
        81611111
        81111888
        81118666
        81186666
        81186666
        81186666
        81186666
        81110666
        81111000
        81611111
        81111111
        86666666
        88888888)"},
};
// clang-format on

// The mark so far below the surface that one slides on.
char chute(float depth) { return depth < 0 || depth >= thick ? '.' : "80168"[static_cast<int>(depth)]; }

// What holds a chute up: a panel, edged at the left and at the floor.
char panel(int x, int y, int size) { return x == 0 || y == size - 1 ? '8' : '7'; }

// `mark_at` takes the cell's coordinates, which the margin reaches beyond.
Picture with_margin(std::string_view name, int size, auto mark_at) {
    const auto shifted = [&](int x, int y) { return mark_at(x - margin, y - margin); };
    return pattern(size + 2 * margin, size + 2 * margin, shifted).cut(back_or_front(name));
}

Picture ladder(std::string_view name) {
    const Name_Words words{name};
    const bool top = words.has("_Single") || words.has("_Top"), bottom = words.has("_Single") || words.has("_Bottom");
    const Marks made = pattern([&](int x, int y) {
        const int in = std::min(x, 15 - x);
        if (words.has("_Joint") && y >= 14 && in < 5) return y == 15 || in == 0 || in == 4 ? '8' : '0';
        if (in == 0) return '.';
        if (in < 4) return in != 2 || (top && y == 0) || (bottom && y == 15) ? '8' : '1';
        return ".808...."[y % 8];
    });
    return made.cut(back_or_front(name));
}

void beam(Marks& made, int from, int to) {
    made.box(from, 0, to - from, 4, '8');
    const int left = from + (from > 0), right = to - (to < 16);
    made.box(left, 1, right - left, 1, '0');
    made.box(left, 2, right - left, 1, '1');
}

Picture railing(std::string_view name) {
    const Sides free = horizontal(name);
    Marks made;
    for (const int x : {1, 5, 9, 13}) {
        made.box(x, 3, 1, 13, '1');
        made.box(x + 1, 3, 1, 13, '8');
    }
    made.box(1, 12, 14, 1, '0');
    made.box(1, 13, 14, 1, '8');
    for (const int x : {0, 15})
        if (!(x ? free.right : free.left)) made.draw(Marks("0\n8"), x, 12);
    beam(made, free.left, 16 - free.right);
    return made.cut(back_or_front(name));
}

Picture frame(std::string_view name) {
    const Name_Words words{name};
    const Neighbours to = joined_sides(name);
    Marks made;
    for (int i = 0; i < 5 && to.bottom; ++i) {
        if (to.left) made.box(1 + i, 4 + i, 1, 2, '8');
        if (to.right) made.box(14 - i, 4 + i, 1, 2, '8');
    }
    const int length = to.bottom ? 16 : to.left || to.right ? 0 : to.top ? 14 : 7;
    for (int x = 0; x < 4; ++x) made.box(6 + x, 0, 1, length, "8018"[x]);
    if (!to.bottom && length) made.box(6, length - 1, 4, 1, '8');
    if (!to.top || to.left || to.right) {
        beam(made, to.left ? 0 : 3, to.right ? 16 : 13);
        made.box(7, 1, 2, 2, '6');
    }
    const Marks plate("..8888..\n.801118.\n88888888");
    if (words.has("_Bottom_Base") || words.has("_Middle_Base")) made.draw(plate, 4, 13);
    if (words.has("_Top_Base")) made.draw(Marks("88888888\n.801118.\n..8888.."), 4, 0);
    return made.cut(back_or_front(name));
}

// The lowest piece of a run stands on a panel; the others reach down to the next.
Picture slope(std::string_view name) {
    const bool joint = Name_Words{name}.has("_Joint");
    return with_margin(name, 16, [&](int x, int y) {
        if (x < 0 || x > 15 || y < x || (y > 15 && !joint)) return '.';
        if (y == 15 && !joint) return '8';
        if (y - x < 7) return "8001168"[y - x];
        return joint ? '.' : panel(x, y, 16);
    });
}

Picture stair(std::string_view name) {
    const bool joint = Name_Words{name}.has("_Joint");
    return with_margin(name, 16, [&](int x, int y) {
        const int below = y - x / 4 * 4;
        if (x < 0 || x > 15 || below < 0 || (y > 15 && !joint)) return '.';
        if (below == 0 || (x % 4 == 3 && below < 4) || (y == 15 && !joint)) return '8';
        if (below < 3) return below == 1 ? '0' : '1';
        if (y - x < 7) return y - x == 6 ? '8' : '6';
        return joint ? '.' : panel(x, y, 16);
    });
}

// A chute on a truss. The joint leads it over from the top to the floor.
Picture link_bar(std::string_view name) {
    const bool joint = Name_Words{name}.has("_Joint");
    const Marks made = pattern([&](int x, int y) {
        const int top = joint ? std::clamp(x - 2, 0, 11) : 0;
        if (y >= top && y < top + thick) return chute(static_cast<float>(y - top));
        if (y == 0 || y == 15 || (joint && (x == 0 || x == 15))) return '8';
        const int in = std::min(x, 15 - x);
        return y == 14 ? '6' : joint ? '.' : y - 6 == in ? '8' : y - 5 == in ? '6' : '.';
    });
    return made.cut(back_or_front(name));
}

int size_of(std::string_view name) { return Name_Words{name}.has("_Slide_2") ? 32 : 16; }

// A quarter circle around the upper right corner.
Picture inside(std::string_view name) {
    const int size = size_of(name);
    const bool upright = Name_Words{name}.has("_Joint"), level = Name_Words{name}.has("_Full");
    return with_margin(name, size, [&](int x, int y) {
        if (y < 0 || x >= size || (x < 0 && !upright) || (y >= size && !level)) return '.';
        const float depth = std::hypot(size - x - 0.5f, y + 0.5f) - size;
        if (depth < 0) return '.';
        if ((x == 0 && !upright) || (y == size - 1 && !level)) return x < 0 ? chute(depth) : '8';
        if (depth < thick) return chute(depth);
        return level || x < 0 ? '.' : panel(x, y, size);
    });
}

// A quarter of a wheel around the lower left corner.
Picture outside(std::string_view name) {
    const int size = size_of(name);
    const Marks made = pattern(size, size, [&](int x, int y) {
        const int up = size - 1 - y;
        const float out = std::hypot(x + 0.5f, up + 0.5f), depth = size - out, hub = size / 4.f + 1;
        if (depth < thick) return chute(depth);
        if (x == 0 || up == 0) return '8';
        if (out < hub) return out < hub - 1 ? '1' : '8';
        if (x == 1 || up == 1 || x == up) return '6';
        return x == up + 1 ? '8' : '.';
    });
    return made.cut(back_or_front(name));
}

}  // namespace

void park_playground() {
    drawings(blocks);
    recipe("Tile_Playground_Ladder", ladder, "Back Front Single Top Middle Bottom Joint");
    recipe("Tile_Playground_Railing", railing, "Back Front Single Left Middle Right");
    recipe("Tile_Playground_Frame", frame, "Back Front Single Top Middle Bottom Left Right Joint Base");
    recipe("Tile_Playground_Slope", slope, "Back Front Single Joint");
    recipe("Tile_Playground_Stair", stair, "Back Front Single Joint");
    recipe("Tile_Playground_Link", link_bar, "Back Front Standard Joint");
    for (const char* name : {"Tile_Playground_Slide_1_Inside", "Tile_Playground_Slide_2_Inside"})
        recipe(name, inside, "Back Front Single Joint Half Full");
    for (const char* name : {"Tile_Playground_Slide_1_Outside", "Tile_Playground_Slide_2_Outside"})
        recipe(name, outside, "Back Front");
}
