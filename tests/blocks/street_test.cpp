/*
 * Checks what tiles of the street and stage look like once painted, along with the text of signs
 * and the icons of animals. The tests with a Shown_World put a kind into a cell through the
 * managers behind mag, let the world paint that cell, and read back names, scales or colours. The
 * trumpet test needs no world, as it only asks how a tile id is split up. Cells are changed first
 * and drawn afterwards, since the names come from the painting.
 */
#include <gtest/gtest.h>

#include "blocks/stage.h"
#include "blocks/text.h"
#include "content/pictures/pictures.h"
#include "tests/blocks/fixture.h"

static constexpr auto& id = _Tile::id;
static constexpr int front = _Tile::depth.front;
using Names = std::vector<std::string>;

// Column 0 is under test, so its left neighbour is column 19 and its right one column 1. A railing
// joins by the way its neighbour faces: between left and right it is a Middle, but between right
// and left, which both turn away, it is a Single.
TEST(Street, RailingsAndTracksJoinAcrossTheSeam) {
    Shown_World world;
    constexpr int rail = id.street.railing.standard, left = id.street.hide.railing.left,
                  right = id.street.railing.right;
    constexpr auto& line = id.tourist_Train;
    constexpr struct {
        int before, kind, after;
        const char* name;
    } cases[] = {
        {left, rail, right, "Tile_Street_Railing_Middle"},
        {right, rail, left, "Tile_Street_Railing_Single"},
        {left, left, 0, "Tile_Street_Railing_Middle"},
        {rail, left, 0, "Tile_Street_Railing_Left"},
        {0, right, rail, "Tile_Street_Railing_Right"},
        {line.station, line.track, line.stop, "Tile_Tourist_Train_Track_Left_Right"},
        {line.track, line.track, rail, "Tile_Tourist_Train_Track_Left"},
        {line.track, line.station, line.track, "Tile_Tourist_Train_Station_Middle"},
    };
    for (const auto& each : cases) {
        mag->tile->Init__Container();
        // A zero in the table means that this side stays empty. The cell under test is set after
        // its neighbours, and Load__End runs before anything is drawn.
        if (each.before) mag->tile->_Set(19, 6, each.before);
        if (each.after) mag->tile->_Set(1, 6, each.after);
        mag->tile->_Set(0, 6, each.kind);
        mag->tile->Load__End();
        EXPECT_EQ(world.draw(0, 6, front), Names{each.name});
        // The sprite must not be mirrored, or a name ending in Left would show the opposite side.
        EXPECT_GT(_Tile.tiles[each.kind].sprite.scale.x, 0) << each.name;
    }
    // Boarding sets the cell's state, which on a track is its shape.
    EXPECT_TRUE(_Tile.tiles[line.station].interacts[_Tile::interact.tourist_Train]);
    EXPECT_FALSE(_Tile.tiles[line.track].interacts[_Tile::interact.tourist_Train]);
}

// A tile id must yield both the stand and the colour number. The same colour keeps its number on
// another stand: golden is 0 on the column and on the yellow ball. A trumpet without a stand
// counts as loose.
TEST(Stage, ATrumpetIsKnownOnEveryStand) {
    constexpr auto& stands = id.stage.hide.trumpet.stand;
    constexpr int cases[][3] = {
        {id.stage.trumpet.stand._column.trumpet.golden, Trumpet::column, 0},
        {stands._column.trumpet.silver, Trumpet::column, 1},
        {stands._ball_Yellow.trumpet.golden, Trumpet::ball_Yellow, 0},
        {stands._rocket.trumpet.black__Red, Trumpet::rocket, 16},
        {id.stage.hide.trumpet.left.red, Trumpet::loose, 4},
    };
    for (const auto& [kind, stand, color] : cases) {
        EXPECT_EQ(Trumpet::of(kind).stand, stand);
        EXPECT_EQ(Trumpet::of(kind).color, color);
    }
}

