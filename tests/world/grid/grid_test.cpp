/*
 * Checks the grid of tiles: which cells a tile covers, how the collider flags of neighbours and
 * layers combine, and that changes leave nothing behind. Each test makes kinds of tile with just
 * the flags it needs, places them through `Tile__Change` and reads the cells back. The random
 * tests end with `sound`, which compares the state reached step by step with one computed afresh.
 */
#include <gtest/gtest.h>

#include "tests/world/grid/fixture.h"
#include "world/edit/change.h"
#include "world/edit/toggle.h"

namespace {

constexpr auto& id = _Tile::id;
constexpr auto& face = _Tile::collider.border;
constexpr auto& flag = Tile__Manager::_collider;
constexpr int front = _Tile::depth.front;

struct Grid : Small_World, testing::Test {
    Tile__Manager& tile = *mag->tile;
    // The fixture has a new, empty catalogue, so each test can count up from here. The base is
    // built first, which `mag->tile` above depends on.
    int next = first_of(id.color);  // kinds without rules of their own

    // Each call uses up the next number of the catalogue.
    int make_kind(int width = 1, int height = 1, int depth = front) {
        kind(next).size = {static_cast<std::int8_t>(width), static_cast<std::int8_t>(height)};
        kind(next).depth = static_cast<std::int8_t>(depth);
        return next++;
    }
    int faces(int id, std::initializer_list<int> flags) {
        // Flags are added to those the kind already has, and the kind must be set up before its
        // tile is placed.
        for (int one : flags) kind(id).colliders.set(static_cast<std::size_t>(one));
        return id;
    }
    int block(int depth = front) {
        return faces(make_kind(1, 1, depth),
                     {face.top.enable, face.bottom.enable, face.left.enable, face.right.enable});
    }

    // Whatever happened: each covered cell points to an origin that covers it, and the flags of all are what the tiles
    // say.
    void sound() {
        // A full copy is needed, as `Load__End` recomputes the flags in the grid itself.
        const Tile__Manager before = tile;
        tile.Load__End();
        for (int x = 0; x < tile._world_Size.width; ++x)
            for (int y = 0; y < tile._world_Size.height; ++y) {
                ASSERT_EQ(before.colliders(x, y), tile.colliders(x, y)) << x << ' ' << y;
                for (int d = 0; d < _Tile::depth.number; ++d) {
                    const auto at = tile.Origin(x, y, d);
                    ASSERT_EQ(tile.Id_(at.x, at.y, d), at.id) << x << ' ' << y << ' ' << d;
                    // An origin must be its own origin; a chain of cells pointing at each other
                    // would fail here.
                    ASSERT_EQ(tile.Origin(at.x, at.y, d).position, at.position);
                }
            }
    }
};

}

TEST_F(Grid, TilesHangFromTheirOriginAcrossTheSeam) {
    const int big = make_kind(2, 3);
    // Two wide and three high: from its origin it reaches right and down, over columns 19 and 0
    // and rows 10, 9 and 8, as the world is 20 wide.
    ASSERT_TRUE(Tile__Change::Add(19, 10, big, "x"));
    for (int x : {19, 0})
        for (int y : {10, 9, 8}) {
            EXPECT_EQ(tile.Origin(x, y, front).position, (Spot{19, 10}));
            EXPECT_EQ(tile.Id_(x, y, front), x == 19 && y == 10 ? big : 0);
            EXPECT_EQ(tile.Origin_Id(x, y, front), big);
        }
    EXPECT_FALSE(tile.Term__Exist(0, 7, front));
    // From 18,8 it would cover 19,8, which is taken.
    EXPECT_FALSE(Tile__Change::Check_Add(big, {18, 8}));
    EXPECT_FALSE(Tile__Change::Check_Add(big, {5, 1}));  // its feet would be below the world
    EXPECT_FALSE(Tile__Change::Add(5, 1, big));
    // Beyond the edges, and past the last depth, the answer is -1, apart from 0 for a cell without
    // an origin.
    for (auto [x, y, d] : {std::array{-1, 0, 0}, {20, 0, 0}, {0, 12, 0}, {0, 0, 6}}) EXPECT_EQ(tile.Id_(x, y, d), -1);
    // One covered cell is enough: the whole tile goes, with its text.
    Tile__Change::Remove(0, 8, front);
    EXPECT_EQ(tile.Origin_Id(19, 10, front), 0);
    EXPECT_EQ(tile._string(19, 10, front), "");
}

