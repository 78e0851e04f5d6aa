#pragma once
#include <string>

// With what the player signs in. A change of e-mail or password is noted before the service is asked for it: if its
// reply is lost, it may hold the old ones or the new ones, and both are tried.
struct Credentials {
    std::string email, password;
    bool operator==(const Credentials&) const = default;

    inline static std::string server;  // of this session, to which they belong

    static Credentials Held();
    static Credentials Asked();  // the same, unless a change is open
    static bool Term__Here();    // those that are held come from an earlier session with this server

    static void Ask(const Credentials&);
    static void Confirm(const Credentials&);  // the service holds these
    static void Forget();                     // what was asked for
};
