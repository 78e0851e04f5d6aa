#include "character/motion.h"

#include "character/manager.h"
#include "character/states/rules_air.h"
#include "character/states/rules_ground.h"
#include "world/physics/manager.h"

using World = Physics__Manager;

namespace {

constexpr auto& speed = Character__Manager::speed;
constexpr float dash_Speed = speed.x.standard * moving._dash.speed.x.ratio;

using Ends = Physics_Body::Interact::Liquid::Contacts;

bool wet(const Physics_Body& body, auto end) {
    constexpr auto& type = World::_interact.liquid.type;
    return body.interact.liquid[type.water].contacts[World::_timeing.new_].*end ||
           body.interact.liquid[type.lava].contacts[World::_timeing.new_].*end;
}

void Stay_Afloat(Actor& actor, bool up, bool down, const auto& pace) {
    float& y = actor.phy.speed.y;
    if ((actor.phy.contact.top && y > 0) || (actor.phy.contact.bottom && y < 0)) y = 0;
    if (up || down) {
        int& way = actor.__state._swim._float.direction;
        if (up != down) way = up ? 1 : -1;
        if (way == 0) way = 1;
        Motion::Bob(y, way, pace.accelerate, pace.limit);
    }
    actor.Speed_Add_Y();
}

}  // namespace

void Motion::Run(Actor& actor) { actor.phy.speed.add.x += speed.x.standard * frame_time() * actor.phy.direction; }

void Motion::Creep(Actor& actor) {
    const bool back = actor.state == _id.radish.feed.down.backward || actor.state == _id.radish.feed.up.backward;
    actor.phy.speed.add.x += speed.x.standard * (back ? -0.25f : 0.25f) * frame_time() * actor.phy.direction;
}

void Motion::Dash(Actor& actor) {
    actor.phy.speed.x = dash_Speed * actor.phy.direction;
    actor.Speed_Add_X();
}

bool Motion::Brake(Actor& actor) {
    Physics_Body& body = actor.phy;
    actor.Speed_Add_X();
    const float left = std::abs(body.speed.x) - dash_Speed * moving._brake.decelerate_Ratio * frame_time();
    body.speed.x = left > 0 ? left * body.direction : 0;
    return left > 0;
}

// A slope brakes less to one side than to the other.
void Motion::Friction(Actor& actor) {
    Physics_Body& body = actor.phy;
    if (!body.contact.bottom || body.speed.x == 0) return;
    float loss = speed.x.decelerate * frame_time();
    if (World::Term_Contact_Slope(body) && !World::Term_Contact_Slope_Full(body))
        loss *= 1 + speed.x.decelerate_Slope_Offset_Rate * (World::Term_Contact_Slope_Right(body) ? 1.f : -1.f);
    body.speed.x = Toward(body.speed.x, 0, loss);
    actor.Speed_Add_X();
}

void Motion::Gravity(Actor& actor) { World::Gravity__Update(actor.phy, speed.y.gravity, speed.y.fall_limit); }

void Motion::Press_Down(Actor& actor) {
    constexpr auto& dive = air._press_Down.down.speed;
    actor.Speed_Add_Y();
    if (actor.state == _id.press_Down.down) World::Gravity__Update(actor.phy, dive.accelerate, dive.limit);
    else Gravity(actor);
}

void Motion::Bob(float& Spd, int& Way, float Accelerate, float Limit) {
    const float next = Spd * Way + Accelerate * frame_time();
    Spd = std::min(next, Limit) * Way;
    if (next >= Limit) Way = -Way;
}

void Motion::Float(Actor& actor) {
    const bool top = actor.phy.contact.top, bottom = actor.phy.contact.bottom;
    Stay_Afloat(actor, !top && (Term__Head__Wet(actor) || bottom), !bottom && (wet(actor.phy, &Ends::bottom) || top),
                water._swim.idle.speed);
}

void Motion::Tread_Water(Actor& actor) {
    Stay_Afloat(actor, !actor.phy.contact.top, !actor.phy.contact.bottom, water._tread_Water.speed);
}

bool Motion::Term__Head__Wet(const Actor& actor) { return wet(actor.phy, &Ends::top); }
