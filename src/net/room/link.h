#pragma once
#include "engine/rooms.h"

// The connection to the service. It outlives the main scene, which a joiner loads anew.
struct Network__Multiplayer__Roomlink {
    struct Lobby {
        bool listed;  // a list has come that the page has not seen yet
        std::optional<Room_Failure> failure;
        std::vector<Room_Listing> rooms;
        int online;
    };
    inline static Lobby lobby{};
    inline static bool opening = false;  // it is for a room of the player's own, which isn't open yet
    inline static std::string password;  // of the room that is opened, joined or played in; none: it is open to all

    static std::string Network_Name();  // this player's, until somebody goes by it where he knocks
    static void Connect();              // to the lobby of the chosen region
    static void Disconnect();
    static void Receive__All();                         // what has come since the last frame
    static std::string Account(std::string_view Name);  // the id for which the service vouches, or none
};
