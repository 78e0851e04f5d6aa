/*
 * Checks building edits, the tile editor and the photo page inside the running game. Edit_Plan
 * works in two steps: Move, Copy or Cut returns a plan with its blocked flag, and Apply then
 * carries it out. To prove that nothing was lost, a test compares every tile id at every depth
 * with a snapshot taken earlier, often after undoing the whole record.
 */
#include "core/path.h"
#include "engine/file.h"
#include "engine/picture.h"
#include "fixture.h"
#include "ui/building/photo.h"
#include "ui/building/tile_edit.h"
#include "ui/hud/gameplay.h"
#include "world/edit/change.h"
#include "world/edit/edits.h"
#include "world/grid/manager.h"
#include "world/tiles/ids.h"

namespace {

constexpr auto& id = _Tile::id;
constexpr int stone = id.nature.element.land.plane.stone, bed = id.home.furniture.large.bed.brown_B_2.pink_A.right;

struct Building : In_World {
    // Reads only the layer that kind lies in, so id.empty here says nothing about the other depths
    // at x, y.
    static int at(int x, int y, int kind) { return mag->tile->Id_(x, y, _Tile.tiles[kind].depth); }
    static std::vector<int> world() {
        std::vector<int> ids;
        for (int x = 0; x < 100; ++x)
            for (int y = 0; y < 100; ++y)
                for (int d = 0; d < _Tile::depth.number; ++d) ids.push_back(mag->tile->Id_(x, y, d));
        return ids;
    }
    static void undo_All() {
        while (mag->edits->record.step) Tile__Record::Backward();
    }
};

TEST_F(Building, ATileThatReachesOutOfTheSelectionStaysAlsoAtTheSeam) {
    const auto size = _Tile.tiles[bed].size;
    ASSERT_GT(size.width, 1);
    Tile__Change::Add(99, 70, stone);
    Tile__Change::Add(0, 70, bed);
    const auto before = world();

    // The map is 100 wide and wraps, so columns -1 and 0 are 99 and 0. The stone lies wholly
    // inside, but the bed reaches on to column 1 and stays behind. One column further the stone
    // would land on that bed, hence blocked; at row 80 it is free.
    const Selection part{{-1, 70}, 2, size.height};
    EXPECT_TRUE(Edit_Plan::Move(part, {0, 70}).blocked);
    const Edit_Plan up = Edit_Plan::Move(part, {-1, 80});
    EXPECT_FALSE(up.blocked);
    up.Apply();
    EXPECT_EQ(at(99, 80, stone), stone);
    EXPECT_EQ(at(0, 70, bed), bed);
    undo_All();
    EXPECT_EQ(world(), before);

    // Onto its own place a block moves freely, but a copy would replace what it was made from.
    const Selection whole{{99, 70}, 1 + size.width, size.height};
    EXPECT_TRUE(Edit_Plan::Copy(whole, {100, 70}).blocked);
    const Edit_Plan step = Edit_Plan::Move(whole, {100, 70});
    EXPECT_FALSE(step.blocked);
    step.Apply();
    EXPECT_EQ(at(0, 70, stone), stone);
    EXPECT_EQ(at(1, 70, bed), bed);
    EXPECT_EQ(at(99, 70, stone), id.empty);
}

TEST_F(Building, WhatIsSwitchedOnStaysSoAndALargeEditCanBeUndone) {
    const int lamp =
        *std::ranges::find_if(_Tile::toggle.saves, [](int I) { return !_Tile.tiles[I].toggle.state.init; });
    const auto& kind = _Tile.tiles[lamp];
    Tile__Change::Add(10, 70, lamp);
    Tile__Toggle::_State(10, 70, kind.depth, 1, 0, false);
    Edit_Plan::Move({{10, 70}, kind.size.width, kind.size.height}, {30, 70}).Apply();
    EXPECT_EQ(mag->tile->Toggle_State(30, 70, kind.depth), 1);

    // Without this, undo_All would also take back the lamp and its move, and the world would not
    // match the snapshot.
    Tile__Record::Clear();
    const auto before = world();
    const Edit_Plan cut = Edit_Plan::Cut({{0, 40}, 30, 20});
    ASSERT_GT(std::ssize(cut.remove), Tile__Record::record_Number_Limit);
    cut.Apply();
    undo_All();
    EXPECT_EQ(world(), before);
}

TEST_F(Building, ALostWindowEndsTheDragAndChangesNothing) {
    const auto before = world();
    UI__Gameplay::Tile_Edit__Start();
    const auto& editor = *live<UI__Gameplay__Tile_Edit>;
    // Focus goes while the button is still down and no release follows, once with the tool the
    // editor starts with and once with tools[1].
    press({0, -14});
    move({32, -30});
    lose_Window();
    wait(0.1f);
    tap(editor.tools[1].obj);
    press({16, -14});
    move({16, 34});
    lose_Window();
    wait(0.1f);
    EXPECT_EQ(editor.ok.alpha(), 1);
    escape();
    EXPECT_EQ(Main.state, _State.gameplay.active);
    EXPECT_EQ(world(), before);
}

TEST_F(Building, APhotoLastsAsLongAsItsPageAndAFullDiskIsNoTrap) {
    const std::string& photos = _Path.local._temporary.photo;
    UI__Gameplay__Photo::Take_Photo();
    // Neither this escape nor the tap may act on the photo page, which has to be open afterwards.
    wait(2.2f);
    escape();
    tap(Vec2{0, -58});
    ASSERT_EQ(Main.state, _State.menu.photo) << "they were meant for the world";
    wait(0.4f);
    ASSERT_EQ(folder_list(photos).size(), 1u);
    EXPECT_EQ(png_read(photos + "/" + folder_list(photos)[0])->width, 2048);
    escape();
    EXPECT_FALSE(folder_exists(photos));

    // With a plain file in the folder's place nothing can be created below it, so the photo cannot
    // be stored and play has to resume.
    folder_remove(_Path.local.temporary);
    ASSERT_TRUE(file_write(_Path.local.temporary, "in the way"));
    UI__Gameplay__Photo::Take_Photo();
    wait(0.7f);
    EXPECT_EQ(Main.state, _State.gameplay.active);
    EXPECT_TRUE(UI__Gameplay::main_Root.shown());
}

}  // namespace
