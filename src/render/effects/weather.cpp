// Single drops, flakes, leaves and stars around the player. The sky starts them; each notices for itself that its
// weather is over.
#include "character/states/term.h"
#include "core/manager.h"
#include "core/palette.h"
#include "core/screen_fit.h"
#include "player/manager.h"
#include "render/effects/effect.h"
#include "render/sky/background_manager.h"
#include "render/view/camera_manager.h"
#include "world/physics/across.h"

// Half the view's width and height in the world, which grows with the camera's size.
Vec2 View__Radius() { return Vec2{_Screen.width / 2.f, _Screen.height / 2.f} * Camera__Manager::Size(); }

// The way from the player to the nearest copy of the effect. In a world 1000 wide, an effect at
// 990 is 20 to the left of a player at 10, not 980 to the right.
Vec2 From_Player(const Effect& E) {
    const Vec2 player = mag->player->phy.position.world;
    return Nearest(E.position, player) - player;
}

namespace {

using Weather = Background__Weather;
using Self = Effect__Type__Background;
constexpr auto& id = Effect__Manager::_id.background;
constexpr int beside = 20;  // tiles beyond the view's sides, from where they may still come into it

const Weather& weather() { return mag->bg->weather; }
bool Term__Reaches(int Weather_Id) { return weather().id == Weather_Id && weather().Term__Effect(); }

// An effect ends a tile beyond the edge that it goes to, and two beyond the one that it comes from.
void Margin__Check(Effect& E, int Way) {
    constexpr float tile = _Tile::pixel_Size;
    const Vec2 way = From_Player(E), view = View__Radius();
    // Way turns y round for what falls, so that the lower bound is the side the effect comes from
    // and the upper one the side it goes to. The sides have far more room, as the wind or the
    // player's movement may still bring it into view.
    if (Arithmetic::Outside(way.y * Way, -view.y - 2 * tile, view.y + tile) || std::abs(way.x) > view.x + beside * tile)
        E.active = false;
}

void Brighten(Effect& E) {
    // Stops at alpha_Full, and leaves the alpha to Live once the effect fades. Both use
    // alpha_Speed, so it comes and goes at the same rate.
    if (!E.fading) E.alpha = std::min(E.alpha + E.alpha_Speed * frame_time(), E.alpha_Full);
}

// ---- pollen

Color Pollen__Color() {
    using P = struct _Palette;
    const Background__Period& period = mag->bg->period;
    const int scenery = mag->bg->background.id;
    if (scenery == Background__Bg::_id.desert) return period.Term__Night() ? P::_brown.b._1 : P::_brown.b._0;
    if (scenery != Background__Bg::_id.forest_Dead) return P::white;
    return period.Term__Morning() ? P::_orange.a._3_5 : period.Term__Twilight() ? P::_orange.a._2 : P::_orange.a._3;
}

// Pollen rises and sinks by turns, each time up to another speed.
void Pollen__Turn(Effect& E, int Way) {
    E.step = Way;
    E.limit = random_float(0, Way == Constants::up ? 5 : 10);
}

void Pollen(Effect& E) {
    // The part of its full alpha that it gains per second. With 0.5 it needs two seconds to
    // appear, and these are added to its time below.
    const float rate = random_float(0.5f, 1);
    E.alpha_Speed = E.alpha_Full * rate;
    E.alpha = 0;
    E.time += 1 / rate;  // its life begins when it is fully there
    E.color = Pollen__Color();
    Pollen__Turn(E, Arithmetic::Random__Alternative__Bool() ? Constants::up : Constants::down);
    // Begins somewhere below the first limit, so that pieces started together don't rise and sink
    // in step.
    E.speed.y = E.step * random_float(0, E.limit);
    E.accelerate.y = random_float(2.5f, 5);
    Any_Angle(E);
    E.rotate = random_float(-60, 60);
    if (!Arithmetic::Term__Random(3)) E.depth = _Sprite.depth.effect_Back;
    else if (Arithmetic::Random__Alternative__Bool()) E.depth = _Sprite.depth.effect_Front.back;
}

void Pollen__Update(Effect& E) {
    // Smelling a flower keeps pollen alive without its weather. Once set, the fading isn't taken
    // back here, even if the weather returns.
    const bool blowing = Term__Reaches(Weather::_id.pollen) && weather().pollen_Air.step == Fading::stays;
    if (!blowing && !term.standard.action.handheld.Smell_Flower(mag->player->state)) E.fading = true;
    Brighten(E);
    E.speed.y += E.step * E.accelerate.y * frame_time();
    Drift(E);
    // The sign of `step` lets one test serve both ways. A piece that reaches 4 upwards may get a
    // limit of 7 downwards: it slows, stops and sinks until its speed is -7.
    if (E.step * E.speed.y >= E.limit) Pollen__Turn(E, -E.step);
}

// ---- rain

void Rain(Effect& E) {
    const bool storm = E.type == Self::_rain.type.thunderstorm;
    // Turns the plain square into a streak five times as high as it is wide.
    E.scale = E.scale * Vec2{0.4f, 2};
    E.angle = Arithmetic::Random_Range_Offset((storm ? Weather::_thunderstorm : Weather::_rain).angle, 5);
    // The streak stands upright at angle 0 and should then fall straight down, which as a
    // direction is -90; hence the 90 taken off.
    E.speed = Arithmetic::AngleMove(storm ? 750 : 500, Arithmetic::AngleMoveAngle(E.angle - 90));
    // Fades from its first frame, without waiting for its time to be over.
    E.fading = true;
}

// A drop always fades as it falls, and twice as fast where no rain belongs.
void Rain__Update(Effect& E) {
    Drift(E);
    // Set in each frame, before Live takes the alpha off. A drop lives half a second at most, so
    // it falls about 250 units in rain and 375 in a storm.
    E.alpha_Speed = E.alpha_Full / (weather().Term__Rain() && weather().Term__Effect() ? 0.5f : 0.25f);
    Margin__Check(E, Constants::down);
}

// ---- what sways: flakes, leaves, petals and embers

void Sway(Effect& E, float Accelerate, float Limit) {
    E.step = Arithmetic::Random__Alternative__Int();
    E.accelerate.x = Accelerate;
    E.limit = Limit;
}

// The weather is a template argument because a kind's update gets nothing but the effect; each
// weather so has a function of its own.
template <int Weather_Id>
void Sway__Update(Effect& E) {
    Weather::Sway sway{E.step, E.speed.x};
    // This does the whole move, so Drift isn't called. The speed is passed as a fall, positive
    // downwards, which makes it negative for embers that rise.
    E.position = Weather::Update__Position(sway, {E.accelerate.x, E.limit, -E.speed.y}, E.position);
    E.step = sway.step;
    E.speed.x = sway.speed;
    // The picture turns to the side it sways to. Its tilt changes sign along with it, so that it
    // leans the same way seen from its front.
    if (E.kind->mirrored && (E.speed.x < 0) != (E.scale.x < 0)) {
        E.scale.x = -E.scale.x;
        E.angle = -E.angle;
    }
    // Taken back if the weather returns in time, though the alpha already lost stays lost.
    E.fading = !Term__Reaches(Weather_Id);
    Margin__Check(E, E.speed.y > 0 ? Constants::up : Constants::down);
}

void Snow(Effect& E) {
    const float speed = random_float(10, 15);
    // With the same number for both, a flake goes from rest to its full speed in one second.
    Sway(E, speed, speed);
}

void Leaf(Effect& E) {
    const float limit = random_float(10, 20);
    Sway(E, 0.75f * limit, limit);
    E.angle = random_float(E.effect_Id == id.leaf ? 10 : 0, 30);
}

void Glow(Effect& E) {
    const float accelerate = random_float(15, 30);
    // The limit is three quarters of the push, so an ember is at full speed after 0.75 seconds: 20
    // per second up to 15.
    Sway(E, accelerate, 0.75f * accelerate);
}

// ---- stars

// Those far behind are fainter and slower, and the large ones among them smaller.
void Star(Effect& E) {
    E.rotate = random_float(30, 60) * (Arithmetic::Random__Alternative__Bool() ? 1 : -1);
    if (E.type_Second != Self::_star.depth.back) return;
    const bool large = E.type == Self::_star.type.large;
    if (large) E.scale = Vec2{1, 1} * random_float(0.25f, 0.75f);
    // Become has already worked out the fading from the kind's alpha, so alpha, alpha_Full and
    // alpha_Speed must all be replaced together.
    E.alpha = E.alpha_Full = random_float(large ? 0.5f : 0.25f, 0.75f);
    E.alpha_Speed = E.alpha / E.kind->fade;
    E.speed.y = random_float(2.5f, 10);
    E.depth = _Sprite.depth.weather_Back._1;
}

void Star__Update(Effect& E) {
    // Unlike a flake, a star whose weather returns while it fades gets brighter again, through
    // Brighten.
    E.fading = weather().id != Weather::_id.star;
    Brighten(E);
    Drift(E);
    if (std::abs(From_Player(E).y) > Weather::Effect__Position_Y()) E.active = false;
}

// For what has no time of its own: it lasts until its update finds it too far away or makes it
// fade, which takes half a second unless the update sets another rate.
Effect_Kind Particle(Effect_Kind Kind) {
    Kind.time = Effect_Kind::endless;
    Kind.fade = 0.5f;
    return Kind;
}

}  // namespace

