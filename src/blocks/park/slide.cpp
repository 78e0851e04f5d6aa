/*
 * Picks the picture of a link or a hollow slide piece by looking for partners of its colour around
 * it. Tables list, for an end of a piece, the cells to look at and the pieces that count there,
 * and finds searches such a list. Link sums up its four ends as Met values, from which it takes
 * direction, joint word and mirroring. Slide tests the two ends of a hollow piece with joins,
 * which also wants the cells between to be free.
 */
#include "blocks/park/playground.h"

// Links and the hollow pieces of slides look for the pieces in which their chute goes on.
namespace {

using namespace Playground;
constexpr auto &in_1 = kit.slide._1.inside, &out_1 = kit.slide._1.outside;
constexpr auto &in_2 = kit.slide._2.inside, &out_2 = kit.slide._2.outside;

// Sets one bit for a piece's place in the kit: places 0 and 3 give 1 | 8 = 9. The 25 pieces fit
// into an unsigned of 32 bits; a kit of more than 32 would need a wider type.
constexpr unsigned any(auto... piece) { return ((1u << place_in(kit, piece)) | ...); }

struct Probe {
    int right = 0, up = 0;
    unsigned pieces = 0;
};

bool finds(const Block__Drawing& b, std::span<const Probe> probes) {
    return std::ranges::any_of(probes, [&](const Probe& probe) {
        // An empty mask marks an unused entry of the fixed arrays, so its cell isn't looked up.
        // Piece_At gives -1 for another colour or a foreign tile, which must be sorted out before
        // any(piece) turns it into a shift.
        const int piece = probe.pieces ? Piece_At(b, probe.right, probe.up) : -1;
        return piece >= 0 && probe.pieces & any(piece);
    });
}

// A link's chute lies along its top or its left side. Opposite partners meet it at the other one.
struct End {
    Probe plain[4], opposite[4];
};
// clang-format off
constexpr End link_Left{
    {{-1, 0, any(kit.stair.left, kit.slope.left, kit.link, out_1.bottom.left)}, {-1, 1, any(in_1.bottom.right)},
     {-2, 2, any(in_2.bottom.right)}, {-2, 0, any(out_2.bottom.left)}},
    {{-1, 0, any(out_1.top.left)}, {-1, -1, any(in_1.top.right)}, {-2, -1, any(in_2.top.right)},
     {-2, 1, any(out_2.top.left)}}};
// Offsets lead to a partner's origin, not to the cell that touches. A large outer piece is found
// at {1, 0} on the right but at {-2, 0} on the left, so this table can't be had by mirroring
// link_Left.
constexpr End link_Right{
    {{1, 0, any(kit.stair.right, kit.slope.right, kit.link, out_1.bottom.right, out_2.bottom.right)},
     {1, 1, any(in_1.bottom.left)}, {1, 2, any(in_2.bottom.left)}},
    {{1, 0, any(out_1.top.right)}, {1, -1, any(in_1.top.left, in_2.top.left)}, {1, 1, any(out_2.top.right)}}};
constexpr End link_Top{
    {{0, 1, any(kit.slope.left, kit.link, out_1.bottom.left)}, {-1, 1, any(in_1.top.left)},
     {-2, 2, any(in_2.top.left)}, {0, 2, any(out_2.bottom.left)}},
    {{0, 1, any(kit.slope.right, out_1.bottom.right)}, {1, 1, any(in_1.top.right)}, {1, 2, any(in_2.top.right)},
     {-1, 2, any(out_2.bottom.right)}}};
constexpr End link_Bottom{
    {{0, -1, any(kit.link, out_1.top.left, out_2.top.left)}, {-1, -1, any(in_1.bottom.left)},
     {-2, -1, any(in_2.bottom.left)}},
    {{0, -1, any(out_1.top.right)}, {1, -1, any(in_1.bottom.right, in_2.bottom.right)},
     {-1, -1, any(out_2.top.right)}}};
// clang-format on

struct Met {
    // Members are set in the order declared here, and any reads opposite, so opposite must stay
    // first.
    bool opposite, any;
    Met(const Block__Drawing& b, const End& end)
        : opposite(finds(b, end.opposite)), any(opposite || finds(b, end.plain)) {}
};

// An end of a hollow piece runs on to a partner if the cells that it crosses are free.
struct Side {
    Probe crosses[3], partners[4];
};
constexpr unsigned straight = any(kit.block, kit.link), straight_Left = straight | any(kit.stair.left, kit.slope.left),
                   straight_Right = straight | any(kit.stair.right, kit.slope.right);
// clang-format off
constexpr Side sides_1[] = {
    {{{1, 0}, {1, -1}},  // bottom left, top side
     {{1, 1, straight_Left | any(out_1.bottom.left)}, {0, 1, any(in_1.top.left)}, {-1, 2, any(in_2.top.left)},
      {1, 2, any(out_2.bottom.left)}}},
    {{{0, -1}, {1, -1}},  // bottom left, left side
     {{-1, -1, straight_Left | any(out_1.bottom.left)}, {-1, 0, any(in_1.bottom.right)},
      {-2, 1, any(in_2.bottom.right)}, {-2, -1, any(out_2.bottom.left)}}},
    {{{-1, 0}, {-1, -1}},  // bottom right, top side
     {{-1, 1, straight_Right | any(out_1.bottom.right)}, {0, 1, any(in_1.top.right)}, {0, 2, any(in_2.top.right)},
      {-2, 2, any(out_2.bottom.right)}}},
    {{{0, -1}, {-1, -1}},  // bottom right, right side
     {{1, -1, straight_Right | any(out_1.bottom.right, out_2.bottom.right)}, {1, 0, any(in_1.bottom.left)},
      {1, 1, any(in_2.bottom.left)}}},
    {{{1, 0}, {1, 1}},  // top left, bottom side
     {{1, -1, straight_Left | any(out_1.top.left, out_2.top.left)}, {0, -1, any(in_1.bottom.left)},
      {-1, -1, any(in_2.bottom.left)}}},
    {{{0, 1}, {1, 1}},  // top left, left side
     {{-1, 1, straight | any(out_1.top.left)}, {-1, 0, any(in_1.top.right)}, {-2, 0, any(in_2.top.right)},
      {-2, 1, any(out_2.top.left)}}},
    {{{-1, 0}, {-1, 1}},  // top right, bottom side
     {{-1, -1, straight_Right | any(out_1.top.right)}, {0, -1, any(in_1.bottom.right, in_2.bottom.right)},
      {-2, -1, any(out_2.top.right)}}},
    {{{0, 1}, {-1, 1}},  // top right, right side
     {{1, 1, straight | any(out_1.top.right)}, {1, 0, any(in_1.top.left, in_2.top.left)},
      {1, 2, any(out_2.top.right)}}},
};
// Must keep the order of sides_1, as Slide finds its rows in both by one formula: bottom left,
// bottom right, top left, top right, with the upright end before the level one.
constexpr Side sides_2[] = {
    {{{2, 0}, {2, -1}, {2, -2}},  // bottom left, top side
     {{2, 1, straight_Left | any(out_1.bottom.left)}, {1, 1, any(in_1.top.left)}, {0, 2, any(in_2.top.left)},
      {2, 2, any(out_2.bottom.left)}}},
    {{{0, -2}, {1, -2}, {2, -2}},  // bottom left, left side
     {{-1, -2, straight_Left | any(out_1.bottom.left)}, {-1, -1, any(in_1.bottom.right)},
      {-2, 0, any(in_2.bottom.right)}, {-2, -2, any(out_2.bottom.left)}}},
    {{{-1, 0}, {-1, -1}, {-1, -2}},  // bottom right, top side
     {{-1, 1, straight_Right | any(out_1.bottom.right)}, {0, 1, any(in_1.top.right)}, {0, 2, any(in_2.top.right)},
      {-2, 2, any(out_2.bottom.right)}}},
    {{{1, -2}, {0, -2}, {-1, -2}},  // bottom right, right side
     {{2, -2, straight_Right | any(out_1.bottom.right, out_2.bottom.right)}, {2, -1, any(in_1.bottom.left)},
      {2, 0, any(in_2.bottom.left)}}},
    {{{2, -1}, {2, 0}, {2, 1}},  // top left, bottom side
     {{2, -2, straight_Left | any(out_1.top.left, out_2.top.left)}, {1, -2, any(in_1.bottom.left)},
      {0, -2, any(in_2.bottom.left)}}},
    {{{0, 1}, {1, 1}, {2, 1}},  // top left, left side
     {{-1, 1, straight | any(out_1.top.left)}, {-1, 0, any(in_1.top.right)}, {-2, 0, any(in_2.top.right)},
      {-2, 2, any(out_2.top.left)}}},
    {{{-1, -1}, {-1, 0}, {-1, 1}},  // top right, bottom side
     {{-1, -2, straight_Right | any(out_1.top.right)}, {0, -2, any(in_1.bottom.right, in_2.bottom.right)},
      {-2, -2, any(out_2.top.right)}}},
    {{{1, 1}, {0, 1}, {-1, 1}},  // top right, right side
     {{2, 1, straight | any(out_1.top.right, out_2.top.right)}, {2, 0, any(in_1.top.left, in_2.top.left)}}},
};
// clang-format on

bool joins(const Block__Drawing& b, const Side& side) {
    // Small pieces cross two cells, which leaves the third entry at {0, 0}. It has to be passed
    // over, or the piece would find itself there and never join.
    const auto taken = [&](const Probe& cell) { return (cell.right || cell.up) && b.Cell(cell.right, cell.up) > 0; };
    return std::ranges::none_of(side.crosses, taken) && finds(b, side.partners);
}

void Turn(Block__Drawing& b, float angle, Vec2 scale) {
    for (auto& piece : b.from(0)) {
        piece.angle = angle;
        piece.scale = scale;
    }
}

}  // namespace

