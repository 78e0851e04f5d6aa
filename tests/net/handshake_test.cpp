/*
 * Plays the way into a room from both sides: as the host who lets others in, and as the guest who
 * knocks and is sent a world. Events of the service are injected, a frame lets the game act, and
 * the calls it made are read back as short lines. The guest's questions run from 0, the knock, to
 * 10, and the host's answers start with 12, the yes. Other tests follow what hangs on this: copies
 * of the host's world, floods, wrong answers and the ways home. Reading the calls empties their
 * record, so the order of reads matters.
 */
#include <map>

#include "character/actor.h"
#include "core/base_files.h"
#include "core/path.h"
#include "engine/clock.h"
#include "engine/picture.h"
#include "net/multiplayer.h"
#include "net/protocol/codes.h"
#include "net/room/admit.h"
#include "net/room/join.h"
#include "net/room/link.h"
#include "net/room/members.h"
#include "objects/kinds.h"
#include "objects/objects_manager.h"
#include "objects/thing.h"
#include "player/manager.h"
#include "tests/comes.h"
#include "tests/ui/fixture.h"
#include "ui/kit/dialog.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/slot_page.h"
#include "ui/options/quit_game.h"
#include "ui/rooms/copy.h"
#include "ui/rooms/menus.h"
#include "ui/rooms/pages.h"
#include "ui/worlds/world_data.h"
#include "world/edit/change.h"
#include "world/files/copy.h"
#include "world/files/manager.h"
#include "world/files/write.h"
#include "world/grid/manager.h"
#include "world/tiles/ids.h"

namespace {

using namespace rooms;
using Kind = Room_Event::Kind;
using Invite = Network__Multiplayer__World__Server__Invite;
using Lines = std::vector<std::string>;

// The first field tells whether the account is logged in, the second is its uid and the seventh
// the name. A test further down claims false values for the first two.
const std::string account = "0¦¦¦¦¦¦Bo¦0¦0¦0¦0¦0¦0¦0¦0¦0";

// The test plays the service and all other players.
struct Handshake : In_World {
    const std::string me = Network__Multiplayer__Roomlink::Network_Name();
    const std::string door =
        "Area___" + std::string(_Tile.tiles[_Tile::id.special.portal_Door.blue].data_Name) + ".txt";

    // The rehearsal is a switch outside the fixture object, so the destructor has to turn it off
    // again for the tests that follow.
    Handshake() { rooms_rehearse(true); }
    ~Handshake() override { rooms_rehearse(false); }

    static void happens(Room_Event event) {
        rooms_inject(std::move(event));
        frame();
    }
    static void says(const std::string& who, int code, const std::string& payload = "") {
        happens({.kind = Kind::message, .nick = who, .bytes = char(code) + payload, .from_master = who == "host"});
    }
    void host_says(int code, const std::string& rest = "") const { says("host", code, me + "¦" + rest); }

    // "13 bo", "dismiss bo": the handshake's part of what went out since.
    static Lines sent() {
        using enum Room_Call::Kind;
        Lines lines;
        for (const Room_Call& call : rooms_called()) {
            // Through unsigned char, as a code above 127 could turn negative and pass for one of
            // the handshake.
            const int code = call.text.empty() ? 0 : static_cast<unsigned char>(call.text[0]);
            const bool message = call.kind == to_others || call.kind == to_master || call.kind == to_nick;
            if (message && code <= 26)
                lines.push_back(std::to_string(code) + (call.nick.empty() ? "" : " ") + call.nick);
            if (call.kind == hear) lines.push_back("hear " + call.nick);
            if (call.kind == admit) lines.push_back("admit " + call.nick);
            if (call.kind == dismiss) lines.push_back("dismiss " + call.nick);
            if (call.kind == ban) lines.push_back("ban " + call.nick);
        }
        // A world goes out as many messages of code 19. Equal neighbours become one line, while a
        // line that comes again later stays.
        const auto repeated = std::ranges::unique(lines);
        lines.erase(repeated.begin(), repeated.end());
        return lines;
    }

    void open_room(std::string_view password = "") const {
        Configure::Password__Set(password);
        Create::_Start();
        Create::Input();
        happens({.kind = Kind::lobby});
        happens({.kind = Kind::entered, .nicks = {me}});
        // Throws away what opening the room has sent, so that a test sees only what follows.
        sent();
    }
    static void let_in(const std::string& who) {
        says(who, 0, "Bo¦");
        UI__Menu__Network::Server__Start();
        Invite::Admit(who);
    }
    // Question n is answered by n + 11: 2 by 13, and so on to 8 by 19, which carries the files.
    // The pause leaves time for these before 10 ends the handshake.
    static void asks_all(const std::string& who, const std::string& account_ = account) {
        says(who, 2, account_);
        for (int code = 3; code <= 8; ++code) says(who, code);
        wait(0.2f);
        says(who, 10);
    }

