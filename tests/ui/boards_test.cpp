#include <set>

#include "engine/rooms.h"
#include "net/guest_manager.h"
#include "net/multiplayer.h"
#include "net/room/link.h"
#include "player/manager.h"
#include "tests/ui/fixture.h"
#include "ui/games/coin_box.h"
#include "ui/games/ludo.h"
#include "ui/games/table_game.h"
#include "ui/games/useless_box.h"

namespace {

using Board = Ludo_Board;
constexpr float tick = 1.f / 60;

TEST(Ludo_Rules, SayWhatBecomesOfATokenThatIsLetGo) {
    Board board;
    for (const auto& [token, cell] : {std::pair{0, 20}, {1, 21}, {4, 22}, {5, 56}, {6, 68}, {7, 23}})
        board.Put(token, cell);
    board.Hold(7, {});
    using enum decltype(Board::Drop::way);
    const struct {
        int on;
        Board::Drop becomes;
    } cases[] = {{30, {put, 30}},  {20, {put, 20}},    {0, {put, 0}},    {2, {back, 0}},     {5, {back, 20}},
                 {21, {back, 20}}, {22, {hit, 22, 4}}, {56, {back, 20}}, {68, {hit, 68, 6}}, {23, {put, 23}}};
    for (const auto& [on, becomes] : cases) {
        board.Hold(0, Board::Place(on));
        const Board::Drop drop = board.Judge(0);
        EXPECT_EQ(std::tie(drop.way, drop.cell, drop.victim), std::tie(becomes.way, becomes.cell, becomes.victim))
            << on;
    }
    board.Put(8, 20);  // while it was in the air
    board.Hold(0, {90, 0});
    EXPECT_EQ(board.Judge(0).cell, 0);
}

TEST(Box_Routines, ThePlainOneComesFirstThenEachOnceAndAllEndInSilence) {
    Useless_Works box;
    Routine_Pool pool{box.routine_Number};
    std::multiset<int> played;
    for (int round = 0; round <= box.routine_Number; ++round) {
        box.Flip(pool);
        played.insert(box.id);
        int frames = 0, flips = 0;
        Cues cues = 0;
        for (; box.state != box.idle && frames < 30 * 60; ++frames) {
            ASSERT_TRUE(box.Term__Valid());
            cues = box._Update(tick);
            flips += (cues & cue::switch_Off) != 0;
        }
        EXPECT_EQ(flips, 1) << box.id;
        EXPECT_EQ(cues & (cue::end | cue::all_Stop), cue::end | cue::all_Stop) << box.id;
        EXPECT_TRUE(round > 0 || (box.id == 0 && std::abs(frames * tick - 5) < 0.15f));
    }
    for (int id = 0; id < box.routine_Number; ++id) EXPECT_EQ(played.count(id), id == 0 ? 2u : 1u);
}

TEST(Box_Routines, EveryAnimalsRoutineTakesTheCoin) {
    for (int id = 0; id < Coin_Works::routine_Number; ++id) {
        Coin_Works box;
        Routine_Pool only{1, {id}};
        box.Start(only);
        Cues all = 0;
        for (int frames = 0; box.active && frames < 15 * 60; ++frames) all |= box._Update(tick);
        EXPECT_TRUE(!box.active && all & cue::grab && all & cue::swallowed) << id;
    }
}

// The host of a room with one guest, whose network name is 7. The board stands at 50, 50.
struct Shared_Board : In_World {
    Shared_Board() {
        rooms_rehearse(true);
        mag->multi->Created();
        auto guest = Guest__Manager::Snapshot::Of(*mag->player);
        guest.name = "7";
        mag->guest->Add(guest);
    }
    ~Shared_Board() override { rooms_rehearse(false); }

    static void hear(int Code, const std::string& fields = "") {
        protocol::Receive("7", false, static_cast<char>(Code) + ("50¦50" + (fields.empty() ? "" : "¦" + fields)));
    }
    static std::string toy() { return live<Full_Screen>->Report(); }
};

TEST_F(Shared_Board, NothingInLudoStaysInAHandForEver) {
    constexpr auto& codes = code.common.ludo;
    UI__Gameplay__Table_Game::Ludo__Start({50, 50});
    wait(1.1f);
    auto& game = *live<UI__Gameplay__Ludo>;
    for (const auto& [taken, fields] : {std::pair{codes.reset, ""}, {codes.token.pick, "0¦5¦5"}}) {
        press(Board::Place(0));
        ASSERT_TRUE(game.grips[0].Term__Own());
        hear(taken, fields);
        wait(5.4f);
        release();
        EXPECT_TRUE(toy().starts_with("stay die")) << toy();
    }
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
    for (const char* bad : {"2¦10¦0¦1¦0¦1¦1¦0¦0¦0¦0¦0¦0", "2¦1¦0¦0¦0¦1¦1¦0¦0¦13¦0¦0¦0", "2¦1¦0¦0¦0¦1¦1¦0¦0¦3¦0¦2¦0",
                            "0¦0¦0¦0¦0¦1¦1¦0¦0¦0¦0¦0¦0", "2¦1¦0¦7¦0¦1¦1¦0¦0¦0¦0¦0¦0", "2¦1¦0"}) {
        hear(synchronize, bad);
        EXPECT_EQ(toy(), "idle off dark") << bad;
    }
    hear(synchronize, "2¦0¦0.9¦0¦0¦1¦0¦0¦0¦6¦0¦0¦0");
    wait(2);
    EXPECT_EQ(toy(), "pattern 7 step 3 on lit");
    EXPECT_TRUE(_Sound::Playing(_Sound::_id.se.useless_Box.running));
    hear(synchronize, "1¦0¦0¦0¦0¦0¦0¦0¦0¦6¦0¦0¦0");
    wait(0.5f);
    EXPECT_FALSE(_Sound::Playing(_Sound::_id.se.useless_Box.running));
}

TEST_F(Shared_Board, TheCoinInTheHandIsRemovedNotAFallingOne) {
    constexpr auto& coins = code.common.animal_Coin_Box.coins;
    UI__Gameplay__Table_Game::Animal_Coin_Box__Start({50, 50}, 0);
    hear(coins.pick, "0¦50");
    hear(coins.drop);
    hear(coins.pick, "22¦-7");
    hear(coins.remove);
    wait(1.1f);
    EXPECT_EQ(toy(), "idle loose 0");
}

}  // namespace
