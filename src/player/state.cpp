#include "audio/sound_manager.h"
#include "character/looks/looks.h"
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

using Self = Player__State;

namespace {

// All families of states, in any order: no two of them answer the keys of one state.
// clang-format off
using Family = void(Player__Handlers&);
constexpr Family* families[] = {
    // the keys, in player/input/
    On_Spot::Handlers, Under_Way::Handlers, In_Air::Handlers, In_Water::Handlers,

    Stand::Handlers, Squat::Handlers, Go::Handlers,
    Air::Handlers, Jump::Handlers, Swim::Handlers, Posture__Handlers,

    // with the hands
    Act::Handlers, Held::Handlers, Radish__Handlers, Linked::Handlers,

    // with a thing of the world
    Throw::Handlers,

    // with what they hold
    Offering__Handlers, Umbrella__Handlers, Housework__Handlers, Kendama__Handlers, Gadget__Handlers,

    // on stairs and walls, and afloat
    Stairs::Handlers, Climb::Handlers, Ladder::Handlers, Wall::Handlers,
    Air::Press_Down__Handlers, Air::Float__Handlers, Player__State__Standard__Air__Broom_Fly::Handlers,

    // in and on tiles
    Seat__Handlers, Cushion__Handlers, Lounger__Handlers,
    Bed__Handlers, Bathtub__Handlers, Shower__Handlers,
    Toilet__Handlers, Swing__Handlers, Armoire__Handlers, Coffin__Handlers, Tent__Handlers,
    Player__State__Special__Tile__Tourist_Train::Handlers, Player__State__Special__Tile__Instrument::Handlers,

    // on a ride
    Ride::Handlers, Steed__Handlers,
    Bicycle__Handlers, Motor__Handlers,
};
// What is done alike in many postures. Its keys are asked after those of the posture, which lead out of it; and after
// what only one who sits can do.
constexpr Family* activities[] = {
    Seated::Handlers,
    Slap__Handlers, Kiss__Handlers, Gesture__Handlers, Pose__Handlers, Fart__Handlers,
    Meal__Handlers, Breath__Handlers, Weapon__Handlers,
};
// clang-format on

Player__Handlers handlers;

const States flying = under(_id.dash, _id.dash_Slide, _id.fly);  // their sound goes on from one to the other
const States covered = under(_id.cover.ears);

bool Decide(const auto& Rules) {
    return std::ranges::any_of(Rules, [](const auto& rule) { return rule.states(ply().state) && rule.call(); });
}

}  // namespace

void Self::Init() {
    handlers = {};
    for (Family* family : families) family(handlers);
    for (Family* activity : activities) activity(handlers);
    Special::Handlers(handlers);
}

void Self::_Update() {
    Keys::Move_Combo__Update();
    ply().Look__Update();
    if (const int next = ply().State__Due(); next >= 0) _Set(next);
    else if (const auto run = handlers.runs[ply().state]) run();
}

bool Self::Term__Shown() { return Sprite__Step() >= look_of(ply().state).steps; }
bool Self::Try_Input_Rules() { return Decide(handlers.inputs); }
bool Self::Try_Renewal_Rules() { return Decide(handlers.renewals); }

void Self::_Set(int S) {
    for (const auto& [states, leave] : handlers.leaves)
        if (states(ply().state) && !states(S)) leave();
    const bool heard = !covered(ply().state), hears = !covered(S);
    ply().Enter(S);
    if (S != _id.jump.standard) now()._jump.is_Client_Start = false;
    if (!flying(S)) mag->sound->Fly.Stop();
    if (hears != heard) Gesture::Hear(hears);  // only now: the world's sounds ask for his state
}

void Self::_Reset() {
    if (term.common.Carry(ply().state)) Stand::Idle__Carry();
    else Stand::Idle__Standard();
    ply().Root__Reset();
    mag->camera->Position__Start(Camera__Manager::_position.standard);
    mag->graphic->Reset__Now();
}
