#pragma once

// The page with the saved worlds.
struct UI__Menu__World__Data {
    inline static struct { int id_Select; } slot{0};  // 0: none. It is read once more behind the curtain
    static void _Start(int Mode);                     // of Slot_Page
    static bool Slot__Exist__Check(int N);

    static void Save__Success();
    static void Delete__Success();
    static void Failure();  // the disk would not; nothing was changed, and the player is told
};
