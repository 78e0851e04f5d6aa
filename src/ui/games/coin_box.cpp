/*
 * Runs the money box for one player or a room. A coin from the pile that is let go on the plate
 * starts the works; their cues drive sounds and progress, and Refresh draws their state. The
 * player who lays the coin sends that state, and each game then advances it by itself. Who joins
 * gets the running state or word that the box is idle.
 */
#include "ui/games/coin_box.h"

#include "audio/sound_manager.h"
#include "core/base_arithmetic.h"
#include "core/manager.h"
#include "progress/explore_manager.h"
#include "ui/games/record.h"
#include "ui/games/table_game.h"
#include "world/tiles/ids.h"

namespace {

using namespace field;
using Self = UI__Gameplay__Animal_Coin_Box;
using Thing = Loose_Things::Thing;

constexpr float plate_Reach = 8;

struct Coin_Shape {
    using Value = Coin_Works;
    // The order matters: the id is checked against the number of routines before Term__Valid uses
    // it as an index. An inactive box is refused, so Answer needs a message of its own for an idle
    // one.
    static bool fields(auto& box, auto each) {
        return each(Flag{}, box.active) && each(Range<0, 99>{}, box.step) && each(Short_Time{}, box.timer) &&
               each(Part_Of_Way{}, box.lid) && each(Flag{}, box.pulling) && each(Part_Of_Way{}, box.arm) &&
               each(Flag{}, box.coin.there) && each(Flag{}, box.coin.sliding) && each(Part_Of_Way{}, box.coin.pulled) &&
               each(Range<0, Coin_Works::routine_Number - 1>{}, box.id) && box.active && box.Term__Valid();
    }
};

constexpr auto& codes = code.common.animal_Coin_Box;
constexpr Handover<> ready_Idle{codes.ready.send.idle};
constexpr Handover<Record<Coin_Shape>> ready_Synchronize{codes.ready.send.synchronize};
constexpr Move<Record<Coin_Shape>> synchronize{codes.synchronize};
constexpr Move<Whole_Screen_Place> coin_Pick{codes.coins.pick}, coin_Keep{codes.coins.keep};
constexpr Move<> coin_Drop{codes.coins.drop}, coin_Remove{codes.coins.remove};

}  // namespace

void UI__Gameplay__Table_Game::Animal_Coin_Box__Start(Spot Pos, int I) {
    Self& game = Table_Game::Open<Self>(_State.gameplay.animal_Coin_Box, Pos);
    // Set before Build, which picks the sprites by it.
    game.cat = I == _Tile::id.shop.table_Game.animal_Coin_Box.cat;
    game.Build();
    game.coins = {
        .look = [&game](int) { return game.Loose_Coin(); },
        .picked = [](const Thing& coin) { tell(coin_Pick, coin.grip.at); },
        .kept = [](const Thing& coin) { tell(coin_Keep, coin.grip.at); },
        .released = [&game](Thing& coin) { game.Release(coin); },
    };
    game.Join();
}

const Listed_Screen coin_box = game_screen(
    {.state = _State.gameplay.animal_Coin_Box, .taps = {{&Self::pile, &Self::Input__Coins}}, .outside = stays});

void Self::Release(Thing& held) {
    // While the works run, a second coin falls even when it is let go over the plate.
    if (works.active || !Arithmetic::Position_Inside_Range(held.grip.at, plate, plate_Reach)) {
        Loose_Things::Drop(held);
        return tell(coin_Drop);
    }
    Loose_Things::Remove(held);
    works.Start(pool);
    waiting = false;  // who sits down meanwhile hears of it
    mag->sound->Animal_Coin_Box__Coin__Place();
    // Sent after Start, which draws the routine and sets active; without that the record would be
    // refused.
    tell(synchronize, works);
    tell(coin_Remove);
}

void Self::_Update() {
    const Cues cues = works._Update(frame_time());
    box_sounds(cues);
    if (cues & cue::voice) (cat ? mag->sound->Animal_Coin_Box__Cat : mag->sound->Animal_Coin_Box__Panda)();
    if (cues & cue::end) mag->explore->Reach(_Explore._id.tile.shop.table_Game.animal_Coin_Box.play);
    // A coin let go in here starts the works after their own update, so Refresh shows them before
    // any of their time has passed.
    coins._Update();
    Refresh();
}

// ---- the room

void Self::Answer(Peer asker) {
    if (works.active) hand_over(ready_Synchronize, asker, works);
    else hand_over(ready_Idle, asker);
}

void Self::Take_Over(const Coin_Works& other) {
    works = other;
    pool.Refill();
}

void Animal_Coin_Box__Messages() {
    hear<Self>(ready_Idle, [](Self& game) { game.Take_Over({}); });
    hear<Self>(ready_Synchronize, &Self::Take_Over);
    hear<Self>(synchronize, [](Self& game, const Coin_Works& works) {
        if (game.waiting) return;
        // If two players have laid a coin, Goes_Before decides whether the own works stay; the
        // sound is played either way.
        if (!game.works.active || !game.works.Goes_Before(works)) game.Take_Over(works);
        mag->sound->Animal_Coin_Box__Coin__Place();
    });
    hear<Self>(coin_Pick, [](Self& game, Peer from, Vec2 at) { game.coins.Receive__Pick(from, 0, at); });
    hear<Self>(coin_Keep, [](Self& game, Peer from, Vec2 at) { game.coins.Receive__Keep(from, 0, at); });
    hear<Self>(coin_Drop, [](Self& game, Peer from) {
        // Null if this guest's coin was let go here already, for instance by the 5 s timeout.
        if (Thing* held = game.coins.Held_By(from)) Loose_Things::Drop(*held);
    });
    hear<Self>(coin_Remove, [](Self& game, Peer from) {
        if (Thing* held = game.coins.Held_By(from)) Loose_Things::Remove(*held);
    });
}

std::string Self::Report() const {
    std::string text = waiting ? "ready" : "idle";
    // With id 2, step 4 and one loose coin the report is "pattern 3 step 4 loose 1".
    if (works.active) text = "pattern " + std::to_string(works.id + 1) + " step " + std::to_string(works.step);
    return text + " loose " + std::to_string(coins.things.size());
}
