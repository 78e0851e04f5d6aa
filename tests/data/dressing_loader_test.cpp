/*
 * Checks the tables behind the clothes, faces and colours of a character, from a single row up to
 * whole outfits. The test of Table_Row feeds it cells by hand, while the others run on
 * Dressing_Tables, which calls use_wardrobe() before each of them. They compare the files with the
 * lists of leaf names, and the shared arrays such as _commons, slot_Types and _color with each
 * other. The last ones send outfits through Id_To_String and String_To_Id, whose text names each
 * item instead of giving its number.
 */
#include <gtest/gtest.h>

#include <set>

#include "body_names.h"
#include "character/dressing/color.h"
#include "character/dressing/color_ids.h"
#include "data/dressing/loader.h"
#include "engine/ability.h"
#include "engine/file.h"
#include "engine/table.h"
#include "engine/text.h"
#include "eye_color_names.h"
#include "face_names.h"
#include "foot_names.h"
#include "hair_color_names.h"
#include "handheld_names.h"
#include "hat_names.h"
#include "head_names.h"
#include "mouth_color_names.h"
#include "skin_color_names.h"
#include "tests/character/wardrobe.h"

using namespace _Dressing;

namespace {

struct Dressing_Tables : testing::Test {
    Dressing_Tables() { use_wardrobe(); }

    // Only the first id of each tab, so that a whole division into tabs is compared at once.
    static std::vector<int> tab_starts(int type) {
        std::vector<int> starts;
        for (const Slot_Types& tab : slot_Types[type]) starts.push_back(tab.start);
        return starts;
    }
};

}  // namespace

TEST(Row, ReadsFromLeftToRight) {
    // Each call takes the next cells, so the expectations below must keep the order of the row. A
    // vector and a colour take two cells, the other kinds one.
    const auto cells = split("#,x,_,2.5,no,7,Red,3,_,_,Boots,boots,_", ",");
    constexpr std::string_view kinds[] = {"Shoes", "Boots"};
    Table_Row row(0, cells);
    EXPECT_TRUE(row.flag());
    EXPECT_FALSE(row.flag());
    EXPECT_EQ(row.vector(), (Vec2{0, 2.5f}));
    // "no" is not a number and reads as 0, and the row still moves on to the 7.
    EXPECT_EQ(row.whole(), 0);
    EXPECT_EQ(row.whole(), 7);
    EXPECT_EQ(row.colour(), _Palette::_red._3);
    // Two empty cells give the colour that was passed in.
    EXPECT_EQ(row.colour(_Palette::black), _Palette::black);
    EXPECT_EQ(row.keyword(kinds), 1);
    // The result is a place in kinds. Case counts, so "boots" is unknown and gives 0, the same as
    // "Shoes" would.
    EXPECT_EQ(row.keyword(kinds), 0);
    EXPECT_EQ(row.name(), "");
    EXPECT_FALSE(row.filled());  // beyond its end there is nothing
}

