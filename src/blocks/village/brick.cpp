/*
 * Draws brick walls and battlements so that neighbours join. `Brick::of` takes an id apart into
 * row, place and colour, `meets` compares a brick with the one on either side, and `Draw` turns
 * both answers into a picture name with its open sides and shadows.
 */
#include "blocks/rule.h"

// Brick walls and battlements. Their rows give the colours.
namespace {

using namespace rules;
constexpr auto& bricks = id.village.brick;

struct Brick {
    enum { top, bottom, castle };
    enum { left, middle, right };
    // For a tile that is no brick all three stay -1, which matches no end and no colour, so
    // `meets` answers `ends`.
    int row = -1, place = -1, color = -1;

    static constexpr Brick of(int kind) {
        if (!in(bricks, kind)) return {};
        const auto [row, place, color] = digits<3, count_of<decltype(bricks.castle.left)>>(place_in(bricks, kind));
        return {row, place, color};
    }
};

// A wall goes on, or runs behind the end of another one, which casts a shadow on it.
enum Meeting { ends, goes_On, behind };

Meeting meets(const Block__Drawing& b, Brick own, int to) {
    const Brick other = Brick::of(b.Id_(to, 0));
    const int facing = Brick::middle - to;  // the end that is turned this way
    const bool alike = (own.row == Brick::castle) == (other.row == Brick::castle);
    // On the left, the end that faces here is a right one: 1 - (-1) = 2. Castle bricks run behind
    // either sort of end, others only behind their own sort.
    if (other.place == facing) return alike || own.row == Brick::castle ? behind : ends;
    return alike && other.color == own.color ? goes_On : ends;
}

void Draw(Block__Drawing& b) {
    constexpr Word places[] = {"_Left", "_Middle", "_Right"}, rows[] = {"_Top", "_Bottom", ""};
    const Brick own = Brick::of(b.t.id);
    const Meeting left = meets(b, own, -1), right = meets(b, own, 1);
    const Name name = own.row == Brick::castle ? Word("Tile_Brick_Castle") : Word("Tile_Brick_Standard");
    b.Sprite__Setup(1, name + places[own.place] + rows[own.row]);
    if (own.place != Brick::middle) return b.Joints((own.place == Brick::left ? right : left) == goes_On);
    // Running behind an end counts as open here; only the shadow tells it from going on.
    b._String_Add(Direction_Horizontal(left != ends, right != ends));
    if (left == behind) b._String_Add(right == behind ? Word("_Shadow_Full") : Word("_Shadow_Left"));
    else if (right == behind) b._String_Add("_Shadow_Right");
}

constexpr Rule table[] = {{bricks, painter(Draw)}, {bricks.standard, {.ground = Ground::stone}}};

}  // namespace

Theme Village_Brick() { return {table}; }
