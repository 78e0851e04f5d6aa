#include "audio/sound_manager.h"
#include "player/names.h"
#include "render/view/camera_manager.h"
#include "render/view/graphic_manager.h"
#include "world/physics/manager.h"

using Self = Player__State;

namespace {

// All families of states.
constexpr void (*families[])(Player__Handlers&) = {
    Stand::Handlers, Squat::Handlers, Go::Handlers, Air::Handlers, Jump::Handlers, Swim::Handlers, Act::Handlers,
};

// A frame runs one state. Only on the ground and with the hands it goes on through up to three steps, if a state passes
// on to one of a later step.
enum class Block { other, ground, hands };
struct Part {
    Block block = Block::other;
    int step = 1;
};
const auto parts = [] {
    const States later = under(_id.clapping, _id.slap, _id.together, _id.rock_Paper_Scissors, _id.fart);
    std::array<Part, _id.number> all{};
    for (int S = 0; S < _id.number; ++S) {
        Part& part = all[S];
        if (term.Standard__Ground__Static(S))
            part = {Block::ground, stand.Look_Up(S) ? 3 : term.Standard__Ground__Static__Squat(S) ? 2 : 1};
        if (term.Standard__Action__Hand(S)) part = {Block::hands, later(S) ? 3 : act.Hand_In_Hand(S) ? 2 : 1};
    }
    return all;
}();
Player__Handlers handlers;

const States flying = under(_id.dash, _id.dash_Slide, _id.fly);  // their sound goes on from one to the other

}  // namespace

void Self::Init() {
    for (const auto family : families) family(handlers);
    Player__State__Special::Init();
}

void Self::_Update() {
    Keys::Move_Combo__Update();
    const auto live = [] { return ply().state; };
    const Block block = parts[live()].block;
    for (int step = 1; step <= 3; ++step) {
        const auto [in, at] = parts[live()];
        if (in != block || at != step) continue;
        ply().Look__Update();
        if (const auto run = handlers.runs[live()]) run();
    }
}

void Self::_Set(int S) {
    ply().Enter(S);
    if (S != _id.jump.standard) now()._jump.is_Client_Start = false;
    if (!flying(S)) mag->sound->Fly.Stop();
}

void Self::To(int S, int Int) {
    if (!term.Standard(S)) return;
    Player__State__Special::End();
    if (S == _id.idle.standard.standard) Stand::Idle__Standard();
    else if (in(_id.idle.carry, S)) Stand::Idle__Carry();
    else if (S == _id.jump.standard) Jump::Standard(Int);
}

void Self::_Reset() {
    To(term.common.Carry(ply().state) ? _id.idle.carry.standard : _id.idle.standard.standard, 0);
    ply().Root__Reset();
    mag->camera->Position__Start(Camera__Manager::_position.standard);
    mag->graphic->Reset__Now();
}