void Background__Effects(Effect_Kinds& on) {
    constexpr auto& of = Weather::_id;
    on(id.pollen, {.picture = "A",
                   .size = 2,
                   .time = {5, 10},
                   .scale = {0.5f, 0.75f},
                   .alpha = {0.25f, 0.5f},
                   .speed_X = {-10, -5},
                   .start = Pollen,
                   .update = Pollen__Update});
    on(id.rain,
       Particle(
           {.picture = "Plane", .scale = {0.75f, 1.5f}, .alpha = {0.4f, 0.6f}, .start = Rain, .update = Rain__Update}));
    on(id.snow, Particle({.picture = "Effect_Background_Snow",
                          .scale = {0.75f, 1.5f},
                          .alpha = {0.5f, 0.9f},
                          .speed_Y = {-10, -5},
                          .start = Snow,
                          .update = Sway__Update<of.snow>}));
    // The loop keeps the two pictures alternating, so the last frame never counts as the end.
    on(id.glow, Particle({.picture = "Effect_Background_Glow",
                          .frames = 2,
                          .period = Weather::glow_Time,
                          .loop = true,
                          .scale = {0.75f, 1.5f},
                          .alpha = {0.5f, 1},
                          .speed_Y = {15, 30},
                          .start = Glow,
                          .update = Sway__Update<of.glow>}));

    Effect_Kind leaf = Particle({.picture = "Effect_Background_Leaf",
                                 .mirrored = true,
                                 .scale = {0.5f, 1.5f},
                                 .alpha = {0.5f, 0.9f},
                                 .speed_Y = {-7.5f, -5},
                                 .start = Leaf,
                                 .update = Sway__Update<of.leaf>});
    // Stored as a copy, so the changes below make the petals and leave the leaves as they are.
    on(id.leaf, leaf);
    leaf.picture = "Effect_Background_Sakura";
    leaf.scale.max = 1.25f;
    leaf.update = Sway__Update<of.sakura>;
    on(id.sakura, leaf);

    Effect_Kind star = Particle({.picture = "Effect_Background_Star_Small",
                                 .scale = {0.75f, 1},
                                 .alpha = {0.75f, 1},
                                 .speed_Y = {5, 10},
                                 .start = Star,
                                 .update = Star__Update});
    on(id.star, star);
    star.picture = "Effect_Background_Star_Large";
    star.scale = {0.5f, 1.25f};
    // After the entry for all types, so that it replaces only the large one.
    on(id.star, Self::_star.type.large, star);
}
