/*
 * Decides from a character's state which forces act on it and whether its eyes blink, and makes
 * the splash when its feet pass a liquid's surface. Most questions are a lookup of S in constant
 * sets at the top; dashes and liquids also depend on the body's speed and contacts. For a splash,
 * one function works out whether and at what height the surface was crossed, and hands height and
 * liquid type to a second one, which shows it, plays it and sends it on. Nothing here remembers
 * anything between calls.
 */
#include "character/states/rules.h"

#include "audio/sound_manager.h"
#include "character/states/term.h"
#include "core/manager.h"
#include "net/protocol/effects.h"
#include "render/effects/manager.h"
#include "world/physics/manager.h"

using Self = Character__Physics;

using namespace asked;

namespace {

// Dashes are missing on purpose of this set: their answer depends on the motion too, so
// Term__Slope__Standard asks Term__Slope__Dash_ for them.
const States slope = under(_id.run, _id.brake, _id.slide, _id.among_Us__Float, _id.broom_Fly);
const States slope_Player = under(_id.hand_In_Hand.back.idle, chain.Run);
const States slope_Guest =
    under(_id.hand_In_Hand.middle.idle, _id.hand_In_Hand.middle.shake, _id.hand_In_Hand.middle.run,
          _id.hand_In_Hand.back.idle, _id.hand_In_Hand.back.shake, _id.hand_In_Hand.back.run);
// A deer leaps down.
const States slope_Ride =
    under(ride.pig.Walk, ride.pig.Run, ride.sheep.Walk, ride.sheep.Run, ride.horse.Trot, ride.horse.Gallop,
          ride.cow.Walk, ride.cow.Run, ride.alpaca.Walk, ride.alpaca.Run, drive.bicycle.Normal, drive.bicycle.Lean,
          drive.bicycle.Brake, drive.motorcycle.Brake, drive.motorcycle.Operate, drive.car.Brake, drive.car.Operate);

// The three conveyor sets are nested. A state entered here is carried up and down as well as
// sideways, one entered in conveyor_Vertical likewise, and one entered in conveyor_Horizontal
// sideways alone.
const States conveyor = under(
    _id.idle, _id.stun.standard, _id.pick, _id.squat, _id.look_Up, _id.down, _id.run, _id.dash, _id.brake, _id.slide,
    _id.press_Down.end, act.Action, _id.action.carry, _id.eat__Tile, _id.greet, _id.hand_In_Hand.greet, chain.Ground,
    _id.kiss, _id.air_Kiss, _id.slap, _id.clapping, _id.rock_Paper_Scissors, _id.gesture, _id.posture, _id.together,
    _id.cover, _id.fart, _id.give, _id.smell_Flower, _id.torch, held.Radish__Feed__Idle, _id.eat__Handheld, _id.drink,
    _id.sneeze, _id.umberlla, _id.shoe, _id.broom_Sweep, _id.watering, held.Plunger__Standard, _id.blow_Bubble,
    _id.whistle, _id.lamp, _id.slash, _id.gun_Shoot, _id.kendama, _id.japanese_Reign_Title, _id._throw);
const States conveyor_Vertical = under(conveyor, _id.tv_Remote, _id.trumpet);
// Rides are carried sideways, but not up and down.
const States conveyor_Horizontal =
    under(conveyor_Vertical, ride.Ground__To__Fall - _id.deer, drive.bicycle.Idle, drive.bicycle.Normal,
          drive.bicycle.Lean, drive.bicycle.Brake, drive.motorcycle.Idle__Ground, drive.motorcycle.Brake,
          drive.motorcycle.Operate, drive.car.Idle__Ground, drive.car.Brake, drive.car.Operate);

// Used negated, so a state that is missing here is slowed. The subtraction applies to the swimming
// and jumping rides alone, which leaves deer and alpaca slowed there.
const States not_Slowed =
    under(_id.dash, _id.dash_Slide, _id.slide, term.standard.interact.Stair__Run, climb.Move, _id.fly, _id.press_Down,
          _id.broom_Fly.move, term.Standard__Swim, chain.Fly, under(ride.Swim, ride.Jump) - _id.deer - _id.alpaca,
          drive.motorcycle.Turbo, drive.car.Operate__Turbo);

// Entries are often single steps of an action: of the radish pull, actions 1 and 4 are named, but
// not 2 or 3. A new state has to be covered by this set or the next one before its eyes blink.
const States blinking = under(
    _id.idle.standard.standard, _id.idle.carry, _id.pick, _id.look_Up.standard.standard, _id.look_Up.carry,
    _id.look_Up.throw_Charge, _id.squat.idle.standard, stand.squat.Pull__Radish__Ready,
    stand.squat.Pull__Radish__Action__1, stand.squat.Pull__Radish__Action__4, _id.squat.pull.radish.end,
    _id.squat.kneel_Give, _id.run, _id.dash, _id.brake, _id.slide, _id.stair.down, _id.climb.side.idle,
    _id.climb.side.move, _id.climb.side.summit, _id.climb.side.action, climb.side.Slap__Exert__Ready,
    climb.side.Slap__Exert__End, _id.climb.side.slash, _id.climb.side.gun_Shoot, _id.jump, _id.fly, _id.press_Down.end,
    _id.umberlla__Float, _id.plunge, _id.swim, _id.tread_Water, _id.action.standard, _id.action.carry, _id.greet,
    _id.hand_In_Hand, act.Slap__Exert__Ready, act.Slap__Exert__End, _id.clapping, _id.rock_Paper_Scissors, _id.gesture,
    _id.posture, _id.together, _id.cover.mouth, _id.cover.eyes, _id.cover.right_Eye, _id.give, _id.radish.feed,
    _id.eat__Handheld.hot_Cross_Bun.idle, _id.eat__Handheld.hot_Cross_Bun.action, _id.eat__Handheld.hot_Cross_Bun.end,
    _id.eat__Handheld.gingerbread_Man.idle, _id.eat__Handheld.gingerbread_Man.action,
    _id.eat__Handheld.gingerbread_Man.end, _id.broom_Sweep.action, _id.broom_Sweep.idle, held.Umberlla__Up,
    _id.watering, held.Plunger__Standard, _id.lamp, _id.slash, _id.gun_Shoot, _id.kendama, _id.japanese_Reign_Title,
    _id._throw.charge);
// Term__Blink accepts a state from either set, so it makes no difference to its answer which of
// the two a state is entered in.
const States blinking_Special = under(
    _id.sit.side.idle.standard, _id.sit.side.action, _id.sit.side.japanese_Reign_Title, _id.sit.front.idle.standard,
    _id.sit.front.action, _id.sit.front.japanese_Reign_Title, _id.kneel.idle.standard, _id.kneel.action,
    _id.kneel.japanese_Reign_Title, _id.recline.side.idle, _id.recline.front.idle, seat.sleep.front.Focus,
    _id.defecate.side.idle.standard, _id.defecate.side.tissue.get, _id.defecate.front.idle.standard,
    _id.defecate.front.tissue.get, _id.bathtub.down.idle, _id.bathtub.down.lie, _id.bathtub.down.switch_,
    seat.bath.bathtub.Splash_Water__Action, _id.bathtub.stand.idle.standard, _id.bathtub.stand.switch_,
    _id.bathtub.stand.look_Up, seat.bath.shower.Slap__Exert__Ready, seat.bath.shower.Slap__Exert__End,
    _id.tent.small.head, seat.other.Tent__Middle__Head__Idle, _id.swing, _id.tourist_Train.standard,
    seat.instrument.Piano__Side__Hand_Down, from_to(_id.pig, _id.car), _id.tv_Remote, _id.trumpet.idle);

constexpr auto& timing = Physics_Ids::_timeing;

}  // namespace

