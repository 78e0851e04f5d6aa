#pragma once
#include <string>

// Worlds go to their slots and come back. Each copy is made beside what it replaces, and takes its place when it is
// whole.
struct Data__Copy {
    enum State { save, load };                      // the played world to a slot, or back
    static void _Start(int S, int Id_1, int Id_2);  // from, to
    static void _Update();
    static bool Term__Running();  // the world's files must not change now
    static void Wait();

    // Who comes in may take down in a moment what took weeks, so the played world waits as it is now.
    static void Keep();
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
    static void _Start(int I);          // takes it, then copies the world into the slot
    static void _Update();
    static struct Picture Texture2D_Get(int W);  // what the world's camera sees
    static std::string Path(int I);
};
