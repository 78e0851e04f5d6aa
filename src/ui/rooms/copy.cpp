/*
 * Holds back a player's departure from a room until he has answered whether his copy of the world
 * shall be saved. Ask parks the departure as a callback and opens the question, whose "no" runs it
 * at once and whose "yes" leads to the save slots first. Saved, to be called after a save, runs it
 * if that slot page is still live. Closing the question or the slot page leaves the callback
 * unrun, so the player stays.
 */
#include "ui/rooms/copy.h"

#include "core/manager.h"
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

constexpr auto& states = rooms::room_State.common.menu.disconnect;
constexpr auto& text = rooms::room_Text.common.menu.disconnect;

std::function<void()> leave;

// On the page on which he saves the copy, so that closing that means to stay.
struct Farewell {
    Obj obj;
};

std::string Folder() { return Data__Manager::Directory__New(Data__Manager::_key.id.auto_Save); }

void Go() {
    mag->multi->copy = false;  // it is asked once
    leave();
}

void Save() {
    UI__Menu__World__Data::_Start(Slot_Page::save);
    page<Farewell>(Slot_Page::First_Slot());
}

}  // namespace

// The flush comes before the comparison, and if it fails the folder is not looked at: the player
// is then asked, even if nothing has changed.
bool Room_Copy::Ask(std::function<void()> Leave) {
    if (!mag->multi->Term__Copy__Own()) return false;
    // He loses nothing if all of his copy is in a slot.
    if (Data__Write::Flush() && World_Folder::Term__Untouched(Folder())) return false;
    // Kept beyond this call because the buttons answer later; a new Ask replaces a departure that
    // was never run.
    leave = std::move(Leave);
    UI__Message::Confirm(states.save, wording(text.save.title), wording(text.save.content));
    return true;
}

// Marking the auto-save folder lets a later Ask find it untouched and skip the question. The
// departure goes on only from the page that Save opened, so a save made elsewhere sends nobody
// away.
void Room_Copy::Saved() {
    if (mag->multi->copy) World_Folder::Mark_Untouched(Folder());
    if (live<Farewell>) Go();
}

using Buttons = UI__Message__Button__Prefab;
const Listed_Screen room_Copy_Question{{.state = states.save,
                                        .taps = {{&Buttons::yes__Root, Save},
                                                 {&Buttons::no__Root, Go},
                                                 {&UI__Message__Prefab::button__Close__Root, UI__Menu::Close}},
                                        .outside = closes,
                                        .back = UI__Menu::Close}};
