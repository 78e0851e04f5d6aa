#include "net/guest/physics.h"

#include "audio/sound.h"
#include "character/states/rules.h"
#include "net/guest/guest.h"
#include "net/guest/messages.h"
#include "player/chain/chain.h"
#include "render/effects/manager.h"
#include "world/grid/term.h"
#include "world/physics/manager.h"

namespace {

using World = Physics__Manager;
using Forces = Character__Physics;
constexpr auto& timeing = World::_timeing;

bool Term__Drops(int S) {
    return chain.Stair__Down__Walk(S) || chain.Passive__Stair__Down(S) ||
           (chain.Passive__Jump(S) && chain.Front__Jump(ply().state) && ver() == Constants::down);
}

void Borders(Physics_Body& body, int S) {
    World::Clear_Check(body);
    World::Position_Check(body);
    Physics__Detect::_Set(body, timeing.check, body.position._world.check);
    if (term.Special__Tile(S) || go.Dash_Slide(S)) return;  // he is where he says
    World::Border_Left(body);
    World::Border_Right(body);
    World::Border_Top(body);
    if (!body.interact.conveyor.contacts[timeing.prev].down) {
        World::Border_Bottom_Plane(body);
        if (body.contact.platform && Term__Drops(S)) body.contact.bottom = body.offset.bottom = false;
        World::Border_Bottom_Slope(body);
    }
    World::Conveyor_Check(body);
    if (Forces::Term__Conveyor__State__Vertical(S)) World::Border_Conveyor(body);
    World::Border_Conveyor_Offset(body);
}

void Move(Physics_Body& body, int S) {
    // Who is pulled through water keeps up with the hand that pulls him.
    static const States pulled = under(_id.hand_In_Hand.middle.run, chain.Middle__Stair__Walk,
                                       _id.hand_In_Hand.back.run, chain.Back__Stair__Walk, chain.Passive__Jump);
    Physics__Liquid::Check(body, timeing.prev);
    Physics__Liquid::Contact(body);
    if (Forces::Term__Prev__Interact__Liquid(body, S) && !pulled(S)) Physics__Liquid::Speed__Offset(body);
    World::Speed_Limit(body);
    if (term.Standard(S) ? Forces::Term__Slope__Standard(body, S) || Forces::Term__Slope__Standard__Guest(S)
                         : Forces::Term__Slope__Special(S))
        World::Slope(body, true);
    if (!body.slope.movement) Borders(body, S);
    World::Position_New(body);
    Physics__Detect::_Set(body, timeing.new_, body.position._world.new_);
    Physics__Liquid::Check(body, timeing.new_);
    World::Position_End(body);
    World::Covered__Check(body);
}

// He is torn away by a wall, or by a ceiling that the player has passed.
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
    send(messages::led_Position, Guest.name, body.position.world);
    Guest.root.at(ply().root.at() + links::way(ply(), Guest));
}

bool Term__Stair(Physics_Body& body, int Middle) {
    Physics__Detect::_Set(body, timeing.prev, body.position.world);
    for (const int probe : {Middle, World::tile.left, World::tile.right}) {
        const auto cells = body.tiles[timeing.prev][probe].list;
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
    World::Clear_Prev(body);
    Physics__Detect::_Set(body, timeing.prev, body.position._world.prev);
    if (Forces::Term__Conveyor__State__Horizontal(S)) World::Conveyor_Prev_Horizontal(body);
    if (Forces::Term__Conveyor__State__Vertical(S)) World::Conveyor_Prev_Vertical(body);
    World::Conveyor_Prev_Speed_Add(body);
    if (body.speed.add == Vec2{} && !body.refresh) return;
    Move(body, S);
    if (chain.Passive__Jump(S) && body.contact.bottom && body.speed.add.y < 0)
        Guest.Enter(links::member(S).id(links::Gait::idle));
    if (Term__Led(Guest)) Renew__Led(Guest, S);
}

bool Guest__Physics::Term__Contact__Stair__Up(Actor& Guest) {
    return Term__Stair(Guest.phy, World::tile.middle.bottom.upper);
}
bool Guest__Physics::Term__Contact__Stair__Down(Actor& Guest) {
    return Term__Stair(Guest.phy, World::tile.middle.bottom.lower);
}
