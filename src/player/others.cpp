/*
 * Chooses how a figure reacts to being teased, splashed, slapped or stunned, and answers where a
 * guest is. The reaction follows from the state the figure is in, and React applies it to the
 * player or to a guest. The Shared methods act on the player and send nothing, while those that
 * take a Guest also send a message with the guest's name.
 */
#include "player/others.h"

#include "character/moods.h"
#include "character/states/rules_ground.h"
#include "net/protocol/interactions.h"
#include "player/names.h"
#include "world/physics/across.h"

static void React(Actor& Who, int To) {
    // A negative number means that this state has no reaction, and the figure stays as it is.
    if (To < 0) return;
    if (Who.own) State::_Set(To);
    else Who.Enter(To);
}
static void Slapped(Actor& Who, int Hand) {
    const int to = To_Slapped(Who.state, Hand);
    // Stops the figure only if it will react, and before the new state is entered.
    if (to >= 0) Who.Speed_Zero();
    React(Who, to);
}

void Shared::Shy() { Others::Shy__Here(ply()); }
void Shared::Helpless() { React(ply(), To_Helpless(ply().state)); }
void Shared::Bathtub__Splash_Water__Hit() { React(ply(), To_Splashed(ply().state)); }
void Shared::Slap__Bear__Receive(int Hand) { Slapped(ply(), Hand); }

void Others::Shy__Here(Actor& Who) { React(Who, To_Shy(Who.state)); }

void Others::Shy(Actor& Guest) {
    Shy__Here(Guest);
    // Sent even if the figure here showed no reaction.
    send(messages::shy, Guest.name);
}
void Others::Helpless(Actor& Guest) {
    React(Guest, To_Helpless(Guest.state));
    send(messages::helpless, Guest.name);
}
void Others::Splash(Actor& Guest) {
    React(Guest, To_Splashed(Guest.state));
    send(messages::splash, Guest.name);
}
void Others::Slap(Actor& Guest, int Hand) {
    Slapped(Guest, Hand);
    send(messages::slap, Guest.name, Hand);
}
void Others::Stun(Actor& Guest) {
    // Only the figure changes here: the count of hits and the camera shake belong to Stand::Stun.
    React(Guest, still.To_Stun(Guest.state));
    send(messages::stun, Guest.name);
}

Vec2 Others::Position(const Actor& Guest) { return Nearest(Guest.phy.position.world, phy().position.world); }

bool Others::Term__Within(const Actor& Guest, Vec2 Pos, Vec2 Range) {
    // Range is the full size, so a width of 10 reaches 5 to each side of Pos.
    return Position_Inside_Range(Nearest(Guest.phy.position.world, Pos), Pos, Range * 0.5f);
}
bool Others::Term__Touches(const Actor& Guest, Vec2 Pos, Vec2 Radius) {
    const auto& box = Guest.phy.collider;
    // Half the body is added to the reach: a body 8 wide and a radius of 5 meet while their
    // middles are within 9.
    return Position_Inside_Range(Nearest(Guest.phy.position.world + box.middle, Pos), Pos, Radius + box.size * 0.5f);
}
bool Others::Term__Hidden(const Actor& Guest) {
    return seat.other.Armoire(Guest.state) || seat.other.Tent(Guest.state);
}
