#include <gtest/gtest.h>

#include "core/global.h"
#include "core/my_behaviour.h"
#include "core/palette.h"
#include "core/screen_fit.h"
#include "core/state_terms.h"
#include "data/color_cell.h"
#include "data/database.h"
#include "data/expand.h"
#include "text/text_ids.h"

using B = MyBehaviour;

namespace {

// The language of one test.
struct Language {
    explicit Language(int id) {
        Global.setting.language = id;
        B::Layout__Direction__Reset();
    }
    ~Language() {
        Global.setting.language = 0;
        B::Layout__Direction__Reset();
    }
};

}

TEST(Screens, AnswerAsTheScreensNeed) {
    EXPECT_TRUE(Term__State__UI__Gameplay__Voice(_State.gameplay.ludo));
    EXPECT_TRUE(Term__State__UI__Gameplay__Voice(_State.gameplay.easter_Egg));
    EXPECT_FALSE(Term__State__UI__Gameplay__Voice(_State.gameplay.calculator));
    EXPECT_TRUE(Term__State__World__Data__Progress(_State.option.world.delete_.progress));
    EXPECT_FALSE(Term__State__World__Data__Progress(_State.option.world.save.main));
    for (const int no_State : {-1, -70, 400}) EXPECT_FALSE(Term__State__Gameplay(no_State));
}

TEST(Timers, KeepTheRestOrStayDue) {
    float timer = 0;
    int fired = 0;
    for (int i = 0; i < 10; ++i) fired += B::Term_Timer(timer, 0.5f, 0.25f, true);
    EXPECT_EQ(fired, 5);
    EXPECT_TRUE(B::Term_Timer(timer = 0, 0.5f, 0.75f, false));
    EXPECT_TRUE(B::Term_Timer(timer, 0.5f, 0.25f, false));
    EXPECT_EQ(timer, 1);

    int step = 4;
    EXPECT_TRUE(B::Term_Timer_Step_Loop(step, 1, 4, timer, 0.5f, 0, true));
    EXPECT_EQ(step, 1);
    EXPECT_TRUE(B::Add_Loop(step = 0, 0, 9, -1, 1));
    EXPECT_EQ(step, 9);
}

TEST(Strings, SpeakAsFilesAndPeersDo) {
    std::string_view date = "20240509漢", word;
    int year = 0, month = 0, day = 0;
    for (auto [part, length] : {std::pair{&year, 4}, {&month, 2}, {&day, 2}})
        EXPECT_TRUE(B::Try_Int_Parse_Length(*part, date, length));
    EXPECT_EQ(year * 10000 + month * 100 + day, 20240509);
    EXPECT_FALSE(B::Try_Int_Parse_Length(day, date, 1));
    EXPECT_FALSE(B::Try_String_Get_Length(word, date, 2));
    EXPECT_TRUE(B::Try_String_Get_Length(word, date, 1));
    EXPECT_TRUE(date.empty());

    EXPECT_EQ(B::String_Special_Character_Remove("a ¤b¦‖\nc", true), "abc");
    EXPECT_EQ(B::String_Merge(split("a¦¦b", "¦"), "¦"), "a¦¦b");
    EXPECT_FALSE(B::String__To__Bool("true"));
    EXPECT_EQ(B::String__To__Int("12a"), 0);
}

TEST(Strings, KeepOneSpaceBetweenWords) {
    EXPECT_EQ(B::String_Title("  Anna   Lee ", 20), "Anna Lee");
    EXPECT_EQ(B::String_Title("Anna Lee", 5), "Anna");
    EXPECT_EQ(B::String_Title("   ", 20), "");
}

