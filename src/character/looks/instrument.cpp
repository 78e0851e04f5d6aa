/*
 * Gives the looks of playing an instrument: notes that fly up, sticks that come down, sparks where
 * they hit. Pianos, stick instruments and the taiko each enter a strike state, show it for a set
 * time and go on by themselves to idle through the look's next state. What a strike shows, and
 * where, is looked up by state in one table, which the stick instruments and the taiko share.
 */
#include <cmath>
#include <numbers>

#include "character/looks/shared.h"
#include "core/manager.h"
#include "core/my_behaviour.h"
#include "render/effects/manager.h"
#include "world/physics/manager.h"

// Playing is only seen here: the notes are heard from the instrument's screen.
namespace {

constexpr auto& effect = Effect__Manager::_id.instrument;
constexpr auto& spark = Effect__Type__Instrument::_drum_Kit.type;
constexpr auto& beat = Effect__Type__Instrument::_taiko__Hit.type;
constexpr int left = Constants::left, right = Constants::right;

// A note starts on a ring above the head, and flies outwards.
void Note(Actor& actor) {
    // The angle lies between 15 and 165 degrees, so a note never flies downwards. cos and sin need
    // it in radians, the effect gets it in degrees. At 90 the note starts 7 + 16 = 23 above the
    // actor's position.
    const float angle = 90 + MyBehaviour::Random__Range(-75.f, 75.f), turn = angle * std::numbers::pi_v<float> / 180;
    const Vec2 at = actor.phy.position.world + Vec2{0, 7} + Vec2{std::cos(turn), std::sin(turn)} * 16;
    mag->effect->Set__Move__Color(effect.musical_Note, at, angle, 20, Effect__Type__Instrument::Musical_Note__Color());
}

// One place that is hit: the state that hits it, the point as seen from the actor, and the kind
// and direction of the spark. Direction 0 is for sparks that go straight up.
struct Strike {
    int state;
    Vec2 point;
    int type, direction;
};
// clang-format off
constexpr Strike strikes[] = {
    {_id.vibraphone.right,  {11, 8.5f},   spark.side,    right},
    {_id.vibraphone.left,   {-11, 8.5f},  spark.side,    left},
    {_id.piano_Glass.right, {10, 12.5f},  spark.side,    right},
    {_id.piano_Glass.left,  {-10, 12.5f}, spark.side,    left},
    {_id.drum_Kit.crash,    {-8.5f, 17},  spark.upright, 0},
    {_id.drum_Kit.ride,     {9.5f, 15},   spark.upright, 0},
    {_id.drum_Kit.hi_Hats,  {-12, 8.5f},  spark.side,    left},
    {_id.drum_Kit.snare,    {-10, 4.5f},  spark.side,    left},
    {_id.drum_Kit.floor,    {11, 4.5f},   spark.side,    right},
    {_id.taiko.dong._1,     {5, 22},      beat.dong,     right},
    {_id.taiko.dong._2,     {-5, 22},     beat.dong,     left},
    {_id.taiko.ka._1,       {13, 16},     beat.ka,       right},
    {_id.taiko.ka._2,       {-13, 16},    beat.ka,       left},
};
// clang-format on

void Flash(const Actor& actor, int Effect) {
    // The result is used without a test for the end of the table, so a state that gets here must
    // have a row. A new strike on the sticks or the taiko needs one too.
    const Strike& strike = *std::ranges::find(strikes, actor.state, &Strike::state);
    // The direction in the table is turned with the actor, and 0 stays 0.
    mag->effect->Set__Type(Effect, Physics__Manager::Position_Offset(actor.phy, strike.point), strike.type,
                           strike.direction * actor.phy.direction);
}

// The stick is raised, and stays where it came down.
void Strike__Show(Actor& actor) {
    // Step 1 is the raised stick. Step 2 brings the picture of the blow and the spark and is
    // stretched to a second; in step 3 the look is over.
    if (actor._sprite.step != 2) return;
    actor._sprite.time = 1;
    actor.Image__Set(actor.image_State + 1);
    Flash(actor, effect.drum_Kit);
}

void Taiko__Beat(Actor& actor) {
    const auto jitter = [] { return MyBehaviour::Random__Range(-1.f, 1.f); };
    Flash(actor, effect.taiko.hit);
    actor.Effect(effect.taiko.sound_Wave, {jitter(), 16 + jitter()});
}

void Taiko__Sway(Actor& actor) { actor._sprite.sway.by_degrees(actor.image, 5, -5, Arm_Sway::to_And_Fro); }

// Stays in a state for Time, then goes on to Next. The second step is there only to end the first.
constexpr State_Look Until(float Time, int Next, State_Look::Run enter = nullptr) {
    return {.steps = 2, .period = Time, .once = true, .next = Next, .enter = enter};
}

void Piano(Looks& on, const auto& S) {
    on(S._1, {.enter = Note});
    on(S._2, Until(1, S.idle, Note));
}

void Sticks(Looks& on, const auto& S) {
    // This covers the whole group, idle included, so idle gets its own look afterwards. Otherwise
    // it would strike as well, and it has no row in the table.
    on(S, {.steps = 3, .period = 0.1f, .once = true, .next = S.idle, .enter = Note, .show = Strike__Show});
    on(S.idle, {.enter = [](Actor& actor) { actor.Direction(right); }});
}

}  // namespace

void Instrument__Looks(Looks& on) {
    Piano(on, _id.piano.front);
    Piano(on, _id.piano.side);
    Sticks(on, _id.vibraphone);
    Sticks(on, _id.piano_Glass);
    Sticks(on, _id.drum_Kit);

    constexpr auto& block = _id.temple_Block;
    // The hit runs by itself: 0.2 s in the first state, 1 s in the second, then idle.
    on(block.hit._1, Until(0.2f, block.hit._2, [](Actor& actor) {
           actor.Effect__Direction(effect.temple_Block, {14, 6});
       }));
    on(block.hit._2, Until(1, block.idle));

    on(_id.taiko, Until(1.5f, _id.taiko.idle, Taiko__Beat));
    on(_id.taiko.idle, {.show = Taiko__Sway, .frame = Sway__Frame});
}
