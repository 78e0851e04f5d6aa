#include "net/room/admit.h"

#include "audio/sound_manager.h"
#include "character/actor.h"
#include "character/manager.h"
#include "character/states/ids.h"
#include "core/base_files.h"
#include "core/manager.h"
#include "net/multiplayer.h"
#include "net/protocol/scenery.h"
#include "net/room/handshake.h"
#include "net/room/link.h"
#include "net/room/members.h"
#include "objects/objects_manager.h"
#include "player/manager.h"
#include "render/sky/background_manager.h"
#include "ui/kit/menu.h"
#include "ui/loading/loading.h"
#include "ui/rooms/menus.h"
#include "ui/rooms/pages.h"
#include "world/files/area.h"
#include "world/files/copy.h"
#include "world/files/write.h"
#include "world/grid/manager.h"
#include "world/tiles/ids.h"

using namespace handshake;
using Invite = Network__Multiplayer__World__Server__Invite;
using _Player = Network__Multiplayer::_Player;
using rooms::Door;

namespace {

constexpr auto& key = Data__Manager::_key;

struct Admission {
    std::string name, user_Name;
    int step = size;  // whose question comes next
    Profile account;
    Spot start;
    std::array<int, 3> sky{};  // as it was told
    std::string dressing;
    struct File {
        std::string name, text;
    };
    std::vector<File> files;
    std::size_t sent = 0;
};
std::optional<Admission> coming;

auto& names() { return mag->multi->_name; }
bool holds(const std::vector<std::string>& list, Peer name) { return std::ranges::count(list, name) > 0; }
bool is_coming(Peer name) { return coming && coming->name == name; }
std::array<int, 3> sky_now() { return {mag->bg->background.id, mag->bg->period.id, mag->bg->weather.id}; }

void Request__Remove(Peer name) {
    if (std::erase_if(names().invites, [=](const _Player& who) { return who.network == name; }))
        UI__Menu__Network::Refresh();
}

// Without a newcomer.
void End() {
    Room_Members::Joining__Cancel(coming->name);
    room_dismiss(coming->name);
    coming.reset();
}

void Invite_Verify__Receive(Peer from, std::string_view user_Name, std::string_view password) {
    if (is_coming(from) || holds(names().clients, from)) return;
    const std::string& own = Network__Multiplayer__Roomlink::password;
    if (!own.empty() && password != own) return Invite::Refuse(std::string(from));
    if (std::ranges::count(names().invites, from, &_Player::network)) return;
    names().invites.push_back({std::string(from), std::string(user_Name)});
    UI__Menu__Network::Refresh();
    mag->sound->Invite();
}

void Cancel__Receive(Peer from) {
    if (holds(names().clients, from)) return;
    if (!is_coming(from)) room_dismiss(from);
    Invite::Left(std::string(from));
}

// Is this the question that the one on the way has to ask now? Then the next one is awaited.
bool Step__Take(Peer from, int step) {
    if (!is_coming(from) || coming->step != step) return false;
    ++coming->step;
    return true;
}

// The files lag behind the game.
bool Files__Write() {
    if (Data__Write::Flush()) return true;
    Invite::Break_Off();
    Door::Write_Fail();
    return false;
}

bool Term__Ground(Spot At) {
    const auto& world = *mag->tile;
    return At.y > 0 && world.Inside__Y(At.y) && !world.colliders(At.x, At.y)[Collider_Terms::_collider.filled] &&
           world.Term__Position__Solid__Platform(At.x, At.y - 1);
}

bool Term__Alone(Spot At) {
    return !somebody_Near(At.place() + Character__Manager::position.start_Up_Offset, 1.5f * _Tile::pixel_Size);
}

// A step up or down is no hindrance.
std::optional<Spot> Step_Aside(Spot From, int Side) {
    const int x = mag->tile->Loop(From.x + Side);
    for (const int y : {From.y, From.y + 1, From.y - 1})
        if (Term__Ground({x, y})) return Spot{x, y};
    return {};
}

// Two who stand in one place look like one, and hands miss. Rather before the host's eyes than behind him.
Spot Beside(Spot Host) {
    constexpr int far = 6;
    const int facing = mag->player->phy.direction;
    for (const int side : {facing, -facing}) {
        std::optional<Spot> at = Host;
        for (int steps = 0; steps < far && (at = Step_Aside(*at, side)); ++steps)
            if (Term__Alone(*at)) return *at;
    }
    return Host;
}

// At a blue portal door, else at a green one, else beside the world's saved place, where the host stands.
Spot Start__Choose() {
    const auto& world = mag->tile->_world_Size;
    const std::string folder = Data__Manager::Directory__New(key.id.auto_Save) + "/";
    for (const int door : {_Tile::id.special.portal_Door.blue, _Tile::id.special.portal_Door.green}) {
        const std::string path = folder + Data__Manager::File__Name(key.file.head.area, _Tile.tiles[door].data_Name);
        const auto areas = read_areas(Files::File_Read_Text(path), world.width, world.height);
        if (!areas || areas->empty()) continue;
        const Area& chosen = (*areas)[random_int(0, areas->size())];
        return {chosen.x, std::max(chosen.y - 1, 0)};
    }
    const Spot start =
        Data__Manager::Term__Player_Position(Data__Manager::File__Path__Player_Position(key.id.auto_Save))
            .value_or(mag->player->phy.position.tile);
    return Beside({mag->tile->Loop(start.x), std::clamp(start.y, 0, world.height - 1)});
}

void Data__Account__Receive(Peer from, const Profile& account) {
    if (!Step__Take(from, size)) return;
    coming->account = account;
    Vouch(from, coming->account);
    Room_Members::Joining__Start(from, account.user_Name);
    send(reply(size), from, joined({mag->tile->_world_Size.width, mag->tile->_world_Size.height}));
}

void Data__Position__Request__Receive(Peer from) {
    if (!Step__Take(from, position) || !Files__Write()) return;
    coming->start = Start__Choose();
    send(reply(position), from, joined({coming->start.x, coming->start.y}));
}

void Sky__Request__Receive(Peer from, int step) {
    if (!Step__Take(from, step)) return;
    const int id = coming->sky[step - background] = sky_now()[step - background];
    send(reply(step), from, std::to_string(id));
}

// The world is taken as it is at this moment. Whatever changes later, the joiner hears.
void Data__Dressing__Receive(Peer from, std::string_view dressing) {
    if (!Step__Take(from, count)) return;
    while (mag->objects->Number__Limit(Objects__Manager::number_Most)) {}
    if (!Files__Write()) return;
    coming->dressing = dressing;
    const std::string folder = Data__Manager::Directory__New(key.id.auto_Save);
    for (const std::string& name : folder_list(folder))
        if (File__Kind(name) != _Tile::empty)
            coming->files.push_back({name, Files::File_Read_Text(folder + "/" + name)});
    Data__Copy::Keep();
    room_hear(from);
    send(reply(count), from, std::to_string(coming->files.size()));

    const std::array<int, 3> told = coming->sky, now = sky_now();
    if (told[0] != now[0]) send(messages::landscape, now[0]);
    if (told[1] != now[1]) mag->bg->period.Tell();
    if (told[2] != now[2]) send(messages::weather, now[2]);
}

void Data__World__Start__Receive(Peer from) {
    if (!Step__Take(from, files)) return;
    UI__Loading::Progress__New(coming->files.size());
    if (coming->files.empty()) Door::Coming(coming->user_Name);
}

void Init_Complete__Receive(Peer from) {
    if (!coming || coming->sent < coming->files.size() || !Step__Take(from, complete)) return;
    room_admit(from);
    Room_Members::Introduce({.name = coming->name,
                             .position = coming->start.place() + Character__Manager::position.start_Up_Offset,
                             .state = _id.idle.standard.standard,
                             .dressing = coming->dressing},
                            coming->account);
    coming.reset();
    UI__Menu::Close__Silent();
    mag->bg->period.Elapse__Host();
}

}  // namespace

