// The rooms' side of the wire, as docs/server.md describes it.
#include "engine/rooms.h"

#include <glib.h>

#include <deque>
#include <nlohmann/json.hpp>

#include "engine/letters.h"
#include "engine/service.h"
#include "engine/wire.h"

namespace {

using Json = nlohmann::json;
using Kind = Room_Event::Kind;
using Call = Room_Call::Kind;

constexpr char frame_joined = 10, frame_error = 11, frame_message = 13;
constexpr char pair_mark = '\x92';  // MessagePack's; on the wire the frame's kind stands in its place
constexpr int error_nick_taken = 1, close_dismissed = 4100;

// One of the two connections: the lobby's, or the seat's.
struct Room_Line {
    enum class Stage { closed, asked, open } stage = Stage::closed;
    int turn = 0;  // what still comes for an earlier one is not heeded
    std::shared_ptr<Wire_Socket> socket;
};
using Stage = Room_Line::Stage;
Room_Line lobby, seat;

std::string space;
std::deque<Room_Event> events;
std::size_t unheard;  // bytes of messages among them
bool rehearsing;
std::vector<Room_Call> calls;

std::size_t size_of(const Room_Event& event) {
    return event.kind == Kind::message ? sizeof event + event.bytes.size() : 0;
}

// What is read from the wire throws if it is not as it must be, and that ends the connection.

void require(bool sound) {
    if (!sound) throw std::runtime_error("not what the service says");
}

bool is_word(std::string_view text) {
    const auto fits = [](char letter) { return g_ascii_isalnum(letter) || letter == '_' || letter == '-'; };
    return !text.empty() && text.size() <= room_nick_limit && std::ranges::all_of(text, fits);
}

std::string word_in(const Json& value) {
    std::string text = value.get<std::string>();
    require(is_word(text));
    return text;
}

int count_in(const Json& value, int most) {
    require(value.is_number_integer() && value >= 0 && value <= most);
    return value.get<int>();
}

std::string title_in(const Json& value) {
    std::string title = value.get<std::string>();
    require(title.size() <= room_title_limit && well_formed(title));
    return title;
}

Room_Listing listing_in(const Json& room) {
    const Json& about = room.at("metadata");
    return {.id = word_in(room.at("roomId")),
            .title = title_in(about.at("title")),
            .players = std::clamp(room.at("clients").get<int>(), 0, room_seats),
            .type = count_in(about.at("type"), 65535),
            .width = count_in(about.at("width"), 65535),
            .height = count_in(about.at("height"), 65535)};
}

// The reader calls itself for each level, so a frame of nothing but brackets would use up the stack.
struct Shallow_Reader : nlohmann::detail::json_sax_dom_parser<Json> {
    using json_sax_dom_parser::json_sax_dom_parser;
    int depth = 0;
    bool start_array(std::size_t size) { return ++depth < 8 && json_sax_dom_parser::start_array(size); }
    bool start_object(std::size_t size) { return ++depth < 8 && json_sax_dom_parser::start_object(size); }
    bool end_array() { return --depth >= 0 && json_sax_dom_parser::end_array(); }
    bool end_object() { return --depth >= 0 && json_sax_dom_parser::end_object(); }
};

Json pair_in(std::string& frame) {
    frame[0] = pair_mark;
    Json pair;
    Shallow_Reader reader(pair);
    require(Json::sax_parse(frame, &reader, Json::input_format_t::msgpack));
    return pair;
}

void lobby_says(const Json& type, const Json& value) {
    if (type == "count") {
        events.push_back({.kind = Kind::online, .count = count_in(value, 100'000'000)});
    } else if (type == "rooms") {
        Room_Event list{Kind::list};
        for (const Json& room : value) list.rooms.push_back(listing_in(room));
        events.push_back(std::move(list));
    }
}

void room_says(const Json& type, const Json& value) {
    require((type == "joined") == (seat.stage == Stage::asked));
    if (type == "m") {
        const auto& bytes = value.at(2).get_binary();
        events.push_back({.kind = Kind::message,
                          .nick = word_in(value.at(0)),
                          .bytes = {reinterpret_cast<const char*>(bytes.data()), bytes.size()},
                          .from_master = value.at(1).get<bool>()});
        unheard += size_of(events.back());
    } else if (type == "left") {
        events.push_back({.kind = Kind::left, .nick = word_in(value.at(0)), .master = word_in(value.at(1))});
    } else if (type == "account") {
        events.push_back({.kind = Kind::account, .nick = word_in(value.at(0)), .account = word_in(value.at(1))});
    } else if (type == "title") {
        events.push_back({.kind = Kind::renamed, .title = title_in(value)});
    } else if (type == "joined") {
        Room_Event entered{Kind::entered};
        require(!value.empty() && value.size() <= room_seats);
        for (const Json& nick : value) entered.nicks.push_back(word_in(nick));
        entered.master = entered.nicks[0];
        seat.stage = Stage::open;
        events.push_back(std::move(entered));
    }
}

void hang_up(Room_Line& line) {
    if (line.socket) wire_close(line.socket);
    line = {.turn = line.turn + 1};
}

void fail(Room_Line& line, Room_Failure failure) {
    const Kind of_seat = line.stage == Stage::open ? Kind::lost : Kind::failed;
    events.push_back({.kind = &line == &lobby ? Kind::lobby_failed : of_seat, .failure = failure});
    hang_up(line);
}

void take_frame(Room_Line& line, std::string& frame) try {
    require(!frame.empty());
    if (frame[0] == frame_joined) {
        wire_send(line.socket, {frame_joined});
        if (&line == &lobby && std::exchange(line.stage, Stage::open) == Stage::asked) events.push_back({Kind::lobby});
    } else if (frame[0] == frame_error) {
        const bool taken = frame.size() > 1 && frame[1] == error_nick_taken;
        fail(line, taken ? Room_Failure::nick_taken : Room_Failure::full_or_gone);
    } else if (frame[0] == frame_message) {
        const Json pair = pair_in(frame);
        const auto says = &line == &lobby ? lobby_says : room_says;
        says(pair.at(0), pair.at(1));
    }
} catch (const std::exception&) {
    fail(line, Room_Failure::unreachable);
}

Room_Failure failure_of(Trust trust) {
    return trust == Trust::refused   ? Room_Failure::untrusted
           : trust == Trust::expired ? Room_Failure::expired
                                     : Room_Failure::unreachable;
}

void take_end(Room_Line& line, Wire_End end) {
    if (&line == &seat && line.stage == Stage::open && end.code == close_dismissed) {
        events.push_back({Kind::dismissed});
        hang_up(line);
    } else {
        fail(line, failure_of(end.trust));
    }
}

Room_Failure failure_of(const Service_Reply& reply) {
    if (reply.status == 522) return Room_Failure::full_or_gone;
    if (reply.status == 523) return Room_Failure::name_taken;
    return reply.status / 100 == 4 ? Room_Failure::refused : failure_of(reply.trust);
}

// The room may be on another node. The one that was checked says where that is, and by what it is recognised.
std::shared_ptr<Wire_Socket> open_socket(Room_Line& line, int turn, const Service_Reply& reply) try {
    if (reply.status != 200) return {};
    const Json given = Json::parse(reply.body);
    const auto node = given.find("publicAddress");
    const auto address = node == given.end() ? service_address() : service_parse(node->get<std::string>()).value();
    const std::string path = "/" + word_in(given.at("processId")) + "/" + word_in(given.at("roomId")) +
                             "?sessionId=" + word_in(given.at("sessionId"));
    const auto frame = [&line, turn](std::string& bytes) {
        if (line.turn == turn) take_frame(line, bytes);
    };
    const auto ended = [&line, turn](Wire_End end) {
        if (line.turn == turn) take_end(line, end);
    };
    return wire_open(address, path, {frame, ended});
} catch (const std::exception&) {
    return {};
}

void ask_for(Room_Line& line, const std::string& path, const Json& options, std::string_view token = {}) {
    Service_Request request{.path = "/matchmake/" + path, .bearer = std::string(token)};
    request.json = options.dump(-1, ' ', false, Json::error_handler_t::replace);
    service_request(std::move(request), [&line, turn = line.turn](const Service_Reply& reply) {
        const auto socket = open_socket(line, turn, reply);
        if (line.turn == turn) {
            line.socket = socket;
            if (!socket) fail(line, failure_of(reply));
        } else if (socket) {
            wire_close(socket);  // taken and given back, or the service would keep the seat and the room's name a while
        }
    });
}

bool of_lobby(const Room_Event& event) { return event.kind <= Kind::lobby_failed; }

void forget(Room_Line& line) {
    hang_up(line);
    std::erase_if(events, [&](const Room_Event& event) { return of_lobby(event) == (&line == &lobby); });
    if (&line == &seat) unheard = 0;
}

void begin(Room_Line& line) {
    forget(line);
    line.stage = Stage::asked;
}

bool rehearsed(Call kind, std::string_view nick = {}, std::string_view text = {}) {
    if (rehearsing) calls.push_back({kind, std::string(nick), std::string(text)});
    return rehearsing;
}

void say(const char* type, Json value) {
    if (seat.stage != Stage::open) return;
    std::string frame;
    Json::to_msgpack(Json::array({type, std::move(value)}), frame);
    frame[0] = frame_message;
    wire_send(seat.socket, std::move(frame));
}

void send_to(Json whom, std::string_view bytes) {
    const auto* first = reinterpret_cast<const std::uint8_t*>(bytes.data());
    say("m", Json::array({std::move(whom), Json::binary(std::vector(first, first + bytes.size()))}));
}

}  // namespace