TEST(Arithmetic, HasTheEdgesThatCallersKnow) {
    EXPECT_EQ(B::Set_Loop(-21, 10), 9);
    EXPECT_EQ(B::Set_Loop(-1e-9f, 360.0f), 0);
    EXPECT_EQ(B::Loop_Angle(725), 5);
    for (auto [items, slots, pages] : {std::array{0, 6, 1}, {6, 6, 1}, {7, 6, 2}, {7, 0, 1}})
        EXPECT_EQ(B::Page__Max(items, slots), pages);
    EXPECT_EQ(B::Slot__To__Id(3, 6, 0), 12);
    EXPECT_NEAR(B::AngleMove(2, B::AngleMoveAngle(90)).y, 2, 1e-4);
    EXPECT_TRUE(B::Rect_Contact_Rect({0, 0}, {1, 1}, {2, 2}, {1, 1}));
    EXPECT_FALSE(B::Rect_Contact_Rect({0, 0}, Vec2{5, 1}, {0, 0}, Vec2{1, 5}));
    for (auto [value, text] : {std::pair{7, "7"}, {999999, "999,999"}, {1234567, "1,234,567"}})
        EXPECT_EQ(B::Value_Separate(value), text);
    const std::tuple<int, int, const char*> numbers[] = {
        {language_Id.german, 4193, "4.193"},        {language_Id.french, 4193, "4 193"},
        {language_Id.polish, 4193, "4193"},         {language_Id.polish, -4193, "-4193"},
        {language_Id.polish, 41930, "41 930"},      {language_Id.spanish__Spain, 1234567, "1.234.567"},
        {language_Id.hindi, 99999, "99,999"},       {language_Id.hindi, 1234567, "12,34,567"},
        {language_Id.bengali, -123456, "-1,23,456"}};
    for (auto [language, value, text] : numbers) {
        const Language in(language);
        EXPECT_EQ(B::Value_Separate(value), text);
    }
}

TEST(Arithmetic, RepairsDates) {
    using Date = std::array<int, 3>;
    for (auto [date, repaired] : {std::pair{Date{2023, 2, 29}, Date{2023, 2, 0}},
                                  {Date{2000, 2, 29}, Date{2000, 2, 29}},
                                  {Date{1900, 2, 29}, Date{1900, 2, 0}},
                                  {Date{2023, 13, 5}, Date{2023, 0, 5}},
                                  {Date{10000, 2, 29}, Date{0, 2, 29}},
                                  {Date{5, 0, -1}, Date{5, 0, 0}},
                                  {Date{0, 0, 45}, Date{0, 0, 0}}}) {
        B::Date_Check(date[0], date[1], date[2]);
        EXPECT_EQ(date, repaired);
    }
}

TEST(Layout, ReadsInTheDirectionOfTheLanguage) {
    const Label text = label({}, "", {.pivot = Pivot::top});
    B::Language_Set(text, "Play", B::setting, true);
    EXPECT_EQ(text.font(), Font::bitmap);
    EXPECT_EQ(text.type().outline.a, 0);

    const Language arabic(language_Id.arabic);
    const std::string word = "مرحبا", marked = "\u2067" + word + "\u2069";
    B::Language_Set(text, "12 %\n" + word, B::setting, true);
    EXPECT_EQ(text.font(), Font::dynamic);
    EXPECT_EQ(text.text(), "12 %\n" + marked);
    EXPECT_GT(text.type().outline.a, 0);
    EXPECT_EQ(B::String_Language_Fix("3 " + marked), "3 " + marked);  // already in order
    EXPECT_EQ(B::String_Language_Bare(marked), word);
    B::Label_Language_Pivot(text, -1, 120);
    EXPECT_EQ(text.type().pivot, Pivot::top_right);
    EXPECT_EQ(text.obj.at().x, -120);
    EXPECT_EQ(B::Layout__Page__Text(3, 10), "10 \\ 3");

    const Obj buttons[2] = {object({}), object({})}, arrows[2] = {object({}), object({})};
    B::Layout_Page_Button(buttons, arrows, 50);
    EXPECT_EQ(buttons[0].at().x, 50);
    EXPECT_EQ(arrows[0].scale().x, -1);
    EXPECT_EQ(buttons[1].at().x, -50);

    B::Language_Set(text, "Play", B::bitmap);
    EXPECT_EQ(text.font(), Font::bitmap);
    EXPECT_EQ(text.type().outline.a, 0);
}

