#include "net/protocol/interactions.h"

#include "net/multiplayer.h"
#include "player/chain/chain.h"
#include "player/hands/activities.h"
#include "player/tiles/other.h"

// Only the one who is meant acts; the rest see it when that one's state arrives.
using namespace messages;

// The player who caused this has seen it already, so the next report of the state can wait.
static auto Reaction(auto React) {
    return [React](Peer, auto... told) {
        React(told...);
        mag->multi->Update__State__Reset();
    };
}

void Interaction__Messages() {
    on(shy, Reaction(Shared::Shy));
    on(helpless, Reaction(Shared::Helpless));
    on(stun, Reaction(Stand::Stun));
    on(splash, Reaction(Shared::Bathtub__Splash_Water__Hit));
    on(slap, Reaction(Shared::Slap__Bear__Receive));
    on(clink, [](Peer) { Meal::Drink__Ready__Side__Receive(); });
    on(tent_Head_To_Left,
       [](Peer) { Player__State__Special__Tile__Other::Receive__Tent__Middle__Head__Middle__To__Left(); });
    on(tent_Head_To_Middle,
       [](Peer) { Player__State__Special__Tile__Other::Receive__Tent__Middle__Head__X__To__Middle(); });
    on(umbrella_Share, Daily::Umberlla__Together__Receive);

    on(hand_Take, [](Peer from, std::string_view user) {
        if (Actor* const greeter = actor(user); greeter && user != from)
            Linked::Join__Receive(*greeter, std::string(from));
    });
    on(hand_Let_Go, Linked::Relieve__Receive);
    on(front_Swings, Linked::Shake__Front__Initiative__Start__Receive);
    on(front_Rests, Linked::Shake__Front__Initiative__End__Receive);
    on(back_Swings, Linked::Shake__Back__Initiative__Start__Receive);
    on(back_Rests, Linked::Shake__Back__Initiative__End__Receive);
}