TEST(Stage, EveryHitOfADrumKitLooksItsOwn) {
    Shown_World world;
    pictures();
    constexpr auto& piece = Block__State::_id.drum_Kit;
    mag->tile->_Set(5, 6, id.stage.drum_Kit.orange_A);
    // Overwrites the cell's state with a hit and a step, redraws, and takes the third name, so the
    // kit must paint at least three sprites. The name must also belong to a picture, not merely be
    // well formed.
    const auto skins = [&](int hit, int step) {
        mag->tile->State__Edit(5, 6, front) = {.id = hit, .step = step};
        const std::string name = world.draw(5, 6, front)[2];
        EXPECT_TRUE(picture(picture_id(name))) << name;
        return name;
    };
    EXPECT_EQ(skins(piece.hi_Hats, 3), "Tile_Drum_Kit_Front_3_2");
    EXPECT_EQ(skins(piece.crash, 0), "Tile_Drum_Kit_Front_1");
    // A step of -1 means that the hit is over, so the still picture comes back, while step 0 of
    // the same hit already shows Front_1.
    EXPECT_EQ(skins(piece.crash, -1), "Tile_Drum_Kit_Front_Static");
    EXPECT_EQ(skins(piece.floor, 0), "Tile_Drum_Kit_Front_5");
    EXPECT_EQ(skins(Block__State::_id.swing, 0), "Tile_Drum_Kit_Front_Static");
}

TEST(Signs, NothingIsLeftOfTheSignBefore) {
    Shown_World world;
    constexpr auto& signs = Text_Sign::all;
    // The label is fetched once and kept through all three signs. Emptying the container does not
    // replace it, so whatever a sign fails to set would still be there from the one before.
    const Label label = world.shown(5, 6).string_Label;
    const auto show = [&](int kind) {
        mag->tile->Init__Container();
        mag->tile->_Set(5, 6, kind);
        mag->block->_Set(_Tile::depth.text, 5, 6, mag->graphic->Position__To__Object(5, 6));
    };
    show(signs.chinese.reversal.vertical.outline.black.white.size_1);
    EXPECT_EQ(label.obj.scale(), (Vec2{-0.1f, -0.1f}));
    EXPECT_EQ(label.type().color, _Palette::white);
    EXPECT_EQ(label.type().outline, _Palette::black);

    show(signs.common.reversal.horizontal.bold.brown_B._5.size_4);
    // The first sign left both axes negative, so this one has to turn y positive again while x
    // stays mirrored.
    EXPECT_EQ(label.obj.scale(), (Vec2{-0.47f, 0.47f}));
    EXPECT_EQ(label.type().outline, _Palette::_brown.b._5);

    show(signs.common.rotate.left.standard.light.purple.size_2);
    EXPECT_EQ(label.obj.scale(), (Vec2{0.21f, 0.21f}));
    EXPECT_EQ(label.type().color, _Palette::_purple.light);
    // This sign has no outline, so the brown one of the sign before must be gone, which shows as
    // an alpha of 0.
    EXPECT_EQ(label.type().outline.a, 0);
}

TEST(Icons, AnAnimalHasItsCoat) {
    Shown_World world;
    constexpr auto& animal = id.nature.animal;
    // Paints the icon straight into the shown cell, without setting a tile. The cell is used again
    // and again, and the comparison with a single name also proves that no sprite of the previous
    // animal remains.
    const auto icon = [&](int kind) {
        mag->block->Slot(kind, world.shown(5, 6));
        return world.names(5, 6, front);
    };
    EXPECT_EQ(icon(animal.deer.antler_L.black), Names{"Objects_Slot_Deer_27"});
    EXPECT_EQ(icon(animal.bat._color.grey__Pink), Names{"Objects_Slot_Bat_27"});
    EXPECT_EQ(icon(animal.spider.body_Blk_Red4__Eye_Blk), Names{"Objects_Slot_Spider_12"});

    mag->block->Marker(animal.sheep.black, world.shown(5, 6), _Palette::red);
    EXPECT_EQ(world.names(5, 6, front), Names{"Objects_Slot_Sheep_9"});
}