TEST(Widgets, SpriteNamesAndFractions) {
    const Sprite face = sprite({}, "Tile_Cake");
    for (auto [step, name] : {std::pair{12, "Tile_Cake_12"}, {-1, "Tile_Cake_-1"}, {0, "Tile_Cake"}}) {
        B::Sprite_Refresh(face, "Tile_Cake", step);
        EXPECT_EQ(face.name(), name);
    }
    B::Sprite_Size(face.obj, face, {0.5f, 2.5f});
    EXPECT_EQ(face.width(), 2);
    EXPECT_EQ(face.height(), 5);
    EXPECT_EQ(face.obj.scale(), (Vec2{0.25f, 0.5f}));
}

TEST(Screen, FitsEveryWindow) {
    struct Case {
        Vec2 window;
        int width, height;
    };
    for (auto [window, width, height] : {Case{{1920, 1080}, 214, 120},
                                         {{2048, 1536}, 214, 160},
                                         {{1280, 800}, 214, 133},
                                         {{2160, 1080}, 240, 120},
                                         {{2340, 1080}, 260, 120}}) {
        _Screen::Init(window);
        EXPECT_EQ(_Screen.width, width);
        EXPECT_EQ(_Screen.height, height);
    }
    EXPECT_EQ(_Screen._anchor.width_Half, 107);
    _Screen::Init();
}

TEST(Colors, AreNamedByTwoCells) {
    const Color before = rgb(0x123456);
    struct Case {
        const char *type, *level;
        Color color;
        bool known = true;
    };
    for (const auto& [type, level, color, known] : {Case{"Orange_A", "2_5", _Palette::_orange.a._2_5},
                                                    {"Orange_B", "7", before},
                                                    {"Red", "6", _Palette::_red._6},
                                                    {"Red", "7", _Palette::red},
                                                    {"red", "3", _Palette::white, false},
                                                    {"Grey", "5", _Palette::_grey._5},
                                                    {"Grey", "50", _Palette::_grey._50},
                                                    {"Grey", "52_5", before},
                                                    {"Grey", "55", _Palette::_grey._55},
                                                    {"Grey", "95", _Palette::_grey._95},
                                                    {"Skin", "0_75", _Palette::skin},
                                                    {"Skin", "1", _Palette::_skin._1},
                                                    {"Skin", "6", _Palette::_skin._6},
                                                    {"Green_Light", "", rgb(0x00FF00)},
                                                    {"White", "_", _Palette::white},
                                                    {"_", "3", before}}) {
        Color read = before;
        EXPECT_EQ(Init__Database__Color::_Set(read, type, level), known) << type;
        EXPECT_EQ(read, color) << type << " " << level;
    }
    EXPECT_EQ(_Palette::_red._7, rgb(0x410000));
    EXPECT_EQ(_Palette::_purple._light._3, _Palette::_purple.light);
}

TEST(Tables, CellsLeaveWhatTheyDoNotGive) {
    int price = 5;
    for (auto [cell, after] : {std::pair{"_", 5}, {"free", 5}, {"2.9", 2}, {"-1.5", -1}}) {
        _Database::Price_Set(price, cell);
        EXPECT_EQ(price, after) << cell;
    }
}

TEST(Tables, GroupsOpenOutOfTheirHead) {
    // plain, head, member, member with the icon, plain, head without members
    const bool rows[][3] = {{false, false, false}, {true, false, true},  {false, true, false},
                            {false, true, true},   {false, false, true}, {true, false, false}};
    Expand items[6];
    Expand_Rows groups;
    std::vector<int> menu;
    for (int id = 0; id < 6; ++id)
        if (groups.add(id, items[id], rows[id][0], rows[id][1], rows[id][2])) menu.push_back(id);
    EXPECT_EQ(menu, (std::vector{0, 1, 4, 5}));
    EXPECT_TRUE(items[1].enable && items[1].end == 3 && items[1].icon == 3);
    EXPECT_TRUE(items[5].enable && items[5].end == 5 && items[5].icon == 5);
    EXPECT_FALSE(items[4].enable);
}
