#pragma once
#include <string>

// The host's side of the handshake. One joiner is let in at a time, while the others wait at the door. All are known
// by their network names.
struct Network__Multiplayer__World__Server__Invite {
    static void Admit(const std::string& Name);
    static void Refuse(const std::string& Name);
    static void Ban(const std::string& Name);  // refuses it, and the service will from then on
    static void Break_Off();                   // the host has changed its mind
    static void Left(const std::string& Name);
    static void Forget();
    static void _Update();

    static bool Term();  // somebody is on the way
    static bool Term__Hearer();
};
