/*
 * Picks pictures and colours for roof pieces from the cells around them. Two slopes and a plane
 * make one roof, and the painters compare neighbours only with the ids of that roof, so roofs of
 * different kinds don't join. The top and bottom joints must be set before Directions_Vertical
 * turns them into part of the picture's name. The table at the end ties each painter to its group.
 */
#include "blocks/rule.h"

// Roofs of bamboo and of tiles, and the gables of castles. The catalogue mirrors the slopes that have no picture.
namespace {

using namespace rules;
constexpr auto& roof = id.japanese.frame.roof;

constexpr Color tiles[][2] = {
    {P::_grey._95, P::_brown.a._4},         {P::_red._6, P::_red._3},       {P::_green.b._6, P::_green.b._3},
    {P::_greenblue._6, P::_greenblue._2_5}, {P::_blue.b._6, P::_blue.b._3}, {P::_purple.b._6, P::_purple.b._3},
};
static_assert(std::size(tiles) * count_of<Roof_> == count_of<decltype(roof.tile.standard)>);

// The three pieces of the roof that a piece belongs to.
constexpr Roof_ roof_of(int id) {
    // This holds only while the groups in roof consist of whole sets of three. At place 7 the
    // remainder is 1, so the set starts one id earlier, at place 6.
    const int first = id - place_in(roof, id) % count_of<Roof_>;
    return {first, first + 1, first + 2};
}

// To which side of its roof a piece slopes: -1 left, 1 right; 0: it is a plane.
constexpr int side_of(const Roof_& own, int piece) { return piece == own.slope_Left ? -1 : piece == own.slope_Right; }
// Expects a slope: a plane would get the left slope as its answer.
constexpr int opposite(const Roof_& own, int slope) {
    return slope == own.slope_Left ? own.slope_Right : own.slope_Left;
}

void Bamboo(Block__Drawing& b) {
    constexpr auto& own = roof.bamboo.brown_B;
    b.t.bottom = b.Id_(0, -1) == own.plane;
    if (b.t.id == own.plane) {
        b.t.top = in(own, b.Id_(0, 1));
        b.Sprites__Set(2, "Tile_Roof_Bamboo_Plane");
    } else {
        // Inward is towards the ridge: 1 for a left slope, -1 for a right one. The slope is joined
        // on top if it meets its opposite there, or a plane with more of the roof above it.
        const int inward = -side_of(own, b.t.id), beside = b.Id_(inward, 0);
        b.t.top = beside == opposite(own, b.t.id) || (beside == own.plane && in(own, b.Id_(inward, 1)));
        b.Sprites__Set(2, inward > 0 ? Word("Tile_Roof_Bamboo_Slope_Left") : Word("Tile_Roof_Bamboo_Slope_Right"));
    }
    b.Directions_Vertical();
    b._Sprite_Color({P::_brown.b._4, P::_brown.b._2_5});
}

// A plane above has to be ruled out before the corner test: side_of gives 0 for it, so this cell
// would be compared with itself and pass as a corner.
void Tiled__Plane(Block__Drawing& b, const Roof_& own) {
    const int above = b.Id_(0, 1);
    b.t.top = in(own, above);
    b.Sprites__Set(2, "Tile_Roof_Tile_Plane");
    b.Directions_Vertical();
    // The hip runs through its corner, from the slope above to the one beside it.
    if (!b.t.top || above == own.plane || b.Id_(side_of(own, above), 0) != above) return;
    b._Strings_Add("_Corner_Left");
    if (above == own.slope_Left) return;
    // Only the left corner has a picture, so under a right slope both layers are turned.
    b.Mirror(0);
    b.Mirror(1);
}

void Tiled(Block__Drawing& b) {
    const Roof_ own = roof_of(b.t.id);
    b.t.bottom = b.Id_(0, -1) == own.plane;
    if (b.t.id == own.plane) Tiled__Plane(b, own);
    else {
        b.Sprites__Set(2, "Tile_Roof_Tile_Slope_Left");
        b._Strings_Add(b.t.bottom ? Word("_Top") : Word("_Bottom"));
    }
    // Place 7 gives 7 / 3 = 2, the green pair.
    b._Sprite_Color(tiles[place_in(roof.tile.standard, b.t.id) / count_of<Roof_>]);
}

void Steeple(Block__Drawing& b) {
    constexpr Word trims[] = {"_Black", "_Black_Black_Golden", "_Black_White_Golden"};
    const Roof_ own = roof_of(b.t.id);
    // Does this slope meet its opposite on the inner side? The row of the slope is given by up: 0
    // for this cell, 1 for the one above.
    const auto peak = [&](int slope, int up) { return b.Id_(-side_of(own, slope), up) == opposite(own, slope); };
    b.t.bottom = b.Id_(0, -1) == own.plane;
    b.Sprite__Setup(1, Name("Tile_Roof_Tile_Steeple") + trims[place_in(roof.tile.steeple, b.t.id) / count_of<Roof_>]);
    if (b.t.id != own.plane) {
        b._String_Add("_Slope_Right");
        return b._String_Add(peak(b.t.id, 0) ? Word("_Top") : b.t.bottom ? Word("_Middle") : Word("_Bottom"));
    }
    b._String_Add("_Plane");
    const int above = b.Id_(0, 1);
    if (above != own.slope_Left && above != own.slope_Right)
        return b._String_Add(b.t.bottom ? Word("_Top") : Word("_Bottom"));
    // Where the slope above already meets its opposite, the corner lies right under the peak and
    // counts as not joined on top.
    b.t.top = !peak(above, 1);
    b._String_Add("_Corner_Right");
    b.Directions_Vertical();
    if (above == own.slope_Left) b.Mirror(0);
}

constexpr Rule table[] = {
    {roof.bamboo, {.draw = Bamboo, .icon = Bamboo, .ground = Ground::plank}},
    {roof.tile.standard, {.draw = Tiled, .icon = Tiled, .ground = Ground::stone}},
    {roof.tile.steeple, painter(Steeple)},
};

}  // namespace

Theme Japanese_Roof() { return {table}; }