std::optional<Room_Event> room_event() {
    if (events.empty()) return {};
    Room_Event event = std::move(events.front());
    events.pop_front();
    unheard -= size_of(event);
    return event;
}

bool rooms_behind() { return unheard > 16 << 20; }

void lobby_open(std::string_view wanted) {
    begin(lobby);
    space = wanted;
    if (!rehearsed(Call::lobby_open, {}, space)) ask_for(lobby, "joinOrCreate/lobby", {{"space", space}});
}

void lobby_close() {
    if (lobby.stage != Stage::closed) rehearsed(Call::lobby_close);
    forget(lobby);
}

void room_create(const Room_Plan& plan, std::string_view token) {
    begin(seat);
    if (rehearsed(Call::create, plan.nick, plan.title)) return;
    const Json options = {{"space", space},    {"name", plan.title},  {"nick", plan.nick},
                          {"type", plan.type}, {"width", plan.width}, {"height", plan.height}};
    ask_for(seat, "create/world", options, token);
}

void room_join(std::string_view id, std::string_view nick, std::string_view token) {
    begin(seat);
    if (rehearsed(Call::join, nick, id)) return;
    if (!is_word(id)) return fail(seat, Room_Failure::full_or_gone);
    ask_for(seat, "joinById/" + std::string(id), {{"nick", nick}}, token);
}

