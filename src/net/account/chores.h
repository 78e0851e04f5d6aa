#pragma once
#include "net/account/post.h"

// Calls for which nobody waits. They go out one at a time, since the pages' and the rooms' requests stand in the same
// queue, and no faster than the service allows a household. When it does not answer, all that wait fail at once.
struct Account_Chores {
    // The same call, asked for again while it waits, is made once.
    static void Soon(Account_Post, Account_Post::Then = {});
    static void Later(Account_Post, Account_Post::Then = {});  // of which there may be hundreds
    static void _Update();
    static int Count();
};
