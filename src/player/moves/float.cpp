#include "character/manager.h"
#include "character/motion.h"
#include "character/states/rules_air.h"
#include "player/names.h"
#include "progress/explore_manager.h"
#include "progress/player_guide.h"
#include "ui/hud/toolbar.h"
#include "world/physics/manager.h"

// Weightless in a space suit, and slowly down under an umbrella.
namespace {

using World = Physics__Manager;
constexpr auto& speed = Character__Manager::speed;
constexpr auto& suit = air._among_Us__Float.speed;
constexpr auto& umbrella = air._umberlla__Float.speed;
constexpr float sink = speed.y.fall_limit * umbrella.y.fall_Ratio;

// Nothing slows him down but a speed above the most.
float drift(float Spd, int Way) {
    constexpr float most = speed.x.standard * suit.max__Ratio;
    const float by = speed.x.standard * suit.accelerate__Ratio * frame_time() * (keys().action.keep ? 2 : 1);
    if (std::abs(Spd) > most) return Motion::Toward(Spd, std::copysign(most, Spd), by);
    return std::clamp(Spd + by * Way, -most, most);
}

void Suit__Update() {
    auto& [x, y, add] = phy().speed;
    x = drift(World::Term__Contact__Horizontal(phy()) ? 0 : x, hor());
    y = drift(World::Term__Contact__Vertical(phy()) ? 0 : y, ver());
    ply().Speed_Add();
}

void Umbrella__Update() {
    auto& [x, y, add] = phy().speed;
    if (World::Term__Contact__Horizontal(phy())) x = 0;
    Air::Transform__Movement__X();
    add += Vec2{x * umbrella.x.ratio, y} * frame_time();
    if (ver() == Constants::up) {
        const float ratio = umbrella.y.up_Ratio;
        y = Motion::Toward(y, -speed.y.fall_limit * ratio, speed.y.gravity * ratio * frame_time());
    } else {
        const float ratio = ver() ? umbrella.y.down_Ratio : umbrella.y.fall_Ratio;
        if (!ver()) y = std::max(y, sink);
        World::Gravity__Update(phy(), speed.y.gravity * ratio, speed.y.fall_limit * ratio);
    }
    UI__Gameplay__Toolbar::Slot__Disable__Update();
}

}  // namespace

void Air::Float__Handlers(Player__Handlers& on) {
    on(_id.among_Us__Float, Suit__Update);
    on(_id.umberlla__Float, Umbrella__Update);
}

void Air::Among_Us__Float() {
    State::_Set(_id.among_Us__Float);
    phy().speed.y = std::max(phy().speed.y, -speed.x.standard * suit.accelerate__Ratio);
    Fly__Tutorial();
}

void Air::Umberlla__Float() {
    State::_Set(_id.umberlla__Float);
    phy().speed.y = std::max(phy().speed.y, sink);
    Player__Guide::Count(_Guide.id.handheld.umberlla.open.float_);
    mag->explore->Reach(_Explore._id.handheld.umberlla.float_);
}
