#pragma once
#include <string>
#include <vector>

// The melodies that come with the game, by their ids.
struct _Melody {
    struct Melodys {
        std::string data_Name, name;
        int price = 0;
        std::string sheet_Music;  // for Melody::Read
        struct {
            bool unlocked = true;
        } unlock;
    };
    inline static std::vector<Melodys> melodys;

    static void Language(int Language);  // their names again
};
