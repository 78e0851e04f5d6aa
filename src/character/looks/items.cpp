// Things in the hand that are only used standing.
#include "character/looks/items.h"

#include "audio/sound.h"
#include "blocks/drawing/state.h"
#include "blocks/home/bath.h"
#include "character/dressing/handheld_term.h"
#include "character/figure/held/held.h"
#include "character/looks/footsteps.h"
#include "character/looks/shared.h"
#include "character/poses/ids.h"
#include "core/manager.h"
#include "world/grid/manager.h"
#include "world/physics/manager.h"

namespace {

using Setup = Character__Sprite__Handheld__Setup;

constexpr auto& se = _Sound::_id.se;
constexpr auto& effect = Effect__Manager::_id;

// Two steps of different lengths; in the third it is over.
template <int Hundredths>
void Then(Actor& actor) {
    // A look's step function is given only the actor, so the length comes as a template argument,
    // in whole hundredths: 50 is 0.5 s.
    actor._sprite.time = Hundredths / 100.f;
}
template <int Hundredths>
State_Look Twice(float First, State_Look Look = {}) {
    // Lasting goes first, since steps and step are set over what it returns. Twice<50>(0.1f) shows
    // 0.1 s, then 0.5 s, and is over after 0.6 s.
    Look = Lasting(First, Look);
    Look.steps = 3;
    Look.step = Then<Hundredths>;
    return Look;
}

// ---- a radish, held out

void Creep(Actor& actor) { Footstep__Start(actor, on_Ground); }
void Creep__Frame(Actor& actor) { Footsteps(actor, 0.5f, on_Ground); }
void Creep__Show(Actor& actor) {
    constexpr auto& feed = _id.radish.feed;
    constexpr auto& poses = pose.radish.standard;
    const bool backward = actor.state == feed.down.backward || actor.state == feed.up.backward;
    const int step = actor._sprite.step;
    // The same three pictures in either order: steps 1, 2, 3 show 1, 2, 0 forwards and 2, 1, 0
    // backwards.
    actor.Image__Worn(in(feed.down, actor.state) ? poses.down : poses.up, backward ? 3 - step : step % 3);
}

// ---- the umbrella

void Umbrella__Show(Actor& actor) {
    using enum Setup::Umbrella_Type;
    const int held = actor.Handheld__Id();
    // The hand may hold something else by now; then the picture is left as it is.
    if (!Held_Item::Umberlla__Open(held) && !Held_Item::Umberlla__Close(held)) return;
    const bool opens = actor.state == _id.umberlla.close.open;
    // Step 1 shows the umbrella half way, in both directions. From step 2 on it is open or closed,
    // as the state says.
    Setup::Umberlla(actor.image, held, actor._sprite.step == 1 ? change : opens ? open_Standard : close);
    if (opens) Character__Sprite__Handheld__Depth::Umberlla__Open(actor.image, actor.Depths());
}

// ---- housework

void Strike__Show(Actor& actor) {
    // Step 1 keeps the picture of the state; the blow itself is picture 1 of the strike's poses.
    if (actor._sprite.step > 1) actor.Image__Worn(Shoe_Strike::of(actor.state).poses, 1);
}

// What the broom does to the effects on the ground happens once, on entry, before the dust of step
// 2 is seen.
void Sweep(Actor& actor) {
    mag->effect->Interact__Broom_Sweep(Physics__Manager::Position_Offset(actor.phy, {7, 1.5f}));
}
void Sweep__Step(Actor& actor) {
    if (actor._sprite.step == 2) actor.Effect__Direction(effect.broom.sweep, {13, 3});
    if (actor._sprite.step == step_Swept) actor._sprite.time = 0.3f;
}
void Sweep__Show(Actor& actor) {
    // The look has four steps but there are three pictures, so the step is held at 3. With 0.15,
    // 0.15 and 0.3 s the sweep takes 0.6 s.
    const int step = std::min(actor._sprite.step, step_Swept);
    actor.Image__Set(pose.broom_Sweep[step - 1]);
    Setup::Broom__Sweep(actor.image, actor.Handheld__Id(), step);
}

void Pour__End(Actor& actor) { Character__Effect::End(actor.eff, 0); }
void Pour(Actor& actor) {
    const Vec2 spout = Physics__Manager::Position_Offset(actor.phy, {19.5f, 7});
    // Slot 0 holds the id of one stream. An earlier one has to end before its id is written over,
    // or nothing could end it later.
    Pour__End(actor);
    actor.eff.array[0].list_Id = mag->effect->Set__Slot(effect.watering, spout, actor.phy.direction);
}

// The depth of the first closestool serves for all of them, both in the search for a bowl and in
// the change to it.
int bowl_Depth() { return _Tile.tiles[first_of(_Tile::id.home.toilet.closestool)].depth; }

void Plunger__Raise(Actor& actor) {
    // Heard when the plunger is taken out, not when it only moves from one of its states to
    // another.
    if (!in(_id.plunger, actor.state_Prev)) actor.Sound(se.pick);
}
void Plunge(Actor& actor) {
    // The order matters, as the first hit wins and ends the search: bowls seen from the front at 2
    // and -2, then bowls seen from the side at 0 and -2. If none fits, nothing happens.
    constexpr std::pair<float, Bowl> probes[] = {
        {2, Bowl::front}, {-2, Bowl::front}, {0, Bowl::side}, {-2, Bowl::side}};
    for (const auto& [x, bowl] : probes) {
        if (!Term__Closestool(actor, x, bowl)) continue;
        const Spot cell = Plunger__Cell(actor, x);
        return Block__State::Plunger__Closestool(cell.x, cell.y, bowl_Depth());
    }
}

// ---- the remote control and the trumpet

void Remote__Frame(Actor& actor) {
    // The 0.2 s are the length of the ready state, so the arm gets to 0 just as that ends. A later
    // step holds it at 0.
    static const Curve raised = Curve::line(0.2f, -45, 0);
    actor.image.arms[side::left].upper.root.angle(actor._sprite.step == 1 ? raised.at(actor._sprite.timer) : 0);
}

void Trumpet__Note(Actor& actor) {
    const Vec2 bell = actor.image.handheld.pivot.in(actor.root, {7.5f, random_float(-6, -4)});
    // Straight out of the bell, to the right at 0 or the left at 180, and up to 20 degrees off
    // either way.
    const float angle = (actor.phy.direction == Constants::right ? 0 : 180) + random_float(-20, 20);
    mag->effect->Set__Move__Color(effect.instrument.musical_Note, actor.phy.position.world + bell, angle, 20,
                                  Effect__Type__Instrument::Musical_Note__Color());
    // Sets how long it takes to the next note, a little different each time. Blow__Frame counts it
    // down and comes back here, so one breath gives a chain of notes.
    actor.__state._trumpet.effect = {.time = random_float(0.35f, 0.45f)};
}
// Other valves in the same breath make no note of their own.
void Blow(Actor& actor) {
    if (actor.state_Prev != _id.trumpet.blow._1 && actor.state_Prev != _id.trumpet.blow._2) Trumpet__Note(actor);
}
void Blow__Show(Actor& actor) {
    // The trumpet's own picture is touched only if a trumpet is still in the hand.
    if (Holds(actor, can_Do.trumpet)) Setup::Trumpet(actor.image, actor.Handheld__Id(), 2);
}
void Blow__Frame(Actor& actor) {
    auto& [timer, time] = actor.__state._trumpet.effect;
    if (Timers::Term_Timer(timer, time, true)) Trumpet__Note(actor);
}

void Offering__Looks(Looks& on) {
    constexpr auto& feed = _id.radish.feed;
    on(under(_id.give.ready, _id.squat.kneel_Give.ready), Lasting(0.3f));
    on(under(_id.give.action, _id.squat.kneel_Give.action), Twice<50>(0.1f, {.show = Second_Pose}));
    on(under(_id.torch, _id.lamp), {.sound = se.pick});
    // The two idle states are taken out of the group, for there he stands still: no creeping and
    // no footsteps.
    on(under(feed) - feed.down.idle - feed.up.idle,
       {.steps = 3, .period = 0.1f, .enter = Creep, .show = Creep__Show, .frame = Creep__Frame});

    // The bite is heard twice, at the start of action and again at end, 0.7 s later if action runs
    // its course.
    const auto snack = [&](const auto& S, int Bite) {
        on(S.ready, Lasting(0.2f));
        on(S.action, Twice<50>(0.2f, {.sound = Bite}));
        on(S.end, {.sound = Bite});
    };
    snack(_id.eat__Handheld.hot_Cross_Bun, se._eat.bread);
    snack(_id.eat__Handheld.gingerbread_Man, se._eat.cookie);
}

void Umbrella__Looks(Looks& on) {
    constexpr auto& S = _id.umberlla;
    constexpr float quick = Constants::time_Interval_Action;
    // Opening starts from a closed umbrella and leads to the open state, and closing the other way
    // round, so each look names a next state in the other group.
    on(S.close.open, Twice<30>(quick, {.next = S.open.up, .sound = se.umberlla.open, .show = Umbrella__Show}));
    on(S.open.close, Twice<30>(quick, {.next = S.close.up, .sound = se.umberlla.close, .show = Umbrella__Show}));
    on(S.together.kiss.action, Lasting(quick, {.sound = se.kiss, .effect = effect.heart, .point = {8.5f, 9.5f}}));
    on(S.together.kiss.end, Lasting(0.5f));
}

void Housework__Looks(Looks& on) {
    for (const Shoe_Strike& strike : Shoe_Strike::all) {
        on(under(strike.id.ready, strike.id.combo), Lasting(0.1f));
        on(strike.id.action,
           Twice<10>(0.1f,
                     {.sound = se.shoe__Hit, .effect = strike.effect, .point = strike.point, .show = Strike__Show}));
        on(strike.id.end, Lasting(0.3f));
    }

    // Four steps for three pictures: the fourth ends the look, so that the swept pose gets its
    // full time.
    on(_id.broom_Sweep.action, {.steps = step_Swept + 1,
                                .period = 0.15f,
                                .once = true,
                                .sound = se.broom_Sweep,
                                .enter = Sweep,
                                .step = Sweep__Step,
                                .show = Sweep__Show});
    on(_id.broom_Sweep.combo, Lasting(0.15f));
    // The stream has no end of its own in the look, so leaving the state has to end it.
    on(_id.watering, {.enter = Pour, .leave = Pour__End});

    constexpr auto& plunger = _id.plunger;
    on(plunger.hold, {.enter = Plunger__Raise});
    on(under(plunger.up._2, plunger.down._2, plunger.front._2, plunger.back), {.sound = se.pick});
    on(plunger.closestool.ready, {.sound = first_of(se.plunger.closestool)});
    // The second sound of the closestool pair; the first is heard in ready.
    on(plunger.closestool.action, {.sound = first_of(se.plunger.closestool) + 1, .enter = Plunge});
}

void Gadget__Looks(Looks& on) {
    constexpr auto& remote = _id.tv_Remote;
    constexpr auto& blow = _id.trumpet.blow;
    // Set as show and as frame, so the arm is placed with the picture and then moved in the frames
    // after it.
    on(remote.ready, Lasting(0.2f, {.next = remote._1, .show = Remote__Frame, .frame = Remote__Frame}));
    on(remote._2, Lasting(0.1f, {.next = remote._1}));
    on(blow._1, Lasting(0.1f, {.next = blow._2, .enter = Blow, .show = Blow__Show, .frame = Blow__Frame}));
    // No period and no next: the breath goes on until something else changes the state.
    // Blow__Frame keeps the notes coming meanwhile.
    on(blow._2, {.frame = Blow__Frame});
    on(blow.end, Lasting(1, {.next = _id.trumpet.idle}));
}

constexpr auto& hit = _id.shoe.hit;
constexpr auto& puff = effect.shoe.hit;
constexpr auto& struck = pose.shoe.hit;

}  // namespace

