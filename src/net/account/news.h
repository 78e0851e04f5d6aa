#pragma once

#include "net/account/cache.h"

// What the service has for the player. All is stored first and deleted there afterwards, so it may come twice; the
// cache knows a repeat.
struct Account_News {
    inline static bool rings = false;  // something has come that the player should hear of
    inline static int refreshed = -1;  // the session in which the friends and the blocked were

    static void Check__Message();
    static void Check__Verify();
    static void Friends__Refresh();  // and the blocked; it does nothing once it has succeeded in this session

    // With what the two above end: the service's word is checked here.
    static void Message__Receive(const Documents&);
    static void Friend__Check(Documents);

    // Greets a friend, once for each answer. Gives what `Message__Add` gives.
    static std::optional<int> Friend__Add__New(const std::string& Uid, const std::string& Answered);
    static void Notice(const std::string& Uid, int Text_Row);
};

struct Account_Outbox {     // outbox.cpp
    static void _Update();  // a message that has had no answer for too long has failed
};
