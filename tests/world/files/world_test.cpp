/*
 * Plays through the life of worlds on the disk: making, changing, writing, loading, replacing and
 * copying them, also after damage, a crash or changes by hand. The tests usually enter a world,
 * change tiles through `Tile__Change` or files directly, and enter again to see what came back.
 * Changes wait in memory until they are flushed, so a test that looks at files has to flush or do
 * something that writes them. The last test checks generated worlds without the disk.
 */
#include <gtest/gtest.h>

#include <fstream>

#include "tests/world/files/fixture.h"
#include "ui/hud/gameplay_parts.h"
#include "world/edit/change.h"
#include "world/files/copy.h"
#include "world/files/folder.h"
#include "world/generation/new_world.h"

struct Worlds : testing::Test, World_Files {};

static constexpr auto& id = _Tile::id;
static constexpr int stone = id.nature.element.land.plane.stone,
                     sign = id.text.string_.common.standard.standard.black.size_1;
static const std::string stone_file = "Area___nature__element__land__plane__stone";

TEST_F(Worlds, AFlatOneIsAFewSmallFiles) {
    enter_new(Data__New::terrain.plane, Data__New::geology.grass.light, 400, 200);
    EXPECT_EQ(file("Area___nature__element__land__plane__grass__light"), "0,0,400,100");
    EXPECT_EQ(file("Common___World_Size"), "400,200");
    EXPECT_EQ(file("Common___Player_Position"), "200,110");
    EXPECT_EQ(split(file("Common___Block_Slot"), ";").size(), 3u);
    // The land fills the lower half at one depth: 400 × 100 = 40000.
    EXPECT_EQ(tiles(), 40000);
    EXPECT_EQ(Data__Write::Waiting(), 0);
}

TEST_F(Worlds, WhatIsBuiltIsThereAgain) {
    enter_new(Data__New::terrain.plane, Data__New::geology.grass.light);
    ASSERT_TRUE(Tile__Change::Add(7, 60, stone));
    Data__Write::Flush();
    // Read raw, as the mark at the start of the file doesn't show in what `file` returns.
    EXPECT_EQ(*file_read(folder + stone_file + ".txt"), "\xEF\xBB\xBF"
                                                        "7,60,1,1");
    Tile__Change::Remove(7, 60, _Tile::depth.back);
    // The letter is also the separator between entries, so it only comes back if it is written in
    // another form.
    ASSERT_TRUE(Tile__Change::Add(99, 60, sign, ";"));
    // In a flat world 100 high the land takes rows 0 to 49, so this is a piece of its surface.
    Tile__Change::Remove(3, 49, _Tile::depth.back);
    ASSERT_TRUE(Tile__Change::Add(3, 49, stone));  // takes the place of land
    EXPECT_GT(Data__Write::Waiting(), 0);
    Data__Write::Flush();
    EXPECT_EQ(file(stone_file), "3,49,1,1");
    const int before = tiles();

    enter();
    EXPECT_EQ(tiles(), before);
    EXPECT_EQ(mag->tile->Id_(3, 49, _Tile::depth.back), stone);
    EXPECT_EQ(mag->tile->_string(99, 60, _Tile::depth.text), ";");
}

// A start finishes a batch whose list is there, and forgets one without.
TEST_F(Worlds, ABatchIsWholeOrNothing) {
    enter_new(Data__New::terrain.plane, Data__New::geology.stone);
    write("../precious", "mine");
    write("Area___village__campfire__red__small", "5,50,1,1");
    // Without a list first, as the listed batch changes the world. Then the stone stays at 100 ×
    // 50 and the campfire makes 5001. With the list, stone shrinks to 100 × 40 = 4000 and the
    // campfire is deleted.
    for (const bool listed : {false, true}) {
        file_write(folder + stone_file + ".txt.next", "0,0,100,40");
        if (listed)
            file_write(folder + "Batch.txt",
                       stone_file + ".txt;-Area___village__campfire__red__small.txt;-../precious.txt;../precious.txt");
        enter();
        EXPECT_EQ(tiles(), listed ? 4000 : 5001);
        EXPECT_FALSE(file_exists(folder + stone_file + ".txt.next") || file_exists(folder + "Batch.txt"));
        // The list names it both for deletion and for replacement, but a path that leads out of
        // the world's folder is not followed.
        EXPECT_TRUE(file_exists(folder + "../precious.txt"));
    }
}

