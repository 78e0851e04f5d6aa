#pragma once
#include <string>

// Where the game keeps what is the player's. A folder is made when something is first written into it.
struct _Path {
    struct {
        std::string root, save, dressing, melody, creation, unlock, guide, explore, account, temporary;
        struct {
            std::string world;                         // the numbered slots
            struct { std::string auto_Save; } _world;  // the world that is played
        } _creation;
        struct { std::string photo, world, melody; } _temporary;
    } local;
};
extern struct _Path _Path;

struct Init__Path {
    static void Init();            // names the folders and clears the temporary one
};
