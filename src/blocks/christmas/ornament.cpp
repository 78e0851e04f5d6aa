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
    Kinds of;  // alone, pairs to the right, pairs to the left, and perhaps alone to the left
    Word name;
    std::span<const Word> looks;
    int varied = 99;  // the looks from this one on have two pictures
    enum { never, by_cell, by_facing } mirrored = never;
    bool wide = false;  // a pair hangs further apart, and never at the lowest height
};
enum Form { alone, pair_Right, pair_Left, alone_Left };

constexpr Kinds forms(const auto& shown, const auto& hidden) { return {shown._1, shown._2, hidden._2}; }
constexpr Ornament ornaments[] = {
    {.of = forms(hang.ball, left.ball), .name = "_Ball", .looks = balls, .mirrored = Ornament::by_cell},
    {.of = forms(hang.candy, left.candy),
     .name = "_Candy",
     .looks = candies,
     .varied = 2,
     .mirrored = Ornament::by_cell},
    {.of = {hang.stick._1, hang.stick._2, left.stick._2, left.stick._1},
     .name = "_Stick",
     .looks = sticks,
     .mirrored = Ornament::by_facing,
     .wide = true},
    {.of = forms(hang.snow, left.snow), .name = "_Snow", .looks = sizes},
    {.of = forms(hang.star, left.star), .name = "_Star", .looks = stars, .wide = true},
    {.of = forms(hang.heart, left.heart), .name = "_Heart", .looks = sizes},
    {.of = forms(hang.pine_Cone, left.pine_Cone), .name = "_Pine_Cone", .looks = cones, .varied = 0},
};

void Hang(Block__Drawing& b, const Ornament& kind, int form, int place) {
    const bool pair = form == pair_Right || form == pair_Left;
    const int odd = (b.t.x + b.t.y) % 2, heights = pair && kind.wide ? 2 : 3;
    const int which = place / heights, number = static_cast<int>(kind.looks.size());
    const int top = -2 - 3 * (place % heights);
    b.Sprite__Setup(pair ? 2 : 1, Name("Tile_Christmas_Hang") + kind.name);

    const auto show = [&](int sprite, int look, float x, int y) {
        b._String_Add(kind.looks[look], sprite);
        if (look >= kind.varied) b._Sprite_Refresh(odd == sprite ? 1 : 2, sprite);
        b.Move({x, static_cast<float>(y)}, sprite);
    };
    if (!pair) {
        show(0, which, 0, top + odd);
        if (form == alone_Left || (kind.mirrored == Ornament::by_cell && odd)) b.Mirror(0);
        return;
    }
    // There is no pair of two large ones, so the three of small and large count like any other.
    const int looks[] = {which / number, which % number};
    const bool uneven = kind.looks.data() == sizes && which > 0;
    for (int i = 0; i < 2; ++i) {
        const bool trails = (i == 1) == (form == pair_Right);
        const float apart = kind.wide ? 4 : uneven && looks[i] == 0 ? 4.5f : 3.5f;
        show(i, looks[i], i ? apart : -apart, uneven ? top + (trails != odd) : top + odd - 2 * trails);
    }
    if (kind.mirrored != Ornament::never) b.Mirror(kind.mirrored == Ornament::by_cell && odd ? 0 : 1);
}

void Ornaments(Block__Drawing& b) {
    for (const Ornament& kind : ornaments)
        for (int form = alone; form <= alone_Left; ++form)
            if (const auto& range = kind.of.ranges[form]; range.first <= b.t.id && b.t.id <= range.last)
                return Hang(b, kind, form, b.t.id - range.first);
}

constexpr Rule table[] = {{{hang, left}, painter(Ornaments)}};

}  // namespace

Theme Christmas_Ornament() { return {table}; }
