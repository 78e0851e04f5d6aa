/*
 * Answers from sets of state numbers whether a character follows a slope, is carried by a
 * conveyor, is slowed by liquid or blinks, and makes the splashes, bubbles, smoke and sounds
 * around it. A set is built once and then asked by calling it with a state. The splash code
 * compares where the feet were with where they are now, and hands what it shows to the network
 * passage too. The bubble code keeps its flags and timers in the Effect it is given, so a
 * character must bring the same one each frame.
 */
#include "character/state_rules.h"

#include "audio/sound_manager.h"
#include "character/character_manager.h"
#include "core/manager.h"
#include "net/passage.h"
#include "render/effect_manager.h"
#include "world/physics_manager.h"
#include "world/tile_manager.h"
#include "world/tile_term.h"

using Self = Character__Physics;

namespace {

// Short names for branches of term, bound as references so that the lists below stay readable;
// they hold nothing of their own.
constexpr auto& ground = term.standard.ground._static;
constexpr auto& moving = term.standard.ground.dynamic;
constexpr auto& air = term.standard.air;
constexpr auto& hand = term.standard.action.hand;
constexpr auto& chain = hand.hand_In_Hand;
constexpr auto& held = term.standard.action.handheld;
constexpr auto& animal = term.special.objects.animal;
constexpr auto& vehicle = term.special.objects.vehicle;
constexpr auto& tile = term.special.tile;

// Dash is missing here on purpose of the rule below: Term__Slope__Standard lets it in only while
// Term__Slope__Dash_ agrees.
const States slope = under(moving.Run, moving.Brake, moving.Slide, air.Among_Us__Float, air.Broom_Fly);
// In a chain the player's rule knows only the back place, while the guest's rule knows the middle
// one and the shakes as well.
const States slope_Player = under(chain.Back__Idle, chain.Run);
const States slope_Guest = under(chain.Middle__Idle, chain.Middle__Shake, chain.Middle__Run, chain.Back__Idle,
                                 chain.Back__Shake, chain.Back__Run);
// A deer leaps down.
const States slope_Ride = under(animal.pig.Walk, animal.pig.Run, animal.sheep.Walk, animal.sheep.Run, animal.horse.Trot,
                                animal.horse.Gallop, animal.cow.Walk, animal.cow.Run, animal.alpaca.Walk,
                                animal.alpaca.Run, vehicle.bicycle.Normal, vehicle.bicycle.Lean, vehicle.bicycle.Brake,
                                vehicle.motorcycle.Brake, vehicle.motorcycle.Operate, vehicle.car.Brake,
                                vehicle.car.Operate);

// The base of three nested sets: a state added here is carried sideways and up and down alike,
// since conveyor_Vertical takes in this set and conveyor_Horizontal takes in that one. The order
// of the three definitions must stay, as each reads the one before.
const States conveyor = under(
    ground.Idle, ground.Stun__Standard, ground.Pick, _id.squat, ground.Look_Up, ground.Down, moving.Run, moving.Dash,
    moving.Brake, moving.Slide, air.Press_Down__End, hand.Action, hand.Action__Carry, hand.Eat, hand.Greet, chain.Greet,
    chain.Ground, hand.Kiss, hand.Air_Kiss, hand.Slap, hand.Clapping, hand.Rock_Paper_Scissors, hand.Gesture,
    hand.Posture, hand.Together, hand.Cover, hand.Fart, held.Give, held.Smell_Flower, held.Torch,
    held.Radish__Feed__Idle, held.Eat, held.Drink, held.Sneeze, held.Umberlla__Ground, held.Shoe, held.Broom_Sweep,
    held.Watering, held.Plunger__Standard, held.Blow_Bubble, held.Whistle, held.Lamp, held.Slash, held.Gun_Shoot,
    held.Kendama, held.Japanese_Reign_Title, _id._throw);
const States conveyor_Vertical = under(conveyor, _id.tv_Remote, _id.trumpet);
// Rides are carried sideways, but not up and down.
const States conveyor_Horizontal = under(
    conveyor_Vertical, animal.pig.Ground__To__Fall, animal.sheep.Ground__To__Fall, animal.horse.Ground__To__Fall,
    animal.cow.Ground__To__Fall, animal.alpaca.Ground__To__Fall, vehicle.bicycle.Idle, vehicle.bicycle.Normal,
    vehicle.bicycle.Lean, vehicle.bicycle.Brake, vehicle.motorcycle.Idle__Ground, vehicle.motorcycle.Brake,
    vehicle.motorcycle.Operate, vehicle.car.Idle__Ground, vehicle.car.Brake, vehicle.car.Operate);

// States that keep their full speed in a liquid. Whatever is not listed is slowed, so a new fast
// state has to be added here to escape Speed__Offset.
const States not_Slowed = under(moving.Dash, moving.Dash_Slide, moving.Slide, term.standard.interact.Stair__Run,
                                term.standard.interact.climb.Move, air.Fly, air.Press_Down, air.Broom_Fly__Move,
                                term.Standard__Swim, chain.Fly, animal.pig.Swim, animal.pig.Jump, animal.sheep.Swim,
                                animal.sheep.Jump, animal.horse.Swim, animal.horse.Jump, animal.cow.Swim,
                                animal.cow.Jump, vehicle.motorcycle.Turbo, vehicle.car.Operate__Turbo);

// Finer entries than in conveyor: Idle__Standard and Idle__Carry are named one by one where
// conveyor takes the whole of ground.Idle. A new look therefore does not blink merely because it
// belongs to a group that is carried.
const States blinking = under(
    ground.Idle__Standard, ground.Idle__Carry, ground.Pick, ground.Look_Up__Standard, ground.Look_Up__Carry,
    ground.Look_Up__Throw_Charge, ground.squat.Idle__Standard, ground.squat.Pull__Radish__Ready,
    ground.squat.Pull__Radish__Action__1, ground.squat.Pull__Radish__Action__4, ground.squat.Pull__Radish__End,
    ground.squat.Kneel_Give, moving.Run, moving.Dash, moving.Brake, moving.Slide, term.standard.interact.Stair__Down,
    term.standard.interact.climb.side.Idle, term.standard.interact.climb.side.Move,
    term.standard.interact.climb.side.Summit, term.standard.interact.climb.side.Action,
    term.standard.interact.climb.side.Slap__Exert__Ready, term.standard.interact.climb.side.Slap__Exert__End,
    term.standard.interact.climb.side.Slash, term.standard.interact.climb.side.Gun_Shoot, air.Jump, air.Fly,
    air.Press_Down__End, air.Umberlla__Float, _id.plunge, _id.swim, _id.tread_Water, hand.Action__Standard,
    hand.Action__Carry, hand.Greet, hand.Hand_In_Hand, hand.Slap__Exert__Ready, hand.Slap__Exert__End, hand.Clapping,
    hand.Rock_Paper_Scissors, hand.Gesture, hand.Posture, hand.Together, hand.Cover__Mouth, hand.Cover__Eyes,
    hand.Cover__Right_Eye, held.Give, held.Radish__Feed, held.Eat__Hot_Cross_Bun__Idle, held.Eat__Hot_Cross_Bun__Action,
    held.Eat__Hot_Cross_Bun__End, held.Eat__Gingerbread_Man__Idle, held.Eat__Gingerbread_Man__Action,
    held.Eat__Gingerbread_Man__End, held.Broom_Sweep__Action, held.Broom_Sweep__Idle, held.Umberlla__Up, held.Watering,
    held.Plunger__Standard, held.Lamp, held.Slash, held.Gun_Shoot, held.Kendama, held.Japanese_Reign_Title,
    _id._throw.charge);
// Tiles, rides and items with a screen. The rides come in as a stretch of numbers from pig to car,
// so this entry leans on the order in Character__State__Id: a state put between those two would
// blink as well.
const States blinking_Special = under(
    tile.sit.side.Idle__Standard, tile.sit.side.Action, tile.sit.side.Japanese_Reign_Title,
    tile.sit.front.Idle__Standard, tile.sit.front.Action, tile.sit.front.Japanese_Reign_Title,
    tile.kneel.Idle__Standard, tile.kneel.Action, tile.kneel.Japanese_Reign_Title, tile.recline.Side__Idle,
    tile.recline.Front__Idle, tile.sleep.front.Focus, tile.other.Defecate__Side__Idle__Standard,
    tile.other.Defecate__Side__Tissue__Get, tile.other.Defecate__Front__Idle__Standard,
    tile.other.Defecate__Front__Tissue__Get, tile.bath.bathtub.Down__Idle, tile.bath.bathtub.Down__Lie,
    tile.bath.bathtub.Down__Switch, tile.bath.bathtub.Splash_Water__Action, tile.bath.bathtub.Stand__Idle__Standard,
    tile.bath.bathtub.Stand__Switch, tile.bath.bathtub.Stand__Look_Up, tile.bath.shower.Slap__Exert__Ready,
    tile.bath.shower.Slap__Exert__End, tile.other.Tent__Small__Head, tile.other.Tent__Middle__Head__Idle,
    tile.other.Swing, tile.other.Tourist_Train__Standard, tile.instrument.Piano__Side__Hand_Down,
    from_to(_id.pig, _id.car), _id.tv_Remote, _id.trumpet.idle);

constexpr auto& timeing = Physics_Ids::_timeing;

}  // namespace

