#pragma once
#include <string>

// The pages behind the globe: for a player who is alone (hub.cpp), for a host, for a guest (room_menu.cpp).
struct UI__Menu__Network {
    static void Single__Start();
    static void Single__Multiplayer__Start();  // straight to the rooms
    static void Server__Start() { Room__Start(1); }
    static void Client__Start() { Room__Start(1); }
    static void Room__Start(int Page);  // the host's menu or a guest's, whichever this player is now
    static void Refresh();              // a badge or a list of players has changed
};
struct Network__Multiplayer__Player_List {  // players.cpp
    static void _Start();                   // from the game,
    static void Input__Player(int I);       // or straight to one guest
    static void From__Menu();
    static void Return();    // from a guest's page, to what is left to choose from
    static bool Give_Way();  // the same, if the guest of that page has gone, or all have
};
struct Network__Multiplayer__Guest__Profile {  // players.cpp
    inline static std::string select;          // the guest's network name
    static void _Start();
};
