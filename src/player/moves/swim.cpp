/*
 * Moves the player through liquid, from the plunge to swimming, dashing and treading water at the
 * surface. The updates turn held keys into speed, let Speed_Add apply it, and change state by the
 * speed that results. A plunge ends in idling or swimming on his side; swimming goes over to
 * idling at a standstill and to treading water at the surface. Idling and treading water are left
 * to Motion, for which now()._swim._float.direction is set on the way in from swimming.
 */
#include "audio/sound_manager.h"
#include "character/manager.h"
#include "character/motion.h"
#include "character/states/rules.h"
#include "character/states/rules_air.h"
#include "character/states/rules_ground.h"
#include "player/effect.h"
#include "player/names.h"
#include "player/physics/physics.h"
#include "progress/explore_manager.h"
#include "progress/player_guide.h"
#include "render/effects/manager.h"
#include "render/view/camera_manager.h"
#include "world/physics/manager.h"

using Self = Player__State__Standard__Swim;
using World = Physics__Manager;

namespace {

constexpr auto& move = water._swim.move;
constexpr float swim_Top = Character__Manager::speed.x.standard, dash_Top = swim_Top * moving._dash.speed.x.ratio;
constexpr auto& timing = World::_timeing;

float faced() { return phy().direction; }

// Null if the row has no cell, which both Splash and Try_Surface test before they use it.
const Physics_Cell* cell_Below() {
    const auto cells = phy().tiles[timing.new_][World::tile.middle.bottom.lower].list;
    return cells.size() ? &cells[0] : nullptr;
}

// The first tap of a direction, of which the second makes a dash.
void Arm_Dash() {
    if (Keys::Term__Direction__Start()) Keys::move_Combo.run = {Keys::move_Combo._time.run, hor()};
}

// Against the motion it pushes twice as hard.
float push(float speed, int to, float top) {
    // The gain is a share of top: with a top of 100 and a frame time of 0.02, a start from rest
    // gains 2. The clamp also cuts a speed above top at once, as when a dash turns into plain
    // swimming.
    const float by = top * (speed * to < 0 ? move.speed.opposite_Ratio : 1) * frame_time();
    return std::clamp(speed + by * to, -top, top);
}
float glide(float speed, float by) { return Motion::Toward(speed, 0, by * frame_time()); }

void Splash() {
    // Heights grow upwards, so y + 1 is the upper edge of the cell, where the splash belongs.
    if (const Physics_Cell* cell = cell_Below())
        Character__Physics::Liquid__Splash__Across_(phy(), MyExtension::TPS(cell->y + 1),
                                                    Physics__Liquid::Type(phy(), timing.new_));
}

// ---- plunge

void Plunge__Update() {
    Arm_Dash();
    constexpr auto& plunge = water._plunge;
    constexpr auto& y = Character__Manager::speed.y;
    Physics_Body& body = phy();
    // Asked once, before the body moves, so that one call treats the whole step as either air or
    // liquid.
    const bool liquid = Physics__Liquid::Term__Contact__Standard(body);
    const float sink = y.fall_limit * plunge.y.fall_limit_Ratio.liquid;

    if (World::Term__Contact__Horizontal(body)) body.speed.x = 0;
    const float way = hor(), top = swim_Top * (liquid ? 1 : plunge.x.max_Ratio);
    // Speed is measured along the held direction: -3 with left held counts as 3. Whoever is
    // already faster than top keeps his speed, as neither branch then applies.
    if (hor() && body.speed.x * way < top) {
        if (Keys::Term__Direction__Opposite__Keep()) {
            ply().Direction(hor());
            body.speed.x = 0;
        } else {
            const float ratio = liquid ? plunge.x.accelerate_Ratio.liquid : plunge.x.accelerate_Ratio.air;
            body.speed.x = Motion::Toward(body.speed.x, top * way, swim_Top * ratio * frame_time());
        }
    } else if (!hor() && ver()) {
        // Only a vertical key brakes the sideways speed. With nothing held he drifts on.
        body.speed.x = glide(body.speed.x, swim_Top * plunge.x.decelerate_Ratio);
    }
    // Comes before speed.y is worked out, so the gravity or braking below is felt from the next
    // call on.
    ply().Speed_Add();

    float& timer = now().timer;
    if (!liquid) {
        // Starts again in the air, so that to_Swim measures the time in the liquid alone.
        timer = 0;
        World::Gravity__Update(body, y.gravity * plunge.y.gravity_Ratio.air, y.fall_limit);
        // Falling speeds are negative: this holds from half the fall limit downwards.
        if (body.speed.y <= y.fall_limit / 2)
            Player__Effect::Speed_Line__Vertical(Effect__Type__Movement::_speed_Line.type.vertical.plunge);
        return;
    }
    const float slow = y.gravity * plunge.y.gravity_Ratio.liquid.down * frame_time();
    // A fast fall is cut to the sinking speed on entry: with a sink of -5, -8 becomes -5. The
    // lines below then brake towards 0 and stop there, so the plunge itself never turns into a
    // rise. Up brakes with full gravity, and down alone keeps him sinking.
    body.speed.y = std::max(body.speed.y, sink);
    if (keys()._up.keep) body.speed.y = std::min(body.speed.y + y.gravity * frame_time(), 0.f);
    else if (hor() || !keys()._down.keep) body.speed.y = std::min(body.speed.y + slow, 0.f);
    else body.speed.y = Motion::Toward(body.speed.y, sink, slow);
    // The plunge goes on while he still sinks and the time isn't up. A standstill ends it early.
    if (body.speed.y < 0 && !Timers::Term_Timer(timer, plunge._time.to_Swim, true)) return;
    if (!hor() && body.speed.y == 0) Self::Idle__Side();
    else Self::Move__Side();
}

void Plunge__Leave() {
    // A plunge that is left outside the liquid doesn't count as explored.
    if (Physics__Liquid::Term__Contact__Standard(phy()))
        mag->explore->Reach(_Explore._id.tile.nature.element.water.plunge);
}

// ---- swimming

// To the surface: the head is out, and the body has come to its line.
bool Try_Surface() {
    const Physics_Cell* cell = cell_Below();
    if (phy().speed.y <= 0 || phy().contact.top || phy().contact.bottom || Motion::Term__Head__Wet(ply()) || !cell)
        return false;
    // With the cell's upper edge at 160 and an offset of 6 the line is 154: a body at 155 is set
    // to 154 and treads water, one at 154 swims on.
    const float line = MyExtension::TPS(cell->y + 1) - water._tread_Water.position_Y_Offset;
    if (phy().position.world.y <= line) return false;
    Player__Physics::Position__Set__Y(line);
    Self::Tread_Water();
    return true;
}

void Move__Update() {
    const bool side = ply().state == _id.swim.move.side;
    Arm_Dash();
    auto& [x, y, add] = phy().speed;
    // Kept from before steering, since y is 0 by the time the float direction is chosen from it.
    const float before = y;
    const auto steer = [](float speed, int to) {
        return to ? push(speed, to, swim_Top) : glide(speed, swim_Top * move.speed.decelerate_Ratio);
    };
    x = steer(x, hor());
    y = steer(y, ver());
    if (!hor() && !ver() && x == 0 && y == 0) {
        now()._swim._float.direction = before <= 0 ? 1 : -1;
        if (side) Self::Idle__Side();
        else Self::Idle__Standard();
        return;
    }
    // Has to come before Speed_Add, or the position just set to the line would be moved on.
    if (Try_Surface()) return;
    ply().Speed_Add();
    // Speed in the direction he faces, negative when he drifts backwards. Say the threshold is 2,
    // he faces right at 3 and left is held: he stays on his side down to 2, pushes back in
    // `standard`, and turns round at 0. He is on his side again once he does 2 to the left.
    const float ahead = x * faced();
    if (hor() == phy().direction && !side && ahead >= move.speed.change_Direction) Self::Move__Side();
    if (hor() == -phy().direction) {
        if (side && ahead <= move.speed.change_Direction) Self::Move__Standard();
        if (ahead <= 0) ply().Direction(-phy().direction);
    }
}

void Dash__Update() {
    auto& [x, y, add] = phy().speed;
    // Without the opposite key he is pushed the way he faces, so a dash needs no held direction to
    // keep its speed.
    x = push(x, Keys::Term__Direction__Opposite__Keep() ? hor() : phy().direction, dash_Top);
    if (Physics__Liquid::Term__Contact__Standard(phy())) {
        y = Keys::Term__Vertical__Keep() ? push(y, ver(), dash_Top)
                                         : glide(y, dash_Top * water._swim.dash.speed.decelerate_Ratio);
    } else {
        // Cleared before gravity is added, so that he doesn't press on against a ceiling or floor
        // with old speed.
        if (World::Term__Contact__Vertical(phy())) y = 0;
        Motion::Gravity(ply());
    }
    ply().Speed_Add();
    // The threshold grows by the same ratio as dash_Top, so the figure changes at the same share
    // of top speed as in plain swimming.
    const float ahead = x * faced(), change = move.speed.change_Direction * moving._dash.speed.x.ratio;
    if (ply().state != _id.swim.dash.side && ahead > change) Self::Dash__Side();
    if (ply().state != _id.swim.dash.standard && ahead <= change) Self::Dash__Standard();
    if (ahead <= 0) ply().Direction(-phy().direction);
}

}  // namespace

