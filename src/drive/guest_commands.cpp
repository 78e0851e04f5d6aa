// Guests without a room: they show the state that they are given, and what the player does to them.
#include "character_state_names.h"
#include "drive/figure_commands.h"
#include "drive/world_commands.h"
#include "net/guest/guest.h"
#include "player/chain/chain.h"
#include "world/physics/across.h"

namespace {

Actor& named(const std::string& name) {
    in_world();
    if (Actor* const found = actor(name)) return *found;
    for (Actor* const guest : guests())  // in a room, by what his tag says
        if (mag->guest->Account(guest->name)->user_Name == name) return *guest;
    throw Failure{"no such guest: " + name};
}

// So many units from the player, and looking his way unless `left` or `right` follows.
void place(const Words& words) {
    in_world();
    const Vec2 offset{number_of(words[2]), number_of(words[3])}, at = phy().position.world + offset;
    if (!actor(words[1])) mag->guest->Add({.name = words[1], .position = at});
    Guest__Main* const guest = mag->guest->Find(words[1]);
    if (!guest) throw Failure{"no room for " + words[1]};
    guest->account.user_Name = words[1];
    guest->Position(at);
    guest->Direction((words.size() > 4 ? words[4] == "left" : offset.x > 0) ? -1 : 1);
    mag->guest->Name_Refresh();
}

// Hands are held by name, and a script cannot know the network's.
void name_player() { ply().name = "me"; }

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

void leave(const Words& words) { mag->guest->Remove(named(words[1]).name); }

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
