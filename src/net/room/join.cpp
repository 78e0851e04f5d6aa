#include "net/room/join.h"

#include <set>

#include "audio/sound_manager.h"
#include "character/dressing/manager.h"
#include "core/global.h"
#include "core/manager.h"
#include "core/screen.h"
#include "net/account/session.h"
#include "net/room/handshake.h"
#include "net/room/link.h"
#include "objects/objects_manager.h"
#include "player/manager.h"
#include "render/sky/background_manager.h"
#include "ui/hud/video.h"
#include "ui/kit/dialog.h"
#include "ui/loading/loading.h"
#include "ui/rooms/pages.h"
#include "world/files/area.h"
#include "world/files/folder.h"
#include "world/files/load.h"
#include "world/files/write.h"
#include "world/grid/manager.h"

using namespace handshake;
using rooms::Joining;

namespace {

constexpr int temp = Data__Manager::_key.id.temp;
constexpr std::size_t bytes_Limit = 64 << 20;

struct Progress {
    enum { none, entering, knocking, download, travel } phase = none;
    std::string room;  // its id
    int step = size;   // whose answer comes next
    int width = 0, height = 0;
    int announced = 0;
    std::set<std::string, std::less<>> received;
    std::size_t bytes = 0;
    long long cells = 0;
} join;

void End(void (*say)()) {
    if (join.phase == join.download) {
        mag->sound->Bgm__Gameplay__Start();
        mag->sound->Background__Refresh();
    }
    room_leave();
    Room_Join::Forget();
    if (say) say();
}

bool two_numbers(std::string_view text, int& a, int& b) {
    const auto fields = split(text, ",");
    return fields.size() == 2 && parse(fields[0], a) && parse(fields[1], b);
}

// What will be written for an answer; nothing, if no world could have it.
std::optional<std::string> Read(std::string_view text) {
    using Size = Tile__Manager::_World_Size;
    const auto within = [](int value, int least, int most) { return least <= value && value <= most; };
    if (join.step == size) {
        if (!two_numbers(text, join.width, join.height) || !within(join.width, Size::min, Size::max.width) ||
            !within(join.height, Size::min, Size::max.height))
            return {};
        return joined({join.width, join.height});
    }
    if (join.step == position) {
        int x, y;
        if (!two_numbers(text, x, y) || !within(x, 0, join.width - 1) || !within(y, 0, join.height - 1)) return {};
        return joined({x, y});
    }
    const auto& sky = *mag->bg;
    const int number = join.step == background ? sky.background._id.number
                       : join.step == period   ? sky.period._id.number
                                               : sky.weather._id.number;
    const int id = Strings::String__To__Int(text);
    if (!within(id, 0, number - 1)) return {};
    return std::to_string(id);
}

// Toolbar and outfit go along, and are at home as they are now.
void Data_Dressing_Send() {
    for (const int world : {Data__Manager::_key.id.auto_Save, temp}) {
        Data__Manager::Save__Block_Slot(world);
        Data__Manager::Save__Dressing(world);
    }
    if (!Data__Write::Flush() || !file_exists(Data__Manager::File__Path__Dressing(temp)))
        return End(Joining::Write_Fail);
    send(dressing_Send, _Dressing::Id_To_String(mag->player->dressing_Id));
}

void Travel() {
    join.phase = join.travel;
    lobby_close();
    UI__Gameplay__Video::Check__Record__Close();
    mag->bg->camera.Check__Camera__Close();
    live<UI__Message__Prefab>->Button__Close(false);
    Global.multiplayer.traverse.state = Global.multiplayer.traverse.__state.client.world;
    UI__Loading::In(UI__Loading::traverse);
}

// An answer out of its turn is not obeyed, and such a host is not waited for.
bool Term__Due(int step) { return join.phase == join.download && join.step == step; }

void Invite_Pass__Receive(Peer) {
    if (join.phase != join.knocking) return Room_Join::Fail();
    join.phase = join.download;
    mag->sound->Bgm__Gameplay__Stop();
    mag->bg->Sound__Disable();
    const std::string folder = Data__Manager::Directory__New(temp);
    if (!Data__Write::Flush() || !World_Folder::Remove(folder) || !folder_make(folder)) return End(Joining::Write_Fail);
    Joining::Data_Transfer();
    send(account_Send, Profile::Own());
}

void Value__Receive(int step, std::string_view text) {
    if (!Term__Due(step)) return Room_Join::Fail();
    const auto value = Read(text);
    if (!value) return Room_Join::Fail();
    if (!World_Folder::Write(Data__Manager::File__Path_(temp, steps[step].file), *value))
        return End(Joining::Write_Fail);
    if (++join.step == count) Data_Dressing_Send();
    else send(question(join.step));
}

void Data__World__Start__Receive(Peer, std::string_view text) {
    if (!Term__Due(count)) return Room_Join::Fail();
    if (!parse(text, join.announced) || join.announced < 0 || join.announced > 2 * std::ssize(_Tile.tiles))
        return Room_Join::Fail();
    UI__Loading::Progress__New(join.announced);
    send(question(++join.step));
    if (!join.announced) Travel();
}

// False: more than could ever be loaded. A few bytes can name that much.
bool Add_Up(std::string_view name, int kind, std::string_view text) {
    join.bytes += text.size();
    if (join.bytes > bytes_Limit) return false;
    if (!Data__Manager::Term__Filename__Area(name)) return true;
    if (_Tile.tiles[kind].type == _Tile::type.objects)
        return std::ranges::count(text, ';') < Objects__Manager::number_Most;
    if (const auto areas = read_areas(text, join.width, join.height))
        for (const Area& area : *areas) join.cells += static_cast<long long>(area.w) * area.h;
    return join.cells <= join.width * join.height * _Tile::depth.number;
}

void Data__World__Receive(Peer, std::string_view name, std::string_view text) {
    if (!Term__Due(files)) return Room_Join::Fail();
    const int kind = File__Kind(name);
    if (kind == _Tile::empty || !join.received.emplace(name).second || !Add_Up(name, kind, text))
        return Room_Join::Fail();
    if (!World_Folder::Write(Data__Manager::Directory__New(temp) + "/" + std::string(name), std::string(text)))
        return End(Joining::Write_Fail);
    UI__Loading::Progress__Set(join.received.size());
    if (std::ssize(join.received) == join.announced) Travel();
}

}  // namespace