void Admit__Messages() {
    on(invite_Verify, Invite_Verify__Receive);
    on(invite_Cancel, Cancel__Receive);
    on(data_Cancel, Cancel__Receive);
    on(account_Send, Data__Account__Receive);
    on(question(position), Data__Position__Request__Receive);
    for (const int step : {background, period, weather})
        on(question(step), [step](Peer from) { Sky__Request__Receive(from, step); });
    on(dressing_Send, Data__Dressing__Receive);
    on(question(files), Data__World__Start__Receive);
    on(question(complete), Init_Complete__Receive);
}

void Invite::Admit(const std::string& Name) {
    const auto who = std::ranges::find(names().invites, Name, &_Player::network);
    if (who == names().invites.end()) return Door::Data_Transfer_Cancel();         // gone while the host was thinking
    if (std::ssize(names().clients) >= Guest__Manager::most) return Door::Full();  // he may wait
    coming = {.name = Name, .user_Name = who->user_Name};
    Door::Progress(coming->user_Name);
    Request__Remove(Name);
    send(invite_Pass, Name);
}

void Invite::Refuse(const std::string& Name) {
    send(invite_Reject, Name);
    room_dismiss(Name);
    Request__Remove(Name);
}

void Invite::Ban(const std::string& Name) {
    send(invite_Reject, Name);
    room_ban(Name);
    Request__Remove(Name);
}

void Invite::Break_Off() {
    if (!coming) return;
    send(invite_Reject, coming->name);
    End();
}

void Invite::Left(const std::string& Name) {
    Request__Remove(Name);
    if (!is_coming(Name)) return;
    End();
    Door::Data_Transfer_Cancel();
}

void Invite::Forget() { coming.reset(); }

void Invite::_Update() {
    if (!coming || coming->step != complete || coming->sent == coming->files.size()) return;
    const std::size_t last = std::min(coming->sent + Data__Manager::_progress.per_Frame.transfer, coming->files.size());
    for (; coming->sent < last; ++coming->sent) {
        const auto& [name, text] = coming->files[coming->sent];
        send(world_Send, coming->name, name, text);
    }
    UI__Loading::Progress__Set(coming->sent);
    if (coming->sent == coming->files.size()) Door::Coming(coming->user_Name);
}

bool Invite::Term() { return coming.has_value(); }
bool Invite::Term__Hearer() { return coming && coming->step > count; }