    void knock() const {
        Select_Room::_Start();
        Room_Join::Join_Room({.id = "id", .title = "Room"}, "");
        happens({.kind = Kind::entered, .nicks = {"host", me}});
    }
    using Answers = std::vector<std::pair<int, std::string>>;
    // In the order in which the guest asks. 13 is the size of the world, 14 a cell in it, 18 the
    // number of files, here 2, and a 19 holds the name and text of one file. Dropping the 4
    // letters of Area and putting State in their place names the second file.
    Answers answers() const {
        return {{12, ""},
                {13, "120,100"},
                {14, "7,60"},
                {15, "0"},
                {16, "0"},
                {17, "0"},
                {18, "2"},
                {19, door + "¦7,61,1,1"},
                {19, "State" + door.substr(4) + "¦"}};
    }
    static void until_playing() {
        // mag is looked at first because it can be missing while one world gives way to another.
        comes([] { return mag && Main.state == _State.gameplay.active; }, frame);
        wait(1);
    }
    void visit(const std::string& owner = "", bool copy = false) const {
        knock();
        for (const auto& [code, text] : answers()) host_says(code, text);
        // 25 sets the host's figure in the world. 20 names the owner and says whether the world is
        // a copy, and after it play begins.
        host_says(25, "host¦100¦900¦1¦0¦-1¦-1¦¦-1¦");
        host_says(20, owner + (copy ? "¦1¦1" : "¦0¦1"));
        until_playing();
    }

    std::map<std::string, std::string> files_outside_the_visit() const {
        std::map<std::string, std::string> all;
        for (const auto& entry : std::filesystem::recursive_directory_iterator(folder)) {
            const std::string path = entry.path();
            // The slash at the end keeps a folder whose name only begins alike from being left out
            // too.
            if (path.ends_with(".txt") && !path.starts_with(_Path.local._temporary.world + "/"))
                all[path] = Files::File_Read_Text(path);
        }
        return all;
    }
    // Writes now what a visit would save on leaving the player's own world, or that save would
    // look like something the host had done to the files.
    static void settle() {
        Data__Manager::Save__Block_Slot(0);
        Data__Manager::Save__Dressing(0);
        Data__Write::Flush();
    }
};

}  // namespace

TEST_F(Handshake, TheHostAnswersInOrderAndTellsTheServiceWhoIsIn) {
    open_room();
    let_in("bo");
    EXPECT_FALSE(Network__Multiplayer__Setting::Term__Allow__Build());
    asks_all("bo");
    // Lines without a name weren't sent to one player by name: 21 at the start, and 25, 20 and 22
    // once he is admitted.
    EXPECT_EQ(sent(), (Lines{"12 bo", "21", "13 bo", "14 bo", "15 bo", "16 bo", "17 bo", "hear bo", "18 bo", "19 bo",
                             "admit bo", "25", "20", "22"}));
    EXPECT_EQ(profile_of("bo").user_Name, "Bo");
    EXPECT_EQ(Main.state, _State.gameplay.active);
    EXPECT_TRUE(Network__Multiplayer__Setting::Term__Allow__Build());

    asks_all("bo");
    EXPECT_EQ(sent(), Lines{});
    EXPECT_EQ(mag->multi->_name.clients, Lines{"bo"});
}

TEST_F(Handshake, NobodyGetsInWithoutTheHostsYes) {
    open_room("1234");
    says("eve", 0, "Eve¦1235");
    EXPECT_EQ(sent(), (Lines{"11 eve", "dismiss eve"}));
    EXPECT_EQ(mag->multi->Invites(), 0);

    says("eve", 0, "Eve¦1234");
    says("eve", 0, "Eve¦1234");
    EXPECT_EQ(mag->multi->Invites(), 1);
    UI__Menu__Network::Server__Start();
    Door::Open();
    asks_all("eve");  // while the host is thinking
    EXPECT_EQ(sent(), Lines{});

    // With the box ticked, the no also bans: 11 and then ban, where a wrong password gets 11 and
    // dismiss.
    tap(live<UI__Message__Button__Prefab>->no__Check_Box__Root);
    tap(live<UI__Message__Button__Prefab>->no__Root);
    EXPECT_EQ(mag->multi->Invites(), 0);
    EXPECT_EQ(sent(), (Lines{"11 eve", "ban eve"}));
}

