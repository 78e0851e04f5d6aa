// Being alone, host or guest, and the ways from one to the other.
#include "audio/sound_manager.h"
#include "character/actor.h"
#include "core/base_timers.h"
#include "core/global.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/state_terms.h"
#include "net/multiplayer.h"
#include "net/passage.h"
#include "net/protocol/message.h"
#include "net/room/admit.h"
#include "net/room/join.h"
#include "net/room/link.h"
#include "net/room/members.h"
#include "render/sky/background_manager.h"
#include "ui/hud/banner.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/toolbar.h"
#include "ui/hud/video.h"
#include "ui/kit/full_screen.h"
#include "ui/kit/menu.h"
#include "ui/kit/message.h"
#include "ui/kit/note.h"
#include "ui/loading/loading.h"
#include "ui/rooms/chat.h"
#include "ui/rooms/copy.h"
#include "ui/rooms/menus.h"
#include "ui/rooms/pages.h"
#include "world/edit/record.h"

using Self = Network__Multiplayer;
using Link = Network__Multiplayer__Roomlink;
using Invite = Network__Multiplayer__World__Server__Invite;
using namespace rooms;

namespace {

constexpr float time_Idle = 1800, time_Leave = 1;
auto& traverse = Global.multiplayer.traverse;

void Multiplayer__Start() {
    Tile__Record::Clear();
    Network__Multiplayer__Passage::Tile_Forget();
    UI__Gameplay::Network__Refresh();
    Network__Multiplayer__Chat::Clear();
}

// Day and weather are decided here from now on.
void Sky__Take_Over() {
    mag->bg->period.Elapse__Host();
    mag->bg->weather.Elapse__Reset();
}

void Room_Pages__Close() {
    constexpr auto& common = room_State.common;
    if (Main.state == common.chat || Main.state == common.chat_Keyboard) Network__Multiplayer__Chat::Close();
    else if (in(room_State, Main.state) && Main.state != common.disconnect) UI__Menu::Close__Silent();
    else if (Term__State__UI__Gameplay__Voice(Main.state)) Full_Screen::Close();  // a table game: the others are gone
}

}  // namespace

void Self::Init() {
    protocol::Start();
    visitor = traverse.state != traverse.__state.single;
    state = visitor ? client : single;
    Invite::Forget();
    if (!visitor && (rooms_connected() || Room_Join::Term())) Link::Disconnect();
}

void Self::_Update() {
    Link::Receive__All();
    Invite::_Update();
    if (ending) Ending__Update();
    // Nobody plays on alone in a world that is somebody else's.
    if (visitor && state == single && Main.state == _State.gameplay.active) Go_Home();
}

bool Self::Term__Hearer() const { return Term() && (!guests().empty() || Invite::Term__Hearer()); }

void Self::Created() {
    lobby_close();
    state = server;
    creator = {.self = true, .user_Id = Global.account.logined ? Global.account.user_Id : ""};
    _name = {};
    idle_Timer = 0;
    Multiplayer__Start();
}

void Self::Traverse() {
    Multiplayer__Start();
    Room_Join::Arrive();
}

void Self::Player__Left(const std::string& Name, std::string_view Master) {
    const std::string user_Name = profile_of(Name).user_Name;
    std::erase(_name.clients, Name);
    mag->guest->Remove(Name);
    if (Name == host) {
        host = Master;
        if (!std::exchange(copy, true)) UI__Gameplay__Message::Copy__Left(user_Name);
    }
    if (state == server) Invite::Left(Name);
    Room_Members::Left(Name);
    if (state == client && Master == Link::Network_Name()) {
        state = server;
        for (const Actor* guest : guests()) _name.clients.push_back(guest->name);
        Sky__Take_Over();
        Room_Members::Building__Tell();
    }
    UI__Menu__Network::Refresh();
}

void Self::Idle__Update() {
    if (!rooms_connected() || !Timers::Term_Timer(idle_Timer, time_Idle, true)) return;
    if (Term()) return Cut_Off(Ending::idle);
    if (Room_Join::Term__Travelling()) return;
    Room_Join::Fail();
    Link::Disconnect();
    Link::lobby.failure = Room_Failure::refused;
}

void Self::Check__Host() {
    if (state == client && guests().empty()) Cut_Off(Ending::closed);
}

void Self::Cut_Off(Ending Why) {
    if (!Term() || ending) return;
    ending = Why;
    Link::Disconnect();
    Invite::Forget();
    _name.invites.clear();
}

// Other pages than the room's are not torn away: it is said when the player is back in the game.
void Self::Ending__Update() {
    Room_Pages__Close();
    if (Main.state != _State.gameplay.active) return mag->guest->Clear();
    const Ending why = *ending;
    Be_Alone();
    if (why == Ending::idle) return;
    constexpr auto& reasons = room_Text.client.disconnect;
    const auto& text = why == Ending::kicked   ? reasons.kick
                       : why == Ending::closed ? reasons.server_Disconnect
                                               : reasons.self_Disconnect;
    const int content = visitor ? text.content : room_Text.common.menu.disconnect.confirm.content.creator;
    UI__Message::OK(room_State.client.disconnect.message, wording(text.title), wording(content));
}

void Self::Leave(void (*Then)()) {
    UI__Message::Info_Content(room_State.common.disconnect, wording(room_Text.common.menu.disconnect.progress), false);
    leaving = {.then = Then};
}

void Self::Leave__Update() {
    if (!leaving.then || !Timers::Term_Timer(leaving.timer, time_Leave, false)) return;
    Be_Alone();
    std::exchange(leaving.then, nullptr)();
}

void Self::Be_Alone() {
    Link::Disconnect();
    Link::password.clear();
    Invite::Forget();
    state = single;
    ending.reset();
    host.clear();
    if (!visitor) creator = {};  // else it says until he is home whether he may save this copy
    _name = {};
    traverse.state = traverse.__state.single;
    mag->guest->Clear();
    Room_Members::Notice__End();
    Network__Multiplayer__Chat::Clear();
    UI__Gameplay__Message::News__End();
    UI__Gameplay::Network__Refresh();
    UI__Gameplay__Toolbar::Slot__Enable();
    Sky__Take_Over();
}

void Self::Go_Home() {
    if (!mag->multi->visitor) return UI__Menu::Close();
    if (Room_Copy::Ask(Go_Home)) return;
    UI__Gameplay__Video::Check__Record__Close();
    mag->bg->camera.Check__Camera__Close();
    mag->bg->Sound__Disable();
    mag->sound->Bgm__Gameplay__Stop();
    UI__Loading::In(UI__Loading::back);
}

bool Network__Multiplayer__Setting::Refuse__Build() {
    constexpr auto& text = room_Text.client.gameplay;
    const bool waits = Room_Members::Term__Joining();
    if (!mag->multi->Term__Status__Client() || (mag->multi->building && !waits)) return false;
    UI__Note::_Start(wording(waits ? text.building_Waits : text.no_Building));
    return true;
}

// While a joiner is on the way, the world holds still for it.
bool Network__Multiplayer__Setting::Term__Allow__Build() {
    return !Invite::Term() && Global.multiplayer.setting.allow__Build;
}
bool Network__Multiplayer__Setting::Term__Allow__Explosives() {
    return !Invite::Term() && Global.multiplayer.setting.allow__Explosives;
}
