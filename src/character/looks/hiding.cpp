/*
 * Gives the looks for climbing into, waiting and kissing in armoires, coffins and tents, largely
 * as poses of a set length with a sound. Both sizes of tent share Tent, and the two kisses in the
 * middle one share Tent__Kiss, which is handed the heart to set on entry.
 */
#include "audio/sound.h"
#include "character/looks/shared.h"
#include "character/poses/ids.h"
#include "character/states/rules_hand.h"
#include "character/states/term.h"
#include "core/manager.h"
#include "render/effects/manager.h"

// In armoires, coffins and tents.
namespace {

constexpr auto& se = _Sound::_id.se;

constexpr int crawl_Steps = 5;

void Face_Right(Actor& actor) { actor.Direction(Constants::right); }

void Crawl__Show(Actor& actor) {
    const int step = std::min(actor._sprite.step, crawl_Steps);
    // The two crawling pictures take turns: steps 1 to 5 show 0, 1, 0, 1, 0. The step is held at 5
    // because the look counts one step more, in which it is over.
    actor.Image__Set(term.special.tile.other.Tent__In(actor.state) ? pose.crawl.back : pose.crawl.front,
                     (step - 1) % 2);
    if (step == crawl_Steps) actor._sprite.time = 0.4f;
}

void Tent(Looks& on, const auto& S) {
    on(under(S.in_, S.out_), {.steps = crawl_Steps + 1,
                              .period = 0.15f,
                              .once = true,
                              .sound = se.tent,
                              .enter = Face_Right,
                              .show = Crawl__Show});
    on(under(S.hide.left, S.hide.right), {.sound = se.sit});
}

// The direction is a template argument because a look's enter function is given nothing but the
// actor.
template <int Dir>
void Heart(Actor& actor) {
    mag->effect->_Set(Effect__Manager::_id.heart, actor.phy.position.world + Vec2{0, 4}, Dir);
}

void Tent__Kiss(Looks& on, const auto& S, State_Look::Run heart) {
    constexpr auto& time = hand._kiss._time;
    // The heart and the smack belong to action alone; a combo lasts as long but shows neither.
    on(S.action, Lasting(time.action, {.sound = se.kiss, .enter = heart}));
    on(S.end, Lasting(time.end));
    on(S.combo, Lasting(time.action));
}

}  // namespace

void Hiding__Looks(Looks& on) {
    constexpr float climb = 0.2f, ready = 0.5f;
    on(_id.armoire.climb, Lasting(climb));
    on(_id.armoire.ready, Lasting(ready));

    // The whole coffin first, then the states in it that need another sound or length.
    on(_id.coffin, {.sound = se.door_Wood});
    on(_id.coffin.vertical.ready, Lasting(ready, {.sound = se.sit}));
    on(_id.coffin.horizontal.climb, Lasting(climb, {.sound = se.sit}));
    on(_id.coffin.horizontal.ready, Lasting(ready));

    Tent(on, _id.tent.small);
    Tent(on, _id.tent.middle);
    Tent__Kiss(on, _id.tent.middle.head.left.kiss, Heart<Constants::right>);
    Tent__Kiss(on, _id.tent.middle.head.right.kiss, Heart<Constants::left>);
}
