#include "character/moods.h"

#include "character/states/term.h"

namespace {

using namespace asked;
using Id = Character__State__Id;

constexpr auto& tub = seat.bath.bathtub;
constexpr auto& shower = seat.bath.shower;
constexpr auto& heads = _id.tent.middle.head;

struct Mood {
    constexpr Mood(const Id::Idle_& Rest) : Mood(under(Rest), Rest) {}
    constexpr Mood(const States& From, const Id::Idle_& Rest) : from(From), shy(Rest.shy), helpless(Rest.helpless) {}
    constexpr Mood(const States& From, int Shy, int Helpless) : from(From), shy(Shy), helpless(Helpless) {}

    States from;
    int shy, helpless;
};

// clang-format off
const Mood moods[] = {
    {stand.To__Idle__Shy,                   _id.idle.standard},
    {stand.To__Idle__Carry__Shy,            _id.idle.carry},
    {stand.squat.To__Idle__Shy,             _id.squat.idle},
    {climb.side.Idle__Static,               _id.climb.side.idle.shy, _id.climb.side.idle.helpless},
    {seat.sit.side.To__Idle__Shy,           _id.sit.side.idle},
    {seat.sit.front.To__Idle__Shy,          _id.sit.front.idle},
    {seat.kneel.To__Idle__Shy,              _id.kneel.idle},
    {under(_id.recline.side),               _id.recline.side.idle},
    {under(_id.recline.front),              _id.recline.front.idle},
    {seat.sleep.front.To__Front__Idle__Shy, _id.sleep.front._front.idle},
    {tub.To__Down__Idle__Shy,               _id.bathtub.down.idle},
    {tub.To__Down__Lie__Shy,                _id.bathtub.down.lie},
    {tub.To__Stand__Idle__Shy,              _id.bathtub.stand.idle},
    {shower.To__Standard__Idle__Shy,        _id.shower.standard.idle},
    {under(_id.shower.back.slap.bear),      _id.shower.back.idle, _id.shower.back.idle},  // no face to be seen

    // These change only from one mood to another.
    _id.look_Up.standard, _id.look_Up.carry, _id.umberlla.together.standard, _id.umberlla.together.down,
    _id.sleep.side.idle, _id.sleep.front.side.idle, _id.defecate.side.idle, _id.defecate.front.idle,
    heads.middle.idle.middle, heads.middle.idle.left, heads.middle.idle.right,
    heads.left.idle.middle, heads.left.idle.left, heads.left.idle.right,
    heads.right.idle.middle, heads.right.idle.left, heads.right.idle.right,
};

const struct { States from; Id::Two_ to; } slaps[] = {
    {stand.squat.To__Slap__Bear__1,      _id.squat.slap.bear._1},
    {climb.front.To__Slap__Bear__1,      _id.climb.front.slap.bear._1},
    {climb.side.To__Slap__Bear__1,       _id.climb.side.slap.bear._1},
    {act.To__Slap__Bear__1,              _id.slap.bear._1},
    {seat.sit.side.To__Slap__Bear__1,    _id.sit.side.slap.bear._1},
    {seat.sit.front.To__Slap__Bear__1,   _id.sit.front.slap.bear._1},
    {seat.kneel.To__Slap__Bear__1,       _id.kneel.slap.bear._1},
    {seat.sleep.front.To__Slap__Bear__1, _id.sleep.front.slap.bear._1},
    {tub.To__Down__Slap__Bear__1,        _id.bathtub.down.slap.bear._1},
    {tub.To__Stand__Slap__Bear__1,       _id.bathtub.stand.slap.bear._1},
    {shower.To__Standard__Slap__Bear__1, _id.shower.standard.slap.bear._1},
    {shower.To__Back__Slap__Bear__1,     _id.shower.back.slap.bear._1},
};
// clang-format on

int To_Mood(int S, int Mood::*Which) {
    for (const Mood& mood : moods)
        if (mood.from(S)) return mood.*Which;
    return -1;
}

}  // namespace

int To_Shy(int S) { return To_Mood(S, &Mood::shy); }
int To_Helpless(int S) { return To_Mood(S, &Mood::helpless); }

int To_Splashed(int S) {
    constexpr auto& down = _id.bathtub.down;
    constexpr auto& up = _id.bathtub.stand;
    static constexpr States sits = under(down.idle, down.lie, down.sleep, down.splash_Water.bear.end),
                            stands = under(up.idle, up.look_Up, up.splash_Water.bear.end);
    return sits(S) ? down.splash_Water.bear.action : stands(S) ? up.splash_Water.bear.action : -1;
}

int To_Slapped(int S, int Hand) {
    for (const auto& [from, to] : slaps)
        if (from(S)) return Hand == 1 ? to._1 : to._2;
    return -1;
}
