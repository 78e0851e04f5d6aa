#include "ui/options/quit_game.h"

#include "character/actor.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/state_ids.h"
#include "engine/frame.h"
#include "net/multiplayer.h"
#include "progress/tutorial.h"
#include "ui/building/photo.h"
#include "ui/kit/dialog.h"
#include "ui/kit/menu.h"
#include "ui/kit/message.h"
#include "ui/kit/wording.h"
#include "ui/rooms/copy.h"

namespace {

using Dialog = UI__Message__Prefab;

// What the last closing of the window waits for: the answer to its question, or the end of what can't be left.
struct {
    int state = -1, page = -1;
    bool goes_On = false;  // once that is over, the game closes, unless it has led back to the page
} awaited;

bool Term__Dialog() { return live<Dialog> && live<Dialog>->yes.shown(); }

bool Term__Company() {
    return mag->multi->Term__Status__Server() && mag->multi->Term__Enter__Creator() && !guests().empty();
}

// Friends, or a copy of his world that nobody else keeps, depend on what he will answer.
bool Term__Room__Asks() { return mag->multi->Term__Copy__Own() || Term__Company(); }

// Who leaves friends reads what becomes of them in place of the greeting.
std::string Content() {
    const std::string alone = wording(text_Row.quit_Game.confirm.content);
    if (!Term__Company()) return alone;
    const std::string company = wording(text_Row.network.multiplayer.common.menu.disconnect.confirm.content.company);
    return alone.substr(0, alone.find('\n')) + "\n" + company.substr(company.find('\n') + 1);
}

// Each page is left as by the back key, so it keeps or asks here what it keeps or asks there. One that asks the same
// again wants an answer. True: the game has to wait.
bool Pages__Stay(int Asked) {
    constexpr int most = 20;  // some don't let go
    int question = -1, page = -1;
    for (int i = 0; i < most && Main.state != _State.gameplay.active; ++i) {
        if (!Term__Dialog()) {
            page = Main.state;
        } else if (std::exchange(question, Main.state) == Main.state) {
            if (question == Asked) break;
            const bool offer = live<Dialog>->roots[Dialog::_type.unlock].shown();  // may lead on to other pages
            awaited = {question, page, !offer};
            return true;
        }
        const Screen* const screen = screen_of(Main.state);
        if (!screen || (!screen->back && !Term__Room__Asks())) return false;
        if (!screen->back) {
            awaited = {.state = Main.state, .goes_On = true};
            return true;
        }
        screen->back();
    }
    if (Main.state != _State.gameplay.active) UI__Menu::Close();
    return false;
}

// A last word about the world needs the question's place.
void Leave() {
    UI__Message::Back();
    if (Term__Company()) mag->multi->Leave(quit);
    else quit();
}

}  // namespace

void UI__Gameplay__Quit_Game::Confirm() {
    if (mag->Term__Tutorial()) mag->_tutorial->Message__On();
    UI__Message::Confirm(_State.gameplay.quit_Game__Confirm, wording(text_Row.quit_Game.confirm.title), Content());
}

// Who closes it once more while that stands which the last closing has asked means it.
bool UI__Gameplay__Quit_Game::Closing() {
    if (!mag) return false;
    UI__Gameplay__Photo::Keep();
    const int asked = std::exchange(awaited.state, -1);
    if (Pages__Stay(asked)) return true;
    if (Main.state != _State.gameplay.active) return false;
    if (Term__Company()) Confirm();
    else if (!Room_Copy::Ask(quit)) return false;
    if (Main.state == asked) return false;
    awaited = {.state = Main.state};  // its answers lead out by themselves
    return true;
}

void UI__Gameplay__Quit_Game::_Update() {
    if (awaited.state < 0 || Main.state == awaited.state) return;
    const bool leaves = awaited.goes_On && Main.state != awaited.page;
    awaited.state = -1;
    if (leaves) quit();
}

const Listed_Screen quit_game =
    question_screen(_State.gameplay.quit_Game__Confirm, {.yes = Leave, .outside = UI__Message::Back});