// A dash that still rises lets go of the slope that it runs up.
bool Self::Term__Slope__Dash_(const Physics& Phy) {
    // Without upward speed the dash holds on, whichever way it runs and whatever it touches.
    if (Phy.speed.add.y <= 0) return true;
    // Rising with add.x = 120 against a slope on the right gives 120 <= 0, false, and the dash
    // lets go; with add.x = -120 it stays. The left side mirrors this, and without a slope on
    // either side the answer is true. If both touch, the right one decides.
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

// Touching a conveyor switches the slowing off whatever the state is.
bool Self::Term__Prev__Interact__Liquid(const Physics& Phy, int S) {
    return !not_Slowed(S) && !Phy.interact.conveyor.contact;
}

void Self::Liquid__Splash__Across(const Physics& Phy) {
    constexpr auto& feet = Physics_Ids::tile.middle.bottom.lower;
    // Both heights are taken at the collider's pivot with the same offset, so their difference is
    // the body's own movement.
    const float before = Phy.position._world.prev.y + Phy.collider.pivot.y,
                now = Phy.position.world.y + Phy.collider.pivot.y;
    // Going in, the liquid is looked up in the new cells at the feet; coming out, in the previous
    // ones, where the feet still were in it. The surface is the upper edge of the first cell,
    // hence y + 1.
    const auto across = [&](int when, int type) {
        const auto cells = Phy.tiles[when][feet].list;
        if (!cells.size()) return;
        const float surface = MyExtension::TPS(cells[0].y + 1);
        const bool down = when == timing.new_;
        const float high = down ? before : now, low = down ? now : before;
        // With the surface at 32, falling in from 35 to 30 splashes. Rising into liquid from 30 to
        // 35 doesn't, because high is then 30 and below the surface. The test for inequality keeps
        // a body that rests exactly at the surface height from passing both comparisons.
        if (high != low && high >= surface && low <= surface) Liquid__Splash__Across_(Phy, surface, type);
    };
    // Entering is asked first, so a step that counts as both entering and leaving makes one
    // splash, with the type of the liquid entered.
    if (const auto into = Physics__Liquid::Term__In(Phy)) across(timing.new_, *into);
    else if (const auto from = Physics__Liquid::Term__Out(Phy)) across(timing.prev, *from);
}

void Self::Liquid__Splash__Across_(const Physics& Phy, float Y, int Liquid_Type) {
    constexpr int splash = Effect__Manager::_id.liquid.splash_Middle;
    // The splash sits at the height of the surface, not of the body, which may already be well
    // past it after a fast step.
    const Vec2 at{Phy.position.world.x, Y};
    mag->effect->Set__Type(splash, at, Liquid_Type, 0);
    const bool lava = Liquid_Type == Physics_Ids::_interact.liquid.type.lava;
    // Any type but lava sounds like water. The sound sent below is chosen by the same test; change
    // both together, or others hear something else.
    if (lava) mag->sound->Lava__In();
    else mag->sound->Water__In();
    send(messages::effect, splash, at, 0, Liquid_Type);
    send(messages::sound_At, lava ? _Sound::_id.se.lava_In : _Sound::_id.se.water_In, at,
         Sound__Manager::display_Offset);
}

bool Character__State__Common::Term__Blink(int S) { return blinking(S) || blinking_Special(S); }
// Needs the toggle besides the state, which Term__Blink isn't given: the same S blinks with it off
// and not with it on.
bool Character__State__Common::Term__Blink__Shower(int S, int Toggle) {
    return seat.bath.shower.Standard(S) && Toggle == Constants::off;
}
// Timer belongs to the caller and must be kept between calls, or the interval starts anew each
// time. _move_Fast holds the intervals for stairs and climbing.
void Character__State__Common::Move_Fast_Effect_Run(float& Timer, float Time_, const Physics_Body& Phy) {
    if (Timers::Term_Timer(Timer, Time_, true))
        mag->effect->_Set(Effect__Manager::_id.move_Smoke, Phy.position.world + Phy.collider.middle, 0);
}
