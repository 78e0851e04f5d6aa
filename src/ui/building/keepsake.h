#pragma once
#include "engine/outside.h"

// Photos and videos that the player keeps: they lie in a folder of the game's name, among those of other programs.
struct Keepsake {
    static std::string Name();  // by the clock: "Pimo_Pimo__2021_3_9__14_5_7"
    // One that is free. Empty: the folder cannot be made.
    static std::string Path(User_Folder, std::string_view Ending);
    static void Tell(const std::string& Path);  // where it lies
};
