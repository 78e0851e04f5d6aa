#pragma once
#include <functional>

#include "net/protocol/codes.h"
#include "net/protocol/fields.h"

// A message is one row and one receiver:
//
//     constexpr Message<Cell, Tile_Layer, Flag> tile_Lock{code.common.tile._lock};
//     send(tile_Lock, at, d, true);
//     on(tile_Lock, [](Peer, Spot at, int d, bool used) { mag->tile->Lock(at, d, used); });
//
// The code's group says who may send a message and where it goes; alone, or in the wrong role, `send` does nothing. All
// fields are read and checked before the receiver is called. A row that other files send stands in its family's header,
// in the namespace `messages`; the receivers stand in the source beside it. dispatch.cpp lists the families.
template <class... Fields>
struct Message {
    int code;
};

namespace messages {
using namespace field;
using field::Range;  // before anybody else's
}  // namespace messages

using Peer = std::string_view;  // the network name of who sent it, as the service vouches

namespace protocol {

bool Term__Send(int Code);
void Send(int Code, std::string_view Payload, Peer To = {});
void Put__Own_Name(Payload_Writer&);

using Receiver = std::function<void(Peer, Payload_Reader&)>;
void Start();  // all families name their receivers
void Listen(int Code, Receiver);

// What the service delivers. False: more has piled up than can be held, and the join must end.
bool Receive(Peer From, bool Is_Master, std::string_view Bytes);

// A joiner's world goes on changing while it is sent and loaded. Those changes wait, and are made when it stands.
void Hold();
void Release();
void Forget();  // the join has ended some other way

inline void write(Payload_Writer&, Message<>) {}

template <class Field, class... Others>
void write(Payload_Writer& out, Message<Field, Others...>, const auto&... values) {
    if constexpr (std::is_same_v<Field, field::Sender>) {
        Put__Own_Name(out);
        write(out, Message<Others...>{}, values...);
    } else {
        const auto first = [&](const auto& value, const auto&... others) {
            Field::write(out, value);
            write(out, Message<Others...>{}, others...);
        };
        first(values...);
    }
}

void read(Peer from, Payload_Reader&, Message<>, const auto& receiver, const auto&... values) {
    receiver(from, values...);
}

template <class Field, class... Others>
void read(Peer from, Payload_Reader& in, Message<Field, Others...>, const auto& receiver, const auto&... values) {
    typename Field::Value value{};
    if (!Field::read(in, value)) return;
    if constexpr (std::is_same_v<Field, field::Sender>) {
        if (value == from) read(from, in, Message<Others...>{}, receiver, values...);
    } else if constexpr (std::is_same_v<Field, field::Me>) {
        read(from, in, Message<Others...>{}, receiver, values...);
    } else {
        read(from, in, Message<Others...>{}, receiver, values..., value);
    }
}

}  // namespace protocol

// To one guest alone.
template <class... Fields>
void send_To(Peer To, Message<Fields...> message, const auto&... values) {
    if (!protocol::Term__Send(message.code)) return;
    Payload_Writer out;
    protocol::write(out, message, values...);
    protocol::Send(message.code, out.text, To);
}

template <class... Fields>
void send(Message<Fields...> message, const auto&... values) {
    send_To({}, message, values...);
}

template <class... Fields>
void on(Message<Fields...> message, auto receiver) {
    protocol::Listen(message.code, [=](Peer from, Payload_Reader& in) { protocol::read(from, in, message, receiver); });
}
