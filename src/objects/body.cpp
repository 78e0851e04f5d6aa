#include "audio/sound.h"
#include "audio/sound_manager.h"
#include "core/manager.h"
#include "objects/thing.h"
#include "render/effects/manager.h"
#include "render/view/camera_manager.h"
#include "world/physics/step.h"

// How all things move through the tiles. Only what they make of a contact is their own.
using World = Physics__Manager;
static constexpr auto& when = World::_timeing;

void Thing::Body(const Body_Row& Row) {
    body = Row;
    World::_New(phy, {}, Row.size.x, Row.size.y);
}

bool Thing::Physics_Step(Step_Options How) {
    struct Thing_Step final : Body_Step {
        Step_Options how;
        Thing_Step(Physics_Body& Phy, Step_Options How) : Body_Step(Phy), how(How) {}
        bool slowed() override { return how.damped; }
        bool slopes() override { return how.slopes; }
    };
    World::Position_Free(phy);
    return Thing_Step(phy, How).take();
}

bool Thing::Try_Speed_Y__Heading() {
    if (Term__Liquid() || !phy.contact.top || phy.contact.bottom || phy.speed.y <= 0) return false;
    phy.speed.y = body.bump;
    return true;
}

void Thing::Speed_Y_Grounding() {
    if (phy.contact.bottom && !phy.interact.conveyor.contacts[when.prev].down && phy.speed.y < 0) phy.speed.y = 0;
}

void Thing::Physics__Dead_Stop() {
    if (phy.interact.conveyor.contact) Speed_Zero();
    if (World::Term_Border_Bounce_Horizontal(phy)) phy.speed.x = 0;
    Try_Speed_Y__Heading();
    Speed_Y_Grounding();
}

// ---- liquids

bool Thing::Term__Floating() const { return Physics__Liquid::Term__Contact__Water__Middle__Lower(phy, when.new_); }

// The upper edge of the cell under its feet.
static float surface(const Physics_Body& phy, int Timing) {
    return Arithmetic::TPS(phy.tiles[Timing][World::tile.middle.bottom.lower].list[0].y + 1);
}

void Thing::Effect_Liquid_In() const {
    const auto liquid = Term_Effect_Liquid_In();
    if (!liquid) return;
    const float line = surface(phy, when.new_);
    if (phy.position._world.prev.y > line) Effect_Liquid_Across(line, *liquid);
}

void Thing::Effect_Liquid_Out() const {
    const auto liquid = Term_Effect_Liquid_Out();
    if (!liquid) return;
    const float line = surface(phy, when.prev);
    if (phy.position._world.prev.y < line) Effect_Liquid_Across(line, *liquid);
}

void Thing::Objects_Liquid_Across() {
    Effect_Liquid_In();
    Effect_Liquid_Out();
    if (Term_Effect_Liquid_Out()) phy.speed.y = 0;
}

void Thing::Effect_Liquid_Across(float Y, int Type) const {
    const Vec2 at{Position().x, Y};
    if (!Camera__Display::Term(at, Constants::display_Offset_Standard)) return;
    mag->effect->Set__Type(Effect__Manager::_id.liquid.splash_Middle, at, Type, 0);
    mag->sound->Play(Type == World::_interact.liquid.type.lava ? _Sound::_id.se.lava_In : _Sound::_id.se.water_Out);
}
