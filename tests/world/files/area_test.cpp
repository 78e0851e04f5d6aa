/*
 * Checks how lists of places, kept as text with commas inside an entry and semicolons between
 * entries, are changed, read and refused. `after` turns short notes into `Area_Change` values and
 * hands them to `changed`, so that an expected result is one string. Reading goes through
 * `read_areas`, `read_places` and `letter_text`.
 */
#include <gtest/gtest.h>

#include "world/files/area.h"

// What a file holds after some changes: "+x,y" or "-x,y" each.
static std::string after(std::string_view text, std::vector<std::string_view> changes, Form form = Form::area,
                         int width = 10) {
    std::vector<Area_Change> all;
    for (const auto one : changes) {
        const auto fields = split(one.substr(1), ",");
        int x = 0, y = 0;
        parse(fields[0], x);
        if (fields.size() > 1) parse(fields[1], y);
        // Counts what stands before the rest: a sign and two commas are 3, so `+5,2,a` gives 1 + 1
        // + 3 = 5 and leaves `a`. An object begins with its number, and its rest follows one
        // comma. Without a rest the count passes the end, where `substr` would throw.
        const std::size_t used = fields[0].size() + (form == Form::object ? 2 : fields[fields.size() > 1].size() + 3);
        all.push_back({one[0] == '+', x, y, std::string(used < one.size() ? one.substr(used) : "")});
    }
    return changed(text, form, all, width, 20);
}

TEST(Area, IsRunsInARowAndBlocksOfWholeRows) {
    // Entries are x, y, width and height. With 4,7 added, row 7 is full and joins rows 4 to 6 as
    // `0,4,10,4`; a row with a gap stays apart, and a run doesn't go on across the edge.
    const struct {
        std::string_view before, change, expected;
    } cases[] = {
        {"", "+4,6", "4,6,1,1"},
        {"3,5,4,1", "+7,5", "3,5,5,1"},
        {"3,5,4,1", "+2,5", "2,5,5,1"},
        {"0,5,3,1;4,5,2,1", "+3,5", "0,5,6,1"},
        {"0,4,10,3;0,7,4,1;5,7,5,1", "+4,7", "0,4,10,4"},
        {"0,2,10,1;0,4,4,1;5,4,5,1", "+4,4", "0,2,10,1;0,4,10,1"},
        {"0,2,10,1;6,3,1,1", "+9,3", "0,2,10,1;6,3,1,1;9,3,1,1"},
        {"0,5,1,1", "+9,5", "0,5,1,1;9,5,1,1"},
        {"0,0,10,5", "-3,2", "0,0,10,2;0,2,3,1;4,2,6,1;0,3,10,2"},
        {"0,0,10,5", "-0,0", "1,0,9,1;0,1,10,4"},
        {"2,8,1,1", "-2,8", ""},
        {"2,8,1,1;5,8,2,1", "-2,8", "5,8,2,1"},
        {"0,0,10,20", "+12,3", "0,0,10,20"},  // nothing beyond the world
    };
    for (const auto& [before, change, expected] : cases)
        EXPECT_EQ(after(before, {change}), expected) << before << ' ' << change;
}

TEST(Area, KeepsSignsByPlaceAndObjectsByNumber) {
    EXPECT_EQ(after("", {"+5,2,a", "+1,3,b", "+0,2,c", "+5,2,d", "-7,7"}, Form::sign), "0,2,c;5,2,d;1,3,b");
    EXPECT_EQ(after("4,4,1,0;6,4,1,-1", {"+4,4,0,1", "-6,4"}, Form::state), "4,4,0,1");
    // Numbers count from 0: 3 is one past the end and appends, 5 would leave a gap and is dropped,
    // and `-1` takes out the second entry.
    EXPECT_EQ(after("1,1,1;2,2,-1;3,3,1", {"+3,9,9,1", "+5,8,8,1", "-1"}, Form::object), "1,1,1;3,3,1;9,9,1");
    EXPECT_EQ(after("1,1,1", {"-0"}, Form::object), "");
}

TEST(Area, EveryLetterComesBack) {
    for (const std::string_view letter : {",", ";", "%", "é", "字", "😀", " "}) {
        const auto read = read_places("1,2,a;3,4," + letter_text(letter), Form::sign);
        ASSERT_TRUE(read && read->size() == 2) << letter;
        EXPECT_EQ(read->back().letter, letter);
    }
    for (const std::string_view none : {"", "ab", "😀a"}) EXPECT_EQ(letter_text(none), "");
}

TEST(Area, NonsenseIsRefused) {
    // The world is 10 by 20, so `9,9,2,1` ends at 11. With 2147483647 twice, x plus width doesn't
    // fit an int.
    for (const std::string_view bad : {"", "1,2,3", "1,2,x,1", "0,0,11,1", "-1,0,1,1", "0,0,0,1", "9,9,2,1",
                                       "2147483647,0,2147483647,1", "0,0,10,20;0,0,1,1"})
        EXPECT_FALSE(read_areas(bad, 10, 20)) << bad;
    for (const std::string_view bad : {"4,7", "4,7,", "4,,a", "4,7,ab"})
        EXPECT_FALSE(read_places(bad, Form::sign)) << bad;
    EXPECT_FALSE(read_places("1,1,1;2,2", Form::object));
    EXPECT_FALSE(read_places("1,1,1", Form::state));
}
