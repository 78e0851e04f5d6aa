/*
 * Tests the building blocks that the menus share: lists, paged grids with tabs, text entry,
 * pictures, fades and the pointing hand. Two small list pages defined here lead into each other
 * and serve as the ground that other pages open over and return to. Taps go through the real input
 * path, and the tests then look at the live view, the page state and the variables that the
 * callbacks write to.
 */
#include "engine/input.h"
#include "tests/ui/fixture.h"
#include "text/text_ids.h"
#include "ui/hud/gameplay.h"
#include "ui/kit/hand.h"
#include "ui/kit/list_view.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/paged_grid.h"
#include "ui/kit/picture_view.h"
#include "ui/kit/tab_row.h"
#include "ui/kit/text_entry.h"
#include "ui/manager.h"

namespace {

using Kit = In_World;
UI__Menu__Common__Object& menu_frame() { return *live<UI__Menu__Common__Object>; }
// The slot counts from the top of the page on show. With three rows to a page, slot 1 of the
// second page is row 4.
Obj line(int slot) { return live<List_View>->lines.at(slot).obj; }

// Written by the rows of both pages: a row of the first stores its number, and Mine stores -1. The
// fades count with it too, so that test sets it to 0 first.
int picked = 0;
// The two pages refer to each other, so this one is declared ahead. A const at namespace scope
// needs the extern for that.
extern const List_Page first;

const List_Page second{{
    .state = _State.option.setting.main,
    .title = text_Row.menu.setting,
    .rows =
        [] {
            // The toggle and the slider point straight at the global settings, while chosen is
            // worked out when the rows are built. The list must therefore build its rows anew
            // after a tap for the mark to appear.
            return std::vector<Row>{{.text = "Clock", .toggle = &Global.setting.ui.is_Clock},
                                    {.text = "Music", .slider = &Global.setting.sound.volume.music},
                                    {.text = "Mine", .tap = [] { picked = -1; }, .chosen = picked == -1}};
        },
    .parent = [] { first.Open(3); },
}};

const List_Page first{{
    .state = _State.option.main,
    .title = text_Row.menu.title,
    .rows =
        [] {
            std::vector<Row> rows;
            for (int i = 0; i < 6; ++i) rows.push_back({.text = "Row", .tap = [i] { picked = i; }});
            rows.push_back({.text = "More", .tap = [] { second.Open(); }});
            return rows;
        },
}};

TEST_F(Kit, AListTurnsItsPagesAndLeadsBack) {
    first.Open();
    frame();
    EXPECT_FALSE(UI__Gameplay::main_Root.shown() || live<List_View>->arrows[0].shown());
    tap(live<List_View>->arrows[1]);
    tap(line(1));
    EXPECT_EQ(picked, 4);
    // Seven rows make pages of 3, 3 and 1, so the last holds only More and has no arrow onward.
    tap(live<List_View>->arrows[1]);
    EXPECT_EQ(live<List_View>->lines.size(), 1u);
    EXPECT_FALSE(live<List_View>->arrows[1].shown());
    tap(line(0));
    ASSERT_EQ(Main.state, second.state);

    tap(line(0));
    EXPECT_FALSE(Global.setting.ui.is_Clock);
    tap(line(2));
    EXPECT_EQ(live<List_View>->rows[2].chosen, true);
    // A slider follows its finger off the bar, and is stored only when that is lifted.
    press(place(live<List_View>->lines[1].slider.obj));
    move({-5, 40});
    // This is still the old value, though the finger has already moved. The new one, 1, is written
    // on release.
    EXPECT_EQ(Global.setting.sound.volume.music, 10);
    release();
    EXPECT_EQ(Global.setting.sound.volume.music, 1);

    escape();
    EXPECT_EQ(Main.state, first.state);
    // The parent callback asks for page 3, the one with More on it, so going back ends where the
    // way in began.
    EXPECT_EQ(List_Page::Page(), 3);
    second.Open();
    // A touch outside the frame closes the menu altogether, where the back key would have gone up
    // to the parent.
    tap(Vec2{0, -58});
    EXPECT_EQ(Main.state, _State.gameplay.active);
    EXPECT_TRUE(UI__Gameplay::main_Root.shown() && !live<List_View> && !menu_frame().obj.shown());
}

// Tab T holds T00, T10, T20 …, and each of those that ends in 50 stands for a group of ten.
struct Grid_Page : In_World {
    // The first is the id that was chosen last, the second the one that the cursor marks.
    int chosen = 0, worn = 0;
    // The back key closes an open group first. Only when Group__Close finds none does the whole
    // menu close.
    const Screen screen = menu_screen(
        {.state = _State.menu.tile.main, .taps = Tab_Row::Taps(Paged_Grid::Taps()), .outside = closes, .back = [] {
             if (!live<Paged_Grid>->Group__Close()) UI__Menu::Close();
         }});

