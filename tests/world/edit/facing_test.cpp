/*
 * Goes through every tile number with the player facing right and left, and checks that a tile
 * which changes on placing turns into the same thing looking the other way. placed() turns the
 * player and asks the converter, thing() reduces names to what twins have in common, and the
 * dropper has to lead from the twin back to the tile in the hand.
 */
#include <regex>

#include "../../ui/fixture.h"
#include "player/manager.h"
#include "tile_names.h"
#include "world/edit/converter.h"
#include "world/tiles/ids.h"

namespace {

using Direction = Converter__Tile__Direction;
using Facing = In_World;
constexpr auto& id = _Tile::id;
constexpr int right = Constants::right, left = Constants::left;

int placed(int tile, int facing) {
    mag->player->phy.direction = facing;
    return Direction::Change(tile);
}

std::string thing(int tile) {
    static const std::regex form(R"(\.hide|[._](right|left|Right|Left)\b|_(?=hang))");
    // Drops .hide, a right or left at the end of a word, and the underscore before hang. A name
    // like village.hide.torch.red.left becomes village.torch.red, the same as that of its twin.
    return std::regex_replace(std::string(tile_names[tile]), form, "");
}

TEST_F(Facing, EveryTwinIsTheSameThingAndTheDropperUndoesIt) {
    std::map<int, int> pairs;
    for (int tile = 0; tile < id.number; ++tile)
        for (const int facing : {right, left}) {
            const int twin = placed(tile, facing);
            if (twin == tile) continue;
            ++pairs[facing];
            ASSERT_EQ(thing(twin), thing(tile));
            ASSERT_EQ(Direction::Dropper(twin), tile) << tile_names[tile];
            ASSERT_EQ(Direction::Dropper(tile), tile) << tile_names[tile];
            // A tile changes for one facing at most, and a twin stays as it is when the player
            // turns round, so changes never chain.
            ASSERT_EQ(placed(tile, -facing), tile) << tile_names[tile];
            ASSERT_EQ(placed(twin, -facing), twin) << tile_names[tile];
            const auto &one = _Tile.tiles[tile], &other = _Tile.tiles[twin];
            ASSERT_EQ(std::tie(one.depth, one.size.width, one.size.height),
                      std::tie(other.depth, other.size.width, other.size.height));
        }
    // Fixed totals catch a tile that gains or loses its twin, which the checks in the loop would
    // pass over.
    EXPECT_EQ(pairs[right], 121);
    EXPECT_EQ(pairs[left], 2881);

    // Besides real pairs these hold what must come back unchanged: a tile without a twin, a facing
    // of 0, and the numbers just outside the table, -1 and id.number.
    const struct {
        int tile, facing, becomes;
    } cases[] = {
        {id.village.torch.red.right, left, id.village.hide.torch.red.left},
        {id.village.torch.red.front, left, id.village.torch.red.front},
        {id.village.torch.red.right, 0, id.village.torch.red.right},
        {id.stage.piano.standard.black.right, right, id.stage.hide.piano.standard.black.left},  // meant so
        {id.home.curtain.red._3.close.left, right, id.home.curtain.hide.red._3.close.right},
        {id.food.bread, left, id.food.hide.bread},
        {id.home.entrance.hide.shoe.sandal.gnbu.right, left, id.home.entrance.hide.shoe.sandal.gnbu.left},
        {id.home.entrance.shoe.sandal.gnbu, left, id.home.entrance.shoe.sandal.gnbu},
        {-1, left, -1},
        {id.number, right, id.number},
    };
    for (const auto& one : cases) EXPECT_EQ(placed(one.tile, one.facing), one.becomes) << one.tile;
}

}  // namespace
