#pragma once
#include "net/guest/profile.h"
#include "net/guest_manager.h"

// Who is in the room: the host tells of everybody's coming and going, and its guests listen.
struct Room_Members {
    static void Joining__Start(std::string_view Name, std::string_view User_Name);
    static void Joining__Cancel(std::string_view Name);
    static void Introduce(const Guest__Manager::Snapshot& Newcomer, const Profile&);  // to all, and all to it
    static void Kick(const std::string& Name);
    static void Left(std::string_view Name);
    static void Notice__End();     // nobody is coming any more
    static void Building__Tell();  // may guests build? The host has changed, or has changed its mind
    static bool Term__Joining();   // a guest's: somebody else is on the way in
};

void Vouch(std::string_view Name, Profile&);       // leaves it no account but the one that the service names
const Profile& profile_of(std::string_view Name);  // a blank one, if there is no such guest