TEST_F(Grid, TilesAlikeShareNoFaces) {
    const int chain = faces(make_kind(), {face.left.enable, face.left.through, face.left.chain, face.right.enable,
                                          face.right.chain, face.top.enable});
    const auto seen = [&](int x) {
        return std::pair(tile.colliders(x, 5)[flag.border.left.enable], tile.colliders(x, 5)[flag.border.right.enable]);
    };
    // The middle tile comes last, so placing it has to update both neighbours, one of them across
    // the seam. The outer faces of the row remain.
    for (int x : {18, 0, 19}) Tile__Change::Add(x, 5, chain);  // the last one between the others, and at the seam
    EXPECT_EQ(seen(18), std::pair(true, false));
    EXPECT_EQ(seen(19), std::pair(false, false));
    EXPECT_EQ(seen(0), std::pair(false, true));
    EXPECT_TRUE(tile.colliders(19, 5)[flag.border.top.enable]);
    Tile__Change::Remove(19, 5, front);
    // With the middle gone, the face that was hidden must come back on the neighbour.
    EXPECT_EQ(seen(0), std::pair(true, true));
    EXPECT_TRUE(tile.colliders(0, 5)[flag.border.left.through]);
    EXPECT_FALSE(tile.colliders(18, 5)[flag.border.right.through]);
}

TEST_F(Grid, LayersCombine) {
    constexpr auto& slope = _Tile::collider.slope.left;
    const auto sloping = [&](int depth, bool smooth) {
        const int made = faces(make_kind(1, 1, depth), {slope.enable});
        kind(made).colliders.set(static_cast<std::size_t>(slope.smooth), smooth);
        // Set along with the flags, as a kind has both.
        kind(made).collider.slope = true;
        return made;
    };
    const auto sliding = [&](int depth, int part) {
        const int made = faces(make_kind(1, 1, depth), {part});
        kind(made).collider.slide = true;
        return made;
    };
    const auto platform = [&](int depth) { return faces(make_kind(1, 1, depth), {face.top.enable, face.top.through}); };
    constexpr auto& slide = _Tile::collider.slide._1;
    // Tiles of one case share a cell on different depths. A solid block outweighs a slope in
    // either order. A top that can't be passed outweighs a platform. Two slopes are smooth only if
    // both are. Of two slides the front one counts, and text and wires add no flags.
    const struct {
        std::vector<int> tiles;
        Colliders all;
    } cases[] = {
        {{block(0), sloping(front, true)}, flag.solid},
        {{sloping(0, true), block(front)}, flag.solid},
        {{platform(0), platform(front)}, flag.platform},
        {{platform(0), faces(make_kind(), {face.top.enable})}, Colliders::of(flag.border.top.enable)},
        {{faces(make_kind(1, 1, 0), {face.top.enable}), platform(front)}, Colliders::of(flag.border.top.enable)},
        {{sloping(0, true), sloping(1, true)}, Colliders::of(flag.slope.left.enable, flag.slope.left.smooth)},
        {{sloping(0, true), sloping(1, false)}, Colliders::of(flag.slope.left.enable)},
        {{sliding(0, slide.inside.top.left.enable), sliding(front, slide.outside.top.right.enable)},
         Colliders::of(flag.slide._1.outside.top.right.enable)},
        {{block(_Tile::depth.text), block(_Tile::depth.wire._1)}, {}},
    };
    int x = 0;
    for (const auto& [tiles, all] : cases) {
        for (int one : tiles) Tile__Change::Add(x, 3, one);
        EXPECT_EQ(tile.colliders(x, 3), all) << "case " << x;
        ++x;
    }
}

