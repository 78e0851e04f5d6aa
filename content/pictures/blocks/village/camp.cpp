#include "content/pictures/blocks/pattern.h"

namespace {

// clang-format off
constexpr const char* logs = R"(
    ..DD........DD..
    .DdwDDD..DDDwdD.
    .DwWwwWDDWwwWwD.
    ..DDWWwwwWDDDD..
    MxmDDwwWWWWDDxmM
    MmMMxmMxmMxmMmMM)";
constexpr const char* upright_torch = R"(
    cCcCcC
    mxmmMM
    .MMMM.
    .dwwW.
    ..wW..
    ..wW..
    ..wW..
    ..WW..)";
constexpr const char* leaning_torch = R"(
    ..cCcCcC........
    ..mxmmMM........
    ...MMMM.........
    M..dwW..........
    mMMMMM..........
    m.wW............
    MwW.............
    .WW.............)";
constexpr const char* torch_flame = R"(
    ...5.... ....5...
    ...55... ...55..5
    5.555... ...555..
    ..5555.5 5.55555.
    .550555. .555055.
    5500055. .5500055
    5500005. .5000055
    .50005.. ..50005.)";
constexpr const char* leaning_flame = R"(
    ....5........... .....5..........
    ....55.......... ....55..5.......
    .5.555.......... ....555.........
    ...5555.5....... .5.55555........
    ..550555........ ..555055........
    .5500055........ ..5500055.......
    .5500005........ ..5000055.......
    ..50005......... ...50005........)";

constexpr Drawing fires[] = {
    {.name = "Tile_Village_Campfire_Wood", .rows = logs},
    {.name = "Tile_Campfire_Wood", .rows = logs},
    {.name = "Tile_Campfire_Fire_Small", .layers = TWO_LAYERS, .lift = 2, .rows = R"(
        ..5... ...5..
        ..55.5 5.55..
        .555.. ..555.
        .55055 55055.
        550055 550055
        .5005. .5005.)"},
    {.name = "Tile_Campfire_Fire_Middle", .layers = TWO_LAYERS, .lift = 3, .rows = R"(
        ....5... ...5....
        ...55... ...55..5
        5..555.. ..555...
        ..5555.5 5.5555..
        .555055. .550555.
        5550055. .5500555
        55000055 55000055
        55000055 55000055
        .550055. .550055.)"},
    {.name = "Tile_Campfire_Fire_Large", .layers = TWO_LAYERS, .lift = 3, .rows = R"(
        ......5..... .....5......
        .....55...5. .5...55.....
        .5...555.... ....555...5.
        ....5555.... ....5555....
        ...555555.5. .5.555555...
        .5.550555.5. .5.555055.5.
        .5555005555. .5555005555.
        555500055555 555550005555
        555000005555 555500000555
        550000000055 550000000055
        550000000055 550000000055
        .5500000055. .5500000055.
        ..55500555.. ..55500555..)"},
    {.name = "Tile_Village_Torch_Wood_Front", .rows = upright_torch},
    {.name = "Tile_Torch_Front_Wood", .rows = upright_torch},
    {.name = "Tile_Village_Torch_Wood_Right", .rows = leaning_torch},
    {.name = "Tile_Torch_Right_Wood", .rows = leaning_torch},
    {.name = "Tile_Torch_Front_Fire", .layers = TWO_LAYERS, .height = 16, .lift = 7, .rows = torch_flame},
    {.name = "Tile_Torch_Right_Fire", .layers = TWO_LAYERS, .height = 16, .lift = 7, .rows = leaning_flame},
};
// clang-format on

// The small tent is a little house, just wide enough for a head; the middle one is a dome. Whoever hides at a wall
// makes it bulge.
struct Tent {
    bool small;
    int width = small ? 32 : 48, height = small ? 16 : 32;