void Playground::Link(Block__Drawing& b) {
    const Met left(b, link_Left), right(b, link_Right), top(b, link_Top), bottom(b, link_Bottom);
    const bool across = left.any && right.any, along = top.any && bottom.any;
    // Partners on both sides win over those above and below. With left and top alone the link lies
    // flat; with left, top and bottom it stands; with all four it lies flat again.
    const bool upright = !across && (along || (!left.any && !right.any && (top.any || bottom.any)));
    const Met &first = upright ? bottom : left, &second = upright ? top : right;
    Setup(b, "Tile_Playground_Link");
    // If one end is met at the opposite side and the other isn't, the chute has to change over,
    // which is the _Joint picture. If both are, the standard picture is mirrored instead.
    b._Strings_Add(first.opposite != second.opposite ? Word("_Joint") : Word("_Standard"));
    Turn(b, upright ? 90 : 0, {1, first.opposite ? -1.f : 1.f});
}

void Playground::Slide(Block__Drawing& b) {
    // Reads the place as binary digits, so the order of ids in kit.slide matters: 11 = 8 + 2 + 1
    // is large, inside, top and right.
    const auto [large, outside, top, right] = digits<2, 2, 2>(place_in(kit.slide, Piece_Of(b.t.id)));
    Setup(b, Name("Tile_Playground_Slide") + (large + 1) + (outside ? Word("_Outside") : Word("_Inside")));
    if (outside) return;
    // The rows come in pairs: top right gives (2 + 1) * 2 = 6, so rows 6 and 7.
    const Side* sides = (large ? sides_2 : sides_1) + (top * 2 + right) * 2;
    const bool vertical = joins(b, sides[0]), horizontal = joins(b, sides[1]);
    // One half-joined picture serves for either end; for the level end it is turned and mirrored
    // below.
    b._Strings_Add(vertical && horizontal   ? Word("_Joint_Full")
                   : vertical || horizontal ? Word("_Joint_Half")
                                            : Word("_Single"));
    Reach_Out(b);
    // The half-joined picture has its upright end joined.
    if (horizontal && !vertical) Turn(b, 90, {top ? -1.f : 1.f, right ? -1.f : 1.f});
}