// A dash that still rises lets go of the slope that it runs up.
bool Self::Term__Slope__Dash_(const Physics& Phy) {
    // Level or falling, the dash keeps to the slope. Rising, it depends on the side: with contact
    // on the right, add {3, 2} gives false and add {-3, 2} gives true; on the left it is the other
    // way round. With no contact the answer is true, and with both the right one decides.
    if (Phy.speed.add.y <= 0) return true;
    return Phy.slope.right.contact ? Phy.speed.add.x <= 0 : !Phy.slope.left.contact || Phy.speed.add.x >= 0;
}
bool Self::Term__Slope__Standard(const Physics& Phy, int S) {
    return slope(S) || (moving.Dash(S) && Term__Slope__Dash_(Phy));
}
bool Self::Term__Slope__Standard__Player(int S) { return slope_Player(S); }
bool Self::Term__Slope__Standard__Guest(int S) { return slope_Guest(S); }
bool Self::Term__Slope__Special(int S) { return slope_Ride(S); }
bool Self::Term__Conveyor__State__Standard(int S) { return conveyor(S); }
bool Self::Term__Conveyor__State__Horizontal(int S) { return conveyor_Horizontal(S); }
bool Self::Term__Conveyor__State__Vertical(int S) { return conveyor_Vertical(S); }

