/*
 * Tests the calculator, the compass needle and the four-in-a-row rack by plain calls, then the
 * tools and a shared rack inside a world. Shared_Rack rehearses a room, lets a guest join by
 * injected events and messages, and starts a rack that waits for its handover. Its tests send
 * further messages in the guest's name and look at the live game, so each of them depends on the
 * whole joining sequence in the constructor.
 */
#include "audio/spoken.h"
#include "net/room/admit.h"
#include "net/room/link.h"
#include "tests/ui/fixture.h"
#include "ui/games/connect_four.h"
#include "ui/games/table_game.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/kit/message.h"
#include "ui/rooms/menus.h"
#include "ui/rooms/pages.h"
#include "ui/tools/calculation.h"
#include "ui/tools/dial.h"

namespace {

TEST(Calculator, ShowsWhatADeskCalculatorWould) {
    // The place of a character in this string is the number that Input gets: '0' is 0, 'D' is 10,
    // '+' is 12 and 'A' is 18. The order therefore has to match the calculator's own key numbers.
    constexpr std::string_view keys = "0123456789D.+-*/=CA";  // D: 00
    // clang-format off
    const std::pair<std::string_view, std::string_view> cases[] = {
        {"12+3=", "15"},           {"2+3+4=", "9"},         {"3-5=", "-2"},          {"2/3=", "0.6666666666"},
        {"0.1+0.2=", "0.3"},       {"5/0=", "99'999'999'999"},                       {"5/0=-1=", "99'999'999'998"},
        {"0/0=", "0"},             {"0/0=+2=", "2"},        {"0-99999999999=", "-9'999'999'999"},
        {"1.00", "1.00"},          {"1.005", "1.005"},      {"0.00001", "0.00001"},  {"7.", "7."},
        {"1.DDDDDD51", "1.0000000000"},                     {"1234.56", "1'234.56"}, {"0-123=", "-123"},
        {"123456789012", "12'345'678'901"},                 {"1234567890D", "12'345'678'900"},
        {"1+2C", "1"},             {"1+2A", "0"},           {"12.5C3", "12.53"},     {"5+.5=", "5.5"},
        {"2*=3", "23"},            {"3+4==", "7"},          {"12+3=4", "4"},         {"12+3=+1=", "16"},
        {"2+3*4=", "20"},          {"5-*2=", "10"},         {"1+2=.5+1=", "1.5"},    {"1+2=C", "3"},
    };
    // clang-format on
    for (const auto& [typed, shown] : cases) {
        // A new Calculation for each case, so that no pending operator crosses over. Operators act
        // in the order typed: 2+3*4= is 5*4 and shows 20. 5/0= shows the largest number of eleven
        // digits, and the next -1= counts on from there.
        Calculation calculation;
        for (const char key : typed) calculation.Input(keys.find(key));
        EXPECT_EQ(calculation.Shown().Text(), shown) << typed;
    }
}

TEST(Compass, NeedleTakesTheShorterWay) {
    // The last argument is the largest step. From 10 to 350 the short way is 20 back through 0, so
    // a step of 15 ends at 355; the 5 that are left then end exactly on 350. From 350 to 90 it is
    // 100 forward, and 15 of them give 5.
    EXPECT_FLOAT_EQ(turned_towards(10, 350, 15), 355);
    EXPECT_FLOAT_EQ(turned_towards(355, 350, 15), 350);
    EXPECT_FLOAT_EQ(turned_towards(350, 90, 15), 5);
}

TEST(Four_In_A_Row, FindsColumnsAndLines) {
    Rack rack;
    EXPECT_EQ(rack.Target({-40, 35}), Spot(0, 0));
    // A height of 35 still counts and 34.9 does not; 56.1 is too far to the right.
    EXPECT_FALSE(rack.Target({-40, 34.9f}));
    EXPECT_FALSE(rack.Target({56.1f, 40}));
    // Falling pieces take up their cells too, so this column is full before any of them has
    // landed.
    rack.slots[0].fill({Rack::Slot::falling});
    EXPECT_EQ(rack.Target({-40, 35}), Spot(1, 0));  // the border of a full column is its neighbour's
    EXPECT_FALSE(rack.Target({-48, 35}));

    // Puts type 1 at 3,5, 4,4 and 6,2, a diagonal with a gap at 5,3. A piece of type 0 in the gap
    // breaks the line; type 1 there makes it four.
    for (const int k : {0, 1, 3}) rack[{3 + k, 5 - k}] = {Rack::Slot::piece, 1};
    rack[{5, 3}] = {Rack::Slot::piece, 0};
    EXPECT_TRUE(rack.Lines({4, 4}).empty());
    rack[{5, 3}].type = 1;
    EXPECT_EQ(rack.Lines({5, 3}).size(), 4);
}

using Toys = In_World;

TEST_F(Toys, HaveAClipForEachWord) {
    for (int id = Tool_Sounds::ticks; id < Tool_Sounds::end; ++id)
        EXPECT_NE(_Sound::Clip(id), "") << Tool_Sounds::Name(id);
}

TEST_F(Toys, GoWhenSomethingElseTakesOver) {
    UI__Gameplay__Tool::Clock__Start(0);
    UI__Message::OK(_State.gameplay.quit_Game__Confirm, "", "");
    frame();
    EXPECT_FALSE(live<Full_Screen>);
    EXPECT_TRUE(UI__Gameplay::main_Root.active());
}

// The test plays the service and a guest, who has the rack at 5, 6 open.
struct Shared_Rack : In_World {
    const std::string me = Network__Multiplayer__Roomlink::Network_Name();

