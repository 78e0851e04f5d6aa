#include "audio/sound.h"
#include "character/looks/seated.h"
#include "character/looks/shared.h"
#include "character/poses/ids.h"

namespace {

constexpr auto& se = _Sound::_id.se;
constexpr int strokes = 5;

void Relief__Frame(Actor& actor) {
    static const Curve hop{{0, 0}, {0.125f, 3}, {0.25f, 0}};
    if (actor._sprite.step == 1) actor.image_Pivot.at({0, hop.at(actor._sprite.timer)});
}

// Down and up twice; the last stroke is held.
void Wipe__Show(Actor& actor) {
    const auto& paper = in(_id.defecate.side, actor.state) ? pose.defecate.side.tissue : pose.defecate.front.tissue;
    const int step = actor._sprite.step;
    const bool down = step < strokes && step % 2 == 0;
    actor.Image__Set(down ? paper.down : paper.up);
    if (down) actor.Sound(se.tissue_Brush);
    if (step == strokes) actor._sprite.time = 0.4f;
}

// After wiping, the hand is up already.
void Paper__Up(Actor& actor) {
    if (actor.state_Prev != actor.state - 1) actor.Sound(se.tissue_Brush);
}
static_assert(_id.defecate.side.tissue.up - 1 == _id.defecate.side.tissue.brush);

void Toilet(Looks& on, const auto& S, const State_Look& seated) {
    State_Look reach = on.of[_id.action.standard];
    reach.sound = se.tissue_Get;
    reach.enter = nullptr;  // it only takes paper

    on(S.idle, seated);
    on(S.action, {.steps = 2, .period = 1, .once = true, .frame = Strain});
    on(S.end, {.steps = 2,
               .period = 0.5f,
               .once = true,
               .next = S.idle.standard,
               .sound = se.defecate,
               .frame = Relief__Frame});
    on(S.tissue.get, reach);
    on(S.tissue.brush, {.steps = strokes + 1, .period = 0.2f, .once = true, .show = Wipe__Show});
    on(S.tissue.up, {.enter = Paper__Up});
    on(S.tissue.down, {.sound = se.tissue_Brush});
    on(S.tissue.drop, {.steps = 2, .period = 0.4f, .once = true, .next = S.idle.standard, .sound = se.tissue_Brush});
}

}  // namespace

void Toilet__Looks(Looks& on) {
    Toilet(on, _id.defecate.side, seated_Side);
    Toilet(on, _id.defecate.front, seated_Front);
}
