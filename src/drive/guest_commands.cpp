// Stand-ins for other players: they show the state that they are given, and what the player does to them.
#include <list>

#include "character_state_names.h"
#include "drive/figure_commands.h"
#include "drive/world_commands.h"
#include "net/guest_physics.h"
#include "player/chain/chain.h"
#include "world/physics/across.h"
#include "world/physics/manager.h"

namespace {

std::list<Actor> stand_ins;

Actor& named(const std::string& name) {
    in_world();
    Actor* const found = actor(name);
    if (!found) throw Failure{"no such guest: " + name};
    return *found;
}

void show(Actor& guest) {
    guest.phy.position.tile = Physics__Manager::Position_Offset_Tile(guest.phy, {0, 1});
    const Vec2 player = phy().position.world;
    guest.root.at(ply().root.at() + Nearest(guest.phy.position.world, player) - player);
}

Actor& arrive(const std::string& name) {
    Actor& guest = stand_ins.emplace_back();
    guest.name = name;
    guest.phy.collider = phy().collider;
    guest.root = object(ply().root.parent());
    guest.Init(static_cast<int>(stand_ins.size()) + 1);
    guest.Enter(_id.idle.standard.standard);
    Guest__Arrive(guest);
    return guest;
}

// So many units from the player, and looking his way unless `left` or `right` follows.
void place(const Words& words) {
    in_world();
    Actor& guest = actor(words[1]) ? named(words[1]) : arrive(words[1]);
    const Vec2 offset{number_of(words[2]), number_of(words[3])};
    guest.phy.position.world = phy().position.world + offset;
    guest.phy.refresh = true;
    guest.Direction((words.size() > 4 ? words[4] == "left" : offset.x > 0) ? -1 : 1);
    show(guest);
}

// Hands are held by name, and who plays alone has none.
void name_player() {
    if (ply().name.empty()) ply().name = "me";
}

void enter(const Words& words) {
    Actor& guest = named(words[1]);
    guest.Enter(state_of(words[2]));
    if (act.Hand_In_Hand(guest.state)) name_player();
}

// It takes the hand of another guest, or of `me`.
void join(const Words& words) {
    in_world();
    name_player();
    named(words[1]).Enter(_id.hand_In_Hand.back.idle.standard);
    Linked::Join__Receive(named(words[2]), words[1]);
}

// As a neighbour in a chain: `relieve`, `shake`, `shaken`, or the state into which it leads the player.
void say(const Words& words) {
    const std::string& name = named(words[1]).name;
    if (words[2] == "relieve") return Linked::Relieve__Receive(name);
    if (words[2] == "shake") {
        Linked::Shake__Front__Initiative__Start__Receive(name);
        Linked::Shake__Back__Initiative__Start__Receive(name);
    } else if (words[2] == "shaken") {
        Linked::Shake__Front__Initiative__End__Receive(name);
        Linked::Shake__Back__Initiative__End__Receive(name);
    } else {
        Linked::To__Receive(state_of(words[2]));
    }
}

void wear(const Words& words) {
    Actor& guest = named(words[1]);
    const int type = dressing_type(words[2]);
    if (type < 0) throw Failure{"no such type; `print outfit` shows them"};
    guest.dressing_Id[type] = item_of(type, words[3]);
    guest.Dressing__Refresh();
}

void leave(const Words& words) {
    Actor& guest = named(words[1]);
    Guest__Leave(guest);
    guest.root.destroy();
    stand_ins.remove_if([&](const Actor& other) { return &other == &guest; });
}

}  // namespace

std::vector<Command> guest_commands() {
    return {{"guest NAME DX DY", place},   {"guest-state NAME STATE", enter},   {"guest-join NAME WHOM", join},
            {"guest-says NAME WHAT", say}, {"guest-wear NAME TYPE ITEM", wear}, {"guest-leave NAME", leave}};
}

std::string guest_report(const Words& words) {
    if (words.size() < 3) throw Failure{"print guest NAME"};
    const Actor& guest = named(words[2]);
    const Vec2 offset = Nearest(guest.phy.position.world, phy().position.world) - phy().position.world;
    return std::string(character_state_names[guest.state]) + " " + std::to_string(std::lround(offset.x)) + " " +
           std::to_string(std::lround(offset.y)) + (guest.phy.direction < 0 ? " left" : " right");
}

// They go with the scene.
void guests_frame() {
    stand_ins.remove_if([](Actor& guest) {
        if (!guest.root) Guest__Leave(guest);
        return !guest.root;
    });
    for (Actor& guest : stand_ins) {
        guest.Speed_Add_Zero();
        guest.Look__Update();
        if (const int next = guest.State__Due(); next >= 0) guest.Enter(next);
        if (chain.Chain(guest.state)) Guest__Physics::_Update(guest);
        guest.Sprite__Update();
        show(guest);
    }
}
