#include "blocks/rule.h"

// Ornaments hang alone or in pairs, at one of three heights. Neighbours differ a little, like the squares of a
// chessboard.
namespace {

using namespace rules;
constexpr auto& hang = id.christmas.hang;
constexpr auto& left = id.christmas.hide._hang;

constexpr Word balls[] = {"_Red",  "_OrgA", "_OrgB", "_Yew", "_GrnA", "_GrnB",
                          "_Gnbu", "_BluA", "_BluB", "_Ppl", "_Pnk",  "_Wht"};
constexpr Word candies[] = {"_Spiral_Red", "_Spiral_Grn", "_Spiral_Red_Grn", "_Chip_Red", "_Chip_Red_Grn"};
constexpr Word sticks[] = {"_Red", "_Grn", "_Red_Grn"}, sizes[] = {"_S", "_L"}, stars[] = {""};
constexpr Word cones[] = {"_BrnB_3", "_BrnB_4", "_OrgB", "_OrgA", "_BrnA_3", "_BrnA_4", "_Wht"};

struct Ornament {
    Kinds alone, pairs;  // the hidden ones hang to the left
    Word name;
    std::span<const Word> looks;
    int varied = 99;  // the looks from this one on have two pictures
    enum { never, by_cell, by_facing } mirrored = never;
    bool wide = false;   // a pair hangs further apart, and never at the lowest height
    bool sized = false;  // the looks are a small and a large one
};

constexpr Kinds pairs(const auto& shown, const auto& hidden) { return {shown._2, hidden._2}; }
// clang-format off
constexpr Ornament ornaments[] = {
    {.alone = hang.ball._1, .pairs = pairs(hang.ball, left.ball), .name = "_Ball", .looks = balls,
     .mirrored = Ornament::by_cell},
    {.alone = hang.candy._1, .pairs = pairs(hang.candy, left.candy), .name = "_Candy", .looks = candies, .varied = 2,
     .mirrored = Ornament::by_cell},
    {.alone = {hang.stick._1, left.stick._1}, .pairs = pairs(hang.stick, left.stick), .name = "_Stick",
     .looks = sticks, .mirrored = Ornament::by_facing, .wide = true},
    {.alone = hang.snow._1, .pairs = pairs(hang.snow, left.snow), .name = "_Snow", .looks = sizes, .sized = true},
    {.alone = hang.star._1, .pairs = pairs(hang.star, left.star), .name = "_Star", .looks = stars, .wide = true},
    {.alone = hang.heart._1, .pairs = pairs(hang.heart, left.heart), .name = "_Heart", .looks = sizes, .sized = true},
    {.alone = hang.pine_Cone._1, .pairs = pairs(hang.pine_Cone, left.pine_Cone), .name = "_Pine_Cone", .looks = cones,
     .varied = 0},
};
// clang-format on

int odd(const Block__Drawing& b) { return (b.t.x + b.t.y) % 2; }

void show(Block__Drawing& b, const Ornament& kind, int sprite, int look, float x, int y) {
    b._String_Add(kind.looks[look], sprite);
    if (look >= kind.varied) b._Sprite_Refresh(odd(b) == sprite ? 1 : 2, sprite);
    b.Move({x, static_cast<float>(y)}, sprite);
}

// Ids count through the heights of each look, from the highest.
constexpr int step_Down = 3, highest = -2;

void Alone(Block__Drawing& b, const Ornament& kind, int place) {
    const auto [look, height] = digits<3>(place);
    b.Sprite__Setup(1, Name("Tile_Christmas_Hang") + kind.name);
    show(b, kind, 0, look, 0, highest - step_Down * height + odd(b));
    if (in(left, b.t.id) || (kind.mirrored == Ornament::by_cell && odd(b))) b.Mirror(0);
}

void Pair(Block__Drawing& b, const Ornament& kind, int place) {
    const int heights = kind.wide ? 2 : 3, both = place / heights, top = highest - step_Down * (place % heights);
    // There is no pair of two large ones, so the three of small and large count like any other.
    const int number = static_cast<int>(kind.looks.size()), looks[] = {both / number, both % number};
    const bool uneven = kind.sized && both > 0;
    b.Sprite__Setup(2, Name("Tile_Christmas_Hang") + kind.name);
    for (int i = 0; i < 2; ++i) {
        const bool trails = (i == 1) != in(left, b.t.id);
        const float apart = kind.wide ? 4 : uneven && looks[i] == 0 ? 4.5f : 3.5f;
        int y = top + odd(b) - 2 * trails;
        if (uneven) y = top + (trails != odd(b));
        show(b, kind, i, looks[i], i ? apart : -apart, y);
    }
    if (kind.mirrored != Ornament::never) b.Mirror(kind.mirrored == Ornament::by_cell && odd(b) ? 0 : 1);
}

void Ornaments(Block__Drawing& b) {
    for (const Ornament& kind : ornaments) {
        if (const int place = kind.alone.place(b.t.id); place >= 0) return Alone(b, kind, place);
        if (const int place = kind.pairs.place(b.t.id); place >= 0) return Pair(b, kind, place);
    }
}

constexpr Rule table[] = {{{hang, left}, painter(Ornaments)}};

}  // namespace

Theme Christmas_Ornament() { return {table}; }
