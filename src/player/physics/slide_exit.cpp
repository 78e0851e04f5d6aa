/*
 * Finds room for a body whose slide is cut short, and puts it there. View turns the slide's cell,
 * piece and hand into one left-hand frame. Try_Put walks a table in that frame, takes the first
 * row whose shape, cell, conditions and neighbours fit, clamps the place into the row's ranges and
 * writes it back to the world. Exit__If_Barred tries `borders` on the position under check, Exit
 * tries `exits` on the current one. Both read phy().slide, so it must still describe the piece
 * when they run. Row order is priority: a special row has to stand before the general one.
 */
#include <span>

#include "player/physics/holds.h"
#include "player/physics/physics.h"
#include "player/physics/slide.h"
#include "world/physics/across.h"

// A sliding body is a point on a line. When the slide is cut short it becomes a box again, and these tables say where
// that has room: the first row that fits. They tell of the left-hand shapes.
namespace {

using Is = Collider_Terms;
using enum Slide_Piece::Shape;

// clang-format off
// What a cell may have. A `side` is a solid border; the others are all that stops a body there, arcs too. Each right
// follows its left, so that the mirror is a shift.
enum Has : unsigned {
    top_Side = 1, bottom_Side = 2, left_Side = 4, right_Side = 8,
    top = 16, firm_Top = 32, bottom = 64, left = 128, right = 256,
    // Has no entry in `asks`: has() answers it from the row of the cell alone and ignores the
    // probe's other bits.
    no_World = 512,
};
// Entry i answers bit i of Has, so both lists must keep the same order.
constexpr bool (*asks[])(Colliders) = {
    Is::Term__Collider__Border__Top__Solid, Is::Term__Collider__Border__Bottom__Solid,
    Is::Term__Collider__Border__Left__Solid, Is::Term__Collider__Border__Right__Solid,
    Is::Term__Collider__Block__Top, Is::Term__Collider__Block__Top__Solid, Is::Term__Collider__Block__Bottom,
    Is::Term__Collider__Block__Left, Is::Term__Collider__Block__Right,
};
// One of its bits is enough. With no bits it finds nothing; as the first probe of a row it means
// that the row asks for no neighbour.
struct Probe {
    unsigned any = 0;
    // x is mirrored for a right-hand shape; y counts upward for both.
    int x = 0, y = 0;  // from the slide's cell
};

// Places of the body, at the edges of that cell.
enum Line {
    // No bound. within() tests for it first, so its entry among the lines is only a placeholder.
    open,
    // For the middle of the body. With a cell 16 wide and a body reaching 5 to each side these are
    // -13, -3, 3 and 13: at out_Left its right side touches the cell's left edge, at in_Left its
    // left side does.
    out_Left, in_Left, in_Right, out_Right,  // beside it or in it
    // For the foot of the body. With a cell of 16 and a body 20 high these are -20, 0, -4 and 16;
    // a body taller than the cell has its foot under the cell's floor when its head is at the
    // ceiling.
    below, on_Floor, at_Ceiling, above,
    // Holds one coordinate at the previous position, so that the row corrects only the other.
    last_X, last_Y,  // where the frame began
};
// An open end does not limit, so a default Range leaves the coordinate as it is.
struct Range {
    Line low = open, high = open;
};
// With both bounds on one line the body ends on that line, wherever it was.
constexpr Range at(Line L) { return {L, L}; }
constexpr Range from(Line L) { return {L, open}; }
constexpr Range up_To(Line L) { return {open, L}; }

// Bits that a row demands. Try_Put drops the row if one of them is missing from the present state;
// `always` demands none.
enum When : unsigned {
    always = 0,
    // Seen in the mirror too: on a right-hand shape `rightward` is a player who faces left.
    rightward = 1, leftward = 2,  // as he faces
    // Split at half of now().time.
    early = 4, late = 8,          // in the piece
    // The body's left side sticks out over the cell's left edge, that is, its middle is left of
    // in_Left.
    overhangs = 16,               // the left of the cell
    // For a place that differs between the hands. Such a row must come before its unmarked twin,
    // which fits both.
    mirrored = 32,                // only the right-hand shape
};

struct Row {
    Slide_Piece::Shape shape;
    // 0 fits sides and small arcs only, since a large arc is looked up by the cell reached.
    int cell;       // of a large arc: 1 to 3; else 0
    unsigned when;  // all of these,
    // If the first is empty the second is not looked at, so a single condition belongs in the
    // first.
    Probe found[2];  // and one of these, if there are any
    Range x = {}, y = {};
};

// On a large arc, as he enters a cell: is a solid side in the way?
constexpr Row borders[] = {
    {inside_Bottom_Left,  2, rightward, {{left_Side}, {bottom_Side | left_Side, 0, 1}}, at(out_Left), at(last_Y)},
    {inside_Bottom_Left,  2, leftward | mirrored,
                                        {{top_Side}, {top_Side | right_Side, -1, 0}}, at(in_Right), at(above)},
    {inside_Bottom_Left,  2, leftward,  {{top_Side}, {top_Side | right_Side, -1, 0}}, at(in_Left), at(above)},
    {inside_Top_Left,     2, leftward,  {{left_Side}, {top_Side | left_Side, 0, -1}}, at(out_Left), at(on_Floor)},
    {inside_Top_Left,     2, rightward, {{bottom_Side}, {bottom_Side | right_Side, -1, 0}}, at(in_Right), at(below)},

    {outside_Bottom_Left, 2, rightward, {{bottom_Side | left_Side}, {bottom_Side, -1, 0}}, at(out_Left), at(below)},
    {outside_Bottom_Left, 2, rightward | late, {{bottom_Side | left_Side, 0, 1}}, at(out_Left), up_To(at_Ceiling)},
    {outside_Bottom_Left, 3, rightward, {{top_Side | left_Side}, {bottom_Side | left_Side, 0, 1}},
                                        at(out_Left), at(last_Y)},
    {outside_Bottom_Left, 2, leftward,  {{top_Side | right_Side}, {right_Side, 0, 1}}, at(out_Right), at(above)},
    {outside_Bottom_Left, 2, leftward | late, {{top_Side | right_Side, -1, 0}}, from(in_Left)},
    {outside_Bottom_Left, 1, leftward,  {{top_Side | left_Side}, {top_Side | right_Side, -1, 0}},
                                        at(last_X), at(above)},

    {outside_Top_Left,    2, leftward,  {{top_Side | left_Side}, {top_Side, -1, 0}}, at(out_Left), at(above)},
    {outside_Top_Left,    2, leftward | late, {{top_Side | left_Side, 0, -1}}, at(out_Left), up_To(at_Ceiling)},
    {outside_Top_Left,    3, leftward,  {{bottom_Side | left_Side}, {top_Side | left_Side, 0, -1}},
                                        at(out_Left), up_To(at_Ceiling)},
    {outside_Top_Left,    2, rightward, {{bottom_Side | right_Side}, {right_Side, 0, -1}}, at(out_Right), at(below)},
    {outside_Top_Left,    2, rightward | late, {{bottom_Side | right_Side, -1, 0}}, from(in_Left), up_To(at_Ceiling)},
    {outside_Top_Left,    1, rightward, {{bottom_Side | left_Side}, {bottom_Side | right_Side, -1, 0}},
                                        at(last_X), at(below)},
};

// For a player who jumps, acts or lets go of the key.
constexpr Row exits[] = {
    {side_Bottom,         0, rightward, {{right, -1, -1}},    from(in_Left), at(below)},
    {side_Bottom,         0, leftward,  {{left, 1, -1}},      up_To(in_Right), at(below)},
    {side_Bottom,         0, always,    {},                   {}, at(below)},
    {side_Left,           0, rightward, {{bottom, -1, 1}},    at(out_Left), up_To(at_Ceiling)},
    {side_Left,           0, leftward,  {{firm_Top, -1, -1}}, at(out_Left), from(on_Floor)},
    {side_Left,           0, always,    {},                   at(out_Left)},

    {inside_Bottom_Left,  0, always,    {{right, -1, 0}}, {in_Left, in_Right}},
    {inside_Bottom_Left,  0, always,    {},               up_To(in_Right)},
    {inside_Top_Left,     0, always,    {{right, -1, 0}}, {in_Left, in_Right}, up_To(at_Ceiling)},
    {inside_Top_Left,     0, always,    {},               up_To(in_Right), up_To(at_Ceiling)},
    {outside_Bottom_Left, 0, rightward | early, {}, at(out_Left)},
    {outside_Bottom_Left, 0, leftward | late,   {}, at(out_Left)},
    {outside_Bottom_Left, 0, always,            {}, {}, at(above)},
    {outside_Top_Left,    0, leftward | early,  {}, at(out_Left)},
    {outside_Top_Left,    0, rightward | late,  {}, at(out_Left)},
    {outside_Top_Left,    0, always,            {}, {}, at(below)},

    {inside_Bottom_Left,  1, rightward, {{left, 1, 0}, {bottom | left, 1, 1}},     up_To(in_Right)},
    {inside_Bottom_Left,  1, leftward,  {{right, -1, 0}, {bottom | right, -1, 1}}, from(in_Left)},
    {inside_Bottom_Left,  2, rightward, {{bottom | left, 0, 1}},                   up_To(out_Left)},
    {inside_Bottom_Left,  2, leftward | overhangs, {{right, -1, 0}, {bottom | right, 0, 1}}, at(in_Left), at(above)},
    {inside_Bottom_Left,  2, always,    {},               up_To(in_Right)},
    {inside_Bottom_Left,  3, always,    {{bottom, 0, 1}}, up_To(in_Right), up_To(at_Ceiling)},
    {inside_Bottom_Left,  3, always,    {},               up_To(in_Right)},

    {inside_Top_Left,     1, leftward,  {{left, 1, 0}, {top | left, 1, -1}},     up_To(in_Right), at(at_Ceiling)},
    {inside_Top_Left,     1, rightward, {{right, -1, 0}, {top | right, -1, -1}}, from(in_Left), at(at_Ceiling)},
    {inside_Top_Left,     1, always,    {},                              {}, at(at_Ceiling)},
    {inside_Top_Left,     2, leftward | early, {},                       at(out_Left), at(at_Ceiling)},
    {inside_Top_Left,     2, leftward,  {{top | left, 0, -1}},           up_To(out_Left), at(below)},
    {inside_Top_Left,     2, rightward | late, {{bottom | right, -1, 0}}, {}, at(below)},
    {inside_Top_Left,     2, rightward | late, {},                       at(out_Left), at(at_Ceiling)},
    {inside_Top_Left,     2, always,    {},                              up_To(in_Right), at(below)},
    {inside_Top_Left,     3, always,    {},                              up_To(in_Right), up_To(at_Ceiling)},

    {outside_Bottom_Left, 1, rightward, {{bottom, -1, 1}},      up_To(out_Left), up_To(at_Ceiling)},
    {outside_Bottom_Left, 1, rightward, {},                     up_To(out_Left)},
    {outside_Bottom_Left, 1, leftward,  {{top | right, -1, 0}}, {}, at(above)},
    {outside_Bottom_Left, 1, leftward,  {},                     at(out_Left)},
    {outside_Bottom_Left, 2, rightward, {{bottom | left, 0, 1}}, up_To(out_Left)},
    {outside_Bottom_Left, 2, leftward,  {{top | right, -1, 0}}, {in_Left, in_Right}},
    {outside_Bottom_Left, 2, always,    {},                     up_To(in_Right)},
    {outside_Bottom_Left, 3, rightward, {{no_World, 0, 1}}},
    {outside_Bottom_Left, 3, rightward, {{bottom | left, 0, 1}}, at(out_Left)},
    {outside_Bottom_Left, 3, always,    {},                     {}, at(above)},

    {outside_Top_Left,    1, leftward,  {},                        up_To(out_Left)},
    {outside_Top_Left,    1, rightward, {{bottom | right, -1, 0}}, {}, at(below)},
    {outside_Top_Left,    1, rightward, {},                        at(out_Left), up_To(at_Ceiling)},
    {outside_Top_Left,    2, leftward,  {{top | left, 0, -1}},     up_To(out_Left), at(at_Ceiling)},
    {outside_Top_Left,    2, rightward, {{bottom | right, -1, 0}}, {in_Left, in_Right}, at(at_Ceiling)},
    {outside_Top_Left,    2, always,    {},                        up_To(in_Right), at(at_Ceiling)},
    {outside_Top_Left,    3, leftward,  {{no_World, 0, -1}}},
    {outside_Top_Left,    3, leftward,  {{top | left, 0, -1}},     up_To(out_Left), at(below)},
    {outside_Top_Left,    3, always,    {},                        {}, at(below)},
};
// clang-format on

// The slide's cell as the tables see it: x counts from its middle, in the mirror for a right-hand shape.
class View {
public:
    View()
        : piece(Slide_Piece::of(phy().slide.collider)), cell(phy().slide.position.tile), hand(piece.right() ? -1 : 1) {}

