#include "character/looks/swing.h"

#include "audio/sound.h"
#include "character/dressing/face.h"
#include "character/figure/head.h"
#include "character/looks/looks.h"
#include "character/poses/ids.h"
#include "core/manager.h"
#include "render/view/converter_position.h"
#include "render/view/graphic_manager.h"
#include "world/grid/term.h"
#include "world/tiles/ids.h"

namespace {

constexpr int steps = Block__State::Swinging::step_Max, half = steps / 2;

// How far it is out in a step: from 4 on the first side to -4 on the other.
int Swung(int Step) {
    const int out = std::min(Step % half, half - Step % half);
    return Step < half ? out : -out;
}

// Towards us the legs fly up and the head is bowed.
void Swing__Show(Actor& actor) {
    const int out = Swung(actor.__state._swing.step);
    actor.Image__Set(pose.swing[out > 1 ? 1 : out < -1 ? 2 : 0]);
    actor.image.pivot.at(actor.image.pivot.at() + Vec2{0, static_cast<float>(std::abs(out))});
    const auto head = out > 1 ? Character__Sprite__Head__Set::Front__Down : Character__Sprite__Head__Set::Front;
    head(actor.image, actor.dressing_Id, actor.state, actor.Depths(), actor.phy.direction,
         _Dressing::_face.eyes.state.standard);
}

void Rocking_Horse__Show(Actor& actor) {
    const float out = Swung(actor.__state._swing.step);
    actor.image.pivot.at({-0.5f + 0.2f * out, 3 + 0.4f * std::abs(out)});
    actor.Root__Angle(-5 * out);
}

void Refresh(Actor& actor) {
    auto& ride = actor.__state._swing;
    const int step = std::min(static_cast<int>(ride.position), steps - 1);
    if (std::exchange(ride.step, step) == step) return;
    look_of(actor.state).show(actor);
    if (step == 6 || step == 16) actor.Sound(_Sound::_id.se.swing);
    if (!Swinging::Term__Tile(actor)) return;
    const auto [x, y, d] = Swinging::Tile(actor);
    mag->tile->State__Edit(x, y, d).step = step;
    mag->graphic->Change__Now(x, y);
}

void Frame(Actor& actor) {
    auto& ride = actor.__state._swing;
    Timers::Add_Loop(ride.position, 0, steps, 1, ride.speed * frame_time());
    Refresh(actor);
    if (!actor.own) Swinging::Slow(actor, Swinging::Kind(actor).min);
}

}  // namespace

const Block__State::Swinging& Swinging::Kind(const Actor& actor) {
    return actor.state == _id.swing ? Block__State::_swing : Block__State::_rocking_Horse;
}

Tile__Manager::_Coord Swinging::Tile(const Actor& actor) {
    const Spot at = Converter__Position::World__To__Tile_World(actor.phy.position.world + Vec2{0, 1});
    const int kind =
        actor.state == _id.swing ? first_of(_Tile::id.park.swing) : first_of(_Tile::id.shop.toy.rocking_Horse);
    return {at.x, at.y, _Tile.tiles[kind].depth};
}

bool Swinging::Term__Tile(const Actor& actor) {
    const auto [x, y, d] = Tile(actor);
    const int id = mag->tile->Id_(x, y, d);
    return actor.state == _id.swing ? Tile__Term::Interact__Swing(id) : Tile__Term::Interact__Rocking_Horse(id);
}

void Swinging::Stop(Actor& actor) {
    actor.__state._swing = {};
    if (!Term__Tile(actor)) return;
    const auto [x, y, d] = Tile(actor);
    Block__State::Tile__Clear(x, y, d);
    mag->graphic->Change__Now(x, y);
}

// The swing only stops where it hangs straight.
void Swinging::Slow(Actor& actor, float Target, float Rate) {
    auto& ride = actor.__state._swing;
    const auto& kind = Kind(actor);
    if (ride.speed > Target) ride.speed = std::max(ride.speed - kind.decelerate * Rate * frame_time(), Target);
    if (ride.speed != kind.min || ride.step % half != 0) return;
    ride.speed = ride.position = 0;
    Refresh(actor);
}

void Swing__Looks(Looks& on) {
    on(_id.swing, {.enter = Swinging::Stop, .show = Swing__Show, .frame = Frame});
    on(_id.rocking_Horse, {.enter = Swinging::Stop, .show = Rocking_Horse__Show, .frame = Frame});
}