TEST_F(Worlds, AFullDiskLosesNothing) {
    enter_new(Data__New::terrain.plane, Data__New::geology.stone);
    Tile__Change::Add(7, 60, stone);
    // With the folder gone, writing fails as on a full disk. `folder` ends in a slash, which has
    // to go before the new ending is added.
    std::filesystem::rename(folder, folder.substr(0, folder.size() - 1) + "~");
    EXPECT_FALSE(Data__Copy::New());  // no other world takes its place now
    EXPECT_FALSE(Data__New::is_Wanted);
    // The failed attempt must leave the change in the queue; the flush after the folder's return
    // writes it.
    EXPECT_EQ(Data__Write::Waiting(), 1);
    EXPECT_TRUE(Data__Write::Try_Warn());  // the player hears what closing would cost, and closes again
    EXPECT_FALSE(Data__Write::Try_Warn());
    std::filesystem::rename(folder.substr(0, folder.size() - 1) + "~", folder);
    EXPECT_TRUE(Data__Write::Flush());
    EXPECT_EQ(file(stone_file), "0,0,100,50;7,60,1,1");
}

TEST_F(Worlds, OfADamagedFileTheRestIsRead) {
    enter_new(Data__New::terrain.plane, Data__New::geology.grass.light);
    // The first two entries are good. The third has a letter in a number, the fourth would cover
    // the others, and the last is cut off. So 10 stones come on top of 5000 tiles of land.
    write(stone_file, "0,60,5,1;0,61,5,1;0,6x,5,1;0,0,100,100;0,62,");
    write("Area___nature__animal__sparrow__brown", "5,60,1;6,60,-1");
    write("Area___village__campfire__red__small", "noise");
    write("Common___Player_Position", "12");
    write("Common___Weather", "wet");
    enter();
    EXPECT_EQ(tiles(), 5010);
    EXPECT_EQ(file(stone_file), "0,60,5,1;0,61,5,1");
    EXPECT_TRUE(file(stone_file + ".txt.bad").empty() && file_exists(folder + stone_file + ".txt.bad"));
    EXPECT_FALSE(file_exists(folder + "Area___village__campfire__red__small.txt"));
    // Nothing in it could be read, so no file remains under the old name, but its content is kept
    // aside.
    EXPECT_TRUE(file_exists(folder + "Area___village__campfire__red__small.txt.bad"));
    EXPECT_EQ(file("Area___nature__animal__sparrow__brown"), "5,60,1;6,60,-1");
    // Half the width and half the height take the place of a position that lacks a number.
    EXPECT_EQ(file("Common___Player_Position"), "50,50");
    EXPECT_EQ(file("Common___Weather"), "0");
}

// A newer version has made them. What is built where they stand is still there when it reads them again.
TEST_F(Worlds, UnknownBlocksStay) {
    enter_new(Data__New::terrain.plane, Data__New::geology.grass.light);
    write("Area___no__such__tile", "0,60,5,1");
    write("State___no__such__tile", "3,60,1,1");
    enter();
    // The unknown tiles are not in the grid, so the cell counts as free and can be built on.
    EXPECT_EQ(tiles(), 5000);
    ASSERT_TRUE(Tile__Change::Add(3, 60, stone));
    Data__Write::Flush();
    // The new stone cuts its cell out of the unknown run: of 0 to 4, 0 to 2 and 4 are left. The
    // state at that cell stays as it was.
    EXPECT_EQ(file("Area___no__such__tile"), "0,60,3,1;4,60,1,1");
    EXPECT_EQ(file("State___no__such__tile"), "3,60,1,1");
}

// Its size is a file of a few bytes.
TEST_F(Worlds, AWorldWithoutItsSizeIsWhole) {
    for (const int height : {100, 200, 300})
        for (const int terrain : {Data__New::terrain.plane, Data__New::terrain.nature}) {
            enter_new(terrain, Data__New::geology.grass.light, 2 * height, height);
            const int before = tiles();
            file_remove(folder + "Common___World_Size.txt");
            enter();
            // The size is found again from what the other files hold, and written anew.
            EXPECT_EQ(file("Common___World_Size"), joined({2 * height, height}));
            EXPECT_EQ(tiles(), before);
        }
    write("Common___World_Size", "700,400");  // a newer version has larger ones
    enter();
    EXPECT_FALSE(mag->data->init_Is_Data);
}

