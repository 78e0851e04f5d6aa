/*
 * Checks the parts of the engine that the game builds on: the tree of objects, text and numbers,
 * tables, curves, random numbers, the store, the data folder and labels. Each test makes what it
 * needs by itself, and the one that changes ability().data puts it back at the end.
 */
#include <gtest/gtest.h>
#include <unistd.h>

#include "engine/ability.h"
#include "engine/engine.h"
#include "engine/outside.h"
#include "tests/environment.h"

TEST(Objects, KeepWhatWasSetAndFindEachOther) {
    const Obj arm = object({}, {.x = 10, .y = 5, .angle = 90, .scale = {-2, 2}});
    const Obj hand = object(arm, {.x = 3});
    EXPECT_EQ(arm.angle(), 90);
    EXPECT_EQ(arm.scale(), (Vec2{-2, 2}));
    // The 3 is scaled by -2 to -6, turned by 90 degrees to (0, -6) and moved by (10, 5), which
    // gives (10, -1).
    const Vec2 world = hand.in({});
    EXPECT_NEAR(world.x, 10, 1e-4);
    EXPECT_NEAR(world.y, -1, 1e-4);

    const Obj other = object({}, {.x = -7, .angle = 30, .scale = {3, 3}});
    const Vec2 tip = hand.in({}, {1, 1});
    // A new parent leaves the object where it is in the world, so its own place, angle and scale
    // have to change. With true it gives up its place and sits at the origin of the parent.
    hand.parent(other);
    EXPECT_NEAR(hand.in({}).x, world.x, 1e-3);
    EXPECT_NEAR(hand.in({}).y, world.y, 1e-3);
    hand.parent(arm);
    EXPECT_NEAR(hand.in({}, {1, 1}).x, tip.x, 1e-3);
    hand.parent(other, true);
    EXPECT_EQ(hand.at(), Vec2{});
}

struct Page {
    Obj obj;
    int* ended;
    ~Page() { ++*ended; }
};

TEST(Objects, ReadAsMissingOnceDestroyed) {
    static int ended = 0;  // read once more when the scene goes
    Page& page = make<Page>({});
    page.ended = &ended;
    const Ref<Page> held = page;
    const Sprite face = sprite(page.obj, "Nothing", {.width = 4});
    page.obj.destroy();
    // Destroying twice is allowed. The page can still be used here, as its destructor has not run
    // yet.
    page.obj.destroy();
    EXPECT_FALSE(held);
    EXPECT_FALSE(face);
    EXPECT_EQ(ended, 0);  // it may still be running
    // Changing something destroyed does nothing, and reading it gives 0.
    face.size(9, 9);
    EXPECT_EQ(face.width(), 0);
    EXPECT_FALSE(object(page.obj) == page.obj);
}

TEST(Text, CountAsPeersDo) {
    const std::string text = "aé漢😀b";
    // Counts units of UTF-16, in which the emoji takes two and each other letter one. A cut at 4
    // would split it, so only three units remain.
    EXPECT_EQ(length16(text), 6);
    EXPECT_EQ(cut16(text, 4), "aé漢");  // never half a letter
    EXPECT_EQ(drop16(text, 5), "b");
    // The empty piece in the middle counts too.
    EXPECT_EQ(split("a¦¦b", "¦").size(), 3u);
}

TEST(Text, NumbersAreWholeOrNone) {
    int value = 7;
    EXPECT_TRUE(parse(" -12 ", value));
    EXPECT_EQ(value, -12);
    for (const char* bad : {"", "12a", "+-1", "99999999999", "1.5"}) {
        EXPECT_FALSE(parse(bad, value)) << bad;
        // A failed parse sets the value to 0 and does not keep the -12.
        EXPECT_EQ(value, 0);
    }
    float real = 0;
    EXPECT_TRUE(parse("2.5", real));
    EXPECT_FALSE(parse("nan", real));
    EXPECT_EQ(number(0.1f), "0.1");
}

TEST(Tables, SurviveLineEndsAndMoves) {
    Table table("head,er\r\na,b\r\n,\r\nlast,1\r\n", 1, ',');
    // Everything is read from the moved table, so its cells must not depend on where the first one
    // stood.
    Table moved = std::move(table);
    EXPECT_EQ(moved.rows(), 3);
    EXPECT_EQ(moved.cell(0, 1), "b");
    // A lone comma is a row of two empty cells, while the last line end adds no row. Cells beyond
    // the table read as empty.
    EXPECT_EQ(moved.row(1).size(), 2u);
    EXPECT_EQ(moved.cell(2, 1), "1");
    EXPECT_EQ(moved.cell(3, 0), "");
    EXPECT_EQ(moved.cell(0, 9), "");
}

