#include "character/states/rules.h"

#include "audio/sound_manager.h"
#include "character/manager.h"
#include "core/manager.h"
#include "net/protocol/effects.h"
#include "render/effects/manager.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"
#include "world/physics/manager.h"

using Self = Character__Physics;

using namespace asked;

namespace {

const States slope = under(go.Run, go.Brake, go.Slide, fly.Among_Us__Float, fly.Broom_Fly);
const States slope_Player = under(chain.Back__Idle, chain.Run);
const States slope_Guest = under(chain.Middle__Idle, chain.Middle__Shake, chain.Middle__Run, chain.Back__Idle,
                                 chain.Back__Shake, chain.Back__Run);
// A deer leaps down.
const States slope_Ride =
    under(ride.pig.Walk, ride.pig.Run, ride.sheep.Walk, ride.sheep.Run, ride.horse.Trot, ride.horse.Gallop,
          ride.cow.Walk, ride.cow.Run, ride.alpaca.Walk, ride.alpaca.Run, drive.bicycle.Normal, drive.bicycle.Lean,
          drive.bicycle.Brake, drive.motorcycle.Brake, drive.motorcycle.Operate, drive.car.Brake, drive.car.Operate);

const States conveyor =
    under(stand.Idle, stand.Stun__Standard, stand.Pick, _id.squat, stand.Look_Up, stand.Down, go.Run, go.Dash, go.Brake,
          go.Slide, fly.Press_Down__End, act.Action, act.Action__Carry, act.Eat, act.Greet, chain.Greet, chain.Ground,
          act.Kiss, act.Air_Kiss, act.Slap, act.Clapping, act.Rock_Paper_Scissors, act.Gesture, act.Posture,
          act.Together, act.Cover, act.Fart, held.Give, held.Smell_Flower, held.Torch, held.Radish__Feed__Idle,
          held.Eat, held.Drink, held.Sneeze, held.Umberlla__Ground, held.Shoe, held.Broom_Sweep, held.Watering,
          held.Plunger__Standard, held.Blow_Bubble, held.Whistle, held.Lamp, held.Slash, held.Gun_Shoot, held.Kendama,
          held.Japanese_Reign_Title, _id._throw);
const States conveyor_Vertical = under(conveyor, _id.tv_Remote, _id.trumpet);
// Rides are carried sideways, but not up and down.
const States conveyor_Horizontal =
    under(conveyor_Vertical, ride.Ground__To__Fall - ride.Deer, drive.bicycle.Idle, drive.bicycle.Normal,
          drive.bicycle.Lean, drive.bicycle.Brake, drive.motorcycle.Idle__Ground, drive.motorcycle.Brake,
          drive.motorcycle.Operate, drive.car.Idle__Ground, drive.car.Brake, drive.car.Operate);

const States not_Slowed =
    under(go.Dash, go.Dash_Slide, go.Slide, term.standard.interact.Stair__Run, climb.Move, fly.Fly, fly.Press_Down,
          fly.Broom_Fly__Move, term.Standard__Swim, chain.Fly, under(ride.Swim, ride.Jump) - ride.Deer - ride.Alpaca,
          drive.motorcycle.Turbo, drive.car.Operate__Turbo);

const States blinking = under(
    stand.Idle__Standard, stand.Idle__Carry, stand.Pick, stand.Look_Up__Standard, stand.Look_Up__Carry,
    stand.Look_Up__Throw_Charge, stand.squat.Idle__Standard, stand.squat.Pull__Radish__Ready,
    stand.squat.Pull__Radish__Action__1, stand.squat.Pull__Radish__Action__4, stand.squat.Pull__Radish__End,
    stand.squat.Kneel_Give, go.Run, go.Dash, go.Brake, go.Slide, term.standard.interact.Stair__Down, climb.side.Idle,
    climb.side.Move, climb.side.Summit, climb.side.Action, climb.side.Slap__Exert__Ready, climb.side.Slap__Exert__End,
    climb.side.Slash, climb.side.Gun_Shoot, fly.Jump, fly.Fly, fly.Press_Down__End, fly.Umberlla__Float, _id.plunge,
    _id.swim, _id.tread_Water, act.Action__Standard, act.Action__Carry, act.Greet, act.Hand_In_Hand,
    act.Slap__Exert__Ready, act.Slap__Exert__End, act.Clapping, act.Rock_Paper_Scissors, act.Gesture, act.Posture,
    act.Together, act.Cover__Mouth, act.Cover__Eyes, act.Cover__Right_Eye, held.Give, held.Radish__Feed,
    held.Eat__Hot_Cross_Bun__Idle, held.Eat__Hot_Cross_Bun__Action, held.Eat__Hot_Cross_Bun__End,
    held.Eat__Gingerbread_Man__Idle, held.Eat__Gingerbread_Man__Action, held.Eat__Gingerbread_Man__End,
    held.Broom_Sweep__Action, held.Broom_Sweep__Idle, held.Umberlla__Up, held.Watering, held.Plunger__Standard,
    held.Lamp, held.Slash, held.Gun_Shoot, held.Kendama, held.Japanese_Reign_Title, _id._throw.charge);
const States blinking_Special =
    under(seat.sit.side.Idle__Standard, seat.sit.side.Action, seat.sit.side.Japanese_Reign_Title,
          seat.sit.front.Idle__Standard, seat.sit.front.Action, seat.sit.front.Japanese_Reign_Title,
          seat.kneel.Idle__Standard, seat.kneel.Action, seat.kneel.Japanese_Reign_Title, seat.recline.Side__Idle,
          seat.recline.Front__Idle, seat.sleep.front.Focus, seat.other.Defecate__Side__Idle__Standard,
          seat.other.Defecate__Side__Tissue__Get, seat.other.Defecate__Front__Idle__Standard,
          seat.other.Defecate__Front__Tissue__Get, seat.bath.bathtub.Down__Idle, seat.bath.bathtub.Down__Lie,
          seat.bath.bathtub.Down__Switch, seat.bath.bathtub.Splash_Water__Action,
          seat.bath.bathtub.Stand__Idle__Standard, seat.bath.bathtub.Stand__Switch, seat.bath.bathtub.Stand__Look_Up,
          seat.bath.shower.Slap__Exert__Ready, seat.bath.shower.Slap__Exert__End, seat.other.Tent__Small__Head,
          seat.other.Tent__Middle__Head__Idle, seat.other.Swing, seat.other.Tourist_Train__Standard,
          seat.instrument.Piano__Side__Hand_Down, from_to(_id.pig, _id.car), _id.tv_Remote, _id.trumpet.idle);

constexpr auto& timeing = Physics_Ids::_timeing;

}  // namespace

