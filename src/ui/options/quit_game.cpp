#include "ui/options/quit_game.h"

#include "audio/sound_manager.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/state_ids.h"
#include "engine/frame.h"
#include "progress/tutorial.h"
#include "ui/building/photo.h"
#include "ui/kit/dialog.h"
#include "ui/kit/menu.h"
#include "ui/kit/message.h"
#include "ui/kit/wording.h"
#include "ui/rooms/copy.h"

namespace {

using Dialog = UI__Message__Prefab;

// The question that a page has put to who closes the window.
struct {
    int state = -1, page = 0;
} asked;

bool Term__Dialog() { return live<Dialog> && live<Dialog>->yes.shown(); }

// Each page is left as by the back key, so it keeps or asks here what it keeps or asks there. One that asks the same
// again wants an answer.
bool Pages__Ask() {
    constexpr int most = 20;  // some don't let go
    int question = -1, page = -1;
    for (int i = 0; i < most && Main.state != _State.gameplay.active; ++i) {
        if (!Term__Dialog()) {
            page = Main.state;
        } else if (std::exchange(question, Main.state) == Main.state) {
            const bool offer = live<Dialog>->roots[Dialog::_type.unlock].shown();  // may lead on to other pages
            if (!offer) asked = {question, page};
            return true;
        }
        const Screen* const screen = screen_of(Main.state);
        if (!screen || !screen->back) return false;
        screen->back();
    }
    if (Main.state != _State.gameplay.active) UI__Menu::Close();
    return false;
}

void Stay() {
    if (mag->Term__Tutorial()) mag->_tutorial->Message__Off();
    UI__Message::Disable(_State.gameplay.active, false);
    mag->sound->Tap();
}

// A last word about the world needs the question's place.
void Leave() {
    Stay();
    quit();
}

}  // namespace

void UI__Gameplay__Quit_Game::Confirm() {
    if (mag->Term__Tutorial()) mag->_tutorial->Message__On();
    constexpr auto& text = text_Row.quit_Game.confirm;
    UI__Message::Confirm(_State.gameplay.quit_Game__Confirm, wording(text.title), wording(text.content));
}

// Who is asked what stood there already means it.
bool UI__Gameplay__Quit_Game::Closing() {
    if (!mag) return false;
    UI__Gameplay__Photo::Keep();
    const int before = Main.state;
    if (Pages__Ask()) {
        if (Main.state != before) return true;
        UI__Menu::Close();
    }
    return Main.state == _State.gameplay.active && Room_Copy::Ask__Closing() && Main.state != before;
}

void UI__Gameplay__Quit_Game::_Update() {
    if (asked.state < 0 || Main.state == asked.state) return;
    const bool stays = Main.state == asked.page;
    asked.state = -1;
    if (!stays) quit();
}

const Listed_Screen quit_game =
    question_screen(_State.gameplay.quit_Game__Confirm, {.yes = Leave, .no = Stay, .outside = Stay});
