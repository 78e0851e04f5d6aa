#pragma once
#include <string>

// The pages behind the globe: for who plays alone, for a host, for a guest.
struct UI__Menu__Network {
    static void Single__Start();
    static void Single__Multiplayer__Start();  // straight to the rooms
    static void Server__Start() { Room__Start(1); }
    static void Client__Start() { Room__Start(1); }
    static void Room__Start(int Page);  // the host's menu or a guest's, whichever this player is now
    static void Refresh();              // a badge or a list of players has changed
};
struct Network__Multiplayer__Player_List {
    static void _Start();              // from the game,
    static void Input__Player(int I);  // or straight to one guest
    static void From__Menu();
    static void Return();  // from a guest's page, to what is left to choose from
};
struct Network__Multiplayer__Guest__Profile {
    inline static std::string select;  // the guest's network name
    static void _Start();
};
