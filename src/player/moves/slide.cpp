#include "character/manager.h"
#include "character/motion.h"
#include "character/states/rules_air.h"
#include "character/states/rules_ground.h"
#include "player/effect.h"
#include "player/names.h"
#include "progress/explore_manager.h"
#include "progress/player_guide.h"
#include "render/effects/manager.h"
#include "ui/hud/toolbar.h"
#include "world/physics/manager.h"

// Down a slope on the seat of the trousers.
using Self = Player__State__Standard__Ground__Dynamic;
using World = Physics__Manager;
static constexpr auto& speed = Character__Manager::speed;

static constexpr auto& slide = moving._slide;

static bool to_Left(const Physics_Body& body) { return body.slope.left.contact && !body.slope.right.contact; }

void Self::Slide(Slide_Start How) {
    State::Set__Direction(_id.slide);
    if (How.speed_Reset) {
        phy().speed.x = to_Left(phy()) ? -slide.speed.x.start : slide.speed.x.start;
        phy().speed.y = 0;
    }
    Effect__Type__Movement::Speed_Line__Instantiate__Start();
    Player__Guide::Count(Deed::slope_Slide);
    mag->explore->Slope__Slide();
}

void Self::Slide__Update() {
    Slide__Update__Movement();
    if (std::abs(phy().speed.x) >= slide.speed.x.max / 2)
        Player__Effect::Speed_Line__Horizontal(Effect__Type__Movement::_speed_Line.type.horizontal.slide);
    UI__Gameplay__Toolbar::Slot__Disable__Update();
}

void Self::Slide__Update__Movement() {
    Physics_Body& body = phy();
    float& x = body.speed.x;
    const float dt = frame_time();
    const bool left = World::Term__Contact__Slope__Smooth__Left(body);
    if (World::Term_Contact_Slope_Smooth(body)) {
        const float down = left ? -1.f : 1.f, ahead = x * down;
        if (ahead < slide.speed.x.max)
            x = down * std::min(ahead + slide.speed.x.accelerate * (ahead > 0 ? slide.speed.x.accelerate_Rate : 1) * dt,
                                slide.speed.x.max);
        body.speed.y = ply().prev.position.physics.y < body.position.world.y ? std::abs(x) * slide.speed.x_To_Y_Rate
                                                                             : air._jump.speed.fall;
    } else {
        if (World::Term__Contact__Horizontal(body)) x = 0;
        const float loss =
            slide.speed.x.decelerate * (body.contact.bottom ? 1 : slide.speed.x.decelerate_Rate_Air) * dt;
        x = Motion::Toward(x, 0, loss);
        World::Gravity__Update(body, speed.y.gravity * slide.speed.y.decelerate_Rate, speed.y.fall_limit);
        ply().Speed_Add_Y();
    }
    ply().Speed_Add_X();
    // Through the bottom of a valley it keeps some of its speed.
    if (!body.slope.change) return;
    if (body.slope.right.contact) x = std::min(x, -slide.speed.x.min);
    else if (body.slope.left.contact) x = std::max(x, slide.speed.x.min);
}
