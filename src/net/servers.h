#pragma once
#include <array>
#include <string>
#include <string_view>

#include "text/server_ids.h"

struct Region_Ids {
    int north_America, south_America, europe, asia, middle_East, africa;
};

// Where rooms are (data/server_loader.cpp). The player's choice among them is Global.multiplayer.world.server_Id.
struct _Network {
    struct Servers {
        std::string data_Name, sprite_Name, region_Code, app_Id, text;
    };
    inline static std::array<Servers, count_of<Server_Ids>> servers;

    struct Region {
        int start, end;  // its first and last server
    };
    static constexpr Region_Ids region = numbered<Region_Ids>();
    inline static std::array<Region, count_of<Region_Ids>> regions;

    static void Server__Language(int Language);                                       // reads what it calls them
    static int Server__Nearest(std::string_view Language, std::string_view Country);  // for the system's "zh", "TW"
};
