#include "net/multiplayer.h"
#include "net/passage.h"
#include "net/protocol/message.h"
#include "player/chain/chain.h"
#include "player/hands/activities.h"
#include "player/tiles/other.h"

// What players do to each other. Only the one who is meant acts; the rest see it when that one's state arrives.
using namespace field;
using Passage = Network__Multiplayer__Passage;

namespace {

constexpr auto& shared = code.common;
constexpr auto& swings = shared.hand_In_Hand.shake.initiative;

constexpr Message<Me> shy{shared.shy}, helpless{shared.helpless}, stun{shared.stun},
    splash{shared.bathtub__Splash_Water__Hit}, clink{shared.sit_Front_Drink_Ready_Side},
    head_To_Left{shared.tent.middle__Head.middle__To__Left}, head_To_Middle{shared.tent.middle__Head.x__To__Middle};
constexpr Message<Me, Any> slap{shared.slap_Bear};
constexpr Message<Sender, User> join{shared.hand_In_Hand.join};
constexpr Message<Me, Sender> umbrella{shared.umberlla_Together}, relieve{shared.hand_In_Hand.relieve},
    front_Swings{swings.front.start}, front_Rests{swings.front.end}, back_Swings{swings.back.start},
    back_Rests{swings.back.end};

// Who caused it has seen it already.
auto Reaction(auto React) {
    return [React](Peer, auto... told) {
        React(told...);
        mag->multi->Update__State__Reset();
    };
}

}  // namespace

void Interaction__Messages() {
    on(shy, Reaction(Shared::Shy));
    on(helpless, Reaction(Shared::Helpless));
    on(stun, Reaction(Stand::Stun));
    on(splash, Reaction(Shared::Bathtub__Splash_Water__Hit));
    on(slap, Reaction(Shared::Slap__Bear__Receive));
    on(clink, [](Peer) { Meal::Drink__Ready__Side__Receive(); });
    on(head_To_Left,
       [](Peer) { Player__State__Special__Tile__Other::Receive__Tent__Middle__Head__Middle__To__Left(); });
    on(head_To_Middle, [](Peer) { Player__State__Special__Tile__Other::Receive__Tent__Middle__Head__X__To__Middle(); });
    on(umbrella, Daily::Umberlla__Together__Receive);

    on(join, [](Peer from, std::string_view user) {
        if (Actor* const greeter = actor(user); greeter && user != from)
            Linked::Join__Receive(*greeter, std::string(from));
    });
    on(relieve, Linked::Relieve__Receive);
    on(front_Swings, Linked::Shake__Front__Initiative__Start__Receive);
    on(front_Rests, Linked::Shake__Front__Initiative__End__Receive);
    on(back_Swings, Linked::Shake__Back__Initiative__Start__Receive);
    on(back_Rests, Linked::Shake__Back__Initiative__End__Receive);
}

void Passage::Shy(std::string_view User) { send(shy, User); }
void Passage::Helpless(std::string_view User) { send(helpless, User); }
void Passage::Stun(std::string_view User) { send(stun, User); }
void Passage::Bathtub__Splash_Water__Hit(std::string_view User) { send(splash, User); }
void Passage::Slap_Bear(std::string_view User, int Hand) { send(slap, User, Hand); }
void Passage::Sit_Front_Drink_Ready_Side(std::string_view User) { send(clink, User); }
void Passage::Tent__Middle__Head__Middle__To__Left(std::string_view User) { send(head_To_Left, User); }
void Passage::Tent__Middle__Head__X__To__Middle(std::string_view User) { send(head_To_Middle, User); }
void Passage::Umberlla_Together(std::string_view User) { send(umbrella, User); }

void Passage::Hand_In_Hand__Join(std::string_view User) { send(join, User); }
void Passage::Hand_In_Hand__Relieve(std::string_view User) { send(relieve, User); }
void Passage::Hand_In_Hand__Shake__Front__Start__Initiative(std::string_view User) { send(front_Swings, User); }
void Passage::Hand_In_Hand__Shake__Front__End__Initiative(std::string_view User) { send(front_Rests, User); }
void Passage::Hand_In_Hand__Shake__Back__Start__Initiative(std::string_view User) { send(back_Swings, User); }
void Passage::Hand_In_Hand__Shake__Back__End__Initiative(std::string_view User) { send(back_Rests, User); }
