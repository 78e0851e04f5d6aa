// The menu inside a room, what it tells about the room, and the way out.
#include "audio/sound_manager.h"
#include "character/actor.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/state_ids.h"
#include "net/account_manager.h"
#include "net/multiplayer.h"
#include "net/room/link.h"
#include "ui/account/pages.h"
#include "ui/hud/gameplay.h"
#include "ui/kit/menu.h"
#include "ui/kit/message.h"
#include "ui/kit/note.h"
#include "ui/options/pages.h"
#include "ui/rooms/copy.h"
#include "ui/rooms/lines.h"
#include "ui/rooms/menus.h"
#include "ui/rooms/pages.h"

using namespace rooms;
using options::button;

namespace {

constexpr auto& state = room_State.common.menu;
constexpr auto& text = room_Text.common.menu;

// The page with the room's details. While it is live, UI__Menu__Network::Refresh renews the number
// of players on it.
struct Room_Information {
    Obj obj;
    Label players;
    // One is added for the player himself: three guests show as 4.
    void Refresh() const { players.text(std::to_string(guests().size() + 1)); }
};

void Menu__To__Communication() {
    if (Global.account.logined) Network__Account__Main::_Start();
    else UI__Note::_Start(wording(text_Row.network.common.other.login_First), UI__Note::_time._short);
}

void Menu__To__Room() {
    constexpr auto& captions = lobby_Text._world._create;
    const Obj root = UI__Menu::Open(state.room, {.title = wording(text.room.title), .back = true});
    auto& view = page<Room_Information>(root, {.y = -7});
    Room_Line::Build(view.obj, 23, 20, captions.room_Name.room_Name)
        .Name(shown_title(Global.multiplayer.world.play.room_Name), 122);
    Room_Line::Build(view.obj, 0, 20, captions._type.type)
        .Words(room_type_line(Network__Multiplayer__Roomlink::password), 122);
    // Made without words, which view.Refresh fills in below; players has to be set before that
    // call.
    view.players = Room_Line::Build(view.obj, -23, 20, text.room.player_Numbers).Words("", 122);
    view.Refresh();
}

void Disconnect__Confirm__Yes() {
    mag->multi->Leave(Network__Multiplayer::Go_Home);
    mag->sound->Tap();
}

void Disconnect__Confirm() {
    // If Room_Copy takes over the question, it gets the same action for yes, and nothing more is
    // asked here.
    if (Room_Copy::Ask(Disconnect__Confirm__Yes)) return;
    constexpr auto& question = text.disconnect.confirm;
    constexpr auto& content = question.content;
    // A creator reads one text when alone and another with guests; anybody else reads the third.
    // Within this function the name hides the outside setting that is also called stays.
    const int stays = guests().empty() ? content.creator : content.company;
    UI__Message::Confirm(state.disconnect.confirm, wording(question.title),
                         wording(mag->multi->Term__Enter__Creator() ? stays : content.back));
}

// Serves the host's and the guest's menu alike. The server gets two rows more, so a host has six
// and a guest four.
std::vector<Row> menu_rows() {
    Row friends = button("Chat", text.main.communication, Menu__To__Communication);
    friends.dim = !Global.account.logined;
    friends.badge = Global.account.logined ? mag->account->Prompts() : 0;
    Row players = button("Pimo_Head", text.main.player_List, Network__Multiplayer__Player_List::From__Menu);
    players.dim = guests().empty();
    std::vector<Row> rows{friends, players};
    if (mag->multi->Term__Status__Server()) {
        // door refers into rows and holds only until the next push_back, so its badge and dim are
        // set before the settings row is added.
        Row& door = rows.emplace_back(button("Verify", text.main.invite_Verify, Door::Open));
        door.badge = mag->multi->Invites();
        door.dim = !door.badge;
        rows.push_back(button("Gear", text.main.setting, Setting::From__Room));
    }
    rows.push_back(button("Room", text.main.room, Menu__To__Room));
    rows.push_back(button("Door", text.main.disconnect, Disconnect__Confirm));
    return rows;
}
// The two pages share title and rows but not the state, so Main.state tells which of them is open.
const List_Page host_menu{{.state = room_State.server.menu, .title = text.main.title, .rows = menu_rows}};
const List_Page guest_menu{{.state = room_State.client.menu, .title = text.main.title, .rows = menu_rows}};

void Disconnect__Confirm__No() {
    const List_Page& menu = mag->multi->Term__Status__Server() ? host_menu : guest_menu;
    menu.Open(2);
}

}  // namespace

// Page counts for the host only; the guest's menu opens without one.
void UI__Menu__Network::Room__Start(int Page) {
    if (mag->multi->Term__Status__Server()) host_menu.Open(Page);
    else guest_menu.Open();
}

void UI__Menu__Network::Refresh() {
    UI__Gameplay::Network__Refresh();
    UI__Gameplay::Player__Refresh();
    if (live<Room_Information>) live<Room_Information>->Refresh();
    // If the door gives way, the player list is not asked any more. In either case the menus below
    // are left alone.
    if (Door::Give_Way() || Network__Multiplayer__Player_List::Give_Way()) return;
    // A guest who has become the server while the guest's menu is open gets the host's menu in its
    // place, with the rows for invitations and settings.
    const bool promoted = Main.state == room_State.client.menu && mag->multi->Term__Status__Server();
    if (promoted) Room__Start(1);
    else if (in(_State.network, Main.state)) List_Page::Refresh();
}

const Listed_Screen room_Information =
    menu_screen({.state = state.room, .outside = closes, .back = [] { UI__Menu__Network::Room__Start(2); }});
const Listed_Screen room_Leave_Question = question_screen(
    state.disconnect.confirm, {.yes = Disconnect__Confirm__Yes, .back = Disconnect__Confirm__No, .outside = closes});
// Leaving is carried on by this screen's update, which calls Leave__Update.
const Listed_Screen room_Leaving{{.state = room_State.common.disconnect,
                                  .pass = Pass::network,
                                  .update = [] { mag->multi->Leave__Update(); },
                                  .outside = stays}};
const Listed_Screen disconnected =
    message_screen(room_State.client.disconnect.message, Network__Multiplayer::Go_Home, stays);
