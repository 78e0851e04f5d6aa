/*
 * Runs the rounds of the penguin game and keeps them in step between players. A round goes from
 * start through stay to end, and clock counts the seconds since the phase began. Input acts on
 * this player's tray at once and tells the others the outcome, which they apply without working it
 * out again. _Update() drives it all: sounds, the change of phase, the blow being charged, the
 * wheel and at last the drawing.
 */
#include "ui/games/penguin_trap.h"

#include "audio/sound_manager.h"
#include "core/base_timers.h"
#include "core/manager.h"
#include "progress/explore_manager.h"
#include "ui/games/record.h"
#include "ui/games/table_game.h"

namespace {

using namespace field;
using Self = UI__Gameplay__Penguin_Trap;

// A brake of 1.5 times the speed stops the wheel 2/3 of a second after its free time, however fast
// it was.
constexpr float charge_Time = 0.15f, longest_Delay = 0.5f, patter_Time = 0.1f, brake_Ratio = 1.5f,
                longest_Silence = 0.5f;

using Cube_Index = Range<0, Ice_Tray::number - 1>;
using Strength = Real<0, 1>;
using Tilt = Real<-8, 8>;
using Wheel_Angle = Real<0, 360>;

struct Cube_Shape {
    using Value = Ice_Tray::Cube;
    static bool fields(auto& cube, auto each) {
        return each(Range<0, 1>{}, cube.type) && each(Flag{}, cube.exist) && each(Strength{}, cube.hp) &&
               each(Tilt{}, cube.angle);
    }
};
using Tray_Data = List<Packed_Record<Cube_Shape, parted_by::comma>, Ice_Tray::number, parted_by::semicolon>;

constexpr auto& codes = code.common.penguin_Trap;
// Only stay and end can be handed over; Answer() sends a tray that is still opening as stay.
constexpr Handover<Range<Self::stay, Self::end>, Tray_Data, Wheel_Angle> ready_Send{codes.ready.send};
constexpr Move<Tray_Data> state_Start{codes.state.start};
constexpr Move<> state_End{codes.state.end};
constexpr Move<Cube_Index> cube_Touch{codes.ice_Cube.input_Effect};
constexpr Move<Cube_Index, Strength, Tilt> cube_Hit{codes.ice_Cube.hit};
constexpr Move<Cube_Index, Tilt> cube_Drop{codes.ice_Cube.drop};
// The ranges have to hold what Input__Wheel() draws by lot.
constexpr Move<Real<0, 1>, Real<720, 1440>> wheel_Rotate{codes.wheel.rotate};
constexpr Move<Wheel_Angle> wheel_Angle{codes.wheel.angle};

}  // namespace

void UI__Gameplay__Table_Game::Penguin_Trap__Start(Spot Pos) {
    Self& game = Table_Game::Open<Self>(_State.gameplay.penguin_Trap, Pos);
    game.tray.Deal();
    game.Build();
    game.Join();
    // Kept apart because Enter() clears waiting, while Begin() still has to know.
    game.asked = game.waiting;
    game.Refresh();
}

const Listed_Screen penguin_trap =
    game_screen({.state = _State.gameplay.penguin_Trap,
                 .taps = {{&Self::wheel, &Self::Input__Wheel}, {&Self::cubes, &Self::Input__Ice_Cube__Began}},
                 .outside = stays,
                 .holds = {{&Self::cubes, &Self::Input__Ice_Cube__Stationary}}});

// After a wait for a handover the tray needs no opening: the player has been looking at it all along.
void Self::Begin() {
    if (asked) Enter(stay);
    else State__Start();
}

void Self::Enter(Phase next) {
    phase = next;
    clock = 0;
    waiting = false;
}

void Self::State__Start() {
    Enter(start);
    charge = {};
    // A time below zero is a delay: at -0.3 a cube begins to rise after 0.3 seconds and is up
    // after 0.55.
    for (float& time : moved) time = -random_float(0, longest_Delay);
    mag->sound->Penguin_Trap__Ice_Cube_Appear();
}

// Tells nobody, since it also runs when the end is heard from another. Strike() does the telling.
void Self::State__End() {
    Enter(end);
    if (!reset.Term__Armed()) reset.Standby_To_Confirm();
    mag->sound->Penguin_Trap__Penguin_Fly();
    mag->explore->Reach(_Explore._id.tile.shop.table_Game.penguin_Trap.play);
}

