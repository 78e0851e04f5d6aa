// Speed lines, splashes, bubbles, smoke and farts.
#include "character/manager.h"
#include "character/states/rules_air.h"
#include "character/states/term.h"
#include "core/manager.h"
#include "core/palette.h"
#include "player/manager.h"
#include "render/effects/effect.h"
#include "render/sky/background_manager.h"
#include "render/view/converter_position.h"
#include "world/grid/manager.h"
#include "world/grid/term.h"

namespace {

constexpr auto& id = Effect__Manager::_id;
constexpr auto& liquid = Physics_Ids::_interact.liquid.type;
constexpr Color lava_Color = _Palette::_orange.b._3;

// ---- a speed line crosses the player's view from edge to edge; its `limit` is half its length

bool Term__Upright(const Effect& E) { return E.effect_Id == id.speed_Line.vertical; }
// Gives the coordinate of Of on the axis that the line travels; E only chooses the axis. It is a
// reference into Of, so callers also write the scale, start and speed through it.
float& Along(const Effect& E, Vec2& Of) { return Term__Upright(E) ? Of.y : Of.x; }

// So far from the player it is just out of sight.
float Edge(const Effect& E) {
    // With a view of 200 to each side and a `limit` of 30, the middle is 230 away when the near
    // tip touches the edge.
    Vec2 view = View__Radius();
    return Along(E, view) + E.limit;
}

void Speed_Line(Effect& E) {
    E.limit = random_int(20, 80) / 2.f;
    E.scale = {0.5f, 0.5f};
    Along(E, E.scale) = E.limit;  // its picture is two units long
    if (Arithmetic::Random__Alternative__Bool()) E.depth = _Sprite.depth.effect_Back;
    E.alpha = mag->bg->period.Term__Night() ? random_float(0.025f, 0.05f) : random_float(0.1f, 0.15f);
    // Whatever alpha was drawn, it fades out in half a second: 0.1 gives 0.2 per second.
    E.alpha_Speed = E.alpha / 0.5f;
    // A random point of the view, whose coordinate along the way is then replaced by the edge the
    // line comes from. With direction 1 and an edge of 230, it starts 230 left of the player, at
    // any height in the view.
    Vec2 from = View__Radius() * random_float(-1, 1);
    Along(E, from) = -E.direction * Edge(E);
    E.position = mag->player->phy.position.world + from;
    Along(E, E.speed) = E.direction * random_float(300, 400);
}

// As long as the player goes on as it did when the line began.
bool Term__Speed_Line__Stay(const Effect& E) {
    using namespace asked;
    const int S = mag->player->state;
    const Physics_Body& body = mag->player->phy;
    // The two groups of types share numbers (`fall` and `dash` are both 0), so the effect's id
    // must be told apart before its type.
    if (Term__Upright(E)) {
        constexpr auto& type = Effect__Type__Movement::_speed_Line.type.vertical;
        if (E.type == type.fall)
            return (fly.Jump(S) || chain.Jump(S) || chain.Front__Jump__Action(S)) &&
                   body.speed.y <= Character__Manager::speed.y.fall_limit;
        if (E.type == type.press_Down)
            return fly.Press_Down__Down(S) && body.speed.y <= air._press_Down.down.effect.speed_Limit;
        return true;
    }
    constexpr auto& type = Effect__Type__Movement::_speed_Line.type.horizontal;
    constexpr float gallop = 300, race = 360;
    // Lines stream backwards past a player who goes forwards, so the two directions must be
    // opposite.
    const bool onward = body.direction == -E.direction;
    // Horse and bicycle are asked for their speed, not their direction, so turning round at full
    // speed doesn't end a line. A `slide` has no case and runs on to the far edge.
    switch (E.type) {
        case type.dash: return go.Dash(S) && onward;
        case type.horse: return (ride.horse.Gallop(S) || ride.horse.Jump(S)) && std::abs(body.speed.x) >= gallop;
        case type.bicycle: return drive.Bicycle(S) && std::abs(body.speed.x) >= race;
        case type.motorcycle: return drive.motorcycle.Turbo(S) && onward;
        case type.car: return drive.car.Turbo(S) && onward;
        default: return true;
    }
}

void Speed_Line__Update(Effect& E) {
    Drift(E);
    Vec2 way = From_Player(E);
    // The direction's sign lets one test serve both ways: with -1 the line starts at 230 and ends
    // at -230, where the product is 230 again.
    if (Along(E, way) * E.direction >= Edge(E)) E.active = false;
    // Set anew in each frame: if the player takes up the movement again, the fading stops, but the
    // alpha already lost doesn't come back.
    E.fading = !Term__Speed_Line__Stay(E);
}

// ---- bubbles end at the surface

bool Term__Inside(Vec2 Pos, int Liquid_Type) {
    const Spot cell = Converter__Position::World__To__Tile_World(Pos);
    for (int d = 0; d < _Tile::depth.collider; ++d) {
        const int tile = mag->tile->Origin_Id(cell, d);
        if (Liquid_Type == liquid.water && Tile__Term::Interact__Water(tile)) return true;
        if (Liquid_Type == liquid.lava && Tile__Term::Interact__Lava(tile)) return true;
    }
    return false;
}

void Liquid__Tint(Effect& E) {
    if (E.type == liquid.lava) E.color = lava_Color;
}

void Liquid__Bubble__Update(Effect& E) {
    // Both the push per second and the greatest speed, so swinging from 5 to -5 takes two seconds.
    // `step` is 1 while the push goes left and 0 while it goes right.
    constexpr float wobble = 5;
    E.speed.x = std::clamp(E.speed.x + (E.step ? -wobble : wobble) * frame_time(), -wobble, wobble);
    // std::clamp returns the limit itself, so == on floats is exact here.
    if (std::abs(E.speed.x) == wobble) E.step = E.speed.x > 0;
    Drift(E);
    // 1.5 is half the picture's size of 3: the bubble ends when its top leaves the liquid, not its
    // middle.
    if (!Term__Inside(E.position + Vec2{0, 1.5f}, E.type)) E.active = false;
}

void Lava__Update(Effect& E) {
    Drift(E);
    if (!Term__Inside(E.position + Vec2{0, 0.5f}, liquid.lava)) E.active = false;
    // The colour changes every tenth of a second: at 0.25 the quotient is cut to 2, which is even
    // and gives lava_Color.
    E.color = static_cast<int>(E.timer / 0.1f) % 2 ? _Palette::_yellow._3 : lava_Color;
}

}  // namespace

