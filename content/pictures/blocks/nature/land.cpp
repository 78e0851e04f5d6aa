#include <algorithm>

#include "content/pictures/blocks/nature/nature.h"

// Ground. Each piece is cut from a small landscape: `air` tells where the open sky lies in and around the cell, and
// every pixel is turf, edge or soil by its way to the nearest air. Pieces that meet therefore agree on their common
// edge.
namespace {

struct Kind {
    const char* word;
    Color shine, turf, shade;  // what grows or lies on top
    Color light, soil, dark;   // what it lies on
    const char* fringe;        // how far the top hangs down, for 16 columns
    const char* grain;         // the soil: l light, m a little darker, d dark, s shine, t turf
};

using P = struct _Palette;

constexpr const char* pebbles = R"(
    mm...........mmm
    m..........mmmmm
    ..........llmmmm
    ....mmmm.llllmmm
    ...mmmmmm.ddd.mm
    ..mmmmmmmm.....m
    ..mmmmmmmmm.....
    ..llmmmmmmm.....
    ..ddmmmmmm......
    ....mmmmm.......
    .............mm.
    mm....l....mmmmm
    mmm.......mmmmmm
    mmm........mmllm
    mmm.........mddm
    mmm..........mmm)";

constexpr const char* rocks = R"(
    ................
    .....lllll......
    ....lllllll...l.
    ll..........d.ll
    lll........d....
    ..........dd....
    .........d..dd..
    dd....ddd.....dd
    ..dddd..........
    .........llll...
    ..lll...llllll..
    .llllll.........
    .......d........
    .......d.......d
    .......dd.....d.
    dddddddd..ddddd.)";

constexpr const char* ripples = R"(
    ................
    ................
    ...llll.........
    ddl....ldd......
    ................
    ................
    ...........l....
    ................
    ................
    ................
    .........llll...
    ......ddl....ldd
    ................
    ...l............
    ................
    ................)";

constexpr const char* embers = R"(
    ................
    ....lll.........
    ...lllll........
    ....dddd........
    ................
    ................
    ................
    ...........ll...
    ..........llll..
    ...........ddd..
    ................
    ................
    ..t.............
    ...tt...........
    ....t...........
    ................)";

constexpr Kind kinds[] = {
    {"_Grass_Light", P::_green.a._1, P::_green.a._2_5, P::_green.a._3_75, P::_brown.b._1_5, P::_brown.b._2,
     P::_brown.b._2_5, "0121001320112100", pebbles},
    {"_Grass_Dark", P::_green.b._1_5, P::_green.b._2_5, P::_green.b._3_5, P::_brown.b._2_75, P::_brown.b._3_25,
     P::_brown.b._4, "0121001320112100", pebbles},
    {"_Stone", P::_green.a._1_25, P::_green.a._3, P::_green.a._4_25, P::_grey._40, P::_grey._45, P::_grey._52_5,
     "0110002100011010", rocks},
    {"_Desert", P::_orange.b._0, P::_orange.b._0_75, P::_orange.b._1_5, P::_brown.b._0_25, P::_brown.b._0_75,
     P::_brown.b._1, "1111000000111222", ripples},
    {"_Snow", P::white, P::_blue._light._0_25, P::_blue.a._0_5, P::_brown.a._2_25, P::_brown.a._2_75, P::_brown.a._3_25,
     "1233210012210012", pebbles},
    {"_Volcano", P::_brown.a._1_75, P::_brown.a._2_75, P::_brown.a._4_25, P::_brown.a._4_25, P::_brown.a._4_75,
     P::_brown.a._5_25, "0011002101100110", embers},
};

// The form of a piece, in units from its top left corner. Curves are described for the one that lies at the lower
// right.
struct Form {
    enum Curve { none, slope, stair, inside, outside } curve = none;
    int size = 16;     // of the curve's box
    int x = 0, y = 0;  // and its corner
    bool mirrored = false, flipped = false;
    bool top = false, bottom = false, left = false, right = false;  // open sides
    bool bare = false;                                              // nothing grows on it
    int cells = 1;

    bool air(float px, float py) const {
        const float across = 16 * cells;
        if ((top && py < 0) || (bottom && py > across) || (left && px < 0) || (right && px > across)) return true;
        if (curve == none) return false;
        if (mirrored) px = across - px;
        if (flipped) py = across - py;
        const float n = size, u = px - x, v = py - y;
        switch (curve) {
            case slope: return v < 0 || (v < n && (u < 0 || (u < n && u + v < n)));
            case stair: return v < 0 || (v < n && (u < 0 || (u < n && n - v > std::floor(u / 4) * 4 + 2)));
            case inside: return u < n && v < n && (u < 0 || v < 0 || u * u + v * v < n * n);
            default: return v < 0 || (v < n && (u < 0 || (u < n && (u - n) * (u - n) + (v - n) * (v - n) > n * n)));
        }
    }
};

