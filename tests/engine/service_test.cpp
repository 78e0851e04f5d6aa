/*
 * These tests drive the service and the rooms from outside: a call is made, service_poll runs
 * until an answer comes, and the answer is compared. poll_until does the waiting and next picks
 * the awaited room event, so the order of the next calls is the order in which events must come.
 * The address tests need no server; those on OnService are skipped unless PIMO_SERVER names one.
 * The service address and the connection outlive a test, which is why SetUp sets the one and
 * TearDown ends the other.
 */
#include "engine/service.h"

#include <gtest/gtest.h>

#include "engine/ability.h"
#include "engine/file.h"
#include "engine/rooms.h"
#include "engine/wire.h"
#include "tests/comes.h"

namespace {

using Kind = Room_Event::Kind;
const std::string some_fingerprint(64, 'a');

void poll_until(const std::function<bool()>& done) {
    if (!comes(done, service_poll)) throw std::runtime_error("nothing came");
}

// News of the lobby is passed over; anything else must be what is expected.
Room_Event next(Kind kind) {
    // The wait also ends at a kind behind Kind::online, so a wrong event fails at once instead of
    // timing out. This leans on the order of the enum: news to be passed over must not stand
    // behind online. Events passed over are gone.
    std::optional<Room_Event> event;
    poll_until([&] {
        event = room_event();
        return event && (event->kind == kind || event->kind > Kind::online);
    });
    EXPECT_EQ(event->kind, kind);
    return *event;
}

// These need tests/with_service.
struct OnService : testing::Test {
    std::string address;
    void SetUp() override {
        if (!std::getenv("PIMO_SERVER")) GTEST_SKIP();
        address = std::getenv("PIMO_SERVER");
        ASSERT_TRUE(service_set(address));
    }
    void TearDown() override {
        rooms_disconnect();
        service_lag(0, 0);
    }
};

// A game has one seat, so the other player is a bare socket.
std::shared_ptr<Wire_Socket> other_host() {
    std::string seat;
    const std::string plan = R"({"space":"join","name":"Ö","nick":"Mo","type":1,"width":400,"height":200})";
    service_request({.path = "/matchmake/create/world", .json = plan}, [&](auto& reply) { seat = reply.body; });
    poll_until([&] { return !seat.empty(); });
    const auto field = [&](const std::string& name) {
        // The three skipped signs are the quote, colon and quote after the name: in "roomId":"ab"
        // the value starts three past the end of roomId. A space after the colon would shift it.
        const auto start = seat.find(name) + name.size() + 3;
        return seat.substr(start, seat.find('"', start) - start);
    };
    const std::string path = "/" + field("processId") + "/" + field("roomId") + "?sessionId=" + field("sessionId");
    return wire_open(service_address(), path, {[](std::string&) {}, [](Wire_End) {}});
}

}  // namespace

TEST(Service, ReadsAddresses) {
    const std::pair<std::string, std::string> cases[] = {
        {"Play.Example.org", "play.example.org 2567 "},
        {"10.0.0.2:99/" + some_fingerprint, "10.0.0.2 99 " + some_fingerprint},
        {"[::1]:443", "::1 443 "},
        {"[::1]", "::1 2567 "},
    };
    for (const auto& [text, parts] : cases) {
        const auto address = service_parse(text).value();
        EXPECT_EQ(address.host + " " + std::to_string(address.port) + " " + address.fingerprint, parts);
    }
    // a:0 and a:65536 lie just outside the ports, and ::1 without brackets could not be told from
    // a host with a port.
    for (const char* text : {"", ":1", "a:", "a:0", "a:65536", "a:1x", "a/", "a:1/abc", "a b", "::1", "[", "https://a"})
        EXPECT_FALSE(service_parse(text)) << text;
}

TEST(Service, IsOnThisMachineUntilAnotherIsRemembered) {
    char folder[] = "/tmp/pimo-test-XXXXXX";
    // mkdtemp writes the new name into folder itself, so that must be an array and no literal.
    const std::string before = std::exchange(ability().data, mkdtemp(folder));
    folder_make(ability().data + "/service");
    file_write(ability().data + "/service/address", "127.0.0.1:7/" + some_fingerprint + "\n");
    EXPECT_TRUE(service_remember("friend:8"));
    EXPECT_FALSE(service_remember("no address"));
    EXPECT_EQ(file_read(ability().data + "/server.txt"), "friend:8\n");
    EXPECT_TRUE(service_remember("local"));
    EXPECT_EQ(service_address().fingerprint, some_fingerprint);
    // exchange puts the old folder back and hands over the temporary one, so only the latter is
    // removed.
    folder_remove(std::exchange(ability().data, before));
}