    // Moves the body and returns true on the first row that fits; if none does, nothing is written
    // and the answer is false.
    bool Try_Put(std::span<const Row> Rows, Vec2 From) const {
        const Vec2 place = local(From);
        // tile_Id counts the cells in the order of travel, the tables by their number in the arc.
        // Entered at end 3, the first cell is 3 and the third is 1, hence 4 - entered.
        const int entered = phy().slide.rotate.tile_Id, reached = piece.size == 1  ? 0
                                                                  : piece.end == 1 ? entered
                                                                                   : 4 - entered;
        // Just one of rightward and leftward is set, and one of early and late, so a pair of rows
        // that differ in such a bit covers both cases.
        const unsigned is = (phy().direction == hand ? rightward : leftward) |
                            (now().timer < now().time / 2 ? early : late) |
                            (place.x < line(in_Left) ? overhangs : always) | (hand < 0 ? mirrored : always);
        for (const Row& row : Rows) {
            // seen(hand) gives the left-hand name of the shape, the only one that the tables use.
            if (row.shape != piece.seen(hand).shape || row.cell != reached || (row.when & ~is)) continue;
            if (row.found[0].any && !has(row.found[0]) && !has(row.found[1])) continue;
            // Multiplying by hand again undoes the mirror. For a right-hand shape in column 5 of
            // cells 16 wide, base is 88; out_Left at -13 becomes 88 + 13 = 101, and a body
            // reaching 5 to each side then starts at 96, the cell's right edge.
            const Vec2 free = base() + Vec2{within(row.x, place.x) * hand, within(row.y, place.y)};
            // Written along with the position itself, so that the place under check and the real
            // one agree.
            phy().position._world.check = free;
            Player__Physics::Position__Set(free);
            return true;
        }
        return false;
    }

private:
    static constexpr float size = _Tile::pixel_Size;
    // Must be declared before `hand`: members are initialised in this order, and `hand` is taken
    // from the piece.
    const Slide_Piece piece;
    const Spot cell;
    const int hand;

