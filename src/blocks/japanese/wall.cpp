/*
 * Chooses the pictures of brick bases, dojo walls and festival platforms by what stands next to
 * them. Neighbours join only where their shapes fit, so each painter has its own test for what
 * continues it. The results become joints or posts, and these become parts of the picture's name.
 */
#include "blocks/rule.h"

// What Japanese houses stand on and are walled with: brick bases, dojo walls, festival platforms.
namespace {

using namespace rules;
constexpr auto& frame = id.japanese.frame;
constexpr auto& base = frame.brick_Base.grey_Dark;
constexpr auto& dojo = frame.dojo.wall;
constexpr auto& platform = frame.festival_Platform.red_White;

// Pieces that can continue a base on its left: a right slope there turns its low side to the base
// and is left out. The next function mirrors this.
bool base_left(int I) { return I == base.plane || I == base.slope.left || I == base.stair.left; }
bool base_right(int I) { return I == base.plane || I == base.slope.right || I == base.stair.right; }

void Brick_Base__Plane(Block__Drawing& b) {
    b.Check__Left(base_left);
    b.Check__Right(base_right);
    b.Sprite__Setup(1, "Tile_Brick_Base");
    b._String_Add(in(base, b.Id_(0, 1)) ? Word("_Bottom") : Word("_Top"));
    b.Directions_Horizontal();
}

void Brick_Base__Slope(Block__Drawing& b) {
    const bool left = base_left(b.t.id);
    b.Sprite__Setup(1, "Tile_Brick_Base");
    b._String_Add(in(base.slope, b.t.id) ? Word("_Slope") : Word("_Stair"));
    b._String_Add(left ? Word("_Left") : Word("_Right"));
    // A slope joins only on its high side. For a left one that is the right cell, which may hold a
    // plane or a right slope or stair.
    b.Joints(left ? base_right(b.Id_(1, 0)) : base_left(b.Id_(-1, 0)));
}

// A standard piece has a post at each free end, a left or right one only on its own side.
void Dojo(Block__Drawing& b) {
    enum { standard, left, right };
    // The rest of the division is the piece, and first is the standard piece of the same wall.
    const int piece = place_in(dojo, b.t.id) % count_of<Dojo_Wall_>, first = b.t.id - piece;
    const auto level = [&](int I) { return I >= first && I <= first + right; };
    // A standard piece goes on into any piece of its wall, a left or right one only into the
    // standard piece or its own kind. So a left piece next to a right one still gets its post.
    const auto continues = [&](int I) { return piece == standard ? level(I) : I == first || I == b.t.id; };
    const bool post_Left = piece != right && !continues(b.Id_(-1, 0));
    const bool post_Right = piece != left && !continues(b.Id_(1, 0));

    const bool top = in(dojo.brown_B.white.top, b.t.id) || in(dojo.brown_B.brown_A.top, b.t.id);
    b.Sprite__Setup(2, "Tile_Dojo");
    b._String_Add(top ? Word("_Top_Brown_B") : Word("_Side_Brown_B"), 1);
    // No post counts as joined. A left piece therefore never ends on its right, nor a right piece
    // on its left.
    b._String_Add(Direction_Horizontal(!post_Left, !post_Right), 1);
    if (in(dojo.bottom, b.t.id)) {
        b.Check__Vertical(level);
        b._String_Add("_Bottom_Brown_B");
        b._String_Add(Direction_Vertical(b.t.top, b.t.bottom));
        return;
    }
    b._String_Add("_Back");
    if (in(dojo.brown_B.brown_A, b.t.id)) b._Sprite_Color(_Palette::_brown.a._1);
}

void Festival_Platform(Block__Drawing& b) {
    const bool first = in(platform._1, b.t.id);
    const auto& own = first ? platform._1 : platform._2;
    const auto like = [&](int id) { return in(own, id); };
    b.Check__Horizontal(like);
    // The upper piece stays unjoined on top even with more platform above it. As an icon the lower
    // piece counts as joined, so that the catalogue can tell the two apart.
    b.t.top = b.t.id == own.bottom && (b.t.icon || like(b.Id_(0, 1)));  // alone, both pieces look the same
    b.t.bottom = b.Id_(0, -1) == own.bottom;
    b.Sprite__Setup(1, "Tile_Japanese_Festival_Platform_Red_White");
    b._String_Add(first ? Word("_1") : Word("_2"));
    b.Directions_Vertical();
    b.Directions_Horizontal();
}

// The plane also belongs to base and so matches two painters. Its own row stands before the
// general one; keep that order.
constexpr Rule table[] = {
    {base, {.ground = Ground::stone}},      {base.plane, painter(Brick_Base__Plane)},
    {base, painter(Brick_Base__Slope)},     {dojo, painter(Dojo)},
    {platform, painter(Festival_Platform)},
};

}  // namespace

Theme Japanese_Wall() { return {table}; }
