/*
 * Runs an egg that cracks after a few taps and then shows a chick to tap and confetti. The phase
 * goes from closed through opening to open, and `clock` starts anew at both changes. Own taps act
 * at once and are then told; those of peers go through the same Shake, Crack and Chirp, if the
 * phase allows. Cracking also toggles the tile in the world, from which Start reads whether the
 * egg is open already.
 */
#include "ui/games/egg.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "input/input_manager.h"
#include "net/protocol/tiles.h"
#include "progress/explore_manager.h"
#include "ui/games/table_game.h"
#include "world/edit/toggle.h"
#include "world/grid/manager.h"
#include "world/tiles/ids.h"

namespace {

using namespace field;
using Self = UI__Gameplay__Easter_Egg;

constexpr int shut = 0, hatched = 1;  // the tile's states

constexpr auto& codes = code.common.easter_Egg;
constexpr Move<Screen_Place> close_Shake{codes.close__Shake};
constexpr Move<Whole_Screen_Place> egg_Open{codes.open}, egg_Chirp{codes.chickren}, open_Shake{codes.open__Shake};

int egg_Layer() { return _Tile.tiles[_Tile::id.easter.egg.origin.white].depth; }
Vec2 finger() { return mag->input->Tap__Finger().ui; }

// Empty means that nothing runs, and setting it to 0 starts it, or starts it again. It empties
// itself when the length is reached.
void run(std::optional<float>& seconds, float length) {
    if (seconds && (*seconds += frame_time()) >= length) seconds.reset();
}

}  // namespace

void UI__Gameplay__Table_Game::Easter_Egg__Start(Spot Pos, int I) {
    Self& game = Table_Game::Open<Self>(_State.gameplay.easter_Egg, Pos);
    game.tile_Id = I;
    // 3 to 5 taps. With 3, two shake the egg and the third cracks it. Only own taps count, since a
    // peer's shake leaves the number alone.
    game.taps_Left = random_int(3, 6);
    game.phase = mag->tile->Toggle_State(game.position, egg_Layer()) == shut ? Self::closed : Self::open;
    game.Build();
}

const Listed_Screen easter_egg = game_screen({.state = _State.gameplay.easter_Egg,
                                              .taps = {{&Self::whole, &Self::Input__Egg__Full},
                                                       {&Self::chick, &Self::Input__Egg__Chickren},
                                                       {&Self::bottom, &Self::Input__Egg__Bottom}},
                                              .outside = stays});

void Self::Input__Egg__Full() {
    // Taps during a shake are dropped, so quick tapping does not use them up.
    if (phase != closed || shaking) return;
    if (--taps_Left > 0) {
        Shake();
        return tell(close_Shake, finger());
    }
    // Has to be set before Crack, which sends the tile's change only for the one who opened the
    // egg. The explore goal also depends on it.
    own = true;
    Crack();
    tell(egg_Open, finger());
}

void Self::Input__Egg__Chickren() {
    if (phase != open) return;
    Chirp();
    tell(egg_Chirp, finger());
}

bool Self::Input__Egg__Bottom() {
    if (phase != open) return false;
    Shake();
    tell(open_Shake, finger());
    return true;
}

void Self::Shake() {
    shaking = 0;
    mag->sound->Easter_Egg__Hit();
}

void Self::Chirp() {
    chirping = 0;
    mag->sound->Easter_Egg__Chickren();
}

void Self::Crack() {
    phase = opening;
    clock = 0;
    // The shake that was under way ends here, so that the opening starts from rest.
    shaking.reset();
    mag->sound->Easter_Egg__Open();
    // Somebody may have changed the cell meanwhile.
    const int d = egg_Layer();
    // The egg still opens on the screen, but the world is left as it is. This also covers the case
    // that the opener's toggle arrives before the message to open: the tile is then hatched
    // already.
    if (mag->tile->Id_(position, d) != tile_Id || mag->tile->Toggle_State(position, d) != shut) return;
    Tile__Toggle::_State(position.x, position.y, d, hatched, 0, /*Sound=*/true);
    if (own) send(messages::tile_Toggle, position, d, hatched, 0, /*Sound=*/true);
}

void Self::_Update() {
    const float before = std::exchange(clock, clock + frame_time());
    // True only in the frame in which the clock passes the delay. With a delay of 1, that is the
    // step from 0.99 to 1.01, and neither the one before nor the one after.
    if (phase == open && before < cheer_Delay && clock >= cheer_Delay) {
        confetti.Start(obj);
        mag->sound->Easter_Egg__Clap();
    }
    if (phase == opening && clock >= open_Time) {
        phase = open;
        // The delay of the cheer counts from here, not from the crack.
        clock = 0;
        if (own) mag->explore->Reach(_Explore._id.tile.easter.egg.play);
    }
    run(shaking, shake_Time);
    run(chirping, chirp_Time);
    confetti._Update();
    Refresh();
}

void Self::Closing() {
    // Stopped by hand, so that they do not play on once the game is closed.
    mag->sound->Easter_Egg__Clap.Stop();
    mag->sound->Easter_Egg__Chickren.Stop();
}

void Easter_Egg__Messages() {
    const auto tap = [](auto message, bool (*fits)(const Self&), void (Self::*deed)()) {
        hear<Self>(message, [=](Self& game, Vec2 at) {
            // Each game checks its own phase, as it may be ahead of the sender. When two crack the
            // egg at once, the second message finds it opening and is dropped.
            if (!fits(game)) return;
            (game.*deed)();
            game.Touched(at);
        });
    };
    const auto closed = [](const Self& game) { return game.phase == Self::closed; };
    // Asked for a shake only. An opening may interrupt a shake, because Crack ends it.
    const auto still = [](const Self& game) { return game.phase == Self::closed && !game.shaking; };
    const auto open = [](const Self& game) { return game.phase == Self::open; };
    tap(close_Shake, still, &Self::Shake);
    tap(egg_Open, closed, &Self::Crack);
    tap(egg_Chirp, open, &Self::Chirp);
    tap(open_Shake, open, &Self::Shake);
}

std::string Self::Report() const {
    // In the order of the phases, which serve as the index.
    constexpr const char* names[] = {"closed", "opening", "open"};
    return std::string(names[phase]) + (shaking ? " shaking" : "") + (chirping ? " chirping" : "") +
           (confetti.Count() ? " confetti" : "");
}