    // The origin of the local frame: the middle of the cell in x, its lower edge in y. Cell (5, 2)
    // of size 16 gives (88, 32).
    Vec2 base() const { return {(cell.x + 0.5f) * size, cell.y * size}; }
    Vec2 local(Vec2 World) const {
        const Vec2 way = Nearest(World, base()) - base();
        return {way.x * hand, way.y};
    }
    float line(Line L) const {
        const float half = phy().collider.right, height = phy().collider.top, edge = size / 2;
        const Vec2 last = local(phy().position._world.prev);
        // Indexed by Line, so the order here must be that of the enum.
        const float lines[] = {0, -edge - half,  -edge + half, edge - half, edge + half, -height,
                               0, size - height, size,         last.x,      last.y};
        return lines[L];
    }
    // The lower bound is applied last and wins if the two cross. For a body reaching 10 to each
    // side in a cell of 16, in_Left is 2 and in_Right is -2: a V of 0 becomes -2, then 2, so the
    // body lines up with the left edge.
    float within(Range R, float V) const {
        if (R.high != open) V = std::min(V, line(R.high));
        return R.low == open ? V : std::max(V, line(R.low));
    }
    bool has(Probe P) const {
        if (P.any & no_World) return !mag->tile->Inside__Y(cell.y + P.y);
        constexpr unsigned lefts = left | left_Side, rights = right | right_Side;
        // For a right-hand shape left and right change places, and top and bottom stay. bottom |
        // left, 64 + 128, becomes 64 + 256, which is bottom | right.
        const unsigned any =
            hand > 0 ? P.any : (P.any & ~(lefts | rights)) | (P.any & lefts) << 1 | (P.any & rights) >> 1;
        const Colliders there = holds::colliders(cell.x + P.x * hand, cell.y + P.y);
        for (unsigned i = 0; i < std::size(asks); ++i)
            if ((any >> i & 1) && asks[i](there)) return true;
        return false;
    }
};

}  // namespace

// True means that a border was in the way and the body has already been moved out of it.
bool slide::Exit__If_Barred() { return View().Try_Put(borders, phy().position._world.check); }
// The result is dropped: if no row fits, the body stays where it is. That can happen in cell 1 of
// a large inside_Bottom_Left, which has no row without a probe.
void slide::Exit() { View().Try_Put(exits, phy().position.world); }
