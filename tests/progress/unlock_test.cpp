/*
 * Checks what a bought ware brings with it, that linked wares cost the same, and how owning is
 * kept in files. The tests name wares by path, which ware turns into a kind and an id. linked_to
 * gives the other forms, Unlock writes the marks, and Init__Unlock::Init reads them back, so
 * owning is judged by what a new start would find.
 */
#include "progress/unlock.h"

#include "character/dressing/catalogue.h"
#include "core/path.h"
#include "handheld_names.h"
#include "hat_names.h"
#include "progress/links.h"
#include "tests/ui/fixture.h"
#include "tile_names.h"
#include "world/tiles/ids.h"

namespace {

// The place of a name in its table is the id. A path without held. or hat. is looked up among the
// tiles. An unknown name throws, so a misspelt case fails instead of testing some other ware.
Ware ware(std::string_view path) {
    const auto among = [](int kind, std::span<const char* const> names, std::string_view name) {
        const auto found = std::ranges::find(names, name);
        if (found == names.end()) throw std::runtime_error("nothing is called " + std::string(name));
        return Ware{kind, static_cast<int>(found - names.begin())};
    };
    if (path.starts_with("held.")) return among(_Dressing::_type.handheld, handheld_names, path.substr(5));
    if (path.starts_with("hat.")) return among(_Dressing::_type.hat, hat_names, path.substr(4));
    return among(Ware::tile, tile_names, path);
}

struct Unlocks : In_World {
    // Each tile has a mark file of its own, named by its data_Name.
    static std::string mark(Ware tile) {
        return _Path.local._unlock.tile + "/" + std::string(_Tile.tiles[tile.id].data_Name) + ".txt";
    }
};

}  // namespace

// others leaves out the bought ware itself: the hat's single link is its standard form. Links need
// not go both ways: held.flower.single.yellow brings the tile
// nature._object.feces._brown_B.flower.single.yellow, but that tile's one link is
// nature._object.feces.brown_B.
TEST_F(Unlocks, AWareBringsItsOtherForms) {
    // clang-format off
    const struct { const char* bought; std::size_t others; const char* one = nullptr; } cases[] = {
        {"hat.beach.rect.white.red.up", 1, "hat.beach.rect.white.red.standard"},
        {"nature.element.fire.green.small", 2, "nature.element.fire.green.large"},
        {"nature.element.fire.yellow.small", 0},
        {"nature._object.flower._double.red", 2, "held.flower.single.red"},
        {"held.flower.single.yellow", 3, "nature._object.feces._brown_B.flower.single.yellow"},
        {"nature._object.feces._brown_B.flower.single.yellow", 1, "nature._object.feces.brown_B"},
        {"nature.animal.ladybug.gry._50.fleck", 1, "nature.animal.ladybug.gry._50.standard"},
        {"held.carrot.small", 2, "village.carrot.small.plant"},
        {"home.curtain.grey._3.open.quarter", 5, "home.curtain.grey._3.close.left"},
        {"home.window.glass.red.slope.top.left", 4, "home.window.glass.red.plane"},
        {"held.umberlla.open.red", 3, "home.entrance.umberlla.close.right.red"},
        {"held.broom.hard.brown_B", 0},
        {"street.street_Light.light.yellow.white", 3, "street.street_Light.base_.white"},
        {"held.cup.mug.white", 2, "drink.cup.mug.white.hot_Right"},
        {"workshop.oil_Lamp.grey.ss.red", 11, "held.oil_Lamp.grey.blue"},
        {"workshop.oil_Lamp.brown_B.dark.m.red", 5, "workshop.oil_Lamp.brown_B.dark.m.white"},
        {"workshop._pole.chain.left.blue_B._3", 1, "workshop._pole.chain.middle.blue_B._3"},
        {"factory.bulb.white.top", 0},
        {"held.trumpet.golden", 2, "stage.trumpet.stand._column.trumpet.golden"},
        {"beach.sand_Castle.right.middle.stick.white.flag.grey._1", 3, "beach.sand_Castle.right.middle.stick.skin.flag.grey._2"},
        {"easter.hot_Cross_Bun._plural.plate.white", 1, "held.hot_Cross_Bun"},
        {"held.hot_Cross_Bun", 1, "easter.hot_Cross_Bun._single.plate.white"},
        {"christmas.sock.right._2.blue_A.red", 13, "christmas.sock.right._2.blue_A.empty"},
        {"christmas.sock.right._1.red", 0},
        {"christmas.gift_Box.right.m.white.red", 15},
        {"held.gift_Box.grey._70.red", 31, "christmas.gift_Box.right.handheld.grey._70.black"},
        {"christmas.hang.ball._2.right.pnk.red.up", 35, "christmas.hang.ball._2.right.pnk.wht.down"},
        {"christmas.hang.candy._2.right.chip.red.spiral.grn.up", 14},
        {"christmas.hang.stick._2.right.red.grn.up", 5},
        {"christmas.hang.star._2.right.up", 1},
        {"japanese._object.candle.grey.light.sss.red", 11, "held.candle.grey.light.white"},
        {"japanese._object.candle.green_B.ll", 0},
    };
    // clang-format on
    for (const auto& [bought, others, one] : cases) {
        const auto linked = linked_to(ware(bought));
        EXPECT_EQ(linked.size(), others) << bought;
        // Where no form is named, only the number is checked. The null test has to come first, as
        // ware cannot take a null path.
        EXPECT_TRUE(!one || std::ranges::count(linked, ware(one))) << bought;
    }
}

