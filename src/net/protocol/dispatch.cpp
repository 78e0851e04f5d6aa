#include "character/actor.h"
#include "core/manager.h"
#include "engine/rooms.h"
#include "net/multiplayer.h"
#include "net/passage.h"
#include "net/protocol/message.h"
#include "net/room/link.h"

// Every family of messages. Its X__Messages, beside its rows, names the receivers.
// clang-format off
#define FAMILIES(X) X(Admit) X(Join) X(Member) X(Chat) X(Tile) X(Table_Game) X(Object) X(Scenery) X(Profile) \
    X(Interaction) X(Effect) X(Sync) X(Guest)
// clang-format on
#define DECLARE(NAME) void NAME##__Messages();
#define CALL(NAME) NAME##__Messages();
FAMILIES(DECLARE)

namespace {

static_assert(
    code.server.client.connect.start_Game == 20 && code.common.tile._lock == 70 &&
        code.common.ludo.ready.request == 156 && code.common.chat.message.text == 191 && code.voice.specify == 193,
    "peers know codes by their numbers: add at the very end, or mend these and raise the version in core/version.h");
static_assert(count_of<Message_Codes> <= 256, "a code is sent as one byte");

std::array<protocol::Receiver, count_of<Message_Codes>> receivers;

struct Waiting {
    std::string from;
    bool is_Master;
    std::string bytes;
};
struct {
    bool active = false;
    std::vector<Waiting> messages;
    std::size_t size = 0;
} held;
constexpr std::size_t held_Limit = 64 << 20;

// What hands do. Others judge it by the place from which they reached.
bool Term__Touch(int Code) {
    return in(code.client.tile, Code) || in(code.common.tile, Code) || in(code.common.objects, Code);
}

// What leaves its mark on the world, and so is missed for good by who doesn't hear it.
bool Term__Lasting(int Code) {
    constexpr auto& host = code.server.client;
    return in(host.tile, Code) || in(host.objects, Code) || in(host.background, Code) || in(host.period, Code) ||
           in(host.weather, Code) || in(code.common.tile, Code) || Code == code.common.objects.add.gacha_Ball;
}

bool Term__Guest(Peer From) {
    const Actor* const who = actor(From);
    return who && !who->own;
}

bool Term__Accepted(int Code, Peer From, bool Is_Master) {
    auto& room = *mag->multi;
    if (in(code.single, Code)) return room.Term__Status__Server();
    if (in(code.server.single, Code)) return Is_Master && room.Term__Status__Single();
    if (in(code.server.client, Code)) return Is_Master && room.Term__Status__Client();
    // Whoever has been sent away is no client any more.
    if (in(code.client, Code)) return room.Term__Status__Server() && std::ranges::count(room._name.clients, From);
    if (!room.Term()) return false;
    // A newcomer has met nobody yet. Only those who were let in can reach it.
    const bool arriving = room.Term__Status__Client() && guests().empty();
    return arriving ? Term__Lasting(Code) : Term__Guest(From);
}

}  // namespace

namespace protocol {

bool Term__Send(int Code) {
    if (!mag) return false;
    auto& room = *mag->multi;
    if (in(code.single, Code)) return true;
    if (in(code.server, Code) && !room.Term__Status__Server()) return false;
    if (in(code.client, Code) && !room.Term__Status__Client()) return false;
    if (in(code.server.single, Code) || in(code.server.client.connect, Code)) return true;
    return room.Term__Hearer();
}

void Send(int Code, std::string_view Payload, Peer To) {
    if (Term__Touch(Code) && mag->multi->Term__Status__Client()) Network__Multiplayer__Passage::Place__Tell();
    const std::string bytes = static_cast<char>(Code) + std::string(Payload);
    if (!To.empty()) return room_send(To, bytes);
    if (in(code.single, Code) || in(code.client, Code)) return room_send(Room_To::master, bytes);
    if (!in(code.server.single, Code)) return room_send(Room_To::others, bytes);
    room_send(Payload.substr(0, Payload.find(field_Separator)), bytes);  // a locked room's world is for this one alone
}

void Put__Own_Name(Payload_Writer& out) { out.Put(Network__Multiplayer__Roomlink::Network_Name()); }

void Start() { FAMILIES(CALL) }

void Listen(int Code, Receiver Then) { receivers[Code] = std::move(Then); }

bool Receive(Peer From, bool Is_Master, std::string_view Bytes) {
    if (Bytes.empty()) return true;
    const int number = static_cast<unsigned char>(Bytes[0]);
    if (number >= std::ssize(receivers) || !receivers[number]) return true;
    if (held.active && !in(code.server.single, number)) {
        if (!Term__Lasting(number)) return true;
        held.size += sizeof(Waiting) + Bytes.size();
        if (held.size > held_Limit) return false;
        held.messages.push_back({std::string(From), Is_Master, std::string(Bytes)});
    } else if (mag && Term__Accepted(number, From, Is_Master)) {
        Payload_Reader in{Bytes.substr(1)};
        receivers[number](From, in);
    }
    return true;
}

void Hold() { held = {.active = true}; }
void Forget() { held = {}; }

void Release() {
    const std::vector<Waiting> messages = std::move(held.messages);
    Forget();
    for (const Waiting& one : messages) Receive(one.from, one.is_Master, one.bytes);
}

}  // namespace protocol