// A dash that still rises lets go of the slope that it runs up.
bool Self::Term__Slope__Dash_(const Physics& Phy) {
    if (Phy.speed.add.y <= 0) return true;
    return Phy.slope.right.contact ? Phy.speed.add.x <= 0 : !Phy.slope.left.contact || Phy.speed.add.x >= 0;
}
bool Self::Term__Slope__Standard(const Physics& Phy, int S) {
    return slope(S) || (go.Dash(S) && Term__Slope__Dash_(Phy));
}
bool Self::Term__Slope__Standard__Player(int S) { return slope_Player(S); }
bool Self::Term__Slope__Standard__Guest(int S) { return slope_Guest(S); }
bool Self::Term__Slope__Special(int S) { return slope_Ride(S); }
bool Self::Term__Conveyor__State__Horizontal(int S) { return conveyor_Horizontal(S); }
bool Self::Term__Conveyor__State__Vertical(int S) { return conveyor_Vertical(S); }

void Self::Prev__Interact__Liquid(Physics& Phy, int S) {
    Physics__Liquid::Check(Phy, timeing.prev);
    Physics__Liquid::Contact(Phy);
    if (Term__Prev__Interact__Liquid(Phy, S)) Physics__Liquid::Speed__Offset(Phy);
}
bool Self::Term__Prev__Interact__Liquid(const Physics& Phy, int S) {
    return !not_Slowed(S) && !Phy.interact.conveyor.contact;
}

void Self::Liquid__Splash__Across(const Physics& Phy) {
    constexpr auto& feet = Physics_Ids::tile.middle.bottom.lower;
    const float before = Phy.position._world.prev.y + Phy.collider.pivot.y,
                now = Phy.position.world.y + Phy.collider.pivot.y;
    const auto across = [&](int when, int type) {
        const auto cells = Phy.tiles[when][feet].list;
        if (!cells.size()) return;
        const float surface = MyExtension::TPS(cells[0].y + 1);
        const bool down = when == timeing.new_;
        const float high = down ? before : now, low = down ? now : before;
        if (high != low && high >= surface && low <= surface) Liquid__Splash__Across_(Phy, surface, type);
    };
    int type = 0;
    if (Physics__Liquid::Term__In(Phy, type)) across(timeing.new_, type);
    else if (Physics__Liquid::Term__Out(Phy, type)) across(timeing.prev, type);
}

