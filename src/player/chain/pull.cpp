#include "character/states/rules_air.h"
#include "net/guest/messages.h"
#include "net/guest/physics.h"
#include "player/chain/chain.h"
#include "player/physics/physics.h"

// The leader has moved. Each follower is pulled after the one ahead of him, and up and down with the leader.
namespace {

void Speed_Y(Actor& Guest, float Spd) {
    Guest.phy.speed.y = Spd;
    send(messages::led_Speed_Y, Guest.name, Spd);
}

void Footing(Actor& Guest) {
    if (!chain.Passive__Ground(Guest.state) || Guest.phy.contact.bottom) return;
    if (!Guest__Physics::Term__Contact__Stair__Down(Guest))
        Linked::Guest__To(Guest, links::member(Guest).id(links::Gait::jump));
}

// How far up he goes. When the leader has landed, who is still in the air falls on by himself.
float Lift(Actor& Guest) {
    const int S = ply().state, before = ply().prev.state;
    const float level = links::way(Guest, ply()).y;
    if (chain.Front__Fly(S)) return std::max(level, 0.f);
    const bool jumps = chain.Passive__Jump(Guest.state);
    Footing(Guest);
    if (chain.Front__Jump(S)) return jumps ? level : 0;
    if (jumps && chain.Front__Jump(before)) Speed_Y(Guest, ply().prev.speed.y);
    else if (jumps && Guest.phy.speed.y >= 0) Speed_Y(Guest, air._jump.speed.level);
    return chain.Front__Front__Stair__Walk(S) || chain.Front__Front__Stair__Walk(before) ? level : 0;
}

}  // namespace

void Player__Physics::Guest__Movement() {
    if (!chain.Front(ply().state)) return;
    const auto followers = links::followers(ply());
    const Actor* front = &ply();
    for (Actor* guest : followers) {
        if (!chain.Passive(guest->state)) break;
        const float gap = links::way(*guest, *front).x;
        guest->phy.speed.add = {gap - std::clamp(gap, -links::spacing, links::spacing), Lift(*guest)};
        if (guest->phy.speed.add != Vec2{}) {
            // Slopes go by his speed: he comes to stand on one as if he had gone there himself.
            const float own = std::exchange(guest->phy.speed.x, guest->phy.speed.add.x);
            Guest__Physics::_Update(*guest);
            guest->phy.speed.x = own;
        }
        guest->Speed_Add_Zero();
        front = guest;
    }
    for (const Actor* guest : followers) links::Hold_Hands(*guest);
}

void Player__Physics::Guest__Check__Relieve() {
    const Actor* const next = Linked::me().pulls() ? links::behind(ply()) : nullptr;
    if (!next) return;
    const Vec2 gap = links::way(ply(), *next);
    if (std::hypot(gap.x, gap.y) > links::farthest) Linked::Relieve__Distance();
}