TEST_F(Handshake, WhoseNetworkNameIsTakenKnocksUnderAnother) {
    Select_Room::_Start();
    Room_Join::Join_Room({.id = "id", .title = "Room"}, "");
    rooms_called();
    happens({.kind = Kind::failed, .failure = Room_Failure::nick_taken});
    const std::vector<Room_Call> calls = rooms_called();
    ASSERT_EQ(calls.size(), 1u);
    EXPECT_EQ(calls[0].text, "id");
    EXPECT_NE(calls[0].nick, me);
    // The room is the same and only the name differs: the second try goes under the player's plain
    // name.
    EXPECT_EQ(calls[0].nick, mag->player->name);
}

TEST_F(Handshake, WhoFindsTheRoomFullWaitsAtTheDoor) {
    open_room();
    auto& clients = mag->multi->_name.clients;
    // Nine names and the host make ten. They are put straight into the list, as only their number
    // counts here.
    for (int i = 1; i < 10; ++i) clients.push_back(std::to_string(i));
    let_in("eve");
    EXPECT_EQ(Main.state, room_State.server.invite_Verify.full);
    escape();
    EXPECT_EQ(Main.state, room_State.server.menu);
    EXPECT_EQ(sent(), Lines{});

    // The knock has outlived the full room, so the host can say yes without Eve asking again.
    clients.pop_back();
    Invite::Admit("eve");
    EXPECT_EQ(sent(), Lines{"12 eve"});
}

TEST_F(Handshake, AnAccountIsTheOneThatTheServiceNames) {
    const std::string own(32, 'a'), other(32, 'b'), claim = "1¦" + other + "¦¦¦¦¦Bo¦0¦0¦0¦0¦0¦0¦0¦0¦0";
    open_room();
    happens({.kind = Kind::account, .nick = "bo", .account = own});
    for (const std::string who : {"bo", "eve"}) {
        let_in(who);
        asks_all(who, claim);
    }
    // Both claim to be logged in with the other uid. For Bo the service's word replaces it. For
    // Eve the service has said nothing, so she counts as not logged in.
    EXPECT_EQ(profile_of("bo").uid, own);
    EXPECT_EQ(profile_of("eve").uid, "");
    EXPECT_FALSE(profile_of("eve").logined);
}

TEST_F(Handshake, AJoinerCannotSkipStepsAndItsGoingFreesTheHost) {
    open_room();
    let_in("bo");
    // After 12 only 2 is due. None of these gets an answer, and neither does Eve, whom nobody has
    // let in.
    for (const int code : {10, 8, 7, 3}) says("bo", code);
    says("eve", 2, account);
    EXPECT_EQ(sent(), Lines{"12 bo"});

    happens({.kind = Kind::left, .nick = "bo", .master = me});
    EXPECT_EQ(Main.state, room_State.server.invite_Verify.world_Data_Transfer_Cancel);
    EXPECT_TRUE(Network__Multiplayer__Setting::Term__Allow__Build());
    asks_all("bo");
    EXPECT_TRUE(guests().empty());
}