TEST_F(Dressing_Tables, HaveTheirShapeAndARowForEachLeaf) {
    struct Shape {
        const char* path;
        int headers, columns, rows;
        // What column 0 must hold, indexed by the id of the row. Null where there is no list to
        // compare with.
        const char* const* leaves = nullptr;
    };
    // clang-format off
    const Shape shapes[] = {
        {"Database__Dressing__Foot", 3, 26, 225, foot_names},     {"Database__Dressing__Body", 5, 125, 976, body_names},
        {"Database__Dressing__Head", 5, 48, 92, head_names},
        {"Database__Dressing__Hat", 6, 97, _id::numbers[_type.hat], hat_names},
        {"Color/Database__Dressing__Color_Head", 2, 11, 67, skin_color_names},
        {"Color/Database__Dressing__Color_Body", 2, 11, 67, skin_color_names},
        {"Color/Database__Dressing__Color_Hair", 2, 11, 68, hair_color_names},
        {"Color/Database__Dressing__Color_Eyeball", 2, 11, 67, eye_color_names},
        {"Color/Database__Dressing__Color_Eyelid", 2, 11, 67, eye_color_names},
        {"Color/Database__Dressing__Color_Nose", 2, 11, 67, eye_color_names},
        {"Color/Database__Dressing__Color_Mouth", 2, 11, 66, mouth_color_names},
        {"Face/Database__Dressing__Face", 3, 28, 220, face_names},
        {"Face/Database__Dressing__Face__Eyes", 6, 405, 52},
        {"Face/Database__Dressing__Face__Eyes_Plus", 3, 19, 1},
        {"Face/Database__Dressing__Face__Eyes_Parts", 3, 37, 23},
        {"Face/Database__Dressing__Face__Brow", 4, 21, 8},
        {"Face/Database__Dressing__Face__Nose", 3, 21, 4},
        {"Face/Database__Dressing__Face__Face_Plus", 3, 17, 4},
        {"Face/Database__Dressing__Face__Beard", 4, 45, 2},
        {"Face/Database__Dressing__Face__Mouth", 3, 52, 23},
        {"Face/Database__Dressing__Face__Head_Parts", 3, 25, 76},
        {"Handheld/Database__Dressing__Handheld__State__Common", 5, 150, 34},
        {"Handheld/Database__Dressing__Handheld__State__Plus", 3, 57, 35},
        {"Handheld/Database__Dressing__Handheld", 4, 79, 768, handheld_names},
    };
    // clang-format on
    for (const Shape& shape : shapes) {
        SCOPED_TRACE(shape.path);
        const auto text = file_read(ability().content + "DataBase/Dressing/" + shape.path + ".csv");
        ASSERT_TRUE(text);
        EXPECT_EQ(text->find('\r'), text->npos);
        Table table(*text, shape.headers, ',');
        // Has to end the test when it fails, as the loop below takes shape.rows for the length of
        // leaves.
        ASSERT_EQ(table.rows(), shape.rows);
        for (int id = 0; id < shape.rows; ++id) {
            ASSERT_EQ(std::ssize(table.row(id)), shape.columns);
            if (!shape.leaves) continue;
            ASSERT_EQ(table.cell(id, 0), shape.leaves[id]);
        }
    }
}

TEST_F(Dressing_Tables, OfferEachItemOnceAlsoWhenLoadedAgain) {
    // Loads in steps until it returns true. Lists that grew instead of being filled anew would
    // offer ids twice and fail below.
    while (!Init__Db__Dressing::_Update()) {}
    EXPECT_EQ(tab_starts(_type.body), (std::vector{0, 582, 714}));
    EXPECT_EQ(tab_starts(_type.handheld), (std::vector{0, 29, 59, 61, 91, 378, 392}));
    for (int type = 0; type < _type.number; ++type) {
        SCOPED_TRACE(data_Keys[type]);
        // The id that has to be offered next. An item that stands for a group covers all ids up to
        // group.end: if item 5 has a group that ends at 8, the next is 9, without a group it is 6.
        int next = 0;
        for (const Slot_Types& tab : slot_Types[type]) {
            for (const int id : tab.id) {
                ASSERT_EQ(id, next);
                const Expand& group = _commons[type][id].expand;
                next = 1 + (group.enable ? group.end : id);
                // The icon of a group has to be one of its own members.
                EXPECT_TRUE(!group.enable || (id <= group.icon && group.icon < next));
            }
            // The end of a tab is its last id, not the one behind it. As next runs on into the
            // following tab, no gap may lie between two tabs.
            EXPECT_EQ(tab.end, next - 1);
        }
        EXPECT_EQ(next, _id::numbers[type]);
    }
}

TEST_F(Dressing_Tables, LockWhatHasAPriceAndGiveTheFirstOutfitFree) {
    int candies = 0;
    for (int type = 0; type < _type.number; ++type) {
        // The outfit that one starts with must not cost anything, in any type.
        EXPECT_EQ(_commons[type][Defaults()[type]].price, 0);
        for (const _Common& item : _commons[type]) {
            ASSERT_EQ(item.unlock.unlocked, item.price == 0);
            candies += item.price;
        }
    }
    // The sum over all types may lie anywhere from 1600 to 2400, so a single price can change
    // without breaking this.
    EXPECT_NEAR(candies, 2000, 400);
}