TEST_F(OnService, OnlyTheNamedCertificateIsTrusted) {
    const std::string place = address.substr(0, address.find('/'));
    const std::pair<std::string, Room_Failure> cases[] = {
        {place + "/" + some_fingerprint, Room_Failure::untrusted},
        {place, Room_Failure::untrusted},  // no authority knows it
        {"127.0.0.1:1", Room_Failure::unreachable},
    };
    for (const auto& [wrong, failure] : cases) {
        ASSERT_TRUE(service_set(wrong));
        lobby_open("trust");
        EXPECT_EQ(next(Kind::lobby_failed).failure, failure) << wrong;
        EXPECT_FALSE(rooms_connected());
    }
}

TEST_F(OnService, ARequestSpeaksOnlyForItself) {
    const Service_Request requests[] = {{.path = "/"}, {.path = "/\r\nX: y"}, {.path = "/", .bearer = "a\r\nX: y"}};
    for (const auto& request : requests) {
        int status = -1;
        service_request(request, [&](const Service_Reply& reply) { status = reply.status; });
        poll_until([&] { return status >= 0; });
        // The address tells the first request from the others, which is why the loop goes by
        // reference. A line break in path or bearer would begin a header of its own, so those two
        // must end with 0.
        EXPECT_EQ(status == 0, &request != requests);  // 0: it was never sent
    }
}

TEST_F(OnService, BytesComeWholeAndInOrderDespiteJitter) {
    lobby_open("order");
    next(Kind::lobby);
    room_create({.title = "Home", .nick = "17"});
    EXPECT_EQ(next(Kind::entered).nicks, std::vector<std::string>{"17"});
    service_lag(30, 30);
    // Message i is i bytes of value i, save that number 50 has 300000, so a lost, cut or swapped
    // one differs from what is expected.
    const auto bytes = [](int i) { return std::string(i == 50 ? 300'000 : i, static_cast<char>(i)); };
    for (int i = 0; i < 256; ++i) room_send(Room_To::master, bytes(i));
    for (int i = 0; i < 256; ++i) {
        const Room_Event message = next(Kind::message);
        ASSERT_TRUE(message.bytes == bytes(i) && message.nick == "17" && message.from_master) << i;
    }
    room_send(Room_To::master, std::string(5'000'000, 'x'));
    next(Kind::lost);
}

TEST_F(OnService, AJoinerIsRefusedDismissedAndInheritsTheRoom) {
    const auto host = other_host();
    lobby_open("join");
    std::vector<Room_Listing> rooms;
    while (rooms.empty()) rooms = next(Kind::list).rooms;
    EXPECT_EQ(rooms[0].title, "Ö");
    EXPECT_EQ(rooms[0].width, 400);

    room_create({.title = "Ö", .nick = "B"});
    EXPECT_EQ(next(Kind::failed).failure, Room_Failure::name_taken);
    room_join("nowhere", "B");
    EXPECT_EQ(next(Kind::failed).failure, Room_Failure::full_or_gone);
    room_join(rooms[0].id, "Mo");
    EXPECT_EQ(next(Kind::failed).failure, Room_Failure::nick_taken);

    room_join(rooms[0].id, "X");  // thought better of: nothing is heard of it
    room_join(rooms[0].id, "Y");
    EXPECT_EQ(next(Kind::entered).nicks, (std::vector<std::string>{"Mo", "Y"}));
    wire_send(host, "\x0d\xa1m\x92\xa1Y\xc4\x02no");
    wire_send(host, "\x0d\xa7\x64ismiss\xa1Y");
    EXPECT_EQ(next(Kind::message).bytes, "no");
    next(Kind::dismissed);

    room_join(rooms[0].id, "Z");
    next(Kind::entered);
    wire_send(host, "\x0d\xa5\x61\x64mit\xa1Z");
    wire_close(host);
    // Z was the only one left when the host closed, so the event names Mo as gone and Z as master.
    const Room_Event left = next(Kind::left);
    EXPECT_EQ(left.nick + " " + left.master, "Mo Z");

    const auto host_again = other_host();
    EXPECT_EQ(next(Kind::renamed).title, "Ö 2");
}