// clang-format off
const Shoe_Strike Shoe_Strike::all[] = {
    {hit.ground,    {6, 0},      {12, 5},  puff.ground, {7.5f, 2},  struck.ground.action.standard},
    {hit.side.up,   {11, 10.5f}, {0, 9},   puff.side,   {9, 10.5f}, struck.side.up.action.standard},
    {hit.side.down, {11, 4},     {0, 8},   puff.side,   {8, 2.5f},  struck.side.down.action.standard},
    {hit.back.up,   {6, 14},     {12, 12}, puff.middle, {7, 15},    struck.back.up.action.standard},
    {hit.back.down, {6, 4},      {12, 8},  puff.middle, {8, 3},     struck.back.down.action.standard},
};
// clang-format on

const Shoe_Strike& Shoe_Strike::of(int S) {
    // S must belong to one of the five strikes, as the result of the search is used without a
    // test.
    return *std::ranges::find_if(all, [S](const Shoe_Strike& strike) { return in(strike.id, S); });
}

Spot Plunger__Cell(const Actor& actor, float X) { return Physics__Manager::Position_Offset_Tile(actor.phy, {X, 1}); }

// A bowl seen from the side counts only if it opens towards the actor: facing right, he needs one
// whose view is left.
bool Term__Closestool(const Actor& actor, float X, Bowl Seen) {
    const int id = mag->tile->Id_(Plunger__Cell(actor, X), bowl_Depth());
    const auto towards_Him = actor.phy.direction == Constants::right ? Bath_Fitting::left : Bath_Fitting::right;
    // The kind is tested first, so that a fitting is looked up only for a tile that is a
    // closestool.
    return Bath_Fitting::is_Closestool(id) &&
           Bath_Fitting::of(id).view == (Seen == Bowl::front ? Bath_Fitting::front : towards_Him);
}

void Item__Looks(Looks& on) {
    Offering__Looks(on);
    Umbrella__Looks(on);
    Housework__Looks(on);
    Gadget__Looks(on);
}
