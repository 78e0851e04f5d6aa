#include "audio/sound_manager.h"
#include "player/chain/chain.h"
#include "player/hands/activities.h"
#include "player/hands/pick.h"
#include "player/items/items.h"
#include "player/moves/climb.h"
#include "player/names.h"
#include "player/rides/ride.h"
#include "player/rides/vehicle.h"
#include "player/tiles/bath.h"
#include "player/tiles/bed.h"
#include "player/tiles/instrument.h"
#include "player/tiles/other.h"
#include "player/tiles/seat.h"
#include "player/tiles/train.h"
#include "render/view/camera_manager.h"
#include "render/view/graphic_manager.h"
#include "world/physics/manager.h"

using Self = Player__State;

namespace {

// All families of states.
// clang-format off
constexpr void (*families[])(Player__Handlers&) = {
    Stand::Handlers, Squat::Handlers, Go::Handlers,
    Air::Handlers, Jump::Handlers, Swim::Handlers,

    // with the hands
    Act::Handlers, Held::Handlers, Radish__Handlers, Linked::Handlers,

    // with a thing of the world
    Throw::Handlers,

    // with what they hold
    Offering__Handlers, Umberlla__Handlers, Housework__Handlers, Kendama__Handlers, Gadget__Handlers,

    // on stairs and walls, and afloat
    Stairs::Handlers, Climb::Handlers, Ladder::Handlers, Wall::Handlers,
    Air::Press_Down__Handlers, Air::Float__Handlers, Player__State__Standard__Air__Broom_Fly::Handlers,

    // in and on tiles
    Seat__Handlers, Cushion__Handlers, Lounger__Handlers, Seated::Handlers,
    Bed__Handlers, Bathtub__Handlers, Shower__Handlers,
    Toilet__Handlers, Swing__Handlers, Armoire__Handlers, Coffin__Handlers, Tent__Handlers,
    Player__State__Special__Tile__Tourist_Train::Handlers, Player__State__Special__Tile__Instrument::Handlers,

    // on a ride
    Riding::Handlers, Steed__Handlers,
    Bicycle__Handlers, Motor__Handlers,

    // what is done in many postures comes last, after the ways out that each place adds
    Posture__Handlers, Slap__Handlers, Kiss__Handlers, Gesture__Handlers, Pose__Handlers, Fart__Handlers,
    Meal__Handlers, Breath__Handlers, Weapon__Handlers,
};
// clang-format on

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

bool decides(const std::vector<Player__Handlers::Hook<Player__Handlers::Rule>>& Rules) {
    return std::ranges::any_of(Rules, [](const auto& rule) { return rule.states(ply().state) && rule.call(); });
}

}  // namespace

void Self::Init() {
    handlers = {};
    for (const auto family : families) family(handlers);
    Special::Handlers(handlers);
}

void Self::_Update() {
    Keys::Move_Combo__Update();
    const auto live = [] { return ply().state; };
    const Block block = parts[live()].block;
    for (int step = 1; step <= 3; ++step) {
        const auto [in, at] = parts[live()];
        if (in != block || at != step) continue;
        ply().Look__Update();
        if (const int next = ply().State__Due(); next >= 0) _Set(next);
        else if (const auto run = handlers.runs[live()]) run();
    }
}

bool Self::Term__Input() { return decides(handlers.inputs); }
bool Self::Term__Renew() { return decides(handlers.renewals); }

void Self::_Set(int S) {
    for (const auto& [states, leave] : handlers.leaves)
        if (states(ply().state) && !states(S)) leave();
    ply().Enter(S);
    if (S != _id.jump.standard) now()._jump.is_Client_Start = false;
    if (!flying(S)) mag->sound->Fly.Stop();
}

void Self::To(int S, int Int) {
    if (!term.Standard(S)) return;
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
