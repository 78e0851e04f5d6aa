// Short ways into a room and out of it, through the pages that a player would use. They wait in real time.
#include "drive/room_commands.h"

#include <chrono>
#include <thread>

#include "character/actor.h"
#include "core/global.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen.h"
#include "drive/own_commands.h"
#include "drive/world_commands.h"
#include "net/multiplayer.h"
#include "net/room/join.h"
#include "net/room/link.h"
#include "net/room/members.h"
#include "scenes/state_name.h"
#include "ui/kit/dialog.h"
#include "ui/kit/list_view.h"
#include "ui/rooms/menus.h"
#include "ui/rooms/pages.h"

using namespace rooms;
using Link = Network__Multiplayer__Roomlink;

// Asks `done` before the first frame, so what is already true costs no time. Otherwise it plays
// frame after frame and fails after two minutes of real time.
void play_until(const char* what, const std::function<bool()>& done) {
    const auto limit = std::chrono::steady_clock::now() + std::chrono::seconds(120);
    while (!done()) {
        if (std::chrono::steady_clock::now() > limit)
            throw Failure{std::string(what) + " did not happen; the state is " + state_name()};
        one_frame();
        // Loading may hurry, but not the wait for the host's word that follows it.
        const bool loading =
            Main.state == _State.init && (!mag || !mag->multi->Term() || Room_Join::Term__Travelling());
        if (!loading) std::this_thread::sleep_for(std::chrono::milliseconds(10));
    }
}

namespace {

// Reads `mag` unchecked, so the world must be there; the commands call in_world first.
bool playing() { return Main.state == _State.gameplay.active && !mag->_startup; }

void touch(Obj button) {
    // The mouse takes places in units of the UI, so the button's place is first turned into that
    // of the UI's camera.
    mouse_press(button.in(camera(Layer::ui).obj));
    mouse_release();
}

// words[1] is the room's name; a password left out becomes an empty one.
std::string password_of(const Words& words) { return words.size() > 2 ? words[2] : ""; }

void open(const Words& words) {
    in_world();
    play_until("the game's start", playing);
    // Name and password must be set before the page's own steps run, as they are not passed to
    // them.
    Configure::Room_Name__Set(words[1]);
    Configure::Password__Set(password_of(words));
    Create::_Start();
    Create::Input();
    // This tells only that the opening is over. Whether there is a room now is asked on the next
    // line.
    play_until("an answer", [] { return !Link::opening; });
    if (!mag->multi->Term()) throw Failure{"the room did not open"};
}

// Ends as soon as the request is made, without an answer, so that a script can do other things in
// between. `join` goes on from here.
void knock(const Words& words) {
    in_world();
    play_until("the game's start", playing);
    Select_Room::_Start();
    // Searched afresh at each call, because the list may change with any frame and an old iterator
    // would not outlive that.
    const auto room = [&] { return std::ranges::find(Link::lobby.rooms, words[1], &Room_Listing::title); };
    play_until("the room's opening", [&] { return Link::lobby.failure || room() != Link::lobby.rooms.end(); });
    if (Link::lobby.failure) throw Failure{"the service does not answer"};
    // The room is surely found here: the wait has ended without a failure, and no frame has run
    // since.
    Room_Join::Join_Room(*room(), password_of(words));
}

void join(const Words& words) {
    knock(words);
    // The end of the request is not yet a yes; the check after it tells whether the player was let
    // in.
    play_until("the host's answer", [] { return !Room_Join::Term(); });
    if (!mag->multi->Term()) throw Failure{"not let in; the state is " + state_name()};
    // Ends as well when the connection is lost on the way, rather than wait out the two minutes.
    play_until("the arrival", [] { return playing() || !mag->multi->Term(); });
}

void wait_for_knock(const Words&) {
    in_world();
    play_until("a knock", [] { return mag->multi->Invites() > 0; });
}

// Waits for a knock, opens the door's page and answers yes. If a list of those who knock comes up,
// its first line is picked.
void admit(const Words& words) {
    wait_for_knock(words);
    UI__Menu__Network::Server__Start();
    Door::Open();
    if (Main.state == room_State.server.invite_Verify.list) touch(live<List_View>->lines[0].obj);
    touch(live<UI__Message__Button__Prefab>->yes__Root);
    // The condition is asked before any frame runs, so the touch must already have led into the
    // transfer. Leaving that state is not enough either: only the active game counts as an
    // arrival.
    play_until("the arrival", [] { return Main.state != room_State.server.invite_Verify.world_Data_Transfer; });
    if (Main.state != _State.gameplay.active) throw Failure{"nobody came"};
}

void leave(const Words&) {
    in_world();
    UI__Menu__Network::Room__Start(1);
    mag->multi->Leave(Network__Multiplayer::Go_Home);
    play_until("the way home", playing);
}

void wait_for_guests(const Words& words) {
    in_world();
    // The number must be met exactly; one guest too many keeps it waiting.
    play_until("that", [wanted = whole_of(words[1])] { return std::ssize(guests()) == wanted; });
}

void name_player(const Words& words) {
    in_world();
    Global::Save(Global.account.user_Name, words[1]);
}

}  // namespace

std::vector<Command> room_commands() {
    // The forms with and without a password share a function, which tells them apart by the count
    // of words.
    return {{"player-name NAME", name_player},
            {"room-open NAME", open},
            {"room-open NAME PASSWORD", open},
            {"room-knock NAME", knock},
            {"room-knock NAME PASSWORD", knock},
            {"room-join NAME", join},
            {"room-join NAME PASSWORD", join},
            {"room-asked", wait_for_knock},
            {"room-admit", admit},
            {"room-guests COUNT", wait_for_guests},
            {"room-leave", leave}};
}

// "host guests 2 Ann Bo door 0", "guest guests 1 Ann door 0", or "alone".
std::string room_report(const Words&) {
    in_world();
    if (!mag->multi->Term()) return "alone";
    Words names;
    for (const Actor* guest : guests()) names.push_back(profile_of(guest->name).user_Name);
    // Sorted, so that the report does not depend on the order in which the guests are listed.
    std::ranges::sort(names);
    std::string line = mag->multi->Term__Status__Server() ? "host" : "guest";
    line += " guests " + std::to_string(names.size());
    for (const std::string& name : names) line += " " + name;
    return line + " door " + std::to_string(mag->multi->Invites());
}
