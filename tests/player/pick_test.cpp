#include "player/hands/pick.h"

#include <set>

#include "blocks/drawing/cant_add.h"
#include "net/multiplayer.h"
#include "tests/player/played.h"
#include "world/edit/change.h"
#include "world/edit/in_place.h"
#include "world/edit/items.h"
#include "world/edit/toggle.h"
#include "world/grid/term.h"

namespace {

constexpr auto& id = _Tile::id;
constexpr auto& item = handheld_id;
constexpr int front = _Tile::depth.front;
using Up_To = Converter__Change__Pick_Up__To;
using Rest = Converter__Change__Pick_Up__Change;
using Down_To = Converter__Change__Pick_Down__To;
using Both = Converter__Change__Pick_Down__Change;

// The game's own tiles; the player stands in cell 5, 1 on a floor.
struct Picking : Played {
    Picking() {
        use_own_kinds();
        kinds['#'] = id.nature.element.land.plane.stone;
        draw({"#"}, 5, 1);
    }
    static std::string_view name(int T) { return _Tile.tiles[T].data_Name; }
    int held() const { return player.Handheld__Id(); }
    static int at(int X, int Y) {
        for (int d = 0; d < _Tile::depth.collider; ++d)
            if (const int T = mag->tile->Origin_Id(X, Y, d)) return T;
        return id.empty;
    }
    static void lay(int T, int X = 5, int Bottom = 1) {
        for (int d = 0; d < _Tile::depth.collider; ++d) Tile__Change::Remove(X, Bottom, d);
        if (T) Tile__Change::Add(X, Bottom + _Tile.tiles[T].size.height - 1, T);
    }
    void act(Key& Way) {
        press(Way, 2);
        press(keys->action, 2);
        release(keys->action);
        release(Way);
        wait(0.3f);
    }
};

TEST_F(Picking, TheCatalogueAgreesWithWhatCanBeHeld) {
    for (int T = 1; T < id.number; ++T) {
        const int H = Up_To::Handheld(T);
        const bool stays = Rest::Tile(T, 0) || Rest::Tile(T, 1);
        ASSERT_EQ(Tile__Term::Interact__Pick__Squat(T), H != 0) << name(T);
        ASSERT_EQ(Tile__Term::Interact__Pick__Change(T), stays) << name(T);
        if (!H) continue;
        const auto &tile = _Tile.tiles[T], &alone = _Tile.tiles[Down_To::Tile(H, 1)];
        ASSERT_EQ(tile.depth, alone.depth) << name(T);
        ASSERT_EQ(alone.size.width * alone.size.height, 1) << name(T);
        if (!stays) continue;
        const auto& base = _Tile.tiles[std::max(Rest::Tile(T, 0), Rest::Tile(T, 1))];
        ASSERT_TRUE(base.depth == tile.depth && base.size.width == tile.size.width &&
                    base.size.height == tile.size.height)
            << name(T);
    }
    for (int H = 0; H < count_of<Handheld_Ids>; ++H)
        for (const int facing : {1, -1}) {
            const int T = Down_To::Tile(H, facing);
            ASSERT_EQ(T != 0, _Dressing::Term__Handheld__Action(H, _Dressing::_handheld._action.pick_Down.squat)) << H;
            ASSERT_EQ(Up_To::Handheld(T, H == item.pumpkin_Lantern.on), T ? H : 0) << name(T);
        }
}

// Names end alike, so no list is paired off in a wrong order.
TEST_F(Picking, AnItemKeepsItsColourOnEveryBase) {
    int pairs = 0;
    for (int T = 1; T < id.number; ++T) {
        const int H = Up_To::Handheld(T), base = Rest::Tile(T);
        const bool plant = Held_Item::Flowers(H);
        if (!base || !(plant || in(item.umberlla, H) || in(item.trumpet, H) || in(item.cup.glass_Long, H))) continue;
        const std::string_view alone = name(Down_To::Tile(H, 1));
        ASSERT_TRUE(name(T).ends_with(alone.substr(alone.rfind("__")))) << name(T) << " gives " << alone;
        ++pairs;
    }
    EXPECT_EQ(pairs, 903 + 90 + 51 + 50 * 8);
}

TEST_F(Picking, EveryTileIsTakenAndGivenBackWithNothingLostOrDoubled) {
    int count = 0;
    for (int T = 1; T < id.number; ++T) {
        if (!Tile__Term::Interact__Pick__Squat(T)) continue;
        const int column = Tile__Term::Interact__Pick__Change(T) && !Rest::Tile(T);
        lay(T, 5 - column);
        ASSERT_TRUE(Held::Try_Handheld__Up()) << name(T);
        const int H = held(), rest = at(5, 1);
        ASSERT_FALSE(player.Term__Handheld__Empty()) << name(T);
        ASSERT_EQ(rest, Tile__Term::Interact__Pick__Unchange(T) ? T : Rest::Tile(T, column)) << name(T);
        ASSERT_TRUE(Held::Try_Handheld__Down()) << name(T);
        ASSERT_TRUE(player.Term__Handheld__Standard()) << name(T);
        // It may have turned, or cooled on a table.
        if (const int back = at(5, 1); back != T) {
            ASSERT_TRUE(Tile__Term::Id__Pick__Handheld_Up__Skip_Record(T)) << name(T);
            ASSERT_EQ(Up_To::Handheld(back), H) << name(T);
            ASSERT_EQ(Rest::Tile(back), rest) << name(T);
        }
        ++count;
    }
    EXPECT_GT(count, 4500);
}

TEST_F(Picking, EveryPairThatCombinesPartsAgain) {
    std::set<int> bases;
    for (int T = 1; T < id.number; ++T)
        if (const int rest = Rest::Tile(T)) bases.insert(rest);
        else if (Tile__Term::Interact__Pick__Squat(T) && (in(id.drink, T) || in(id.home, T))) bases.insert(T);
    int pairs = 0;
    for (const int base : bases)
        for (int H = 0; H < count_of<Handheld_Ids>; ++H) {
            const bool gift = in(item.gift_Box, H);
            const int both = gift && H != item.gift_Box.black.black ? 0 : Both::Tile(base, H, 1);
            if (!both) continue;
            lay(base);
            player.Handheld__Change(H);
            ASSERT_TRUE(Held::Try_Handheld__Down() && player.Term__Handheld__Empty()) << name(both);
            ASSERT_EQ(at(5, 1), both) << name(both);
            ASSERT_TRUE(Held::Try_Handheld__Up()) << name(both);
            ASSERT_TRUE(gift ? in(item.gift_Box, held()) : held() == H) << name(both);
            // A hot cup cools, and a left shoe stays as a right one.
            if (const int rest = at(5, 1); rest != base) {
                ASSERT_TRUE(in(id.drink, base) || in(item.shoe, H)) << name(both);
                ASSERT_EQ(Both::Tile(rest, H, 1), both) << name(both);
            }
            ++pairs;
        }
    // Plants, drinks on teapoys, shoes, umbrellas, trumpets, plates, gifts, remotes.
    EXPECT_EQ(pairs, 48 * 21 + 50 * 30 + 96 + 90 + 51 + 6 + 400 + 4);
}

TEST_F(Picking, SidesAreAsTheTilesNameThem) {
    constexpr auto& teapoy = id.home.furniture.small.dine.two_Tone.teapoy.green_A.white;
    constexpr auto& laid = id.home.furniture.small.hide.dine.two_Tone.teapoy.green_A.white;
    EXPECT_EQ(Down_To::Tile(item.cup.mug.white, 1), id.drink.hide.cup.mug.white.left);
    EXPECT_EQ(Down_To::Tile(item.carton.rectangle.milk, 1), id.drink.carton.rectangle.milk.left);
    EXPECT_EQ(Down_To::Tile(item.torch.red, -1), id.village.torch.red.front);
    EXPECT_EQ(Down_To::Tile(item.shoe.sandal.pnk, -1), id.home.entrance.hide.shoe.sandal.pnk.left);
    EXPECT_EQ(Both::Tile(teapoy, item.cup.mug.white, 1), laid.cup.mug.white.right);
    EXPECT_EQ(Both::Tile(teapoy, item.carton.rectangle.milk, 1), laid.carton.rectangle.milk.left);
    EXPECT_EQ(Both::Tile(id.food.plate.white, item.gingerbread_Man, 1),
              id.christmas.hide.gingerbread_Man._single.plate.white);
    EXPECT_EQ(Both::Tile(id.christmas.christmas_Tree.m.ice.light.ball_Color, item.gift_Box.red.red, 1),
              id.christmas.hide.christmas_Tree.m.ice.light.ball_Color.gift._1);
}

TEST_F(Picking, ByKeysHeTakesSwapsAndGetsHisOldHandBack) {
    player.Handheld__Change(item.empty.greet.standard);
    lay(id.drink.cup.tea.white.hot_Right);
    act(keys->_down);
    EXPECT_EQ(held(), item.cup.tea.white);
    EXPECT_EQ(at(5, 1), id.empty);

    lay(id.nature._object.rose.red);
    act(keys->_down);
    EXPECT_EQ(held(), item.rose.red);
    EXPECT_EQ(at(5, 1), id.drink.cup.tea.white.hot_Right);

    act(keys->_up);  // nothing to stand on
    EXPECT_EQ(held(), item.rose.red);
    lay(id.home.garden.potting.red, 5, 2);
    act(keys->_up);
    EXPECT_EQ(at(5, 2), id.home.garden.hide.potting.red.rose.red);
    EXPECT_EQ(held(), item.empty.greet.standard);
    EXPECT_TRUE(player.Term__Idle());

    player.Handheld__Change(item.whistle.red);  // not what was picked last
    lay(id.easter.hide.hot_Cross_Bun.plural);
    EXPECT_FALSE(Held::Try_Handheld__Down());
    lay(id.empty);
    act(keys->_down);
    EXPECT_EQ(at(5, 1), id.shop.toy.whistle.right.red);

    constexpr int full = id.christmas.hide.christmas_Tree.s.ice.light.ball_Red.gift._5;
    player.Handheld__Change(item.gift_Box.red.red);
    lay(full);
    act(keys->_down);
    EXPECT_EQ(at(5, 1), full);
    EXPECT_TRUE(player.Term__Handheld__Empty());
}

TEST_F(Picking, WhatIsRefusedShowsWhatIsInTheWay) {
    constexpr int chair = id.home.furniture.small.chair_Red, torch = id.village.torch.blue.front,
                  cooler = id.home._object.air_Condition.single;
    const struct {
        int held, lies;
        Key& way;
        bool shown;
    } cases[] = {
        {item.whistle.red, chair, keys->_down, true},
        {item.whistle.red, id.empty, keys->_down, false},
        {item.torch.red, torch, keys->_up, true},
        {item.whistle.red, torch, keys->_up, false},  // it can't hang there anyway
        {item.torch.red, cooler, keys->_up, false},   // he switches it
    };
    for (const auto& [H, T, way, shown] : cases) {
        const int row = &way == &keys->_down ? 1 : 2;
        Block__Cant_Add::Init();
        lay(T, 5, row);
        player.Handheld__Change(H);
        act(way);
        EXPECT_EQ(Block__Cant_Add::Term__Exist(5, row, front) != nullptr, shown) << H << " at " << name(T);
        lay(id.empty, 5, row);
    }
}

// Not for a guest who may not build: the host would refuse it, and what he held would be gone.
TEST_F(Picking, AtHisFeetATuftOfGrassGivesWay) {
    constexpr int grass = id.nature.element.grass.green_A;
    auto& room = *mag->multi;
    for (const bool may_Build : {false, true}) {
        lay(grass);
        player.Handheld__Change(item.rose.red);
        room.state = Network__Multiplayer::client;
        room.building = may_Build;
        act(keys->_down);
        EXPECT_EQ(at(5, 1), may_Build ? id.nature._object.rose.red : grass);
        EXPECT_EQ(player.Term__Handheld__Empty(), may_Build);
    }
    room.state = Network__Multiplayer::single;
}

TEST_F(Picking, ATelevisionAcrossTheSeamKeepsItsProgramme) {
    constexpr auto& with = id.home._object.hide.television.hang.tv_Remote;
    lay(with.left, 19);
    Tile__Toggle::_State(19, 1, front, 1, 0, false);
    put(0, 1);
    EXPECT_FALSE(Held::Try_Handheld__Up());
    player.Handheld__Change(item.tv_Remote);
    EXPECT_TRUE(Held::Try_Handheld__Down());
    EXPECT_EQ(at(19, 1), with.left__Right);
    put(19, 1);
    EXPECT_TRUE(Held::Try_Handheld__Up());
    EXPECT_EQ(at(0, 1), with.right);
    EXPECT_EQ(mag->tile->Toggle_State(0, 1, front), 1);
}

TEST_F(Picking, ADrinkNeedsATableAndAVaseStaysOnIt) {
    lay(id.drink.cup.eastern.hot, 6);
    EXPECT_TRUE(Held::Drink__Handheld__Up({6, 1}));
    EXPECT_FALSE(Held::Drink__Handheld__Down({6, 2}));
    EXPECT_TRUE(Held::Drink__Handheld__Down({4, 1}));
    EXPECT_EQ(at(4, 1), id.drink.cup.eastern.hot);
    lay(id.drink.hide.cup.eastern.flowers.rose.red, 6);
    EXPECT_TRUE(Held::Drink__Handheld__Up({6, 1}));
    EXPECT_EQ(at(6, 1), id.drink.cup.eastern.standard);
    EXPECT_FALSE(Held::Drink__Handheld__Up({4, 1}));
}

TEST_F(Picking, ALargeRadishTakesThreeTugsInOneGrip) {
    constexpr int plant = id.village.daikon.large.plant;
    const auto tug = [&](int times) {
        for (; times > 0; --times) {
            press(keys->_up, 2);
            release(keys->_up, 2);
        }
    };
    lay(plant);
    press(keys->_down, 2);
    press(keys->action, 2);
    release(keys->_down);
    tug(2);
    release(keys->action, 2);
    press(keys->action, 2);
    tug(2);
    EXPECT_EQ(at(5, 1), plant);
    tug(1);
    EXPECT_EQ(at(5, 1), id.empty);
    EXPECT_EQ(held(), item.daikon.large);
    release(keys->action, 2);
    press(keys->_right, 10);
    EXPECT_EQ(player.state, _id.run.standard);
}

TEST_F(Picking, AnInterruptedTugLeavesThePlantAndTakesNothingElse) {
    constexpr int plant = id.village.carrot.large.plant;
    const int depth = _Tile.tiles[plant].depth;
    lay(plant);
    press(keys->_down, 2);
    press(keys->action, 2);
    press(keys->_up, 2);
    EXPECT_EQ(mag->tile->State_Step(5, 1, depth), 1);
    put(5, 1);
    EXPECT_EQ(mag->tile->State_Step(5, 1, depth), 0);

    release(keys->_up);
    lay(id.village.carrot.small.plant);
    press(keys->_down, 2);
    press(keys->action, 2);
    lay(id.village.scarecrow.right);
    press(keys->_up, 2);
    EXPECT_EQ(at(5, 1), id.village.scarecrow.right);
    EXPECT_TRUE(player.Term__Handheld__Empty());
}

TEST_F(Picking, ATissueComesFromTheRollAndGoesIntoTheBin) {
    const auto reach = [&](int T) {
        lay(T, 6);
        press(keys->action, 2);
        release(keys->action);
        wait(0.3f);
    };
    for (const int bin : {id.street.bin.red, id.home.toilet.hide.closestool.white.left}) {
        reach(id.home.toilet.roll_Paper.right);
        EXPECT_EQ(held(), item.tissue.white);
        reach(bin);
        EXPECT_TRUE(player.Term__Handheld__Standard());
        EXPECT_EQ(at(6, 1), bin);
    }
}

TEST_F(Picking, AGiftIsTakenOnceAlsoAcrossTheSeam) {
    put(19, 1);
    Actor giver;
    giver.name = "Ann";
    giver.root = object(player.obj);
    giver.Init(2);
    giver.dressing_Id[_Dressing::_type.handheld] = item.rose.pink;
    giver.phy.position.world = {18, 16};
    giver.Direction(-1);
    giver.Enter(_id.give.action);
    Guest__Arrive(giver);
    EXPECT_TRUE(Player__State__Common::Try_Handheld_Get__Guest({13, 6.5f}));
    EXPECT_EQ(held(), item.rose.pink);
    EXPECT_EQ(giver.Handheld__Id(), item.empty.kiss);
    player.Handheld__Standard();
    EXPECT_FALSE(Player__State__Common::Try_Handheld_Get__Guest({13, 6.5f}));
    Guest__Leave(giver);
}

TEST(InPlace, WaterPutsOutAndLetsGrow) {
    constexpr auto& pot = id.home.garden.hide.potting;
    constexpr auto& cup = id.drink.hide.cup;
    constexpr auto& flower = id.nature._object.flower;
    const std::pair<int, int> cases[] = {
        {id.nature.element.fire.white.large, id.nature.element.fire.white.middle},
        {id.nature.element.fire.red.small, id.empty},
        {id.village.campfire.purple.small, id.village.campfire.wood},
        {id.village.campfire.wood, -1},
        {id.village.hide.torch.green.left, id.village.hide.torch.wood.left},
        {id.village.torch.blue.right, id.village.torch.wood.right},
        {id.village.torch.wood.front, -1},
        {flower.step_1.blue, flower.step_2.blue},
        {flower._double.blue, -1},
        {pot.orange_A.flower.step_2.yellow, id.home.garden.potting._orange_A.flower.single.yellow},
        {pot.black.step_1.red, pot.black.step_2.red},
        {pot.black.rose.red, -1},
        {cup.tea.white._left.flowers.step_2.white, cup.tea.white._left.flowers.single.white},
        {cup.beer._right.flowers.step_1.red, -1},
        {id.nature._object.hide.feces.brown_B.flower.step_1.red, -1},
        {-1, -1},
    };
    for (const auto& [before, after] : cases)
        EXPECT_EQ(Converter__Tile__Type::Watering__Change(before), after) << before;
}

TEST(InPlace, OnlyOfficeChairsTurn) {
    constexpr auto turned = Converter__Tile__Type::Sit__Change_Direction;
    EXPECT_EQ(turned(id.office.chair.pink_B.front, -1), id.office.hide.chair.pink_B.left);
    EXPECT_EQ(turned(id.office.hide.chair.red.left, 0), id.office.chair.red.front);
    EXPECT_EQ(turned(id.office.chair.blue_B.front, 1), id.office.chair.blue_B.right);
    EXPECT_EQ(turned(id.school.chair.blue_A.front, 1), -1);
}

}  // namespace
