#include "net/room/link.h"

#include <chrono>
#include <map>
#include <random>

#include "core/global.h"
#include "core/manager.h"
#include "core/version.h"
#include "net/guest/profile.h"
#include "net/multiplayer.h"
#include "net/protocol/message.h"
#include "net/room/join.h"
#include "net/servers.h"
#include "player/manager.h"
#include "ui/hud/banner.h"
#include "ui/rooms/pages.h"

using Link = Network__Multiplayer__Roomlink;
using Kind = Room_Event::Kind;
using rooms::Create;

namespace {

std::map<std::string, std::string, std::less<>> accounts;  // by network name, of who is signed in

void Lobby__Receive(Room_Event& event) {
    switch (event.kind) {
        case Kind::lobby:
            if (Link::opening) Create::Connect__Room__Create();
            return;
        case Kind::list:
            Link::lobby.rooms = std::move(event.rooms);
            Link::lobby.listed = true;
            return;
        case Kind::online: Link::lobby.online = event.count; return;
        default:
            Link::lobby.failure = event.failure;
            if (Link::opening) Create::Create__Fail(event.failure);
    }
}

// Not by the game's own dice: two games that are played alike must still differ in this.
std::string New_Name() { return std::to_string(std::random_device()() % 9'999'999); }
std::string name = New_Name();

// Another goes by his: a seat of his own whose line has changed, or a stranger who has knocked at his room.
void Knock__Renamed() {
    name = New_Name();
    mag->player->Name_Refresh();
    Room_Join::Knock();
}

void Seat__Closed(const Room_Event& event) {
    using Ending = Network__Multiplayer::Ending;
    if (Link::opening) Create::Create__Fail(event.failure);
    else if (Room_Join::Term() && event.failure == Room_Failure::nick_taken) Knock__Renamed();
    else if (Room_Join::Term()) Room_Join::Fail();
    else mag->multi->Cut_Off(event.kind == Kind::lost ? Ending::lost : Ending::closed);
}

void Receive(Room_Event& event) {
    switch (event.kind) {
        case Kind::lobby:
        case Kind::list:
        case Kind::online:
        case Kind::lobby_failed: return Lobby__Receive(event);
        case Kind::entered:
            accounts.clear();
            if (Link::opening) Create::Connect__Success();
            else if (Room_Join::Term()) Room_Join::Join_Room_Success();
            else if (!mag->multi->Term()) Link::Disconnect();
            return;
        case Kind::message:
            if (!protocol::Receive(event.nick, event.from_master, event.bytes)) Room_Join::Fail();
            return;
        case Kind::account:
            if (Term__User_Id(event.account)) accounts[event.nick] = event.account;
            return;
        case Kind::left:
            accounts.erase(event.nick);
            // Who is still at the door hears of nobody's going, unless a host has let it in before its time.
            if (Room_Join::Term() && event.master == Link::Network_Name()) Room_Join::Fail();
            else if (mag->multi->Term()) mag->multi->Player__Left(event.nick, event.master);
            return;
        case Kind::renamed:
            Global.multiplayer.world.play.room_Name = event.title;
            if (mag->multi->copy) UI__Gameplay__Message::Copy__Reopened();
            return;
        case Kind::failed:
        case Kind::dismissed:
        case Kind::lost: return Seat__Closed(event);
    }
}

}  // namespace

std::string Link::Network_Name() { return name; }

std::string Link::Account(std::string_view Name) {
    const auto known = accounts.find(Name);
    return known == accounts.end() ? "" : known->second;
}

void Link::Connect() {
    const auto& server = _Network::servers[Global.multiplayer.world.server_Id];
    lobby = {};
    lobby_open(server.region_Code + "-" + server.app_Id + "-" + _version.binary);
}

void Link::Disconnect() {
    opening = false;
    rooms_disconnect();
    Room_Join::Forget();
}

// What comes while a joiner's scene is rebuilt waits for the new one. The room gets half of the time at most: whatever
// somebody sends, the host can still send him away.
void Link::Receive__All() {
    using Clock = std::chrono::steady_clock;
    const auto enough = Clock::now() + std::chrono::duration<float>(frame_time() / 2);
    while (!Room_Join::Term__Travelling()) {
        auto event = room_event();
        if (!event) return;
        Receive(*event);
        if (Clock::now() >= enough) return;
    }
}
