/*
 * Turns the player's keys and touches into immediate changes of direction and speed, then hands
 * over to the rules that change state. _Update does this in a fixed order: cut the jump, turn,
 * stop, then ask the standard rules and, if they decline, the special ones. The platform checks
 * recognise a double press of down, or down with jump, with the help of timers that
 * Move_Combo__Update runs down. The touch checks tell whether a finger counts for the world and on
 * which side of the player it lies.
 */
#include "player/player_input.h"

#include "audio/sound_manager.h"
#include "core/converter_position.h"
#include "core/main.h"
#include "core/state_ids.h"
#include "player/input_standard.h"
#include "player/state_tile.h"
#include "progress/player_guide.h"
#include "render/camera_manager.h"
#include "ui/gameplay.h"
#include "ui/gameplay_parts.h"
#include "world/tile_manager.h"

using Self = Player__Input;

namespace {

constexpr auto& ground = term.standard.ground._static;
constexpr auto& go = term.standard.ground.dynamic;
constexpr auto& fly = term.standard.air;
constexpr auto& act = term.standard.action.hand;
constexpr auto& chain = act.hand_In_Hand;
constexpr auto& held = term.standard.action.handheld;
constexpr auto& ride = term.special.objects.animal;
constexpr auto& tile = term.special.tile;

// States in which a direction key turns him and letting go stops him at once. A state left out of
// both lists keeps its direction and speed here, apart from the cases that _Update names itself.
const States turns = under(ground.Idle, ground.squat.Idle, ground.squat.Action, ground.squat.Fart, ground.Look_Up,
                           ground.Down, go.Run, term.standard.interact.climb.front.Movable, fly.Jump, fly.Fly,
                           fly.Press_Down, fly.Tumble, fly.Umberlla__Float, _id.swim.idle, _id.tread_Water, act.Action,
                           act.Action__Carry, chain.Front__Idle, chain.Front__Run, chain.Front__Jump__Standard,
                           chain.Front__Fly, act.Slap__Exert__Ready, act.Clapping, act.Together__Fist__Action,
                           held.Smell_Flower, held.Torch, held.Drink__Ready, held.Drink__Action,
                           held.Blow_Bubble__Action_And_End, held.Whistle__Action_And_End, held.Lamp, held.Slash__Ready,
                           held.Slash__End, held.Gun_Shoot__End, _id._throw.charge);
// In and on tiles, in the water on a ride.
const States turns_Special = under(
    term.special.handheld.Tv_Remote__Stay, _id.trumpet, ride.pig.Swim, ride.sheep.Swim, ride.horse.Swim, ride.cow.Swim,
    ride.deer.Swim, ride.alpaca.Swim, tile.sit.front.Idle, tile.sit.front.Action, tile.sit.front.Clapping,
    tile.sit.front.Smell_Flower, tile.sit.front.Drink__Ready__Front, tile.sit.front.Whistle, _id.kneel.idle.standard,
    tile.kneel.Clapping, tile.kneel.Together__Fist__Action, tile.kneel.Together__Palm__Action,
    tile.kneel.Blow_Bubble__Action, tile.kneel.Blow_Bubble__End, tile.kneel.Whistle, tile.other.Defecate__Front__Idle,
    _id.defecate.front.piss, _id.defecate.front.action, tile.bath.bathtub.Down__Idle,
    tile.bath.bathtub.Down__Splash_Water__Standard, tile.bath.bathtub.Stand__Idle, tile.bath.shower.Standard__Idle,
    tile.sleep.front.Side__Idle, tile.instrument.Piano__Front);

// What else a turn does. True: nothing more is asked in this frame.
bool Turned() {
    using Instrument = Player__State__Special__Tile__Instrument;
    // Already the new direction, since _Update turns the player before it asks.
    const int facing = Self::phy().direction;
    if (tile.kneel.Kneel(Self::ply().state)) {
        // A kneeling player without a temple block on that side ends here; the train and the
        // remote are not asked.
        if (!Instrument::Term__Temple_Block(facing)) return false;
        Instrument::Temple_Block(facing);
        mag->sound->Sit();
        return true;
    }
    if (Player__State__Special__Tile__Tourist_Train::Term_Ready()) {
        // The arrow is flipped and moved over to the side that he now faces.
        Self::ScaleSetX(Self::ply().arrow_Pivot, static_cast<float>(facing));
        Self::PosSetX(Self::ply().arrow_Pivot, static_cast<float>(Self::TPS(facing)));
    } else if (UI__Gameplay__Tool::Term__Tv_Remote()) {
        UI__Gameplay__Tv_Remote::Tile__Check();
    }
    return false;
}

}  // namespace

