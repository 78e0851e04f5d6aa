/*
 * Puts five large pictures on the pages, tidies these, and compares a screenshot from before with
 * one from after.
 */
#include "engine/drawing.h"
#include "engine/passing_picture.h"
#include "tests/ui/fixture.h"

namespace {

struct Full_Pages : In_World {};

Picture red(int size) {
    Picture made(size, size);
    made.box(0, 0, size, size, 0xFFFF0000);
    return made;
}

TEST_F(Full_Pages, AreGivenBackAndNothingThatIsSeenChanges) {
    camera(Layer::world).active = false;
    picture_replace("Test_Photo", red(20));
    sprite(camera(Layer::ui).obj, "Test_Photo", {.depth = 900});
    label(camera(Layer::ui).obj, "In our own font", {.y = 30, .depth = 900});
    static int made = 0;
    // Each call makes a picture one pixel larger, so the size tells which call it came from: the
    // five names take 1501 to 1505, and 1506 at the end proves that the first was given back and
    // made again.
    recipe("Test_Large_", [](std::string_view) { return red(1500 + ++made); });
    for (const char* name : {"Test_Large_1", "Test_Large_2", "Test_Large_3", "Test_Large_4", "Test_Large_5"})
        placed(picture_id(name));
    const Picture before = screenshot();

    pictures_tidy();
    const Picture after = screenshot();
    int changed = 0;
    for (std::size_t i = 0; i < after.pixels.size(); ++i) changed += after.pixels[i] != before.pixels[i];
    EXPECT_LT(changed, 100);  // what is shrunk or stretched rounds by its place on the page
    EXPECT_EQ(picture(picture_id("Test_Photo")).width, 20);
    EXPECT_EQ(placed(picture_id("Test_Large_1")).width, 1506);
    picture_replace("Test_Photo", {});
    camera(Layer::world).active = true;
}

}  // namespace