TEST_F(Dressing_Tables, NameTheHeadsOfIconsByTheirOwnWords) {
    constexpr auto& head = _id::_color.head;
    // The words are not those of the ids: "Grey,85" means head.black, and "Black,_" means
    // head.white. An id of -1 marks a pair that means no head.
    const std::pair<const char*, int> cases[] = {{"Grey,85", head.black},
                                                 {"Skin,1", head.skin._3},
                                                 {"Pink_A,0", head.pink.a._0},
                                                 {"Yellow,1", head.yellow._1},
                                                 {"Blue_Light,_", head.blue.light},
                                                 {"Black,_", head.white},
                                                 {"Yellow,4", -1},
                                                 {"Red,2_5", -1},
                                                 {"_,3", -1}};
    for (const auto& [text, id] : cases) {
        const auto cells = split(text, ",");
        Table_Row row(0, cells);
        // The back comes first, then the front. A pair without a head gives grey 30 behind white.
        const std::array expected = id < 0 ? std::array{_Palette::_grey._30, _Palette::white}
                                           : std::array{_color.heads[id]._color.back, _color.heads[id]._color.front};
        std::array<Color, 2> read;
        Head__Color(row, read);
        EXPECT_EQ(read, expected) << text;
    }
}

TEST_F(Dressing_Tables, GiveEachColourItsOwnShade) {
    const auto different = [](const auto& records, auto color) {
        std::set<std::array<float, 4>> seen;
        // A set needs an order, which an array of floats has. The cast compiles only while a
        // colour is exactly as large as four floats.
        for (const auto& record : records) seen.insert(std::bit_cast<std::array<float, 4>>(color(record)));
        // Equal colours fall together in the set, so it is smaller than the records as soon as two
        // are the same.
        return seen.size() == records.size();
    };
    EXPECT_TRUE(different(_color.heads, [](auto& head) { return head._color.front; }));
    EXPECT_TRUE(different(_color.hairs, [](auto& hair) { return hair._color.front; }));
    EXPECT_TRUE(different(_color.eyeballs, [](auto& part) { return part.color; }));
    EXPECT_TRUE(different(_color.mouths, [](auto& part) { return part.color; }));
    // Heads and bodies share their numbering: the same id has to mean the same skin, or face and
    // body would not match.
    for (std::size_t id = 0; id < _color.heads.size(); ++id)
        EXPECT_EQ(_color.heads[id]._color.front, _color.bodys[id]._color.standard) << id;
}

TEST_F(Dressing_Tables, ReadEveryOutfitAsItWasWritten) {
    // As many steps as the type with the most items needs. Shorter types start again, so each item
    // is worn at least once: with 92 heads, step 100 wears head 8.
    for (int step = 0; step < std::ranges::max(_id::numbers); ++step) {
        Outfit worn, read;
        for (int type = 0; type < _type.number; ++type) worn[type] = step % _id::numbers[type];
        String_To_Id(read, Id_To_String(worn));
        ASSERT_EQ(read, worn);
    }
    const std::string text = Id_To_String(Defaults());
    // The types are written in a fixed order, each as its name, a colon and the name of the item,
    // with commas between them.
    EXPECT_TRUE(text.starts_with("Face:"));
    EXPECT_TRUE(text.ends_with(",Color__Mouth:pink_B_1"));
}

TEST_F(Dressing_Tables, ReadWhatTheyCanOfAStrangeOutfit) {
    const std::string last = _commons[_type.head][91].data_Name;
    // Only the exact word "Head" with a known name counts. Strange parts before it and a second
    // colon behind it are passed over, but not 100000 commas: there the head stays 0.
    const std::pair<std::string, int> heads[] = {{"", 0},
                                                 {"Head", 0},
                                                 {"head:" + last, 0},
                                                 {"Heads:" + last, 0},
                                                 {",,Sky:blue,Head:nope,Head:" + last + ":more", 91},
                                                 {std::string(100000, ',').append("Head:").append(last), 0}};
    for (const auto& [text, head] : heads) {
        // What an unreadable text gives, with only the head put in its place.
        Outfit expected{0, head, 2, 0, 77, 0, 0, 0, 0, 0, 0, 0, 1}, read;
        // No item has the id -1, so a type that String_To_Id leaves untouched would be noticed.
        read.fill(-1);
        String_To_Id(read, text);
        // Cut short, as one of the texts has more than 100000 letters.
        EXPECT_EQ(read, expected) << text.substr(0, 40);
    }
}
