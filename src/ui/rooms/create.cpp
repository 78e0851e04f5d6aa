// Opening one's world as a room.
#include "audio/sound_manager.h"
#include "core/global.h"
#include "core/manager.h"
#include "net/account/session.h"
#include "net/multiplayer.h"
#include "net/room/link.h"
#include "ui/hud/banner.h"
#include "ui/kit/dialog.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/message.h"
#include "ui/kit/note.h"
#include "ui/rooms/lines.h"
#include "ui/rooms/menus.h"
#include "ui/rooms/pages.h"
#include "world/grid/manager.h"

using namespace rooms;
using Link = Network__Multiplayer__Roomlink;

namespace {

constexpr auto& state = lobby_State.create.process;
auto& wanted = Global.multiplayer.world.create.room;

std::string Default_Name() {
    std::string name = wording(lobby_Text._world._create.room_Name.content);
    Strings::String_Replace(name, Constants::str_Key_Player_Name, Global.account.user_Name);
    return name;
}

// Brings the stored choices into a usable state before the page shows them. An empty or refused
// name gives way to the default, either is cut to name_Length, and a value is written back only if
// it differs from the stored one.
void Setup__Room_Data() {
    const bool valid = !wanted.name.empty() && !UI__Note::Term__Sensitive_Word(wanted.name, {.name = true});
    const std::string name(cut16(valid ? wanted.name : Default_Name(), name_Length));
    if (name != wanted.name) Global::Save(wanted.name, name);
    // A locked room whose password could not be kept stays locked, and asks for a new one.
    const bool locked = !wanted.password.empty() || wanted.type == wanted._type._private;
    // A password locks the room even if the stored type says public, and the private type keeps it
    // locked without one. Public is left for the case with neither.
    const int type = locked ? wanted._type._private : wanted._type._public;
    if (type != wanted.type) Global::Save(wanted.type, type);
}

// It may be the player's own, in which others play on. Only the account with which it was opened gets the name back.
std::string Name_Taken() {
    const std::string text = wording(lobby_Text.create.message.name_Taken);
    if (Global.account.logined || Global.account.user_Id.empty()) return text;
    // Keeps the first line with its line break and puts the login hint after it. In a text without
    // a break, find gives npos, adding 1 wraps to 0, and the hint stands alone.
    return text.substr(0, text.find('\n') + 1) + wording(text_Row.network.common.other.login_First);
}

// Serves the waiting dialog and the failure dialog alike: the link is dropped before the page
// below is in charge again.
void Dialog__Close() {
    Link::Disconnect();
    UI__Menu::Message__Disable(state.main);
}

}  // namespace

void Create::_Start() {
    auto& panel = Room_Panel::Open(state.main, lobby_Text.create.title, lobby_Text.create.bottom_Button);
    // Has to run before the lines are built, since they show the name and the type that it may
    // have corrected.
    Setup__Room_Data();
    constexpr auto& types = lobby_Text._world._create._type;
    const bool locked = wanted.type == wanted._type._private;
    panel.Line(22.5f, lobby_Text.main.name, Configure::Room_Name).Name(shown_title(wanted.name), 86);
    panel.Line(7.5f, lobby_Text.main.type, Configure::Type).Words(wording(locked ? types._private : types._public), 86);
    panel.Server(-7.5f, [] { Region::Type__Start(Region::create); });
    panel.Line(-22.5f, lobby_Text.main.setting, Setting::From__Create);
}

// For a locked room without a password, asks for one and hands itself over as what comes next, so
// that the opening can resume from the top with the password checked again.
void Create::Input() {
    if (wanted.type == wanted._type._private && wanted.password.empty()) return Configure::Password__Ask(Input);
    UI__Message::Info_Content(state.quick_Create.creating, wording(lobby_Text.create.message.creating), true);
    Global.multiplayer.world.play.room_Name = wanted.name;
    // The link takes its password from this field and not as an argument, so it is set before
    // Connect.
    Link::password = wanted.password;
    Link::Connect();
    Link::opening = true;
    mag->sound->Tap();
}

// Name and type are read from the stored choices when the request is built, and the size from the
// world that is loaded at that moment.
void Create::Connect__Room__Create() {
    const auto& size = mag->tile->_world_Size;
    room_create({wanted.name, Link::Network_Name(), wanted.type, size.width, size.height}, Account_Session::Token());
}

// Lowers the flag that Input raised, then tells the multiplayer side that the room exists before
// the message is shown and the menu closes.
void Create::Connect__Success() {
    Link::opening = false;
    mag->multi->Created();
    UI__Gameplay__Message::Create_Room_Success();
    UI__Menu::Close();
    mag->sound->Save();
}

// Disconnects before the dialog opens, so the player reads the reason with the attempt already
// ended. Closing the dialog disconnects once more through Dialog__Close.
void Create::Create__Fail(Room_Failure why) {
    Link::Disconnect();
    constexpr auto& message = lobby_Text.create.message;
    // Reasons without a text of their own fall to the general one. So does name_taken here, but
    // its result is not used: that text is put together by Name_Taken.
    const int content = why == Room_Failure::unreachable ? message.no_Answer
                        : why == Room_Failure::untrusted ? message.untrusted
                        : why == Room_Failure::expired   ? message.expired
                                                         : message.fail.content;
    UI__Message::OK(state.quick_Create.create_Fail, wording(message.fail.title),
                    why == Room_Failure::name_taken ? Name_Taken() : wording(content));
}

const Listed_Screen room_Create = menu_screen({
    .state = state.main,
    .taps = {{&Room_Panel::changes, &Room_Panel::Input__Change},
             {&UI__Menu__Common__Object::button__Bottom__Root, Create::Input}},
    .outside = stays,
    .back = UI__Menu__Network::Single__Multiplayer__Start,
});
// Closing this one gives up an attempt that is still running; a tap beside it does not.
const Listed_Screen room_Creating = message_screen(state.quick_Create.creating, Dialog__Close, stays);
const Listed_Screen room_Create_Fail = message_screen(state.quick_Create.create_Fail, Dialog__Close, stays);
