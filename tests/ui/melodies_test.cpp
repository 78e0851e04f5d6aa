/*
 * Tests the melody draft by itself and then the editor that is built on it. The draft tests
 * compare its text after each edit, since the text holds the waits, notes and holds in one line.
 * Undo and redo are tried on chosen steps and on a long random run. The tests in the world tap the
 * editor's keys and buttons, and make saving fail on purpose.
 */
#include <random>

#include "core/path.h"
#include "data/melodies.h"
#include "engine/file.h"
#include "tests/ui/fixture.h"
#include "ui/instruments/instruments.h"
#include "ui/kit/dialog.h"
#include "ui/melodies/editor/editor.h"
#include "ui/melodies/editor/view.h"
#include "world/files/melody.h"

namespace {

using Draft = Melody_Draft;

Draft draft_of(const std::string& keys) { return Draft(Melody::Read("a¤120,50¤" + keys)); }

// Text puts the title and the tempo on lines of their own, so what follows the last line break is
// the keys.
std::string keys_of(const Draft& draft) {
    const std::string text = draft.Whole().Text();
    return text.substr(text.rfind('\n') + 1);
}

// Odd cursor places are keys and even ones the gaps around them: in 0:MC|40:ME, 1 is the C, 2 the
// wait of 40 and 3 the E. A note entered on a key replaces it, and one entered in a gap is put in
// there. A paste never replaces, and a cut in a gap changes nothing. Whatever comes first gets a
// wait of 0.
TEST(Melody_Draft, KeysGoWhereTheCursorIs) {
    // The clipboard holds a held A with 90 before it.
    const struct {
        char what;
        int cursor;
        const char* keys;
        int after;
    } cases[] = {
        {'g', 0, "0:MG|75:MC|40:ME", 1},
        {'g', 1, "0:MG|40:ME", 1},
        {'g', 2, "0:MC|75:MG|40:ME", 3},
        {'g', 4, "0:MC|40:ME|75:MG", 6},
        {'g', 5, "0:MC|40:ME|75:MG", 6},
        {'p', 0, "0:MA,30|75:MC|40:ME", 1},
        {'p', 1, "0:MA,30|75:MC|40:ME", 1},
        {'p', 2, "0:MC|90:MA,30|40:ME", 3},
        {'p', 3, "0:MC|90:MA,30|40:ME", 3},
        {'p', 5, "0:MC|40:ME|90:MA,30", 5},
        {'x', 1, "0:ME", 1},
        {'x', 2, "0:MC|40:ME", 2},
        {'x', 3, "0:MC", 3},
    };
    for (const auto& [what, cursor, keys, after] : cases) {
        Draft draft = draft_of("0:MC|40:ME");
        draft.cursor = cursor;
        draft.clipboard = Draft::Clip{{90}, {30, {Note::a}}};
        if (what == 'g') draft.Enter({Note::g});
        else if (what == 'p') draft.Paste();
        else draft.Cut();
        EXPECT_EQ(keys_of(draft), keys) << what << cursor;
        EXPECT_EQ(draft.cursor, after) << what << cursor;
    }
}

TEST(Melody_Draft, ARunOfStepsIsUndoneAtOnce) {
    Draft draft = draft_of("0:MC|40:ME");
    // The four steps cancel out, so the run leaves nothing to undo.
    for (const int by : {1, 1, -1, -1}) draft.Bpm__Step(by);
    EXPECT_FALSE(draft.Term__Backward());

    draft.cursor = 2;
    // 40 less 1 and less 25 would be 14, but the wait stops at 25, and a further step down is
    // refused.
    EXPECT_TRUE(draft.Time__Step(-1) && draft.Time__Step(-25));
    EXPECT_FALSE(draft.Time__Step(-1));
    // On a key the same call changes how long it is held, not the wait before it.
    draft.cursor = 3;
    draft.Time__Step(25);
    EXPECT_EQ(keys_of(draft), "0:MC|25:ME,25");
    // The first undo takes back the hold, the second both steps of the wait together, and the
    // cursor returns to where they were made.
    draft.Backward();
    draft.Backward();
    EXPECT_EQ(keys_of(draft), "0:MC|40:ME");
    EXPECT_EQ(draft.cursor, 2);
    // A new edit after an undo throws away what could have been redone.
    draft.Title__Set("b");
    EXPECT_FALSE(draft.Term__Forward());
}

TEST(Melody_Draft, AnyEditsCanBeUndoneAndRedone) {
    // The seed is fixed, so a failure comes again at the same step.
    std::mt19937 random(1);
    Draft draft;
    for (int i = 0; i < 2000; ++i) {
        const int by = random() % 2 ? 1 : -1;
        switch (random() % 9) {
            case 0: draft.Enter({static_cast<int>(random() % Note::keys), Note::middle + by}); break;
            case 1: draft.Cut(); break;
            case 2: draft.Paste(); break;
            case 3: draft.Time__Step(25 * by); break;
            case 4: draft.Bpm__Step(by); break;
            case 5: draft.Backward(); break;
            case 6: draft.Forward(); break;
            // One move in eight goes 20 places, which often leads past an end and tests that the
            // cursor stops there.
            default: draft.Move(by * (random() % 8 ? 1 : 20));
        }
        // The draft keeps an odd count, a gap on each side of every key, and a cursor from 0 up to
        // and including that count.
        ASSERT_TRUE(draft.Count() % 2 == 1 && 0 <= draft.cursor && draft.cursor <= draft.Count());
        ASSERT_EQ(Melody::Read(draft.Whole().Text()), draft.Whole());
    }
    // The run may end in the middle of its history, so everything is redone before the content is
    // copied. Undoing it all must lead back to an empty draft, and redoing it all to the copy.
    while (draft.Forward()) {}
    const Draft::Content last = draft.content;
    while (draft.Backward()) {}
    EXPECT_EQ(draft.content, Draft().content);
    while (draft.Forward()) {}
    EXPECT_EQ(draft.content, last);
}

using Melody_Menus = In_World;

TEST_F(Melody_Menus, TheSongbookFitsEveryKeyboard) {
    ASSERT_EQ(_Melody::melodys.size(), 23u);
    EXPECT_EQ(_Melody::melodys[0].price, 0);
    for (const auto& one : _Melody::melodys) {
        const Melody melody = Melody::Read(one.sheet_Music);
        // Each key has one colon in the sheet, so equal counts mean that the parser dropped none.
        EXPECT_EQ(std::ssize(melody.keys), std::ranges::count(one.sheet_Music, ':')) << one.name;
        for (const Melody::Key& key : melody.keys) EXPECT_TRUE(Note::Term__White(key.note.key)) << one.name;
    }
}

// On a slow machine the next click begins before the last one was seen to end.
TEST_F(Melody_Menus, QuickClicksOnUndoAllCount) {
    UI__Gameplay__Instrument::_Start(UI__Gameplay__Instrument::piano);
    UI__Menu__Melody__Compose__Editor::_Start({});
    const auto& view = live<UI__Menu__Melody__Compose__Editor__Object>;
    for (int i = 0; i < 4; ++i) tap(place(view->keys[Note::c]) + Vec2{0, -10});
    for (int i = 0; i < 4; ++i) {
        press(place(view->edits[view->backward].obj));
        SDL_Event up{.button = {.type = SDL_MOUSEBUTTONUP, .button = SDL_BUTTON_LEFT}};
        // The release stays in the queue until the next press runs a frame, so the end of one
        // click and the start of the next arrive together.
        SDL_PushEvent(&up);
    }
    wait(0.1f);
    // The faded sign means that nothing is left to undo: all four clicks counted.
    EXPECT_EQ(view->edits[view->backward].sign.alpha(), 0.25f);
}

TEST_F(Melody_Menus, AFailedSaveKeepsTheEditorAndItsChanges) {
    constexpr auto& state = _State.menu.melody.compose;
    UI__Gameplay__Instrument::_Start(UI__Gameplay__Instrument::piano);
    UI__Menu__Melody__Compose__Editor::_Start({});
    const auto& view = live<UI__Menu__Melody__Compose__Editor__Object>;
    for (const int key : {Note::c, Note::e, Note::g}) tap(place(view->keys[key]) + Vec2{0, -10});

    folder_remove(_Path.local.melody);
    // A file now bears the name of the folder, so no melody can be written into it.
    ASSERT_TRUE(file_write(_Path.local.melody, "in the way"));
    for (const Obj way_Out : {view->close.obj, view->test.obj}) {
        tap(way_Out);
        tap(live<UI__Message__Button__Prefab>->yes__Root);
        ASSERT_EQ(Main.state, state.editor.main);
        // The save button is still fully lit, so the changes still count as unsaved.
        EXPECT_EQ(view->save.sign.alpha(), 1);
    }

    // With the file out of the way the same melody can be saved, which shows that the failed
    // attempts lost none of its three notes.
    file_remove(_Path.local.melody);
    escape();
    tap(live<UI__Message__Button__Prefab>->yes__Root);
    EXPECT_EQ(Main.state, state._compose.main);
    EXPECT_EQ(file_read(Data__Melody::File__Path(0)), "\xEF\xBB\xBFNew melody 1¤\n120,50¤\n0:MC|75:ME|75:MG");
}

}  // namespace
