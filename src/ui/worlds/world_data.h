#pragma once

// The page with the saved worlds.
struct UI__Menu__World__Data {
    inline static struct { int id_Select; } slot{1};
    static void Save__Success();
    static void Delete__Success();
    static void Failure();  // the disk would not; nothing was changed, and the player is told
};
