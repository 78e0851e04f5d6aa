#include "character/manager.h"
#include "character/states/rules_hand.h"
#include "player/names.h"
#include "player/physics/physics.h"
#include "progress/player_guide.h"
#include "world/edit/toggle.h"
#include "world/physics/manager.h"

using Self = Player__State__Common;

// What is there but can't be switched: it is pushed, or popped.
static bool Try_Push(Vec2 Pos) {
    const bool tile = Character__Manager::Action__Tile(phy(), Pos, true);
    const bool thing = Character__Manager::Action__Objects(phy(), Pos);
    const bool effect = Character__Manager::Action__Effect(phy(), Pos, true);
    return tile || thing || effect;
}

void Self::Action__Interact(Vec2 Pos) {
    if (!Try_Handheld__Exchange(Pos)) Interact(Pos);
}
// What only sways has a hint for a switch, too, so it counts in any case.
void Self::Interact(Vec2 Pos) {
    Toogle__Start(Pos);
    Try_Push(Pos);
}
bool Self::Try_Interact(Vec2 Pos) {
    const bool switched = By_Hand::Term__Tile__Toggle__Action__Start(Pos);
    if (switched) Toogle__Start(Pos);
    return Try_Push(Pos) || switched;
}

void Self::Reach(int S, Vec2 Pos, Reach_Start How) {
    if (How.interact) Action__Interact(Pos);  // first: the hint for a switch counts by how he stood
    State::_Set(S);
}

// The first pose is short; then the hand is out until the key is let go.
bool Self::Try_Action__Hand__Update__End() {
    Toogle__Update();
    if (!State::Term__Shown() || keys().action.keep) return false;
    Toogle__End();
    return true;
}

void Self::Action__End__State() {
    if (keys()._up.keep) Stand::Look_Up();
    else if (keys()._down.keep) Squat::Idle();
    else Stand::Idle__Standard();
}

// A switch is let go once: when the hand leaves its cell or at the end.
void Self::Toogle__Start(Vec2 Pos) {
    auto& switched = now()._action.position;
    Toogle__End();
    switched = {.toggle = Pos, .start = Physics__Manager::Position_Offset_Tile(phy(), Pos), .is_Same = true};
    Tile__Toggle::Trigger_Origin(switched.start, Tile__Toggle::type.action.start, false);
    Player__Guide::Count(Deed::toggle);
}
void Self::Toogle__Update() {
    auto& switched = now()._action.position;
    switched.now = Physics__Manager::Position_Offset_Tile(phy(), switched.toggle);
    if (switched.now != switched.start) Toogle__End();
}
void Self::Toogle__End() {
    auto& switched = now()._action.position;
    if (std::exchange(switched.is_Same, false))
        Tile__Toggle::Trigger_Origin(switched.start, Tile__Toggle::type.action.end, false);
}

void Self::Hop(Vec2 Way, float Height, float Time) {
    const auto [x, y] = phy().position.world;
    now().sit.jump = {.animation = {.position = {Curve::line(Time, x, x + Way.x),
                                                 {{0, y}, {Time / 2, y + Height}, {Time, y + Way.y}}}}};
}
bool Self::Hop__Update() {
    auto& [timer, animation] = now().sit.jump;
    const auto& [x, y] = animation.position;
    timer += frame_time();
    Player__Physics::Position__Set(x.at(timer), y.at(timer));
    return timer >= x.end();
}
