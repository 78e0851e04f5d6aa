/*
 * Checks how the pieces of houses choose their pictures from what surrounds them, and what they
 * carry. A test hands build a list of pieces, the first of which stands at column 0, row 5, and
 * then looks at that cell alone. Pictures are read through first_sprite, which paints the cell
 * before it returns the sprite, while colliders are asked of the tile manager directly. Since
 * build empties the container first, cases in one loop do not affect each other.
 */
#include <gtest/gtest.h>

#include "core/sprite_depth.h"
#include "tests/blocks/fixture.h"

namespace {

constexpr auto& id = _Tile::id;
constexpr auto& red = id.home.frame.red._2;
constexpr auto& curtain = id.home.curtain;
constexpr auto& glass = id.home.window.glass.red;
constexpr auto& board = id.home.other.platform.white;
constexpr auto& brick = id.village.brick;

struct Walls : testing::Test {
    Shown_World world;

    // The offsets count cells from column 0, row 5. {kind, -1} lands in column 19, across the
    // seam, and {kind, 0, 1} in the cell above.
    struct Placed {
        int kind, right = 0, up = 0;
    };
    // The first one stands at the world's seam.
    void build(const std::vector<Placed>& all) {
        mag->tile->Init__Container();
        // Fitting is tested for the whole list while the world is still empty, so a piece is not
        // refused because of another one in the list. A failed assertion leaves only build, and
        // the test itself goes on with an empty world.
        for (const Placed& one : all)
            ASSERT_TRUE(mag->tile->Term__Fit(mag->tile->Loop(one.right), 5 + one.up, one.kind));
        for (const Placed& one : all) mag->tile->_Set(mag->tile->Loop(one.right), 5 + one.up, one.kind);
        mag->tile->Load__End();
    }
    static int layer(int kind) { return _Tile.tiles[kind].depth; }
    // The cell has to be drawn first, as the sprites keep what was painted last. Index 0 picks the
    // first sprite of the piece's own depth.
    Sprite first_sprite(int kind) {
        world.draw(0, 5, layer(kind));
        return world.shown(0, 5).sprites(_Tile::Sprite__Depth(layer(kind)))[0];
    }
};

TEST_F(Walls, PiecesJoinWhatStandsAround) {
    // The first piece of a list is the one whose name is compared, the rest are its surroundings.
    // In the first case a floor top has a slope at its left, its like at its right and a floor
    // bottom below, which gives Top_Middle_Slope_Left. In the second the right neighbour comes
    // from frame _3 instead of _2 and does not count, so the name ends in Single.
    const struct {
        std::vector<Placed> tiles;
        const char* name;
    } cases[] = {
        {{{red.floor.top}, {red.floor.slope.left, -1}, {red.floor.top, 1}, {red.floor.bottom, 0, -1}},
         "Tile_Tile_Floor_Top_Back_Top_Middle_Slope_Left"},
        {{{red.floor.top}, {red.floor.slope.right, -1}, {id.home.frame.red._3.floor.top, 1}},
         "Tile_Tile_Floor_Top_Back_Bottom_Single"},
        {{{red.floor.bottom}, {red.floor.slope.left, -1}, {red.floor.slope.left, 0, 1}},
         "Tile_Tile_Floor_Bottom_Back_Corner_Left_Bottom"},
        {{{red.horizontal.plane}, {red.horizontal.slope.bottom.left, -1}, {red.vertical.slope.bottom.left, 0, 1}},
         "Tile_Tile_Horizontal_Back_Corner_Slope_Top_Left_Right"},
        {{{red.vertical.plane}, {red.vertical.stair.top.left, 0, 1}, {red.vertical.stair.top.right, 0, -1}},
         "Tile_Tile_Vertical_Back_Top"},
        {{{red.horizontal.stair.top.right}, {red.horizontal.slope.bottom.left, -1}},
         "Tile_Tile_Horizontal_Stair_Top_Right_Back_Joint"},
        {{{red.vertical.slope.bottom.left}, {red.vertical.plane, 0, 1}},
         "Tile_Tile_Vertical_Slope_Bottom_Left_Back_Single"},
        {{{glass.plane}, {glass.slope.top.left, -1}, {glass.slope.top.left, 1}, {red.four, 0, 1}},
         "Tile_Glass_Border_Plane_Space_Bottom_Right_2"},
        {{{glass.slope.bottom.left}, {glass.plane, 0, 1}}, "Tile_Glass_Border_Slope_Bottom_Left_Joint_Top"},
        {{{curtain.white.open.full}, {curtain.hide.black.close.right, 0, -1}},
         "Tile_Curtain_Open_Full_Single_Joint_Right"},
        {{{curtain.white.open.half}, {curtain.black.open.full, 0, 1}}, "Tile_Curtain_Open_Half_Single"},
        {{{board.stair.left}, {board.standard, 1}, {board.stair.left, -1, -1}}, "Tile_Stair_Left_Back_Middle_Joint"},
        {{{board.stair.right}, {id.home.other.platform.black.bridge, 0, -1}}, "Tile_Stair_Right_Back_Top"},
        {{{board.front}, {board.bridge, 1}, {board.stair.right, -1, 1}}, "Tile_Platform_Front_Back_Middle"},
        {{{brick.standard.top.middle.grey._2},
          {brick.standard.bottom.left.grey._2, -1},
          {brick.standard.top.left.grey._3, 1}},
         "Tile_Brick_Standard_Middle_Top_Middle_Shadow_Right"},
        {{{brick.castle.left.grey._2}, {brick.standard.top.middle.grey._2, 1}}, "Tile_Brick_Castle_Left_Single"},
    };
    for (const auto& [tiles, name] : cases) {
        // The vector starts with the piece under test, which is why tiles[0] is also the kind
        // asked for below.
        build(tiles);
        EXPECT_EQ(first_sprite(tiles[0].kind).name(), name);
    }
}

TEST_F(Walls, AnOpenDoorStandsOnTheSideItWasPushedTo) {
    constexpr int door = id.home.door._color.red;
    build({{door}});
    // The position is kept as a value before the door opens, because the same cell is painted
    // again afterwards.
    const Vec2 closed = first_sprite(door).obj.at();
    auto& cell = mag->tile->tiles(0, 5, layer(door));
    cell.state = 1;
    // The direction decides the side: with -1 the open door moves 5 to the left and is mirrored.
    // It also changes to a depth further in front.
    cell.direction = -1;
    const Sprite open = first_sprite(door);
    EXPECT_EQ(open.obj.at().x, closed.x - 5);
    EXPECT_EQ(open.obj.scale().x, -1);
    EXPECT_EQ(open.depth(), _Sprite.depth.tiles__Front__Front[0]);
}

TEST_F(Walls, RowsLeaveRoomForWallpaperAndTellTheDarkestBrick) {
    // These kinds must share the middle depth. The depth is part of how a cell is addressed, so
    // moving one of them to another depth changes where it is found.
    for (const int kind : {red.floor.slope.left, red.vertical.stair.top.left, glass.slope.top.left,
                           curtain.white.open.full, id.home.wallpaper.batten.vertical.white})
        EXPECT_EQ(layer(kind), _Tile::depth.middle) << kind;
    // Compares one channel strictly, so the two darkest greys may not fall together into one
    // colour.
    EXPECT_LT(_Tile.tiles[brick.castle.left.grey._5].sprite.color.r,
              _Tile.tiles[brick.castle.left.grey._4].sprite.color.r);
}

TEST_F(Walls, OnlyTheTopOfACurtainCarries) {
    constexpr auto& white = curtain.white;
    constexpr auto& black = curtain.black;
    // What hangs above decides whether a curtain can be stood on. For an open half the colour
    // matters: a white full one above it continues the curtain, a black one does not, so the half
    // carries. For a closed full one any full curtain above is enough to stop it, even a black
    // one, while a closed left or right piece is not.
    const struct {
        int own, above;
        bool carries;
    } cases[] = {{white.open.full, white.open.full, false},  {white.open.half, white.open.full, false},
                 {white.open.half, black.open.full, true},   {white.open.half, white.open.half, true},
                 {white.close.full, black.open.full, false}, {white.close.full, black.close.full, false},
                 {white.close.full, white.close.left, true}, {white.close.full, curtain.hide.red._2.close.right, true}};
    for (const auto& [own, above, carries] : cases) {
        build({{own}, {above, 0, 1}});
        EXPECT_EQ(mag->tile->colliders(0, 5, layer(own)) == Tile__Manager::_collider.platform, carries) << own;
    }
}

TEST_F(Walls, EachCarriesAsItLooks) {
    constexpr auto& sets = Tile__Manager::_collider;
    // The whole set of flags is compared here, so one flag too many fails as well as one missing.
    const std::pair<int, Colliders> cases[] = {{red.horizontal.slope.top.left, sets.solid},
                                               {brick.castle.middle.grey._2, sets.platform},
                                               {curtain.white.close.left, sets.empty},
                                               {curtain.hide.white.close.right, sets.empty}};
    for (const auto& [kind, colliders] : cases) {
        build({{kind}});
        EXPECT_TRUE(mag->tile->colliders(0, 5, layer(kind)) == colliders) << kind;
    }
    // All three rise as left slopes, but only the slope of the vertical frame is smooth. The floor
    // slope and the stair must leave that flag unset.
    for (const int kind : {red.floor.slope.left, red.horizontal.stair.bottom.left, red.vertical.slope.bottom.left}) {
        build({{kind}});
        const Colliders flags = mag->tile->colliders(0, 5, layer(kind));
        EXPECT_TRUE(flags[sets.slope.left.enable]) << kind;
        EXPECT_EQ(flags[sets.slope.left.smooth], kind == red.vertical.slope.bottom.left) << kind;
    }
}

}  // namespace