// Whatever the reason for a new world was, what has been built is somewhere.
TEST_F(Worlds, OneThatIsReplacedIsKept) {
    const std::string worlds = _Path.local._creation.world, own = _Path.local._creation._world.auto_Save;
    // The stone is set after the new world is there, so it is the following call that replaces it.
    // Desert and snow leave the stone file to what was built.
    const auto next = [&](int geology, int x = -1) {
        enter_new(Data__New::terrain.plane, geology);
        if (x >= 0) Tile__Change::Add(x, 60, stone);
    };
    // Counts the folders beside the one that is played.
    const auto others = [&] { return folder_list(worlds).size() - 1; };
    constexpr auto& geology = Data__New::geology;
    next(geology.stone);
    next(geology.desert, 7);
    EXPECT_EQ(others(), 0u);  // nothing was the player's
    next(geology.snow);
    // The stone was never flushed here, so replacing a world has to write its waiting changes
    // before it puts it aside.
    EXPECT_EQ(Files::File_Read_Text(own + ".1/" + stone_file + ".txt"), "7,60,1,1");

    // A slot that holds it is enough, wherever its animals have gone since; not one in which something was built.
    for (const int x : {8, 9}) {
        next(geology.desert, x);
        Data__Write::Flush();
        write("Area___nature__animal__sparrow__brown", "5,60,1");
        folder_remove(worlds + "/3");
        std::filesystem::copy(own, worlds + "/3");
        write("Area___nature__animal__sparrow__brown", "6,60,1");
        // For 8, slot 3 differs only in where a bird is, so no further copy is made: number 1 and
        // the slot are 2. For 9, a stone was added after the slot was filled, so the world is kept
        // as well: 3.
        if (x == 9) Tile__Change::Add(1, 60, stone);
        next(geology.snow);
        EXPECT_EQ(others(), x == 8 ? 2u : 3u);
    }

    // The latest is number 1, and there are ten.
    for (int x = 10; x < 22; ++x) next(geology.desert, x);
    next(geology.desert);
    EXPECT_EQ(others(), 11u);
    EXPECT_EQ(Files::File_Read_Text(own + ".1/" + stone_file + ".txt"), "21,60,1,1");
    EXPECT_EQ(Files::File_Read_Text(own + ".10/" + stone_file + ".txt"), "12,60,1,1");

    // One that nobody wanted to replace stays for good.
    next(geology.desert, 7);
    Global.world.is_Repair = true;
    enter();
    EXPECT_EQ(mag->tile->_world_Size.width, 400);
    // One more than before: the world put aside for a repair didn't push out one of the ten.
    EXPECT_EQ(others(), 12u);

    // Cut off between the two renamings.
    file_rename(own, own + ".~ready");
    folder_make(own + ".~new");
    enter();
    EXPECT_EQ(others(), 12u);
    EXPECT_TRUE(mag->data->init_Is_Data);
}

// He brings worlds back by hand, and puts others aside.
TEST_F(Worlds, WhatThePlayerDoesInTheirFolderIsSafe) {
    const std::string worlds = _Path.local._creation.world, own = _Path.local._creation._world.auto_Save;
    const auto next = [](int geology = Data__New::geology.stone) { enter_new(Data__New::terrain.plane, geology); };
    const auto house = [](const std::string& world) {
        folder_make(world);
        // Made land is `0,0,100,50`, just as many characters, so a comparison of file sizes alone
        // wouldn't notice the difference.
        Files::File_Write_Text(world + "/" + stone_file + ".txt", "0,5,100,50");  // as long as what is made there
    };
    const auto stands = [&](const std::string& world) {
        return Files::File_Read_Text(worlds + "/" + world + "/" + stone_file + ".txt") == "0,5,100,50";
    };

    next();
    house(own);  // copied over what nobody had changed
    next();
    EXPECT_TRUE(stands("Auto_Save.1"));

    house(own + "/Mine");  // moved into it, as there was one of that name
    next();
    EXPECT_TRUE(stands("Auto_Save.1/Mine"));
    // Ten more worlds are put aside, which moves number 1 past number 10. It must still exist, so
    // the search goes through the names instead of expecting a certain number.
    for (int i = 0; i < 10; ++i) {  // until it is the oldest
        Tile__Change::Add(i, 60, stone);
        next();
    }
    const auto names = folder_list(worlds);
    EXPECT_TRUE(std::ranges::any_of(names, [&](const std::string& name) { return stands(name + "/Mine"); }));

    next();
    file_rename(own, worlds + "/5");  // he likes the landscape
    next();
    // What stands in slot 5 came by renaming, not by saving. Writing to the slot must put it aside
    // as `5.1`, though nothing was built in it.
    ASSERT_TRUE(World_Folder::Copy(own, worlds + "/5", {}, World_Folder::waits));
    EXPECT_TRUE(folder_exists(worlds + "/5.1"));

    // These endings look like those of temporary folders, but the names are the player's own, so a
    // start may not clear them away.
    for (const std::string name : {"Auto_Save.old", "7.new", "My house.ready"}) house(worlds + "/" + name);
    file_rename(own, own + ".ready");  // by an earlier version, as it was killed
    enter();
    EXPECT_TRUE(mag->data->init_Is_Data);
    for (const std::string name : {"Auto_Save.old", "7.new", "My house.ready"}) EXPECT_TRUE(stands(name)) << name;

    folder_remove(own);
    // Unlike the folder before, this one holds only a stone file. It has to remain under its name.
    house(own + ".ready");
    enter();
    EXPECT_TRUE(stands("Auto_Save.ready"));
}

