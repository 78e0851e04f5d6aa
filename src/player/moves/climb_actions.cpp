// What the free hand does on ladders and walls, where that differs from other postures.
#include "character/states/rules_hand.h"
#include "player/hands/posture.h"
#include "player/moves/climb.h"

namespace {

constexpr auto& bubbles = _id.climb.front.blow_Bubble;
constexpr int up = Constants::up, down = Constants::down;

void Reach(int S, int Face) {
    ply().Speed_Zero();
    Shared::Reach(S, Keys::Touch__Offset(Face, hand._action.position.toggle.standard));
}

// ---- ladders

// Where the keys that are held lead.
std::optional<int> Held_Way() {
    if (now()._climb.front.type == _Tile::interact.climb.front.free)
        return Keys::Term__Orientation__Keep() ? std::optional(Ladder::freely) : std::nullopt;
    if (keys()._up.keep) return up;
    return keys()._down.keep ? std::optional(down) : std::nullopt;
}
bool Try_Climb_On() {
    const auto way = Held_Way();
    if (way) Ladder::Move(*way);
    return way.has_value();
}

bool Try_Move_Or_Jump() {
    if (Ladder::Try_To__Move()) return true;
    if (!In_Air::Term__Input__Jump()) return false;
    Jump::Standard(Player__Part::from.jump);
    return true;
}

int Bubbles__Way() {
    const int S = ply().state;
    return in(bubbles.move.free, S) ? Ladder::freely : in(bubbles.move.up, S) ? up : down;
}
bool Keys__Bubbles__Idle() {
    const auto way = Held_Way();
    if (!way || !keys().action.keep) return false;
    Ladder::Blow_Bubble__Move(*way, {.goes_On = true});
    return true;
}
bool Keys__Bubbles__Move() {
    const auto way = Held_Way();
    const bool blows = climb.front.Blow_Bubble__Action(ply().state);
    if (!way) State::Set__Speed_Zero(blows ? bubbles.idle.action : bubbles.idle.end);
    else if (!keys().action.keep) Ladder::Move(*way);
    else if (*way != Bubbles__Way()) Ladder::Blow_Bubble__Move(*way, {.goes_On = blows});
    else return false;
    return true;
}
void Bubbles__Move__Update() {
    const int way = Bubbles__Way();
    if (way == Ladder::freely) Climb::Move__Update(hor(), ver());
    else Climb::Move__Update(0, way);
    if (climb.front.Blow_Bubble__Action(ply().state) && Breath::Term__Bubbles__Spent())
        Ladder::Blow_Bubble__Move(way, {});
}

// ---- walls: he keeps looking where the key points

void Wall__Rest() {
    if (here().side < 0 && Keys::Term__Direction__Opposite__Keep()) Wall::Idle__Back();
    else if (here().side > 0 && Keys::Term__Direction__Keep()) Wall::Idle__Front();
    else Wall::Idle__Standard();
}

}  // namespace

void Ladder::Action() { Reach(_id.climb.front.action, 1); }
void Wall::Action(int Face) { Reach(Face > 0 ? _id.climb.side.action.front : _id.climb.side.action.back, Face); }

void Ladder::Blow_Bubble__Move(int Way, Resume Blowing) {
    const auto& ids = Way == freely ? bubbles.move.free : Way == up ? bubbles.move.up : bubbles.move.down;
    State::Set__Speed_Zero(Blowing.goes_On ? ids.action : ids.end);
    Kind__Set(Way);
}

void Climb::Handlers(Player__Handlers& on) {
    constexpr auto& ladder = climb.front;
    constexpr auto& wall = climb.side;
    Posture_Rules::Of(Posture::ladder) = {.rest = Ladder::To__Idle};
    Posture_Rules::Of(Posture::wall) = Posture_Rules::Of(Posture::wall_Back) = {.rest = Wall__Rest};

    on(_id.climb.front.action, [] {
        if (Shared::Try_Action__Hand__Update__End()) Ladder::To__Idle();
    });
    on.input(ladder.Slap__Exert__Ready, [] { return keys().action.keep && Try_Move_Or_Jump(); });
    on.input(ladder.Slap__Exert__End, [] { return Try_Move_Or_Jump() || Ladder::Try_Use_Weapon(); });
    on.input(_id.climb.front.slap.bear, [] { return Try_Climb_On() || Ladder::Keys__Common(); });
    on.input(bubbles.idle.action, Keys__Bubbles__Idle);
    on.input(bubbles.idle.end, Try_Climb_On);
    on.input(bubbles.move, Keys__Bubbles__Move);
    on(bubbles.move, Bubbles__Move__Update);

    on(_id.climb.side.action, [] {
        if (Shared::Try_Action__Hand__Update__End()) Wall::Idle__Standard();
    });
    on.input(wall.Slap__Exert__Ready, [] { return keys().action.keep && Wall::Keys__Idle__Common(); });
    on.input(
        under(wall.Slap__Exert__End, _id.climb.side.air_Kiss.side.front.end, _id.climb.side.air_Kiss.side.back.end),
        Wall::Keys__Idle__Common);
    on.input(_id.climb.side.slap.bear, Wall::Keys__Idle__Front);
}
