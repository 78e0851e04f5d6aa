/*
 * Applies the held direction and a released jump key straight to the body, then has the rules of
 * the current state asked. In each frame of active play the turn or stop comes first, then keys
 * pressed too early are raised again, then the rules run, and at last a touch may hit a soap
 * bubble. The rest serves those rules: timers for double taps, the drop through platforms, and
 * tests that tell where a finger lies in the world and on which side of the player.
 */
#include "player/input/input.h"

#include "audio/sound_manager.h"
#include "character/states/rules_air.h"
#include "core/main.h"
#include "core/state_ids.h"
#include "player/names.h"
#include "player/physics/physics.h"
#include "player/tiles/instrument.h"
#include "player/tiles/train.h"
#include "progress/player_guide.h"
#include "render/effects/manager.h"
#include "render/view/camera_manager.h"
#include "render/view/converter_position.h"
#include "ui/hud/gameplay.h"
#include "ui/hud/gameplay_parts.h"
#include "world/grid/manager.h"

using Self = Player__Input;

namespace {

// In these states the direction key turns him at once and letting it go stops him. A state missing
// from both lists keeps its direction and speed unless its own code changes them.
const States turns = under(
    stand.Idle, stand.squat.Idle, stand.squat.Action, _id.squat.fart, stand.Look_Up, _id.down, go.Run,
    climb.front.Movable, fly.Jump, fly.Fly, fly.Press_Down, fly.Tumble, fly.Umberlla__Float, _id.swim.idle,
    _id.tread_Water, act.Action, _id.action.carry, chain.Front__Idle, chain.Front__Run, chain.Front__Jump__Standard,
    chain.Front__Fly, act.Slap__Exert__Ready, _id.clapping, act.Together__Fist__Action, held.Smell_Flower, _id.torch,
    _id.drink.standard.ready, _id.drink.standard.action, held.Blow_Bubble__Action_And_End, held.Whistle__Action_And_End,
    _id.lamp, held.Slash__Ready, held.Slash__End, _id.gun_Shoot.end, _id._throw.charge);
// In and on tiles, in the water on a ride.
const States turns_Special =
    under(term.special.handheld.Tv_Remote__Stay, _id.trumpet, ride.Swim, _id.sit.front.idle, _id.sit.front.action,
          _id.sit.front.clapping, _id.sit.front.smell_Flower, _id.sit.front.drink.standard.ready.front,
          seat.sit.front.Whistle, _id.kneel.idle.standard, _id.kneel.clapping, seat.kneel.Together__Fist__Action,
          seat.kneel.Together__Palm__Action, _id.kneel.blow_Bubble.action, _id.kneel.blow_Bubble.end, _id.kneel.whistle,
          _id.defecate.front.idle, _id.defecate.front.piss, _id.defecate.front.action, _id.bathtub.down.idle,
          _id.bathtub.down.splash_Water.standard, _id.bathtub.stand.idle, _id.shower.standard.idle,
          _id.sleep.front.side.idle, _id.piano.front);

// What else a turn does. True: nothing more is asked in this frame.
bool After_Turn() {
    using Instrument = Player__State__Special__Tile__Instrument;
    // The new direction has already been set, so this is the side he has just turned to. Only the
    // temple block ends the input for this frame, since there he has already changed to the
    // instrument.
    const int facing = phy().direction;
    if (seat.kneel.Kneel(ply().state)) {
        if (!Instrument::Term__Temple_Block(facing)) return false;
        Instrument::Temple_Block(facing);
        mag->sound->Sit();
        return true;
    }
    if (Player__State__Special__Tile__Tourist_Train::Term_Ready()) {
        Player__State__Special__Tile__Tourist_Train::Arrow__Turn();
    } else if (UI__Gameplay__Tool::Term__Tv_Remote()) {
        UI__Gameplay__Tv_Remote::Tile__Check();
    }
    return false;
}

// Keys that came a moment too early are asked about again.
struct {
    float jump = 0;   // seconds for which it still counts: the hands were busy, or he was taking the first step
    bool up = false;  // pressed while he ran, it counts where he stops
} early;

void Early__Ask() {
    constexpr float jump_Time = 0.25f;
    Input__Manager& keys = *mag->input;
    // A press counts for 0.25 seconds: with frames of 0.02 it is raised in 12 frames, the one of
    // the press included. The input must reset start in every frame, or the raised flag would
    // renew its own time.
    if (keys.jump.start) early.jump = jump_Time;
    early.jump -= frame_time();
    keys.jump.start |= early.jump > 0;

    const bool runs = go.Run(ply().state);
    // Up pressed during the run is raised once he stands idle, if the key is still held. This line
    // needs the value of the frame before, so the next one, which forgets it as soon as he no
    // longer runs, must come after it.
    keys._up.start |= early.up && !runs && keys._up.keep && stand.Idle(ply().state);
    early.up = runs && (early.up || keys._up.start);
}

}  // namespace