    Shared_Rack() {
        rooms_rehearse(true);
        rooms::Configure::Password__Set("");
        rooms::Create::_Start();
        rooms::Create::Input();
        happens({.kind = Room_Event::Kind::lobby});
        happens({.kind = Room_Event::Kind::entered, .nicks = {me}});
        says(code.single.invite_Verify, "Bo¦");
        UI__Menu__Network::Server__Start();
        Network__Multiplayer__World__Server__Invite::Admit("bo");
        says(code.single.data_Account_Send, "0¦¦¦¦¦¦Bo¦0¦0¦0¦0¦0¦0¦0¦0¦0");
        // Counts through the numbers between the two codes, so it relies on the steps of joining
        // being numbered without gaps and in this order.
        for (int step = code.single.data_Position_Request; step <= code.single.data_World_Start; ++step) says(step, "");
        wait(0.2f);
        says(code.single.init_Complete, "");
        UI__Gameplay__Table_Game::Connect_Four__Start({5, 6}, 0);
    }
    ~Shared_Rack() override { rooms_rehearse(false); }

    static void happens(Room_Event event) {
        rooms_inject(std::move(event));
        frame();
    }
    static void says(int number, const std::string& payload) {
        // The number travels as a single byte in front of the payload, whose fields are parted by
        // ¦.
        happens({.kind = Room_Event::Kind::message, .nick = "bo", .bytes = char(number) + payload});
    }
    // Writes a rack as text: columns parted by |, six cells in each parted by ;. The caller
    // chooses the first cell of the first column, all others are 0,0.
    static std::string rack_with(const std::string& first) {
        std::string text = first + ";0,0;0,0;0,0;0,0;0,0";
        for (int i = 1; i < Rack::columns; ++i) text += "|0,0;0,0;0,0;0,0;0,0;0,0";
        return text;
    }
    static constexpr auto& codes = code.common.connect_Four;
};

TEST_F(Shared_Rack, TakesOnlyTheFirstSoundHandover) {
    const auto& game = *live<UI__Gameplay__Connect_Four>;
    // Each of these has one fault: another player's name, the place 5, 7 instead of 5, 6, a first
    // cell of 1,2, or one cell instead of a whole rack. The game has to go on waiting after all
    // four.
    for (const std::string& bad : {"al¦5¦6¦" + rack_with("1,0"), me + "¦5¦7¦" + rack_with("1,0"),
                                   me + "¦5¦6¦" + rack_with("1,2"), me + "¦5¦6¦1,0"})
        says(codes.ready.send, bad);
    EXPECT_TRUE(game.waiting);
    says(codes.ready.send, me + "¦5¦6¦" + rack_with("1,1"));
    says(codes.ready.send, me + "¦5¦6¦" + rack_with("1,0"));
    // The b comes from the first good handover, with 1,1; the one with 1,0 arrives when the game
    // no longer waits and must change nothing.
    EXPECT_TRUE(game.Report().starts_with("stay b..... ......"));
}

TEST_F(Shared_Rack, DropsWhatLiesOutsideAndGivesUpASilentHand) {
    const auto& game = *live<UI__Gameplay__Connect_Four>;
    // One field is out of bounds in each: 7 in the sixth, -1 in the last, 2 in the third, 1e30 in
    // the fifth, and a place of 4, 6 where no rack is open.
    for (const char* bad :
         {"5¦6¦0¦0¦40¦7¦0", "5¦6¦0¦0¦40¦0¦-1", "5¦6¦2¦0¦40¦0¦0", "5¦6¦0¦0¦1e30¦0¦0", "4¦6¦0¦0¦40¦0¦0"})
        says(codes.piece.fall.slot, bad);
    EXPECT_TRUE(game.falling.empty());
    says(codes.piece.pick, "5¦6¦0¦10¦40");
    says(codes.piece.pick, "5¦6¦1¦20¦40");
    wait(4.9f);
    // Two picks by the same guest make one disc, not two. It is still there after 4.9 and gone by
    // 5.6 when no further message comes.
    EXPECT_EQ(game.discs.things.size(), 1);
    wait(0.7f);
    EXPECT_TRUE(game.discs.things.empty());
}

}  // namespace