    float across(int x) const { return x + 0.5f - width / 2.f; }
    float up(int y) const { return height - y - 0.5f; }
    bool within(int x, int y) const {
        if (y >= height) return false;
        return small ? std::abs(across(x)) < std::min(13 - up(y) * 0.25f, (15.9f - up(y)) * 2)
                     : std::hypot(across(x) / 20, up(y) / 27) < 1;
    }
    bool bulge(int x, int y, int side) const {
        return y < height &&
               std::hypot(across(x) - side * (small ? 11.5f : 18), up(y) - (small ? 5.5f : 10)) < (small ? 4 : 5.5f);
    }
    // How far inside the doorway a pixel lies.
    float door(int x, int y) const {
        const float half = small ? 8.5f : 13, high = small ? 12 : 19;
        return (1 - std::hypot(across(x) / half, up(y) / high)) * half;
    }

    // The dark inside, and the lines and pegs.
    Marks ground() const {
        Marks made = pattern(width, height, [&](int x, int y) { return door(x, y) > -1 && within(x, y) ? 'X' : '.'; });
        const int reach = small ? 8 : 14;
        for (int i = 0; i < reach; ++i) made.set(i * (small ? 6 : 7) / reach, height - 3 - i, 'd');
        made.box(0, height - 3, 1, 3, 'D');
        made.draw(made.mirrored(), 0, 0);
        made.box(width / 2 - 1, small ? 0 : 3, 2, 2, 'W');
        return made;
    }
    Marks lining() const {
        return pattern(width, height, [&](int x, int y) { return door(x, y) <= 0 ? '.' : up(y) < 2 ? '2' : '4'; });
    }
    // Shut, drawn aside, or rolled up.
    Marks flaps(int frame) const {
        return pattern(width, height, [&](int x, int y) {
            const float depth = door(x, y), aside = frame == 1 ? 99 : small ? 1.5f : frame == 2 ? 5 : 2;
            if (depth <= 0 || depth > aside) return '.';
            if (depth > aside - 1 || (frame == 1 && x == width / 2)) return '3';
            return frame == 1 && x == width / 2 - 1 && y == height - 5 ? '4' : across(x) < 0 ? '0' : '1';
        });
    }
    Marks canvas(int frame) const {
        const bool right = frame >= (small ? 3 : 4), left = frame == 5;
        const auto bulges = [&](int x, int y) { return (right && bulge(x, y, 1)) || (left && bulge(x, y, -1)); };
        const auto cloth = [&](int x, int y) { return within(x, y) || bulges(x, y); };
        return pattern(width, height, [&](int x, int y) {
            if (!cloth(x, y)) return '.';
            if (!cloth(x - 1, y) || !cloth(x + 1, y) || !cloth(x, y - 1)) return '4';
            if (door(x, y) > 0) return !(small && right) ? '.' : x == width / 2 ? '4' : '3';
            if (door(x, y) > -1 || y == height - 1) return '3';
            if (bulges(x, y)) return bulges(x, y + 1) ? '0' : '3';
            if (small && !within(x, y - 3) && up(y) > 8) return within(x, y - 2) ? '3' : '2';              // the eaves
            if (!small && std::abs(std::hypot(across(x) / 16.5f, up(y) / 26.5f) - 1) < 0.03f) return '3';  // the poles
            if (!small && up(y) > 21 && up(y) < 24 && std::abs(across(x)) < 3) return x % 2 ? '3' : '4';   // a vent
            return up(y) < 3 ? '2' : across(x) < 0 ? '0' : '1';
        });
    }
};

Picture tent(std::string_view whole) {
    const Name_Words name{whole};
    const Tent tent{name.has("_Small")};
    if (name.has("_Back_Back")) return tent.ground().cut();
    if (name.has("_Back_Front")) return tent.lining().cut();
    return (name.has("_Front_Back") ? tent.flaps(name.step()) : tent.canvas(name.step())).cut();
}

}  // namespace

void village_camp() {
    drawings(fires);
    recipe("Tile_Tent", tent, "Small Middle Back Front #");
}
