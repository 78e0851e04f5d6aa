#include "ui/rooms/copy.h"

#include "core/main.h"
#include "core/manager.h"
#include "engine/frame.h"
#include "net/multiplayer.h"
#include "ui/kit/dialog.h"
#include "ui/kit/menu.h"
#include "ui/kit/message.h"
#include "ui/kit/slot_page.h"
#include "ui/kit/wording.h"
#include "ui/rooms/pages.h"
#include "ui/worlds/world_data.h"
#include "world/files/folder.h"
#include "world/files/manager.h"
#include "world/files/write.h"

namespace {

constexpr int asking = rooms::room_State.common.menu.disconnect.save;

std::function<void()> leave;

// On the page on which he saves the copy, so that closing that means to stay.
struct Farewell {
    Obj obj;
};

std::string Folder() { return Data__Manager::Directory__New(Data__Manager::_key.id.auto_Save); }

// The player would lose something: not all of his copy is in a slot.
bool Term__Loses() {
    return mag->multi->Term__Copy__Own() && !(Data__Write::Flush() && World_Folder::Term__Untouched(Folder()));
}

void Go() {
    mag->multi->copy = false;  // it is asked once
    leave();
}

void Save() {
    UI__Menu__World__Data::_Start(Slot_Page::save);
    page<Farewell>(Slot_Page::First_Slot());
}

}  // namespace

bool Room_Copy::Ask(std::function<void()> Leave) {
    if (!Term__Loses()) return false;
    leave = std::move(Leave);
    constexpr auto& text = rooms::room_Text.common.menu.disconnect.save;
    UI__Message::Confirm(asking, wording(text.title), wording(text.content));
    return true;
}

// A player who closes the window a second time means it.
bool Room_Copy::Ask__Closing() {
    if (!mag || Main.state == asking || !Term__Loses()) return false;
    constexpr int deepest = 10;
    for (int pages = 0; Main.state != _State.gameplay.active; ++pages) {
        const Screen* const screen = screen_of(Main.state);
        if (!screen || !screen->back || pages == deepest) return false;
        screen->back();
    }
    return Ask(quit);
}

void Room_Copy::Saved() {
    if (mag->multi->copy) World_Folder::Mark_Untouched(Folder());
    if (live<Farewell>) Go();
}

using Buttons = UI__Message__Button__Prefab;
const Listed_Screen room_Copy_Question{{.state = asking,
                                        .taps = {{&Buttons::yes__Root, Save},
                                                 {&Buttons::no__Root, Go},
                                                 {&UI__Message__Prefab::button__Close__Root, UI__Menu::Close}},
                                        .outside = closes,
                                        .back = UI__Menu::Close}};
