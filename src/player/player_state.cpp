/*
 * Runs the player's state machine. Init lets each family enter its functions in handlers, and
 * until then no state has anything to run. _Update calls the function of the live state, while
 * _Set changes the state together with its picture, blinking and flying sound. To and _Reset lead
 * from other states back to a few standard ones.
 */
#include "player/player_state.h"

#include "audio/sound_manager.h"
#include "player/player_input.h"
#include "player/player_sprite.h"
#include "player/state_action.h"
#include "player/state_air.h"
#include "player/state_ground.h"
#include "player/state_swim.h"
#include "render/camera_manager.h"
#include "render/graphic_manager.h"
#include "world/physics_manager.h"

using Self = Player__State;

namespace {

// All families of states.
constexpr void (*families[])(Player__Handlers&) = {
    Player__State__Standard__Ground__Static::Handlers,
    Player__State__Standard__Ground__Static__Squat::Handlers,
    Player__State__Standard__Ground__Dynamic::Handlers,
    Player__State__Standard__Air::Handlers,
    Player__State__Standard__Air__Jump::Handlers,
    Player__State__Standard__Swim::Handlers,
    Player__State__Standard__Action__Hand::Handlers,
};

// A frame runs one state. Only on the ground and with the hands it goes on through up to three steps, if a state passes
// on to one of a later step.
struct Part { int block = 0, step = 1; };
// Worked out once, with one entry for each state. A state in neither group keeps block 0 and step
// 1, so it can run only in the first round of _Update.
const auto parts = [] {
    constexpr auto& hand = term.standard.action.hand;
    const States later = under(_id.clapping, _id.slap, _id.together, _id.rock_Paper_Scissors, _id.fart);
    std::array<Part, static_cast<std::size_t>(_id.number)> all{};
    for (int S = 0; S < _id.number; ++S) {
        Part& part = all[static_cast<std::size_t>(S)];
        if (term.Standard__Ground__Static(S))
            part = {1, term.standard.ground._static.Look_Up(S) ? 3 : term.Standard__Ground__Static__Squat(S) ? 2 : 1};
        if (term.Standard__Action__Hand(S)) part = {2, later(S) ? 3 : hand.Hand_In_Hand(S) ? 2 : 1};
    }
    return all;
}();
Player__Handlers handlers;

const States flying = under(_id.dash, _id.dash_Slide, _id.fly);    // their sound goes on from one to the other

}  // namespace

void Self::Init() {
    for (const auto family : families) family(handlers);
    Player__State__Special::Init();
}

void Self::_Update() {
    Player__Input::Move_Combo__Update();
    const auto live = [] { return static_cast<std::size_t>(ply().state); };
    // The block is fixed before anything runs, but the state is read again in each round. A ground
    // state of step 1 that passes on to a squat has the squat run in round 2 of the same frame. A
    // change to the other block, or to an earlier step, waits for the next frame.
    const int block = parts[live()].block;
    for (int step = 1; step <= 3; ++step) {
        const auto [in, at] = parts[live()];
        if (const auto run = handlers.runs[live()]; run && in == block && at == step) run();
    }
    if (Character__State__Common::Term__Blink(ply().state) ||
        Character__State__Common::Term__Blink__Shower(ply().state, now()._shower.toggle_State))
        Player__State__Common::Blink__Update();
}

static void enter(int S) {
    auto& player = Self::ply();
    // The state is written before the rest, because Player__Sprite::_Set reads it back to choose
    // the angle.
    player.state = S;
    Player__State__Common::Blink__Reset();
}
static void entered(int S) {
    auto& player = Self::ply();
    Player__Sprite::_Set(S);
    if (term.common.Term__Set__Root__Reset(S)) player.Root__Reset();
    if (S != _id.jump.standard) player.__state._jump.is_Client_Start = false;
    if (!flying(S)) mag->sound->Fly.Stop();
}

void Self::_Set(int S) { enter(S), entered(S); }
void Self::_Set(int S, int Step, float Time_) { enter(S), Player__Sprite::Step_Set(Step, Time_), entered(S); }

void Self::To(int S, int Int) {
    // States outside the standard ones are ignored. A standard one without a branch below only
    // ends the special state, and Int matters to the jump alone.
    if (!term.Standard(S)) return;
    Player__State__Special::End();
    if (S == _id.idle.standard.standard) Player__State__Standard__Ground__Static::Idle__Standard(false, 0);
    else if (in(_id.idle.carry, S)) Player__State__Standard__Ground__Static::Idle__Carry(false, 0);
    else if (S == _id.jump.standard) Player__State__Standard__Air__Jump::Standard(Int, true, false);
}

void Self::_Reset() {
    // Carrying is asked about before To ends the old state, so who carries something still has it
    // after the reset.
    To(term.common.Carry(ply().state) ? _id.idle.carry.standard : _id.idle.standard.standard, 0);
    ply().Root__Reset();
    mag->camera->Position__Start(Camera__Manager::_position.standard);
    mag->graphic->Reset__Now();
}
