/*
 * Draws platforms from six pieces to a colour: two stairs, a stair front and three boards. Draw
 * splits the id into colour and piece, hands the first id of that colour to Stair or Board, and
 * tints the sprites they lay. Both compare neighbouring ids with that first id, so pieces join
 * within their colour. The exception is a stair that rests on another kind of piece below it,
 * whatever the colour.
 */
#include "blocks/rule.h"

// Boards and open stairs. Those of one colour make a run.
namespace {

using namespace rules;
constexpr auto& platform = id.home.other.platform;
// Offsets within a colour, in the order of the ids. Draw and Board compare them by size, so the
// stairs must stay before stair_Front and the boards after it.
enum { stair_Left, stair_Right, stair_Front, standard, front, bridge, pieces };

// clang-format off
constexpr Color colors[][2] = {
    {P::_brown.b._1_5, P::_brown.b._0_5}, {P::_brown.a._1, P::_brown.a._0_5}, {P::_red._1_75, P::_red._1_5},
    {P::_red._2_25, P::_red._2}, {P::_orange.a._2_25, P::_orange.a._2}, {P::_orange.a._2_75, P::_orange.a._2_5},
    {P::_orange.b._2_5, P::_orange.b._2_25}, {P::_orange.b._3, P::_orange.b._2_75},
    {P::_yellow._2_75, P::_yellow._1_75}, {P::_green.a._2_5, P::_green.a._2_25}, {P::_green.a._3, P::_green.a._2_5},
    {P::_green.b._2_5, P::_green.b._2_25}, {P::_green.b._3, P::_green.b._2_5},
    {P::_greenblue._1_75, P::_greenblue._1_5}, {P::_greenblue._2_5, P::_greenblue._2_25},
    {P::_blue.a._1_5, P::_blue.a._1_25}, {P::_blue.a._2_25, P::_blue.a._1_75}, {P::_blue.b._2, P::_blue.b._1_75},
    {P::_blue.b._2_25, P::_blue.b._2}, {P::_purple.b._0_75, P::_purple.b._0_5}, {P::_purple.b._1_5, P::_purple.b._1_25},
    {P::_pink.a._1, P::_pink.a._0_75}, {P::_pink.a._1_5, P::_pink.a._1_25}, {P::_grey._10, P::white},
    {P::_grey._30, P::_grey._20}, {P::_grey._50, P::_grey._30}, {P::_grey._70, P::_grey._60},
    {P::_grey._85, P::_grey._75},
};
// clang-format on
static_assert(std::size(colors) * pieces == count_of<decltype(id.home.other.platform)>);

// Drops the colour: places 3 and 15 both give 3, a standard board.
constexpr int piece_of(int kind) { return place_in(platform, kind) % pieces; }

void Stair(Block__Drawing& b, int first) {
    const int own = b.t.id, up = own == first + stair_Left ? 1 : -1;  // the side to which it climbs
    // For a left stair, which climbs to the right, the landing is the cell to its right and the
    // foot is diagonally down to its left.
    const int landing = b.Cell(up, 0), foot = b.Cell(-up, -1), under = b.Cell(0, -1);
    const bool rests = in(platform, under) && piece_of(under) != piece_of(own);
    // The upper end joins the next stair of the flight, a standard board or the opposite stair.
    // For that one, own + up turns offset 0 into 1 and 1 into 0, so two stairs can meet at a peak.
    b.t.top = b.Cell(up, 1) == own || landing == own + up || landing == first + standard;
    b.t.bottom = rests || foot == own || foot == first + standard;
    b.Sprites__Set(2, up > 0 ? Word("Tile_Stair_Left") : Word("Tile_Stair_Right"));
    b._Strings_Add(Direction_Vertical(b.t.top, b.t.bottom));
    // The joint is for a stair that goes on at its foot; one that rests on the piece below counts
    // as joined but goes without.
    if (!b.t.bottom || rests) return;
    // The stair's beam passes through the corner of the cell below.
    b._Strings_Add("_Joint");
    for (int i = 0; i < 2; ++i) {
        b._Sprite_Size(16, 20, i);
        b.Move({0, -2}, i);
    }
}

void Board(Block__Drawing& b, int first) {
    constexpr Word names[] = {"Tile_Platform_Standard", "Tile_Platform_Front", "Tile_Platform_Bridge"};
    // Joins if the cell beside holds a stair that climbs towards this board or a board of its
    // colour, or if a stair that starts from here stands diagonally above. On the left the first
    // is a stair_Left and the last a stair_Right. Other colours differ by less than 0 or more than
    // 5 and match nothing.
    const auto joins = [&](int to, int arriving, int leaving) {
        const int beside = b.Cell(to, 0) - first;
        return beside == arriving || (beside >= standard && beside <= bridge) || b.Cell(to, 1) == first + leaving;
    };
    b.t.left = joins(-1, stair_Left, stair_Right);
    b.t.right = joins(1, stair_Right, stair_Left);
    b.Sprites__Set(2, names[b.t.id - first - standard]);
    b.Directions_Horizontal();
}

void Draw(Block__Drawing& b) {
    // Place 15 is colour 2, piece 3. Taking the piece off the id leaves the first id of the
    // colour.
    const auto [color, piece] = digits<pieces>(place_in(platform, b.t.id));
    if (piece < stair_Front) Stair(b, b.t.id - piece);
    else if (piece > stair_Front) Board(b, b.t.id - piece);
    else Painted(b, {.name = "Tile_Stair_Front", .layers = 2, .join = Paint::Join::row});
    b._Sprite_Color(colors[color]);
}

// The first row to set a ground wins, so grey must stand before the whole group or it would sound
// like plank.
constexpr Rule table[] = {
    {platform, painter(Draw)},
    {platform.grey, {.ground = Ground::pave}},
    {platform, {.ground = Ground::plank}},
};

}  // namespace

Theme Home_Platform() { return {table}; }