void Self::Handlers(Player__Handlers& on) {
    on(_id.plunge, Plunge__Update);
    on.leave(_id.plunge, Plunge__Leave);
    on(_id.swim.idle, [] { Motion::Float(ply()); });
    on(_id.swim.move, Move__Update);
    on(_id.swim.dash, Dash__Update);
    on(_id.tread_Water, [] { Motion::Tread_Water(ply()); });
}

void Self::Plunge() {
    State::_Set(_id.plunge);
    // Takes away any upward speed, as Plunge__Update expects a body that falls or rests.
    phy().speed.y = std::min(phy().speed.y, 0.f);
    Effect__Type__Movement::Speed_Line__Instantiate__Start();
}
void Self::Plunge__To__Down() {
    const auto floor = phy().tiles[timing.check][World::tile.bottom.lower].list;
    // Both speeds are negative, so this asks for a fall at least as fast as down_Impact. A slower
    // one, or one with no floor cell, skips the effects but still ends in Down.
    if (phy().speed.y <= water._plunge.y.down_Impact && floor.size()) {
        constexpr auto& hit = Effect__Manager::_id.press_Down;
        const Vec2 at{phy().position.world.x, TPS(floor[0].y + 1.f)},
            side = air._press_Down.spring.effect.position_Offset;
        mag->camera->Shake(Camera__Manager::_shake.gun_Shoot);
        mag->effect->_Set(hit.hit, at, 0);
        mag->effect->_Set(hit.smoke, at + side, 1);
        mag->effect->_Set(hit.smoke, at - side, -1);
        mag->sound->Heavy();
    }
    Stand::Down({.lock = true});
}

