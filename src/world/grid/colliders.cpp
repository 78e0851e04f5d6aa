#include "world/grid/rules.h"

namespace {

constexpr auto& flag = Tile__Manager::_collider;
constexpr auto& book = _Tile::collider;  // the catalogue numbers its flags otherwise

// A mask of every second flag from first to last: the `enable` flags of a run of parts.
constexpr Colliders enables(int first, int last) {
    Colliders mask;
    for (; first <= last; first += 2) mask.set(first);
    return mask;
}
constexpr Colliders slopes = Colliders::of(flag.slope.left.enable, flag.slope.right.enable);
constexpr Colliders faces = enables(flag.border.top.enable, flag.border.right.enable) | slopes;
constexpr Colliders slides = enables(first_of(flag.slide), last_of(flag.slide));

struct Shape {
    const _Tile::Tiles& kind;
    Colliders flags;

    bool has(int number) const { return kind.colliders[number]; }
    void face(const Collider_Ids::Border& to, const _Tile::Collider::Border& from, auto&& alike) {
        if (!has(from.enable) || (has(from.chain) && alike())) return;
        flags.set(to.enable);
        flags.set(to.through, has(from.through));
    }
    void fill() {
        const auto blocks = [&](const _Tile::Collider::Border& face) { return has(face.enable) && !has(face.through); };
        const auto& [top, bottom, left, right] = book.border;
        flags.set(flag.filled, blocks(top) && blocks(bottom) && blocks(left) && blocks(right));
    }
    void slope() {
        for (int i = 0; i < count_of<decltype(flag.slope)>; ++i)
            flags.set(first_of(flag.slope) + i, has(first_of(book.slope) + i));
    }

    // A slide of the first kind is whole in each cell.
    void slide_1() {
        for (int i = 0; i < count_of<decltype(flag.slide._1)>; i += 2) {
            if (!has(first_of(book.slide._1) + i)) continue;
            flags.set(first_of(flag.slide._1) + i);
            flags.set(first_of(flag.slide._1) + i + 1, has(first_of(book.slide._1) + i + 1));
        }
    }

    // One of the second kind spreads its three parts over the corners of its tile. All eight variants are one,
    // mirrored: seen from the lower left, `near` is the left column and `low` the bottom row.
    void slide_2(int right, int down) {
        const bool first = !right, last = right == kind.size.width - 1, top = !down,
                   bottom = down == kind.size.height - 1;
        for (int variant = 0; variant < 8; ++variant) {
            const int from = first_of(book.slide._2) + variant * 2, to = first_of(flag.slide._2) + variant * 6;
            if (!has(from)) continue;
            const bool outside = variant & 4, upper = variant & 2, rightward = variant & 1, through = has(from + 1);
            const bool near = rightward ? last : first, far = rightward ? first : last;
            const bool low = upper ? top : bottom, high = upper ? bottom : top;
            const auto part = [&](int number) {
                flags.set(to + number * 2);
                flags.set(to + number * 2 + 1, through);
            };
            const auto& floor = upper ? flag.border.top : flag.border.bottom;
            const auto& wall = rightward ? flag.border.left : flag.border.right;
            if (near && low) part(0);
            if (outside ? near && high : far && low) part(1);
            if (far && high) part(2);
            if (through) continue;
            if (outside) {
                if (far && low) flags = flags | flag.solid;
                continue;
            }
            if (near && low) flags = flags | Colliders::of(floor.enable, floor.through);
            if (far && low) {
                flags = flags | Colliders::of(floor.enable, wall.enable);
                const auto& slope = rightward ? flag.slope.right : flag.slope.left;
                if (!upper) flags = flags | Colliders::of(slope.enable, slope.smooth);
            }
            if (far && high) flags = flags | Colliders::of(wall.enable, wall.through);
        }
    }
};

}