// `cp` writes into the files that it finds.
TEST_F(Worlds, CopiesShareNoFileWithThePlayedOne) {
    const std::string own = _Path.local._creation._world.auto_Save, name = "/" + stone_file + ".txt";
    const auto copy = [&](const std::string& to, const std::string& like) {
        // `like` names an earlier copy; files that are the same there can be shared with it
        // instead of being stored twice.
        return World_Folder::Copy(own, own + to, {}, World_Folder::goes, like);
    };
    // Opening an existing file this way empties and refills it in place, so a second name for the
    // same file would show the change too.
    const auto write_into = [&](std::string_view text) { std::ofstream(own + name) << text; };
    enter_new(Data__New::terrain.plane, Data__New::geology.stone);
    const auto made = file_read(own + name);
    ASSERT_TRUE(copy("-a", "") && copy("-b", own + "-a"));
    // Sharing between two copies is wanted; only the played world must have files of its own.
    EXPECT_TRUE(std::filesystem::equivalent(own + "-a" + name, own + "-b" + name));
    write_into("0,0,100,40");
    ASSERT_TRUE(copy("-c", own + "-b"));
    EXPECT_EQ(file_read(own + "-a" + name), made);
    EXPECT_EQ(file_read(own + "-c" + name), "0,0,100,40");

    folder_remove(own);
    // The played world now shares files with `-a`. Entering it must separate them, or the write
    // below would change that copy too.
    file_rename(own + "-b", own);  // he plays on in a copy
    enter();
    write_into("0,0,100,30");
    EXPECT_EQ(file_read(own + "-a" + name), made);
}

TEST_F(Worlds, OneThatIsOlderThanTheTutorialIsPlayedOn) {
    enter_new(Data__New::terrain.plane, Data__New::geology.stone);
    Global.tutorial = {.is_Begun = false, .is_Finished = false};
    enter();
    EXPECT_TRUE(mag->data->init_Is_Data);
    // The world on the disk counts more than the flags: it is loaded, and the tutorial is taken as
    // done.
    EXPECT_TRUE(Global.tutorial.is_Finished);
}

TEST_F(Worlds, WhoLeavesTheTutorialFindsHisWorldAgain) {
    const std::string worlds = _Path.local._creation.world;
    Global.tutorial = {.is_Begun = false, .is_Finished = false};
    enter();
    EXPECT_FALSE(mag->data->init_Is_Data);
    Tile__Change::Add(7, 180, stone);
    // Nothing was flushed, so the stone is only there again if the way in writes waiting changes
    // first.
    enter();
    EXPECT_TRUE(mag->data->init_Is_Data);
    EXPECT_EQ(mag->tile->Id_(7, 180, _Tile::depth.back), stone);
    // The world was continued, not replaced, so no copy stands beside it.
    EXPECT_EQ(folder_list(worlds).size(), 1u);

    // Who plays it again wants a new one.
    Global.tutorial = {.is_Finished = true, .is_Review = true};
    enter();
    EXPECT_FALSE(mag->data->init_Is_Data);
    EXPECT_TRUE(folder_exists(worlds + "/Auto_Save.1"));
}

TEST_F(Worlds, TheToolbarComesBack) {
    enter_new(Data__New::terrain.plane, Data__New::geology.stone);
    auto& slots = UI__Gameplay__Toolbar::slots;
    const auto before = slots;
    slots[0] = {sign, "ab"};  // no letter
    slots[1] = {stone, ""};
    slots[2] = {sign, ";"};
    Data__Manager::Save__Block_Slot(0);
    Data__Write::Flush();
    // Emptied so that what is found later can only have come from the disk.
    slots = {};
    enter();
    EXPECT_EQ(slots[1].tile_id, stone);
    EXPECT_EQ(slots[2]._string, ";");
    EXPECT_EQ(slots[0].tile_id, 0);
    // The slots are static and the fixture doesn't restore them, so later tests would see these.
    slots = before;
}