// Turning, stopping and a shorter jump come before the rules, so that they are felt in the same frame.
void Self::_Update() {
    if (::Main.state != _State.gameplay.active) return;
    Physics_Body& body = phy();
    // Kept from before the turn: it shows below whether he really turned, and the standard rules
    // get it too.
    const int before = body.direction;
    // Can only slow the rise, since the check demands a greater speed. With a limit of 100, a rise
    // of 250 becomes 100 and one of 80 is left alone.
    if (Term__Jump__To__Fall()) body.speed.y = air._jump.speed.input_Out;
    if (Term__Direction__Change__State()) {
        if (Term__Direction__Change()) {
            ply().Direction(hor());
            // Once he has turned in the air, letting go of the keys stops him there as well.
            now()._air.can_Speed_X_Stop = true;
        }
        // In these states he keeps his sideways speed without a key until can_Speed_X_Stop is set.
        // In the others speed ends with the key.
        const bool drifts = fly.Jump(ply().state) || fly.Tumble(ply().state) || Term__Slide__Air();
        if (body.speed.x != 0 && Term__Direction__Null() && !(drifts && !now()._air.can_Speed_X_Stop)) body.speed.x = 0;
        // If the turn has used up the frame, the rules below are not asked.
        if (body.direction != before && Turned()) return;
    }
    // A slide only turns him here: speed is kept and Turned() is not asked.
    if (ply().state == _id.slide && Term__Direction__Change()) ply().Direction(hor());
    // The special rules run only if the standard ones return false.
    Player__Input__Standard::Term(before) || Player__Input__Special::Term();
}

void Self::Move_Combo__Update() {
    // A timer may end a little below zero, so an open combo has to be tested with > 0.
    for (Combo* combo :
         {&move_Combo.run, &move_Combo.climb, &move_Combo.down, &move_Combo.stair.up, &move_Combo.stair.down})
        if (combo->timer > 0) combo->timer -= time_Delta;
}

bool Self::Term__Direction__Change__State() {
    return turns(ply().state) || turns_Special(ply().state) ||
           Player__State__Special__Tile__Tourist_Train::Term_Ready();
}
// The key was let go while he still rises faster than the limit. A jump marked is_Client_Start is
// left at its full speed.
bool Self::Term__Jump__To__Fall() {
    return phy().speed.y > air._jump.speed.input_Out && !keys().jump.keep && term.common.Jump(ply().state) &&
           !now()._jump.is_Client_Start;
}
bool Self::Term__Slide__Air() { return ply().state == _id.slide && !phy().contact.bottom; }

// Needs two presses on the ground. The first starts the timer; a second before it runs out asks to
// drop and clears it, so a third press counts as a first again. A press in the air clears it too.
// With a time of 0.3, a second press after 0.2 finds 0.1 left and counts.
bool Self::Term__Platform__Down__Down() {
    if (!keys()._down.start) return false;
    float& timer = move_Combo.down.timer;
    const bool second = timer > 0 && phy().contact.bottom;
    timer = second || !phy().contact.bottom ? 0 : move_Combo._time.down;
    return second && Term__Platform__Down_();
}
// Without a timer: down may have been held for long, but jump must be pressed in this very frame.
bool Self::Term__Platform__Down__Jump() {
    return phy().contact.bottom && keys()._down.keep && keys().jump.start && Term__Platform__Down_();
}
bool Self::Term__Platform__Down_() {
    if (!Player__Physics::Term__Platform__Down_()) return false;
    // Asked only when the drop is allowed. The || is there for its order: the cloud's guide is
    // asked only if the tree's returns false, and the result is not used.
    Player__Guide__Tile__Nature::Term__Tree__Platform_Down__Unlock() ||
        Player__Guide__Tile__Nature::Term__Cloud__Platform_Down__Unlock();
    return true;
}

// A finger on the UI blocks touches in the world. While is_Tile_Change is set, the greatest zoom
// and the shovel block them too.
bool Self::Term__Touch() {
    return keys()._touch.number > 0 && !keys()._touch.touch_UI &&
           !(ply().is_Tile_Change && (mag->camera->Term__Zoom__Max() || UI__Gameplay::Term__Shovel()));
}
// Touch is written only for a finger that went down in this frame. It is also written when the
// answer is false because the place lies above or below the world.
bool Self::Term__Touch__Start(int Input_Touch_Id, Touched& Touch) {
    const auto& finger = keys()._touch.fingers[Input_Touch_Id];
    if (!finger.start) return false;
    Touch = {Input_Touch_Id, Converter__Position::Input__To__World(finger.position),
             Converter__Position::Input__To__Tile_World(finger.position)};
    return mag->tile->Inside__Y(Touch.tile_World.y);
}
// Relative to the way he faces: positive is in front. At x 100 and facing left, a touch at 80
// gives -20 * -1 = 20, so positive. A touch at his own x counts as in front.
int Self::Touch__Direction__Face(Vec2 Ply_Pos, Vec2 Touch_Pos) {
    return (Touch_Pos.x - Ply_Pos.x) * static_cast<float>(phy().direction) < 0 ? negative : positive;
}
// Measured from the middle of the collider, not from the position itself.
bool Self::Term__Touch__Player(Vec2 Pos_Touch) {
    return Position_Inside_Range(Pos_Touch, phy().position.world + phy().collider.middle, _touch.player_Range * 0.5f);
}
static float beside(const Self::Touched& Touch) {
    return Self::keys()._touch.fingers[Touch.id].position.x;
}
// Compares the finger's input position, not its place in the world, so the width of the strip does
// not depend on the world's scale. A touch exactly at the player's x has no side and is refused.
bool Self::Term__Touch__Side(const Touched& Touch) {
    return Touch.world.x != phy().position.world.x && std::abs(beside(Touch)) <= _touch.side.input_Position_Offset_X;
}
// An input x of 0 passes whichever way he faces.
bool Self::Term__Touch__Side__Direction(const Touched& Touch) {
    return Term__Touch__Side(Touch) && beside(Touch) * static_cast<float>(phy().direction) >= 0;
}
