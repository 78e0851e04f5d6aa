#pragma once
#include <vector>

#include "character/actor.h"

// Characters that go hand in hand. Each knows only the names of its two neighbours; all else is read from its state,
// which is a place, a gait and a gaze.
namespace links {

enum class Place { none, front, middle, back };
enum class Gait {
    idle,
    shakes,  // hands, and has begun it
    shaken,
    greet,  // the last one offers the other hand
    run,
    up_Idle,  // on stairs
    up_Walk,
    down_Idle,
    down_Walk,
    jump,
    jump_Action,
    fly,
    action,
    action_Up
};
enum class Gaze { standard, up, front, back };  // the leader has two: away from the next one, and back at him

struct Member {
    Place place = Place::none;
    Gait gait = Gait::idle;
    Gaze gaze = Gaze::standard;

    bool leads() const { return place == Place::front; }
    bool led() const { return place == Place::middle || place == Place::back; }
    bool pulls() const { return place == Place::front || place == Place::middle; }
    bool shaking() const { return gait == Gait::shakes || gait == Gait::shaken; }
    bool standing() const { return gait <= Gait::greet; }
    bool on_Stairs() const { return gait >= Gait::up_Idle && gait <= Gait::down_Walk; }
    int id() const;  // a gait that has no such gaze does without; -1: that place has no such gait
    int id(Gait Other) const { return Member{place, Other, gaze}.id(); }
};
Member member(int S);
inline Member member(const Actor& Who) { return member(Who.state); }

inline constexpr float spacing = 14, farthest = 32;  // a neighbour is pulled along; is lost

inline auto& names(Actor& Who) { return Who.__state._hand_In_Hand.user; }
Actor* ahead(const Actor& Who);  // whose hand he holds
Actor* behind(const Actor& Who);
bool leads(const Actor& Who, const Actor& Other);  // however many are between them
std::vector<Actor*> followers(const Actor& Who);   // the guests behind him, each once even if their names form a ring

Vec2 way(const Actor& From, const Actor& To);  // the short one
// Above 0: he has his back to the other.
inline float lead(const Actor& Who, const Actor& Other) { return way(Other, Who).x * Who.phy.direction; }
bool Try_Turn__Follower(const Actor& Who, Actor& Follower);  // to face him, if it looks the other way

void Hold_Hands(const Actor& Who);  // his own arms reach halfway to his neighbours'

}  // namespace links
