/*
 * Compares the steps of the script with the names of their ids, and checks where the letters of a
 * text end.
 */
#include <gtest/gtest.h>

#include "engine/letters.h"
#include "progress/tutorial/script.h"
#include "progress/tutorial_ids.h"
#include "tutorial_names.h"

// A row that slipped by one would wait for the wrong thing, or for ever.
TEST(Tutorial, EachRowIsWhatItsIdSays) {
    using lessons::Step;
    for (int id = 0; id <= last_of(tutorial_Id); ++id) {
        // A name without a dot stays whole, as npos + 1 is 0.
        const std::string path = tutorial_names[id], leaf = path.substr(path.rfind('.') + 1);
        const Step::Kind kind = lessons::step_of(id).kind;
        EXPECT_EQ(leaf.starts_with("stay"), kind == Step::stay) << path;
        EXPECT_EQ(leaf.starts_with("shrink"), kind == Step::erase) << path;
        EXPECT_EQ(leaf.starts_with("interval") || leaf == "start", kind == Step::wait || kind == Step::clear) << path;
        EXPECT_TRUE(kind != Step::stay || lessons::stay_of(id).id == id) << path;
    }
}

TEST(Tutorial, TypesLettersWithTheirMarks) {
    EXPECT_EQ(letter_ends(""), std::vector{0});
    // The ends count bytes: e with its two-byte accent ends at 4, the three-byte sign at 7.
    EXPECT_EQ(letter_ends("ae\u0301你"), (std::vector{0, 1, 4, 7}));
}
