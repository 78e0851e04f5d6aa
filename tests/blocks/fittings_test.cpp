#include <gtest/gtest.h>

#include "blocks/home/entrance.h"
#include "blocks/home/potting.h"
#include "core/global.h"
#include "tests/blocks/fixture.h"
#include "ui/hud/gameplay.h"
#include "world/edit/toggle.h"

namespace {

constexpr auto& home = _Tile::id.home;
constexpr auto& things = home._object;
constexpr auto& tubs = home.toilet.bathtub;
constexpr int front = _Tile::depth.front;
using Names = std::vector<std::string>;

struct Fittings : testing::Test {
    Shown_World world;

    Names put(int x, int kind, int state = 0) {
        mag->tile->_Set(x, 5, kind);
        const int d = _Tile.tiles[kind].depth;
        mag->tile->tiles(x, 5, d).state = static_cast<std::int8_t>(state);
        return world.draw(x, 5, d);
    }
    static Obj piece(int x, int i, int d = front) {
        return Shown_World::shown(x, 5).sprites(_Tile::Sprite__Depth(d))[i].obj;
    }
};

}  // namespace

TEST_F(Fittings, TheLongHandShowsTheMinutes) {
    UI__Gameplay::_clock = {15, 30};
    int x = 0;
    for (const int kind : {things.clock.standard.transparent.size_1.white, things.clock.old.hang.brown_A_Dark}) {
        const Names names = put(x += 2, kind);
        EXPECT_TRUE(names.end()[-2].ends_with("_Hand_Minute"));
        EXPECT_FLOAT_EQ(std::remainder(piece(x, 2).angle() + 180, 360), 0);
        EXPECT_FLOAT_EQ(std::remainder(piece(x, 3).angle() + 105, 360), 0);
    }
    EXPECT_EQ(world.names(2, 5, front).size(), 3u) << "a transparent clock has no board";
}

TEST_F(Fittings, ACalendarShowsTheDay) {
    Global.calendar.day = 7;
    EXPECT_EQ(put(2, things.calendar.day.black_Red),
              (Names{"Tile_Calendar_Day_Black_Red", "Tile_Calendar_Day_Number_7"}));
    Global.calendar.day = 30;
    EXPECT_EQ(world.draw(2, 5, front),
              (Names{"Tile_Calendar_Day_Black_Red", "Tile_Calendar_Day_Number_3", "Tile_Calendar_Day_Number_0"}));
}

TEST_F(Fittings, AFanTurnsItsBladesWhenOnAndItsHeadInStateTwo) {
    constexpr std::size_t blades[] = {1, 3, 9, 9}, heads[] = {1, 1, 5, 5};  // state 3 comes only from outside
    for (int state = 0; state < 4; ++state) {
        const int x = 2 + state;
        put(x, things.fan.stand_Dynamic_Small.grey, state);
        Block__Animation::Check(things.fan.stand_Dynamic_Small.grey, x, 5);
        std::set<std::string> seen[2];
        for (int tick = 0; tick < 300; ++tick) {
            Block__Animation::Advance();
            for (const int i : {0, 1}) seen[i].insert(world.names(x, 5, front)[i]);
        }
        EXPECT_EQ(seen[0].size(), blades[state]);
        EXPECT_EQ(seen[1].size(), heads[state]);
    }
}

TEST_F(Fittings, AnExhaustFanThatIsOffStandsStill) {
    constexpr int middle = _Tile::depth.middle;
    put(2, home.toilet.fan_Exhaust.white);
    for (int tick = 0; tick < 8; ++tick) {
        Block__Animation::Advance();
        world.draw(2, 5, middle);
        EXPECT_EQ(piece(2, 0, middle).angle(), 0);
        EXPECT_EQ(piece(2, 0, middle).scale().x, 1);
    }
}

TEST_F(Fittings, AWorktopJoinsOnlyWhatTouchesIt) {
    constexpr auto& base = home.kitchen.cupboard_Bottom;
    put(1, base.single.red.black);
    EXPECT_EQ(put(2, base._double.white.black).back(), "Tile_Cupboard_Bottom_Double_Top_Right");
    put(6, base.single.red.black);
    EXPECT_EQ(put(8, base._double.white.black).back(), "Tile_Cupboard_Bottom_Double_Top_Single");
}

TEST_F(Fittings, AHoseAtTheSideEndsATub) {
    constexpr auto& single = tubs.movable.white.single;
    put(3, single.standard);
    put(5, single.standard);
    put(6, tubs.fixed_.white.standard);
    EXPECT_EQ(put(4, single.hose.right)[0], "Tile_Bathtub_Movable_Right");
    EXPECT_EQ(put(2, home.toilet.hide.bathtub.movable.white.single.hose.left, 1)[0], "Tile_Bathtub_Movable_Left");
    EXPECT_EQ(piece(2, 0).scale().x, 1);
    EXPECT_EQ(world.names(2, 5, front).size(), 3u);
    EXPECT_EQ(world.draw(3, 5, front), Names{"Tile_Bathtub_Movable_Middle"});
    EXPECT_EQ(world.draw(5, 5, front), Names{"Tile_Bathtub_Movable_Single"});
}

TEST_F(Fittings, WhatFacesLeftIsMirroredWhole) {
    int x = 0;
    for (const int kind : {home.entrance.hide.umberlla.close.left.red, home.entrance.hide.shoe.sandal.red.left,
                           home.garden.hide.mailbox.left.white.red}) {
        put(++x, kind);
        for (int i = 0; i < 3; ++i) EXPECT_EQ(piece(x, i).scale().x, -1) << x;
    }
}

TEST_F(Fittings, LaundryHangsOnALineBetweenPoles) {
    constexpr auto& laundry = home.garden.coat_Hanger;
    put(3, laundry.line.grey);
    EXPECT_EQ(put(2, laundry.pole.furcal.grey),
              (Names{"Tile_Coat_Hanger_Pole_Single_Furcal", "Tile_Coat_Hanger_Line_Left_Furcal"}));
    EXPECT_EQ(put(3, laundry.hanger.brown_B.shirt.red)[0], "Tile_Coat_Hanger_Hanger_Top_Joint");
    EXPECT_EQ(put(7, laundry.hanger.brown_B.shirt.red)[0], "Tile_Coat_Hanger_Hanger_Top_Single");
    put(1, laundry.line.brown_B);
    EXPECT_EQ(world.draw(2, 5, _Tile::depth.middle).size(), 1u) << "lines of two colours are not tied";
}

TEST(FittingIds, ThoseInTheMenuDoNotShiftTheHiddenOnes) {
    const Umbrella last = Umbrella::of(home.entrance.hide.umberlla.rack.bucket._black_Yellow.umberlla.white);
    EXPECT_EQ(std::pair(last.rack, last.color), std::pair(5, 14));
    const Potting red = Potting::of(home.garden.hide.potting.red.single.yellow);
    EXPECT_EQ(std::pair(red.pot, red.plant), std::pair(1, 0));
}