// Faces stand on the outer edges of a tile. Those that chain are missing between two alike that lie edge to edge.
Colliders Tile__Manager::colliders(int X, int Y, int D) const {
    const Tile& tile = tiles(X, Y, D);
    if (!tile.kind) return {};
    const _Tile::Tiles& kind = _Tile.tiles[tile.kind];
    const auto above = [&](int y) {
        return Inside__Y(y) && tiles(X, y, D).kind == tile.kind && tiles(X, y, D).right == tile.right;
    };
    const auto beside = [&](int x) {
        return tiles(Loop(x), Y, D).kind == tile.kind && tiles(Loop(x), Y, D).down == tile.down;
    };
    Shape shape{kind, {}};
    if (!tile.down) shape.face(flag.border.top, book.border.top, [&] { return above(Y + 1); });
    if (tile.down == kind.size.height - 1)
        shape.face(flag.border.bottom, book.border.bottom, [&] { return above(Y - 1); });
    if (!tile.right) shape.face(flag.border.left, book.border.left, [&] { return beside(X - 1); });
    if (tile.right == kind.size.width - 1)
        shape.face(flag.border.right, book.border.right, [&] { return beside(X + 1); });
    shape.fill();
    if (kind.collider.slope) shape.slope();
    else if (kind.collider.slide) {
        shape.slide_1();
        shape.slide_2(tile.right, tile.down);
    }
    const Tile_Rule& rule = Tile_Rule__Of(tile.kind);
    return rule.colliders ? rule.colliders({*this, X, Y, D, tile}, shape.flags) : shape.flags;
}

// One solid block makes the cell solid. Otherwise a face or slope is there if any layer has it, and can be passed (or
// is smooth) if all that have it agree. Of slides only the foremost counts.
void Tile__Manager::Combine(int X, int Y) {
    Colliders& all = combined[at(X, Y)];
    unsigned __int128 any = 0, solid = 0, rough = 0, slide = 0, filled = 0;
    for (int d = 0; d < _Tile::depth.collider; ++d) {
        if (!tiles(X, Y, d).kind) continue;
        const Colliders layer = colliders(X, Y, d);
        if (Term__Collider__Border__Solid(layer)) {
            all = flag.solid;
            return;
        }
        any |= layer.bits & faces.bits;
        filled |= layer.bits & Colliders::of(flag.filled).bits;
        solid |= layer.bits & faces.bits & ~(layer.bits >> 1);
        rough |= layer.bits & slopes.bits & ~(layer.bits >> 2);
        if (const auto parts = layer.bits & slides.bits) {
            const auto lowest = parts & -parts;
            slide = lowest | (layer.bits & lowest << 1);
        }
    }
    all.bits = any | (any & ~solid) << 1 | (any & slopes.bits & ~rough) << 2 | slide | filled;
}

// Neighbours alike lose or get back their faces, and the rules of others may look so far.
void Tile__Manager::Refresh(int X, int Y, int Id) {
    const auto& size = _Tile.tiles[Id].size;
    const int reach = Tile_Rule::reach, low = std::max(Y - size.height + 1 - reach, 0),
              high = std::min(Y + reach, _world_Size.height - 1);
    for (int i = -reach; i < size.width + reach; ++i)
        for (int y = low; y <= high; ++y) State__Follow(Loop(X + i), y);
    for (int i = -reach; i < size.width + reach; ++i)
        for (int y = low; y <= high; ++y) Combine(Loop(X + i), y);
}

void Tile__Manager::State__Follow(int X, int Y) {
    for (int d = 0; d < _Tile::depth.collider; ++d) {
        Tile& tile = tiles(X, Y, d);
        const Tile_Rule& rule = Tile_Rule__Of(tile.kind);
        if (rule.state && !tile.right && !tile.down)
            tile.state = static_cast<std::int8_t>(rule.state({*this, X, Y, d, tile}));
    }
}

// A block among its like has lost its sides, and is no less solid for that.
bool Tile__Manager::Term__Position__Solid__Platform(int X, int Y) const {
    for (int d = 0; d < _Tile::depth.collider; ++d)
        if (Term__Collider__Border__Top(colliders(X, Y, d))) return true;
    return false;
}

Tile__Manager::Interacts Tile__Manager::interacts(int X, int Y, int D) const {
    const Tile& tile = tiles(X, Y, D);
    Interacts flags = _Tile.tiles[tile.kind].interacts;
    const Tile_Rule& rule = Tile_Rule__Of(tile.kind);
    if (rule.interacts) rule.interacts({*this, X, Y, D, tile}, flags);
    return flags;
}
