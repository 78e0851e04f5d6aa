#pragma once
#include "engine/object.h"

struct Network__Multiplayer {
    Obj obj;
    bool Term();
    bool Term__Status__Single();
    bool Term__Status__Client();
    bool Term__Status__Host();  // who plays alone is host, too
    bool Term__Connected();
    bool Term__Type__World();                     // the room is open to everybody, not only to those nearby
    int Invites();                                // how many ask to be let in
    void Disconnect__Set();                       // alone again
    void Disconnect__Initiative(void (*Then)());  // says that the room is left, leaves it, and goes on
    bool Term__Creator__Self();                   // this player has made the room
    void Update__State();
    void Update__State__Now();
    void Traverse();
    void Idle__Update();
    void Idle__Reset();  // somebody is there
    void Disconnect__Start_Game__Check();
};
struct Network__Multiplayer__Setting {
    static bool Term__Allow__Explosives();
};
