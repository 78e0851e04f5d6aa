#include "net/room/members.h"

#include "character/states/ids.h"
#include "core/global.h"
#include "core/loading_steps.h"
#include "core/manager.h"
#include "net/multiplayer.h"
#include "net/protocol/removals.h"
#include "net/room/admit.h"
#include "net/room/handshake.h"
#include "net/room/link.h"
#include "objects/kinds.h"
#include "player/manager.h"
#include "ui/hud/banner.h"
#include "ui/hud/gameplay.h"
#include "ui/rooms/menus.h"

using namespace field;
using Snapshot = Guest__Manager::Snapshot;
using Ending = Network__Multiplayer::Ending;

namespace {

constexpr auto& connect = code.server.client.connect;
constexpr Message<User, User_Name> joining_Start{connect.joining.start}, joining_End{connect.joining.end};
constexpr Message<> server_Disconnect{connect.server_Disconnect};
constexpr Message<Me> kick{connect.kick};
// After place, facing and state comes what is carried or ridden: its kind, its number, its holder and its number there.
using Thing_Number = Range<-1, 0x7fffffff>;
constexpr Message<Me, User, Whole_Place, Facing, Id<Character__State__Id>, Range<-1, count_of<Kind_Ids> - 1>,
                  Thing_Number, User, Thing_Number, handshake::Outfit_Text>
    guest_Add{code.server.client.guest.add};
constexpr Message<User> guest_Remove{code.server.client.guest.remove};

std::string announced, announcer;  // whom the blinking notice is about, and the host who said so

bool is_own(Peer name) { return name == Network__Multiplayer__Roomlink::Network_Name(); }

void Guest__Add__Send(Peer to, const Snapshot& who) {
    send(guest_Add, to, who.name, who.position, who.direction, who.state, who.kind_Id, who.object_Id,
         who.kind_Id < 0 ? "" : who.name, who.parent_Id, who.dressing);
}

void Guest__Add__Receive(Peer, Peer name, Vec2 position, int direction, int state, int kind, int object, Peer,
                         int parent, std::string_view dressing) {
    if (name.empty()) return;
    mag->guest->Add({std::string(name), position, direction, state, kind, object, parent, std::string(dressing)});
    UI__Menu__Network::Refresh();
}

void Guest__Remove__Receive(Peer, Peer name) {
    if (name == announced) Room_Members::Notice__End();
    mag->guest->Remove(name);
    UI__Menu__Network::Refresh();
}

void Start_Game__Send(Peer to) {
    const auto& room = *mag->multi;
    send(handshake::start_Game, to, room.creator.user_Id, room.copy, Global.multiplayer.setting.allow__Build);
}

void Start_Game__Receive(Peer host, std::string_view creator, bool copy, bool building) {
    mag->multi->creator = {.self = Global.account.logined && !creator.empty() && creator == Global.account.user_Id,
                           .user_Id = std::string(creator)};
    mag->multi->host = host;
    mag->multi->building = building;
    if (!std::exchange(mag->multi->copy, copy) && copy) UI__Gameplay__Message::Copy__Arrive(mag->multi->creator.self);
    if (Init__Steps::step != Init__Steps::traverse) return;  // the player has not waited for it
    Init__Steps::step = Init__Steps::end;
    mag->player->Init__Client__Start();
}

}  // namespace

void Member__Messages() {
    on(handshake::start_Game, Start_Game__Receive);
    on(joining_Start, [](Peer host, Peer name, std::string_view user_Name) {
        if (is_own(name)) return;
        announced = name;
        announcer = host;
        UI__Gameplay::Network__Joining__Enable(user_Name);
    });
    on(joining_End, [](Peer, Peer name, std::string_view user_Name) {
        if (is_own(name)) return;
        Room_Members::Notice__End();
        UI__Gameplay__Message::Is_Arrive(user_Name);
    });
    on(server_Disconnect, [](Peer) { mag->multi->Cut_Off(Ending::closed); });
    on(kick, [](Peer) { mag->multi->Cut_Off(Ending::kicked); });
    on(guest_Add, Guest__Add__Receive);
    on(guest_Remove, Guest__Remove__Receive);
}

void Room_Members::Joining__Start(std::string_view Name, std::string_view User_Name) {
    send(joining_Start, Name, User_Name);
}

// To the others it is a guest who goes before it has come.
void Room_Members::Joining__Cancel(std::string_view Name) { send(guest_Remove, Name); }

void Room_Members::Introduce(const Snapshot& Newcomer, const Profile& Account_) {
    auto& clients = mag->multi->_name.clients;
    Guest__Add__Send(Newcomer.name, Snapshot::Of(*mag->player));
    for (const Actor* guest : guests()) Guest__Add__Send(Newcomer.name, Snapshot::Of(*guest));
    Start_Game__Send(Newcomer.name);

    mag->guest->Add(Newcomer);
    if (Profile* const kept = mag->guest->Account(Newcomer.name)) *kept = Account_;
    mag->guest->Name_Refresh();
    for (const std::string& client : clients) Guest__Add__Send(client, Newcomer);
    clients.push_back(Newcomer.name);

    UI__Gameplay__Message::Is_Arrive(Account_.user_Name);
    send(joining_End, Newcomer.name, Account_.user_Name);
    Removals__Tell();
}

void Room_Members::Building__Tell() {
    for (const std::string& client : mag->multi->_name.clients) Start_Game__Send(client);
}

bool Room_Members::Term__Joining() { return !announced.empty(); }

// What he has asked of the host goes with him. What he has told all is done here as in every other game, so he is gone
// when the service says so, behind his last word.
void Room_Members::Kick(const std::string& Name) {
    std::erase(mag->multi->_name.clients, Name);
    send(kick, Name);
    room_ban(Name);
}

// When a host leaves, the newcomer whom it has announced goes, too.
void Room_Members::Left(std::string_view Name) {
    if (Name == announcer) Notice__End();
    send(guest_Remove, Name);  // to a newcomer who has been told of him since
}

void Room_Members::Notice__End() {
    announced.clear();
    UI__Gameplay::Network__Joining__Disable();
}

void Vouch(std::string_view Name, Profile& told) {
    const std::string account = Network__Multiplayer__Roomlink::Account(Name);
    told.logined &= !account.empty();
    told.uid = told.logined ? account : "";
}

const Profile& profile_of(std::string_view Name) {
    static const Profile blank;
    const Profile* const known = mag->guest->Account(Name);
    return known ? *known : blank;
}
