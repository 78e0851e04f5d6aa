#pragma once
#include <cstdint>
#include <string>
#include <vector>

// Worlds go to their slots and come back. Whatever is to take a place is made beside it first (folder.h), so of each of
// these happens all or nothing, and it tells which.
struct Data__Copy {
    static bool New();              // there is room for one: the next main scene makes it
    static bool Delete(int World);  // a slot, or a room's world

    // These go on beside the game. Until Told has been called, _Update is, in each frame.
    using Outcome = void (*)(bool done);
    static void Save(int Slot, Outcome Told);  // the played world and its picture
    static void Load(int Slot, Outcome Told);  // the next main scene opens it
    static void _Update();

    // ---- before_guests.cpp

    // Who comes in may take down in a moment what took weeks, so the host's world waits as it is on the disk now.
    static void Keep();
    static void Keep__Update();  // and every ten minutes while guests are there
    struct Kept {
        std::string date;       // the end of its name
        std::int64_t age = 0;   // seconds
        bool precious = false;  // soon afterwards much was taken down
    };
    static std::size_t Least_Missed(const std::vector<Kept>& All);  // of three or more, the youngest first
};

// The picture of a world in its slot.
struct Data__Snapshot {
    static constexpr int width = 1024;           // pixels
    static struct Picture Texture2D_Get(int W);  // what the world's camera sees
    static std::string Path(int I);
};
