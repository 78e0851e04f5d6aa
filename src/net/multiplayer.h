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
    bool Term__Hearer() const;  // somebody is here, or is still being sent the world: he must hear what changes
    int Invites() const { return _name.invites.size(); }  // how many ask to be let in

    void Init();
    void _Update();   // what the service has delivered
    void Created();   // the room is open
    void Traverse();  // the host's world is loaded
    void Player__Left(const std::string& Name, std::string_view Master);

    // ---- guest/sync.cpp

    void Update__State();
    void Update__State__Now();
    void Update__State__Reset();  // somebody else has moved the player: the next report of his whole state can wait

    // ---- room/state.cpp

    void Idle__Update();
    void Idle__Reset() { idle_Timer = 0; }  // somebody is there

    // The ways out of a room. The player wants to leave: it is said, a second later he is alone, and `Then` goes on.
    void Leave(void (*Then)());
    void Leave__Update();
    // He was made to: he hears why, once he is back in the game, and goes home.
    enum class Ending { closed, kicked, lost, idle };
    void Cut_Off(Ending);
    void Check__Host();     // may have gone while its world was loaded
    static void Go_Home();  // to the game, in the player's own world

private:
    bool visitor = false;
    std::optional<Ending> ending;
    float idle_Timer = 0;
    struct {
        void (*then)() = nullptr;
        float timer = 0;
    } leaving;

    void Ending__Update();
    void Be_Alone();
};

struct Network__Multiplayer__Setting {
    static bool Refuse__Build();  // whatever a guest builds now, the host drops: he is told why
    static bool Term__Allow__Build();
    static bool Term__Allow__Explosives();
};
