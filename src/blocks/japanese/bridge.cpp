/*
 * Draws the three parts of a bridge, each with its own painter. A painter finds the timber and the
 * piece from the id and puts the picture name together from words for piece, timber and joins.
 * Railings and road planes join within their timber, ramps also settle on solid ground, and
 * columns look at no neighbour.
 */
#include "blocks/hanging.h"
#include "blocks/rule.h"

// Bridges: railings, the road, and the columns that carry it.
namespace {

using namespace rules;
constexpr auto& bridge = id.japanese.frame.bridge;
constexpr auto& railing = bridge.railing;
constexpr auto& road = bridge.road;

// The index is the result of timber_of, and for columns the order of their ids, so all three must
// agree.
constexpr Word timbers[] = {"_Red", "_Grey", "_Brown_B"};

// Which of the timbers a piece is made of; -1 for all else.
template <class Group>
constexpr int timber_of(const Group& group, int I) {
    return in(group.red, I) ? 0 : in(group.grey, I) ? 1 : in(group.brown_B, I) ? 2 : -1;
}

// A timber has one rail id; the painter takes what else is in the railing group for a column.
constexpr bool is_rail(int I) {
    return I == railing.red.middle || I == railing.grey.middle || I == railing.brown_B.middle;
}

void Railing(Block__Drawing& b) {
    const int timber = timber_of(railing, b.t.id);
    // Rails and columns of one timber join whatever the cap. Other tiles give -1 and so don't
    // match.
    const auto like = [&](int I) { return timber_of(railing, I) == timber; };
    b.Check__Horizontal(like);
    if (is_rail(b.t.id)) {
        // True for the rail before the last column on that side: joined both ways, a column next
        // to it, nothing of its timber beyond, and more railing on the other side. In column,
        // rail, column, rail, column the first rail is _Left and the second _Right. A lone rail
        // between two columns is _Middle.
        const auto ends = [&](int Side) {
            return b.t.left && b.t.right && !is_rail(b.Id_(Side, 0)) && !like(b.Cell(2 * Side, 0)) &&
                   like(b.Cell(-2 * Side, 0));
        };
        b.Sprite__Setup(1, Name("Tile_Japanese_Bridge_Railing_Middle") + timbers[timber]);
        return b._String_Add(ends(-1) ? Word("_Left") : ends(1) ? Word("_Right") : Word("_Middle"));
    }
    constexpr Word caps[] = {"_Red", "_Black", "_Yellow", "_Greenblue", "_White"};
    // In a menu the column looks as if a rail left it to the right.
    b.t.right |= b.t.icon;
    b.Sprites__Set(2, "Tile_Japanese_Bridge_Railing_Column");
    b._String_Add(timbers[timber]);
    // Red columns come with five caps, told by their place; the others are capped in their own
    // timber.
    b._String_Add(timber ? timbers[timber] : caps[place_in(railing.red.column, b.t.id)], 1);
    b.Directions_Horizontal();
}

void Road(Block__Drawing& b) {
    enum { standard, column, left, right };
    constexpr Word decks[] = {"_Skin", "_Grey", "_Black", "_Grey", "_Skin"};
    const auto [deck, piece] = digits<count_of<Bridge_Road_>>(place_in(road, b.t.id));
    const int timber = timber_of(road, b.t.id);
    // The piece of a neighbour, or -1 if it isn't road of this timber. The deck is not compared,
    // so two decks on the same timber join.
    const auto piece_of = [&](int I) {
        return timber_of(road, I) == timber ? place_in(road, I) % count_of<Bridge_Road_> : -1;
    };
    if (piece <= column) {
        const int before = piece_of(b.Id_(-1, 0)), after = piece_of(b.Id_(1, 0));
        b.Sprites__Set(2, "Tile_Japanese_Bridge_Road_Plane");
        b._String_Add(piece == column ? Word("_Column") : Word("_Standard"));
        b._String_Add(timbers[timber]);
        // A plane doesn't join the low end of a ramp. A right ramp falls away to the right, so one
        // that stands to the left turns its low end this way.
        b._String_Add(Direction_Horizontal(before >= 0 && before != right, after >= 0 && after != left));
        return b._String_Add(decks[deck], 1);
    }
    const int outward = piece == left ? -1 : 1;
    b.Sprites__Set(2, "Tile_Japanese_Bridge_Road_Slope_Right");
    b._String_Add(timbers[timber]);
    b._String_Add(decks[deck], 1);
    // A ramp joins at its foot if the cell diagonally below has a solid border or carries the same
    // ramp on.
    b.Joints(Collider_Terms::Term__Collider__Border__Solid(Colliders_At(b, outward, -1)) ||
             piece_of(b.Id_(outward, -1)) == piece);
    for (auto& sprite : b.from(0)) sprite.height *= 2;  // a joined ramp reaches into the cell below
}

void Column(Block__Drawing& b) {
    // Place 3 is timber 1 and bottom 1, the foot of a grey column.
    const auto [timber, bottom] = digits<2>(place_in(bridge.column, b.t.id));
    if (!bottom) return b.Sprite__Setup(1, Name("Tile_Japanese_Bridge_Column_Top") + timbers[timber]);
    b.Sprites__Set(2, "Tile_Japanese_Bridge_Column_Bottom");
    b._String_Add(timbers[timber]);
    // The maximum lifts red's 0 to 1, the grey word; grey and brown keep their own.
    b._String_Add(timbers[std::max(timber, 1)], 1);  // a red one stands on stone
}

constexpr Rule table[] = {
    {railing, painter(Railing)},
    {road, {.draw = Road, .icon = Road, .ground = Ground::plank}},
    {bridge.column, painter(Column)},
};

}  // namespace

Theme Japanese_Bridge() { return {table}; }