TEST_F(Handshake, TheWorldOfBeforeAndDuringAVisitCanBeHadBack) {
    constexpr int stone = _Tile::id.nature.element.land.plane.stone;
    const std::string worlds = _Path.local._creation.world;
    const auto built = [](int x) { return mag->tile->Id_(x, 90, _Tile::depth.back) == stone; };
    const auto copies = [&] {
        // Writes that still wait have to be on the disk before the folder is read.
        Data__Write::Flush();
        std::vector<std::string> names = folder_list(worlds);
        std::erase_if(names, [](const std::string& name) { return !name.starts_with("Before_Guests"); });
        return names;
    };
    const auto comes = [this](const std::string& who) {
        let_in(who);
        asks_all(who);
    };
    const auto leaves = [this](const std::string& who) { happens({.kind = Kind::left, .nick = who, .master = me}); };
    const auto house = [](int at, bool stands) {
        for (int x = at; x < at + 30; ++x)
            for (int y = 86; y < 90; ++y)
                if (stands) Tile__Change::Add(x, y, stone);
                else Tile__Change::Remove(x, y, _Tile.tiles[stone].depth);
    };
    clock_set({.year = 2026, .month = 5, .day = 9});
    const std::string numbered = worlds + "/Before_Guests.2";  // by an earlier version
    folder_make(numbered);
    // 30 hours before the time of the clock, so that the date by which the old folder is renamed
    // puts it before today's copies.
    const std::chrono::sys_seconds yesterday(std::chrono::seconds(clock_seconds() - 30 * 60 * 60));
    std::filesystem::last_write_time(numbered, std::chrono::file_clock::from_sys(yesterday));
    Tile__Change::Add(5, 90, stone);
    open_room();
    comes("bo");
    leaves("bo");
    comes("bo");
    Tile__Change::Add(6, 90, stone);
    // One is the old folder under its new name, the other was made when Bo first came. His second
    // coming finds the world unchanged and adds none.
    EXPECT_EQ(copies().size(), 2u) << "nothing had changed";
    EXPECT_FALSE(folder_exists(numbered)) << "each tells its date";
    house(10, true);
    Data__Write::Flush();
    // A quarter of an hour and 120 new stones bring a copy in the middle of the visit.
    clock_set({.year = 2026, .month = 5, .day = 9, .minute = 15});
    wait(1);
    EXPECT_EQ(copies().size(), 3u);
    for (const char* cell : {"5¦90¦0", "6¦90¦0"}) says("bo", code.client.tile.clear.request, cell);
    house(10, false);
    // 120 stones go and 120 come, so a count of stones alone would miss the loss.
    house(50, true);
    wait(1);
    leaves("bo");
    comes("bo");
    ASSERT_EQ(copies().size(), 4u);
    EXPECT_FALSE(built(5) || built(6));
    EXPECT_TRUE(file_exists(worlds + "/" + copies()[2] + "/Precious")) << "what is built since doesn't make up for it";

    // The third in order is the copy from the middle of the visit, the only one with both 5 and 6:
    // the one before it has just 5, and the last has neither. Under a number it can be loaded like
    // any slot.
    ASSERT_TRUE(file_rename(worlds + "/" + copies()[2], worlds + "/7"));
    EXPECT_TRUE(png_read(Data__Snapshot::Path(7)));
    UI__Menu__World__Data::Load(7);
    until_playing();
    EXPECT_TRUE(built(5) && built(6));

    open_room();
    comes("eve");
    // Three are left after the renaming, and Eve's coming adds one of the world that was just
    // loaded.
    EXPECT_EQ(copies().size(), 4u) << "another world waits at once";
}

TEST_F(Handshake, AFloodIsTakenInTurnAndWhatWasOnlyAskedGoesWithWhoIsSentAway) {
    constexpr int stone = _Tile::id.nature.element.land.plane.stone, lamp = first_of(_Tile::id.factory.bulb);
    constexpr int button = _Tile::id.factory.button.standard.white.green_B.add;
    // Unlike happens, this runs no frame, so that thousands of messages wait at the same time.
    const auto queue = [](const std::string& who, int number, auto... fields) {
        Payload_Writer out;
        (out.Put(fields), ...);
        rooms_inject({.kind = Kind::message, .nick = who, .bytes = char(number) + out.text});
    };
    const auto adds = [&](const std::string& who, int x) {
        queue(who, code.client.tile.add.request, x, 90, _Tile.tiles[stone].depth, stone, 0, "", 0);
    };
    const auto built = [](int x) { return mag->tile->Id_(x, 90, _Tile.tiles[stone].depth) == stone; };
    const auto presses = [] {
        const auto told = [](const Room_Call& call) {
            return call.text[0] == char(code.server.client.tile.trigger_Origin);
        };
        return std::ranges::count_if(rooms_called(), told);
    };

    // Wires and gears in 8000 cells surround one button, which makes a press long work, so 3000 of
    // them can't be done in a single frame.
    for (int i = 0; i < 100 * 80; ++i)
        for (const int kind : {_Tile::id.factory.wire.red, _Tile::id.factory.gear.small.blue_B})
            Tile__Change::Add(i % 100, i / 100, kind);
    Tile__Change::Add(50, 79, button);
    Tile__Change::Add(5, 90, lamp);
    open_room();
    for (const std::string who : {"bo", "cy"}) {
        let_in(who);
        asks_all(who);
    }
    adds("cy", 10);
    for (int i = 0; i < 3000; ++i) queue("bo", code.client.tile.trigger_Origin.request, 50, 79, 0);
    queue("cy", code.client.tile.remove.request, 10, 90, _Tile.tiles[stone].depth, 0, 0);
    adds("cy", 11);
    adds("bo", 12);
    queue("bo", code.common.tile.toggle_State, 5, 90, _Tile.tiles[lamp].depth, 1, 0, 0);
    rooms_called();
    EXPECT_TRUE(comes([&] { return presses() > 0; }, frame));
    EXPECT_TRUE(built(10)) << "the rest waits";

    // Kick drops Bo's waiting requests, the presses and stone 12, but not the state of the lamp,
    // which he tells as done. Cy's requests, which stand behind the presses, must still take
    // place.
    Room_Members::Kick("bo");
    const auto lit = [&] { return mag->tile->Toggle_State(5, 90, _Tile.tiles[lamp].depth) == 1; };
    EXPECT_TRUE(comes(lit, frame)) << "he had told all";
    EXPECT_EQ(presses(), 0);
    EXPECT_FALSE(built(10));
    EXPECT_TRUE(built(11));
    EXPECT_FALSE(built(12)) << "he had only asked for it";
    happens({.kind = Kind::left, .nick = "bo", .master = me});
    EXPECT_EQ(guests().size(), 1u);
}

