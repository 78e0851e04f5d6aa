// The ball flies by itself; meanwhile the handle turns to the cup that will catch it.
#include "audio/sound.h"
#include "character/figure/held/held.h"
#include "character/looks/items.h"
#include "character/looks/shared.h"
#include "character/poses/ids.h"

namespace {

using Setup = Character__Sprite__Handheld__Setup;
using enum Cup;

constexpr auto& id = _id.kendama;
// Steps 1 to 4 are seen. Step 5 has no picture of its own; Flight__Frame jumps to it to end the
// flight.
constexpr int last_Step = 4, caught = 5;
constexpr float gravity = 250;

struct Handle {
    Vec2 at;
    float angle;
};
// Heights are above the ground; the ball hangs on the hand, which is `hand` high at rest and rises with the body.
struct Hold {
    int idle, hop, end;
    Handle handle;
    float ball_X, ball_Y, hand;
};
// The rows stand in the order of Cup, because hold() uses the cup as the index.
constexpr Hold holds[] = {
    {id.up.idle, id.up.up, id.up.end, {{0, 0}, 0}, 0, 8, 5.25f},
    {id.front.idle, id.front.up, id.front.end, {{1.75f, -1.25f}, -90}, 2, 6.5f, 4.25f},
    {id.down.idle, id.down.up, id.down.end, {{0, -3}, -180}, 0, 7, 5.25f},
};
constexpr const Hold& hold(Cup Of) { return holds[static_cast<int>(Of)]; }

// A change of cup in mid-air. During step 1 the handle goes from first to last; after that it
// rests as the new cup's hold says.
struct Turn {
    int state;
    Cup from, to;
    float time;
    Handle first, last;
    float ball_X, hand;
};
// Between the cups, the handle lies level a little below the hand.
constexpr Handle level{{0.25f, -1.75f}, -90}, flipping{{1.75f, -1.75f}, -90};
// clang-format off
constexpr Turn turns[] = {
    {id.up.to.front,   up,    front, 0.1f, hold(up).handle,   level,                        0, 5.75f},
    {id.up.to.down._1, up,    down,  0.2f, hold(up).handle,   hold(down).handle,            0, 5.75f},
    {id.up.to.down._2, up,    down,  0.2f, hold(up).handle,   {hold(down).handle.at, 180},  0, 5.75f},
    {id.front.to.up,   front, up,    0.1f, level,             hold(up).handle,              1, 5.25f},
    {id.front.to.down, front, down,  0.1f, level,             hold(down).handle,            1, 5.25f},
    {id.down.to.up,    down,  up,    0.2f, hold(down).handle, hold(up).handle,              0, 5.75f},
    {id.down.to.front, down,  front, 0.1f, hold(down).handle, level,                        0, 5.75f},
};
// clang-format on
const Turn* turn_of(int S) {
    // Null for states that change no cup, such as idle, hop and end. Callers use that to tell a
    // turn from a hop.
    const auto turn = std::ranges::find(turns, S, &Turn::state);
    return turn == std::end(turns) ? nullptr : turn;
}

int step(const Actor& actor) { return std::min(actor._sprite.step, last_Step); }
const Hold& hold(const Actor& actor) { return hold(Kendama__Cup(actor.state)); }

void Place(Actor& actor, const Handle& Handle_, bool Mirrored, float Ball_X, float Hand) {
    if (!Holds(actor, can_Do.kendama)) return;
    const auto& parts = actor.image.handheld.sprites;
    // The handle takes the first 4 or 2 sprites, depending on the state, and the next three follow
    // the ball.
    const int ball = Setup::Term__Kendama__Bottom(actor.state) ? 4 : 2;
    for (int i = 0; i < ball; ++i) {
        parts[i].obj.at(Handle_.at);
        parts[i].obj.angle(Handle_.angle);
        parts[i].obj.scale({Mirrored ? -1.f : 1.f, 1});
    }
    // Ball heights count from the ground but sprites from the hand. At rest in the upper cup that
    // is 8 - 5.25 = 2.75; with the body up by 1 it is 9 - 6.25, the same.
    for (int i = ball; i < ball + 3; ++i) parts[i].obj.at({Ball_X, actor.__state._kendama.ball.y - Hand});
}
// Rise: how far the body has come up, 0 to 2.
void Place(Actor& actor, int Rise) {
    const Hold& held = hold(actor);
    // Comparing addresses works because hold() returns the row of the table itself. Each cup but
    // the upper one has its handle mirrored.
    Place(actor, held.handle, &held != &hold(up), held.ball_X, held.hand + Rise);
}
void Pose(Actor& actor, int Rise) {
    const auto& of = Kendama__Cup(actor.state) == front ? pose.kendama.front : pose.kendama.up;
    actor.Image__Worn(of.standard, Rise);
}

// ---- the ball at rest

void Take_Out(Actor& actor) {
    if (!in(id, actor.state_Prev)) actor.Sound(_Sound::_id.se.pick);
}
template <int Rise>
void Rest__Show(Actor& actor) {
    // Naming only y also drops the speed left over from the flight.
    actor.__state._kendama.ball = {.y = hold(actor).ball_Y + Rise};
    Place(actor, Rise);
}

// ---- in flight

int Hop__Rise(const Actor& actor) { return 2 - std::abs(step(actor) - 2); }

void Flight__Place(Actor& actor) {
    const Turn* const turn = turn_of(actor.state);
    const bool early = step(actor) <= 2;
    if (in(id.front.to.front, actor.state)) {
        // One flip is mirrored in steps 3 and 4, the other in steps 1 and 4.
        const bool mirrored = actor.state == id.front.to.front._1 ? !early : step(actor) % 3 == 1;
        Place(actor, early ? flipping : hold(front).handle, mirrored, 2, early ? 5.75f : 5.25f);
    } else if (turn && step(actor) == 1) {
        // Goes from 0 to 1 during step 1. Half way from the upper cup to the lower one the handle
        // is at -90 degrees, or at 90 in the state that turns the other way.
        const float part = actor._sprite.timer / turn->time;
        const Handle now{turn->first.at + (turn->last.at - turn->first.at) * part,
                         std::lerp(turn->first.angle, turn->last.angle, part)};
        Place(actor, now, turn->from != up, turn->ball_X, turn->hand);
    } else {
        // A turn keeps the body at 1. A hop rises and sinks with steps 1 to 4: 1, 2, 1, 0.
        Place(actor, turn ? 1 : Hop__Rise(actor));
    }
}

void Flight__Show(Actor& actor) {
    if (in(id.front.to.front, actor.state)) {
        constexpr int tops[] = {2, 3, 2, 1};
        if (Holds(actor, can_Do.kendama))
            Setup::Kendama(actor.image, actor.Handheld__Id(), actor.state, tops[step(actor) - 1]);
        if (step(actor) > 2) Pose(actor, 1);
    } else if (step(actor) > 1) {
        Pose(actor, turn_of(actor.state) ? 1 : Hop__Rise(actor));
    }
    Flight__Place(actor);
}

// Only the ball ends the last step.
void Flight__Step(Actor& actor) {
    if (actor.state == hold(actor).hop) actor._sprite.time = 0.1f;
    // Has to come after the line above, which would otherwise let step 4 of a hop run out before
    // the ball is down.
    if (step(actor) == last_Step) actor._sprite.time = std::numeric_limits<float>::infinity();
}

void Flight__Frame(Actor& actor) {
    auto& [y, speed] = actor.__state._kendama.ball;
    // The ball is caught with the body up by 1, hence the + 1. A hop from the lower cup ends at
    // the upper cup's height, 8 + 1 = 9.
    const float cup = (actor.state == id.down.up ? hold(up) : hold(actor)).ball_Y + 1;
    y += speed * frame_time();
    // Only a falling ball is caught, or one rising past the cup would stop there. The catch may
    // come in any step, and jumping to step 5 ends the look.
    if (speed < 0 && y <= cup) actor._sprite.step = caught;
    else speed -= gravity * frame_time();
    Flight__Place(actor);
}

State_Look Flight(float Time_, Cup To, State_Look::Run Enter = nullptr) {
    return {.steps = caught,
            .period = Time_,
            .once = true,
            .next = hold(To).end,
            .enter = Enter,
            .step = Flight__Step,
            .show = Flight__Show,
            .frame = Flight__Frame};
}

}  // namespace

// Turns are looked up first, because their states also lie in the group of the cup they leave.
// What is in neither up nor front counts as down.
Cup Kendama__Cup(int S) {
    if (const Turn* turn = turn_of(S)) return turn->to;
    return in(id.up, S) ? up : in(id.front, S) ? front : down;
}

// At 65 up against a gravity of 250 the ball climbs for about 0.26 s, some 8.5 high, to about
// 18.5.
void Kendama__Spring__Up(Actor& actor) { actor.__state._kendama.ball = {.y = 10, .speed = 65}; }

void Kendama__Looks(Looks& on) {
    for (const Cup cup : {up, front, down}) {
        on(hold(cup).idle, {.enter = Take_Out, .show = Rest__Show<0>});
        on(hold(cup).hop, Flight(0.05f, cup, Kendama__Spring__Up));
        on(hold(cup).end, Lasting(0.1f, {.sound = _Sound::_id.se.kendama, .show = Rest__Show<1>}));
    }
    // No enter function here: a turn takes over the ball with the height and speed it already has.
    for (const Turn& turn : turns) on(turn.state, Flight(turn.time, turn.to));
    on(id.front.to.front, Flight(0.075f, front));
}
