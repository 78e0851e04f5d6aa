#include "objects/small/swimmer.h"

#include "core/base_arithmetic.h"
#include "core/manager.h"
#include "objects/coat.h"
#include "render/effects/manager.h"

static constexpr auto& liquid = Physics_Ids::_interact.liquid.type;
static constexpr Range bubble_Pause{2, 3};

void Swimmer::Course__Surface() {
    target = {Range{paddle_Speed / 2, paddle_Speed}.draw() * phy.direction, 0};
    phy.speed.y = 0;
    accelerate = {target.x - phy.speed.x, 0};
}

void Swimmer::Course__Dive(float Target_X) {
    target.x = Target_X;
    Speed_Y_Dive_Set(target.y, 20, 2);
    accelerate = target - Vec2{phy.speed.x, phy.speed.y};
}

void Swimmer::Surface__Update() {
    Speed_Accelerate(phy.speed.x, target.x, accelerate.x);
    phy.speed.add.x += phy.speed.x * frame_time();
}

void Swimmer::Dive__Update(Vec2 Mouth) {
    Speed_Accelerate(phy.speed.x, target.x, accelerate.x);
    Speed_Accelerate(phy.speed.y, target.y, accelerate.y);
    Speed_Add_Timer();
    if (!bubbles.Term__Due(bubble_Pause) || !Term__Near_View()) return;
    const Vec2 at = Position() + Vec2{Mouth.x * phy.direction, Mouth.y};
    mag->effect->Set__Type(Effect__Manager::_id.liquid.bubble, at, liquid.water, 0);
}

void Swimmer::Bubbles__Start() { bubbles.Init(bubble_Pause); }

bool Swimmer::Try_Turn(float Target_X) {
    if (Target_X * phy.direction >= 0) return false;
    Direction__Change();
    return true;
}

void Swimmer::Splash(bool Swimming) {
    Effect_Liquid_In();
    Effect_Liquid_Out();
    if (!Swimming && Term_Effect_Liquid_In()) phy.speed.x *= in_Water_Rate;
}

bool Swimmer::Try_Surface() {
    if (Term_Effect_Liquid_Out().value_or(liquid.waterfall) == liquid.waterfall) return false;
    Position__Water__Out();
    phy.speed.y = 0;
    return true;
}

void Swimmer::Bank__Turn() {
    Try_Turn(phy.speed.x);  // it may have drifted there backwards, and must not be set back into the bank
    phy.speed.x = 0;
    Animal::Bank__Turn();
}

void Swimmer::Dress__About(float Middle_Y) {
    figure = object(pivot, {.y = Middle_Y});
    picture = Part(coat_sprite(object(figure, {.y = -Middle_Y}), 0));
}

float sunk(const Thing& thing, float Draught) {
    constexpr int now = Physics_Ids::_timeing.new_;
    if (!thing.Term__Floating() || thing.phy.interact.liquid[liquid.all].contacts[now].top) return 0;
    const float y = thing.Position().y, depth = std::ceil(y / _Tile::pixel_Size) * _Tile::pixel_Size - y;
    return -std::max(Draught - depth, 0.f);
}