// Check and Contact run for every state, because others read what they find; only the change of
// speed depends on the state.
void Self::Prev__Interact__Liquid(Physics& Phy, int S) {
    Physics__Liquid::Check(Phy, timeing.prev);
    Physics__Liquid::Contact(Phy);
    if (Term__Prev__Interact__Liquid(Phy, S)) Physics__Liquid::Speed__Offset(Phy);
}
// A conveyor goes before the liquid: while it touches the character, the speed is left alone even
// in a state that would be slowed.
bool Self::Term__Prev__Interact__Liquid(const Physics& Phy, int S) {
    return !not_Slowed(S) && !Phy.interact.conveyor.contact;
}

// Makes a splash only when the feet pass through the surface between the last position and this
// one. Walking into a pool from the side below its surface changes the liquid but makes no splash.
void Self::Liquid__Splash__Across(const Physics& Phy) {
    constexpr auto& feet = Physics_Ids::tile.middle.bottom.lower;
    const float before = Phy.position._world.prev.y + Phy.collider.pivot.y,
                now = Phy.position.world.y + Phy.collider.pivot.y;
    // The surface is the upper edge of the first cell in the list, hence y + 1. With a surface at
    // 32, feet going from 33 to 31 splash on the way in, and 31 to 33 on the way out; 20 to 18
    // does not. Touching the edge counts, but feet that rest at 32 do not, thanks to before !=
    // now.
    const auto across = [&](int when, int type) {
        const auto cells = Phy.tiles[when][feet].list;
        if (!cells.size()) return;
        const auto surface = static_cast<float>(MyExtension::TPS(cells[0].y + 1));
        const bool down = when == timeing.new_;
        if (down ? before >= surface && now <= surface && before != now
                 : before <= surface && now >= surface && before != now)
            Liquid__Splash__Across_(Phy, surface, type);
    };
    int type = 0;
    // On the way in the liquid is among the new tiles, on the way out it is only among the
    // previous ones, so each case looks at its own list.
    if (Physics__Liquid::Term__In(Phy, type)) across(timeing.new_, type);
    else if (Physics__Liquid::Term__Out(Phy, type)) across(timeing.prev, type);
}

// Shows and sounds the splash here, then passes both on with the same position. Any type other
// than lava gets the sound of water.
void Self::Liquid__Splash__Across_(const Physics& Phy, float Y, int Liquid_Type) {
    constexpr int splash = Effect__Manager::_id.liquid.splash_Middle;
    const Vec2 at{Phy.position.world.x, Y};
    mag->effect->Set__Type(splash, at, Liquid_Type, 0);
    const bool lava = Liquid_Type == Physics_Ids::_interact.liquid.type.lava;
    lava ? mag->sound->Lava__In() : mag->sound->Water__In();
    // The order of the last two arguments differs from Set__Type above: here the type comes last.
    Network__Multiplayer__Passage::Effect(splash, at, 0, Liquid_Type);
    Network__Multiplayer__Passage::Sound(lava ? _Sound::_id.se.lava_In : _Sound::_id.se.water_In, at);
}

// Ids from 0 up are running effects. The slot goes back to -1 afterwards, so a second call ends
// nothing.
void Character__Effect::End(Effect& Eff, int I) {
    int& running = Eff.array[static_cast<std::size_t>(I)].list_Id;
    if (running >= 0) mag->effect->End__Check(running);
    running = -1;
}