void Effect__Type__Movement::Speed_Line__Instantiate__Start() {
    effect_pool().speed_Line = {.time = random_float(0.05f, 0.1f)};
}

void Effect__Type__Movement::Speed_Line__Instantiate(int Ed, int T, int Dir) {
    auto& clock = effect_pool().speed_Line;
    if (!Timers::Term_Timer(clock.timer, clock.time, true)) return;
    clock.time = random_float(0.05f, 0.1f);
    // No place is given, since Speed_Line puts the line at the view's edge by itself.
    mag->effect->Set__Type(Ed, {}, T, Dir);
}

void Movement__Effects(Effect_Kinds& on) {
    const int back = _Sprite.depth.effect_Back;
    for (const int Ed : {id.speed_Line.horizontal, id.speed_Line.vertical})
        on(Ed, {.picture = "Plane",
                .time = Effect_Kind::endless,
                .offset = 3,  // its middle is still outside when its tip is seen
                .start = Speed_Line,
                .update = Speed_Line__Update});

    // A splash stands in the waves, which are drawn a little below their cell's edge.
    on(id.liquid.splash_Small,
       {.picture = "Effect_Liquid_Splash_Small", .first = 0, .frames = 5, .pivot = {0, 1}, .start = Liquid__Tint});
    on(id.liquid.splash_Middle, {.picture = "Effect_Liquid_Splash_Middle_White", .frames = 5, .pivot = {0, 1.5f}});
    // Has to follow the entry without a type, which fills all types and would overwrite this one.
    on(id.liquid.splash_Middle, liquid.lava,
       {.picture = "Effect_Liquid_Splash_Middle_Lava", .frames = 5, .pivot = {0, 1.5f}});
    on(id.liquid.ripple,
       {.picture = "Effect_Liquid_Ripple", .frames = 5, .period = 0.075f, .depth = back, .start = Liquid__Tint});
    on(id.liquid.bubble, {.picture = "Effect_Liquid_Bubble",
                          .size = 3,
                          .time = 5,
                          .fade = 1,
                          .speed_Y = 10,
                          .start = Liquid__Tint,
                          .update = Liquid__Bubble__Update});
    on(id.liquid.lava, {.picture = "Plane",
                        .size = 1,
                        .time = 0.75f,
                        .fade = 1,
                        .alpha = 0.75f,
                        .speed_Y = 20,
                        .update = Lava__Update});

    on(id.move_Smoke, {.picture = "Effect_Move_Smoke", .frames = 2, .period = 0.1f, .fade = 0.25f, .depth = back});
    on(id.brake_Smoke, {.picture = "Effect_Brake_Smoke", .frames = 4, .fade = 0.25f, .pivot = {0, 2}, .alpha = 0.5f});
    on(id.press_Down.hit, {.picture = "Effect_Press_Down_Hit", .frames = 2, .pivot = {0, 0.5f}, .alpha = 0.75f});
    on(id.press_Down.smoke,
       {.picture = "Effect_Press_Down_Smoke", .frames = 5, .fade = 0.5f, .pivot = {0, 2}, .mirrored = true});
    // Show multiplies the pivot's x by the direction, so the cloud lies 7 units left for direction
    // 1 and 7 units right for -1.
    on(id.fart.standard,
       {.picture = "Effect_Fart", .frames = 2, .time = 0.55f, .fade = 0.5f, .pivot = {-7, 0}, .mirrored = true});
    on(id.fart.charge,
       {.picture = "Effect_Fart", .frames = 3, .time = 0.6f, .fade = 0.5f, .pivot = {-7, 0}, .mirrored = true});
}
