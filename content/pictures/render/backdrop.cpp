#include <array>

#include "content/pictures/blocks/ink.h"
#include "content/pictures/blocks/names.h"

// The strips behind and beyond the world: soil under the horizon, the crust under the world, clouds above it.
// Each has an edge row and a body, both repeated; the back is a shade of the front and shows where the front has gaps.
namespace {

using P = struct _Palette;

// Soil and crust repeat after one cell, as their strips follow the view cell by cell.
Picture soil(std::string_view whole) {
    const Name_Words name{whole};
    const bool back = name.has("_Back");
    const std::uint32_t dark = ink(P::_brown.b._6), earth = ink(P::_brown.b._5_25), clod = ink(P::_brown.b._4_75);
    Picture made(16, 16);
    if (name.has("_Inside")) {
        if (back) made.box(0, 0, 16, 16, dark);
        else
            made = marked(16, 16, R"(
            ................
            ................
            ..........111...
            .........12211..
            .........11111..
            ..........111...
            ................
            ................
            ..111...........
            .12211..........
            .11111........1.
            ..111........111
            ..............1.
            ......11........
            .....1111.......
            ......11........)",
                          [&](char mark) { return mark == '2' ? clod : earth; });
        return made;
    }
    static constexpr int fringe[8] = {4, 5, 5, 4, 3, 3, 3, 4};  // the upper edge, under the turf
    for (int x = 0; x < 16; ++x) {
        const int top = fringe[x & 7];
        if (back) made.box(x, top, 1, 16, dark);
        else {
            made.box(x, top, 1, 2, clod);
            made.box(x, top + 2, 1, 2 + fringe[(x + 3) & 7], earth);
        }
    }
    return made;
}

Picture crust(std::string_view whole) {
    const Name_Words name{whole};
    const std::uint32_t gap = ink(P::_brown.a._6), stone = ink(P::_brown.a._5), light = ink(P::_brown.a._4_5);
    Picture made(16, 16);
    if (name.has("_Back")) {
        made.box(0, 0, 16, 16, gap);
        if (!name.has("_Inside")) {
            made.box(0, 0, 16, 10, ink(P::_red._4_75));
            made.box(0, 0, 16, 5, ink(P::_orange.a._3_25));
        }  // it glows through
        return made;
    }
    return marked(16, 16, R"(
        .2222222.222222.
        211111111.211111
        11111111..111111
        .111111...111111
        ...........1111.
        ................
        ..222222..22222.
        .21111111211111.
        .11111111.111111
        ..111111..11111.
        ................
        ....22222.......
        2..211111122..22
        11.111111111.211
        11.111111111.111
        1...1111111...11)",
                  [&](char mark) { return mark == '2' ? light : stone; });
}

Picture clouds(std::string_view whole) {
    const Name_Words name{whole};
    const bool back = name.has("_Back");
    const std::uint32_t color = back ? ink(P::_blue.a._0_5) : white, shade = ink(P::_blue._light._0_25);
    Picture made(32, name.has("_Inside") ? 32 : 16);
    if (name.has("_Inside")) {
        made.box(0, 0, 32, 32, color);
        if (!back)
            for (const auto& [x, y, half] : {std::array{9, 9, 5}, std::array{25, 23, 4}}) {
                made.ellipse(x, y, half, half * 0.7f, shade);
                made.ellipse(x - 0.5f, y - 1.5f, half, half * 0.7f, white);
            }
        return made;
    }
    const auto puffs = [&](float x, float y, std::uint32_t tone) {  // they hang down from the body above
        constexpr float all[][3] = {{5, 2, 7}, {16, 4, 8}, {27, 1, 7}};
        for (const auto& [across, down, radius] : all)
            for (const float turn : {-32.f, 0.f, 32.f}) made.ellipse(across + x + turn, down + y, radius, radius, tone);
    };
    made.box(0, 0, 32, 4, color);
    if (back) puffs(10, 4, color);
    else {
        puffs(0, 2, shade);
        puffs(-0.5f, 0, white);
    }
    return made;
}

}  // namespace

void nature_backdrop() {
    recipe("Tile_Standard_Soil", soil);
    recipe("Tile_Standard_Earth_Crust", crust);
    recipe("Tile_Standard_Cloud", clouds);
}
