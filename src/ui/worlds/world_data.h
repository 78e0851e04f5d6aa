#pragma once

// The page with the saved worlds.
struct UI__Menu__World__Data {
    inline static struct { int id_Select; } slot{0};  // 0: none
    static void _Start(int Mode);                     // of Slot_Page
    static bool Slot__Exist__Check(int N);
    static void Load(int Slot);  // behind the curtain
};
