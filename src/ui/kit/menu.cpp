/*
 * Opens and closes the menu, whose current page hangs on page_Root. Open sets the state, clears
 * the frame for the new page and replaces the root; Close__Silent destroys it and gives the state
 * back to the game. Term__Open asks that same root, so there is no second flag to keep in step.
 */
#include "ui/kit/menu.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "engine/camera.h"
#include "ui/candy/currency.h"
#include "ui/dressing/wardrobe.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/toolbar.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/message.h"
#include "ui/manager.h"

using Frame = UI__Menu__Common__Object;

static Obj page_Root;

Obj UI__Menu::Open(int S, const Opening& How) {
    UI__Message::Disable(S, true);
    // This has to follow Disable, which switches the frame on for any menu state. A frameless page
    // hangs on the camera instead, because the frame is inactive.
    live<Frame>.obj.active(!How.frameless);
    UI__Manager::Color__Menu();
    if (How.candy) UI__Currency::Enable();
    else UI__Currency::Disable();
    live<Frame>->Clear(How.title, How.back ? Frame::_close.type.back : Frame::_close.type.close);
    mag->sound->Background__Refresh();
    if (!How.silent) mag->sound->Tap();
    page_Root.destroy();
    return page_Root = object(How.frameless ? camera(Layer::ui).obj : live<Frame>->obj);
}

void UI__Menu::Message__Disable(int S) {
    UI__Message::Disable(S, true);
    mag->sound->Tap();
}

void UI__Menu::Close() {
    Close__Silent();
    mag->sound->Tap();
}

void UI__Menu::Close__Silent() {
    UI__Menu__Dressing__Main::Apply();
    page_Root.destroy();
    live<Frame>.obj.active(false);
    UI__Currency::Disable();
    UI__Message::Disable(_State.gameplay.active, false);
    UI__Gameplay::Check__Active();
    UI__Gameplay__Toolbar::Refresh();
}

bool UI__Menu::Term__Open() { return static_cast<bool>(page_Root); }

Screen menu_screen(Screen own) {
    // Set before the tap is added, since the tap takes the pointer as it is then.
    if (!own.back) own.back = UI__Menu::Close;
    own.taps.emplace_back(&Frame::close__Root, own.back);
    return own;
}