    // Fills the grid with the 76 ids of a tab, for tab 8 from 8000 to 8750, and turns to the page
    // with the id at. 0 is in no tab but the first, and leaves the grid at its start.
    static void show(int tab, int at) {
        std::vector<int> ids;
        for (int i = 0; i < 76; ++i) ids.push_back(1000 * tab + 10 * i);
        live<Paged_Grid>->Show(ids, at);
    }
    void open_at(int at) {
        const Obj root = UI__Menu::Open(screen.state, {});
        screen_lend(screen.state, screen, root);
        // For 8750 the group runs from 8750 to 8759 with 8750 as its head. Only the head is in the
        // list of ids, so the members are known through this function alone.
        const auto group = [](int id) {
            return id % 100 == 50 ? std::optional(Paged_Grid::Group{id, id + 9, id}) : std::nullopt;
        };
        // The grid has to be built before show runs, because show reaches it through live.
        Paged_Grid::Build(root, 5, 0,
                          {.group = group,
                           .draw = [](auto&, int) {},
                           .choose = [this](int id) { chosen = id; },
                           .cursor = [this] { return worn; }});
        Tab_Row::Build(root, {.count = 9, .draw = [](auto&, int) {}, .choose = [](int tab) { show(tab, 0); }})
            .Select(at / 1000);
        show(at / 1000, at);
    }
    static bool cursor_on(int slot) { return live<Paged_Grid>->slots[slot].Term__Cursor(); }
};

TEST_F(Grid_Page, PagesGroupsAndTabs) {
    // A member of the last group of all is found by its head.
    worn = 8757;
    open_at(worn);
    auto& grid = *live<Paged_Grid>;
    // Nine tabs stand seven to a page, so tab 8 is the second and last on page 2, and slot 2 is
    // empty.
    EXPECT_EQ(live<Tab_Row>->pager.current, 2);
    EXPECT_FALSE(live<Tab_Row>->slots[2].obj.shown());
    // Ten ids fit on a page. 8750 is number 75 counted from 0, which puts it in slot 5 of page 8,
    // the last one filled. The cursor marks it for its member 8757.
    EXPECT_EQ(grid.pager.current, 8);
    EXPECT_TRUE(cursor_on(5) && !cursor_on(4) && !grid.slots[6].obj.shown());

    // Tapping a head opens the group without choosing anything. Inside, slot 7 is 8757.
    tap(grid.slots[5].obj);
    EXPECT_EQ(chosen, 0);
    EXPECT_TRUE(cursor_on(7) && !cursor_on(0));
    tap(grid.slots[3].obj);
    EXPECT_EQ(chosen, 8753);
    // With a group open, the cross closes only the group, and the grid is back on the page it came
    // from.
    tap(menu_frame().close__Root);
    EXPECT_EQ(grid.pager.current, 8);

    // The double arrow goes back five pages, from 8 to 3, and then stops at 1.
    for (const int page : {3, 1}) {
        tap(menu_frame().item__Page__Button__Double__Roots[0]);
        EXPECT_EQ(grid.pager.current, page);
    }
    tap(live<Tab_Row>->arrows[0]);
    tap(live<Tab_Row>->slots[2].obj);
    tap(grid.arrows[1]);
    tap(grid.slots[1].obj);
    // Tab 2, page 2, slot 1 is number 11 of the list: 2000 + 10 * 11.
    EXPECT_EQ(chosen, 2110);
    escape();
    EXPECT_EQ(Main.state, _State.gameplay.active);
}

TEST_F(Kit, ATextCountsOnlyWhenItIsDone) {
    first.Open();
    std::optional<std::string> answer;
    // Each entry starts from 1 unless an earlier text was kept. The answer is emptied first, so a
    // value in it can only come from this entry.
    const auto ask = [&](Text_Entry::Kind kind, std::string_view typed) {
        answer.reset();
        Text_Entry::Open(
            _State.option.profile.keyboard,
            {.text = "1", .limit = 6, .kind = kind, .done = [&](const std::string& text) { answer = text; }});
        type(typed);
    };
    // A text that was left by accident is there again. Only the cross throws it away.
    const auto cross = [] { tap(Vec2{78.5f, 39.5f}); };
    const std::pair<void (*)(), const char*> ways[] = {{escape, "1abc"},
                                                       {[] {
                                                            tap(Vec2{0, -58});
                                                        },
                                                        "1abc"},
                                                       {cross, "1"}};
    for (const auto& [leave, left] : ways) {
        ask(Text_Entry::plain, "ab");
        lose_Window();
        type("c");
        leave();
        EXPECT_FALSE(answer);
        EXPECT_EQ(Main.state, first.state);
        EXPECT_EQ(typing().state, Typing::off);
        ask(Text_Entry::plain, "");
        EXPECT_EQ(typing().text, left);
        // Throws away the kept text, so the next way out starts from 1 again.
        cross();
    }
    // The limit of 6 counts characters, the broken bar included: 1a¦ bc fills it, and the answer
    // then comes without the bar. Among digits the x is left out.
    const std::tuple<Text_Entry::Kind, const char*, const char*> cases[] = {{Text_Entry::plain, "a¦ bcdef", "1a bc"},
                                                                            {Text_Entry::digits, "2x3", "123"}};
    for (const auto& [kind, typed, meant] : cases) {
        ask(kind, typed);
        enter();
        EXPECT_EQ(answer, meant);
        EXPECT_EQ(Main.state, first.state);
    }

    // A letter at a time is taken back, however long it is.
    ask(Text_Entry::plain, "é中a");
    // In UTF-8 the 中 takes three bytes and the é two, and each has to go in one step. On an empty
    // text the key does nothing.
    for (const char* left : {"1é中", "1é", "1", "", ""}) {
        key(SDL_SCANCODE_BACKSPACE, SDLK_BACKSPACE);
        EXPECT_EQ(typing().text, left);
    }

    // A key that was down before does not stay down for ever.
    send({.key = {.type = SDL_KEYDOWN, .keysym = {SDL_SCANCODE_LEFT}}});
    ask(Text_Entry::plain, "");
    // The key is lifted while the text entry is open, and the game still has to hear of it.
    send({.key = {.type = SDL_KEYUP, .keysym = {SDL_SCANCODE_LEFT}}});
    enter();
    EXPECT_FALSE(input()[Key::left].keep);
}

TEST_F(Kit, ADoubleClickMarksTheOldTextButNotWhatIsBeingWritten) {
    first.Open();
    const auto open = [] {
        Text_Entry::Open(_State.option.profile.keyboard, {.text = "Amelia", .done = [](const std::string&) {}});
        frame();
    };
    const auto click = [] {
        press({0, 12});
        release();
    };
    open();
    click();
    // Half a second between them makes two single clicks, so the old text isn't marked and the
    // next letter is added at its end.
    wait(0.5f);
    click();
    type("!");
    EXPECT_EQ(typing().text, "Amelia!");
    // These two are quick enough for a double click, but something has been typed since the page
    // opened, so nothing is marked and the text goes on.
    click();
    click();
    type("?");
    EXPECT_EQ(typing().text, "Amelia!?");
    tap(Vec2{78.5f, 39.5f});  // the cross

    open();
    click();
    click();
    type("Emma");
    EXPECT_EQ(typing().text, "Emma");
    escape();
}

TEST_F(Kit, APictureAFadeAndAHand) {
    // The tighter side decides: 369 / 1920 gives a height of 207.56, cut to 207. For the square it
    // is the height, 281.
    EXPECT_EQ(UI__Texture::Fit({1920, 1080}, {369, 281}), (Vec2{369, 207}));
    EXPECT_EQ(UI__Texture::Fit({500, 500}, {369, 281}), (Vec2{281, 281}));
    first.Open();
    UI__Texture::_Start(picture_id("No_Such_Photo"), UI__Texture::photo);
    // A picture that can't be found opens no page.
    EXPECT_EQ(Main.state, first.state);
    UI__Texture::_Start(picture_id("UI_Candy"), UI__Texture::photo);
    EXPECT_EQ(Main.state, _State.menu.texture);
    escape();
    EXPECT_EQ(Main.state, first.state);

    // One fade may start the next.
    picked = 0;
    // The second fade is set from within the end of the first, so the first must not clear it when
    // its callback returns. Together they take more than 0.9 seconds and no more than 1.4.
    mag->ui->Fade_Set(UI__Manager::to_Black, 2,
                      [] { mag->ui->Fade_Set(UI__Manager::from_Black, 2, [] { ++picked; }); });
    wait(0.9f);
    EXPECT_EQ(picked, 0);
    wait(0.5f);
    EXPECT_EQ(picked, 1);

    Pointing_Hand hand;
    hand.Point(UI__Gameplay::root, {0, 40}, Pointing_Hand::down);
    // The counts add up, as the hand is not reset between them: it is looked at after 104, 111 and
    // 130 updates and swings between 40 and 34.
    for (const auto& [frames, y] : {std::pair{45 + 59, 34}, {7, 40}, {19, 34}}) {
        for (int i = 0; i < frames; ++i) hand._Update();
        EXPECT_NEAR(hand.hand.obj.at().y, y, 0.1f);
    }
}

}  // namespace
