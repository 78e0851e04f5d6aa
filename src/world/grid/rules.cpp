#include "world/grid/rules.h"

#include "blocks/fantasy.h"
#include "blocks/home/curtain.h"
#include "blocks/home/glass.h"
#include "blocks/home/laundry.h"
#include "blocks/japanese/torii.h"
#include "blocks/park/playground.h"
#include "blocks/tourist_train.h"

namespace {

constexpr auto& id = _Tile::id;
constexpr auto& sets = Tile__Manager::_collider;

template <class... Group>
bool among(int kind, const Group&... groups) {
    return (in(groups, kind) || ...);
}
template <class... Group>
bool alike(int kind, int other, const Group&... groups) {  // both in the same one of these groups?
    return ((in(groups, kind) && in(groups, other)) || ...);
}

// Of things that stand on each other only the topmost can be stood on.
Colliders topmost(bool continues) { return continues ? sets.empty : sets.platform; }

Colliders Door(const Tile_Cell& cell, Colliders) { return !cell.state() ? sets.solid : topmost(cell.tile.down); }

Colliders Curtain_Rail(const Tile_Cell& cell, Colliders kind) {
    const Curtain own = Curtain::of(cell.tile.kind), above = Curtain::of(cell.at(0, 1));
    if (own.piece == Curtain::close_Left) return kind;
    if (own.piece == Curtain::close_Full) return topmost(above.is_Full());
    return topmost(above.piece == Curtain::open_Full && above.color == own.color);
}

// Half a pane without an upper edge is a slope.
Colliders Glass_Pane(const Tile_Cell& cell, Colliders kind) {
    const Glass own = Glass::of(cell.tile.kind);
    return own.edge(0, 1) ? topmost(own.held(cell, 0, 1)) : kind;
}

Colliders Laundry_Pole(const Tile_Cell& cell, Colliders) {
    const bool goes_On = Laundry::pole_color(cell.at(0, 1)) == Laundry::pole_color(cell.tile.kind);
    return topmost(goes_On && !Laundry::tied(cell.at(-1, 0), cell.at(1, 0)));
}

// A bare post that goes on upwards can't be stood on.
Colliders Playground_Frame(const Tile_Cell& cell, Colliders) {
    const auto joints = Playground::Joints(cell);
    return topmost(joints.top && !joints.left && !joints.right);
}

// The pole of a banner, which its highest piece has.
Colliders Banner_Pole(const Tile_Cell& cell, Colliders) {
    return topmost(Banner::same(cell.tile.kind, cell.at(0, 1)) &&
                   cell.world.tiles(cell.x, cell.y + 1, cell.d).right == cell.tile.right);
}

Colliders Traffic_Pole(const Tile_Cell& cell, Colliders) {
    return topmost(among(cell.at(0, 1), id.street.traffic_Pole, id.street.traffic_Lights));
}

Colliders Street_Light(const Tile_Cell& cell, Colliders) {
    constexpr auto& light = id.street.street_Light;
    constexpr int colors = count_of<Street_Light_>;
    const int above = cell.at(0, 1);
    return topmost(in(light, above) &&
                   (above - first_of(light)) % colors == (cell.tile.kind - first_of(light)) % colors);
}

Colliders Brick(const Tile_Cell& cell, Colliders) {
    constexpr auto& brick = id.village.brick.standard;
    return topmost(cell.at(0, 1) == cell.tile.kind - first_of(brick.bottom) + first_of(brick.top));
}

Colliders Dojo(const Tile_Cell& cell, Colliders) {
    constexpr auto& wall = id.japanese.frame.dojo.wall.brown_B;
    return topmost(alike(cell.tile.kind, cell.at(0, 1), wall.white, wall.brown_A));
}

// Where the gate's beam runs through a column, it is a part of the beam.
Colliders Shrine_Gate(const Tile_Cell& cell, Colliders) {
    const auto column = Torii_Column::of(cell, cell.tile.kind);
    return topmost(column.top && !(column.left && column.right));
}

Colliders Shrine_Pole(const Tile_Cell& cell, Colliders) {
    return topmost(in(id.japanese.frame.jinja.board, cell.at(0, 1)));
}

// A column goes on in its upper part, or in a road that rests on it.
Colliders Bridge_Column(const Tile_Cell& cell, Colliders) {
    constexpr auto& column = id.japanese.frame.bridge.column;
    constexpr auto& road = id.japanese.frame.bridge.road;
    const int above = cell.at(0, 1);
    switch (cell.tile.kind) {
        case column.Top__Red:
        case column.Bottom__Red__Grey:
            return topmost(among(above, column.Top__Red, road.red.skin.plane.column, road.red.grey.plane.column,
                                 road.red.black.plane.column));
        case column.Top__Grey:
        case column.Bottom__Grey: return topmost(among(above, column.Top__Grey, road.grey.plane.column));
        default: return topmost(among(above, column.Top__Brown_B, road.brown_B.skin.plane.column));
    }
}

Colliders Festival_Platform(const Tile_Cell& cell, Colliders kind) {
    constexpr auto& platform = id.japanese.frame.festival_Platform.red_White;
    if (among(cell.tile.kind, platform._1.top, platform._2.top)) return kind;
    return topmost(alike(cell.tile.kind, cell.at(0, 1), platform._1, platform._2));
}

// The cat's ears and paws hold somebody.
Colliders Tokonyann(const Tile_Cell& cell, Colliders kind) {
    const bool holds = cell.tile.down == 1 || (!cell.tile.down && (cell.tile.right == 0 || cell.tile.right == 2));
    return holds ? sets.platform : kind;
}

Colliders Lantern(const Tile_Cell& cell, Colliders kind) {
    return !cell.tile.down && (cell.tile.right == 1 || cell.tile.right == 2) ? sets.platform : kind;
}

Colliders Conveyor(const Tile_Cell& cell, Colliders kind) {
    constexpr auto& belt = id.factory.conveyor;
    const int above = cell.at(0, 1);
    if (!cell.world.Inside__Y(cell.y + 1)) return kind;
    if (among(cell.tile.kind, belt.a.up, belt.b.up))
        return topmost(
            among(above, belt.a.up, belt.b.up, belt.a.up_Left, belt.b.up_Left, belt.a.up_Right, belt.b.up_Right));
    if (among(cell.tile.kind, belt.a.down, belt.b.down))
        return topmost(among(above, belt.a.down, belt.b.down, belt.a.right_Down, belt.b.right_Down, belt.a.left_Down,
                             belt.b.left_Down));
    return kind;
}

// A belt carries only while it runs.
void Conveyor_Moves(const Tile_Cell& cell, Tile__Manager::Interacts& flags) {
    constexpr auto& belt = id.factory.conveyor;
    constexpr auto& to = _Tile::interact.conveyor;
    flags.reset();
    if (!cell.state()) return;
    const bool a = in(belt.a, cell.tile.kind);
    const int piece = cell.tile.kind - (a ? 0 : first_of(belt.b) - first_of(belt.a));
    const auto set = [&](int flag, bool is) { flags.set(flag, is); };
    set(a ? to.a : to.b, true);
    set(to.left, among(piece, belt.a.left, belt.a.left_Up, belt.a.down_Left, belt.a.left_Down, belt.a.up_Left));
    set(to.right, among(piece, belt.a.right, belt.a.up_Right, belt.a.right_Down, belt.a.down_Right, belt.a.right_Up));
    set(to.up, among(piece, belt.a.up, belt.a.up_Right, belt.a.up_Left));
    set(to.down, among(piece, belt.a.down, belt.a.right_Down, belt.a.left_Down));
}

// A tank track carries like a slow belt: to the right in state 1, to the left in state 2.
void Tank_Track_Moves(const Tile_Cell& cell, Tile__Manager::Interacts& flags) {
    constexpr auto& to = _Tile::interact.conveyor;
    flags.reset();
    if (cell.state() <= 0) return;
    flags.set(to.a, true);
    flags.set(cell.state() == 1 ? to.right : to.left, true);
}

// The lowest piece of a swing has the seat.
void Swing(const Tile_Cell& cell, Tile__Manager::Interacts& flags) {
    flags.set(_Tile::interact.swing, !in(id.park.swing, cell.at(0, -1)));
}

// Seagrass moves under water.
int Seagrass(const Tile_Cell& cell) {
    constexpr auto& water = id.nature.element.water;
    return among(cell.at(0, 0, _Tile::depth.back), water.blue_A.standard, water.greenblue.standard,
                 water.blue_A.waterfall.front, water.greenblue.waterfall.front) ||
           among(cell.at(0, 0, _Tile::depth.middle), water.blue_A.waterfall.left, water.blue_A.waterfall.right,
                 water.greenblue.waterfall.left, water.greenblue.waterfall.right);
}

// The shape of a piece of track, by what it joins: above 1, below 2, left 4, right 8.
int Track(const Tile_Cell& cell) {
    constexpr auto& shape = track_Shape;
    // clang-format off
    constexpr int shapes[16] = {
        shape.single, shape.top, shape.bottom, shape.top_Bottom,
        shape.left, shape.top_Left, shape.bottom_Left, shape.top_Bottom_Left,
        shape.right, shape.top_Right, shape.bottom_Right, shape.top_Bottom_Right,
        shape.left_Right, shape.top_Left_Right, shape.bottom_Left_Right, shape.middle,
    };
    // clang-format on
    const auto& train = id.tourist_Train;
    return shapes[(cell.at(0, 1) == train.track) | (cell.at(0, -1) == train.track) << 1 |
                  in(train, cell.at(-1, 0)) << 2 | in(train, cell.at(1, 0)) << 3];
}

template <class First, class Last>
constexpr Tile_Rule from(const First& first, const Last& last, Tile_Rule rule) {
    rule.first = first_of(first);
    rule.last = last_of(last);
    return rule;
}
template <class Group>
constexpr Tile_Rule of(const Group& group, Tile_Rule rule) {
    return from(group, group, rule);
}

constexpr Tile_Rule rules[] = {
    {},
    of(id.nature._object.seagrass, {.state = Seagrass}),
    of(id.village.brick.standard.bottom, {.colliders = Brick}),
    from(id.home.door.standard, id.home.door.small, {.colliders = Door}),
    of(Glass::all, {.colliders = Glass_Pane}),
    from(id.home.curtain.red, id.home.curtain.black, {.colliders = Curtain_Rail}),
    of(Laundry::pole, {.colliders = Laundry_Pole}),
    of(id.park.playground.orange_B.frame, {.colliders = Playground_Frame}),
    of(id.park.playground.green_A.frame, {.colliders = Playground_Frame}),
    of(id.park.playground.blue_A.frame, {.colliders = Playground_Frame}),
    of(id.park.playground.pink_A.frame, {.colliders = Playground_Frame}),
    of(id.park.playground.white.frame, {.colliders = Playground_Frame}),
    of(id.park.swing, {.interacts = Swing}),
    of(id.street.traffic_Pole, {.colliders = Traffic_Pole}),
    from(id.street.street_Light.pole, id.street.street_Light.base_, {.colliders = Street_Light}),
    of(id.factory.conveyor, {.colliders = Conveyor, .interacts = Conveyor_Moves}),
    of(id.factory.wheel.tank, {.interacts = Tank_Track_Moves}),
    of(id.japanese.frame.dojo.wall.brown_B, {.colliders = Dojo}),
    of(id.japanese.frame.bridge.column, {.colliders = Bridge_Column}),
    of(id.japanese.frame.torii.standard.red.column, {.colliders = Shrine_Gate}),
    of(id.japanese.frame.torii.standard.brown_A_3.column, {.colliders = Shrine_Gate}),
    of(id.japanese.frame.torii.standard.brown_A_2.column, {.colliders = Shrine_Gate}),
    of(id.japanese.frame.torii.standard.brown_B.column, {.colliders = Shrine_Gate}),
    of(id.japanese.frame.jinja.board.pole, {.colliders = Shrine_Pole}),
    of(id.japanese.frame.festival_Platform, {.colliders = Festival_Platform}),
    of(id.japanese._object.maneki_Neko.tokonyann, {.colliders = Tokonyann}),
    of(id.japanese._object.lantern.kaminarimon, {.colliders = Lantern}),
    of(Banner::small, {.colliders = Banner_Pole}),
    of(Banner::large, {.colliders = Banner_Pole}),
    of(id.tourist_Train.track, {.state = Track}),
};

constexpr auto of_kind = [] {
    std::array<std::uint8_t, _Tile::id.number + 1> numbers{};
    for (std::size_t i = 1; i < std::size(rules); ++i)
        for (int kind = rules[i].first; kind <= rules[i].last; ++kind) numbers[kind] = static_cast<std::uint8_t>(i);
    return numbers;
}();

}

const Tile_Rule& Tile_Rule__Of(int Kind) { return rules[of_kind[Kind]]; }
