#pragma once
#include "net/account/post.h"

// Writes that the player has seen as done. They stand in a file of the account, for one server, and are sent in their
// order until the service has them. Of two for one document the later counts.
struct Account_Pending {
    inline static bool refused = false;  // the service will never take one of them, and the player should know

    static void Set(const std::string& P, Fields);
    static void Delete(const std::string& P);
    static void Profile__Set(std::string_view Id);  // that document, as `Global.account` has it
    static void Forget(const std::string& P);

    static bool Term__Waiting(const std::string& P);
    static int Count();
    static void Overlay(const std::string& Collection, Documents&);  // as the service will have them

    static void Send();
    static void Sent(std::function<void()> Then);  // when the service has them all, or has just failed to answer
};