void Self::_Update() {
    // Sounds() gets the clock before and after this frame. It runs before Enter(), which would set
    // the clock to zero.
    Sounds(std::exchange(clock, clock + frame_time()));
    if (phase == start && clock >= opening.hatched) Enter(stay);
    for (float& time : moved) time += frame_time();
    if (charge.cube >= 0) {
        if (charge.held) charge.power = std::min(charge.power + frame_time() / charge_Time, 1.f);
        // Holding sets the flag anew each frame, so a frame without it means the finger is gone.
        // Letting go after 0.06 seconds strikes with power 0.4; at full power the blow falls by
        // itself. The comparison with 1 is exact because std::min caps it there.
        if (!std::exchange(charge.held, false) || charge.power == 1) Strike();
    }
    Wheel__Update();
    Refresh();
}

void Self::Sounds(float Before) const {
    // Open at one end and closed at the other, so a moment that falls between two frames is heard
    // once, not twice or not at all.
    const auto passed = [&](float time) { return Before < time && time <= clock; };
    if (phase == start) {
        // The patter lasts until the latest cube is up.
        const bool rising = std::ranges::min(moved) < move_Time;
        const bool next = std::floor(clock / patter_Time) > std::floor(Before / patter_Time);
        if (rising && next) mag->sound->Penguin_Trap__Ice_Cube_Appear();
        if (passed(opening.egg_Falls)) mag->sound->Penguin_Trap__Penguin_Fall();
    } else if (phase == end) {
        // Beats at 1, 1.2 and 1.4 seconds.
        for (float beat = ending.flaps; beat < ending.tired; beat += beat_Time)
            if (passed(beat)) mag->sound->Penguin_Trap__Penguin_Fly();
        if (passed(ending.falls)) mag->sound->Penguin_Trap__Penguin_Fall();
    }
}

// ---- cubes

void Self::Input__Ice_Cube__Began(int I) {
    if (!Term__Breakable() || !tray.cubes[I].exist || I == charge.cube) return;
    // A blow still charging on another cube falls now with the power it has, or it would be lost.
    if (charge.cube >= 0) Strike();
    charge = {.cube = I, .held = true};
    mag->sound->Penguin_Trap__Ice_Cube_Hit();
}

void Self::Strike() {
    // Empties the charge, so that one blow is not struck twice.
    const auto [struck, power, held] = std::exchange(charge, {});
    const Ice_Tray::Outcome outcome = tray.Hit(struck, power);
    // The resulting strength and tilt are told, not the power, so the others need not repeat the
    // calculation.
    for (const int i : outcome.hits) tell(cube_Hit, i, tray.cubes[i].hp, tray.cubes[i].angle);
    for (const int i : outcome.drops) {
        // Starts the drop that Refresh__Cube() draws.
        moved[i] = 0;
        tell(cube_Drop, i, tray.cubes[i].angle);
        if (i != Ice_Tray::middle) continue;
        State__End();
        tell(state_End);
    }
    tell(cube_Touch, struck);
}

void Self::Input__Reset() {
    if (phase != end) return Table_Game::Input__Reset();
    reset.Confirm_Press();
    Reset();
}

void Self::Reset() {
    // An empty dealer means this player, so a tray from somebody else at nearly the same time is
    // recognised as a second one.
    dealer.clear();
    tray.Deal();
    State__Start();
    mag->sound->Tap();
    tell(state_Start, tray.cubes);
}

// ---- the wheel

void Self::Input__Wheel() {
    Wheel__Start({}, random_float(0.25f, 0.5f), random_float(720, 1440));
    // Time and speed are enough for the others to run the same spin; the final angle follows when
    // it stands.
    tell(wheel_Rotate, spin.free_Time, spin.speed);
}

void Self::Wheel__Start(Peer By, float Time, float Speed) {
    // What is not named here starts afresh, told and silence among it. own survives a spin by
    // somebody else, so this player still speaks up after the silence.
    spin = {.angle = spin.angle,
            .speed = Speed,
            .brake = Speed * brake_Ratio,
            .free_Time = Time,
            .by = std::string(By),
            .own = By.empty() || spin.own};
    mag->sound->Trigger();
}

// Whoever has spun it last says where it stands. If two have spun it at once each takes the other for the last one, so
// after a little silence both say it, and it stands at the lesser angle for all.
void Self::Wheel__Update() {
    if (spin.speed > 0) {
        // More than one turn can go by in a long frame: at 1440 a second, half a second is two
        // turns, hence the loop.
        spin.angle -= spin.speed * frame_time();
        while (spin.angle < 0) spin.angle += 360;
        if (spin.free_Time > 0) spin.free_Time -= frame_time();
        else spin.speed -= spin.brake * frame_time();
    }
    // The last step of the brake may take the speed below zero, which counts as standing.
    if (spin.speed > 0 || !spin.own) return;
    // If this player was the last to spin, he says it without waiting.
    if (!spin.by.empty() && !Timers::Term_Timer(spin.silence, longest_Silence, false)) return;
    // Cleared so that the angle is told once. told makes a later angle from another be compared
    // with this one.
    spin.own = false;
    spin.told = true;
    tell(wheel_Angle, spin.angle);
}

