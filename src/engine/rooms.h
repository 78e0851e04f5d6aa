#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <vector>

// Rooms on the service (service.h): a lobby that lists them, and a seat in one of them. Calls return at once; what
// comes of them is told by room_event(). What players send each other is only bytes here.

constexpr int room_seats = 10;
// In bytes. Nicks are made of letters, digits, '_' and '-'; titles are valid UTF-8, and still a stranger's text.
constexpr std::size_t room_nick_limit = 32, room_title_limit = 256;

struct Room_Listing {
    std::string id, title;
    int players = 0;                      // 0 to room_seats, with those at the door
    int type = 0, width = 0, height = 0;  // the creator's claims, 0 to 65,535
};

enum class Room_Failure {
    unreachable,
    untrusted,  // the certificate is not the one that the address names
    expired,    // the certificate's time is over
    name_taken,
    full_or_gone,
    nick_taken,
    refused,  // too many rooms from this address, or a request that the service does not take
};

struct Room_Event {
    enum class Kind {
        lobby,         // it is reached; `list` and `online` follow, and again whenever they change
        list,          // rooms: all of them
        online,        // count: the players in the lobby
        lobby_failed,  // failure: not reached, or lost later. A seat in a room is not touched by this
        entered,  // nicks: the master first, oneself second, no others. The creator is master; others wait at the door
        failed,   // failure: room_create or room_join came to nothing
        message,  // nick, from_master, bytes. The service vouches for the first two
        account,  // nick, and the account with which he is signed in, for which the service vouches, too. Of members,
                  // and for the master of who is at the door, it comes before anything that they say
        left,     // nick, and who is master now. Of somebody who was not admitted only the master learns
        renamed,  // title: the room's, whose creator has left it and opened hers again
        dismissed,  // the seat is closed: by the master, by the master's going, or after too long at the door
        lost,       // the seat is closed: the connection broke
    };
    Kind kind;
    std::string nick, master, bytes, account, title;
    bool from_master = false;
    std::vector<std::string> nicks;
    std::vector<Room_Listing> rooms;
    int count = 0;
    Room_Failure failure = Room_Failure::unreachable;
};
std::optional<Room_Event> room_event();  // the oldest; they wait until they are taken
bool rooms_behind();                     // so much waits that the network should, too

// Only players of one space see each other's rooms. It stays open until it is closed, also beside a seat.
void lobby_open(std::string_view space);
void lobby_close();  // no event of the lobby comes after this

struct Room_Plan {
    std::string title, nick;
    int type = 0, width = 0, height = 0;
};
// Both give up a seat that is held. The token, if there is one, goes to the service alone, which tells the others with
// which account this player is signed in.
void room_create(const Room_Plan&, std::string_view token = {});  // in the space of the last lobby_open
void room_join(std::string_view id, std::string_view nick, std::string_view token = {});
void room_leave();        // what was sent still goes out; no event of this seat comes after this
void rooms_disconnect();  // seat and lobby
bool rooms_connected();   // one of them is open, or on its way

// In order and at once. Without a seat nothing happens. Whoever is not admitted reaches only the master, and only the
// master reaches them.
enum class Room_To { others, master };
void room_send(Room_To, std::string_view bytes);
void room_send(std::string_view nick, std::string_view bytes);

// The master's word on somebody at the door, in order with what is sent.
void room_hear(std::string_view nick);     // gets what is sent to the others from now on
void room_admit(std::string_view nick);    // is a member: hears, is heard, and may become master
void room_dismiss(std::string_view nick);  // loses the seat, member or not, after the last message to it
void room_ban(std::string_view nick);      // the same, and does not get another in this room

// For tests and scripts, which play the other end: while rehearsing, nothing reaches the network and calls are noted.
struct Room_Call {
    enum class Kind {
        lobby_open,
        lobby_close,
        create,
        join,
        leave,
        to_others,
        to_master,
        to_nick,
        hear,
        admit,
        dismiss,
        ban
    };
    Kind kind;
    std::string nick;
    std::string text;  // the bytes, the space, the title or the room's id
};
void rooms_rehearse(bool on);           // either way from a clean slate
void rooms_inject(Room_Event);          // as if it had arrived
std::vector<Room_Call> rooms_called();  // since it was last asked