TEST_F(Grid, SlidesSpreadOverTheirCorners) {
    constexpr auto& from = _Tile::collider.slide._2;
    const auto sliding = [&](int part, bool through) {
        const int made = faces(make_kind(2, 2), {part});
        // Relies on the flag for passing through following directly after the one that enables the
        // part.
        kind(made).colliders.set(static_cast<std::size_t>(part + 1), through);
        kind(made).collider.slide = true;
        return made;
    };
    const auto& b = flag.border;
    const auto& in = flag.slide._2.inside;
    // The tile covers 0,1 to 1,0. Its curve fills three cells, each with its own part, and the
    // upper left stays empty. The lower right also gets a smooth slope.
    Tile__Change::Add(0, 1, sliding(from.inside.bottom.left.enable, false));
    EXPECT_EQ(tile.colliders(0, 1), Colliders{});
    EXPECT_EQ(tile.colliders(0, 0), Colliders::of(in.bottom.left._1.enable, b.bottom.enable, b.bottom.through));
    EXPECT_EQ(tile.colliders(1, 0), Colliders::of(in.bottom.left._2.enable, b.bottom.enable, b.right.enable,
                                                  flag.slope.left.enable, flag.slope.left.smooth));
    EXPECT_EQ(tile.colliders(1, 1), Colliders::of(in.bottom.left._3.enable, b.right.enable, b.right.through));
    // One that can be passed through leaves only the curve itself, without borders to help it.
    Tile__Change::Add(4, 1, sliding(from.inside.top.right.enable, true));
    EXPECT_EQ(tile.colliders(4, 1), Colliders::of(in.top.right._2.enable, in.top.right._2.through));
    EXPECT_EQ(tile.colliders(5, 0), Colliders{});
    Tile__Change::Add(8, 1, sliding(from.outside.top.left.enable, false));
    EXPECT_EQ(tile.colliders(9, 1), flag.solid);
    EXPECT_EQ(tile.colliders(8, 0), Colliders::of(flag.slide._2.outside.top.left._2.enable));
}

TEST_F(Grid, NewTilesLeaveNothingOfTheOld) {
    const int wide = make_kind(3, 1), high = make_kind(1, 3), small = block(),
              sign = make_kind(1, 1, _Tile::depth.text);
    // A fixed seed repeats the same steps in each run on a platform, so a failure can be met
    // again.
    std::srand(1);
    for (int i = 0; i < 3000; ++i) {
        const int x = std::rand() % 20, y = std::rand() % 12;
        switch (std::rand() % 5) {
            // Wide, high and small tiles share the front depth, so new ones keep landing on parts
            // of older ones, also across the seam.
            case 0: Tile__Change::Add(x, y, wide); break;
            case 1: Tile__Change::Add(x, y, high); break;
            case 2: Tile__Change::Add(x, y, small); break;
            case 3: Tile__Change::Add(x, y, sign, ","); break;
            default: Tile__Change::Remove(x, y, front);
        }
    }
    sound();
}

TEST_F(Grid, NonsenseFromOthersIsDropped) {
    const int wide = make_kind(3, 2), sign = make_kind(1, 1, _Tile::depth.text);
    kind(sign).type = _Tile::type._string;
    std::srand(2);
    // Picks a usual value, or with 2 chances in the number of usual ones plus 2 an odd one: for
    // four values, a third of the picks. Among the odd ones are the first column, row and depth
    // outside the grid, and the number after the last kind.
    const auto any = [&](std::initializer_list<int> usual) {
        const int odd[] = {-1, 20, 12, 6, 1 << 30, -(1 << 30), id.number, 100000};
        const int at = std::rand() % static_cast<int>(usual.size() + 2);
        return at < static_cast<int>(usual.size()) ? usual.begin()[at] : odd[std::rand() % 8];
    };
    for (int i = 0; i < 20000; ++i) {
        const Spot pos(any({0, 1, 5, 19}), any({0, 1, 6, 11}));
        const int made = any({wide, sign, 0}), depth = any({0, front, _Tile::depth.text});
        // Calls the receiving functions directly, as if messages had come from other players.
        // Refusing one must leave the grid as it was, or `sound` finds a cell without its origin
        // at the end.
        switch (std::rand() % 6) {
            case 0: Tile__Change::Receive__Replace(pos, depth, made, any({0, 1}), "long, and ; bad"); break;
            case 1: Tile__Change::Receive__Add(pos, depth, made, any({0, 1}), "\xff"); break;
            case 2: Tile__Change::Receive__Remove(pos, depth, any({0, 1, 2})); break;
            case 3: Tile__Change::Receive__Clear(pos, 1); break;
            case 4: Tile__Toggle::Receive__Trigger(pos, any({0, 1, 3})); break;
            default:
                Tile__Toggle::Receive__State(any({0, 1, 5, 19}), any({0, 1, 6, 11}), depth, any({0, 1}),
                                             any({-1, 0, 1}), true);
        }
        for (int x = 0; x < 20; ++x) ASSERT_LE(tile._string(x, 5, _Tile::depth.text).size(), 3u);
    }
    sound();
}
