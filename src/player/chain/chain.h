#pragma once
#include "character/links.h"
#include "player/names.h"

// The player, hand in hand. The leader's device decides for the whole chain: it moves the figures of the others, gives
// them their states and tells their devices. Who is led chooses only where to look, and when to let go.
struct Linked : Player__Part {
    using Place = links::Place;
    using Gait = links::Gait;
    using Gaze = links::Gaze;

    static void Handlers(Player__Handlers& on);  // keys.cpp
    static links::Member me() { return links::member(ply()); }

    // ---- what the room says, in join.cpp and follow.cpp; User is who says it
    static void Join__Receive(Actor& Greeter, const std::string& User);  // the player or a guest
    static void Relieve__Receive(std::string_view User);
    static void To__Receive(int S);
    static void Shake__Front__Initiative__Start__Receive(std::string_view User);
    static void Shake__Front__Initiative__End__Receive(std::string_view User);
    static void Shake__Back__Initiative__Start__Receive(std::string_view User);
    static void Shake__Back__Initiative__End__Receive(std::string_view User);

    // ---- join.cpp
    static bool Term__Join_(const Actor& Guest);  // it holds out a hand to him
    static void Tell();                           // the room again whose hand he holds, for who has come since
    static void Relieve();
    static void Relieve__Guest();
    static void Relieve__Guest_(Actor& Guest, std::string_view Sender);
    static void Relieve__Distance();
    static bool Relieve__If_Lost();  // every frame: a neighbour is gone, and he has gone on without

    // ---- lead.cpp
    static void Lead(Gait How);  // facing as he stands, and all follow
    static void Lead__Self(Gait How, Gaze Facing);
    static void Lead__Update();
    static void Guest__To(Actor& Guest, int S);
    static void Guest__Direction();  // the next one faces him

    // ---- follow.cpp
    static Gaze Gaze__Input();
    static void Follow(links::Member As);
    static void Follow(Gait How) { Follow({me().place, How, Gaze__Input()}); }
    static void Follow__Update();
    static void Shake();
    static void Shake__End();
};
