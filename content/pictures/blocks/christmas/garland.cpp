/*
 * Builds a garland's picture from its name alone, which gives a layer, its colours and a layout in
 * that order. garland() splits the name, lying() or hanging() turns the layout into a Path, and
 * the layer's painter then either grows needles around that path or stamps small drawings along
 * it. All of them draw in cell coordinates on a canvas with a margin, and a right piece is flipped
 * at the very end. A name that doesn't fit yields an empty picture. The wreaths are plain
 * drawings, apart from all this.
 */
#include "content/pictures/blocks/drawing.h"
#include "content/pictures/blocks/names.h"

// Each layout of a garland is a path through its cell, along which needles, flowers and bulbs are scattered. The
// pattern repeats with the cells, so pieces meet. Paths are those of the left side; the right ones are mirrored.
namespace {

using P = struct _Palette;
// The canvas holds the cell and six pixels around it, so cell coordinates from -6 to 21 are stored
// as 0 to 27.
constexpr int margin = 6, side = 16 + 2 * margin;
// Both are centres of pixels, those of row 13 and column 14, since distances are measured from x +
// 0.5 and y + 0.5.
constexpr float level = 13.5f, beside = 14.5f;  // its middle, lying and hanging

// clang-format off
constexpr struct { std::string_view word; Color color; } hues[] = {
    {"_BluA_1", P::_blue.a._1}, {"_BluA_2", P::_blue.a._2}, {"_BluB_2", P::_blue.b._2}, {"_BluB_3", P::_blue.b._2_75},
    {"_GrnA_3", P::_green.a._3}, {"_GrnB_3", P::_green.b._3}, {"_GrnB_4", P::_green.b._4}, {"_Gry_15", P::_grey._15},
    {"_OrgB_2", P::_orange.b._2}, {"_OrgB_3", P::_orange.b._3}, {"_Pnk_1", P::_pink.a._1}, {"_Pnk_2", P::_pink.a._2},
    {"_Pnk_3", P::_pink.a._3}, {"_Ppl_1", P::_purple.b._1}, {"_Ppl_2", P::_purple.b._2}, {"_Red_2", P::_red._2},
    {"_Red_3", P::_red._3}, {"_Yew_1", P::_yellow._1}, {"_Yew_3", P::_yellow._3},
    {"_Red", P::_red._2_75}, {"_OrgA", P::_orange.a._2_25}, {"_OrgB", P::_orange.b._2_5}, {"_Yew", P::_yellow._2},
    {"_GrnA", P::_green.a._2}, {"_GrnB", P::_green.b._2_25}, {"_BluA", P::_blue.a._2_25}, {"_BluB", P::_blue.b._2_5},
    {"_Ppl", P::_purple.b._1_5}, {"_Pnk", P::_pink.a._1_25}, {"_Wht", P::white}, {"_Blk", P::_grey._80},
};
constexpr const char* blossom = R"(
    .44.44.
    4004004
    4000014
    .40514.
    4011124
    4114224
    .44.44.)";
constexpr const char* bud = R"(
    ..4..
    .404.
    40514
    .414.
    ..4..)";
// clang-format on

std::vector<Color> colors_in(std::string_view words) {
    std::vector<Color> all;
    while (!words.empty()) {
        // The first match wins, so toned words must stand before plain ones in the table. Were
        // "_Red" before "_Red_2", it would leave "_2" over, which no entry begins, and the whole
        // name would fail.
        const auto hue = std::ranges::find_if(hues, [&](const auto& one) { return words.starts_with(one.word); });
        // One unknown word voids all the colours. Callers see this as a wrong count, the same as
        // for a name without colours.
        if (hue == std::end(hues)) return {};
        all.push_back(hue->color);
        words.remove_prefix(hue->word.size());
    }
    return all;
}

// The middle line of a garland and the area that its piece may fill. Points are joined in order,
// and two in a row must differ, or distance() would divide by zero.
struct Path {
    std::vector<Vec2> points;
    bool lies = true, mirrored = false;
    int left = -margin, right = side, top = -margin, bottom = side;  // beyond these the next piece draws
    bool corner = false;

