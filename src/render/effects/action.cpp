// What goes with eating, kissing, clapping and bathing, and the glint of a crab's claw.
#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/palette.h"
#include "player/manager.h"
#include "player/others.h"
#include "render/effects/effect.h"
#include "world/physics/across.h"

namespace {

constexpr auto& id = Effect__Manager::_id;

void Heart__Update(Effect& E) {
    E.speed.y = std::min(E.speed.y + E.accelerate.y * frame_time(), 20.f);
    Drift(E);
}

bool Term__Kissed(const Actor& Who, const Effect& Heart) {
    const Vec2 middle = Who.phy.position.world + Who.phy.collider.middle;
    return Who.name != Heart.parent &&
           Arithmetic::Position_Inside_Range(Nearest(Heart.position, middle), middle, Who.phy.collider.size * 0.5f);
}

Actor* Kissed(const Effect& Heart) {  // the first that it has reached
    if (Term__Kissed(*mag->player, Heart)) return mag->player;
    const auto guest = std::ranges::find_if(guests(), [&](const Actor* one) { return Term__Kissed(*one, Heart); });
    return guest == guests().end() ? nullptr : *guest;
}

// Every device flies its own copy, and sees for itself whom it hits.
void Air_Kiss__Heart__Side__Update(Effect& E) {
    Drift(E);
    Actor* const who = Kissed(E);
    if (!who) return;
    Others::Shy__Here(*who);
    mag->effect->_Set(id.air_Kiss.hit, E.position, 0);
    mag->sound->Play(_Sound::_id.se.bubble_Pop, E.position);
    E.active = false;
}

void Red(Effect& E) { E.color = _Palette::red; }

// The two halves are its two frames: their jagged edges fit.
void Air_Kiss__Break(Effect& E) {
    Red(E);
    E.position.x += E.direction;
    E.frame = E.direction < 0 ? 1 : 2;
}

void Air_Kiss__Break__Update(Effect& E) {
    E.speed.y -= 80 * frame_time();
    Drift(E);
}

void Hearts(Effect_Kinds& on) {
    Effect_Kind heart{.picture = "Effect_Heart",
                      .frames = 3,
                      .period = 0.075f,
                      .time = 0.5f,
                      .fade = 0.5f,
                      .scale = {0.7f, 1},
                      .alpha = 0.75f,
                      .speed_X = {12, 28},
                      .directed = true};
    Effect_Kind side = heart, front = heart;

    heart.start = [](Effect& E) { E.accelerate.y = random_float(12, 28); };
    heart.update = Heart__Update;
    on(id.heart, heart);

    side.time = 3;
    side.speed_X = {20, 28};
    side.speed_Y = {-2, 2};
    side.update = Air_Kiss__Heart__Side__Update;
    on(id.air_Kiss.heart.side, side);

    front.time = 0.75f;
    front.fade = 0.25f;
    front.speed_X = {-10, 10};
    front.speed_Y = {-5, 10};
    front.directed = false;
    on(id.air_Kiss.heart.front, front);

    on(id.air_Kiss.hit, {.picture = "Effect_Air_Kiss_Hit", .frames = 2, .alpha = 0.75f, .start = Red});
    on(id.air_Kiss._break, {.picture = "Effect_Air_Kiss_Break",
                            .frames = 2,
                            .period = 0,
                            .time = 0.05f,
                            .fade = 0.25f,
                            .alpha = 0.75f,
                            .speed_X = 10,
                            .speed_Y = 20,
                            .directed = true,
                            .start = Air_Kiss__Break,
                            .update = Air_Kiss__Break__Update});
}

}  // namespace

void Action__Effects(Effect_Kinds& on) {
    Hearts(on);
    on(id.pull_Radish__Sweat, {.picture = "Effect_Pull_Radish_Sweat", .frames = 3, .mirrored = true, .scale = 0.5f});
    on(id.eat, {.picture = "Effect_Eat", .frames = 3, .mirrored = true});
    on(id.clink, {.picture = "Effect_Clink"});
    on(id.hand_In_Hand__Join, {.picture = "Effect_Hand_In_Hand_Join", .frames = 2});
    on(id.clapping, {.picture = "Effect_Clapping"});
    on(id.slap, {.picture = "Effect_Slap", .time = 0.1f, .mirrored = true});
    on(id.rock_Paper_Scissors, {.picture = "Effect_Rock_Paper_Scissors", .time = 0.1f, .mirrored = true});
    on(id.bath_Water_Splash, {.picture = "Effect_Bath_Water_Splash_Side", .frames = 4, .mirrored = true});
    on(id.bath_Water_Splash, Effect__Type__Action::_bath_Water_Splash.type.down,
       {.picture = "Effect_Bath_Water_Splash_Down", .frames = 4, .mirrored = true});
    on(id.sharp, {.picture = "Effect_Sharp", .frames = 2, .period = 0.1f, .time = 0.15f});
}
