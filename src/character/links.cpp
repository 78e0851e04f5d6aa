#include "character/links.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "character/sides.h"
#include "world/physics/across.h"

namespace links {
namespace {

const auto members = [] {
    using enum Gait;
    std::array<Member, _id.number> all{};
    Place place = Place::front;
    const auto shake = [&](const auto& S, Gaze gaze) {
        all[S.initiative] = {place, shakes, gaze};
        all[S.passive] = {place, shaken, gaze};
    };
    const auto stairs = [&](const auto& S) {
        all[S.up.idle] = {place, up_Idle};
        all[S.up.walk] = {place, up_Walk};
        all[S.down.idle] = {place, down_Idle};
        all[S.down.walk] = {place, down_Walk};
    };
    const auto leader = [&](const auto& S, Gaze gaze) {
        all[S.idle] = {place, idle, gaze};
        all[S.run] = {place, run, gaze};
        all[S.jump.standard] = {place, jump, gaze};
        all[S.jump.action] = {place, jump_Action, gaze};
        all[S.fly] = {place, fly, gaze};
    };
    const auto led = [&](const auto& S) {
        for (const auto& [ids, gait] : {std::pair{S.idle, idle}, {S.run, run}, {S.jump, jump}, {S.fly, fly}}) {
            all[ids.standard] = {place, gait};
            all[ids.up] = {place, gait, Gaze::up};
            all[ids.front] = {place, gait, Gaze::front};
            all[ids.back] = {place, gait, Gaze::back};
        }
        shake(S.shake, Gaze::standard);
        stairs(S.stair);
    };

    constexpr auto& at = _id.hand_In_Hand;
    leader(at.front._front, Gaze::standard);
    stairs(at.front._front.stair);
    all[at.front._front.action.standard] = {place, action};
    all[at.front._front.action.up] = {place, action_Up};
    leader(at.front.back, Gaze::back);
    shake(at.front.back.shake, Gaze::back);
    all[at.front.back.action] = {place, action, Gaze::back};
    place = Place::middle;
    led(at.middle);
    place = Place::back;
    led(at.back);
    all[at.back.greet] = {place, greet};
    return all;
}();

Actor* other(const Actor& Who, const std::string& Name) {
    Actor* const found = actor(Name);
    return found == &Who ? nullptr : found;
}

// ---- arms

enum Toward { to_Front, to_Back };
struct Grip {
    int arm;
    float height;  // of the hands, above the middle between the shoulders
};

bool seen_From_Behind(Member Who) {
    return Who.gait == Gait::up_Idle || Who.gait == Gait::up_Walk || Who.gait == Gait::action_Up;
}

Grip grip(Member Who, Toward Link) {
    const bool turned = Who.leads() && Who.gaze == Gaze::back;
    const bool mirrored = turned || seen_From_Behind(Who);
    const int arm = (Link == to_Back) != mirrored ? side::right : side::left;
    if (Who.gait == Gait::jump_Action && turned) return {arm, 1};
    if (Who.gait == Gait::jump || Who.gait == Gait::jump_Action || Who.gait == Gait::fly) return {arm, 0};
    const bool raised = (Who.shaking() && (turned || Link == to_Front)) || (turned && Who.gait == Gait::action);
    return {arm, raised ? -0.5f : -1.5f};
}

Vec2 shoulder(const Actor& Who, int Arm) { return Who.image.arms[Arm].upper.root.in(Who.root); }

// Out: the way along x in which the arm is drawn. The long picture has the elbow in its middle; the sleeves keep their
// length, one at the shoulder and one at the wrist.
void Stretch(const Player__Image::Arm& arm, Vec2 Gap, float Out) {
    constexpr float sleeve = 1.5f, picture = 4, shy_Of_Ends = 0.95f;
    const float half = std::hypot(Gap.x, Gap.y) / 2;
    arm.upper.root.angle(std::atan2(Gap.y * Out, Gap.x * Out) * 180 / std::numbers::pi_v<float>);
    arm.lower.root.angle(0);
    arm.lower.root.at({half * Out, 0});
    arm.hand.root.at({half * Out, 0});
    arm.lower.pieces[0].pivot.scale({2 * half / picture * shy_Of_Ends * Out, 1});
    arm.lower.pieces[1].pivot.at({(sleeve - half) * Out, 0});
    arm.sleeve.piece.pivot.at({(half - sleeve) * Out, 0});
}

// Both work out the same point, so the hands meet whatever each of them is doing.
void Hold(const Actor& Who, const Actor* Other, Toward Link) {
    if (!Other) return;
    const Grip own = grip(member(Who), Link), his = grip(member(*Other), Link == to_Front ? to_Back : to_Front);
    const Vec2 middle = (shoulder(Who, own.arm) + way(Who, *Other) + shoulder(*Other, his.arm)) * 0.5f;
    const Vec2 hands = middle + Vec2{0, std::max(own.height, his.height)};
    const auto& arm = Who.image.arms[own.arm];
    const float out = (own.arm == side::right) == seen_From_Behind(member(Who)) ? 1 : -1;
    Stretch(arm, Who.root.in(Who.image.body.upper.root, hands) - arm.upper.root.at(), out);
}

}  // namespace

Member member(int S) { return members[S]; }

int Member::id() const {
    int found = -1;
    for (int S = first_of(_id.hand_In_Hand.front); in(_id.hand_In_Hand, S); ++S) {
        const Member& known = members[S];
        if (known.place == place && known.gait == gait && (found < 0 || known.gaze == gaze)) found = S;
    }
    return found;
}

// A name stays when its hand is gone, and who had it may hold another's by now: he is asked what he does.
Actor* ahead(const Actor& Who) {
    return member(Who).led() ? other(Who, Who.__state._hand_In_Hand.user.front) : nullptr;
}
Actor* behind(const Actor& Who) {
    return member(Who).pulls() ? other(Who, Who.__state._hand_In_Hand.user.back) : nullptr;
}

bool leads(const Actor& Who, const Actor& Other) {
    const Actor* front = ahead(Other);
    for (std::size_t i = 0; front && front != &Who && i < guests().size(); ++i) front = ahead(*front);
    return front == &Who;
}

std::vector<Actor*> followers(const Actor& Who) {
    std::vector<Actor*> all;
    const Actor* front = &Who;
    for (Actor* next = behind(Who); next && ahead(*next) == front; next = behind(*next)) {
        if (next->own || std::ranges::count(all, next)) break;
        all.push_back(next);
        front = next;
    }
    return all;
}

Vec2 way(const Actor& From, const Actor& To) {
    return Nearest(To.phy.position.world, From.phy.position.world) - From.phy.position.world;
}

bool Try_Turn__Follower(const Actor& Who, Actor& Follower) {
    if (lead(Who, Follower) <= 0 || Follower.phy.direction == Who.phy.direction) return false;
    Follower.Direction(Who.phy.direction);
    return true;
}

void Hold_Hands(const Actor& Who) {
    Hold(Who, ahead(Who), to_Front);
    Hold(Who, behind(Who), to_Back);
}

}  // namespace links
