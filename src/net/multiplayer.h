#pragma once
#include <optional>
#include <string>
#include <vector>

#include "engine/object.h"

// Does this player play alone, host a room, or visit one? It lives as long as the main scene (net/room/state.cpp).
struct Network__Multiplayer {
    Obj obj;
    enum { single, server, client } state = single;
    struct {
        bool self = false;  // the room's world belongs to this player's account
        std::string user_Id;
    } creator;
    std::string host;      // a guest's, by network name
    bool copy = false;     // the world's owner has left the room: what is built in it now is in nobody's world
    bool building = true;  // a guest's: the host lets him
    struct _Player {
        std::string network, user_Name;
    };
    struct {
        std::vector<std::string> clients;
        std::vector<_Player> invites;
    } _name;  // the host's lists, by network name

    bool Term() const { return state != single; }
    bool Term__Status__Single() const { return state == single; }
    bool Term__Status__Server() const { return state == server; }
    bool Term__Status__Client() const { return state == client; }
    bool Term__Status__Host() const { return state != client; }  // who plays alone is host, too
    bool Term__Type__World() const { return Term(); }            // there is no other kind of room
    bool Term__Enter__Creator() const { return Term() && !visitor; }
    bool Term__Creator__Self() const { return creator.self; }
    bool Term__Visitor() const { return visitor; }                 // the world that is played came from a room
    bool Term__Copy__Own() const { return copy && creator.self; }  // the player may save what he would lose
    bool Term__Hearer();  // somebody is still being sent the world, and must hear what changes
    bool Term__Connected();
    int Invites() const { return _name.invites.size(); }  // how many ask to be let in

    void Init();
    void _Update();   // what the service has delivered
    void Created();   // the room is open
    void Traverse();  // the host's world is loaded
    void Player__Left(const std::string& Name, std::string_view Master);

    void Update__State();
    void Update__State__Now();
    void Update__State__Reset();  // somebody else has moved the player: the next report of his whole state can wait

    void Idle__Update();
    void Idle__Reset() { idle_Timer = 0; }  // somebody is there

    void Disconnect__Initiative(void (*Then)());  // says that the room is left, leaves it, and goes on
    void Disconnect__Update();
    static void Disconnect();  // after that: back to the game, in the player's own world
    enum class Ending { closed, kicked, lost, idle };
    void Cut_Off(Ending);  // it was not the player's wish
    void Disconnect__Start_Game__Check();

private:
    bool visitor = false;
    std::optional<Ending> ending;
    float idle_Timer = 0;
    struct {
        void (*then)() = nullptr;
        float timer = 0;
    } _disconnect;

    void Ending__Update();
    void Disconnect__Set();  // alone again
};

struct Network__Multiplayer__Setting {
    static bool Refuse__Build();  // whatever a guest builds now, the host drops: he is told why
    static bool Term__Allow__Build();
    static bool Term__Allow__Explosives();
};
