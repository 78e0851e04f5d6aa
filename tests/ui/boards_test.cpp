/*
 * Tests the board games, first as bare rules that are stepped by hand and then in a rehearsed room
 * with guests. There the test plays the other side: it passes encoded messages to the protocol,
 * lets time go by and compares what the game has sent, what it reports and what its parts hold.
 * Most cases are about messages that cross, arrive late or never come, since every player's game
 * has to end up showing the same. Ties are settled by a fixed order, such as the lesser name, tray
 * or angle, so that each side decides alike without asking.
 */
#include <set>

#include "engine/rooms.h"
#include "net/guest_manager.h"
#include "net/multiplayer.h"
#include "net/room/link.h"
#include "player/manager.h"
#include "tests/ui/fixture.h"
#include "ui/games/coin_box.h"
#include "ui/games/ludo.h"
#include "ui/games/penguin_trap.h"
#include "ui/games/table_game.h"
#include "ui/games/useless_box.h"

namespace {

using Board = Ludo_Board;
// Seconds per step where a test drives a game's update itself; 60 steps make a second.
constexpr float tick = 1.f / 60;

TEST(Ludo_Rules, SayWhatBecomesOfATokenThatIsLetGo) {
    Board board;
    // Token 0, which is judged below, comes from cell 20. The others stand where it may be let go.
    for (const auto& [token, cell] : {std::pair{0, 20}, {1, 21}, {4, 22}, {5, 56}, {6, 68}, {7, 23}})
        board.Put(token, cell);
    // Token 7 was put on 23 and is then lifted, so its cell counts as free.
    board.Hold(7, {});
    using enum decltype(Board::Drop::way);
    // Let go on the free 30 or on its own 20, token 0 is put there. On 21 it goes back to 20
    // because of token 1, and on 22 it hits token 4. Token 5 on 56 sends it back, though token 6
    // on 68 is hit. From 2 it goes to 0, but from 5 back to 20.
    const struct {
        int on;
        Board::Drop becomes;
    } cases[] = {{30, {put, 30}},  {20, {put, 20}},    {0, {put, 0}},    {2, {back, 0}},     {5, {back, 20}},
                 {21, {back, 20}}, {22, {hit, 22, 4}}, {56, {back, 20}}, {68, {hit, 68, 6}}, {23, {put, 23}}};
    for (const auto& [on, becomes] : cases) {
        // Holding it elsewhere does not change where it came from, and judging moves nothing, so
        // all cases start from the same board.
        board.Hold(0, Board::Place(on));
        const Board::Drop drop = board.Judge(0);
        EXPECT_EQ(std::tie(drop.way, drop.cell, drop.victim), std::tie(becomes.way, becomes.cell, becomes.victim))
            << on;
    }
    board.Put(8, 20);  // while it was in the air
    // Its old cell 20 is now taken by token 8, so it goes to cell 0 instead.
    board.Hold(0, {90, 0});
    EXPECT_EQ(board.Judge(0).cell, 0);
}

TEST(Box_Routines, ThePlainOneComesFirstThenEachOnceAndAllEndInSilence) {
    Useless_Works box;
    Routine_Pool pool{box.routine_Number};
    std::multiset<int> played;
    // One round more than there are routines: number 0 opens, and then it comes once more among
    // all the others.
    for (int round = 0; round <= box.routine_Number; ++round) {
        box.Flip(pool);
        played.insert(box.id);
        int frames = 0, flips = 0;
        Cues cues = 0;
        // The limit of 30 seconds makes a routine that gets stuck fail instead of running for
        // ever.
        for (; box.state != box.idle && frames < 30 * 60; ++frames) {
            ASSERT_TRUE(box.Term__Valid());
            // Overwritten in each step, so after the loop it holds the cues of the last step,
            // which must both end the routine and stop all sounds.
            cues = box._Update(tick);
            flips += (cues & cue::switch_Off) != 0;
        }
        EXPECT_EQ(flips, 1) << box.id;
        EXPECT_EQ(cues & (cue::end | cue::all_Stop), cue::end | cue::all_Stop) << box.id;
        // The first round plays routine 0 and takes about 300 steps, which is 5 seconds.
        EXPECT_TRUE(round > 0 || (box.id == 0 && std::abs(frames * tick - 5) < 0.15f));
    }
    for (int id = 0; id < box.routine_Number; ++id) EXPECT_EQ(played.count(id), id == 0 ? 2u : 1u);
}

TEST(Box_Routines, EveryAnimalsRoutineTakesTheCoin) {
    for (int id = 0; id < Coin_Works::routine_Number; ++id) {
        Coin_Works box;
        // A pool of one entry leaves Start no choice, so each routine is tried by its id.
        Routine_Pool only{1, {id}};
        box.Start(only);
        Cues all = 0;
        // Gathers the cues of all steps, as the coin is grabbed and swallowed at different times.
        // A routine still active after 15 seconds fails.
        for (int frames = 0; box.active && frames < 15 * 60; ++frames) all |= box._Update(tick);
        EXPECT_TRUE(!box.active && all & cue::grab && all & cue::swallowed) << id;
    }
}

// The host of a room with three guests. The board stands at 50, 50.
struct Shared_Board : In_World {
    Shared_Board() {
        rooms_rehearse(true);
        mag->multi->Created();
        // The guests are copies of the player himself and differ only in their names.
        auto guest = Guest__Manager::Snapshot::Of(*mag->player);
        for (const Peer name : {Peer("7"), lesser, greater}) {
            guest.name = name;
            mag->guest->Add(guest);
        }
    }
    ~Shared_Board() override { rooms_rehearse(false); }