    // Under a corner, what hangs belongs to the piece below. Its line lies at x = -1.5 here and
    // its needles reach 3.2 at most, to 1.7, so the columns below 2 are left to it.
    bool owns(int x, int y) const {
        return x >= left && x < right && y >= top && y < bottom && !(corner && x < 2 && y >= 16);
    }
    float distance(Vec2 to) const {
        float least = 99;
        for (std::size_t i = 1; i < points.size(); ++i) {
            const Vec2 way = points[i] - points[i - 1], off = to - points[i - 1];
            // The share is held between 0 and 1, so beyond an end the distance is that to the end
            // point, and free ends come out round.
            const float share = std::clamp((off.x * way.x + off.y * way.y) / (way.x * way.x + way.y * way.y), 0.f, 1.f);
            least = std::min(least, std::hypot(off.x - way.x * share, off.y - way.y * share));
        }
        return least;
    }
    // A place so far along the cell, and so far off the middle.
    Vec2 at(float along, float off) const { return lies ? Vec2{along, level + off} : Vec2{beside + off, along}; }
};

// Ends that go on run to -8 or 24, well outside the cell, so that no rounding shows at the border;
// free ends stop at 3 or 13.
Path lying(const Name_Words& layout) {
    Path path{.mirrored = layout.has("_Joint_Right"), .corner = layout.has("_Joint")};
    bool left = layout.has("_Hor_Middle") || layout.has("_Hor_Right");
    bool right = layout.has("_Hor_Middle") || layout.has("_Hor_Left");
    // The piece is laid out as a left one and flipped later, so its open ends must change places
    // first.
    if (path.mirrored) std::swap(left, right);
    // The corner comes up along the hanging line of the cell to the left, 14.5 - 16 = -1.5, and
    // bends into the lying one.
    if (path.corner) path.points = {{beside - 16, 24}, {beside - 16, 15.5f}, {0.5f, level}};
    else path.points = {{left ? -8.f : 3.f, level}};
    path.points.push_back({right ? 24.f : 13.f, level});
    // Where a neighbour goes on, drawing stops at the border; a free end may still spill into the
    // margin.
    if (left) path.left = 0;
    if (right) path.right = 16;
    return path;
}

// What a piece joins depends on how its layout ends. "_Ver_Left_Top" runs from 3 to 24, open
// below, while "_Ver_Left_Top_Joint" runs from -8 to 13, open above.
Path hanging(const Name_Words& layout) {
    const bool upper = layout.has("_Left_Top") || layout.has("_Right_Top"), joint = layout.has("_Joint");
    const bool above = upper ? joint || layout.has("_Chain") : layout.ends("_Bottom");
    const bool below = upper ? layout.ends("_Top") : joint;
    Path path{.lies = false, .mirrored = layout.has("_Ver_Right")};
    path.points = {{beside, above ? -8.f : 3.f}, {beside, below ? 24.f : 13.f}};
    if (above) path.top = 0;
    if (below) path.bottom = 16;
    return path;
}

Marks needles(const Path& path) {
    constexpr float reach[] = {3.2f, 2.4f, 2.4f, 3.2f, 2.4f, 3.2f, 3.2f, 2.4f};
    const auto inside = [&](int x, int y) {
        // The far side of the stem reads the table 3 further on, so the two edges don't mirror
        // each other: at x = 2 it reaches 2.4 above and 3.2 below. The mask by 7 also keeps
        // negative places within the table, and its 8 steps divide the cell.
        const int along = path.lies ? x + (y > level ? 3 : 0) : y + (x > beside ? 3 : 0);
        return path.distance({x + 0.5f, y + 0.5f}) < reach[along & 7];
    };
    Marks made(side, side);
    for (int y = -margin; y < 16 + margin; ++y)
        for (int x = -margin; x < 16 + margin; ++x) {
            if (!path.owns(x, y) || !inside(x, y)) continue;
            // Edges are sought with inside() and not owns(), or a dark seam would appear where the
            // next piece goes on.
            const bool under = !inside(x, y + 1) || !inside(x + 1, y), over = !inside(x, y - 1) || !inside(x - 1, y);
            // Needles point back from the stem, like a fish's bones.
            const int bone = (path.lies ? x + std::abs(y - 13) : y + std::abs(x - 14)) & 3;
            made.set(x + margin, y + margin, under ? '9' : over ? '8' : bone == 0 ? '0' : bone == 2 ? '7' : '5');
        }
    return made;
}

// Stamps something at those of these places that the garland passes.
Marks scattered(const Path& path, std::initializer_list<Vec2> places, const char* rows) {
    const Marks stamp(rows);
    Marks made(side, side);
    for (const Vec2 place : places) {
        // The test takes the place on the middle line, without its offset. A free end at 3 or 13
        // is 2 away from places at 1 and 15, so these still count.
        if (path.distance(path.at(place.x, 0)) > 2.1f) continue;
        const Vec2 at = path.at(place.x, place.y);
        // Centres the stamp: a blossom 7 wide at 4.5 starts at 4.5 + 6 + 0.5 - 3.5 = 7.5, cut to
        // 7, and so fills the cell's columns 1 to 7.
        made.draw(stamp, static_cast<int>(at.x + margin + 0.5f - stamp.width / 2.f),
                  static_cast<int>(at.y + margin + 0.5f - stamp.height / 2.f));
    }
    return made;
}