// Turning, stopping and a shorter jump come before the rules, so that they are felt in the same frame.
void Self::_Update() {
    if (::Main.state != _State.gameplay.active) return;
    Physics_Body& body = phy();
    // Both names get the direction from before the turn, so the comparison further down notices a
    // change made in this frame.
    const int before = direction_Prev = body.direction;
    if (Term__Jump__To__Fall()) body.speed.y = air._jump.speed.input_Out;
    if (Term__Direction__Change__State()) {
        if (Term__Direction__Change()) {
            ply().Direction(hor());
            now()._air.can_Speed_X_Stop = true;
        }
        // A jump that began with can_Speed_X_Stop false, such as one from a dash over an edge,
        // keeps its sideways speed with no key held. The first turn sets the flag, and from then
        // on letting go stops him.
        const bool drifts = fly.Jump(ply().state) || fly.Tumble(ply().state) || Term__Slide__Air();
        const bool can_Stop = !drifts || now()._air.can_Speed_X_Stop;
        if (can_Stop && Term__Direction__Null()) body.speed.x = 0;
        if (body.direction != before && After_Turn()) return;
    }
    if (ply().state == _id.slide && Term__Direction__Change()) ply().Direction(hor());
    // Has to run before the rules, which read the start flags that it raises.
    Early__Ask();
    // A first step is no answer to the jump key, and a dash has its own.
    const bool heard = State::Try_Input_Rules() && !go.Run(ply().state);
    // The waiting jump is dropped once a rule has answered, except with a run, and also in the air
    // and in a dash. So a press made in the air isn't kept for the landing.
    if (heard || !body.contact.bottom || go.Dash(ply().state)) early.jump = 0;
    // A soap bubble that his hand doesn't reach.
    First_Touch([](const Touched& touch) { return mag->effect->Try_Click(touch.world); });
}

void Self::Move_Combo__Update() {
    // A timer may end slightly below zero in its last frame, so whoever reads it must test for
    // more than 0.
    for (Combo* combo :
         {&move_Combo.run, &move_Combo.climb, &move_Combo.down, &move_Combo.stair.up, &move_Combo.stair.down})
        if (combo->timer > 0) combo->timer -= time_Delta;
}

bool Self::Term__Direction__Change__State() {
    return turns(ply().state) || turns_Special(ply().state) ||
           Player__State__Special__Tile__Tourist_Train::Term_Ready();
}
bool Self::Term__Jump__To__Fall() {
    // Only a rise faster than the limit is cut: if input_Out is 100, letting go at 180 leaves 100,
    // while a rise of 60 goes on unchanged.
    return phy().speed.y > air._jump.speed.input_Out && !keys().jump.keep && term.common.Jump(ply().state) &&
           !now()._jump.is_Client_Start;
}
bool Self::Term__Slide__Air() { return ply().state == _id.slide && !phy().contact.bottom; }

bool Self::Try_Platform__Down__Down(Leap leap) {
    if (!keys()._down.start) return false;
    float& timer = move_Combo.down.timer;
    const bool second = timer > 0 && phy().contact.bottom;
    // The first press on the ground starts the time and a second one within it drops him. The
    // second press clears the timer, so a third counts as a first again, and a press in the air
    // clears it too.
    timer = second || !phy().contact.bottom ? 0 : move_Combo._time.down;
    return second && Try_Platform__Down_(leap);
}
bool Self::Try_Platform__Down__Jump(Leap leap) {
    return phy().contact.bottom && keys()._down.keep && keys().jump.start && Try_Platform__Down_(leap);
}
bool Self::Try_Platform__Down_(Leap leap) {
    if (!Player__Physics::Term__Platform__Down_()) return false;
    // Counted only when the platform lets him through. The caller's leap decides how he falls, so
    // the same drop serves free and carrying hands.
    Player__Guide::Count(Deed::platform_Down);
    leap(from.fall);
    return true;
}

bool Self::Term__Touch() {
    // While building, touches don't go to the player if the camera is at its zoom limit or the
    // shovel is chosen.
    return keys()._touch.number > 0 && !keys()._touch.touch_UI &&
           !(UI__Gameplay::Term__Build() && (mag->camera->Term__Zoom__Max() || UI__Gameplay::Term__Shovel()));
}
std::optional<Self::Touched> Self::Touch__Start(int Input_Touch_Id) {
    const auto& finger = keys()._touch.fingers[Input_Touch_Id];
    // Gives a result only in the frame in which the finger lands, and nothing for a place above or
    // below the world's rows. The raw horizontal position is kept too, because Term__Touch__Side
    // measures in input units.
    if (!finger.start) return {};
    const Spot cell = Converter__Position::Input__To__Tile_World(finger.position);
    if (!mag->tile->Inside__Y(cell.y)) return {};
    return Touched{finger.position.x, Converter__Position::Input__To__World(finger.position), cell};
}
int Self::Touch__Direction__Face(Vec2 Ply_Pos, Vec2 Touch_Pos) {
    // The answer is relative to where he faces: at 10, facing left (-1), a touch at 4 gives -6 *
    // -1 = 6 and so positive, ahead. A touch exactly at his position counts as ahead.
    return (Touch_Pos.x - Ply_Pos.x) * phy().direction < 0 ? negative : positive;
}
bool Self::Term__Touch__Player(Vec2 Pos_Touch) {
    return Position_Inside_Range(Pos_Touch, phy().position.world + phy().collider.middle, _touch.player_Range * 0.5f);
}
bool Self::Term__Slash__Near(Vec2 Pos_Touch, int Dir_Face) {
    const auto& [ahead, range] = _touch.slash;
    // The middle of the reach lies on the asked side: facing right with a face of -1 and 12 ahead,
    // it is at -12, behind him.
    const Vec2 blade{ahead * (Dir_Face * phy().direction), phy().collider.middle.y};
    return offers(hands.slash) && Position_Inside_Range(Pos_Touch, phy().position.world + blade, range * 0.5f);
}
bool Self::Term__Touch__Side(const Touched& Touch) {
    // A touch exactly at his position has no side and is refused, as is one too far out on the
    // screen.
    return Touch.world.x != phy().position.world.x && std::abs(Touch.input_X) <= _touch.side.input_Position_Offset_X;
}
