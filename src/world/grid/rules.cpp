#include "world/grid/rules.h"

#include "blocks/home/curtain.h"

namespace {

constexpr auto& id = _Tile::id;
constexpr auto& sets = Tile__Manager::_collider;

template <class... Group>
bool among(int kind, const Group&... groups) {
    return (in(groups, kind) || ...);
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

Colliders Glass(const Tile_Cell& cell, Colliders kind) {
    constexpr auto& white = id.home.window.glass.white;
    constexpr int pieces = count_of<decltype(id.home.window.glass.white)>;
    const int piece = (cell.tile.kind - first_of(white)) % pieces, plane = cell.tile.kind - piece;
    if (in(white.slope.top, first_of(white) + piece)) return kind;
    // Below the lower part of a tall thing it has its rim, and holds.
    const auto above = [&](int kind) { return cell.world.Id_(cell.x, cell.y + 1, _Tile.tiles[kind].depth); };
    const int slope = above(plane + 1);
    return topmost(above(plane) > 0 || slope == plane + 1 || slope == plane + 2);
}

Colliders Clothes_Pole(const Tile_Cell& cell, Colliders) {
    constexpr auto& pole = id.home.garden.coat_Hanger.pole;
    const auto color = [](int kind) { return in(pole, kind) ? (kind - first_of(pole)) % 2 : -1; };
    const auto line = [&](int right) {
        return in(id.home.garden.coat_Hanger.line, cell.at(right, 0)) ? cell.at(right, 0) : 0;
    };
    const bool tied = line(-1) && line(1) ? line(-1) == line(1) : line(-1) || line(1);
    return topmost(color(cell.at(0, 1)) == color(cell.tile.kind) && !tied);
}

// A bare post that goes on upwards can't be stood on. Frames have no solid faces, and must not ask each other.
Colliders Playground_Frame(const Tile_Cell& cell, Colliders) {
    constexpr auto& all = id.park.playground;
    constexpr auto& kit = all.orange_B;
    const auto is_Frame = [&](int kind) { return in(all, kind) && (kind - kit.frame) % count_of<Playground_> == 0; };
    const auto wall = [&](int right, int up, bool (*solid)(Colliders)) {
        for (int d = 0; d < _Tile::depth.collider; ++d) {
            const int kind = cell.at(right, up, d);
            if (kind && !is_Frame(kind) && solid(cell.world.colliders(cell.world.Loop(cell.x + right), cell.y + up, d)))
                return true;
        }
        return false;
    };
    const int own = cell.tile.kind, railing = own - kit.frame + kit.railing;
    const bool top = cell.at(0, 1) == own || wall(0, 1, Collider_Terms::Term__Collider__Border__Bottom__Solid);
    const bool left =
        among(cell.at(-1, 0), own, railing) || wall(-1, 0, Collider_Terms::Term__Collider__Border__Right__Solid);
    const bool right =
        among(cell.at(1, 0), own, railing) || wall(1, 0, Collider_Terms::Term__Collider__Border__Left__Solid);
    return topmost(top && !left && !right);
}

// The pole of a banner, which its highest piece has.
Colliders Banner(const Tile_Cell& cell, Colliders) {
    constexpr auto& flag = id.fantasy.flag;
    const int own = cell.tile.kind, above = cell.at(0, 1);
    const bool like = in(in(flag.size_1, own) ? flag.size_1.standard : flag.size_2.standard, above) &&
                      (own - above) % count_of<Flag_Colors_> == 0;
    return topmost(like && cell.world.tiles(cell.x, cell.y + 1, cell.d).right == cell.tile.right);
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
    return topmost(in(wall.white, cell.tile.kind) ? in(wall.white, cell.at(0, 1)) : in(wall.brown_A, cell.at(0, 1)));
}

// Where its beam runs through it, it is a part of the beam.
Colliders Torii_Column(const Tile_Cell& cell, Colliders) {
    constexpr auto& red = id.japanese.frame.torii.standard.red;
    const int beam = cell.tile.kind - red.column + red.beam;
    return topmost(cell.at(0, 1) == cell.tile.kind && (cell.at(-1, 0) != beam || cell.at(1, 0) != beam));
}

Colliders Shrine_Pole(const Tile_Cell& cell, Colliders) {
    return topmost(in(id.japanese.frame.jinja.board, cell.at(0, 1)));
}

Colliders Bridge_Column(const Tile_Cell& cell, Colliders) {
    constexpr auto& column = id.japanese.frame.bridge.column;
    constexpr auto& road = id.japanese.frame.bridge.road;
    const int kind = cell.tile.kind, above = cell.at(0, 1);
    if (kind <= column.Bottom__Red__Grey)
        return topmost(among(above, column.Top__Red, road.red.skin.plane.column, road.red.grey.plane.column,
                             road.red.black.plane.column));
    return kind <= column.Bottom__Grey ? topmost(among(above, column.Top__Grey, road.grey.plane.column))
                                       : topmost(among(above, column.Top__Brown_B, road.brown_B.skin.plane.column));
}

Colliders Festival_Platform(const Tile_Cell& cell, Colliders kind) {
    constexpr auto& platform = id.japanese.frame.festival_Platform.red_White;
    if (among(cell.tile.kind, platform._1.top, platform._2.top)) return kind;
    return topmost(in(platform._1, cell.tile.kind) ? in(platform._1, cell.at(0, 1)) : in(platform._2, cell.at(0, 1)));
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

// It moves under water.
int Seagrass(const Tile_Cell& cell) {
    constexpr auto& water = id.nature.element.water;
    return among(cell.at(0, 0, _Tile::depth.back), water.blue_A.standard, water.greenblue.standard,
                 water.blue_A.waterfall.front, water.greenblue.waterfall.front) ||
           among(cell.at(0, 0, _Tile::depth.middle), water.blue_A.waterfall.left, water.blue_A.waterfall.right,
                 water.greenblue.waterfall.left, water.greenblue.waterfall.right);
}

// The shape of a piece of track, by what it joins: above 1, below 2, left 4, right 8.
int Track(const Tile_Cell& cell) {
    constexpr int shapes[16] = {0, 2, 3, 6, 4, 7, 9, 12, 5, 8, 10, 13, 11, 14, 15, 1};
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
    of(id.home.window.glass, {.colliders = Glass}),
    from(id.home.curtain.red, id.home.curtain.black, {.colliders = Curtain_Rail}),
    of(id.home.garden.coat_Hanger.pole, {.colliders = Clothes_Pole}),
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
    of(id.japanese.frame.torii.standard.red.column, {.colliders = Torii_Column}),
    of(id.japanese.frame.torii.standard.brown_A_3.column, {.colliders = Torii_Column}),
    of(id.japanese.frame.torii.standard.brown_A_2.column, {.colliders = Torii_Column}),
    of(id.japanese.frame.torii.standard.brown_B.column, {.colliders = Torii_Column}),
    of(id.japanese.frame.jinja.board.pole, {.colliders = Shrine_Pole}),
    of(id.japanese.frame.festival_Platform, {.colliders = Festival_Platform}),
    of(id.japanese._object.maneki_Neko.tokonyann, {.colliders = Tokonyann}),
    of(id.japanese._object.lantern.kaminarimon, {.colliders = Lantern}),
    of(id.fantasy.flag.size_1.standard, {.colliders = Banner}),
    of(id.fantasy.flag.size_2.standard, {.colliders = Banner}),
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