// Of the colours in a name, two are those of a large and a small blossom. A third is that of their hearts.
Picture flowers(const Path& path, const std::vector<Color>& colors) {
    // The caller must have checked that there are at least two colours; just the third may be
    // absent.
    const Color heart = colors.size() > 2 ? colors[2] : P::_yellow._2;
    const Color lit = {(heart.r + 1) / 2, (heart.g + 1) / 2, (heart.b + 1) / 2, 1};
    Picture made = scattered(path, {{4.5f, 0}}, blossom).cut(marks::all, colors[0], lit);
    made.draw(scattered(path, {{12.5f, 0}}, bud).cut(marks::all, colors[1], lit), 0, 0);
    return made;
}

Picture garland(std::string_view whole) {
    whole = after(whole, "Tile_Christmas_Fireplace_Decoration");
    // A word not found gives npos, the largest value, so the minimum is the one that was found. At
    // 0 no layer would be left before the layout.
    const auto cut = std::min(whole.find("_Hor"), whole.find("_Ver"));
    if (cut == whole.npos || cut == 0) return {};
    const Name_Words layout{whole.substr(cut)};
    const Path path = layout.has("_Hor") ? lying(layout) : hanging(layout);
    // The search starts at 1 to pass the leading underscore: "_Grass_GrnA" gives the layer
    // "_Grass" and leaves "_GrnA" for the colours.
    const std::string_view words = whole.substr(0, cut), layer = words.substr(0, words.find('_', 1));
    const auto colors = colors_in(words.substr(layer.size()));

    Picture made;
    if (layer == "_Dot") made = scattered(path, {{3.5f, -0.5f}, {6, 1.5f}, {11, 0.5f}}, "01\n 13").cut();
    if (layer == "_Light") made = scattered(path, {{1, -2.5f}, {9, -1.5f}, {15, 1.5f}}, "00\n 01").cut();
    if (layer == "_Flower" && colors.size() >= 2) made = flowers(path, colors);
    if (layer == "_Grass" && colors.size() == 1) {
        // Lightens each channel, and the sums stay within 1: a green of 1 gives 0.7 + 0.3.
        const Color own = colors[0], lit = {own.r * 0.7f + 0.25f, own.g * 0.7f + 0.3f, own.b * 0.7f + 0.2f, 1};
        made = needles(path).cut(marks::all, lit, own);
    }
    // The margin is equal on both sides, so flipping the whole canvas sends x to 15 - x within the
    // cell.
    return made && path.mirrored ? made.mirrored() : made;
}

// A ring of needles with berries, and a bow with bells; the wide one is a swag between two bows.
// clang-format off
constexpr Drawing wreaths[] = {
    {.name = "Tile_Christmas_Wreath_1", .rows = R"(
        .....N.NN.N.....
        ...NNgNggNgNN...
        ..NgnggernggGN..
        .NgngGGrRGggGGN.
        .NergGNNNNGyYGN.
        NgrRGN....NYLgGN
        .NggN......NgGN.
        NgngN......NerGN
        NggGN......NrRGN
        .NyYEEE..EEEgGN.
        NgYLEerEEerEGGGN
        .NgGErrerrREGGN.
        ..NGEEErREEEGN..
        ...NNErEErENN...
        ....ErRlyRrE....
        ....EE.YL.EE....)"},
    {.name = "Tile_Christmas_Wreath_2_1", .hangs = true, .half = true, .rows = R"(
        EEE..EEE........
        EerEEerE........
        ErreRrRE........
        EEErREEEN.......
        .ErEErEngN.N....
        .ErNErEggnNgN.NN
        ErRNgEEergngnNgn
        EE.NGggrRgggyYgg
        ....NGgGggngYLge
        .....NGGGgggGggr
        ......NNGGerGGgG
        ........NNrRGNNL
        ..........NNN.Ll
        ..............Ly
        .............LYY
        ...............C)"},
};
// clang-format on

}  // namespace

void christmas_garland() {
    recipe("Tile_Christmas_Fireplace_Decoration", garland,
           "Grass Dot Flower Light Hor Ver Left Right Top Bottom Middle Single Joint Chain GrnA GrnB Red OrgA OrgB Yew "
           "BluA BluB Ppl Pnk Wht Blk Gry #");
    drawings(wreaths);
}