TEST_F(Handshake, AWorldWithTooManyOfAKindIsSentWithoutTheOldest) {
    constexpr int hen = first_of(_Objects::id.animal.hen);
    for (int i = 0; i < Objects__Manager::number_Most + 100; ++i)
        mag->objects->Add(hen, mag->player->phy.position.tile, {.save = true});
    const auto& hens = mag->objects->kinds[hen];
    const int oldest = hens.front()->number;
    open_room();
    let_in("bo");
    asks_all("bo");
    std::ptrdiff_t told = 0;
    // The file of the hens is found by the name of their tile. Its entries are divided by
    // semicolons, so there is one entry more than there are semicolons.
    for (const Room_Call& call : rooms_called())
        if (call.text.find(_Tile.tiles[hens.front()->tile_Id].data_Name) != call.text.npos)
            told = 1 + std::ranges::count(call.text, ';');
    EXPECT_EQ(told, Objects__Manager::number_Most);
    // The host's own world loses the same hundred, from the front of the list, so that host and
    // guest count alike.
    EXPECT_EQ(std::ssize(hens), told);
    EXPECT_EQ(hens.front()->number, oldest + 100);
}

TEST_F(Handshake, AHostileHostEndsTheJoinAndTouchesNothingElse) {
    settle();
    const auto before = files_outside_the_visit();
    // instead_of is the number of right answers given first. With 1 the guest has had 12 and waits
    // for 13, so a 19 comes too early. With 2 the world is known to be 120 wide, and a cell at 120
    // lies outside. With 8 the same file comes twice.
    const struct {
        int instead_of, code;
        std::string text;
    } cases[] = {
        {0, 19, door + "¦1,1,1,1"},
        {1, 19, door + "¦1,1,1,1"},
        {1, 12, ""},
        {1, 13, "9999,9999"},
        {1, 13, "120"},
        {2, 14, "120,5"},
        {3, 16, "0"},
        {5, 17, "999"},
        {6, 18, "-1"},
        {6, 18, "99999999"},
        {7, 19, "../../" + door + "¦1,1,1,1"},
        {7, 19, "Area___/../../x.txt¦1,1,1,1"},
        {7, 19, "Area___No_Such_Tile.txt¦1,1,1,1"},
        {7, 19, "Common___World_Size.txt¦9999,9999"},
        {8, 19, door + "¦1,1,1,1"},
    };
    for (const auto& [instead_of, code, text] : cases) {
        knock();
        for (int i = 0; i < instead_of; ++i) host_says(answers()[i].first, answers()[i].second);
        ASSERT_TRUE(Room_Join::Term());
        host_says(code, text);
        EXPECT_EQ(Main.state, lobby_State.join.join_Fail) << code << " " << text;
        EXPECT_EQ(files_outside_the_visit(), before) << code << " " << text;
    }

    // Each of these fills the whole world.
    knock();
    for (int i = 0; i < 6; ++i) host_says(answers()[i].first, answers()[i].second);
    host_says(18, "100");
    // One filling more than the world has layers: depth.number + 1 kinds, with 120 by 100 cells
    // each, can't all fit.
    for (int kind = 1; kind <= _Tile::depth.number + 1; ++kind)
        host_says(19, "Area___" + std::string(_Tile.tiles[kind].data_Name) + ".txt¦0,0,120,100");
    EXPECT_EQ(Main.state, lobby_State.join.join_Fail);
}