static void stop_wheel(Self& game, Peer from, float angle) {
    if (game.spin.speed > 0 && game.spin.by != from) return;  // it has been spun again since
    // Standing at 200 and told, an angle of 150 moves it to 150, while 250 leaves it at 200; the
    // other side does the same and agrees.
    game.spin = {.angle = game.spin.told ? std::min(angle, game.spin.angle) : angle, .told = true};
}

// ---- the room

void Self::Answer(Peer asker) { hand_over(ready_Send, asker, phase == end ? end : stay, tray.cubes, spin.angle); }

// Who has begun with a tray of his own may have hit it already, and has told the others: only the colours change.
void Self::Agree(int, const Ice_Tray::Cubes& Other, float) {
    if (phase == stay) tray.Agree(Other);
}

void Penguin_Trap__Messages() {
    hear<Self>(ready_Send, [](Self& game, int phase, const Ice_Tray::Cubes& cubes, float angle) {
        // Enter() sets the clock to zero, so it has to come before the clock is moved on below.
        game.Enter(static_cast<Self::Phase>(phase));
        game.tray.cubes = cubes;
        // Each cube counts as having finished its move, so those already gone do not drop once
        // more.
        game.moved.fill(Self::move_Time);
        game.spin = {.angle = angle};
        if (phase != Self::end) return;
        // Past the last moment of the ending, so neither its sounds nor the fall are played again.
        game.clock = Self::ending.gone;
        game.reset.Confirm_Idle();
    });
    hear<Self>(state_Start, [](Self& game, Peer from, const Ice_Tray::Cubes& cubes) {
        // Two have asked for another round at once.
        if (game.Term__Just_Dealt() && game.dealer != from) return game.tray.Agree(cubes);
        game.dealer = from;
        game.tray.cubes = cubes;
        game.State__Start();
        game.reset.Standby_Idle();
    });
    hear<Self>(state_End, [](Self& game) {
        if (!game.Term__Hears_Blows()) return;
        // An ending already under way here is not begun anew.
        if (game.phase != Self::end) game.State__End();
        game.reset.Confirm_Idle();
    });
    // Shows and sounds the touch only; the damage comes with cube_Hit and cube_Drop.
    hear<Self>(cube_Touch, [](Self& game, int i) {
        if (!game.Term__Hears_Blows()) return;
        game.Touched(game.cubes[i].obj.in(game.obj));
        mag->sound->Penguin_Trap__Ice_Cube_Hit();
    });
    hear<Self>(cube_Hit, [](Self& game, int i, float hp, float angle) {
        Ice_Tray::Cube& cube = game.tray.cubes[i];
        // Strength only goes down. If 0.4 and 0.7 arrive in either order, 0.4 remains, and a
        // repeated message changes nothing.
        if (game.Term__Hears_Blows() && cube.exist && hp < cube.hp) cube = {cube.type, cube.exist, hp, angle};
    });
    hear<Self>(cube_Drop, [](Self& game, int i, float angle) {
        Ice_Tray::Cube& cube = game.tray.cubes[i];
        // A cube already gone is left alone, or its drop would start again.
        if (!game.Term__Hears_Blows() || !cube.exist) return;
        cube.exist = false;
        cube.angle = angle;
        game.moved[i] = 0;
    });
    hear<Self>(wheel_Rotate, [](Self& game, Peer from, float time, float speed) {
        game.Wheel__Start(from, time, speed);
        game.Touched(game.wheel.at());
    });
    hear<Self>(wheel_Angle, stop_wheel);
}

// A letter for each cube, a small one if it is cracked.
std::string Self::Report() const {
    // In the order of Phase, which is the index. Below, type 0 gives W and type 1 gives B.
    constexpr const char* names[] = {"ready ", "start ", "stay ", "end "};
    std::string text = names[phase];
    for (const Ice_Tray::Cube& cube : tray.cubes) text += cube.exist ? (cube.hp < 1 ? "wb" : "WB")[cube.type] : '.';
    text += figure.obj.active() ? " penguin" : " nobody";
    text += " wheel " + std::to_string(std::lround(spin.angle));
    return text + (reset.Term__Armed() ? " armed" : "");
}