Form form_of(const Name_Words& name) {
    const auto ends = vertical(name.name);
    Form form;
    form.mirrored = name.has("_Right");
    if (name.has("_Direction")) {
        form.left = name.has("_Left");
        form.right = name.has("_Right");
        form.bottom = name.has("_Bottom");
        form.top = form.bottom && name.ends("_Bottom_Top");
        return form;
    }
    if (name.has("_Inside") || name.has("_Outside")) {  // a slide itself
        form.curve = name.has("_Inside") ? Form::inside : Form::outside;
        form.flipped = name.has("_Top");
        form.cells = name.has("_2") ? 2 : 1;
        form.size = 16 * form.cells;
        return form;
    }
    if (const auto at = name.name.find("_Plane_Slide_"); at != name.name.npos) {  // the ground beside a slide
        const auto piece = name.name.substr(at + 13);  // size or corner, two sides, part, open end
        const bool two = piece.starts_with('2'), corner = piece.starts_with("Corner");
        const auto sides = piece.substr(corner ? 6 : 1);
        const bool second = two && Name_Words{sides}.has("_2");
        const bool wall = sides.starts_with("_Left") || sides.starts_with("_Right");  // beside the curve's upper end
        form.curve = corner ? Form::outside : Form::inside;
        form.size = two ? 32 : 16;
        form.flipped =
            wall ? sides.starts_with("_Left_Bottom") || sides.starts_with("_Right_Bottom") : sides.starts_with("_Top");
        if (wall) {
            form.x = -form.size;
            form.y = second ? -16 : 0;
        } else {
            form.x = second ? -16 : 0;
            form.y = -form.size;
        }
        form.mirrored = corner || !wall ? Name_Words{sides}.has("_Right") : sides.starts_with("_Right");
        form.top = form.flipped && sides.ends_with("_Top");
        form.bottom = !form.flipped && sides.ends_with("_Bottom");
        return form;
    }
    if (name.has("_Plane")) {
        if (name.has("_Slope")) {
            form.curve = Form::slope;
            form.y = -16;
            form.bottom = name.has("_Bottom");
        } else {
            form.top = ends.top;
            form.bottom = ends.bottom;
        }
        return form;
    }
    if (name.has("_Middle") && !name.has("_Stair") && !name.has("_Slope")) {
        form.top = ends.top;
        form.bottom = ends.bottom;
        form.bare = true;
        return form;
    }
    form.curve = name.has("_Stair") ? Form::stair : Form::slope;
    form.bottom = ends.bottom;
    return form;
}

const Kind* kind_of(const Name_Words& name) {
    return std::ranges::find_if(kinds, [&](const Kind& one) { return name.has(one.word); });
}

Picture land(std::string_view whole) {
    const Name_Words name{whole};
    const Kind* kind = kind_of(name);
    if (kind == std::end(kinds)) return {};
    const Form form = form_of(name);
    const Picture grain = marked(16, 16, kind->grain, [&](char mark) {
        if (mark == 'm') return mix(ink(kind->soil), ink(kind->dark), 0.35f);
        return ink(mark == 'l'   ? kind->light
                   : mark == 'd' ? kind->dark
                   : mark == 't' ? P::_brownred._4_5
                                 : kind->shine);
    });

    Picture made(16 * form.cells, 16 * form.cells);
    for (int y = 0; y < made.height; ++y)
        for (int x = 0; x < made.width; ++x) {
            const float px = x + 0.5f, py = y + 0.5f;
            if (form.air(px, py)) continue;
            constexpr int reach = 9;
            float nearest = 99, up = 0;  // the way to the air, and how much of it goes up
            for (int j = -reach; j <= reach; ++j)
                for (int i = -reach; i <= reach; ++i) {
                    const float way = std::sqrt(1.f * (i * i + j * j));
                    if (way < nearest && form.air(px + i, py + j)) {
                        nearest = way;
                        up = -j / way;
                    }
                }
            std::uint32_t color = grain.get(x & 15, y & 15);
            if (!color) color = ink(kind->soil);
            const bool green = up > -0.3f && !form.bare;
            const float fringe = kind->fringe[(up > 0.5f ? x : y) & 15] - '0';
            const float thick = up > 0.5f ? 4 + fringe : 2 + 3 * std::max(up, 0.0f) + fringe / 3;
            if (green && nearest < thick + 1)
                color = ink(nearest < 1.5f && up > 0.3f ? kind->shine
                            : nearest < thick - 0.5f    ? kind->turf
                            : nearest < thick + 0.5f    ? kind->shade
                                                        : kind->dark);
            else if (!green && nearest < 2.5f) color = ink(nearest < 1.5f ? kind->dark : kind->soil);
            made.set(x, y, color);
        }
    return made;
}

}  // namespace

void nature_land() {
    recipe("Tile_Land", land,
           "Grass Light Dark Stone Desert Snow Volcano Plane Slope Stair Slide Direction Corner Inside Outside Single "
           "Top Middle Bottom Left Right #");
}

std::array<Tones, 2> land_tones(std::string_view name) {
    const Kind* kind = kind_of(Name_Words{name});
    if (kind == std::end(kinds)) return {};
    return {{{ink(kind->shine), ink(kind->turf), ink(kind->shade), ink(kind->shade)},
             {ink(kind->light), ink(kind->soil), ink(kind->dark), ink(kind->dark)}}};
}