TEST_F(Handshake, AGuestWhoIsLeftAloneOrCutOffEndsAtHome) {
    settle();
    const auto before = files_outside_the_visit();
    const std::function<void()> ends[] = {
        [] { happens({.kind = Kind::lost}); },
        [this] { host_says(24); },
        [] { mag->multi->Cut_Off(Network__Multiplayer::Ending::idle); },
    };
    for (const auto& end : ends) {
        visit();
        ASSERT_TRUE(mag->multi->Term__Status__Client());
        EXPECT_EQ(mag->tile->_world_Size.width, 120);
        // One question for each step of the host's answers, and 10 once both files are there.
        EXPECT_EQ(sent(), (Lines{"0", "2", "3", "4", "5", "6", "7", "8", "10"}));
        UI__Menu__Network::Client__Start();
        end();
        frame();
        if (Main.state == room_State.client.disconnect.message) escape();
        until_playing();
        EXPECT_FALSE(mag->multi->Term());
        // The visited world is 120 wide and his own 100, so the width tells in which of them he
        // is.
        EXPECT_EQ(mag->tile->_world_Size.width, 100);
        EXPECT_EQ(files_outside_the_visit(), before);
    }
}

TEST_F(Handshake, WhoComesBackIntoACopyOfHisWorldIsAskedBeforeItGoes) {
    const std::string uid(32, 'm');
    const auto cut_off = [] {
        happens({.kind = Kind::lost});
        frame();
        escape();
    };
    const auto answer = [](Obj UI__Message__Button__Prefab::*button) {
        tap((*live<UI__Message__Button__Prefab>) .*button);
    };
    const int asked = room_State.common.menu.disconnect.save;
    Global.account.logined = true;
    Global.account.user_Id = uid;

    visit(std::string(32, 'x'), true);
    cut_off();
    EXPECT_NE(Main.state, asked) << "it is somebody else's";
    until_playing();

    visit(uid, true);
    cut_off();
    ASSERT_EQ(Main.state, asked);
    escape();
    frame();
    ASSERT_EQ(Main.state, asked) << "there is no staying without a room";
    answer(&UI__Message__Button__Prefab::yes__Root);
    tap(Slot_Page::First_Slot());
    tap(live<UI__Menu__Common__Object>->button__Bottom__Root);
    until_playing();
    EXPECT_EQ(mag->tile->_world_Size.width, 100);
    // The copy went into slot 1, still 120 wide, while he himself is back in his own world.
    const auto size = Data__Manager::Term__World_Size(Data__Manager::File__Path__World_Size(1));
    ASSERT_TRUE(size);
    EXPECT_EQ(size->width, 120);

    visit(uid, true);
    UI__Menu__World__Data::_Start(Slot_Page::load);
    tap(Slot_Page::First_Slot());
    tap(live<UI__Menu__Common__Object>->button__Bottom__Root);
    answer(&UI__Message__Button__Prefab::yes__Root);
    ASSERT_EQ(Main.state, asked);
    answer(&UI__Message__Button__Prefab::no__Root);
    // mag can be missing in the middle of the change, and 600 frames are the most that it may
    // take.
    for (int i = 0; i < 600 && mag && mag->multi->Term__Visitor(); ++i) frame();
    until_playing();
    EXPECT_FALSE(mag->multi->Term__Visitor());
    EXPECT_EQ(mag->tile->_world_Size.width, 120);

    visit(uid, true);
    UI__Menu__Network::Client__Start();
    Room_Copy::Saved();
    // Returns true when it holds the closing back to ask first. Once the copy is saved there is
    // nothing to ask, a single new stone changes that, and a second try goes through.
    const auto closing = UI__Gameplay__Quit_Game::Closing;
    EXPECT_FALSE(closing()) << "all of it is in a slot";
    Tile__Change::Add(5, 90, _Tile::id.nature.element.land.plane.stone);
    EXPECT_TRUE(closing());
    EXPECT_FALSE(closing()) << "he means it";
    answer(&UI__Message__Button__Prefab::no__Root);
    EXPECT_TRUE(over());
}

TEST_F(Handshake, WhenTheOwnerLeavesItIsACopy) {
    visit();
    EXPECT_FALSE(mag->multi->copy);
    happens({.kind = Kind::left, .nick = "host", .master = me});
    EXPECT_TRUE(mag->multi->Term__Status__Server());
    EXPECT_TRUE(mag->multi->copy);
}
