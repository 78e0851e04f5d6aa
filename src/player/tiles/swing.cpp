/*
 * Drives a player who sits on a swing or a rocking horse. Pushes raise the speed in now()._swing;
 * Update lets it sink, holds it up while the action key is kept down, and sends it on. When he
 * leaves, Let_Go hands the motion over to the tile, or clears the tile if the speed is 0. One set
 * of handlers serves both rides, and toy() picks the constants by ply().state.
 */
#include "character/looks/swing.h"

#include "net/guest/messages.h"
#include "player/names.h"
#include "player/tiles/other.h"
#include "progress/explore_manager.h"
#include "progress/player_guide.h"
#include "render/view/graphic_manager.h"
#include "world/tiles/ids.h"

// On a swing or a rocking horse: pushing, and getting off.
using Self = Player__State__Special__Tile__Other;

namespace {

struct Toy {
    int height, block_State, hint, goal;
    decltype(messages::swing_Speed) speed;
    decltype(messages::swing_Left) left;
};
constexpr Toy swing{.height = Special::raised.swing,
                    .block_State = Block__State::_id.swing,
                    .hint = _Guide.id.tile.park.swing.swing,
                    .goal = _Explore._id.tile.park.swing.action,
                    .speed = messages::swing_Speed,
                    .left = messages::swing_Left};
constexpr Toy horse{.height = Special::raised.rocking_Horse,
                    .block_State = Block__State::_id.rocking_Horse,
                    .hint = _Guide.id.tile.shop.toy.rocking_Horse.rocking,
                    .goal = _Explore._id.tile.shop.toy.rocking_Horse.action,
                    .speed = messages::rocking_Horse_Speed,
                    .left = messages::rocking_Horse_Left};

bool rocks() { return ply().state == _id.rocking_Horse; }
// Any state but rocking_Horse yields the swing, so ask this while he still rides.
const Toy& toy() { return rocks() ? horse : swing; }

bool Term__Push() {
    return keys().action.start || (rocks() && Keys::Term__Direction__Start()) || Keys::Term__Touches__Player();
}

// A horse at rest rocks backwards first for who leans back.
void Push() {
    auto& ride = now()._swing;
    const auto& kind = Swinging::Kind(ply());
    if (ride.speed == 0) {
        // The first push starts one above kind.min; later ones add kind.add up to kind.max. With
        // add 2 and max 9, a speed of 8 becomes 9, not 10.
        ride.speed = kind.min + 1;
        ride.position = rocks() && Keys::Term__Direction__Opposite__Start() ? 10 : 1;
    } else {
        ride.speed = std::min(ride.speed + kind.add, kind.max);
    }
    Player__Guide::Count(toy().hint);
    mag->explore->Reach(toy().goal);
}

void Update() {
    constexpr float brake = 4;
    // A reference, so what Push writes to now()._swing counts in the lines after it and is sent in
    // the same update.
    float& speed = now()._swing.speed;
    const auto& kind = Swinging::Kind(ply());
    const bool held = keys().action.keep;
    if (held) Swinging::Slow(ply(), kind.held, 0.5f);
    else Swinging::Slow(ply(), kind.min, rocks() && keys()._up.keep ? brake : 1);
    if (Term__Push()) Push();
    // Lifts a slow ride to kind.held and no further. With held 5, add 2 and a frame time of 0.5,
    // 4.5 becomes 5.
    if (held && speed < kind.held) speed = std::min(speed + kind.add * frame_time(), kind.held);
    send(toy().speed, speed);
}

// Who climbs down stops it first.
bool Try_Leave() {
    // A speed of 0 makes Let_Go clear the tile instead of leaving it in motion.
    if (keys()._down.start) now()._swing.speed = 0;
    return Special::Try_Leave(toy().height);
}

bool Fall__If_Gone() {
    const bool faces_Right = in(_Tile::id.shop.toy.rocking_Horse, Special::Tile_Id());
    const bool turned = rocks() && faces_Right != (phy().direction == Constants::right);
    return Special::Fall__Unless(Swinging::Term__Tile(ply()) && !turned);
}

// The toy swings on, empty.
void Let_Go() {
    // Without the toy's tile there is nothing to hand the motion to, so nothing is written or
    // sent.
    if (!Swinging::Term__Tile(ply())) return;
    const auto [x, y, d] = Swinging::Tile(ply());
    const auto [step, speed, position] = now()._swing;
    if (speed > 0) {
        // Step and position go along, so that the tile carries on from where he let go.
        mag->tile->State__Edit(x, y, d) = {.id = toy().block_State, .step = step, .timer = position, .speed = speed};
        send(toy().left, Spot(x, y), d, position, speed);
    } else {
        Block__State::Tile__Clear(x, y, d);
        send(messages::tile_Step, Spot(x, y), d, 0);
    }
    mag->graphic->Change__Now(x, y);
}

}  // namespace

void Self::Swing() {
    State::_Set(_id.swing);
    Special::Idle();
}

void Self::Rocking_Horse() {
    State::_Set(_id.rocking_Horse);
    Special::Idle();
}

void Swing__Handlers(Player__Handlers& on) {
    const States both = under(_id.swing, _id.rocking_Horse);
    on(both, Update);
    on.input(both, Try_Leave);
    on.renew(both, Fall__If_Gone);
    on.leave(both, Let_Go);
}
