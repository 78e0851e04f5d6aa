/*
 * Closes the window at awkward moments: with an unsaved melody, with clothes being tried on, with
 * a guest in the room, or while a photo is taken. Each test brings the game into such a state with
 * the fixture's openers, sends the quit event or the back key, and checks which question appears,
 * where its answers lead, and whether the game is over.
 */
#include "engine/rooms.h"
#include "net/guest_manager.h"
#include "net/multiplayer.h"
#include "player/manager.h"
#include "tests/ui/fixture.h"
#include "ui/building/photo.h"
#include "ui/dressing/wardrobe.h"
#include "ui/instruments/instruments.h"
#include "ui/kit/dialog.h"
#include "ui/kit/menu.h"
#include "ui/kit/paged_grid.h"
#include "ui/melodies/editor/editor.h"
#include "ui/melodies/editor/view.h"
#include "world/files/melody.h"

namespace {

using Wardrobe = UI__Menu__Dressing__Main;
using Editor_View = UI__Menu__Melody__Compose__Editor__Object;
constexpr auto& editor = _State.menu.melody.compose.editor;
constexpr auto& dressing = _State.menu.dressing;

// The window is closed while a page lies over the world.
struct Leaving : In_World {
    // The rehearsal is switched on outside the fixture, so it is switched off here, which also
    // happens when an ASSERT ends a test early.
    ~Leaving() override { rooms_rehearse(false); }

    static void close_Window() { send({.type = SDL_QUIT}); }
    // The instrument is opened first, then the editor over it. The one note that is played is the
    // change that leaving would lose.
    static void compose() {
        UI__Gameplay__Instrument::_Start(UI__Gameplay__Instrument::piano);
        UI__Menu__Melody__Compose__Editor::_Start({});
        tap(place(live<Editor_View>->keys[Note::c]) + Vec2{0, -10});
    }
    // An earlier case may have left a menu open, so that is closed first. The guest is a copy of
    // the player under another name, and with him there the room isn't empty.
    static void open_Room() {
        UI__Menu::Close();
        rooms_rehearse(true);
        mag->multi->Created();
        auto guest = Guest__Manager::Snapshot::Of(*mag->player);
        guest.name = "7";
        mag->guest->Add(guest);
    }
    static void put_On() { tap(live<Paged_Grid>->slots[1].obj); }
    // In the fitting room clothes are only tried on, so leaving has to ask. Without that step, as
    // in the last test, they count at once.
    static void try_On() {
        Wardrobe::Dressing();
        Wardrobe::Fitting_Room();
        put_On();
    }
};

TEST_F(Leaving, WhatTheBackKeyAsksIsAskedAndNotAnsweredByASecondPress) {
    // page is where the back key leads from the question, and question is what closing the window
    // must bring up.
    const struct {
        void (*open)();
        int page, question;
    } cases[] = {
        {compose, editor.main, editor.save.close},
        {[] {
             compose();
             tap(live<Editor_View>->title.obj);
             type("Song");
         },
         editor.main, editor.save.close},
        {[] {
             compose();
             escape();  // the question stands there already, but he has not read it
         },
         editor.main, editor.save.close},
        {try_On, dressing.main, dressing.apply.confirm},
        {open_Room, _State.gameplay.active, _State.gameplay.quit_Game__Confirm},
    };
    for (const auto& [open, page, question] : cases) {
        open();
        close_Window();
        wait(0.5f);
        // Half a second after the first press, a second one must neither answer the question nor
        // end the game.
        close_Window();
        ASSERT_EQ(Main.state, question);
        escape();
        EXPECT_EQ(Main.state, page);
        wait(1);
        EXPECT_FALSE(over());
    }
    // The last case has left the room open. The first click asks, the second comes 0.6 seconds
    // later and is still too early, and the third, after 1.2 seconds, ends the game.
    for (int click = 0; click < 3; ++click) {
        EXPECT_FALSE(over());
        close_Window();
        wait(0.6f);
    }
    EXPECT_TRUE(over()) << "he has read it";
}

TEST_F(Leaving, OnlyNoGivesUpWhatAQuestionIsAbout) {
    const struct {
        void (*open)();
        int page, question, refused;
    } cases[] = {
        {compose, editor.main, editor.save.close, _State.menu.melody.compose._compose.main},
        {try_On, dressing.main, dressing.apply.confirm, dressing.menu},
    };
    for (const auto& [open, page, question, refused] : cases) {
        open();
        // The plus turns the lambda into a function pointer, so that both entries of the list have
        // one type.
        for (const auto back : {escape, +[] { tap(live<UI__Message__Prefab>->button__Close__Root); }}) {
            escape();
            ASSERT_EQ(Main.state, question);
            back();
            EXPECT_EQ(Main.state, page);
        }
        escape();
        ASSERT_EQ(Main.state, question) << "it is all still there";
        // Only now is the work given up, and the page behind it comes up instead of the page
        // itself.
        tap(live<UI__Message__Button__Prefab>->no__Root);
        EXPECT_EQ(Main.state, refused);
    }
}

TEST_F(Leaving, AsksAboutTheRoomOnceThePhotoIsTaken) {
    open_Room();
    UI__Gameplay__Photo::Take_Photo();
    wait(0.7f);
    // The photo is still under way here. The wish to close has to be kept until it is done, and
    // then it leads to the question, not straight out.
    close_Window();
    wait(2);
    EXPECT_EQ(Main.state, _State.gameplay.quit_Game__Confirm);
    EXPECT_FALSE(over());
}

TEST_F(Leaving, GoesOnOnceItIsAnswered) {
    compose();
    close_Window();
    // Yes saves the melody before the game ends, so its file must exist afterwards.
    tap(live<UI__Message__Button__Prefab>->yes__Root);
    frame();
    EXPECT_TRUE(over());
    EXPECT_TRUE(file_exists(Data__Melody::File__Path(0)));
}

TEST_F(Leaving, KeepsTheClothesOfAnOpenWardrobe) {
    // A copy, as the outfit of the player itself is about to change.
    const Outfit before = mag->player->dressing_Id;
    Wardrobe::Dressing();
    put_On();
    close_Window();
    EXPECT_TRUE(over());
    EXPECT_NE(mag->player->dressing_Id, before);
}

}  // namespace