void Self::Liquid__Splash__Across_(const Physics& Phy, float Y, int Liquid_Type) {
    constexpr int splash = Effect__Manager::_id.liquid.splash_Middle;
    const Vec2 at{Phy.position.world.x, Y};
    mag->effect->Set__Type(splash, at, Liquid_Type, 0);
    const bool lava = Liquid_Type == Physics_Ids::_interact.liquid.type.lava;
    if (lava) mag->sound->Lava__In();
    else mag->sound->Water__In();
    send(messages::effect, splash, at, 0, Liquid_Type);
    send(messages::sound_At, lava ? _Sound::_id.se.lava_In : _Sound::_id.se.water_In, at,
         Sound__Manager::display_Offset);
}

void Character__Effect::End(Effect& Eff, int I) {
    int& running = Eff.array[I].list_Id;
    if (running >= 0) mag->effect->End__Check(running);
    running = -1;
}

bool Character__Effect::Liquid__Update(Effect& Eff, const Physics& Phy, int S, bool Player) {
    using Ids = Physics_Ids;
    bool water = false, lava = false;
    const Vec2 cell = Physics__Manager::Position_Offset_Tile(Phy, Phy.collider.middle);
    if (mag->tile->Inside__Y(cell.y))
        for (int d = 0; d < _Tile::depth.collider; ++d) {
            const int id = mag->tile->Origin_Id(cell, d);
            if (!Tile__Term::Interact__Liquid(id)) continue;
            water = Tile__Term::Interact__Water(id);
            lava = !water && Tile__Term::Interact__Lava(id);
            break;
        }

    const auto change = [&](bool& was, bool is, const Sound_Call& inside) {
        if (was == is) return;
        was = is;
        if (is) {
            Eff.array[0] = {{0, _liquid.bubble.interval}, Eff.array[0].list_Id};
            Eff.array[1] = {{0, _liquid.lava.interval}, Eff.array[1].list_Id};
        }
        if (!Player) return;
        if (is) inside();
        else inside.Stop();
    };
    change(Eff.liquid.water, water, mag->sound->Water__Inside);
    change(Eff.liquid.lava, lava, mag->sound->Lava__Inside);
    if ((!water && !lava) || term.Invisible(S)) return water || lava;

    const auto due = [&](std::size_t slot) {
        return Timers::Term_Timer(Eff.array[slot].timer, Eff.array[slot].time, true);
    };
    constexpr auto& id = Effect__Manager::_id.liquid;
    if (due(0))
        mag->effect->Set__Type(id.bubble, Physics__Manager::Position_Offset(Phy, _liquid.bubble.position),
                               water ? Ids::_interact.liquid.type.water : Ids::_interact.liquid.type.lava, 0);
    if (lava && due(1)) {
        const auto [pivot, radius] = _liquid.lava.position;
        const Vec2 astray{Arithmetic::Random_Range_Offset(0, radius.x), Arithmetic::Random_Range_Offset(0, radius.y)};
        mag->effect->_Set(id.lava, Phy.position.world + pivot + astray, 0);
    }
    return true;
}

bool Character__State__Common::Term__Blink(int S) { return blinking(S) || blinking_Special(S); }
bool Character__State__Common::Term__Blink__Shower(int S, int Toggle) {
    return seat.bath.shower.Standard(S) && Toggle == Constants::off;
}
void Character__State__Common::Move_Fast_Effect_Run(float& Timer, float Time_, const Physics_Body& Phy) {
    if (Timers::Term_Timer(Timer, Time_, true))
        mag->effect->_Set(Effect__Manager::_id.move_Smoke, Phy.position.world + Phy.collider.middle, 0);
}

bool Character__State__Standard__Swim::Term__Swim__Dash__Effect(const Physics_Body& Phy) {
    return mag->tile->Term__Tile__Liquid(Phy.position.world) &&
           (Phy.speed.y != 0 || Character__State__Standard__Ground__Dynamic::Term__Dash__Effect__Direction(Phy));
}