TEST_F(Worlds, ASlotKeepsAWorldWhileAnotherIsPlayed) {
    enter_new(Data__New::terrain.plane, Data__New::geology.stone);
    Tile__Change::Add(7, 60, stone);  // not on the disk yet
    // The callback captures nothing, so the variable it sets must be static.
    static std::optional<bool> outcome;
    const auto done = [](void (*copy)(int, Data__Copy::Outcome), int slot) {
        // Cleared first, as the loop ends once the callback has set it; an old result would end it
        // at once.
        outcome.reset();
        copy(slot, [](bool done) { outcome = done; });
        while (!outcome) Data__Copy::_Update();
        return *outcome;
    };
    EXPECT_TRUE(done(Data__Copy::Save, 3));
    enter_new(Data__New::terrain.plane, Data__New::geology.desert);
    Tile__Change::Add(8, 60, stone);
    EXPECT_FALSE(done(Data__Copy::Load, 4));  // there is none, so this one is played on
    Tile__Change::Add(9, 60, stone);
    EXPECT_TRUE(done(Data__Copy::Load, 3));
    Tile__Change::Add(10, 60, stone);  // behind the curtain
    // The stones at 8 and 9 are in the world that was put aside; the one at 10 came after the
    // exchange and must reach neither that copy nor the loaded world.
    EXPECT_EQ(Files::File_Read_Text(_Path.local._creation._world.auto_Save + ".1/" + stone_file + ".txt"), "8,60,2,1");
    enter();
    EXPECT_EQ(mag->tile->Id_(7, 60, _Tile::depth.back), stone);
    // 5000 tiles of land and the stone at 7, which the slot got although it hadn't been flushed
    // when saving began.
    EXPECT_EQ(tiles(), 5001);
}

// The numbers for some sizes, and what must hold in every world.
TEST_F(Worlds, ANaturalOneIsWellMade) {
    const struct {
        int width, height, bottom, top, margin, min, max, range, fill, combo, low, high, trees;
    } sizes[] = {
        {100, 100, 10, 5, 15, 50, 75, 5, 3, 2, 3, 5, 4},    {300, 100, 15, 7, 22, 50, 75, 5, 3, 3, 3, 7, 4},
        {400, 200, 20, 10, 30, 50, 100, 5, 3, 4, 4, 10, 4}, {500, 200, 20, 10, 30, 62, 125, 6, 3, 5, 5, 12, 5},
        {600, 300, 20, 10, 30, 75, 150, 7, 3, 5, 6, 15, 6},
    };
    for (const auto& size : sizes) {
        // The constructor alone works out these numbers; `Make` isn't needed for them.
        const New_World world(size.width, size.height, 0);
        EXPECT_EQ((std::array{world.lake.bottom, world.lake.top, world.lake.margin, world.lake.interval.min,
                              world.lake.interval.max, world.lake.range, world.lake.fill_Offset, world.lake.combo,
                              world.mountain.height.min, world.mountain.height.max, world.tree_Combo}),
                  (std::array{size.bottom, size.top, size.margin, size.min, size.max, size.range, size.fill, size.combo,
                              size.low, size.high, size.trees}));
    }
    for (unsigned seed = 1; seed < 60; ++seed) {
        random_seed(seed);
        // Five sizes and six values of the third argument have no common factor, so 30 seeds in a
        // row meet each pair once.
        const auto& size = sizes[seed % std::size(sizes)];
        New_World world(size.width, size.height, static_cast<int>(seed % 6));
        world.Make();
        for (int x = 0; x < world.width; ++x) {
            // The row below the horizon has no holes: each column shows land or liquid there.
            ASSERT_TRUE(world.is(x, world.horizon - 1, world.land) || world.is(x, world.horizon - 1, world.liquid));
            ASSERT_TRUE(world.is(x, world.horizon - world.lake.bottom, world.land)) << "a lake without a bottom";
            ASSERT_FALSE(world.is(x, world.horizon, world.liquid));
        }
        // The stretch where the player starts must be land, without a lake.
        for (int i = 0; i < world.start_Width; ++i)
            ASSERT_TRUE(world.is(world.start + i, world.horizon - 1, world.land));
        for (const auto& animal : world.living) {
            const bool swims = in(id.nature.animal.fish, animal.kind);
            // Works in both directions: fish are in liquid, and other animals are not.
            ASSERT_EQ(world.is(animal.x, animal.y, world.liquid), swims);
            ASSERT_FALSE(world.is(animal.x, animal.y, world.land));
        }
    }
}
