#pragma once
#include "engine/rooms.h"

// The joiner's side of the handshake: from the list of rooms to the host's world, which goes into the temporary folder.
struct Room_Join {
    static void Join_Room(const Room_Listing&, std::string_view Password);
    static void Knock();              // at that room, and again under another name
    static void Join_Room_Success();  // at the door
    static void Cancel();
    static void Fail();    // with a message
    static void Arrive();  // the world is loaded
    static void Forget();

    static bool Term();              // a join is under way
    static bool Term__Travelling();  // the world has come, and is being loaded
};