void Self::Idle__Side() { State::_Set(_id.swim.idle.side); }
void Self::Idle__Standard() { State::_Set(_id.swim.idle.standard); }
void Self::Move__Side() { State::_Set(_id.swim.move.side); }
void Self::Move__Standard() { State::_Set(_id.swim.move.standard); }
void Self::Jump__To__Move__Side() {
    ply().Speed_Zero();
    Move__Side();
    Player__Guide::Count(_Guide.id.tile.nature.element.water.jump.swim);
    mag->explore->Reach(_Explore._id.tile.nature.element.water.swim);
}
void Self::Dash__Side(Swim_Dash_Start How) {
    State::_Set(_id.swim.dash.side);
    // Without a push-off the dash takes over the speed he has. With one it goes where he faces, so
    // he must be turned before the call.
    if (!How.push_Off) return;
    phy().speed.x = dash_Top * faced();
    phy().speed.y = 0;
}
void Self::Dash__Standard() { State::_Set(_id.swim.dash.standard); }

void Self::Tread_Water() {
    State::_Set(_id.tread_Water);
    ply().Speed_Zero();
    now()._swim._float.direction = -1;
    Splash();
}
void Self::Tread_Water__To__Move() {
    Move__Side();
    // Downward speed also keeps Try_Surface from catching him again at once. With a swim_Top of
    // 100 he dives at 100 if a direction is held, else at 25.
    phy().speed.y = hor() ? -swim_Top : -swim_Top / 4;
    Splash();
}
