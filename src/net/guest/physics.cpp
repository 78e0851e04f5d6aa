#include "net/guest/physics.h"

#include "audio/sound.h"
#include "character/states/rules.h"
#include "net/guest/guest.h"
#include "net/guest/messages.h"
#include "player/chain/chain.h"
#include "render/effects/manager.h"
#include "world/grid/term.h"
#include "world/physics/manager.h"
#include "world/physics/step.h"

namespace {

using World = Physics__Manager;
using Forces = Character__Physics;
constexpr auto& timing = World::_timeing;

bool Term__Drops(int S) {
    return chain.Stair__Down__Walk(S) || chain.Passive__Stair__Down(S) ||
           (chain.Passive__Jump(S) && chain.Front__Jump(ply().state) && ver() == Constants::down);
}

// His state stays the same on the way.
struct Guest_Step final : Body_Step {
    int S;
    explicit Guest_Step(Actor& Guest) : Body_Step(Guest.phy), S(Guest.state) {}

    bool belts() override { return Forces::Term__Conveyor__State__Horizontal(S); }
    bool lifts() override { return Forces::Term__Conveyor__State__Vertical(S); }
    bool slowed() override {
        // A guest who is pulled through water keeps up with the hand that pulls him.
        static const States pulled = under(_id.hand_In_Hand.middle.run, chain.Middle__Stair__Walk,
                                           _id.hand_In_Hand.back.run, chain.Back__Stair__Walk, chain.Passive__Jump);
        return Forces::Term__Prev__Interact__Liquid(phy, S) && !pulled(S);
    }
    bool slopes() override {
        return term.Standard(S) ? Forces::Term__Slope__Standard(phy, S) || Forces::Term__Slope__Standard__Guest(S)
                                : Forces::Term__Slope__Special(S);
    }
    bool solid() override { return !term.Special__Tile(S) && !go.Dash_Slide(S); }  // else he is where he says
    void floor() override {
        World::Border_Bottom_Plane(phy);
        if (phy.contact.platform && Term__Drops(S)) phy.contact.bottom = phy.offset.bottom = false;
        World::Border_Bottom_Slope(phy);
    }
};

// A led guest is torn away by a wall, or by a ceiling that the player has passed.
void Renew__Led(Actor& Guest, int S) {
    const Physics_Body& body = Guest.phy;
    bool torn = chain.Passive__Ground(S) && World::Term_Border_Bounce_Horizontal(body);
    if (!chain.Passive__Ground(S) && body.border.top.bounce) {
        const Vec2 head{body.collider.pivot.x, body.collider.top};
        mag->effect->Set__Send(Effect__Manager::_id.press_Down.hit, body.position.world + head, 0);
        Guest.Sound(_Sound::_id.se.heavy);
        torn = body.position.world.y != phy().position.world.y;
    }
    if (torn) Linked::Relieve__Guest_(Guest, links::names(Guest).front);
    constexpr float step = 1.f / 8;  // finer ones lose digits on the way
    send(messages::led_Position, Guest.name, messages::told(body, body.position.world, step));
    Guest.root.at(ply().root.at() + links::way(ply(), Guest));
}

bool Term__Stair(Physics_Body body, int Middle) {
    Physics__Detect::_Set(body, timing.prev, body.position.world);
    for (const int probe : {Middle, World::tile.left, World::tile.right}) {
        const auto cells = body.tiles[timing.prev][probe].list;
        for (int d = 0; d < _Tile::depth.collider && cells.size(); ++d)
            if (Tile__Term::Interact__Stair(cells[0].id[d])) return true;
    }
    return false;
}

}  // namespace

void Guest__Physics::_Update(Actor& Guest) {
    Physics_Body& body = Guest.phy;
    const int S = Guest.state;
    body.position.tile = World::Position_Offset_Tile(body, {});
    if (seat.other.Tourist_Train(S)) return;
    if (!term.Special__Tile(S) && !go.Dash_Slide(S) && World::Term__Buried(body)) {
        if (Term__Led(Guest)) World::Position_Free(body);
        else body.speed.add.y = std::max(body.speed.add.y, 0.f);  // his own game puts him on top, and says so
    }
    if (!Guest_Step(Guest).take()) return;
    World::Covered__Check(body);
    if (chain.Passive__Jump(S) && body.contact.bottom && body.speed.add.y < 0) {
        const int lands = links::member(S).id(links::Gait::idle);
        if (Term__Led(Guest)) Linked::Guest__To(Guest, lands);  // his own game can't tell
        else Guest.Enter(lands);
    }
    if (Term__Led(Guest)) Renew__Led(Guest, S);
}

bool Guest__Physics::Term__Contact__Stair__Up(const Actor& Guest) {
    return Term__Stair(Guest.phy, World::tile.middle.bottom.upper);
}
bool Guest__Physics::Term__Contact__Stair__Down(const Actor& Guest) {
    return Term__Stair(Guest.phy, World::tile.middle.bottom.lower);
}