// Looks up the liquid at the middle of the collider, starts and stops what belongs to it, and
// returns whether there is water or lava.
bool Character__Effect::Liquid__Update(Effect& Eff, const Physics& Phy, int S, bool Player) {
    using Ids = Physics_Ids;
    bool water = false, lava = false;
    const Vec2 cell = Physics__Manager::Position_Offset_Tile(Phy, Phy.collider.middle);
    // Outside the grid's height no tile is read; both flags stay false, and the character counts
    // as dry.
    if (mag->tile->Inside__Y(cell.y))
        for (int d = 0; d < _Tile::depth.collider; ++d) {
            const int id = mag->tile->Origin_Id(cell, d);
            // The first layer with a liquid decides and ends the search. Water is asked first, so
            // water and lava are never both true.
            if (!Tile__Term::Interact__Liquid(id)) continue;
            water = Tile__Term::Interact__Water(id), lava = !water && Tile__Term::Interact__Lava(id);
            break;
        }

    // Acts only when a flag changes, or the sound would be started anew each frame. Entering
    // either liquid restarts both timers but keeps list_Id, so an effect that still runs can be
    // ended later. The loop is heard for the player alone.
    const auto change = [&](bool& was, bool is, const Sound_Call& inside) {
        if (was == is) return;
        was = is;
        if (is)
            Eff.array[0] = {{0, _liquid.bubble.interval}, Eff.array[0].list_Id},
            Eff.array[1] = {{0, _liquid.lava.interval}, Eff.array[1].list_Id};
        if (Player) is ? inside() : inside.Stop();
    };
    change(Eff.liquid.water, water, mag->sound->Water__Inside);
    change(Eff.liquid.lava, lava, mag->sound->Lava__Inside);
    // Stands after the changes, so that an unseen character still gets its flags and sounds right
    // and merely gives off no bubbles.
    if ((!water && !lava) || term.Invisible(S)) return water || lava;

    const auto due = [&](std::size_t slot) {
        return Timers::Term_Timer(Eff.array[slot].timer, Eff.array[slot].time, true);
    };
    constexpr auto& id = Effect__Manager::_id.liquid;
    if (due(0))
        mag->effect->Set__Type(id.bubble, Physics__Manager::Position_Offset(Phy, _liquid.bubble.position),
                               water ? Ids::_interact.liquid.type.water : Ids::_interact.liquid.type.lava, 0);
    // Slot 1 is asked only in lava; in water its timer stands still. Each puff lands at a random
    // offset around the pivot, with separate reach in x and y.
    if (lava && due(1)) {
        const auto [pivot, radius] = _liquid.lava.position;
        mag->effect->_Set(
            id.lava,
            Phy.position.world + pivot +
                Vec2{Arithmetic::Random_Range_Offset(0, radius.x), Arithmetic::Random_Range_Offset(0, radius.y)},
            0);
    }
    return true;
}

bool Character__State__Common::Term__Blink(int S) { return blinking(S) || blinking_Special(S); }
// Apart from Term__Blink because the state alone does not settle it: the shower's switch has to be
// off too.
bool Character__State__Common::Term__Blink__Shower(int S, int Toggle) {
    return tile.bath.shower.Standard(S) && Toggle == Constants::off;
}
// Timer belongs to the caller and is changed here, so it has to last from one frame to the next.
void Character__State__Common::Move_Fast_Effect_Run(float& Timer, float Time_, const Physics_Body& Phy) {
    if (Timers::Term_Timer(Timer, Time_, true))
        mag->effect->_Set(Effect__Manager::_id.move_Smoke, Phy.position.world + Phy.collider.middle, 0);
}

// Needs liquid at the character's position, and then either some vertical speed or the direction
// test that the dash on the ground uses.
bool Character__State__Standard__Swim::Term__Swim__Dash__Effect(const Physics_Body& Phy) {
    return mag->tile->Term__Tile__Liquid(Phy.position.world) &&
           (Phy.speed.y != 0 || Character__State__Standard__Ground__Dynamic::Term__Dash__Effect__Direction(Phy));
}

// Behind who lets it go, a little to and fro.
Vec2 Character__State__Standard__Action__Hand::Fart__Action__Effect__Position(Vec2 Pos, int Dir) {
    // The leading :: reaches the object that shares its name with this class; without it the name
    // would mean the class itself.
    const Vec2 behind = ::Character__State__Standard__Action__Hand._fart.effect.position.standard;
    const float a = static_cast<float>(random_int(-2, 2)), b = static_cast<float>(random_int(-1, 2));
    // Dir mirrors the distance and its scatter together: if behind.x + a is -7, Dir 1 gives x - 7
    // and Dir -1 gives x + 7. The height is not mirrored. The point is returned because a second
    // call would roll another one.
    const Vec2 at{Pos.x + (behind.x + a) * static_cast<float>(Dir), Pos.y + behind.y + b};
    mag->effect->_Set(Effect__Manager::_id.fart.standard, at, Dir);
    mag->sound->Play(_Sound::_id.se.fart, at);
    return at;
}
