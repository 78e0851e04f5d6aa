/*
 * Checks that melody files keep an unbroken row of numbers while they are moved, copied, deleted
 * and saved. Each file holds the name it was first given, so `order` shows where its content went,
 * whatever the file is called by then. The fixture points the global melody path to a folder of
 * its own and puts it back afterwards.
 */
#include <gtest/gtest.h>

#include "core/base_constants.h"
#include "core/base_files.h"
#include "core/path.h"
#include "world/files/melody.h"

struct Melodies : testing::Test {
    const std::string before =
        std::exchange(_Path.local.melody, testing::TempDir() + "pimo-melody-" + std::to_string(::getpid()));
    Melodies() { folder_make(_Path.local.melody); }
    ~Melodies() override {
        folder_remove(_Path.local.melody);
        _Path.local.melody = before;
    }
    // Each file holds its first name.
    static void put(std::string_view name) {
        Files::File_Write_Text(_Path.local.melody + "/Melody__" + std::string(name) + ".txt", name);
    }
    static std::string order() {
        std::string all;
        for (int i = 0; i < static_cast<int>(Data__Melody::files.size()); ++i)
            all += Files::File_Read_Text(Data__Melody::File__Path(i)) + " ";
        return all;
    }
};

TEST_F(Melodies, StandInAnUnbrokenRow) {
    Data__Melody::Renumber();
    EXPECT_FALSE(Data__Melody::Term__File());
    for (const std::string_view name : {"2", "5", "0", "1", "1_", "x", "-3", "05", "1000"}) put(name);
    Data__Melody::Renumber();
    EXPECT_TRUE(Data__Melody::Term__File());
    // Equal numbers such as `05` and `5` both stay. The four names that aren't taken as numbers
    // are left out of the row but remain on the disk, which makes nine files.
    EXPECT_EQ(order(), "0 1 2 05 5 ");
    EXPECT_EQ(folder_list(_Path.local.melody).size(), 9u);
}

TEST_F(Melodies, MoveCopyAndGo) {
    for (const std::string_view name : {"1", "2", "3"}) put(name);
    Data__Melody::Renumber();
    EXPECT_FALSE(Data__Melody::File__Arrange(0, Constants::up));
    EXPECT_FALSE(Data__Melody::File__Arrange(2, Constants::down));
    EXPECT_TRUE(Data__Melody::File__Arrange(2, Constants::up));
    EXPECT_EQ(order(), "1 3 2 ");
    EXPECT_TRUE(Data__Melody::File__Arrange(0, Constants::down));
    EXPECT_EQ(order(), "3 1 2 ");
    EXPECT_TRUE(Data__Melody::File__Copy(1));
    EXPECT_EQ(order(), "3 1 1 2 ");
    EXPECT_TRUE(Data__Melody::File__Delete(0));
    // Deleting has closed the gap, so number 3 is free again; otherwise the new melody would
    // replace `2`.
    EXPECT_TRUE(Data__Melody::File__Save(3, "new"));
    Data__Melody::Renumber();
    EXPECT_EQ(order(), "1 1 2 new ");
}

// Here no path may be as long as that of the tenth.
TEST_F(Melodies, NoneIsLostWhereOneWontMove) {
    for (int i = 0; i < 10; ++i) put(std::to_string(i));
    const std::string folder = _Path.local.melody, tenth = "/Melody__10.txt";
    // Repeated slashes lead to the same folder. They bring the tenth path to PATH_MAX characters,
    // one too many with the closing zero, while `/Melody__9.txt` is one shorter and just fits.
    _Path.local.melody.append(PATH_MAX - folder.size() - tenth.size(), '/');
    Data__Melody::Renumber();
    EXPECT_FALSE(file_exists(folder + tenth));
    EXPECT_EQ(order(), "0 1 2 3 4 5 6 7 8 9 ");
    EXPECT_FALSE(Data__Melody::File__Arrange(2, Constants::up));
    EXPECT_FALSE(Data__Melody::File__Copy(1));
    _Path.local.melody = folder;
    Data__Melody::Renumber();
    EXPECT_EQ(order(), "0 1 2 3 4 5 6 7 8 9 ");
    // The row on the disk counts from 1, so ten files need number 10. That is the name which
    // couldn't be given above.
    EXPECT_TRUE(file_exists(folder + tenth));
}