TEST(Curves, HoldTheirEnds) {
    const Curve line = Curve::line(2, 10, 20), soft{{0, 0}, {1, 1}, {2, 0}};
    EXPECT_EQ(line.at(-1), 10);
    // A quarter of the way from 0 to 2, so 10 + 10 / 4.
    EXPECT_EQ(line.at(0.5f), 12.5f);
    EXPECT_EQ(line.at(3), 20);
    EXPECT_EQ(soft.at(0.5f), 0.5f);
    // The curve is level at its keys: 3t² - 2t³ gives 0.15625 for a quarter, less than a straight
    // line.
    EXPECT_EQ(soft.at(0.25f), 0.15625f);
    EXPECT_EQ(Curve().at(1), 0);
}

TEST(Random, ExcludesTheUpperWholeNumber) {
    // The same numbers in each run, so the check below that all three values occur cannot fail by
    // chance.
    random_seed(3);
    bool seen[3]{};
    for (int i = 0; i < 200; ++i) {
        const int value = random_int(-1, 2);
        ASSERT_TRUE(value >= -1 && value < 2);
        seen[value + 1] = true;
        const float real = random_float(2, 3);
        ASSERT_TRUE(real >= 2 && real <= 3);
    }
    EXPECT_TRUE(seen[0] && seen[1] && seen[2]);
    // An empty range gives its lower end.
    EXPECT_EQ(random_int(4, 4), 4);
}

TEST(Store, KeepsKindsOverARestart) {
    const std::string folder = testing::TempDir() + "pimo-store-" + std::to_string(getpid());
    folder_remove(folder);
    ASSERT_TRUE(folder_make(folder));
    ASSERT_TRUE(store_open(folder + "/settings.db"));
    EXPECT_TRUE(store_set("volume", 7.0f));
    EXPECT_TRUE(store_set("count", 7));
    EXPECT_TRUE(store_set("name", "it's \"7\""));
    store_close();
    ASSERT_TRUE(store_open(folder + "/settings.db"));
    EXPECT_EQ(store_float("volume"), 7.0f);
    // A real number is not handed out as a whole one, even if it has no fraction.
    EXPECT_EQ(store_int("volume"), std::nullopt);
    EXPECT_EQ(store_int("count"), 7);
    EXPECT_EQ(store_text("name"), "it's \"7\"");
    EXPECT_FALSE(store_has("none"));
    store_close();

    // Damaged in part: better no settings than some.
    ASSERT_TRUE(store_open(folder + "/settings.db"));
    // Makes the file long enough for the damage below, which starts at byte 8192 and leaves the
    // beginning intact.
    for (int i = 0; i < 500; ++i) store_set("filler " + std::to_string(i), "some text that fills a few pages");
    store_close();
    std::string bytes = *file_read(folder + "/settings.db");
    bytes.replace(8192, 4096, 4096, 'x');
    ASSERT_TRUE(file_write(folder + "/settings.db", bytes));
    EXPECT_FALSE(store_open(folder + "/settings.db"));
    // A store that is refused must stay as it is on disk, and so must a foreign file.
    EXPECT_EQ(*file_read(folder + "/settings.db"), bytes);

    ASSERT_TRUE(file_write(folder + "/settings.db",
                           "this is no store at all, and long enough to be taken for "
                           "one............................................................."));
    EXPECT_FALSE(store_open(folder + "/settings.db"));
    EXPECT_TRUE(file_read(folder + "/settings.db")->starts_with("this is no store"));
    folder_remove(folder);
}

TEST(Desktop, IsAskedForAFolderThatIsTheSameWhereverTheGameStarts) {
    // While this is empty, the folder depends on the environment.
    const std::string data = std::exchange(ability().data, "");
    for (const char* none : {"", "data/x", "./x"}) {
        // Empty and relative values are passed over, as they would lead elsewhere with each
        // working folder.
        const Environment home("XDG_DATA_HOME", none);
        EXPECT_TRUE(data_folder().starts_with('/') && data_folder().ends_with("/.local/share/pimo")) << none;
    }
    const Environment home("XDG_DATA_HOME", "/far away");
    EXPECT_EQ(data_folder(), "/far away/pimo");
    ability().data = data;
}

TEST(Labels, MakeForeignTextSafe) {
    EXPECT_EQ(plain("a\nb\x01"), "ab");
    // This character would turn the direction of the text behind it.
    EXPECT_EQ(plain("x\u202Ey"), "xy");
    const Label name = label({}, plain("[ff0000]red"), {.font = Font::dynamic});
    const Label red = label({}, "[ff0000]red[-]", {.font = Font::dynamic});
    EXPECT_GT(name.extent().x, red.extent().x * 1.5f);  // the code is shown, not obeyed
}
