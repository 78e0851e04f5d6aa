#pragma once
#include "net/account/post.h"

// Being signed in. It outlives the scenes.
struct Account_Session {
    inline static int number = 0;  // counts up whenever one begins or ends

    // In the player's name, with a new token if the old one has run out. A reply that outlives its session is dropped.
    static void Call(Account_Post, Account_Post::Then);

    static std::string Server();  // to which the stored account belongs
    static std::string Token();   // for the server that is chosen now; none, if the player is not signed in there
    static void Settle();         // finds out what came of a change of e-mail or password whose reply was lost
};
