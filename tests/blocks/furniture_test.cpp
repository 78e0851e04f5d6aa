#include <gtest/gtest.h>

#include "blocks/food/drink.h"
#include "blocks/home/dining.h"
#include "blocks/items.h"
#include "tests/blocks/fixture.h"
#include "tile_names.h"

namespace {

constexpr auto& id = _Tile::id;

struct Furniture : testing::Test {
    Shown_World world;

    std::vector<std::string> put(int x, int kind) {
        mag->tile->_Set(x, 5, kind);
        return world.draw(x, 5, _Tile.tiles[kind].depth);
    }
    static Block__Drawing icon(int kind) {
        Block__Drawing b;
        b.t.id = kind;
        b.t.icon = true;
        Item_Of(kind).icon(b);
        return b;
    }
    static Block__Drawing::Piece foremost(int kind) {
        const Block__Drawing b = icon(kind);
        return b.t.sprites[b.t.number - 1];
    }
};

// What the decoder makes of an id is what its path says.
void expect_as_named(const Drink& drink, std::string_view path) {
    constexpr std::string_view vessels[] = {".mug.",        ".tea.",         ".eastern.", ".glass_Long.", ".beer.",
                                            ".glass_Wine.", ".glass_Juice.", ".milk.",    ".lemon_Tea.",  ".bottle."};
    const auto has = [&](std::string_view word) { return path.find(word) != path.npos; };
    SCOPED_TRACE(path);
    EXPECT_TRUE(has(vessels[drink.vessel]));
    EXPECT_EQ(drink.hot, has(".hot"));
    EXPECT_EQ(drink.plant >= 0, has(".flowers."));
    EXPECT_EQ(drink.turned, has(".carton.") ? has(".right") : has("left") || has("_Left"));
}

}  // namespace

TEST_F(Furniture, EveryDrinkIsToldByItsId) {
    for (int kind = first_of(id.drink); kind <= last_of(id.drink); ++kind)
        expect_as_named(Drink::of(kind), tile_names[kind]);
    constexpr auto& teapoy = Dining::two_Hidden.teapoy.pink_A.black;
    for (int kind = first_of(teapoy); kind <= last_of(teapoy); ++kind) {
        EXPECT_EQ(Dining::Teapoy::of(kind).color, 39);
        expect_as_named(Drink::on_Teapoy(Dining::Teapoy::of(kind).drink), tile_names[kind]);
    }
}

TEST_F(Furniture, WhatFacesLeftIsMirroredOnce) {
    const int pairs[][2] = {
        {Dining::two.chair.backrest.pad_Foot_3.red.black.right,
         Dining::two_Hidden.chair.backrest.pad_Foot_3.red.black.left},
        {id.restaurant.sofa.blue_B.right, id.restaurant.hide.sofa.blue_B.left},
        {id.food.bread, id.food.hide.bread},
        {id.food.watermelon, id.food.hide.watermelon},
        {id.food.japanese.sushi.hoso.brn, id.food.hide.japanese.sushi.hoso.brn},
        {id.drink.cup.tea.white.hot_Right, id.drink.hide.cup.tea.white.hot_Left},
        {first_of(id.drink.hide.cup.beer._right), first_of(id.drink.hide.cup.beer._left)},
    };
    for (const auto& [one, other] : pairs) {
        SCOPED_TRACE(tile_names[other]);
        const auto right = foremost(one), left = foremost(other);
        EXPECT_EQ(right.name.id, left.name.id);
        EXPECT_EQ(right.color, left.color);
        EXPECT_EQ(right.scale.x, 1);
        EXPECT_EQ(left.scale.x, -1);
    }
}

TEST_F(Furniture, ALongTableHasLegsOnlyAtItsEndsAlsoAcrossTheSeam) {
    using Names = std::vector<std::string>;
    const int table = id.restaurant.table.red;
    put(19, table);
    EXPECT_EQ(put(1, table).size(), 3u);
    EXPECT_EQ(put(0, table),
              (Names{"Tile_Restaurant_Table_Top_Back_Middle", "Tile_Restaurant_Table_Top_Front_Middle"}));
}

TEST_F(Furniture, OnlyAFlowerInBloomSwaysInACup) {
    constexpr auto& plants = id.drink.hide.cup.eastern.flowers;
    EXPECT_EQ(icon(plants.single.red).t.sprites[0].step, 1);
    EXPECT_EQ(icon(plants.step_1.red).t.sprites[0].step, 0);
}

TEST_F(Furniture, ATeapoyIsTooLowToStandOn) {
    put(3, Dining::one.teapoy.white);
    put(5, Dining::one.table.surface_Thin_Foot_3.white);
    mag->tile->Load__End();
    EXPECT_TRUE(mag->tile->colliders(3, 5).bits == 0);
    EXPECT_FALSE(mag->tile->colliders(5, 5).bits == 0);
}