void room_leave() {
    if (seat.stage != Stage::closed) rehearsed(Call::leave);
    forget(seat);
}

void rooms_disconnect() {
    room_leave();
    lobby_close();
}

bool rooms_connected() { return lobby.stage != Stage::closed || seat.stage != Stage::closed; }

void room_send(Room_To to, std::string_view bytes) {
    if (!rehearsed(to == Room_To::others ? Call::to_others : Call::to_master, {}, bytes))
        send_to(static_cast<int>(to), bytes);
}

void room_send(std::string_view nick, std::string_view bytes) {
    if (!rehearsed(Call::to_nick, nick, bytes)) send_to(nick, bytes);
}

void room_hear(std::string_view nick) {
    if (!rehearsed(Call::hear, nick)) say("hear", nick);
}

void room_admit(std::string_view nick) {
    if (!rehearsed(Call::admit, nick)) say("admit", nick);
}

void room_dismiss(std::string_view nick) {
    if (!rehearsed(Call::dismiss, nick)) say("dismiss", nick);
}

void room_ban(std::string_view nick) {
    if (!rehearsed(Call::ban, nick)) say("ban", nick);
}

void rooms_rehearse(bool on) {
    rooms_disconnect();
    calls.clear();
    rehearsing = on;
}

void rooms_inject(Room_Event event) {
    if (event.kind == Kind::lobby) lobby.stage = Stage::open;
    if (event.kind == Kind::entered) seat.stage = Stage::open;
    if (event.kind == Kind::lobby_failed) hang_up(lobby);
    if (event.kind == Kind::failed || event.kind == Kind::dismissed || event.kind == Kind::lost) hang_up(seat);
    unheard += size_of(event);
    events.push_back(std::move(event));
}

std::vector<Room_Call> rooms_called() { return std::exchange(calls, {}); }
