// The remote control and the trumpet are worked on a screen of their own, which goes however he stops.
#include "player/hands/posture.h"
#include "player/items/items.h"
#include "player/tiles/occupant.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/instruments/instruments.h"

namespace {

constexpr auto& hands = Player__Part::hands;
constexpr auto& remote = _id.tv_Remote;

bool Keys__Tv_Remote() {
    // If the remote is lost, the jump and the squat are skipped and he ends up standing idle, even
    // from the ready state.
    const bool holds = offers(hands.tv_Remote);
    if (holds && Special::Try_Jump()) return true;
    // In the ready state down and action do nothing, so only a jump or the loss of the remote gets
    // him out by this rule.
    if (holds && ply().state == remote.ready) return false;
    if (holds && keys()._down.start) Squat::Idle();
    else if (!holds || keys().action.start) Stand::Idle__Standard();
    else return false;
    return true;
}

bool Keys__Trumpet() {
    // A lost trumpet or a new press of action puts him back to idling directly. Otherwise a jump
    // is tried, and then a touch on the player himself.
    if (offers(hands.trumpet) && !keys().action.start) {
        if (Item_Use::Try_Jump()) return true;
        if (!Keys::Term__Touches__Player()) return false;
    }
    Stand::Idle__Standard();
    return true;
}

}  // namespace

void Item_Use::Tv_Remote__Start() {
    State::Set__Speed_Zero(remote.ready);
    UI__Gameplay__Tool::Tv_Remote__Start();
    Hint(_Guide.id.handheld.tv_Remote.action);
}
void Item_Use::Tv_Remote__2() { State::_Set(remote._2); }

void Tool::Trumpet__Start() {
    State::Set__Speed_Zero(_id.trumpet.idle);
    UI__Gameplay__Instrument::_Start(UI__Gameplay__Instrument::trumpet);
    Hint(_Guide.id.handheld.trumpet.action);
}
void Item_Use::Trumpet__Blow__1() { State::_Set(_id.trumpet.blow._1); }
void Item_Use::Trumpet__Blow__End() { State::_Set(_id.trumpet.blow.end); }

void Gadget__Handlers(Player__Handlers& on) {
    on.input(remote, Keys__Tv_Remote);
    // Closing hangs on leaving the family, so the ways out above needn't close the screen
    // themselves.
    on.leave(remote, UI__Gameplay__Tv_Remote::Close);
    on.input(_id.trumpet, Keys__Trumpet);
    on.leave(_id.trumpet, UI__Gameplay__Instrument::Close);
}