    // Where two act at once the lesser name wins, so these two settle who does, whatever name the
    // game has.
    static constexpr Peer lesser = "0", greater = "99999999";  // than any name that the game draws for itself
    // Plays a message to the whole room: one character for the code, then the board's place and
    // the fields, parted by ¦. With the fields "0¦0" the text after the code is "50¦50¦0¦0".
    // Without fields the last separator is left out, too.
    static void hear(int Code, const std::string& fields = "", Peer from = "7") {
        protocol::Receive(from, false, static_cast<char>(Code) + ("50¦50" + (fields.empty() ? "" : "¦" + fields)));
    }
    // Plays an answer meant for this player alone, which has his name before the board's place.
    static void hand_over(int Code, const std::string& fields) {
        const std::string me = Network__Multiplayer__Roomlink::Network_Name();
        protocol::Receive("7", false, static_cast<char>(Code) + (me + "¦50¦50¦" + fields));
    }
    // Counts calls of one kind by the code in their first character. Tests also call rooms_called
    // alone, to leave out what was said before.
    static int told(int Code, Room_Call::Kind whom = Room_Call::Kind::to_others) {
        return std::ranges::count_if(rooms_called(), [=](const Room_Call& call) {
            return call.kind == whom && call.text[0] == static_cast<char>(Code);
        });
    }
    // The open game in words. A game has to be on the screen, as there is nothing to ask
    // otherwise.
    static std::string toy() { return live<Full_Screen>->Report(); }
};

TEST_F(Shared_Board, WhoIsAskedWhileHeWaitsAnswersAfterwards) {
    using Game = UI__Gameplay__Table_Game;
    constexpr auto& codes = code.common;
    // Lambdas that capture nothing turn into plain function pointers, so each game's start can
    // stand in the table beside its two codes.
    const struct {
        void (*start)();
        int request, answer;
    } games[] = {
        {[] {
             Game::Crocodile_Dentist__Start({50, 50});
         },
         codes.crocodile_Dentist.ready.request, codes.crocodile_Dentist.ready.send__Open},
        {[] {
             Game::Pop_Up_Pirate__Start({50, 50}, 0);
         },
         codes.pop_Up_Pirate.ready.request, codes.pop_Up_Pirate.ready.send.stay},
        {[] {
             Game::Penguin_Trap__Start({50, 50});
         },
         codes.penguin_Trap.ready.request, codes.penguin_Trap.ready.send},
        {[] {
             Game::Connect_Four__Start({50, 50}, 0);
         },
         codes.connect_Four.ready.request, codes.connect_Four.ready.send},
        {[] {
             Game::Ludo__Start({50, 50});
         },
         codes.ludo.ready.request, codes.ludo.ready.send.stay},
        {[] {
             Game::Useless_Box__Start({50, 50});
         },
         codes.useless_Box.ready.request, codes.useless_Box.ready.send.idle},
        {[] {
             Game::Animal_Coin_Box__Start({50, 50}, 0);
         },
         codes.animal_Coin_Box.ready.request, codes.animal_Coin_Box.ready.send.idle},
    };
    for (const auto& game : games) {
        game.start();
        // Still within the wait in which the game itself asks the others how the board stands.
        wait(0.3f);
        hear(game.request);
        EXPECT_EQ(told(game.request, Room_Call::Kind::to_nick), 1) << "he may not have heard that others wait, too";
        // Asking twice must not bring two answers later.
        hear(game.request);
        // Nothing is answered 0.9 seconds after the start, but one answer has gone out at 1.1.
        // This is why other tests begin with a wait of 1.1 seconds.
        wait(0.6f);
        EXPECT_EQ(told(game.answer), 0) << game.request;
        wait(0.2f);
        EXPECT_EQ(told(game.answer), 1) << game.request;
        Full_Screen::Close();
    }
}

TEST_F(Shared_Board, ACoinThatIsLaidDownDuringTheWaitIsFetched) {
    UI__Gameplay__Table_Game::Animal_Coin_Box__Start({50, 50}, 0);
    press({86, -33});
    move(UI__Gameplay__Animal_Coin_Box::plate);
    wait(0.05f);
    release();
    wait(0.05f);
    // The answer says that the box is idle and knows nothing of the coin. The coin on the plate
    // must set off a pattern all the same.
    hand_over(code.common.animal_Coin_Box.ready.send.idle, "");
    EXPECT_TRUE(toy().starts_with("pattern")) << toy();
}

// Of two trays that are dealt at once the lesser stays, in whichever order they are heard of.
TEST_F(Shared_Board, TwoWhoDealIceAtOnceHaveTheSameColours) {
    constexpr auto& codes = code.common.penguin_Trap;
    // Writes a tray in which all cubes have one type, each as "1,1,1,0" for type 1, with
    // semicolons between them. Type 0 is shown as W.
    const auto tray = [](int type) {
        std::string all;
        for (int i = 0; i < Ice_Tray::number; ++i) all += (i ? ";" : "") + std::to_string(type) + ",1,1,0";
        return all;
    };
    const std::string white(Ice_Tray::number, 'W');
    // The report has a word, a blank and then one letter for each cube; this cuts out the letters.
    const auto shown = [] { return toy().substr(toy().find(' ') + 1, Ice_Tray::number); };
    UI__Gameplay__Table_Game::Penguin_Trap__Start({50, 50});
    const std::string own = shown();
    wait(1.1f);
    // A tray of 1s alone is greater than the dealt one and is ignored; one of 0s alone is less and
    // replaces it.
    hand_over(codes.ready.send, "2¦" + tray(1) + "¦0");
    EXPECT_EQ(shown(), own);
    hand_over(codes.ready.send, "2¦" + tray(0) + "¦0");
    EXPECT_EQ(shown(), white);

    Full_Screen::Close();
    UI__Gameplay__Table_Game::Penguin_Trap__Start({50, 50});
    // Cube 0 falls and the game ends while this player still waits. The tray that is handed over
    // afterwards knows of neither, and both must survive it: the colours are taken over, the first
    // cube stays gone and the state stays at end.
    hear(codes.ice_Cube.drop, "0¦0");  // of which the next one has not heard yet
    hear(codes.state.end);
    hand_over(codes.ready.send, "2¦" + tray(0) + "¦0");
    EXPECT_TRUE(toy().starts_with("end ." + white.substr(1))) << toy();

    live<UI__Gameplay__Penguin_Trap>->Reset();
    const std::string dealt = shown();
    // A start that is heard a tenth of a second after one's own counts as dealt at the same time,
    // so the lesser tray decides.
    wait(0.1f);
    hear(codes.state.start, tray(1));
    EXPECT_EQ(shown(), dealt);
    hear(codes.state.start, tray(0));
    EXPECT_EQ(shown(), white);
    // After 1.5 seconds it is no longer a tie but a new round, and even the greater tray is taken.
    wait(1.5f);
    hear(codes.state.start, tray(1));  // the next round
    EXPECT_NE(shown(), white);
}

TEST_F(Shared_Board, AWheelThatTwoHaveSpunStandsAtOneAngle) {
    constexpr auto& wheel = code.common.penguin_Trap.wheel;
    UI__Gameplay__Table_Game::Penguin_Trap__Start({50, 50});
    wait(1.1f);
    live<UI__Gameplay__Penguin_Trap>->Input__Wheel();
    hear(wheel.rotate, "0.3¦900");
    // Leaves out what was sent for the spin itself, so that the count below covers only the time
    // until the wheel stands.
    rooms_called();
    wait(2);
    EXPECT_EQ(told(wheel.angle), 1);
    const float own = live<UI__Gameplay__Penguin_Trap>->spin.angle;
    // Of two angles the lesser stays: 360 is more than the wheel's own and changes nothing, 0 is
    // taken.
    hear(wheel.angle, "360");
    EXPECT_EQ(live<UI__Gameplay__Penguin_Trap>->spin.angle, own);
    hear(wheel.angle, "0");
    EXPECT_EQ(live<UI__Gameplay__Penguin_Trap>->spin.angle, 0);
}

TEST_F(Shared_Board, AWheelStandsWhereItsLastPlayerSays) {
    constexpr auto& wheel = code.common.penguin_Trap.wheel;
    UI__Gameplay__Table_Game::Penguin_Trap__Start({50, 50});
    wait(1.1f);
    auto& game = *live<UI__Gameplay__Penguin_Trap>;
    game.Input__Wheel();
    wait(0.6f);
    // A later spin takes the wheel over, and from here only the angle of this guest counts.
    hear(wheel.rotate, "0.3¦900", lesser);
    hear(wheel.angle, "10", greater);  // where it stood before
    EXPECT_GT(game.spin.speed, 0);
    rooms_called();
    wait(1.1f);
    // The same angle that was ignored from the other guest is taken now, because it comes from the
    // one who spun last.
    hear(wheel.angle, "10", lesser);
    wait(1);
    EXPECT_EQ(game.spin.angle, 10);
    EXPECT_EQ(told(wheel.angle), 0) << "who was overtaken says nothing";

    hear(wheel.rotate, "0.3¦900", greater);
    // The angle arrives before the wheel has turned at all. It has to be kept until the spin is
    // over.
    hear(wheel.angle, "20", greater);  // both in one frame, after a stall
    wait(2);
    EXPECT_EQ(game.spin.angle, 20);
}

TEST_F(Shared_Board, OfTwoWhoGrabTheDieOneHasIt) {
    constexpr auto& dice = code.common.ludo.dice;
    UI__Gameplay__Table_Game::Ludo__Start({50, 50});
    wait(1.1f);
    auto& game = *live<UI__Gameplay__Ludo>;
    press(place(game.die_View.obj));
    ASSERT_TRUE(game.die_Grip.Term__Own());
    // Both grab at once, and the greater name gives way, so the die stays in the player's own
    // hand.
    hear(dice.pick, "0¦0¦2¦0", greater);
    EXPECT_TRUE(game.die_Grip.Term__Own());
    release();
    hear(dice.pick, "0¦0¦2¦0", greater);  // it is in the air, of which he has not heard yet
    EXPECT_EQ(game.die.state, Ludo_Die::thrown);
    wait(1.5f);
    EXPECT_EQ(game.die.state, Ludo_Die::idle);

    press(place(game.die_View.obj));
    // The lesser name takes it out of his hand, and the release that follows must not throw it.
    hear(dice.pick, "0¦0¦2¦0", lesser);
    EXPECT_TRUE(game.die_Grip.Term__Guest(lesser));
    release();
    hear(dice.drop.start, "0¦330", lesser);
    // The throw belongs to the lesser guest, so an end told by the other leaves the die waiting.
    // The last field, 23, is the orientation in which it comes to rest.
    hear(dice.drop.end, "0¦0¦4¦23", greater);
    EXPECT_EQ(game.die.state, Ludo_Die::awaited);
    hear(dice.drop.end, "0¦0¦4¦23", lesser);
    EXPECT_EQ(game.die.orientation, 23);
}

TEST_F(Shared_Board, TheLatestPickInLudoWins) {
    constexpr auto& codes = code.common.ludo;
    UI__Gameplay__Table_Game::Ludo__Start({50, 50});
    wait(1.1f);
    auto& game = *live<UI__Gameplay__Ludo>;
    hear(codes.token.pick, "0¦5¦5", lesser);
    hear(codes.dice.pick, "10¦0¦2¦0", lesser);
    // A pick that is 3 seconds later is no tie, so the greater name gets both token and die
    // although the lesser one never let go.
    wait(3);  // he has gone, which another game has noticed before
    hear(codes.token.pick, "0¦5¦5", greater);
    hear(codes.dice.pick, "10¦0¦2¦0", greater);
    EXPECT_TRUE(game.grips[0].Term__Guest(greater) && game.die_Grip.Term__Guest(greater));

    hear(codes.token.pick, "1¦5¦5", lesser);
    // Putting the token back ends the first guest's claim, so the next pick is no tie even without
    // any time between them.
    hear(codes.token.back, "1¦1", lesser);
    hear(codes.token.pick, "1¦5¦5", greater);  // all in one frame
    EXPECT_TRUE(game.grips[1].Term__Guest(greater));
}

// He has seen the reset a moment earlier. What crossed it was meant for the game before.
TEST_F(Shared_Board, WhatAFasterFriendDoesAfterAResetCounts) {
    constexpr auto& ludo = code.common.ludo;
    UI__Gameplay__Table_Game::Ludo__Start({50, 50});
    wait(1.1f);
    live<UI__Gameplay__Ludo>->Put(0, 20);
    hear(ludo.reset);
    // So soon after the reset, this pick leaves no trace in the report. The one 0.4 seconds later
    // counts, and token 0 ends on 16, not on its old cell 20.
    hear(ludo.token.pick, "1¦5¦5");
    wait(0.4f);
    hear(ludo.token.pick, "0¦5¦5");
    wait(0.2f);
    hear(ludo.token.idle, "0¦16");
    EXPECT_TRUE(toy().starts_with("stay 0@16 die")) << toy();
    Full_Screen::Close();

    constexpr auto& ice = code.common.penguin_Trap;
    UI__Gameplay__Table_Game::Penguin_Trap__Start({50, 50});
    wait(1.1f);
    live<UI__Gameplay__Penguin_Trap>->Reset();
    // Right after the reset the fall of cube 0 is ignored and the cube remains; 1.3 seconds later
    // cube 1 does fall.
    hear(ice.ice_Cube.drop, "0¦0");
    wait(1.3f);
    hear(ice.ice_Cube.drop, "1¦0");
    const auto& cubes = live<UI__Gameplay__Penguin_Trap>->tray.cubes;
    EXPECT_TRUE(cubes[0].exist && !cubes[1].exist);
}

// In his hand or in the air: nobody tells the others what it shows, and all must see the same.
TEST_F(Shared_Board, ADieWhosePlayerHasGoneShowsWhatItShowed) {
    constexpr auto& dice = code.common.ludo.dice;
    UI__Gameplay__Table_Game::Ludo__Start({50, 50});
    wait(1.1f);
    const std::string before = toy();
    for (const bool thrown : {false, true}) {
        // The pick carries the orientation that the die shows now, which it has to return to when
        // nothing more is heard of its player.
        hear(dice.pick, "20¦0¦2¦" + std::to_string(live<UI__Gameplay__Ludo>->die.orientation));
        if (thrown) hear(dice.drop.start, "20¦-50");
        wait(6);
        EXPECT_EQ(toy(), before);
    }
}

TEST_F(Shared_Board, NothingInLudoStaysInAHandForEver) {
    constexpr auto& codes = code.common.ludo;
    UI__Gameplay__Table_Game::Ludo__Start({50, 50});
    wait(1.1f);
    auto& game = *live<UI__Gameplay__Ludo>;
    // A token in the player's own hand is lost in two ways, by a reset or by another's pick. In
    // either case no token may be left out on the board after his late release, and he can take it
    // again in the next round.
    for (const auto& [taken, fields] : {std::pair{codes.reset, ""}, {codes.token.pick, "0¦5¦5"}}) {
        press(Board::Place(0));
        ASSERT_TRUE(game.grips[0].Term__Own());
        hear(taken, fields);
        wait(5.4f);
        release();
        EXPECT_TRUE(toy().starts_with("stay die")) << toy();
    }
    // A throw whose end is never told still rolls after 4.5 seconds and is given up by about 5.2.
    hear(codes.dice.pick, "10¦0¦2¦0");
    hear(codes.dice.drop.start, "10¦-50");
    wait(4.5f);
    EXPECT_EQ(toy(), "stay die rolling");
    wait(0.7f);
    EXPECT_EQ(game.die.state, Ludo_Die::idle);
}

TEST_F(Shared_Board, AUselessBoxObeysOnlyStatesThatCanBe) {
    constexpr int synchronize = code.common.useless_Box.synchronize;
    UI__Gameplay__Table_Game::Useless_Box__Start({50, 50});
    wait(1.1f);
    // All but the last have 13 fields, like the message that is obeyed below, but hold values that
    // cannot occur, alone or together. The last one breaks off after three. None of them may
    // change the box even in part.
    for (const char* bad : {"2¦10¦0¦1¦0¦1¦1¦0¦0¦0¦0¦0¦0", "2¦1¦0¦0¦0¦1¦1¦0¦0¦13¦0¦0¦0", "2¦1¦0¦0¦0¦1¦1¦0¦0¦3¦0¦2¦0",
                            "0¦0¦0¦0¦0¦1¦1¦0¦0¦0¦0¦0¦0", "2¦1¦0¦7¦0¦1¦1¦0¦0¦0¦0¦0¦0", "2¦1¦0"}) {
        hear(synchronize, bad);
        EXPECT_EQ(toy(), "idle off dark") << bad;
    }
    hear(synchronize, "2¦0¦0.9¦0¦0¦1¦0¦0¦0¦6¦0¦0¦0");
    wait(2);
    EXPECT_EQ(toy(), "pattern 7 step 3 on lit");
    // The running sound has to follow the state that was received: it starts with this one and
    // must be silent again after the next.
    EXPECT_TRUE(_Sound::Playing(_Sound::_id.se.useless_Box.running));
    hear(synchronize, "1¦0¦0¦0¦0¦0¦0¦0¦0¦6¦0¦0¦0");
    wait(0.5f);
    EXPECT_FALSE(_Sound::Playing(_Sound::_id.se.useless_Box.running));
}

TEST_F(Shared_Board, TheCoinInTheHandIsRemovedNotAFallingOne) {
    constexpr auto& coins = code.common.animal_Coin_Box.coins;
    UI__Gameplay__Table_Game::Animal_Coin_Box__Start({50, 50}, 0);
    // The first coin is dropped and still falling when the second is picked, so remove finds both
    // under way. A good second later no loose coin may be left.
    hear(coins.pick, "0¦50");
    hear(coins.drop);
    hear(coins.pick, "22¦-7");
    hear(coins.remove);
    wait(1.1f);
    EXPECT_EQ(toy(), "idle loose 0");
}

}  // namespace
