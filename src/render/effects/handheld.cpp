// What held things give off: dust, stars, water, sparks, soap bubbles, and the drops on an umbrella.
#include "character/actor.h"
#include "character/dressing/handheld_term.h"
#include "core/manager.h"
#include "core/palette.h"
#include "render/effects/effect.h"
#include "render/sky/background_manager.h"
#include "render/view/camera_manager.h"
#include "world/grid/manager.h"

namespace {

using P = struct _Palette;
constexpr auto& id = Effect__Manager::_id;

constexpr std::string_view soaps[] = {"Yellow", "Green", "Blue", "Pink", "White"};
constexpr int soap_Number = std::size(soaps), popping = 1;  // the type of a bubble that was hit

void Gun_Shoot(Effect& E) {
    static constexpr Color flashes[] = {P::_red._2,           P::yellow,     P::_green.light, P::_blue.light,
                                        P::_purple._light._1, P::_pink.a._1, P::white};
    if (in(Effect__Type__Handheld::_gun_Shoot.type, E.type)) E.color = flashes[E.type];
}

void Bubble(Effect& E) {
    E.alpha_Speed = 1;
    E.rotate = -E.direction * random_float(0, 60);
}

// A bubble grows through its frames up to that of its size.
void Bubbles(Effect_Kinds& on) {
    for (int Ed = first_of(id.bubble), i = 0; in(id.bubble, Ed); ++Ed, ++i) {
        const int size = i / soap_Number + 1;
        on(Ed, {.picture = "Effect_Bubble_" + std::string(soaps[i % soap_Number]),
                .size = 9,
                .frames = size,
                .time = {7, 10},
                .alpha = {0.6f, 0.9f},
                .speed_X = {20, 30},
                .speed_Y = {-10, 10},
                .directed = true,
                .start = Bubble});
        on(Ed, popping, {.picture = "Effect_Bubble_Pop_" + std::to_string(size), .frames = 2});
    }
}

}  // namespace

bool Term__Bubble__Whole(const Effect& E) { return in(id.bubble, E.effect_Id) && E.type != popping; }
int Bubble__Size(const Effect& E) { return (E.effect_Id - first_of(id.bubble)) / soap_Number + 1; }

void Bubble__Pop(Effect& E) {
    E.type = popping;
    E.Become(Effect_Kinds::Of(E.effect_Id, popping));
}

void Effect__Type__Handheld::Hit_Spark_(Vec2 Pos_World, Color Color_) {
    for (int i = 0; i < _hit_Spark.number; ++i) mag->effect->Set__Color(id.hit.spark, Pos_World, Color_);
}

// Drops burst all over the canopy, which falls off towards its rim.
void Umberlla__Effect__Update(Actor& Who) {
    constexpr float interval = 0.025f, rim = 11, crown = 5, low = 5, high = 13;
    const Physics_Body& body = Who.phy;
    const bool in_Rain =
        mag->bg->weather.Term__Rain() && !body.is_Covered && mag->tile->Upper__Horizon(body.position.tile.y + 1);
    if (!in_Rain || !Held_Item::Umberlla__Open(Who.Handheld__Id()) || !appearance(Who.state).handheld.enable ||
        !Camera__Display::Term(body.position.world, 0) ||
        !Timers::Term_Timer(Who.__state._umberlla.effect.timer, interval, true))
        return;
    const float x = random_float(-rim, rim);
    const float y = random_float(low, std::abs(x) > crown ? low + rim - std::abs(x) : high);
    const Obj stick = Who.image.handheld.pivot;
    mag->effect->_Set(id.raindrop, body.position.world + stick.in(Who.root, {x, y - stick.at().y}), 0);
}

void Handheld__Effects(Effect_Kinds& on) {
    Bubbles(on);
    on(id.sneeze.side, {.picture = "Effect_Sneeze_Side", .time = 0.1f, .pivot = {1.5f, 0}, .mirrored = true});
    on(id.sneeze.front, {.picture = "Effect_Sneeze_Front", .time = 0.1f});
    on(id.shoe.hit.ground, {.picture = "Effect_Shoe_Hit_Ground", .frames = 2});
    on(id.shoe.hit.side, {.picture = "Effect_Shoe_Hit_Side", .frames = 2, .mirrored = true});
    on(id.shoe.hit.middle, {.picture = "Effect_Shoe_Hit_Middle", .frames = 2});
    on(id.broom.sweep, {.picture = "Effect_Broom_Sweep",
                        .frames = 4,
                        .period = 0.1f,
                        .time = 0.3f,
                        .fade = 0.5f,
                        .mirrored = true,
                        .speed_X = 5,
                        .directed = true});
    Effect_Kind star{
        .picture = "Effect_Broom_Star", .size = 4, .frames = 3, .period = 0.1f, .fade = 2, .start = Any_Angle};
    on(id.broom.star, star);
    star.period = 0;
    star.start = [](Effect& E) {
        Any_Angle(E);
        E.fading = true;
    };
    on(id.broom.star, Effect__Type__Handheld::_broom__Star.type.small, star);
    on(id.watering, {.picture = "Effect_Watering",
                     .frames = 3,
                     .loop = true,
                     .fade = 0.25f,
                     .pivot = {8.5f, -2.5f},
                     .mirrored = true,
                     .alpha = 0.75f});
    on(id.whistle.side, {.picture = "Effect_Whistle_Side", .mirrored = true});
    on(id.whistle.front, {.picture = "Effect_Whistle_Front"});
    on(id.hit.spark, {.picture = "Plane",
                      .time = 0.2f,
                      .fade = 0.125f,
                      .scale = {0.5f, 1},
                      .speed_X = {-50, 50},
                      .speed_Y = {-50, 50}});
    on(id.gun_Shoot,
       {.picture = "Effect_Gun_Shoot", .time = 0.1f, .pivot = {1.5f, 0}, .mirrored = true, .start = Gun_Shoot});
    on(id.raindrop, {.picture = "Effect_Raindrop", .frames = 3, .pivot = {0, 1}, .alpha = 0.5f});
}