// Else the cheaper form would be a way round the price, and a free one would never bring the other.
TEST_F(Unlocks, LinkedWaresCostTheSame) {
    // Starts from tiles only; held things and hats are compared where a tile links to them.
    for (int id = 0; id < _Tile::id.number; ++id)
        for (const Ware other : linked_to({Ware::tile, id}))
            EXPECT_EQ(_Unlock::Price(other), _Unlock::Price({Ware::tile, id})) << tile_names[id];
}

TEST_F(Unlocks, AnyMarkButZeroCounts) {
    const Ware chair = ware("stage.piano.chair_Black");
    // An empty mark counts as owned, and a byte order mark before the 0 is skipped. That literal
    // is in two parts because \xBF0 would be read as one escape.
    for (const auto& [text, owned] : {std::pair{"1", true},
                                      {"0", false},
                                      {"", true},
                                      {"\xEF\xBB\xBF"
                                       "0",
                                       false}}) {
        ASSERT_TRUE(file_write(mark(chair), text));
        Init__Unlock::Init();
        EXPECT_EQ(_Unlock::Term__Owned(chair), owned) << text;
    }
}

TEST_F(Unlocks, AWareStaysForSaleUntilAllOfItIsWritten) {
    const Ware wares[] = {ware("stage.piano.chair_Black"), ware("held.trumpet.silver"), ware("held.laser_Gun.red")};
    const Ware tile = ware("stage.trumpet.right.silver");
    ASSERT_TRUE(folder_make(mark(tile)));  // no file can take its place
    // The chair is written, the trumpet fails at its stage tile, and the laser gun behind it is
    // not owned either, so the result is 1.
    EXPECT_EQ(_Unlock::Unlock(wares), 1);
    Init__Unlock::Init();
    EXPECT_TRUE(_Unlock::Term__Owned(wares[0]));
    EXPECT_FALSE(_Unlock::Term__Owned(wares[1]) || _Unlock::Term__Owned(wares[2]) || _Unlock::Term__Owned(tile));
    // The trumpet's other forms must not be owned either, whichever of them could have been
    // written.
    EXPECT_TRUE(std::ranges::none_of(linked_to(wares[1]), _Unlock::Term__Owned));

    folder_remove(mark(tile));
    // The chair counts again although it is owned already, hence 3 and not 2.
    EXPECT_EQ(_Unlock::Unlock(wares), 3);
    Init__Unlock::Init();
    EXPECT_TRUE(_Unlock::Term__Owned(wares[1]) && _Unlock::Term__Owned(tile));
}