int handshake::File__Kind(std::string_view Name) {
    if (!Data__Manager::Term__Filename__Tile(Name)) return _Tile::empty;
    constexpr auto& head = Data__Manager::_key.file.head;
    Name.remove_prefix((Name.starts_with(head.area) ? head.area : head.state).size());
    Name.remove_suffix(std::string_view(".txt").size());
    return Data__Load::Data_Name__To__Id(Name);
}

void Join__Messages() {
    on(invite_Reject, [](Peer) {
        if (Room_Join::Term()) End(Joining::Invite_Rejected);
    });
    on(invite_Pass, Invite_Pass__Receive);
    for (int step = size; step < count; ++step)
        on(reply(step), [step](Peer, std::string_view text) { Value__Receive(step, text); });
    on(reply(count), Data__World__Start__Receive);
    on(world_Send, Data__World__Receive);
}

void Room_Join::Join_Room(const Room_Listing& room, std::string_view Password) {
    join = {.phase = Progress::entering, .room = room.id};
    Global.multiplayer.world.play.room_Name = room.title;
    Network__Multiplayer__Roomlink::password = Password;
    protocol::Hold();
    Knock();
    Joining::Knocking();
}

void Room_Join::Knock() {
    room_join(join.room, Network__Multiplayer__Roomlink::Network_Name(), Account_Session::Token());
}

void Room_Join::Join_Room_Success() {
    join.phase = join.knocking;
    send(invite_Verify, Global.account.user_Name, Network__Multiplayer__Roomlink::password);
}

void Room_Join::Cancel() {
    send(join.phase == join.download ? data_Cancel : invite_Cancel);
    End(nullptr);
}

void Room_Join::Fail() {
    if (Term()) End(Joining::Join_Room_Fail);
}

void Room_Join::Arrive() {
    join = {};
    protocol::Release();
    send(question(complete));
}

void Room_Join::Forget() {
    join = {};
    protocol::Forget();
}

bool Room_Join::Term() { return join.phase != join.none; }
bool Room_Join::Term__Travelling() { return join.phase == join.travel; }
