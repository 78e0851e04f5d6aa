#pragma once
#include <cstdint>
#include <string>
#include <vector>

// Worlds go to their slots and come back. Each copy is made beside what it replaces, and takes its place when it is
// whole.
struct Data__Copy {
    enum State { save, load };                      // the played world to a slot, or back
    static void _Start(int S, int Id_1, int Id_2);  // from, to
    static void _Update();
    static bool Term__Running();  // the world's files must not change now
    static void Wait();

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

// Makes room for another world, and goes on to what the room is for. What will be replaced stays until then.
struct Data__Delete {
    enum World { temp = -1, auto_Save = 0 };  // slots from 1 up
    enum State { _new, save, load, delete_, multiplay_Back };
    static void _Start(int I, int S);
};

// The picture of a world in its slot.
struct Data__Snapshot {
    static constexpr int width = 1024;  // pixels
    static constexpr const char* file = "/Screenshot.png";
    static void _Start(int I);  // takes it, then copies the world into the slot
    static void _Update();
    static struct Picture Texture2D_Get(int W);  // what the world's camera sees
    static std::string Path(int I);
};
